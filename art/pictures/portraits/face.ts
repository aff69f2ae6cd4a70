/*
 * Puts the features of a face on a head that is already drawn. It fills in what the head leaves
 * open, turns its colors into tints, and draws eyes with brows, then the mouth, and at last blush,
 * tears, sweat and other marks, which therefore lie on top. The head decides where things are, the
 * mood how they look.
 */
import { type Canvas, type Color, ellipse, pixel, rope, shining } from '#art/kit';
import { drawEye } from './eyes';
import { type Features, spark, stamp, type Tints } from './features';
import type { Mood } from './moods';
import { drawMouth } from './mouths';

export function face(c: Canvas, features: Features, mood: Mood, talks = false): void {
  const { x = 33, y, gap, rx = 4, ry = 4.5 } = features;
  // False means no brows at all, while leaving them out gives slate ones.
  const brows =
    features.brows === false ? undefined : { color: 'slate' as Color, thick: 1, rise: 0, inner: 0, ...features.brows };
  const tints: Tints = {
    line: 'ink',
    ball: features.ball ?? 'ink',
    pupil: 'ink',
    wide: 'white',
    skin: features.skin,
    iris: features.iris ?? 'petrol',
    teeth: 'white',
    deep: features.mouth ? (features.mouth.deep ?? 'wine') : 'wine',
    tongue: 'coral',
  };
  // Eyes without a ball look aside as a whole.
  const aside = features.ball ? 0 : (mood.look ?? 0);
  for (const side of [-1, 1] as const) {
    // With gap 8 and rx 4 around 33, the eyes stand at 25 and 41.
    const center = x + side * (gap / 2 + rx);
    drawEye(c, { features, mood, side, tints, x: center + aside, y });
    if (!brows) continue;
    // Smaller is higher, so raised is subtracted, and only on the right. The brows keep to the
    // unshifted center and stay put when the eyes look aside.
    const top = y - ry - 3 + brows.rise - (side > 0 ? (mood.raised ?? 0) : 0);
    const [inner, middle, outer] = mood.brows;
    const [from, to] = [x + side * (gap / 2 + brows.inner), x + side * (gap / 2 + rx * 2 + 0.5)];
    const { thick } = brows;
    c.fill(
      rope(
        `${from},${top + inner},${thick} ${center},${top - 1 + middle},${thick + 0.2} ${to},${top + outer + 0.5},${thick - 0.2}`,
      ),
      brows.color,
    );
  }
  if (features.mouth) {
    const { half = 3.5, y: height } = features.mouth;
    drawMouth(c, mood.mouth, { half, talks, tints, x, y: height });
  }
  drawMarks(c, features, mood);
}

/** What a feeling leaves on the skin. */
function drawMarks(c: Canvas, features: Features, mood: Mood): void {
  const { x = 33, y, gap, rx = 4, ry = 4.5, wet = 'sky' } = features;
  const drop = { s: shining(pixel(wet)), w: spark };
  const cheek = gap / 2 + rx * 2 - (features.blushIn ?? 0);
  if (mood.blush)
    c.fill([ellipse(x - cheek, y + ry + 2.5, 2.4, 1.4), ellipse(x + cheek, y + ry + 2.5, 2.4, 1.4)], 'blush');
  if (mood.tear) {
    // Both tears share a layer, so that the rill can be drawn round them without touching the
    // face.
    const tears = c.blank();
    for (const side of [-1, 1])
      stamp(tears, x + side * (gap / 2 + rx * 1.1) - 2, y + ry - 1, ['.s.', '.s.', 'sws', 'sss', '.s.'], drop);
    c.put(tears, 0, 0, features.rill);
  }
  // The vein uses the same spot, one pixel off, so a head that moves its sweat moves both.
  const [sweatX, sweatY] = features.sweat ?? [x + gap / 2 + rx * 2 + 2, y - ry - 4];
  if (mood.sweat) stamp(c, sweatX, sweatY, ['..s..', '.sss.', 'swsss', 'swsss', '.sss.'], drop);
  if (mood.vein) stamp(c, sweatX - 1, sweatY + 1, ['r.r..', 'rr.rr', '.....', 'rr.rr', 'r.r..'], { r: 'cherry' });
  if (mood.crack)
    stamp(c, x - gap / 2 - rx - 1, y - ry - 8, ['..o..', '.o...', '.oo..', '...o.', '..o..', '..o..'], {
      o: 'ink',
    });
}
