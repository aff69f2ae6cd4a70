/*
 * Paints the furniture, doors, food and odds and ends of a group of rooms in code. An entry
 * typically pairs a canvas size with a painter; painters given to moving also get a frame number,
 * from which they work out what shifts, so they keep no state between frames. Paint lands in the
 * order of the calls and later shapes cover earlier ones, so swapping two lines can hide a part.
 * Helper functions draw single things onto a canvas they are handed. The records are merged into
 * one at the end, and have to be declared before it.
 */
import { box, Canvas, type Color, ellipse, mix, polygon, type Ramp, rope, still } from '#art/kit';
import { pictureWords } from '#assets/catalog';
import { moving, type Pictures, post, prop, solid } from '../forms';
import { stuff } from '../materials';
import { bin, plate } from './household';
import { vendingMachine } from './outlands';
import { written } from './signs';

/**
 * These are ramps of three shades, for part, solid and post. The same words in quotes, such as
 * 'honey' or 'white', are single colors for fill and set, so the two can't be swapped.
 */
const { cherry, clay, cobalt, copper, coral, gold, honey, ice, iron, jade, orchid, rose, rust, sky, steel, white } =
  stuff;

/**
 * The height is 0.82 of the width: at the default size a ball is 8 wide and about 6.6 high, which
 * leaves a margin in the 12 by 10 picture that uses it.
 */
const cotton = (c: Canvas, x: number, y: number, size = 4) =>
  c.part(white, ellipse(x, y, size, size * 0.82), { depth: 1 }).fill(box(x - 1, y - 1, 1, 1), 'mist');

/** So many of them, large and small, that one sees only the heap: blue wherever one lies in another's shadow. */
function heap(c: Canvas, balls: readonly (readonly [x: number, y: number, size: number])[]): void {
  // Even the darkest shade is half white, so that shadows in the heap stay pale.
  const ramp: Ramp = [mix('lilac', 'white', 0.5), mix('ice', 'white', 0.7), 'white'];
  // Balls come out wider than high: size 6 has radii of 6.6 and 5.4. The list is painted in order,
  // so a later ball lies on top of an earlier one, and those above size 4 get the deeper shading.
  for (const [x, y, size] of balls)
    c.part(ramp, ellipse(x, y, size * 1.1, size * 0.9), { depth: size > 4 ? 2 : 1, line: mix('lilac', 'white', 0.6) });
}

/** A couch from the front: back, cushions, arms. */
export function couch(
  c: Canvas,
  width: number,
  height: number,
  [light, middle, dark]: readonly [Color, Color, Color],
  cushions = 3,
): void {
  // The colors come lightest first, the reverse of ramps such as ['ink', 'petrol', 'teal']; a ramp
  // passed in as it is would swap highlight and shade. Heights are shares of the whole: a couch 32
  // high has a back of 18 rows.
  const back = Math.round(height * 0.55);
  c.fill(box(6, 1, width - 12, back), middle).fill(box(6, 1, width - 12, 2), light);
  // Eight pixels on each side are left for the arms. At 82 wide, three cushions get 22 each and
  // start at 8, 30 and 52. Each start is rounded from the full product, so rounding errors don't
  // add up along the row. With no cushions the loop doesn't run, and this value goes unused.
  const wide = (width - 16) / cushions;
  for (let index = 0; index < cushions; index++) {
    const x = Math.round(8 + index * wide);
    c.fill(box(x, back - 2, Math.round(wide) - 1, Math.round(height * 0.25)), mix(middle, light, 0.4)).fill(
      box(x, back - 2, Math.round(wide) - 1, 1),
      light,
    );
    // The seam fills the column left free between two cushions: at 82 wide the first ends at 28,
    // the second starts at 30, and the seam stands at 29. The first cushion has nothing on its
    // left to be parted from.
    if (index) c.fill(box(x - 1, 3, 1, back - 4), dark);
  }
  // The front begins right where the cushions end, and stops two rows above the bottom to leave
  // room for the feet: rows 24 to 29 for a height of 32.
  const seat = back - 2 + Math.round(height * 0.25);
  c.fill(box(8, seat, width - 16, height - seat - 2), dark);
  // The arms come after the back and the seat so that they overlap both. They start six rows above
  // the back's height and end at height - 2, whatever the height, which is the row where the feet
  // begin.
  for (const x of [1, width - 9]) {
    c.fill(box(x, back - 6, 8, height - back + 4), middle)
      .fill(box(x, back - 6, 8, 3), light)
      .fill(box(x + 7, back - 3, 1, height - back + 1), dark);
  }
  c.fill([box(3, height - 2, 4, 1), box(width - 7, height - 2, 4, 1)], 'ink');
}

/** A bottle of drink, its neck up. */
const bottle = (c: Canvas, x: number, foot: number, color: Color, high = 10) => {
  // The foot is the first row below the bottle, not its last one. With foot 16 and high 11 the
  // neck covers rows 5 to 8 and the body 8 to 15; that shared row joins them. The streak of light
  // is high - 5 long, so a bottle has to be taller than 5 to have one.
  c.fill(box(x, foot - high + 3, 4, high - 3), color)
    .fill(box(x + 1, foot - high, 2, 4), mix(color, 'ink', 0.2))
    .fill(box(x, foot - high + 4, 1, high - 5), mix(color, 'white', 0.5));
};

