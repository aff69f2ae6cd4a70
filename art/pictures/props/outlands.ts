/*
 * Draws the furniture, food, devices and night shades of one region, and gathers them in a table
 * from key to drawing function. Still things go through prop or still; changing ones go through
 * moving, which calls the painter with a canvas and a frame number. That number is sometimes a
 * step in a loop and sometimes a state, such as a pressed button or a spoiled pie, so the count
 * given to moving must agree with the cases in the painter. Painters work from back to front and
 * borrow plate, bin, cactus and the armchair from the household.
 */
import { box, Canvas, type Color, ellipse, mix, polygon, type Ramp, rope, still, tick, toneOf, where } from '#art/kit';
import type { Drawing, Variant } from '#art/types';
import { moving, type Pictures, post, prop, type Size, solid } from '../forms';
import { stuff } from '../materials';
import { chanceAt, combAt, halo } from '../sky';
import { armrests, bin, cactus, cushions, plate } from './household';

const { copper, teal, clay, steel, petrol } = stuff;

/** A round button in the floor. */
const button = moving([20, 20], 2, 3, (c, frame) => {
  // Frame 1 is the raised, lit button. Its cap moves up from 11.6 to 8.4, and the petrol box fills
  // the side that comes into view; it must be drawn before the cap.
  const up = frame === 1;
  c.part(copper, ellipse(10, 12, 8, 5.4), { depth: 1 });
  if (up) c.fill(box(4, 8, 12, 4), 'petrol');
  c.part(up ? teal : ['ink', 'abyss', 'petrol'], ellipse(10, up ? 8.4 : 11.6, 6, 3.6), {
    depth: 1,
    line: up ? 'petrol' : 'ink',
  });
  if (up) c.fill(ellipse(9, 7.6, 2.6, 1.2), 'ice');
});

type Lamp = readonly [rim: Color, glass: Color, core: Color];
/**
 * Indexed by the frame number. The list is as long as the frame count given to moving, and both
 * have to grow together.
 */
const indicators: readonly Lamp[] = [
  ['slate', 'abyss', 'petrol'],
  ['honey', 'signalYellow', 'white'],
  ['leaf', 'signalGreen', 'white'],
  ['teal', 'signalCyan', 'white'],
  ['cherry', 'signalRed', 'blush'],
  ['wine', 'cherry', 'signalRed'],
  ['iron', 'petrol', 'aqua'],
];

/** A square of glass that remembers who stood on it. */
const indicator = moving([20, 20], 7, 3, (c, frame) => {
  const [rim, glass, core] = indicators[frame];
  c.fill(box(2, 3, 16, 15), rim)
    .fill(box(2, 3, 16, 1), mix(rim, 'white', 0.35))
    .fill(box(4, 5, 12, 11), 'ink');
  c.fill(box(5, 6, 10, 9), glass).fill([box(6, 7, 5, 1), box(6, 7, 1, 4)], core);
  // Frames 1 to 4 get a glowing middle as well; the dark first lamp and the last two show only the
  // angular gleam in their upper left corner.
  if (frame > 0 && frame < 5) c.fill(ellipse(10, 10.5, 3, 2.6), core);
});

/** Half a gate: copper staves that sink into the floor, lower in the middle, where a button lies behind them. */
const gate = moving(
  [60, 40],
  6,
  2,
  (c, frame) => {
    // Frame 0 stands at full height, frame 1 is 6 rows down, and frame 5 has sunk all 29. From
    // then on only the slot in the floor is drawn.
    const sunk = Math.round((frame / 5) * 29);
    const staves = [3, 13, 23, 33, 43, 53];
    if (sunk < 29) {
      const bars = c.blank();
      // The squared cosine is 1 in the middle and 0 at both ends, and y grows downwards, so the
      // middle hangs 12 rows lower. When closed, the outermost stave starts from row 7 and the
      // third from row 17.
      const topAt = (x: number) => 6 + sunk + Math.round(12 * Math.cos(((x - 30) / 60) * Math.PI) ** 2);
      for (const x of staves) {
        const top = topAt(x + 2);
        post(bars, x, top + 3, 4, 36, copper);
        bars.fill(ellipse(x + 2, top + 2, 2), 'amber');
      }
      const rail = (x: number, y: number, width: number) =>
        bars
          .fill(box(x, y, width, 3), 'copper')
          .fill(box(x, y, width, 1), 'amber')
          .fill(box(x, y + 2, width, 1), 'rust');
      // Drawn column by column, because the upper rail has to follow the curve of the staves.
      for (let x = 1; x < 59; x++) rail(x, topAt(x + 0.5) + 6, 1);
      rail(1, sunk + 29, 58);
      // The outline is made on a canvas of their own, around the bars alone, and then everything
      // from row 36 down is cut off. That cut makes the staves vanish into the slot instead of
      // sliding over it.
      c.put(bars.outline('ink').crop(0, 0, 60, 36));
    }
    c.fill(box(0, 35, 60, 5), 'ink')
      .fill(box(1, 36, 58, 3), 'rust')
      .fill(box(1, 36, 58, 1), 'copper');
    for (const x of staves) c.fill(box(x, 36, 4, 2), sunk ? 'ink' : 'copper');
  },
  false,
);

