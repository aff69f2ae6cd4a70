import { blob, box, Canvas, ellipse, hex, lathe, type Points, pair, points, polygon, rope, where } from '#art/kit';
import { stuff } from '../materials';
import { frames, once, type Pictures } from './stage';

const { bark, bone, cherry, clay, copper, dark, gold, ice, iron, jade, petrol, plum, rose, steel, white } = stuff;

// ---- The box robot: a radio cabinet whose oval screen shows what he wants you to think.

const [width, height, x] = [64, 82, 32];
const arched = (half: number, bottom: number, top: number) =>
  where(
    (px, y) =>
      Math.abs(px - x) < half && y < bottom && y > 3 && (y > 25 || ((px - x) / half) ** 2 + ((y - 25) / top) ** 2 < 1),
  );

const screens = {
  smile: [
    'q..................q',
    '.q..q..q.qq.q..q..q.',
    '.q................q.',
    '..q..q..q..q..q..q..',
    '....q..........q....',
    '......q..q..q.......',
  ],
  graph: [
    '..................1.',
    '...............1.1..',
    '.......1......1.....',
    '..1..1..1..1.1......',
    '.1.1......1.........',
    'iiiiiiiiiiiiiiiiiiii',
  ],
  frown: [
    '....................',
    '......q..q..q.......',
    '....q..........q....',
    '..q..q..q..q..q..q..',
    '.q................q.',
    'q..................q',
  ],
  flat: [
    '....................',
    '....................',
    '..q..q..q..q..q..q..',
    '....................',
    '....................',
    '....................',
  ],
  stars: [
    '...y......y......y..',
    '..yyy....yyy....yyy.',
    '...y......y......y..',
    '....................',
    '..q..q..q..q..q..q..',
    '....q..q..q..q..q...',
  ],
  heart: [
    '.....RR....RR.......',
    '....RRRRRRRRRR......',
    '....RRRRRRRRRR......',
    '.....RRRRRRRR.......',
    '.......RRRR.........',
    '........RR..........',
  ],
  pulse: [
    '....................',
    '......RR..RR........',
    '.....RRRRRRRR.......',
    '......RRRRRR........',
    '........RR..........',
    '....................',
  ],
};

function cabinet(back = false): Canvas {
  const c = new Canvas(width, height);
  c.part(iron, [box(x - 5, 66, 10, 8), rope(`${x - 4},72,2 ${x - 4},77,2`), rope(`${x + 4},72,2 ${x + 4},77,2`)], {});
  c.part(bark, arched(26, 68, 22), { depth: 5, drop: 2, rim: 2 });
  c.part(clay, arched(22, 64, 18.6), {
    depth: 3,
    drop: 2,
    line: 'bark',
  });
  if (back) return c;
  c.part(jade, box(x - 17, 45, 34, 16), { depth: 2, line: 'bark' });
  c.weave('jade', 'moss', (px, y) => (px + y) % 2 === 0 && y % 2 === 0);
  for (const side of [-1, 1])
    c.part(gold, ellipse(x + side * 10, 15, 4.6), { line: 'bark' }).fill(box(x + side * 10 - 1, 12, 2, 5), 'bark');
  return c.part(dark, ellipse(x, 32, 18.6, 10.6), { depth: 2, line: 'copper' });
}
const onAir = (screen: keyof typeof screens) =>
  cabinet()
    .rows(x - 10, 29, screens[screen])
    .outline('bone');

