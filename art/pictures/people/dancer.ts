import { animation, blob, box, Canvas, ellipse, lathe, pair, rope, still } from '#art/kit';
import type { Drawing } from '#art/types';
import { stuff } from '../materials';

const { white, petrol, rose, ice, bone, gold, dark, plum } = stuff;

/** The host's second form is a porcelain dancer: ruff, tailcoat, antenna rods for hair. */
function dancerHead(c: Canvas, x: number, y: number, mouth: readonly string[] = ['.oo.']): Canvas {
  for (const [dx, top] of [
    [-7, -10],
    [-4, -13],
    [0, -14],
    [4, -13],
    [7, -10],
  ] as const) {
    c.fill(rope(`${x + dx / 3},${y - 3},0.7 ${x + dx},${y + top},0.7`), 'fog');
    c.fill(ellipse(x + dx, y + top, 1.3), 'honey');
  }
  c.part(white, ellipse(x, y, 5.4, 5.8), { depth: 1, line: 'fog' });
  c.rows(x - 4, y - 2, ['oo....oo', 'qo....oq', 'u......u']);
  return c.rows(x - 2, y + 2, mouth);
}

function coat(c: Canvas, x: number, y: number) {
  c.part(petrol, lathe(x, `${y},4 ${y + 3},5.4 ${y + 9},3.8 ${y + 13},5.4`), { depth: 2 });
  c.part(white, ellipse(x, y, 6, 2.2), { depth: 1, line: 'fog' });
  c.rows(x - 1, y + 4, ['yy', '..', 'yy', '..', 'yy']);
}

const danceBody = () => {
  const c = new Canvas(30, 66);
  c.part(petrol, blob('10,32 20,32 22,42 25,50 19,47 15,42 11,47 5,50 8,42'));
  coat(c, 15, 25);
  return dancerHead(c, 15, 17).outline('ink');
};

const danceLeg = () =>
  new Canvas(12, 30)
    .part(dark, rope('6,2,2.2 6,14,1.6 6,25,1.4'), { depth: 1 })
    .part(rose, rope('6,26,1.6 3,27.4,1.5'), { depth: 1 })
    .outline('ink');

const danceArm = () =>
  new Canvas(18, 12)
    .part(petrol, rope('16,2,1.8 8,5,1.6'), { depth: 1 })
    .part(white, ellipse(4.5, 7, 2.6), { depth: 1 })
    .outline('ink');

/** In the opera dress: arms and mouth change with the song; the last frames are its end. */
function dressed(frame: number): Canvas {
  const c = new Canvas(58, 58);
  if (frame === 12) {
    c.part(rose, blob('4,56 8,49 20,46 34,48 48,50 54,56'), { depth: 3 });
    c.part(white, ellipse(44, 49, 5.4, 5), {
      depth: 1,
      line: 'fog',
    });
    c.rows(41, 47, ['o.o.o.o', '.o...o.', 'o.o.o.o']);
    c.fill(rope('48,46,.7 54,42,.7'), 'fog');
    c.rows(12, 50, ['u.u.u.u.u.u', '.u.u.u.u.u.']);
    return c.outline('ink');
  }
  const sway = Math.round(2 * Math.sin((frame * Math.PI) / 3));
  c.part(rose, lathe(29, '32,5 38,8 46,15 53,20 57,21'), { depth: 4, drop: 1 });
  for (const y of [44, 50, 55]) for (let x = 10; x < 49; x += 3) if (c.get(x, y)) c.rows(x, y, ['uu', '.w']);
  const up = [0, 8, 12, 4, 14, 10, 2, 12, 6, 14, 9, 5][frame]!;
  const reach = (side: number, height: number) =>
    rope(`${29 + side * 5},29,1.8 ${29 + side * 12},${32 - height / 2},1.6 ${29 + side * 18},${34 - height * 1.4},1.8`);
  c.part(white, [reach(-1, up), reach(1, frame % 3 ? up : 12 - up)], { depth: 1, line: 'fog' });
  c.part(rose, lathe(29, '26,4.4 30,5 34,4.4'), { depth: 1 });
  c.part(white, ellipse(29, 26, 6, 2), {
    depth: 1,
    line: 'fog',
  });
  return dancerHead(c, 29 + sway, 19, frame % 2 ? ['oooo', 'oCCo', '.oo.'] : ['.oo.']).outline('ink');
}

