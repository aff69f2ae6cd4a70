/*
 * Paints the scenery of a game's outpost as named pictures in three tables, merged into one
 * export. Most entries hand a size, a frame count and a drawing function to an imported helper.
 * That function gets a canvas and a frame number and works out all motion from the number, so
 * nothing is remembered between frames. Later paint covers earlier paint, so the order of calls is
 * the depth of a picture. The launchpad, the checkpoint and the core are split into back and front
 * pictures on canvases of equal size, so both halves share one set of coordinates.
 */
import {
  animation,
  box,
  Canvas,
  type Color,
  ellipse,
  lathe,
  mix,
  polygon,
  type Ramp,
  rope,
  still,
  toneOf,
  where,
} from '#art/kit';
import { moving, type Pictures, post, prop, solid } from '../forms';
import { stuff } from '../materials';
import { drawPerson } from '../people';
import { drawCabinet } from '../people/cabinet';
import { chanceAt, clouds, combAt } from '../sky';

/**
 * These are ramps of several tones, for c.part; a quoted name such as 'rust' is a single color,
 * for c.fill. Some words exist as both, so rust and 'rust' can't be swapped. The lilac ramp goes
 * by pearl here.
 */
const { cherry, copper, gold, jade, lilac: pearl, orchid, rust, steel } = stuff;

// The walkways: everything that flies, opens or shuts.

const jet = (good: boolean) =>
  moving(
    [56, 26],
    4,
    2,
    (c, frame) => {
      const colors: readonly Color[] = good ? ['jade', 'signalGreen', 'white'] : ['wine', 'signalRed', 'signalYellow'];
      for (let arrow = 0; arrow < 3; arrow++) {
        // The three arrows ride 7 rows apart and climb 2 rows a frame, and the remainder keeps y
        // between 1 and 21. In frame 3 they stand at 15, 8 and 1. The color hangs on the arrow, so
        // it travels along.
        const y = 21 - ((arrow * 7 + frame * 2) % 21);
        // Up is fast, down is slow: the shape says so before the color does.
        const tip = good ? -5 : 5;
        c.fill(
          polygon([
            [10, y],
            [28, y + tip],
            [46, y],
            [46, y + 4],
            [28, y + tip + 4],
            [10, y + 4],
          ]),
          colors[arrow % 3],
        );
      }
    },
    false,
  );

const launchpad = (front: boolean) =>
  moving([66, 44], 4, 4, (c, frame) => {
    // The front half is just the near lip, from row 34 down; the return keeps the pad itself out
    // of it. x / 10 runs 0.8, 1.8, 2.8 and so on, so the remainder alternates between 0.8 and 1.8,
    // and each new frame swaps the two lamp colors.
    if (front) {
      c.part(pearl, polygon('1,34 65,34 62,42 4,42'), { depth: 2 });
      for (let x = 8; x < 60; x += 10) c.fill(box(x, 37, 5, 2), (x / 10 + frame) % 2 < 1 ? 'honey' : 'amber');
      return;
    }
    c.part(pearl, [ellipse(33, 29, 32, 12)], { depth: 2 })
      .fill(ellipse(33, 27, 26, 8), 'violet')
      .fill(ellipse(33, 27, 23, 6.6), 'plum');
    c.part(orchid, polygon('5,22 8,4 58,4 61,22 56,18 10,18'), { depth: 2 });
    // One bar of the four is white at a time: bar 0, then 3, 2 and 1, so the light runs to the
    // left. The ring after it is measured as a share of the 23 by 6.6 pad: 0.25, 0.5, 0.75, and
    // 0.25 again in frame 3.
    for (let bar = 0; bar < 4; bar++) c.fill(box(16 + bar * 10, 8, 6, 5), (bar + frame) % 4 === 0 ? 'white' : 'mint');
    c.fill(
      where((x, y) => Math.abs(Math.hypot((x - 33) / 23, (y - 27) / 6.6) - 0.25 * (1 + (frame % 3))) < 0.05),
      'mint',
    ).fill(ellipse(33, 27, 4, 1.6), 'white');
  });

const barricade = moving([82, 44], 4, 3, (c, frame) => {
  for (const x of [1, 71])
    c.part(pearl, box(x, 4, 10, 34), { depth: 2 })
      .fill(box(x + 3, 9, 4, 8), frame % 2 ? 'signalRed' : 'cherry')
      .fill(ellipse(x + 5, 41, 5, 1.6), 'mint');
  // Columns 11 to 70 are exactly the gap between the two posts, so whoever moves a post has to
  // move these limits too.
  for (let row = 0; row < 3; row++)
    for (let x = 11; x < 71; x++) {
      const y = 6 + row * 8;
      // The pattern repeats every 14 columns, half of it orange. Each frame slides it 3 columns to
      // the left, and the 5 per row keeps the bars from lining up. In frame 0 the top bar is
      // orange from column 14 to 20.
      const stripe = (x + frame * 3 + row * 5) % 14 < 7;
      c.fill(box(x, y, 1, 5), stripe ? 'signalOrange' : 'cream')
        .set(x, y, stripe ? 'honey' : 'white')
        .set(x, y + 4, stripe ? 'rust' : 'sand');
    }
});

