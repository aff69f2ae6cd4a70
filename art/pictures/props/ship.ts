import { box, Canvas, ellipse, mix, polygon, rope, still } from '#art/kit';
import { moving, type Pictures } from '../forms';
import { stuff } from '../materials';
import { chanceAt, drawIsle, drawPlanet, drawRingedWorld, type House, halo } from '../sky';
import { cup, foldedBlanket, kettle } from './household';

// The small ship in which somebody flies home alone. Its largest window looks back.

const WIDTH = 320;
const pane = '52,20 268,20 284,36 284,98 270,110 50,110 36,98 36,36';

/** The king has packed it himself. */
const cabin = () => {
  const c = new Canvas(WIDTH, 240).fill(box(0, 0, WIDTH, 240), 'slate');
  for (let x = 0; x < WIDTH; x += 32)
    for (let y = 0; y < 120; y += 20) {
      const left = x + ((y / 20) % 2) * 16;
      const tone = mix('pitch', 'slate', 0.4 + chanceAt(x, y, 5) * 0.5);
      c.fill(box(left, y, 31, 19), tone).fill(box(left, y, 31, 1), 'iron');
    }
  c.part(stuff.iron, polygon('46,10 274,10 294,30 294,104 276,120 44,120 26,104 26,30'), { depth: 4, line: 'ink' });
  for (const [x, y] of [
    [36, 22],
    [283, 22],
    [32, 108],
    [287, 108],
  ] as const)
    c.fill(ellipse(x, y, 2), 'fog').set(x, y - 1, 'mist');
  halo(c, [160, 4], 60, 'amber', { strength: 0.35, rings: 4 });
  c.fill(polygon(pane), 0);

  // A bench runs along under it, with everything that somebody thought of.
  c.part(stuff.iron, box(0, 118, WIDTH, 14), { depth: 3, line: 'ink' });
  for (let x = 0; x < WIDTH; x += 40)
    c.part(stuff.wine, box(x, 132, 40, 30), { depth: 4, line: 'ink' }).fill(box(x + 19, 146, 2, 2), 'salmon');
  for (let y = 162; y < 240; y++)
    for (let x = 0; x < WIDTH; x++) c.set(x, y, mix('ink', 'slate', (x + (y >> 3) * 9) % 32 < 1 ? 0.2 : 0.55));
  // All of it is lower than the glass, so that nothing outside seems to grow out of it.
  c.put(kettle(), 14, 110).put(cup('coral'), 43, 119).put(foldedBlanket(), 58, 118);
  c.part(stuff.steel, box(222, 120, 22, 8), { depth: 2, line: 'ink' });
  return still(c);
};

/** The rafts of the outpost, in the order in which their lamps go out. */
const rafts: readonly [x: number, y: number, houses: readonly House[]][] = [
  [128, 30, ['gable']],
  [30, 34, ['tree', 'gable']],
  [112, 64, ['dome']],
  [34, 70, ['gable', 'tree']],
  [76, 50, ['tower', 'dome']],
  [82, 84, ['kettle']],
];

/** Home, as far as it is one. Where nobody is left, nobody lights a lamp. */
function outpost(c: Canvas, lit: number): void {
  for (const [index, [x, y, houses]] of rafts.entries()) {
    const raft = c.blank();
    drawIsle(raft, x, y, houses, 1);
    if (index < rafts.length - lit) raft.each(tone => (tone >>> 24 < 255 ? 0 : mix(tone, 'pitch', 0.75)));
    c.put(raft, 0, 0);
  }
}

/** In how many steps the other ship comes as near as it can, and how wide it is to either side by then. */
const pursuit = { steps: 24, wide: 46 };

