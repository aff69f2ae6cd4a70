/*
 * Builds what a hall of the archive borrows from the memory behind its ring: small islands with a
 * lamp and belongings, and patches of the memory's floor laid into the hall's own. A table gives
 * each memory a floor painter, ground colors, a lamp and four things. hallOf picks one entry and
 * returns two painters. One draws islands around the lights that the room shows, the other paints
 * the borrowed floor aside and copies cells of it, fewer and fainter with distance from the ring.
 * Chance is drawn from positions and list indexes, and no state is kept here between calls.
 */
import { box, Canvas, type Color, ellipse, mix, polygon, type Ramp, rope } from '#art/kit';
import { stuff } from '../../materials';
import { chanceAt } from '../../sky';
import type { Floor } from '../floors';
import { Light } from '../light';
import type { Dressing, Room } from '../painter';
import { cherish, recalled, recalledGround } from '../recall';
import { Site } from '../site';
import { brumewick } from './brumewick';
import { foundry } from './foundry';
import { halcyra } from './halcyra';
import { outlands } from './outlands';

// The halls between the memories. Near a ring the floor begins to remember what is behind it, and the lights in the dark
// stand on pieces of the same place.

/** Where the light is on such a piece, and where the ground under it begins. */
const LIGHT = { x: 40, y: 20 };
const GROUND = 58;

/** Something that stands on the ground, its foot at a place. */
type Keepsake = (c: Canvas, x: number, foot: number) => unknown;

interface Place {
  /** What one walks on there. */
  floor: Floor;
  /**
   * Darkest color first: piece takes the first entry, mixed with ink, for the underside of the
   * island.
   */
  ground: Ramp;
  /**
   * Called with 0, 0, since the lamps ignore the place they are given and draw around LIGHT.
   */
  lamp: Keepsake;
  /**
   * piece picks from these modulo 4, so a list needs four entries. With fewer, some seeds would
   * silently draw nothing, and a fifth would never be chosen.
   */
  things: readonly Keepsake[];
}

/**
 * Colors and shape of a lamp post, as a pair to be spread into part. With the default foot it is 3
 * wide and runs from y 26, just under the light, down 36 rows to y 62, the middle of the ground's
 * ellipse.
 */
const post = (colors: Ramp, foot = GROUND + 4) =>
  [colors, box(LIGHT.x - 1, LIGHT.y + 6, 3, foot - LIGHT.y - 6)] as const;
const iron: Ramp = ['slate', 'iron', 'fog'];

/**
 * As in the other keepsakes, x is roughly the middle and foot the ground line. Heights are
 * subtracted because y grows downwards. Later calls in the chain paint over earlier ones, so
 * details have to come after the bodies they lie on.
 */
const kettle: Keepsake = (c, x, foot) =>
  c
    .part(
      ['wine', 'coral', 'salmon'],
      [
        ellipse(x, foot - 7, 9, 7),
        polygon([
          [x - 7, foot - 6],
          [x - 15, foot - 14],
          [x - 12, foot - 15],
          [x - 4, foot - 10],
        ]),
      ],
      { depth: 2 },
    )
    .fill(
      rope([
        [x - 6, foot - 12, 0.8],
        [x, foot - 19, 0.8],
        [x + 6, foot - 12, 0.8],
      ]),
      'rust',
    )
    .fill(ellipse(x, foot - 14, 2, 1.6), 'honey');
export const chair: Keepsake = (c, x, foot) =>
  c
    .part(stuff.clay, [box(x - 6, foot - 24, 3, 24), box(x + 4, foot - 11, 3, 11), box(x - 6, foot - 12, 13, 3)], {
      depth: 1,
    })
    .fill([box(x - 6, foot - 22, 10, 2), box(x - 6, foot - 17, 10, 2)], 'sand')
    .part(['teal', 'aqua', 'ice'], box(x - 5, foot - 14, 11, 3), { depth: 1 });
