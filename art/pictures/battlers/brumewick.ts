import { blob, box, Canvas, ellipse, lathe, pair, polygon, type Ramp, rope, where } from '#art/kit';
import { stuff } from '../materials';
import { face } from '../portraits/face';
import { type Expression, moodOf } from '../portraits/moods';
import { breathing, frames, leaning, once, type Pictures } from './stage';

const {
  amber,
  bark,
  cherry,
  clay,
  cobalt,
  copper,
  cream,
  gold,
  ice,
  iron,
  lilac,
  petrol,
  plum,
  rose,
  sand,
  steel,
  white,
  wine,
} = stuff;

// ---- Vesto: a boxer behind a fringe, who sees only what moves. Arms, body and head lie apart.

const vestoBody = (c: Canvas) => {
  for (const side of [-1, 1])
    c.part(sand, rope(`${36 + side * 9},40,6 ${36 + side * 11},52,4.6 ${36 + side * 10},60,5`), { depth: 3 }).part(
      white,
      ellipse(36 + side * 11, 62, 7.4, 3.2),
    );
  c.part(iron, lathe(36, '2,9 8,17 18,18 30,13 42,16'), { depth: 6, drop: 2, rim: 2 });
  c.part(copper, box(22, 32, 28, 5), { depth: 1 });
  c.rows(30, 14, [
    '.ww......',
    'wwww..ww.',
    'wwww.wwww',
    '.ww..wwww',
    '...ww.ww.',
    '..wwww...',
    '..wwww...',
    '...ww....',
  ]);
};
/** They hang behind the body: one fist on the hip, the other beside him with the sword upright. */
const vestoArms = () => {
  const c = new Canvas(96, 88);
  c.part(white, polygon('79,62 85,62 85,6 82,1 79,6'), { depth: 2 });
  c.part(gold, box(74, 61, 16, 3), { depth: 1 });
  c.part(bark, box(80, 64, 4, 9), { depth: 1 });
  c.part(sand, [rope('30,52,5 15,58,4.2 27,74,4'), rope('64,52,5 76,57,4.2 81,68,4')]);
  c.part(white, ellipse(82, 69, 5), {
    depth: 1,
  });
  return c.outline('bone');
};
const vestoHead = (look: 'alert' | 'turned' | 'bliss') => {
  const c = new Canvas(46, 34);
  const shift = look === 'turned' ? 3 : 0;
  c.part(bark, [polygon('7,10 3,22 13,18'), polygon('39,10 43,22 33,18')], { depth: 2 });
  c.part(sand, [ellipse(23, 17, 15, 13), ellipse(23, 23, 13, 9)], { depth: 4 });
  c.part(bark, [ellipse(18 + shift, 25, 7, 5.6), ellipse(28 + shift, 25, 7, 5.6)], { depth: 2 });
  c.rows(20 + shift, 19, ['oooooo', 'oFFooo', '.oooo.']);
  if (look === 'bliss') c.rows(20 + shift, 28, ['oooooo', '.RRRR.', '.RRRR.', '..RR..']);
  // The fringe hides his eyes; only a twinkle betrays what he watches.
  c.part(cream, blob('8,15 12,5 23,2 34,5 38,15 34,19 31,14 28,20 24,14 20,20 16,14 12,19'), {
    depth: 2,
    line: 'clay',
  });
  if (look === 'bliss') c.rows(1, 1, ['.RR.RR.', 'RRRRRRR', '.RRRRR.', '..RRR..', '...R...']);
  return c.outline('bone');
};
const vesto = () => {
  const body = new Canvas(72, 66);
  vestoBody(body);
  return new Canvas(96, 120).put(vestoArms(), 0, 1).put(body.outline('bone'), 12, 54).put(vestoHead('turned'), 25, 26);
};

// ---- Tarrak and Tarrelina: two greyhounds, one cloak, one axe. Each is drawn on the canvas of both.

