// From the last fight to the ship: past the empty beds, past the king, and back through all the rooms.
import { content, sounds } from '#assets';
import { characters, hornkin } from '#content/common';
import { say, sayAbove, sayBelow } from '#content/common/stage';
import { KintarInventory } from '#engine/assets';
import type { PlainPoint } from '#engine/core';
import type { KintarCharacter } from '#engine/scene';
import { antifreeze, dropShake, instance, notifier, player, teleport, tracker, world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { citadelText } from '../../text';
import { openHangar } from '../barrier/walk-out';
import { takeTurn } from '../companion';

const text = citadelText.a_citadel.genotext;
const wait = (ms: number) => renderer.pause(ms);
const SPEED = 3;
/** How far apart they walk. */
const BEHIND = 21;

const grab = new KintarInventory(content.asGrab);

const walk = (...way: Partial<PlainPoint>[]) => player.walk(renderer, SPEED, ...way);
const lead = (...way: Partial<PlainPoint>[]) => hornkin.walk(renderer, SPEED, ...way);

/** The child goes ahead, and he follows, until they have come somewhere. */
async function follow(isThere: () => boolean): Promise<void> {
  tracker.supplant();
  hornkin.metadata.override = false;
  game.movement = true;
  await takeTurn(isThere);
  hornkin.metadata.override = true;
  hornkin.sprite.reset();
}

/** Both go out of the door. */
async function leaveBy(y: number): Promise<void> {
  const leaving = lead({ y }).then(() => hornkin.alpha.modulate(renderer, 300, 0));
  await Promise.all([leaving, walk({ y })]);
}

/** Keys that are pressed, by how long somebody thinks before each. The last one is meant. */
async function type(): Promise<void> {
  const pauses = [350, 550, 950, 250, 150];
  for (const [index, pause] of pauses.entries()) {
    await wait(pause);
    sounds.menu.instance(renderer).rate.value = index < pauses.length - 1 ? 1.2 : 1.6;
  }
  await wait(750);
  sounds.depower.instance(renderer);
  await wait(1250);
}

/** The beds are on the wall above: they have to be seen. */
async function wakeCore(): Promise<void> {
  await wait(600);
  hornkin.metadata.override = true;
  await Promise.all([lead({ x: 144, y: 150 }), walk({ y: 150 })]);
  hornkin.face = player.face = 'up';
  await sayBelow(...text.afterfight2());
  await lead({ x: 115, y: 200 }, { x: 80, y: 210 });
  await wait(1250);
  hornkin.face = 'up';
  await type();
  await sayAbove(...text.afterfight3());
  await wait(850);
  hornkin.face = 'down';
  await sayAbove(...text.afterfight4);
  await lead({ x: player.x }, { y: player.y + BEHIND });
}

/** He steps back from the king with what he has taken, and doesn't turn round. */
async function takeCard(king: KintarCharacter): Promise<void> {
  king.face = 'down';
  await lead({ y: 12 });
  await antifreeze([wait(200), grab.load()]);
  sounds.grab.instance(renderer);
  dropShake(king.offsets[0], false);
  await wait(650);
  hornkin.face = 'up';
  hornkin.sprite.enable();
  await renderer.when(() => (hornkin.position.y += 0.75) >= 20);
  hornkin.sprite.reset();
  await wait(850);
}

/** What he has prepared for a hundred years doesn't come to him. */
async function passKing(): Promise<void> {
  // He overtakes the child on the last steps.
  await Promise.all([lead({ x: 136 }, { y: 60 }, { x: 120 }), walk({ x: 120 }, { y: 81 })]);
  await wait(650);
  await say(...text.afterfight5a);
  await wait(1250);
  await say(...text.afterfight5b);
  await wait(850);
  await say(...text.afterfight6);
  await wait(650);
  await hornkin.walk(renderer, 1, { y: 40 });
  await wait(850);
  await say(...text.afterfight7);
  await wait(2500);
  await say(...text.afterfight8);
  const king = instance('main', 'observer')?.object as KintarCharacter | undefined;
  if (king) await takeCard(king);
  await say(...text.afterfight10);
  if (king) king.preset = characters.orvaldHappy;
  const isNew = SAVE.flag.n.ga_tavrinFinalReaction++ < 1;
  await Promise.all([say(...text.afterfight11), isNew && notifier(hornkin, false)]);
  await wait(1650);
  await leaveBy(210);
}

const isAtHangar = () => game.room === 'c_throneroom' && player.x > 262 && player.y > 520;

/** To the king, to the hangar, and aboard in the dark. */
export async function walkToShip(): Promise<void> {
  await wakeCore();
  await follow(() => game.room === 'c_exit');
  await passKing();
  await teleport('c_throneroom', 'down', 110, 130, world);
  hornkin.alpha.value = 1;
  await say(...text.tohangar);
  await follow(isAtHangar);
  await Promise.all([lead({ x: 290 }, { y: 570 }), walk({ x: 290 }, { y: 591 })]);
  await openHangar();
  await say(...text.afterfight12);
  lead({ y: 550 }, { x: 350 });
  await walk({ y: 550 }, { x: 350 });
  grab.unload();
}
