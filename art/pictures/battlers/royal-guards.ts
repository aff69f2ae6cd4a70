import { box, Canvas, ellipse, lathe, pair, polygon, type Ramp, rope } from '#art/kit';
import { stuff } from '../materials';
import { breathing, frames, leaning, once, type Pictures } from './stage';

const { bark, bone, cherry, cream, gold, iron, jade, sky, steel } = stuff;

// ---- Royal guards: pepper pots in pairs, with beasts on their helmets.

/** Rows that look the same on both sides, told by their left half. */
const twice = (rows: readonly string[]) => rows.map(row => row + [...row].reverse().join(''));

/** What can be seen of whoever is inside: two eyes in the dark, with a mood of their own. */
const slits = {
  brisk: twice([
    '.oooooooooo',
    'ooQoooooooo',
    'ooQQQoooooo',
    'ooqwQQQoooo',
    'oooqqqqoooo',
    'ooooooooooo',
    '.oooooooooo',
  ]),
  slow: twice([
    '.oooooooooo',
    'ooooooooooo',
    'ooqqqqqqooo',
    'ooQQwwQQooo',
    'ooQQQQQQooo',
    'oooQQQQoooo',
    '.oooooooooo',
  ]),
  narrow: twice(['ooooooooooo', 'oo1oooooooo', 'oo111oooooo', 'ooo11oooooo', 'ooooooooooo']),
};

interface Helmet {
  metal: Ramp;
  /** Behind the dome: ears, feelers, horns. */
  ears: (c: Canvas) => unknown;
  visor: readonly string[];
  /** On the dome, below the eyes. */
  snout?: (c: Canvas) => unknown;
  /** How much lower the dome is, for long ears. */
  low?: number;
}

/** A dome with holes like a pepper pot, and what makes it an animal. */
const helmet =
  ({ metal, ears, visor, snout, low = 0 }: Helmet) =>
  () => {
    const c = new Canvas(50, 43);
    ears(c);
    const dome = lathe(25, `${13 + low},5 ${16 + low},11 ${22 + low / 2},14.6 33,15.4 42,14`);
    c.part(metal, dome, { depth: 4, drop: 2, rim: 2 });
    // Polished every morning: the lamps of the hall lie on it.
    c.fill(rope(`15,${24 + low / 2},.9 17,${19 + low},1 20,${17 + low},.8`), 'white');
    for (const [x, y] of [
      [25, 16],
      [21, 18],
      [29, 18],
      [25, 20],
    ] as const)
      c.fill(box(x - 1, y + low * 0.8, 2, 2), 'ink');
    c.rows(14, 25 + Math.round(low / 2), visor);
    snout?.(c);
    c.part(gold, rope('11.6,40.6,1.3 25,41.4,1.3 38.4,40.6,1.3'), { depth: 1 });
    return c.outline('bone');
  };
