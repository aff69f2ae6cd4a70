/*
 * Paints a broad, spotted head with bulging eyes and a round lamp on the brow, and maps expression
 * names to moods. Skull and eye sockets are joined in one part, so they share a single contour.
 * Throat, nostrils and spots go on top of it, then the shared face. The lamp is drawn after the
 * face, so the features cannot cover it.
 */
import { blob, Canvas, ellipse } from '#art/kit';
import { stuff } from '../materials';
import { face } from './face';
import { type Head, size } from './heads';
import type { Expression } from './moods';

const { jade, mint } = stuff;
const lamp = [
  '..iiiiii..',
  '.iayyyyai.',
  'iaykkkyyai',
  'iykwwkkyyi',
  'iykwwkkyyi',
  'iykkkkyyyi',
  'iaykkyyyai',
  '.iayyyyai.',
  '..iiiiii..',
];

/**
 * Each is x, y and half the width; half the height is 0.8 of that. The last four are two pairs
 * around 33: 13 with 53, and 17 with 49.
 */
const spots = [
  [33, 24.5, 2],
  [30.5, 30, 1.6],
  [35.8, 32, 1.6],
  [13, 37.6, 2.2],
  [17, 41.6, 1.6],
  [53, 37.6, 2.2],
  [49, 41.6, 1.6],
] as const;

export const head: Head = (mood, talks) => {
  const c = new Canvas(size, size);
  // Lifts the sockets from 24 to 23 when the eyes are wide; the y handed to face stays at 25.
  const bulge = mood.eyes === 'wide' ? 1 : 0;
  // Eyes like two lamps on a shovel: all she has seen is in them before it is in her head.
  c.part(
    jade,
    [
      blob('8,33 12,24 24,20 42,20 54,24 58,33 55,42 48,49 40,53.4 26,53.4 18,49 11,42'),
      ellipse(18.6, 24 - bulge, 10.6, 11),
      ellipse(47.4, 24 - bulge, 10.6, 11),
    ],
    { depth: 4, drop: 3, rim: 2 },
  );
  c.part(mint, blob('19,47 26,49.4 40,49.4 47,47 41,52.6 25,52.6'), { depth: 1, line: false });
  c.rows(29, 38, ['gg....gg']);
  for (const [x, y, rx] of spots) c.fill(ellipse(x, y, rx, rx * 0.8), 'amber');
  const brows = { color: 'pine', thick: 1.1, inner: 1, rise: 2 } as const;
  // The sockets measure 10.6 by 11, so these radii leave a rim of about 3 around the eyeball.
  const eyes = { rx: 7.4, ry: 7.8, slit: true, pupil: 0.42, cross: 0.6, ball: 'honey', iris: 'amber' } as const;
  // The mouth's half of 11 is above drawMouth's limit of 5, in the range of the worked-out shapes.
  face(
    c,
    { y: 25, gap: 13, ...eyes, skin: 'jade', brows, mouth: { y: 45, half: 11 }, blushIn: 1, sweat: [53, 9] },
    mood,
    talks,
  );
  // Ten columns from 28 on put the middle of the lamp at 33.
  c.rows(28, 13, lamp, { line: 'pine', glows: true });
  return c.outline('bone');
};

/**
 * YeahYouKnowWhatsUp and its Center form differ in look alone, so a change to one is due in the
 * other.
 */
export const faces: Readonly<Record<string, Expression>> = {
  Cutscene1: 'neutral',
  Cutscene2: ['side', { brows: [-2, 0, 1] }],
  Cutscene3: ['neutral', { mouth: 'frown', lids: [0.2, 0.2] }],
  DontGetAllDreamyEyedOnMeNow: ['blush', { eyes: 'smiling', raised: 3 }],
  Fr: ['neutral', { lids: [0.2, 0.2], raised: 3 }],
  Garbo: ['sad', { look: 3 }],
  GarboCenter: ['sad', { lids: [0.2, 0.5] }],
  HaveSomeCompassion: ['sad', { lids: [0, 0.3], mouth: 'line' }],
  HellYeah: ['laugh', { eyes: 'wide' }],
  Idk: ['think', { mouth: 'wave' }],
  Idk2: ['side', { mouth: 'wave', brows: [-3, -1, 1] }],
  Idk3: ['neutral', { mouth: 'wave', brows: [-3, -1, 1], sweat: true }],
  Inquisitive: ['think', { mouth: 'o' }],
  NervousLaugh: ['sweat', { eyes: 'smiling', mouth: 'open' }],
  NeutralSweat: ['neutral', { sweat: true }],
  OhGodNo: ['fear', { mouth: 'open', tear: true }],
  Shocked: 'shock',
  Side: 'side',
  SideSad: ['sad', { look: -3, lids: [0.1, 0.3] }],
  Smarmy: 'sly',
  SmarmyAggressive: ['sly', { brows: [4, 0, -2], mouth: 'grin' }],
  SmileSweat: 'sweat',
  SoAwesome: 'star',
  ThatSucks: ['sad', { lids: [0.3, 0.5], mouth: 'frown' }],
  TheFactIs: ['shut', { raised: 3 }],
  UhButHeresTheDeal: ['side', { brows: [-2, -1, 0], mouth: 'sigh', sweat: true }],
  Welp: ['sad', { lids: [0.35, 0.45], mouth: 'sigh' }],
  WhyOhWhy: 'cry',
  Worried: ['sad', { lids: undefined, mouth: 'wave' }],
  Wtf: ['shock', { mouth: 'teeth' }],
  Wtf2: 'fear',
  YeahYouKnowWhatsUp: ['smile', { look: 3, lids: [0.2, 0.24], raised: 3, blush: false }],
  YeahYouKnowWhatsUpCenter: ['smile', { lids: [0.2, 0.24], raised: 3, blush: false }],
  YupEverythingsFine: 'strain',
};
