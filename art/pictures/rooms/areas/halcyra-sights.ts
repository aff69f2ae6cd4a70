/*
 * Paints what sells, shines or films in this town, and the troughs, rails and lamps along its
 * walkways. Each function in ads draws one thing round a given middle on whatever canvas it gets,
 * so billboards, airships, gates and the star in the floor share them. Larger pieces are built on
 * a small canvas, outlined in ink, then put on the site by their middle and foot. The pieces for a
 * whole room find their own places: rails and rim lights follow nearRim, flags and globes follow
 * the faces of the walls. Painting order is the only depth here, so what is drawn later covers
 * what came before.
 */
import { box, Canvas, type Color, ellipse, mix, polygon, type Ramp, rope } from '#art/kit';
import { hostAtRest } from '../../battlers/vexalon';
import { stuff } from '../../materials';
import { chanceAt } from '../../sky';
import { afar, gapsOf, pennants } from '../decor';
import type { Spot } from '../light';
import type { PaintThing, Room } from '../painter';
import type { Area } from '../region';
import type { Site } from '../site';
import type { Face } from '../walls';

// A town that is always on air: whatever sells something, films somebody, or shines.

export const gold = ['cream', 'honey', 'amber'] as const;
/**
 * Gates, rim lights and tribunes all pick from this list with a remainder of three, so a change in
 * its length has to be made in those places too.
 */
const bulbs: readonly Color[] = ['honey', 'mint', 'rose'];

// Things that are sold. Each sits round a middle and is about 24 pixels high.

type Ad = (c: Canvas, x: number, y: number) => unknown;

/**
 * Ten corners go round in steps of 36 degrees, starting straight up because a quarter turn is
 * taken off. Even corners lie at the full radius and odd ones at 0.45 of it, so a radius of 13 has
 * its notches 5.85 from the middle.
 */
const star = (x: number, y: number, radius: number) =>
  Array.from({ length: 10 }, (_, corner) => {
    const [angle, far] = [(corner * Math.PI) / 5 - Math.PI / 2, corner % 2 ? radius * 0.45 : radius];
    return [x + Math.cos(angle) * far, y + Math.sin(angle) * far];
  });

/**
 * The check with satisfies keeps the names as literal keys, so a board or gate that asks for an
 * unknown ad does not compile. No ad knows the size of its canvas; whoever calls it has to leave
 * enough room round the middle.
 */