const heads = {
  Cat: helmet({
    metal: steel,
    ears: c =>
      c
        .part(steel, [polygon('10,25 8,1 24,15'), polygon('40,25 42,1 26,15')], { depth: 2, rim: 2 })
        .fill([polygon('12,19 11,7 19,15'), polygon('38,19 39,7 31,15')], 'rose'),
    visor: slits.brisk,
    snout: c =>
      c
        .part(steel, ellipse(25, 36, 6.4, 3.8), { depth: 2, line: 'slate' })
        .rows(23, 33, ['RRRR', '.RR.', '.ss.', 's..s'])
        .fill(pair(25, rope('33,35,.6 38,34,.6'), rope('33,37.4,.6 38,38,.6')), 'white'),
  }),
  Bug: helmet({
    metal: ['abyss', 'petrol', 'teal'],
    ears: c => c.part(gold, pair(25, rope('30,15,1.4 33,7,1.3 40,4,1.3'), ellipse(42, 4.4, 2.8)), { depth: 1 }),
    visor: slits.slow,
    // Jaws of brass, shut.
    snout: c => c.part(gold, pair(25, rope('33,34,1.6 31,38,1.7 26.4,38,1.1')), { depth: 1, line: 'abyss' }),
  }),
  Rabbit: helmet({
    metal: bone,
    ears: c =>
      c
        .part(bone, [rope('19,21,3 16,12,3.4 15.6,4.4,2.8'), rope('31,21,3 33,11,3.2 38,7,3 42,11,2.4')], { depth: 2 })
        .fill([rope('18,18,1 16,12,1.2 15.6,6,.9'), rope('33.4,12,1 37,9,1')], 'salmon'),
    visor: slits.narrow,
    snout: c => c.rows(22, 34, ['mmmmmm', '.mmmm.', 'FwwFww', 'FwwFww']),
    low: 5,
  }),
  Dragon: () => {
    const scales: Ramp = ['moss', 'jade', 'mint'];
    // Horns lie back, a crest runs over the dome, and the snout stands out below the eyes.
    const c = helmet({
      metal: scales,
      ears: c => {
        c.part(cream, pair(25, rope('32,17,3 37,9,2.2 44,6,1')), { depth: 1 });
        c.part(scales, pair(25, polygon('38,23 48,20 40,31')), { depth: 1 });
        c.part(gold, [polygon('21,15 25,2 29,15')], { depth: 1 });
      },
      visor: slits.narrow,
      low: 2,
    })();
    const snout = new Canvas(50, 43).part(scales, [ellipse(25, 37, 12, 5), pair(25, ellipse(31, 34, 3.4, 2.6))], {
      depth: 3,
      drop: 1,
    });
    snout
      .rows(18, 33, ['oo..........oo'])
      .rows(15, 38, ['oooooooooooooooooooo', '.wo.wo.wo..ow.ow.ow.', '..w..w..w..w..w..w..']);
    return c.put(snout, 0, 0, 'pine');
  },
};
const plate = (breath: number) => {
  const c = new Canvas(62, 27);
  c.part(steel, lathe(31, `${2 + breath},14 8,26 16,27 26,20`), { depth: 5, drop: 2, rim: 2 });
  c.fill([rope('8,17,1 9,12,1.3 13,8,1'), rope('10,21,.8 9,19,.8')], 'white');
  c.part(gold, rope('11,24,1.4 31,25.4,1.4 51,24,1.4'), { depth: 1 });
  for (const rivet of [14, 17, 45, 48]) c.set(rivet, 20, 'slate').set(rivet, 19, 'white');
  c.part(gold, ellipse(31, 12, 5, 4.4));
  c.rows(29, 10, ['r.r.r', '.rrr.', 'r.r.r']);
  return c.outline('bone');
};
const guardLegs = () =>
  new Canvas(48, 22)
    .part(iron, pair(24, rope('34,2,6.6 34,16,5.4')), { depth: 3 })
    .part(steel, pair(24, rope('34,14,5.2 34,19,5.6')), { depth: 3 })
    .part(gold, pair(24, ellipse(34, 9, 4.6, 3.8)), { depth: 2 })
    .fill([box(12, 7, 2, 2), box(32, 7, 2, 2)], 'white')
    .outline('bone');
const shoes = () =>
  new Canvas(52, 8)
    .part(steel, pair(26, ellipse(37, 4, 10, 3)), { depth: 2 })
    .fill(pair(26, box(38, 3, 1, 4), box(42, 3, 1, 3)), 'iron')
    .outline('bone');
/** An open glove that hangs down. It is pale, since it flies through the box in green and red, too. */
const gauntlet = () =>
  new Canvas(18, 18)
    .rows(0, 1, [
      '...ooooooooo.....',
      '..owwwwwwfffo....',
      '..oFFFFFFFFFo....',
      '..owwwwwwfffo....',
      '...oFfffffFo.....',
      '..owwwwwwwffoo...',
      '.owwwwwwwwwfffo..',
      '.owwwwwwwwwwwffo.',
      '.owwwwwwwwwfowffo',
      '.owwwwwwwwffoowfo',
      '.owwowwowwoffo.oo',
      '.owwowwowwoffo...',
      '.owwowwowwoffo...',
      '.offowwowwofFo...',
      '..oooffoffooo....',
      '....ooooooo......',
    ])
    .outline('bone');
