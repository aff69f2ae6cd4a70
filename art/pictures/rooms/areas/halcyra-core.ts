/*
 * Dresses the rooms of the core: tubes and cables glowing in the dark behind them, markings tinted
 * into the floor, and machines standing or hanging in front. Each entry of the exported table
 * names its style and, where needed, hooks that lay out lights, ground and furniture in room
 * coordinates. The painters above the table are shared between rooms and know nothing of them
 * beyond the arguments they get. Side rooms differ from the common style in the color of the light
 * behind them. Markings ask the floor before they tint, so arrows and rings break off at its edge.
 */
import { box, Canvas, type Color, ellipse, mix, pixel, polygon, random, rope } from '#art/kit';
import { stuff } from '../../materials';
import { starWindow } from '../decor';
import type { Dressing, PaintThing, Room, Style } from '../painter';
import type { Area } from '../region';
import type { Site } from '../site';
import { runner } from '../textiles';
import { billboard, fame, tribune } from './halcyra-sights';
import { core } from './halcyra-styles';
import { gloves, thermos } from './halcyra-welcomes';

// The furnace under the party. Nobody dances here.

/** Tubes in which light runs up to the town. */
function conduit(site: Site, x: number, top: number, bottom: number, near: number, light: Color): void {
  // Nearness from 0 to 1 sets both thickness and brightness: 0.4 gives a half width of 7, so 15
  // columns, and 0.75 gives 9, so 19 columns.
  const half = Math.round(5 + near * 5);
  for (let y = top; y < bottom; y++) {
    const ring = y % 46 < 7;
    // Adding x shifts the wave, so that neighboring tubes don't pulse in step. The result lies
    // between 0 and 1, as a share for mix has to.
    const pulse = Math.sin(y / 9 + x) * 0.5 + 0.5;
    for (let i = -half; i <= half; i++) {
      // This is 1 in the middle of the tube and 0 at its edge, which makes flat columns look like
      // a cylinder.
      const round = 1 - (i / half) ** 2;
      site.set(
        x + i,
        y,
        Math.abs(i) === half
          ? 'ink'
          : ring
            ? mix('ink', i < 0 ? 'copper' : 'rust', near * (0.5 + round / 2))
            : mix('ink', mix('rust', light, pulse * round), near * (0.35 + round * 0.6)),
      );
    }
  }
  // The half width cancels out between radius and flat: half * 3 times (bottom - top) / half / 7
  // is three sevenths of the tube's height, however thick it is.
  site.halo([x, (top + bottom) / 2], half * 3, light, {
    strength: 0.1 * near,
    rings: 2,
    flat: (bottom - top) / half / 7,
  });
}

/** The glow from below: a breath of color over the dark, in steps of which none can be seen. */
const warmth = Array.from({ length: 33 }, (_, step) => ((pixel('rust') & 0xffffff) | ((step * 4) << 24)) >>> 0);

/** What hums behind and below every room. */
const depths =
  (light: Color = 'amber') =>
  ({ floor, frame, key, site }: Room): void => {
    // All tubes and cables of a room draw from this one generator in a fixed order. One more call
    // in between would move everything that is drawn after it.
    const chance = random(`core ${key}`);
    const [right, bottom] = [frame.x + frame.width, frame.y + frame.height];
    for (let y = frame.y; y < bottom; y++) {
      // Nothing glows in the upper half: heat passes 0.04 just below 49 percent of the height. It
      // ends a little under 0.495, so the highest step used is 15, with an opacity of 60 out of
      // 255.
      const heat = Math.max(0, (y - frame.y) / frame.height - 0.45) * 0.9;
      if (heat > 0.04) for (let x = frame.x; x < right; x++) site.set(x, y, warmth[Math.floor(heat * 32)]);
    }
    // The far, dim tubes come first, so that the near ones pass in front of them.
    for (const near of [0.4, 0.75])
      for (let x = frame.x + chance.int(14, 60); x < right; x += chance.int(60, 130))
        conduit(site, x, frame.y, bottom, near, light);
    // Cables from one wall of the dark to the other.
    for (let cable = 0; cable < 3; cable++) {
      // The lowest start is 60 above the bottom and the deepest sag is 40, which keeps a cable
      // inside the frame. The frame must be higher than 70 for the range to hold anything.
      const [from, sag] = [frame.y + chance.int(10, frame.height - 60), chance.int(14, 40)];
      for (let x = frame.x; x < right; x++) {
        // Half a sine wave: no sag at either wall, the full sag in the middle.
        const y = from + Math.round(Math.sin(((x - frame.x) / frame.width) * Math.PI) * sag);
        if (!floor.has(x, y))
          site
            .set(x, y, 'bark')
            .set(x, y + 1, 'ink')
            .set(x, y + 2, 'rust');
      }
    }
  };

