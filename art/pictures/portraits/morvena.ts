/*
 * Paints the portrait of a horned bear for a given mood and for speech, and maps the names of her
 * expressions to moods. The painter works from back to front on one canvas: ears, skull with
 * cheeks, pale fur, horns, muzzle and nose, then the shared face for the features. Later parts
 * cover earlier ones, so the order of the calls decides what overlaps what.
 */
import { Canvas, ellipse, pair, polygon, type Ramp, rope } from '#art/kit';
import { stuff } from '../materials';
import { face } from './face';
import { droop, type Head, size } from './heads';
import type { Expression } from './moods';

const { fur, sand, bone } = stuff;
const inner: Ramp = ['iron', 'fog', 'fog'];
const horn = '51,33,2.8 53,25,3.8 45.6,17.6,4.2 33,16,3.7 23,13.8,2.5 18.4,9.2,1.1';
/**
 * Each point is that of horn with x turned into 66 - x, so a change to one is due in the other: 51
 * becomes 15, and 45.6 becomes 20.4.
 */
const hornLeft = '15,33,2.8 13,25,3.8 20.4,17.6,4.2 33,16,3.7 43,13.8,2.5 47.6,9.2,1.1';

/** Round bear ears, ridged horns that cross like a crown, a cream muzzle: a pink one would be a pig's. */
export const head: Head = (mood, talks) => {
  const c = new Canvas(size, size);
  const sunk = droop[mood.air] * 0.7;
  // The ears spread only when they sink. A droop of 5 makes sunk 3.5 and out 1.05, which puts the
  // ear at 11.55,22.8; a negative droop lifts them straight up.
  const out = Math.max(0, sunk) * 0.3;
  c.part(fur, pair(33, ellipse(12.6 - out, 20 + sunk * 0.8, 6.6, 6.8)));
  c.part(inner, pair(33, ellipse(12.2 - out, 20.8 + sunk * 0.8, 3.4, 3.8)), { depth: 0, rim: 0, line: false });
  const cheek = polygon('17,38 11.6,44.6 16,44.8 14.4,48.8 24,49');
  c.part(fur, [ellipse(33, 35, 18, 15.5), ellipse(33, 41.4, 17.4, 10.4), pair(33, cheek)], {
    depth: 4,
    drop: 3,
    line: 'iron',
  });
  // The fur is paler down her nose and over the cheeks, where it has been stroked most.
  const soft: Ramp = ['mist', 'bone', 'bone'];
  c.part(soft, [polygon('30.6,20 35.4,20 35,31 39,41 27,41 31,31'), pair(33, ellipse(19, 42.8, 4.4, 2.4))], {
    depth: 1,
    rim: 0,
    line: false,
  });
  c.fill(pair(33, rope('15,46,.6 19,47.6,.6'), rope('20,50,.6 24,49.6,.6')), 'fog');
  // Both horns pass through 33,16, so the one drawn second lies on top where they cross.
  for (const path of [horn, hornLeft])
    c.part(sand, rope(path), { line: 'bark', detail: part => part.rings(path, 5, 'clay') });
  c.part(bone, ellipse(33, 45, 8.6, 6), { drop: 2, line: false });
  c.rows(29, 40, ['.oooooo.', 'ooFFoooo', 'oooooooo', '.oooooo.', '...oo...']);
  const brows = { color: 'iron', thick: 0.8 } as const;
  face(c, { y: 34, gap: 10, mouth: { y: 47 }, skin: 'mist', iris: 'leaf', brows, sweat: [57, 28] }, mood, talks);
  return c.outline('bone');
};

/**
 * An entry is a mood's name, or a name with the fields that are to differ from it.
 */
export const faces: Readonly<Record<string, Expression>> = {
  Blank: 'blank',
  Blush: 'blush',
  Compassion: ['neutral', { brows: [-3, -2, 0], lids: [0.1, 0.24] }],
  Compassionfrown: ['sad', { lids: [0.06, 0.3] }],
  Compassionsmile: ['smile', { brows: [-3, -2, 0], blush: false }],
  Concern: ['sad', { mouth: 'line', look: -1 }],
  Cry: 'cry',
  Crylaugh: ['laugh', { tear: true, brows: [-4, -2, 1], blush: false }],
  Cutscene1: 'neutral',
  Cutscene2: ['smile', { blush: false }],
  Dreamworks: ['sly', { brows: [0, -1, -1], lids: [0.22, 0.34] }],
  Everythingisfine: 'strain',
  Lowconcern: ['neutral', { brows: [-2, -1, 1] }],
  Mad: 'angry',
  Sad: 'sad',
  Shock: 'shock',
  Sincere: ['neutral', { brows: [-1, -1, 0], mouth: 'smile' }],
  Smallxd: ['laugh', { mouth: 'smile' }],
  Straightup: ['neutral', { brows: [1, 0, 0] }],
  Sus: 'doubt',
  Tired: 'tired',
  Wtf: ['shock', { sweat: false, mouth: 'frown' }],
  Wtf2: ['fear', { look: 2 }],
  Xd: 'laugh',
};
