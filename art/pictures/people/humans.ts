import { blob, box, Canvas, type Color, ellipse, lathe, mix, polygon, type Ramp, rope } from '#art/kit';
import { stuff } from '../materials';
import type { Person, Pose } from './pose';

const { bark, cherry, honey, sand, steel } = stuff;

interface Human {
  color: Color;
  /** The one thing each of them carried; facing says from where it is seen. */
  thing: (c: Canvas, back: boolean) => void;
  hood?: boolean;
  /** Two plaits and a short coat, so that even a black outline is somebody. */
  plaits?: boolean;
}

const humans: Readonly<Record<string, Human>> = {
  Patience: {
    color: 'signalCyan',
    // From behind one still sees the needles, on both sides of the elbows.
    thing: (c, back) =>
      back
        ? c
            .fill([rope('5,18,.6 8,21,.6'), rope('27,18,.6 24,21,.6')], 'mist')
            .rows(4, 17, ['R'])
            .rows(27, 17, ['R'])
        : c
            .fill([rope('10,24,.6 19,18,.6'), rope('21,24,.6 13,18,.6')], 'mist')
            .rows(11, 21, ['kRkRkRkRk', 'RkRkRkRkR', 'kRkRkRkRk', '.R.R.R.R.']),
  },
  Bravery: {
    color: 'signalOrange',
    thing: c =>
      c
        .part(cherry, polygon('26,1 31,7 27,14 22,7'), { depth: 1 })
        .fill(rope('27,14,.5 29,18,.5 26,21,.5 24,23,.5'), 'bone')
        .fill(rope('26,2,.5 27,13,.5'), 'cream'),
  },
  Integrity: {
    color: 'signalBlue',
    thing: (c, back) =>
      back
        ? c.fill(rope('10,19,.7 16,23,.7 21,27,.7'), 'honey')
        : c.part(honey, ellipse(16, 23, 3.4), { depth: 1 }).rows(14, 21, ['.wC.', 'wCCw', '.Ow.']),
  },
  Perserverance: {
    color: 'signalPurple',
    hood: true,
    thing: (c, back) => back || c.rows(15, 20, ['y', '.', 'y', '.', 'y']),
  },
  Kindness: {
    color: 'signalGreen',
    thing: c =>
      c
        .part(steel, lathe(25, '22,3.4 28,3.4'), { depth: 1 })
        .fill(rope('23,21.6,.6 25,19.4,.6 27,21.6,.6'), 'mist')
        .rows(24, 24, ['c.c', 'ccc', '.c.']),
  },
  Justice: {
    color: 'signalYellow',
    plaits: true,
    thing: (c, back) =>
      back
        ? c.fill(rope('11,17.6,.7 16,19,.7 21,17.6,.7'), 'cherry')
        : c.fill(rope('12,17,.5 16,21,.5 20,17,.5'), 'cherry').rows(14, 21, ['ffff', 'fowf', '.ff.']),
  },
};

const shells = [
  [24, 0.16],
  [21, 0.16],
  [15, 0.2],
] as const;

/** One of them asleep on a cushion, in a bubble of their own light. Where somebody has got up, it is white. */
function asleep(name?: string): Canvas {
  const bubble = new Canvas(60, 52);
  const child = bubble.blank();
  const color = name ? humans[name].color : 'white';
  for (const [radius, thick] of shells)
    for (let y = -radius; y <= radius; y++)
      for (let x = -radius; x <= radius; x++) if (Math.hypot(x, y) < radius) bubble.blend(30 + x, 26 + y, color, thick);
  child.part(['fog', 'mist', 'white'], blob('10,33 18,29 28,31 30,36 19,39 10,38'), { depth: 2 });
  if (name) {
    const cloth: Ramp = [mix(color, 'ink', 0.45), color, mix(color, 'white', 0.55)];
    const hair: Ramp = [mix(color, 'ink', 0.75), mix(color, 'ink', 0.55), mix(color, 'ink', 0.2)];
    child
      .part(bark, [ellipse(47, 34, 2, 2.6), ellipse(46, 29, 2, 2.4)], { depth: 1 })
      .part(cloth, blob('24,26 32,20 41,22 46,28 44,36 34,38 25,36'), { depth: 2 })
      .part(humans[name].hood ? cloth : hair, ellipse(20, 26, 8), { depth: 2 })
      .part(sand, ellipse(21, 28.4, 5.2, 4.6), { depth: 1, line: hair[0] })
      .rows(17, 28, ['oo..oo', '......', '..BB..'])
      .part(cloth, rope('35,27,1.8 31,31,1.8 27,34,1.8'), { depth: 1 });
  }
  return bubble.put(child.outline('ink'));
}