type HoundMood = 'calm' | 'hurt' | 'alone';
const hound =
  (she: boolean) =>
  (mood: HoundMood, breath = 0) => {
    const c = new Canvas(92, 106);
    const x = she ? 34 : 26;
    const cloak: Ramp = she ? ['plum', 'violet', 'orchid'] : ['navy', 'cobalt', 'sky'];
    const coat: Ramp = she ? ['sand', 'cream', 'white'] : ['iron', 'fog', 'mist'];
    const way = she ? -1 : 1;
    c.part(coat, [ellipse(x - 8, 102, 6, 3), ellipse(x + 8, 102, 6, 3)]);
    c.part(cloak, lathe(x, '42,8 50,15 66,17 86,20 99,22'), { depth: 6, drop: 2, rim: 2 });
    c.weave(cloak[1], cloak[0], (px, y) => y > 92 && px % 6 < 3);
    const head = c.blank();
    const low = mood === 'alone' ? 5 : 0;
    head.part(coat, [
      rope(`${x - way * 8},${18 + low},3 ${x - way * 15},${13 + low * 2},2.6 ${x - way * 18},${18 + low * 3},1.4`),
    ]);
    head.part(coat, rope(`${x},46,6 ${x - way * 2},34,5.4 ${x},24,6`), { depth: 3 });
    head.part(
      coat,
      [
        ellipse(x, 19 + low, 9.4, 9),
        rope(`${x + way * 4},${23 + low},5 ${x + way * 14},${27 + low},3 ${x + way * 20},${28 + low},2.2`),
      ],
      { depth: 3 },
    );
    head.fill(ellipse(x + way * 21, 27 + low, 2, 1.8), 'ink');
    const eye = x + way * 4;
    if (mood === 'hurt') head.rows(eye - 2, 15, ['o..o', '.oo.', 'o..o']);
    else if (mood === 'alone')
      head.rows(eye - 3, 18, she ? ['o1..1o', '.o11o.'] : ['oooooo', '..S...', '..S...', '...S..']);
    else head.rows(eye - 2, 16, ['.oo.', 'owoo', 'oooo', '.oo.']);
    if (she) head.part(rose, [ellipse(x + 2, 9 + low, 4, 2.6), ellipse(x + 9, 10 + low, 3.4, 2.4)], { depth: 1 });
    if (mood === 'alone' && she) head.rows(x - 19, 31, ['w.w.w', 'ooooo']);
    c.put(head, 0, breath);
    c.part(gold, ellipse(x + way * 6, 49, 3), { depth: 1 });
    const figure = c.outline('bone');
    return mood === 'hurt' ? leaning(figure) : figure;
  };
const [tarrak, tarrelina] = [hound(false), hound(true)];
/** As long as both together, and held by both. */
const axe = () => {
  const c = new Canvas(92, 106).part(clay, rope('8,92,2 46,70,2 84,30,2'), { depth: 1 });
  c.part(steel, blob('70,28 82,12 90,20 91,38 84,48 78,38'), { depth: 3 });
  c.part(['iron', 'mist', 'white'], rope('86,16,1 90,28,1.2 87,44,1'), { depth: 0, line: false });
  c.part(white, [ellipse(32, 78, 4.6), ellipse(55, 62, 4.6)]);
  return c.outline('bone');
};

// ---- Lesserdog: terrier in a bucket; kindness goes into the neck.

