import { blob, box, Canvas, type ColorName, ellipse, lathe, mix, pair, polygon, rope, where, without } from '#art/kit';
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
  jade,
  leaf,
  orchid,
  petrol,
  plum,
  rust,
  sky,
  steel,
  teal,
  white,
} = stuff;

// ---- Fexa, a hound in a sash. The game shows her at half scale, so her pixels are doubled.

/** It begins on the floor behind her, and stands up as far as her mood. */
const fexaTail = (wag: number) => {
  const way = `50,71,3.4 62,71.6,3.8 70,${66 - wag / 3},4 ${73 + wag / 2},56,3.8 ${72 + wag},46,2`;
  const c = new Canvas(84, 78).part(copper, rope(way), { depth: 3, rim: 2 });
  const isTip = (x: number, y: number) => y < 54 + (x % 3);
  return c.weave('rust', 'mist', isTip).weave('copper', 'white', isTip).weave('amber', 'white', isTip).outline('bone');
};
/** On duty: ears brushed, socks clean, and worried about everything that moves. */
const fexa = (breath: number, mood: Expression = 'neutral') => {
  const c = new Canvas(84, 78);
  // She sits: a thigh and a hind paw on either side.
  c.part(copper, [lathe(42, '38,11 46,15 56,17 68,18 76,14')], { depth: 5, rim: 2 });
  c.part(copper, pair(42, ellipse(56.4, 66, 7.6, 8.6)), { depth: 3, rim: 2 });
  c.part(white, pair(42, ellipse(61, 74.4, 5.4, 2.8)), { depth: 1, line: 'rust' });
  c.part(white, blob('32,42 42,40 52,42 53,52 49,62 42,68 35,62 31,52'), { depth: 3, line: 'copper' });
  const torso = c.copy();
  // The sash hangs from one shoulder to the hip on the other side, and ends where she does.
  const sash = rope('24,37,3 31,46,3 41,52.6,3 51,56,3 64,57.6,3');
  const band = c
    .blank()
    .part(cherry, [sash, without(where((x, y) => !torso.get(Math.floor(x), Math.floor(y))))], { depth: 1, rim: 1 });
  c.put(band, 0, 0, 'wine');
  for (const side of [-1, 1])
    c.part(white, rope(`${42 + side * 7.6},64.6,4.4 ${42 + side * 7.4},72,4`), { depth: 2, line: 'copper' }).part(
      white,
      ellipse(42 + side * 8, 74, 5.8, 3.2),
      { depth: 1, line: 'slate' },
    );
  c.part(gold, ellipse(42, 53.6, 4.4, 4.4), { depth: 2, line: 'wine' }).rows(40, 51, [
    '..r..',
    'rrrrr',
    '.rrr.',
    '.r.r.',
  ]);
  const head = c.blank().part(copper, [ellipse(42, 21, 16, 14), ellipse(42, 32, 12, 9)], { depth: 4, drop: 2, rim: 2 });
  head.part(white, blob('42,7 44,12 44,22 48,27 54,31 53,38 47,42 42,42.6 37,42 31,38 30,31 36,27 40,22 40,12'), {
    depth: 2,
    line: 'amber',
  });
  // They hang down past her chin.
  for (const side of [-1, 1])
    head.part(
      ['bark', mix('bark', 'clay', 0.45), 'clay'],
      blob(
        [
          [10, 9],
          [17, 10],
          [22, 18],
          [24, 32],
          [21, 41],
          [16, 39],
          [15, 28],
          [14, 17],
        ].map(([x, y]) => [42 + side * x, y]),
      ),
      { depth: 3, line: 'ink' },
    );
  head.rows(37, 27, ['..oooooo..', '.oFFFooooo', 'oooooooooo', '.oooooooo.', '...oooo...', '....oo....']);
  face(
    head,
    {
      x: 42,
      y: 20,
      gap: 6,
      skin: 'copper',
      iris: 'honey',
      rx: 3.6,
      brows: { color: 'bark', thick: 1, rise: 0.6 },
      mouth: { y: 37, half: 4 },
      sweat: [62, 12],
    },
    moodOf(mood),
  );
  c.put(head, 0, breath, 'rust');
  return c.outline('bone');
};
const doubled = (c: Canvas) => c.scaled(c.width * 2, c.height * 2);

// ---- Lavvik: an otter on a bath hanger, washing what is clean. Every part has its own rhythm.