/**
 * As with the bottle, foot is the row below. Two of the six rows stay empty above the drink, and
 * the glint sits in the lower of them.
 */
const glass = (c: Canvas, x: number, foot: number, color: Color) =>
  c
    .fill(box(x, foot - 6, 4, 6), 'ice')
    .fill(box(x, foot - 4, 4, 4), color)
    .set(x, foot - 5, 'white');

const bar: Pictures = {
  iooSInteriorBar: prop([138, 44], c => {
    solid(c, { x: 1, y: 14, width: 136, height: 22, top: 7 }, clay);
    // Eight panels, at 6, 22 and so on up to 118; the last one ends at column 130, short of the
    // counter's edge.
    for (let x = 6; x < 132; x += 16)
      c.fill(box(x, 24, 13, 10), 'bark').fill(box(x + 1, 25, 11, 8), mix('clay', 'bark', 0.4));
    c.fill(box(1, 35, 136, 1), 'amber');
    // The height hangs on x: 8, 14, 20, 62 and 68 all leave 2 when divided by 3 and give bottles
    // of 13, while 120 leaves 0 and gives one of 11. Moving a bottle sideways can therefore change
    // its height.
    for (const [x, color] of [
      [8, 'jade'],
      [14, 'amber'],
      [20, 'cherry'],
      [62, 'violet'],
      [68, 'jade'],
      [120, 'amber'],
    ] as const)
      bottle(c, x, 16, color, 11 + (x % 3));
    glass(c, 36, 17, 'honey');
    glass(c, 44, 17, 'coral');
    // Two stools are screwed to the floor: some guests needed that.
    for (const x of [88, 114]) {
      // The post takes columns x + 6 to x + 8, so its middle is x + 7.5, the center of the seat.
      // The seat is painted afterwards and hides the top of the post.
      post(c, x + 6, 33, 3, 9, steel);
      c.part(cherry, ellipse(x + 7.5, 31, 8, 3.4), { depth: 1 }).fill(box(x + 2, 41, 11, 2), 'iron');
    }
  }),
  iooSInteriorStool: prop([16, 22], c => {
    post(c, 7, 7, 3, 12, steel);
    c.part(cherry, ellipse(8, 5, 7, 3.6), { depth: 1 })
      .fill(box(3, 18, 10, 3), 'iron')
      .fill(box(3, 18, 10, 1), 'fog');
  }),
  iooSInteriorBooth: prop([22, 46], c => {
    c.part(cherry, [box(1, 6, 9, 39), ellipse(5.5, 6, 4.5, 4)], { depth: 2 }).part(coral, box(8, 18, 13, 24), {
      depth: 2,
    });
    for (const y of [14, 22, 30, 38]) c.fill(box(4, y, 2, 2), 'wine').set(4, y, 'salmon');
  }),
  iooSInteriorDrinks: prop([38, 24], c => {
    // The leg starts at row 14, inside the table top that is painted over it, so no gap can show
    // between them.
    c.fill(box(17, 14, 4, 9), 'bark').part(clay, ellipse(19, 11, 17, 6), { depth: 2 });
    glass(c, 9, 12, 'honey');
    glass(c, 25, 13, 'coral');
    bottle(c, 17, 12, 'jade', 11);
  }),
  iooSInteriorPoker: prop([82, 43], c => {
    // The darker felt is two pixels wider on each side than the lighter one laid over it, and what
    // is left showing is the rim.
    c.fill(box(37, 30, 8, 12), 'bark')
      .part(clay, ellipse(41, 18, 39, 15), { depth: 3 })
      .fill(ellipse(41, 16, 34, 11), 'pine')
      .fill(ellipse(41, 16, 32, 10), 'moss');
    for (const [x, y, red] of [
      [20, 12, true],
      [24, 13, false],
      [28, 12, true],
      [52, 11, false],
      [56, 12, true],
      [38, 20, false],
      [43, 20, true],
    ] as const)
      c.fill(box(x, y, 5, 6), 'white').fill(box(x + 1, y + 2, 2, 2), red ? 'coral' : 'ink');
    for (const [x, y, color] of [
      [34, 13, 'coral'],
      [37, 12, 'cobalt'],
      [40, 14, 'honey'],
      [60, 18, 'honey'],
      [63, 17, 'coral'],
    ] as const)
      c.fill(ellipse(x, y, 2, 1.3), color);
  }),
  iooSInteriorLesser: moving([62, 46], 4, 12, (c, frame) => {
    // A dog in a bucket, and five cards that he doesn't mind showing.
    c.part(white, [ellipse(47, 31, 9, 12)], { depth: 3 })
      .part(white, ellipse(44, 17, 8, 7), { depth: 2 })
      .part(steel, [polygon('37,13 39,5 50,5 52,13'), box(36, 12, 17, 3)], { depth: 2 });
    // The brim of the bucket has just covered everything down to row 14, so the eyes start at row
    // 16, below it.
    c.fill([box(40, 16, 2, 2), box(45, 16, 2, 2)], 'ink')
      .fill(ellipse(38, 19, 1.8, 1.4), 'ink')
      .fill(
        rope([
          [54, 38, 1.6],
          [59, 33 - (frame % 2) * 2, 1.4],
        ]),
        'white',
      );
    c.fill(box(10, 32, 5, 13), 'bark')
      .part(clay, ellipse(16, 30, 15.6, 6), { depth: 2 })
      .fill(ellipse(16, 28.6, 13, 4.4), 'moss');
    // Each card lies two pixels further right and one higher than the last, over its edge. One
    // corner lifts by a pixel when the frame matches card % 4: with five cards and four frames,
    // the first and the last move together in frame 0.
    for (let card = 0; card < 5; card++)
      c.fill(
        polygon([
          [27 + card * 2, 23 - card + (frame === card % 4 ? -1 : 0)],
          [31 + card * 2, 22 - card],
          [33 + card * 2, 28 - card],
          [29 + card * 2, 29 - card],
        ]),
        card % 2 ? 'white' : 'cream',
      ).set(30 + card * 2, 25 - card, card % 2 ? 'coral' : 'ink');
    c.fill([box(8, 27, 5, 4), box(16, 28, 5, 4)], 'white').fill([box(9, 28, 2, 2)], 'coral');
  }),
  iooSJukebox: prop([46, 62], c => {
    c.part(cherry, [box(2, 18, 42, 43), ellipse(23, 18, 21, 17)], { depth: 4 });
    // Largest first, since each arch covers the middle of the one before and leaves a band two
    // pixels wide. All the boxes end on the same row, so the bands stay open at the bottom.
    for (const [size, color] of [
      [19, 'honey'],
      [17, 'amber'],
      [15, 'orchid'],
      [13, 'ink'],
    ] as const)
      c.fill([ellipse(23, 18, size, size * 0.82), box(23 - size, 18, size * 2, 16)], color);
    // The record that plays most: one glove, one bone.
    c.fill(ellipse(23, 18, 8), 'slate')
      .fill(ellipse(23, 18, 3), 'cobalt')
      .fill(ellipse(23, 18, 1), 'white');
    // The colors alternate because the step is odd: 8 is even and gives aqua, 13 is odd and gives
    // cream. With an even step all the keys would be alike.
    for (let x = 8; x < 38; x += 5) c.fill(box(x, 37, 4, 4), x % 2 ? 'cream' : 'aqua');
    for (let x = 7; x < 40; x += 4) c.fill(box(x, 44, 2, 13), 'wine').fill(box(x, 44, 1, 13), 'honey');
  }),
  iooSTreadmill: moving([42, 34], 4, 4, (c, frame) => {
    c.part(iron, polygon('1,27 40,22 40,29 1,32'), { depth: 1 });
    // The marks are 8 apart and move 2 each frame, so after four frames they stand where the next
    // marks stood, and the loop has no jump. Taking x / 8 off the height keeps them on the slope
    // of the belt, which rises 5 over 39.
    for (let x = 3 + (frame % 4) * 2; x < 38; x += 8) c.fill(box(x, 27 - Math.round(x / 8), 4, 2), 'fog');
    post(c, 35, 5, 3, 20, steel);
    // The bar on the display is 3, 4, 5 and then again 3 wide over the four frames.
    c.part(['ink', 'petrol', 'teal'], box(29, 2, 11, 7), { depth: 1 })
      .fill(box(31, 4, 3 + (frame % 3), 2), 'honey')
      .fill(rope('35,12,1 22,14,1'), 'fog');
  }),
};

