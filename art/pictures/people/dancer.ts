import { animation, blob, box, Canvas, ellipse, lathe, pair, polygon, type Ramp, rope, still } from '#art/kit';
import type { Drawing } from '#art/types';
import { stuff } from '../materials';

const { bone, gold, lilac: tights, rose, steel, teal, white } = stuff;

const looks = {
  smile: ['whhhwwwwhhhf', 'woqowwwwoqowf', 'wooowwwwooowf', 'uuwwwwwwwwuuf', '.wwwCwwCwwwf.', '.wwwwCCwwwff.'],
  sing: ['whhhwwwwhhhf', 'wwwwwwwwwwwwf', 'wooowwwwooowf', 'uuwwCCCCwwuuf', '.wwwCWWCwwwf.', '.wwwwCCwwwff.'],
  strain: ['wwhhwwwwhhwf', 'wowwwwwwwwowf', 'wwoowwwwoowwf', 'uuwwwwwwwwuuf', '.wwCCCCCCwwf.', '.wwwwwwwwwff.'],
  broken: ['wwwwwwwwwwwf', 'wowowwwwowowf', 'wwowwwwwwowwf', 'wowowwwwowowf', '.wwwwCCwwwwf.', '.wwwCwwCwwff.'],
};

/** The host's second form is a porcelain star: lids and lips painted, antenna rods for hair, a ruff under the chin. */
function dancerHead(c: Canvas, x: number, y: number, look: keyof typeof looks = 'smile'): Canvas {
  for (const side of [-1, 1])
    for (const [out, up] of [
      [11, 2],
      [9, 7],
      [4, 10],
    ] as const)
      c.fill(rope(`${x},${y},.7 ${x + side * out},${y - up},.7`), 'fog').fill(
        ellipse(x + side * out, y - up, 1.5),
        'honey',
      );
  const [lids, ...rest] = looks[look];
  return c.rows(
    Math.round(x) - 7,
    Math.round(y) - 6,
    ['....hhvvvv...', '..hhvvyyvvvv.', '.hvwwwwwwwwvv', `.${lids}`, ...rest, '...wwwwwff...'],
    { line: 'fog' },
  );
}

export const ruff = (c: Canvas, x: number, y: number, width = 9) =>
  c
    .part(rose, ellipse(x, y, width, 2.7), { depth: 1 })
    .part(white, ellipse(x, y - 0.8, width - 1, 1.9), { depth: 0, line: false });

/** Upper arm, forearm, glove: as many straight pieces as an arm has. */
export function arm(
  c: Canvas,
  sleeve: Ramp,
  [shoulder, elbow, hand]: readonly (readonly [x: number, y: number])[],
): void {
  const limb = (from: readonly number[], to: readonly number[], r: number) =>
    rope([
      [...from, r],
      [...to, r],
    ]);
  c.part(sleeve, [limb(shoulder, elbow, 1.9), limb(elbow, hand, 1.7)], { depth: 1 });
  const [x, y] = hand;
  c.rows(Math.round(x) - 2, Math.round(y) - 2, ['.ww.', 'wwww', 'wwwf', '.ff.'], { line: 'iron' });
}

const danceBody = () => {
  const c = new Canvas(30, 66);
  c.part(teal, pair(15, blob('16,33 19,35 24,40 26,45 21,43.6 17,40')), { depth: 1 });
  c.part(teal, lathe(15, '25,5 28,6 34,4 38,5 40,5'), { depth: 2 });
  c.rows(14, 28, ['ww', 'ww', 'yy', 'yy', 'ww']);
  ruff(c, 15, 25);
  return dancerHead(c, 15, 17).outline('ink');
};

/** The right leg, with the hip in the middle of the picture: there it swings. */
const danceLeg = () =>
  new Canvas(28, 56)
    .part(tights, rope('17.4,28,2.4 18,39,1.9'), { depth: 1 })
    .part(tights, rope('18,39,1.9 18,51,1.5'), { depth: 1 })
    .part(rose, polygon('16,50 20,50 25,55 16,55'), { depth: 1 })
    .outline('ink');

/** The right arm on the canvas of the body. */
const danceArm = () => {
  const c = new Canvas(52, 66);
  arm(c, teal, [
    [31, 28],
    [39, 33],
    [46, 27],
  ]);
  return c.outline('ink');
};

/** Armored, in bone plates: at first with crossed arms, then ready. The wings are a picture of their own. */
function neo(ready: boolean): Canvas {
  const c = new Canvas(80, 66);
  c.part(tights, pair(40, rope('43,47,2.8 45,54,2.2')), { depth: 1 });
  c.part(bone, pair(40, rope('45,55,2.6 45,60,1.9')), { depth: 1 });
  c.part(bone, pair(40, polygon('43,60 47,60 52,64.9 46,64.9 45,63.4 45,64.9 43,64.9')), { depth: 1, raw: true });
  c.fill(pair(40, box(44, 53, 2, 3), box(43, 60, 4, 1)), 'honey');
  const arms = () =>
    c
      .part(steel, pair(40, rope(ready ? '49,35,2.2 55,40,2' : '49,35,2.2 52,41,2')), { depth: 1 })
      .part(bone, pair(40, rope(ready ? '55,40,2.4 59,33,2.8' : '52,41,2.4 43,40,2.4')), { depth: 1 });
  if (ready) arms();
  c.part(bone, lathe(40, '30,8 35,10 42,6 46,5'), { depth: 3 });
  c.part(gold, [box(34, 45, 12, 4)], { depth: 1 }).part(gold, polygon('40,34 43.4,38 40,42 36.6,38'), { depth: 1 });
  if (!ready) arms();
  c.part(bone, pair(40, ellipse(50, 34, 4.8, 3.8), polygon('51,32 57,24 54,34')), { depth: 1 });
  ruff(c, 40, 30);
  dancerHead(c, 40, 22);
  c.part(bone, [lathe(40, '15,4 17,7 19,7.4'), box(32, 19, 2, 7), box(46, 19, 2, 7)], { depth: 1, line: 'iron' });
  return c.rows(39, 14, ['yy', 'ya', 'yy']).outline('ink');
}

/**
 * Wings of glass in white, since the game pulses their color. It lays them in front of him like a closed cloak
 * first, and behind him later.
 */
const neoWings = () => {
  const c = new Canvas(80, 66);
  const tips = ['64,7', '77,12', '77,34', '68,49', '52,61'];
  c.part(white, pair(40, polygon('40,31 50,24 64,4 78,10 73,22 79,35 66,40 69,51 56,50 52,63 40,58')), { depth: 2 });
  const panes = [0.1, 0.9, 1.5, 2.1];
  for (const [index, pane] of panes.entries())
    if (index % 2)
      c.weave('white', 'mist', (x, y) => {
        const turn = Math.atan2(y - 34, Math.abs(x + 0.5 - 40)) + 1;
        return turn > pane - 0.6 && turn < pane;
      });
  for (const tip of tips) {
    const [x, y] = tip.split(',').map(Number) as [number, number];
    for (const side of [-1, 1]) c.fill(rope(`${40 + side * 2},34,.6 ${40 + side * (x - 40)},${y},.6`), 'fog');
  }
  return c.outline('ink');
};

export const dancerScenes: Readonly<Record<string, () => Drawing>> = {
  DanceArm: () => still(danceArm()),
  DanceBody: () => still(danceBody()),
  DanceLeg: () => still(danceLeg()),
  Neo: () => animation([neo(false), neo(true)], 10),
  NeoWings: () => animation([neoWings(), neoWings()], 10),
};
