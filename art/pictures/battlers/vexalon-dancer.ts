import { blob, box, Canvas, ellipse, lathe, type Points, pair, points, polygon, rope } from '#art/kit';
import { stuff } from '../materials';
import { frames, once, type Pictures } from './stage';

const { bone, dark, gold, ice, petrol, plum, rose, white } = stuff;

// ---- The second form: porcelain, a ruff, antenna rods for hair, legs without end.

const limb = (c: Canvas, path: Points, [sleeve, skin] = [petrol, white] as const) => {
  const last = points(path).at(-1)! as [number, number];
  c.part(sleeve, rope(path));
  return c.part(skin, ellipse(last[0], last[1], 4, 3.8), { depth: 1, line: 'fog' });
};
/** Shoulder at the right end, halfway down; the seventh and tenth lie in front of the body. */
const armPoses = [
  '44,45,3.6 32,52,3 26,62,2.8',
  '44,45,3.6 30,44,3 16,42,2.8',
  '44,45,3.6 32,34,3 26,20,2.8',
  '44,45,3.6 30,54,3 18,46,2.8',
  '44,45,3.6 30,38,3 34,20,2.8',
  '44,45,3.6 34,56,3 48,60,2.8',
  '44,45,3.6 36,30,3 44,12,2.8',
  '44,45,3.6 28,48,3 20,32,2.8',
  '44,45,3.6 30,56,3 14,62,2.8',
  '44,45,3.6 32,50,3 46,48,2.8',
];
/** Hip at the upper left; how high the foot hangs below it is what lifts the whole dancer. */
const legPoses = [
  '8,3,4 11,20,3 9,39,2.4',
  '8,3,4 30,2,3 22,10,2.4',
  '8,3,4 9,32,3 8,62,2.2',
  '8,3,4 24,14,3 16,30,2.4',
  '8,3,4 24,22,3 34,44,2.4',
  '8,3,4 30,26,3 52,52,2.4',
];
const leg = (frame: number) => {
  const c = new Canvas(62, 68);
  const [px, py] = points(legPoses[frame]!).at(-1)! as [number, number];
  c.part(dark, rope(legPoses[frame]!));
  c.part(rose, rope(`${px},${py},2.6 ${px + 5},${py + 1.6},2`), { depth: 1 });
  return c.outline('bone');
};

const chestOpen = (frame: number) => {
  const c = new Canvas(44, 42);
  c.part(petrol, lathe(22, '2,7 7,11 18,8 26,9 38,12'), { depth: 4, drop: 2 });
  c.part(white, ellipse(22, 4, 11, 3.6), { line: 'fog' });
  c.rows(21, 12, ['yy', '..', '..', 'yy', '..', '..', 'yy']);
  const gap = frame * 1.6;
  if (frame) c.part(plum, box(22 - gap, 11, gap * 2, 14), { depth: 1, line: 'fog' });
  if (frame > 2) c.rows(19, 15, ['.R.R.', 'RRRRR', 'RRRRR', '.RRR.', '..R..']);
  return c.outline('bone');
};
const chestPlate = (open: boolean) => {
  const c = new Canvas(24, 24).part(gold, lathe(12, '3,7 8,10 18,8 21,5'), { depth: 3 });
  return (
    open
      ? c
          .part(plum, ellipse(12, 12, 6), { line: 'rust' })
          .rows(8, 9, ['.RR.RR.', 'RRRRRRR', 'RRRRRRR', '.RRRRR.', '..RRR..', '...R...'])
      : c.rows(9, 10, ['.yy.y.', 'kyyyyy', '.yyyy.', '..yy..'])
  ).outline('bone');
};

/** Small signs on porcelain: eyes and a painted mouth, one pair for each mood of the show. */
const [eyes, lips] = [
  {
    open: ['ooo....ooo', 'oqo....oqo', 'ooo....ooo'],
    glad: ['.o......o.', 'o.o....o.o', '..........'],
    shut: ['..........', 'ooo....ooo', '..........'],
    wide: ['owo....owo', 'wow....wow', 'owo....owo'],
    wink: ['ooo.......', 'oqo....ooo', 'ooo.......'],
    sly: ['ooo....ooo', 'oqq....oqq', '..........'],
    sad: ['..o....o..', 'ooo....ooo', 'oqo....oqo'],
    mad: ['o........o', 'ooo....ooo', '.qo....oq.'],
    dead: ['o.o....o.o', '.o......o.', 'o.o....o.o'],
  },
  {
    smile: ['o....o', '.oooo.'],
    laugh: ['oooooo', '.oVVo.', '..oo..'],
    pout: ['..oo..', '..VV..'],
    line: ['oooooo'],
    o: ['.ooo..', '.oVo..', '.ooo..'],
    frown: ['.oooo.', 'o....o'],
    teeth: ['oooooo', 'wowowo', 'oooooo'],
    smirk: ['....oo', '.ooo..'],
  },
];
type Look = readonly [keyof typeof eyes, keyof typeof lips];
const exFaces: readonly Look[] = [
  ['open', 'smile'],
  ['glad', 'laugh'],
  ['wink', 'smile'],
  ['shut', 'pout'],
  ['sly', 'smirk'],
  ['open', 'laugh'],
  ['wide', 'o'],
  ['shut', 'smile'],
  ['glad', 'smile'],
  ['open', 'line'],
  ['sad', 'frown'],
  ['shut', 'line'],
  ['mad', 'line'],
  ['wide', 'line'],
  ['open', 'o'],
  ['sly', 'laugh'],
  ['mad', 'teeth'],
  ['sad', 'line'],
  ['sad', 'smile'],
  ['wide', 'frown'],
  ['dead', 'line'],
  ['glad', 'teeth'],
  ['mad', 'smirk'],
  ['mad', 'laugh'],
  ['shut', 'frown'],
  ['sad', 'o'],
  ['open', 'frown'],
  ['dead', 'teeth'],
  ['shut', 'smile'],
];
const porcelain = ([eye, mouth]: Look, armoured = false) => {
  const c = new Canvas(40, 38);
  for (const [rx, ry] of [
    [5, 9],
    [12, 4],
    [20, 2],
    [28, 4],
    [35, 9],
  ] as const)
    c.fill(rope(`20,18,.8 ${rx},${ry},.8`), 'fog').part(gold, ellipse(rx, ry, 1.9), { depth: 1 });
  c.part(white, ellipse(20, 24, 9.6, 10.8), { depth: 3, line: 'fog' });
  if (armoured)
    c.part(bone, [lathe(20, '12,5 15,9 20,10.4'), box(9, 20, 3, 9), box(28, 20, 3, 9)], { depth: 2, line: 'iron' });
  c.rows(15, 21, eyes[eye]);
  c.rows(17, 28, lips[mouth]);
  return c.outline('bone');
};