/** The back of the brand: four screws, a grille, and under a flap the switch that nobody should know about. */
function behind(open: boolean): Canvas {
  const c = cabinet(true);
  for (const [px, y] of [
    [x - 17, 24],
    [x + 15, 24],
    [x - 17, 59],
    [x + 15, 59],
  ] as const)
    c.rows(px, y, ['yk', 'ay']);
  for (let y = 20; y < 32; y += 3) c.fill(box(x - 10, y, 20, 1), 'bark');
  c.part(open ? dark : copper, box(x - 9, 38, 18, 16), { depth: 2, line: 'bark' });
  if (open)
    c.part(copper, box(x + 10, 38, 6, 16), { depth: 1, line: 'bark' })
      .part(steel, [rope(`${x},48,3`), rope(`${x},46,1.4 ${x + 4},40,1.6`)].slice(1), { depth: 1 })
      .part(cherry, ellipse(x + 4, 40, 2.6), { depth: 1 });
  else c.rows(x - 3, 43, ['.oooo.', 'oo..oo', '...oo.', '..oo..', '......', '..oo..']);
  return c.outline('bone');
}
const breaking = (frame: number) => {
  const c = behind(true);
  for (let ray = 0; ray < 3 + frame * 3; ray++) {
    const turn = ray * 2.4;
    c.part(
      ['honey', 'white', 'white'],
      polygon(
        `${x},44 ${x + 40 * Math.cos(turn)},${44 + 40 * Math.sin(turn)} ${x + 40 * Math.cos(turn + 0.14)},${44 + 40 * Math.sin(turn + 0.14)}`,
      ),
      { depth: 0, raw: true, line: false },
    );
  }
  return c;
};

/** Rocket by steps: the arch sharpens to a nose, fins fold out, the wheel becomes a flame. */
const launching = (frame: number) => {
  const c = new Canvas(84, 112);
  const nose = frame * 4;
  const fin = frame * 3;
  c.part(
    cherry,
    [polygon(`18,66 ${16 - fin},${92 + fin / 3} 24,88`), polygon(`66,66 ${68 + fin},${92 + fin / 3} 60,88`)],
    { depth: 2 },
  );
  if (frame > 3)
    c.part(['coral', 'honey', 'white'], blob(`32,92 52,92 48,${98 + frame} 42,${96 + frame * 2} 36,${98 + frame}`), {
      depth: 0,
    });
  c.put(cabinet().crop(0, 0, width, 70), 10, 22);
  if (nose) c.part(copper, blob(`${22 + frame},36 42,${30 - nose} ${62 - frame},36 56,42 28,42`), { depth: 4 });
  c.rows(32, 51, screens.stars);
  return c.outline('bone');
};
const rocket = (frame: number) => {
  const c = new Canvas(84, 112).put(launching(5));
  return c.overlay(
    layer =>
      layer.part(
        ['coral', 'honey', 'white'],
        blob(`33,93 51,93 ${50 - frame},103 42,${108 + frame * 3} ${34 + frame},103`),
        { depth: 0 },
      ),
    'amber',
  );
};

// ---- His arms: scissors that end in white gloves, exchanged as a pair.

const gloves = {
  open: [
    '..w..w......',
    '..ww.ww.w...',
    'w.ww.ww.ww..',
    'ww.wwwwwww..',
    '.wwwwwwwwf..',
    '..wwwwwwwf..',
    '...wwwwwff..',
    '...fffffF...',
  ],
  hang: [
    '...fffff....',
    '..wwwwwwf...',
    '..wwwwwwwf..',
    '.wwwwwwwff..',
    '.w.ww.ww.f..',
    '...ww.ww....',
    '...w..w.....',
  ],
  point: [
    '.....ww.....',
    '.....ww.....',
    '.....wwf....',
    '.wwwwwwf....',
    '.wwwwwwwf...',
    '..wwwwwwf...',
    '...wwwwff...',
  ],
  fist: ['..wwwwww....', '.wwfwwfwwf..', '.wwwwwwwwf..', '.wwwwwwwff..', '..wwwwwff...', '...fffff....'],
} as const;
type Glove = keyof typeof gloves;
type Reach = readonly [x: number, y: number, glove: Glove];