/**
 * Both carriers share this hull, and all that depends on size is derived from width. The jets sit
 * at 24 and 76 percent: columns 11 and 33 for a width of 44, columns 26 and 84 for 110.
 */
const carrier = (c: Canvas, frame: number, width: number) => {
  const y = 3;
  c.part(
    orchid,
    polygon([
      [1, y],
      [width - 1, y],
      [width - 6, y + 8],
      [6, y + 8],
    ]),
    { depth: 2 },
  ).fill(box(2, y, width - 4, 2), 'white');
  for (const x of [Math.round(width * 0.24), Math.round(width * 0.76)])
    c.fill(ellipse(x, y + 10, 4, 2.4), 'mint').fill(ellipse(x, y + 12, 2 + (frame % 2), 2), 'white');
};

/** The host in gold, twice his size: a radio cabinet on one wheel, arms wide. */
const statue = (c: Canvas, frame: number) => {
  // The arms start at columns 28 and 62, inside the body, so they are drawn before it and it hides
  // their roots. Face, grille and glint need the body beneath them and come after.
  c.part(gold, ellipse(45, 89, 8, 8), { depth: 2 }).fill(ellipse(45, 89, 3), 'rust');
  c.part(gold, [rope('28,52,2.6 12,44,2.4 7,26,2.2'), rope('62,52,2.6 78,44,2.4 83,26,2.2')], { depth: 1 });
  c.part(['honey', 'cream', 'white'], [ellipse(7, 20, 5, 5.4), ellipse(83, 20, 5, 5.4)], { depth: 1 });
  c.part(gold, [ellipse(45, 28, 22, 19), box(23, 28, 44, 52)], { depth: 5 });
  c.fill([ellipse(37, 26, 4), ellipse(53, 26, 4)], 'rust').fill([ellipse(36, 25, 2), ellipse(52, 25, 2)], 'white');
  c.fill(ellipse(45, 42, 15, 8), 'rust').fill(ellipse(45, 42, 13, 6.4), 'bark');
  // The parabola bends the row of dots into a smile: the middle one lands on row 44, the outer two
  // on row 41.
  for (let dot = -5; dot <= 5; dot++)
    c.fill(box(44 + dot * 2, 42 + Math.round(2.4 - (dot / 5) ** 2 * 3), 1, 1), 'honey');
  for (let bar = 0; bar < 5; bar++)
    c.fill(box(31 + bar * 6, 56, 3, 18), 'amber').fill(box(31 + bar * 6, 56, 1, 18), 'rust');
  // A glint in the shape of a cross, with its center at column 26 + frame * 10, so it crosses the
  // body from column 26 to 56 in four frames.
  c.fill([box(26 + frame * 10, 32, 1, 9), box(22 + frame * 10, 36, 9, 1)], 'white');
};

/**
 * The const helpers above are read while this table is being built, so they must stay above it.
 * checkpoint and spire are function declarations, which are hoisted, and may stand below.
 */