/** Striped, with an arrow, because nobody reads down here. */
const sign: PaintThing = ({ site }, { x, y, width }) => {
  const c = new Canvas(40, 30);
  c.part(stuff.copper, box(1, 1, 38, 28), { depth: 2 }).fill(box(4, 4, 32, 22), 'ink');
  // Rows 4 and 5 edge the dark field at the top, 24 and 25 at the bottom. Adding i and j makes the
  // stripes slant, four pixels of each color.
  for (let i = 0; i < 32; i++) for (const j of [4, 5, 24, 25]) c.set(4 + i, j, (i + j) % 8 < 4 ? 'honey' : 'ink');
  c.fill([polygon('20,8 29,16 24,16 24,22 16,22 16,16 11,16')], 'coral').outline('ink');
  site.put(c, x + (width >> 1) - 20, y - 20).halo([x + (width >> 1), y - 6], 26, 'coral', { strength: 0.2, rings: 2 });
};

/** One rings before one crosses. It has no rope. */
const signWithBell: PaintThing = (room, area) => {
  sign(room, area);
  // The sign's canvas covers the rows from area.y - 20 to area.y + 9, so the bell starts one row
  // beneath it.
  const [x, y] = [area.x + (area.width >> 1), area.y + 11];
  room.site
    .box(x - 4, y, 9, 8, 'ink')
    .box(x - 2, y, 5, 3, 'honey')
    .box(x - 3, y + 3, 7, 4, 'amber')
    .box(x - 3, y + 3, 2, 4, 'cream')
    .box(x, y + 8, 1, 2, 'copper');
};

/**
 * The things given here replace those of core instead of joining them. Four signs share one
 * painter, and the fourth number, left out of the list, gets the bell.
 */
const style: Partial<Style> = {
  ...core,
  behind: depths(),
  things: {
    ...Object.fromEntries([1, 2, 3, 5].map(which => [`coresign${which}`, sign])),
    coresign4: signWithBell,
  },
};

/** A ring of light let into the plates, for whoever has to stand in the middle. */
function ring({ floor, site }: Room, x: number, y: number, radius: number, light: Color): void {
  // Works in a plain circle and flattens only when it places the pixel. A radius of 58 around y =
  // 140 runs from row 102 to row 178, because 58 * 0.66 rounds to 38.
  for (let j = -radius; j <= radius; j++)
    for (let i = -radius; i <= radius; i++) {
      const away = Math.hypot(i, j);
      // The angle is counted in eighths of a turn, so a fraction near 0 marks one of eight spokes.
      // Adding 8 keeps the number positive, since the remainder of a negative one would be
      // negative too. Spokes start outside the inner circle at 0.55 of the radius.
      const spoke = Math.abs(((Math.atan2(j, i) * 4) / Math.PI + 8) % 1) < 0.08 && away > radius * 0.55;
      const [px, py] = [x + i, y + Math.round(j * 0.66)];
      if (
        floor.has(px, py) &&
        (Math.abs(away - radius + 2) < 1.8 || Math.abs(away - radius * 0.55) < 1 || (spoke && away < radius))
      )
        site.tint(px, py, light, 0.65);
    }
}

/** An arrow in the plates, as wide as the way. It was painted for those who carry something in both hands. */
function upwards({ floor, site }: Room, middle: number, top: number): void {
  for (let i = -26; i <= 26; i++)
    for (let thick = 0; thick < 7; thick++) {
      // The tip is at the top and the ends hang 13 rows lower, since 26 * 0.5 = 13. With seven
      // rows of thickness the arrow takes 20 rows, the last of which is its shadow.
      const [x, y] = [middle + i, top + Math.round(Math.abs(i) * 0.5) + thick];
      if (floor.has(x, y)) site.tint(x, y, thick === 6 ? 'ink' : 'honey', thick === 6 ? 0.3 : 0.36);
    }
}

