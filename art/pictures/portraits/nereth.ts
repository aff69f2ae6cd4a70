/*
 * Paints the head of a lynx and the shoulders that go with it, and maps expression names to moods.
 * portrait takes the choice of skin first and returns the painter, which is then called with mood
 * and speech; torso is called twice as well, but takes no mood. In the head, the mane goes
 * straight on the canvas while the face is built on one of its own, and the two are joined before
 * tufts, markings, muzzle and features are added.
 */
import { blob, Canvas, ellipse, lathe, pair, polygon, rope } from '#art/kit';
import { stuff } from '../materials';
import { face } from './face';
import { droop, type Head, size } from './heads';
import type { Expression } from './moods';

const { aqua: hair, bone: fur, copper, coral, coral: red, violet, white } = stuff;

/** Snow lynx: tufts on the ears, one of them notched, the mane tied high and blowing. */
export const portrait =
  (flushed: boolean): Head =>
  (mood, talks) => {
    const c = new Canvas(size, size);
    const skin = flushed ? red : fur;
    // Ears may rise by 2 at most but sink freely: a droop of -5 would give -3 and is held at -2.
    const sunk = Math.max(-2, droop[mood.air] * 0.6);
    const strands = (mane: Canvas) =>
      mane.fill([rope('38,7,.6 50,8,.7 58,19,.7 59,34,.6'), rope('42,13,.6 51,16,.7 54,28,.7 53,38,.6')], 'teal');
    c.part(hair, blob('31,18 32,7 42,1 54,3 63,14 65,28 61,42 56,52 56,42 50,45 52,31 47,22 39,20'), {
      depth: 3,
      rim: 2,
      detail: strands,
    });
    c.part(copper, rope('40.6,2.4,2 42.4,10,2.1 41.4,18,2'), { depth: 1 });
    // Sinking moves the tip out and down alike: 13,8 at rest, 10,11 when sunk is 3. The other ear
    // has its tip at 66 - tipX, which is why the notch adds sunk to x where this subtracts it.
    const [tipX, tipY] = [13 - sunk, 8 + sunk];
    // The face by itself, so that the mane shows through the notch.
    const mask = c.blank();
    mask.part(
      skin,
      [
        pair(33, polygon(`15,33 ${tipX},${tipY} 29,20`)),
        ellipse(33, 34, 17, 14.4),
        pair(33, polygon('17,30 6,39 12,41 8,47 16,47.4 18,52 25,50.4 33,54 33,40')),
      ],
      { depth: 4, drop: 3, rim: 2 },
    );
    mask.part(['salmon', 'blush', 'blush'], pair(33, polygon(`17,27 ${tipX + 3},${tipY + 6} 24,21.6`)), {
      depth: 0,
      rim: 0,
      line: false,
    });
    // An argument that she won.
    mask.fill(polygon(`${48 + sunk},${9 + sunk} ${57 + sunk},${12 + sunk} ${49 + sunk * 0.5},${16 + sunk * 0.5}`), 0);
    // Until here a fill with 0 empties the mask alone; after the two are joined it would cut the
    // mane as well.
    c.put(mask, 0, 0, 'iron');
    // Lynxes have brushes on their ears.
    c.fill(pair(33, rope(`${tipX + 1},${tipY + 2},1.6 ${tipX},${tipY - 3},.9`)), 'iron');
    // Marks of the mountains, on the brow and behind the eyes.
    const mark = flushed ? 'cherry' : 'mist';
    c.fill([rope('33,21,.8 33,25,.7'), pair(33, rope('37,21.6,.8 37.6,24.4,.7'), rope('53,42,.8 57,41,.7'))], mark);
    c.part(white, [ellipse(28.4, 43.8, 6, 4.8), ellipse(37.6, 43.8, 6, 4.8), ellipse(33, 47, 5, 3)], {
      depth: 1,
      line: false,
    });
    c.rows(29, 37, ['.mmmmmm.', 'mmmuummm', '.mmmmmm.', '...oo...']);
    c.rows(23, 42, ['o..', '...', '..o']);
    c.rows(41, 42, ['..o', '...', 'o..']);
    const brows = { color: 'iron', thick: 1.2, rise: 1.6 } as const;
    // The skin is passed as one color, the middle one of the three. The line at the corner of the
    // eye follows this call, and is left out when the mood names a shape for the eyes.
    face(c, { y: 32, gap: 8, mouth: { y: 45 }, skin: skin[1], iris: 'aqua', brows, sweat: [54, 30] }, mood, talks);
    // A line drawn out from the corner of the eye, as cats have it.
    if (!mood.eyes) c.fill(pair(33, rope('44.6,30,.8 47.4,28,.7')), 'ink');
    return c.outline('bone');
  };

export const head = portrait(false);

/** Laid over every face: only what shows under a chin. */
export const torso = (battle: boolean) => () => {
  const c = new Canvas(size, size);
  if (battle) {
    c.part(violet, lathe(33, '50,7 54,16 60,20 66,20'), { depth: 4, drop: 1 });
    c.part(copper, pair(33, ellipse(14, 59, 9, 6.6)), { depth: 3 });
    c.part(copper, ellipse(33, 59, 4, 3), { depth: 1 });
    // Two by two pixels on the middle of the copper clasp, whose center is 33,59.
    c.rows(32, 58, ['qQ', 'qq']);
  } else {
    c.part(fur, pair(33, ellipse(14.6, 62, 6, 7)), { depth: 3 });
    // Comes after the shoulders, so that the cloth covers their inner sides.
    c.part(coral, lathe(33, '51,8 54,13 60,15 66,15'), {
      depth: 4,
      drop: 1,
    });
    c.rows(27, 51, ['C..........C', 'CC........CC', '.CCC....CCC.', '...CCCCCC...']);
  }
  return c.outline('bone');
};

/**
 * Some names differ from another in one field, such as GrrSide, which is Grr with look set to 2.
 */
export const faces: Readonly<Record<string, Expression>> = {
  AngryTomato: ['angry', { vein: true }],
  BeingAwesomeForTenMinutesStraight: ['smile', { brows: [2, -2, -3], mouth: 'grin', blush: false }],
  Cutscene1: 'neutral',
  Dafuq: ['doubt', { eyes: 'wide', lids: undefined, mouth: 'wave' }],
  Grr: 'angry',
  GrrSide: ['angry', { look: 2 }],
  HappyTomato: 'laugh',
  ImOntoYouPunk: ['angry', { lids: [0.44, 0.4], mouth: 'line' }],
  Laughcrazy: ['laugh', { brows: [3, -1, -4], blush: false }],
  Pensive: ['tired', { lids: [0.24, 0.4], look: -2, brows: [-2, -1, 1] }],
  Squidgames: 'evil',
  Sus: 'doubt',
  Sweating: ['sweat', { mouth: 'wave' }],
  TheHell: ['shock', { sweat: false, brows: [4, 0, -2], mouth: 'open' }],
  Uwu: ['laugh', { mouth: 'smile' }],
  Whatevs: ['sly', { lids: [0.3, 0.3], look: 2, brows: [0, -1, 0] }],
  Wtfbro: 'shock',
  YouKilledHim: ['angry', { tear: true }],
  YouKilledHimPensive: ['cry', { mouth: 'frown' }],
  YouKilledHimSide: ['angry', { look: 2, mouth: 'frown', tear: true }],
  YouKilledHimSmile: ['sad', { mouth: 'smirk', tear: true }],
  YouKilledHimStare: ['neutral', { brows: [4, 1, -1], lids: [0.3, 0.14] }],
};
