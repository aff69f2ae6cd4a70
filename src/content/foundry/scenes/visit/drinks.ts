// The second verse: Nereth throws a spear, and the guest points with it at what they would like to drink.

import type { PictureKey } from '#assets';
import { content, music, sounds } from '#assets';
import { picture } from '#content/common';
import { aboveBox, fadeIn, fadeOut, say, sayBelow, whiteout } from '#content/common/stage';
import type { PlainPoint } from '#engine/core';
import { FEET, KintarHitbox, KintarSprite } from '#engine/scene';
import { choicer, dialogue_primitive, instance, shake, sineWaver, temporary } from '#framework';
import { atlas, keys, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { says } from '../../stage/things';
import { foundryStates } from '../../states';
import { foundryText } from '../../text';
import { Caption } from './caption';
import type { Hostess } from './hostess';

const text = foundryText.a_foundry;

/** What there is, and where it stands. The first four can be asked for. */
const places: readonly (readonly [look: PictureKey, x: number, y: number, priority?: number])[] = [
  ['iooFDrinkWater', 52, 124],
  ['iooFDrinkSoda', 94, 40],
  ['iooFDrinkHotchocolate', 169, 37],
  ['iooFDrinkTea', 203, 39],
  // On the lid of the piano, and so in front of it.
  ['iooFDrinkSugar', 246, 77, 109],
];
const CHOOSABLE = 4;

/** Where the spear sticks in the table, and how far from a drink it may point, in degrees. */
const PIVOT = { x: 130, y: 142 };
const TOLERANCE = 5;
const [LEFTMOST, RIGHTMOST] = [100, 260];

export type Drinks = readonly KintarSprite[];

/** Puts drinks wherever a guest might look. One of them stands in the way. */
export function serveDrinks(): Drinks {
  const drinks = places.map(([look, x, y, priority = y < 60 ? 61 : y]) =>
    temporary(picture(look, { active: true, anchor: FEET, position: { x, y }, priority }), 'main'),
  );
  const metadata = says('k_glass');
  drinks[0].attach(new KintarHitbox({ anchor: FEET, metadata, size: { x: 14, y: 4 } }));
  return drinks;
}

/** The rotation with which a spear, whose point is down by itself, points there. */
const aimAt = ({ x, y }: PlainPoint): number =>
  ((Math.atan2(PIVOT.x - x, y - 12 - PIVOT.y) * 180) / Math.PI + 360) % 360;

/** A white moment, and everything shakes. */
function crash(): void {
  void whiteout({ fall: 300 }, () => {
    sounds.landing.instance(renderer);
    void shake(4, 1000);
  });
}

/** Throws a spear that stops where it passes the target on either axis, in the middle of the table. */
async function throwSpear(from: PlainPoint, target: PlainPoint): Promise<KintarSprite> {
  const [dx, dy] = [target.x - from.x, target.y - from.y];
  const speed = 14 / Math.hypot(dx, dy);
  const spear = picture('iooFSpear', {
    anchor: FEET,
    position: from,
    priority: 1000,
    rotation: (Math.atan2(-dx, dy) * 180) / Math.PI,
    velocity: { x: dx * speed, y: dy * speed },
  });
  temporary(spear, 'main');
  sounds.arrow.instance(renderer);
  const passed = (axis: 'x' | 'y', way: number) => way !== 0 && (spear.position[axis] - target[axis]) * way >= 0;
  await renderer.when(() => passed('x', dx) || passed('y', dy));
  spear.velocity.set(0);
  spear.position.set(target);
  // Leaning, or it would grow out of the guest's head.
  spear.rotation.value = -25;
  spear.frames = [content.iooFSpearStab];
  instance('main', 'k_table')!.picture.index = 1;
  crash();
  return spear;
}

/** What the floor of the kitchen is for things that fall. */
const FLOOR = 196;

/** The cup slides off what is left of the table. Nereth saves it with her foot, and it isn't grateful. */
async function loseCup(hostess: Hostess, boast: Promise<void>): Promise<void> {
  const old = instance('main', 'k_teacup')!.object;
  const position = { x: old.x, y: old.y };
  old.alpha.value = 0;
  const cup = new KintarSprite({
    anchor: FEET,
    frames: [content.iooFTeacup, content.iooFShard],
    position,
    priority: 1000,
    velocity: { x: 1.5 },
  });
  temporary(cup, 'main');
  sounds.rustle.instance(renderer);
  const { figure } = hostess;
  await renderer.when(() => cup.x > figure.x - 8);
  hostess.strike('Kick');
  cup.velocity.set(0);
  // For as long as she boasts of it, it hops on her foot.
  const start = renderer.time;
  const hop = () => {
    cup.offsets[0].y = -Math.abs(sineWaver(start, 700, -9, 9));
  };
  cup.on('tick', hop);
  await boast;
  cup.off('tick', hop);
  cup.offsets[0].y = 0;
  await knockUp(cup, -2.4);
}

/** Something flies up, turns, and comes down in one piece less. */
async function knockUp(thing: KintarSprite, speed: number): Promise<void> {
  sounds.noise.instance(renderer);
  thing.anchor.y = 0;
  thing.position.y -= thing.compute().y / 2;
  thing.gravity.y = 0.6;
  thing.velocity.set(speed / 1.5, -4);
  thing.spin.value = 4 * speed;
  thing.acceleration.value = 1 / 1.01;
  await renderer.when(() => thing.velocity.y > 0 && thing.y >= FLOOR);
  thing.index = 1;
  thing.gravity.set(0);
  thing.velocity.set(0);
  thing.spin.value = 0;
  thing.acceleration.value = 1;
  thing.position.y = FLOOR;
  thing.priority.value = -1000;
  sounds.glassbreak.instance(renderer);
  void shake(4, 250);
}

/** Lets the player turn the spear until they have settled on a drink. Gives its number. */
async function point(spear: KintarSprite, drinks: Drinks): Promise<number> {
  const angles = drinks.map(({ position }) => aimAt(position));
  const caption = new Caption(text.nrtdate19x);
  spear.frames = [content.iooFSpear];
  spear.anchor.set(0, -1);
  spear.position.set(PIVOT);
  spear.rotation.value = 180;
  let hasPointed = false;
  let isBusy = false;
  let chosen: number | undefined;
  const start = renderer.time;
  const aimed = () => angles.findIndex(angle => Math.abs(angle - spear.rotation.value) <= TOLERANCE);

  const turn = () => {
    if (isBusy) return;
    const way = Number(keys.rightKey.active()) - Number(keys.leftKey.active());
    const pace = keys.specialKey.active() ? 2 : 1;
    spear.rotation.value = Math.min(Math.max(spear.rotation.value + way * pace, LEFTMOST), RIGHTMOST);
    const drink = aimed();
    hasPointed ||= drink >= 0;
    if (hasPointed) caption.say(text.nrtdate19y()[drink] ?? '', 0xffff00);
    for (const [index, { offsets }] of drinks.entries())
      offsets[0].y = index === drink ? sineWaver(start, 500, -4, 0) : 0;
  };
  const press = async () => {
    const drink = aimed();
    if (isBusy || drink < 0) return;
    isBusy = true;
    caption.alpha.value = 0;
    atlas.switch('dialoguerBottom');
    // The guest is told to hold on to their chair, and is seen there.
    await aboveBox(async () => {
      await dialogue_primitive(...text.nrtdate20[drink]());
      if (drink >= CHOOSABLE) return;
      await dialogue_primitive(...text.nrtdate21());
      if (choicer.result !== 0) return;
      SAVE.data.n.nereth_drink = drink;
      await dialogue_primitive(...text.nrtdate22[drink]);
      chosen = drink;
    });
    atlas.switch(null);
    caption.alpha.value = 0.8;
    isBusy = false;
  };
  spear.on('tick', turn);
  keys.interactKey.on('down', press);
  await renderer.when(() => chosen !== undefined);
  keys.interactKey.off('down', press);
  spear.off('tick', turn);
  for (const { offsets } of drinks) offsets[0].y = 0;
  caption.remove();
  return chosen!;
}

/** Fetches it the way Nereth does everything, and then sits down. */
async function bring(hostess: Hostess, drink: KintarSprite): Promise<void> {
  const { figure } = hostess;
  const home = { x: figure.x, y: figure.y };
  const way = { x: Math.min(Math.max(drink.x, 74), 220), y: Math.max(drink.y, 72) };
  const leap = async (goal: PlainPoint) => {
    const flier = hostess.strike('Leap');
    sounds.swing.instance(renderer);
    await flier.position.modulate(
      renderer,
      450,
      { x: (flier.x + goal.x) / 2, y: Math.min(flier.y, goal.y) - 50 },
      goal,
    );
    figure.position.set(goal);
    hostess.relax();
    sounds.landing.instance(renderer).gain.value *= 0.5;
    void shake(2, 200);
  };
  await leap(way);
  figure.face = drink.y < 60 ? 'up' : 'left';
  await renderer.pause(300);
  sounds.grab.instance(renderer);
  drink.alpha.value = 0;
  drink.objects = [];
  await leap(home);
  figure.face = 'down';
  drink.position.set(112, 142);
  drink.priority.value = 1000;
  drink.alpha.value = 1;
  sounds.rustle.instance(renderer);
}

export async function drink(hostess: Hostess, drinks: Drinks): Promise<void> {
  await say(...text.nrtdate15);
  hostess.strike('Throw');
  await renderer.pause(350);
  const { x, y } = hostess.figure;
  const spear = await throwSpear({ x: x - 10, y: y - 30 }, PIVOT);
  await renderer.pause(1500);
  hostess.relax();
  await say(...text.nrtdate16);
  await loseCup(hostess, say(...text.nrtdate17));
  await renderer.pause(800);
  hostess.relax();
  await say(...text.nrtdate18);
  const choice = await point(spear, drinks);
  renderer.detach('main', spear);
  await bring(hostess, drinks[choice]);
  await renderer.pause(600);

  const { song } = foundryStates.room('f_kitchen');
  await song?.gain.modulate(renderer, 1000, 0);
  const quiet = fadeIn(music.memory, 1500, 0);
  hostess.strike('Sit');
  await renderer.pause(2000);
  // The guest is seen as well as the closet, from which somebody asks how it is going.
  await aboveBox(async () => {
    await sayBelow(...text.nrtdate23[choice]());
    await renderer.pause(2500);
    await sayBelow(...text.nrtdate24.slice(0, -1));
  });
  hostess.relax();
  await fadeOut(quiet, 600);
  void song?.gain.modulate(renderer, 300, song.daemon.gain);
  await say(...text.nrtdate24.slice(-1));
  renderer.detach('main', drinks[choice]);
}