/** A slim post with a light on top; six of them are a fence. */
const pylon = moving([8, 30], 6, 2, (c, frame) => {
  // Over the six frames the post is 24, 19, 14, 10, 5 and 0 high. Its top is always 27 - up, so
  // the light sinks with it while the foot stays.
  const up = Math.round(24 * (1 - frame / 5));
  if (up > 2) {
    post(c, 2, 27 - up, 4, up, steel);
    const lit = frame < 3;
    c.fill(box(2, 27 - up, 4, 4), lit ? 'aqua' : 'petrol')
      .fill(box(3, 27 - up, 1, 2), lit ? 'white' : 'teal')
      .fill(box(2, 31 - up, 4, 1), 'copper');
    // This small light keeps its place at row 18, so it is left out once the sinking head would
    // reach it.
    if (up > 12) c.fill(box(3, 18, 2, 1), 'aqua');
  }
  c.fill(box(1, 26, 6, 3), 'iron').fill(box(1, 26, 6, 1), up > 2 ? 'fog' : 'teal');
});

/** A pad that says whether one may cross it: awake it shows a cross, and a ring that closes in; then two feet. */
const quantumpad = moving([40, 28], 17, 2, (c, frame) => {
  // The frame number is a state here: 0 at rest, 1 and 15 refused, 2 to 13 awake, 14 open, 16
  // armed. Only the awake frames form a movement.
  const failed = frame === 1 || frame === 15;
  const awake = frame >= 2 && frame <= 13;
  const open = frame === 14;
  const armed = frame === 16;
  c.part(stuff.iron, ellipse(20, 15, 18.4, 10.6), { depth: 2 });
  const glass: Color = failed ? 'wine' : awake ? 'rust' : open ? 'leaf' : 'abyss';
  c.fill(ellipse(20, 13.6, 15.6, 8.2), 'ink').fill(ellipse(20, 13.6, 14.6, 7.4), glass);
  // The size is a share of the glass's two radii, so 1 would lie on its border; the ring is 0.075
  // wide to either side.
  const ring = (size: number, color: Color) =>
    c.fill(
      where((x, y) => Math.abs(Math.hypot((x - 20) / 14.6, (y - 13.6) / 7.4) - size) < 0.075),
      color,
    );
  // Refusal shows two red rings. Awake, one ring shrinks from 0.95 to about 0.74 within six frames
  // and starts anew, twice in the twelve frames.
  if (failed) for (const size of [0.3, 0.8]) ring(size, 'signalRed');
  else if (awake) ring(0.95 - ((frame - 2) % 6) / 24, 'amber');
  else if (armed) ring(0.62, 'teal');
  if (awake) c.fill([rope('13,9.5,1.3 27,17.7,1.3'), rope('27,9.5,1.3 13,17.7,1.3')], 'cream');
  else if (open || frame === 0) {
    // The same two feet serve both states, white when the way is open and teal at rest.
    const sole: Color = open ? 'white' : 'teal';
    for (const [x, y] of [
      [14, 10],
      [21, 8],
    ] as const)
      c.fill([box(x + 1, y, 3, 1), box(x, y + 1, 5, 4), box(x + 1, y + 5, 3, 1), box(x + 1, y + 7, 3, 2)], sole);
  } else c.fill(ellipse(20, 13.6, 2.6, 1.5), failed ? 'signalRed' : 'teal');
});

/** Light stretched between two rails: one sees through, nobody gets through. */
const field = (width: number, height: number) =>
  moving(
    [width, height],
    6,
    3,
    (c, frame) => {
      for (let y = 5; y < height - 3; y++)
        for (let x = 1; x < width - 1; x++) {
          // The cell's column and row feed the chance that picks its frame, so all pixels of one
          // cell light up together, and in one of the six frames.
          const { wall, column, row } = combAt(x + 3, y, 12);
          // One cell after another lights up.
          const lit = Math.floor(chanceAt(column, row, 5) * 6) === frame;
          // Blended rather than set, so that what lies behind the field stays visible through it.
          c.blend(x, y, wall ? 'ice' : 'aqua', wall ? 0.8 : lit ? 0.75 : 0.36);
        }
      for (const y of [0, height - 4]) {
        c.fill(box(0, y, width, 4), 'ink')
          .fill(box(1, y + 1, width - 2, 2), 'copper')
          .fill(box(1, y + 1, width - 2, 1), 'amber');
        // The lights move four pixels a frame and stand twelve apart, so after three frames they
        // are back in the same pattern and the six frames loop without a jump.
        for (let x = 5 + (frame % 3) * 4; x < width - 3; x += 12) c.fill(box(x, y + 1, 3, 2), 'ice');
      }
    },
    false,
  );

