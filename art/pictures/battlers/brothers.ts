import { blob, box, Canvas, ellipse, lathe, type Points, points, polygon, rope } from '#art/kit';
import { stuff } from '../materials';
import { face } from '../portraits/face';
import { head as gribbHead } from '../portraits/gribb';
import { type Expression, type Mood, moodOf } from '../portraits/moods';
import { head as osbrickPortrait } from '../portraits/osbrick';
import { wrapped } from './bound';
import { type Draw, frames, leaning, once, type Pictures, pressed } from './stage';

const { bone, cherry, cobalt, copper, cream, gold, honey, navy, rust, steel, white, wine } = stuff;

// ---- Osbrick: a flagpole with a flag. His 23 heads of one size are exchanged on the body.

function skull(mood: Mood, talks: boolean): Canvas {
  const c = new Canvas(24, 36);
  const x = 12;
  const gape = talks || mood.mouth === 'open' || mood.mouth === 'o' ? 4 : 0;
  const bend = { smile: 2, open: 2, grin: 2, smirk: 1, frown: -2, wave: -1, line: 0, teeth: 0, grit: -2, o: 0 }[
    mood.mouth
  ];
  if (gape) c.fill(box(5, 22, 14, gape + 3), 'wine');
  c.part(bone, box(4, 24 + gape, 16, 7), { line: 'iron' });
  c.part(bone, lathe(x, `1.4,7.6 3,9.4 6,10 15,10 18,9 20,8 ${24 + (gape ? -1 : 0)},7.6`), { depth: 3, line: 'ink' });
  for (const tooth of [6, 9, 12, 15])
    c.rows(tooth, 21 + (tooth === 6 || tooth === 15 ? 0 : bend > 0 ? 1 : bend < 0 ? -1 : 0), ['i', 'i']).rows(
      tooth + 1,
      26 + gape,
      ['i', 'i'],
    );
  c.rows(x - 1, 17, ['oo', 'oo']);
  c.rows(x - 1, 29 + gape, ['yy']);
  const brows = { colour: 'fog', thick: 0.9, rise: 1 } as const;
  // The skull ends right above his brows.
  const raised = Math.min(2, mood.raised ?? 0);
  const lifted = mood.brows.map(height => Math.max(-2, height)) as [number, number, number];
  face(
    c,
    { x, y: 12, gap: 2.6, rx: 3.6, ry: 4, skin: 'bone', iris: 'ink', brows, mouth: false, blushIn: 1, sweat: [17, 3] },
    { ...mood, brows: lifted, raised, tear: false },
  );
  if (mood.tear) c.rows(6, 16, ['S', 'S', '.', 'S']).rows(17, 17, ['S', '.', 'S', 'S']);
  return c.outline('bone');
}

const heads: Readonly<Record<string, Expression>> = {
  Anime: 'star',
  Blank: 'blank',
  Blush: 'blush',
  BlushRefuse: ['angry', { blush: true, mouth: 'wave' }],
  Closed: 'shut',
  Confident: ['smile', { brows: [3, -1, -3], blush: false }],
  Deadpan: ['neutral', { lids: [0.4, 0.4] }],
  Determined: ['neutral', { brows: [4, 0, -2] }],
  Eyeroll: ['side', { eyes: 'wide', look: 2 }],
  FakeAnger: ['angry', { mouth: 'smile' }],
  Happ: ['smile', { blush: false }],
  HappAgain: ['laugh', { blush: false }],
  Mad: 'angry',
  Nooo: ['cry', { mouth: 'open' }],
  Owwie: ['strain', { sweat: false }],
  Shock: 'shock',
  Side: 'side',
  Sly: 'sly',
  Smacked: ['cry', { tear: false, mouth: 'o' }],
  Sus: 'doubt',
  Sweat: 'sweat',
  TopBlush: ['laugh', { mouth: 'smile' }],
  Weary: 'tired',
};

type Arms = readonly [left: Points, right: Points] | undefined;
const akimbo: Arms = ['20,44,3.4 10,54,2.4 14,64,2.4', '40,44,3.4 51,54,2.4 47,64,2.4'];
const wide: Arms = ['34,46,3.4 20,46,2.4 8,38,2.4', '54,46,3.4 64,52,2.4 72,44,2.4'];