const snowman: Keepsake = (c, x, foot) =>
  c
    .part(['lilac', 'ice', 'white'], [ellipse(x, foot - 6, 8, 7), ellipse(x, foot - 17, 6, 6)], { depth: 2 })
    .fill(box(x - 6, foot - 14, 12, 3), 'cherry')
    .fill([box(x - 3, foot - 19, 2, 2), box(x + 2, foot - 19, 2, 2)], 'ink')
    .part(iron, [box(x - 6, foot - 23, 12, 2), box(x - 4, foot - 28, 8, 6)], { depth: 1 });
/**
 * Seven bare stems, three pixels apart, each with snow on its tip. The height is 12 plus up to 13,
 * drawn from the stem's own column, so a hedge at another x gets another outline.
 */
const hedge: Keepsake = (c, x, foot) => {
  for (let stem = -9; stem <= 9; stem += 3) {
    const high = 12 + Math.round(chanceAt(stem + x, 4) * 13);
    c.fill(box(x + stem, foot - high, 1, high), 'mist').fill(box(x + stem, foot - high - 1, 2, 3), 'white');
  }
};
const valve: Keepsake = (c, x, foot) =>
  c
    .part(stuff.copper, [box(x - 4, foot - 15, 8, 15), box(x - 7, foot - 4, 14, 4)], { depth: 2 })
    .part(['wine', 'cherry', 'coral'], ellipse(x, foot - 19, 8, 8), { depth: 1 })
    .fill(ellipse(x, foot - 19, 5, 5), 'slate')
    .fill([box(x - 6, foot - 20, 12, 2), box(x - 1, foot - 25, 2, 12)], 'coral');
/**
 * Takes the colors first and gives back a keepsake, so that two memories can share the shape. In
 * each flower the petals cover the top of the stem, and the heart is laid on last.
 */
const flowers =
  (petal: Color, heart: Color): Keepsake =>
  (c, x, foot) => {
    for (const [side, high] of [
      [-7, 12],
      [-2, 19],
      [4, 9],
      [8, 15],
    ] as const)
      c.fill(box(x + side, foot - high, 1, high), 'teal')
        .fill(ellipse(x + side + 0.5, foot - high, 3, 2.4), petal)
        .fill(box(x + side, foot - high - 1, 2, 2), heart);
  };
/**
 * Pipes are 4 wide at steps of 5, which leaves a gap of one pixel between them. The dark mouth
 * sits one pixel in and four below each pipe's own top, so it follows the differing heights.
 */
const organ: Keepsake = (c, x, foot) => {
  for (const [index, high] of [16, 22, 28, 19].entries())
    c.part(stuff.copper, box(x - 9 + index * 5, foot - high, 4, high), { depth: 1 }).fill(
      box(x - 8 + index * 5, foot - high + 4, 2, 3),
      'ink',
    );
};
const parasol: Keepsake = (c, x, foot) => {
  c.fill(box(x, foot - 24, 2, 24), 'honey').part(stuff.white, ellipse(x + 1, foot - 9, 8, 2.4), { depth: 1 });
  // The canopy is built from 25 columns that share a lower edge at foot - 20. Dividing by 13 and
  // not 12 keeps the outermost columns from shrinking to nothing: at i = 12 the root is 5/13, and
  // the height rounds to 3, against 9 in the middle.
  for (let i = -12; i <= 12; i++) {
    const high = Math.round(9 * Math.sqrt(1 - (i / 13) ** 2));
    // Stripes are five columns wide: i from -12 to -8 gives 0 and is rose, -7 to -3 gives 1 and is
    // white. Five stripes fit exactly, so both rims are rose.
    c.fill(box(x + 1 + i, foot - 20 - high, 1, high + 1), Math.floor((i + 12) / 5) % 2 ? 'white' : 'rose');
  }
};
const camera: Keepsake = (c, x, foot) =>
  c
    .fill(
      [
        rope([
          [x, foot - 12, 0.9],
          [x - 7, foot - 1, 0.9],
        ]),
        rope([
          [x, foot - 12, 0.9],
          [x + 7, foot - 1, 0.9],
        ]),
      ],
      'honey',
    )
    .part(
      ['plum', 'violet', 'orchid'],
      [
        box(x - 8, foot - 22, 14, 10),
        polygon([
          [x + 6, foot - 19],
          [x + 11, foot - 22],
          [x + 11, foot - 12],
          [x + 6, foot - 15],
        ]),
      ],
      { depth: 1 },
    )
    .part(stuff.honey, [ellipse(x - 5, foot - 25, 4, 4), ellipse(x + 3, foot - 25, 4, 4)], { depth: 1 });