const walkways: Pictures = {
  iooABooster: jet(true),
  iooABoosterBad: jet(false),
  iooABoosterStrut: moving([86, 38], 2, 2, (c, frame) => {
    // A distance of 1 is the ellipse of 42 by 18 around (43, 19). Keeping 0.77 to 0.99 leaves a
    // hollow ring, and the four lamps sit on that band: the left one is at 39 / 42, about 0.93.
    c.part(
      pearl,
      where((x, y) => Math.abs(Math.hypot((x - 43) / 42, (y - 19) / 18) - 0.88) < 0.11),
      { depth: 2 },
    );
    for (const [x, y] of [
      [4, 19],
      [82, 19],
      [43, 3],
      [43, 35],
    ] as const)
      c.part(gold, ellipse(x, y, 3.4), { depth: 1 }).fill(ellipse(x, y, 1.4), frame ? 'honey' : 'white');
  }),
  iooALaunchpad: launchpad(false),
  iooALaunchpadAbove: launchpad(true),
  iooABarricade: barricade,
  iooACarrier: moving([44, 19], 4, 3, (c, frame) => carrier(c, frame, 44)),
  iooAMegacarrier: moving([110, 24], 4, 4, (c, frame) => {
    carrier(c, frame, 110);
    // x / 12 is a whole number here, so odd and even lamps differ and trade colors with each
    // frame. They lie on the hull, so they have to follow the call to carrier.
    for (let x = 12; x < 100; x += 12) c.fill(box(x, 6, 6, 2), (x / 12 + frame) % 2 < 1 ? 'honey' : 'violet');
  }),
  iooAStatue: moving([90, 98], 4, 7, statue),
  iooAPuzzledoor: moving([12, 64], 5, 2, (c, frame) => {
    // Seen along the passage: a thick leaf that sinks.
    const top = 2 + frame * 14;
    // The foot stays at row 62 while the top goes down: the leaf is 60, 46, 32 and 18 rows high.
    // In frame 4 it is left out and the passage shows just the sill, which is painted last so that
    // the leaf seems to sink behind it.
    if (frame < 4) {
      c.part(pearl, box(1, top, 10, 62 - top), { depth: 2 });
      for (let y = top + 5; y < 58; y += 9) c.fill(box(3, y, 5, 5), 'signalPurple').fill(box(3, y, 5, 1), 'white');
    }
    c.fill(box(1, 59, 10, 4), 'violet').fill(box(1, 59, 10, 1), 'honey');
  }),
  ...Object.fromEntries(
    [false, true].map(dark => [
      dark ? 'iooAPuzzlenodeDark' : 'iooAPuzzlenode',
      moving([20, 20], 7, 2, (c, frame) => {
        // The rim and the glow tell the two nodes apart until frame 6, when both turn to the same
        // green.
        const glow: Color = frame === 6 ? 'signalGreen' : dark ? 'signalCyan' : 'signalPurple';
        const rim: Ramp = dark ? steel : orchid;
        c.part(rim, polygon('4,5 16,5 18,17 2,17'), { depth: 1 });
        c.fill(ellipse(10, 11, 6, 4.6), 'ink').fill(ellipse(10, 11, 5, 3.8), mix('pitch', glow, frame / 6));
        // The spark starts in frame 2 with radii of 1.18 by 0.88 and reaches 2.54 by 1.84 in frame
        // 6. It stays tinted by the glow up to frame 4 and is white from frame 5.
        if (frame > 1)
          c.fill(ellipse(9, 10, 0.5 + frame * 0.34, 0.4 + frame * 0.24), frame > 4 ? 'white' : mix(glow, 'white', 0.4));
      }),
    ]),
  ),
  iooAPterm: moving([42, 56], 5, 3, (c, frame) => {
    // By frame this gives mint, signalRed, wine, signalGreen, jade. One value colors both the edge
    // of the screen and the strip on the stand, so the two can't disagree.
    const state: Color =
      frame === 0 ? 'mint' : frame < 3 ? (frame === 1 ? 'signalRed' : 'wine') : frame === 3 ? 'signalGreen' : 'jade';
    c.part(pearl, polygon('12,32 30,32 35,54 7,54'), { depth: 3 })
      .fill(box(5, 51, 32, 4), 'violet')
      .fill(box(5, 51, 32, 1), 'honey');
    solid(c, { x: 1, y: 2, width: 40, height: 28, top: 3 }, orchid);
    // The black box is one pixel smaller on each side, which leaves the state color as a thin
    // frame. The order of these two fills matters.
    c.fill(box(2, 7, 38, 19), state)
      .fill(box(3, 8, 36, 17), 'black')
      .fill([box(17, 38, 8, 4)], state)
      .fill([box(15, 45, 3, 2), box(20, 45, 3, 2), box(25, 45, 3, 2)], 'plum');
  }),
  iooASign: prop([22, 32], c => {
    post(c, 9, 14, 4, 17, gold);
    c.part(pearl, [box(1, 3, 20, 12)], { depth: 2 })
      .fill([box(4, 6, 13, 1), box(4, 9, 9, 1)], 'violet')
      .fill(polygon('14,10 18,8 18,12'), 'cherry');
  }),
  // This is a function, so the large canvas is painted when it is called and not while the table
  // is built.
  iooAPrimespire: () => still(spire()),
  iooACheckpointUnder: prop([56, 136], c => checkpoint(c, 'far')),
  iooACheckpointOver: prop([56, 136], c => checkpoint(c, 'near')),
  iooASlantedSecurityField: moving(
    [24, 114],
    6,
    3,
    (c, frame) => {
      for (let x = 0; x < 22; x++)
        for (let up = 0; up < 36; up++) {
          // Each column stands 3 or 4 rows lower than the one to its left, which gives the slant.
          // The foot goes from row 36 at x = 0 to row 110 at x = 21, and up counts 36 rows from
          // there.
          const y = 36 + Math.round(x * 3.5) - up;
          const { wall, column, row } = combAt(y, up, 12);
          // The frame isn't passed to combAt or chanceAt, it is just compared with a number drawn
          // for the cell. A chance of 0.4 gives floor(2.4) = 2, so that cell lights up in frame 2
          // alone.
          const lit = Math.floor(chanceAt(column, row, 5) * 6) === frame;
          c.blend(x, y, wall ? 'white' : 'orchid', wall ? 0.8 : lit ? 0.7 : 0.34);
        }
    },
    false,
  ),
};

