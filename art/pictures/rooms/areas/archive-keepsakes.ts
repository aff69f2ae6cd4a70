// What those who dream the archive's memories have left in them, each in the color that is theirs.
import { box, Canvas, type Colour, curve, ellipse, mix, type Points, polygon, rope } from '#art/kit';
import type { Site } from '../site';

/** All pixels of a line that lies on the floor, and how far along it each one is. */
function along(points: Points, draw: (x: number, y: number, step: number) => unknown): void {
  let step = 0;
  let last = '';
  for (const [x, y] of curve(points, 60)) {
    const place = [Math.round(x!), Math.round(y!)] as const;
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

/** Written on the floor by somebody who likes things to be right: where the light has to go. */
export function chalkArrow(site: Site, x: number, y: number, [dx, dy]: readonly [dx: number, dy: number]): void {
  const colour: Colour = mix('signalBlue', 'white', 0.35);
  const dot = (ahead: number, aside: number) =>
    site.box(x + ahead * dx + aside * dy - 1, y + ahead * dy + aside * dx - 1, 3, 3, colour);
  for (let step = 0; step < 24; step++) if (step % 6 < 3) dot(step, 0);
  for (let step = 0; step < 7; step++) for (const side of [step, -step]) dot(28 - step, side);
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
