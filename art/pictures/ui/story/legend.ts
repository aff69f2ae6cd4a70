/*
 * Paints the six slides of the legend, each from the back to the front on a canvas of its own. A
 * scene lights a blank slide with shine, cuts far shapes out of a middling color, lays the quay,
 * and then sets dark figures with a bright rim on it; enclosure has a field and ships instead of a
 * quay. People come from human as shapes or from figure as ready pictures, and both stand on the
 * shared line ground. Since later paint covers earlier, moving a step changes what is hidden.
 */
import { box, type Canvas, type Color, ellipse, lathe, mix, polygon, random, rope, type Shape } from '#art/kit';
import { combAt, drawFarLight, drawIsle, drawStars, halo } from '../../sky';
import { blankSlide, cut, cutOut, figure, shine } from './slide';

// What happened long ago is told with paper figures before a lamp.

const paper: readonly Color[] = ['bark', 'rust', 'copper', 'amber', 'honey', 'cream'];
const ember: readonly Color[] = ['ink', 'wine', 'cherry', 'coral', 'salmon'];
/**
 * The quay's top row, from which heights are counted upwards.
 */
const ground = 94;

interface Human {
  /**
   * From the ground to the crown. It has to stay above 34: the body narrows 24 below the top and
   * widens again 10 above the ground, and those two rows must not change places. At 38 they are 80
   * and 84.
   */
  height?: number;
  /** Where a hand is, from the shoulder. */
  reach?: readonly [x: number, y: number];
  hat?: boolean;
}

/** A grown human, of whom the game never shows more than the shadow. */
function human(x: number, { height = 44, reach, hat }: Human = {}): Shape[] {
  const top = ground - height;
  const shapes = [
    ellipse(x, top + 5, 4, 5),
    lathe(x, [
      [top + 9, 2],
      [top + 12, 6],
      [top + 24, 5],
      [ground - 10, 8],
    ]),
    box(x - 5, ground - 11, 4, 11),
    box(x + 1, ground - 11, 4, 11),
  ];
  if (hat) shapes.push(box(x - 6, top + 1, 12, 2), box(x - 3, top - 3, 7, 5));
  const [dx, dy] = reach ?? [7, 16];
  // The elbow goes 0.6 of the way across but 0.4 of the way down, so the arm bends. A hand at 7,
  // 16 gets its elbow at 4.2, 6.4, above the straight line; for a raised hand the elbow sinks
  // below it.
  shapes.push(
    rope([
      [x, top + 14, 2.4],
      [x + dx * 0.6, top + 14 + dy * 0.4, 2],
      [x + dx, top + 14 + dy, 1.8],
    ]),
  );
  // Nothing is painted yet, so a scene can join several people in one cut, as harbor does with its
  // first two.
  return shapes;
}

/**
 * Covers whatever reaches below the ground line, so it comes after the background and before those
 * who stand on it.
 */
const quay = (canvas: Canvas, dark: Color, rim: Color) => {
  canvas.fill(box(0, ground, 200, 40), dark).fill(box(0, ground, 200, 1), rim);
  for (let x = 6; x < 200; x += 22) canvas.fill(box(x, ground + 1, 1, 12), mix(dark, rim, 0.25));
};

