import { Canvas, ellipse } from '#art/kit';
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
  c.part(
    jade,
    [
      ellipse(33, 41, 21, 11.5),
      ellipse(33, 32, 18, 13),
      ellipse(21.5, 24 - bulge, 10.6, 11.6),
      ellipse(44.5, 24 - bulge, 10.6, 11.6),
    ],
    { depth: 4, drop: 3 },
  );
  c.part(mint, ellipse(33, 47.5, 14, 4.6), { line: false });
  c.rows(29, 37, ['g......g']);
  c.rows(14, 37, ['.MM.', 'MMMM', '.MM.', '......M']);
  c.rows(47, 38, ['.MM.', 'MMMM', '.MM.']);
  const brows = { colour: 'pine', thick: 1.1, inner: 2.5 } as const;
  const eyes = { rx: 7, ry: 7, pupil: 0.5, cross: 0.6, ball: 'white', iris: 'ice' } as const;
  face(
    c,
    { y: 26, gap: 8, ...eyes, skin: 'jade', brows, mouth: { y: 43, half: 9 }, blushIn: -1, sweat: [57, 12] },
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
