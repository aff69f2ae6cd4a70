/*
 * Checks the way of the light through the four rooms by moving pylons in the shared `cf1_state`
 * and having `shine` follow the light anew. One test searches for all solutions, the other
 * compares chosen arrangements with the verdict in each room.
 */
import { beforeEach, expect, test } from 'vitest';
import '#areas';
import { cf1_state } from '../../../story';
import { halls, isLed, type Name, rails, shine, verdictIn } from './halls';

type Places = Partial<Record<Name, number>>;

/** Each pylon moves along one line. */
const put = (places: Places) => {
  // The rail of pylon A has the same x at both ends, so 180 puts it at x 220, y 180. A pylon that
  // isn't named keeps its last place.
  for (const [name, at] of Object.entries(places) as [Name, number][]) {
    const [left, top, right] = rails[name];
    Object.assign(cf1_state[name], left === right ? { x: left, y: at } : { x: at, y: top });
  }
};

const notches = (name: Name): number[] => {
  const [left, top, right, bottom] = rails[name];
  const [from, to] = left === right ? [top, bottom] : [left, right];
  return Array.from({ length: (to - from) / 10 + 1 }, (_, notch) => from + 10 * notch);
};

/** All ways to place some more pylons. */
const arrange = (start: Places, names: readonly Name[]): Places[] =>
  names.reduce((all, name) => all.flatMap(places => notches(name).map(at => ({ ...places, [name]: at }))), [start]);

// At zero, `placeOf` falls back on where the pylon stands in its room, so no test inherits places
// from another.
beforeEach(() => {
  for (const place of Object.values(cf1_state)) place.x = place.y = 0;
});

test('there are eight ways to lead the light past every pylon', () => {
  let open: Places[] = [{}];
  for (const [room, names] of [['pylonA', 'pylonB'], ['pylonC', 'pylonD'], ['pylonE', 'pylonF'], ['pylonG']].entries())
    open = open
      .flatMap(places => arrange(places, names as Name[]))
      .filter(places => {
        // Dropping dead ends room by room keeps the search small: 49 arrangements in the first
        // room, against some 300,000 for all seven pylons at once.
        put(places);
        return !['wrong', undefined].includes(verdictIn(halls[room], shine()));
      });
  const solved = open.filter(places => {
    put(places);
    return isLed();
  });
  const ends = [
    { pylonF: 350, pylonG: 40 },
    { pylonF: 360, pylonG: 50 },
  ];
  expect(solved).toEqual(
    [220, 230, 240, 250].flatMap(y =>
      ends.map(end => ({ pylonA: 180, pylonB: 40, pylonC: y + 10, pylonD: y, pylonE: 90, ...end })),
    ),
  );
});

// In the third case the light enters the first room twice, and `verdictIn` takes the earlier leg,
// hence 'hit' there.
test.for<[story: string, places: Places, seen: ReturnType<typeof verdictIn>[]]>([
  ['at first', {}, ['wrong', undefined, undefined, undefined]],
  ['past the third and fourth', { pylonA: 180, pylonB: 60 }, ['hit', 'hit', 'wrong', undefined]],
  [
    'back into the first room',
    { pylonA: 180, pylonB: 40, pylonC: 240, pylonD: 240 },
    ['hit', 'wrong', undefined, undefined],
  ],
  [
    'by the short way',
    { pylonA: 180, pylonB: 60, pylonE: 60, pylonF: 350, pylonG: 40 },
    ['nearly', 'nearly', 'nearly', 'nearly'],
  ],
])('%s', ([, places, seen]) => {
  put(places);
  const legs = shine();
  expect(halls.map(hall => verdictIn(hall, legs))).toEqual(seen);
});
