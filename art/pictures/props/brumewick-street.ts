/*
 * Paints what stands and hangs outdoors: fog, a dome, lamps, guard posts, laser barriers, traps,
 * shop and house fronts, and smaller things along the way. Small objects are painted in prop or
 * moving callbacks, while scenes and houses make a Canvas and pass it to still. A house starts
 * from drawHouse, often through front with its shared measures, then gets its window, board and
 * lamps on top. Shared pieces such as rimed, gatepost and bars paint on the canvas they are given,
 * so the order of the calls decides what covers what. The groups are gathered into one table at
 * the end, next to the single pictures.
 */
import { box, Canvas, type Color, ellipse, mix, polygon, rope, still, toneOf, where } from '#art/kit';
import type { Variant } from '#art/types';
import { pictureWords } from '#assets/catalog';
import { moving, type Pictures, post, prop, solid } from '../forms';
import { stuff } from '../materials';
import { chanceAt, clouds, halo } from '../sky';
import { wordOn } from '../ui/lettering';
import { bracketLamp, drawHouse, type House, paintDoor } from './houses';
import { nameboard } from './signs';

/**
 * These are the materials that part, post and solid shade with. A plain list of colors can take a
 * material's place in part, as in the dome of the small tower.
 */
const { cherry, clay, cobalt, copper, ice, iron, slate, steel, white } = stuff;
const frost = mix('mist', 'lilac', 0.35);

/** Rime that lies on an edge. */
const rimed = (c: Canvas, x: number, y: number, width: number): Canvas =>
  c.fill(box(x, y - 1, width, 2), 'white').fill(box(x + 1, y + 1, width - 2, 1), 'ice');

/** A bank of fog, in flat layers that fray at the rim. */
const fog = (): Canvas => {
  const haze = mix('mist', 'lilac', 0.35);
  const [width, height] = [300, 56];
  const c = new Canvas(width, height);
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) {
      // Both coordinates run from -1 at the left or top to almost 1 at the other side, with 0 in
      // the middle, so the fading below doesn't depend on the size of the canvas.
      const [u, v] = [(2 * x) / width - 1, (2 * y) / height - 1];
      // It rises and sinks on its way, or its rims would be as straight as a pane of glass.
      const [rise, high] = [clouds(x / 31, 3, 5) - 0.5, 0.3 + clouds(x / 19, 8, 9) * 0.6];
      // A hump that is 1 at the height rise and falls to 0 at a distance of high. The second
      // factor goes to 0 at the top and bottom of the canvas, so a bank that has drifted there
      // fades out instead of being cut off.
      const bank = Math.max(0, 1 - ((v - rise) / high) ** 2) * (1 - v ** 4);
      // The first factor thins the fog towards the left and right ends. The wide, low clouds then
      // tear it into streaks, as they change much faster down than across.
      const thick = (1 - u * u) * bank * (0.55 + 0.95 * clouds(x / 54, y / 9, 17));
      // Rounding down makes the flat steps: a thickness of 0.6 gives 2 layers and a blend of 0.4.
      // Below 0.25 nothing is painted, and 3 layers, or 0.6, is the densest it gets.
      const layers = Math.min(3, Math.floor(thick * 4));
      if (layers > 0) c.blend(x, y, haze, 0.2 * layers);
    }
  return c;
};

/** How far down the horizon is, with all the light of the sky on it. */
const HORIZON = 176;

/** Firs on the far side, from the horizon on down: the nearer, the darker, until there is nothing but the deep. */
const woods: readonly (readonly [foot: number, high: number, every: number, color: Color])[] = [
  [HORIZON - 4, 15, 9, mix('iron', 'fog', 0.42)],
  [HORIZON + 10, 24, 14, mix('iron', 'fog', 0.12)],
  [HORIZON + 28, 34, 21, mix('slate', 'iron', 0.62)],
];

/** Where a row of firs begins: each has three tiers, and now and then there is none. */
function treetop(x: number, row: number): number {
  // The row must be a place in woods. The result is a y on the canvas, so a smaller number means a
  // higher treetop.
  const [foot, high, every] = woods[row];
  // Every stretch of pixels belongs to one fir, and the row's shift of 5 keeps the firs of
  // different rows from lining up.
  const place = Math.floor((x + row * 5) / every);
  // How far the pixel is from the trunk: 0 in the middle, close to 1 at the tips. In the far row,
  // 9 pixels to a fir, x 4 gives 0 and x 0 gives about 0.89.
  const aside = Math.abs(((x + row * 5) % every) + 0.5 - every / 2) / (every / 2);
  // Chance is asked by fir, not by pixel, so a whole tree keeps one height between half and full.
  // With a height of 0 the ground still remains, as the hill is taken off separately.
  const tall = chanceAt(place, row, 2) < 0.14 ? 0 : high * (0.5 + 0.5 * chanceAt(place, row, 4));
  const hill = 9 * clouds(x / 70, row * 7, 9);
  // Branches stand out further at the foot of each tier.
  const tier = Math.floor((1 - aside) * 3) / 3;
  // Part of the height is a straight slope and part climbs in thirds. Half way out, at 0.5, the
  // tier is 0.33 and the outline about 0.45; on reaching the next tier it jumps by about 0.1,
  // which draws the step between branches. At the trunk it comes to exactly 1.
  const outline = Math.max(0, 0.55 * (1 - aside) + 0.45 * (tier + (1 - aside - tier) * 0.3));
  return foot - hill - tall * outline;
}