/** A gate that stands askew across a hall: its near post and its lamps cover who walks through, its far post doesn't. */
function checkpoint(c: Canvas, part: 'near' | 'far'): void {
  // foot is the row on which the post stands, and everything else is measured up from it. That
  // lets the same post serve at both ends of the gate.
  const column = (x: number, foot: number) => {
    c.part(cherry, box(x, foot - 44, 12, 44), { depth: 3 })
      .part(gold, [ellipse(x + 6, foot - 45, 7, 4)], { depth: 1 })
      .fill(box(x - 1, foot - 5, 14, 5), 'wine')
      .fill(box(x - 1, foot - 5, 14, 1), 'honey');
    c.fill(box(x + 4, foot - 34, 4, 6), 'signalGreen').set(x + 4, foot - 34, 'white');
  };
  if (part === 'far') {
    column(8, 55);
    return;
  }
  column(38, 134);
  // Lamps on a slack cable join both, above all heads.
  const cable = (way: number) => [14 + way * 30, 9 + way * 79 + way * (1 - way) * 34] as const;
  // way runs from the far post at (14, 9) to the near one at (44, 88), just above their caps, and
  // the product term lets the cable sag by 8.5 rows at the middle. At its steepest the cable falls
  // 113 rows per unit of way, so a step of 0.005 is about half a row and leaves no gaps.
  for (let way = 0; way <= 1; way += 0.005) c.set(...cable(way), 'copper');
  for (const [index, way] of [0.14, 0.3, 0.46, 0.62, 0.78].entries()) {
    // The lamps are built from whole pixels, so the point is rounded first: way 0.46 gives (28,
    // 54). The cast is needed because map returns a plain number[] and not a pair.
    const [x, y] = cable(way).map(Math.round) as [number, number];
    c.fill(box(x - 1, y + 1, 3, 2), 'rust')
      .fill([box(x - 2, y + 3, 5, 4), box(x - 1, y + 7, 3, 1)], index % 2 ? 'mint' : 'honey')
      .fill(box(x - 1, y + 4, 1, 2), 'white');
  }
}

/** The spire that every path shows. The game grays it, so decks, rings and dishes stand clear of each other. */
function spire(): Canvas {
  const c = new Canvas(400, 360);
  const x = 200;
  // Draws half a ring: the far half above the center row, or the near half below it. It takes two
  // calls, one before the tower and one after, for the ring to pass around it.
  const hoop = (y: number, rx: number, ry: number, near: boolean) =>
    c.part(
      pearl,
      where((px, py) => {
        const out = Math.hypot((px - x) / rx, (py - y) / ry);
        return out > 0.8 && out < 1 && (near ? py >= y : py < y);
      }),
      { depth: 2, drop: 1 },
    );
  // side mirrors the dish, far is its distance from the axis, and root is the row where its arm
  // leaves the tower. The arm ends inside the bowl and is painted first, so the bowl covers the
  // joint.
  const dish = (side: -1 | 1, far: number, y: number, r: number, root: number) => {
    const at = x + side * far;
    c.part(pearl, rope(`${x},${root},3.4 ${at - side * r * 0.3},${y + r * 0.5},2.6`), { depth: 2 });
    // The slanted line through the center keeps only the lower part of the disc. The tip of the
    // rod lies on the open side: with r = 20 the test gives 10 * 0.6 - 16 = -10.
    c.part(
      pearl,
      where((px, py) => Math.hypot(px - at, py - y) < r && (px - at) * side * 0.6 + (py - y) > 0),
      {
        depth: 6,
      },
    );
    c.part(pearl, rope(`${at},${y + 4},1 ${at + side * r * 0.5},${y - r * 0.8},1`), { depth: 1, raw: true });
    c.part(pearl, ellipse(at + side * r * 0.5, y - r * 0.8, 3.4), { depth: 1 });
  };
  // half is the widest radius, reached 6 rows below top, and the windows sit on that row. The dome
  // goes first so that the body overlaps its foot.
  const deck = (top: number, half: number, dome: number) => {
    c.part(pearl, lathe(x, `${top - dome},4 ${top - dome * 0.6},${half * 0.42} ${top},${half * 0.6}`), { depth: 7 });
    c.part(
      pearl,
      lathe(x, `${top},${half * 0.7} ${top + 6},${half} ${top + 12},${half * 0.9} ${top + 24},${half * 0.3}`),
      {
        depth: 8,
        drop: 5,
        rim: 2,
      },
    );
    // Starting at 8 - half and stopping before half - 8 keeps the windows off the rounded ends.
    // The chance leaves some of them out.
    for (let i = 8 - half; i < half - 8; i += 7)
      if (chanceAt(i, top, 4) < 0.8) c.fill(box(x + i, top + 6, 4, 3), 'plum');
  };
  // From the lamp at the top down to the quay; what lies in front is drawn later.
  c.part(pearl, [rope(`${x},8,1.4 ${x},84,3`)], { depth: 2, raw: true }).part(pearl, ellipse(x, 8, 5), { depth: 2 });
  for (const [y, half] of [
    [28, 9],
    [40, 15],
    [52, 9],
  ] as const)
    c.part(pearl, rope(`${x - half},${y},1.3 ${x + half},${y},1.3`), { depth: 1, raw: true });
  hoop(158, 128, 26, false);
  // The profile is a list of pairs, a row and the radius there, from top to bottom. The tower
  // stands between the two calls to hoop and hides the middle of the far half.
  c.part(pearl, lathe(x, '92,10 150,13 220,17 300,24 360,40'), { depth: 8, rim: 3 });
  for (let y = 122; y < 350; y += 9)
    for (let i = -8; i <= 6; i += 7) if (chanceAt(i, y, 9) < 0.7) c.fill(box(x + i, y, 3, 4), 'plum');
  deck(86, 44, 18);
  hoop(158, 128, 26, true);
  // The pods hang at 122 from the axis, which lies on the ring's band of 102.4 to 128, and they
  // follow the near half so that they cover it.
  for (const side of [-1, 1])
    c.part(pearl, [box(x + side * 122 - 9, 146, 18, 24), rope(`${x + side * 122},170,2 ${x + side * 122},186,1`)], {
      depth: 4,
    });
  dish(1, 74, 112, 20, 138);
  dish(-1, 92, 222, 26, 252);
  deck(226, 66, 10);
  dish(1, 122, 268, 24, 292);
  deck(302, 108, 14);
  // The cords start at row 312, on the lowest deck, so they are drawn after it. The longest, 34,
  // puts its bulb's lower edge at row 359, just inside the 360 rows; a longer one would be cut.
  for (const [i, long] of [
    [-92, 22],
    [-62, 34],
    [64, 30],
    [92, 18],
  ] as const)
    c.part(pearl, [rope(`${x + i},312,1 ${x + i},${314 + long},1`), ellipse(x + i, 318 + long, 6, 7)], { depth: 3 });
  return c;
}