export function smallDoor(c: Canvas): void {
  c.fill(box(1, 1, 28, 43), 'clay')
    .fill(box(1, 1, 28, 1), 'sand')
    .fill(box(4, 4, 22, 40), 'bark')
    .fill(box(5, 5, 20, 39), 'rust')
    .fill(box(5, 5, 1, 39), 'copper');
  // The seams between the planks run the full height, and come before the sign because it has to
  // cover them: it spans columns 8 to 21.
  for (const x of [11, 18]) c.fill(box(x, 5, 1, 39), 'bark');
  c.fill(box(8, 14, 14, 6), 'ink')
    .fill(box(9, 15, 12, 4), 'cream')
    .fill(box(11, 16, 8, 1), 'fog')
    .fill(box(22, 25, 2, 3), 'honey')
    .fill(box(6, 43, 18, 1), 'signalYellow');
}

const brothers: Pictures = {
  iooSGribbdoor: prop([30, 45], smallDoor),
  iooSOsbrBed: moving([80, 46], 4, 8, (c, frame) => {
    // A rocket with a mattress. The jets are for show.
    c.part(cherry, [polygon('14,10 58,6 78,24 58,42 14,40')], { depth: 4 }).part(
      sky,
      polygon('20,14 54,11 54,34 20,33'),
      { depth: 2 },
    );
    c.fill(box(20, 14, 9, 19), 'white')
      .fill(box(21, 15, 6, 17), 'mist')
      .fill(ellipse(66, 24, 4), 'honey')
      .fill(ellipse(65, 23, 1.6), 'white')
      .part(iron, [box(8, 11, 8, 10), box(8, 29, 8, 10)], { depth: 1 });
    // The flames flicker between two lengths. The orange tip is at 2 or 4 and the yellow one at 4
    // or 5, so the core always ends inside the flame.
    for (const y of [16, 34])
      c.fill(
        rope([
          [7, y, 2.6],
          [2 + (frame % 2) * 2, y, 0.6],
        ]),
        'signalOrange',
      ).fill(
        rope([
          [7, y, 1.3],
          [4 + (frame % 2), y, 0.4],
        ]),
        'signalYellow',
      );
  }),
  iooSOsbrBones: prop([40, 24], c => {
    for (const [x0, y0, x1, y1] of [
      [4, 20, 20, 15],
      [18, 21, 35, 18],
      [9, 15, 26, 9],
      [22, 16, 34, 8],
      [14, 20, 30, 20],
      [16, 10, 24, 4],
    ] as const) {
      // The shaft comes first, so that the knobs hide its ends. They are set straight above and
      // below the end points, whatever the slope, which suits bones that lie more flat than steep.
      c.part(
        stuff.bone,
        rope([
          [x0, y0, 1.5],
          [x1, y1, 1.5],
        ]),
        { depth: 1, raw: true },
      ).part(
        stuff.bone,
        [
          ellipse(x0, y0 - 1.4, 1.9),
          ellipse(x0, y0 + 1.2, 1.9),
          ellipse(x1, y1 - 1.4, 1.9),
          ellipse(x1, y1 + 1.2, 1.9),
        ],
        { depth: 1 },
      );
    }
  }),
  iooSOsbrComputer: moving([52, 42], 2, 10, (c, frame) => {
    // Frame 0 is the dark screen and frame 1 the lit one. The face has to follow, because the
    // lines of text on the lit screen run through the same place.
    computer(c, frame === 1, cherry);
    if (frame) c.fill(box(18, 9, 8, 8), 'honey').fill([box(20, 11, 1, 2), box(23, 11, 1, 2)], 'ink');
    // His fork, and the one for a guest.
    for (const x of [2, 6])
      c.fill([box(x, 23, 1, 2), box(x + 2, 23, 1, 2), box(x, 25, 3, 1), box(x + 1, 26, 1, 2)], 'iron');
  }),
  iooSOsbrTable: prop([30, 46], c => {
    // The body ends at row 37 and the legs start in that same row, which joins them.
    solid(c, { x: 1, y: 6, width: 28, height: 32, top: 26 }, clay);
    for (const x of [2, 25]) post(c, x, 37, 3, 8, clay);
    // Action figures in battle order; the smallest wears a cape.
    for (const [x, y, color] of [
      [5, 12, 'cobalt'],
      [12, 10, 'cherry'],
      [19, 12, 'honey'],
      [8, 21, 'jade'],
      [17, 22, 'violet'],
    ] as const)
      c.fill(box(x, y, 4, 3), 'bone')
        .fill(box(x - 1, y + 3, 6, 4), color)
        .fill(box(x, y + 7, 4, 2), 'ink');
  }),
  iooSRocktable: prop([18, 40], c => {
    solid(c, { x: 1, y: 14, width: 16, height: 20, top: 13 }, clay);
    for (const x of [2, 13]) post(c, x, 33, 3, 6, clay);
    c.part(iron, ellipse(9, 15, 6, 5), { depth: 2 })
      .fill([box(4, 9, 3, 2), box(10, 8, 2, 2), box(7, 6, 2, 3)], 'honey')
      .fill([box(6, 15, 1, 1), box(11, 15, 1, 1)], 'white');
  }),
  iooSYousleptinthebed: prop([33, 34], c => {
    c.part(rust, polygon('1,4 14,1 31,5 32,30 20,33 8,29 1,32'), { depth: 3 });
    for (const fold of ['5,8,.8 14,14,.8 26,10,.8', '4,18,.8 16,22,.8 28,17,.8', '8,26,.8 18,28,.8'])
      c.fill(rope(fold), 'bark');
    for (const [x, y] of [
      [9, 11],
      [21, 7],
      [12, 25],
      [25, 23],
    ] as const)
      c.fill(box(x, y, 3, 3), 'honey');
  }),
  iooSCouch: prop([82, 32], c => {
    // The two sizes repeat those of the canvas, as the couch places its arms and feet by them:
    // change them together. What lies on the cushions is painted afterwards.
    couch(c, 82, 32, ['leaf', 'moss', 'pine']);
    c.fill(box(60, 15, 8, 8), 'honey')
      .fill(box(60, 15, 8, 1), 'cream')
      .fill([box(30, 24, 2, 1), box(34, 25, 2, 1)], 'cream');
  }),
  iooSEndtable: prop([21, 24], c => {
    solid(c, { x: 1, y: 8, width: 19, height: 13, top: 5 }, clay);
    for (const x of [2, 16]) post(c, x, 20, 3, 3, clay);
    c.fill(polygon('4,9 10,7 16,9 16,5 10,3 4,5'), 'coral')
      .fill(polygon('5,7 10,5.6 15,7 15,4.6 10,3.4 5,4.6'), 'white')
      .fill(box(9, 4, 1, 4), 'fog');
  }),
  iooSTrash: prop([16, 22], c => bin(c, 16, 22)),
  iooSTvOff: prop([42, 36], c => television(c)),
  iooSTvOn: moving(
    [42, 36],
    4,
    6,
    (c, frame) => {
      // Only the screen is painted here, not the set. It is the same rectangle, on a canvas of the
      // same size, as the dark screen in television(), so the two fit when laid over each other;
      // whoever moves one must move the other. The list needs one color for each of the four
      // frames.
      c.fill(box(6, 10, 24, 16), 'petrol').fill(
        box(6, 10, 24, 16),
        (['teal', 'aqua', 'teal', 'petrol'] as const)[frame],
      );
      // The host never stops waving.
      c.fill(box(14, 14, 8, 10), 'clay')
        .fill([box(15, 16, 2, 2), box(19, 16, 2, 2)], 'honey')
        .fill(box(16, 20, 4, 1), 'white')
        .fill(
          rope([
            [22, 17, 0.8],
            [26, 13 + (frame % 2) * 5, 0.8],
          ]),
          'white',
        );
    },
    false,
  ),
  iooSSink: moving([33, 34], 2, 10, (c, frame) => {
    solid(c, { x: 1, y: 8, width: 31, height: 25, top: 7 }, cobalt);
    c.fill(box(7, 9, 19, 5), 'ink')
      .fill(box(8, 10, 17, 3), 'fog')
      .fill(rope('16,10,.9 16,3,.9 21,3,.9 21,6,.9'), 'mist');
    // Open, the dark inside takes columns 5 to 27, with the edge of a door three pixels wide on
    // either side. Closed, a seam at 16 parts the doors, with a handle three pixels away on each
    // side.
    if (frame)
      c.fill(box(5, 17, 23, 15), 'ink')
        .fill(box(2, 17, 3, 15), 'sky')
        .fill(box(28, 17, 3, 15), 'sky');
    else c.fill(box(16, 17, 1, 14), 'navy').fill([box(13, 22, 1, 4), box(19, 22, 1, 4)], 'honey');
  }),
  iooSMicrowave: prop([36, 28], c => {
    // The inside is built from slanted walls and a floor that meet the back wall at its corners, 7
    // and 21 across; moving the back wall means moving those corners too.
    solid(c, { x: 1, y: 2, width: 34, height: 24, top: 4 }, steel);
    // One looks right in: where the door was, two hinges stick out.
    c.fill(box(3, 8, 22, 16), 'ink')
      .fill(polygon('4,9 7,11 7,20 4,23'), 'fog')
      .fill(polygon('24,9 21,11 21,20 24,23'), 'iron')
      .fill(polygon('4,23 7,20 21,20 24,23'), 'mist')
      .fill(box(7, 11, 14, 9), 'bark')
      .fill(ellipse(14, 20.5, 6, 1.6), 'white')
      .fill(ellipse(14, 18, 4.4, 2.4), 'amber')
      .fill(ellipse(14, 17, 3, 1.4), 'honey')
      .fill([box(0, 10, 4, 2), box(0, 20, 4, 2)], 'honey')
      .fill(box(27, 9, 5, 4), 'abyss')
      .fill(box(28, 10, 3, 1), 'signalGreen');
    for (const y of [15, 18, 21]) c.fill([box(27, y, 2, 2), box(30, y, 2, 2)], 'iron');
  }),
  iooSSpaghettitable: prop([40, 28], c => {
    // The legs go first here, and the table top covers their upper four rows.
    for (const x of [4, 33]) post(c, x, 15, 4, 12, clay);
    solid(c, { x: 1, y: 4, width: 38, height: 15, top: 9 }, white);
    // The two rows of checks are shifted against each other by half a step. For x = 2 the row at y
    // = 5 gets 1.25 * 3 and starts at 5.75, and the row at y = 9 gets 0.25 * 3 and starts at 2.75:
    // three apart.
    for (let x = 2; x < 38; x += 6)
      for (let y = 5; y < 13; y += 4) c.fill(box(x + ((y / 4) % 2) * 3, y, 3, 2), 'coral');
    // Two napkins, folded into traffic cones, where the plate leaves them room.
    const cone = c.blank(7, 10).rows(1, 1, ['..2', '..2', '.www', '.22p', '.www', '222pp', '222pp']).outline('ink');
    // One cone, outlined once and put down twice. Columns 8 to 31 stay free between the two,
    // exactly the 24 that iooSSpaghetti is wide.
    c.put(cone, 1, 4).put(cone, 32, 4);
  }),
  iooSSpaghetti: moving([24, 18], 4, 10, (c, frame) => {
    plate(c, 12, 14, 11, 3.6);
    c.part(gold, ellipse(12, 11, 8, 4.4), { depth: 1 });
    c.fill([rope('6,11,.5 10,8,.5 16,11,.5'), rope('8,13,.5 13,9,.5 18,12,.5'), rope('7,9,.5 12,13,.5')], 'amber')
      .fill(ellipse(12, 8, 4, 2), 'cherry')
      .fill(box(10, 6, 3, 2), 'coral');
    // Steam: the lower end and the upper end swing in opposite directions while the middle stays
    // at 9, so the wisp sways without drifting off.
    c.fill(
      rope([
        [10 + (frame % 2), 5, 0.5],
        [9, 3, 0.5],
        [11 - (frame % 2), 0, 0.5],
      ]),
      'mist',
    );
  }),
  iooSCottonball: prop([12, 10], c => cotton(c, 6, 5)),
  iooSCottondoor: prop(
    [28, 44],
    c => {
      // A pale ground under the heap, so that gaps between the balls don't show as holes in the
      // door.
      c.fill(polygon('0,18 9,9 17,5 28,12 28,44 0,44'), mix('lilac', 'white', 0.35));
      // The groups are only spread into one list, and their order counts: it runs roughly from the
      // top down, so lower balls lie over the upper ones.
      heap(c, [
        ...([
          [17, 8, 5],
          [9, 13, 6],
          [24, 14, 5.4],
          [3, 20, 4.6],
          [16, 19, 7],
        ] as const),
        ...([
          [26, 24, 5.6],
          [7, 27, 7],
          [19, 30, 5],
          [13, 33, 3.6],
          [26, 35, 6],
        ] as const),
        ...([
          [3, 37, 5.4],
          [16, 39, 6.6],
          [9, 42, 4.4],
          [24, 43, 4.6],
        ] as const),
      ]);
    },
    false,
  ),
  iooSCottonrow: prop([78, 15], c =>
    heap(c, [
      ...([
        [27, 6.6, 6],
        [17, 8, 5.4],
        [37, 7.6, 5.8],
        [10, 10, 4],
        [46, 10, 4],
        [30, 11, 3.2],
      ] as const),
      ...([
        [22, 11.6, 2.6],
        [39, 11.4, 2.8],
        [3.6, 11.6, 2.4],
      ] as const),
      // Some have rolled on.
      ...([
        [55, 11.4, 2.6],
        [63, 9.6, 3.4],
        [74, 11, 2.6],
      ] as const),
    ]),
  ),
  iooSGravo: prop([45, 40], c => {
    // Two arrows that can't agree, and a lever as tall as Bimm: at the end, clear of the head of whoever gets turned over.
    solid(c, { x: 1, y: 20, width: 43, height: 19, top: 4 }, iron);
    c.part(copper, rope('36,22,2 39,6,1.6'), { depth: 1 }).part(['wine', 'coral', 'salmon'], ellipse(39, 5, 4), {
      depth: 1,
    });
    // Way 1 points up and -1 points down, as rows count downward. For 1 the base is at 33 and the
    // tip at 27, with the shaft below; for -1 the base is at 29 and the tip at 35, with the shaft
    // above.
    for (const [x, way] of [
      [7, 1],
      [35, -1],
    ] as const)
      c.fill(
        polygon([
          [x - 4, 31 + way * 2],
          [x + 4, 31 + way * 2],
          [x, 31 - way * 4],
        ]),
        way > 0 ? 'aqua' : 'orchid',
      ).fill(box(x - 1, way > 0 ? 32 : 26, 2, 4), way > 0 ? 'aqua' : 'orchid');
    c.fill(box(15, 28, 13, 6), 'ink').fill(box(16, 29, 7, 4), 'honey');
  }),
};

