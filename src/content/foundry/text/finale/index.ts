import { tessopCall } from './call';
import { hill } from './hill';
import { deathReaction, evac } from './hunt';
import { plank } from './plank';
import { rain } from './rain';
import { roll } from './roll';
import { wayOut } from './way-out';

export { bimmFinal3 } from './hunt';

/** From the broken bridge to the way out. */
export const finale = { ...plank, ...rain, escape: tessopCall, ...hill, ...roll, deathReaction, ...wayOut, evac };