const terrier = (c: Canvas, wag: number) => {
  c.part(white, rope(`60,36,4 68,${30 - wag * 3},3.4 71,${20 + wag * 4},3`));
  c.part(white, [rope('28,46,4.6 27,58,4'), rope('56,46,4.6 57,58,4')]);
  c.part(white, [ellipse(42, 38, 21, 13), ellipse(31, 34, 11, 12)], { depth: 5, drop: 3 });
  // The neck begins here and goes on for as long as he is petted.
  c.part(white, box(23, 14, 18, 18), { depth: 2 });
  c.part(steel, lathe(42, '27,13 33,20 42,20 48,13'), { depth: 4 });
  c.part(cherry, ellipse(42, 38, 4.6));
  c.rows(39, 36, ['w.w.w', '.www.', 'w.w.w']);
};
const terrierHead = (hurt: boolean) => {
  const c = new Canvas(40, 38);
  c.part(white, [ellipse(13, 24, 11, 10), rope('18,27,6 28,29,4.4 32,30,3.6')], { depth: 3 });
  c.fill(ellipse(35, 28.4, 2.2, 2), 'ink');
  c.part(white, blob('24,32 34,33 32,37 24,37'), { depth: 1, line: 'mist' });
  c.part(steel, lathe(13, '3,9 5,10 16,12 19,13'), { depth: 4, drop: 1 });
  c.part(copper, rope('1,17,1 6,1.6,1 20,1.6,1 25,17,1'), { depth: 0, raw: true });
  c.rows(17, 21, hurt ? ['o..o', '.oo.', 'o..o'] : ['.oo.', 'owoo', 'oooo']);
  return c.outline('bone');
};
const lesserdog = (draw: (c: Canvas) => unknown) => {
  const c = new Canvas(75, 64);
  draw(c);
  return c.outline('bone');
};
const lesserWhole = () => lesserdog(c => terrier(c, 0)).put(terrierHead(true), 18, 0);

// ---- Greatdog: a shaggy hill that wants to be called.

const greatdog = (breath: number, asleep = false) => {
  const c = new Canvas(112, asleep ? 62 : 106);
  const floor = c.height;
  const top = asleep ? 16 : 22;
  c.part(
    cream,
    blob(
      `56,${top} 78,${top + 6} 96,${top + 26} 106,${floor - 20} 104,${floor - 3} 8,${floor - 3} 6,${floor - 20} 16,${top + 26} 34,${top + 6}`,
    ),
    { depth: 10, drop: 4, rim: 2 },
  );
  for (let row = 0; row < (floor - top) / 9 - 2; row++) {
    for (let x = 14 + (row % 2) * 7; x < 100; x += 14) {
      const y = top + 16 + row * 9;
      if (c.get(x, y) && c.get(x + 6, y + 6))
        c.fill(rope(`${x},${y},.7 ${x + 2},${y + 5},.9 ${x + 6},${y + 6},.6`), 'sand');
    }
  }
  const y = asleep ? 34 : 42 + breath;
  c.part(cream, [ellipse(56, y, 25, 19), pair(56, rope(`76,${y - 10},6 84,${y},7 82,${y + 12},5`))], {
    depth: 5,
    drop: 3,
    line: 'clay',
  });
  c.part(white, [ellipse(49, y + 8, 9.4, 7), ellipse(63, y + 8, 9.4, 7)], { depth: 2, line: 'sand' });
  c.rows(51, y, ['.oooooooo.', 'ooFFoooooo', '.oooooooo.', '..oooooo..', '....oo....']);
  if (asleep) c.rows(38, y - 5, ['o......o....................o......o', '.oooooo......................oooooo.']);
  else
    c.rows(40, y - 9, [
      '.ooo......................ooo...',
      'oowoo....................oowoo..',
      'ooooo....................ooooo..',
      '.ooo......................ooo...',
    ]).part(rose, rope(`56,${y + 15},3 57,${y + 21},3.4`), { depth: 1 });
  c.part(steel, lathe(56, `${y - 33},6 ${y - 30},9 ${y - 17},12 ${y - 15},13`), { depth: 4 });
  for (let dot = 0; dot < 12; dot++)
    c.set(47 + (dot % 4) * 5 + (Math.floor(dot / 4) % 2) * 2, y - 28 + Math.floor(dot / 4) * 4, 'iron');
  if (!asleep)
    c.part(cream, pair(56, ellipse(76, floor - 7, 13, 6)), { depth: 3, line: 'clay' })
      .rows(28, floor - 7, ['b..b..b'])
      .rows(72, floor - 7, ['b..b..b']);
  return c.outline('bone');
};

// ---- Glimwyrm: a stubby dragon under a lampshade; cold, the shade freezes over.

const lizard: Ramp = ['petrol', 'jade', 'mint'];
const wyrmLegs = (c: Canvas) =>
  c
    .part(lizard, rope('62,82,6 76,84,4.6 84,76,3.4 80,68,1.4'), { depth: 3 })
    .part(lizard, pair(45, ellipse(57, 80, 11, 9)), { depth: 4 });
