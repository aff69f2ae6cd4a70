/*
 * Proves by trying every arrangement that the first two halls can be solved in exactly one way,
 * and that the third is solved by a fixed set of pushes. The pylons come from the room's own
 * objects, their reachable places from the rails, and the verdict from the same tracing functions
 * that the game uses.
 */
import { expect, test } from 'vitest';
import '#areas';
import { floorBelow, follow, judge, nextNotch, survey } from '#content/common/beams';
import type { PlainPoint } from '#engine/core';
import { rooms } from '#game/core';
import { type PuzzleRoom, puzzles } from './hall';
import { rails } from './rails';

const ways = ['up', 'down', 'left', 'right'] as const;

/** All places to which a pylon can be pushed. */
function notches(name: string, start: PlainPoint): PlainPoint[] {
  // The list grows while the loop runs over it, so places found late are searched too. It ends
  // because a known place is not added twice.
  const found = [start];
  for (const from of found) {
    for (const way of ways) {
      const to = nextNotch(rails[name], from, way, []);
      if (to && !found.some(({ x, y }) => x === to.x && y === to.y)) found.push(to);
    }
  }
  return found;
}

function open(room: PuzzleRoom) {
  const { below, main } = rooms.of(room).layers;
  const pylons = main!.filter(({ metadata }) => metadata.tags?.includes('pylon'));
  const names = pylons.map(({ metadata }) => metadata.tags!.find(tag => tag !== 'pylon')!.replace('f_puzzlepylon', ''));
  const { marks, walls } = survey(below!, []);
  const shine = (places: readonly PlainPoint[]) => {
    const hall = { marks, walls, pylons: places };
    return judge(
      puzzles[room].lamps.map(lamp => follow(floorBelow(lamp), hall)),
      hall,
    );
  };
  return { names, places: pylons.map(({ position: { x, y } }) => ({ x, y })), shine };
}

/**
 * Every way to take one place from each list: [[a, b], [c]] gives [a, c] and [b, c]. The start
 * must hold one empty arrangement, or nothing would be built.
 */
const arrange = (choices: readonly PlainPoint[][]): PlainPoint[][] =>
  choices.reduce<PlainPoint[][]>((all, next) => all.flatMap(some => next.map(place => [...some, place])), [[]]);

test.each([
  ['f_puzzle1', '70 210, 180 200'],
  ['f_puzzle2', '320 200, 270 200, 370 120, 270 120'],
] as const)('%s has one solution', (room, solution) => {
  const { names, places, shine } = open(room);
  const solved = arrange(places.map((place, pylon) => notches(names[pylon], place))).filter(
    arrangement => shine(arrangement) === 'solved',
  );
  // Comparing the whole list makes a second solution fail as well as none.
  expect(solved.map(arrangement => arrangement.map(({ x, y }) => `${x} ${y}`).join(', '))).toEqual([solution]);
});

test('the third puzzle is solved by what Bimm pushes', () => {
  const { names, places, shine } = open('f_puzzle3');
  expect(shine(places)).toBe('wrong');
  // Offsets from where the room puts the pylons. 3H goes 30 to the left, the three notches of 10
  // that Bimm pushes it.
  const pushes = { '3A': [20, 0], '3D': [60, 0], '3H': [-30, 0] } as Record<string, [number, number]>;
  expect(
    shine(
      places.map(({ x, y }, pylon) => {
        const [right, down] = pushes[names[pylon]] ?? [0, 0];
        return { x: x + right, y: y + down };
      }),
    ),
  ).toBe('solved');
});