function arms(c: Canvas, both: Arms) {
  for (const arm of both ?? []) {
    c.part(bone, rope(arm), { line: 'iron' });
    const [x, y] = points(arm).at(-1)! as [number, number];
    c.rows(
      Math.round(x) - 4,
      Math.round(y) - 1,
      ['.wwwwww.', 'TTTTTTTt', 'wwwwwwwf', 'TTTTTTTt', 'wwwwwwwf', 'TTTTTTtt', '.wwwwwf.', '..wwff..'],
      { line: 'slate' },
    );
  }
}

/** Everything below the chin; the axis may lean forward with the pose. */
function osbrickBody(both: Arms, { width = 64, axis = 30, bent = 0, wave = 0 } = {}): Canvas {
  const c = new Canvas(width, 109);
  const far = width - 2;
  c.part(
    cobalt,
    blob(
      `${axis + 4},40 ${axis + 16},38 ${axis + 24},46 ${far},${44 + wave} ${far - 1},60 ${far - 4},${78 - wave} ${far - 10},72 ${far - 16},${86 + wave} ${axis + 10},76`,
    ),
    { depth: 5 },
  );
  for (const fold of [0, 7])
    c.fill(rope(`${axis + 16 + fold},48,.7 ${axis + 19 + fold},60,.8 ${axis + 16 + fold},72,.6`), 'navy');
  for (const side of [-1, 1]) {
    const hip = axis - bent / 2 + side * 6;
    c.part(bone, rope(`${hip},68,2.4 ${hip + side * 2},82,1.9 ${hip + side},96,2`), { line: 'iron' });
    c.part(honey, rope(`${hip + side},92,4.6 ${hip + side * 2},102,5 ${hip + side * 8},104,4.2`), { depth: 3 });
    c.rows(Math.round(hip + side) - 5, 89, ['TTTTTTTTTT', 'tttttttttt']);
  }
  for (const y of [36, 40, 60, 64])
    c.part(bone, ellipse(axis - (y > 50 ? bent / 2 : 0), y, 3.6, 2.4), { depth: 1, line: 'iron' });
  c.part(bone, ellipse(axis - bent / 2, 68, 9.4, 3.6), { line: 'iron' });
  c.part(steel, lathe(axis, '41,11 47,14.6 54,13.6 61,8'), { depth: 6, drop: 3, rim: 2 });
  c.part(steel, box(axis - 15, 38, 30, 4), { depth: 2, line: 'slate' });
  c.rows(axis + 3, 49, ['iii..', '.iii.', '..iwi', '...ww']);
  c.rows(axis - 11, 46, ['w.', 'w.', 'ww', 'w.']);
  arms(c, both);
  c.part(gold, ellipse(axis + 14, 41, 3.4), { depth: 1, line: 'navy', glows: true });
  return c.outline('bone');
}

const overlay = (draw: (c: Canvas, frame: number) => unknown) => (frame: number) => {
  const c = new Canvas(64, 109);
  draw(c, frame);
  return c.outline('bone');
};
const book = [
  '.wwwwww.wwwwww.',
  'wFFFFFwwwFFFFFw',
  'wwwwwwwwwwwwwww',
  'wFFFFwwwwwFFFFw',
  'wwwwwwwwwwwwwww',
  'wFFFFFwwwFFFwww',
  'CCCCCCCCCCCCCCC',
  '.CCCCCC.CCCCCC.',
];