const arms = (left: Reach, right: Reach, extra: (c: Canvas, frame: number) => unknown = () => 0) =>
  frames(
    4,
    frame => {
      const c = new Canvas(150, 92);
      const bob = [0, 1, 2, 1][frame]!;
      for (const [side, [out, y, glove]] of [
        [-1, left],
        [1, right],
      ] as const) {
        const shoulder = 75 + side * 25;
        const [hx, hy] = [75 + side * out, y + bob];
        const bones = c.blank();
        for (const part of [0, 1, 2]) {
          const [from, to] = [part / 3, (part + 1) / 3];
          const at = (share: number): readonly [number, number] => [
            shoulder + (hx - shoulder) * share,
            46 + (hy - 46) * share,
          ];
          const [[ax, ay], [bx, by]] = [at(from), at(to)];
          bones.part(steel, rope(`${ax},${ay - 4},1.2 ${bx},${by + 4},1.2`), { depth: 1, raw: true });
          bones.part(steel, rope(`${ax},${ay + 4},1.2 ${bx},${by - 4},1.2`), { depth: 1, raw: true });
        }
        const hand = c.blank(12, 8).rows(0, 0, gloves[glove]);
        bones.put((side < 0 ? hand : hand.mirrored()).scaled(12, 8), Math.round(hx) - 6, Math.round(hy) - 5, 'slate');
        c.put(bones.outline('bone'));
      }
      extra(c, frame);
      return c;
    },
    5,
  );
const card = (c: Canvas) =>
  c.rows(
    62,
    50,
    [
      'kkkkkkkkkkkkkk',
      'kFFFFFkFFFFFkk',
      'kkkkkkkkkkkkkk',
      'kFFFkFFFFFkkkk',
      'kkkkkkkkkkkkkk',
      'kFFFFFFkkkkkkd',
      'kkkkkkkkkkkddd',
    ],
    { line: 'ink' },
  );

// ---- The second form: porcelain, a ruff, antenna rods for hair, legs without end.