// The core: a furnace for all of the outpost, hung in the middle of its hall.

type CoreMood = 'calm' | 'critical';

/**
 * The back picture holds the shaft, the pipes, the glow, the inner ribs and the sparks; the front
 * one holds only the outer ribs with their collars and bolts. The mood picks the colors of the
 * glow and adds ripples and sparks, all of them in the back.
 */
function core(frame: number, mood: CoreMood, front: boolean): Canvas {
  const c = new Canvas(240, 330);
  const x = 120;
  const glow: readonly Color[] =
    mood === 'calm'
      ? ['rust', 'copper', 'amber', 'honey', 'white']
      : ['wine', 'signalRed', 'signalOrange', 'signalYellow', 'white'];
  if (!front) {
    c.part(
      ['ink', 'bark', 'rust'],
      [
        polygon([
          [x - 46, 330],
          [x - 30, 206],
          [x + 30, 206],
          [x + 46, 330],
        ]),
      ],
      { depth: 8 },
    );
    // The boxes are 12 wide and placed by their left edge, so -88 and 76 put the two pipes at
    // equal distances from the axis. Every 22 rows a copper band of 3 rows goes round them.
    for (let y = 0; y < 330; y++)
      for (const side of [-88, 76])
        c.fill(box(x + side, y, 12, 1), y % 22 < 3 ? 'copper' : toneOf(['ink', 'bark', 'rust'], y % 2 ? 1 : 1.3, 2));
    // The heart of it beats in rings.
    for (let j = -78; j <= 78; j++)
      for (let i = -66; i <= 66; i++) {
        const away = Math.hypot(i / 66, j / 78);
        if (away > 1) continue;
        // Brightness falls from the center to the rim by 3.4, and drifting clouds break it up. In
        // the critical mood the sine sends rings outward. Three frames turn it by 6, close to a
        // full circle of 6.28, so the rings close up well when the animation starts over.
        const wave =
          clouds(i / 21 + frame * 0.9, j / 21 - frame * 0.6, 3) * 1.9 +
          (1 - away) * 3.4 -
          0.7 +
          (mood === 'critical' ? Math.sin(away * 14 - frame * 2) * 0.8 : 0);
        c.set(x + i, 132 + j, toneOf(glow, wave, 1));
      }
  }
  // Ribs close round the glow; the front ones are a picture of their own.
  for (const side of front ? [-1, 1] : [-1, 0, 1]) {
    // The front ribs bow out to about 78, beyond the glow's half width of 66, so they frame it;
    // the inner ones cross it at 34.
    const bow = (front ? 74 : 34) * side;
    c.part(
      front ? copper : ['ink', 'bark', 'rust'],
      rope([
        [x + bow * 0.4, 34, 6],
        [x + bow, 84, 7],
        [x + bow * 1.06, 132, 8],
        [x + bow, 184, 7],
        [x + bow * 0.4, 232, 6],
      ]),
      { depth: 3 },
    );
  }
  // The collars come after the ribs because they cover their ends.
  for (const y of [34, 230]) c.part(front ? copper : rust, ellipse(x, y, 46, 13), { depth: 4 });
  if (front)
    for (let bolt = -4; bolt <= 4; bolt++)
      c.fill([ellipse(x + bolt * 10, 34 + Math.abs(bolt) * -0.6, 1.6), ellipse(x + bolt * 10, 231, 1.6)], 'honey');
  if (mood === 'critical' && !front)
    for (let spark = 0; spark < 9; spark++) {
      // Nine sparks at 0.7 make 6.3, almost exactly a full circle, so they stand evenly round the
      // core. Each frame turns them by 1.3, a bit less than two gaps, so they seem to jump.
      const angle = spark * 0.7 + frame * 1.3;
      // out = 1 is the edge of the glow. A spark starts inside it at 0.9 and leaves it by way of
      // 1.16 and 1.4, and the small turns give it its kink.
      const at = (out: number, turn: number) => [
        x + 66 * out * Math.cos(angle + turn),
        132 + 78 * out * Math.sin(angle + turn),
      ];
      const [a, b, d] = [at(0.9, 0), at(1.16, 0.12), at(1.4, -0.04)];
      c.fill(
        [
          rope([
            [...a, 1.2],
            [...b, 1],
          ]),
          rope([
            [...b, 1],
            [...d, 0.6],
          ]),
        ],
        'signalYellow',
      );
    }
  return c.outline('ink');
}