/** The secret style: every piece lies where a curious cursor will look for it. */
function dressedUp(): Canvas {
  const c = new Canvas(70, 119);
  for (const [x, foot] of [
    [25, 18],
    [45, 51],
  ] as const)
    c.part(navy, rope(`${x},88,5 ${x},100,4.6 ${x},110,4.2`), { depth: 2 }).part(
      cherry,
      ellipse(foot, 115, 10.4, 3.4),
      { line: 'ink' },
    );
  // A striped jersey with the number of the only team he was ever picked for.
  c.part(cream, lathe(34.5, '53,13.4 60,13.4 70,12 74,12'), { depth: 4 });
  c.weave('cream', 'teal', (_, y) => y > 56 && y < 73 && y % 5 < 2);
  c.part(white, box(29, 58, 12, 13), { depth: 0, line: 'petrol' });
  c.rows(33, 60, ['.CC.', 'CCC.', '.CC.', '.CC.', '.CC.', '.CC.', '.CC.', 'CCCC', 'CCCC']);
  c.part(cobalt, lathe(34.5, '72,12 82,12.4 92,15'), { depth: 4 });
  c.part(gold, box(22, 74, 25, 5), { depth: 1 });
  c.rows(32, 74, ['wwww', 'w..w', 'w..w', 'wwww']);
  c.part(bone, [rope('15,54,3 8,68,2.6 17,80,2.2'), rope('56,56,3 60,72,2.6 59,90,2.2')], { line: 'iron' });
  // Pads for a game that nobody has explained to him: two shells, one over the other.
  for (const [x, y, half] of [
    [15, 46, 6],
    [56.5, 48, 8.6],
  ] as const)
    for (const [drop, wide] of [
      [7, 0],
      [0, -1],
    ] as const)
      c.part(
        white,
        lathe(x, `${y + drop},${half * 0.4} ${y + drop + 2},${half * 0.8 + wide} ${y + drop + 8},${half + wide}`),
        {
          depth: 2,
          line: 'cherry',
        },
      );
  c.part(white, [ellipse(17, 80, 5.4, 3.6), ellipse(59.5, 91.5, 7.4, 4.6)], { line: 'slate' });
  c.rows(54, 50, ['..C..', 'CCCCC', '.CCC.', 'C...C']);
  // A scarf, one end thrown over the shoulder.
  c.part(cherry, [rope('23,49,3 34,51.4,3.2 46,49,3'), rope('45,50,2.8 47,58,2.8 46,66,3')], { depth: 2 });
  c.weave('cherry', 'honey', (x, y) => y > 60 && y < 66 && y % 3 === 0 && x > 42);
  return c.outline('bone');
}
const coolHat = () =>
  new Canvas(70, 119)
    .part(cherry, [blob('20,21 21,8 30,2 42,2 47,8 45,21'), rope('44,4,2.6 46.4,16,2.4 46.6,34,2.2')], { depth: 3 })
    .part(white, box(19, 17, 26, 5), { depth: 1, line: 'fog' })
    .part(white, ellipse(53, 29.6, 4.6, 5.2), { line: 'fog' })
    .rows(28, 7, ['....y....', '...yyy...', 'yyyyyyyyy', '.yyyyyyy.', '..yyyyy..', '.yyy.yyy.', '.y.....y.'])
    .outline('bone');

/** It fits under the hat; open, its contents do not. */
const spaghetti = (frame: number) => {
  const c = new Canvas(44, 30);
  if (frame)
    for (const side of [-1, 1])
      for (const out of [0, 3, 6])
        c.part(
          gold,
          rope(`${22 + side * 5},18,1 ${22 + side * (10 + out)},15,1 ${22 + side * (12 + out)},${28 - out},1`),
          { depth: 0, raw: true, line: 'rust' },
        );
  c.part(cobalt, box(14, 17, 16, 12), { depth: 2 });
  if (frame) c.part(cobalt, [polygon('14,17 8,14 9,19 14,21'), polygon('30,17 36,14 35,19 30,21')], { depth: 1 });
  return c.rows(17, 20, ['yywywyywyy', 'wyywyywyyw', 'ywyywyywyy', 'CCCCCCCCCC']).outline('bone');
};

// ---- Gribb: a pear with a bobble, both hands in one pouch.

