// Tessop stays on the line while the player is in the core. What she says follows what they have really done.
import { battler } from '#framework';
import { SAVE } from '#game/save';
import { isTrusted } from '../../../story';
import type { Said } from '../../lines';

export type Line = Said<'tessop'>;

/** Whether an opponent didn't get up after the last fight. */
export const hasKilled = () => battler.exp > 0;
const hasKilledHere = () => SAVE.data.b.killed_sorvak || SAVE.data.b.killed_somnard || SAVE.data.n.corekills > 0;

/** Whether Tessop is having a good time. */
export const isGlad = () => isTrusted() && !hasKilledHere();

/** Tessop says one thing to a friend, and another to a player whom she only shows the way. */
export const either = (glad: Line, sober: Line): Line => (isGlad() ? glad : sober);
export const ifGlad = (line: Line): Line[] => (isGlad() ? [line] : []);
