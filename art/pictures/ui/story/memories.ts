/*
 * Paints the story's opening, five memories and the ending, each on a fresh slide. Backgrounds and
 * light come first, then furniture and people in the order in which they hide each other, and
 * small lights near the end. Supper and birthday share room, which paints its wall and floor into
 * the canvas it is given. Most people are put in with their own colors; homecoming cuts them out
 * as dark shapes against the light, and kept recolors its friend pixel by pixel.
 */
import { box, type Canvas, type Color, ellipse, mix, polygon, random, rope } from '#art/kit';
import { drawDust, drawFarLight, drawIsle, drawStars, glow, halo } from '../../sky';
import { blankSlide, cut, cutOut, figure, shine } from './slide';

// What one boy remembers of his friend, what the storyteller shows to guests, and what the credits end with. These are
// seen whole.

const double = (facing: 'Down' | 'Left' | 'Right' | 'Up') => figure(`iocTamsel${facing}VeyraFake`);
const home: readonly Color[] = [mix('ink', 'bark', 0.5), 'bark', mix('bark', 'rust', 0.6), 'rust', 'copper', 'amber'];

/** A storyteller's lantern throws an empty picture on a sheet; one chair waits before it. */
function theater(): Canvas {
  const canvas = shine(blankSlide(), [140, 50], 150, ['ink', 'ink', 'pitch', 'slate']);
  // The beam widens from the lantern to the sheet. Sheet and lantern are painted later and cover
  // its two ends.
  canvas.fill(polygon('46,84 108,14 176,14 176,84 46,88'), mix('slate', 'fog', 0.25));
  canvas
    .fill(box(106, 12, 72, 74), 'ink')
    .fill(box(108, 14, 68, 70), 'bone')
    .fill(box(110, 16, 64, 66), 'white');
  canvas.fill(ellipse(142, 49, 24), 'cream').fill(ellipse(142, 49, 18), 'white');
  canvas.fill(box(0, 108, 200, 23), 'pitch').fill(box(0, 108, 200, 1), 'iron');
  cut(canvas, [box(14, 92, 38, 4), box(18, 96, 3, 13), box(45, 96, 3, 13)], 'ink', { rim: 'iron' });
  cut(canvas, [box(18, 74, 24, 18), box(24, 64, 8, 10), box(42, 79, 7, 8)], mix('rust', 'ink', 0.3), { rim: 'amber' });
  canvas
    .fill(ellipse(30, 83, 4), 'honey')
    .fill(ellipse(30, 83, 2), 'white')
    .fill(box(49, 81, 2, 4), 'cream');
  for (const [x, y] of [
    [28, 58],
    [31, 52],
    [27, 46],
  ])
    canvas.fill(ellipse(x, y, 2), 'slate');
  // The chair comes last because its back rises to row 78, before the foot of the sheet.
  return canvas.fill(
    [box(128, 78, 2, 34), box(146, 78, 2, 34), box(128, 80, 20, 3), box(128, 87, 20, 2), box(126, 97, 24, 4)],
    'ink',
  );
}