/** From in front: at first no more than a light, and each time a little nearer. */
function pursuer(c: Canvas, frame: number): void {
  const wide = pursuit.wide ** ((frame + 4) / (pursuit.steps + 3));
  const at = (across: number, down: number) => [60 + across * wide, 44 + down * wide] as const;
  const isLight = wide < 5;
  if (!isLight) {
    const depth = Math.ceil(wide / 9);
    for (const side of [-1, 1])
      c.part(stuff.wine, ellipse(...at(side * 0.78, 0.16), wide * 0.22, wide * 0.3), { depth });
    // Somebody sits behind the glass.
    c.part(stuff.iron, ellipse(...at(0, 0), wide * 0.74, wide * 0.62), { depth })
      .fill(ellipse(...at(0, -0.16), wide * 0.46, wide * 0.26), 'ink')
      .fill(ellipse(...at(0, -0.14), wide * 0.42, wide * 0.22), 'petrol')
      .fill([ellipse(...at(0, -0.16), wide * 0.1), ellipse(...at(0, 0.02), wide * 0.2, wide * 0.08)], 'ink');
  }
  for (const side of isLight ? [0] : [-1, 1]) {
    const lamp = at(side * 0.78, Math.abs(side) * 0.16);
    halo(c, lamp, 2 + wide * 0.4, 'honey', { strength: 0.6, rings: 3 });
    c.fill(ellipse(...lamp, Math.max(wide * (isLight ? 0.4 : 0.12), 1)), 'white');
  }
}

const moon = (c: Canvas, x: number, y: number, radius: number) =>
  drawPlanet(c, {
    x,
    y,
    radius,
    seed: 3,
    ground: 0.4,
    air: 'mist',
    sea: ['pitch', 'slate', 'iron', 'fog'],
    land: ['pitch', 'slate', 'fog', 'mist'],
    cloud: ['pitch', 'iron', 'fog', 'bone'],
  });

/** Its tail is golden: a green one beside the player's head would be hair. */
function comet(c: Canvas): void {
  c.fill(polygon('13,27 40,5 42,10 54,3 50,12 55,15 20,36'), mix('pitch', 'rust', 0.5));
  c.fill(polygon('13,28 36,11 38,15 47,10 44,17 19,35'), 'amber').fill(polygon('14,29 36,16 18,34'), 'honey');
  halo(c, [16, 31], 10, 'ice', { strength: 0.5, rings: 3 });
  c.fill(ellipse(16, 31, 4), 'ice').fill(ellipse(15, 30, 2), 'white');
}

/** A world of sand, and its moon. */
function desert(c: Canvas): void {
  drawPlanet(c, {
    x: 24,
    y: 27,
    radius: 15,
    seed: 8,
    ground: 0.5,
    air: 'sand',
    sea: ['pitch', 'bark', 'rust', 'copper'],
    land: ['pitch', 'bark', 'clay', 'sand'],
    cloud: ['bark', 'clay', 'sand', 'cream'],
  });
  moon(c, 47, 11, 4);
}

/** A supply drone that nobody has come for. */
function drone(c: Canvas): void {
  for (const panel of ['4,20 18,16 20,25 6,29', '38,11 52,7 54,16 40,20'])
    c.part(stuff.navy, polygon(panel), { depth: 2, line: 'ink' });
  c.part(stuff.iron, polygon('18,14 37,9 42,28 23,33'), { depth: 3, line: 'ink' });
  c.fill(polygon('25,17 33,15 36,25 28,27'), 'ink').fill(polygon('19,17 21,17 25,31 23,31'), 'coral');
  c.fill(ellipse(39, 26, 1), 'honey');
}

/** A float with a lattice mast, and a lamp on it. */
function buoy(c: Canvas): void {
  halo(c, [28, 8], 9, 'honey', { strength: 0.6, rings: 3 });
  for (const y of [16, 22, 28]) c.fill(box(26 - (y - 10) / 4, y, 5 + (y - 10) / 2, 1), 'fog');
  c.fill([rope('26,11,.7 20,32,.7'), rope('30,11,.7 36,32,.7')], 'mist');
  c.part(stuff.iron, box(25, 11, 7, 2), { depth: 1, line: 'ink' });
  c.part(stuff.coral, ellipse(28, 35, 15, 6), { depth: 3, line: 'ink' });
  c.fill(box(14, 34, 29, 2), 'bone');
  c.fill(ellipse(28, 8, 2.5), 'honey').set(27, 7, 'white');
}

/** What comes by outside on a long way. The buoy of the harbor is the last. */
const waymarks: readonly ((c: Canvas) => void)[] = [
  c => moon(c, 28, 24, 11),
  c => drawRingedWorld(c, 28, 24),
  comet,
  desert,
  drone,
  buoy,
];

export const ship: Pictures = {
  iooShipCabin: cabin,
  iooShipOutpost: moving([156, 100], rafts.length + 1, 10, outpost, false),
  iooShipWaymark: moving([56, 48], waymarks.length, 10, (c, frame) => waymarks[frame](c), false),
  iooShipPursuer: moving([120, 88], pursuit.steps, 10, pursuer, false),
};