/** A television with a rounded screen and rabbit ears. */
function television(c: Canvas): Canvas {
  // The ears come before the cabinet, which starts at row 7 and so covers their feet at row 8.
  c.fill([rope('18,8,.7 10,1,.7'), rope('18,8,.7 28,1,.7')], 'fog');
  solid(c, { x: 1, y: 7, width: 40, height: 24, top: 2 }, clay);
  c.fill(box(4, 10, 28, 18), 'ink')
    .fill(box(6, 10, 24, 16), 'pitch')
    .fill(box(7, 11, 6, 1), 'slate')
    .fill([ellipse(36, 14, 2), ellipse(36, 20, 2)], 'honey')
    .fill([box(34, 24, 4, 1), box(34, 26, 4, 1)], 'bark');
  return c.fill([box(5, 31, 4, 4), box(33, 31, 4, 4)], 'bark');
}

/** A computer with its desk. */
export function computer(c: Canvas, on: boolean, ramp: readonly [Color, Color, Color] = iron): void {
  // Everything is at fixed places, so the canvas has to be at least 51 wide and 41 high. The desk
  // goes first because the last row of the monitor overlaps its top edge.
  solid(c, { x: 1, y: 22, width: 50, height: 15, top: 6 }, clay);
  for (const x of [2, 46]) post(c, x, 36, 4, 5, clay);
  solid(c, { x: 11, y: 3, width: 28, height: 20, top: 2 }, ramp);
  c.fill(box(14, 7, 22, 13), 'ink').fill(box(15, 8, 20, 11), on ? 'petrol' : 'pitch');
  // These lines lie inside the screen, and are left out when it is off.
  if (on) c.fill([box(17, 10, 12, 1), box(17, 13, 8, 1), box(17, 16, 10, 1)], 'aqua');
  c.fill(box(15, 24, 18, 3), 'mist')
    .fill([box(16, 25, 16, 1)], 'iron')
    .fill(box(36, 24, 4, 3), 'white');
}