/** The dome from inside: a lattice of ribs, fog in flat bands, far woods. It is tinted, so all of it is light. */
const biodome = (): Canvas => {
  const c = new Canvas(400, 240);
  const tones: readonly Color[] = ['slate', mix('slate', 'iron', 0.5), 'iron', mix('iron', 'fog', 0.5)];
  for (let y = 0; y < 240; y++)
    for (let x = 0; x < 400; x++) {
      // The tone rises with y, so the air grows paler towards the horizon, and clouds push the
      // limits of the bands up and down. At y 88 with clouds of 0.5 it is 1.5 + 0.85 - 0.75 = 1.6,
      // the second tone. Inside this function the name hides the fog drawing above.
      const fog = (y / HORIZON) * 3 + clouds(x / 90, y / 22, 5) * 1.7 - 0.75;
      // The clamp is needed at both ends: clouds can pull the value below 0 near the top, and
      // below the horizon it passes the last tone.
      c.set(x, y, tones[Math.max(0, Math.min(3, Math.floor(fog)))]);
    }
  const rib = mix('fog', 'mist', 0.3);
  for (let x = 0; x < 400; x++)
    for (const bend of [70, 140, 215]) {
      // Each rib is a parabola, highest in the middle. For a bend of 70 it starts at y 41 on the
      // left edge and rises to about 17 at x 200; a larger bend lies lower and curves more.
      const y = Math.round(bend * 0.55 + ((x - 200) / 200) ** 2 * bend * 0.35 - 22);
      c.set(x, y, rib).set(x, y + 1, 'iron');
    }
  // The upright ribs draw together towards the top, where their distance from the middle is 0.32
  // of that at the foot. The one with its foot at 20 begins near x 142, and the one at 200 stays
  // straight. Feet outside the canvas give the ribs that leave it at the sides.
  for (const foot of [-60, 20, 90, 150, 200, 250, 310, 380, 460])
    for (let y = 0; y < 150; y++)
      c.set(Math.round(200 + (foot - 200) * (0.32 + 0.68 * Math.sin((y / 150) * 1.57))), y, rib);
  const deep: readonly Color[] = [mix('slate', 'iron', 0.36), 'slate', mix('pitch', 'slate', 0.6)];
  // Rows go from far to near, and each is filled down to the bottom edge, so the next one covers
  // its lower part. This also hides the lower ends of the ribs, so the woods have to come after
  // the lattice.
  for (const [row, [, , , color]] of woods.entries())
    for (let x = 0; x < 400; x++)
      for (let y = Math.round(treetop(x, row)); y < 240; y++) {
        // Only the nearest row sinks into darker bands, about 15 pixels each, with clouds to make
        // their limits uneven. At y 228 with clouds of 0.5 the value is 2.05, which picks the
        // second deep color. Values below 1 keep the color of the row itself.
        const down = row < woods.length - 1 ? 0 : (y - HORIZON - 22) / 15 + clouds(x / 80, y / 8, 3) * 0.9 - 0.4;
        c.set(x, y, down < 1 ? color : deep[Math.min(2, Math.floor(down) - 1)]);
      }
  return c;
};

/** A tree of light: only its rim and a few rows of it are there. It begins so far down that none stands on the road. */
function holotree(width: number, height: number): Canvas {
  const c = new Canvas(width, height);
  const middle = width / 2;
  // For a height of 92 the tip is at y 24; everything above stays empty. The width should be even,
  // so that the middle falls on a whole pixel.
  const top = Math.round(height * 0.3) - 4;
  for (let y = top; y < height - 4; y++) {
    const down = (y - top) / (height - 4 - top);
    // The remainder of down * 4 starts again four times, which makes four tiers. With a width of
    // 40, the half is 12 just before the middle of the tree and drops to 5 at it. At the tip it is
    // 0, which leaves a single white pixel.
    const half = Math.floor(Math.max(0.5, (middle - 1) * (down * 0.62 + 0.38 * ((down * 4) % 1))));
    for (let i = -half; i <= half; i++) {
      // The rim is solid, every third row inside is bright, and the rest barely tints what lies
      // behind, so the street shows through the tree.
      if (Math.abs(i) >= half) c.set(middle + i, y, 'white');
      else if (y % 3 === 0) c.blend(middle + i, y, 'mist', 0.62);
      else c.blend(middle + i, y, 'mist', 0.16);
    }
  }
  return c.fill(box(middle - 1, height - 5, 3, 5), 'mist');
}

/**
 * The glow rises and falls within the six frames and is 0 at both ends, so the loop has no jump.
 * Its list needs as many entries as moving has frames.
 */
const lamp = moving([14, 62], 6, 8, (c, frame) => {
  const glow = [0, 1, 2, 2, 1, 0][frame];
  post(c, 5, 16, 4, 44, iron);
  c.fill(box(2, 57, 10, 4), 'iron')
    .fill(box(2, 57, 10, 1), 'fog')
    .fill(box(3, 1, 8, 3), 'iron')
    .fill(box(4, 0, 6, 1), 'white');
  // At glow 1 only the glass changes, from amber to honey. At 2 the light inside turns white as
  // well and grows one pixel wider. The bar in the middle is painted last, so it stays dark
  // against any of them.
  c.fill(box(2, 4, 10, 12), 'slate')
    .fill(box(3, 5, 8, 10), glow ? 'honey' : 'amber')
    .fill(box(4, 6, 5 + (glow > 1 ? 1 : 0), 8), glow > 1 ? 'white' : 'cream')
    .fill(box(7, 5, 1, 10), 'amber');
  // Somebody has tied a scarf round it.
  c.fill(box(4, 30, 6, 4), 'cherry')
    .fill(box(4, 30, 6, 1), 'coral')
    .fill(box(9, 33, 3, 8), 'cherry')
    .fill(box(9, 38, 3, 1), 'cream');
});

/**
 * The board is painted after the post and covers its upper end. The two dark strokes stand for
 * writing, so this sign needs no word and no variant.
 */
const sign = (c: Canvas) => {
  post(c, 7, 13, 4, 16, clay);
  solid(c, { x: 1, y: 3, width: 16, height: 11, top: 0 }, clay);
  rimed(c, 1, 2, 16).fill([box(4, 7, 9, 1), box(4, 10, 6, 1)], 'bark');
};

/** A booth with a counter: open above, so that whoever stands behind shows. */
const booth = (c: Canvas, width: number, cloth: readonly [Color, Color]) => {
  // The second post is placed from the right edge, so that both keep a pixel of distance at any
  // width. They go first, because the awning and the counter cover their ends.
  for (const x of [1, width - 5]) post(c, x, 10, 4, 44, clay);
  c.fill(
    polygon([
      [0, 12],
      [6, 3],
      [width - 6, 3],
      [width, 12],
    ]),
    cloth[0],
  );
  for (let x = 0; x < width; x += 12)
    c.fill(
      polygon([
        [x + 6, 4],
        [x + 12, 4],
        [x + 12, 12],
        [x + 6, 12],
      ]),
      cloth[1],
    );
  // The scallops are 6 wide, half a stripe's pitch, and change color in step with the stripes
  // above: the one at x 6 is the second color, just as the stripe from 6 to 12.
  for (let x = 0; x < width - 3; x += 6) c.fill(ellipse(x + 3, 12.5, 3, 2.4), (x / 6) % 2 ? cloth[1] : cloth[0]);
  rimed(c, 6, 2, width - 12);
  // The counter comes after the posts and awning, as it stands nearest. What lies on it must be
  // painted by the caller afterwards.
  solid(c, { x: 1, y: 36, width: width - 2, height: 19, top: 5 }, clay);
  for (let x = 8; x < width - 4; x += 9) c.fill(box(x, 43, 1, 11), 'bark');
};

