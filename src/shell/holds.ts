/**
 * What the page and the story both need to know. The names are the story's own; whoever changes
 * one of those that silence the game calls `settleSound` afterwards.
 */
export const holds = {
  /** The player's own sound switch. */
  isSound: true,
  /** The game has asked for an ad that has not been closed yet. */
  isAdPlaying: false,
  /** An ad covers the game, asked for or not. */
  isAdShown: false,
  /** 1 while the window stands in portrait: the level waits behind the hint to turn the phone. */
  lockGame: null as 1 | null,
  /** A level waits behind the tap overlay. */
  Paused: false,
  /** False while the page is hidden. */
  active: true,
  /** The phone itself has put the app to sleep. */
  isAsleep: false,
  /** Everything has been loaded. Never false again. */
  gameStarted: false,
  gameMode: undefined as 'portrait' | 'landscape' | undefined,
  isMobile: false,
  detectDevice: 'windows' as 'IOS' | 'Android' | 'windows',
  /** Whether the link buttons may be shown where the game is being played. */
  showLink: true,
  /** True only inside a host for instant games, which this build does not use. */
  isInstantGames: false,
};

export type Holds = typeof holds;