export const ads = {
  // The handle comes first, so that the body covers the ends where it joins.
  cup: (c, x, y) =>
    c
      .part(
        stuff.white,
        rope([
          [x + 7, y - 2, 1.4],
          [x + 13, y + 1, 1.4],
          [x + 7, y + 6, 1.4],
        ]),
        { depth: 0, line: 'ink' },
      )
      .part(stuff.white, [box(x - 9, y - 4, 18, 9), ellipse(x, y + 5, 9, 5)], { depth: 4, line: 'ink' })
      .fill(box(x - 9, y, 18, 2), 'coral')
      .fill(
        [-4, 3].map(side =>
          rope([
            [x + side, y - 7, 0.8],
            [x + side - 2, y - 10, 0.8],
            [x + side + 1, y - 14, 0.7],
          ]),
        ),
        'mist',
      ),
  corndog: (c, x, y) =>
    c
      .fill(
        rope([
          [x - 9, y + 11, 1],
          [x - 3, y + 4, 1],
        ]),
        'sand',
      )
      .part(
        stuff.copper,
        rope([
          [x - 3, y + 3, 4.6],
          [x + 6, y - 7, 4.6],
        ]),
        { depth: 3, line: 'ink' },
      )
      .fill(
        rope([
          [x - 5, y, 0.9],
          [x + 1, y + 1, 0.9],
          [x, y - 4, 0.9],
          [x + 5, y - 3, 0.9],
          [x + 5, y - 9, 0.9],
          [x + 9, y - 9, 0.9],
        ]),
        'honey',
      ),
  // Each row of the skirt starts half a pixel further left and is one pixel wider, which keeps it
  // centred: 8 wide at the waist, 22 at the fifteenth row. That is the width of the ellipse which
  // rounds the hem. The rows have no line of their own, or ink would stripe the cloth.
  dress: (c, x, y) =>
    c
      .part(stuff.rose, [ellipse(x, y + 8, 11, 5), box(x - 4, y - 9, 8, 9)], { depth: 2, line: 'ink' })
      .part(
        stuff.rose,
        Array.from({ length: 15 }, (_, row) => box(x - 4 - row * 0.5, y - 3 + row, 8 + row, 1)),
        { depth: 4, line: false },
      )
      .fill([box(x - 5, y - 3, 10, 2)], 'honey')
      .fill([box(x - 4, y - 12, 1, 4), box(x + 3, y - 12, 1, 4)], 'magenta'),
  star: (c, x, y) => {
    for (let row = -12; row <= 12; row++) {
      // Counts how many edges of the star lie to the right of the point in this row; an odd number
      // means that it is inside. This also gets the notches right, which a simple test of distance
      // would not.
      const inside = (i: number) => {
        let crossings = false;
        const corners = star(x, y, 13);
        for (const [index, [ax, ay]] of corners.entries()) {
          // The corner before this one; adding 9 instead of taking 1 away lets corner 0 join
          // corner 9 and close the outline.
          const [bx, by] = corners[(index + 9) % 10] as [number, number];
          // An edge counts only if exactly one of its ends lies below the row. Level edges
          // therefore drop out before the division by their height, which would be zero.
          if (ay > y + row !== by > y + row && i < ((bx - ax) * (y + row - ay)) / (by - ay) + ax)
            crossings = !crossings;
        }
        return crossings;
      };
      // The sum of column and row grows towards the lower right, so the light seems to come from
      // the upper left: cream below -3, amber above 6, honey between.
      for (let i = -13; i <= 13; i++)
        if (inside(x + i)) c.set(x + i, y + row, i + row < -3 ? 'cream' : i + row > 6 ? 'amber' : 'honey');
    }
  },
  moon,
  note: (c, x, y) =>
    c
      .part(stuff.mint, [ellipse(x - 6, y + 8, 5, 3.6), ellipse(x + 7, y + 5, 5, 3.6)], { depth: 1, line: 'ink' })
      .fill([box(x - 3, y - 10, 2, 18), box(x + 10, y - 13, 2, 18), box(x - 3, y - 12, 15, 4)], 'white'),
  mask: (c, x, y) =>
    c
      .part(stuff.white, [ellipse(x, y + 1, 10, 12)], { depth: 4, line: 'ink' })
      .fill([ellipse(x - 4, y - 2, 2.4, 1.6), ellipse(x + 4, y - 2, 2.4, 1.6)], 'ink')
      .fill(
        rope([
          [x - 5, y + 5, 1],
          [x, y + 8, 1],
          [x + 5, y + 5, 1],
        ]),
        'cherry',
      )
      .fill(box(x + 3, y + 1, 1, 3), 'aqua'),
  pan: (c, x, y) =>
    c
      .fill(
        rope([
          [x + 4, y - 2, 1.5],
          [x + 14, y - 10, 1.5],
        ]),
        'clay',
      )
      .part(stuff.steel, ellipse(x - 3, y + 3, 11, 8), { depth: 3, line: 'ink' })
      .fill(ellipse(x - 3, y + 2, 8, 5.4), 'ink')
      .fill(ellipse(x - 4, y + 2, 6, 4), 'white')
      .fill(ellipse(x - 4, y + 2, 2.4, 2), 'honey'),
  boots: (c, x, y) => {
    // The second boot is painted over the toe of the first, and both toes point to the right.
    for (const side of [-7, 5])
      c.part(stuff.honey, [box(x + side - 3, y - 9, 6, 13), ellipse(x + side + 2, y + 6, 7, 4)], {
        depth: 2,
        line: 'ink',
      }).fill(box(x + side - 4, y - 9, 8, 2), 'cherry');
  },
  question: (c, x, y) =>
    c.rows(
      x - 7,
      y - 11,
      [
        '..yyyyyyyy..',
        '.yyyyyyyyyy.',
        'yyyy....yyyy',
        'yyy......yyy',
        '.........yyy',
        '........yyyy',
        '......yyyyy.',
        '.....yyyy...',
        '.....yyy....',
        '.....yyy....',
        '............',
        '.....yyy....',
        '.....yyy....',
      ],
      { line: 'ink' },
    ),
  // Placed by its own measure, 75 left and 48 above the middle. On a board of 160 by 104 the inner
  // canvas is 152 by 96 with its middle at 76, 48, so the figure begins at column 1 and row 0.
  host: (c, x, y) => c.put(hostAtRest(), x - 75, y - 48),
  /** The same, where there is less room. */
  face: (c, x, y) => c.put(new Canvas(28, 28).put(hostAtRest().scaled(75, 51), -23, -3), x - 14, y - 14),
  /** Nobody has paid: half of the last star has come off, and what is left hangs by a corner. */
  none: (c, x, y) =>
    c
      .fill(
        polygon([
          [x - 18, y - 12],
          [x + 2, y - 12],
          [x - 3, y - 5],
          [x + 1, y],
          [x - 5, y + 6],
          [x - 18, y + 4],
        ]),
        'fog',
      )
      .fill(polygon(star(x - 6, y - 3, 8).filter(([at]) => at < x - 2)), 'sand')
      .part(
        stuff.steel,
        polygon([
          [x + 9, y - 9],
          [x + 17, y - 4],
          [x + 12, y + 9],
          [x + 7, y + 3],
        ]),
        { depth: 1 },
      )
      .fill(box(x + 10, y - 10, 2, 2), 'copper'),
} satisfies Record<string, Ad>;