const tub = [90, 80] as const;
/**
 * The river round its hips: what flows behind it sways, what flows in front belongs to the body. On the left it reaches
 * no further than the box of its turn, which has to hide it.
 */
const river = (c: Canvas, front: boolean) => {
  const ring = where(
    (x, y) =>
      Math.hypot((x - 49) / 27, (y - 61) / 9) < 1 && Math.hypot((x - 49) / 21, (y - 60) / 4.6) > 1 && y > 61 === front,
  );
  c.part(sky, ring, { depth: 2, line: 'cobalt' });
  if (front) c.fill([rope('28,65,.6 36,67.6,.7 46,68.4,.6'), rope('54,66.4,.6 62,66,.7 70,63.4,.6')], 'ice');
  return c.part(white, front ? [ellipse(67, 63, 3.4, 2.6), ellipse(71, 62, 2.6, 2.4)] : [ellipse(27, 57, 3.4, 2.8)], {
    depth: 1,
    line: 'ice',
  });
};
const lavvik = {
  Hanger: (c: Canvas) =>
    c.part(
      steel,
      [
        rope('45,2,1.4 52,5,1.4 46,11,1.4 45,16,1.4'),
        rope('45,16,1.6 14,30,1.6'),
        rope('45,16,1.6 76,30,1.6'),
        rope('14,30,1.6 76,30,1.6'),
      ],
      { depth: 1 },
    ),
  Tail: (c: Canvas, wag = 0) =>
    c.part(bark, rope(`56,66,5 70,${68 - wag},4.4 81,${63 - wag},3 ${84 + wag},57,1.6`), { depth: 3 }),
  Body: (c: Canvas) =>
    river(
      c
        .part(clay, lathe(45, '30,9 40,13 56,15 72,11'), { depth: 4 })
        .part(cream, lathe(45, '36,5 46,8 62,9 71,6'), { line: 'bark' })
        .part(clay, [rope('33,40,3.6 22,36,3.2 18,29,3'), rope('57,40,3.6 68,36,3.2 72,29,3')])
        .part(bark, [ellipse(36, 75, 7, 3), ellipse(54, 75, 7, 3)])
        // A handful of foam, in which the duck swims. Beside somebody else Lavvik's canvas begins left of the screen.
        .part(white, [ellipse(13, 28, 3.6, 3.2), ellipse(17, 29, 4.4, 4), ellipse(22, 28, 3.6, 3.4)], {
          depth: 1,
          line: 'ice',
        }),
      true,
    ),
  Water: (c: Canvas) => river(c, false),
  Duck: (c: Canvas) =>
    c
      .part(gold, [blob('23,20 16,19 11,15 9.6,21 12,27 21,28'), ellipse(19, 14, 5, 4.8)])
      .part(amber, polygon('23,14 28.6,16 23,18'), { depth: 1 })
      .rows(19, 12, ['oo', 'oo']),
  Head: (c: Canvas) =>
    c
      .part(clay, [ellipse(45, 24, 14, 11.6), pair(45, ellipse(56, 15, 4, 3.6))], { depth: 3 })
      .part(white, [ellipse(41, 12, 5, 4), ellipse(47, 9, 6, 5), ellipse(53, 12, 4.4, 3.6)], { depth: 1, line: 'ice' }),
  Face: (c: Canvas, struck = false) => {
    c.part(cream, [ellipse(40.4, 29, 6.4, 4.4), ellipse(49.6, 29, 6.4, 4.4), ellipse(45, 32, 5, 3)], {
      depth: 1,
      line: false,
    });
    c.fill([box(36, 28, 1, 1), box(38, 30, 1, 1), box(53, 28, 1, 1), box(51, 30, 1, 1)], 'clay');
    c.rows(42, 24, ['.oooo.', 'oFoooo', '.oooo.', '..oo..']);
    // Nothing is nicer than being clean, except getting clean.
    face(
      c,
      { x: 45, y: 20.6, gap: 5, skin: 'clay', iris: 'aqua', brows: false, mouth: { y: 29, half: 3 }, blushIn: -1 },
      moodOf(struck ? 'relief' : ['laugh', { mouth: 'smile' }]),
    );
    return c;
  },
};
const lavvikPart = (draw: (c: Canvas) => unknown, line = true) => {
  const c = new Canvas(...tub);
  draw(c);
  return line ? c.outline('bone') : c;
};

// ---- Bloxen: a peacock set from tiles, with a mirror.