/** A lever in a slot; it stays down while the pattern is shown. */
const wallSwitch = moving([20, 20], 2, 3, (c, frame) => {
  solid(c, { x: 4, y: 1, width: 12, height: 18, top: 1 }, ['slate', 'iron', 'mist']);
  c.fill(box(8, 4, 4, 12), 'ink');
  // The lever turns about (10, 10): its knob is at row 6 in frame 0 and at row 14 in frame 1,
  // where it also changes from red to green.
  const [x, y] = frame ? [10, 14] : [10, 6];
  c.fill(
    rope([
      [10, 10, 0.9],
      [x, y, 0.9],
    ]),
    'mist',
  ).part(frame ? ['moss', 'signalGreen', 'white'] : ['wine', 'coral', 'salmon'], ellipse(x, y, 3.4), { depth: 1 });
});

/** What a terminal shows while somebody reads it. */
const terminalScreen = () => {
  const c = new Canvas(40, 36);
  c.fill(box(5, 12, 30, 13), 'petrol');
  // Each # becomes a dash two wide on a pitch of two, so neighbours join into words. The longest
  // line has 13 signs and ends at column 32, inside the panel.
  for (const [row, words] of ['## ### # ####', '#### ## ###', '# ### #### #', '### #'].entries())
    for (const [column, sign] of [...words].entries())
      if (sign === '#') c.fill(box(7 + column * 2, 14 + row * 3, 2, 1), row === 1 ? 'white' : 'ice');
  // Two faint lines above and two below the panel, the outer ones weaker, make a glow around it.
  for (let x = 4; x < 36; x++)
    for (const [y, strength] of [
      [11, 0.3],
      [25, 0.3],
      [10, 0.14],
      [26, 0.14],
    ] as const)
      c.blend(x, y, 'aqua', strength);
  return still(c);
};

interface MachineOptions {
  ramp: Ramp;
  /** What it sells, shelf by shelf. */
  goods: readonly Color[];
  /**
   * Paints the sign about the point it is given, which is the middle of the lit panel.
   */
  sign: (c: Canvas, x: number, y: number) => void;
}

/** A machine with lit shelves. Out of order it stands still on its dark first frame; running, it only flickers by it. */
export const vendingMachine =
  (size: Size, count: number, ticks: number, options: MachineOptions) =>
  (variant?: Variant): Drawing => {
    const { frames } = moving(size, count, ticks, (c, frame) => drawMachine(c, frame, options))(variant);
    // The index 0 is falsy, so only the first frame is replaced, by a copy with a duration of one
    // tick; the others keep theirs.
    return { frames: frames.map((frame, index) => (index ? frame : { ...frame, duration: tick })) };
  };

function drawMachine(c: Canvas, frame: number, { ramp, goods, sign }: MachineOptions): void {
  solid(c, { x: 1, y: 1, width: 26, height: 45, top: 3 }, ramp);
  const lit = frame > 0;
  // While it runs the panel changes between honey on odd frames and amber on even ones.
  c.fill(box(3, 6, 22, 8), 'ink').fill(box(4, 7, 20, 6), lit ? (frame % 2 ? 'honey' : 'amber') : 'bark');
  sign(c, 14, 10);
  c.fill(box(3, 15, 16, 21), 'ink').fill(box(4, 16, 14, 19), lit ? 'abyss' : 'ink');
  for (let shelf = 0; shelf < 3; shelf++) {
    c.fill(box(4, 21 + shelf * 6, 14, 1), lit ? 'teal' : 'slate');
    for (let item = 0; item < 4; item++) {
      // Every shelf starts two goods further along. With four goods the first shelf reads 0 1 2 3,
      // the second 2 3 0 1, and the third is like the first. The list must not be empty, since a
      // remainder by 0 finds no color.
      const color = goods[(item + shelf * 2) % goods.length];
      c.fill(box(5 + item * 3, 18 + shelf * 6, 2, 3), lit ? color : mix(color, 'ink', 0.7));
    }
  }
  c.fill(box(20, 16, 5, 8), 'ink')
    .fill(box(21, 17, 3, 1), lit ? 'mint' : 'slate')
    .fill(box(21, 19, 3, 1), lit ? 'coral' : 'slate')
    .fill(box(22, 21, 1, 2), 'fog');
  c.fill(box(5, 38, 17, 5), 'ink').fill(box(6, 39, 15, 1), 'iron');
}

const drop = (c: Canvas, x: number, y: number) => {
  c.fill(ellipse(x, y + 0.5, 2.4, 2.2), 'coral')
    .fill(
      polygon([
        [x - 1.6, y],
        [x, y - 3.4],
        [x + 1.6, y],
      ]),
      'coral',
    )
    .set(x - 1, y, 'white');
};

