/*
 * Draws Osbrick and Gribb for the battle and collects the results in one table from picture key to
 * drawing function. Osbrick comes in layers that the same coordinates hold together: a body
 * without a head, exchangeable heads, and moving arms that bring their own copy of the pot. Gribb
 * is drawn whole, with the head from his portrait. Parts are painted from back to front, so the
 * order of the calls decides what hides what.
 */
import { blob, box, Canvas, ellipse, lathe, type Points, pixel, points, rope, where } from '#art/kit';
import { stuff } from '../materials';
import { face } from '../portraits/face';
import { head as gribbHead } from '../portraits/gribb';
import { type Expression, type Mood, type Mouth, moodOf } from '../portraits/moods';
import { head as osbrickPortrait } from '../portraits/osbrick';
import { wrapped } from './bound';
import { type Draw, frames, leaning, once, type Pictures, pressed } from './stage';

const { bone, cherry, cobalt, copper, cream, gold, honey, navy, petrol, rust, steel, teal, white } = stuff;

// ---- Osbrick: a flagpole with a flag. His 23 heads of one size are exchanged on the body.

/** A brick with a drawer for a jaw, as in his portraits. */
function skull(mood: Mood, talks: boolean): Canvas {
  // Every expression is drawn on this one size, and the skull stays at the same place in it, so
  // heads can be exchanged without a jump.
  const c = new Canvas(24, 36);
  const x = 12;
  // How far the drawer slides down. An expression whose mouth is already open gives 4 in both
  // frames, so that head doesn't move when it talks.
  const gape = talks || mood.mouth === 'open' || mood.mouth === 'o' ? 4 : 0;
  // 1 bends the lip up, -1 down; a mouth that isn't listed gets no lip line.
  const bends: Partial<Record<Mouth, number>> = { smile: 1, open: 1, grin: 1, smirk: 1, frown: -1, wave: -1, grit: -1 };
  const bend = bends[mood.mouth] ?? 0;
  // The dark gap reaches from row 21 to 27, while the lowered drawer starts at 26 and covers its
  // end, so no hole is left between them.
  if (gape) c.fill(box(4, 21, 16, gape + 3), 'wine');
  c.part(bone, box(3, 22 + gape, 18, 9), { drop: 1, line: 'ink' });
  c.part(bone, lathe(x, '1,9.6 2,11 14,11 17,9 21.6,8.6'), { depth: 3, drop: 0, line: 'ink' });
  // The lip curves over the drawer: up at its ends when he smiles, down when he doesn't.
  if (bend) c.fill(bend > 0 ? [box(4, 20, 3, 1), box(17, 20, 3, 1)] : box(8, 20, 8, 1), 'ink');
  // Clenched teeth fill the whole width; otherwise four single ones hang down.
  if (mood.mouth === 'teeth' || mood.mouth === 'grit')
    c.rows(5, 19, ['eeeeeeeeeeeeee', 'ewwewwewwewwee', 'ewwewwewwewwee']);
  else for (const tooth of [5, 8, 15, 18]) c.rows(tooth, 18, ['i', 'i']);
  c.rows(x - 1, 17, ['oo', 'oo']);
  // Sits on the drawer and goes down with it.
  c.rows(x - 2, 24 + gape, ['.yy.', 'ykya', 'yyaa', '.aa.'], { line: 'rust', glows: true });
  const brows = { color: 'fog', thick: 0.9, rise: 1 } as const;
  // The skull ends right above his brows.
  const raised = Math.min(2, mood.raised ?? 0);
  // Negative heights are cut at -2, so -3 becomes -2; others pass unchanged.
  const lifted = mood.brows.map(height => Math.max(-2, height)) as [number, number, number];
  // The mouth is turned off because lip, teeth and drawer are painted above, and the tear because
  // his own tears follow below.
  face(
    c,
    { x, y: 12, gap: 2.6, rx: 3.8, ry: 4, skin: 'bone', iris: 'ink', brows, mouth: false, blushIn: 1, sweat: [18, 2] },
    { ...mood, brows: lifted, raised, tear: false },
  );
  if (mood.tear) c.rows(5, 15, ['S', 'S', '.', 'S']).rows(18, 16, ['S', '.', 'S', 'S']);
  return c.outline('bone');
}

/**
 * Each name becomes the end of a picture key: "Blush" gives ibcOsbrickBlush. A pair is a named
 * mood with some of its values replaced.
 */
