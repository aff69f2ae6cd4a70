import { blob, box, Canvas, ellipse, lathe, pair, polygon, type Ramp, rope } from '#art/kit';
import { stuff } from '../materials';
import { breathing, frames, leaning, once, type Pictures } from './stage';

const { bark, bone, cherry, cream, gold, iron, jade, sky, slate, steel, white } = stuff;

// ---- Royal guards: pepper pots in pairs, with beasts on their helmets.

/** A dome with holes, and what makes it an animal; long ears need a low dome. */
const helmet =
  (metal: Ramp, ears: (c: Canvas) => unknown, visor: readonly string[], low = 0) =>
  () => {
    const c = new Canvas(50, 43);
    ears(c);
    const dome = lathe(25, `${13 + low},5 ${16 + low},11 ${22 + low / 2},14.6 33,15.4 42,14`);
    c.part(metal, dome, { depth: 4, drop: 2, rim: 2 });
    for (const [x, y] of [
      [25, 16],
      [20, 19],
      [30, 19],
      [16, 24],
      [25, 22],
      [34, 24],
    ] as const)
      c.fill(box(x - 1, y + low * 0.8, 2, 2), 'ink');
    c.rows(14, 29 + Math.round(low / 3), visor);
    return c.outline('bone');
  };
const slits = {
  calm: ['oooooooooooooooooooooo', 'ooqqqoooooooooooooqqqo', 'ooqqqoooooooooooooqqqo', 'oooooooooooooooooooooo'],
  narrow: ['oooooooooooooooooooooo', 'oo11oooooooooooooo11oo', 'oooooooooooooooooooooo'],
};
const heads = {
  Cat: helmet(
    steel,
    c => c.part(steel, [polygon('11,23 9,2 23,15'), polygon('39,23 41,2 27,15')], { depth: 2 }),
    slits.calm,
  ),
  Bug: helmet(iron, c => c.part(gold, pair(25, rope('30,15,1.4 35,6,1.4 42,4,2.4')), { depth: 1 }), slits.calm),
  Rabbit: helmet(
    bone,
    c =>
      c
        .part(bone, [rope('19,21,3 16,12,3.4 15.6,4.4,2.8'), rope('31,21,3 33,11,3.2 38,7,3 42,11,2.4')], { depth: 2 })
        .fill([rope('18,18,1 16,12,1.2 15.6,6,.9'), rope('33.4,12,1 37,9,1')], 'salmon'),
    slits.narrow,
    5,
  ),
  Dragon: () => {
    const scales: Ramp = ['moss', 'jade', 'mint'];
    // Horns lie back, a crest runs over the dome, and the snout stands out below the eyes.
    const c = helmet(
      scales,
      c => {
        c.part(cream, pair(25, rope('32,17,3 37,9,2.2 44,6,1')), { depth: 1 });
        c.part(scales, pair(25, polygon('38,23 48,20 40,31')), { depth: 1 });
        c.part(gold, [polygon('21,15 25,2 29,15')], { depth: 1 });
      },
      slits.narrow,
      2,
    )();
    const snout = new Canvas(50, 43).part(scales, [ellipse(25, 36, 12, 5.6), pair(25, ellipse(31, 32, 3.4, 2.6))], {
      depth: 3,
      drop: 1,
    });
    snout
      .rows(18, 31, ['oo..........oo'])
      .rows(15, 38, ['oooooooooooooooooooo', '.wo.wo.wo..ow.ow.ow.', '..w..w..w..w..w..w..']);
    return c.put(snout, 0, 0, 'pine');
  },
};
const plate = (breath: number) => {
  const c = new Canvas(62, 27);
  c.part(steel, lathe(31, `${2 + breath},14 8,26 16,27 26,20`), { depth: 5, drop: 2, rim: 2 });
  for (let rivet = 10; rivet < 54; rivet += 7) c.set(rivet, 14, 'slate').set(rivet, 13, 'white');
  c.part(gold, ellipse(31, 12, 5, 4.4));
  c.rows(29, 10, ['r.r.r', '.rrr.', 'r.r.r']);
  return c.outline('bone');
};
const guardLegs = () =>
  new Canvas(48, 22)
    .part(iron, pair(24, rope('34,2,6.6 34,16,5.4')), { depth: 3 })
    .part(steel, pair(24, ellipse(34, 9, 6, 4)))
    .outline('bone');
const shoes = () => new Canvas(52, 8).part(slate, pair(26, ellipse(37, 4, 10, 3)), { depth: 1 }).outline('bone');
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
    .part(steel, ellipse(12, 54.6, 6, 5), { depth: 2 })
    .rows(8, 53, ['s.s.s.s', 's.s.s.s'])
    .outline('bone');
const ball = () => new Canvas(18, 18).part(iron, ellipse(9, 9, 7.4), { depth: 3 }).outline('bone');
const banner = () =>
  new Canvas(34, 26)
    .part(cherry, polygon('5,2 29,2 29,19 17,25 5,19'), { depth: 3, drop: 1 })
    .rows(12, 7, ['y....y....y', 'yy..yyy..yy', '.yyyyyyyyy.', '.yyyyyyyyy.'])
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
