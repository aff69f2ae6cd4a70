// The light on its way from lamp to lamp, as the player sees it.
import { sounds } from '#assets';
import {
  type Beam,
  beamOf,
  drawBeam,
  drawGleam,
  floorBelow,
  follow,
  type Gleam,
  gleamOf,
  hallOf,
  lamp,
  looks,
  obstaclesOn,
  type Pylon,
  type Ray,
  recordBeam,
  recordGleam,
} from '#content/common/beams';
import { pictureOf } from '#content/common/stage';
import type { KintarDaemon } from '#engine/audio';
import type { PlainPoint } from '#engine/core';
import type { KintarAnimation, KintarHitbox, KintarObject, KintarRectangle, KintarSprite } from '#engine/scene';
import { temporary } from '#framework';
import { renderer } from '#game/core';
import type { Facing } from '#game/records';

/** What the save keeps of a hall's light. */
export type Layout = [beams: Beam[], gleams: Gleam[]];

/** What the light can meet in a hall, and what it has met and left there. */
export interface Trace {
  /** Each begins with a pylon at whose corners the light turns. */
  mirrors: readonly (readonly [pylon: KintarObject, ...corner: unknown[]])[];
  /** What it can run into. */
  beamwalls: readonly KintarHitbox[];
  /** The pylons that it has been at, and their lamps. */
  discovery: KintarObject[];
  anims: KintarAnimation[];
  rects: KintarRectangle[];
  overs: KintarSprite[];
}

export const prepareTrace = (pylons: readonly Pylon[]): Trace => ({
  mirrors: pylons.map(({ thing }) => [thing]),
  beamwalls: obstaclesOn(renderer.layers.below.list),
  anims: [],
  discovery: [],
  overs: [],
  rects: [],
});

export const layoutOf = ({ overs, rects }: Trace): Layout => [rects.map(recordBeam), overs.map(recordGleam)];

/** Lets light out up there, and shows where it goes. Tells whether it ends on a mark. */
export async function beamcast(
  trace: Trace,
  start: PlainPoint,
  way: Facing = 'down',
  isFirst = false,
): Promise<boolean> {
  const pylons = [...new Set(trace.mirrors.map(([pylon]) => pylon))];
  const places = pylons.map(({ position }) => position);
  const rays = follow(floorBelow(start), hallOf(trace.beamwalls, places), way);
  for (const [index, ray] of rays.entries()) {
    const beam = drawBeam(beamOf(ray), isFirst && index === 0);
    const { x, y } = beam.size;
    beam.size.set(Math.min(x, 5), Math.min(y, 5));
    trace.rects.push(beam);
    temporary(beam, 'main');
    await beam.size.modulate(renderer, 2 * ray.length, { x: (x * 3) / 4, y: (y * 3) / 4 }, { x, y });
    if (ray.pylon !== undefined) reach(trace, pylons[ray.pylon], ray.front);
  }
  return rays.at(-1)!.end === 'mark';
}

function reach({ anims, discovery, overs }: Trace, pylon: KintarObject, front: Ray['front']): void {
  sounds.indicator.instance(renderer);
  const glass: KintarAnimation = pictureOf(pylon);
  glass.index = lamp.hit;
  if (!discovery.includes(pylon)) {
    discovery.push(pylon);
    anims.push(glass);
  }
  if (front) overs.push(temporary(drawGleam(gleamOf(pylon.position, front)), 'main'));
}

/** Lets beams and lamps flash twice. */
async function flash(
  beams: readonly KintarRectangle[],
  lamps: readonly KintarAnimation[],
  { color, frame }: { color: number; frame: number },
  [first, second]: readonly [KintarDaemon, KintarDaemon],
): Promise<void> {
  const show = (fill: number, index: number) => {
    for (const beam of beams) beam.fill = fill;
    for (const glass of lamps) glass.index = index;
  };
  first.instance(renderer);
  show(color, frame);
  await renderer.pause(100);
  show(0, lamp.dark);
  await renderer.pause(200);
  second.instance(renderer);
  show(color, frame);
  await renderer.pause(400);
}

/** All of the light has come where it should, and stays there. */
export const passPuzzle = (beams: readonly KintarRectangle[], lamps: readonly KintarAnimation[]): Promise<void> =>
  flash(beams, lamps, looks.solved, [sounds.indicator, sounds.indicator]);

/** It hasn't, or has missed a pylon on the way, and goes out. */
export async function failPuzzle(
  beams: readonly KintarRectangle[],
  lamps: readonly KintarAnimation[],
  isNearly = false,
): Promise<void> {
  const { indicator, noise } = sounds;
  await flash(beams, lamps, isNearly ? looks.nearly : looks.wrong, [isNearly ? indicator : noise, noise]);
  renderer.detach('main', ...beams);
  for (const glass of lamps) glass.index = lamp.dark;
}
