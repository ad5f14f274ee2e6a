import { type List, state } from './state.ts';
import { run, type Step, type Steps } from './steps.ts';

/** What the story leaves to chance. */

/** A whole number from `min` to `max`, each as likely. */
export const randomRange = (min: number, max: number): number =>
  Math.floor(Math.random() * (max - min + 1)) + min;

/** Takes one out of the list, whichever comes; nothing when it is empty. */
export const draw = (list: string[]): string | undefined =>
  list.splice(randomRange(0, list.length - 1), 1)[0];

/** Which of so many tasks comes next. The automatic player puts its own here, to try every order. */
export const dice = { roll: (tasks: number): number => randomRange(0, tasks - 1) };

/**
 * Takes one of the tasks that are left in a list of the state, and does its steps. The visit's
 * set-up fills the list; when it is empty, `afterAll` is done.
 */
export const atRandom =
  (list: List, tasks: Readonly<Record<string, Steps>>, afterAll: Steps = []): Step =>
  () => {
    const left = state[list];
    const [task] = left.splice(left.length > 1 ? dice.roll(left.length) : 0, 1);
    if (task !== undefined && !tasks[task]) console.warn(`${list} holds ${task}, which is no task`);
    run(task === undefined ? afterAll : tasks[task]);
  };
