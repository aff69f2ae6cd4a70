// The four menus of a shop. What they say and what comes of a choice is up to the shop that is open.
import { content } from '#assets';
import { KintarUtils } from '#engine/core';
import { KintarNavigator, type NavigatorOptions } from '#engine/input';
import { KintarObject, type KintarRectangle } from '#engine/scene';
import type { TextOptions } from '#engine/text';
import { atlas, game, renderer, typer } from '#game/core';
import { ZorvaneShop } from '#game/records';
import { SAVE } from '#game/save';
import { languageControls, systemsText } from '#game/texts';
import { gold } from '../../battle/player/labels';
import { dialogue_primitive } from '../../speech/dialogue';
import { readOn, skip } from '../../speech/dialogue-box';
import { addMenu } from '../../widgets/add-menu';
import { menuBox } from '../../widgets/menu-box';
import { menuEntry, menuText } from '../../widgets/menu-text';
import { shop } from './shop';

/** The rows that are seen at once. */
const ROWS = 5;

/** Nothing is sold between visits. */
const closed = new ZorvaneShop();
const open = () => shop.value ?? closed;

const isOpen = (...menus: (string | null)[]) => menus.includes(atlas.target);
const size = () => KintarUtils.provide(open().size);
const option = (row: number) => KintarUtils.provide(open().options)[row] ?? '';
const font: TextOptions = { fontFamily: content.fKorrisoft, fontSize: 16 };

/** What is being typed, while one of the menus is open. */
const speech = (x: number, ...menus: string[]) =>
  menuText(x, 16, () => (isOpen(...menus) ? game.text : ''), {
    fontFamily: content.fKorrimono,
    spacing: { x: 0, y: 5 },
  });

/** How far the list has scrolled to keep the cursor in its middle. */
const top = () => Math.min(Math.max(shop.listIndex - 2, 0), Math.max(size() - ROWS, 0));

/** Slides out from behind the menu for as long as the shop has something to say about the chosen row. */
function createTooltip(): KintarRectangle {
  const [hidden, shown] = [120, 39];
  const words = () => KintarUtils.provide(open().tooltip);
  let out = false;
  const box = menuBox(420, 2 * hidden, 206, 154, 8, {
    ...font,
    objects: [menuText(30, 16, () => words() ?? '', { spacing: { x: 0, y: 3 } })],
  });
  return box.on('tick', () => {
    if (out === (words() !== null)) return;
    out = !out;
    const y = out ? shown : hidden;
    const way = (box.position.y - shown) / hidden;
    void box.position.modulate(renderer, 500 * (out ? way : 1 - way), { y }, { y });
  });
}

const list = menuBox(-2, 240, 414, 226, 8, {
  ...font,
  objects: [
    speech(34, 'shop'),
    ...KintarUtils.populate(ROWS, row =>
      menuEntry({
        x: 54,
        y: 16 + 40 * row,
        gap: 30,
        words: () => (isOpen('shopList', 'shopPurchase') ? option(row + top()) : ''),
        menu: 'shopList',
        entry: 0,
        row: () => row + top(),
        lit: false,
      }),
    ).flat(),
  ],
});

const purse = () => `${gold()}${systemsText.general.shopg}`;
/** Whether the gold leaves little room beside it: some languages have a long word for it. */
const isWide = () => languageControls.textLengthPrecise(purse()) > 6;

const choices = menuBox(420, 240, 206, 226, 8, {
  ...font,
  objects: [
    speech(30, 'shopList'),
    menuText(32, 176, purse),
    menuText(
      () => (isWide() ? 160 : 132),
      176,
      () => {
        const { capacity, size } = SAVE.storage.inventory;
        return `${size}${isWide() ? '/' : ' / '}${capacity}`;
      },
    ),
    ...KintarUtils.populate(ROWS, row =>
      menuEntry({
        x: 52,
        y: 16 + 40 * row,
        gap: 30,
        words: () => (isOpen('shop') ? option(row) : ''),
        menu: 'shop',
        entry: 0,
        row,
        lit: false,
      }),
    ).flat(),
  ],
});

/** A menu of rows whose choice is the shop's business. Its keeper says something at each entry. */
function addRows(name: string, parent: string | null, menu: Omit<NavigatorOptions<number>, 'grid' | 'next'>) {
  const rows = new KintarNavigator<number>({
    ...menu,
    grid: () => [KintarUtils.populate(size(), row => row)],
    next() {
      open().handler();
      return undefined;
    },
  });
  addMenu(name, rows, { audible: true, parent });
  rows.on('from', () => {
    // The last row may just have been sold.
    rows.position.y = Math.min(rows.position.y, Math.max(size() - 1, 0));
    void dialogue_primitive(...[KintarUtils.provide(open().status)].flat());
  });
  return rows.on('to', hush);
}

function hush(): void {
  typer.reset(true);
  game.text = '';
}

const menu = addRows('shop', null, {
  prev: skip,
  objects: [createTooltip(), list, choices],
});
menu.on('from', previous => {
  if (previous === null) atlas.attach(renderer, 'menu', 'shop');
});

addRows('shopList', 'shop', { prev: 'shop' });

const talk = new KintarNavigator({
  next: readOn,
  prev: skip,
  objects: [menuBox(-2, 240, 628, 226, 8, { ...font, objects: [speech(54, 'shopText', 'choicer')] })],
});
addMenu('shopText', talk, { shown: true });
talk.on('to', next => {
  hush();
  if (next !== null) return;
  atlas.detach(renderer, 'menu', 'shop');
  open().vars = {};
});

const answer = (accepted: boolean) => (open().purchase(accepted) ? undefined : 'shopList');
const prompt = () => KintarUtils.provide(open().prompt).replace('$(x)', `${KintarUtils.provide(open().price)}`);

const createAnswer = (entry: 'yes' | 'no', x: number) =>
  menuEntry({
    x,
    entry,
    y: 374,
    gap: 30,
    words: () => KintarUtils.provide(open().answers)[entry === 'yes' ? 0 : 1] ?? systemsText.general[entry],
    menu: 'shopPurchase',
    lit: false,
  });

const purchase = new KintarNavigator<'yes' | 'no'>({
  flip: true,
  grid: [['yes', 'no']],
  next: menu => answer(menu.selection() === 'yes'),
  prev: () => answer(false),
  objects: [
    new KintarObject({
      ...font,
      objects: [
        menuText(460, 264, prompt, { spacing: { x: 0, y: 2 } }),
        ...createAnswer('yes', 480),
        ...createAnswer('no', 575),
      ],
    }),
  ],
});
addMenu('shopPurchase', purchase, { shown: true });
purchase.on('from', () => purchase.setpos());
