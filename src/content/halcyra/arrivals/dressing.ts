import { content } from '#assets';
import { picture } from '#content/common';
import { pictureOf } from '#content/common/stage';
import { isKillingRoute, isRescue, isVexalonOffAir, killCount } from '#content/common/story/run';
import { FEET, KintarAnimation, type KintarObject } from '#engine/scene';
import { instance, instances, type RoomKey, temporary } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { seatAudience } from '../stage/audience';
import { lightFloor } from '../stage/floor-lights';
import { showSpire } from '../stage/sky';
import { wakeStarflowers } from '../stage/starflowers';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** The front of the boat, which hides the legs of those who are on it. */
    taxitop?: KintarObject;
  }
}

const GRAY = 0x999999;

/** Whether the boat lies at the dock of that room. */
function isMoored(room: RoomKey): boolean {
  const { b, n } = SAVE.data;
  if (isRescue() || isKillingRoute() || n.plot === at.archiveEnd) return false;
  // Before the opera it comes only to a player who is to be kept from Nereth.
  if (n.plot < at.operaEnd && !(killCount() >= 30 && n.plot === at.captainSpeech)) return false;
  // Shalloto is in its way.
  return room !== 'a_lookout' || b.shalloto || n.plot >= at.coreEnd || !instance('main', 'warpmarker');
}

function moorTaxi(room: RoomKey): void {
  const boat = instance('below', 'riverboi_x');
  if (!boat) return;
  if (!isMoored(room)) {
    boat.destroy();
    return;
  }
  instance('below', 'taxibarrier')?.destroy();
  const { object } = boat;
  const front = picture('iooTaxiOverlay', { anchor: FEET, position: object.position });
  front.on('tick', () => {
    front.index = pictureOf(object).index;
    front.position.set(object.position);
  });
  object.metadata.taxitop = temporary(front, 'main');
}

const isRim = ({ children }: KintarObject) =>
  children.some(part => part instanceof KintarAnimation && part.resources === content.iooALaunchpadAbove);

/** The rim of a jet pad hides the feet of whoever is on it, but nobody who stands before it. */
function lowerRims(): void {
  for (const rim of renderer.layers.above.list.filter(isRim)) {
    renderer.detach('above', rim);
    temporary(rim, 'main');
  }
}

/** What rooms get when the player comes in, those of other areas too, before the scenes of the room begin. */
export function dressRoom(_from: RoomKey, to: RoomKey): void {
  showSpire(to);
  seatAudience(to);
  wakeStarflowers();
  lightFloor();
  moorTaxi(to);
  lowerRims();
  const tint = isKillingRoute() || isRescue() || isVexalonOffAir() ? GRAY : undefined;
  for (const layer of ['below', 'main', 'above'] as const)
    for (const { object } of instances(layer, 'darkable')) object.tint = tint;
}