const sentries: Pictures = {
  iooSSentry: prop([52, 56], c => {
    booth(c, 52, ['cobalt', 'cream']);
    c.fill(ellipse(12, 35, 4, 2), 'white')
      .fill(box(34, 30, 6, 6), 'coral')
      .fill(box(40, 32, 2, 2), 'coral')
      .fill(rope('36,28,.5 37,25,.5'), 'mist');
  }),
  iooSSentry2: prop([54, 52], c => {
    // Built of what lay about: a bath tub, a door, a broom.
    c.part(white, polygon('1,32 53,32 48,50 6,50'), { depth: 4 })
      .fill(box(0, 30, 54, 3), 'mist')
      .fill(box(0, 30, 54, 1), 'white');
    // The posts begin at different heights to follow the slanting roof, but both end at 31, on the
    // rim of the tub: 4 + 27 and 8 + 23.
    post(c, 4, 4, 4, 27, clay);
    post(c, 46, 8, 3, 23, clay);
    c.fill(polygon('1,4 30,0 52,7 52,11 28,5 1,9'), 'cherry').fill(polygon('1,4 30,0 52,7 52,8 30,2 1,6'), 'coral');
    rimed(c, 8, 2, 24)
      .fill(box(22, 36, 10, 8), 'cobalt')
      .fill(box(25, 38, 4, 4), 'honey');
  }),
  iooSSentry3: prop([58, 50], c => {
    solid(c, { x: 1, y: 30, width: 56, height: 19, top: 5 }, clay);
    c.fill(box(4, 6, 37, 23), 'bark')
      .fill(box(5, 7, 35, 21), 'clay')
      .fill(box(5, 7, 35, 1), 'sand');
    // Position, size and color of each slip of paper. The stroke of writing is 3 shorter than the
    // paper, and the pin sits at half its width: a slip at x 8, 9 wide, has it at 12.
    for (const [x, y, w, h, color] of [
      [8, 10, 9, 8, 'white'],
      [20, 12, 8, 10, 'cream'],
      [31, 9, 7, 7, 'honey'],
      [9, 20, 8, 6, 'salmon'],
      [31, 19, 7, 7, 'white'],
    ] as const)
      c.fill(box(x, y, w, h), color)
        .fill(box(x + 1, y + 2, w - 3, 1), 'fog')
        .set(x + (w >> 1), y, 'coral');
    rimed(c, 4, 5, 37);
    post(c, 53, 8, 3, 23, clay);
    c.fill(box(45, 8, 10, 2), 'clay')
      .part(
        copper,
        polygon([
          [46, 20],
          [47, 13],
          [51, 13],
          [52, 20],
        ]),
        { depth: 1 },
      )
      .fill(box(48, 20, 2, 2), 'honey');
  }),
  iooSSentry4: prop([32, 34], c => {
    c.part(clay, polygon('3,14 29,14 29,33 3,33'), { depth: 3 }).part(cherry, polygon('0,16 16,1 32,16 32,18 0,18'), {
      depth: 2,
    });
    // A doorway with a round top: above y 25 both directions count, below it the height drops out
    // and only a distance of less than 7 from the middle matters. So x 20 is outside at y 20 but
    // inside at y 30.
    c.fill(
      where((x, y) => Math.hypot((x - 16) / 7, Math.min(0, y - 25) / 6) < 1 && y > 18 && y < 33),
      'ink',
    ).fill(polygon('6,10 16,1 26,10 16,4'), 'white');
    c.fill(box(12, 13, 8, 3), 'cream').fill(box(13, 14, 6, 1), 'bark');
  }),
};

type Facing = 'front' | 'back' | 'left';

/** A knee-high tower with a switch. */
const tower = (facing: Facing) =>
  prop([17, 36], c => {
    c.part(
      steel,
      polygon([
        [3, 10],
        [14, 10],
        [16, 35],
        [1, 35],
      ]),
      { depth: 3 },
    );
    c.part(['ink', 'petrol', 'teal'], ellipse(8.5, 8, 6.5, 5.5), { depth: 1 });
    rimed(c, 4, 2, 9);
    // The back has slots and a cable where the other sides have an eye band and the switch; body,
    // dome and rime are shared by all three.
    if (facing === 'back')
      c.fill([box(5, 16, 7, 1), box(5, 19, 7, 1), box(5, 22, 7, 1)], 'iron').fill(
        rope('8,35,.7 12,28,.7 9,24,.7'),
        'copper',
      );
    else {
      // Turning left moves the band and the switch 3 pixels towards that side. The band also gets
      // narrower, 5 instead of 7, as if seen round the curve.
      const x = facing === 'left' ? 2 : 5;
      c.fill(box(x, 7, facing === 'left' ? 5 : 7, 3), 'aqua').fill(box(x + 1, 7, 2, 1), 'white');
      c.fill(box(x + 1, 15, 6, 10), 'slate')
        .fill(box(x + 2, 16, 4, 4), 'coral')
        .fill(box(x + 2, 16, 4, 1), 'salmon')
        .fill(box(x + 2, 22, 4, 1), 'fog');
    }
  });

/**
 * The cap reaches about 4 pixels above y, so y needs that much room. The canvas comes back as the
 * result, which lets one call be put inside another for a pair of posts.
 */
const gatepost = (c: Canvas, x: number, y: number, height: number) => {
  post(c, x, y, 8, height, steel);
  // The dark inset is measured from the height: it starts 5 below the top and ends 5 above the
  // foot. At a height of 43 it is 29 long.
  c.fill(box(x - 1, y + height - 4, 10, 4), 'iron')
    .fill(box(x + 2, y + 5, 4, height - 14), 'slate')
    .fill(box(x + 3, y + 6, 2, 3), 'signalRed');
  c.fill(ellipse(x + 4, y - 1, 5, 3), 'copper').fill(box(x + 1, y - 3, 5, 1), 'amber');
  return c;
};

