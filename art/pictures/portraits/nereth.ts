import { blob, Canvas, ellipse, lathe, pair, polygon } from '#art/kit';
import { stuff } from '../materials';
import { face } from './face';
import { droop, type Head, size } from './heads';
import type { Expression } from './moods';

const { aqua: hair, bone: fur, copper, coral, coral: red, violet, white } = stuff;

/** Snow lynx: one ear notched, the mane tied high and blowing. */
export const portrait =
  (flushed: boolean): Head =>
  (mood, talks) => {
    const c = new Canvas(size, size);
    const skin = flushed ? red : fur;
    const sunk = Math.max(-2, droop[mood.air] * 0.6);
    c.part(hair, blob('31,20 33,10 42,4 53,5 61,13 63,26 60,42 57,30 53,36 51,24 44,17'), { depth: 3 });
    const ear = `16,32 ${12 - sunk},${10 + sunk} 30,20`;
    c.part(
      skin,
      [
        pair(33, polygon(ear)),
        ellipse(33, 34, 16.6, 14.6),
        pair(33, polygon('18,32 7.6,43 14,43.6 11.6,50 19,48.6 27,51')),
      ],
      { depth: 3, drop: 2 },
    );
    c.part(['salmon', 'blush', 'blush'], pair(33, polygon(`17,26 ${14.4 - sunk},${15 + sunk} 24,21`)), {
      depth: 0,
      rim: 0,
      line: false,
    });
    // The notch: an argument that she won.
    c.fill(polygon(`${50 + sunk},${13 + sunk} ${57 + sunk},${13 + sunk} ${52 + sunk * 0.5},${20 + sunk * 0.5}`), 0);
    c.part(white, [ellipse(28.6, 43.6, 5.6, 4.4), ellipse(37.4, 43.6, 5.6, 4.4)], {
      depth: 1,
      line: false,
    });
    c.rows(30, 38, ['.mmmm.', 'mmummm', '.mmmm.', '..oo..']);
    c.rows(24, 42, ['o..', '...', '..o']);
    c.rows(40, 42, ['..o', '...', 'o..']);
    const brows = { colour: 'iron', thick: 1, rise: 1.6 } as const;
    face(c, { y: 33, gap: 9, mouth: { y: 45 }, skin: skin[1], iris: 'aqua', brows, sweat: [54, 30] }, mood, talks);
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
    c.rows(32, 58, ['qQ', 'qq']);
  } else {
    c.part(fur, pair(33, ellipse(14.6, 62, 6, 7)), { depth: 3 });
    c.part(coral, lathe(33, '51,8 54,13 60,15 66,15'), {
      depth: 4,
      drop: 1,
    });
    c.rows(27, 51, ['C..........C', 'CC........CC', '.CCC....CCC.', '...CCCCCC...']);
  }
  return c.outline('bone');
};

export const faces: Readonly<Record<string, Expression>> = {
  AngryTomato: ['angry', { vein: true }],
  BeingAwesomeForTenMinutesStraight: ['smile', { brows: [2, -2, -3], mouth: 'grin', blush: false }],
  Cutscene1: 'neutral',
  Dafuq: ['doubt', { eyes: 'wide', lids: undefined, mouth: 'wave' }],
  Grr: 'angry',
  GrrSide: ['angry', { look: 2 }],
  HappyTomato: 'laugh',
  ImOntoYouPunk: ['angry', { lids: [0.44, 0.4], mouth: 'line' }],
  Laughcrazy: ['evil', { mouth: 'open', air: 'glad' }],
  Pensive: ['tired', { lids: [0.36, 0.36] }],
  Squidgames: 'evil',
  Sus: 'doubt',
  Sweating: ['sweat', { mouth: 'wave' }],
  TheHell: ['shock', { sweat: false, brows: [4, 0, -2], mouth: 'open' }],
  Uwu: ['laugh', { mouth: 'smile' }],
  Whatevs: ['tired', { look: 2, mouth: 'smirk' }],
  Wtfbro: 'shock',
  YouKilledHim: ['angry', { tear: true }],
  YouKilledHimPensive: ['cry', { mouth: 'frown' }],
  YouKilledHimSide: ['angry', { look: 2, mouth: 'frown', tear: true }],
  YouKilledHimSmile: ['sad', { mouth: 'smirk', tear: true }],
  YouKilledHimStare: ['neutral', { brows: [4, 1, -1], lids: [0.3, 0.14] }],
};