const heads: Readonly<Record<string, Expression>> = {
  Anime: 'star',
  Blank: 'blank',
  Blush: 'blush',
  BlushRefuse: ['angry', { blush: true, mouth: 'wave' }],
  Closed: 'shut',
  Confident: ['smile', { brows: [1, -1, -1], raised: 2, blush: false }],
  Deadpan: ['neutral', { lids: [0.4, 0.4] }],
  Determined: ['smile', { brows: [2, 0, -2], blush: false }],
  Eyeroll: ['side', { eyes: 'wide', look: 2 }],
  FakeAnger: ['angry', { mouth: 'smile' }],
  Happ: ['smile', { blush: false }],
  HappAgain: ['laugh', { blush: false }],
  Mad: 'angry',
  Nooo: ['cry', { mouth: 'open' }],
  Owwie: ['pain', { sweat: false }],
  Shock: 'shock',
  Side: 'side',
  Sly: 'sly',
  Smacked: ['cry', { tear: false, mouth: 'o' }],
  Sus: 'doubt',
  Sweat: 'sweat',
  TopBlush: ['laugh', { mouth: 'smile' }],
  Weary: 'tired',
};

type Arms = readonly Points[];
const akimbo: Arms = ['18,43,3 5,51,2.4 11,66,2.4', '42,43,3 55,51,2.4 49,66,2.4'];
/**
 * The shoulders lie 14 pixels further right than in the other pose, because this one is drawn on a
 * wider canvas with its axis at 44 instead of 30.
 */
const wide: Arms = ['32,43,3 19,47,2.4 8,37,2.4', '56,43,3 67,52,2.4 74,43,2.4'];

const glove = [
  '.wwwwwww.',
  'TTTTTTTTt',
  'TTTTTTTTt',
  'wwwwwwwwf',
  'wwwwwwwwf',
  'TTTTTTTTt',
  'TTTTTTTtt',
  '.wwwwwff.',
  '..wwwff..',
];

function arms(c: Canvas, list: Arms) {
  for (const arm of list) {
    c.part(bone, rope(arm), { line: 'iron' });
    const [x, y] = points(arm).at(-1)! as [number, number];
    // The last point of an arm is the wrist, and the glove is hung around it: an arm that ends at
    // 11,66 gets its glove at 6,64.
    c.rows(Math.round(x) - 5, Math.round(y) - 2, glove, { line: 'slate' });
  }
}

/** His cape: pinned to one shoulder, it stands off like a flag, whether there is a wind or not. */
function flag(c: Canvas, from: number, wave: number) {
  // One wave runs along the cloth. It moves the edges and also chooses the colors, so folds and
  // outline stay together; a larger wave number pushes it away from the shoulder.
  const swing = (x: number) => Math.sin((x - from) / 4.4 - wave * 0.7);
  // 0 at the shoulder and 1 from twelve pixels on: pinned cloth hardly moves, free cloth swings
  // fully and is taller.
  const spread = (x: number) => Math.min(1, Math.max(0, (x - from) / 12));
  c.part(
    cobalt,
    where((x, y) => {
      // Runs from 0 at the upper edge to 1 at the lower one. At the shoulder the cloth covers rows
      // 41 to 62; where it is fully spread it is 33 high and shifts by up to 2.
      const down = (y - 41 - swing(x) * 2 * spread(x)) / (21 + 12 * spread(x));
      // 0 halfway down and 1 at both edges.
      const off = Math.abs(2 * down - 1);
      // The far end is notched: the cloth reaches 20 pixels out in the middle and nearly 28 at its
      // edges, with the outermost corners cut by one more. It begins 8 pixels inside the shoulder,
      // where the pot later hides it.
      return x > from - 8 && off < 1 && x < from + 28 - 8 * (1 - off) - (off > 0.93 ? 1 : 0);
    }),
    {
      depth: 0,
      rim: 0,
      detail: part =>
        part.each((_, x, y) => {
          // Adding a share of the height makes the folds lean instead of standing upright.
          const light = swing(x + (y - 42) / 7);
          return pixel(light > 0.5 ? 'navy' : light < -0.86 ? 'sky' : 'cobalt');
        }),
    },
  );
}