// Food lies on plates; whoever is hungry should see from afar what it is.

const slice = (c: Canvas) => {
  plate(c, 6, 10, 5.4, 2.8);
  c.fill(polygon('2,8 10,4 10,9 3,10'), 'copper')
    .fill(polygon('2,7 10,3 10,5.4 3,8.6'), 'honey')
    .fill(box(9, 3, 1, 6), 'amber')
    .fill([box(5, 6, 2, 1), box(8, 5, 1, 1)], 'rust');
};

/**
 * The dish comes first, then the pieces, which lie over its rim.
 */
const smashed = (c: Canvas) => {
  c.part(stuff.cream, polygon('1,8 11,8 9,13 3,13'), { depth: 1 });
  for (const [x, y, color] of [
    [2, 6, 'amber'],
    [5, 5, 'honey'],
    [8, 6, 'copper'],
    [4, 7, 'copper'],
    [7, 4, 'amber'],
  ] as const)
    c.fill(box(x, y, 3, 2), color);
};

/** The pie on the counter: one slice gone, whole with somebody's face cut into the crust, and past saving. */
function pan(c: Canvas, frame: number): void {
  c.fill(ellipse(14, 10, 12, 6.6), 'iron')
    .fill(ellipse(14, 9, 11, 5.6), 'slate')
    .fill([box(0, 8, 4, 2), box(24, 8, 4, 2)], 'iron');
  // Past saving, there are only crumbs in the pan, so this frame ends before the pie is drawn. The
  // other two share the whole pie beneath their cuts.
  if (frame === 2) {
    for (const [x, y, color] of [
      [6, 7, 'amber'],
      [10, 5, 'copper'],
      [14, 8, 'honey'],
      [18, 6, 'amber'],
      [9, 10, 'copper'],
      [16, 11, 'rust'],
      [20, 9, 'copper'],
    ] as const)
      c.fill(ellipse(x, y, 2.6, 1.8), color);
    return;
  }
  c.fill(ellipse(14, 8.4, 10, 4.8), 'copper').fill(ellipse(14, 7.4, 9.2, 4.2), 'honey');
  if (frame === 1) {
    // Two eyes, a smile, and a tuft that stands up.
    c.fill([box(10, 6, 2, 2), box(16, 6, 2, 2), box(14, 3, 1, 2), box(13, 4, 1, 1)], 'rust');
    c.fill([box(11, 9, 1, 1), box(12, 10, 4, 1), box(16, 9, 1, 1)], 'rust');
    return;
  }
  for (const [x, y] of [
    [8, 7],
    [12, 5],
    [11, 9],
    [15, 4],
  ] as const)
    c.fill(box(x, y, 2, 1), 'rust');
  // The gap shows the pan, and along the cut what is inside.
  c.fill(polygon('14,7 23,2 27,6 25,9'), 'slate').fill(rope('15,7.6,.9 23,9.4,.9'), 'magenta').set(19, 6, 'amber');
}

/** The caretaker's armchair while she is up. */
const armchair = (c: Canvas, frame: number) => {
  // The armrests go over the cushions, and the book over both. The end of the ribbon moves one
  // pixel to the right in the second frame.
  armrests(cushions(c));
  // A book left open, its ribbon moving in the warm air.
  c.fill(polygon('17,22 23,24 29,22 29,26 23,28 17,26'), 'cream')
    .fill(box(23, 23, 1, 5), 'cherry')
    .fill(box(23 + frame, 28, 1, 3), 'cherry');
};

