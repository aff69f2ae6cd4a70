/*
 * Draws a single eye in any mood. Kinds that show no ball are a few strokes straight on the
 * canvas. The others are built on a blank layer, dot by dot or from ellipses; then the lid cuts
 * into them, and the light is set last, where the lid leaves room. The drawing functions hand back
 * the place of that light, or nothing when the eye should have none.
 */
import { box, type Canvas, ellipse, rope, where } from '#art/kit';
import { type Features, spark, stamp, type Tints } from './features';
import type { Mood } from './moods';

/**
 * The letters stand for tints, which drawBean assigns; they are not colors of the palette.
 */
const beanEye = [
  '..oooo..',
  '.oeeeeo.',
  'oeeeeeeo',
  'oeeeeeeo',
  'oeeeeeeo',
  'oeeeegeo',
  'oeiiiieo',
  '.oiiiio.',
  '..oooo..',
];
const wideEye = [
  '..oooo..',
  '.oEEEEo.',
  'oEEEEEEo',
  'oEEEEEEo',
  'oEEPPEEo',
  'oEEPPEEo',
  'oEEEEEEo',
  'oEEEEEEo',
  '.oEEEEo.',
  '..oooo..',
];
const star = ['..w..', '.www.', 'wwwww', '.www.', '.w.w.'];

/** One of the two; `side` is -1 for the one on the left of the picture. */
export interface Eye {
  x: number;
  y: number;
  side: -1 | 1;
  features: Features;
  mood: Mood;
  tints: Tints;
}

/** With the size that it has in this mood. */
interface Opening extends Eye {
  rx: number;
  ry: number;
  isWide: boolean;
}

type Spot = readonly [x: number, y: number];

/**
 * As y grows downwards, a positive bend hangs like a closed lid and a negative one arches like a
 * laughing eye.
 */
const bow =
  (bend: number) =>
  (c: Canvas, { rx, tints, x, y }: Opening): unknown =>
    c.fill(rope(`${x - rx},${y},.8 ${x},${y + bend},.9 ${x + rx},${y},.8`), tints.line);

/** Eyes that see nothing. */
const blind: { readonly [Kind in NonNullable<Mood['eyes']>]?: (c: Canvas, eye: Opening) => unknown } = {
  shut: bow(1.6),
  smiling: bow(-2.4),
  resting(c, { rx, tints, x, y }) {
    const low = y + 2.4;
    c.fill(rope(`${x - rx},${y},.7 ${x - rx / 2},${low},.9 ${x + rx / 2},${low},.9 ${x + rx},${y},.7`), tints.line);
  },
  // Two strokes that start at different heights on the outer side and meet at the inner end.
  squeezed(c, { rx, ry, side, tints, x, y }) {
    const [outer, inner] = [x + side * rx, x - side * rx];
    c.fill(rope(`${outer},${y - ry * 0.6},.9 ${inner},${y + 0.4},.9`), tints.line);
    c.fill(rope(`${inner},${y + 0.4},.9 ${outer},${y + ry * 0.7},.9`), tints.line);
  },
  hollow(c, { rx, ry, tints, x, y }) {
    c.fill(ellipse(x, y, rx, ry), tints.line).fill(ellipse(x, y, rx - 1, ry - 1), 'ink');
  },
};

/** Small eyes are drawn dot by dot. Tells where light falls into it. */
function drawBean(c: Canvas, { isWide, tints, x, y }: Opening): Spot | undefined {
  const key = { o: tints.line, e: tints.ball, i: tints.iris, g: 'white', E: tints.wide, P: tints.pupil } as const;
  // The wide eye has ten rows instead of nine and starts one higher, so both end on the same row.
  stamp(c, x - 4, Math.round(y - 4.5) - (isWide ? 1 : 0), isWide ? wideEye : beanEye, key);
  return isWide ? undefined : [Math.round(x - 2), Math.round(y - 2.5)];
}

