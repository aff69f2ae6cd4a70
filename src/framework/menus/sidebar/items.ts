// The list of items, and what can be done with the chosen one.
import { content } from '#assets';
import { KintarUtils } from '#engine/core';
import { KintarNavigator } from '#engine/input';
import { atlas, itemName, items, renderer, withValue } from '#game/core';
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';
import { announceItem, use } from '../../battle/player/use';
import { dialogue_primitive } from '../../speech/dialogue';
import { addMenu } from '../../widgets/add-menu';
import { menuBox } from '../../widgets/menu-box';
import { menuHold } from '../../widgets/menu-hold';
import { type EntryOptions, menuEntry } from '../../widgets/menu-text';
import { nudge } from '../../widgets/nudge';
import { sidebarrer } from './sidebarrer';

/**
 * Picked up once, when the module loads: the rows, the cursor and the actions below all keep
 * working on this one object.
 */
const { inventory } = SAVE.storage;

/**
 * Apart from "use", these are also the keys under which an item's record keeps its text, as tell()
 * looks them up.
 */
type Action = 'use' | 'info' | 'drop';

/** Words that are wider or narrower in another language push the next ones aside. */
const actions: readonly (Pick<EntryOptions, 'x' | 'words'> & { entry: Action })[] = [
  {
    entry: 'use',
    x: () => 38 + nudge(sidebarrer.use ? 'itemUseX' : 'itemEquipX'),
    words: () => (sidebarrer.use ? systemsText.menu.item1 : systemsText.menu.item2),
  },
  {
    entry: 'info',
    // The first word differs between items that are used and items that are worn, so this one
    // starts at 134 or 148 before nudging.
    x: () => (sidebarrer.use ? 134 + nudge('itemInfoX_use') : 148 + nudge('itemInfoX_equip')),
    words: () => systemsText.menu.item3,
  },
  {
    entry: 'drop',
    x: () => 248 + nudge(sidebarrer.use ? 'itemDropX_use' : 'itemDropX_equip'),
    words: () => systemsText.menu.item4,
  },
];

/**
 * One box holds both the rows and the actions beneath them, so the list stays in view while an
 * action is being chosen.
 */
const list = menuBox(188, 52, 334, 350, 6, {
  fontFamily: content.fKorrisoft,
  fontSize: 16,
  objects: [
    ...KintarUtils.populate(inventory.capacity, row =>
      menuEntry({
        x: 38,
        y: 26 + 32 * row,
        words: () => itemName(inventory.of(row) ?? ''),
        menu: 'sidebarItem',
        entry: 0,
        row,
      }),
    ).flat(),
    ...actions.flatMap(action => menuEntry({ ...action, y: 306, menu: 'sidebarItemOption' })),
  ],
});

const itemList = new KintarNavigator<number>({
  // Worked out from the present number of items: with three of them the cursor can reach rows 0 to
  // 2, although the box has a row for every slot of the capacity. act() relies on this when it
  // takes the chosen slot to be filled.
  grid: () => [KintarUtils.populate(inventory.size, row => row)],
  next: 'sidebarItemOption',
  prev: 'sidebar',
  objects: [list],
});
const closeList = () => atlas.detach(renderer, 'menu', 'sidebarItem');
// Coming back from the actions finds the box still attached, so only the way in from the sidebar
// attaches it.
itemList.on('from', previous => {
  if (previous === 'sidebar') atlas.attach(renderer, 'menu', 'sidebarItem');
});
// Going on to the actions must leave the box in place, as they are drawn in it.
itemList.on('to', next => {
  if (next === 'sidebar') closeList();
});
addMenu('sidebarItem', itemList, { audible: true, parent: 'sidebar' });

const itemOptions = new KintarNavigator<Action>({
  flip: true,
  grid: [actions.map(({ entry }) => entry)],
  // The action runs on unawaited, and tell() does the switching of menus itself.
  next(menu) {
    void act(menu.selection()!);
    return undefined;
  },
  prev: 'sidebarItem',
});
itemOptions.on('to', next => {
  itemOptions.setpos();
  // This is the switch that tell() makes before it speaks; the list gives way to the words.
  if (next === 'dialoguerBottom') closeList();
});
addMenu('sidebarItemOption', itemOptions, { audible: true });

/** However it ends, the player can walk again. */
async function act(action: Action): Promise<void> {
  // Slot and item are read before the first await, while the cursor is still on the choice.
  const slot = itemList.position.y;
  const item = inventory.of(slot)!;
  try {
    // The words for dropping come before the item goes. If they fail, the removal is skipped and
    // the item stays. Using an item removes nothing here; use() is given the slot.
    await tell(action, item, slot);
    if (action !== 'drop') return;
    inventory.remove(slot);
    await announceItem('drop', item, slot);
  } finally {
    menuHold.active = false;
  }
}

/** Uses the item, or says what there is to say about it, and closes the menu. */
async function tell(action: Action, item: string, slot: number): Promise<void> {
  atlas.switch('dialoguerBottom');
  try {
    if (action === 'use') await use(item, slot);
    else
      await dialogue_primitive(...KintarUtils.provide(items.of(item).text[action]).map(line => withValue(item, line)));
  } finally {
    // The sidebar takes its own boxes down only when it is itself left for no menu. Here the
    // dialogue box is what is left, so they are detached by hand, even after a failure.
    atlas.switch(null);
    atlas.detach(renderer, 'menu', 'sidebar');
  }
}
