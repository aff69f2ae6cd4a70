import type { RoomKey } from '#framework';
import { renderer } from '#game/core';
import { callHome } from '../scenes/homeward';
import { archiver, city, cityRooms, hueshifter } from '../stage';

/** What rooms get when the player comes in, those of other areas too, before the scenes of the room begin. */
export function dressRoom(_from: RoomKey, to: RoomKey): void {
  if (to in cityRooms) renderer.attach('base', city);
  hueshifter.enter(to);
  archiver.enter(to);
  void callHome(to);
}