/**
 * A disc of radius 11 from which another of radius 9, six to the right and four up, is left out.
 * The point 8 to the left stays, being more than 14 from the second middle; the point 3 to the
 * right is only 5 from it and goes. As a function declaration it can already be used in ads above.
 */
function moon(c: Canvas, x: number, y: number): void {
  for (let j = -11; j <= 11; j++)
    for (let i = -11; i <= 11; i++)
      if (Math.hypot(i, j) < 11 && Math.hypot(i - 6, j + 4) >= 9)
        c.set(x + i, y + j, Math.hypot(i, j) > 9.5 ? 'amber' : 'honey');
}

/**
 * What may be left out falls back to a plum board of 60 by 42 on posts 16 high. Frame and bulbs
 * take 8 pixels off both width and height, so both must be larger than that.
 */
interface Board {
  ad: keyof typeof ads;
  /**
   * From 70 on, every ad but the host is drawn at double size, so a small change here can double
   * the picture.
   */
  width?: number;
  height?: number;
  /**
   * It colors the picture's back, and the rays and the halo are mixed from it as well.
   */
  ground?: Color;
  /** How high it stands on its posts. */
  legs?: number;
}

/** A picture in a frame of bulbs, on two posts. */
function paintBillboard(
  site: Site,
  x: number,
  base: number,
  { ad, width = 60, height = 42, ground = 'plum', legs = 16 }: Board,
): void {
  // Two pixels more than the board each way: everything starts at 1, which leaves a free pixel on
  // each side for the ink outline.
  const c = new Canvas(width + 2, height + legs + 2);
  for (const at of [0.22, 0.74])
    c.fill(box(Math.round(width * at), height, 4, legs), 'violet').fill(
      box(Math.round(width * at), height, 1, legs),
      'lilac',
    );
  c.part(stuff.gold, box(1, 1, width, height), { depth: 2 }).fill(box(5, 5, width - 8, height - 8), ground);
  // Rays behind whatever is sold.
  const [mx, my] = [1 + width / 2, 1 + height / 2];
  // Nine rays, because the sine runs through nine waves in one turn. The factor has to be a whole
  // number, or the pattern would not meet where atan2 jumps from half a turn to minus half a turn.
  for (let j = 5; j < height - 3; j++)
    for (let i = 5; i < width - 3; i++)
      if (Math.sin(Math.atan2(j - my, i - mx) * 9) > 0.1) c.set(i, j, mix(ground, 'white', 0.14));
  // Large ones are made of lamps, and coarser.
  const size = width >= 70 && ad !== 'host' ? 2 : 1;
  // At double size the ad gets a canvas half as large and is blown up afterwards. A board of 90 by
  // 66 has 82 by 58 inside, so the ad is drawn on 41 by 29. Rounding up keeps odd sizes covered.
  const inner = new Canvas(Math.ceil((width - 8) / size), Math.ceil((height - 8) / size));
  ads[ad](inner, inner.width >> 1, inner.height >> 1);
  c.put(size > 1 ? inner.scaled(inner.width * size, inner.height * size) : inner, 5, 5);
  for (let i = 3; i < width - 2; i += 6)
    for (const j of [2, height - 2]) c.fill(box(i, j, 2, 2), ((i / 3) | 0) % 4 ? 'white' : 'coral');
  // Down the sides the bulbs take turns: rows 8, 14 and 20 give 2, 4 and 6, and only the 4 leaves
  // no remainder, so they are white, coral, white.
  for (let j = 8; j < height - 4; j += 6)
    for (const i of [2, width - 2]) c.fill(box(i, j, 2, 2), ((j / 3) | 0) % 4 ? 'white' : 'coral');
  c.outline('ink');
  // The caller gives the middle and the foot. With no legs the board itself ends at the base,
  // which is how the boards that float beside the walkways are made.
  const [left, top] = [x - (width >> 1), base - height - legs];
  // The halo goes down before the board, so that the board stands in front of its own light.
  site.halo([x, top + height / 2], width * 0.75, mix(ground, 'lilac', 0.5), { strength: 0.2, rings: 3 });
  site.put(c, left, top);
}
export const billboard = afar(paintBillboard);

