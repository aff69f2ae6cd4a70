import type { PlainPoint } from '#engine/core';
import { atlas } from '#game/core';
import { battle } from '../state';

const grid = (column: number, row: number): PlainPoint => ({ x: 36 + 130 * column, y: 143 + 16 * row });

/** Where the heart stands in each menu that it is the cursor of, by the place in the menu's grid. */
const places: Readonly<Record<string, (x: number, y: number) => PlainPoint>> = {
  battlerAdvancedTarget: grid,
  battlerAdvancedMercy: grid,
  // In the grids of these menus the first number is the row.
  battlerAdvancedAct: (x, y) => grid(y, x),
  battlerAdvancedItem: (_, slot) => grid(slot % 2, 0),
};

/** The heart stands beside the entry that is chosen in the open menu. */
battle.SOUL.on('tick', () => {
  const place = places[atlas.target ?? ''];
  if (!place) return;
  const { x, y } = atlas.navigator()!.position;
  battle.SOUL.position.set(place(x, y));
});
