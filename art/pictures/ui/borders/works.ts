/*
 * Paints borders of masonry and machinery. The lit grounds take their brightness from sideLamps,
 * by the tile or by the pixel, and the sides build pipes and columns from nested fills: the order
 * of the calls is what makes outline, body and shine. The plainest border has no side, so its
 * ground stays as painted.
 */
import { box, type Color, ellipse, mix, polygon, rope, toneOf } from '#art/kit';
import { stuff } from '../../materials';
import { chanceAt, combAt, halo } from '../../sky';
import { type Border, height, width } from './frame';
import { hang, leaves, pieces, sideLamps } from './walls';

export const works: Readonly<Record<string, Border>> = {
  outlands: {
    ground: canvas =>
      pieces(canvas, ['ink', 'plum', 'bark', 'clay', 'sand'], { wide: 22, high: 10, light: sideLamps(96) }),
    side: (side, random) => {
      // The vines come before the lamp, so that its cord runs in front of them.
      leaves(side, random, stuff.moss, 0, 60);
      hang(side, 80);
      side
        .fill(rope('0,214,4 20,206,3 36,220,3 60,210,2 74,222,1'), 'bark')
        .fill(rope('0,213,2 20,205,1.5 36,219,1.5 60,209,1'), 'clay');
    },
    line: 'clay',
    glint: 'sand',
  },
  foundry: {
    ground: canvas =>
      pieces(canvas, ['ink', 'abyss', mix('petrol', 'iron', 0.3), 'iron', 'fog'], {
        wide: 30,
        high: 30,
        light: sideLamps(150, 170),
      }),
    side: side => {
      const pipe = (x: number, wide: number, dark: Color, bright: Color, light: Color) => {
        side
          .fill(box(x - 1, 0, wide + 2, height), 'ink')
          .fill(box(x, 0, wide, height), dark)
          .fill(box(x + 1, 0, wide * 0.6, height), bright)
          .fill(box(x + 2, 0, 2, height), light);
        // Collars sit at 18, 84, 150 and 216 and stick out 3 pixels on each side, so pipes need
        // more than 6 between them. Those of the first two pipes end at 23 and begin at 27.
        for (let y = 18; y < height; y += 66)
          side
            .fill(box(x - 3, y, wide + 6, 9), 'ink')
            .fill(box(x - 2, y + 1, wide + 4, 7), dark)
            .fill(box(x - 2, y + 1, wide + 4, 2), light);
      };
      pipe(6, 14, 'rust', 'copper', 'amber');
      pipe(30, 10, 'petrol', 'teal', 'aqua');
      pipe(52, 16, 'rust', 'copper', 'amber');
      // Each dial is centred on a pipe, 52 + 16 / 2 = 60 and 6 + 14 / 2 = 13, so the two must move
      // together. The third value is the hand's tip, which has to stay within 10 of the centre,
      // the radius of the face.
      for (const [x, y, hand] of [
        [60, 118, '65,113'],
        [13, 186, '10,180'],
      ] as const) {
        side
          .fill(ellipse(x, y, 14), 'ink')
          .fill(ellipse(x, y, 12.5), 'copper')
          .fill(ellipse(x, y, 10), 'bone');
        side.fill([rope(`${x},${y},0.8 ${hand},0.8`)], 'cherry').fill(ellipse(x, y, 1.8), 'ink');
      }
      // The stem's 28 rows bring even the highest flower, at 242, down to the bottom edge at 270.
      for (const [x, y] of [
        [24, 250],
        [44, 242],
        [70, 252],
      ]) {
        halo(side, [x, y], 14, 'aqua', { strength: 0.3 });
        side
          .fill(box(x, y, 1, 28), 'teal')
          .fill([ellipse(x, y, 5, 3), ellipse(x, y, 3, 5)], 'aqua')
          .fill(ellipse(x, y, 2), 'white');
      }
    },
    line: 'copper',
    glint: 'amber',
  },
  core: {
    ground: canvas => {
      for (let y = 0; y < height; y++) {
        for (let x = 0; x < width; x++) {
          // A cell's column and row give all its pixels the same offset, while the heat still
          // varies inside it. At full heat a wall reaches 3, the last of its four tones.
          const { wall, column, row } = combAt(x, y, 20);
          const heat = sideLamps(200, 210)(x, y);
          canvas.set(
            x,
            y,
            wall
              ? toneOf(['rust', 'copper', 'amber', 'honey'], heat * 3, 2)
              : toneOf(['ink', 'pitch', 'bark', 'rust'], heat * 2.4 + chanceAt(column, row) * 0.7, 2),
          );
        }
      }
    },
    side: side => {
      side
        .fill(box(28, 0, 24, height), 'ink')
        .fill(box(30, 0, 20, height), 'pitch')
        .fill(box(36, 0, 8, height), 'copper')
        .fill(box(38, 0, 4, height), 'honey')
        .fill(box(39, 0, 2, height), 'white');
      // Clamps cover the column every 40 rows. Their stripes are 4 wide, 8 apart and lean by 3;
      // the last spans 48 to 55, inside the clamp's 24 to 56.
      for (let y = 10; y < height; y += 40) {
        side.fill(box(24, y, 32, 12), 'ink');
        for (let stripe = 0; stripe < 4; stripe++)
          side.fill(
            polygon([
              [27 + stripe * 8, y + 2],
              [31 + stripe * 8, y + 2],
              [28 + stripe * 8, y + 10],
              [24 + stripe * 8, y + 10],
            ]),
            'amber',
          );
      }
    },
    line: 'rust',
    glint: 'coral',
  },
  citadel: {
    ground: canvas =>
      pieces(canvas, ['ink', 'slate', 'iron', 'fog', 'mist'], { wide: 40, high: 54, light: sideLamps(110, 230) }),
    side: side => {
      side.fill(box(14, 0, 52, height), 'slate').fill(box(16, 0, 48, height), 'iron');
      // Flutes are 5 wide and 8 apart, which leaves grooves of 3. The sixth ends at 63, just
      // inside the iron, which ends at 64.
      for (let flute = 0; flute < 6; flute++)
        side.fill(box(18 + flute * 8, 0, 5, height), 'fog').fill(box(18 + flute * 8, 0, 1, height), 'mist');
      side
        .fill([box(8, 0, 64, 20), box(8, 246, 64, 24)], 'ink')
        .fill([box(9, 0, 62, 18), box(9, 247, 62, 23)], 'mist')
        .fill([box(9, 14, 62, 4), box(9, 247, 62, 2)], 'bone');
      // The banner's hem rises from both sides to a notch at 40. The cherry strip follows it: 14
      // rows over 15 columns make about 4 rows by x = 29, hence 134.
      side
        .fill(polygon('24,34 56,34 56,140 40,126 24,140'), 'ink')
        .fill(polygon('25,35 55,35 55,138 40,124 25,138'), 'wine')
        .fill(polygon('25,35 29,35 29,134 25,138'), 'cherry');
      side
        .fill([ellipse(40, 74, 9, 11)], 'honey')
        .fill(ellipse(40, 75, 5, 7), 'white')
        .fill([box(34, 60, 12, 4), box(36, 86, 8, 3)], 'amber');
    },
    line: 'iron',
    glint: 'honey',
  },
  simple: { ground: canvas => canvas.fill(box(0, 0, width, height), 'ink'), line: 'slate', glint: 'iron' },
};
