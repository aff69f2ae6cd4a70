import { content, sounds } from '#assets';
import { forRoom, instances, type RoomKey } from '#framework';
import { renderer } from '#game/core';
import { showDome } from '../stage/dome';
import { showFog } from '../stage/fog';
import { wakeTrees } from '../stage/trees';
import { dressings } from './rooms';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** Whether the lamp already flickers at a time of its own. */
    randomized?: boolean;
  }
}

const FLAMES = 6;

/** Rooms with a door that falls shut. */
const doors: ReadonlySet<string> = new Set([
  ...['w_coffin', 'w_morvena_tavrin', 'w_morvena_morvena'],
  ...['s_backrooms', 's_osbrickroom', 's_gribbroom', 'f_sullimoop', 'f_wendimoop'],
  ...['a_sleeping2', 'a_sleeping3', 'c_orvald_tavrin', 'c_orvald_orvald'],
]);

/** What rooms get when the player comes in, wherever that is. */
export function dressRoom(from: RoomKey, to: RoomKey): void {
  showDome(to);
  showFog(to);
  lightLamps();
  // No door is heard on the way to or from the sanctuary, or where its sound isn't loaded.
  const isCarried = from === '_void' || to === '_void' || !content.asDoorClose.loaded;
  if ((doors.has(from) || doors.has(to)) && !isCarried) sounds.doorClose.instance(renderer);
  if (to.startsWith('s')) wakeTrees();
  forRoom(dressings, to)?.(from);
}

/** Lamps that flicker in step look like one. */
function lightLamps(): void {
  let count = 0;
  for (const { object, picture } of instances('main', 's_lamp')) {
    if (object.metadata.randomized) continue;
    object.metadata.randomized = true;
    picture.index = count++ % FLAMES;
  }
}
