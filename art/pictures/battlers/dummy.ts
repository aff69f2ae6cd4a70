/*
 * Draws the practice dummy, his flowered cousin and the possessed one, and gathers the pictures in
 * one table keyed by name. A picture starts as an empty canvas, gets its shapes from back to
 * front, since later paint covers earlier, and ends with a bone outline round the finished
 * silhouette. Small painters for spring, straw, head, target and kerchief take a canvas and a
 * position, so the same pieces serve several figures. Faces are rows of letters laid over the
 * cloth. No drawing keeps state for the next one.
 */
import {
  blob,
  box,
  Canvas,
  type ColorName,
  ellipse,
  lathe,
  mix,
  pair,
  polygon,
  type Ramp,
  rope,
  where,
} from '#art/kit';
import { stuff } from '../materials';
import { breathing, frames, once, type Pictures, pressed } from './stage';

const { sand, white } = stuff;

// ---- The practice dummy. Morvena sewed him from a mattress, its spring and a potato sack, and gave him her ears.

/** A bedspring: turns that lean to one side, the widest at the bottom, and the dark between them. */
function spring(c: Canvas, x: number, bottom: number, half: number, turns = 3) {
  // Turns lie 4 rows apart, so three of them span 8 rows and four span 12. The slate box has just
  // that height and is inset by the number of turns, which keeps the dark inside the coils.
  const high = 4 * (turns - 1);
  c.fill(box(x - half + turns, bottom - high, 2 * (half - turns), high), 'slate');
  for (let turn = 0; turn < turns; turn++) {
    // Going up, a turn loses 1.2 of its reach on both sides: a half of 11.4 gives 11.4, then 10.2,
    // then 9.
    const [y, reach] = [bottom - 4 * turn, half - turn * 1.2];
    const arc = (from: number, to: number, color: ColorName) =>
      c.fill(
        where((px, py) => {
          // The position across the turn, from -1 at its left end to 1 at its right. The top edge
          // lies at y for -1 and for 0 but 2.4 higher for 1, and that is the lean.
          const way = (px - x) / reach;
          const top = y - 1.2 * way - 1.2 * way * way;
          return way > from && way < to && py > top && py < top + 2;
        }),
        color,
      );
    // The whole turn goes down first, then a light near the left end and a shadow at the right
    // one. In another order the fog would cover them.
    arc(-1, 1, 'fog');
    arc(-0.7, -0.3, 'white');
    arc(0.6, 1, 'iron');
  }
}

/** Coarse threads, which show where the light no longer falls straight on them. */
const sackcloth = (part: Canvas) =>
  part
    .weave('sand', mix('sand', 'clay', 0.28), (x, y) => (x + 2 * y) % 5 === 0 && y % 2 === 0)
    .weave('clay', mix('clay', 'sand', 0.4), (x, y) => (x + y) % 2 === 0 && y % 2 === 0);

/** The striped linen that mattresses are made of. */
const ticking = (part: Canvas, axis: number) => {
  // Counts whole columns away from the axis and picks the fourth of every four, so the stripes
  // mirror each other. With the axis at 27, columns 30 and 23 are both 3.5 away, which floors to
  // 3, and both are striped.
  const striped = (x: number) => Math.floor(Math.abs(x + 0.5 - axis)) % 4 === 3;
  // The swap is made tone by tone: the two lighter ones turn to sky and sand turns to cobalt, so a
  // stripe keeps the shading of the cloth it crosses.
  part.weave('cream', 'sky', striped).weave('white', 'sky', striped).weave('sand', 'cobalt', striped);
};

/** What it is filled with comes out of the sleeves. */
const straw = (c: Canvas, x: number, y: number, way: -1 | 1, up = 0) => {
  // Four stalks fan out, since their tips spread by 1.3 of the offset and their roots by 0.6. Odd
  // ones are 5.6 long and honey, even ones 4 long and amber. A positive up lifts the tips, a
  // negative one lets them hang.
  for (const [index, aside] of [-2.4, -0.8, 0.8, 2.4].entries())
    c.fill(
      rope([
        [x, y + aside * 0.6, 0.7],
        [x + way * (4 + (index % 2) * 1.6), y + aside * 1.3 - up, 0.6],
      ]),
      index % 2 ? 'honey' : 'amber',
    );
};

