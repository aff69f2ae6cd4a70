import { box, Canvas, ellipse, lathe, pixel, points, rope } from '#art/kit';
import { stuff } from '../materials';
import { type Expression, moodOf } from '../portraits/moods';
import { head } from '../portraits/tessop';
import { wrapped } from './bound';
import { frames, once, type Pictures, pressed } from './stage';

const { amber, jade, mint } = stuff;
const [width, height, axis] = [92, 88, 46];
/** The figure itself; what stands above it is the head lamp. */
const tall = 80;

const spots = [
  [70, 69, 1.8],
  [78, 66, 1.4],
  [83, 58, 1.8],
  [84, 49, 1.4],
  [77, 42.6, 1.4],
] as const;
const tail = '56,68,6 70,71,5.6 82,64,5 86,52,4.4 79,43,3.8 70,46,3.2 70,54,2.6 76,54,2';
/** What a scientist needs at hand: a flask that has not stopped bubbling, pencils and a spanner. */
const tools = [
  '..Q..M.............',
  '.wwwww....k...w...w',
  '..QQQ....kkk..ww.ww',
  '..QQQ....CCC..wwwww',
  '..QQQ....CcC...www.',
  '.QQMQQ...CcC....w..',
  'QLLLMLQ..CcC...wwf.',
  'QLMLLLQ..CcC...wwf.',
  'QLLLLLQ..CcC...wwf.',
  'QLLLLLQ..CcC...wwf.',
];

/** Where the hands are: down, at the mouth, one thumb up, the other, both flung out. */
const hands = [
  ['33,45,3.6 26,54,3.2 29,62,3.4', '59,45,3.6 66,54,3.2 63,62,3.4'],
  ['33,45,3.6 28,53,3.2 37,48,3.4', '59,45,3.6 64,53,3.2 55,48,3.4'],
  ['33,45,3.6 23,50,3.2 21,40,3.6', '59,45,3.6 66,54,3.2 63,62,3.4'],
  ['33,45,3.6 26,54,3.2 29,62,3.4', '59,45,3.6 69,50,3.2 71,40,3.6'],
  ['33,45,3.6 21,42,3.2 13,34,3.4', '59,45,3.6 71,42,3.2 79,34,3.4'],
] as const;

/** The round ends of fingers and toes, with which she walks on ceilings. */
const pads = (c: Canvas, ends: readonly (readonly [x: number, y: number])[]) => {
  for (const [x, y] of ends) c.part(mint, ellipse(x, y, 2.8, 2.6), { depth: 1, line: 'pine' });
  return c;
};

const feet = (c: Canvas) => {
  c.part(jade, rope(tail), { depth: 3 });
  for (const [x, y, r] of spots) c.fill(ellipse(x, y, r, r * 0.8), 'amber');
  c.part(jade, lathe(axis, '58,14 68,17 75,15'), { depth: 5 });
  c.part(jade, [ellipse(36, 75.4, 8, 3), ellipse(56, 75.4, 8, 3)]);
  return pads(
    c,
    [28.4, 35, 41.6, 50.4, 57, 63.6].map(x => [x, 76.6] as const),
  );
};
const torso = (c: Canvas, pose = 0) => {
  c.part(jade, lathe(axis, '36,9 44,12 54,15 64,16'), { depth: 4 });
  c.part(amber, lathe(axis, '42,8 50,11 60,14 71,15'), {
    depth: 4,
    drop: 1,
  });
  c.rows(axis - 9, 45, tools, { glows: true, line: 'rust' });
  c.part(amber, box(axis - 11, 55, 22, 9), { depth: 1 });
  for (const [side, hand] of hands[pose].entries()) {
    c.part(jade, rope(hand), { line: 'moss' });
    const [x, y] = points(hand).at(-1)! as [number, number];
    const way = y < 45 ? -1 : 1;
    if (pose !== side + 2)
      pads(
        c,
        [-4.4, 0, 4.4].map(out => [x + out, y + way * (out ? 3 : 5)] as const),
      );
  }
  if (pose === 2) thumb(c, 21);
  if (pose === 3) thumb(c, 71);
  return c;
};
/** A broad thumb at the near edge of a fist whose fingers lie across. */
const thumb = (c: Canvas, x: number) => {
  const inwards = x < axis ? 1 : -1;
  c.part(jade, box(x - 5, 37, 10, 10), { depth: 2, line: 'pine' });
  c.part(jade, rope(`${x + inwards * 2.4},38,2.4 ${x + inwards * 3},35,3 ${x + inwards * 2},32.4,2.7`), {
    depth: 1,
    line: 'pine',
  });
  for (const y of [40, 43]) c.fill(box(x - (inwards > 0 ? 5 : 2), y, 7, 1), 'pine');
};
const standing = (c: Canvas) => new Canvas(width, height).put(c.outline('bone'), 0, height - tall);
const canvas = () => new Canvas(width, tall);
const body = (pose: number) => standing(torso(feet(canvas()), pose));