/** A row of hatches. A lamp comes up out of each, and until all have, something is missing here. */
function hatches({ site }: Room, left: number, y: number, count: number): void {
  // Painted once and put down for every place. Left is the middle of the first hatch and y the row
  // just under it; nine hatches from 80 end at 240, which centers them on 160.
  const hatch = new Canvas(18, 9)
    .fill(ellipse(9, 4.5, 8.5, 4), 'ink')
    .fill(ellipse(9, 4.5, 7.6, 3.3), 'orchid')
    .fill(ellipse(9, 5, 6.4, 2.5), 'plum')
    .fill(ellipse(9, 5.2, 5.6, 2), 'pitch');
  for (let place = 0; place < count; place++) site.put(hatch, left + 20 * place - 9, y - 9);
}

/** A plate behind switches, let into the wall, with a lamp at each end. */
function plate(site: Site, { x, y, width, height }: Area, light: Color): void {
  site
    .box(x - 1, y - 1, width + 2, height + 2, 'ink')
    .box(x, y, width, height, 'iron')
    .box(x, y, width, 1, 'fog')
    .box(x, y + height - 2, width, 2, 'slate');
  const middle = y + (height >> 1);
  // Both lamps are 4 wide and keep 3 pixels from their end of the plate. On a plate at 109 with a
  // width of 102 they stand at 112 and 204.
  for (const i of [x + 3, x + width - 7])
    site
      .box(i - 1, middle - 4, 6, 8, 'ink')
      .box(i, middle - 3, 4, 6, light)
      .set(i, middle - 3, 'white');
}

/** A cupboard of switches that are all in the right place. Probably. */
function board(site: Site, from: number, to: number, base: number, light: Color): void {
  site
    .box(from - 1, base - 36, to - from + 2, 30, 'ink')
    .box(from, base - 35, to - from, 28, 'iron')
    .box(from, base - 35, to - from, 2, 'mist');
  // Each step of 7 raises x / 7 by one, so every third switch is lit. Which third depends on where
  // the board stands: from 96 to 164 it is those at 107, 128 and 149.
  for (let x = from + 4; x < to - 4; x += 7) site.box(x, base - 31, 4, 3, (x / 7) % 3 < 1 ? light : 'slate');
}

/** Cloth on a golden pole, in folds that hang unevenly, with a golden hem. */
function curtain(site: Site, x: number, top: number, length: number): void {
  for (let i = -18; i < 18; i++) {
    // Five full waves over the 36 columns. The same value moves the lower edge by a pixel, picks
    // cherry or ink for the cloth and shades the hem, so all three agree on where a fold is.
    const fold = Math.sin((i / 36) * Math.PI * 10);
    const bottom = top + length + Math.round(fold * 1.4);
    const tone = mix('wine', fold > 0 ? 'cherry' : 'ink', 0.1 + Math.abs(fold) * 0.6);
    for (let y = top; y < bottom; y++)
      site.set(x + i, y, y > bottom - 7 && y < bottom - 2 ? mix('honey', 'copper', 0.5 - fold * 0.5) : tone);
    site.set(x + i, bottom, 'ink');
  }
  // The pole comes after the cloth because it covers the first rows of it.
  site
    .box(x - 21, top - 4, 42, 6, 'ink')
    .box(x - 20, top - 3, 40, 4, 'amber')
    .box(x - 20, top - 3, 40, 1, 'cream');
  for (const end of [x - 23, x + 19]) site.box(end, top - 5, 4, 8, 'ink').box(end + 1, top - 4, 2, 6, 'honey');
}

/** A kettle with a pressure that somebody should look at; beside the floor it hangs on two chains. */
function boiler(site: Site, x: number, base: number, light: Color, hangs = false): void {
  // The chains start at the top of the frame, not at row 0, and are painted before the kettle so
  // that it hides their lower ends.
  if (hangs)
    for (const side of [-14, 12])
      for (let y = site.frame.y; y < base - 30; y++) site.box(x + side, y, 2, 1, y % 6 < 3 ? 'copper' : 'bark');
  site.stand(
    new Canvas(44, 52)
      .part(stuff.copper, [ellipse(22, 16, 17, 13), box(5, 16, 34, 30)], { depth: 5, line: 'ink' })
      .part(stuff.rust, [box(3, 42, 38, 7)], { depth: 2, line: 'ink' })
      .part(stuff.steel, rope('22,4,3 22,-4,3'), { depth: 1 })
      .fill(ellipse(22, 24, 8), 'ink')
      .fill(ellipse(22, 24, 7), 'cream')
      .fill(rope('22,24,.8 26,20,.8'), 'cherry')
      .fill(box(12, 36, 20, 3), light)
      .outline('ink'),
    x,
    base,
  );
  site.halo([x, base - 14], 26, light, { strength: 0.2, rings: 2 });
}

