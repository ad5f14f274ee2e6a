/** What all symbols are made for: the stage's size in points, and its ticks a second. */
export const properties = {
  width: 800,
  height: 480,
  fps: 24,
  /** The rest describes the library to whoever hosts it; the game itself reads none of it. */
  color: '#FFFFFF',
  opacity: 1,
  manifest: [],
  preloads: [],
} as const;
