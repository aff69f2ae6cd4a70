import { blob, box, Canvas, ellipse, lathe, pair, polygon, type Ramp, rope, where } from '#art/kit';
import { stuff } from '../materials';
import { face } from '../portraits/face';
import { type Expression, moodOf } from '../portraits/moods';
import { breathing, frames, leaning, once, type Pictures } from './stage';

const {
  bark,
  bone,
  cherry,
  clay,
  cobalt,
  copper,
  cream,
  gold,
  iron,
  jade,
  lilac,
  lime,
  magenta,
  orchid,
  petrol,
  plum,
  rose,
  rust,
  sand,
  sky,
  slate,
  steel,
  violet,
  white,
} = stuff;
const fire: Ramp = ['cherry', 'coral', 'honey'];

// ---- Royal guards: pepper pots in pairs, with beasts on their helmets.

/** A dome with holes, and what makes it an animal. */
const helmet = (metal: Ramp, ears: (c: Canvas) => unknown, visor: readonly string[]) => () => {
  const c = new Canvas(50, 40);
  ears(c);
  c.part(metal, lathe(25, '8,5 11,11 17,14.6 28,15.4 37,14'), { depth: 4, drop: 2, rim: 2 });
  for (const [x, y] of [
    [25, 11],
    [20, 14],
    [30, 14],
    [16, 19],
    [25, 17],
    [34, 19],
  ] as const)
    c.fill(box(x - 1, y, 2, 2), 'ink');
  c.rows(14, 24, visor);
  return c.outline('bone');
};
const slits = {
  calm: ['oooooooooooooooooooooo', 'ooqqqoooooooooooooqqqo', 'ooqqqoooooooooooooqqqo', 'oooooooooooooooooooooo'],
  narrow: ['oooooooooooooooooooooo', 'oo11oooooooooooooo11oo', 'oooooooooooooooooooooo'],
};
const heads = {
  Cat: helmet(
    steel,
    c => c.part(steel, [polygon('12,16 10,1 23,10'), polygon('38,16 40,1 27,10')], { depth: 2 }),
    slits.calm,
  ),
  Bug: helmet(iron, c => c.part(gold, pair(25, rope('30,9,1 36,4,1 41,5,2')), { depth: 1 }), slits.calm),
  Rabbit: helmet(bone, c => c.part(bone, pair(25, rope('31,12,3 34,4,3.2 38,1,2')), { depth: 2 }), slits.narrow),
  Dragon: helmet(copper, c => c.part(cream, pair(25, rope('34,14,2.6 42,10,2.2 43,2,1')), { depth: 1 }), slits.narrow),
};
const plate = (breath: number) => {
  const c = new Canvas(62, 27);
  c.part(steel, lathe(31, `${2 + breath},14 8,26 16,27 26,20`), { depth: 5, drop: 2, rim: 2 });
  for (let rivet = 10; rivet < 54; rivet += 7) c.set(rivet, 14, 'slate').set(rivet, 13, 'white');
  c.part(gold, ellipse(31, 12, 5, 4.4), {});
  c.rows(29, 10, ['r.r.r', '.rrr.', 'r.r.r']);
  return c.outline('bone');
};
const guardLegs = () =>
  new Canvas(48, 22)
    .part(iron, pair(24, rope('34,2,6.6 34,16,5.4')), { depth: 3 })
    .part(steel, pair(24, ellipse(34, 9, 6, 4)), {})
    .outline('bone');
const gauntlet = () =>
  new Canvas(18, 18)
    .part(steel, ellipse(9, 9, 7.6), { depth: 3 })
    .rows(4, 7, ['s.s.s.s', 's.s.s.s'])
    .outline('bone');
const falchion = () =>
  new Canvas(22, 66)
    .part(white, blob('9,46 7,20 8,4 15,1 20,10 19,28 15,46'), { depth: 3 })
    .part(gold, box(5, 46, 15, 4), { depth: 1 })
    .part(bark, box(10, 50, 5, 12), { depth: 1 })
    .part(gold, ellipse(12.5, 62.6, 2.6), { depth: 1 })
    .outline('bone');
const ball = () => new Canvas(18, 18).part(iron, ellipse(9, 9, 7.4), { depth: 3 }).outline('bone');
const banner = () =>
  new Canvas(34, 26)
    .part(cherry, polygon('5,2 29,2 29,19 17,25 5,19'), { depth: 3, drop: 1 })
    .rows(12, 7, ['y....y....y', 'yy..yyy..yy', '.yyyyyyyyy.', '.yyyyyyyyy.'])
    .outline('bone');
