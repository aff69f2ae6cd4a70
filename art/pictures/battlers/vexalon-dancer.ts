import { blob, box, Canvas, ellipse, lathe, type Points, pair, points, polygon, rope } from '#art/kit';
import { stuff } from '../materials';
import { face } from '../portraits/face';
import { type Expression, type Mouth, moodOf } from '../portraits/moods';
import { frames, once, type Pictures } from './stage';
import { type Glove, glove } from './vexalon';

const { bone, gold, ice, lilac: tights, plum, rose, steel, teal, violet, white } = stuff;

// ---- The second form: a porcelain star with a ruff, antenna rods for hair, and legs without end.

const sleeve = teal;

/**
 * Shoulder, elbow, wrist, and how the glove is held; the sixth and the tenth lie in front of the body. No hand is higher
 * than the head: on its longest legs the star touches the upper edge of the screen.
 */
const armPoses: readonly (readonly [joints: Points, glove: Glove])[] = [
  ['47,61,4 35,71,3.4 27,84,2.8', 'hang'],
  ['47,61,4 33,66,3.4 18,56,2.8', 'open'],
  ['47,61,4 33,71,3.4 27,53,2.8', 'open'],
  ['47,61,4 33,70,3.4 17,74,2.8', 'hang'],
  ['47,61,4 23,67,3.4 24,50,2.8', 'point'],
  ['47,61,4 36,76,3.4 50,72,2.8', 'fist'],
  ['47,61,4 27,62,3.4 19,47,2.8', 'open'],
  ['47,61,4 27,68,3.4 39,80,2.8', 'fist'],
  ['47,61,4 29,52,3.4 15,64,2.8', 'hang'],
  ['47,61,4 34,72,3.4 45,60,2.8', 'chin'],
];
const arm = (frame: number) => {
  const [joints, shape] = armPoses[frame];
  const [shoulder, elbow, wrist] = points(joints) as [number[], number[], number[]];
  const c = new Canvas(64, 100);
  // Two straight halves: an arm bends at its elbow, not all along.
  c.part(sleeve, rope([shoulder, elbow]), { depth: 3 });
  c.part(sleeve, rope([elbow, wrist]), { depth: 2 });
  const [dx, dy] = [wrist[0] - elbow[0], wrist[1] - elbow[1]];
  const reach = 5 / Math.hypot(dx, dy);
  const [x, y] = [wrist[0] + dx * reach, wrist[1] + dy * reach];
  c.part(gold, ellipse(wrist[0], wrist[1], 3.8), { depth: 1 });
  return c.put(glove(c, shape), Math.round(x) - 13, Math.round(y) - 13, 'slate').outline('bone');
};

/** Hip, knee, ankle; how high the foot hangs below the hip is what lifts the whole dancer. */
const legPoses = [
  '8,7,4.6 10,23,3.6 9,37,2.6',
  '8,7,4.6 26,6,3.4 24,8,2.6',
  '8,7,4.6 10,34,3.6 8,60,2.6',
  '8,7,4.6 23,15,3.6 5,27,2.6',
  '8,7,4.6 22,24,3.6 30,42,2.6',
  '8,7,4.6 28,28,3.6 48,50,2.6',
];
const leg = (frame: number) => {
  const c = new Canvas(64, 70);
  const [hip, knee, ankle] = points(legPoses[frame]) as [number[], number[], number[]];
  const [x, y] = ankle as [number, number];
  c.part(tights, rope([hip, knee]), { depth: 3 });
  c.part(tights, rope([knee, ankle]), { depth: 2 });
  c.part(rose, [polygon(`${x - 3},${y} ${x + 3},${y - 1} ${x + 9},${y + 5} ${x - 3},${y + 5}`)], { depth: 1 });
  return c.outline('bone');
};

/** A cartwheel of lace, wider than the chin that rests on it. */
const ruff = (c: Canvas, x: number, y: number) => {
  c.part(rose, ellipse(x, y, 21, 5.6), { depth: 1 });
  c.part(white, ellipse(x, y - 1.4, 19, 4.2), { depth: 1, line: 'rose' });
  for (let pleat = -17; pleat <= 17; pleat += 4)
    c.fill(rope(`${x + pleat * 0.6},${y - 4},.6 ${x + pleat},${y + 2},.6`), 'mist');
};

