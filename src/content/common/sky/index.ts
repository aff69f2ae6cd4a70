// The space behind all rooms.

import { content } from '#assets';
import { KintarAnimation } from '#engine/scene';
import { type RoomKey, rand_rad } from '#framework';
import { rooms } from '#game/core';
import { isOver } from '../story/run';
import { StarField } from './stars';

const middle = { anchor: 0, position: { x: 160, y: 120 } };

export const grey = new KintarAnimation({ ...middle, resources: content.ibGrey });
export const galaxy = new KintarAnimation({ alpha: 0, blend: 'add', resources: content.ibGalaxy, scale: 0.5 });
export const blue = new KintarAnimation({ ...middle, alpha: 0.5, blend: 'add', resources: content.ibBlue });
export const basic = new StarField();

/** Makes the sky bright, as it looks when the field around the outpost is open, or dark. */
export function brightenSky(bright: boolean): void {
  blue.tint = bright ? 0x5f5f5f : 0x1f1f1f;
  grey.tint = bright ? 0x9f9f9f : 0x3f3f3f;
}

/** Gives each room a sky of its own. After the end of the story it is a brighter one. */
export function changeSky(room: RoomKey): void {
  const random = rand_rad(room);
  const bright = isOver();
  for (const nebula of [blue, grey]) {
    nebula.index = random.int(10);
    nebula.scale.x = random.int(2) - 0.5;
    nebula.scale.y = random.int(2) - 0.5;
  }
  brightenSky(bright);
  galaxy.alpha.value = seesGalaxy(room) ? (bright ? 0.75 : 0.25) : 0;
}

const seesGalaxy = (room: RoomKey) =>
  room === 'c_courtroom' || room === '_hangar' || rooms.of(room).neighbors.includes('_taxi');
