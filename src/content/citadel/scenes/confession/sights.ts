// What the double tells of stands in the dark beside the road, for as long as they speak of it: in the color in which they
// are seen themselves one day, so that nobody takes it for something that is there.
import { ColorMatrixFilter } from 'pixi.js';
import type { PictureKey } from '#assets';
import { picture } from '#content/common';
import { lineRead, whileTold } from '#content/common/stage';
import { FEET, KintarObject } from '#engine/scene';
import { player, sineWaver } from '#framework';
import { renderer } from '#game/core';

/** What is seen, how far right of the road's middle, from which line on, and on which it has gone. */
type Sight = readonly [key: PictureKey, x: number, from: number, to?: number, frame?: number];

const HEART = 'ibuBossSOUL';
/** Somebody sleeps in the pod. */
const ASLEEP = 9;
const SHIP = 5;

const sights: readonly (readonly Sight[])[] = [
  [
    ['iooSLamp', -96, 4, 9],
    ['iooCChair', -74, 4, 9],
    ['iooCTeacup', 70, 4, 7],
    ['iooCTopcouch', 88, 7, 9],
  ],
  [
    // A birthday, and then two halves of it.
    ['iooCPresent', 76, 2, 4],
    ['iooCPresent', 98, 3, 4],
    ['iocTavrinTrueDown', -76, 4, 7],
    // Four chairs, of which two are not needed anymore.
    ['iooCChair', -98, 7, 12],
    ['iooCChair', -74, 7, 9],
    ['iooCChair', 74, 7, 9],
    ['iooCChair', 98, 7, 12],
    ['iooCChair', -76, 14],
    ['iooFTinychair', 76, 15],
  ],
  [
    ['iocTavrinTrueDown', -76, 0, 3],
    ['iooCBastion', -76, 3, 6, ASLEEP],
    ['iooFPiano', -84, 6, 8],
    ['iooSLamp', 76, 8],
  ],
  [[HEART, 76, 0]],
  [],
  [
    ['iocTavrinTrueDownSad', -76, 0, 16],
    [HEART, 76, 5, 16],
    ['iooCPicnictable', 98, 16, 18],
    ['iooCCityship', 76, 18, 20, SHIP],
    // Where things are.
    ['iocTavrinTrueDownSad', -76, 23],
    [HEART, 76, 23],
  ],
];

/** On this line of the fifth part the player puts their arms around nothing. */
const hug = { part: 4, line: 14 };

/** Light and dark stay, and all colors become one. */
const remembered = new ColorMatrixFilter();
const channel = (most: number) => [0.3 * most, 0.59 * most, 0.11 * most, 0, 0];
remembered.matrix = [channel(0.95), channel(1.75), channel(1.8), [0, 0, 0, 1, 0]].flat() as typeof remembered.matrix;

function show([key, x, from, to, index = 0]: Sight): KintarObject {
  const look = picture(key, { anchor: FEET, index, position: { x } });
  if (key === HEART) {
    look.position.y = -12;
    look.on('tick', () => void look.scale.set(sineWaver(0, 900, 0.42, 0.5)));
  } else {
    look.alpha.value = 0.8;
    look.filters = [remembered];
  }
  return whileTold(new KintarObject({ objects: [look] }), from, to);
}

/** The faint light that the player hugs. */
const nothing = () => {
  const light = picture('iooCArchiveLight', { anchor: 0, position: { x: player.x, y: -14 }, scale: 2 });
  return whileTold(new KintarObject({ objects: [light], priority: -1 }), hug.line);
};

/** The player with their arms around it. */
const embrace = () => {
  const look = picture('iocTamselHug', { alpha: 0, anchor: FEET, position: { x: player.x, y: 1 } });
  return look.on('tick', () => {
    const hugs = lineRead() >= hug.line;
    look.alpha.value = Number(hugs);
    player.alpha.value = Number(!hugs);
  });
};

/** Shows what one part of the confession is about, beside the player. */
export async function showSights(part: number, talk: () => Promise<void>): Promise<void> {
  const things = new KintarObject({ objects: sights[part].map(show), position: { x: renderer.region[0].x } });
  const scene = new KintarObject({ objects: [things], position: { y: player.y - 1 } });
  if (part === hug.part) scene.attach(nothing(), embrace());
  renderer.attach('main', scene);
  await talk();
  player.alpha.value = 1;
  void scene.alpha.modulate(renderer, 600, 0).then(() => renderer.detach('main', scene));
}
