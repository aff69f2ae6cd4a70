import { forRoom, instance, type RoomKey } from '#framework';
import { floatCrystals } from '../stage/crystals';
import { steam } from '../stage/steam';
import { dressings } from './rooms';

/** What rooms get when the player comes in: steam, crystals that float, and what the story has made of them. */
export function dressRoom(from: RoomKey, to: RoomKey): void {
  const cracks = instance('below', 'steamgap');
  if (cracks) void steam(cracks.object);
  floatCrystals();
  forRoom(dressings, to)?.(from);
}