/** Two peoples, one harbor. */
function harbor(): Canvas {
  const canvas = shine(blankSlide(), [100, 56], 150, paper);
  canvas.fill(ellipse(100, 56, 19), 'cream').fill(ellipse(100, 56, 16), 'white');
  canvas.fill(box(0, 74, 200, 60), mix('copper', 'rust', 0.5));
  // The light's path on the water. Odd rows are 14 shorter, which makes it flicker: the widths go
  // 62, 43, 52, 33 and so on, and the smallest is still 13.
  for (let row = 0; row < 9; row++) {
    const width = 62 - row * 5 - (row % 2) * 14;
    canvas.fill(box(100 - width / 2 + (row % 3) * 3, 75 + row * 2, width, 1), row < 4 ? 'cream' : 'honey');
  }
  // Far off, a ferry with funnels and a ship like a lantern.
  const far = mix('copper', 'rust', 0.6);
  const ferry = '4,64 52,64 46,75 10,75';
  cut(canvas, [polygon(ferry), box(14, 56, 26, 9), box(18, 44, 5, 13), box(28, 47, 5, 10), box(8, 52, 1, 13)], far, {
    rim: 'amber',
  });
  canvas.fill([box(17, 59, 2, 2), box(23, 59, 2, 2), box(29, 59, 2, 2), box(35, 59, 2, 2)], 'cream');
  cut(
    canvas,
    [
      ellipse(168, 58, 17, 13),
      polygon('150,66 188,66 180,75 156,75'),
      box(164, 38, 8, 9),
      rope('168,40,1 178,32,1 188,36,1'),
    ],
    far,
    {
      rim: 'amber',
    },
  );
  canvas.fill([ellipse(160, 58, 2.5), ellipse(168, 58, 2.5), ellipse(176, 58, 2.5)], 'cream');
  quay(canvas, 'ink', 'amber');
  const dark = mix('ink', 'bark', 0.45);
  const options = { rim: 'honey' as const, light: 100, thin: mix('bark', 'rust', 0.5) };
  cut(canvas, [...human(42, { height: 44, hat: true }), ...human(60, { height: 38 })], dark, options);
  cut(canvas, human(80, { height: 46, reach: [14, 9] }), dark, options);
  // What is taken from ground is the room a figure needs to stand on the quay: 94 - 66 puts the
  // tall one at row 28. The same figure takes the same number in the other scenes.
  cutOut(canvas, figure('iocHumansPatienceDown'), [6, ground - 32], dark, options);
  cutOut(canvas, figure('iocOrvaldDown'), [104, ground - 66], dark, options);
  cutOut(canvas, figure('iocMorvenaDown'), [146, ground - 50], dark, options);
  cutOut(canvas, figure('iocTavrinDown'), [165, ground - 33], dark, options);
  // The lantern hangs by the hand of the human at 80, which ends at 94, 71: 80 + 14 across, and 94
  // - 46 + 14 + 9 down. Change that reach and these boxes have to follow.
  canvas
    .fill([box(95, 74, 1, 5), box(92, 79, 7, 2)], 'ink')
    .fill(box(92, 81, 7, 7), 'cream')
    .fill(box(94, 82, 3, 5), 'white');
  return canvas;
}

/** A night of fear. */
function fear(): Canvas {
  const canvas = shine(blankSlide(), [74, 72], 130, ember);
  const far = mix('wine', 'ink', 0.45);
  cut(canvas, [box(0, 58, 20, 40), box(12, 44, 10, 50), box(24, 62, 26, 40), polygon('24,62 37,52 50,62')], far);
  cut(
    canvas,
    [polygon('128,70 200,70 200,82 138,82'), box(150, 54, 40, 17), box(160, 40, 7, 16), box(176, 44, 7, 12)],
    far,
  );
  for (let window = 0; window < 5; window++) canvas.fill(box(154 + window * 7, 60, 2, 3), 'coral');
  quay(canvas, 'ink', 'cherry');
  // A lamp has fallen between the two crowds.
  halo(canvas, [97, 88], 30, 'amber', { strength: 0.5 });
  canvas.fill(polygon('88,94 92,84 95,88 98,78 102,87 105,83 108,94'), 'amber');
  canvas.fill(polygon('93,94 96,88 98,84 101,90 103,94'), 'cream');
  // Place, height, and the hand's way from the shoulder; a negative last number lifts the torch.
  const crowd = [
    [8, 40, 10, -20],
    [24, 46, 12, -18],
    [40, 39, 9, -22],
    [54, 45, 14, -12],
    [72, 42, 10, -24],
  ] as const;
  // The hat is tied to the place 24, so whoever moves that human has to change both.
  for (const [x, height, dx, dy] of crowd) {
    cut(canvas, human(x, { height, reach: [dx, dy], hat: x === 24 }), 'ink', { rim: 'coral', light: 98 });
    // The same sum as in human, repeated to put the flame in the hand. The first one's is at 8 +
    // 10 = 18 and 94 - 40 + 14 - 20 = 48.
    const [handX, handY] = [x + dx, ground - height + 14 + dy];
    halo(canvas, [handX, handY - 4], 11, 'coral', { strength: 0.4 });
    canvas.fill(box(handX - 0.5, handY - 2, 1, 6), 'bark').fill(ellipse(handX, handY - 5, 2.5, 4), 'honey');
    canvas.fill(ellipse(handX, handY - 4, 1.2, 2), 'white');
  }
  const options = { rim: 'coral' as const, light: 98, thin: 'wine' as const };
  cutOut(canvas, figure('iocBimmDown'), [174, ground - 28], 'ink', options);
  cutOut(canvas, figure('iocMorvenaDown'), [153, ground - 50], 'ink', options);
  cutOut(canvas, figure('iocOrvaldDown'), [110, ground - 66], 'ink', options);
  return canvas;
}