/** Somebody lies among pale flowers, and a boy with ears like wings has found them. */
function found(): Canvas {
  const canvas = blankSlide();
  drawDust(canvas, { axis: 50, spread: 140, seed: 8 });
  drawStars(canvas, random('found'), 90, 80);
  for (const [x, y] of [
    [22, 44],
    [60, 36],
    [176, 40],
    [150, 50],
  ])
    drawFarLight(canvas, x, y);
  halo(canvas, [118, 84], 66, 'amber', { strength: 0.3, rings: 4, flat: 0.7 });
  for (let x = 0; x < 200; x++) {
    // How near a column is to the lantern: 1 at column 112, 0 from 70 pixels away. It decides how
    // much warm green goes into the dark one.
    const near = Math.max(0, 1 - Math.abs(x - 112) / 70);
    const top = 98 + Math.round(Math.sin(x / 19) * 2);
    // The top row is the grass's lit edge. Below it the light fades by 0.02 a row; the ground
    // starts at row 96 at the highest, so even row 130, 34 deeper, keeps 0.02 and the share never
    // falls below zero.
    for (let y = top; y < 131; y++)
      canvas.set(x, y, mix('pine', y === top ? 'lime' : 'moss', near * (y === top ? 0.9 : 0.7 - (y - top) * 0.02)));
  }
  // A standing picture turned on its side. It goes in before the flowers, so that some can grow in
  // front of it.
  const lying = double('Down').turned();
  canvas.put(lying, 66, 92);
  const flowers = random('flowers');
  for (let index = 0; index < 46; index++) {
    const x = flowers.int(2, 197);
    // The ground's edge dips to row 100 at the lowest, so from there down each stem has ground
    // behind it.
    const y = flowers.int(100, 126);
    const bright: Color = Math.abs(x - 112) < 50 ? 'ice' : 'aqua';
    canvas
      .fill(box(x, y, 1, 4), 'moss')
      .fill([box(x - 1, y - 1, 3, 1), box(x, y - 2, 1, 3)], bright)
      .set(x, y - 1, 'honey');
  }
  canvas.put(figure('iocTavrinLeft'), 108, 72);
  canvas
    .fill([box(104, 88, 1, 3), box(102, 91, 5, 1)], 'ink')
    .fill(box(102, 92, 5, 5), 'honey')
    .fill(box(103, 93, 3, 3), 'white');
  return canvas;
}

/** Paper with small leaves, boards, and a warm light on both. */
function room(canvas: Canvas, lamp: readonly [number, number]): Canvas {
  // The result isn't needed: shine paints into the canvas itself. It has to run first, as the
  // leaves and the boards are laid over its light.
  shine(canvas, lamp, 150, home, 0.9);
  for (let y = 8; y < 92; y += 12)
    for (let x = y % 24 ? 6 : 14; x < 200; x += 16) {
      glow(canvas, x, y, 'honey', 0.25);
      glow(canvas, x + 1, y - 1, 'honey', 0.25);
    }
  for (let y = 96; y < 131; y++)
    for (let x = 0; x < 200; x++) {
      // Boards are seven rows high and 54 long, and each row is shifted by 31 so that the ends
      // don't line up: at 0, 54, 108 in the first row, at 23, 77, 131 in the second.
      const joint = (y - 96) % 7 === 0 || (x + Math.floor((y - 96) / 7) * 31) % 54 === 0;
      // Darkens what is already there instead of painting a new color, which keeps the lamp's
      // light on the floor.
      canvas.set(x, y, mix(canvas.get(x, y), 'ink', joint ? 0.5 : 0.22));
    }
  return canvas.fill(box(0, 93, 200, 3), 'bark').fill(box(0, 93, 200, 1), 'clay');
}

/** The first evening with four chairs. */
function supper(): Canvas {
  const canvas = room(blankSlide(), [100, 36]);
  canvas
    .fill(box(99, 0, 2, 18), 'ink')
    .fill(polygon('84,26 116,26 108,17 92,17'), 'moss')
    .fill(box(92, 26, 16, 3), 'white');
  canvas
    .fill(box(20, 24, 30, 30), 'bark')
    .fill(box(22, 26, 26, 26), 'navy')
    .fill([box(34, 26, 2, 26), box(22, 38, 26, 2)], 'bark');
  for (const [x, y] of [
    [26, 30],
    [42, 33],
    [28, 46],
    [44, 45],
  ])
    canvas.set(x, y, 'bone');
  // All four go in before the table, which then hides what reaches below its upper edge at row
  // 100.
  canvas.put(figure('iocOrvaldDown'), 42, 34).put(figure('iocMorvenaDown'), 116, 50);
  canvas.put(figure('iocTavrinDown'), 12, 70).put(double('Down'), 156, 74);
  // The dark box is a pixel larger than the top and the front together, and what stays visible of
  // it is the table's outline.
  canvas
    .fill(box(14, 100, 172, 20), 'ink')
    .fill(box(15, 101, 170, 9), 'sand')
    .fill(box(15, 101, 170, 2), 'cream')
    .fill(box(15, 110, 170, 9), 'clay');
  canvas.fill([box(24, 120, 5, 11), box(171, 120, 5, 11)], 'bark');
  for (const x of [31, 64, 128, 166])
    canvas.fill(ellipse(x, 105, 8, 2.5), 'bone').fill(ellipse(x, 104.5, 5, 1.5), 'amber');
  cut(canvas, [ellipse(97, 98, 9, 7), box(94, 89, 6, 2), rope('105,98,1.4 110,95,1.2 112,91,1')], 'copper', {
    rim: 'honey',
    light: 60,
  });
  // Steam, rising from the spout that ends at 112, 91.
  for (const [x, y] of [
    [113, 86],
    [115, 81],
    [112, 76],
  ])
    canvas.fill(ellipse(x, y, 1.6), 'bone');
  return canvas;
}

