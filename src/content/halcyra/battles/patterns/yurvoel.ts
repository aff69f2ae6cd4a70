import { beetleDance, Turn } from '#content/common';
import { DAMAGE } from './damage';

/** One of its feet has got into the box, and dances there. */
export const yurvoel = (): Promise<void> => beetleDance(new Turn(DAMAGE));