/** Strokes of light that run along the six-sided plates: twelve pieces that join from plate to plate. */
const strokes: readonly (readonly [x0: number, y0: number, x1: number, y1: number])[] = [
  [0, 10, 3, 10],
  [3, 10, 4.5, 7.5],
  [4.5, 7.5, 6, 5],
  [6, 5, 10, 5],
  [10, 5, 14, 5],
  [14, 5, 15.5, 7.5],
  [15.5, 7.5, 17, 10],
  [17, 10, 20, 10],
  [17, 10, 15.5, 12.5],
  [15.5, 12.5, 14, 15],
  [4.5, 12.5, 6, 15],
  [3, 10, 4.5, 12.5],
];

const works: Pictures = {
  iooACORE: () =>
    animation(
      [0, 1, 2, 3].map(frame => core(frame, 'calm', false)),
      5,
    ),
  iooACOREOverlay: () =>
    animation(
      [0, 1, 2, 3].map(frame => core(frame, 'calm', true)),
      5,
    ),
  iooACORECritical: () =>
    animation(
      [0, 1, 2].map(frame => core(frame, 'critical', false)),
      1,
    ),
  iooACorecolumn: moving([36, 60], 4, 5, (c, frame) => {
    c.part(['ink', 'bark', 'rust'], box(6, 6, 24, 48), { depth: 4 }).fill(box(12, 10, 12, 42), 'ink');
    // One wave is 7.6 * 2π, about 48 rows, and four frames of 12 rows add up to the same, so the
    // glow climbs without a jump. The end pieces come later and cover the lowest rows.
    for (let y = 10; y < 52; y++)
      c.fill(
        box(13, y, 10, 1),
        toneOf(['rust', 'copper', 'amber', 'honey'], 1.5 + Math.sin((y + frame * 12) / 7.6) * 1.6, 1),
      );
    for (const y of [1, 50]) c.part(copper, box(2, y, 32, 9), { depth: 2 });
  }),
  iooAFloorsegment: moving(
    [20, 20],
    12,
    2,
    (c, frame) => {
      // The frame is the index into strokes, so the frame count of 12 has to match the length of
      // that list.
      const [x0, y0, x1, y1] = strokes[frame];
      // Three samples per pixel leave no holes: the first stroke is 3 long and gets 10 points. No
      // stroke may have zero length, since length is a divisor. Math.min is there for the stroke
      // that ends at x = 20, one column past the tile.
      const length = Math.ceil(Math.hypot(x1 - x0, y1 - y0) * 3);
      for (let step = 0; step <= length; step++)
        c.set(Math.min(19, x0 + ((x1 - x0) * step) / length), y0 + ((y1 - y0) * step) / length, 'white');
    },
    false,
  ),
  iooACoreswitch: moving([20, 22], 2, 2, (c, frame) => {
    // Knob and lamp trade places: in frame 0 the knob is down and the lamp shows above it, in
    // frame 1 it is the other way round.
    c.part(rust, box(2, 2, 16, 18), { depth: 2 })
      .fill(box(5, 5, 10, 12), 'ink')
      .fill(box(6, frame ? 6 : 11, 8, 5), frame ? 'signalCyan' : 'fog')
      .fill(box(6, frame ? 6 : 11, 8, 1), 'white')
      .fill(box(6, frame ? 13 : 7, 8, 2), frame ? 'petrol' : 'wine');
  }),
  iooABigAssDoor: prop([122, 92], c => {
    c.part(['ink', 'bark', 'rust'], [polygon('2,91 10,14 30,2 92,2 112,14 120,91')], { depth: 5 }).part(
      copper,
      polygon('18,91 24,20 98,20 104,91'),
      { depth: 4 },
    );
    // The stripes repaint only pixels that already hold something, so they need both parts of the
    // door beneath them. The seam follows, and runs through the band.
    for (let x = 20; x < 102; x++)
      for (let y = 56; y < 66; y++) if (c.get(x, y)) c.set(x, y, (x + y) % 20 < 10 ? 'honey' : 'ink');
    c.fill(box(60, 20, 2, 71), 'ink')
      .part(steel, ellipse(61, 42, 12), { depth: 3 })
      .fill([box(59, 33, 4, 18), box(52, 40, 18, 4)], 'iron');
  }),
  iooADrawbridge: prop(
    [40, 40],
    c => {
      // Planks are 10 rows high and alternate in tone, so the pattern repeats every 20 rows. Two
      // repeats fill the 40, and tiles set one below the other carry on without a break.
      for (let y = 0; y < 40; y += 10)
        c.fill(box(0, y, 40, 10), y % 20 ? 'rust' : mix('rust', 'copper', 0.5))
          .fill(box(0, y, 40, 1), 'amber')
          .fill(box(0, y + 9, 40, 1), 'bark')
          .fill([box(4, y + 4, 2, 2), box(34, y + 4, 2, 2)], 'honey');
      c.fill([box(0, 0, 1, 40), box(39, 0, 1, 40)], 'copper');
    },
    false,
  ),
  iooAConveyor: moving(
    [40, 20],
    7,
    1,
    (c, frame) => {
      c.fill(box(0, 0, 40, 20), 'iron')
        .fill([box(0, 0, 3, 20), box(37, 0, 3, 20)], 'mint')
        .fill([box(3, 0, 1, 20), box(36, 0, 1, 20)], 'ink');
      for (let y = 0; y < 20; y++) {
        // JavaScript's remainder keeps the sign, hence the second + 20: for y = 0 in frame 1 it
        // turns -3 into 17. The belt moves down 3 rows a frame, 18 by the last one, and the
        // restart adds the 2 that complete 20.
        const along = (((y - frame * 3) % 20) + 20) % 20;
        if (along % 10 === 0) c.fill(box(4, y, 32, 1), 'slate');
        // A lozenge points nowhere: some of the belts run up, and some down.
        const width = 4 * Math.min(along - 4, 9 - along) + 2;
        // The width is positive only for along from 4 to 9, where it runs 2, 6, 10, 10, 6, 2. That
        // is one lozenge for every 20 rows.
        if (width > 0) c.fill(box(20 - width / 2, y, width, 1), 'lime');
      }
    },
    false,
  ),
};

