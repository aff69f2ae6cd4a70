// Squares around a place, one inside the other and each turned a little further. One after the other turns solid.
import { KintarUtils } from '#engine/core';
import { KintarHitbox, KintarRectangle } from '#engine/scene';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { baseDM, inBox } from './place';

export interface DiamondOptions {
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

/** A square shows itself, turns solid, and is gone. */
async function square(half: number, place: { x: number; y: number }, rotation: number, ms: number): Promise<void> {
  const sides = [0, 90, 180, 270].map(
    side =>
      new KintarHitbox({
        anchor: 0,
        metadata: { bullet: false, damage: baseDM },
        position: { x: [half, 0, -half, 0][side / 90], y: [0, half, 0, -half][side / 90] },
        size: side % 180 ? { x: 2 * half, y: WIDTH } : { x: WIDTH, y: 2 * half },
      }),
  );
  const outline = new KintarRectangle({
    alpha: 0.4,
    anchor: 0,
    border: WIDTH,
    fill: -1,
    objects: sides,
    position: place,
    rotation,
    size: 2 * half,
    stroke: 0xffffff,
  });
  battler.bullets.attach(outline);
  await renderer.pause(ms);
  outline.alpha.value = 1;
  for (const { metadata } of sides) metadata.bullet = true;
  await renderer.pause(ms);
  battler.bullets.detach(outline);
}

export async function diamond(
  fx: number,
  fy: number,
  { count = 6, gap = 5, outwards = false, step = 100 }: DiamondOptions = {},
): Promise<void> {
  const middle = inBox(fx, fy);
  const order = KintarUtils.populate(count, index => (outwards ? index : count - 1 - index));
  const squares: Promise<void>[] = [];
  for (const index of order) {
    const turn = (TURN * index) / (count - 1);
    const half = (INNERMOST + index * gap) * Math.SQRT2;
    squares.push(square(half, middle, 45 + (outwards ? -turn : turn), step));
    await renderer.pause(step);
  }
  await Promise.all(squares);
}