const tiles = (c: Canvas, tones: readonly (readonly [ColorName, ColorName])[]) => {
  for (const [tone, joint] of tones) c.weave(tone, joint, (x, y) => x % 5 === 0 || y % 5 === 0);
  return c;
};
const bloxenTail = (sway: number) => {
  const c = new Canvas(104, 104);
  for (let feather = 0; feather < 7; feather++) {
    const turn = Math.PI * (0.06 + feather * 0.147) + sway * 0.02;
    const at = (reach: number, radius: number) =>
      `${52 + reach * Math.cos(turn)},${66 - reach * Math.sin(turn)},${radius}`;
    c.part([cobalt, teal, jade][feather % 3], rope(`${at(12, 3)} ${at(28, 5.4)} ${at(41, 7.4)}`), { depth: 3 });
    const [x, y] = [52 + 41 * Math.cos(turn), 66 - 41 * Math.sin(turn)];
    c.part(gold, ellipse(x, y, 4), { depth: 1 });
    c.fill(ellipse(x, y, 1.8), 'navy');
  }
  return tiles(c, [
    ['cobalt', 'navy'],
    ['teal', 'petrol'],
    ['jade', 'moss'],
  ]).outline('bone');
};
const bloxen = (breath: number, turned = false) => {
  const c = new Canvas(104, 104);
  c.part(
    ['copper', 'amber', 'honey'],
    [rope('46,88,1.6 46,99,1.5 41,101,1.5'), rope('57,88,1.6 57,99,1.5 62,101,1.5')],
    { depth: 1 },
  );
  c.part(teal, [lathe(52, '38,6 50,7 62,14 78,17 90,11')], { depth: 5, drop: 2 });
  tiles(c, [
    ['teal', 'petrol'],
    ['aqua', 'teal'],
  ]);
  c.part(teal, [rope('66,66,3.6 78,62,3.2 80,52,3')]);
  c.part(
    gold,
    where((x, y) => Math.abs(Math.hypot(x - 82, y - 40) - 9.4) < 2),
  );
  // Struck or content, it has turned the mirror around.
  if (turned)
    c.part(cobalt, ellipse(82, 40, 8), { depth: 2, line: 'amber' }).rows(79, 37, [
      '...y...',
      '...y...',
      '.y.y.y.',
      '..yyy..',
      '...y...',
    ]);
  else c.part(ice, ellipse(82, 40, 8), { depth: 2, line: 'amber' }).fill(rope('79,43,1 85,36,1'), 'white');
  c.part(gold, rope('81,49,1.6 80,56,1.6'), { depth: 1 });
  const head = c
    .blank()
    .part(teal, ellipse(52, 30, 12, 11), { depth: 3 })
    .part(amber, polygon('47,32 57,32 52,40'), { depth: 1 });
  if (turned) head.fill(ellipse(52, 35.4, 2, 1.2), 'wine');
  for (const [x, y] of [
    [45, 12],
    [52, 9],
    [59, 12],
  ] as const)
    head
      .part(gold, rope(`52,20,.8 ${x},${y},.8`), { depth: 0, raw: true })
      .part(cobalt, ellipse(x, y, 2.6), { depth: 1 });
  face(
    head,
    {
      x: 52,
      y: 27,
      gap: 4,
      rx: 3.4,
      ry: 3.6,
      skin: 'teal',
      iris: 'honey',
      brows: { color: 'navy', thick: 0.8 },
      mouth: false,
    },
    moodOf(turned ? 'relief' : 'shut'),
  );
  c.put(head, 0, breath);
  return c.outline('bone');
};

/** The game lays the fan on the bird, so the fan leaves it out. */
const behindBloxen = (tail: Canvas) => {
  const birds = [bloxen(0), bloxen(1)];
  return tail.each((value, x, y) => (birds.some(bird => bird.get(x, y)) ? 0 : value));
};

// ---- Quavra stands in the horn of her agent; whoever looks at her sees hair, and one eye that looks back.

