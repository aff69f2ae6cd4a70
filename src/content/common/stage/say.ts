import { dialogue } from '#framework';

/** Shows lines in the box away from the player. */
export const say = (...lines: string[]): Promise<void> => dialogue('auto', ...lines);

/** Shows lines at the bottom or at the top, where a scene has left the room free. */
export const sayBelow = (...lines: string[]): Promise<void> => dialogue('dialoguerBottom', ...lines);
export const sayAbove = (...lines: string[]): Promise<void> => dialogue('dialoguerTop', ...lines);
