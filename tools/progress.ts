const { stderr } = process;

/** So many pictures or sounds take a moment. */
const A_HANDFUL = 10;

/**
 * What makes pictures and sounds tells of it on stderr: other commands run it first, and their own
 * output may be read by a program.
 */
export function tell(text: string): void {
  // Over the line that counts.
  if (stderr.isTTY) stderr.write('\r\x1b[K');
  console.error(text);
}

/**
 * Announces the making of more than a handful of things. What it returns is told how much of that
 * is done: in a terminal one line counts up in place.
 */
export function begin(count: number, things: string): (share: number) => void {
  const what = `Making ${count} ${things}`;
  if (count <= A_HANDFUL) return () => {};
  if (!stderr.isTTY) tell(`${what}. This can take a minute.`);
  const show = (share: number): void => {
    if (stderr.isTTY) stderr.write(`\r${what}: ${Math.floor(100 * share)} %`);
  };
  show(0);
  return show;
}
