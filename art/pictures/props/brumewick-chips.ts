import { box, type Canvas, type Color, type Points, points, rope } from '#art/kit';
import { moving, type Pictures, type Size } from '../forms';

type Place = readonly [x: number, y: number];

/** A map of the clearing in which it lies: which tower is on the wire, and after which other one. */
interface Chip {
  size: Size;
  towers: readonly Place[];
  /** The wire piece by piece, from the battery to the gate. Later pieces run over earlier ones. */
  wire: readonly Points[];
  battery: Place;
  gate: Place;
  /** What else is drawn on it. */
  detail?: (c: Canvas) => unknown;
  /** How many pieces carry light, frame by frame. */
  light: readonly (readonly [from: number, to: number])[];
  /** The frame in which it is done, and those in which it flashes after a wrong step. */
  solved: number;
  wrong: number;
}

/** A wire with corners. */
const line = (source: Points, radius: number) => {
  const corners = points(source).map(([x, y]) => [x, y, radius]);
  return corners.slice(1).map((corner, index) => rope([corners[index], corner]));
};

const chip = ({ battery, detail, gate, light, size, solved, towers, wire, wrong }: Chip) =>
  moving(size, light.length, 4, (c, frame) => {
    const [width, height] = size;
    const current: Color = frame === solved ? 'signalGreen' : frame >= wrong ? 'signalRed' : 'signalCyan';
    c.fill(box(1, 1, width - 2, height - 2), 'iron')
      .fill(box(1, 1, width - 2, 1), 'mist')
      .fill(box(3, 3, width - 6, height - 6), 'ink');
    const [from, to] = light[frame];
    for (const [index, piece] of wire.entries()) {
      c.fill(line(piece, 2.3), 'ink').fill(line(piece, 1.2), index >= from && index < to ? current : 'fog');
    }
    detail?.(c);
    for (const [x, y] of towers) {
      const isLit = wire.some((piece, index) => {
        const end = String(piece).split(' ').at(-1);
        return index >= from && index < to && end === `${x},${y}`;
      });
      c.fill(box(x - 5, y - 5, 10, 10), 'ink')
        .fill(box(x - 4, y - 4, 8, 8), 'mist')
        .fill(box(x - 2, y - 2, 4, 4), isLit || frame === solved ? current : 'slate');
    }
    const [x, y] = battery;
    c.fill(box(x, y - 5, 7, 10), 'honey')
      .fill(box(x + 7, y - 2, 2, 4), 'bone')
      .fill(box(x + 2, y - 3, 1, 6), 'bone');
    // Two posts, and between them what shuts the road.
    const [end, middle] = gate;
    c.fill([box(end - 2, middle - 8, 4, 4), box(end - 2, middle + 4, 4, 4)], 'mist');
    if (frame !== solved) c.fill(box(end - 1, middle - 4, 2, 8), 'signalRed');
  });

export const brumewickChips: Pictures = {
  // Three of four towers are on the wire.
  iooSPuzzle1: chip({
    size: [124, 80],
    towers: [
      [20, 16],
      [20, 64],
      [104, 16],
      [104, 64],
    ],
    wire: ['10,40 40,40 64,16 104,16', '104,16 104,28 80,52 32,52 20,64', '20,64 20,16', '20,16 36,16 60,40 118,40'],
    battery: [3, 40],
    gate: [118, 40],
    detail: c => c.fill(line('104,64 92,64', 1.2), 'fog').fill(box(88, 62, 2, 4), 'fog'),
    light: [
      [0, 0],
      [0, 1],
      [0, 2],
      [0, 4],
      [0, 4],
      [0, 0],
    ],
    solved: 3,
    wrong: 4,
  }),
  // The wire leaves the map at the top, and comes back.
  iooSPuzzle2: chip({
    size: [152, 92],
    towers: [
      [15, 34],
      [135, 34],
      [49, 17],
      [111, 79],
      [101, 17],
      [39, 79],
    ],
    wire: [
      '10,58 18,58 39,79',
      '39,79 50,79 95,34 135,34',
      '135,34 125,44 76,44 49,17',
      '49,17 59,7 119,7 126,0',
      '134,0 134,22 128,28 21,28 15,34',
      '15,34 37,56 88,56 111,79',
      '111,79 111,70 101,60 101,17',
      '101,17 140,17 146,23 146,58',
    ],
    battery: [3, 58],
    gate: [146, 62],
    detail: c => c.fill([box(119, 0, 3, 4), box(138, 0, 3, 4)], 'mist'),
    light: [
      [0, 0],
      [0, 1],
      [0, 2],
      [0, 4],
      [0, 3],
      [4, 5],
      [4, 5],
      [4, 6],
      [4, 7],
      [4, 8],
      [0, 8],
      [0, 8],
      [0, 0],
    ],
    solved: 10,
    wrong: 11,
  }),
};
