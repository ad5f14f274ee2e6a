import { expect, onTestFinished, test } from 'vitest';
import { InNode } from '../tools/play/in-node.ts';
import { play, playAgain } from '../tools/play/player.ts';
import { wild } from '../tools/play/wild.ts';

test('after a walk full of mischief, Play Again gives a walk like the very first', {
  timeout: 1_800_000,
}, async () => {
  const seat = new InNode();
  onTestFinished(() => seat.leave());
  /** Each step of a calm walk, with who does what as it is taken, and what was heard before it. */
  const diaryOf = async (game: typeof play) => {
    const diary: string[] = [];
    const looks: Promise<unknown>[] = [];
    seat.sounds.lines.length = 0;
    const say = (line: string) => {
      const heard = seat.sounds.lines.splice(0).filter(({ what }) => what !== 'stop');
      diary.push(`${line.trim().replace(/^\d+/, '')} after ${heard.map(({ id }) => id)}`);
      looks.push(seat.look());
    };
    await game(seat, { seed: '1', say });
    // Before the first step, a game that is played again has heard the end of the last one.
    return [diary.slice(1), await Promise.all(looks)];
  };

  const first = await diaryOf(play);
  await playAgain(seat, wild(seat, { seed: '2' }));
  expect(await diaryOf(playAgain)).toEqual(first);
});