/** Shelves of books that lean on each other. */
const library: Pictures = {
  iooSBookdesk: prop([68, 40], c => {
    solid(c, { x: 1, y: 10, width: 66, height: 28, top: 9 }, clay);
    for (let x = 5; x < 62; x += 15)
      c.fill(box(x, 22, 12, 13), 'bark').fill(box(x + 1, 23, 10, 11), mix('clay', 'bark', 0.35));
    // The stack grows upward by three rows a book: cherry at 10, cobalt at 7, jade at 4. The cream
    // end marks the pages.
    for (const [i, color] of (['cherry', 'cobalt', 'jade'] as const).entries())
      c.fill(box(6, 10 - i * 3, 14, 3), color).fill(box(18, 10 - i * 3, 2, 3), 'cream');
    c.fill(rope('52,12,.8 54,4,.8'), 'copper')
      .part(jade, polygon('46,5 58,5 55,1 49,1'), { depth: 1 })
      .fill(box(28, 12, 12, 4), 'white')
      .fill(box(30, 13, 8, 1), 'fog')
      .part(copper, ellipse(42, 13, 2.4, 2), { depth: 1 });
  }),
  iooSBooktable: prop([68, 41], c => {
    // The legs reach up to row 26, under the table top that is painted next.
    for (const x of [4, 59]) post(c, x, 26, 5, 14, clay);
    solid(c, { x: 1, y: 6, width: 66, height: 24, top: 18 }, clay);
    // Each open book is a colored shape with slightly smaller white pages on it. The cover shows
    // one pixel at the sides and up to two below; the gray line at x + 8 is the fold.
    for (const [x, color] of [
      [10, 'cherry'],
      [44, 'cobalt'],
    ] as const)
      c.fill(
        polygon([
          [x, 12],
          [x + 8, 10],
          [x + 16, 12],
          [x + 16, 20],
          [x + 8, 18],
          [x, 20],
        ]),
        color,
      )
        .fill(
          polygon([
            [x + 1, 12],
            [x + 8, 10.6],
            [x + 15, 12],
            [x + 15, 18],
            [x + 8, 17],
            [x + 1, 18],
          ]),
          'white',
        )
        .fill(box(x + 8, 11, 1, 7), 'fog');
    c.fill(box(32, 13, 4, 3), 'honey')
      .fill(box(33, 7, 2, 6), 'cream')
      .set(33, 5, 'signalOrange')
      .set(33, 6, 'honey');
  }),
};