const birch: Keepsake = (c, x, foot) =>
  c
    .part(['mist', 'bone', 'white'], box(x - 1, foot - 20, 4, 20), { depth: 1 })
    .fill([box(x - 1, foot - 6, 2, 1), box(x + 1, foot - 11, 2, 1), box(x - 1, foot - 16, 2, 1)], 'ink')
    .part(
      ['moss', 'leaf', 'lime'],
      [ellipse(x + 1, foot - 25, 10, 8), ellipse(x - 5, foot - 21, 6, 5), ellipse(x + 7, foot - 20, 6, 5)],
      { depth: 3 },
    );
const fence: Keepsake = (c, x, foot) =>
  c
    .part(
      stuff.clay,
      [-9, -2, 5].map(side => box(x + side, foot - 13, 3, 13)),
      { depth: 1 },
    )
    .fill([box(x - 11, foot - 10, 22, 2), box(x - 11, foot - 5, 22, 2)], 'sand');

const arrow: Keepsake = (c, x, foot) =>
  c
    .part(
      stuff.clay,
      [
        box(x - 1, foot - 22, 3, 22),
        polygon([
          [x - 10, foot - 22],
          [x + 5, foot - 22],
          [x + 11, foot - 18],
          [x + 5, foot - 13],
          [x - 10, foot - 13],
        ]),
      ],
      { depth: 1 },
    )
    .fill([box(x - 6, foot - 18, 9, 2), box(x, foot - 20, 2, 6)], 'mint');
const boat: Keepsake = (c, x, foot) =>
  c.part(
    ['mist', 'bone', 'white'],
    [
      polygon([
        [x - 12, foot - 7],
        [x + 12, foot - 7],
        [x + 7, foot],
        [x - 7, foot],
      ]),
      polygon([
        [x - 5, foot - 7],
        [x, foot - 16],
        [x + 5, foot - 7],
      ]),
    ],
    { depth: 1 },
  );
const letterBox: Keepsake = (c, x, foot) =>
  c
    .part(iron, box(x - 1, foot - 12, 3, 12))
    .part(['wine', 'cherry', 'coral'], [box(x - 7, foot - 22, 14, 10), ellipse(x, foot - 22, 7, 4)], { depth: 2 })
    .fill(box(x - 4, foot - 19, 8, 2), 'ink')
    .fill(box(x - 7, foot - 27, 14, 3), 'white');
const sledge: Keepsake = (c, x, foot) =>
  c
    .fill(
      [
        rope([
          [x - 12, foot - 1, 0.9],
          [x + 9, foot - 1, 0.9],
          [x + 13, foot - 7, 0.8],
        ]),
        box(x - 7, foot - 7, 2, 6),
        box(x + 4, foot - 7, 2, 6),
      ],
      'copper',
    )
    .part(stuff.clay, box(x - 11, foot - 10, 20, 4), { depth: 1 })
    .part(['navy', 'cobalt', 'sky'], box(x - 8, foot - 16, 12, 6), { depth: 1 });