/** It turns with whoever passes. One has to imagine that. */
export function tvCamera(site: Site, x: number, base: number, way: -1 | 1 = 1): void {
  // With way at 1 the lens ends at column 32 and with -1 it starts at column 1, so the 34 columns
  // leave room for the outline on either side.
  const c = new Canvas(34, 44);
  c.fill(
    [-8, 0, 8].map(foot =>
      rope([
        [17, 18, 1],
        [17 + foot, 42, 1],
      ]),
    ),
    'fog',
  )
    .part(stuff.dark, [box(8, 6, 18, 11)], { depth: 2, line: 'ink' })
    .part(stuff.steel, [box(17 + way * 11 - 3, 8, 7, 7)], { depth: 1, line: 'ink' })
    .fill(box(17 + way * 15 - 1, 9, 2, 5), 'aqua')
    .part(stuff.dark, [ellipse(14, 4, 4), ellipse(21, 4, 4)], { depth: 1, line: 'ink' })
    .fill(box(17 - way * 6, 8, 2, 2), 'coral');
  // The shadow has to be there before the feet stand on it. The red lamp gets its glow afterwards,
  // since it sits on the back of the camera, away from the lens.
  site.shade([x, base], 11, 2.5, 'plum', 0.3).put(c.outline('ink'), x - 17, base - 43);
  site.halo([x - way * 5, base - 34], 5, 'coral', { strength: 0.3, rings: 1 });
}

/** A raft of its own beside the walkways. People pay to stand on it. */
function paintIslet(site: Site, x: number, y: number, half: number): void {
  for (let i = -half; i <= half; i++) {
    // Dividing by half + 1 keeps the root above zero at both tips. With a half of 34 the raft
    // reaches 9 rows up and down from its middle line, and still 2 at the ends.
    const bow = Math.sqrt(1 - (i / (half + 1)) ** 2);
    const deep = Math.round(9 * bow);
    for (let j = -deep; j <= deep; j++)
      site.set(
        x + i,
        y + j,
        Math.abs(j) === deep || Math.abs(i) === half
          ? j > 0
            ? 'honey'
            : 'amber'
          : (Math.floor((x + i) / 10) + Math.floor((y + j) / 5)) % 2
            ? 'cream'
            : 'lilac',
      );
    // The side of the raft hangs below the near rim and follows the same bow: eight rows in the
    // middle, two violet, five plum and a last one in ink.
    for (let drop = 1; drop <= Math.round(8 * bow); drop++)
      site.set(x + i, y + deep + drop, drop === Math.round(8 * bow) ? 'ink' : drop < 3 ? 'violet' : 'plum');
  }
  // Two lamps under the hull, halfway to the tips. With a half of 34 the hull ends at y + 15
  // there, so lamps that start at y + 14 hang on it without a gap.
  for (const side of [-0.5, 0.5]) {
    const at = Math.round(x + side * half);
    site.box(at - 3, y + 14, 6, 3, 'mint').box(at - 2, y + 17, 4, 3, 'white');
    site.halo([at, y + 18], 9, 'mint', { strength: 0.26, rings: 2 });
  }
}
export const islet = afar(paintIslet);

/** A small table under a large umbrella. */
function paintParasol(site: Site, x: number, base: number, [one, other]: readonly [Color, Color]): void {
  const c = new Canvas(44, 46);
  c.fill(box(21, 14, 2, 28), 'honey').part(stuff.white, [ellipse(22, 33, 11, 3.4)], { depth: 1, line: 'ink' });
  // The canopy is built column by column, 13 high in the middle and 4 at the edge. Stripes are six
  // wide and begin with the second color; the lower edge drops by a pixel for three columns out of
  // six, which makes the fringe. Right of column 8 everything is a quarter darker.
  for (let i = -20; i <= 20; i++) {
    const high = Math.round(13 * Math.sqrt(1 - (i / 21) ** 2));
    const stripe = Math.floor((i + 20) / 6) % 2 ? one : other;
    c.fill(box(22 + i, 16 - high, 1, high + (Math.abs(i + 20) % 6 < 3 ? 2 : 1)), mix(stripe, 'ink', i > 8 ? 0.25 : 0));
  }
  c.fill(box(21, 0, 2, 4), 'honey').fill([box(16, 28, 3, 4), box(26, 29, 3, 3)], 'coral');
  site.put(c.outline('ink'), x - 22, base - 44);
}
export const parasol = afar(paintParasol);

