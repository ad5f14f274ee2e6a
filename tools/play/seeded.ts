/**
 * Numbers from 0 to 1 in place of `Math.random`: the same seed gives the same ones. It is also sent
 * into the page, so it can use nothing from out here.
 */
export function seeded(seed: string): () => number {
  let last = [...seed].reduce(
    (sum, letter) => Math.imul(sum + letter.charCodeAt(0), 0x9e3779b1),
    1,
  );
  return () => {
    last = (Math.imul(last, 1664525) + 1013904223) >>> 0;
    return last / 2 ** 32;
  };
}