const wheel: Keepsake = (c, x, foot) => {
  c.part(
    stuff.copper,
    [
      ellipse(x, foot - 7, 9, 9),
      ...[0, 1, 2, 3, 4].map(tooth => {
        // From half a turn to a full one, in eighths. With y growing downwards these angles lie on
        // the upper half, so the teeth show above the hub and none is drawn towards the ground.
        const turn = Math.PI + (tooth * Math.PI) / 4;
        return ellipse(x + Math.cos(turn) * 10, foot - 7 + Math.sin(turn) * 10, 2.2, 2.2);
      }),
    ],
    { depth: 2 },
  ).fill(ellipse(x, foot - 7, 4, 4), 'ink');
};
const helmet: Keepsake = (c, x, foot) =>
  c
    .part(stuff.honey, [ellipse(x, foot - 5, 8, 7), box(x - 10, foot - 4, 20, 3)], { depth: 2 })
    .part(['teal', 'aqua', 'white'], ellipse(x, foot - 8, 3, 3), { depth: 1 })
    .fill(box(x - 10, foot - 1, 20, 4), 'iron');
const gramophone: Keepsake = (c, x, foot) =>
  c.part(stuff.clay, box(x - 8, foot - 8, 15, 8), { depth: 1 }).part(
    ['wine', 'rose', 'blush'],
    polygon([
      [x - 2, foot - 9],
      [x - 1, foot - 16],
      [x + 3, foot - 27],
      [x + 13, foot - 17],
      [x + 3, foot - 12],
    ]),
    { depth: 2 },
  );
const curtain: Keepsake = (c, x, foot) => {
  c.fill(box(x - 11, foot - 26, 23, 2), 'honey');
  for (const side of [-9, -5, 4, 8])
    c.part(['plum', 'violet', 'orchid'], box(x + side, foot - 24, 4, 22), { depth: 1 });
};
const star: Keepsake = (c, x, foot) =>
  c.part(['violet', 'lilac', 'white'], box(x - 6, foot - 9, 13, 9), { depth: 1 }).part(
    stuff.honey,
    polygon(
      Array.from({ length: 10 }, (_, corner) => {
        // Ten corners, a tenth of a turn apart, alternate between 9 and 4 pixels from the middle,
        // which makes five points. The quarter turn taken off puts corner 0 straight up, at foot -
        // 27.
        const [turn, far] = [(corner * Math.PI) / 5 - Math.PI / 2, corner % 2 ? 4 : 9];
        return [x + Math.cos(turn) * far, foot - 18 + Math.sin(turn) * far];
      }),
    ),
    { depth: 2 },
  );
/**
 * Each pair is how far a frond reaches from the plant's foot. Its middle point is set four pixels
 * higher than its tip, so the frond rises out of the pot and then droops.
 */
const palm: Keepsake = (c, x, foot) =>
  c
    .part(
      ['lilac', 'cream', 'white'],
      polygon([
        [x - 6, foot - 8],
        [x + 6, foot - 8],
        [x + 4, foot],
        [x - 4, foot],
      ]),
      { depth: 1 },
    )
    .fill(
      [
        [-11, -12],
        [-7, -21],
        [1, -25],
        [8, -20],
        [11, -11],
      ].map(([i, j]) =>
        rope([
          [x, foot - 8, 1.3],
          [x + i / 2, foot + j - 1, 1.6],
          [x + i, foot + j + 3, 0.7],
        ]),
      ),
      'jade',
    );
/**
 * The cap is centered on the top of its stem and flattened to 0.7 of its width, so the larger one
 * is 7 by 4.9 in radius.
 */
const mushrooms: Keepsake = (c, x, foot) => {
  for (const [side, high, size] of [
    [-5, 8, 5],
    [4, 14, 7],
  ] as const)
    c.part(['mist', 'bone', 'white'], box(x + side - 1, foot - high, 3, high), { depth: 1 })
      .part(['wine', 'cherry', 'coral'], ellipse(x + side, foot - high, size, size * 0.7), { depth: 1 })
      .fill([box(x + side - 2, foot - high - 2, 2, 1), box(x + side + 2, foot - high, 1, 1)], 'white');
};
const swing: Keepsake = (c, x, foot) =>
  c
    .fill(
      [
        rope([
          [x - 11, foot, 1.2],
          [x - 8, foot - 26, 1.2],
        ]),
        rope([
          [x + 11, foot, 1.2],
          [x + 8, foot - 26, 1.2],
        ]),
        box(x - 9, foot - 27, 18, 2),
      ],
      'clay',
    )
    .fill([box(x - 4, foot - 25, 1, 17), box(x + 4, foot - 25, 1, 17)], 'sand')
    .part(['wine', 'cherry', 'coral'], box(x - 6, foot - 9, 13, 3), { depth: 1 });