/** Seedlings. It is warm here, and somebody thought of it. */
function seedlings(site: Site, x: number, base: number): void {
  const trough = new Canvas(48, 30).part(stuff.copper, box(2, 19, 44, 10), { depth: 2, line: 'ink' });
  trough.fill(box(4, 19, 40, 2), 'bark');
  for (const [index, high] of [9, 14, 7, 16, 11].entries()) {
    const at = 8 + index * 8;
    trough
      .fill(box(at, 19 - high, 1, high), 'leaf')
      .fill(
        [ellipse(at - 1.5, 19 - high, 2.6, 1.6), ellipse(at + 2.5, 21 - high, 2.6, 1.6)],
        index % 2 ? 'lime' : 'leaf',
      );
    // Only the seedlings of 14 and 16 are tall enough to bloom.
    if (high > 12) trough.fill(ellipse(at + 0.5, 17 - high, 2.4), 'honey').set(at, 17 - high, 'white');
  }
  site.stand(trough.outline('ink'), x, base).halo([x, base - 18], 26, 'lime', { strength: 0.14, rings: 2 });
}

/** Arrows to the right: after the last show everybody wants to go home. */
function onwards({ floor, site }: Room, left: number, middle: number): void {
  for (let j = -16; j <= 16; j++)
    for (let thick = 0; thick < 9; thick++) {
      // The tip lies at j = 0, 16 pixels right of both ends. The shadow is the first column here,
      // on the trailing side, and the whole arrow is 25 wide.
      const [x, y] = [left + 16 - Math.abs(j) + thick, middle + j];
      if (floor.has(x, y)) site.tint(x, y, thick === 0 ? 'ink' : 'honey', thick === 0 ? 0.3 : 0.36);
    }
}

/**
 * Only what lies behind the room changes; signs and everything else stay as in the common style.
 */
const beside = (light: Color): Partial<Style> => ({ ...style, behind: depths(light) });