/** What stands in Osbrick's cell for whoever is kept waiting there. */
const cell: Pictures = {
  iooSChew: prop([12, 12], c =>
    c
      .part(rose, box(2, 3, 8, 7), { depth: 1 })
      .fill([polygon('2,4 0,1 0,10 2,8'), polygon('10,4 12,1 12,10 10,8')], 'rose')
      .fill(box(4, 5, 4, 1), 'white'),
  ),
  iooSSlew: prop([21, 13], c => {
    for (const [x, y] of [
      [5, 9],
      [10, 8],
      [15, 9],
      [8, 4.6],
      [13, 4.4],
    ] as const)
      c.part(copper, ellipse(x, y, 3, 2.6), { depth: 1 }).set(x - 1, y - 1, 'cream');
  }),
  iooSWhew: prop([40, 18], c => {
    // The rim runs over the top of the bowl, and the water is laid over the rim so that one looks
    // down into it.
    c.part(steel, polygon('3,6 37,6 34,16 6,16'), { depth: 2 })
      .fill(box(1, 4, 38, 3), 'mist')
      .fill(ellipse(20, 5, 15, 2), 'sky')
      .fill([rope('8,3,.5 9,0,.5'), rope('15,3,.5 14,0,.5'), rope('22,3,.5 23,0,.5')], 'white')
      // A towel, folded into a swan.
      .fill([box(29, 0, 2, 4), box(31, 3, 6, 3), box(36, 2, 2, 2)], 'white')
      .fill([box(28, 1, 1, 1)], 'honey')
      .fill(box(31, 5, 6, 1), 'mist');
  }),
  iooSBarski: prop([64, 122], c => {
    // A chain round the last two of the cell's bars, and the lock that makes it one.
    const links = [
      [27, 66],
      [30, 67],
      [33, 69],
      [35, 72],
      [36, 76],
      [37, 80],
      [39, 84],
      [42, 86],
      [45, 87],
    ] as const;
    // Links seen from the front and from the side take turns: rings at even places, small bars at
    // odd ones. With nine of them both ends are rings. Each gets its own ink line, so they stay
    // apart where they overlap.
    for (const [index, [x, y]] of links.entries())
      c.part(steel, index % 2 ? box(x - 1, y - 1, 3, 2) : ellipse(x, y, 2.4, 1.9), { depth: 1, line: 'ink' });
    // The shackle goes over the last link, and the body of the lock then hides the ends of the
    // shackle.
    c.part(steel, rope('37,94,1.2 37,89,1.2 42,85,1.2 47,89,1.2 47,94,1.2'), { depth: 1 })
      .part(gold, box(33, 93, 18, 14), { depth: 2 })
      .fill([ellipse(42, 98.5, 2, 2), box(41, 99, 2, 5)], 'ink');
  }),
};