/** A jar on a hook, a street lamp, a miner's, a paper moon, a globe with a pennant, and on the ground a lit branch. */
const lamps = {
  // The lamps take no place, because the island is later shifted until LIGHT meets the light in
  // the room. A lamp drawn anywhere else on the canvas would stand beside its own light.
  jar: (c: Canvas) =>
    c
      .fill(
        rope([
          [LIGHT.x + 9, GROUND + 3, 1.4],
          [LIGHT.x + 9, 8, 1.2],
          [LIGHT.x + 2, 5, 1],
          [LIGHT.x, 10, 0.8],
        ]),
        'clay',
      )
      .part(['petrol', 'teal', 'aqua'], [ellipse(LIGHT.x, LIGHT.y + 1, 7, 8), box(LIGHT.x - 4, LIGHT.y - 9, 8, 3)], {
        depth: 1,
      }),
  street: (c: Canvas) =>
    c
      .part(...post(iron))
      .part(iron, [
        polygon([
          [LIGHT.x - 8, LIGHT.y - 7],
          [LIGHT.x, LIGHT.y - 14],
          [LIGHT.x + 8, LIGHT.y - 7],
        ]),
        box(LIGHT.x - 5, LIGHT.y + 6, 11, 2),
      ])
      .fill(box(LIGHT.x - 6, LIGHT.y - 10, 12, 2), 'white')
      .part(stuff.honey, box(LIGHT.x - 4, LIGHT.y - 7, 9, 13), { depth: 1 }),
  miner: (c: Canvas) =>
    c
      .part(...post(stuff.copper))
      .part(stuff.copper, [box(LIGHT.x - 7, LIGHT.y + 5, 15, 4), box(LIGHT.x - 5, LIGHT.y - 10, 11, 4)], { depth: 1 })
      .part(['teal', 'aqua', 'ice'], box(LIGHT.x - 4, LIGHT.y - 6, 9, 11), { depth: 1 })
      .fill([box(LIGHT.x - 6, LIGHT.y - 6, 1, 11), box(LIGHT.x + 6, LIGHT.y - 6, 1, 11)], 'copper'),
  moon: (c: Canvas) =>
    c
      .part(...post(['plum', 'violet', 'orchid']))
      .part(['violet', 'orchid', 'lilac'], ellipse(LIGHT.x, LIGHT.y, 10, 10), { depth: 3 }),
  globe: (c: Canvas) =>
    c
      .part(...post(stuff.honey))
      .fill(
        polygon([
          [LIGHT.x + 2, 30],
          [LIGHT.x + 14, 33],
          [LIGHT.x + 2, 37],
        ]),
        'mint',
      )
      .part(['mist', 'cream', 'white'], ellipse(LIGHT.x, LIGHT.y, 8, 8), { depth: 2 }),
  branch: (c: Canvas) =>
    c
      .fill(
        rope([
          [LIGHT.x - 9, GROUND + 3, 2],
          [LIGHT.x - 8, 34, 1.4],
          [LIGHT.x - 2, 12, 1],
          [LIGHT.x + 10, 8, 0.7],
        ]),
        'bark',
      )
      .part(['pine', 'moss', 'leaf'], [ellipse(LIGHT.x - 9, 13, 8, 6), ellipse(LIGHT.x + 11, 8, 8, 5)], { depth: 2 }),
} satisfies Record<string, Keepsake>;