const guardHurt = (frame: number) => {
  const c = new Canvas(110, 88);
  const at = (part: Canvas, x: number, bottom: number) =>
    c.put(part, Math.round(55 + x - part.width / 2), 88 - bottom - part.height);
  at(new Canvas(52, 6).part(slate, pair(26, ellipse(37, 3, 9, 2.6)), { depth: 1 }), 0, 0);
  at(guardLegs(), 0, 3);
  for (const side of [-1, 1]) at(ball(), side * 30, 36);
  at(plate(0), 0, 21);
  at(heads.Cat(), 0, 45);
  for (const side of [-1, 1]) at(gauntlet(), side * 38, 14);
  return leaning(c, 4 + frame * 2);
};

// ---- Fulgrin: a rope afraid of its own fuse; six stacked rings of flame.

const ring = (frame: number) => {
  const c = new Canvas(62, 62);
  const [y, half] = [8 + frame * 8.6, [9, 13, 16, 17.4, 15, 11][frame]!];
  c.part(
    ['cherry', frame % 2 ? 'coral' : 'amber', 'honey'],
    where(
      (px, py) =>
        ((px - 31) / half) ** 2 + ((py - y) / 5.6) ** 2 < 1 + 0.24 * Math.sin(px * 1.3 + frame) &&
        ((px - 31) / half) ** 2 + ((py - y) / 5.6) ** 2 > 0.06,
    ),
    { depth: 2 },
  );
  return c.outline('bone');
};
const burning = (flicker: number, mood: Expression = 'sweat') => {
  const c = new Canvas(46, 52);
  c.part(sand, rope(`23,12,1.6 ${24 + flicker},6,1.5 28,2,1.3`), { depth: 0 });
  c.part(fire, blob(`23,${8 + flicker} 32,14 38,10 41,24 38,40 23,48 8,40 5,24 9,${12 - flicker} 15,15`), {
    depth: 4,
    rim: 2,
  });
  c.part(['amber', 'honey', 'white'], ellipse(23, 32, 12, 11), { depth: 2, line: false });
  face(
    c,
    {
      x: 23,
      y: 30,
      gap: 4,
      rx: 3.6,
      ry: 4,
      skin: 'honey',
      iris: 'coral',
      brows: { colour: 'rust', thick: 0.9 },
      mouth: { y: 39, half: 3 },
      sweat: [36, 10],
    },
    moodOf(mood),
  );
  return c.outline('bone');
};
const drip = () => new Canvas(22, 14).part(fire, rope('5,5,3.4 12,7,2.8 18,11,1.2'), { depth: 1 }).outline('bone');
const fulgrinHurt = () => {
  const c = new Canvas(62, 92);
  for (let frame = 5; frame >= 0; frame--) c.put(ring(frame), 0, 30);
  return leaning(c.put(burning(0, 'cry'), 8, 0));
};

// ---- Somnard: a knight made of his bed, a pillow for a visor.

const bedstead = () => {
  const c = new Canvas(120, 112);
  for (const side of [-1, 1])
    c.part(gold, [rope(`${60 + side * 44},14,3 ${60 + side * 44},108,3`)], { depth: 2 }).part(
      gold,
      ellipse(60 + side * 44, 9, 5.4),
      {},
    );
  c.part(clay, [box(18, 22, 84, 8), box(18, 92, 84, 10)], { depth: 3 });
  c.part(cobalt, lathe(60, '30,24 40,33 70,37 96,36 104,33'), { depth: 8, drop: 3, rim: 2 });
  for (let y = 40; y < 102; y += 12)
    for (let x = 28; x < 94; x += 12) if (c.get(x, y)) c.rows(x, y, ['.y.', 'yyy', '.y.']);
  c.part(sky, lathe(60, '40,20 48,24 60,25 66,22'), { depth: 3, line: 'navy' });
  c.part(bark, pair(60, ellipse(78, 106, 12, 4.6)), { depth: 3 });
  return c.outline('bone');
};
const sleepyEyes = (frame: number) =>
  new Canvas(38, 8).rows(
    2,
    0,
    frame
      ? ['oooooo......................oooooo', '.oooo........................oooo.']
      : [
          '.oooo........................oooo.',
          'owwoo........................owwoo',
          '.oooo........................oooo.',
        ],
  );
const pillow = (closed: number) => {
  const c = new Canvas(48, 54);
  const drop = closed * 12;
  c.part(
    white,
    blob(
      `4,${6 + drop} 12,${9 + drop} 24,${5 + drop} 36,${9 + drop} 44,${6 + drop} 42,${18 + drop} 44,${29 + drop} 34,${26 + drop} 24,${29 + drop} 13,${26 + drop} 4,${29 + drop} 6,${18 + drop}`,
    ),
    { depth: 4 },
  );
  c.fill(rope(`14,${14 + drop},.7 20,${17 + drop},.8 17,${22 + drop},.7`), 'mist');
  c.rows(30, 14 + drop, ['SSSS', '..S.', '.S..', 'SSSS']);
  return c.outline('bone');
};

// ---- Sorvak juggles without hands, under the lid of a teapot.