const wyrmToes = (c: Canvas) =>
  c
    .part(lizard, pair(45, ellipse(58, 88, 10, 3.6)))
    .rows(30, 86, ['w..w..w'])
    .rows(53, 86, ['w..w..w']);
const wyrmBody = (c: Canvas) => {
  c.part(lizard, pair(45, rope('58,58,4 68,62,3.4 70,70,3.2')));
  c.part(lizard, lathe(45, '44,10 54,15 66,19 80,16'), { depth: 6, drop: 2 });
  c.part(cream, lathe(45, '50,7 60,11 70,12.6 80,10'), { depth: 3, line: 'jade' });
  for (const y of [58, 64, 70, 76]) c.fill(rope(`35,${y},.6 45,${y + 1.6},.7 55,${y},.6`), 'sand');
};
const shadeShape = lathe(45, '4,12 8,13 22,24 32,31 34,31');
const wyrmHead = (c: Canvas, laughing: number, mood: Expression = 'smile') => {
  c.part(lizard, ellipse(45, 36, 18, 14), { depth: 4, drop: 3 });
  c.part(cream, ellipse(45, 43, 10, 5), {
    depth: 1,
    line: false,
  });
  face(
    c,
    { x: 45, y: 36, gap: 8, skin: 'jade', iris: 'honey', brows: false, mouth: { y: 44 } },
    moodOf(mood),
    laughing > 0,
  );
  c.part(amber, shadeShape, { depth: 6, drop: 1, rim: 2 });
  c.weave('amber', 'honey', x => x % 8 < 4);
  c.part(copper, [box(14, 32, 62, 3), box(33, 3, 24, 3)], { depth: 1 });
  for (let bead = 17; bead < 75; bead += 6) c.fill(ellipse(bead, 37.4, 1.3, 2), 'honey');
};
const frozen = (c: Canvas) => {
  c.part(ice, shadeShape, { depth: 6, drop: 1, rim: 2 });
  c.weave('ice', 'sky', (x, y) => (x * 2 + y) % 13 === 0);
  for (const [x, long] of [
    [17, 9],
    [26, 6],
    [38, 11],
    [50, 7],
    [61, 10],
    [71, 6],
  ] as const)
    c.part(ice, polygon(`${x - 2.4},33 ${x + 2.4},33 ${x},${34 + long}`), { depth: 1, raw: true });
};
const wyrm = (...parts: ((c: Canvas) => unknown)[]) => {
  const c = new Canvas(90, 93);
  for (const part of parts) {
    const layer = c.blank();
    part(layer);
    c.put(layer.outline('bone'));
  }
  return c;
};

// ---- The others.

const gyrolla = (sway: number, hurt = false) => {
  const c = new Canvas(46, 58);
  c.part(gold, [polygon('23,57 19,46 27,46')], { depth: 1 });
  c.part(white, blob('23,50 8,38 3,30 8,24 38,24 43,30 38,38'), { depth: 5, drop: 3 });
  c.part(cobalt, rope(`3,30,1.8 14,${33 + sway},2 32,${33 - sway},2 43,30,1.8`), { depth: 1 });
  c.rows(19, 36, ['cccc', 'cyyc', 'cccc']);
  c.part(white, ellipse(23, 17, 13, 12), { depth: 4, drop: 2 });
  c.part(petrol, ellipse(22, 18, 9.6, 8), { depth: 3, line: 'fog' });
  c.rows(
    17,
    15,
    hurt
      ? ['q..q..q..q', '.qq....qq.', '.qq....qq.', 'q..q..q..q']
      : ['.qq....qq.', '.qq....qq.', '..........', '..q....q..', '...qqqq...'],
  );
  c.rows(16, 12, ['ww', 'w.']);
  c.part(steel, rope(`23,5,1 ${23 + sway},1.4,1`), { depth: 0 });
  c.part(cherry, polygon(`${24 + sway},1 36,4 ${24 + sway},7`), { depth: 1 });
  return hurt ? leaning(c.outline('bone')) : c.outline('bone');
};
const crystal = () => {
  const c = new Canvas(46, 58)
    .part(lilac, polygon('23,2 36,16 39,36 23,56 7,36 10,16'), { depth: 6, rim: 2 })
    .fill([rope('23,3,.6 18,20,.6 23,55,.6'), rope('10,17,.6 18,20,.6 37,16,.6'), rope('18,20,.6 8,36,.5')], 'orchid');
  c.rows(15, 27, ['ooo.......ooo', 'ooo.......ooo', 'ooo.......ooo']);
  c.weave('lilac', 'mist', (x, y) => (x + y * 2) % 7 === 0);
  return c.outline('bone');
};