/** Chest and coat tails; behind the lapels a door, and behind the door a heart. */
const torso = (frame: number) => {
  const c = new Canvas(60, 58);
  c.part(sleeve, pair(30, blob('33,34 39,36 46,44 51,54 42,52 36,46')), { depth: 3 });
  c.part(sleeve, lathe(30, '14,9 20,13 28,12 38,8.6 44,10 47,9'), { depth: 5, drop: 2, rim: 2 });
  c.part(white, polygon('22,14 38,14 30,40'), { depth: 2, line: 'petrol' });
  c.part(sleeve, pair(30, polygon('36,14 42,18 33,32')), { depth: 2 });
  const gap = frame * 1.7;
  if (frame) c.part(plum, box(30 - gap, 27, gap * 2, 15), { depth: 1, line: 'fog' });
  ruff(c, 30, 14);
  return c.outline('bone');
};
const plate = (open: boolean) => {
  const c = new Canvas(24, 18);
  if (open) c.part(plum, ellipse(12, 10, 6), { depth: 1, line: 'fog' });
  else
    c.part(gold, polygon('12,3 18.6,9.6 12,16.4 5.4,9.6'), { depth: 2 }).rows(9, 8, [
      '.R.R.',
      'RRRRR',
      '.RRR.',
      '..R..',
    ]);
  return c.outline('bone');
};

const lips: Readonly<Record<Mouth, readonly string[]>> = {
  line: ['..CC.CC..', 'CCCCCCCCC', '..ccccc..'],
  smile: ['CC.......CC', '.CCCCCCCCC.', '..ccccccc..', '....ccc....'],
  open: ['CCCCC.CCCCC', 'CwwwwwwwwwC', 'CWWWWWWWWWC', '.cWWcccWWc.', '..ccccccc..', '....ccc....'],
  grin: ['CCCCCCCCCCCCC', 'CwowwowwowwoC', 'CwowwowwowwoC', '.ccccccccccc.', '...ccccccc...'],
  smirk: ['.........CC', '...CC.CCCCC', 'CCCCCCCCcc.', '..cccccc...'],
  frown: ['...CC.CC...', '.CCCCCCCCC.', 'CCccccccCCC', 'C.........C'],
  wave: ['.CCC...CCC.', 'CCCCCCCCCCC', 'cc..ccc..cc'],
  teeth: ['.CCCCCCCCCCC.', 'CwowwowwowwoC', 'CoooooooooooC', 'CwowwowwowwoC', '.ccccccccccc.'],
  grit: ['...CCCCCCC...', '.CCwowwowwCC.', 'CwwowwowwowwC', 'CCccccccccccC', '.c.........c.'],
  o: ['..CC.CC..', '.CCWWWCC.', '.CWWWWWC.', '.cWWWWWc.', '..ccccc..'],
  sigh: ['..CC.CC..', 'CCCCCCCCC', '.ccWWWcc.', '...ccc...'],
};

const exFaces: readonly Expression[] = [
  'smile',
  'laugh',
  ['smile', { left: 'smiling' }],
  ['shut', { mouth: 'smile' }],
  'sly',
  ['smile', { mouth: 'open' }],
  ['shock', { sweat: false }],
  ['sly', { eyes: 'star', lids: undefined }],
  ['laugh', { mouth: 'smile' }],
  'neutral',
  'sad',
  'shut',
  'angry',
  ['shock', { mouth: 'line', sweat: false }],
  ['tired', { mouth: 'smile' }],
  ['sad', { mouth: 'smile', sweat: true }],
  ['shock', { mouth: 'teeth' }],
  ['sad', { mouth: 'line' }],
  ['sad', { mouth: 'smile' }],
  'fear',
  'blank',
  'strain',
  ['angry', { mouth: 'smirk' }],
  ['neutral', { lids: [0.44, 0.36], brows: [2, 0, 0], mouth: 'frown' }],
  ['shut', { mouth: 'frown' }],
  ['sad', { mouth: 'o' }],
  ['neutral', { mouth: 'frown' }],
  ['fear', { mouth: 'grin', sweat: false }],
  ['cry', { mouth: 'frown' }],
];

/**
 * The rods of one side, from the temple to the crown, as far out and as high as they end: lower than the hair, which
 * touches the picture's edge on the longest legs.
 */
const rods = [
  [25, 23],
  [24, 16],
  [18.6, 10.6],
] as const;

