import { aboveBox, sayBelow } from '#content/common/stage';

/** Whoever phones in the core is read at the bottom, and the player stands above that. */
export const hear = (...lines: string[]): Promise<void> => aboveBox(() => sayBelow(...lines));
