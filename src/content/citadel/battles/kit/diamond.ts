// Squares around a place, one inside the other and each turned a little further. One after the other turns solid.
import { Graphics } from 'pixi.js';
import type { Turn } from '#content/common';
import { KintarUtils } from '#engine/core';
import { KintarHitbox, KintarObject, KintarRectangle } from '#engine/scene';
import { renderer } from '#game/core';
import type { PieceOptions } from './control';
import { BENEATH, MARKS, WOOD } from './pencil';
import { baseDM, inBox } from './place';

export interface DiamondOptions extends PieceOptions {
  count?: number;
  /** How much further the corners of each square are from the middle, halved. */
  gap?: number;
  /** Milliseconds from one square to the next. */
  step?: number;
  /** Whether they come from the inside out. */
  outwards?: boolean;
}

const INNERMOST = 5;
const WIDTH = 2;
const TURN = 90;
/** How much is seen of a square that isn't solid yet. */
const SHOWN = 0.4;

interface Square {
  half: number;
  /** Whether its tool lies inside it. */
  isInside: boolean;
  place: { x: number; y: number };
  rotation: number;
  damage: number;
  priority?: number;
}

/** From the middle of a line to the tool that it was drawn along. */
const BESIDE = 2;

/** How wide the tool is at most, how thick its marks are, and how far one is from the next. */
const BROAD = 7;
const MARK = 1;
const GRADE = 4;

/**
 * A square frame of wood with marks along the line that is drawn with it. It lies on that side of the line where the next
 * square won't be, so that no other line runs across it.
 */
class Ruler extends KintarObject {
  constructor({ half, isInside, place, rotation }: Square) {
    super({ alpha: 0, position: place, priority: BENEATH, rotation });
    const way = isInside ? -1 : 1;
    const near = half + way * BESIDE;
    const wide = isInside ? Math.min(near / 2, BROAD) : BROAD;
    const graphics = new Graphics();
    let edge = near;
    for (const { color, part } of WOOD) {
      const next = edge + way * part * wide;
      const [hole, end] = [Math.min(edge, next), Math.max(edge, next)];
      for (const side of [-end, hole])
        graphics.rect(-end, side, 2 * end, end - hole).rect(side, -hole, end - hole, 2 * hole);
      graphics.fill(color);
      edge = next;
    }
    const last = Math.floor((Math.min(near, edge) - MARK) / GRADE);
    for (let count = -last; count <= last; count++) {
      const along = count * GRADE - MARK / 2;
      const length = (count % 5 ? 0.35 : 0.75) * wide;
      const from = Math.min(near, near + way * length);
      for (const side of [from, -from - length])
        graphics.rect(along, side, MARK, length).rect(side, along, length, MARK);
    }
    this.show(graphics.fill(MARKS));
  }
}

function draw({ damage, half, place, priority, rotation }: Square): {
  outline: KintarRectangle;
  sides: KintarHitbox[];
} {
  const sides = [0, 90, 180, 270].map(
    side =>
      new KintarHitbox({
        anchor: 0,
        metadata: { bullet: false, damage },
        position: { x: [half, 0, -half, 0][side / 90], y: [0, half, 0, -half][side / 90] },
        size: side % 180 ? { x: 2 * half, y: WIDTH } : { x: WIDTH, y: 2 * half },
      }),
  );
  const outline = new KintarRectangle({
    alpha: SHOWN,
    anchor: 0,
    border: WIDTH,
    fill: -1,
    objects: sides,
    position: place,
    priority,
    rotation,
    size: 2 * half,
    stroke: 0xffffff,
  });
  return { outline, sides };
}

/** A square shows itself, turns solid, and is gone. */
async function flare(turn: Turn, square: Square, ms: number): Promise<void> {
  const { outline, sides } = draw(square);
  const tool = new Ruler(square);
  const arm = (bullet: boolean) => {
    for (const { metadata } of sides) metadata.bullet = bullet;
  };
  /** The dog that guards the heart has caught it: all of it bursts. */
  let bursting: Promise<unknown> | undefined;
  const burst = () => {
    arm(false);
    bursting ??= Promise.all(
      [outline, tool].flatMap(({ alpha, scale }) => [
        alpha.modulate(renderer, 500, 0),
        scale.modulate(renderer, 500, 2),
      ]),
    );
    return bursting;
  };
  for (const { metadata } of sides) metadata.doggerTrigger = burst;

  const hide = [tool, outline].map(object => turn.show(object));
  await turn.pause(ms);
  outline.alpha.value = 1;
  tool.alpha.value = 1;
  arm(true);
  await turn.pause(ms);
  await bursting;
  for (const end of hide) end();
}

export async function diamond(turn: Turn, fx: number, fy: number, options: DiamondOptions = {}): Promise<void> {
  const { count = 6, damage = baseDM, factor = 1, gap = 5, outwards = false, priority, step = 100 } = options;
  const ms = step / factor;
  const middle = inBox(fx, fy);
  const order = KintarUtils.populate(count, index => (outwards ? index : count - 1 - index));
  const halfOf = (index: number) => (INNERMOST + index * gap) * Math.SQRT2;
  const squares: Promise<void>[] = [];
  for (const index of order) {
    const angle = (TURN * index) / (count - 1);
    const half = halfOf(index);
    const rotation = 45 + (outwards ? -angle : angle);
    squares.push(flare(turn, { damage, half, isInside: outwards, place: middle, priority, rotation }, ms));
    await turn.pause(ms);
  }
  await Promise.all(squares);
}