const limb = (c: Canvas, path: Points, [sleeve, skin] = [petrol, white] as const) => {
  const last = points(path).at(-1)! as [number, number];
  c.part(sleeve, rope(path), {});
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
  c.part(dark, rope(legPoses[frame]!), {});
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

/** A mask, not a picture: red becomes black, blue becomes white, nothing stays nothing. */
const cable = (frame: number) => {
  const c = new Canvas(180, 28).fill(box(0, 0, 180, 28), 'black');
  const [gap, sag] = [frame * 14, 14 + frame * 3];
  const hang = (from: number, to: number, thick: number) =>
    where((px, y) => px >= from && px <= to && Math.abs(y - 4 - sag * Math.sin((px / 180) * Math.PI) * 0.9) < thick);
  for (const [thick, tone] of [
    [3, 'ff0000'],
    [1.4, '0000ff'],
  ] as const)
    c.fill([hang(0, 90 - gap, thick), hang(90 + gap, 180, thick)], hex(tone));
  return c;
};

const disc = (frame: number) =>
  new Canvas(14, 10).rows(
    0,
    0,
    frame
      ? [
          '....oooo......',
          '..ooSSSSoo....',
          '.oVSSSSSSVo...',
          '.oVSoSSoSVo...',
          '..oSSSSSSo....',
          'ooooooooooooo.',
          'owwFoFoFFwwFoo',
          '.oooooooooooo.',
        ]
      : [
          '..............',
          '....oooo......',
          '..ooSSSSoo....',
          '.oVSSSSSSVo...',
          '.oVSoSSoSVo...',
          'ooooooooooooo.',
          'oFwwoFoFwwFFoo',
          '.oooooooooooo.',
        ],
  );
const inverted = (c: Canvas) => c.each(value => ((~value & 0xffffff) | (value & 0xff000000)) >>> 0);

const quizSigns = [
  ['..ww..', '.w..w.', '.wwww.', '.w..w.', '.w..w.'],
  ['.www..', '.w..w.', '.www..', '.w..w.', '.www..'],
  ['..www.', '.w....', '.w....', '.w....', '..www.'],
  ['.www..', '.w..w.', '.w..w.', '.w..w.', '.www..'],
];
const quizButton = (index: number) => {
  const sign = new Canvas(6, 5).rows(0, 0, quizSigns[index]!).scaled(18, 15);
  return new Canvas(40, 40)
    .part(['fog', 'mist', 'white'], ellipse(20, 20, 18.6), { depth: 4, line: 'fog' })
    .fill(ellipse(20, 20, 14), 'iron')
    .put(sign, 12, 13)
    .outline('white');
};

/** The only minutes without danger: a cup that steams beside a clapperboard. */
const breakCard = () => {
  const c = new Canvas(160, 130).part(plum, box(2, 2, 156, 126), { depth: 2, line: false });
  for (let ray = 0; ray < 12; ray++) {
    const turn = (ray * Math.PI) / 6;
    c.fill(
      polygon(
        `80,70 ${80 + 130 * Math.cos(turn)},${70 + 130 * Math.sin(turn)} ${80 + 130 * Math.cos(turn + 0.26)},${70 + 130 * Math.sin(turn + 0.26)}`,
      ),
      'violet',
    );
  }
  c.fill(
    where((px, y) => px < 4 || y < 4 || px > 156 || y > 126),
    'honey',
  );
  c.part(white, [lathe(74, '56,27 70,26 84,18 92,13'), ellipse(74, 96, 34, 4)], { depth: 6, line: 'ink' });
  c.part(
    white,
    where((px, y) => Math.abs(Math.hypot(px - 104, (y - 70) * 1.1) - 11) < 3 && px > 98),
    { line: 'ink' },
  );
  for (const steam of [60, 74, 88])
    c.fill(rope(`${steam},48,1.8 ${steam - 5},40,2.2 ${steam + 4},31,2 ${steam - 2},22,1.4`), 'mist');
  return c.rows(66, 66, [
    '..RRR...RRR..',
    '.RRRRR.RRRRR.',
    'RRRRRRRRRRRRR',
    'RRRRRRRRRRRRR',
    '.RRRRRRRRRRR.',
    '..RRRRRRRRR..',
    '....RRRRR....',
    '......R......',
  ]);
};
const recording = (rewind: boolean) => {
  const c = new Canvas(44, 20);
  if (rewind)
    c.fill([polygon('16,3 16,17 4,10'), polygon('30,3 30,17 18,10')], 'white').fill(box(34, 3, 3, 14), 'white');
  else
    c.fill(ellipse(10, 10, 6.4), 'signalRed')
      .fill(ellipse(8, 8, 1.8), 'blush')
      .fill([box(22, 5, 16, 2), box(22, 9, 12, 2), box(22, 13, 16, 2)], 'white');
  return c.outline('ink');
};

export const vexalonBattle: Pictures = {
  ibcVexalonBody: frames(5, frame => onAir((['smile', 'graph', 'frown', 'flat', 'stars'] as const)[frame]!), 8),
  ibcVexalonBodySOUL: frames(2, frame => onAir(frame ? 'pulse' : 'heart'), 10),
  ibcVexalonBodyBack: frames(2, frame => behind(frame === 1), 8),
  ibcVexalonBodyTransform: frames(4, breaking, 5),
  ibcVexalonFlyawaymyroboticfriend: frames(6, launching, 5),
  ibcVexalonRocket: frames(2, rocket, 2),
  ibcVexalonWheel: once(() =>
    new Canvas(11, 11)
      .part(iron, ellipse(5.5, 5.5, 4.6), { depth: 1 })
      .rows(3, 3, ['.yy..', 'yaapy', 'yapa.', '.pp..', '..y..'])
      .outline('bone'),
  ),
  ibcVexalonArmsWelcome: arms([62, 30, 'open'], [62, 30, 'open']),
  ibcVexalonArmsWelcomeBack: arms([62, 32, 'open'], [62, 32, 'open']),
  ibcVexalonArmsWhatevs: arms([58, 44, 'open'], [58, 44, 'open']),
  ibcVexalonArmsNoticard: arms([52, 52, 'open'], [16, 56, 'fist'], card),
  ibcVexalonArmsThonk: arms([20, 74, 'fist'], [12, 44, 'point']),
  ibcVexalonArmsWhaaat: arms([46, 10, 'open'], [46, 10, 'open']),
  ibcVexalonArmsBruh: arms([44, 78, 'hang'], [44, 78, 'hang']),
  ibcVexalonBrachistochrone: frames(3, cable, 3),
  ibcVexalonDjdisco: frames(2, disc, 8),
  ibcVexalonDjdiscoInv: frames(2, frame => inverted(disc(frame)), 8),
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
  ibcVexalonHappybreaktime: once(breakCard),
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
  ibcVexalonQuizbutton: frames(4, quizButton, 8),
  ibcVexalonRecbox: frames(2, frame => recording(frame === 1), 15),
};