/** A beam that looks for somebody famous. */
export function searchlight(site: Site, x: number, y: number, lean: number, length: number, color: Color): void {
  // The beam moves sideways by lean for each row it climbs and widens by 0.13 to each side.
  // Halfway up a length of 190 it is about 15 wide on either side, with a strength of 0.17 in its
  // inner half and 0.085 outside.
  for (let up = 0; up < length; up++) {
    const [middle, half] = [x + lean * up, 3 + up * 0.13];
    for (let i = -Math.ceil(half); i <= half; i++)
      site.glow(Math.round(middle + i), y - up, color, 0.34 * (1 - up / length) * (Math.abs(i) < half * 0.5 ? 1 : 0.5));
  }
  // The lamp is painted last, so that it covers the place where the beam begins.
  site
    .box(x - 6, y, 12, 7, 'ink')
    .box(x - 5, y + 1, 10, 5, 'violet')
    .box(x - 5, y, 10, 2, 'white')
    .box(x - 2, y + 7, 4, 4, 'ink');
}

/** It circles over the town with the face of the day. */
function paintAirship(site: Site, x: number, y: number, ad: keyof typeof ads, ramp: Ramp = stuff.rose): void {
  const c = new Canvas(128, 72)
    .part(stuff.honey, [box(104, 10, 16, 10), box(104, 38, 16, 10), box(108, 22, 18, 13)], { depth: 3, line: 'ink' })
    .part(ramp, ellipse(58, 29, 56, 25), { depth: 9, line: 'ink' })
    .part(stuff.clay, [box(42, 54, 32, 9)], { depth: 2, line: 'ink' })
    .fill([box(46, 56, 5, 4), box(55, 56, 5, 4), box(64, 56, 5, 4)], 'honey');
  // Two seams bend along the hull. Dividing by 57 and not 56 keeps the root above zero at the
  // nose, and in the middle the seams run at rows 7 and 51, just inside the outline.
  for (let i = 0; i < 112; i++) {
    const bow = Math.sqrt(1 - ((i - 56) / 57) ** 2);
    for (const side of [-0.45, 0.45]) c.set(2 + i, Math.round(29 + side * 48 * bow), ramp[0]);
  }
  c.part(stuff.gold, ellipse(54, 29, 21, 17), { depth: 1, line: 'ink' }).fill(ellipse(54, 29, 19, 15), 'plum');
  // The ad is neither scaled nor cut here: whatever is larger than the plum window of 38 by 30
  // would run over the hull.
  ads[ad](c, 54, 29);
  site.put(c.outline('ink'), x - 64, y - 30).halo([x, y + 28], 30, 'honey', { strength: 0.14, rings: 2 });
}
export const airship = afar(paintAirship);

/** A gate of bulbs across a way that leads up. One walks through under its beam. */
export function gate(
  site: Site,
  { x, y, width }: Pick<Area, 'x' | 'y' | 'width'>,
  ad?: keyof typeof ads,
  ramp: Ramp = stuff.orchid,
): void {
  // After the shift by 20 at the end, the posts stand from x - 10 to x - 3 and again from x +
  // width + 2, so two pixels stay free on each side of the way.
  const posts = [10, width + 22];
  const c = new Canvas(width + 40, 76);
  for (const at of posts)
    c.part(ramp, box(at, 16, 8, 58), { depth: 2, line: 'ink' }).part(stuff.gold, [box(at - 1, 70, 10, 5)], {
      depth: 1,
      line: 'ink',
    });
  c.part(ramp, [box(9, 13, width + 22, 6)], { depth: 1, line: 'ink' }).fill(box(9, 13, width + 22, 1), 'white');
  for (let i = 13; i < width + 28; i += 7) c.fill(box(i, 15, 3, 2), bulbs[((i - 13) / 7) % 3]);
  // With an ad, each post carries it on a disc; without one, a plain knob.
  for (const at of posts)
    if (ad) {
      c.part(stuff.gold, ellipse(at + 4, 17, 15), { depth: 2, line: 'ink' }).fill(ellipse(at + 4, 17, 12.4), 'plum');
      ads[ad](c, at + 4, 17);
    } else c.part(stuff.honey, ellipse(at + 4, 12, 5), { depth: 2, line: 'ink' });
  site.put(c.outline('ink'), x - 20, y - 74);
  // Steps of 14 are twice the distance between bulbs, so every second bulb gets a glow.
  for (let i = 5; i < width + 20; i += 14) site.halo([x - 10 + i, y - 58], 7, 'cream', { strength: 0.2, rings: 1 });
}