/** Bars of light; the thin core flickers from frame to frame. */
const bars = (
  c: Canvas,
  frame: number,
  { from, to, first, last, every }: { from: number; to: number; first: number; last: number; every: number },
) => {
  // The last row counts if a step lands on it: from 14 to 40 by 6 there are bars at 14, 20, 26, 32
  // and 38.
  for (let y = first; y <= last; y += every)
    for (let x = from; x < to; x++) {
      // The light flickers in pieces 4 pixels long, about a fifth of them dim. The frame moves the
      // seed by 7, and since 7, 14 and 21 are no multiples of the pitch of 6, no bar takes over a
      // pattern that another has shown.
      const core = chanceAt(x >> 2, y + frame * 7, 3) < 0.8;
      c.blend(x, y - 1, 'signalRed', 0.4)
        .blend(x, y + 1, 'signalRed', 0.4)
        .set(x, y, core ? 'blush' : 'signalRed');
    }
};

/**
 * Posts and beams are separate pictures. Seen from the front they share the size of 60 by 50, so
 * the beams fit when laid at the same place: the left post ends at 10 and the right one begins at
 * 50, just as the bars do. Move a post and the bars must move too.
 */
const checkpoint: Pictures = {
  iooSLasercheckpointOpen: prop([60, 50], c => gatepost(gatepost(c, 2, 6, 43), 50, 6, 43)),
  iooSLasercheckpoint: moving(
    [60, 50],
    4,
    2,
    (c, frame) => bars(c, frame, { from: 10, to: 50, first: 14, last: 40, every: 6 }),
    false,
  ),
  // From the side the near post stands before the walker and the far one behind, at the very edge of the road.
  iooSLasercheckpointOpenSide: prop([20, 50], c => gatepost(c, 10, 12, 37)),
  iooSLasercheckpointOpenSide2: prop([20, 107], c => gatepost(c, 10, 12, 37)),
  iooSLasercheckpointSide: moving(
    [20, 58],
    4,
    2,
    (c, frame) => {
      // They go from the far post's foot to the near one's back, which hides where they end.
      for (const x of [12, 14, 16])
        for (let y = 0; y < 21; y++) {
          // The same flicker as in bars, turned upright: here the pieces run along y, and the
          // column takes part in the seed.
          const core = chanceAt(y >> 2, x + frame * 7, 4) < 0.8;
          c.blend(x - 1, y, 'signalRed', 0.35).set(x, y, core ? 'blush' : 'signalRed');
        }
    },
    false,
  ),
};

/** What the brothers have hung over the bridge. */
const gauntlet: Pictures = {
  iooSGauntletBlaster: prop([34, 40], c => {
    // Painted from back to front: the hanger, the knob at the rear, the barrel, its copper bands,
    // and last the ring of the muzzle, which closes off the front end.
    c.fill(box(16, 0, 2, 14), 'iron')
      .part(iron, ellipse(31, 21, 2.4, 2.4), { depth: 1 })
      .part(iron, polygon('28,15 30,18 30,24 28,27 8,29 8,13'), { depth: 4 })
      .part(copper, [box(14, 13, 3, 16), box(24, 14, 3, 14)], { depth: 1 })
      .part(iron, ellipse(6, 21, 4.6, 10), { depth: 1 });
    // Its muzzle, with a ball in it.
    c.fill(ellipse(5, 21, 3, 7.6), 'ink')
      .fill(ellipse(5.6, 22, 2, 4), 'slate')
      .set(5, 20, 'fog');
  }),
  iooSGauntletCollarsword: prop([26, 62], c => {
    // The collar is an ellipse seen at a slant. After dividing by its radii, pixels between 0.62
    // and 1.02 belong to the band, so it looks thicker at the sides than in front and behind.
    c.fill(box(12, 0, 2, 10), 'iron')
      .part(
        cherry,
        where((x, y) => Math.abs(Math.hypot((x - 13) / 10, (y - 15) / 5.4) - 0.82) < 0.2),
        { depth: 1 },
      )
      .fill(ellipse(13, 20, 2.4), 'honey');
    c.part(copper, box(6, 25, 14, 3), { depth: 1 })
      .part(clay, box(11, 20, 4, 6), { depth: 1 })
      .part(steel, polygon('9,28 17,28 17,54 13,61 9,54'), { depth: 2 })
      .fill(box(12, 29, 1, 26), 'white');
  }),
  iooSGauntletTesla: prop([26, 54], c => {
    c.fill(box(12, 0, 2, 8), 'iron').part(iron, polygon('8,8 18,8 17,34 9,34'), { depth: 2 });
    // Six windings from y 11 to 31, each two rows high with the upper one lighter, which makes
    // them look round.
    for (let y = 11; y < 33; y += 4) c.fill(box(8, y, 10, 2), 'copper').fill(box(8, y, 10, 1), 'amber');
    c.part(steel, ellipse(13, 40, 9, 6), { depth: 3 })
      .fill(rope('8,46,.6 11,49,.6 9,51,.6 12,53,.5'), 'signalCyan')
      .fill(rope('17,46,.6 15,49,.6 18,52,.5'), 'signalCyan');
  }),
  iooSGauntletFire: moving(
    [20, 14],
    5,
    3,
    (c, frame) => {
      c.fill(box(2, 12, 16, 2), 'iron');
      // Even at its lowest it can be seen.
      const high = 4 + frame * 1.8;
      // Each flame has its place and its share of the height. In the last frame the full height is
      // 11.2, so the middle tip is at 0.8, just inside the canvas, while the left one stops near
      // 4.2.
      for (const [x, size] of [
        [5, 0.7],
        [10, 1],
        [15, 0.72],
      ] as const) {
        c.fill(
          rope([
            [x, 11, 1 + size * 1.6],
            [x + (frame % 2 ? 1 : -1), 12 - high * size, 0.4],
          ]),
          'signalOrange',
        );
        // The yellow core goes over the orange and reaches 0.55 of its height. It stays upright
        // while the outer tip leans left and right by turns.
        c.fill(
          rope([
            [x, 11, 0.6 + size],
            [x, 12 - high * size * 0.55, 0.3],
          ]),
          'signalYellow',
        );
      }
    },
    false,
  ),
  /** A large, patient dog that has agreed to hang there. */
  iooSGauntletDog: moving([76, 115], 2, 12, (c, frame) => {
    c.fill([box(20, 0, 2, 34), box(54, 0, 2, 34)], 'clay').part(cherry, box(14, 30, 48, 7), {
      depth: 1,
    });
    // The body is painted over the sling, so the belt shows only where it sticks out beside the
    // back.
    c.part(white, [ellipse(38, 46, 30, 20)], { depth: 6 });
    // The legs keep their upper ends and swing their lower ends by one pixel to either side, so
    // they seem to dangle from the body.
    for (const x of [18, 30, 47, 59])
      c.part(
        white,
        rope([
          [x, 58, 5],
          [x + (frame ? 1 : -1), 72, 4.4],
        ]),
        { depth: 2 },
      );
    // In the second frame the head sinks by one pixel. Ears, eyes, nose and tongue all add the
    // same frame to their y; a part without it would slide about on the face.
    c.part(white, ellipse(38, 80 + frame, 16, 14), { depth: 4 });
    c.part(
      ['fog', 'mist', 'white'],
      [
        rope([
          [25, 74 + frame, 4],
          [20, 84 + frame, 4.4],
        ]),
        rope([
          [51, 74 + frame, 4],
          [56, 84 + frame, 4.4],
        ]),
      ],
      { depth: 1 },
    );
    c.fill([box(31, 78 + frame, 3, 4), box(42, 78 + frame, 3, 4)], 'ink')
      .fill(ellipse(38, 86 + frame, 3, 2), 'ink')
      .fill(
        rope([
          [38, 89 + frame, 3],
          [38, 106 + frame, 3.6],
        ]),
        'rose',
      )
      .fill(box(37, 92 + frame, 1, 14), 'magenta');
  }),
};