/** The largest pot of the kitchen, hung in front of his ribs. It has a dent for each of his victories. */
function pot(c: Canvas, axis: number) {
  // The handles come before the pot, which covers their inner parts.
  for (const side of [-1, 1]) {
    const x = axis + side * 16;
    c.part(gold, box(x - 5, 46, 10, 10), { depth: 1, drop: 2, line: 'rust' });
    c.fill(box(x - 3, 48, 6, 5), 'ink');
  }
  // Pairs of a row and half the width there: the pot is about 28 wide and narrows to 18 at the
  // bottom.
  c.part(steel, lathe(axis, '42,13.6 46,14 57,14 61,13 63,11 64,9'), { depth: 6, drop: 3, rim: 2, line: 'slate' });
  c.fill(box(axis - 10, 45, 2, 12), 'white');
  c.part(steel, box(axis - 16, 39, 32, 4), { depth: 2, drop: 1, line: 'slate' });
  c.fill(box(axis - 15, 39, 26, 1), 'white');
  c.rows(axis + 1, 48, ['.iii..', 'iisii.', '.iiiiw', '..wwww', '....w.']);
  c.rows(axis - 5, 56, ['iii.', '.iiw', '..ww']);
}

/** What an arrest consists of, in 25 points. It hangs from his hand. */
function list(c: Canvas, x: number, y: number) {
  c.part(white, box(x, y, 13, 23), { depth: 0, line: 'slate' });
  for (let row = 0; row < 5; row++)
    c.fill(box(x + 2, y + 4 + row * 4, 2, 2), 'slate').fill(box(x + 5, y + 4 + row * 4, row % 2 ? 4 : 6, 1), 'iron');
}

/**
 * Sits one pixel beyond the point where the cape starts to spread, and must be painted after the
 * pot to stay visible.
 */
const pin = (c: Canvas, axis: number) =>
  c.part(gold, ellipse(axis + 14, 41, 3.6), { depth: 1, line: 'navy', glows: true });

/** Everything below the chin; the axis may lean forward with the pose. */
function osbrickBody(both: Arms = [], { width = 72, axis = 30, bent = 0, wave = 0, reads = false } = {}): Canvas {
  const c = new Canvas(width, 109);
  // First of all, so that everything else stands in front of the cape.
  flag(c, axis + 13, wave);
  for (const side of [-1, 1]) {
    // The hips stay behind when he leans. With the axis at 44 and a bend of 6 their middle is at
    // 41, so the legs start at 35 and 47.
    const hip = axis - bent / 2 + side * 6;
    const boot = hip + side * 2;
    c.fill(ellipse(boot, 89.4, 6, 1.8), 'bark');
    c.part(bone, rope(`${hip},69,2.2 ${boot},82,1.8 ${boot},90,1.8`), { line: 'iron' });
    // Boots for two of him.
    c.part(honey, rope(`${boot},95,5.6 ${boot + side},101,6 ${boot + side * 10},102.4,5.4`), { depth: 3 });
    c.part(teal, box(boot - 6, 90, 12, 3), { depth: 2, drop: 0, line: false });
  }
  // One joint shows above the pot and one below it; only the lower one goes back with the hips.
  for (const y of [37, 66])
    c.part(bone, ellipse(axis - (y > 50 ? bent / 2 : 0), y, 3.6, 2.4), { depth: 1, line: 'iron' });
  c.part(bone, ellipse(axis - bent / 2, 69.4, 9.4, 3.4), { line: 'iron' });
  // Before the arms, so that the glove closes over the upper edge of the sheet.
  if (reads) list(c, 2, 70);
  // The shoulders start within the outline of the pot, which is painted next and hides them.
  arms(c, both);
  pot(c, axis);
  pin(c, axis);
  return c.outline('bone');
}

/**
 * Where an arm is split in two, the second part has to start at the point where the first one
 * ends, or the elbow shows a gap.
 */
interface Reach {
  /** Arms that start behind the pot and stay there. */
  beside?: Arms;
  /** Arms that come round to the front of it: down to the elbow, and on from there. */
  around?: readonly (readonly [upper: Points, fore: Points])[];
}

