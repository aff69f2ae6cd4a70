/*
 * Draws a set of small props pixel by pixel and gathers them in one table, as single pictures or
 * as short runs of frames. Each drawing works from back to front, since later paint covers earlier
 * paint, so the order of the calls is part of the picture. The taxi and the hovercar are split
 * into a far and a near layer, drawn by the same function with a flag; both layers take their
 * vertical shift from the same frame number and therefore have to be played in step. The dog comes
 * from its own module and is posed here, with or without a cage around it.
 */
import { animation, box, Canvas, type Color, ellipse, hex, mix, polygon, rope, still } from '#art/kit';
import { flowersampler, SIDE, yellows } from '#content/halcyra/stage/lumivet';
import { moving, type Pictures, post, solid } from '../forms';
import { stuff } from '../materials';
import { halo } from '../sky';
import { lantern } from './household';
import { quenby } from './quenby';

const { copper, iron } = stuff;

/** The lantern on its spot, its light breathing. */
const savePoint = () =>
  animation(
    [0, 1, 2, 1].map(glow => {
      const c = new Canvas(20, 20);
      c.put(lantern(), 2, 2);
      // Glow 0 is falsy, so that frame is the bare lantern; 1 and 2 weave the light into circles
      // of radius 4.4 and 5.4 around its flame.
      return glow ? c.weave('honey', 'cream', (x, y) => Math.hypot(x - 9.5, y - 12.5) < 3.4 + glow) : c;
    }),
    5,
  );

/** A box that is larger inside than outside. */
const dimbox = moving([22, 24], 7, 2, (c, frame) => {
  const open = [0, 1, 2, 3, 2, 1, 0][frame];
  // The lid rises two pixels per step: 15, 13, 11, 9. The dark inside starts at lid + 3 and is 20
  // - lid high, so its lower edge stays at 23, level with the bottom of the box, however far the
  // lid is up.
  const lid = 15 - open * 2;
  if (open) {
    c.fill(box(2, lid + 3, 18, 20 - lid), 'plum');
    for (const [x, y, color] of [
      [5, 12, 'honey'],
      [9, 14, 'aqua'],
      [13, 11, 'rose'],
      [16, 13, 'white'],
      [7, 16, 'lilac'],
      [12, 16, 'honey'],
    ] as const)
      if (y > lid + 3) c.set(x, y, color);
  }
  // Painted after the inside, so that the front hides what lies from row 16 down and the dark
  // shows just in the gap under the lid.
  solid(c, { x: 2, y: 16, width: 18, height: 7, top: open ? 0 : 1 }, stuff.cobalt);
  solid(c, { x: 1, y: lid - (open ? 2 : 3), width: 20, height: 5, top: 2 }, stuff.sky);
  c.fill(box(9, lid - (open ? 0 : 1), 4, 3), 'honey').fill([box(4, 19, 3, 2), box(15, 19, 3, 2)], 'honey');
});

const shade = (color: number) => hex(color.toString(16));

function lumivet(): Canvas {
  const c = new Canvas(SIDE, SIDE);
  // The sampler is stored column by column: the quotient is x and the remainder is y, so index
  // SIDE + 2 lands at x 1, y 2. Swapping the two would mirror the flower across its diagonal. A
  // zero leaves the pixel empty.
  for (const [index, color] of flowersampler.entries())
    if (color) c.set(Math.floor(index / SIDE), index % SIDE, shade(color));
  return c;
}

/** The same flower, small enough for a pot. */
function pottedLumivet(): Canvas {
  const c = new Canvas(26, 26);
  c.fill(rope('13,18,.7 13,11,.7'), 'moss').fill([rope('13,15,.7 9,13,1'), rope('13,16,.7 17,14,1')], 'leaf');
  for (const [x, y, size] of [
    [12, 7, 5],
    [18, 11, 3],
  ] as const)
    for (let leaf = 0; leaf < 5; leaf++) {
      // Five petals, 72 degrees apart. The quarter turn taken off makes the first one point
      // straight up, as y grows downward: for the larger blossom its tip is at 12, 2.
      const angle = (leaf * Math.PI * 2) / 5 - Math.PI / 2;
      c.fill(
        rope([
          [x, y, 1.3],
          [x + Math.cos(angle) * size, y + Math.sin(angle) * size, 0.7],
        ]),
        shade(leaf % 2 ? yellows.Y : yellows.G),
      );
      c.fill(ellipse(x, y, size / 3), shade(yellows.L));
    }
  // The pot comes after the stem and covers its lower end.
  c.part(copper, [polygon('8,18 18,18 17,25 9,25')], { depth: 2 }).fill(box(7, 17, 12, 2), 'amber');
  return c.outline('ink');
}