// The town. All fronts are as wide as a street needs them, each with its door in the middle.

type Front = Omit<House, 'size' | 'wall' | 'roof' | 'ridge'> & Partial<House>;
/**
 * The entry is spread last, so a house can replace the shared measures, as the ones with their own
 * roof and ridge do. A key that is given as undefined would replace them too.
 */
const front = (house: Front): Canvas => drawHouse({ size: [140, 120], wall: 48, roof: 46, ridge: 44, ...house });
/**
 * The two windows lie on either side of a door at 70, so this pair belongs to fronts of the shared
 * width of 140.
 */
const paned = (curtain?: Color) => [
  { x: 27, curtain },
  { x: 95, curtain },
];

/** The front of a shop: below the board a wide window with goods in it. */
function shopWindow(c: Canvas, x: number, width: number, goods: readonly Color[]): void {
  // Measured from the bottom of the canvas, so the window keeps its height above the street: y is
  // 96 in a house of 128 and 88 in one of 120.
  const y = c.height - 32;
  c.fill(box(x - 2, y - 2, width + 4, 22), 'ink')
    .fill(box(x - 1, y - 1, width + 2, 20), 'clay')
    .fill(box(x, y, width, 18), 'honey')
    .fill(box(x, y, width, 5), 'amber');
  // Goods are 5 wide at a pitch of 8, and one is left out if it would come too near the frame. A
  // width of 42 holds five, and with four colors the fifth takes the first again. The list must
  // not be empty, or there is no color to pick.
  for (let item = 0; item * 8 + 6 < width; item++) {
    // Between 5 and 10 high, so the goods stay below the amber strip at the top of the window. The
    // width serves as part of the seed, which gives windows of different widths different shelves.
    const high = 5 + Math.floor(chanceAt(item, width, 3) * 6);
    c.fill(box(x + 2 + item * 8, y + 18 - high, 5, high), goods[item % goods.length]).fill(
      box(x + 2 + item * 8, y + 18 - high, 5, 1),
      'white',
    );
  }
  c.fill(box(x + (width >> 1), y, 1, 18), 'bark').fill(box(x - 3, y + 19, width + 6, 2), 'white');
}

/** Boards before an upper door, on two posts. The rail is a picture of its own, for people stand behind it. */
function balcony(c: Canvas, x: number, y: number): Canvas {
  // The posts reach 78 below y, so the caller picks y to set them on the ground: with 104 they end
  // at 182, the bottom of that picture.
  const width = 70;
  for (const at of [x + 3, x + width - 7])
    c.fill(box(at, y + 30, 5, 48), 'ink')
      .fill(box(at + 1, y + 30, 3, 47), 'clay')
      .fill(box(at + 1, y + 30, 1, 47), 'sand');
  c.fill(box(x, y - 1, width, 34), 'ink').fill(box(x + 1, y, width - 2, 27), 'clay');
  // Five boards of 6 rows, light at the top and dark at the bottom. The dark row of the last one
  // falls at y + 29, in the front edge, so that edge has to be painted afterwards.
  for (let row = 0; row < 27; row += 6)
    c.fill(box(x + 1, y + row, width - 2, 1), 'sand').fill(box(x + 1, y + row + 5, width - 2, 1), 'bark');
  return c.fill(box(x + 1, y + 28, width - 2, 4), 'bark').fill(box(x + 1, y + 28, width - 2, 1), 'white');
}

/**
 * Entries with a nameboard take the variant, which picks the wording; the others draw the same
 * picture for all.
 */
