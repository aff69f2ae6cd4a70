// What those who dream the archive's memories have left in them, each in the color that is theirs.
import { box, Canvas, type Color, curve, ellipse, mix, type Points, polygon, rope } from '#art/kit';
import type { Site } from '../site';

/** All pixels of a line that lies on the floor, and how far along it each one is. */
function along(points: Points, draw: (x: number, y: number, step: number) => unknown): void {
  let step = 0;
  let last = '';
  for (const [x, y] of curve(points, 60)) {
    const place = [Math.round(x), Math.round(y)] as const;
    if (place.join() === last) continue;
    last = place.join();
    draw(...place, step++);
  }
}

/** A twisted thread that somebody has knitted with while they walked. */
export function wool(site: Site, ...threads: Points[]): void {
  const [dark, light] = [mix('signalCyan', 'ink', 0.5), mix('signalCyan', 'white', 0.5)];
  for (const thread of threads) {
    along(thread, (x, y) => site.box(x, y + 1, 2, 2, 'black'));
    along(thread, (x, y, step) => site.box(x, y, 2, 2, step % 5 < 2 ? dark : step % 5 < 4 ? 'signalCyan' : light));
  }
}

/** A ball of it, with two needles and the end of a scarf. */
export function woolBall(site: Site, x: number, y: number): void {
  const [dark, light] = [mix('signalCyan', 'ink', 0.5), mix('signalCyan', 'white', 0.5)];
  const ball = new Canvas(34, 26)
    .fill([rope('6,2,.7 20,18,.7'), rope('26,1,.7 12,18,.7')], 'mist')
    .part([dark, 'signalCyan', light], ellipse(16, 15, 8.5, 8), { depth: 2 })
    .fill([rope('10,12,.5 16,17,.5 22,16,.5'), rope('11,17,.5 16,11,.5 21,11,.5')], dark)
    .rows(23, 18, ['kRkRkRkRk', 'RkRkRkRkR', 'kRkRkRkRk', 'R.R.R.R.R']);
  site.stand(ball.outline('ink'), x, y);
}

/** A clock by which nobody has to hurry: its hands are needles. */
export function knittingClock(site: Site, [x, y]: readonly [number, number], radius: number): void {
  for (let j = -radius; j <= radius; j++)
    for (let i = -radius; i <= radius; i++) if (Math.hypot(i, j) < radius) site.set(x + i, y + j, 'cream');
  const needle = (points: string, knob: readonly [number, number]) => {
    along(points, (i, j) => site.box(x + i, y + j, 2, 2, 'fog'));
    site.box(x + knob[0] - 1, y + knob[1] - 1, 4, 4, 'signalCyan');
  };
  needle('-10,-13 8,12', [-10, -13]);
  needle('13,-8 -9,8', [13, -8]);
  wool(site, [
    [x, y],
    [x + 4, y + 16],
    [x - 6, y + 40],
    [x + 3, y + 66],
  ]);
}

/** A kite that has come down, and the string by which somebody still holds it. */
export function kite(site: Site, x: number, y: number, string: Points): void {
  along(string, (i, j, step) => site.set(i, j, step % 7 < 5 ? 'bone' : 'signalOrange'));
  const sail = new Canvas(48, 40)
    .part(['wine', 'cherry', 'coral'], polygon('4,14 24,3 44,12 26,32'), { depth: 2 })
    .fill([rope('4,14,.6 44,12,.6'), rope('24,3,.6 26,32,.6')], 'cream')
    .fill([ellipse(18, 13, 2), ellipse(31, 12, 2)], 'signalOrange');
  site.stand(sail.outline('ink'), x, y);
  // Each bow of its tail is a note.
  for (const [index, [i, j]] of (
    [
      [12, 2],
      [22, 8],
      [31, 4],
      [41, 9],
    ] as const
  ).entries())
    site.box(x + i - 1, y + j - 1, 8, 5, 'ink').box(x + i, y + j, 6, 3, index === 3 ? 'signalOrange' : 'bone');
}

