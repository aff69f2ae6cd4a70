// The page that shows what the game's picture consists of.
import {
  KintarAnimation,
  KintarCharacter,
  KintarEntity,
  KintarHitbox,
  KintarObject,
  KintarPlayer,
  KintarRectangle,
  KintarSprite,
} from '#engine/scene';
import { KintarText } from '#engine/text';
import { systemsText } from '#game/texts';
import { button, rowY, titledBox } from '../widgets';
import { inspector, type SceneItem } from './inspector';

const words = () => systemsText.developer.inspect;

const switches = [
  ['base', 'below', 'main', 'above', 'menu'],
  ['hitbox', 'sprite', 'text'],
] as const;

const column = (names: readonly (keyof typeof inspector.switches)[], index: number) =>
  titledBox(
    { height: 191, title: () => words().headers[index], width: 130, x: 85 + 150 * index, y: 7 },
    ...names.map((name, row) =>
      button({
        click() {
          inspector.switches[name] = !inspector.switches[name];
        },
        label: () => words().switches[index][row],
        lit: () => inspector.switches[name],
        width: 105,
        y: rowY(row),
      }),
    ),
  );

/** The first that fits names the kind. */
const kinds = [
  [KintarAnimation, 'animation'],
  [KintarCharacter, 'character'],
  [KintarPlayer, 'player'],
  [KintarEntity, 'entity'],
  [KintarHitbox, 'hitbox'],
  [KintarRectangle, 'rectangle'],
  [KintarSprite, 'sprite'],
  [KintarText, 'text'],
  [KintarObject, 'object'],
] as const;

function letterOf(item: SceneItem): string {
  const [, kind] = kinds.find(([type]) => item instanceof type) ?? [];
  return kind ? words().p_explorer.letters[kind] : '';
}

const UP = '^';
const GRID = 8;
const SPACE = 29;

/** As many cells as there is room for on the panel. */
const CELLS = 7 * GRID;

/** The list that is shown, as it was found on this tick. */
let items: readonly SceneItem[] = [];

/** One of the layers. */
const layerRow = (place: number) =>
  button({
    click: () => inspector.select(place),
    label: () => words().p_explorer.layers[place],
    lit: () => inspector.index === place,
    width: 232,
    y: 32 + SPACE * place,
  });

/** One of the objects on a layer or in another object. The first cell leads back. */
function cell(number: number): KintarObject {
  const place = number - 1;
  const square = button({
    click: () => (place < 0 ? inspector.leave() : inspector.select(place)),
    label: () => (place < 0 ? UP : items[place] ? letterOf(items[place]) : ''),
    lit: () => inspector.index === place,
    width: 25,
    x: SPACE * ((number % GRID) - (GRID - 1) / 2),
    y: 32 + SPACE * Math.floor(number / GRID),
  });
  return square.on('tick', () => {
    square.alpha.value = place < items.length ? 1 : 0;
  });
}

const layers = new KintarObject({ objects: inspector.rootNode.map((_, place) => layerRow(place)) });
const cells = new KintarObject({ objects: Array.from({ length: CELLS }, (_, number) => cell(number)) });
const explorer = new KintarObject();

export const inspectPage = new KintarObject({
  objects: [
    ...switches.map(column),
    titledBox({ height: 225, title: () => words().p_explorer.header, y: 205 }, explorer),
  ],
});

/** Brings the list up to date, and the choice with it. */
function explore(): void {
  items = inspector.resolvePath();
  const { index, path } = inspector;
  if (index !== undefined) {
    if (items[index]) inspector.target = items[index];
    else inspector.index = undefined;
  }
  const list = path.length ? cells : layers;
  if (explorer.children[0] !== list) explorer.objects = [list];
}

inspectPage.on('tick', explore);
