// Squares around a place, one inside the other and each turned a little further. One after the other turns solid.
import { KintarUtils } from '#engine/core';
import { KintarHitbox, KintarObject, KintarRectangle } from '#engine/scene';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { type Control, goesOn, type PieceOptions } from './control';
import { FAINT, pencil, WOOD } from './pencil';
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
  place: { x: number; y: number };
  rotation: number;
  damage: number;
  priority?: number;
}

/** A wooden frame inside its lines. */
function plate(half: number): KintarRectangle {
  const border = Math.min(half / 3, 5);
  return new KintarRectangle({
    alpha: FAINT,
    anchor: 0,
    border,
    fill: -1,
    size: 2 * half - WIDTH - border,
    stroke: WOOD,
  });
}

/** Its four right angles, each with the mark that says so. */
const angles = (half: number): KintarObject[] =>
  [0, 90, 180, 270].map(rotation => {
    const length = Math.min(half / 3, 5);
    const near = half - WIDTH / 2 - length;
    return new KintarObject({
      objects: [
        pencil(length, WOOD, { position: { x: near, y: near } }),
        pencil(length, WOOD, { position: { x: near, y: near }, rotation: 90 }),
      ],
      rotation,
    });
  });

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
    objects: [...sides, plate(half), ...angles(half)],
    position: place,
    priority,
    rotation,
    size: 2 * half,
    stroke: 0xffffff,
  });
  return { outline, sides };
}

/** A square shows itself, turns solid, and is gone. */
async function flare(square: Square, ms: number, control?: Control): Promise<void> {
  const { outline, sides } = draw(square);
  const arm = (bullet: boolean) => {
    for (const { metadata } of sides) metadata.bullet = bullet;
  };
  /** The dog that guards the heart has caught it: all of it bursts. */
  let bursting: Promise<unknown> | undefined;
  const burst = () => {
    arm(false);
    bursting ??= Promise.all([outline.alpha.modulate(renderer, 500, 0), outline.scale.modulate(renderer, 500, 2)]);
    return bursting;
  };
  for (const { metadata } of sides) metadata.doggerTrigger = burst;

  battler.bullets.attach(outline);
  if (await goesOn(ms, control)) {
    outline.alpha.value = 1;
    arm(true);
    await goesOn(ms, control);
    await bursting;
  }
  battler.bullets.detach(outline);
}

export async function diamond(fx: number, fy: number, options: DiamondOptions = {}): Promise<void> {
  const { control, count = 6, damage = baseDM, factor = 1, gap = 5, outwards = false, priority, step = 100 } = options;
  const ms = step / factor;
  if (control?.active === false) return;
  const middle = inBox(fx, fy);
  const order = KintarUtils.populate(count, index => (outwards ? index : count - 1 - index));
  const halfOf = (index: number) => (INNERMOST + index * gap) * Math.SQRT2;
  const squares: Promise<void>[] = [];
  for (const index of order) {
    const turn = (TURN * index) / (count - 1);
    const half = halfOf(index);
    const rotation = 45 + (outwards ? -turn : turn);
    squares.push(flare({ damage, half, place: middle, priority, rotation }, ms, control));
    if (!(await goesOn(ms, control))) break;
  }
  await Promise.all(squares);
}
