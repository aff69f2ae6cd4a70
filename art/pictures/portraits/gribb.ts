/*
 * Draws a skull under a knitted cap, with or without stains, and lists its expressions. The skull
 * comes first and the cap is built apart, so that it can be pulled down as a whole. Hollow eyes
 * lead to a second, grim face that ends early; the usual one goes on with nose, grin, shared eyes
 * and brows, and stains.
 */
import { Canvas, ellipse, lathe, pair, rope } from '#art/kit';
import { stuff } from '../materials';
import { face } from './face';
import { type Head, size } from './heads';
import type { Expression } from './moods';

const { bone, gold, teal: wool } = stuff;

/** A pumpkin of a skull under a knitted tea cosy, and a grin that never leaves. */
export const portrait =
  (stained: boolean): Head =>
  (mood, talks) => {
    const c = new Canvas(size, size);
    c.part(bone, [ellipse(33, 37, 20, 14.6), ellipse(33, 44, 14, 9)], { depth: 4, drop: 3 });
    // Only when he means it does the grin leave, and the cosy comes down over his brow.
    const grim = mood.eyes === 'hollow';
    const pulled = grim ? 5 : 0;
    if (grim) {
      c.fill(pair(33, ellipse(42, 38.4, 7.2, 6)), 'ink');
      c.fill(rope('25,48.6,.9 33,48,1 41,48.6,.9'), 'ink');
      c.rows(31, 42, ['.oo.', 'oooo', 'o..o']);
    }
    const cap = c.blank();
    cap.part(wool, lathe(33, '11,6 14,12.6 19,18 24,20.4 27,21'), { depth: 4, drop: 2 });
    // Rows of stitches, two colors in turn.
    const stitch = (x: number, y: number) => y > 13 && y < 25 && (x + (y % 8 < 4 ? 0 : 3)) % 6 < 3 && y % 4 !== 3;
    // The same stitches run over three colors of the wool, each with its own light partner, so
    // that the pattern keeps the shading.
    cap.weave('teal', 'cream', stitch);
    cap.weave('aqua', 'white', stitch);
    cap.weave('petrol', 'sand', stitch);
    // Drawn after the stitches, so that the band and the knob stay free of them.
    cap.part(gold, lathe(33, '24.6,20.6 26,21.6 28.4,21.4'), { depth: 2, drop: 1, line: 'abyss' });
    cap.weave('honey', 'amber', x => x % 3 === 0);
    cap.part(gold, ellipse(33, 10, 5, 4.8), { line: 'abyss', glows: true });
    c.put(cap, 0, pulled, 'petrol');
    // Nothing below applies to the grim face: talking does not move it, and stains do not show.
    if (grim) return c.outline('bone');
    c.rows(30, 39, ['..oo..', '.oooo.', '.o..o.']);
    // The jaw drops by 4, also in the silent frame when the mood itself has an open mouth, as in
    // Laugh2.
    const grin = talks || mood.mouth === 'open' ? 4 : 0;
    c.fill(lathe(33, `44.4,13 46,12.6 ${48.6 + grin},9 ${50 + grin},4`), 'ink');
    // Six teeth, with their middles at -10, -6, -2, 2, 6 and 10 from the center. The outermost two
    // narrow downwards and have no partner in the lower row.
    for (let at = -11; at <= 9; at += 4) {
      const last = Math.abs(at + 1) > 8;
      c.rows(33 + at, 45, ['nnn', last ? '.n.' : 'nnn']);
      if (grin && !last) c.rows(33 + at, 49, ['nnn']);
    }
    const brows = { color: 'fog', thick: 1, rise: 3.4 } as const;
    // The mouth is off because the grin above already is one.
    face(c, { y: 34, gap: 7, rx: 6.4, ry: 4.8, skin: 'bone', iris: 'ink', brows, mouth: false, sweat: [53, 22] }, mood);
    if (stained)
      c.rows(
        14,
        33,
        [
          '..CCC.......',
          '.CccCC......',
          'CccwccC.....',
          '.CcccC..CC..',
          '..CcC..CccC.',
          '...C....CC..',
          '...C........',
        ],
        { glows: true },
      );
    return c.outline('bone');
  };

export const head = portrait(false);

export const faces: Readonly<Record<string, Expression>> = {
  Blink: ['shut', { mouth: 'smile' }],
  Empty: 'blank',
  Laugh1: ['laugh', { blush: false, mouth: 'smile' }],
  Laugh2: ['laugh', { blush: false }],
  Normal: ['neutral', { lids: [0.3, 0.26] }],
  Wink: ['neutral', { lids: [0.3, 0.26], left: 'smiling' }],
};