const sorvak = {
  Cape: () =>
    new Canvas(64, 48)
      .part(plum, lathe(32, '1,8 10,18 26,25 40,29 46,28'), { depth: 5, rim: 2 })
      .fill(rope('20,16,.8 16,30,.9 13,44,.8'), 'violet')
      .outline('bone'),
  Dress: () =>
    new Canvas(44, 38)
      .part(magenta, lathe(22, '1,7 8,11 20,14 34,18'), { depth: 4 })
      .rows(20, 8, ['yy', '..', '..', 'yy', '..', '..', 'yy', '..', '..', 'yy'])
      .weave('magenta', 'rose', (x, y) => y > 28 && (x + y) % 4 < 2)
      .outline('bone'),
  Boot: () =>
    new Canvas(16, 24)
      .part(gold, rope('8,2,3.4 8,14,3.4'), {})
      .part(gold, rope('8,16,3.6 3,18,3 2,13,1.4'), { depth: 1 })
      .outline('bone'),
  Lapel: () => new Canvas(20, 16).part(gold, polygon('1,15 17,1 18,12'), { depth: 2 }).outline('bone'),
  Orb: () => new Canvas(16, 16).part(['teal', 'aqua', 'white'], ellipse(8, 8, 6.4), { depth: 3 }).outline('bone'),
  Hat: () =>
    new Canvas(46, 24)
      .part(white, lathe(23, '8,7 11,14 17,19 22,20'), { depth: 4 })
      .part(white, ellipse(23, 5, 4.4), {})
      .weave('white', 'cobalt', (x, y) => y > 15 && y < 19 && x % 5 < 3)
      .outline('bone'),
  Head: (struck = false) => {
    const c = new Canvas(32, 30)
      .part(lime, ellipse(16, 16, 13, 12), { depth: 4, drop: 2 })
      .part(bark, pair(16, rope('18,23,1.4 24,24,1.6 28,20,.9')), { depth: 0, raw: true });
    face(
      c,
      {
        x: 16,
        y: 14,
        gap: 3,
        rx: 3.4,
        ry: 3.8,
        skin: 'lime',
        iris: 'violet',
        brows: { colour: 'moss', thick: 0.9 },
        mouth: false,
      },
      moodOf(struck ? 'cry' : ['sly', { eyes: 'open' }]),
    );
    return c.outline('bone');
  },
};
const sorvakWhole = () => {
  const c = new Canvas(90, 96);
  for (const [part, x, y] of [
    [sorvak.Cape(), 13, 40],
    [sorvak.Boot(), 20, 70],
    [sorvak.Boot().mirrored(), 54, 70],
    [sorvak.Dress(), 23, 42],
    [sorvak.Head(true), 29, 18],
    [sorvak.Hat(), 22, 0],
    [sorvak.Orb(), 0, 30],
    [sorvak.Orb(), 74, 34],
  ] as const)
    c.put(part, x, y);
  return leaning(c);
};

// ---- Single figures.

/** A moth in armour; the wings close in front of it like a shield. */
const sebblore = (open: number, struck = false) => {
  const c = new Canvas(96, 90);
  c.part(steel, lathe(48, '30,9 40,13 60,14 78,9'), { depth: 4 });
  c.part(iron, pair(48, rope('53,76,3.4 54,85,3.2')), {
    depth: 1,
  });
  c.part(cream, pair(48, rope('52,12,.9 58,4,.9 66,3,1.6')), { depth: 0, raw: true });
  c.part(steel, lathe(48, '8,5 12,11 24,13 32,10'), { depth: 4, drop: 2 });
  c.rows(
    39,
    18,
    struck
      ? ['oooooooooooooooooo', 'oo1oo1oooooo1oo1oo', 'ooo11oooooooo11ooo', 'oooooooooooooooooo']
      : ['oooooooooooooooooo', 'oohhhoooooooohhhoo', 'oohhhoooooooohhhoo', 'oooooooooooooooooo'],
  );
  const wing = blob(
    `48,38 ${62 + open * 8},32 ${76 + open * 10},38 ${74 + open * 8},58 ${62 + open * 8},76 48,${86 - open * 6}`,
  );
  c.part(['wine', 'rose', 'blush'], pair(48, wing), { depth: 4, rim: 2 });
  for (const side of [-1, 1])
    c.part(gold, ellipse(48 + side * (15 + open * 6), 52, 6, 7), {}).fill(
      ellipse(48 + side * (15 + open * 6), 52, 2.6, 3.4),
      'violet',
    );
  c.fill(rope(`48,40,.8 48,${84 - open * 6},.8`), 'wine');
  return c.outline('bone');
};