const lab: Pictures = {
  iooADtTubes: moving([42, 46], 4, 6, (c, frame) => {
    for (let tube = 0; tube < 3; tube++) {
      const x = 1 + tube * 14;
      const liquid: Color = (['coral', 'aqua', 'honey'] as const)[tube];
      c.part(steel, [box(x, 1, 12, 5), box(x, 38, 12, 7)], { depth: 1 })
        .fill(box(x + 1, 6, 10, 32), mix(liquid, 'ink', 0.45))
        .fill(box(x + 2, 6, 2, 32), mix(liquid, 'white', 0.3))
        .fill(box(x + 10, 6, 1, 32), mix(liquid, 'ink', 0.65));
      // Bubbles rise 7 rows a frame within a span of 28, so four frames bring them back to where
      // they began. They stay between rows 8 and 35, inside the glass.
      for (let bubble = 0; bubble < 3; bubble++)
        c.set(x + 4 + ((bubble * 3 + tube) % 5), 35 - ((bubble * 11 + frame * 7 + tube * 4) % 28), 'white');
      c.fill(rope(`${x + 6},33,1.2 ${x + 5},26,1 ${x + 6 + (frame % 2)},19,.8`), liquid).fill(
        ellipse(x + 6.5 + (frame % 2), 17, 2),
        liquid,
      );
    }
  }),
  ...Object.fromEntries(
    [false, true].map(water => [
      water ? 'iooAMonitorguyWater' : 'iooAMonitorguy',
      () => {
        // The player as the cameras see them: small, from the side, in four tones.
        const walk = drawPerson(water ? 'iocTamselRightWater' : 'iocTamselRight')!.frames.slice(0, 4);
        // Only the first four frames are used, each at half size. The ! takes for granted that
        // both names exist in the people pictures; a renamed one would pass the compiler and fail
        // when this runs.
        return animation(
          walk.map(frame => Canvas.of(frame).scaled(Math.round(frame.width / 2), Math.round(frame.height / 2))),
          5,
        );
      },
    ]),
  ),
  iooAScreenborder: prop(
    [80, 66],
    c => {
      c.part(steel, box(0, 1, 80, 64), { depth: 3 })
        .fill(box(5, 6, 70, 52), 'ink')
        .fill(box(6, 7, 68, 50), 0)
        .fill([box(4, 61, 6, 2), box(13, 61, 6, 2)], 'lime')
        .fill(box(66, 61, 8, 2), 'coral');
    },
    false,
  ),
  // The glass of the sets on the laboratory's walls: Vexalon's old shows, and Tessop's notes beside them.
  iooAXterm: prop(
    [42, 32],
    c => {
      // The cabinet gets a canvas of its own, 25 by 19, which keeps it within the violet field and
      // off the lines of text at its right.
      c.fill(box(3, 3, 36, 24), 'jade')
        .fill(box(4, 4, 34, 22), 'pine')
        .fill(box(5, 5, 25, 20), 'violet');
      // As near as on television.
      c.put(drawCabinet(new Canvas(25, 19), 12, 'laugh'), 5, 6);
      for (const [row, length] of [5, 3, 6, 4, 5].entries())
        c.fill(box(31, 7 + row * 4, length, 1), row === 2 ? 'white' : 'lime');
    },
    false,
  ),
  iooARecycler: prop([38, 50], c => {
    solid(c, { x: 1, y: 6, width: 36, height: 43, top: 5 }, jade);
    c.fill(box(6, 15, 26, 9), 'ink').fill(box(7, 16, 24, 2), 'slate');
    for (let arrow = 0; arrow < 3; arrow++) {
      // The arrows start a third of a circle apart, the first at the top. Each body covers 1.3 of
      // its 2.09 and the head sits at 1.5, so a gap stays before the next arrow.
      const angle = (arrow * Math.PI * 2) / 3 - 1.57;
      c.fill(
        rope([
          [19 + 7 * Math.cos(angle), 36 + 6 * Math.sin(angle), 1.2],
          [19 + 7 * Math.cos(angle + 1.3), 36 + 6 * Math.sin(angle + 1.3), 1.2],
        ]),
        'white',
      ).fill(ellipse(19 + 7 * Math.cos(angle + 1.5), 36 + 6 * Math.sin(angle + 1.5), 2.2), 'white');
    }
    c.fill(rope('10,6,.8 14,0,.8 18,4,.8'), 'mist');
  }),
  iooALabtable: moving([104, 52], 2, 10, (c, frame) => {
    // Cables, cups, three screens: somebody lives here.
    for (const x of [5, 92]) post(c, x, 34, 6, 17, steel);
    // The slab begins at row 26 and the legs at 34, so it has to be drawn after them to hide their
    // tops.
    solid(c, { x: 1, y: 26, width: 102, height: 13, top: 7 }, ['fog', 'white', 'white']);
    for (const [x, width] of [
      [8, 24],
      [36, 32],
      [72, 24],
    ] as const) {
      c.part(['ink', 'slate', 'iron'], box(x, 6, width, 19), { depth: 2 }).fill(
        box(x + 2, 8, width - 4, 14),
        frame ? 'petrol' : 'pitch',
      );
      // As long as nobody sits here, they sleep.
      if (frame)
        c.fill([box(x + 4, 11, width - 12, 1), box(x + 4, 14, width - 9, 1), box(x + 4, 17, width - 14, 1)], 'aqua');
      else c.fill(box(x + width - 6, 20, 2, 1), 'jade');
    }
    c.fill([box(29, 24, 5, 5), box(70, 25, 4, 4)], 'coral')
      .fill(box(40, 28, 22, 3), 'mist')
      .fill(rope('86,32,.8 94,36,.8 90,44,.8 97,51,.8'), 'slate');
    // The cushion of whoever sits here at night. They are drawn by themselves, and so is a visitor at the screens.
    c.part(stuff.lime, [ellipse(52, 47, 11, 4)], { depth: 2 }).fill([box(47, 46, 2, 2), box(55, 46, 2, 2)], 'jade');
  }),
  iooAWorkstation: moving([62, 48], 2, 10, (c, frame) => {
    for (const x of [4, 52]) post(c, x, 32, 6, 15, steel);
    solid(c, { x: 1, y: 25, width: 60, height: 11, top: 6 }, ['fog', 'white', 'white']);
    c.part(['ink', 'slate', 'iron'], box(12, 3, 38, 21), { depth: 2 }).fill(
      box(14, 5, 34, 16),
      frame ? 'teal' : 'pitch',
    );
    // Frame 0 leaves the screen dark, and frame 1 puts the text on it. The keyboard and the cup
    // lie outside this test because they look the same in both.
    if (frame)
      c.fill([box(17, 8, 14, 4), box(17, 14, 22, 1), box(17, 17, 18, 1)], 'ice').fill(ellipse(42, 10, 3), 'lime');
    c.fill(box(20, 27, 22, 3), 'mist').fill(box(45, 27, 4, 3), 'white');
  }),
};

/**
 * With spreads, a name used in two tables silently takes the later picture, so names have to be
 * unique across all three.
 */
export const halcyraWorks: Pictures = { ...walkways, ...works, ...lab };