/** One birthday for two: the friend's is not known. */
function birthday(): Canvas {
  const canvas = room(blankSlide(), [100, 78]);
  for (let x = 0; x < 200; x++) {
    // Three half waves without their sign make three hanging arcs: the string is at row 14 where
    // it is held and at row 26 in the middle of each arc.
    const y = Math.round(14 + Math.abs(Math.sin((x / 200) * Math.PI * 3)) * 12);
    canvas.set(x, y, 'bone');
    // A pennant every 13 pixels, from 6 on. Cutting off the fraction gives a whole index: at 32,
    // 32 / 13 is about 2.46, which picks the third color.
    if (x % 13 === 6)
      canvas.fill(
        polygon([
          [x - 4, y],
          [x + 4, y],
          [x, y + 9],
        ]),
        (['coral', 'aqua', 'honey', 'jade', 'lilac'] as const)[((x / 13) % 5) | 0],
      );
  }
  canvas.put(figure('iocTavrinRight'), 34, 72).put(double('Left'), 130, 76);
  canvas
    .fill(box(76, 94, 48, 5), 'ink')
    .fill(box(77, 94, 46, 3), 'sand')
    .fill([box(82, 99, 4, 12), box(114, 99, 4, 12)], 'bark');
  canvas
    .fill(box(86, 82, 28, 12), 'ink')
    .fill(box(87, 83, 26, 5), 'blush')
    .fill(box(87, 88, 26, 5), 'clay')
    .fill(box(87, 83, 26, 1), 'white');
  for (const x of [94, 106]) {
    // The glow goes under its candle, so that the flame keeps its own colors.
    halo(canvas, [x, 73], 16, 'honey', { strength: 0.35 });
    canvas
      .fill(box(x - 1, 77, 2, 6), 'ice')
      .fill(ellipse(x, 74, 1.8, 3), 'honey')
      .fill(ellipse(x, 74.5, 0.9, 1.6), 'white');
  }
  for (const [x, paper, ribbon] of [
    [20, 'cobalt', 'honey'],
    [162, 'cherry', 'cream'],
  ] as const) {
    canvas
      .fill(box(x - 1, 108, 22, 16), 'ink')
      .fill(box(x, 109, 20, 14), paper)
      .fill([box(x + 9, 109, 2, 14), box(x + 5, 106, 4, 3), box(x + 11, 106, 4, 3)], ribbon);
  }
  return canvas;
}