/** Ferret behind the till: fourteen smiles, all by contract. */
const clerkFaces: readonly Expression[] = [
  'smile',
  ['smile', { mouth: 'grin' }],
  'shock',
  'sweat',
  'strain',
  'side',
  ['strain', { mouth: 'open' }],
  'tired',
  'sly',
  'doubt',
  'fear',
  'cry',
  ['laugh', { mouth: 'grin' }],
  ['smile', { brows: [3, -1, -3] }],
];
const snelliwick = (frame: number) => {
  const c = new Canvas(64, 92);
  c.part(sand, rope('42,78,4 54,80,3.6 60,70,2.4'), {});
  c.part(slate, pair(32, rope('37,72,4.6 37,84,4'), ellipse(39, 88, 6, 2.8)), {});
  c.part(cherry, lathe(32, '42,9 48,13 62,13 76,13'), { depth: 4 });
  c.part(white, lathe(32, '50,8 62,9 75,10'), { depth: 2, line: 'wine' });
  c.part(
    sand,
    frame % 3 === 1
      ? [rope('20,50,3.4 9,46,3 7,36,3'), rope('44,50,3.4 54,56,3 50,64,3')]
      : [rope('20,50,3.4 11,57,3 16,66,3'), rope('44,50,3.4 53,57,3 48,66,3')],
    {},
  );
  c.part(bark, pair(32, ellipse(45, 16, 4.4, 4.6)));
  c.part(sand, [ellipse(32, 25, 15, 13), ellipse(32, 33, 11, 8)], { depth: 3 });
  c.part(bark, [ellipse(25, 23, 6.6, 5.4), ellipse(39, 23, 6.6, 5.4)], { depth: 0, line: false });
  c.rows(29, 28, ['.mmmm.', '..mm..']);
  face(
    c,
    {
      x: 32,
      y: 23,
      gap: 6,
      skin: 'bark',
      ball: 'white',
      iris: 'ice',
      rx: 4.4,
      ry: 4.4,
      brows: { colour: 'bark', thick: 0.9, rise: -1 },
      mouth: { y: 34 },
    },
    moodOf(clerkFaces[frame]!),
  );
  c.part(white, polygon('16,13 19,2 45,2 48,13'), { depth: 2 });
  c.rows(25, 4, ['.yyyyyyyyyyy.', 'yyyyyyyyyyyyy', 'lLlLlLlLlLlLl', 'rrrrrrrrrrrrr', '.yyyyyyyyyyy.']);
  return c.outline('bone');
};

/** A rooster at the bridge, with more gun than company. */
const gallomere = ({ armed = true, struck = false } = {}) => {
  const c = new Canvas(96, 108);
  c.part(['rust', 'amber', 'honey'], pair(44, rope('50,86,1.8 51,100,1.8'), rope('51,101,1.6 58,104,1.5')), {
    depth: 1,
  });
  c.part(jade, [rope('24,62,6 10,54,6 6,38,4'), rope('24,66,5 8,66,5 2,54,3')], { depth: 3 });
  c.part(rust, lathe(44, '40,10 52,17 70,22 86,14'), { depth: 6, drop: 2, rim: 2 });
  c.part(cobalt, box(27, 62, 36, 6), { depth: 2 });
  c.part(gold, box(40, 61, 9, 8), { depth: 1 });
  if (armed)
    c.part(steel, [rope('50,60,5 72,54,5 92,48,5')], { depth: 3 })
      .part(steel, ellipse(93, 47.6, 2.6, 7.4), { depth: 1 })
      .part(bark, rope('46,62,4.6 36,68,3.6'), { depth: 1 });
  c.part(rust, armed ? rope('58,52,5 70,60,4.6 74,56,4') : rope('60,52,5 70,64,4.6 68,74,4'), { depth: 2 });
  c.part(cherry, [ellipse(40, 8, 5, 6), ellipse(48, 5, 5, 5.6), ellipse(55, 9, 4.6, 5.6)], {});
  c.part(cream, [ellipse(47, 24, 13, 13), lathe(46, '30,11 38,14 44,17 48,12')], { depth: 4 });
  c.part(['rust', 'amber', 'honey'], polygon('57,22 72,27 57,31'), { depth: 1 });
  c.part(cherry, ellipse(58, 36, 4, 5.6), {});
  c.part(slate, [rope('36,17,1 59,20,1')], { depth: 0 });
  c.part(slate, ellipse(44, 20, 4.6), { depth: 1 });
  c.rows(51, 19, struck ? ['o..o', '.oo.', 'o..o'] : ['.ooo', 'oowo', 'oooo', '.oo.']);
  return struck ? leaning(c.outline('bone')) : c.outline('bone');
};

