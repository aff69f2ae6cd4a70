import { beetleDance } from '#content/common';
import { launch } from './launch';

/** One of its feet has got into the box, and dances there. */
export const yurvoel = (): Promise<void> => beetleDance(launch);