/** A crab with a horn and a contract. He has read it; nobody else has. */
const agent = (alone: boolean) => {
  const c = new Canvas(84, 52);
  c.part(cream, polygon('65,1 77,2 76,17 64,16'), { depth: 1, line: 'clay' });
  c.rows(66, 4, [
    'bbbbbbbb.',
    '.........',
    'bbbbb.bb.',
    '.........',
    'bbbbbbb..',
    '.........',
    '....cc...',
    'bbb.cc...',
  ]);
  c.part(cherry, [rope('18,32,4.4 8,26,4 6,16,4.4'), rope('66,32,4.4 77,27,4 78,18,4.4')], { depth: 2, rim: 2 });
  c.part(cherry, pair(42, rope('77,18,3.6 80,13,2.8 79,8,1.4'), rope('76,18,3 73,13,2.2 74.6,9,1.2')), { depth: 1 });
  for (const foot of [-22, -13, 13, 22])
    c.part(cherry, rope(`${42 + foot * 0.7},40,2.6 ${42 + foot * 1.2},50,1.8`), { depth: 1 });
  const freckles = (shell: Canvas) =>
    shell.fill(pair(42, ellipse(60, 27, 2.2, 1.6), ellipse(64.6, 32, 1.5, 1.2), ellipse(56, 24.4, 1.3, 1)), 'coral');
  c.part(cherry, ellipse(42, 34, 28, 14.6), { depth: 5, drop: 4, rim: 3, detail: freckles });
  c.part(gold, [ellipse(42, 7, 18.6, 5.6), lathe(42, '8,16 14,9 25,5.4')], { depth: 3, rim: 2 });
  c.part(plum, ellipse(42, 6.8, 14, 3.6), { depth: 0, line: 'copper' });
  face(
    c,
    {
      x: 42,
      y: 33,
      gap: 7,
      skin: 'wine',
      iris: 'honey',
      brows: { color: 'wine', thick: 1.3, rise: 1 },
      mouth: { y: 42 },
    },
    moodOf(alone ? 'cry' : ['sly', { mouth: 'smirk', lids: [0.2, 0.26] }]),
  );
  // A bow tie, where a crab has no neck.
  c.part(['ink', 'slate', 'iron'], [polygon('35,46 42,48.6 35,51.6'), polygon('49,46 42,48.6 49,51.6')], { depth: 1 });
  return c.set(41, 48, 'honey').set(42, 48, 'honey').outline('bone');
};

type Singer = 'back' | 'front' | 'wave' | 'hurt';
/** Her plumage: scales that lie over each other like tiles. */
const plumage = (c: Canvas) =>
  c.weave('orchid', 'violet', (x, y) => {
    const row = Math.floor((y - 34) / 5);
    const across = ((x + (row % 2) * 4) % 8) - 3.5;
    return y > 33 && (y - 34) % 5 === Math.round(3.4 - across * across * 0.22);
  });
/** From behind, with her head turned: she wants to know who is there. */
const turnedAway = (c: Canvas, sway: number) => {
  c.part(orchid, lathe(20, '27,8 33,12 42,14 50,12 56,7 58,5'), { depth: 4 });
  plumage(c);
  c.part(orchid, pair(20, rope('31,35,2.4 35,43,2.8 32,51,1.6')), { depth: 1, line: 'plum' });
  c.part(orchid, ellipse(19, 18, 13, 12), { depth: 3 });
  c.part(cream, ellipse(11, 20, 7.4, 8), { depth: 1, line: 'violet' });
  c.part(amber, polygon('6,17 0.6,21.6 7,25'), { depth: 1 });
  c.rows(9, 14, ['.ooo.', 'owwoo', 'owwoo', 'ooooo', 'oomoo', '.ooo.']);
  c.fill(ellipse(10, 23.4, 2.2, 1.2), 'blush');
  c.part(
    petrol,
    blob(
      `17,7 25,4 33,9 36,20 34,${33 + sway} 30,${38 - sway} 27,33 23,${38 + sway} 19,32 17,${35 - sway} 15,27 17,18 14,12 8,13 9,8`,
    ),
    { depth: 3 },
  );
  for (const x of [20, 24, 28]) c.fill(rope(`${22 + (x - 22) * 0.5},9,.6 ${x},19,.7 ${x},29,.5`), 'teal');
};
const quavra = (view: Singer) => (sway: number) => {
  const c = new Canvas(40, 62);
  c.part(amber, [rope('15,52,1.4 15,64,1.4'), rope('25,52,1.4 25,64,1.4')], { depth: 1 });
  if (view === 'back') {
    turnedAway(c, sway);
    return c.outline('bone');
  }
  c.part(orchid, lathe(20, '26,7 34,11 44,15 54,10'), { depth: 4 });
  plumage(c);
  // Her bell.
  c.part(rust, ellipse(20, 51, 1.8), { depth: 0 });
  c.part(gold, lathe(20, '39,2 43,4 48,5.6 49,6'), { depth: 2 });
  c.part(orchid, ellipse(20, 19, 13, 12), { depth: 3 });
  c.part(cream, ellipse(20, 21, 9.4, 8.6), { depth: 2, line: 'violet' });
  face(
    c,
    {
      x: 20,
      y: 19,
      gap: view === 'front' ? 2 : 5,
      rx: 2.8,
      ry: 3.6,
      skin: 'cream',
      iris: 'magenta',
      brows: false,
      mouth: false,
    },
    moodOf(view === 'hurt' ? 'relief' : view === 'wave' ? 'laugh' : ['blush', { look: 0 }]),
  );
  c.part(amber, view === 'wave' ? polygon('16.5,23 23.5,23 20,29') : polygon('17.5,23.5 22.5,23.5 20,27.5'), {
    depth: 0,
  });
  // Parted in the middle like a curtain, and the more so the less she minds being seen.
  const open = view === 'front' ? 7 : 9;
  c.part(
    petrol,
    pair(
      20,
      blob(
        `19.6,4 29,5 35.6,12 37,27 35,${40 + sway} 31,36 ${23 + open},${39 - sway} ${20 + open},28 ${21 + open},17 ${18 + open},11 19.6,8`,
      ),
    ),
    { depth: 3 },
  );
  c.fill(pair(20, rope('26,7,.5 32,14,.7 33,28,.5')), 'teal');
  // Only who sings dares to lift a wing.
  if (view === 'wave')
    c.part(orchid, rope(`27,40,3 33,${37 - sway},3 34.6,${26 - sway * 2},2.8 ${33 - sway},${17 - sway},1.6`), {
      depth: 2,
      line: 'plum',
    });
  return view === 'hurt' ? leaning(c.outline('bone'), 2) : c.outline('bone');
};

