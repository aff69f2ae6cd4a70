/*
 * Checks the cursor in a grid of entries, then the moves between several such menus. The tests
 * watch the navigators through `selection` and the events `change`, `to` and `from`. Listeners
 * must be added before the moves, as the logs hold only what comes after.
 */
import { expect, test } from 'vitest';
import { KintarAtlas } from './atlas';
import { type Direction, KintarNavigator, type NavigatorOptions } from './navigator';

const column = [['a', 'b', 'c']];

// Each row gives a title, the options, the moves and the entry selected after them. In a column of
// three, `up` from `a` gives `c`; a start at y 9 counts as `c`, so `up` gives `b`.
test.each<[string, NavigatorOptions<string>, Direction[], string | undefined]>([
  ['goes down a column', { grid: column }, ['down'], 'b'],
  ['wraps around at the top', { grid: column }, ['up'], 'c'],
  ['stays in the only column', { grid: column }, ['left', 'right', 'right'], 'a'],
  ['lies flat when flipped', { grid: column, flip: true }, ['right', 'down'], 'b'],
  ['lands on the last entry of a shorter column', { grid: [...column, ['d']], position: { y: 2 } }, ['right'], 'd'],
  ['keeps that place on the way back', { grid: [...column, ['d']], position: { y: 2 } }, ['right', 'left'], 'a'],
  ['comes back into a menu grown shorter', { grid: column, position: { x: 4, y: 9 } }, ['up'], 'b'],
  ['finds nothing in an empty menu', { grid: [] }, ['up', 'left'], undefined],
])('the cursor %s', (_, options, directions, selection) => {
  const navigator = new KintarNavigator(options);
  for (const direction of directions) navigator.seek(direction);
  expect(navigator.selection()).toBe(selection);
});

test('a menu tells of a changed selection, also when its entries change with the state', () => {
  const entries: string[] = [];
  const changes: unknown[] = [];
  const navigator = new KintarNavigator({ grid: () => [entries] });
  navigator.on('change', (...change) => changes.push(change));
  navigator.seek('up');
  entries.push('a');
  navigator.seek('down');
  entries.push('b');
  navigator.seek('down');
  // The move in the empty menu and the one in a menu of one entry tell nothing; only the step from
  // `a` to `b` does.
  expect(changes).toEqual([['a', 'b']]);
});

test('the atlas follows the ways between the menus and tells both ends', () => {
  const shop = new KintarNavigator<{ price: number }>({ next: () => undefined, prev: null });
  const atlas = new KintarAtlas({ sidebar: new KintarNavigator({ next: 'shop' }), shop });
  const log: unknown[] = [];
  for (const [name, navigator] of atlas.navigators) {
    navigator.on('to', (target, self) => log.push([name, 'to', target, self === navigator]));
    navigator.on('from', (source, left) => log.push([name, 'from', source, left === atlas.navigators.get('sidebar')]));
  }

  // With no menu entered yet, this leads nowhere and logs nothing.
  atlas.next();
  atlas.switch('sidebar');
  atlas.next();
  // `shop` answers undefined here, which stays, whereas the null of its `prev` leaves the menus
  // altogether.
  atlas.next();
  expect(atlas.target).toBe('shop');
  atlas.prev();
  expect(atlas.navigator()).toBeUndefined();
  expect(log).toEqual([
    ['sidebar', 'from', null, false],
    ['sidebar', 'to', 'shop', true],
    ['shop', 'from', 'sidebar', true],
    ['shop', 'to', null, true],
  ]);

  atlas.switch('nowhere');
  expect(atlas.navigator()?.selection()).toBeUndefined();
});