const hull = ['ink', 'abyss', 'petrol'] as const;

/**
 * Left edge and width of the boarding gap, used by both layers of the taxi. Changing them moves
 * the cleared part of the near side and the planks on the far side together.
 */
const GANGWAY = 90;
const WAY_IN = 24;
/** How much higher the roof is than all else, so that passengers can stand under it. */
const HEADROOM = 8;

/** Open to whoever wants to board. */
function drawCabin(c: Canvas): void {
  // These coordinates belong to the taller canvas, not to the boat's own, so the extra headroom
  // lengthens the walls downward while the roof stays at the top.
  c.fill(box(68, 4, 46, 28 + HEADROOM), 'abyss').fill(box(70, 6, 42, 16 + HEADROOM), 'ink');
  c.part(stuff.violet, polygon('62,5 67,1 115,1 120,5'), { depth: 1 });
  // The scallops are 8 wide, so x % 16 is in turn 0 and 8, which alternates the two colors.
  for (let x = 64; x < 116; x += 8)
    c.fill(
      polygon([
        [x, 5],
        [x + 8, 5],
        [x + 4, 8],
      ]),
      x % 16 ? 'orchid' : 'lilac',
    );
  for (const x of [68, 111]) post(c, x, 5, 3, 27 + HEADROOM, copper);
}

/** Gray feathers, an eye that has seen the tide, a beak so long that he sits well away from his fares, and an umbrella. */
function drawFerryman(c: Canvas): void {
  post(c, 39, 8, 1, 20, stuff.steel);
  c.part(stuff.violet, polygon('28,9 34,4 45,4 51,9'), { depth: 1 });
  c.part(stuff.steel, [ellipse(45, 29, 7, 8), rope('46,24,2.4 44,18,2 46,14,2.8')], { depth: 2 });
  c.fill(polygon('48,13 58,15 48,16'), 'honey')
    .fill(box(46, 13, 2, 2), 'ink')
    .fill(rope('44,12,.7 38,13,.7'), 'slate');
}

/**
 * Both layers start from this same hull, which keeps them aligned. Each call paints a new canvas,
 * so the near layer can cut its gap without touching the far one.
 */
function drawSide(): Canvas {
  const side = new Canvas(180, 45);
  side.part(hull, polygon('2,20 14,26 166,26 178,20 168,40 152,43 28,43 12,40'), { depth: 4 });
  for (let x = 20; x < 164; x += 18) side.fill(box(x, 28, 1, 13), 'ink');
  side
    .fill(box(15, 26, 150, 2), 'copper')
    .fill(box(15, 26, 150, 1), 'amber')
    .fill(box(18, 36, 144, 1), 'teal');
  return side;
}