/** The shaft in which a lift comes and goes, behind its door. */
export function liftTower(room: Room): void {
  const { exits, site } = room;
  for (const { area, door } of exits) {
    if (!door) continue;
    const [middle, base] = [area.x + area.width / 2, area.y + area.height];
    const c = new Canvas(84, 126);
    c.part(stuff.lilac, [box(3, 10, 78, 116)], { depth: 5, line: 'ink' });
    for (let y = 16; y < 126; y += 22) c.fill(box(4, y, 76, 1), 'orchid').fill(box(4, y + 1, 76, 1), 'white');
    for (const x of [3, 73])
      c.part(stuff.gold, box(x, 4, 8, 122), { depth: 2, line: 'ink' }).part(stuff.gold, ellipse(x + 4, 5, 6, 4), {
        depth: 1,
        line: 'ink',
      });
    // Through the glass one sees the ropes, and how far away everything is.
    c.fill(box(20, 44, 44, 44), 'ink').fill(box(22, 46, 40, 42), 'navy');
    for (const x of [34, 48]) c.fill(box(x, 46, 2, 42), 'mist');
    for (let k = 0; k < 14; k++) c.fill([box(24 + k, 66 - k, 2, 1), box(30 + k, 70 - k, 1, 1)], 'cobalt');
    c.part(stuff.honey, [ellipse(42, 10, 30, 9), box(38, 0, 8, 6)], { depth: 3, line: 'ink' });
    site.put(c.outline('ink'), middle - 42, base - 126);
    for (const side of [-30, 30]) {
      site.box(middle + side - 3, base - 34, 6, 10, 'ink').box(middle + side - 2, base - 33, 4, 8, 'honey');
      site.halo([middle + side, base - 29], 12, 'honey', { strength: 0.25, rings: 2 });
    }
  }
}

/** Where star flowers grow: whatever is planted at the rail stands in a trough. */
export const trough: PaintThing = ({ site }, { x, y, width, height }) => {
  const base = y + height + 1;
  site
    .box(x - 2, base - 13, width + 4, 13, 'ink')
    .box(x - 1, base - 12, width + 2, 11, 'orchid')
    .box(x - 1, base - 12, width + 2, 2, 'lilac')
    .box(x - 1, base - 3, width + 2, 2, 'violet')
    .box(x + 1, base - 10, width - 2, 2, 'plum');
  for (let i = 3; i < width - 2; i += 7) site.box(x + i, base - 7, 3, 3, 'honey');
  for (let i = 0; i < width; i++) {
    // Height and color ask with different second numbers, 3 and 5, so that tall blades are not all
    // of one color. A chance of 0.5 gives a height of 4.
    const high = 2 + Math.floor(chanceAt(x + i, 3, 8) * 5);
    site.box(x + i, base - 10 - high, 1, high, chanceAt(x + i, 5, 8) > 0.5 ? 'jade' : 'moss');
  }
};

/** The same, with room for somebody to sit. */
export const troughWithSeat: PaintThing = (room, area) => {
  trough(room, area);
  // The trough reaches one pixel past its area, so the bench starts after a gap of one pixel. It
  // needs 17 free pixels to the right of the area.
  const [x, base] = [area.x + area.width + 3, area.y + area.height + 1];
  room.site
    .box(x, base - 9, 14, 10, 'ink')
    .box(x + 1, base - 8, 12, 3, 'coral')
    .box(x + 1, base - 8, 12, 1, 'salmon')
    .box(x + 2, base - 5, 3, 5, 'honey')
    .box(x + 9, base - 5, 3, 5, 'honey');
};

/** The same, and who pays for it. */
export const troughWithBoard: PaintThing = (room, area) => {
  trough(room, area);
  const [x, base] = [area.x + area.width - 2, area.y + area.height + 1];
  room.site
    .box(x + 6, base - 12, 3, 13, 'ink')
    .box(x + 7, base - 12, 1, 12, 'honey')
    .box(x, base - 22, 16, 12, 'ink')
    .box(x + 1, base - 21, 14, 10, 'cream')
    .box(x + 3, base - 18, 10, 1, 'copper')
    .box(x + 3, base - 15, 7, 1, 'cherry');
};

/** The same, watched day and night. */
export const troughOnAir: PaintThing = (room, area) => {
  trough(room, area);
  tvCamera(room.site, area.x + area.width + 16, area.y + area.height + 1, -1);
};

// What belongs to every walkway.

/** Whether a way out lies there, so that nothing may bar it. */
const isOpen = ({ exits }: Room, x: number, y: number) =>
  exits.some(
    ({ area, way }) =>
      way === 'down' && x >= area.x - 2 && x < area.x + area.width + 2 && y >= area.y - 4 && y <= area.y + 60,
  );

/** The southern rim of the floor, column by column. */
function* nearRim(room: Room): Generator<readonly [x: number, y: number]> {
  // A column can yield more than once, when there is a gap in the floor between two levels. The
  // twelve rows below the frame are searched as well, for a floor that goes on past the picture.
  const { floor, frame } = room;
  for (let x = frame.x; x < frame.x + frame.width; x++)
    for (let y = frame.y; y < frame.y + frame.height + 12; y++)
      if (floor.has(x, y) && !floor.has(x, y + 1) && !isOpen(room, x, y)) yield [x, y];
}

