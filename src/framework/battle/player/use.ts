import { sounds } from '#assets';
import { KintarUtils } from '#engine/core';
import { events, items, renderer, typer } from '#game/core';
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';
import { world } from '../../run/world';
import { dialogue_primitive } from '../../speech/dialogue';
import { heal } from './heal';
import { calcHP } from './stats';

declare module '#game/core/events' {
  interface GameEvents {
    // An item is used, in this order. Each waits for everything that its handlers begin. The slot is the one that the
    // item had, even when it is gone from there.
    /** The item may become something else for this use. */
    'pre-consume': [item: string, slot: number];
    /** It is eaten or worn. What it is worth can still change. */
    consume: [item: string, slot: number];
    /** The text about it has been read. */
    use: [item: string, slot: number];
    'post-use': [item: string, slot: number];
    /** The player has dropped an item. */
    drop: [item: string, slot: number];
  }
}

/** What the player wears and holds without having chosen anything. */
const SUIT = 'spacesuit';
const TOOL = 'spanner';

/** What the space suit gives back when it is used, once it is no longer worn. */
const SUIT_VALUE = 20;

type ItemEvent = 'pre-consume' | 'consume' | 'use' | 'post-use' | 'drop';

/** Fires an item event, and waits for everything that its handlers begin. */
export const announceItem = (event: ItemEvent, item: string, slot: number): Promise<unknown[]> =>
  Promise.all(events.fire(event, item, slot));

/** Puts an armor on. */
export function updateArmor(armor: string): void {
  SAVE.data.s.armor = armor;
  const suit = items.get(SUIT);
  if (suit) suit.value = armor === SUIT ? 0 : SUIT_VALUE;
}

/** Uses the item in that slot of the inventory. The text goes into whichever box is open. */
export async function use(item: string, slot: number): Promise<void> {
  await announceItem('pre-consume', item, slot);
  const definition = items.of(item);
  const { type, useSFX } = definition;
  if (useSFX) {
    const usual = type === 'consumable' ? sounds.swallow : sounds.equip;
    (useSFX === true ? usual : useSFX).instance(renderer);
  }
  take(item, slot);

  await announceItem('consume', item, slot);
  const lines = [...KintarUtils.provide(definition.text.use)];
  const { healSFX, value } = definition;
  const eaten = definition.type === 'consumable';
  if (eaten) {
    sounds.swallow.instance(renderer);
    if (lines.length) lines[0] += `\n${effect(value)}`;
    if (value >= 0) void renderer.pause(300).then(() => heal(value, healSFX));
  }
  await dialogue_primitive(...lines);

  await announceItem('use', item, slot);
  // An item that hurts does so only after its text has been read.
  if (definition.type === 'consumable' && definition.value < 0) heal(definition.value, definition.healSFX);
  await announceItem('post-use', item, slot);
}

/** Takes the item out of its slot, or exchanges it for what was worn. */
function take(item: string, slot: number): void {
  const { inventory } = SAVE.storage;
  const { s } = SAVE.data;
  const { type, value } = items.of(item);
  switch (type) {
    case 'consumable':
      SAVE.flag.b._heal = true;
      inventory.remove(slot);
      typer.variables.x = String(Math.abs(value));
      break;
    case 'armor':
      SAVE.flag.b._equip = true;
      inventory.set(slot, s.armor || SUIT);
      updateArmor(item);
      break;
    case 'weapon':
      SAVE.flag.b._equip = true;
      inventory.set(slot, s.weapon || TOOL);
      s.weapon = item;
      break;
  }
}

/** What the player is told about the change of their HP. */
function effect(value: number): string {
  const { heal1, heal2, heal3, heal4, heal5 } = systemsText.menu;
  const { hp } = SAVE.data.n;
  if (value <= -hp) return heal4;
  if (value < 0) return heal3;
  if (world.archive) return heal5;
  return value < calcHP() - hp ? heal2 : heal1;
}