/** His good hat. */
const cup = [
  '.....wwwwf.......',
  '....fffffff......',
  '...wwwwwwwwf.www.',
  '..wwTwwTwwTwf..fw',
  '..wTTTTTTTTTf..fw',
  '.wwwTwwTwwTwwfwwf',
  '.wwwwwwwwwwwwfff.',
  'yyyyyyyyyyyyyya..',
];

/** The corners of his sack are rounded and lined. */
const ears = (c: Canvas, x: number, y: number) =>
  c
    .part(sand, pair(x, ellipse(x + 11, y, 3.6, 3.4)), { depth: 1 })
    .fill(pair(x, ellipse(x + 11.4, y + 0.4, 1.6, 1.5)), 'salmon');
/** The sack of his cousin has its corners as they came. */
const corners = (x: number, y: number) => pair(x, polygon(`${x + 6},${y + 2} ${x + 12.6},${y - 4} ${x + 10},${y + 5}`));

/**
 * The grids are 17 columns by 12 rows. dummyHead centers them by that width, so a new face has to
 * keep it.
 */
const faces = {
  /** A button, and beside it a hole out of which somebody looks. */
  still: [
    '..ooooo..........',
    '.oqqTTTo.........',
    'oqwwTTTto...ooo..',
    'oqwoToTto..owwoo.',
    'oTTTTTTto..owooo.',
    'oTToToTto..ooooo.',
    '.otTTTto....ooo..',
    '..ooooo..........',
    'uu..o.......o..uu',
    'uu..oo.b.b.oo..uu',
    '.....ooooooo.....',
    '.......b.b.......',
  ],
  glad: [
    '.................',
    '.................',
    '..ooo.......ooo..',
    '.ooooo.....ooooo.',
    'oo...oo...oo...oo',
    '.................',
    '.................',
    'uuu..ooooooo..uuu',
    'uuu..oCCCCCo..uuu',
    '.....ooccco......',
    '......oooo.......',
    '.................',
  ],
  shock: [
    '..oooo.....oooo..',
    '.owwwwo...owwwwo.',
    'owwwwwwo.owwwwwwo',
    'owwoowwo.owwoowwo',
    'owwoowwo.owwoowwo',
    'owwwwwwo.owwwwwwo',
    '.owwwwo...owwwwo.',
    '..oooo.....oooo..',
    '.......ooo.......',
    '......oCCCo......',
    '......oCCCo......',
    '.......ooo.......',
  ],
} as const;

/**
 * The ears are painted before the sack, which then hides their inner halves. The corners of the
 * cousin belong to the same part as the sack instead, so cloth and shading run through without a
 * border between them.
 */
function dummyHead(c: Canvas, x: number, y: number, face: keyof typeof faces, isCousin = false) {
  const sack = lathe(x, `${y - 10},7 ${y - 6},${isCousin ? 9 : 11} ${y},12.6 ${y + 4},12 ${y + 8},8`);
  if (!isCousin) ears(c, x, y - 7);
  c.part(sand, isCousin ? [sack, corners(x, y - 7)] : sack, { depth: 3, drop: 2, detail: sackcloth });
  // Eight columns to the left of the middle one, which centers a grid of 17: for x = 27 the face
  // fills columns 19 to 35, and for 19.5 columns 11 to 27.
  const left = Math.floor(x) - 8;
  // The hat takes the eight rows from y - 16 to y - 9, so one row of sack stays free above the
  // face, which starts at y - 7.
  c.rows(left, y - 7, faces[face]).rows(left, y - 16, cup, { line: 'ink' });
  // A flower for the hat.
  if (isCousin) c.rows(left - 1, y - 12, ['.RR.', 'RyyR', 'RyyR', '.RR.'], { line: 'wine' });
}

/** Rings to aim at, sewn on by somebody who was fond of it. */
const target = (c: Canvas, x: number, y: number) =>
  c
    .fill(ellipse(x, y, 6.4, 5.4), 'cherry')
    .fill(ellipse(x, y, 4.6, 3.8), 'cream')
    .fill(ellipse(x, y, 2.4, 2), 'cherry');

/** A neckerchief with a knot; his is cut from an old apron. */
const kerchief = (c: Canvas, x: number, y: number, { cloth = stuff.moss as Ramp, size = 1 } = {}) =>
  c
    .part(
      cloth,
      rope([
        [x - 9 * size, y - 1, 1.6 * size],
        [x, y + 1, 1.9 * size],
        [x + 9 * size, y - 1, 1.6 * size],
      ]),
      { depth: 1 },
    )
    .part(
      cloth,
      [
        polygon([
          [x + 4 * size, y],
          [x + 10 * size, y + 6 * size],
          [x + 5 * size, y + 7 * size],
        ]),
        ellipse(x + 5 * size, y + 1, 2 * size),
      ],
      { depth: 1 },
    );