/** A doll's face with painted hair, lids and lips: a star is read from the last row. */
const porcelain = (expression: Expression, armored = false) => {
  // Under the helmet, where the bar of its shield doesn't cover it.
  const low = armored ? 2 : 0;
  const c = new Canvas(64, 42);
  const mood = moodOf(expression);
  const wilt = { calm: 0, glad: -1, low: 6, fierce: -1, startled: -1 }[mood.air];
  for (const side of [-1, 1])
    for (const [out, up] of rods)
      c.fill(rope(`32,28,1 ${32 + side * out},${up + wilt},.9`), 'fog').part(
        gold,
        ellipse(32 + side * out, up + wilt, 2.4),
        { depth: 1 },
      );
  if (armored) {
    c.part(white, lathe(32, '10,5 12,11 17,16 22,17.4 29,16.4 34,12 39,5'), { depth: 3, drop: 2, line: 'fog' });
    c.part(bone, [lathe(32, '8,5 11,13 15,16.6 17,17.4'), box(13, 16, 4, 15), box(47, 16, 4, 15)], {
      depth: 2,
      line: 'iron',
    }).part(gold, polygon('32,3 36,10 32,16 28,10'), { depth: 1 });
  } else {
    // The hair is parted in the middle, and ends in a curl on either cheek.
    c.part(violet, [lathe(32, '5,7 8,13 13,17.4 20,19 28,18'), pair(32, ellipse(48, 28, 3, 3.4))], {
      depth: 3,
      drop: 2,
      rim: 2,
    });
    c.fill(rope('17,14,.7 20,9.6,1 26,7,.7'), 'lilac');
    c.part(white, blob('32,12.4 37,9.6 44,11.4 48,20 47,30 40,37 32,40 24,37 17,30 16,20 20,11.4 27,9.6'), {
      depth: 2,
      rim: 0,
      line: 'plum',
    });
    c.part(gold, ellipse(32, 8.4, 2.6, 2.4), { depth: 1, line: 'plum' });
  }
  face(
    c,
    {
      x: 32,
      y: 23 + low,
      gap: armored ? 5 : 4,
      rx: armored ? 5 : 5.4,
      ry: armored ? 4 : 4.8,
      skin: 'orchid',
      ball: 'white',
      iris: 'aqua',
      brows: { color: 'violet', thick: 0.8, rise: armored ? 1 : 2 },
      mouth: false,
      blushIn: armored ? 0 : 1.6,
      sweat: [52, 22],
    },
    { ...mood, blush: true, lids: mood.lids ?? (mood.eyes === undefined ? [0.36, 0.3] : undefined) },
  );
  // Lashes, drawn out to the temples.
  if (!armored && (mood.eyes === undefined || mood.eyes === 'star'))
    c.fill(pair(32, rope('44,21,.7 46.6,18.6,.6')), 'ink');
  const rows = lips[mood.mouth];
  c.rows(32 - Math.floor(rows[0].length / 2), (armored ? 31 : 32) + low, rows);
  return c.outline('bone');
};

// ---- Armored: bone plates, wings of stained glass.

const neoBody = (frame: number) => {
  const c = new Canvas(72, 84);
  const x = 36;
  c.part(steel, lathe(x, '38,12 50,13 64,8 72,10 76,10'), { depth: 3 });
  // Plates hang from the belt like the petals of a bell.
  c.part(bone, pair(x, polygon('44,69 50,70 53,76 46,76')), { depth: 2, rim: 2, line: 'iron' });
  c.part(bone, pair(x, polygon('36,69 45,69 46,74 41,76 36,80')), { depth: 2, rim: 2, line: 'iron' });
  c.part(bone, lathe(x, '36,12 42,17.4 52,16 62,10 66,6'), { depth: 5, drop: 2, rim: 2 });
  // Ribs on either side of the door.
  c.fill(pair(x, rope('45,55,.7 50,53,.7'), rope('44,59,.7 48,57.6,.7'), rope('43,63,.7 46,62,.7')), 'fog');
  c.part(bone, pair(x, ellipse(55, 45, 9.4, 7.4), polygon('57,40 71,25 64,47')), { depth: 3, rim: 2 });
  c.part(gold, pair(x, rope('47,50,1.2 55,52,1.3 63,49,1.2')), { depth: 1 });
  c.part(gold, rope('26,69,2 36,71,2.3 46,69,2'), { depth: 1 }).part(rose, ellipse(x, 71, 3), {
    depth: 1,
    line: 'rust',
  });
  ruff(c, x, 35);
  if (frame) {
    // The plate on his chest is a pair of doors. It is dark and quiet behind them, so that only his heart is seen.
    const half = frame * 2.2;
    const wide = frame * 1.8;
    const leaf = (rim: number) =>
      pair(
        x,
        polygon([
          [x + half, 45 + rim],
          [x + half + wide - rim, 41 + rim * 1.4],
          [x + half + wide - rim, 71 - rim * 1.4],
          [x + half, 67 - rim],
        ]),
      );
    c.part(gold, leaf(0), { depth: 1, line: 'rust' })
      .fill(leaf(1.6), 'plum')
      .fill(box(x - half, 45, half * 2, 22), 'ink');
    // Each door is a rack, in which knives point outwards up to their hilts.
    if (frame > 3)
      for (const y of [48, 54, 60]) {
        const hilt = ['....y', 'yhhhy', 'avvva', '....a'];
        const left = hilt.map(row => [...row].reverse().join(''));
        c.rows(x + Math.floor(half) + 2, y, hilt).rows(x - Math.floor(half) - 7, y, left);
      }
  } else
    c.part(gold, polygon('36,47 43,56 36,65 29,56'), { depth: 2 }).rows(33, 54, ['.R.R.', 'RRRRR', '.RRR.', '..R..']);
  return c.outline('bone');
};