/** Three chairs that don't match, and a table laid for more people than ever come. */
const diningTable = (c: Canvas) => {
  // The largest chair stands behind the table and shows its back.
  c.fill(box(43, 1, 34, 24), 'clay')
    .fill(box(43, 1, 34, 1), 'sand')
    .fill(box(47, 6, 26, 14), 0);
  // Five spindles, from column 50 to 70, go back into the opening that was just filled with 0.
  for (let x = 50; x < 71; x += 5) post(c, x, 6, 3, 14, clay);
  c.fill(box(48, 16, 24, 6), 'cherry').fill(box(48, 16, 24, 1), 'coral');
  // Facing 1 puts the back at the left end of the seat, -1 at the right. Its height counts upwards
  // from row 44: the right chair, 32 high, begins at row 12.
  const side = (x: number, facing: 1 | -1, high: number, seat: Color) => {
    const back = facing > 0 ? x : x + 12;
    post(c, back, 44 - high, 3, high, clay);
    c.fill(box(x, 33, 15, 3), 'clay')
      .fill(box(x + 1, 30, 13, 3), seat)
      .fill(box(x + 1, 30, 13, 1), mix(seat, 'white', 0.4));
    for (const leg of [x, x + 12]) post(c, leg, 36, 3, 10, clay);
  };
  side(1, 1, 25, 'honey');
  side(104, -1, 32, 'leaf');
  // The table is built on a blank canvas and laid down as one piece at the end. It starts at row
  // 17 and hides all but the top row of the large chair's cushion.
  const table = c.blank();
  for (const x of [22, 93]) post(table, x, 40, 5, 7, stuff.bark);
  table
    .fill(box(17, 17, 86, 20), mix('copper', 'sand', 0.45))
    .fill(box(17, 17, 86, 1), 'sand')
    .fill(box(17, 37, 86, 4), 'clay');
  for (const y of [23, 30]) table.fill(box(17, y, 86, 1), 'copper');
  table
    .fill(box(42, 17, 36, 22), 'cream')
    .fill(box(42, 17, 1, 22), 'white')
    .fill(box(77, 17, 1, 22), 'sand')
    .fill(box(42, 37, 36, 3), 'sand');
  for (let y = 19; y < 36; y += 5) table.fill([box(44, y, 2, 2), box(74, y, 2, 2)], 'moss');
  // The dark ellipses are shadows. The plates are placed one pixel further left and higher, so a
  // rim of shadow remains.
  plate(table.fill([ellipse(30, 28, 7, 4.4), ellipse(91, 28, 7, 4.4)], mix('copper', 'plum', 0.4)), 29, 27, 7, 4.4);
  plate(table, 90, 27, 7, 4.4);
  table
    .fill(ellipse(60, 28, 9, 5), 'copper')
    .fill(ellipse(60, 27, 8, 4), 'honey')
    .fill([box(55, 26, 2, 1), box(59, 25, 2, 1), box(63, 27, 2, 1), box(58, 29, 2, 1)], 'rust');
  c.put(table, 0, 0, 'ink');
};

/** Two record wheels, a horn, and lights that keep the time. */
const djTable = (c: Canvas, frame: number) => {
  // The horn is drawn before the cabinet, which covers its lower end.
  c.part(copper, [polygon('34,14 48,2 51,5 40,17')], { depth: 2 }).fill(ellipse(49, 4, 3, 4), 'amber');
  solid(c, { x: 1, y: 15, width: 50, height: 22, top: 8 }, stuff.violet);
  for (const x of [12, 36]) {
    c.fill(ellipse(x, 19, 8, 3.8), 'ink').fill(ellipse(x, 19, 2.4, 1.2), x === 12 ? 'coral' : 'honey');
    // About a quarter turn a frame, so four frames close the circle. The mark runs on a flattened
    // ellipse, in keeping with the record seen at a slant.
    const angle = frame * 1.57;
    c.fill(
      rope([
        [x + 3 * Math.cos(angle), 19 + 1.4 * Math.sin(angle), 0.5],
        [x + 7 * Math.cos(angle), 19 + 3.2 * Math.sin(angle), 0.5],
      ]),
      'fog',
    );
  }
  for (let bar = 0; bar < 8; bar++) {
    // The height depends on bar and frame alone, so the same dance returns with each loop. The
    // bars grow upwards from row 33.
    const high = 1 + Math.floor(chanceAt(bar, frame, 3) * 7);
    c.fill(box(6 + bar * 5, 34 - high, 3, high), (['mint', 'honey', 'rose', 'aqua'] as const)[bar % 4]);
  }
};

/** A hearth fire, fed with somebody's patience. */
export const flames = (c: Canvas, frame: number, wide = 1): void => {
  const x = c.width / 2;
  const foot = c.height - 1;
  // One flame: broad at the foot, thinner half way up, pointed at the tip. The tip sways fully,
  // the middle by 0.4 of that, the root not at all. In frame 1 with shift 0 the sine is nearly 1,
  // so the tip moves two pixels. Note that wide spreads the flames apart but doesn't thicken them.
  const tongue = (at: number, high: number, radius: number, color: Color, shift: number) => {
    const sway = Math.sin(frame * 1.57 + shift) * 2;
    c.fill(
      rope([
        [x + at * wide, foot - radius, radius],
        [x + at * wide + sway * 0.4, foot - high * 0.55, radius * 0.7],
        [x + at * wide + sway, foot - high, 0.4],
      ]),
      color,
    );
  };
  // Four layers from coral to cream, each lower than the last and painted over it: 20, 15, 11 and
  // 6 at the highest. The differing shifts keep the flames from swaying in step.
  for (const [at, high, radius, shift] of [
    [-11, 11, 4, 0],
    [-5, 17, 5, 2],
    [2, 20, 5.4, 4],
    [8, 15, 5, 1],
    [13, 9, 3.4, 3],
  ] as const)
    tongue(at, high, radius, 'coral', shift);
  for (const [at, high, radius, shift] of [
    [-8, 9, 4, 1],
    [-2, 14, 4.6, 3],
    [4, 15, 4.4, 5],
    [10, 9, 3.6, 2],
  ] as const)
    tongue(at, high, radius, 'amber', shift);
  for (const [at, high, radius, shift] of [
    [-4, 8, 3.4, 2],
    [2, 11, 3.8, 4],
    [7, 7, 3, 1],
  ] as const)
    tongue(at, high, radius, 'honey', shift);
  tongue(1, 6, 2.8, 'cream', 3);
};