export const coreRooms: Readonly<Record<string, Dressing>> = {
  a_core_entry1: {
    style,
    furnish: ({ site }) => {
      gloves(site, 96, 486);
      for (const x of [250, 430]) boiler(site, x, 300, 'amber', true);
      billboard(site, 120, 420, { ad: 'none', width: 90, height: 60, ground: 'bark', legs: 0 });
    },
  },
  a_core_entry2: {
    style,
    lights: [260, 360, 460].map(y => ({ x: 160, y, rx: 60, ry: 34, strength: 0.6 })),
    ground: room => {
      ring(room, 160, 140, 58, 'amber');
      // The last one ends before the planks.
      for (let y = 240; y < 440; y += 50) upwards(room, 160, y);
    },
  },
  a_core_main: {
    style: { ...core, things: {} },
    // One looks down into the furnace, which burns behind the picture.
    mend: floor => {
      // An opening with slanted corners around x = 260: 80 wide at row 300, growing by 2 a row to
      // 160 at row 340, keeping that for 40 rows and narrowing again to 82 at row 419.
      for (let y = 300; y < 420; y++) {
        const half = y < 340 ? 40 + (y - 300) : y < 380 ? 80 : 80 - (y - 380);
        floor.mark({ x: 260 - half, y, width: 2 * half, height: 1 }, 0);
      }
      // The way in is a bridge that isn't always there.
      floor.mark({ x: 240, y: 480, width: 40, height: 40 }, 0);
    },
    finish(picture) {
      // The picture must be open where the floor is, so this follows the bridge gap cut in mend;
      // row 480 alone stays painted. It comes before the posts, whose caps reach one pixel into
      // the gap and would be cut.
      picture.fill(box(240, 481, 40, 39), 0);
      for (const x of [234, 280])
        picture
          // So low that it is hidden by whoever stands before it.
          .part(stuff.copper, box(x, 505, 6, 16), { depth: 2, line: 'ink' })
          .fill(box(x + 2, 509, 2, 3), 'cherry')
          .fill(box(x - 1, 503, 8, 3), 'honey');
      return picture;
    },
  },
  a_core_left1: {
    style: beside('aqua'),
    ground: room => hatches(room, 80, 207, 9),
    furnish: ({ site }) => plate(site, { x: 109, y: 57, width: 102, height: 26 }, 'aqua'),
  },
  a_core_left2: {
    style: beside('aqua'),
    ground: room => {
      ring(room, 160, 130, 40, 'aqua');
      // The rows are 20 apart, like the hatches within a row. Thirteen from 40 end at 280,
      // centered on 160 like the ring.
      for (const y of [207, 227]) hatches(room, 40, y, 13);
    },
  },
  a_core_left3: { style: beside('aqua'), furnish: ({ site }) => boiler(site, 120, 190, 'aqua', true) },
  a_core_right1: { style: beside('coral'), ground: room => ring(room, 160, 162, 44, 'coral') },
  a_core_right2: { style: beside('coral'), ground: room => ring(room, 160, 160, 70, 'coral') },
  a_core_right3: { style: beside('coral'), furnish: ({ site }) => boiler(site, 220, 190, 'coral', true) },
  a_core_bridge: {
    style,
    furnish: ({ site }) => {
      for (const x of [230, 370, 510]) {
        site
          .box(x - 9, 62, 18, 30, 'ink')
          .box(x - 8, 62, 16, 28, 'cherry')
          .box(x - 8, 62, 16, 2, 'honey');
        site.box(x - 3, 70, 6, 10, 'honey').box(x - 1, 72, 2, 6, 'wine');
      }
    },
  },
  a_core_checkpoint: {
    style,
    ground: room => {
      runner(room.site, { x: 144, y: 84, width: 32, height: 56 }, ['honey', 'cherry', 'wine']);
      fame(room, 70, 124, 'honey');
    },
    furnish: ({ site }) => {
      thermos(site, 124, 82);
      billboard(site, 268, 150, { ad: 'host', width: 84, height: 96, ground: 'wine', legs: 0 });
    },
  },
  a_core_suspense: {
    style,
    ground: ({ site }) => runner(site, { x: 136, y: 86, width: 48, height: 500 }, ['honey', 'cherry', 'wine']),
    furnish: ({ site }) => {
      // The position in this list also picks motif and ground, so a fifth height would need a
      // fifth color. Both columns lie 100 from the middle of the carpet at 160.
      for (const [index, y] of [520, 400, 280, 160].entries())
        for (const x of [60, 260])
          billboard(site, x, y, {
            ad: index % 2 ? 'star' : 'face',
            width: 56,
            height: 50,
            ground: (['wine', 'magenta', 'wine', 'violet'] as const)[index],
            legs: 0,
          });
    },
  },
  a_core_battle: {
    style,
    ground: room => ring(room, 160, 154, 76, 'honey'),
    furnish: ({ site }) => {
      // Curtains and stands mirror each other around x = 160, the middle of the ring.
      for (const x of [30, 290]) curtain(site, x, 20, 200);
      tribune(site, 56, 276, 52);
      tribune(site, 264, 276, 52);
    },
  },
  a_core_exit1: {
    style: { ...style, open: 0.8 },
    plan: { frame: { x: -120, y: 0, width: 760, height: 240 } },
    lights: [40, 230, 385, 560].map(x => ({ x, y: 138, rx: 80, ry: 40, strength: 0.4, warm: true })),
    ground: room => {
      for (let x = 110; x < 540; x += 86) onwards(room, x, 140);
    },
    furnish: ({ site }) => {
      for (const x of [160, 450]) boiler(site, x, 103, 'mint');
      for (const x of [56, 230, 385, 548]) seedlings(site, x, 103);
      // These two hang left of x = 0, which only shows because the plan lets the frame start at
      // -120.
      boiler(site, -84, 92, 'mint', true);
      boiler(site, -34, 186, 'mint', true);
    },
  },
  a_core_exit2: {
    style: { ...style, open: 0.8 },
    lights: [58, 215, 385].map(x => ({ x, y: 112, rx: 70, ry: 40, strength: 0.45 })),
    ground: room => {
      for (let x = 60; x < 540; x += 86) onwards(room, x, 120);
    },
    furnish: ({ site }) => {
      // The boards fill the gaps between the lights at 58, 215 and 385, where the seedlings and
      // the two windows are.
      for (const x of [130, 300, 470]) board(site, x - 34, x + 34, 78, 'mint');
      // The first windows after the furnace.
      for (const x of [215, 385])
        starWindow(site, { x: x - 32, y: 42, width: 64, height: 22 }, ['honey', 'copper', 'rust'], x === 215);
      seedlings(site, 58, 83);
    },
  },
};