/** Barrel-chested, one curl, always about to be asked to dance. */
const burlo = (breath: number, hurt = false) => {
  const c = new Canvas(70, 78);
  c.part(plum, pair(35, rope('41,58,4 41,70,3.4'), ellipse(43, 74, 5.6, 3)));
  c.part(wine, lathe(35, '28,12 34,21 44,21 54,12 62,10'), { depth: 6, drop: 2 });
  c.part(white, polygon('28,28 42,28 35,46'), { depth: 1, line: 'plum' });
  c.rows(32, 30, ['y..y..y', 'yy.y.yy', '.yyyyy.']);
  c.part(cherry, ellipse(47, 38, 3), { depth: 1 });
  c.rows(47, 41, ['l', 'l', 'l']);
  c.part(sand, [rope(`15,36,4 6,${28 - breath},3.4 14,${20 - breath},3.4`), rope('55,36,4 64,44,3.4 56,52,3.4')]);
  c.part(sand, ellipse(35, 17 + breath / 2, 12, 11.4), { depth: 3, drop: 2 });
  c.part(bark, [blob('23,16 24,7 35,3 46,7 47,16 41,10 30,10'), rope('35,5,2 41,1.6,1.8 44,5,1.6 41,7,1.2')], {
    depth: 1,
  });
  c.fill(pair(35, rope('36,24,1.2 42,25.4,1.4 45,22,.8')), 'bark');
  face(
    c,
    {
      x: 35,
      y: 17,
      gap: 4,
      rx: 3.2,
      ry: 3.4,
      skin: 'sand',
      iris: 'leaf',
      brows: { colour: 'bark', thick: 0.9, rise: 0.8 },
      mouth: { y: 28, half: 3 },
    },
    moodOf(hurt ? 'cry' : ['sly', { mouth: 'smile' }]),
  );
  return hurt ? leaning(c.outline('bone')) : c.outline('bone');
};

/** It forgot that it is a mouse, and holds the lion in front of itself. */
const mouse = (mask: 'up' | 'down' | 'hurt') => (breath: number) => {
  const c = new Canvas(64, 58);
  c.part(rose, rope('44,50,1.4 56,48,1.3 60,38,1.2 56,32,.9'), { depth: 0, raw: true });
  c.part(iron, lathe(30, '26,10 36,14 48,15 55,12'), { depth: 4 });
  c.part(rose, [ellipse(23, 55, 5, 2), ellipse(37, 55, 5, 2)], { depth: 1 });
  c.part(iron, pair(30, ellipse(42, 14, 9, 8.6)), { depth: 3 });
  c.part(rose, pair(30, ellipse(42, 14, 5, 5)), { depth: 1, line: false });
  c.part(iron, ellipse(30, 23, 13, 10.6), { depth: 3 });
  face(
    c,
    { x: 30, y: 21, gap: 5, skin: 'iron', iris: 'ice', brows: false, mouth: { y: 29, half: 3 } },
    moodOf(mask === 'hurt' ? 'cry' : mask === 'down' ? 'star' : 'neutral'),
  );
  const y = mask === 'up' ? 22 + breath : 44;
  const x = mask === 'up' ? 30 : 14;
  const size = mask === 'up' ? 1 : 0.72;
  const lion = c.blank();
  lion.part(
    amber,
    where((px, py) => Math.hypot(px - x, py - y) < size * (17 + 2.4 * Math.sin(Math.atan2(py - y, px - x) * 11))),
    { depth: 3 },
  );
  lion.part(gold, ellipse(x, y, 11 * size, 10.4 * size), { line: 'copper' });
  lion.rows(
    x - 7,
    y - 4,
    [
      'ooo........ooo',
      '.oo........oo.',
      '.oo........oo.',
      '......oo......',
      '.....oooo.....',
      '..o...oo...o..',
      '...oooooooo...',
    ].map(row => (mask === 'up' ? row : row.slice(2, 12).padStart(11, '.'))),
  );
  if (mask !== 'hurt') c.put(lion.outline('ink'));
  c.part(iron, [ellipse(x - 9, y + 8, 3.4), ellipse(x + 9, y + 8, 3.4)].slice(0, mask === 'hurt' ? 0 : 2));
  return mask === 'hurt' ? leaning(c.outline('bone')) : c.outline('bone');
};

