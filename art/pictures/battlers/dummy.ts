import { blob, box, Canvas, type ColourName, ellipse, lathe, mix, pair, rope, where } from '#art/kit';
import { stuff } from '../materials';
import { breathing, frames, once, type Pictures, pressed } from './stage';

const { sand, white } = stuff;

// ---- The practice dummy: sackcloth on a bedspring, a button for an eye, a teacup for a hat.

/** Turns of a bedspring, the widest at the bottom; between them one sees into the dark. */
function spring(c: Canvas, x: number, bottom: number, half: number, turns = 3) {
  const high = 3 * (turns - 1);
  c.fill(box(x - half + turns, bottom - high, 2 * (half - turns), high), 'pitch');
  for (let turn = 0; turn < turns; turn++) {
    const [y, reach] = [bottom - 3 * turn, half - turn];
    const arc = (from: number, to: number, colour: ColourName) =>
      c.fill(
        where((px, py) => {
          const way = (px - x) / reach;
          const top = y - 1.6 * way * way;
          return way > from && way < to && py > top && py < top + 2;
        }),
        colour,
      );
    arc(-1, 1, 'fog');
    arc(-0.75, -0.2, 'white');
    arc(0.6, 1, 'iron');
  }
}

/** Threads that cross, and here and there one that has come loose. */
const sackcloth = (part: Canvas) =>
  part
    .weave('sand', mix('sand', 'clay', 0.34), (x, y) => y % 3 === 0 && (x + (y % 2) * 2) % 4 < 2)
    .weave('clay', mix('clay', 'bark', 0.3), (x, y) => y % 3 === 1 && x % 4 < 2);

/** What it is filled with comes out of the sleeves. */
const straw = (c: Canvas, x: number, y: number, way: -1 | 1, up = 0) => {
  for (const [index, aside] of [-2.4, -0.8, 0.8, 2.4].entries())
    c.fill(
      rope([
        [x, y + aside * 0.6, 0.7],
        [x + way * (4 + (index % 2) * 1.6), y + aside * 1.3 - up, 0.6],
      ]),
      index % 2 ? 'honey' : 'amber',
    );
};

const cup = [
  '.....fwwww......',
  '...wwwwwwwwf.ww.',
  '..wwwwwwwwwwf..w',
  '..wTwTwTwTwTf..w',
  '.wwwwwwwwwwwwfww',
  '.wwwwwwwwwwwwf..',
  'wwwwwwwwwwwwwwf.',
];

interface DummyLook {
  mood: 'still' | 'glad' | 'mad' | 'shock' | 'hugged';
  patches?: boolean;
}

function dummyHead(c: Canvas, x: number, y: number, { mood, patches }: DummyLook) {
  c.part(sand, [ellipse(x, y - 0.5, 12, 9.6), box(x - 10, y, 20, 8)], { depth: 3, drop: 2, detail: sackcloth });
  // The string round its neck, and its ends.
  c.fill([rope(`${x - 9},${y + 7},.9 ${x},${y + 9},.9 ${x + 9},${y + 7},.9`)], 'cherry');
  c.fill([box(x + 5, y + 8, 1, 4), box(x + 7, y + 8, 1, 3)], 'cherry');
  if (mood === 'hugged' || mood === 'glad') c.rows(x - 7, y - 3, ['..oo....oo..', '.oooo..oooo.', 'oo..oooo..oo']);
  else if (mood === 'shock')
    c.rows(x - 7, y - 5, [
      '.oooo..oooo.',
      'owwwwoowwwwo',
      'owoowoowoowo',
      'owoowoowoowo',
      'owwwwoowwwwo',
      '.oooo..oooo.',
    ]);
  else
    c.rows(x - 8, y - 5, [
      '..oooo.......',
      '.oTTTTo.o...o',
      'oTqoTqTo.o.o.',
      'oTTTTTTo..o..',
      'oTqoTqTo.o.o.',
      '.otttto.o...o',
      '..oooo.......',
    ]);
  if (mood === 'glad' || mood === 'hugged') c.rows(x - 7, y + 1, ['uu.o....o.uu', '...oCCCCo...', '....oooo....']);
  else if (mood === 'shock') c.rows(x - 3, y + 2, ['.ooo.', 'oCCCo', 'oCCCo', '.ooo.']);
  else c.rows(x - 6, y + 3, ['..b..b..b..b', 'bbbbbbbbbbb.', '..b..b..b..b']);
  if (patches) c.rows(x + 5, y - 9, ['.R.', 'RyR', '.R.']).rows(x - 11, y + 3, ['.q.', 'qwq', '.q.']);
  c.rows(x - 8, y - 16, cup, { line: 'ink' });
}