/** A tin gull that flies itself; its pilot would rather not be looked at. */
const blushwing = (struck = false) => {
  const c = new Canvas(110, 60);
  c.part(steel, [blob('8,30 2,14 14,12 26,24'), blob('46,24 30,2 50,4 70,22')], { depth: 3 });
  c.part(white, blob('8,30 30,22 64,20 88,26 100,36 88,48 60,54 30,48'), { depth: 6, drop: 4, rim: 2 });
  c.part(['rust', 'amber', 'honey'], polygon('96,30 109,36 96,42'), { depth: 1 });
  c.part(steel, blob('42,40 30,54 50,58 66,46'), { depth: 3 });
  for (let rivet = 22; rivet < 74; rivet += 8) c.set(rivet, 46, 'iron').set(rivet, 45, 'white');
  c.part(['petrol', 'teal', 'aqua'], ellipse(84, 39, 12, 11.4), { line: 'iron' });
  c.part(sand, ellipse(84, 42, 8.6, 8), { depth: 2, line: 'petrol' });
  c.part(bark, lathe(84, '32,5 36,8.8 39,8.6'), { depth: 1 });
  c.rows(
    79,
    41,
    struck ? ['o.o....o.o', '.o......o.', 'o.o....o.o'] : ['.oo....oo.', '.ow....ow.', '..........', '....oo....'],
  );
  return c.outline('bone');
};

/** A lamp-black eye on a spinning top, in stockings. */
const blinkrel = (frame: number, struck = false) => {
  const c = new Canvas(60, 62);
  c.part(gold, [rope('30,6,1.6 30,1,1.6')], { depth: 1 });
  c.part(orchid, blob('30,5 46,12 54,26 46,40 34,52 30,60 26,52 14,40 6,26 14,12'), { depth: 5, drop: 3, rim: 2 });
  c.part(magenta, rope('7,30,2 22,35,2.2 38,35,2.2 53,30,2'), { depth: 1 });
  if (struck) return leaning(c.fill(rope('18,22,1.2 30,27,1.4 42,22,1.2'), 'ink').outline('bone'));
  const look = [0, 0, -3, -3, 0, 3, 3, 0, 0, 0, 2][frame]!;
  c.part(white, ellipse(30, 22, 14, 11), { depth: 3, line: 'violet' });
  c.part(['petrol', 'teal', 'aqua'], ellipse(30 + look, 22, 7, 7.4), { line: false });
  c.fill(ellipse(30 + look, 22, 3.6, 4.2), 'ink');
  c.fill(box(27 + look, 18, 3, 3), 'white');
  if (frame === 8)
    c.part(orchid, ellipse(30, 22, 14, 11), { depth: 3, line: 'violet' }).fill(
      rope('17,24,1 30,28,1.1 43,24,1'),
      'ink',
    );
  if (frame === 10) c.rows(21, 38, ['o................o', '.oo............oo.', '...oooooooooooo...']);
  c.fill(pair(30, rope('38,11,.8 41,6,.8'), rope('42,14,.8 47,10,.8')), 'ink');
  return c.outline('bone');
};

/** A pale beetle that hides behind its own wing cases. */
const yurvoel = (frame: number, mood: Expression = 'sad') => {
  const c = new Canvas(64, 66);
  const [blink, glad] = [frame === 1 || frame === 2, mood === 'laugh'];
  c.part(bone, lathe(32, '16,9 24,13 40,14 52,9'), { depth: 4 });
  c.part(cream, ellipse(32, 20, 12, 10.6), { depth: 3 });
  face(
    c,
    {
      x: 32,
      y: 20,
      gap: 4,
      skin: 'cream',
      iris: 'sky',
      brows: { colour: 'sand', thick: 0.8 },
      mouth: { y: 28, half: 3 },
    },
    moodOf(blink ? 'shut' : mood),
  );
  c.part(sand, pair(32, rope('37,10,.8 44,4,.8 49,6,1.2')), { depth: 0, raw: true });
  const gap = glad ? 13 : frame === 2 ? 2 : 6;
  c.part(lilac, pair(32, blob(`${32 + gap},28 44,20 56,28 58,44 50,57 ${34 + gap},57`)), { depth: 4, rim: 2 });
  return c.outline('bone');
};

/** A kite of a ray that has been saving up complaints; the game shows it at half scale. */
const zeffaMoods: readonly Expression[] = [
  'doubt',
  'angry',
  ['angry', { mouth: 'line' }],
  'side',
  'shock',
  'smile',
  ['tired', { mouth: 'frown' }],
  ['angry', { vein: true }],
  'think',
  ['shut', { brows: [3, 0, -1] }],
  'sad',
  'laugh',
];
const zeffaBody = (expression: Expression) => {
  const c = new Canvas(60, 66);
  c.part(cobalt, blob('30,2 46,14 54,34 42,50 30,56 18,50 6,34 14,14'), { depth: 5, drop: 3, rim: 2 });
  c.part(rose, [polygon('30,54 36,60 24,60'), polygon('30,59 35,65 25,65')], { depth: 1 });
  c.part(white, ellipse(30, 38, 13, 9), { depth: 2, line: 'navy' });
  face(
    c,
    {
      x: 30,
      y: 24,
      gap: 6,
      rx: 4.8,
      ry: 5,
      skin: 'cobalt',
      ball: 'cream',
      iris: 'honey',
      brows: { colour: 'navy', thick: 1.1 },
      mouth: { y: 38 },
    },
    moodOf(expression),
  );
  return c.outline('bone');
};
const zeffaWing = () =>
  new Canvas(56, 56)
    .part(cobalt, blob('2,54 2,26 18,10 36,16 54,4 46,26 50,42 32,38 20,50'), { depth: 4, rim: 2 })
    .fill([rope('4,48,.8 22,28,.8 50,8,.8'), rope('6,50,.8 26,38,.8 46,38,.8')], 'sky')
    .outline('bone');