/** Its straight pieces, without those of the gangways. */
export function nearEdges(room: Room): { y: number; from: number; to: number }[] {
  const edges: { y: number; from: number; to: number }[] = [];
  // A gangway is the bottom row of a way out to the left or right, within 70 pixels of its mouth,
  // provided there is no floor just above that mouth. Where there is, the edge belongs to a wide
  // floor and stays.
  const isGangway = (x: number, y: number) =>
    room.exits.some(
      ({ area: { height, x: mouth, y: top }, way }) =>
        (way === 'left' || way === 'right') &&
        y === top + height - 1 &&
        Math.abs(x - mouth) < 70 &&
        !room.floor.has(x, top - 4),
    );
  // The rim comes column by column, so it has to be sorted by row and then by column before
  // neighbors can join. Columns 10, 11 and 12 in row 50 become one edge from 10 to 13: the end is
  // not part of it.
  for (const [x, y] of [...nearRim(room)].sort(([a, i], [b, j]) => i - j || a - b)) {
    const last = edges.at(-1);
    if (isGangway(x, y)) continue;
    if (last?.y === y && last.to === x) last.to++;
    else edges.push({ y, from: x, to: x + 1 });
  }
  return edges;
}

/** Slim rails on the near side, up to people's knees. */
export function nearRails(room: Room): void {
  const { site } = room;
  for (const [x, y] of nearRim(room)) {
    // Posts stand at every multiple of 20 in the room's own numbers. The second remainder is for
    // places left of zero: -19 gives 1, as 1 does.
    const post = ((x % 20) + 20) % 20;
    if (post < 2) site.box(x, y - 9, 1, 11, post ? 'amber' : 'cream');
    site
      .set(x, y - 10, 'ink')
      .set(x, y - 9, 'cream')
      .set(x, y - 8, 'amber')
      .set(x, y - 7, 'ink');
  }
}

/** Bulbs under the rim: from below, too, it is a show. */
export function rimLights(room: Room): void {
  for (const [x, y] of nearRim(room)) {
    // Ten is halfway between two posts of nearRails, so the bulbs hang in the gaps.
    if (((x % 20) + 20) % 20 !== 10) continue;
    // Bulbs next to each other differ in color, left of zero too: x = -10 gives -1, which becomes
    // 2 and so rose.
    const light = bulbs[((Math.floor(x / 20) % 3) + 3) % 3];
    room.site
      .box(x - 2, y + 5, 5, 5, 'ink')
      .box(x - 1, y + 6, 3, 3, light)
      .set(x - 1, y + 6, 'white')
      .halo([x + 0.5, y + 7], 7, light, { strength: 0.3, rings: 2 });
  }
}

/** Steps on the slopes between two heights. */
export function steps({ floor, site, slopes }: Room): void {
  for (const { x, y, width, height } of slopes)
    for (let j = y - 2; j < y + height; j++)
      for (let i = x; i < x + width; i++)
        if (floor.has(i, j)) site.set(i, j, (['white', 'mint', 'jade', 'teal'] as const)[(i - x) % 4]);
}

/** An inlay for those who were famous here for a day. */
export function fame({ floor, site }: Room, x: number, y: number, color: Color = 'rose'): void {
  const c = new Canvas(30, 30);
  ads.star(c, 15, 15);
  // The star serves only as a stencil, and its own colors are not used. Rows are pressed to 0.7 so
  // that it lies flat on the floor, and the tint lets the floor's pattern shine through.
  for (let j = 0; j < 30; j++)
    for (let i = 0; i < 30; i++)
      if (c.get(i, j) && floor.has(x + i - 15, y + Math.round((j - 15) * 0.7)))
        site.tint(x + i - 15, y + Math.round((j - 15) * 0.7), color, 0.55);
}

/** Red cloth with golden seams, for important feet. */
export function carpet({ floor, site }: Room, { x, y, width, height }: Area): void {
  for (let j = y; j < y + height; j++)
    for (let i = x; i < x + width; i++) {
      if (!floor.has(i, j)) continue;
      // The distance to the nearest edge of the area, not of the floor: 0 is the wine border, 1
      // and 2 the golden seam. Where the floor ends early, the cloth is cut without a seam.
      const rim = Math.min(j - y, y + height - 1 - j, i - x, x + width - 1 - i);
      site.set(
        i,
        j,
        rim === 1 || rim === 2
          ? 'honey'
          : rim < 1
            ? 'wine'
            : (i * 3 + j * 5) % 17 < 2
              ? 'coral'
              : mix('cherry', 'wine', 0.1),
      );
    }
}

