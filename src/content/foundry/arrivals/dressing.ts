import { forRoom, instance } from '#framework';
import { floatCrystals } from '../stage/crystals';
import { steam } from '../stage/steam';
import { dressings } from './rooms';

/** What rooms get when the player comes in: steam, crystals that float, and what the story has made of them. */
export function dressRoom(from: string, to: string): void {
  const cracks = instance('below', 'steamgap');
  if (cracks) void steam(cracks.object);
  floatCrystals();
  forRoom(dressings, to)?.(from);
}