/** Arms that move by themselves lie over his body, so they bring along the pot that hides his shoulders. */
const overlay =
  (reach: (frame: number) => Reach, held?: (c: Canvas, frame: number) => unknown) =>
  (frame: number): Canvas => {
    // The same size and axis as the body has by default, so both can lie on each other without an
    // offset. Another size here would move the pot away from the one below.
    const c = new Canvas(72, 109);
    const { beside = [], around = [] } = reach(frame);
    for (const [upper] of around) c.part(bone, rope(upper), { line: 'iron' });
    arms(c, beside);
    pot(c, 30);
    pin(c, 30);
    // Forearms and their gloves follow after the pot, and so pass in front of it, while the upper
    // arms stay behind.
    arms(
      c,
      around.map(([, fore]) => fore),
    );
    // What he holds lies over his gloves, but still comes before the outline, which thus runs
    // around it as well.
    held?.(c, frame);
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

/** Osbrick dressed up for the date: every piece lies where the player will look for it with the heart. */
function dressedUp(): Canvas {
  // The hat and what is under it use a canvas of this size too, so their coordinates are the same
  // as here.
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
  // Two rows of every five: 60 and 61, 65 and 66, 70 and 71. The white field comes afterwards, so
  // no stripe crosses it.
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
          line: 'petrol',
        },
      );
  // The gloves lie at the ends of the two arms above, 17,80 and 59,90, and have to move along with
  // them.
  c.part(white, [ellipse(17, 80, 5.4, 3.6), ellipse(59.5, 91.5, 7.4, 4.6)], { line: 'slate' });
  c.rows(54, 50, ['..T..', 'TTTTT', '.TTT.', 'T...T']);
  // A scarf, one end thrown over the shoulder.
  c.part(honey, [rope('23,49,3 34,51.4,3.2 46,49,3'), rope('45,50,2.8 47,58,2.8 46,66,3')], { depth: 2 });
  // Above row 56 the scarf lies across and its stripes are upright; the end that hangs down gets
  // level ones. The limits in x and y keep the stripes to the scarf.
  for (const yarn of ['honey', 'copper'] as const)
    c.weave(yarn, 'teal', (x, y) => (y < 56 ? x > 20 && x < 44 && x % 6 < 2 : x > 42 && x < 51 && y < 70 && y % 5 < 2));
  return c.outline('bone');
}
/** It is flat, so that all of it can be seen when he lifts it. */
const coolHat = () =>
  new Canvas(70, 119)
    .part(teal, [blob('18,20 20,12 28,11 40,11 46,12 47,20'), rope('44,13,2 46.4,20,2.4 46.6,34,2.2')], { depth: 3 })
    .part(white, box(19, 17, 26, 5), { depth: 1, line: 'fog' })
    .part(cherry, ellipse(53, 29.6, 4.6, 5.2), { line: 'ink' })
    .rows(28, 12, ['...y...', 'yyyyyyy', '.yyyyy.', '.yy.yy.'])
    .outline('bone');

/** The present under Osbrick's hat, shut and open. Open, the spaghetti no longer fit there. */
const spaghetti = (frame: number) => {
  const c = new Canvas(44, 30);
  // Frame 0 is the shut box. In frame 1 the noodles are painted before the box, so that its front
  // hides their lower part.
  if (frame)
    c.part(gold, [ellipse(22, 20, 8.6, 4), rope('15,18,1.4 11,21,1.4 11,25,1'), rope('29,18,1.4 33,21,1.4 33,24,1')], {
      depth: 1,
      line: 'rust',
    }).weave('honey', 'copper', (x, y) => (y + Math.round(Math.sin(x))) % 2 === 0);
  c.part(cobalt, box(14, 21, 16, 8), { depth: 2 });
  return c.rows(17, 23, ['yywywyywyy', 'wyywyywyyw', 'ywyywyywyy', 'CCCCCCCCCC']).outline('bone');
};

// ---- Gribb: a pear with a bobble, both hands in one pouch.