/** Somebody has lain in the snow and beaten their wings. */
export function snowAngel(site: Site, x: number, y: number): void {
  /** What an arm or a leg sweeps, from one angle to another. */
  const sweep = ([i, j]: readonly [number, number], far: number, [from, to]: readonly [number, number]) =>
    Array.from({ length: 9 }, (_, step): [number, number] => {
      const turn = ((from + ((to - from) * step) / 8) * Math.PI) / 180;
      return [i + Math.cos(turn) * far, j + Math.sin(turn) * far];
    });
  const limbs = [
    { root: [25, 16], far: 22, turn: [155, 218] },
    { root: [23, 16], far: 22, turn: [-38, 25] },
    { root: [24, 13], far: 24, turn: [66, 114] },
  ] as const;
  const [shade, hollow, light] = [mix('violet', 'slate', 0.4), mix('violet', 'fog', 0.68), mix('lilac', 'white', 0.3)];
  // Its upper left lies in the shadow: it is a hollow.
  const angel = new Canvas(48, 40).part(
    [light, hollow, shade],
    [
      ellipse(24, 7, 5, 5),
      box(21, 10, 7, 14),
      ...limbs.map(({ far, root, turn }) => polygon([[...root], ...sweep(root, far, turn)])),
    ],
    { depth: 1, line: false },
  );
  for (const { far, root, turn } of limbs)
    for (const part of [0.55, 0.8]) angel.fill(rope(sweep(root, far * part, turn).map(([i, j]) => [i, j, 0.5])), shade);
  site.put(angel, x - 24, y - 20);
}

/** Seven of them, put down for good along a road. */
export function swords(site: Site, y: number, places: readonly number[]): void {
  for (const [index, x] of places.entries()) {
    const high = 26 + ((index * 5) % 9);
    const sword = new Canvas(16, high + 4)
      .part(['fog', 'mist', 'white'], box(6, 12, 4, high - 8), { depth: 1 })
      .part(['copper', 'honey', 'cream'], [box(2, 9, 12, 3), box(7, 3, 2, 6)], { depth: 1 })
      .fill(ellipse(8, 3, 2), index === 3 ? 'signalOrange' : 'cherry');
    site.stand(sword.outline('ink'), x, y + (index % 2) * 3, 7);
  }
}

/** It lies where it was put down, and is right. */
export function compass(site: Site, x: number, y: number): void {
  const dial = new Canvas(20, 16)
    .part(['copper', 'honey', 'cream'], ellipse(10, 8, 8, 6.4), { depth: 1 })
    .fill(ellipse(10, 8, 5.6, 4.2), 'white')
    .fill(rope('7,10,.8 10,8,.8'), 'signalBlue')
    .fill(rope('10,8,.8 13,6,.8'), 'cherry');
  site.stand(dial.outline('ink'), x, y);
}

const violetChalk: Color = mix('signalPurple', 'white', 0.35);

/** Days, in bundles of five, row after row. The last one has only been begun. */
export function tallies(site: Site, [x, y]: readonly [number, number], columns: number, rows: number): void {
  for (let bundle = 0; bundle < columns * rows; bundle++) {
    const isLast = bundle === columns * rows - 1;
    const [left, top] = [x + (bundle % columns) * 15, y + Math.floor(bundle / columns) * 12];
    for (let day = 0; day < (isLast ? 2 : 4); day++)
      site.box(left + day * 3, top + ((bundle + day) % 2), 1, 8, violetChalk);
    if (!isLast) for (let step = 0; step < 12; step++) site.set(left + step - 1, top + 7 - (step >> 1), 'signalPurple');
  }
}

/** From 1 to 7, three dots wide. */
const numbers =
  '010110010010111 111001111100111 111001011001111 101101111001001 111100111001111 111100111101111 111001010010010'.split(
    ' ',
  );