/** A dark boat, a lantern at its bow, and a heron under an umbrella who steers. */
function taxi(frame: number, front: boolean): Canvas {
  const c = new Canvas(180, 45);
  const side = drawSide();
  // Where passengers get in, planks lie across the side, and nothing stands before them.
  if (front) c.put(side.outline('ink').each((value, x) => (x > GANGWAY && x < GANGWAY + WAY_IN ? 0 : value)));
  else {
    // The ferryman goes in before the hull, which then hides his lower half.
    drawFerryman(c);
    c.put(side).fill(box(GANGWAY, 25, WAY_IN + 1, 19), 'ink');
    // Planks are 3 high at a spacing of 4, which leaves a row of ink between them. The remainder
    // by 8 is 2 at 26, 34 and 42 and 6 at 30 and 38, hence the alternating colors.
    for (let y = 26; y < 43; y += 4) c.fill(box(GANGWAY + 1, y, WAY_IN - 1, 3), y % 8 === 2 ? 'copper' : 'rust');
    for (const x of [8, 169])
      c.fill(
        rope([
          [x, 22, 0.8],
          [x, 8, 0.8],
        ]),
        'iron',
      )
        .fill(box(x - 3, 6, 6, 7), 'honey')
        .fill(box(x - 1, 8, 2, 3), 'white');
  }
  const whole = new Canvas(180, 45 + HEADROOM);
  if (!front) drawCabin(whole);
  // The cabin is already there, so the hull covers its foot. Moving the boat down by the headroom
  // puts both in the same coordinates.
  whole.put(c, 0, HEADROOM);
  // The near layer got its outline before the gap was cut. Outlining it here as well would draw
  // ink along the edges of the gap.
  if (!front) whole.outline('ink');
  const bob = [0, 0, 1, 1][frame];
  const afloat = whole.blank().put(whole, 0, bob);
  // Added after the outline, so that the glow gets no ink edge. The lamps are centered at 9 on the
  // boat, thus at 17 here, or 18 when it has bobbed.
  if (!front) for (const x of [8, 169]) halo(afloat, [x, HEADROOM + 9 + bob], 11, 'amber', { strength: 0.3, rings: 2 });
  return afloat;
}

/**
 * Downward shift in pixels for each frame. Its length also sets the number of frames for both
 * layers of the hovercar.
 */
const bounces = [0, 0, 1, 3, 4, 4, 3, 1];

/** The car of the last drive: a bathtub of a thing on four quiet jets. */
function hovercar(frame: number, front: boolean): Canvas {
  const c = new Canvas(96, 46);
  // Added to the heights of whatever is drawn below, so the car moves as one piece. At the largest
  // shift, 4, the jets reach down to 45.4, just inside the canvas height of 46.
  const y = bounces[frame];
  if (!front) {
    c.part(
      stuff.cherry,
      polygon([
        [8, 20 + y],
        [20, 12 + y],
        [44, 12 + y],
        [50, 20 + y],
      ]),
      { depth: 2 },
    );
    c.part(stuff.cream, [box(16, 17 + y, 12, 12), box(40, 17 + y, 12, 12)], { depth: 2 });
    c.fill(
      rope([
        [62, 20 + y, 0.8],
        [70, 8 + y, 0.8],
      ]),
      'mist',
    );
  } else {
    c.part(
      stuff.cherry,
      polygon([
        [4, 22 + y],
        [60, 23 + y],
        [80, 24 + y],
        [92, 30 + y],
        [90, 36 + y],
        [8, 37 + y],
        [2, 30 + y],
      ]),
      { depth: 4 },
    );
    c.fill(box(6, 28 + y, 84, 2), 'cream')
      .fill(ellipse(86, 30 + y, 3), 'honey')
      .fill(ellipse(85, 29 + y, 1.4), 'white');
    c.fill(box(28, 25 + y, 20, 10), 'cherry')
      .fill(box(28, 25 + y, 1, 10), 'wine')
      .fill(box(47, 25 + y, 1, 10), 'wine')
      .fill(box(43, 27 + y, 3, 1), 'honey');
    for (const x of [18, 74])
      c.part(iron, ellipse(x, 38 + y, 9, 3.4), { depth: 2 }).fill(ellipse(x, 39.4 + y, 6, 1.6), 'aqua');
  }
  c.outline('ink');
  // The glow follows the outline for the same reason as on the taxi, and takes the same shift as
  // the jets.
  if (front) for (const x of [18, 74]) halo(c, [x, 42 + y], 8, 'aqua', { strength: 0.35, rings: 2, flat: 0.5 });
  return c;
}

