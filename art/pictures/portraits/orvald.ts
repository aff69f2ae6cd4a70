import { blob, Canvas, ellipse, pair, polygon, rope } from '#art/kit';
import { stuff } from '../materials';
import { face } from './face';
import { droop, type Head, size } from './heads';
import type { Expression } from './moods';

const { copper, fur, petrol, sand, bone } = stuff;
const yoke = '45,27,3.6 55,27,4.2 60.6,19,3.8 57.6,10,2.8 49,6.4,1.6';
const yokeLeft = '21,27,3.6 11,27,4.2 5.4,19,3.8 8.4,10,2.8 17,6.4,1.6';

/** Broad and slow; horns like a yoke, on which the crown lies. */
export const head: Head = (mood, talks) => {
  const c = new Canvas(size, size);
  const sunk = droop[mood.air] * 0.3;
  c.part(petrol, blob('12,58 10,44 13,30 22,19 33,16 44,19 53,30 56,44 54,58 44,62 33,60 22,62'), { depth: 5 });
  for (const [x, top] of [
    [14, 38],
    [18, 50],
    [47, 50],
    [52, 38],
  ] as const)
    c.fill(rope(`${x},${top},.6 ${x - 1},${top + 8},.7 ${x + 1},${top + 15},.5`), x < 33 ? 'teal' : 'abyss');
  for (const path of [yokeLeft, yoke])
    c.part(sand, rope(path), { line: 'bark', detail: part => part.rings(path, 5, 'clay') });
  // Whoever struck him struck the crown off as well.
  const crowned = !(mood.air === 'low' && mood.mouth === 'open');
  if (crowned) c.part(copper, polygon('19,2 25,7 33,1 41,7 47,2 45,13 21,13'), { depth: 3 });
  c.part(fur, [ellipse(33, 35, 16.4, 14), ellipse(33, 42, 14, 10)], { depth: 4, drop: 3, line: 'abyss' });
  c.part(
    petrol,
    blob(
      `16,${34 + sunk} 17,24 24,18 33,16.4 42,18 49,24 50,${34 + sunk} 46,27 40,24.4 36,27.6 33,24 29,27.6 25,24.4 20,27`,
    ),
    { depth: 3, drop: 1 },
  );
  c.part(bone, pair(33, ellipse(29, 46, 6.6, 5.6)), { drop: 2, line: 'fog' });
  c.rows(29, 39, ['.oooooo.', 'ooFFoooo', 'oooooooo', '.oooooo.', '...oo...']);
  const brows = { colour: 'iron', thick: 1.3, rise: 1.4 } as const;
  face(
    c,
    { y: 33.6, gap: 11, rx: 3.6, ry: 3.8, mouth: { y: 48.4 }, skin: 'mist', iris: 'amber', brows, sweat: [52, 34] },
    mood,
    talks,
  );
  return c.outline('bone');
};

export const faces: Readonly<Record<string, Expression>> = {
  Blank: 'blank',
  Bound: ['angry', { eyes: 'shut', sweat: true }],
  Bouttacry: ['sad', { mouth: 'wave' }],
  Break1: ['cry', { mouth: 'teeth' }],
  Break2: ['cry', { mouth: 'open', crack: true }],
  Contemplative: ['shut', { brows: [-1, -1, 0], air: 'low' }],
  Cry1: ['sad', { tear: true }],
  Cry2: 'cry',
  Cutscene1: 'neutral',
  Funni: ['laugh', { blush: false }],
  Hmph: ['neutral', { brows: [3, 0, -1], mouth: 'frown' }],
  HmphClosed: ['shut', { brows: [3, 0, -1], mouth: 'frown' }],
  Hopeful: ['smile', { brows: [-3, -2, 0], blush: false }],
  HopefulSide: ['smile', { brows: [-3, -2, 0], blush: false, look: 2 }],
  ItsHim: ['shock', { sweat: false, tear: true }],
  Loverboy: 'star',
  Mad: 'angry',
  MadClosed: ['angry', { eyes: 'shut' }],
  Pensive: ['tired', { lids: [0.36, 0.4] }],
  PensiveSmile: ['tired', { lids: [0.36, 0.4], mouth: 'smile' }],
  Side: 'side',
  Smacked: ['cry', { tear: false, mouth: 'open', sweat: true }],
  Wat: ['doubt', { mouth: 'o' }],
  WhatHaveYouDone: ['fear', { sweat: false }],
  WhatYouDoin: ['think', { mouth: 'frown' }],
};
