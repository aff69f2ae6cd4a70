// Tavrin and the player go from the last fight to the ship: past the empty beds, past Orvald, and back through all the
// rooms.
import { content, sounds } from '#assets';
import { characters, hornkin } from '#content/common';
import { type Camera, lookAway, say, sayAbove, sayBelow, wait } from '#content/common/stage';
import { KintarInventory } from '#engine/assets';
import type { PlainPoint } from '#engine/core';
import { type KintarCharacter, KintarRectangle } from '#engine/scene';
import { antifreeze, apart, dropShake, instance, notifier, player, type RoomKey, teleport, world } from '#framework';
import { renderer } from '#game/core';
import type { Facing } from '#game/records';
import { SAVE } from '#game/save';
import { citadelText } from '../../text';
import { openHangar } from '../barrier/walk-out';

const text = citadelText.a_citadel.genotext;
const SPEED = 3;

const grab = new KintarInventory(content.asGrab);

const walk = (...way: Partial<PlainPoint>[]) => player.walk(renderer, SPEED, ...way);
const lead = (...way: Partial<PlainPoint>[]) => hornkin.walk(renderer, SPEED, ...way);

/** Goes into the next room behind Tavrin. */
async function enter(room: RoomKey, face: Facing, x: number, y: number, dx = 0): Promise<void> {
  await teleport(room, face, x, y, world);
  hornkin.alpha.value = 1;
  hornkin.position.set(x + dx, y + (face === 'up' ? -apart.pixels : apart.pixels));
  hornkin.face = face;
}

/** Both go out of the door. */
async function leaveBy(y: number, ...way: Partial<PlainPoint>[]): Promise<void> {
  const leaving = lead({ y }).then(() => hornkin.alpha.modulate(renderer, 300, 0));
  await Promise.all([leaving, walk(...way, { y })]);
}

/** Tavrin seems to stand on the player's head where he leads the way, so that his picture steps aside while they listen. */
const showBeside = (isBeside: boolean): Promise<void> =>
  hornkin.offsets[0].modulate(renderer, 250, { x: isBeside ? 24 : 0 });

/** The terminal's screen, red, with a bar that gets shorter. */
function lightScreen(): void {
  const bar = new KintarRectangle({ fill: 0xffe9c7, position: { x: 4, y: 8 }, size: { x: 24, y: 3 } });
  bar.on('tick', () => {
    bar.size.x = Math.max(bar.size.x - 0.01, 0);
  });
  const screen = new KintarRectangle({
    fill: 0xb3243f,
    objects: [bar],
    position: { x: -17, y: -41 },
    size: { x: 34, y: 19 },
  });
  instance('main', 'bastionTerminal')?.object.attach(screen);
}

/** Keys that are pressed, by how long Tavrin thinks before each. The last one is meant. */
async function type(): Promise<void> {
  const pauses = [350, 550, 950, 250, 150];
  for (const [index, pause] of pauses.entries()) {
    await wait(pause);
    sounds.menu.instance(renderer).rate.value = index < pauses.length - 1 ? 1.2 : 1.6;
  }
  await wait(750);
  sounds.depower.instance(renderer);
  lightScreen();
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
  player.face = 'left';
  await wait(1250);
  hornkin.face = 'up';
  await type();
  await sayAbove(...text.afterfight3());
  await wait(850);
  hornkin.face = 'down';
  await sayAbove(...text.afterfight4);
  await lead({ x: 170 });
  await leaveBy(105);
}

/** Tavrin steps back from Orvald with what he has taken, and doesn't turn round. */
async function takeCard(king: KintarCharacter): Promise<void> {
  king.face = 'down';
  await lead({ y: 12 });
  await antifreeze([wait(200), grab.load()]);
  sounds.grab.instance(renderer);
  void dropShake(king.offsets[0], false);
  await wait(650);
  hornkin.face = 'up';
  hornkin.sprite.enable();
  await renderer.when(() => (hornkin.position.y += 0.75) >= 20);
  hornkin.sprite.reset();
  await wait(850);
}

/** Where the camera sees Orvald with his crown, and the player above the words. */
const VIEW = 44;

/** What Tavrin has prepared for a hundred years doesn't come to him. */
async function passKing(camera: Camera): Promise<void> {
  void camera.look(2000, { y: VIEW });
  await Promise.all([lead({ y: 60 }), walk({ y: 81 })]);
  void showBeside(true);
  await wait(650);
  await say(...text.afterfight5a);
  await wait(1250);
  await say(...text.afterfight5b);
  await wait(850);
  await say(...text.afterfight6);
  await wait(650);
  void showBeside(false);
  await hornkin.walk(renderer, 1, { y: 40 });
  await wait(850);
  await say(...text.afterfight7);
  await wait(3850);
  await say(...text.afterfight8);
  const king = instance('main', 'observer')?.object as KintarCharacter | undefined;
  if (king) await takeCard(king);
  await say(...text.afterfight10);
  // The child makes room for Tavrin.
  void walk({ x: 98 });
  await lead({ y: player.y });
  // Both had turned to go.
  hornkin.face = player.face = 'up';
  if (king) king.preset = characters.orvaldHappy;
  const isNew = SAVE.flag.n.ga_tavrinFinalReaction++ < 1;
  await Promise.all([say(...text.afterfight11), isNew && notifier(hornkin, false)]);
  await Promise.all([wait(1650), camera.lookBack(1650)]);
}

/** To Orvald, to the hangar, and aboard in the dark. */
export async function walkToShip(): Promise<void> {
  await wakeCore();
  await enter('c_road3', 'up', 40, 1270);
  await leaveBy(5);
  await enter('c_exit', 'up', 120, 210);
  await lookAway(passKing);
  await leaveBy(210, { x: 120 });
  await enter('c_road3', 'down', 40, 10);
  await leaveBy(1270);
  await enter('c_bastion', 'down', 170, 110);
  await leaveBy(230);
  await enter('c_throneroom', 'down', 110, 130, -1);
  await Promise.all([
    lead({ x: 50 }, { y: 610 }, { x: 290 }, { y: 570 }),
    walk({ y: 150 }, { x: 50 }, { y: 610 }, { x: 290 }, { y: 591 }),
  ]);
  hornkin.face = 'right';
  void showBeside(true);
  await openHangar();
  await say(...text.afterfight12);
  void showBeside(false);
  void lead({ y: 550 }, { x: 350 });
  await walk({ y: 550 }, { x: 350 });
  grab.unload();
}