/**
 * A hug changes nothing but the face here. Arms come before the mattress, so that their inner ends
 * vanish behind it.
 */
function dummy(hugged: boolean): Canvas {
  const c = new Canvas(54, 52);
  spring(c, 27, 48, 11.4);
  for (const way of [-1, 1] as const) straw(c, 27 + way * 20, 28, way);
  c.part(sand, pair(27, rope('34,29,3.4 41,28,3.2 46,28,2.8')), { detail: sackcloth });
  // The cuffs mirror each other about 27: the left one covers 9 to 10, the right one 44 to 45.
  c.fill([box(9, 25, 1, 6), box(44, 25, 1, 6)], 'cherry');
  c.part(stuff.cream, lathe(27, '25,7 29,10.4 35,11.4 40,8.6'), { depth: 3, detail: part => ticking(part, 27) });
  target(c, 25.5, 35);
  dummyHead(c, 27, 17, hugged ? 'glad' : 'still');
  // Head and mattress meet at row 25, the lower end of one profile and the upper end of the other.
  // The kerchief comes after both and lies over the join.
  kerchief(c, 27, 27);
  return c.outline('bone');
}

/**
 * Returns a function without parameters, because once wants something it can call. The choice of
 * face and hug is fixed when the table is built.
 */
const flowered =
  (face: 'glad' | 'shock', hugged = false) =>
  () => {
    const c = new Canvas(39, 58);
    spring(c, 19.5, 54, 11.4);
    // Hugged arms bend in towards the body and their ends go behind it, so there are no open
    // sleeves for straw to come out of.
    if (!hugged) for (const way of [-1, 1] as const) straw(c, 19.5 + way * 14, 25, way, 3);
    c.part(
      sand,
      hugged
        ? [rope('12,35,3.2 6,41,2.6 15,43,2.2'), rope('27,35,3.2 33,41,2.6 24,43,2.2')]
        : pair(19.5, rope('28,36,3.2 33,32,2.8 34,26,2.4')),
      { detail: sackcloth },
    );
    c.part(stuff.cream, lathe(19.5, '30,7 34,10.4 41,11.4 46,8.6'), { depth: 3, detail: part => ticking(part, 19.5) });
    c.rows(11, 35, [
      '..R.........',
      '.RyR....q...',
      '..R....qwq..',
      '........q...',
      '...L........',
      '..LyL...H...',
      '...L...HwH..',
      '........H...',
    ]);
    // The arm of whoever hugs lies across the mattress and its flowers, so it has to come after
    // both. Its two ends differ in color, white on the left and mint on the right.
    if (hugged)
      c.part(stuff.coral, rope('5,40,2.6 19,45,2.6 34,40,2.6'), { depth: 1 })
        .part(white, ellipse(6, 40, 2.6), { depth: 1 })
        .part(stuff.mint, ellipse(33, 40, 2.6), { depth: 1 });
    // A y of 22 puts the lower end of the head at row 30, just where the mattress begins. Moving
    // one means moving the other, and the kerchief with them.
    dummyHead(c, 19.5, 22, face, true);
    kerchief(c, 19.5, 32, { cloth: stuff.cherry });
    return c.outline('bone');
  };