function gribb(expression: Expression, sunk = 0, wound = false): Canvas {
  const c = new Canvas(56, 80);
  c.part(bone, [ellipse(18, 77, 7.4, 2.8), ellipse(38, 77, 7.4, 2.8)], { line: 'iron' });
  c.part(rust, lathe(28, '46,12 52,18 62,23 70,23 75,17'), { depth: 6, drop: 2 });
  c.part(copper, [rope('10,54,4 7,64,4.8 18,69,4.4'), rope('46,54,4 49,64,4.8 38,69,4.4')], { line: 'bark' });
  c.part(copper, lathe(28, '60,9 66,12 73,12.4'), { depth: 2, line: 'bark' });
  c.weave('copper', 'rust', (x, y) => y > 50 && (x + y) % 6 === 0);
  c.weave('rust', 'bark', (x, y) => y > 50 && (x - y + 200) % 6 === 0);
  if (wound) c.fill(rope('14,50,1.2 26,60,1.6 40,70,1.2'), 'cherry').fill(rope('16,51,.5 26,59,.6 38,68,.5'), 'coral');
  c.outline('bone');
  const body = pressed(c, sunk, 10);
  return body.put(gribbHead(moodOf(expression), false), -5, sunk - 3);
}
const gribbFaces: readonly Expression[] = [
  ['neutral', { lids: [0.3, 0.26] }],
  ['strain', { sweat: false }],
  ['shut', { mouth: 'smile' }],
  ['laugh', { blush: false }],
  'doubt',
  ['neutral', { left: 'smiling', lids: [0.3, 0.26] }],
  'blank',
];
const gribbFalls: readonly (readonly [Expression, number])[] = [
  ['shock', 0],
  ['strain', 0],
  [['tired', { sweat: true }], 2],
  ['tired', 4],
  [['laugh', { blush: false }], 6],
  ['tired', 8],
  ['shut', 10],
  [['shut', { mouth: 'smile' }], 12],
];

const plainArms: Draw = frames(2, wave => osbrickBody(undefined, { wave }), 10);

export const brothers: Pictures = {
  ...Object.fromEntries(
    Object.entries(heads).map(([name, expression]) => [
      `ibcOsbrick${name}`,
      frames(2, frame => skull(moodOf(expression), frame === 1), 4),
    ]),
  ),
  ibcOsbrickBattle: frames(2, wave => osbrickBody(akimbo, { wave: wave * 2 }), 10),
  ibcOsbrickBattleBlackoutA: plainArms,
  ibcOsbrickBattleBlackoutB: plainArms,
  ibcOsbrickBattleOpen: frames(2, wave => osbrickBody(wide, { width: 78, axis: 44, bent: 6, wave: wave * 2 }), 10),
  ibcOsbrickHeadless: once(() => osbrickBody(akimbo)),
  ibcOsbrickDateOMG: frames(
    2,
    overlay((c, frame) =>
      arms(c, [`20,44,3.4 8,36,2.4 10,${24 - frame},2.4`, `40,44,3.4 52,36,2.4 50,${24 - frame},2.4`]),
    ),
    3,
  ),
  ibcOsbrickDateRead: frames(
    2,
    overlay((c, frame) => {
      arms(c, ['20,44,3.4 12,56,2.4 20,60,2.4', '40,44,3.4 48,56,2.4 40,60,2.4']);
      c.rows(22, 50 + frame, book, { line: 'ink' });
    }),
    15,
  ),
  ibcOsbrickDateSwipe: frames(
    4,
    overlay((c, frame) =>
      arms(c, [
        '20,44,3.4 10,54,2.4 14,64,2.4',
        [
          '40,44,3.4 52,38,2.4 56,26,2.4',
          '40,44,3.4 50,46,2.4 56,37,2.4',
          '40,44,3.4 36,52,2.4 24,54,2.4',
          '40,44,3.4 32,54,2.4 18,52,2.4',
        ][frame]!,
      ]),
    ),
    3,
  ),
  ibcOsbrickSecretStyle: frames(2, dressedUp, 10),
  ibcOsbrickCoolhat: once(coolHat),
  ibcOsbrickCoolhatUnder: once(() =>
    new Canvas(70, 119).part(wine, ellipse(33, 21, 13, 3.4), { line: false }).outline('bone'),
  ),
  ibcOsbrickSpagbox: frames(2, spaghetti),
  ...wrapped('Osbrick', { head: osbrickPortrait, coat: steel, height: 108, faces: ['shut', 'sad', 'angry', 'cry'] }),
  ibcGribbBattle: frames(
    gribbFaces.length,
    frame => (frame === 1 ? leaning(gribb(gribbFaces[1]!)) : gribb(gribbFaces[frame]!)),
    10,
  ),
  ibcGribbDeath: frames(gribbFalls.length, frame => gribb(gribbFalls[frame]![0], gribbFalls[frame]![1], frame > 0), 10),
  ...wrapped('Gribb', {
    head: gribbHead,
    coat: rust,
    height: 84,
    faces: ['shut', 'tired', ['angry', { mouth: 'smile' }], 'blank'],
  }),
};
