import { Graphics } from 'pixi.js';
import { KintarObject } from '#engine/scene';
import { renderer } from '#game/core';

const { above, base, below, main, menu } = renderer.layers;

type Layer = typeof main;

/** What the explorer walks through: the layers of the game's picture, and all that is on them. */
export type SceneItem = Layer | KintarObject;

export const childrenOf = (item: SceneItem): readonly KintarObject[] =>
  item instanceof KintarObject ? item.children : item.list;

/** Looks into the scene of the running game. */
export const inspector = {
  /** What is outlined: the objects of which layers, and of which kinds. */
  switches: {
    base: false,
    below: false,
    main: false,
    above: false,
    menu: false,
    hitbox: false,
    sprite: false,
    text: false,
  },
  rootNode: [base, below, main, above, menu] as readonly SceneItem[],
  /** The way from the layers to the list that is shown: the place of each item in the list before. */
  path: [] as number[],
  /** The place of the chosen item in the list that is shown. */
  index: undefined as number | undefined,
  /** The item whose children are shown; none where the layers are. */
  opened: undefined as SceneItem | undefined,
  /** What was chosen last. */
  target: undefined as SceneItem | undefined,
  /** The lines around what is chosen and what is switched on. */
  hitboxGraphics: new Graphics(),
  /** The hue of what is chosen: it goes round, so that it stands out from everything. */
  hitboxTint: 0,

  /** The list that is shown. Where the scene has changed meanwhile, the way ends earlier. */
  resolvePath(): readonly SceneItem[] {
    let items = inspector.rootNode;
    inspector.opened = undefined;
    for (const [step, place] of inspector.path.entries()) {
      if (!items[place]) {
        inspector.path.length = step;
        break;
      }
      inspector.opened = items[place];
      items = childrenOf(inspector.opened);
    }
    return items;
  },

  /** Chooses an item, or goes into the one that is chosen. */
  select(place: number): void {
    if (inspector.index === place) inspector.path.push(place);
    inspector.index = inspector.index === place ? undefined : place;
  },

  /** Goes back to the list before. */
  leave(): void {
    inspector.path.pop();
    inspector.index = undefined;
  },

  /** What the mouse drags. */
  get held(): KintarObject | undefined {
    const { path, target } = inspector;
    return path.length && target instanceof KintarObject ? target : undefined;
  },
};
