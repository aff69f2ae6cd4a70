/*
 * Checks the plans and pictures made from room records. A small made-up room shows which places
 * count as floor and that moving a wall changes the picture; rooms loaded from the game's content
 * show that a picture repeats after a step and that a floor stands out by its lightness. Plans use
 * the room's coordinates while pictures count from their own corner, so a frame's offset has to be
 * added or taken off on the way between them.
 */
import { expect, test } from 'vitest';
import { alpha, Canvas, lightness } from '#art/kit';
import type { Box, RoomRecord } from '#framework/overworld/rooms/room-record';
import { drawMap } from '.';
import { planRoom } from './plan';

/**
 * A size may be negative: the eastern wall below starts at y 180 with height -80, so it covers 100
 * to 180.
 */
const box = (x: number, y: number, width: number, height: number): Box => ({
  position: { x, y },
  size: { x: width, y: height },
});

/** A room from (100, 100) to (220, 180) with a door in its northern wall, a shelf beside it, and a gate across. */
const record = (east = 220): RoomRecord => ({
  region: [{ x: 160, y: 120 }, {}],
  spawn: { x: 120, y: 170 },
  layers: {
    below: [
      {
        barriers: [
          box(80, 80, 60, 20),
          box(180, 80, 80, 20),
          box(80, 100, 20, 80),
          box(east, 180, 20, -80),
          box(80, 180, 180, 20),
          box(185, 100, 30, 14),
        ],
        interacts: [{ name: 'trivia', args: ['shelf'], ...box(185, 100, 30, 14) }],
        triggers: [{ name: 'teleport', args: ['w_next', 'up', '120', '200'], ...box(140, 80, 40, 20) }],
      },
      { tags: ['gate'], barriers: [box(100, 140, 120, 10)] },
    ],
  },
});

test('the floor is where one can walk, and goes on under what stands there', () => {
  const { floor, exits } = planRoom(record());
  const middle = [130, 160, 200];
  // The place (200, 101) lies under the shelf and row 145 under the gate, yet both have to be
  // floor; 179 is the last row before the southern wall.
  expect(middle.every(x => floor.has(x, 101) && floor.has(x, 145) && floor.has(x, 179))).toBe(true);
  // Columns 99 and 220 and row 180 are the first places outside. At x 160, row 90 is inside the
  // door, which is an exit but not floor.
  expect([99, 220].some(x => floor.has(x, 140)) || middle.some(x => floor.has(x, 180) || floor.has(x, 90))).toBe(false);
  expect(exits).toEqual([{ area: { x: 140, y: 80, width: 40, height: 20 }, way: 'up', door: true }]);
});

test("a room's picture follows its record", () => {
  const paint = (east: number) => {
    const { frames, tags } = drawMap('imOutlands', { w_test: record(east) });
    expect(tags).toEqual([{ name: 'r:w_test', from: 0, to: 0 }]);
    return Canvas.of(frames[0]);
  };
  const [narrow, wide] = [paint(220), paint(240)];
  expect(alpha(narrow.get(160, 150))).toBe(255);
  // Where nothing is built, the sky shows.
  expect(alpha(narrow.get(300, 230))).toBeLessThan(255);
  expect(wide.get(230, 150)).not.toBe(narrow.get(230, 150));
});

const endless = import.meta.glob<RoomRecord>(
  [
    '../../../src/content/foundry/rooms/f_{battle,bird,spear}.json',
    '../../../src/content/halcyra/rooms/a_puzzle*.json',
  ],
  { eager: true, import: 'default' },
);

/** The player is put back by this step while they walk on, with all that the screen shows between these places. */
test.each([
  { room: 'f_spear', step: [0, 160], from: [0, 0], to: [320, 240] },
  { room: 'f_battle', step: [20, 0], from: [800, 40], to: [1160, 280] },
  { room: 'f_bird', step: [100, 0], from: [455, 0], to: [945, 240] },
  { room: 'a_puzzle1', step: [0, 200], from: [0, 60], to: [320, 300] },
  { room: 'a_puzzle2', step: [300, 0], from: [510, 0], to: [830, 480] },
  { room: 'a_puzzle2', step: [0, 240], from: [510, 0], to: [1130, 240] },
] as const)('$room looks the same after a step of $step', ({ room, step, from, to }) => {
  // The slash makes the whole file name match, not just its end.
  const [, record] = Object.entries(endless).find(([path]) => path.endsWith(`/${room}.json`))!;
  const maps = room.startsWith('f') ? ['imFoundry'] : ['imHalcyraA', 'imHalcyraAOverlay'];
  for (const map of maps) {
    const [frame] = drawMap(map, { [room]: record }).frames;
    const picture = Canvas.of(frame);
    // The table gives places in the room, so the offset comes off the bounds but not off the step,
    // which is a distance.
    const { x: left, y: top } = frame.offset!;
    let changed = 0;
    // For f_spear, rows 0 to 239 are compared with rows 160 to 399.
    for (let y = from[1] - top; y < to[1] - top; y++)
      for (let x = from[0] - left; x < to[0] - left; x++)
        if (picture.get(x, y) !== picture.get(x + step[0], y + step[1])) changed++;
    expect(changed).toBe(0);
  }
});

const remembered = import.meta.glob<RoomRecord>(
  '../../../src/content/citadel/rooms/c_archive_{brumewick3,foundryA2,foundryB1,halcyra2,wastelands4}.json',
  { eager: true, import: 'default' },
);

test('in a memory the floor is lighter than all round it', () => {
  for (const [path, record] of Object.entries(remembered)) {
    const room = path.replace(/^.*\/|\.json$/g, '');
    const [frame] = drawMap('imCitadel', { [room]: record }).frames;
    const { x: left, y: top } = frame.offset!;
    const picture = Canvas.of(frame);
    const { floor } = planRoom(record);
    const lights: Record<'floor' | 'rest', number[]> = { floor: [], rest: [] };
    // Clear pixels are left out, as sky would otherwise count among the rest.
    for (let y = 0; y < picture.height; y++)
      for (let x = 0; x < picture.width; x++)
        if (alpha(picture.get(x, y)))
          lights[floor.has(left + x, top + y) ? 'floor' : 'rest'].push(lightness(picture.get(x, y)));
    // Medians, so that a few bright lamps or dark joints hardly matter. Without the comparison,
    // sort would order the numbers as text.
    const [ground, rest] = [lights.floor, lights.rest].map(all => all.sort((a, b) => a - b)[all.length >> 1]);
    expect(ground, room).toBeGreaterThan(1.3 * rest);
  }
});
