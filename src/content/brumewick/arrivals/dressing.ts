import type { KintarAnimation } from '#engine/scene';
import { instances } from '#framework';
import { showDome } from '../stage/dome';
import { wakeTrees } from '../stage/trees';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** The lamp has got a phase of its own. */
    randomized?: boolean;
  }
}

const FLAMES = 6;

/** What rooms get when the player comes in, wherever that is. */
export function dressRoom(room: string): void {
  showDome(room);
  lightLamps();
  if (room.startsWith('s')) wakeTrees();
}

/** Lamps that flicker in step look like one. */
function lightLamps(): void {
  let count = 0;
  for (const { object } of instances('main', 's_lamp')) {
    if (object.metadata.randomized) continue;
    object.metadata.randomized = true;
    (object.children[0] as KintarAnimation).index = count++ % FLAMES;
  }
}