/** A game of seven squares, alone and in pairs, from one side to the other. */
export function hopscotch(site: Site, x: number, y: number): void {
  const squares = [
    [0, 0],
    [1, -1],
    [1, 1],
    [2, 0],
    [3, -1],
    [3, 1],
    [4, 0],
  ] as const;
  for (const [index, [column, row]] of squares.entries()) {
    const [left, top] = [x + column * 18, y + row * 8];
    for (let step = 0; step <= 18; step++)
      for (const [i, j] of [
        [step, 0],
        [step, 15],
        [0, Math.min(step, 15)],
        [18, Math.min(step, 15)],
      ] as const)
        if ((i * 3 + j * 5 + index) % 11) site.set(left + i, top + j, violetChalk);
    for (const [dot, isDrawn] of [...numbers[index]].entries())
      if (isDrawn === '1') site.set(left + 8 + (dot % 3), top + 5 + Math.floor(dot / 3), 'white');
  }
}

/** Two soles, drawn round by somebody who stood there for a while. */
export function soles(site: Site, x: number, y: number): void {
  for (const side of [-5, 2]) {
    site.box(x + side, y, 4, 1, violetChalk).box(x + side, y + 8, 4, 1, violetChalk);
    site.box(x + side - 1, y + 1, 1, 7, violetChalk).box(x + side + 4, y + 1, 1, 7, violetChalk);
  }
}

/** A blanket with seven lunches: six tins, and a plate for whoever comes by. */
export function picnic(site: Site, x: number, y: number): void {
  const [width, height] = [76, 42];
  const [dark, light] = [mix('signalGreen', 'ink', 0.5), mix('signalGreen', 'white', 0.55)];
  site.box(x - 1, y - 1, width + 2, height + 2, 'ink');
  for (let j = 0; j < height; j++)
    for (let i = 0; i < width; i++) {
      const bands = Number(i % 12 < 6) + Number(j % 12 < 6);
      site.set(x + i, y + j, bands === 2 ? dark : bands ? 'signalGreen' : light);
    }
  const lids = ['signalCyan', 'signalOrange', 'signalBlue', 'signalPurple', 'signalGreen', 'signalYellow'] as const;
  for (const [index, lid] of lids.entries()) {
    const tin = new Canvas(16, 13)
      .part(['iron', 'fog', 'mist'], box(2, 4, 12, 8), { depth: 1 })
      .fill(box(2, 4, 12, 3), lid)
      .fill(rope('5,4,.6 8,1.6,.6 11,4,.6'), 'mist');
    site.stand(tin.outline('ink'), x + 12 + (index % 3) * 26, y + 15 + Math.floor(index / 3) * 24, 8);
  }
  const plate = new Canvas(22, 14)
    .part(['mist', 'white', 'white'], ellipse(11, 8, 9, 5), { depth: 1 })
    .part(['clay', 'sand', 'cream'], polygon('6,9 11,2 16,9'), { depth: 1 })
    .fill(rope('8,7,.6 14,7,.6'), 'leaf');
  site.put(plate.outline('ink'), x + 27, y + 15);
}

/** Crayon, on a page that has been put up where one waits. */
export function drawing(site: Site, x: number, y: number): void {
  site
    .box(x - 1, y - 1, 34, 26, 'ink')
    .box(x, y, 32, 24, 'white')
    .box(x + 14, y - 2, 4, 4, 'honey');
  // The king, his crown, and all that he smiles with.
  site
    .box(x + 12, y + 7, 8, 13, 'petrol')
    .box(x + 13, y + 8, 6, 5, 'mist')
    .box(x + 13, y + 4, 6, 2, 'copper');
  for (const i of [13, 15, 18]) site.box(x + i, y + 3, 1, 2, 'copper');
  site
    .set(x + 14, y + 9, 'ink')
    .set(x + 17, y + 9, 'ink')
    .box(x + 14, y + 11, 4, 1, 'cherry');
  const children = ['signalCyan', 'signalOrange', 'signalBlue', 'signalPurple', 'signalGreen', 'amber'] as const;
  for (const [index, color] of children.entries()) {
    const left = x + (index < 3 ? 1 + index * 4 : 10 + index * 4);
    site.box(left, y + 14, 2, 2, 'clay').box(left - 1 + (index % 2), y + 16, 3, 4, color);
  }
  site.box(x + 2, y + 20, 28, 1, 'leaf');
}