const pulled = (step: number) => {
  const c = new Canvas(58, 30);
  c.part(rose, blob(`20,28 26,20 38,${17 + step} 50,20 56,28`), { depth: 3 });
  c.rows(30, 22, ['u.u.u.u.u.u', '.u.u.u.u.u.']);
  c.part(white, rope(`22,22,1.8 13,26,1.6 ${5 + 4 * step},27,1.8`), { depth: 1, line: 'fog' });
  return dancerHead(c, 20, 18 + step, ['oooo']).outline('ink');
};

/** Armoured: bone plates, wings of stained glass. */
function neo(folded: boolean): Canvas {
  const c = new Canvas(80, 66);
  const wing = () => {
    c.part(
      ice,
      pair(40, blob(folded ? '38,22 30,18 22,26 20,42 28,54 38,58' : '36,24 22,8 4,4 8,20 2,34 12,44 30,40')),
      { line: 'ink' },
    );
    for (const [from, to, tint] of [
      [4, 18, 'aqua'],
      [18, 26, 'orchid'],
      [26, 40, 'honey'],
      [40, 54, 'rose'],
      [54, 62, 'orchid'],
      [62, 80, 'aqua'],
    ] as const)
      c.weave('ice', tint, x => x >= from && x < to);
    c.weave('aqua', 'ink', (x, y) => (x + y) % 9 === 0);
    c.weave('honey', 'ink', (x, y) => (x - y + 99) % 9 === 0);
    c.weave('orchid', 'ink', (x, y) => (x + y) % 9 === 0);
  };
  if (!folded) wing();
  c.part(dark, pair(40, rope('36,44,2.6 34,62,2')), { depth: 1 });
  c.part(bone, pair(40, rope('34,54,2.4 33.6,62,2.6')), {
    depth: 1,
  });
  c.part(bone, lathe(40, '26,7 30,9 38,6 44,7.4'), { depth: 3 });
  c.part(gold, ellipse(40, 33, 2.4), { depth: 1 });
  c.part(bone, pair(40, ellipse(29, 29, 4.6, 3.6)));
  c.part(plum, pair(40, rope('28,32,2 25,42,1.8')), { depth: 1 });
  c.part(bone, pair(40, ellipse(24.6, 44, 2.8)), { depth: 1 });
  dancerHead(c, 40, 19);
  c.part(bone, [box(35, 12, 10, 3), ellipse(40, 13, 6, 2.6)], { depth: 1 });
  if (folded) wing();
  return c.outline('ink');
}

/** The wings alone, in white: the game pulses their colour. */
const neoWings = () => {
  const c = new Canvas(80, 66).part(white, pair(40, blob('36,24 22,8 4,4 8,20 2,34 12,44 30,40')), {
    line: 'mist',
  });
  return c.weave('white', 'fog', (x, y) => (x + y) % 9 === 0);
};

export const dancerScenes: Readonly<Record<string, () => Drawing>> = {
  DanceArm: () => still(danceArm()),
  DanceBody: () => still(danceBody()),
  DanceLeg: () => still(danceLeg()),
  DressIdle: () =>
    animation(
      Array.from({ length: 13 }, (_, frame) => dressed(frame)),
      8,
    ),
  DressPull: () => animation([0, 1].map(pulled), 8),
  DressRoll: () =>
    still(
      new Canvas(30, 30)
        .part(rose, ellipse(15, 15, 13), { depth: 5 })
        .rows(6, 8, ['u..u..u..u..u..u', '.u..u..u..u..u..'])
        .rows(6, 18, ['u..u..u..u..u..u'])
        .part(white, ellipse(12, 14, 4), { depth: 1 })
        .rows(10, 13, ['o.o'])
        .outline('ink'),
    ),
  Neo: () => animation([neo(true), neo(false)], 10),
  NeoWings: () => animation([neoWings(), neoWings()], 10),
};
