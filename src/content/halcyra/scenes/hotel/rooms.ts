// Rooms for hire: the desk, the doors and the bed.
import { content } from '#assets';
import { type Door, doors, held, type Scenes, say, spendNight, talkWith } from '#content/common/stage';
import { isKillingRoute, isOver, isRescue } from '#content/common/story/run';
import { FEET, KintarSprite } from '#engine/scene';
import { choicer, instance, player, saver, teleport, world } from '#framework';
import { SAVE } from '#game/save';
import { adultEvac } from '../../story';
import { halcyraText } from '../../text';

/**
 * Lets a room for 300 gold, guards the two bedroom doors and puts the player to bed. The desk and
 * the doors share one saved flag, a_state_bedroom: askForRoom sets it after payment, and the door
 * to sleeping2 reads it each time it is tried.
 */
const text = halcyraText.a_halcyra;
const PRICE = 300;
const GRAY = 0x999999;

const speak = (...lines: string[]) => talkWith(instance('main', 'a_bedreceptionist')?.object, 'auto', ...lines);

async function askForRoom(): Promise<void> {
  const { b } = SAVE.data;
  if (isRescue()) return say(...text.npc.a_foodreceptionist());
  if (adultEvac()) return say(...text.gonezo(true));
  if (b.a_state_bedroom) return speak(...text.bedreceptionist4());
  await speak(...text.bedreceptionist1());
  // These runs end after the first lines, before the answer is looked at, so nothing is paid and
  // no room is let.
  if (isOver() || b.killed_vexalon) return undefined;
  if (choicer.result !== 0) return speak(...text.bedreceptionist2b);
  // Exactly 300 is enough and leaves 0; with 299 the player is turned away. Checking first keeps
  // the gold from going below zero.
  if (saver.gold < PRICE) return speak(...text.bedreceptionist3);
  await speak(...text.bedreceptionist2a);
  saver.gold -= PRICE;
  b.a_state_bedroom = true;
  return undefined;
}

/** A door that opens to guests, and to a player who has the house to themselves. */
const door = (way: Door, isRented = () => false) =>
  held(async () => {
    // The door to sleeping3 is given no test of its own, so it can't be rented and opens only by
    // the other two conditions.
    if (isRented() || adultEvac() || isOver()) return teleport(...way, world);
    await say(...text.nosleep);
    // Sets the player back from the door and turns them away from it, so they don't go on standing
    // where they set it off.
    player.position.y += 3;
    player.face = 'down';
  });

/** A player who looks up beside the bed means the wall. */
async function sleep(): Promise<void> {
  const bed = instance('main', 'roombed')?.object;
  if (player.face === 'up' || !bed) return;
  const isLeft = player.x < bed.x;
  // Its priority is far above the sleeper's 183, so the cover lies over the player.
  const cover = new KintarSprite({
    anchor: FEET,
    frames: [content.iooARoombedCover],
    position: bed.position,
    priority: 10000,
    tint: isKillingRoute() ? GRAY : undefined,
  });
  await spendNight({
    cover,
    place: { x: bed.x, y: 141 },
    priority: 183,
    up: isLeft ? { face: 'left', x: 135 } : { face: 'right', x: 205 },
  });
}

export const rooms = {
  bedcounter: held(askForRoom),
  bedsleeper: held(sleep),
  sleeping2: door(doors['halcyra sleeping2'], () => SAVE.data.b.a_state_bedroom),
  sleeping3: door(doors['halcyra sleeping3']),
} satisfies Scenes;
