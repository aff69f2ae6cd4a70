// Sorvak, the conjurer, floats, and each part of him does so in its own way.
import { content } from '#assets';
import type { KintarImage } from '#engine/assets';
import type { PointLike } from '#engine/core';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { battler } from '#framework';
import { renderer } from '#game/core';
import type { BattleEntry } from '#game/records';

/**
 * Interfaces of the same name merge, so this widens the engine's own type. The fields stay
 * optional because other sprites don't carry them, and whoever reads them must expect undefined.
 */
declare module '#engine/scene/metadata' {
  interface Metadata {
    /** On Sorvak: the lights beside him. */
    orb1?: KintarSprite;
    orb2?: KintarSprite;
    /** On such a light: whether it sends up sparks. */
    gen?: boolean;
  }
}

/** How a part stands in a moment: on a canvas twice as fine as the screen, by a sine and a cosine. */
type Pose = readonly [x: number, y: number, width: number, height: number, turn: number];

interface Part {
  image: KintarImage;
  anchor: PointLike;
  offset?: PointLike;
  pose: (sine: number, cosine: number) => Pose;
}

const top = { x: 0, y: -1 };

/**
 * The order counts: `conjurer` pairs each sprite with its pose by index.
 */
const parts: readonly Part[] = [
  {
    image: content.ibcSorvakCape,
    anchor: top,
    offset: { y: -8 },
    // At a sine of 1 the cape hangs at 53 with a height of 1.8, at -1 at 51 with 2.0, so it
    // shortens as it sinks.
    pose: sine => [0, 52 + sine, 2, 1.9 - 0.1 * sine, 0],
  },
  { image: content.ibcSorvakBoot, anchor: top, pose: sine => [-24 - 5 * sine, 80 - 6 * sine, 2, 2, -30 - 8 * sine] },
  { image: content.ibcSorvakBoot, anchor: top, pose: sine => [22 + 5 * sine, 80 - 6 * sine, -2, 2, 30 + 8 * sine] },
  {
    image: content.ibcSorvakDress,
    anchor: top,
    offset: { y: -8 },
    pose: sine => [0, 52 + sine, 2, 1.8 - 0.2 * sine, 0],
  },
  {
    image: content.ibcSorvakLapel,
    anchor: { x: -1, y: 1 },
    offset: { x: 2, y: -2 },
    pose: sine => [0, 52 + sine / 2, 2, 2, -5 * sine],
  },
  {
    image: content.ibcSorvakLapel,
    anchor: { x: -1, y: 1 },
    offset: { x: -2, y: -2 },
    // The same picture as the lapel before. The negative width mirrors it, so its offset and turn
    // change sign too.
    pose: sine => [0, 52 + sine / 2, -2, 2, 5 * sine],
  },
  { image: content.ibcSorvakHead, anchor: { x: -0.5, y: -0.25 }, pose: sine => [-6, 2 + 8 * sine, 2, 2, 0] },
  {
    image: content.ibcSorvakHat,
    anchor: FEET,
    offset: { y: 1.5 },
    // The hat swings by 10 and the head by 8. At a sine of -1 both are at -6, at 1 the hat is at
    // 14 and the head at 10, so the gap between them opens and closes.
    pose: (sine, cosine) => [2 + cosine, 4 + 10 * sine, 2, 2, 0],
  },
];

const orbs: readonly Part['pose'][] = [
  (_, cosine) => [-62, 16 + 5 * cosine, 2, 2, 0],
  (_, cosine) => [62, 6 + 5 * cosine, 2, 2, 0],
];

/** A star that goes up from one of Sorvak's lights. */
function spark(entry: BattleEntry, figure: KintarSprite, orb: KintarSprite): void {
  // Where the figure is shown outside a battle, the notes tell where that is.
  const { superposition1 = 0, superposition2 = 0 } = entry.vars as Readonly<Record<string, PointLike>>;
  const star = new KintarAnimation({
    anchor: 0,
    index: 1,
    position: entry.container.position
      .add(superposition1)
      .add(superposition2)
      .add(figure.position)
      .add(orb.position)
      .add(14 * Math.random() - 7, 0),
    resources: content.ibbFrogstar,
    velocity: { y: -3 },
  });
  // Kept in a constant because `indexOf` finds an array by identity; an equal pair built later
  // wouldn't match.
  const litter: (typeof battler.garbage)[number] = ['menu', star];
  battler.garbage.push(litter);
  renderer.attach('menu', star);
  star.on('tick', () => {
    // From full strength the star falls below 0.05 on its 29th tick.
    star.alpha.value *= 0.9;
    if (star.alpha.value >= 0.05) return;
    renderer.detach('menu', star);
    const index = battler.garbage.indexOf(litter);
    // The battle may have emptied the list before. `splice` with -1 would then take out the last
    // entry, which belongs to something else.
    if (index >= 0) battler.garbage.splice(index, 1);
  });
}

/**
 * Builds the figure once, then moves it by a counter of its own. The lights are also put in the
 * figure's metadata, where `show` finds them to put one out; clearing `gen` there ends its sparks
 * here.
 */
export function conjurer(entry: BattleEntry): KintarSprite {
  const sprites = parts.map(
    ({ anchor, image, offset }) => new KintarSprite({ anchor, frames: [image], offsets: offset ? [offset] : [] }),
  );
  const lights = orbs.map(
    () => new KintarSprite({ active: true, anchor: 0, frames: [content.ibcSorvakOrb], metadata: { gen: true } }),
  );
  const [orb1, orb2] = lights;
  const figure = new KintarSprite({ metadata: { orb1, orb2 }, objects: [...sprites, ...lights] });
  const poses = [...parts.map(({ pose }) => pose), ...orbs];
  let time = 0;
  const move = () => {
    const [sine, cosine] = [Math.sin(time / 5), Math.cos(time / 5)];
    // The whole figure runs four ticks ahead of its parts, between 37 and 57. One swing takes
    // about 31 ticks.
    figure.position.y = 47 + 10 * Math.sin((time + 4) / 5);
    for (const [index, part] of [...sprites, ...lights].entries()) {
      const [x, y, width, height, turn] = poses[index](sine, cosine);
      // Poses are in half units, measured from 240 down: the head at rest, at -6 and 2, comes to
      // -3 and -119.
      part.position.set(x / 2, (y - 240) / 2);
      part.scale.set(width / 2, height / 2);
      part.rotation.value = -turn;
    }
    time++;
  };
  // Without this call the parts would lie unplaced until the first tick.
  move();
  return figure.on('tick', () => {
    move();
    for (const orb of lights) if (orb.metadata.gen) spark(entry, figure, orb);
  });
}
