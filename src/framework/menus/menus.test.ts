/*
 * Drives the menus as a player would: a test fills the save, switches the atlas to a menu, moves
 * with seek and next, then compares the words, the bag or the target. Importing the framework
 * wires it and registers its menus. The save is replaced before each test, but registered items,
 * event handlers, locations and phone contacts stay for the tests that follow.
 */
import { beforeEach, expect, test } from 'vitest';
import { content } from '#assets';
import { KintarNavigator } from '#engine/input';
import type { KintarObject } from '#engine/scene';
import { KintarText } from '#engine/text';
import { phone, saver, sidebarrer, use } from '#framework';
import { atlas, events, game, type ItemDefinition, items, renderer, typer } from '#game/core';
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';

const item = (type: ItemDefinition['type'], value: number): ItemDefinition => ({
  type,
  value,
  text: { battle: { name: '', description: '' }, drop: [], info: [], name: type, use: ['* Used.'] },
});
// The sign of a consumable's value decides what it does: soup heals 5, glue hurts by 5.
items.register({
  soup: item('consumable', 5),
  glue: item('consumable', -5),
  coat: item('armor', 3),
  spoon: item('weapon', 2),
  ticket: item('special', 0),
  spacesuit: item('consumable', 0),
});
const { inventory } = SAVE.storage;

// The save sound isn't among these. The save menu checks whether it is loaded before playing it.
await Promise.all(
  (['asDimbox', 'asEquip', 'asHeal', 'asHurt', 'asMenu', 'asSelect', 'asSwallow'] as const).map(key =>
    content[key].load(),
  ),
);

beforeEach(() => {
  localStorage.clear();
  SAVE.ready = true;
  // The tests count on these 10 HP wherever they set none themselves, and on a bag that starts
  // empty.
  SAVE.state = { n: { hp: 10 } };
  atlas.switch(null);
});

/** Uses the item of a slot and reads what is said about it. */
async function useSlot(slot: number): Promise<string[]> {
  const used = use(inventory.of(slot)!, slot);
  // Using an item ends only after its text is read, so it isn't awaited yet. One turn of the timer
  // lets the text reach the typer.
  await new Promise(resolve => setTimeout(resolve));
  const { lines } = typer;
  typer.read(true);
  await used;
  return lines;
}

// The HP are chosen around the limits: soup takes 10 to 15, but 15 to 20, which has its own line,
// and glue takes 10 to 5, but 5 to 0. Equipment adds no line, and the piece worn before takes its
// slot, ahead of the ticket.
test.for<[used: string, hp: number, text: string, bag: string[]]>([
  ['soup', 10, 'heal2', ['ticket']],
  ['soup', 15, 'heal1', ['ticket']],
  ['glue', 10, 'heal3', ['ticket']],
  ['glue', 5, 'heal4', ['ticket']],
  ['coat', 10, '', ['spacesuit', 'ticket']],
  ['spoon', 10, '', ['spanner', 'ticket']],
])('using %s at %i HP', async ([used, hp, text, bag]) => {
  SAVE.data.n.hp = hp;
  for (const key of [used, 'ticket']) inventory.add(key);
  const effect = text && `\n${systemsText.menu[text as 'heal1']}`;
  // The amount is told without its sign, so glue shows 5 as well.
  expect(await useSlot(0)).toEqual([`* Used.${effect}`.replace('$(x)', '5')]);
  expect(inventory.contents).toEqual(bag);
});

test('wherever there is something to read about an item, it has the number from its row', async () => {
  const { text } = items.of('soup');
  text.battle.description = '$(hp) HP. Warm.';
  text.info = ['* "Soup" ($(hp) HP)'];
  inventory.add('soup');
  expect(wordsOf('battlerAdvancedItem')).toContain('5 HP. Warm.');
  // The first next chooses the soup, the step to the right passes over the first action, and the
  // second next reads the info.
  atlas.switch('sidebarItem');
  atlas.next();
  atlas.seek('right');
  atlas.next();
  expect(typer.lines).toEqual(['* "Soup" (5 HP)']);
  typer.read(true);
});

