import { blob, box, Canvas, ellipse, lathe, pair, rope } from '#art/kit';
import { stuff } from '../materials';
import { breathing, frames, once, type Pictures, pressed } from './stage';

const { sand, steel, white } = stuff;

// ---- The practice dummy: sackcloth on a bedspring, a button for an eye, a teacup for a hat.

function spring(c: Canvas, x: number, top: number, bottom: number, half: number) {
  for (let y = top; y < bottom; y += 4)
    c.part(steel, rope(`${x - half},${y},1 ${x},${y + 2.4},1.1 ${x + half},${y + 1},1`), { depth: 0 });
}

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
  c.part(sand, [ellipse(x, y, 10.6, 9), box(x - 9, y, 18, 8)], { depth: 3, drop: 2 });
  c.fill(rope(`${x - 8},${y + 7},.6 ${x},${y + 9},.6 ${x + 8},${y + 7},.6`), 'clay');
  const glow = mood === 'mad';
  if (mood === 'hugged' || mood === 'glad') c.rows(x - 7, y - 2, ['..oo....oo..', '.o..o..o..o.']);
  else if (mood === 'shock')
    c.rows(x - 7, y - 4, [
      '.oooo..oooo.',
      'owwwwoowwwwo',
      'owoowoowoowo',
      'owoowoowoowo',
      'owwwwoowwwwo',
      '.oooo..oooo.',
    ]);
  else
    c.rows(
      x - 7,
      y - 3,
      [
        glow ? 'o........o' : '..ooo..o.o',
        glow ? '.ooo..ooo' : '.oCcCo..o.',
        glow ? '.o1o..o1o' : '.ocoCo.o.o',
        glow ? '..o....o.' : '..ooo.....',
      ],
      { glows: glow },
    );
  if (mood === 'glad' || mood === 'hugged') c.rows(x - 6, y + 2, ['u.o....o.u', '..oooooo..']);
  else if (mood === 'shock') c.rows(x - 3, y + 3, ['.oo.', 'oCCo', '.oo.']);
  else c.rows(x - 5, y + 3, glow ? ['.b1b1b1b1.', 'b1b1b1b1b1'] : ['b.b.b.b.b', '.bbbbbbb.'], { glows: glow });
  if (patches) c.rows(x + 4, y - 8, ['.R.', 'RyR', '.R.']).rows(x - 9, y + 3, ['.q.', 'qwq', '.q.']);
  c.rows(x - 8, y - 15, cup, { line: 'ink' });
}

function dummy(hugged: boolean): Canvas {
  const c = new Canvas(54, 52);
  spring(c, 27, 38, 50, 7);
  c.part(sand, [rope('22,30,3 10,27,2.6 3,29,2'), rope('32,30,3 44,27,2.6 51,29,2')]);
  c.part(sand, lathe(27, '24,6 30,9 38,8.4 41,6'), { depth: 3 });
  c.rows(23, 28, ['b..b..b', '.b...b.', '..b.b..']);
  c.fill(rope('27,25,.5 27,40,.5'), 'clay');
  dummyHead(c, 27, 17, { mood: hugged ? 'hugged' : 'still' });
  return c.outline('bone');
}

const flowered =
  (mood: DummyLook['mood'], hugged = false) =>
  () => {
    const c = new Canvas(39, 58);
    spring(c, 19.5, 44, 56, 7);
    c.part(
      sand,
      hugged
        ? [rope('14,34,3 8,40,2.4 16,41,2'), rope('25,34,3 31,40,2.4 23,41,2')]
        : [rope('14,34,3 7,30,2.4 3,24,2'), rope('25,34,3 32,30,2.4 36,24,2')],
    );
    c.part(sand, lathe(19.5, '28,6 34,9 43,8.4 46,6'), { depth: 3 });
    c.rows(12, 33, ['.R......', 'RyR..q..', '.R..qwq.', '.....q..', '..L.....', '.LyL....', '..L.....']);
    if (hugged)
      c.part(stuff.coral, rope('6,38,2.4 19,42,2.4 33,38,2.4'), { depth: 1 })
        .part(white, ellipse(8, 38, 2.4), { depth: 1 })
        .part(stuff.mint, ellipse(31, 38, 2.4), { depth: 1 });
    dummyHead(c, 19.5, 21, { mood, patches: true });
    return c.outline('bone');
  };

/** The possessed one falls to pieces and comes back together: seams that glow. */
const madFaces = [
  ['o........o', '.oo....oo.', '.1o....o1.', '..........', '.oooooooo.', '.o1o1o1oo.'],
  ['o.o....o.o', '.o......o.', 'o.o....o.o', '..........', '..oooooo..', '..o1111o..'],
  ['.oo....oo.', 'o1........', '.oo....oo.', '..........', '.oooooooo.', '..........'],
  ['oo......oo', '..oo..oo..', '.1o....o1.', '..oooooo..', '.o111111o.', '..oooooo..'],
  ['oooo..oooo', '.11....11.', '..........', '...oooo...', '..o1111o..', '..o1111o..'],
  ['..........', '.oo....oo.', 'o..o..o..o', '..........', '...oooo...', '..o....o..'],
  ['o........o', '.ooo..ooo.', '.o1o..o1o.', '..........', 'o1o1o1o1o1', '..........'],
  ['.11....11.', '1oo1..1oo1', '.11....11.', '..........', '..oooooo..', '..........'],
  ['..........', 'oooo..oooo', '..........', '..........', '..oooooo..', '..........'],
  ['..oo..oo..', '.o..oo..o.', '..........', '.o......o.', '..oooooo..', '..........'],
];
const madHead = (frame: number) => {
  const c = new Canvas(28, 27).part(sand, [ellipse(14, 16, 10.6, 8.6), box(5, 16, 18, 8)], { depth: 3 });
  c.fill(rope('14,8,.6 17,13,.6 15,18,.6'), 'signalRed');
  c.rows(9, 13, madFaces[frame]!);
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
  c.part(sand, pair(37, rope('50,44,5.4 62,52,4.6 65,64,4.6')), { depth: 3 });
  c.part(sand, blob('24,22 50,22 58,38 60,62 56,88 49,80 43,93 37,83 31,93 25,80 18,88 14,62 16,38'), { depth: 7 });
  c.part(sand, blob('27,6 34,10 42,5 50,9 47,22 27,22'), { depth: 2 });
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
  c.rows(24, 36, [
    '..ooooo.....o...o..',
    '.oooooooo....o.o...',
    '.oooCCooo.....o....',
    '.oooCCooo....o.o...',
    '.oooooooo...o...o..',
    '..ooooo............',
    '...................',
    '...................',
    '......oooooooo.....',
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
  ibcDummyMadBase: once(madPart(39, 16, c => spring(c, 19.5, 2, 14, 12))),
  ibcDummyMadBody: once(
    madPart(26, 18, c =>
      c.part(sand, lathe(13, '1,8 8,10.6 16,8'), { depth: 3 }).fill(rope('5,4,.6 12,9,.6 21,7,.6'), 'signalRed'),
    ),
  ),
  ibcDummyMadTorso: once(
    madPart(40, 18, c =>
      c
        .part(sand, [rope('14,9,3 6,5,2.6 3,3,2'), rope('26,9,3 34,5,2.6 37,3,2')])
        .part(sand, lathe(20, '2,6 8,9 15,8'), { depth: 3 })
        .fill(rope('20,3,.6 18,8,.6 21,14,.6'), 'signalRed'),
    ),
  ),
  ibcDummyMadHead: frames(10, madHead),
};