/** The hearth's arch: whoever crawls in disappears behind it up to the knees. */
const fireCover = () => {
  const c = new Canvas(40, 40);
  // Below row 17 the vertical share is 0, so the round arch goes on as two straight sides. The
  // second test cuts off the crown, at a lower row for a smaller size.
  const inside = (x: number, y: number, size: number) =>
    Math.hypot((x - 20) / size, Math.min(0, y - 17) / 16) < 1 && y > 17 - 16 * (size / 18);
  for (let y = 0; y < 40; y++)
    for (let x = 0; x < 40; x++) {
      if (!inside(x + 0.5, y + 0.5, 20)) continue;
      // What lies in the outer arch but not in the inner one is the frame. Inside, only the rows
      // above 19 are filled; the rest is left open for what stands behind.
      if (!inside(x + 0.5, y + 0.5, 17)) c.set(x, y, y < 20 ? 'copper' : 'rust');
      else if (y < 19) c.set(x, y, y < 9 ? 'ink' : y < 14 ? 'wine' : mix('wine', 'cherry', 0.5));
    }
  c.fill(box(1, 36, 38, 4), 'ink')
    .fill(box(2, 37, 36, 2), 'copper')
    .fill(box(2, 37, 36, 1), 'amber');
  for (let x = 4; x < 38; x += 4) c.fill(box(x, 30, 1, 7), 'iron');
  return still(c.fill(box(3, 29, 34, 1), 'fog'));
};

/** A cannon that paints: three nozzles, a drum, and a queue of colors. */
const paintBlaster = (c: Canvas, frame: number) => {
  for (const [i, color] of (['coral', 'honey', 'aqua'] as const).entries()) {
    const x = 9 + i * 14;
    c.part(steel, [box(x, 11, 7, 8)], { depth: 1 }).fill(box(x + 1, 8, 5, 4), color);
    // The nozzles puff in turn, one in each frame, and go round twice in six frames.
    if (frame % 3 === i) c.fill([ellipse(x + 3.5, 4, 2.4), box(x + 1, 1, 1, 1), box(x + 6, 2, 1, 1)], color);
  }
  solid(c, { x: 1, y: 18, width: 50, height: 16, top: 4 }, copper);
  // The paint in each window sinks by 0, 1 or 2 pixels while its lower edge stays at row 28, and
  // the neighbours are one step apart.
  for (const [i, color] of (['coral', 'honey', 'aqua', 'mint'] as const).entries())
    c.fill(box(5 + i * 11, 24, 8, 6), 'ink').fill(
      box(6 + i * 11, 25 + ((frame + i) % 3), 6, 4 - ((frame + i) % 3)),
      color,
    );
  c.fill([box(4, 34, 6, 2), box(42, 34, 6, 2)], 'iron');
};

/** The blanket over the child's bed, and who sleeps below makes a small hill in it. */
function blanket(lit: boolean): Drawing {
  const c = new Canvas(32, 30);
  const tones: readonly Color[] = lit ? stuff.cobalt : ['ink', 'abyss', 'navy'];
  for (let y = 0; y < 30; y++)
    for (let x = 0; x < 32; x++) {
      // A parabola across the width, 0.8 at the middle and 0 from 13 pixels away. It doesn't
      // depend on y, so the hill runs the whole length of the bed.
      const hill = Math.max(0, 1 - ((x - 15.5) / 13) ** 2) * 0.8;
      // Stars stand ten apart, in every eighth row, and each second row of them is shifted by
      // five: columns 4, 14, 24, then 9, 19, 29.
      const star = (x + (y >> 3) * 5) % 10 === 4 && y % 8 === 4;
      const tone = 0.6 + hill - (y > 26 ? 0.6 : 0) - (x > 29 ? 0.5 : 0) + (y < 3 ? 0.8 : 0);
      c.set(x, y, star ? (lit ? 'honey' : 'cobalt') : toneOf(tones, tone, 2));
    }
  // One dark line under the three lighter rows at the top, which sets them off as a fold.
  return still(c.fill(box(0, 3, 32, 1), tones[0]));
}

/** The bedroom with the lamp out: only the window's light is left, and a little under the door. */
function night(): Drawing {
  const c = new Canvas(320, 241);
  for (let y = 0; y < 241; y++)
    for (let x = 0; x < 320; x++) {
      // Distance from a point in the room, stretched to an ellipse. Up to 0.55, that is 66 pixels
      // to the side, the dark is bluish and weakest, then it thickens in two steps. All of it is
      // blended, so the room beneath still shows.
      const near = Math.hypot((x - 160) / 120, (y - 150) / 80);
      c.blend(x, y, near < 0.55 ? 'abyss' : 'ink', near < 0.55 ? 0.46 : near < 0.85 ? 0.56 : 0.66);
    }
  return still(c);
}