/** A stand for people who have paid to see somebody walk past. */
function paintTribune(site: Site, x: number, y: number, half: number): void {
  // The plain painter and not islet, so that afar wraps the stand and its raft together, once.
  paintIslet(site, x, y, half);
  const [left, width] = [x - half + 14, 2 * half - 28];
  site.box(left - 1, y - 31, width + 2, 32, 'ink').box(left, y - 30, width, 30, 'plum');
  site
    .box(left - 3, y - 7, width + 6, 9, 'ink')
    .box(left - 2, y - 6, width + 4, 7, 'orchid')
    .box(left - 2, y - 6, width + 4, 2, 'white');
  // The places 6, 18 and 30 give 1, 3 and 5, and so mint, honey and rose in turn.
  for (let i = 6; i < width - 3; i += 12) site.box(left + i, y - 3, 3, 3, bulbs[(i / 6) % 3]);
}
export const tribune = afar(paintTribune);

/** Little flags from post to post along the rails, but not across a lift. */
export function flags(room: Room): void {
  const towers = room.exits.filter(({ door }) => door).map(({ area }) => area.x + area.width / 2);
  for (const { from, to, base, height } of room.faces)
    for (let x = Math.ceil((from + 4) / 80) * 80; x + 80 <= to; x += 80) {
      const top = base - height - 15;
      // The tower that comes within 46 pixels of this span. If there is none, NaN makes both
      // comparisons below false, and the flags keep the full span.
      const tower = towers.find(middle => x < middle + 46 && x + 80 > middle - 46) ?? Number.NaN;
      // A tower in the left half moves the left post, one in the right half the right post. For
      // the span from 80, a tower at 170 ends the flags at 122; one at 100 would leave only 146 to
      // 159, which is too short and is dropped.
      const left = tower <= x + 40 ? tower + 46 : x;
      const right = tower > x + 40 ? tower - 48 : x + 79;
      if (right - left < 24) continue;
      for (const post of [left, right]) room.site.box(post, top, 2, 17, 'honey').box(post - 1, top - 3, 4, 4, 'cream');
      pennants(room.site, left + 1, right + 1, top + 1, ['mint', 'honey', 'rose', 'lilac']);
    }
}

/** Globes that would grow out of the heads of those who talk there, and where they stand instead. */
const movedGlobes: Readonly<Record<string, readonly [from: number, to: number]>> = {
  a_gribb: [250, 296],
  a_prepuzzle: [950, 924],
  a_rg2: [250, 306],
};

/** Where globes stand on the rails: at the same places in every room, but for a few. */
const globePlaces = (room: Room): { x: number; face: Face }[] =>
  room.faces
    .flatMap(face => gapsOf(room, face, 10))
    .flatMap(({ face, from, to }) => {
      // Places are 50, 150, 250 and so on, whatever the wall's own start. A gap from 0 to 320 gets
      // globes at 50, 150 and 250; one that starts at 45 loses the first, because 50 is less than
      // 6 from its corner.
      const first = Math.ceil((from - 49) / 100) * 100 + 50;
      // At a corner a gate may stand before it.
      const last = to - 16;
      return Array.from({ length: Math.max(0, Math.ceil((last - first) / 100)) }, (_, index) => ({
        x: first + index * 100,
        face,
      })).filter(({ x }) => x >= from + 6);
    })
    .map(({ x, face }) => {
      // Only the one globe at the first number moves. Its new place is not held against the gaps
      // again, so the table must name one that is free.
      const [from, to] = movedGlobes[room.key] ?? [];
      return { x: x === from && to !== undefined ? to : x, face };
    });

/**
 * Light and globes come from the same places, so a pool of light on the floor always has its globe
 * above it. The 1 added is for the pole, which is two pixels wide.
 */
export const globeLight = (room: Room): Spot[] =>
  globePlaces(room).map(({ x, face }) => ({ x: x + 1, y: face.base + 12, rx: 66, ry: 44, strength: 0.8 }));

export function globes(room: Room): void {
  const { site } = room;
  for (const { face, x } of globePlaces(room)) {
    const top = face.base - face.height;
    site
      .box(x - 1, top - 8, 4, 10, 'ink')
      .box(x, top - 8, 2, 10, 'honey')
      .halo([x + 1, top - 13], 16, 'cream', { strength: 0.28, rings: 3 })
      .put(
        new Canvas(13, 13)
          .fill(ellipse(6.5, 6.5, 6), 'ink')
          .fill(ellipse(6.5, 6.5, 5), 'honey')
          .fill(ellipse(6, 6, 4), 'cream')
          .fill(ellipse(5, 5, 1.6), 'white'),
        x - 5,
        top - 19,
      );
  }
}
