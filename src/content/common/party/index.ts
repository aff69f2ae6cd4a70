// Who walks through the world: the player in their clothes, and those who come along or after them.
import { player } from '#framework';
import { dressPlayer } from './clothes';

export { ulneth } from './chaser';
export * from './clothes';
export { bimmo, hornkin, hornkinTrue, tavrinAlong } from './companions';
export { createFollower, type Follower, follow } from './follower';
export { dim } from './gloom';

player.on('tick', dressPlayer);