const town: Pictures = {
  iooSTownInnshop: (variant: Variant) => {
    // Two houses that share a wall: one sells, the other puts to bed.
    const c = new Canvas(220, 128);
    // The first house is 124 wide and the second starts at 116, so they overlap by 8 and the later
    // one covers the seam. 116 + 104 gives the full 220.
    c.put(
      drawHouse({
        size: [124, 128],
        wall: 48,
        roof: 52,
        ridge: 40,
        panes: [
          { x: 24, curtain: 'coral' },
          { x: 82, curtain: 'coral' },
        ],
        portholes: [[62, 56, 7]],
        door: { x: 62, color: 'cherry' },
        chimney: 86,
      }),
      0,
      0,
    );
    // The shop has a canvas of its own, so its places count from its own left edge: the porthole
    // at 52 appears at 168 in the picture, right above the center of the second nameboard.
    const shop = drawHouse({
      size: [104, 128],
      wall: 46,
      roof: 40,
      ridge: 12,
      shape: 'dome',
      door: { x: 26, color: 'jade' },
      portholes: [[52, 60, 6]],
    });
    shopWindow(shop, 46, 42, ['coral', 'aqua', 'honey', 'mint']);
    c.put(shop, 116, 0);
    nameboard(c, [62, 78], wordOn(pictureWords.iooSTownInnshop, 0), variant, { rime: true });
    nameboard(c, [168, 80], wordOn(pictureWords.iooSTownInnshop, 1), variant, { rime: true });
    return still(c);
  },
  iooSTownMoopshop: variant => {
    // The door is moved left to 40 to make room for the shop window, whose frame runs from 64 to
    // 120.
    const c = front({
      shape: 'dome',
      tiles: ['ink', 'plum', mix('plum', 'violet', 0.6), 'violet', 'orchid', 'lilac'],
      door: { x: 40, color: 'violet' },
      portholes: [
        [46, 52, 6],
        [94, 52, 6],
      ],
    });
    shopWindow(c, 66, 52, ['lilac', 'white', 'orchid', 'rose']);
    nameboard(c, [70, 70], pictureWords.iooSTownMoopshop, variant, { letters: 'lilac', rime: true });
    return still(c);
  },
  iooSTownTorvashs: variant => {
    const c = front({
      boards: ['ink', 'bark', mix('bark', 'clay', 0.5), 'clay', 'sand', 'cream'],
      panes: paned('honey'),
      door: { x: 70, color: 'bark' },
      chimney: 104,
    });
    nameboard(c, [70, 70], pictureWords.iooSTownTorvashs, variant, { letters: 'signalOrange', rime: true });
    bracketLamp(c, 52, 92);
    bracketLamp(c, 84, 92);
    // A mug over the door, so that nobody needs to read.
    c.fill(box(60, 52, 14, 14), 'ink')
      .fill(box(61, 55, 12, 10), 'honey')
      .fill(box(61, 53, 12, 3), 'white')
      .fill([box(74, 56, 4, 1), box(77, 57, 1, 5), box(74, 62, 4, 1)], 'mist');
    return still(c);
  },
  iooSTownTomery: variant => {
    const c = front({
      shape: 'dome',
      roof: 50,
      ridge: 16,
      panes: paned('jade'),
      door: { x: 70, color: 'moss' },
      portholes: [
        [50, 54, 6],
        [90, 54, 6],
      ],
    });
    nameboard(c, [70, 72], pictureWords.iooSTownTomery, variant, { rime: true });
    return still(c);
  },
  /** So low that a helmet shows above it when somebody is behind the house. */
  iooSTownPolice: variant => {
    const c = front({
      boards: ['ink', 'abyss', 'navy', mix('navy', 'cobalt', 0.5), 'cobalt', 'sky'],
      panes: paned(),
      door: { x: 70, color: 'cobalt' },
      ridge: 108,
      roof: 14,
    });
    nameboard(c, [70, 70], pictureWords.iooSTownPolice, variant, {
      letters: 'ice',
      wood: ['cobalt', 'navy', 'ink'],
      rime: true,
    });
    c.fill(box(102, 48, 12, 8), 'ink')
      .fill(box(103, 49, 10, 7), 'signalBlue')
      .fill(box(104, 50, 3, 3), 'white');
    // The halo is centered on the blue lamp, whose box starts at 102, 48 and measures 12 by 8. If
    // the lamp moves, these numbers have to follow.
    halo(c, [108, 52], 13, 'signalBlue', { strength: 0.35, rings: 2 });
    return still(c);
  },
  iooSTownHouse: () =>
    still(front({ panes: paned('lilac'), door: { x: 70, color: 'rust' }, portholes: [[70, 54, 7]], chimney: 30 })),
  iooSTownCapture: () => {
    // A tool shed with ambitions.
    const c = drawHouse({
      size: [110, 96],
      wall: 44,
      roof: 28,
      ridge: 70,
      boards: ['ink', 'bark', mix('bark', 'clay', 0.6), 'clay', 'sand', 'cream'],
      tiles: ['ink', 'bark', 'rust', mix('rust', 'copper', 0.5), 'copper', 'amber'],
      door: { x: 55, color: 'clay' },
    });
    // Both windows keep 19 pixels from their side of the shed, counted from the frame. The bars
    // stand at 2, 5, 8 and 11, the last on the edge of the pane.
    for (const x of [20, 78]) {
      c.fill(box(x - 1, 66, 14, 12), 'ink').fill(box(x, 67, 12, 10), 'honey');
      for (let bar = 2; bar < 12; bar += 3) c.fill(box(x + bar, 67, 1, 10), 'ink');
    }
    return still(c);
  },
  /** The brothers' house: below it is tidy, above it flies flags, and has a door onto a balcony. */
  iooSTownBonehouse: () => {
    const c = drawHouse({
      size: [180, 182],
      wall: 112,
      roof: 48,
      ridge: 60,
      panes: [
        { x: 26, curtain: 'honey' },
        { x: 136, curtain: 'honey' },
        { x: 40, up: 92, curtain: 'cobalt' },
        { x: 92, up: 92, curtain: 'rust' },
      ],
      door: { x: 90, color: 'cobalt' },
      chimney: 132,
    });
    // 110 pixels make two garlands of 55, each sagging by 5 in its middle. They stop at 124,
    // shortly before the balcony begins at 128.
    for (let x = 14; x < 124; x++) {
      const y = Math.round(120 + 5 * Math.sin((((x - 14) % 55) / 55) * Math.PI));
      c.set(x, y, 'ink');
      // A flag hangs at every eighth pixel, and the eighth it lies in picks its color: x 19 gives
      // 2, signalYellow, and x 35 gives 4, which wraps to signalRed.
      if (x % 8 === 3)
        c.fill(
          box(x - 1, y + 1, 3, 3),
          (['signalRed', 'signalGreen', 'signalYellow', 'signalBlue'] as const)[(x >> 3) % 4],
        ).set(x - 1, y + 1, 'white');
    }
    paintDoor(c, 150, 105, 'cherry', { rime: false });
    // The balcony reaches to 128 + 70 = 198, beyond the house's 180, so the house is first put on
    // a wider canvas. The upper door is already on it then, and the floor covers what lies below.
    return still(balcony(new Canvas(200, 182).put(c, 0, 0), 128, 104));
  },
  iooSTownBonerail: prop([64, 26], c => {
    c.fill(box(1, 4, 62, 3), 'clay')
      .fill(box(1, 4, 62, 1), 'white')
      .fill(box(1, 20, 62, 5), 'clay')
      .fill(box(1, 20, 62, 1), 'sand');
    // The uprights fill rows 7 to 19, exactly between the two rails. With a pitch of 8 the last
    // starts at 59 and ends at the edge of the picture.
    for (let x = 3; x < 60; x += 8)
      c.fill([box(x + 1, 7, 3, 13), box(x, 7, 5, 2), box(x, 18, 5, 2)], 'bone').fill(box(x + 3, 9, 1, 9), 'mist');
  }),
  iooSTree: prop([44, 74], c => {
    post(c, 19, 60, 6, 13, clay);
    // From the bottom up, so that the skirt of each upper tier falls over the tip of the one
    // below. Snow is part of the same round, or it would lie on top of branches that should hide
    // it.
    for (const [y, half] of [
      [50, 20],
      [34, 16],
      [20, 11],
    ] as const) {
      c.part(
        ['pine', 'moss', mix('moss', 'petrol', 0.4)],
        polygon([
          [22, y - 22],
          [22 + half, y + 10],
          [22 - half, y + 10],
        ]),
        { depth: 4 },
      );
      // The corners of the snow are shares of the tier's half width, so it shrinks with the tier:
      // for a half of 20 it reaches from x 8 to 34. The frost then shades its right side.
      c.fill(
        polygon([
          [22, y - 22],
          [22 + half * 0.6, y - 4],
          [22 + half * 0.2, y - 8],
          [22 - half * 0.2, y - 3],
          [22 - half * 0.7, y],
        ]),
        'white',
      ).fill(
        polygon([
          [22 + half * 0.2, y - 8],
          [22 + half * 0.6, y - 4],
          [22 + half * 0.3, y - 5],
        ]),
        frost,
      );
    }
    for (const [x, y] of [
      [14, 42],
      [30, 46],
      [19, 28],
      [28, 30],
      [10, 58],
      [35, 58],
    ] as const)
      c.fill(box(x, y, 2, 2), 'honey');
  }),
  /** What hangs on one of the trees: a blue glove, a doorbell, a sock and a spoon. */
  iooSTreeGifts: prop([44, 74], c => {
    // The picture has the size of the fir, 44 by 74, and nothing but the gifts in it, so it can be
    // laid over the tree at the same spot.
    c.fill([box(9, 51, 5, 6), box(10, 57, 3, 1), box(14, 53, 2, 2)], 'cobalt').fill(box(9, 49, 5, 2), 'white');
    c.fill(box(22, 40, 5, 7), 'cream').fill(box(23, 42, 3, 3), 'honey');
    c.fill([box(30, 51, 3, 6), box(30, 55, 6, 2)], 'coral').fill(box(30, 50, 3, 1), 'white');
    c.fill([box(17, 26, 1, 5), box(16, 31, 3, 3)], 'mist');
  }),
  iooSMailbox: prop([22, 34], c => {
    post(c, 9, 16, 4, 17, clay);
    c.part(cobalt, [box(2, 6, 18, 11), ellipse(11, 7, 9, 5)], { depth: 3 });
    // The letter is painted after the slot and covers its upper row, while the lower one stays
    // dark, so it seems to stick half way in.
    rimed(c, 5, 2, 12)
      .fill(box(5, 10, 9, 2), 'ink')
      .fill(box(18, 5, 2, 6), 'coral')
      .fill(box(16, 5, 4, 3), 'coral')
      .fill(box(6, 8, 7, 3), 'cream');
  }),
  iooSTeleportpad: prop([44, 28], c => {
    c.part(iron, ellipse(22, 15, 21, 11.6), { depth: 2 })
      .fill(ellipse(22, 13.4, 17.6, 9), 'ink')
      .fill(ellipse(22, 13.4, 16, 7.8), 'plum');
    // The width of a ring is counted in shares of the radii, so it is about 2 pixels thick at the
    // sides but hardly 1 above and below. This makes the pad look flat on the ground.
    for (const size of [0.85, 0.5])
      c.fill(
        where((x, y) => Math.abs(Math.hypot((x - 22) / 16, (y - 13.4) / 7.8) - size) < 0.07),
        'orchid',
      );
    c.fill(ellipse(22, 13.4, 3, 1.8), 'white').fill([box(3, 13, 3, 2), box(38, 13, 3, 2), box(21, 23, 3, 2)], 'honey');
  }),
};