/** Grass, which nobody who lives among the stars has walked on. */
const grass: Floor = (site, ground) => {
  const { x: left, y: top, width, height } = site.frame;
  for (let y = top; y < top + height; y++)
    for (let x = left; x < left + width; x++) {
      // The frame is a rectangle and the floor need not fill it, so pixels outside the floor are
      // left alone.
      if (!ground.has(x, y)) continue;
      // Dropping the last two bits of y gives four rows the same chance, as for rows 8 to 11,
      // which all become 2. Each draw is therefore an upright blade four pixels high and not a
      // single dot.
      const blade = chanceAt(x, y >> 2, 5);
      site.set(x, y, blade > 0.86 ? 'leaf' : blade > 0.5 ? 'moss' : mix('pine', 'moss', 0.5));
    }
};

/**
 * The floor of one particular foundry room, if that room has its own, and otherwise the foundry's
 * common one. It is read once, when the module loads.
 */
const works = foundry.dressings.f_hub?.style?.floor ?? foundry.style.floor;
/**
 * The keys are the names that hallOf accepts. The entries are checked against Place without losing
 * those names, so a new memory needs only a new entry.
 */
const places = {
  outlands: {
    floor: outlands.style.floor,
    ground: ['bark', 'clay', 'sand'],
    lamp: lamps.jar,
    things: [kettle, chair, arrow, boat],
  },
  brumewick: {
    floor: brumewick.style.floor,
    ground: ['lilac', 'ice', 'white'],
    lamp: lamps.street,
    things: [snowman, hedge, letterBox, sledge],
  },
  foundry: {
    floor: foundry.style.floor,
    ground: ['petrol', 'iron', 'fog'],
    lamp: lamps.miner,
    things: [valve, flowers('aqua', 'white'), wheel, helmet],
  },
  quiet: {
    floor: works,
    ground: ['plum', 'violet', 'orchid'],
    lamp: lamps.moon,
    things: [organ, flowers('lilac', 'white'), gramophone, curtain],
  },
  halcyra: {
    floor: halcyra.style.floor,
    ground: ['orchid', 'lilac', 'cream'],
    lamp: lamps.globe,
    things: [parasol, camera, star, palm],
  },
  surface: {
    floor: grass,
    ground: ['pine', 'moss', 'leaf'],
    lamp: lamps.branch,
    things: [birch, fence, mushrooms, swing],
  },
} as const satisfies Record<string, Place>;

/** A piece of ground with a lamp and something that somebody used to own. */
function piece({ ground, lamp, things }: Place, seed: number): Canvas {
  const c = new Canvas(80, 84);
  const [dark] = ground;
  for (let x = 8; x < 72; x++) {
    // How far the underside hangs down. Four columns share one chance, which gives it a ragged,
    // stepped edge, and the root rounds it: about 9 in the middle, about 2.7 at x = 8 and x = 71.
    // The divisor 33 is larger than the greatest distance, 31.5, so the root stays a real number.
    const drop = 4 + Math.round(chanceAt(x >> 2, seed, 3) * 9 + 9 * Math.sqrt(1 - ((x - 39.5) / 33) ** 2));
    c.fill(box(x, GROUND + 5, 1, drop), mix(dark, 'ink', 0.45));
  }
  // Painted after the underside, whose straight upper edge it covers.
  c.part(ground, ellipse(40, GROUND + 4, 33, 7), { depth: 2 });
  // Odd seeds put the first thing to the left of the lamp and the second to the right, even ones
  // the other way round. Seed 5 puts thing 1 at x = 21 and thing (5 + 1 + 1) % 4 = 3 at x = 60,
  // two pixels further down.
  const way = seed % 2 ? -1 : 1;
  things[seed % 4]?.(c, LIGHT.x + way * 19, GROUND + 4);
  // Not everybody had two.
  if (seed % 3) things[(seed + 1 + (seed >> 2)) % 4]?.(c, LIGHT.x - way * 20, GROUND + 6);
  // Last, so that the lamp stands in front of the things wherever they overlap.
  lamp(c, 0, 0);
  return c;
}

