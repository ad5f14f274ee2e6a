import { all, openWhole, type Step } from '../../../controller/steps.ts';
import { kirroAt, pimboAt } from '../../shared/story.ts';

/** She is put down here, does this, and can be pressed. */
export const pimboPut = (container: string, label: string): Step =>
  all(pimboAt(container, label), openWhole(container));
export const kirroPut = (container: string, label: string): Step =>
  all(kirroAt(container, label), openWhole(container));