/** All six, in the order in which they said yes, and a bed that is free. */
export const beds = () => [...Object.keys(humans), undefined].map(asleep);

/** Five wear a long coat and have their hair under control. */
const plain = {
  head: '8,10 9,5 13,2.4 19,2.4 23,5 24,10 23.4,15 20,17.6 12,17.6 8.6,15',
  coat: '16,4 20,6 25,7 29,7.4',
  coatAside: '16,3.4 20,5 25,5.6 29,5.4',
  arms: ['10.6,19,1.7 8.8,22,1.6 8.8,25,1.7', '21.4,19,1.7 23.2,22,1.6 23.2,25,1.7'],
  feet: [13, 19],
};

/** One has a neck, legs and two plaits, and so is still somebody when only a black outline is seen. */
const slim: typeof plain = {
  head: '8.6,9 9.4,5 13,2.4 19,2.4 22.6,5 23.4,9 22,13 18.6,15.6 13.4,15.6 10,13',
  coat: '15,2 17,2.6 18,4.4 21,4.6 25,6.4',
  coatAside: '15,2 17,3 20,4.4 25,5.4',
  arms: ['11.8,18.6,1.4 9.6,21,1.2 8.4,23.4,1.2', '20.2,18.6,1.4 22.4,21,1.2 23.6,23.4,1.2'],
  feet: [12, 20],
};

const legs = (aside: boolean) => (aside ? box(14, 24, 5, 5) : [box(11, 24, 3, 6), box(18, 24, 3, 6)]);

/** Plaits too stiff to hang, with a ribbon in each. */
function plait(c: Canvas, hair: Ramp, aside: boolean): void {
  const right = c.blank().part(hair, rope('22,11,1 25,12,.9 28,11,1.2 29.8,8,.8'), { depth: 1 });
  right.fill(box(25, 11, 1, 2), 'cherry');
  c.put(right);
  if (!aside) c.put(right.mirrored(), -2);
}

/** One child's shape for nearly all; little but the color and the thing tells them apart. */
function human({ color, thing, hood, plaits }: Human, { facing }: Pose): Canvas {
  const c = new Canvas(34, 32);
  const cloth: Ramp = [mix(color, 'ink', 0.45), color, mix(color, 'white', 0.55)];
  const hair: Ramp = [mix(color, 'ink', 0.75), mix(color, 'ink', 0.55), mix(color, 'ink', 0.2)];
  const aside = facing === 'left';
  const { arms, coat, coatAside, feet, head } = plaits ? slim : plain;
  if (plaits) c.part(bark, legs(aside), { depth: 1 });
  c.part(
    bark,
    aside
      ? [ellipse(15, 30, 3.2, 1.7), ellipse(18, 30, 3, 1.7)]
      : feet.map(x => ellipse(x, 30, plaits ? 2.2 : 2.6, 1.7)),
    { depth: 1 },
  );
  c.part(cloth, lathe(16, aside ? coatAside : coat), { drop: 1 });
  c.part(cloth, aside ? rope('16.6,19,1.8 16,22,1.7 15,25,1.8') : arms.map(rope), { depth: 1 });
  if (plaits) plait(c, hair, aside);
  c.part(hood ? cloth : hair, blob(head), { depth: 2 });
  if (facing === 'down')
    c.part(sand, ellipse(16, 11.4, 5.6, 4.8), { depth: 1, line: hair[0] }).rows(12, 10, [
      'wo....wo',
      'oo....oo',
      'oo....oo',
      '...BB...',
    ]);
  if (aside)
    c.part(sand, ellipse(11.6, 11.4, 4, 4.8), { depth: 1, line: hair[0] }).rows(9, 10, [
      'wo...',
      'oo...',
      'oo...',
      'B....',
    ]);
  thing(c, facing === 'up');
  return c.outline('ink');
}

export const person: Person = {
  figure: pose => human(Object.entries(humans).find(([name]) => pose.traits.has(name))![1], pose),
};
