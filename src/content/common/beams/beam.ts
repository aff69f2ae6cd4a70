// What light looks like between the lamps.
import { content } from '#assets';
import type { PlainPoint } from '#engine/core';
import { type KintarObject, KintarRectangle, KintarSprite } from '#engine/scene';
import type { Facing } from '#game/records';
import { type Ray, runsAcross } from './light';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** On a beam: which way it runs. */
    face?: Facing;
  }
}

/** So far above the floor are the lamps. */
const LIFT = 39;

/** Where the light that comes out of a lamp runs over the floor. */
export const floorBelow = ({ x, y }: PlainPoint): PlainPoint => ({ x, y: y + LIFT });

const WIDTH = 4;

const ways = ['up', 'down', 'left', 'right'] as const satisfies Facing[];

/** A beam and the lit side of a lamp, as the save keeps them. */
export type Beam = [way: number, position: PlainPoint, size: PlainPoint];
export type Gleam = [position: PlainPoint, mirrored: boolean];
/** The left half of a lamp. */
type Glass = 'iooFPuzzlepylonOverlay' | 'iooCArchivePuzzlepylonOverlay';

/** By how many pixels a beam is longer than the light's way on the floor, to end in a lamp's middle or on a mark. */
const reach = {
  pylon: { up: -1, down: 5, left: 2, right: 2 },
  end: { up: 2, down: 40, left: 0, right: 0 },
};

export function beamOf({ end, from, length, way }: Ray): Beam {
  const full = length + reach[end === 'pylon' ? 'pylon' : 'end'][way];
  const size = runsAcross(way) ? { x: full, y: WIDTH } : { x: WIDTH, y: full };
  return [ways.indexOf(way), { x: from.x, y: from.y - LIFT }, size];
}

const anchors: Readonly<Record<Facing, Partial<PlainPoint>>> = {
  up: { x: 0, y: 1 },
  down: { x: 0 },
  left: { x: 1, y: 0 },
  right: { y: 0 },
};

/** Draws a beam with its bright core. The first one comes straight out of the wall. */
export function drawBeam([number, position, size]: Beam, isFirst: boolean): KintarRectangle {
  const way = ways[number];
  const anchor = anchors[way];
  const isAcross = runsAcross(way);
  const depth = { up: 45 - size.y, down: 46 + size.y, left: 45, right: 45 };
  const beam = new KintarRectangle({
    anchor,
    fill: 0xcfcfcf,
    position,
    priority: position.y + depth[way],
    size,
    metadata: { face: way },
  });
  const core = new KintarRectangle({
    alpha: 0.5,
    anchor,
    fill: 0xffffff,
    position: { x: way === 'left' ? -1 : way === 'right' ? 1 : 0, y: way === 'down' && !isFirst ? -1 : 0 },
  });
  const stretch = () => {
    if (isAcross) core.size.set(Math.max(beam.size.x - 2, 0), beam.size.y / 2);
    else core.size.set(beam.size.x / 2, beam.size.y);
  };
  stretch();
  beam.on('tick', stretch);
  beam.attach(core);
  return beam;
}

/** The beam that is drawn there, once it is as long as it gets. */
export const recordBeam = ({ metadata, position, size }: KintarRectangle): Beam => [
  ways.indexOf(metadata.face as Facing),
  position.value(),
  size.value(),
];

/** The left or the right half of a lamp. */
export const gleamOf = ({ x, y }: PlainPoint, side: 'left' | 'right'): Gleam =>
  side === 'left' ? [{ x: x - 6, y: y - 47 }, false] : [{ x: x + 6, y: y - 47 }, true];

export const drawGleam = ([position, mirrored]: Gleam, glass: Glass = 'iooFPuzzlepylonOverlay'): KintarSprite =>
  new KintarSprite({
    frames: [content[glass]],
    offsets: [{ x: mirrored ? 2 : -2, y: -9 }],
    position,
    priority: position.y + 50,
    scale: { x: mirrored ? -1 : 1, y: 1 },
  });

export const recordGleam = ({ position, scale }: KintarSprite): Gleam => [position.value(), scale.x < 0];

/** Both halves of a pylon's lamp. */
export const gleamsOf = ({ position }: KintarObject): KintarSprite[] =>
  (['left', 'right'] as const).map(side => drawGleam(gleamOf(position, side)));