const falchion = () => {
  const c = new Canvas(22, 66);
  // Broad towards its point, with a groove, and an edge that has never been used.
  c.part(['fog', 'mist', 'white'], polygon('8,46 7,26 5,13 8,6 14,1 19,9 20,17 18,30 16,46'), { depth: 3, rim: 2 });
  c.fill(rope('10.6,42,.8 10,22,.8 10.6,11,.6'), 'fog').fill(rope('8.6,30,.7 7.4,14,.8'), 'white');
  return c
    .part(gold, [box(5, 46, 15, 4), ellipse(5, 48, 2.4), ellipse(20, 48, 2)], { depth: 1 })
    .part(bark, box(10, 50, 5, 12), { depth: 1 })
    .part(cherry, ellipse(12.5, 62.6, 2.8), { depth: 1 })
    .part(steel, ellipse(12, 54.6, 6, 5), { depth: 2 })
    .rows(8, 53, ['s.s.s.s', 's.s.s.s'])
    .outline('bone');
};
const ball = () =>
  new Canvas(18, 18)
    .part(steel, ellipse(9, 9, 7.4), { depth: 4, drop: 3, rim: 2 })
    .fill(ellipse(6.6, 6.4, 1.8, 1.4), 'white')
    .outline('bone');
const banner = () =>
  new Canvas(34, 26)
    .part(cherry, polygon('5,2 29,2 29,19 17,25 5,19'), { depth: 3, drop: 1 })
    .fill([rope('6,18.4,.8 17,23.6,.8 28,18.4,.8'), box(5, 2, 24, 2)], 'honey')
    .rows(11, 6, ['y.....y.....y', 'yy...yyy...yy', 'yyy.yyyyy.yyy', 'yyyyycycyyyyy', 'yyyyyyyyyyyyy', '.aaaaaaaaaaa.'])
    .outline('bone');
/** All parts where the game puts them, with the soles at the bottom, and the blow in the knees. */
const guardHurt = (head: () => Canvas) => {
  const c = new Canvas(132, 98);
  const at = (part: Canvas, x: number, bottom: number) =>
    c.put(part, Math.round(66 + x - part.width / 2), 98 - bottom - part.height);
  at(shoes(), 0, 0);
  at(guardLegs(), 0, 8);
  for (const side of [-1, 1]) {
    at(ball(), side * 30, 44);
    at(ball(), side * 36, 33);
  }
  at(plate(0), 0, 29);
  at(head(), 0, 53);
  at(banner(), 0, 29);
  at(gauntlet(), -38, 21);
  at(falchion(), 37, 18);
  return leaning(c);
};

export const royalGuards: Pictures = {
  ...Object.fromEntries(Object.entries(heads).map(([name, draw]) => [`ibcRoyalguard${name}Head`, once(draw)])),
  ibcRoyalguardBall: once(ball),
  ibcRoyalguardBugFist: once(() =>
    new Canvas(18, 18)
      .part(jade, [ellipse(9, 10, 5.6), rope('5,7,1.6 3,3,1.2'), rope('9,6,1.6 9,2.4,1.2'), rope('13,7,1.6 15,3,1.2')])
      .outline('bone'),
  ),
  ibcRoyalguardCatFist: once(() =>
    new Canvas(18, 18)
      .part(cream, [ellipse(9, 10, 7, 6.4)])
      .rows(5, 9, ['.m.m.m.', '..mmm..', '..mmm..'])
      .outline('bone'),
  ),
  ibcRoyalguardChestplate: breathing(plate),
  ibcRoyalguardFalchion: once(falchion),
  ibcRoyalguardFist: once(gauntlet),
  ibcRoyalguardFlag: once(banner),
  // One frame for each helmet.
  ibcRoyalguardHurt: frames(4, frame => guardHurt(Object.values(heads)[frame])),
  ibcRoyalguardLegs: once(guardLegs),
  ibcRoyalguardShoes: once(shoes),
  ibcRoyalguardSweat: once(() =>
    new Canvas(16, 22)
      .part(sky, lathe(8, '1,.6 8,3.4 15,6.4 20,3'), { line: 'cobalt' })
      .fill(box(5, 12, 2, 4), 'white'),
  ),
};