/** The possessed one falls to pieces and comes back together: seams that glow, and something behind the button. */
const madEyes = {
  glare: [
    'oo.............oo',
    'oooo.........oooo',
    '.ooooo.....ooooo.',
    'oTqooooo.ooooo1o.',
    'oTToToTo.oo1331o.',
    'oTTTTTTo..o1331o.',
    '.oTTTTo....o11o..',
    '..oooo......oo...',
  ],
  struck: [
    '..oooo...........',
    '.oTTTTo..1.....1.',
    'oTTwwTTo..1...1..',
    'oTwoowTo...1.1...',
    'oTwoowTo....1....',
    'oTTwwTTo...1.1...',
    '.oTTTTo...1...1..',
    '..oooo...1.....1.',
  ],
  doubt: [
    '..........ooooo..',
    '.........o.....o.',
    '.oooooo..........',
    'oooooooo..oooo...',
    'oTToToTo.o1331o..',
    'oTTTTTTo.o1331o..',
    '.oTTTTo...o11o...',
    '..oooo.....oo....',
  ],
  wide: [
    '..oooo....oooo...',
    '.oqTTTo..o1111o..',
    'oqwTTTTo.o1331o..',
    'oTToToTo.o1331o..',
    'oTTTTTTo.o1331o..',
    'oTToToTo.o1331o..',
    '.oTTTTo..o1111o..',
    '..oooo....oooo...',
  ],
  worry: [
    '.....oo..oo......',
    '..ooo......ooo...',
    '..oooo....oooo...',
    '.oqTTTo..o1331o..',
    'oTToToTo.o1331o..',
    'oTTTTTTo..o11o...',
    '.oTTTTo....oo....',
    '..oooo...........',
  ],
  calm: [
    '..oooo...........',
    '.oqTTTo..........',
    'oqwTTTTo..oooo...',
    'oTToToTo.oo..oo..',
    'oTTTTTTo.o....o..',
    'oTToToTo.........',
    '.oTTTTo..........',
    '..oooo...........',
  ],
} as const;
/** A seam that has come open, and the threads that still hold it. */
const madMouths = {
  teeth: ['oo...........oo', 'o3ooooooooooo3o', '.o33o33o33o33o.', '..ooooooooooo..'],
  open: ['....ooooooo....', '...o1333331o...', '...o1333331o...', '....ooooooo....'],
  shout: ['ooooooooooooooo', 'o33o33o3o33o33o', 'o13o33o3o33o31o', '.ooooooooooooo.'],
  line: ['...............', '...b..b..b..b..', '.ooooooooooooo.', '...b..b..b..b..'],
  small: ['...............', '.....ooooo.....', '....o.....o....', '...............'],
  smile: ['..o.........o..', '...oo.....oo...', '....ooooooo....', '...............'],
} as const;
/**
 * The index is the frame number, so the order is part of the animation, and the length has to
 * match the 10 given to frames. Frame 3, for instance, pairs the glare of frame 0 with another
 * mouth.
 */
const madFaces: readonly (readonly [keyof typeof madEyes, keyof typeof madMouths])[] = [
  ['glare', 'teeth'],
  ['struck', 'open'],
  ['doubt', 'line'],
  ['glare', 'shout'],
  ['wide', 'open'],
  ['worry', 'small'],
  ['wide', 'teeth'],
  ['wide', 'line'],
  ['calm', 'line'],
  ['calm', 'smile'],
];
/** A seam through which one sees what is inside now. */
const seam = (c: Canvas, line: string) => {
  // Adds a radius to each point, as rope expects: '3,12 11,15' becomes '3,12,1.5 11,15,1.5' for
  // the red and ends in .6 for the yellow. The thin rope goes on top, so red remains on both sides
  // of it.
  const [wide, thin] = [1.5, 0.6].map(radius => rope(line.replace(/(\S+)/g, `$1,${radius}`)));
  return c.fill(wide, 'signalRed').fill(thin, 'signalYellow');
};
const madHead = (frame: number) => {
  const c = new Canvas(28, 27);
  c.part(sand, [lathe(14, '6,7 9,8.4 12,10.4 17,12.4 21,12.4 26,10'), corners(14, 8)], { depth: 2, detail: sackcloth });
  const [eyes, mouth] = madFaces[frame];
  // Eyes are 17 columns wide and mouths 15, so starting at 5 and at 6 gives both the middle column
  // 13. The eyes end at row 17, the mouth fills 19 to 22, and the string starts at 24.
  c.rows(5, 10, madEyes[eyes]).rows(6, 19, madMouths[mouth]);
  // The string round its neck.
  c.fill(box(4, 24, 20, 2), 'cherry').fill(box(4, 24, 20, 1), 'coral');
  c.rows(6, 1, cup, { line: 'ink' });
  return c.outline('bone');
};
/**
 * The pieces get a canvas and an outline of their own, so that they look complete while they are
 * apart.
 */
const madPart = (width: number, height: number, draw: (c: Canvas) => unknown) => () => {
  const c = new Canvas(width, height);
  draw(c);
  return c.outline('bone');
};