/** He has kept the legs of a dancer, the tights and the heels. */
const neoLegs = () => {
  const c = new Canvas(60, 44);
  const both = (...shapes: Parameters<typeof pair>[1][]) => pair(30, ...shapes);
  c.part(tights, both(rope('40,9,5.4 41.2,14,4.8 41.4,22,3.6')), { depth: 3 });
  c.part(bone, both(blob('38,25 41.4,23 45.6,25 47,29 45,34 43.4,38 39.8,38 39,34 37,29')), {
    depth: 3,
    rim: 2,
    line: 'iron',
  });
  c.fill(both(rope('41.8,29,.6 41.8,36,.6')), 'fog');
  c.part(gold, both(polygon('41.4,16.4 45.6,22 41.6,28.6 37.4,22')), { depth: 1, line: 'rust', raw: true });
  c.part(bone, both(polygon('38.6,38 44,37 50,40.4 57.4,43.6 47,43.6 42.4,41 40.6,43.6 38,43.6')), {
    depth: 1,
    line: 'iron',
    raw: true,
  });
  c.part(gold, both(rope('39,37.4,1 44.4,36.8,1')), { depth: 0 });
  return c.outline('bone');
};

const neoWing = () => {
  const c = new Canvas(90, 88).part(ice, blob('2,26 16,8 46,2 86,4 78,24 88,42 66,52 70,74 42,84 18,60'), {
    depth: 3,
  });
  const panes = ['aqua', 'orchid', 'honey', 'rose', 'mint'] as const;
  for (const [index, pane] of panes.entries()) {
    c.weave('ice', pane, (px, y) => Math.floor((Math.atan2(y - 26, px) + 0.9) / 0.5) === index);
  }
  for (const end of ['46,2', '84,6', '86,41', '69,72', '42,83']) c.fill(rope(`2,26,.9 ${end},.9`), 'slate');
  c.outline('bone');
  return c.each(value => ((value & 0xffffff) | 0xb0000000) >>> 0);
};

export const dancer: Pictures = {
  ibcVexalonExArm: frames(armPoses.length, arm),
  ibcVexalonExLeg: frames(legPoses.length, leg),
  ibcVexalonExBody: frames(5, torso, 4),
  ibcVexalonExBodyHeart: frames(2, frame => plate(frame === 1)),
  ibcVexalonExFace: frames(exFaces.length, frame => porcelain(exFaces[frame])),
  ibcVexalonExStarburst: once(() =>
    new Canvas(20, 20).part(
      ['rose', 'honey', 'white'],
      polygon('10,0 12.6,7.4 20,7.6 14,12 16.4,19.4 10,15 3.6,19.4 6,12 0,7.6 7.4,7.4'),
      { depth: 1 },
    ),
  ),
  ibcVexalonNeoArm1: once(() =>
    new Canvas(62, 22)
      .part(steel, rope('57,13,5 42,13,5'), { depth: 2 })
      .part(bone, [rope('40,12,8 18,13,8'), box(2, 7, 16, 11)], { depth: 3 })
      .part(ice, box(1, 10, 6, 5), { depth: 1 })
      .rows(24, 9, ['yyyyyy', 'aaaaaa'])
      .outline('bone'),
  ),
  ibcVexalonNeoArm2: once(() => {
    const c = new Canvas(62, 64);
    c.part(steel, rope('6,12,5 19,20,4.4'), { depth: 2 }).part(steel, rope('19,20,4.4 21,40,4'), { depth: 2 });
    c.part(bone, [ellipse(20, 21, 6, 5.4), lathe(21, '26,5 32,7 42,5.6')], { depth: 3 });
    return c.put(glove(c, 'hang'), 8, 34, 'slate').outline('bone');
  }),
  ibcVexalonNeoBody: frames(6, neoBody, 4),
  ibcVexalonNeoHead: frames(13, frame =>
    porcelain(exFaces[[0, 14, 15, 9, 1, 6, 16, 10, 11, 22, 19, 20, 28][frame]], true),
  ),
  ibcVexalonNeoHeart: frames(2, frame =>
    new Canvas(10, 10).rows(
      0,
      1,
      frame
        ? ['.RR...RR.', 'RuuR.RRRR', 'RuRRRRRRV', 'RRRRRRRRV', '.RRRRRRV.', '..RRRRV..', '...RRV...', '....V....']
        : ['.yy...yy.', 'ykky.yyyy', 'ykyyyyyya', 'yyyyyyyya', '.yyyyyya.', '..yyyya..', '...yya...', '....a....'],
    ),
  ),
  ibcVexalonNeoLegs: once(neoLegs),
  ibcVexalonNeoWings: once(neoWing),
};
