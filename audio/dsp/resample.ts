/** How many waves of the finest tone are looked at on each side of a moment. */
const REACH = 24;

/** Plays a wave `speed` times as fast, or writes it at another rate: nothing folds back into it. */
export function resample(wave: Float32Array, speed: number): Float32Array {
  const top = Math.min(1, 1 / speed);
  const reach = REACH / top;
  return Float32Array.from({ length: Math.floor(wave.length / speed) }, (_, i) => {
    const centre = i * speed;
    let sum = 0;
    const end = Math.min(wave.length - 1, Math.floor(centre + reach));
    for (let k = Math.max(0, Math.ceil(centre - reach)); k <= end; k++) {
      const away = k - centre;
      const turn = Math.PI * top * away;
      const bell = 0.5 + 0.5 * Math.cos((Math.PI * away) / reach);
      sum += wave[k] * bell * (turn ? Math.sin(turn) / turn : 1);
    }
    return top * sum;
  });
}
