import type { RoomKey } from '#framework';
import { events, rooms } from '#game/core';
import { isStandShut } from '../story';

/** Gribb at the sentry post has music of his own. Without him it is that of the walkways, which a killer has silenced. */
export function changeGribbsTune(_from: RoomKey, to: RoomKey): void {
  const { score } = rooms.of('a_gribb');
  if (to === 'a_gribb' && !isStandShut()) score.music = 'muscle';
  else if (score.music === 'muscle') void events.on('teleport').then(() => void (score.music = 'halcyra'));
}