/** One counts at the wall, the other looks for the best place there is. */
function game(): Canvas {
  const canvas = shine(
    blankSlide(),
    [56, 60],
    160,
    ['ink', mix('ink', 'navy', 0.4), 'navy', mix('navy', 'petrol', 0.6), 'petrol', 'teal'],
    0.9,
  );
  for (let x = 8; x < 200; x += 32)
    canvas.fill([box(x, 0, 3, 104)], mix('ink', 'navy', 0.3)).fill(box(x + 3, 0, 1, 104), mix('petrol', 'ink', 0.4));
  canvas.fill(box(0, 104, 200, 27), mix('ink', 'navy', 0.35)).fill(box(0, 104, 200, 1), 'teal');
  canvas
    .fill(box(54, 0, 2, 20), 'ink')
    .fill(polygon('44,28 66,28 60,19 50,19'), 'copper')
    .fill(box(49, 28, 12, 3), 'white');
  // The cone starts at the lamp's lower edge, row 31, and ends at the floor, row 104. It is
  // painted before the child who counts, who so stands in the light and not behind it.
  canvas.fill(polygon('49,31 61,31 84,104 26,104'), mix('teal', 'aqua', 0.25)).fill(ellipse(55, 105, 30, 4), 'aqua');
  canvas.put(double('Up'), 45, 76);
  // Three strokes and a cross: the count is kept on the wall.
  for (let stroke = 0; stroke < 4; stroke++) canvas.fill(box(76 + stroke * 4, 58, 1, 9), 'ice');
  canvas.fill(rope('74,65,0.5 92,60,0.5'), 'ice');
  // The best place there is: a pod that nobody has finished, its lid open.
  cut(canvas, [ellipse(160, 90, 25, 14), box(136, 90, 49, 14)], 'slate', { rim: 'fog', light: 60 });
  canvas
    .fill(ellipse(160, 88, 20, 9), 'ink')
    .fill(polygon('140,86 150,52 184,46 180,82'), mix('aqua', 'slate', 0.55))
    .fill(polygon('146,82 154,57 178,52 174,78'), mix('ice', 'teal', 0.5));
  // A crouching child, made of one picture in two pieces. The upper 24 rows end at the floor, 80 +
  // 24 = 104.
  canvas.put(figure('iocTavrinRight').crop(0, 0, 38, 24), 104, 80);
  // The feet, from row 24 of the same picture, are laid over the lowest nine rows of the upper
  // piece, so 33 rows fit into 24. They need to come second, and 108 is 104 plus the 4 columns
  // cropped away.
  return canvas.put(figure('iocTavrinRight').crop(4, 24, 30, 9), 108, 104 - 9);
}

/** By an empty bed, two hands shut round a small light. */
function kept(): Canvas {
  const canvas = shine(
    blankSlide(),
    [100, 84],
    96,
    ['ink', 'ink', mix('ink', 'wine', 0.5), 'wine', mix('wine', 'cherry', 0.6)],
    0.95,
  );
  canvas
    .fill(box(30, 18, 32, 34), 'ink')
    .fill(box(32, 20, 28, 30), 'abyss')
    .fill([box(45, 20, 2, 30), box(32, 34, 28, 2)], 'ink');
  for (const [x, y] of [
    [36, 25],
    [53, 28],
    [40, 44],
    [56, 42],
  ])
    canvas.set(x, y, 'ice');
  canvas.fill(box(0, 104, 200, 27), 'ink').fill(box(0, 104, 200, 1), 'wine');
  cut(canvas, [box(118, 78, 3, 28), box(170, 70, 3, 36), box(118, 88, 55, 10)], 'ink', { rim: 'cherry', light: 100 });
  cut(canvas, [box(156, 82, 13, 6), polygon('121,88 152,85 152,98 121,98')], 'wine', { rim: 'coral', light: 100 });
  const friend = double('Down');
  // Walks over the friend's picture but paints on the slide, 90 across and 76 down; handing value
  // back leaves the picture's own colors as they were.
  friend.each((value, x, y) => {
    // The middle, 9.5, 20, lands at 99.5, 96 on the slide, where the small light is. Rounding to
    // quarters gives bands instead of a smooth fade: 4 pixels away, about 0.78 becomes 0.75.
    const near = Math.max(0, 1 - Math.hypot(x - 9.5, y - 20) / 18);
    canvas.set(90 + x, 76 + y, mix(mix(value, 'ink', 0.6), mix(value, 'honey', 0.35), Math.round(near * 4) / 4));
    return value;
  });
  // Laid over the friend, so that the glow falls on the hands; the hands' edges and the light
  // itself follow and stay bright.
  halo(canvas, [100, 96], 26, 'honey', { strength: 0.55, rings: 4 });
  return canvas.fill([box(96, 95, 2, 4), box(102, 95, 2, 4)], 'ice').fill(ellipse(100, 96, 2.5), 'white');
}