/** What the hall's mirror sees: the wall across, and the lamp there. */
const mirrorBackdrop = () => {
  const c = new Canvas(48, 37);
  for (let y = 0; y < 37; y++)
    for (let x = 0; x < 48; x++)
      c.set(x, y, y > 30 ? mix('clay', 'plum', 0.35) : y > 21 ? mix('moss', 'plum', 0.4) : mix('sand', 'plum', 0.4));
  c.fill(box(0, 30, 48, 1), mix('sand', 'plum', 0.2)).fill(box(0, 21, 48, 1), mix('leaf', 'plum', 0.2));
  // Two small marks for each 12 columns, the second half a pitch on and seven rows lower, make a
  // staggered wallpaper.
  for (let x = 4; x < 48; x += 12)
    c.fill(box(x, 8, 1, 4), mix('moss', 'plum', 0.2)).fill(box(x + 6, 15, 1, 4), mix('moss', 'plum', 0.2));
  for (let k = 0; k < 9; k++) c.set(6 + k, 14 - k, 'ice').set(10 + k, 15 - k, 'ice');
  return still(c);
};

export const outlands: Pictures = {
  iooOBenchora: moving([47, 43], 2, 20, armchair),
  iooOBreakfast: prop([14, 14], c => {
    plate(c, 7, 11, 6, 2.4);
    for (const [x, y, shell] of [
      [4, 8, 'copper'],
      [9, 7, 'rust'],
    ] as const)
      c.fill(ellipse(x, y, 2.6), shell)
        .fill(ellipse(x, y, 1), 'amber')
        .fill(box(x + 2, y + 1, 2, 1), 'cream');
    c.fill(rope('6,3,.5 7,1,.5'), 'mist');
  }),
  iooOButton: button,
  iooOCoatrack: prop([17, 46], c => {
    // Stand first, then foot, knob and hooks, and the coat last, so that it hangs in front.
    post(c, 7, 4, 3, 38, clay);
    c.part(clay, [ellipse(8.5, 43, 6, 2)], { depth: 1 })
      .fill(ellipse(8.5, 3, 2), 'sand')
      .fill([rope('8,8,.8 2,5,.8'), rope('9,8,.8 15,5,.8')], 'clay');
    c.part(stuff.coral, [box(3, 14, 11, 13), ellipse(8.5, 14, 5.5, 3)], { depth: 2 })
      .fill(box(5, 20, 7, 5), 'cherry')
      .fill(box(7, 21, 3, 1), 'honey')
      .fill([box(4, 9, 1, 6), box(12, 9, 1, 6)], 'cherry');
  }),
  iooODiningTable: prop([120, 48], diningTable),
  iooODipper: prop([22, 20], c => {
    c.part(steel, rope('3,3,1.1 10,6,1.1 15,10,1.1'), { depth: 0 }).part(steel, ellipse(16, 13, 5, 4), { depth: 2 });
    c.fill(ellipse(16, 11.6, 4, 2), 'ink')
      .fill([box(2, 2, 2, 2), box(9, 5, 1, 1), box(14, 12, 1, 1), box(18, 11, 1, 1)], 'honey')
      .set(16, 12, 'white');
  }),
  iooODjtable: moving([52, 38], 4, 4, djTable),
  iooOFirecover: fireCover,
  iooOFireplace: moving(
    [40, 26],
    4,
    4,
    (c, frame) => {
      // The logs lie behind the flames, and the glow is added last so that it falls on both.
      c.fill([box(6, 22, 28, 3)], 'bark').fill([box(8, 21, 9, 2), box(21, 21, 11, 2)], 'clay');
      flames(c, frame);
      halo(c, [20, 15], 17, 'amber', { strength: 0.2, rings: 2 });
    },
    false,
  ),
  iooOGate: gate,
  iooOHalo: prop([22, 18], c => {
    // The ring is the band between 0.65 and 0.99 of the ellipse with radii 9 and 5.
    c.part(
      stuff.gold,
      where((x, y) => Math.abs(Math.hypot((x - 11) / 9, (y - 9) / 5) - 0.82) < 0.17),
      { depth: 1, raw: true },
    );
    c.fill([box(4, 3, 1, 3), box(3, 4, 3, 1), box(17, 13, 1, 3), box(16, 14, 3, 1)], 'white');
  }),
  // Who lives under the floor has pushed it up from below.
  iooOHole: prop(
    [26, 14],
    c =>
      c
        .part(['ink', 'bark', 'clay'], ellipse(13, 7, 11, 5.4), { depth: 1 })
        .fill(ellipse(13, 7.4, 8, 3.4), 'ink')
        .fill(ellipse(13, 8.2, 6.6, 2.4), 'black')
        .fill([box(1, 10, 2, 2), box(22, 11, 2, 1), box(4, 2, 1, 1), box(24, 4, 1, 2)], 'clay'),
    false,
  ),
  iooOIndicatorButton: indicator,
  iooOMirrorBackdrop: mirrorBackdrop,
  iooOMorvenaMorvenaChair: prop([17, 30], c => {
    c.fill(box(3, 1, 11, 16), 'clay')
      .fill(box(3, 1, 11, 2), 'sand')
      .fill(box(5, 5, 7, 9), 0);
    // The spindles stand in the opening filled with 0, and the cloak, drawn next, hides their
    // feet.
    for (const x of [5, 8, 11]) post(c, x, 5, 2, 9, clay);
    // For a cushion, a king's cloak, folded four times.
    c.fill(box(1, 13, 15, 8), 'wine')
      .fill([box(1, 13, 15, 1), box(1, 17, 14, 1)], 'cherry')
      .fill(box(1, 16, 15, 1), 'plum')
      .fill([box(3, 14, 1, 2), box(3, 18, 1, 3)], 'honey')
      .fill(box(2, 21, 13, 2), 'clay');
    for (const x of [2, 12]) post(c, x, 23, 3, 6, clay);
  }),
  iooOMorvenaMorvenaPlant: prop([27, 34], c => cactus(c, 17, 33, 27)),
  iooOMorvenaTavrinDark: night,
  // Wrapped in a function of its own, because blanket takes lit as its argument and would
  // otherwise receive the variant in that place.
  iooOMorvenaTavrinOver: () => blanket(false),
  iooOMorvenaTavrinOverLight: () => blanket(true),
  iooOMorvenaTrash: prop([15, 20], c =>
    // The peel of one potato, in one piece.
    bin(c, 15, 20).fill(rope('4,2,.9 10,3,.9 11,7,.9 8,9,.8 10,12,.8 12,11,.7'), 'sand'),
  ),
  iooOPaintblaster: moving([52, 36], 6, 5, paintBlaster),
  iooOPan: moving([28, 18], 3, 6, pan),
  // A handrail along the stairs.
  iooOPartyOver: prop([46, 38], c => {
    c.part(copper, polygon('20,2 23,1 44,20 44,24 41,24 20,6'), { depth: 1 });
    // Each post runs from two rows below its top down to the foot, and the amber cap fills the
    // rows above and overlaps it by one. The posts cover both ends of the rail.
    for (const [x, top, foot] of [
      [19, 0, 20],
      [40, 19, 37],
    ] as const)
      post(c, x, top + 2, 4, foot - top - 2, copper).fill(box(x - 1, top, 6, 3), 'amber');
  }),
  iooOPie: prop([12, 14], slice),
  iooOPieBowl: prop([12, 14], smashed),
  iooOPylon: pylon,
  iooOQuantumpad: quantumpad,
  iooOSecurityField: field(60, 34),
  iooOSecurityFieldTall: field(60, 62),
  iooOSodaitem: prop([18, 20], c => {
    c.part(['wine', 'coral', 'salmon'], polygon('4,6 14,6 13,19 5,19'), { depth: 2 })
      .fill(box(3, 4, 12, 3), 'cream')
      .fill(rope('10,4,.7 12,0,.7'), 'white');
    c.fill(ellipse(9, 13, 2.6), 'cream').fill(ellipse(9, 13, 1.2), 'coral');
  }),
  iooOSteakitem: prop([18, 14], c => {
    plate(c, 9, 10, 8, 3.4);
    c.part(stuff.rust, ellipse(9, 7, 6.4, 3.4), { depth: 1 })
      .fill(ellipse(7, 6.4, 2, 1.2), 'cream')
      .fill([rope('9,5,.4 12,7,.4'), rope('11,4.6,.4 13.6,6.4,.4')], 'bark')
      .fill(box(14, 9, 2, 2), 'leaf');
  }),
  iooOSteaktable: prop([72, 22], c => {
    for (const x of [4, 63]) post(c, x, 10, 4, 11, clay);
    solid(c, { x: 1, y: 1, width: 70, height: 12, top: 6 }, stuff.sand);
    for (let x = 2; x < 70; x += 8)
      c.fill(
        polygon([
          [x, 8],
          [x + 8, 8],
          [x + 4, 13],
        ]),
        x % 16 === 2 ? 'coral' : 'cream',
      );
  }),
  iooOSwitch: wallSwitch,
  iooOTerminalScreen: terminalScreen,
  iooOVendingMachine: vendingMachine([28, 48], 4, 10, {
    ramp: petrol,
    goods: ['coral', 'honey', 'aqua', 'lime'],
    sign: drop,
  }),
};