/**
 * Names must be unique across the groups: if one appeared twice, the later entry would silently
 * replace the earlier.
 */
export const brumewickStreet: Pictures = {
  ...checkpoint,
  ...gauntlet,
  ...sentries,
  ...town,
  // Wrapped in a function, so that the 96,000 pixels of the dome are reckoned when the picture is
  // asked for and not while the table is built.
  iooSBiodome: () => still(biodome()),
  iooSFog: () => still(fog()),
  iooSHolotree: () => still(holotree(40, 92)),
  iooSLamp: lamp,
  iooSSign: prop([18, 30], sign),
  // So high that several of them stand side by side, as bars should.
  iooSPole: prop([12, 74], c => {
    // Foot and cap come after the pole and overlap its ends by a row or two, so no gap shows
    // between the metal and the wood.
    c.part(['clay', 'sand', 'cream'], box(3, 4, 6, 67), { depth: 2 })
      .part(iron, box(2, 69, 8, 4), { depth: 1 })
      .part(iron, [box(2, 3, 8, 3), box(4, 1, 4, 3)], { depth: 1 });
  }),
  iooSCtower: tower('front'),
  iooSCtowerback: tower('back'),
  iooSCtowerleft: tower('left'),
  iooSNtower: prop([32, 60], c => {
    c.part(steel, polygon('7,14 25,14 30,59 2,59'), { depth: 5 });
    // Two ropes make a cross 8 rows high, and the pitch of 11 leaves a small space before the
    // next. The cabin is painted afterwards, over the top of the legs.
    for (let y = 22; y < 56; y += 11)
      c.fill(
        rope([
          [8, y + 8, 0.8],
          [24, y, 0.8],
        ]),
        'iron',
      ).fill(
        rope([
          [8, y, 0.8],
          [24, y + 8, 0.8],
        ]),
        'iron',
      );
    solid(c, { x: 2, y: 2, width: 28, height: 14, top: 2 }, iron);
    rimed(c, 3, 2, 26).fill(box(5, 6, 22, 8), 'ink');
  }),
  iooSScreenon: () =>
    still(
      new Canvas(22, 8)
        .fill(box(0, 0, 22, 8), 'petrol')
        .fill([box(2, 2, 5, 1), box(2, 5, 8, 1), box(13, 2, 7, 4)], 'aqua')
        .fill(box(15, 3, 3, 2), 'white'),
    ),
  iooSSmallscreen: prop([42, 12], c =>
    c
      .fill(box(1, 1, 40, 10), 'iron')
      .fill(box(2, 2, 38, 8), 'abyss')
      .fill(box(1, 1, 40, 1), 'mist')
      .fill([box(3, 3, 2, 1), box(37, 8, 2, 1)], 'teal'),
  ),
  iooSExteriorLesser: prop([34, 32], c => {
    // The armor lies over the white body, and the tail comes last. Neck and head are pictures of
    // their own; the neck has ink only at its sides, so pieces set one above another show no line
    // between them.
    c.part(white, [ellipse(18, 18, 13, 9), rope('10,24,3 9,30,2.4'), rope('26,24,3 27,30,2.4')], { depth: 4 })
      .part(iron, polygon('6,12 22,9 24,20 8,24'), { depth: 2 })
      .fill(rope('30,14,1.6 33,8,1'), 'mist')
      .fill(box(10, 14, 4, 4), 'cobalt');
  }),
  iooSExteriorLesserNeck: prop(
    [12, 10],
    c => c.part(white, box(1, 0, 10, 10), { depth: 3, rim: 1 }).fill([box(0, 0, 1, 10), box(11, 0, 1, 10)], 'ink'),
    false,
  ),
  iooSExteriorLesserHead: prop([30, 28], c => {
    // The helmet goes over the top of the head, and the ear is painted at the very end, so it
    // hangs in front of the helmet's rim.
    c.part(white, [ellipse(14, 18, 10, 8), rope('8,20,4 4,21,3')], { depth: 3 }).part(
      steel,
      [polygon('5,12 7,3 21,3 23,12'), box(4, 11, 20, 3)],
      { depth: 2 },
    );
    c.fill(rope('22,3,.8 28,4,.8 28,10,.8'), 'iron')
      .fill([box(8, 16, 2, 2), box(14, 16, 2, 2)], 'ink')
      .fill(ellipse(2.6, 20, 1.6, 1.4), 'ink')
      .fill(box(6, 23, 3, 4), 'rose')
      .part(['fog', 'mist', 'white'], rope('20,14,2 23,20,2.4'), { depth: 1 });
  }),
  iooSTelescope: prop([24, 34], c => {
    // The three legs start at nearly one point and spread downwards. The tube is painted over that
    // joint and widens from 2.4 to 3.6 towards the glass.
    c.fill([rope('11,16,1 4,33,1'), rope('12,16,1 20,33,1'), rope('11,16,1 12,33,1')], 'clay')
      .part(copper, rope('4,16,2.4 19,6,3.6'), { depth: 2 })
      .fill(ellipse(20, 5.4, 3.4, 3.8), 'ice')
      .fill(box(9, 11, 2, 4), 'honey');
  }),
  iooSFlower: prop([19, 26], c => {
    c.fill(rope('9,25,1 9,12,1'), 'moss').fill([rope('9,20,1 3,17,1.4'), rope('9,22,1 15,18,1.4')], 'leaf');
    // Six petals at steps of 1.05, close to a sixth of a full turn, on a circle of radius 5. They
    // come after the stem and cover its upper end.
    for (let leaf = 0; leaf < 6; leaf++)
      c.part(ice, ellipse(9.5 + 5 * Math.cos(leaf * 1.05), 8 + 5 * Math.sin(leaf * 1.05), 2.8, 2.8), { depth: 1 });
    // Nobody is meant to notice the lens.
    c.fill(ellipse(9.5, 8, 3.2), 'ink')
      .fill(ellipse(9.5, 8, 2), 'petrol')
      .set(8, 7, 'white')
      .set(12, 4, 'signalRed');
  }),
  iooSFoundry: variant => {
    const c = new Canvas(112, 80);
    // A furnace door as large as a house; its doorway stands open and warm.
    c.part(slate, [polygon('2,79 8,20 20,8 92,8 104,20 110,79')], { depth: 5 });
    for (let y = 26; y < 78; y += 12) for (const x of [12, 96]) c.fill(ellipse(x, y, 1.6), 'fog');
    // The pipes bend inwards at the top, by 8 on the left and by 4 on the right; the test against
    // 50 only tells the two sides apart.
    for (const x of [8, 96])
      c.part(
        copper,
        rope([
          [x, 78, 3],
          [x, 14, 3],
          [x + (x < 50 ? 8 : -4), 4, 3],
        ]),
        { depth: 1 },
      );
    c.fill(box(26, 24, 60, 56), 'ink').fill(box(28, 26, 56, 54), 'rust');
    // The doorway glows from below: the value runs from 0 at the top to about 3.9 at the last row,
    // along a list of five tones. The power of 1.4 keeps the upper part dark for longer: half way
    // down it is 1.5, not 2. With more tones the factor 4 must grow too.
    for (let row = 0; row < 52; row++)
      c.fill(box(30, 28 + row, 52, 1), toneOf(['pitch', 'bark', 'rust', 'copper', 'amber'], (row / 52) ** 1.4 * 4, 1));
    for (let x = 30; x < 82; x += 13) c.fill(box(x, 28, 1, 6), 'ink');
    nameboard(c, [56, 6], pictureWords.iooSFoundry, variant, { wood: ['fog', 'slate', 'ink'], letters: 'amber' });
    return still(c.outline('ink'));
  },
};