/** Rings to aim at, painted on by somebody who was fond of it. */
const target = (c: Canvas, x: number, y: number) =>
  c
    .fill(ellipse(x, y, 6.4, 5.4), 'cherry')
    .fill(ellipse(x, y, 4.6, 3.8), 'cream')
    .fill(ellipse(x, y, 2.4, 2), 'cherry');

function dummy(hugged: boolean): Canvas {
  const c = new Canvas(54, 52);
  spring(c, 27, 48, 12);
  for (const way of [-1, 1] as const) straw(c, 27 + way * 20, 28, way);
  c.part(sand, pair(27, rope('34,28,3.4 41,27,3.2 46,28,2.8')), { detail: sackcloth });
  c.fill([box(9, 25, 1, 6), box(44, 25, 1, 6)], 'cherry');
  c.part(sand, lathe(27, '23,7 28,11 36,11.4 41,8'), { depth: 4, detail: sackcloth });
  target(c, 27, 33);
  dummyHead(c, 27, 17, { mood: hugged ? 'hugged' : 'still' });
  return c.outline('bone');
}

const flowered =
  (mood: DummyLook['mood'], hugged = false) =>
  () => {
    const c = new Canvas(39, 58);
    spring(c, 19.5, 54, 12);
    if (!hugged) for (const way of [-1, 1] as const) straw(c, 19.5 + way * 14, 25, way, 3);
    c.part(
      sand,
      hugged
        ? [rope('12,35,3.2 6,41,2.6 15,43,2.2'), rope('27,35,3.2 33,41,2.6 24,43,2.2')]
        : pair(19.5, rope('28,36,3.2 33,32,2.8 34,26,2.4')),
      { detail: sackcloth },
    );
    c.part(sand, lathe(19.5, '29,7 35,11 42,11.4 47,8'), { depth: 4, detail: sackcloth });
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
    if (hugged)
      c.part(stuff.coral, rope('5,40,2.6 19,45,2.6 34,40,2.6'), { depth: 1 })
        .part(white, ellipse(6, 40, 2.6), { depth: 1 })
        .part(stuff.mint, ellipse(33, 40, 2.6), { depth: 1 });
    dummyHead(c, 19.5, 22, { mood, patches: true });
    return c.outline('bone');
  };