// ---- Squelgor: four tiers of jelly and a head that worries about them.

const tier = (c: Canvas, x: number, bottom: number, half: number) =>
  c
    .part(
      leaf,
      lathe(x, `${bottom - 14},${half - 6} ${bottom - 10},${half} ${bottom - 3},${half} ${bottom - 1},${half - 3}`),
      { depth: 3, drop: 1, rim: 2 },
    )
    // Light gathers at its foot, and fruit hangs in it.
    .weave('leaf', mix('leaf', 'lime', 0.5), (i, y) => Math.hypot((i - x + 3) / (half - 8), (y - bottom + 3) / 4) < 1)
    .fill([ellipse(x + 10, bottom - 8, 3.4, 2.6)], 'amber')
    .fill([ellipse(x + 10, bottom - 8, 1.8, 1.2)], 'honey')
    .fill([ellipse(x - 6, bottom - 6, 2, 1.8)], 'coral')
    .fill([box(x + 1, bottom - 11, 2, 2), box(x + half - 6, bottom - 4, 1, 1)], 'mint')
    .fill(rope(`${x - half + 7},${bottom - 11},1 ${x - half + 5},${bottom - 6},1.2`), 'white');
const squelgorHead = (wobble: number) => {
  const c = new Canvas(60, 94);
  c.part(leaf, lathe(30, `${6 + wobble},7 14,14 26,17 36,17 40,13`), {
    depth: 5,
    drop: 2,
    rim: 2,
  });
  c.weave('leaf', mix('leaf', 'lime', 0.5), (x, y) => Math.hypot((x - 29) / 12, (y - 38) / 6) < 1);
  c.fill(rope(`20,${15 + wobble},1 17,22,1.3 16,29,.9`), 'cream').fill(ellipse(20, 14 + wobble, 1.2, 1.6), 'white');
  c.part(cream, [ellipse(30, 10 + wobble, 9, 3.4), ellipse(30, 7 + wobble, 5.4, 3.4)], { depth: 2, line: 'moss' });
  c.part(cherry, ellipse(30, 4 + wobble, 3.6), { depth: 1 }).set(29, 2 + wobble, 'white');
  face(
    c,
    { x: 30, y: 23, gap: 5, skin: 'leaf', iris: 'lime', brows: { color: 'pine', thick: 0.9 }, mouth: { y: 32 } },
    moodOf(['sad', { lids: undefined, mouth: 'wave' }]),
    wobble > 0,
  );
  return c.outline('bone');
};

