/** What hosts answer who asks too fast. Some say the same of a file that is missing. */
const REFUSALS = [403, 429, 503];
/** Some then refuse everything for ten seconds, and begin anew with each request. */
const QUIET = 11_000;
/** Fewer files may be missing. */
const TOO_MANY = 10;
/** A host that is down for a moment, or only limits the rate, gives something before that. */
const IN_EARNEST = 2500;
/** The files that have been refused since one last came, and when that began. */
const refused = new Set<string>();
let refusedSince = 0;
let quietUntil = 0;
let nextTurn = 0;
/** Milliseconds from one request to the next. None until a host has refused in earnest. */
let distance = 0;

/** To be awaited before each request. */
export async function takeTurn(): Promise<void> {
  const now = performance.now();
  const turn = Math.max(now, nextTurn);
  nextTurn = turn + distance;
  if (turn > now) await new Promise((done) => setTimeout(done, turn - now));
  // The host has begun to refuse meanwhile.
  if (turn < quietUntil) await takeTurn();
}

/** To be told of each answer. Where nothing but refusals comes, all wait, and then ask more slowly. */
export function heed(src: string, status: number, asked: number): void {
  const now = performance.now();
  if (!REFUSALS.includes(status)) refused.clear();
  // What is made up for a picture that is cut may be refused for that alone.
  else if (!src.includes('&')) refused.add(src);
  if (refused.size <= 1) refusedSince = now;
  if (refused.size < TOO_MANY || asked - refusedSince < IN_EARNEST) return;
  // A host that gives nothing even after that was not asked too fast: nobody waits again.
  refusedSince = Number.POSITIVE_INFINITY;
  distance = 2 * distance || 25;
  quietUntil = nextTurn = now + QUIET;
}