/** Gribb on three wheels, eyes shut. */
function trike(frame: number, fast: boolean): Canvas {
  const c = new Canvas(58, 44);
  // The trunk moves by this much and the head by twice as much, so the rider tips forward by 3 and
  // 6 pixels. The hand stays on the handlebar at x 34, which shortens the arm from 8 to 5.
  const lean = fast ? 3 : 0;
  for (const x of [12, 24, 47]) {
    c.part(['ink', 'slate', 'iron'], ellipse(x, 36, x === 47 ? 7 : 6), { depth: 1 }).fill(ellipse(x, 36, 3), 'fog');
    // Two crossed lines look the same after a quarter turn, about 1.57. A step of 0.8 is close to
    // half of that, so two frames are enough to suggest spinning. Adding x gives each wheel its
    // own starting angle.
    const angle = frame * 0.8 + x;
    for (const turn of [0, Math.PI / 2])
      c.fill(
        rope([
          [x - 4 * Math.cos(angle + turn), 36 - 4 * Math.sin(angle + turn), 0.5],
          [x + 4 * Math.cos(angle + turn), 36 + 4 * Math.sin(angle + turn), 0.5],
        ]),
        'mist',
      );
  }
  c.part(copper, [rope('14,33,1.6 30,30,1.6 41,26,1.4 46,34,1.2'), rope('41,26,1.2 39,18,1.1')], { depth: 1 }).fill(
    box(34, 16, 7, 2),
    'ink',
  );
  c.part(stuff.rust, ellipse(21 + lean, 22, 9, 9), { depth: 3 });
  c.fill([box(14 + lean, 18, 13, 1), box(13 + lean, 23, 15, 1)], 'copper').fill(box(18 + lean, 22, 7, 5), 'bark');
  c.part(
    stuff.rust,
    rope([
      [26 + lean, 19, 2],
      [34, 17, 1.6],
    ]),
    { depth: 1 },
  );
  c.part(stuff.bone, ellipse(24 + lean * 2, 10, 7.6, 6.6), { depth: 2 });
  c.fill([box(25 + lean * 2, 8, 2, 3), box(29 + lean * 2, 8, 2, 3)], 'ink').fill(box(24 + lean * 2, 13, 6, 1), 'ink');
  c.part(stuff.coral, [ellipse(22 + lean * 2, 5, 7.5, 3.6), ellipse(20 + lean * 2, 2, 2)], {
    depth: 1,
  });
  // Streaks of wind: in the second frame the first one starts at 4 instead of 2 and is 8 long
  // instead of 9.
  if (fast)
    for (const [y, length] of [
      [12, 9],
      [20, 6],
      [28, 10],
    ] as const)
      c.fill(box(2 + frame * 2, y, length - frame, 1), 'mist');
  return c.outline('ink');
}

/**
 * Indexed by the pose given to the cage. The foot line of 67 is where the cage's floor begins.
 */
const cagePose = [
  (c: Canvas) => quenby(c, 29, 67),
  (c: Canvas, frame: number) => quenby(c, 29, 67, { tail: frame % 2 ? 1 : -1 }),
  (c: Canvas, frame: number) => {
    // Odd frames lift the dog by 3 and lean it right, even ones set it down and lean it left.
    quenby(c, 29, 66 - (frame % 2) * 3, { sway: frame % 2 ? 3 : -3 });
    // Over four frames one shape sinks from 34 to 40 while the other rises from 42 to 36; they are
    // level at 38 in the third.
    c.fill([box(13, 34 + frame * 2, 3, 3), box(44, 42 - frame * 2, 3, 3)], 'honey').fill(
      [box(15, 30 + frame * 2, 1, 5), box(46, 38 - frame * 2, 1, 5)],
      'honey',
    );
  },
] as const;

/** The dog in a floating cage, which doesn't seem to mind. */
const cage = (pose: 0 | 1 | 2, count: number) =>
  moving([60, 84], count, 8, (c, frame) => {
    // Filling with 0 clears the middle again and turns the disc into a ring.
    c.part(copper, ellipse(30, 12, 4, 4), { depth: 1 })
      .fill(ellipse(30, 12, 2), 0)
      .fill(box(29, 14, 2, 5), 'copper');
    c.part(copper, polygon('30,16 52,28 8,28'), { depth: 2 });
    c.fill(box(8, 28, 44, 40), 'abyss');
    cagePose[pose](c, frame);
    // The bars follow the dog so that it is behind them. Seven pairs of light and dark columns run
    // from x 8 to 51, exactly the width of the dark interior.
    for (let x = 8; x <= 50; x += 7) c.fill(box(x, 28, 1, 40), 'amber').fill(box(x + 1, 28, 1, 40), 'rust');
    solid(c, { x: 6, y: 67, width: 48, height: 7, top: 2 }, copper);
    c.fill(polygon('20,75 40,75 36,80 24,80'), 'aqua');
  });