/** An agreement: two signatures, and a sword laid down. */
function agreement(): Canvas {
  const canvas = shine(blankSlide(), [100, 34], 140, paper, 0.9);
  const dark = mix('ink', 'bark', 0.35);
  // The pillars go two rows below the ground line; the quay, painted later, hides their feet.
  for (const x of [14, 46, 154, 186]) cut(canvas, box(x - 5, 0, 10, 96), mix('rust', 'copper', 0.35));
  canvas.fill(box(99, 0, 2, 16), dark).fill(polygon('86,22 114,22 106,14 94,14'), dark);
  canvas.fill(ellipse(100, 26, 10, 7), 'cream').fill(ellipse(100, 26, 6, 5), 'white');
  quay(canvas, 'ink', 'copper');
  const options = { rim: 'honey' as const, light: 100, thin: mix('bark', 'rust', 0.5) };
  cut(canvas, human(62, { height: 50, reach: [20, 14], hat: true }), dark, options);
  cutOut(canvas, figure('iocOrvaldDown'), [116, ground - 66], dark, options);
  cut(canvas, [box(66, 70, 68, 5), box(71, 75, 5, 20), box(124, 75, 5, 20)], 'ink', { rim: 'honey' });
  canvas.fill(polygon('80,69 120,69 120,90 112,94 112,72 80,72'), 'cream').fill(box(112, 72, 8, 19), 'white');
  // The last line is half as long, as where a text ends.
  for (let line = 0; line < 5; line++) canvas.fill(box(113, 74 + line * 3, line === 4 ? 3 : 6, 1), 'copper');
  canvas.fill(ellipse(116, 91, 2.5), 'cherry').fill(rope('82,68,0.6 88,54,1.4 92,46,0.5'), 'white');
  cut(canvas, [box(20, 90, 34, 3), box(24, 86, 2, 11), box(14, 90, 10, 2)], 'ink', { rim: 'cream' });
  return canvas;
}

/** The field round the outpost; the last ships go. */
function enclosure(): Canvas {
  const canvas = shine(blankSlide(), [112, 60], 150, ['ink', 'ink', 'abyss', 'petrol', mix('petrol', 'teal', 0.6)]);
  drawStars(canvas, random('enclosure'), 60, 107);
  const [cx, cy, radius] = [112, 60, 54];
  for (let y = 0; y < 107; y++) {
    for (let x = 0; x < 200; x++) {
      // Distance from the middle as a share of the radius: 0 there, 1 at the edge. Stretching y by
      // 1.12 flattens the field to about 48 pixels above and below its middle.
      const away = Math.hypot(x - cx, (y - cy) * 1.12) / radius;
      if (away > 1) continue;
      // Six-sided meshes, which the curve squeezes towards its edge.
      const bulge = 1 + away ** 4 * 0.9;
      // Halfway out the bulge is about 1.06, at the edge 1.9, so the meshes there look about half
      // as wide.
      const { wall } = combAt((x - cx) * bulge, (y - cy) * bulge * 1.12, 12);
      // The rim is tested first, or meshes would break it up. Inside, walls grow from 0.22 to
      // about 0.67 in strength, and the space between them from nothing to about 0.32, which
      // leaves the middle clear for the isles.
      if (away > 0.965) canvas.set(x, y, 'ice');
      else if (wall) canvas.blend(x, y, 'aqua', 0.22 + away ** 3 * 0.5);
      else canvas.blend(x, y, 'teal', away ** 6 * 0.4);
    }
  }
  drawIsle(canvas, 78, 54, ['dome', 'tree'], 0.75);
  drawIsle(canvas, 112, 70, ['tower', 'gable'], 0.9);
  drawIsle(canvas, 84, 92, ['kettle'], 0.8);
  drawFarLight(canvas, 124, 34);
  drawFarLight(canvas, 146, 46);
  for (const [x, y, size] of [
    [38, 78, 1],
    [20, 58, 0.8],
    [8, 36, 0.6],
  ] as const) {
    const hull = [
      [x - 14 * size, y],
      [x + 12 * size, y],
      [x + 7 * size, y + 6 * size],
      [x - 9 * size, y + 6 * size],
    ];
    cut(canvas, [polygon(hull), box(x - 6 * size, y - 6 * size, 11 * size, 7 * size)], mix('slate', 'ink', 0.4), {
      rim: 'iron',
    });
    // The windows keep their size and their distance across on smaller ships; just their height
    // above the deck shrinks.
    canvas.fill([box(x - 3, y - 3 * size, 1, 1), box(x + 1, y - 3 * size, 1, 1)], 'honey');
    halo(canvas, [x - 15 * size, y + 2], 5, 'coral', { strength: 0.5, rings: 2 });
  }
  return canvas;
}