function gribb(expression: Expression, sunk = 0, wound = false): Canvas {
  const c = new Canvas(56, 80);
  c.part(bone, [ellipse(18, 77, 7.4, 2.8), ellipse(38, 77, 7.4, 2.8)], { line: 'iron' });
  c.part(rust, lathe(28, '46,12 52,18 62,23 70,23 75,17'), { depth: 6, drop: 2 });
  // Both arms end inside the area of the pouch. It is painted next and covers the hands.
  c.part(copper, [rope('10,54,4 7,64,4.8 18,69,4.4'), rope('46,54,4 49,64,4.8 38,69,4.4')], { line: 'bark' });
  c.part(copper, lathe(28, '60,9 66,12 73,12.4'), { depth: 2, line: 'bark' });
  // The two sets of lines run along opposite diagonals, six pixels apart, and stay below row 50.
  c.weave('copper', 'rust', (x, y) => y > 50 && (x + y) % 6 === 0);
  c.weave('rust', 'bark', (x, y) => y > 50 && (x - y + 200) % 6 === 0);
  // A narrow light line inside a wider dark one.
  if (wound) c.fill(rope('14,50,1.2 26,60,1.6 40,70,1.2'), 'cherry').fill(rope('16,51,.5 26,59,.6 38,68,.5'), 'coral');
  c.outline('bone');
  const body = pressed(c, sunk, 10);
  // The head keeps its shape and is only lowered, by as much as the body is pressed. It goes on
  // after the outline and covers it at the neck.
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
/**
 * Each entry is one frame: a face and how far he has sunk, from 0 to 12. The wound shows from the
 * second frame on.
 */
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

/**
 * Without a list of arms the body gets none at all; only the cape moves between the two frames.
 * Two keys share this function.
 */
const plainArms: Draw = frames(2, wave => osbrickBody(undefined, { wave }), 10);

/**
 * The heads are spread in first, so a head whose name equals a later key would be replaced without
 * notice.
 */
export const brothers: Pictures = {
  ...Object.fromEntries(
    Object.entries(heads).map(([name, expression]) => [
      `ibcOsbrick${name}`,
      frames(2, frame => skull(moodOf(expression), frame === 1), 4),
    ]),
  ),
  ibcOsbrickBattle: frames(2, wave => osbrickBody(akimbo, { reads: true, wave: wave * 2 }), 10),
  ibcOsbrickBattleBlackoutA: plainArms,
  ibcOsbrickBattleBlackoutB: plainArms,
  ibcOsbrickBattleOpen: frames(2, wave => osbrickBody(wide, { width: 86, axis: 44, bent: 6, wave: wave * 2 }), 10),
  ibcOsbrickHeadless: once(() => osbrickBody(akimbo, { reads: true })),
  ibcOsbrickDateOMG: frames(
    2,
    overlay(frame => ({ beside: [`18,43,3 6,38,2.4 9,${25 - frame},2.4`, `42,43,3 54,38,2.4 52,${25 - frame},2.4`] })),
    3,
  ),
  ibcOsbrickDateRead: frames(
    2,
    overlay(
      () => ({
        around: [
          ['18,43,3 6,50,2.4 8,59,2.4', '8,59,2.4 14,63,2.4 19,62,2.4'],
          ['42,43,3 54,50,2.4 52,59,2.4', '52,59,2.4 46,63,2.4 42,62,2.4'],
        ],
      }),
      (c, frame) => c.rows(23, 51 + frame, book, { line: 'ink' }),
    ),
    15,
  ),
  ibcOsbrickDateSwipe: frames(
    4,
    overlay(frame => {
      const [left] = akimbo;
      // Ends at 52,56, where both forearms below begin.
      const upper = '42,43,3 55,48,2.4 52,56,2.4';
      // One entry for each of the four frames: the right arm comes down at his side in the first
      // two, then sweeps across the pot, first to x = 32 and then to 20. The left arm rests
      // throughout.
      return [
        { beside: [left, '42,43,3 56,39,2.4 60,27,2.4'] },
        { beside: [left, '42,43,3 55,48,2.4 62,40,2.4'] },
        { beside: [left], around: [[upper, '52,56,2.4 42,58,2.4 32,56,2.4'] as const] },
        { beside: [left], around: [[upper, '52,56,2.4 36,58,2.4 20,54,2.4'] as const] },
      ][frame];
    }),
    3,
  ),
  ibcOsbrickSecretStyle: frames(2, dressedUp, 10),
  ibcOsbrickCoolhat: once(coolHat),
  ibcOsbrickCoolhatUnder: once(() =>
    new Canvas(70, 119).part(petrol, ellipse(33, 21, 13, 3.4), { line: false }).outline('bone'),
  ),
  ibcOsbrickSpagbox: frames(2, spaghetti),
  ...wrapped('Osbrick', { head: osbrickPortrait, coat: steel, height: 108, faces: ['shut', 'sad', 'angry', 'cry'] }),
  ibcGribbBattle: frames(
    gribbFaces.length,
    frame => (frame === 1 ? leaning(gribb(gribbFaces[1])) : gribb(gribbFaces[frame])),
    10,
  ),
  ibcGribbDeath: frames(gribbFalls.length, frame => gribb(gribbFalls[frame][0], gribbFalls[frame][1], frame > 0), 10),
  ...wrapped('Gribb', {
    head: gribbHead,
    coat: rust,
    height: 84,
    faces: ['shut', 'tired', ['angry', { mouth: 'smile' }], 'blank'],
  }),
};