/**
 * The calls to cage and moving run while this table is being built, so the constants they need
 * have to stand above it. The function for the stage light can stand below, because function
 * declarations are hoisted.
 */
export const shared: Pictures = {
  iooSavePoint: savePoint,
  iooDimbox: dimbox,
  iooLumivet: () => still(lumivet()),
  iooLumivetPotted: () => still(pottedLumivet()),
  iooTaxi: () =>
    animation(
      [0, 1, 2, 3].map(frame => taxi(frame, false)),
      8,
    ),
  iooTaxiOverlay: () =>
    animation(
      [0, 1, 2, 3].map(frame => taxi(frame, true)),
      8,
    ),
  iooHovercar: () =>
    animation(
      bounces.map((_, frame) => hovercar(frame, true)),
      3,
    ),
  iooHovercarBack: () =>
    animation(
      bounces.map((_, frame) => hovercar(frame, false)),
      3,
    ),
  iooTrike1: () =>
    animation(
      [0, 1].map(frame => trike(frame, false)),
      4,
    ),
  iooTrike2: () =>
    animation(
      [0, 1].map(frame => trike(frame, true)),
      2,
    ),
  iooQuenby0: cage(0, 2),
  iooQuenby1: moving([36, 24], 4, 5, (c, frame) =>
    quenby(c, 17, 23 - (frame % 2) * 2, { sway: [-3, 0, 3, 0][frame], tail: [-2, 0, 2, 0][frame] }),
  ),
  iooQuenby2: moving([44, 24], 2, 8, (c, frame) => {
    // At 1.5 the half width is 16.5, rounded to 17, so the body spans 34 columns instead of 22 and
    // still fits the 44 of the canvas.
    quenby(c, 21, 23, { wide: 1.5, eyes: 'shut' });
    // What it swallowed can still be seen.
    c.fill([box(16, 13 - frame, 17, 2), box(14, 11 - frame, 3, 6), box(32, 11 - frame, 3, 6)], 'amber');
  }),
  iooQuenby3: moving([31, 15], 2, 10, (c, frame) => quenby(c, 14, 19 - frame)),
  iooQuenby4: cage(1, 2),
  iooQuenby5: cage(2, 4),
  iooQuenby6: moving([32, 24], 4, 5, (c, frame) =>
    quenby(c, 15, 23, { tail: [-1, 1, -1, 1][frame], sway: [0, 1, 0, -1][frame] }),
  ),
  iooStagelight: () =>
    still(
      stageLight(320, 160, [
        [60, 'rose'],
        [132, 'honey'],
        [188, 'aqua'],
        [260, 'orchid'],
      ]),
    ),
};

/** Cones of light from above, the brightest part in their middle. */
function stageLight(width: number, height: number, lamps: readonly (readonly [x: number, color: Color])[]): Canvas {
  const c = new Canvas(width, height);
  for (const [x, color] of lamps)
    for (let y = 0; y < height; y++)
      for (let i = 0; i < width; i++) {
        // Half the width of the cone at this row: 5 at the lamp, 39 at row 100.
        const half = 5 + y * 0.34;
        // Distance of the pixel's center from the axis, as a share of that half width: 0 in the
        // middle, 1 at the edge, beyond which nothing is painted. Below 0.5 is the brighter core.
        // The strength falls to about half toward the bottom; at row 80 of 160 the core has 0.26 *
        // 0.75 = 0.195.
        const out = Math.abs(i + 0.5 - x) / half;
        if (out < 1)
          c.blend(i, y, out < 0.5 ? mix(color, 'white', 0.5) : color, (out < 0.5 ? 0.26 : 0.14) * (1 - y / height / 2));
      }
  return c;
}