const doubled = (c: Canvas) => c.scaled(c.width * 2, c.height * 2);
const zeffaHurt = (frame: number) => {
  const wing = zeffaWing();
  const c = new Canvas(120, 65)
    .put(wing.mirrored(), 4, 4)
    .put(wing, 60, 4)
    .put(zeffaBody('cry').crop(0, 0, 60, 62), 30, 2);
  return frame % 2 ? c.upended().mirrored() : c;
};

/** Scissors for a beak, and a beat to cut to. */
const zenthra = (snip: number, struck = false) => {
  const c = new Canvas(80, 92);
  c.part(gold, pair(38, rope('43,74,1.8 44,86,1.7 50,88,1.5')), { depth: 1 });
  c.part(magenta, [rope('20,56,6 8,66,5 3,80,3')], { depth: 3 });
  c.part(violet, lathe(38, '36,9 46,15 62,18 76,11'), { depth: 6, drop: 2, rim: 2 });
  c.part(orchid, blob('26,46 20,58 26,72 40,66 38,52'), { depth: 3 });
  c.part(violet, ellipse(38, 26, 15, 14), { depth: 4, drop: 2 });
  c.part(magenta, [rope('32,14,2.4 26,5,2.2 18,6,1.6'), rope('38,12,2.4 36,2,2'), rope('44,14,2.2 48,5,1.6')], {
    depth: 1,
  });
  const gape = snip * 3;
  c.part(
    steel,
    [polygon(`50,25 77,${20 - gape} 76,${25 - gape} 50,31`), polygon(`50,28 77,${33 + gape} 74,${36 + gape} 50,33`)],
    { depth: 1 },
  );
  c.part(
    cherry,
    [
      where((x, y) => Math.abs(Math.hypot(x - 52, y - 22) - 4) < 1.5),
      where((x, y) => Math.abs(Math.hypot(x - 52, y - 36) - 4) < 1.5),
    ],
    { depth: 0 },
  );
  c.rows(
    34,
    22,
    struck ? ['o...o', '.o.o.', '..o..', '.o.o.', 'o...o'] : ['.ooo.', 'oowwo', 'ooowo', 'ooooo', '.ooo.'],
  );
  return struck ? leaning(c.outline('bone')) : c.outline('bone');
};

// ---- Two men of the past, in the colours of a memory.

const drogmel = () => {
  const c = new Canvas(70, 136);
  c.part(jade, pair(35, rope('44,104,7 45,122,6'), ellipse(47, 130, 9, 4)), { depth: 3 });
  c.part(clay, ellipse(35, 82, 28, 31), { depth: 7, drop: 3, rim: 2 });
  for (const [x, y] of [
    [16, 72],
    [35, 62],
    [54, 72],
    [20, 94],
    [50, 94],
  ] as const)
    c.fill(
      where((px, py) => Math.abs(Math.hypot(px - x, py - y) - 8) < 0.8 && c.get(Math.floor(px), Math.floor(py)) !== 0),
      'bark',
    );
  c.part(sand, lathe(35, '58,10 74,15 96,15 108,9'), { depth: 4, line: 'bark' });
  c.part(jade, [rope('20,66,5 8,76,4.6 10,90,5'), rope('50,66,5 61,74,4.6 60,62,5')], {});
  c.part(white, polygon('58,60 63,60 64,8 60,2 57,8'), { depth: 2 });
  c.part(gold, box(52, 58, 16, 3), { depth: 1 });
  c.part(jade, ellipse(60, 64, 5), {});
  c.part(jade, [rope('35,60,9 35,44,8'), ellipse(35, 34, 15, 13)], { depth: 4 });
  c.part(white, blob('24,40 35,44 46,40 45,52 35,64 25,52'), { line: 'moss' });
  c.part(steel, lathe(35, '14,6 17,12 25,15.4 28,15'), { depth: 3 });
  c.part(cherry, rope('35,14,2 40,6,2.4 48,7,1.6'), { depth: 1 });
  c.rows(27, 31, ['ooo........ooo', '.oow......oow.', '..oo......oo..']);
  return c.outline('bone');
};
const quellan = () => {
  const c = new Canvas(66, 122);
  c.part(['rust', 'amber', 'honey'], pair(33, rope('38,92,1.8 39,116,1.8 46,118,1.6')), { depth: 1 });
  c.part(white, lathe(33, '46,9 54,14 74,17 96,21 104,20'), { depth: 6, drop: 2 });
  c.part(petrol, polygon('27,48 39,48 33,72'), { depth: 1 });
  c.rows(20, 66, ['RR.qq.yy', 'RR.qq.yy']);
  c.part(white, [rope('20,56,4.6 11,68,4 20,78,4'), rope('46,56,4.6 55,68,4 47,80,4')], {});
  c.part(sand, box(18, 76, 18, 12), { depth: 2 });
  c.rows(21, 79, ['bbbbbbbbbb', '..........', 'bbbbbb....']);
  c.part(white, [rope('33,50,5 31,38,4.6 33,28,5'), ellipse(33, 22, 11.4, 11)], { depth: 3 });
  c.part(['rust', 'amber', 'honey'], polygon('26,26 40,26 33,54'), { depth: 2 });
  // Three pairs of glasses: one to read, one to see, one to be sure.
  for (const [y, r] of [
    [8, 3.6],
    [14, 4],
    [21, 4.6],
  ] as const)
    c.part(
      slate,
      pair(
        33,
        where((x, py) => Math.abs(Math.hypot(x - 39, py - y) - r) < 0.9),
      ),
      { depth: 0, line: false, raw: true },
    ).fill(pair(33, ellipse(39, y, r - 1)), 'ice');
  c.rows(26, 20, ['oo..........oo', 'oo..........oo']);
  c.fill(rope('33,11,.9 31,4,.9 36,1,.9'), 'mist');
  return c.outline('bone');
};

