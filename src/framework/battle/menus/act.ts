/*
 * Registers the menu that lists the acts of the targeted opponent and hands the chosen one to
 * `perform`. The acts are read afresh whenever the grid, the labels or a choice needs them.
 */
import { KintarUtils } from '#engine/core';
import { KintarNavigator } from '#engine/input';
import type { Act } from '#game/records';
import { addMenu } from '../../widgets/add-menu';
import { battle } from '../state';
import { actLabels, MOST_ACTS, perform } from './acts';

const acts = (): readonly Act[] => KintarUtils.provide(battle.target?.opponent.acts ?? []);

const rows = () => {
  const keys = acts()
    .slice(0, MOST_ACTS)
    .map(([key]) => key);
  // One inner list to a row: five keys give three rows, the last with a single key.
  return KintarUtils.populate(Math.ceil(keys.length / 2), row => keys.slice(2 * row, 2 * row + 2));
};

/** What can be done with the opponent. */
addMenu(
  'battlerAdvancedAct',
  new KintarNavigator({
    flip: true,
    grid: rows,
    next(self) {
      void perform(acts(), self.selection());
      return undefined;
    },
    prev: 'battlerAdvancedTarget',
    objects: [actLabels(acts)],
  }),
  { audible: true, parent: 'battlerAdvancedTarget', shown: true },
);