const food: Pictures = {
  iooSippy: prop([12, 16], c =>
    c
      .part(ice, polygon('2,4 10,4 9,15 3,15'), { depth: 1 })
      .fill(ellipse(6, 4.4, 3.4, 1.2), 'sky')
      .fill(rope('7,4,.6 9,0,.6'), 'coral'),
  ),
  iooSSaucer: prop([11, 10], c =>
    c
      .fill(ellipse(5.5, 7.4, 5, 2), 'white')
      .part(white, polygon('3,3 8,3 7,7 4,7'), { depth: 1 })
      .set(9, 4, 'mist')
      .fill(box(4, 3, 4, 1), 'rust'),
  ),
  iooSKetch: moving([74, 26], 4, 5, (c, frame) => {
    c.part(cherry, [polygon('24,4 70,3 73,13 70,23 24,22 16,16 16,10')], { depth: 4 })
      .part(white, polygon('16,9 8,11 8,15 16,17'), { depth: 1 })
      .fill(box(5, 12, 4, 2), 'cherry');
    c.fill(box(36, 6, 26, 14), 'cream')
      .fill(box(36, 6, 26, 2), 'honey')
      .fill(ellipse(49, 13, 5, 4), 'coral')
      .fill(box(47, 8, 4, 2), 'moss');
    // No drop in frame 0. After that it sinks by a row each frame and grows longer: its half
    // height is 1.4, 1.8 and then 2.2.
    if (frame) c.fill(ellipse(3, 13 + frame, 1.4, 1 + frame * 0.4), 'cherry');
  }),
  iooSVendingMachine: vendingMachine([30, 48], 4, 10, {
    ramp: cobalt,
    goods: ['violet', 'cherry', 'orchid', 'cobalt'],
    // The sign is drawn around the point it is handed, so it holds no position of its own.
    sign: (at, x, y) =>
      at.fill([ellipse(x - 2, y, 2), ellipse(x + 2, y, 2), ellipse(x, y + 2, 2)], 'violet').set(x, y - 3, 'moss'),
  }),
};

