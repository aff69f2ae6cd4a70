import { aftermath } from './aftermath';
import { opening } from './opening';
import { escort, shortcut } from './walk-out';

export { remains } from './aftermath';
export { armorNotes } from './opening';

/** What is said before the last show, and after it. */
export const finaleStory = { ...aftermath, ...escort, ...opening, ...shortcut };
