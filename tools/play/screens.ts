import type { Rows } from './rows.ts';

export const screens: Rows = {
  Welcome: [{ press: 'BtnPlay' }],
  LevelInstruction: [{ press: 'BtnStart' }],
  LevelUp: [
    // The first press opens the padlock.
    { when: 'lock', press: 'mc.BtnNext' },
    { when: 'unlock', press: 'mc.BtnNext' },
  ],
};