function drawBall(c: Canvas, { features, isWide, mood, rx, ry, side, tints, x, y }: Opening): Spot | undefined {
  c.fill(ellipse(x, y, rx, ry), tints.line);
  c.fill(ellipse(x, y, rx - 1, ry - 1), isWide ? tints.wide : tints.ball);
  if (isWide) {
    c.fill(ellipse(x, y, Math.max(1, rx * 0.34), Math.max(1, ry * 0.34)), tints.pupil);
    return undefined;
  }
  // A ball in the color of the line counts as none: no pupil is drawn, and the look is left to the
  // caller, who shifts the whole eye.
  const hasBall = tints.ball !== tints.line;
  // The pupils turn a little towards the nose: minus side moves the left one to the right and the
  // right one to the left.
  const inwards = hasBall ? -side * (features.cross ?? 0.4) + (mood.look ?? 0) : 0;
  const [across, along] = features.slit
    ? [features.pupil ?? 0.26, 0.76]
    : [features.pupil ?? 0.56, features.pupil ?? 0.6];
  const pupil = ellipse(x + inwards, y + 0.3, rx * across, ry * along);
  // The part of the iris that catches light: the bottom of the ball, kept inside its line.
  const light = where((px, py) => py > y + ry * 0.42 && ((px - x) / (rx - 1)) ** 2 + ((py - y) / (ry - 1)) ** 2 <= 1);
  // A round pupil goes under the light, a slit over it, so that the slit stays unbroken down to
  // its lower end.
  if (hasBall && !features.slit) c.fill(pupil, tints.pupil);
  c.fill(light, tints.iris);
  if (features.slit) c.fill(pupil, tints.pupil);
  // The white appears on the side away from the look: with look 2 it fills what lies left of the
  // middle. Such an eye gets no light.
  if (features.whites && mood.look) {
    const way = Math.sign(mood.look);
    c.fill(
      where((px, py) => (px - x) * way < -0.3 && ((px - x) / (rx - 0.8)) ** 2 + ((py - y) / (ry - 0.8)) ** 2 <= 1),
      tints.wide,
    );
    return undefined;
  }
  return hasBall
    ? [Math.floor(x + inwards - 1.6), Math.floor(y - 1.6)]
    : [Math.round(x - rx * 0.5), Math.round(y - ry * 0.5)];
}

/**
 * The lid is a slanted line, so half shut, sad and angry eyes need no drawing. Tells down to where it covers the two
 * columns from `column` on.
 */
function lower(c: Canvas, { rx, ry, side, tints, x: cx, y: cy }: Opening, lids: Spot, column = Number.NaN): number {
  const whole = c.copy();
  const [inner, outer] = lids;
  let covered = -Infinity;
  for (let x = Math.floor(cx - rx); x <= cx + rx; x++) {
    // Runs from 0 at the inner end to 1 at the outer one, on either side of the face.
    const way = ((x + 0.5 - cx) / rx) * side * 0.5 + 0.5;
    // With the sad lids 0.08 and 0.46, an eye at 33 with ry 4.5 is covered down to 29.2 at its
    // inner end and 32.6 at its outer one.
    const edge = cy - ry + 2 * ry * (outer + (inner - outer) * (1 - way));
    if (x === column || x === column + 1) covered = Math.max(covered, Math.ceil(edge + 0.4));
    for (let y = Math.floor(cy - ry); y <= cy + ry; y++) {
      if (!whole.get(x, y)) continue;
      // Skin above the edge, then a band of 1.6 for the lid's line; what was empty before stays
      // empty.
      if (y + 0.5 < edge - 1.2) c.set(x, y, tints.skin);
      else if (y + 0.5 < edge + 0.4) c.set(x, y, tints.line);
    }
  }
  return covered;
}

/** Draws an eye, of whatever size, in any mood. */
export function drawEye(c: Canvas, eye: Eye): void {
  const { features, mood, side, x, y } = eye;
  const { rx = 4, ry = 4.5 } = features;
  // The mood's own choice for the left eye goes before the one for both.
  const kind = (side < 0 && mood.left) || mood.eyes || 'open';
  const isWide = kind === 'wide';
  const more = isWide ? 0.5 : 0;
  const opening = { ...eye, isWide, rx: rx + more, ry: ry + more };
  if (blind[kind]) {
    blind[kind](c, opening);
    return;
  }
  const ball = c.blank();
  // Only a radius of exactly 4 gets the dotted eye. The test takes the radius before widening, so
  // a wide eye stays with its kind.
  const glint = (rx === 4 ? drawBean : drawBall)(ball, opening);
  // Has to come before the lid, whose skin and line should not shine with the ball.
  ball.shining();
  const covered = mood.lids ? lower(ball, opening, mood.lids, glint?.[0]) : -Infinity;
  // A star takes the place of the light. Otherwise the light moves down below the lid: at 31 under
  // a lid that reaches 34, it starts at 34.
  if (kind === 'star') stamp(ball, x - 2.5, y - 2.5, star, { w: spark });
  else if (glint) ball.fill(box(glint[0], Math.max(glint[1], covered), 2, 2), spark);
  c.put(ball);
}