test('handlers may change what an item is for one use, and what hurts waits for the text', async () => {
  const steps: string[] = [];
  const note = (name: string) => () => steps.push(`${name} ${SAVE.data.n.hp}`);
  // As 'special' the soup is neither used up nor heals. The definition is shared, so it is changed
  // back after the use.
  const keep = () => void (items.of('soup').type = 'special');
  const restore = () => void (items.of('soup').type = 'consumable');
  events.on('pre-consume', keep).on('post-use', restore);
  events.on('use', note('use')).on('post-use', note('post-use'));
  for (const key of ['soup', 'glue']) {
    inventory.add(key);
    // The soup is still in slot 0 when the glue arrives, so the last slot is the one to use.
    await useSlot(inventory.size - 1);
    events.off('pre-consume', keep);
  }
  expect(inventory.contents).toEqual(['soup']);
  // The soup leaves the HP at 10. The glue's 5 come off between 'use' and 'post-use'.
  expect(steps).toEqual(['use 10', 'post-use 10', 'use 10', 'post-use 5']);
});

/** What can be read in a menu. */
function wordsOf(menu: string): string[] {
  const collect = (object: KintarObject): string[] => [
    ...(object instanceof KintarText ? [object.content.trim()] : []),
    ...object.children.flatMap(collect),
  ];
  const { objects } = atlas.navigators.of(menu);
  // Ticked by hand, so that the words fit the present state even if the menu isn't open.
  for (const object of objects) object.tick();
  return objects.flatMap(collect).filter(words => words !== '');
}

test('the save menu tells whether there was room to save', () => {
  SAVE.data.s.name = 'Ode';
  saver.locations.register('w_start', { name: 'The Crater', text: [] });
  game.room = 'w_start';
  atlas.switch('save');
  // More than browser storage usually holds, so saving fails for lack of room. The menu then stays
  // white and still offers to return.
  SAVE.data.s.nootflags = 'x'.repeat(6_000_000);
  atlas.next();
  expect(wordsOf('save')).toContain(`§fill=#f00§${systemsText.menu.save4}`);
  expect(wordsOf('save')).toContain('Return');

  SAVE.data.s.nootflags = '';
  atlas.next();
  expect(wordsOf('save')).toEqual(['Ode', 'LV 0', '0:00', 'The Crater', 'File saved.']);
  // After a save the grid holds only 'done', which closes the menu.
  atlas.next();
  expect([atlas.target, game.movement]).toEqual([null, true]);
});

test('where the phone will be, there are the settings, which lead back into the game', async () => {
  // An empty menu takes the name of the settings, since only the way there and back matters here.
  atlas.navigators.register('frontEndSettings', new KintarNavigator({ prev: null }));
  game.movement = true;
  atlas.switch('sidebar');
  expect(wordsOf('sidebar')).toEqual(expect.arrayContaining(['§fill=#ff0§§fill=#808080§ITEM', 'CONF']));
  // Up from the first entry wraps round to the last.
  atlas.seek('up');
  atlas.next();
  expect([atlas.target, game.movement]).toEqual(['frontEndSettings', false]);
  atlas.prev();
  await new Promise(resolve => setTimeout(resolve));
  expect([atlas.target, game.movement, renderer.layers.menu.list]).toEqual([null, true, []]);
});

test('the phone lists who can be called, and settings after them', () => {
  const called: number[] = [];
  // Lower priorities come first, so contact 8 leads. Contact 4 is hidden, which leaves eight, and
  // only seven are seen at once: contact 0 is in the list but out of view.
  for (let index = 0; index < 9; index++)
    phone.register(`${index}`, {
      display: () => index !== 4,
      name: () => `Contact ${index}`,
      priority: -index,
      trigger: () => called.push(index),
    });
  atlas.switch('sidebarCell');
  expect(wordsOf('sidebarCell')).toEqual([
    ...[8, 7, 6, 5, 3, 2, 1].map(index => `${index === 8 ? '§fill=#ff0§' : ''}Contact ${index}`),
    'Settings',
  ]);
  for (const direction of ['down', 'up', 'up'] as const) atlas.seek(direction);
  expect(wordsOf('sidebarCell').at(-1)).toBe('§fill=#ff0§Settings');
  // One step up from the settings is the last contact, 0, which scrolls into view and can be
  // called.
  atlas.seek('up');
  atlas.next();
  expect(called).toEqual([0]);
});

test('a full box takes nothing more', () => {
  const { dimboxB } = SAVE.storage;
  sidebarrer.dimbox = 'dimboxB';
  for (let count = 0; count < dimboxB.capacity; count++) dimboxB.add('soup');
  for (const key of ['coat', 'spoon']) inventory.add(key);
  atlas.switch('sidebarCellBox');
  // With the box full, the coat stays in the bag. From the right-hand side a soup then moves the
  // other way, leaving 9.
  atlas.next();
  expect([inventory.size, dimboxB.size]).toEqual([2, 10]);
  atlas.seek('right');
  atlas.next();
  expect([inventory.contents, dimboxB.size]).toEqual([['coat', 'spoon', 'soup'], 9]);
});