/** How far from its ring a hall remembers anything, and how near everything has its color. */
const reach = { any: 190, color: 100 };
/**
 * Cells are counted from 0, 0 and not from the corner of the frame, so the pattern stays where it
 * is if the frame changes.
 */
const CELL = 20;

const remembering =
  (floor: Floor, [x, y]: readonly [number, number]) =>
  (room: Room): void => {
    const { frame, site } = room;
    // The remembered floor is painted in full on a site of its own, with a pool of light around
    // the ring. Painting straight into the room would cover the hall's floor everywhere, and not
    // just in the chosen cells.
    const whole = new Site(frame);
    floor(whole, room.floor, new Light([{ x, y, rx: 150, ry: 110, strength: 0.45 }], room.floor, 0.5));
    // Has to follow the painting above, as it is made from that finished canvas.
    const faint = new Site(frame, recalledGround(whole.canvas));
    // Rounded down to a whole cell, so a frame that begins at 37 starts with the cell at 20. Such
    // cells may stick out of the frame, which is why each pixel is checked against the floor
    // before it is copied.
    for (let top = Math.floor(frame.y / CELL) * CELL; top < frame.y + frame.height; top += CELL)
      for (let left = Math.floor(frame.x / CELL) * CELL; left < frame.x + frame.width; left += CELL) {
        const away = Math.hypot(left + CELL / 2 - x, top + CELL / 2 - y);
        const chance = chanceAt(left / CELL, top / CELL, 17);
        // Cells thin out with the square of the distance. Halfway, at 95, the limit is 0.25: a
        // cell with chance 0.3 stays and one with 0.2 is left out. Beyond 190 none is kept.
        if (away > reach.any || chance < (away / reach.any) ** 2) continue;
        // The same chance moves the border of the colored part between 60 and 110, so it frays and
        // forms no clean circle. At distance 95 a cell needs a chance above 0.7 to be in color.
        const from = away < reach.color * (0.6 + chance * 0.5) ? whole : faint;
        // The lines of the halls stay.
        for (let j = top + 1; j < top + CELL; j++)
          for (let i = left + 1; i < left + CELL; i++) if (room.floor.has(i, j)) site.set(i, j, from.get(i, j));
      }
  };

/** What a hall remembers, if its ring is there, and its sleeper lies there. */
export const hallOf = (
  name: keyof typeof places,
  ring: readonly [x: number, y: number],
  bed: readonly [x: number, y: number],
) => {
  const place: Place = places[name];
  return {
    behind({ floor, shown, site }: Room) {
      // The index is the seed of the island and also counts the lights skipped below. Skipping one
      // therefore leaves the others as they are, but a light inserted into the list changes the
      // islands after it.
      for (const [index, [x, y]] of shown('iooCArchiveLight').entries()) {
        // Leaves the surroundings of the bed free of islands.
        if (Math.hypot(x - bed[0], y - bed[1]) < 60) continue;
        // Whoever walks right before such a piece would seem to stand on it.
        const isClose = [-30, 0, 30].some(aside => [40, 54, 68].some(down => floor.has(x + aside, y + down)));
        // Nine points are probed where the island's ground and underside would be. For a light at
        // 200, 100 these are x 170, 200 and 230 at y 140, 154 and 168, and a single one on the
        // floor is enough to give the island up.
        if (isClose) continue;
        const whole = piece(place, index);
        const memory = recalled(whole);
        // Needs both pictures, the remembered one and the one in full color, and a spot in the
        // canvas's own coordinates: 40, 34, a little below the light.
        cherish(memory, whole, [[LIGHT.x, LIGHT.y + 14, 40]]);
        // Shifts the canvas so that its pixel 40, 20 falls on the light: for one at 200, 100 the
        // corner goes to 160, 80.
        site.put(memory, x - LIGHT.x, y - LIGHT.y);
      }
    },
    ground: remembering(place.floor, ring),
  } satisfies Pick<Dressing, 'ground'> & { behind: (room: Room) => void };
};