// ---- Armoured: bone plates, wings of stained glass.

const neoBody = (frame: number) => {
  const c = new Canvas(64, 64)
    .part(dark, lathe(32, '20,8 30,14 42,9 56,12'), { depth: 3 })
    .part(bone, lathe(32, '22,9 30,16 40,11 46,6'), { depth: 5, drop: 2, rim: 2 });
  c.part(bone, pair(32, ellipse(14, 30, 8, 6.6), polygon('8,26 2,14 14,24')), { depth: 3 });
  c.part(gold, lathe(32, '50,10 56,13 61,11'), { depth: 3 });
  if (frame) c.part(plum, box(32 - frame * 1.3, 28, frame * 2.6, 12), { depth: 1, line: 'iron' });
  return (
    frame > 3
      ? c.rows(29, 31, ['.R.R.', 'RRRRR', 'RRRRR', '.RRR.', '..R..'])
      : c.part(gold, ellipse(32, 33, frame ? 0.1 : 3), { depth: 1 })
  ).outline('bone');
};
const neoWing = () => {
  const c = new Canvas(86, 96).part(ice, blob('2,40 14,16 44,3 80,6 74,28 84,48 64,58 66,82 38,90 20,66'), {
    depth: 3,
  });
  const panes = ['aqua', 'orchid', 'honey', 'rose', 'mint'] as const;
  for (const [index, pane] of panes.entries()) {
    c.weave('ice', pane, (px, y) => Math.floor((Math.atan2(y - 42, px) + 1.4) / 0.58) === index);
  }
  for (const end of ['44,3', '80,7', '82,47', '65,81', '38,89']) c.fill(rope(`2,42,.9 ${end},.9`), 'slate');
  c.outline('bone');
  return c.each(value => ((value & 0xffffff) | 0xb0000000) >>> 0);
};

export const dancer: Pictures = {
  ibcVexalonExArm: frames(10, frame => limb(new Canvas(58, 70), armPoses[frame]!).outline('bone')),
  ibcVexalonExLeg: frames(6, leg),
  ibcVexalonExBody: frames(5, chestOpen, 4),
  ibcVexalonExBodyHeart: frames(2, frame => chestPlate(frame === 1)),
  ibcVexalonExFace: frames(exFaces.length, frame => porcelain(exFaces[frame]!)),
  ibcVexalonExStarburst: once(() =>
    new Canvas(20, 20).part(
      ['rose', 'honey', 'white'],
      polygon('10,0 12.6,7.4 20,7.6 14,12 16.4,19.4 10,15 3.6,19.4 6,12 0,7.6 7.4,7.4'),
      { depth: 1 },
    ),
  ),
  ibcVexalonNeoArm1: once(() =>
    new Canvas(62, 22)
      .part(dark, rope('58,13,5 40,13,5'), { depth: 2 })
      .part(bone, [rope('40,12,8 18,13,8'), box(2, 7, 16, 11)], { depth: 3 })
      .part(ice, box(1, 10, 6, 5), { depth: 1 })
      .rows(24, 9, ['yyyyyy', 'aaaaaa'])
      .outline('bone'),
  ),
  ibcVexalonNeoArm2: once(() =>
    new Canvas(62, 56)
      .part(dark, rope('6,8,5 20,18,4.4 24,34,4'), { depth: 2 })
      .part(bone, [ellipse(22, 28, 6, 8), ellipse(24, 42, 5.6, 5)], { depth: 2 })
      .outline('bone'),
  ),
  ibcVexalonNeoBody: frames(6, neoBody, 4),
  ibcVexalonNeoHead: frames(13, frame =>
    porcelain(exFaces[[0, 12, 4, 9, 1, 6, 16, 10, 11, 22, 19, 20, 28][frame]!]!, true),
  ),
  ibcVexalonNeoHeart: frames(2, frame =>
    new Canvas(10, 10).rows(
      1,
      1,
      frame
        ? ['.RR.RR..', 'RuRRRRR.', 'RRRRRRR.', 'RRRRRRR.', '.RRRRR..', '..RRR...', '...R....']
        : ['.yy.yy..', 'ykyyyya.', 'yyyyyya.', 'yyyyyaa.', '.yyyaa..', '..yaa...', '...a....'],
    ),
  ),
  ibcVexalonNeoLegs: once(() =>
    new Canvas(56, 66)
      .part(dark, pair(28, rope('34,2,6 38,28,4.6 38,56,4')), { depth: 3 })
      .part(bone, pair(28, rope('37.6,30,6 38,46,5.4 38,58,5.6'), ellipse(40, 61, 8, 4)), { depth: 3 })
      .outline('bone'),
  ),
  ibcVexalonNeoWings: once(neoWing),
};
