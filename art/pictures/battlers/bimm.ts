/*
 * Draws the frames of Bimm's battle picture. Each entry of the pose list names an expression, an
 * arm position and small changes, and the drawing function builds the figure from back to front:
 * feet, body, scales, arms, and the portrait's head last. The position in the list is the frame
 * number, so entries can't be moved freely.
 */
import { Canvas, lathe, rope } from '#art/kit';
import { stuff } from '../materials';
import { head } from '../portraits/bimm';
import { type Expression, moodOf } from '../portraits/moods';
import { frames, type Pictures, pressed } from './stage';

const { cherry, clay } = stuff;
type Arms = 'up' | 'down' | 'cover' | 'out';
/**
 * Left arm, then right, each from shoulder to hand as x, y and size. The two mirror each other
 * around x = 36, the middle of the canvas.
 */
const reach: Readonly<Record<Arms, readonly [string, string]>> = {
  up: ['24,58,3.4 12,52,3 7,41,3.4', '48,58,3.4 60,52,3 65,41,3.4'],
  down: ['24,58,3.4 16,64,3 15,72,3.4', '48,58,3.4 56,64,3 57,72,3.4'],
  cover: ['24,58,3.4 14,54,3 22,46,3.4', '48,58,3.4 58,54,3 50,46,3.4'],
  out: ['24,58,3.4 15,64,3 6,57,3.4', '48,58,3.4 57,64,3 66,57,3.4'],
};

function bimm(expression: Expression, arms: Arms, { sunk = 0, turned = false, step = 0 } = {}): Canvas {
  const c = new Canvas(72, 90);
  // Only the left foot is lifted by a step: with 6, its sole rises from 84 to 78.
  for (const [x, lift] of [
    [28, step],
    [44, 0],
  ] as const)
    c.part(cherry, rope(`${x},78,4.6 ${x},${84 - lift},5 ${x + (x < 36 ? -3 : 3)},${85 - lift},4.4`), { depth: 2 });
  c.part(clay, lathe(36, '50,10 58,15 66,15.4 78,10'), { depth: 3 });
  for (let row = 0; row < 5; row++) {
    // Every other row starts three pixels further right, half the width of a scale.
    for (let x = 22 + (row % 2) * 3; x < 50; x += 6) {
      const y = 55 + row * 5;
      // A scale is set only where both its upper corners lie on something painted. So the body
      // must come before this, and the arms after it, to cover the scales.
      if (c.get(x, y) && c.get(x + 5, y)) c.rows(x, y, ['dBBBBb', 'BBBBBb', '.BBBb.', '..bb..']);
    }
  }
  for (const arm of reach[arms]) c.part(clay, rope(arm));
  const figure = pressed(c.outline('bone'), sunk, 10);
  // Only the hood is wanted; his body has scales of its own.
  const face = head(moodOf(expression), false).crop(0, 0, 66, 56);
  // The head isn't pressed but lowered by the same amount as the body. At 66 pixels wide it leaves
  // 3 on either side of 72, so the mirrored one fits at the same place.
  return (turned ? figure.mirrored() : figure).put(turned ? face.mirrored() : face, 3, sunk - 1);
}

/** The scripts pick a face by frame: crouched, up, standing, and so on to the day when he comes to help. */
const poses: readonly (() => Canvas)[] = [
  () => bimm('fear', 'cover', { sunk: 12 }),
  () => bimm('sweat', 'down', { sunk: 5 }),
  () => bimm('smile', 'up'),
  () => bimm('star', 'up'),
  () => bimm('shock', 'out'),
  () => bimm('sad', 'down'),
  () => bimm(['neutral', { brows: [3, 0, -2] }], 'out'),
  () => bimm(['angry', { mouth: 'frown' }], 'out'),
  () => bimm('cry', 'cover'),
  () => bimm('fear', 'up', { turned: true, step: 6 }),
  () => bimm(['smile', { brows: [3, -1, -3] }], 'out', { step: 4 }),
  () => bimm(['strain', { mouth: 'wave' }], 'cover', { sunk: 4 }),
];

/**
 * The number has to match the length of the pose list.
 */
export const bimmBattle: Pictures = { ibcBimmBody: frames(12, frame => poses[frame](), 6) };