const armPart = (skin: Ramp, glove: Ramp) =>
  new Canvas(20, 20)
    .part(skin, rope('3,3,2.4 11,8,2.2 14,14,2.2'), { depth: 1 })
    .part(glove, ellipse(14.6, 15.6, 3.2), { depth: 1 })
    .outline('bone');

export const halcyra: Pictures = {
  ...Object.fromEntries(Object.entries(heads).map(([name, draw]) => [`ibcRoyalguard${name}Head`, once(draw)])),
  ibcRoyalguardBall: once(ball),
  ibcRoyalguardBugFist: once(() =>
    new Canvas(18, 18)
      .part(
        jade,
        [ellipse(9, 10, 5.6), rope('5,7,1.6 3,2,1.2'), rope('9,5,1.6 9,1,1.2'), rope('13,7,1.6 15,2,1.2')],
        {},
      )
      .outline('bone'),
  ),
  ibcRoyalguardCatFist: once(() =>
    new Canvas(18, 18)
      .part(cream, [ellipse(9, 10, 7, 6.4)], {})
      .rows(5, 9, ['.m.m.m.', '..mmm..', '..mmm..'])
      .outline('bone'),
  ),
  ibcRoyalguardChestplate: breathing(plate),
  ibcRoyalguardFalchion: once(falchion),
  ibcRoyalguardFist: once(gauntlet),
  ibcRoyalguardFlag: once(banner),
  ibcRoyalguardHurt: frames(2, guardHurt, 3),
  ibcRoyalguardLegs: once(guardLegs),
  ibcRoyalguardShoes: once(() =>
    new Canvas(52, 8).part(slate, pair(26, ellipse(37, 4, 10, 3)), { depth: 1 }).outline('bone'),
  ),
  ibcRoyalguardSweat: once(() =>
    new Canvas(16, 22)
      .part(sky, lathe(8, '1,.6 8,3.4 15,6.4 20,3'), { line: 'cobalt' })
      .fill(box(5, 12, 2, 4), 'white'),
  ),
  ibcFulgrinRing: frames(6, ring),
  ibcFulgrinHead: frames(3, frame => burning(frame), 3),
  ibcFulgrinDrip: once(drip),
  ibcFulgrinHurt: once(fulgrinHurt),
  ibcSomnardBase: once(bedstead),
  ibcSomnardArmstaff: once(() =>
    new Canvas(18, 64)
      .part(gold, rope('8,4,2.4 8,60,2.2'), { depth: 1 })
      .part(gold, ellipse(8, 5, 4.4), { depth: 1 })
      .part(cobalt, rope('9,24,4.6 10,32,4.6'), {})
      .outline('bone'),
  ),
  ibcSomnardArmball: frames(
    2,
    frame =>
      new Canvas(28, 28)
        .part(white, ellipse(14, 14, 11 + frame * 0.6), { depth: 4 })
        .rows(9, 10, ['SSSSS', '...S.', '..S..', '.S...', 'SSSSS'])
        .outline('bone'),
    10,
  ),
  ibcSomnardDragonfur: frames(
    2,
    frame =>
      new Canvas(58, 30)
        .part(
          white,
          blob(
            `2,3 56,3 54,14 48,${10 + frame} 44,20 37,${14 + frame} 29,26 21,${14 + frame} 14,20 10,${10 + frame} 4,14`,
          ),
          { depth: 3 },
        )
        .outline('bone'),
    10,
  ),
  ibcSomnardEyes: frames(2, sleepyEyes, 20),
  ibcSomnardHeadpiece: frames(3, pillow, 4),
  ibcSomnardMouthpiece: frames(
    2,
    frame =>
      new Canvas(26, 10).rows(
        frame ? 9 : 8,
        2,
        frame ? ['.oooooo.', 'oWWWWWWo', '.occcco.', '..oooo..'] : ['oooooooooo', '..........'],
      ),
    20,
  ),
  ibcSomnardHurt: once(() =>
    leaning(
      bedstead()
        .put(pillow(1), 37, 2)
        .rows(42, 46, [
          'oo...oo..................oo...oo',
          '..ooo......................ooo..',
          'oo...oo..................oo...oo',
        ]),
    ),
  ),
  ibcSorvakBoot: once(sorvak.Boot),
  ibcSorvakCape: once(sorvak.Cape),
  ibcSorvakDress: once(sorvak.Dress),
  ibcSorvakHat: once(sorvak.Hat),
  ibcSorvakHead: once(() => sorvak.Head()),
  ibcSorvakLapel: once(sorvak.Lapel),
  ibcSorvakOrb: once(sorvak.Orb),
  ibcSorvakHurt: once(sorvakWhole),
  ibcSebbloreBody: frames(4, frame => sebblore([0, 0.3, 0.6, 0.3][frame]!), 6),
  ibcSebbloreHit: once(() => leaning(sebblore(1, true))),
  ibcSnelliwickBody: frames(clerkFaces.length, snelliwick),
  ibcGallomereBody: once(() => gallomere()),
  ibcGallomereBodyDisarmed: once(() => gallomere({ armed: false })),
  ibcGallomereHurt: once(() => gallomere({ struck: true })),
  ibcGallomereHurtDisarmed: once(() => gallomere({ armed: false, struck: true })),
  ibcBlushwingBody: once(() => blushwing()),
  ibcBlushwingHurt: once(() => leaning(blushwing(true))),
  ibcBlushwingBlush: frames(
    2,
    frame =>
      new Canvas(16, 6).rows(
        0,
        1,
        frame ? ['RR............RR', 'RRR..........RRR'] : ['uR............Ru', 'RRu..........uRR'],
      ),
    6,
  ),
  ibcBlushwingExhaust: once(() =>
    new Canvas(20, 22).part(['fog', 'mist', 'white'], [ellipse(8, 8, 6), ellipse(13, 12, 5.6), ellipse(7, 15, 5)], {
      depth: 3,
      line: false,
    }),
  ),
  ibcBlinkrelArm: once(() => armPart(orchid, white)),
  ibcBlinkrelBody: frames(11, frame => blinkrel(frame), 6),
  ibcBlinkrelLeg: once(() =>
    new Canvas(18, 18)
      .part(white, rope('4,2,2.6 6,11,2.2'), { depth: 1 })
      .weave('white', 'magenta', (_, y) => y % 4 < 2)
      .part(plum, ellipse(9, 14, 5, 2.4), { depth: 1 })
      .outline('bone'),
  ),
  ibcBlinkrelHurt: once(() => blinkrel(0, true)),
  ibcYurvoel: frames(3, frame => yurvoel(frame)),
  ibcYurvoelHappi: frames(2, frame => yurvoel(frame * 3, 'laugh'), 6),
  ibcYurvoelHurt: once(() => leaning(yurvoel(0, 'cry'))),
  ibcYurvoelLegs: once(() =>
    new Canvas(64, 66)
      .part(sand, pair(32, rope('37,50,1.6 39,60,1.4 44,64,1.4'), rope('44,48,1.5 50,56,1.3 54,64,1.3')), { depth: 1 })
      .outline('bone'),
  ),
  ibcZeffaAntenna: once(() =>
    new Canvas(20, 20)
      .part(gold, rope('3,12,1.4 9,12,1.3 14,8,1.2'), { depth: 0, raw: true })
      .part(cherry, ellipse(15.4, 6, 3.4), { depth: 1 })
      .outline('bone'),
  ),
  ibcZeffaBody: frames(12, frame => doubled(zeffaBody(zeffaMoods[frame]!))),
  ibcZeffaHurt: frames(2, frame => zeffaHurt(frame), 3),
  ibcZeffaWingLeft: once(() => doubled(zeffaWing().mirrored())),
  ibcZeffaWingRight: once(() => doubled(zeffaWing())),
  ibcZenthraBody: frames(2, frame => zenthra(frame), 6),
  ibcZenthraHurt: once(() => zenthra(1, true)),
  ibcDrogmelValor: once(drogmel),
  ibcQuellanMain: once(quellan),
};
