import { type Direction, KintarNavigator, type MenuGrid } from '#engine/input';
import { KintarObject } from '#engine/scene';
import { addMenu, battler } from '#framework';
import { atlas, game, keys, renderer } from '#game/core';

type Key = Direction | 'next' | 'prev';

interface Play {
  /** Hears every key that the player presses. */
  handler: (key: Key) => unknown;
  /** What there is to choose, column by column. */
  grid: MenuGrid<unknown>;
  /** What is shown meanwhile. */
  objects: readonly KintarObject[];
}

const nothing = (): Play => ({ handler: () => {}, grid: [], objects: [] });

const stage = new KintarObject();
const menu = new KintarNavigator({
  grid: () => navscript.state.grid,
  next: () => void navscript.state.handler('next'),
  prev: () => void navscript.state.handler('prev'),
  objects: [stage],
});

/** Lends the keys to a scene, for as long as "navscript" is the open menu. */
export const navscript = {
  state: nothing(),
  /** Where the cursor is. */
  get position() {
    return menu.position;
  },
  /** What it is on. */
  get value() {
    return menu.selection();
  },
  enable(handler: Play['handler'] = () => {}, grid: Play['grid'] = [], objects: Play['objects'] = []): void {
    navscript.state = { handler, grid, objects };
  },
  disable(): void {
    navscript.state = nothing();
  },
};

stage.on('tick', () => {
  stage.objects = navscript.state.objects;
});
menu.on('from', () => atlas.attach(renderer, 'main', 'navscript'));
menu.on('to', () => atlas.detach(renderer, 'main', 'navscript'));

/** Adds the menu, which hears the keys of all four directions. */
export function addNavscript(): void {
  addMenu('navscript', menu);
  for (const direction of ['down', 'left', 'right', 'up'] as const)
    keys[`${direction}Key`].on('down', () => {
      const isHeard = game.input && (!game.movement || battler.active) && !keys.altKey.active();
      if (isHeard && atlas.target === 'navscript') navscript.state.handler(direction);
    });
}