/** The new home: the door isn't finished, so it stands open, and the light is on. */
function homecoming(): Canvas {
  const canvas = blankSlide();
  drawDust(canvas, { axis: 30, spread: 190, seed: 40 });
  drawStars(canvas, random('homecoming'), 150, 90);
  // A crescent: the dark disc, shifted up and to the left, covers the moon except for a sliver at
  // its lower right.
  canvas
    .fill(ellipse(38, 26, 13), 'lilac')
    .fill(ellipse(33, 23, 12), mix('navy', 'ink', 0.62))
    .fill(ellipse(62, 44, 3), 'ice');
  const hill = (color: Color, top: number, wave: number) => {
    // Each column is filled from the wave down past the slide's bottom. Adding top inside the sine
    // shifts the wave, so that two hills don't rise and fall together.
    for (let x = 0; x < 200; x++) canvas.fill(box(x, top + Math.round(Math.sin(x / wave + top) * 4), 1, 131), color);
  };
  hill(mix('navy', 'pine', 0.4), 78, 26);
  // Between the two hills, so that the nearer one can cover its foot.
  drawIsle(canvas, 8, 80, ['tree', 'dome'], 0.5);
  hill(mix('pine', 'ink', 0.25), 92, 38);
  const wall: Color = mix('bark', 'ink', 0.25);
  cut(canvas, [box(86, 50, 74, 46), polygon('78,52 168,52 148,22 98,22')], wall, { rim: 'clay', light: 123 });
  // Each row of tiles is 4 higher and 2.6 shorter at both ends, which follows the roof's slope and
  // keeps the rows centered on 123, like the door.
  for (let row = 0; row < 7; row++)
    canvas.fill(box(81 + row * 2.6, 48 - row * 4, 84 - row * 5.2, 1), mix('teal', 'ink', 0.5));
  canvas.fill(box(146, 12, 9, 18), 'bark').fill(box(145, 11, 11, 2), 'clay');
  for (const [x, y, size] of [
    [151, 6, 3],
    [156, 0, 4],
  ])
    canvas.fill(ellipse(x, y, size), 'slate');
  for (const x of [92, 140]) {
    halo(canvas, [x + 7, 67], 20, 'amber', { strength: 0.3 });
    canvas
      .fill(box(x, 60, 14, 14), 'bark')
      .fill(box(x + 1, 61, 12, 12), 'honey')
      .fill([box(x + 6, 61, 2, 12), box(x + 1, 66, 12, 1)], 'bark');
  }
  // Light from the door, starting at its sill in row 96 and widening to the slide's bottom. The
  // family is cut out after it and stands dark before it.
  canvas
    .fill(polygon('112,96 134,96 168,131 78,131'), mix('moss', 'honey', 0.5))
    .fill(polygon('116,96 130,96 148,131 98,131'), mix('honey', 'cream', 0.4));
  canvas
    .fill(box(111, 58, 24, 38), 'clay')
    .fill(box(113, 60, 20, 36), 'cream')
    .fill(box(115, 62, 16, 34), 'white');
  const options = { rim: 'honey' as const, light: 123, thin: mix('bark', 'rust', 0.4) };
  cutOut(canvas, figure('iocMorvenaUp'), [78, 74], 'ink', options);
  cutOut(canvas, figure('iocOrvaldUp'), [142, 62], 'ink', options);
  cutOut(canvas, figure('iocTavrinUp'), [94, 96], 'ink', options);
  cutOut(canvas, figure('iocTamselUp'), [126, 99], 'ink', options);
  return canvas;
}

export const opening = theater;
/**
 * In the order in which the story shows them, between the outpost's sky and the ending.
 */
export const memories: readonly (() => Canvas)[] = [found, supper, birthday, game, kept];
export const ending = homecoming;