export const brumewick: Pictures = {
  ibcVestoBody: once(() => {
    const c = new Canvas(72, 66);
    vestoBody(c);
    return c.outline('bone');
  }),
  ibcVestoArms: once(vestoArms),
  ibcVestoBodyHurt: once(() => leaning(vesto())),
  ibcVestoHead: frames(2, frame => vestoHead(frame ? 'turned' : 'alert'), 20),
  ibcVestoHeadWan: frames(2, () => vestoHead('bliss'), 10),
  ibcDogsAxe: once(axe),
  ibcDogsTarrak: breathing(breath => tarrak('calm', breath)),
  ibcDogsTarrakDesolate: once(() => tarrak('alone')),
  ibcDogsTarrakHurt: once(() => tarrak('hurt')),
  ibcDogsTarrelina: breathing(breath => tarrelina('calm', breath)),
  ibcDogsTarrelinaHurt: once(() => tarrelina('hurt')),
  ibcDogsTarrelinaRabid: once(() => tarrelina('alone')),
  ibcLesserdogBody: frames(2, () => lesserdog(c => terrier(c, 0)), 10),
  ibcLesserdogTail: frames(
    4,
    frame =>
      lesserdog(c =>
        c.part(white, rope(`60,36,4 68,${30 - [0, 3, 0, -3][frame]!},3.4 71,${20 + [0, 4, 0, -4][frame]!},3`)),
      ),
    2,
  ),
  ibcLesserdogHead: frames(2, () => terrierHead(false), 10),
  ibcLesserdogHurt: frames(2, frame => leaning(lesserWhole(), 3 + frame), 3),
  ibcLesserdogHurtHead: frames(2, () => terrierHead(true), 3),
  ibcGreatdog: breathing(breath => greatdog(breath), 15),
  ibcGreatdogSleep: once(() => greatdog(0, true)),
  ibcGlimwyrmLegs: once(() => wyrm(wyrmLegs)),
  ibcGlimwyrmLegsOver: once(() => wyrm(wyrmToes)),
  ibcGlimwyrmBody: once(() => wyrm(wyrmBody)),
  ibcGlimwyrmHead: frames(2, frame => wyrm(c => wyrmHead(c, frame)), 10),
  ibcGlimwyrmHurt: once(() => leaning(wyrm(wyrmLegs, wyrmBody, wyrmToes, c => wyrmHead(c, 0, 'cry')))),
  ibcGlimwyrmRimewyrm: once(() => wyrm(frozen)),
  ibcGlimwyrmRimewyrmHurt: once(() => leaning(wyrm(wyrmLegs, wyrmBody, wyrmToes, c => wyrmHead(c, 0, 'cry'), frozen))),
  ibcGyrolla: frames(4, frame => gyrolla([0, 1, 0, -1][frame]!), 5),
  ibcGyrollaHurt: once(() => gyrolla(0, true)),
  ibcGyrollaCrystal: once(crystal),
  ibcBurloMain: breathing(breath => burlo(breath)),
  ibcBurloHurt: once(() => burlo(0, true)),
  ibcMouseBody: breathing(mouse('up')),
  ibcMouseHead: breathing(mouse('down')),
  ibcMouseHurt: once(() => mouse('hurt')(0)),
};