/**
 * In the order of the seats from the left. The name becomes part of a figure's key, so its
 * spelling has to match the key.
 */
const guests: readonly (readonly [name: string, color: Color])[] = [
  ['Patience', 'signalCyan'],
  ['Bravery', 'signalOrange'],
  ['Integrity', 'signalBlue'],
  ['Perserverance', 'signalPurple'],
  ['Kindness', 'signalGreen'],
  ['Justice', 'signalYellow'],
];

/** A long table with seven chairs under seven lamps, of which so many have found their guest. */
function table(kept: number): Canvas {
  const ramp = kept ? [mix('ink', 'plum', 0.5), 'plum', mix('plum', 'rust', 0.5), 'rust'] : paper;
  const canvas = shine(blankSlide(), [100, 60], kept ? 150 : 140, ramp as readonly Color[]);
  const dark = mix('ink', 'bark', kept ? 0.15 : 0.4);
  const rim: Color = kept ? 'copper' : 'honey';
  if (!kept) {
    canvas
      .fill([box(82, 30, 36, 64), ellipse(100, 31, 18, 13)], 'cream')
      .fill([box(86, 32, 28, 62), ellipse(100, 33, 14, 10)], 'white');
  }
  quay(canvas, 'ink', rim);
  for (let seat = 0; seat < 7; seat++) {
    const x = 19 + seat * 27;
    // The seventh seat has no entry and gets neither name nor color. That holds as long as kept is
    // at most 6, since both are used for lit seats alone.
    const [name, color] = guests[seat] ?? [];
    const lit = seat < kept;
    // The lamps hang in an arch: 14 down in the middle, 20 at both ends.
    const lamp = 14 + Math.abs(3 - seat) * 2;
    canvas.fill(box(x, 0, 1, lamp), dark).fill(box(x - 3, lamp, 7, 2), dark);
    if (lit) {
      halo(canvas, [x + 0.5, lamp + 6], 18, color, { strength: 0.5 });
      canvas.fill(ellipse(x + 0.5, lamp + 6, 4, 4.5), color).fill(ellipse(x + 0.5, lamp + 6, 2, 2.5), 'white');
    } else cut(canvas, ellipse(x + 0.5, lamp + 6, 4, 4.5), dark, { rim });
    // Chair before guest, and the table after the loop, so that guests cover their chairs and the
    // table covers the guests.
    cut(canvas, [box(x - 8, 52, 2, 42), box(x + 7, 52, 2, 42), box(x - 8, 54, 16, 3), box(x - 8, 61, 16, 2)], dark, {
      rim,
    });
    if (lit)
      cutOut(canvas, figure(`iocHumans${name}Down`), [x - 16, 50], 'ink', {
        rim: mix(color, 'ink', 0.15),
        light: x,
        thin: mix(color, 'ink', 0.72),
      });
    canvas.fill(box(x - 3, 74, 7, 1), kept ? 'fog' : 'cream');
  }
  cut(canvas, [box(2, 75, 196, 5), box(10, 80, 5, 14), box(185, 80, 5, 14)], 'ink', { rim });
  return canvas;
}

/**
 * Functions, so that loading paints nothing. The order is that of the story, and the last table
 * leaves one chair empty.
 */
export const legend: readonly (() => Canvas)[] = [harbor, fear, agreement, enclosure, () => table(0), () => table(6)];
