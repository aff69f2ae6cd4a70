/*
 * Builds the screen on which items move one at a time between the player's inventory and a box.
 * Each row looks its item up through its column's store function, so a move shows without any code
 * to refresh the rows. The cursor's x picks the column and its y the slot. Which box stands on the
 * right is read from sidebarrer at that moment, so it has to be set before the screen opens.
 */
import { content, sounds } from '#assets';
import { KintarUtils } from '#engine/core';
import { KintarNavigator } from '#engine/input';
import { KintarObject, KintarRectangle } from '#engine/scene';
import { itemName, renderer } from '#game/core';
import type { ZorvaneInventory } from '#game/records';
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';
import { addMenu } from '../../widgets/add-menu';
import { menuBox } from '../../widgets/menu-box';
import { menuEntry, menuText } from '../../widgets/menu-text';
import { nudge } from '../../widgets/nudge';
import { sidebarrer } from './sidebarrer';

const { dimboxA, inventory } = SAVE.storage;

/** What the player carries, and what the box holds. */
const columns: readonly { x: number; rows: number; store: () => ZorvaneInventory }[] = [
  { x: 68, rows: inventory.capacity, store: () => inventory },
  { x: 370, rows: dimboxA.capacity, store: () => SAVE.storage[sidebarrer.dimbox] },
];

/**
 * Takes places and sizes in doubled units and halves them: line(320, 92, 1, 300, ...) becomes a
 * rectangle half a unit wide and 150 high at 160, 46.
 */
const line = (x: number, y: number, width: number, height: number, fill: number) =>
  new KintarRectangle({ fill, position: { x: x / 2, y: y / 2 }, size: { x: width / 2, y: height / 2 } });

const slots = columns.flatMap(({ x, rows, store }, column) =>
  KintarUtils.populate(rows, row => {
    const y = 76 + 32 * row;
    const item = () => store().of(row);
    const gap = line(x + 10, y + 14, 180, 1, 0xff0000);
    // The red line stands in for the words of an empty slot. It is checked on every tick because a
    // move can fill or empty the slot while the screen is open.
    gap.on('tick', () => {
      gap.alpha.value = item() === null ? 1 : 0;
    });
    return [
      ...menuEntry({ x, y, gap: 28, words: () => itemName(item() ?? ''), menu: 'sidebarCellBox', entry: column, row }),
      gap,
    ];
  }).flat(),
);

/**
 * The grid spans the full capacity of both columns, so the cursor can also rest on empty slots;
 * choosing one does nothing.
 */
const box = new KintarNavigator<number>({
  grid: columns.map(({ rows }) => [...Array(rows).keys()]),
  /** Moves the chosen item into the other column, if there is room. */
  next({ position: { x, y } }) {
    const from = columns[x].store();
    // 1 - x turns column 0 into 1 and 1 into 0. The item leaves its slot only after the other
    // store has accepted it, so a refused move loses nothing.
    const to = columns[1 - x].store();
    const item = from.of(y);
    if (item !== null && to.add(item)) from.remove(y);
    return undefined;
  },
  prev: null,
  objects: [
    menuBox(16, 16, 598, 438, 6, {
      fontFamily: content.fKorrisoft,
      fontSize: 16,
      objects: [
        menuText(
          () => 87.5 + nudge('cellInventoryX'),
          12,
          () => systemsText.menu.box1,
        ),
        menuText(
          () => 428.5 + nudge('cellBoxX'),
          12,
          () => systemsText.menu.box2,
        ),
        menuText(
          () => 183 + nudge('cellFinishX'),
          388,
          () => systemsText.general.finish,
        ),
      ],
    }),
    new KintarObject({ fontFamily: content.fKorrisoft, fontSize: 16, objects: slots }),
    line(320, 92, 1, 300, 0xffffff),
    line(322, 92, 1, 300, 0xffffff),
  ],
});

box.on('from', () => {
  box.setpos();
  sounds.dimbox.instance(renderer);
});

addMenu('sidebarCellBox', box, { holding: true, shown: true });