/** Ghastrel comes out of the sack in which he lived. */
const ghastrel = (breath: number) => {
  // The breath does not touch the drawing itself; it is used once, at the end, on the finished
  // picture.
  const c = new Canvas(74, 96);
  for (const way of [-1, 1] as const) straw(c, 37 + way * 28, 66, way, -4);
  c.part(sand, pair(37, rope('50,44,5.4 62,52,4.6 65,64,4.6')), { depth: 3, detail: sackcloth });
  c.part(sand, blob('24,22 50,22 58,38 60,62 56,88 49,80 43,93 37,83 31,93 25,80 18,88 14,62 16,38'), {
    depth: 7,
    detail: sackcloth,
  });
  c.part(sand, blob('27,6 34,10 42,5 50,9 47,22 27,22'), { depth: 2, detail: sackcloth });
  // Lies over the place where the upper and the lower sack overlap, at row 22, and is half as
  // large again to suit this neck.
  kerchief(c, 37, 21, { size: 1.5 });
  // Three patches of one pattern, 9 by 7, which differ in the letter that fills them. Stitches
  // stand on the outer rows and at the sides of every second row.
  for (const [x, y, tone] of [
    [20, 62, 'T'],
    [44, 68, 'C'],
    [46, 46, 'y'],
  ] as const)
    c.rows(x, y, [
      'b.b.b.b.b',
      `.${tone.repeat(7)}.`,
      `b${tone.repeat(7)}b`,
      `.${tone.repeat(7)}.`,
      `b${tone.repeat(7)}b`,
      `.${tone.repeat(7)}.`,
      'b.b.b.b.b',
    ]);
  c.rows(21, 32, [
    '....oooooo................',
    '..ooqqTTTToo..............',
    '.oqqTTTTTTTto.............',
    '.oqwwTTTTTTto....ooooo....',
    'oqTwwooTTooTto..oowwooo...',
    'oTTTTooTTooTto..owwwwoo...',
    'oTTTTTTTTTTTto..oowwooo...',
    'oTTTTooTTooTto..ooooooo...',
    '.oTTTooTTooto...ooooowo...',
    '.otTTTTTTTtto....ooooo....',
    '..oottttttoo..............',
    '....oooooo................',
    'uuu....................uuu',
    'uuuu...o...........o..uuuu',
    '.uuu...oo..b...b..oo..uuu.',
    '........ooob...booo.......',
    '...........ooooo..........',
    '...........b...b..........',
  ]);
  // The outline is drawn before the pressing, so it follows the body through the breath.
  return pressed(c.outline('bone'), breath, 30);
};

/**
 * The wrapper tells how a picture lives: once for a still one, breathing for one drawn from a
 * breath, frames for one drawn from a frame number.
 */
export const dummies: Pictures = {
  ibcDummy: once(() => dummy(false)),
  ibcDummyHugged: once(() => dummy(true)),
  ibcDummyGlad: once(flowered('glad')),
  ibcDummyGladHugged: once(flowered('glad', true)),
  ibcDummyShock: once(flowered('shock')),
  ibcDummyFinalghost: breathing(ghastrel),
  ibcDummyMadBase: once(madPart(39, 16, c => spring(c, 19.5, 13, 17, 4))),
  ibcDummyMadBody: once(
    madPart(34, 20, c => {
      c.part(sand, lathe(17, '1,10 9,14.6 19,9'), { depth: 3, detail: sackcloth });
      // Patches from every time it was sent back.
      c.rows(5, 3, ['b.b.b.b', '.vvvvv.', 'bvhvhvb', '.vvvvv.', 'bvhvhvb', '.vvvvv.', 'b.b.b.b']);
      c.rows(21, 9, ['b.b.b.b', '.TTTTT.', 'bTqTqTb', '.TTTTT.', 'b.b.b.b']);
      seam(c, '3,12 11,15 18,9 24,6 31,7');
    }),
  ),
  ibcDummyMadTorso: once(
    madPart(54, 22, c => {
      for (const way of [-1, 1] as const) straw(c, 27 + way * 20, 6, way, 3);
      c.part(sand, pair(27, rope('36,13,3.6 43,9,3.2 47,6,2.8')), { depth: 2, detail: sackcloth });
      c.fill(pair(27, rope('44.4,5,.8 47.4,10,.8')), 'cherry');
      c.part(stuff.cream, lathe(27, '2,8 10,12 20,10'), { depth: 3, detail: part => ticking(part, 27) });
      target(c, 25, 11);
      // The glow bends round the target: its leftmost point is 33 less a radius of 1.5, and the
      // rings end at 25 plus 6.4.
      seam(c, '35,4 33,9 37,13 34,18');
    }),
  ),
  ibcDummyMadHead: frames(10, madHead),
};
