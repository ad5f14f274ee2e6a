const { stderr } = process;
// Should the terminal be closed meanwhile, the work goes on.
stderr.on('error', () => {});

/** So many pictures or sounds take a moment. */
const A_HANDFUL = 10;

/** Takes the line that counts away, before anything else is told. */
export function clearProgress(): void {
  if (stderr.isTTY) stderr.write('\r\x1b[K');
}

/**
 * Announces the making of more than a handful of things. What it returns is told how much of that
 * is done: in a terminal one line counts up in place. All this goes to stderr, since other commands
 * begin by making what is missing, and their output may be read by a program.
 */
export function begin(count: number, things: string): (share: number) => void {
  if (count <= A_HANDFUL) return () => {};
  const what = `Making ${count} ${things}`;
  const show = (share: number): void => {
    if (stderr.isTTY) stderr.write(`\r${what}: ${Math.floor(100 * share)} %`);
  };
  if (stderr.isTTY) show(0);
  else console.error(`${what}. This can take a minute.`);
  return show;
}
