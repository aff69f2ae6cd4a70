// Who walks through the world: the player in their clothes, Tavrin and Bimm, who come along, and Nereth, who comes
// after them.
import type { KintarEntity } from '#engine/scene';
import { player } from '#framework';
import { ulneth } from './chaser';
import { dressPlayer } from './clothes';
import { bimmo, hornkin, hornkinTrue } from './companions';
import { alphaCheck } from './shade';

export { ulneth } from './chaser';
export * from './clothes';
export { bimmo, hornkin, hornkinTrue, tavrinAlong } from './companions';
export { createFollower, type Follower, follow } from './follower';
export { dim } from './gloom';
export { alphaCheck, tintCalc } from './shade';
export { partyShift } from './shift';

player.on('tick', dressPlayer);
// After the room has given them its color.
const walkers: KintarEntity[] = [player, hornkin, hornkinTrue, bimmo, ulneth];
for (const walker of walkers) walker.on('tick', alphaCheck);
