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

export const head: Head = (mood, talks) => {
  const c = new Canvas(size, size);
  const bulge = mood.eyes === 'wide' ? 1 : 0;
  // Eyes at the sides, and between them a long snout that narrows to the nostrils.
  c.part(
    jade,
    [
      ellipse(33, 29, 19, 11),
      blob('13,28 53,28 51,39 46,49 39,55 27,55 20,49 15,39'),
      ellipse(15, 25 - bulge, 10, 11.6),
      ellipse(51, 25 - bulge, 10, 11.6),
    ],
    { depth: 4, drop: 3 },
  );
  c.part(mint, ellipse(33, 51.6, 9, 2.8), { line: false });
  c.rows(28, 39, ['gg......gg']);
  c.rows(24, 33, ['.M..', 'MM..', '...M']);
  c.rows(38, 33, ['..M.', '..MM', 'M...']);
  const brows = { colour: 'pine', thick: 1.1, inner: 1, rise: 2 } as const;
  const eyes = { rx: 6.6, ry: 7, pupil: 0.5, cross: 0.6, ball: 'white', iris: 'ice' } as const;
  face(
    c,
    { y: 26, gap: 22, ...eyes, skin: 'jade', brows, mouth: { y: 45, half: 10 }, blushIn: 6, sweat: [59, 9] },
    mood,
    talks,
  );
  c.rows(28, 13, lamp, { line: 'pine', glows: true });
  return c.outline('bone');
};

export const faces: Readonly<Record<string, Expression>> = {
  Cutscene1: 'neutral',
  Cutscene2: ['side', { brows: [-2, 0, 1] }],
  Cutscene3: ['neutral', { mouth: 'frown', lids: [0.2, 0.2] }],
  DontGetAllDreamyEyedOnMeNow: ['blush', { eyes: 'smiling', raised: 3 }],
  Fr: ['neutral', { brows: [3, 0, -1], lids: [0.24, 0.2] }],
  Garbo: ['sad', { look: 3 }],
  GarboCenter: ['sad', { lids: [0.2, 0.5] }],
  HaveSomeCompassion: ['sad', { lids: undefined, mouth: 'open' }],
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
  ThatSucks: ['sad', { left: 'shut', mouth: 'teeth' }],
  TheFactIs: ['shut', { mouth: 'open', raised: 3 }],
  UhButHeresTheDeal: ['side', { mouth: 'open', sweat: true }],
  Welp: ['tired', { mouth: 'smirk' }],
  WhyOhWhy: 'cry',
  Worried: ['sad', { lids: undefined, mouth: 'wave' }],
  Wtf: ['shock', { mouth: 'teeth' }],
  Wtf2: 'fear',
  YeahYouKnowWhatsUp: ['sly', { look: 3 }],
  YeahYouKnowWhatsUpCenter: ['sly', { raised: 1 }],
  YupEverythingsFine: 'strain',
};