/** All four tiers have given way. The cream slides off, and the fruit comes to the surface. */
const squelgorMelted = () => {
  const c = new Canvas(90, 34);
  c.part(leaf, [blob('4,30 9,25 18,25 24,20 34,19 44,17 56,18 64,23 74,24 84,26 87,31 60,33 24,33')], {
    depth: 4,
    drop: 2,
    rim: 2,
  });
  c.part(leaf, blob('18,24 22,14 30,8 44,6 56,9 63,16 65,24 52,28 30,28'), { depth: 5, drop: 2, rim: 2 });
  c.weave(
    'leaf',
    mix('leaf', 'lime', 0.5),
    (x, y) => Math.hypot((x - 41) / 17, (y - 25) / 4) < 1 || Math.hypot((x - 44) / 34, (y - 30) / 2) < 1,
  );
  c.fill([rope('23.6,18,.9 25.4,13.4,1.2 31,9.6,.9'), rope('10,27.6,.8 15,26.6,.8')], 'white');
  c.fill(ellipse(73, 28, 3.2, 2.2), 'amber').fill(ellipse(73, 28, 1.7, 1), 'honey');
  c.rows(15, 28, ['.c.', 'ccc', '.c.']).rows(26, 29, ['MM', 'MM']).rows(58, 28, ['MM', 'MM']);
  // The whole topping has slid to the edge, swirl upon swirl, and runs down over it.
  c.part(cream, [rope('59,17,2.2 62,20,1.8 62,24,1.6'), rope('55,14,2 55.4,18,1.5')], { depth: 1, line: 'moss' });
  for (const swirl of ['51.6,8,2.4 56,12,3 60,18,2.4', '57.4,5.6,2.1 61,9.4,2.6 63.6,14,2', '63,4.6,1.7 66.6,9.6,1.7'])
    c.part(cream, rope(swirl), { depth: 1, line: 'sand' });
  c.part(cherry, ellipse(69, 5.6, 3.2), { depth: 1 }).set(67, 4, 'white');
  c.fill(rope('70.6,3,.5 72,1.6,.5 74.6,1.6,.5'), 'leaf');
  // Nobody looks up to it anymore, and that's a load off all four of them.
  c.rows(28, 13, ['o......o....o......o', 'oo....oo....oo....oo', '.oooooo......oooooo.']);
  c.rows(35, 19, ['.oooo.', 'oRRRRo', '.oooo.']);
  return c.outline('bone');
};

export const foundry: Pictures = {
  ibcFexa: frames(2, frame => doubled(fexa(frame, ['neutral', { brows: [-2, -1, 1], mouth: 'smile' }])), 7),
  ibcFexaTail: frames(4, frame => doubled(fexaTail([0, 4, 0, -4][frame])), 5),
  ibcFexaHurt: once(() => doubled(leaning(fexaTail(0).put(fexa(0, 'relief')), 5))),
  ibcLavvikHanger: once(() => lavvikPart(lavvik.Hanger)),
  ibcLavvikBody: once(() => lavvikPart(lavvik.Body)),
  ibcLavvikTail: frames(4, frame => lavvikPart(c => lavvik.Tail(c, [0, 2, 0, -2][frame])), 5),
  ibcLavvikHead: once(() => lavvikPart(lavvik.Head)),
  ibcLavvikFace: once(() => lavvikPart(lavvik.Face, false)),
  ibcLavvikDuck: once(() => lavvikPart(lavvik.Duck)),
  ibcLavvikWater: once(() => lavvikPart(lavvik.Water, false)),
  ibcLavvikHurt: once(() =>
    leaning(
      lavvikPart(c => {
        lavvik.Hanger(c);
        lavvik.Duck(c);
        lavvik.Water(c);
        lavvik.Tail(c);
        lavvik.Body(c);
        lavvik.Head(c);
        lavvik.Face(c, true);
      }),
    ),
  ),
  ibcBloxen: breathing(breath => bloxen(breath)),
  ibcBloxenTail: breathing(sway => behindBloxen(bloxenTail(sway * 2))),
  ibcBloxenHurt: once(() => leaning(bloxenTail(0).put(bloxen(0, true)))),
  ibcQuavraBattleAgent: frames(2, frame => agent(frame === 1), 10),
  ibcQuavraBattleBack: breathing(quavra('back')),
  ibcQuavraBattleFront: breathing(quavra('front')),
  ibcQuavraBattleWave: frames(2, quavra('wave'), 6),
  ibcQuavraBattleHurt: once(() => quavra('hurt')(0)),
  ibcSquelgorHead: breathing(squelgorHead),
  ibcSquelgorPart: once(() => tier(new Canvas(38, 15), 19, 15, 17).outline('bone')),
  ibcSquelgorDefeated: once(squelgorMelted),
};