const sleep: Pictures = {
  iooSBedcover: prop([42, 60], c => {
    c.part(orchid, polygon('1,3 40,1 41,56 30,59 1,57'), { depth: 3 });
    // From one square to the next x + y grows by 10, so the remainder swaps between 12 and 2: 4 +
    // 8 gives 12 and sky, 14 + 8 gives 22 and so salmon. That makes the checkered pattern.
    for (let y = 8; y < 54; y += 10)
      for (let x = 4; x < 36; x += 10)
        c.fill(box(x, y, 8, 8), (x + y) % 20 === 2 ? 'salmon' : (x + y) % 20 === 12 ? 'sky' : 'cream').fill(
          box(x, y, 8, 1),
          'white',
        );
  }),
  /** The inn's counter. The keeper stands on its left half; on the cushion at the right lies a very small rabbit. */
  iooSDrusk: variant => {
    // The canvas is made by hand, because the sign depends on the variant that comes in.
    const c = new Canvas(110, 80);
    solid(c, { x: 1, y: 50, width: 93, height: 28, top: 12 }, cobalt);
    // The room paints a part of the cushion over with these two blues when nobody lies there.
    c.fill([box(62, 51, 23, 10), box(61, 52, 25, 8)], 0xffae360c)
      .fill(box(61, 54, 25, 2), 0xff9e2d06)
      .fill(box(62, 51, 23, 1), 'sky')
      .fill(box(62, 61, 23, 1), 'navy');
    c.fill([ellipse(75, 57, 5, 3), ellipse(69.5, 57, 3, 2.6), box(70, 53, 4, 1.6)], 'sand')
      .fill(ellipse(79, 56, 1.4), 'white')
      .fill(box(72, 53, 2, 1), 'blush')
      .fill(box(68, 57, 2, 1), 'ink');
    c.fill(box(6, 67, 83, 2), 'honey')
      .fill(ellipse(49, 54, 4, 2.4), 'amber')
      .fill(box(48, 50, 2, 2), 'honey')
      .fill(box(4, 53, 14, 6), 'white')
      .fill(box(6, 55, 10, 1), 'fog');
    const sign = written(pictureWords.iooSDrusk, variant, 'honey', 70);
    // The board grows with the words and stays centered on column 30, with 5 pixels free at each
    // side. Words 41 wide make a board of 51 from column 5 to 55, and start at column 10. The
    // shift halves to a whole pixel.
    const width = sign.width + 10;
    c.fill(box(30 - (width >> 1), 2, width, sign.height + 6), 'bark')
      .fill(box(30 - (width >> 1), 2, width, 1), 'clay')
      .put(sign, 35 - (width >> 1), 5);
    for (const [x, y] of [
      [70, 4],
      [80, 4],
      [90, 4],
      [70, 14],
      [80, 14],
      [90, 14],
    ] as const)
      c.fill(box(x, y, 7, 8), 'bark')
        .fill(box(x + 3, y + 1, 1, 5), 'honey')
        .fill(box(x + 2, y + 5, 3, 2), 'honey');
    // The outline goes last, once everything that belongs to the silhouette is on the canvas.
    return still(c.outline('ink'));
  },
};

/**
 * The records are spread in order, so if two had the same key the later one would silently win.
 */
export const brumewickRooms: Pictures = {
  ...bar,
  ...brothers,
  ...library,
  ...cell,
  ...food,
  ...sleep,
  iooSTrashball: prop([30, 30], c => {
    // The large iron ball has to come first, or it would bury the pieces that stick out of it.
    for (const [x, y, r, ramp] of [
      [15, 15, 12, iron],
      [9, 9, 5, copper],
      [21, 11, 5, sky],
      [12, 21, 5, cherry],
      [21, 21, 4.4, honey],
      [15, 6, 3, white],
    ] as const)
      c.part(ramp, ellipse(x, y, r), { depth: 2 });
    c.fill([rope('5,16,.7 12,13,.7 19,16,.7'), rope('10,25,.7 17,18,.7')], 'ink');
  }),
};