/** Her face on a canvas as tall as the whole figure, so that both stand on one point. */
const crowned = (expression: Expression, talks = false) =>
  new Canvas(width, height).put(head(moodOf(expression), talks), axis - 32, height - 94);

/** Face by frame, as the scripts count them; the last ones belong to the dark route and to the vines. */
const faces: readonly Expression[] = [
  'neutral',
  'sweat',
  'smile',
  'side',
  'think',
  'doubt',
  ['neutral', { mouth: 'wave' }],
  'blush',
  'shock',
  // The last round of the talent show runs on her own current.
  ['fear', { mouth: 'o' }],
  'laugh',
  ['shock', { mouth: 'teeth' }],
  'strain',
  ['smile', { left: 'smiling' }],
  'smile',
  ['neutral', { brows: [3, 0, -1], lids: [0.24, 0.2] }],
  ['sad', { look: 2 }],
  'sad',
  'fear',
  ['neutral', { brows: [2, 0, -1], mouth: 'frown' }],
  ['angry', { mouth: 'line' }],
  'angry',
  ['tired', { look: 2 }],
  'sly',
  ['sad', { tear: true }],
  'cry',
  ['shock', { sweat: false, mouth: 'frown' }],
  'star',
  ['cry', { tear: false, mouth: 'teeth' }],
  // She misses Nereth, and has to stand beside a show.
  ['tired', { mouth: 'frown' }],
  ['shut', { air: 'low', brows: [-3, -1, 2], mouth: 'frown' }],
  ['neutral', { mouth: 'open' }],
  ['side', { mouth: 'open' }],
  ['think', { mouth: 'o' }],
  'tired',
  ['shock', { mouth: 'open' }],
  ['sweat', { mouth: 'open' }],
  ['sad', { lids: undefined, mouth: 'open' }],
  ['angry', { look: 2 }],
  ['angry', { mouth: 'frown', tear: true }],
  ['shut', { brows: [3, 0, -1] }],
  ['sly', { mouth: 'grin' }],
  ['evil', { eyes: 'open', lids: [0.3, 0.1] }],
  ['tired', { sweat: true }],
  ['tired', { mouth: 'wave' }],
  ['broken', { mouth: 'frown' }],
  ['neutral', { lids: [0.36, 0.3] }],
  ['angry', { eyes: 'shut' }],
  ['sad', { mouth: 'smile' }],
  ['smile', { tear: true, blush: false }],
  ['shut', { tear: true }],
  ['fear', { tear: true }],
  ['tired', { mouth: 'smile' }],
  ['cry', { tear: false, mouth: 'open' }],
  ['strain', { tear: true }],
  ['shock', { mouth: 'wave', tear: true, sweat: false }],
  'blank',
];

/** The field she built takes her back: drop by drop. */
const melting = (frame: number) => {
  const c = body(0).put(crowned(frame ? 'shut' : 'cry'));
  const sunk = pressed(c, 6 + frame * 14, 12);
  const drips = sunk.copy();
  for (let x = 0; x < width; x++) {
    const fall = Math.max(0, Math.round((4 + 5 * frame) * Math.sin(x * 0.7)));
    for (let y = 0; y < height; y++) {
      const value = sunk.get(x, y - 1);
      if (value && !sunk.get(x, y))
        for (let drop = 0; drop < fall; drop++)
          drips.set(x, y + drop, drop < fall - 1 ? (drop ? 'jade' : 'moss') : 'mint');
    }
  }
  return drips.mirrored();
};

export const tessopBattle: Pictures = {
  ibcTessopBody: frames(5, body, 6),
  // Where she fights for herself, her tail is at the left, since what she says is at the right.
  ibcTessopFeet: once(() => feet(canvas()).mirrored().outline('bone')),
  ibcTessopTorso: once(() => torso(canvas()).outline('bone')),
  ibcTessopHead: frames(faces.length, frame => crowned(faces[frame]), 4),
  ibcTessopGhost: once(() =>
    body(0)
      .put(crowned('neutral'))
      .mirrored()
      .each(value => pixel(value === pixel('bone') ? 'slate' : 'pitch')),
  ),
  ibcTessopMelt: frames(2, melting, 15),
  ...wrapped('Tessop', { head, coat: amber, height: 90, faces: ['shut', 'sad', 'angry', 'fear'] }),
};