/** The possessed one falls to pieces and comes back together: seams that glow, and something behind the button. */
const madEyes = {
  glare: [
    'ooo.......ooo',
    '.oooo...oooo.',
    '.oooooo.o11oo',
    'oTToooo.1331.',
    'oT1T1To.1331.',
    'oTTTTTo..11..',
    '.oTTTo.......',
    '..ooo........',
  ],
  struck: [
    '.............',
    '..ooo........',
    '.oqTTo..1...1',
    'oTTTTTo..1.1.',
    'oT1T1To...1..',
    'oTTTTTo..1.1.',
    '.oTTTo..1...1',
    '..ooo........',
  ],
  doubt: [
    '.........ooo.',
    '........o...o',
    '.ooooo.......',
    'ooooooo..11..',
    'oT1T1To.1331.',
    'oTTTTTo..11..',
    '.oTTTo.......',
    '..ooo........',
  ],
  wide: [
    '..ooo....oo..',
    '.oqTTo..o11o.',
    'oqTTTTo.1331.',
    'oT1T1To.1331.',
    'oTTTTTo.1331.',
    'oT1T1To.1331.',
    '.oTTTo..o11o.',
    '..ooo....oo..',
  ],
  worry: [
    '...oo...oo...',
    '.oo.......oo.',
    '..ooo........',
    '.oqTTo...11..',
    'oToToTo.1331.',
    'oTTTTTo..11..',
    '.oTTTo.......',
    '..ooo........',
  ],
  calm: [
    '.............',
    '..ooo........',
    '.oqTTo.......',
    'oTTTTTo.o...o',
    'oToToTo.o...o',
    'oTTTTTo..ooo.',
    '.oTTTo.......',
    '..ooo........',
  ],
} as const;
const madMouths = {
  teeth: ['ooooooooooooo', 'owowowowowowo', 'o1w1w1w1w1w1o', '.ooooooooooo.'],
  open: ['...ooooooo...', '..oo11111oo..', '..o1333331o..', '...ooooooo...'],
  shout: ['.ooooooooooo.', 'ow1w1w1w1w1wo', 'o13333333331o', '.ow1w1w1w1wo.'],
  line: ['.............', '.b..b..b..b..', 'ooooooooooooo', '.b..b..b..b..'],
  small: ['.............', '....oooo.....', '...o....o....', '.............'],
  smile: ['.............', '.o.........o.', '..ooooooooo..', '.............'],
} as const;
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
  const [wide, thin] = [1.5, 0.6].map(radius => rope(line.replace(/(\S+)/g, `$1,${radius}`)));
  return c.fill(wide!, 'signalRed').fill(thin!, 'signalYellow');
};
const madHead = (frame: number) => {
  const c = new Canvas(28, 27).part(sand, [ellipse(14, 16, 12.6, 10), box(3, 16, 22, 10)], {
    depth: 2,
    detail: sackcloth,
  });
  const [eyes, mouth] = madFaces[frame]!;
  c.rows(7, 9, madEyes[eyes]).rows(7, 18, madMouths[mouth]);
  // The string round its neck.
  c.fill(box(4, 24, 20, 2), 'cherry').fill(box(4, 24, 20, 1), 'coral');
  c.rows(6, 1, cup, { line: 'ink' });
  return c.outline('bone');
};
const madPart = (width: number, height: number, draw: (c: Canvas) => unknown) => () => {
  const c = new Canvas(width, height);
  draw(c);
  return c.outline('bone');
};

/** Ghastrel comes out of the sack in which he lived. */
const ghastrel = (breath: number) => {
  const c = new Canvas(74, 96);
  for (const way of [-1, 1] as const) straw(c, 37 + way * 28, 66, way, -4);
  c.part(sand, pair(37, rope('50,44,5.4 62,52,4.6 65,64,4.6')), { depth: 3, detail: sackcloth });
  c.part(sand, blob('24,22 50,22 58,38 60,62 56,88 49,80 43,93 37,83 31,93 25,80 18,88 14,62 16,38'), {
    depth: 7,
    detail: sackcloth,
  });
  c.part(sand, blob('27,6 34,10 42,5 50,9 47,22 27,22'), { depth: 2, detail: sackcloth });
  c.part(stuff.cherry, box(25, 19, 24, 4), {
    depth: 1,
  });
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
  c.rows(22, 32, [
    '...oooooo.............',
    '.ooTTTTTToo...........',
    '.oTTTTTTTTo..oo....oo.',
    'oTTTooTTooTo..oo..oo..',
    'oTTTooTTooTo...oooo...',
    'oTTTTTTTTTTo....oo....',
    'oTTTooTTooTo...oooo...',
    'otTTooTTooto..oo..oo..',
    '.otTTTTTTto..oo....oo.',
    '.oottttttoo...........',
    '...oooooo.............',
    '......................',
    '....b...b...b...b.....',
    '...bbbbbbbbbbbbbbb....',
    '....b...b...b...b.....',
  ]);
  return pressed(c.outline('bone'), breath, 30);
};

export const dummies: Pictures = {
  ibcDummy: once(() => dummy(false)),
  ibcDummyHugged: once(() => dummy(true)),
  ibcDummyGlad: once(flowered('glad')),
  ibcDummyGladHugged: once(flowered('glad', true)),
  ibcDummyShock: once(flowered('shock')),
  ibcDummyFinalghost: breathing(ghastrel),
  ibcDummyMadBase: once(madPart(39, 16, c => spring(c, 19.5, 12, 17, 4))),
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
      c.part(sand, lathe(27, '2,8 10,12 20,10'), { depth: 3, detail: sackcloth });
      target(c, 25, 11);
      seam(c, '35,4 33,9 37,13 34,18');
    }),
  ),
  ibcDummyMadHead: frames(10, madHead),
};
