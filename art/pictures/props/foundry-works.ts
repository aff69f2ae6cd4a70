/*
 * Draws by code the pictures for the works area: light pylons, spears, the signs of a piano
 * puzzle, machines and exhibits, plants, webs and large scenery. They are gathered in tables by
 * kind and spread into the exported one at the end. Most entries hand a painting callback to prop
 * or moving, and the big scenes build their canvas themselves and wrap it with still or animation.
 * Frames are used in two ways, as steps of a movement or as states, such as lit and unlit or
 * closed and taken. Small lists indexed by the frame must therefore have as many entries as the
 * picture has frames.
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
  random,
  rope,
  still,
  toneOf,
  where,
} from '#art/kit';
import { moving, type Pictures, post, prop, type Solid, solid } from '../forms';
import { stuff } from '../materials';
import { chanceAt, halo } from '../sky';
import { vendingMachine } from './outlands';
import { heart, type Spot, silks, web } from './webs';

const { amber, aqua, bone, cherry, clay, copper, gold, iron, rust, slate, steel, teal, white } = stuff;
const glass: Ramp = ['petrol', 'aqua', 'ice'];

/** The head's light tells what the beam has found. */
const heads: readonly Ramp[] = [
  iron,
  ['cobalt', 'signalCyan', 'white'],
  ['fog', 'white', 'white'],
  ['wine', 'signalRed', 'blush'],
  ['amber', 'signalYellow', 'white'],
];

/** A pane of a pylon's lantern, where a beam comes in, turns and leaves. */
const pane = (c: Canvas, x: number, y: number, [dark, middle, light]: Ramp): Canvas =>
  c
    .fill(box(x - 3, y - 3, 6, 6), dark)
    .fill(box(x - 2, y - 3, 5, 5), middle)
    .fill(box(x - 1, y - 1, 2, 2), light);

/** A pylon with a lantern of four panes for a head, one for each way round it. */
const pylon = moving([20, 60], 5, 3, (c, frame) => {
  // The frame isn't a movement here but the state of the light, an index into heads. Both have
  // five, and a sixth frame would hand pane an undefined ramp, which it can't take apart.
  c.part(iron, polygon('4,46 16,46 18,59 2,59'), { depth: 2 });
  c.fill(box(3, 56, 14, 2), 'copper').fill(box(3, 56, 14, 1), 'amber');
  post(c, 7, 20, 6, 28, steel);
  for (let y = 25; y < 44; y += 6) c.fill(box(7, y, 6, 2), 'copper').set(7, y, 'amber');
  // The lantern is a frame of 18 by 18 with a bar through the middle both ways, and the four panes
  // of 6 by 6 sit in the quarters round (5, 6), (15, 6), (5, 16) and (15, 16).
  c.fill(box(1, 2, 18, 18), 'rust')
    .fill([box(1, 2, 18, 1), box(1, 2, 1, 18), box(9, 3, 1, 16), box(2, 10, 16, 1)], 'copper')
    .fill(box(4, 0, 12, 2), 'copper')
    .fill([box(4, 0, 12, 1), box(2, 2, 16, 1)], 'amber');
  for (const x of [5, 15]) for (const y of [6, 16]) pane(c, x, y, heads[frame]);
});

/**
 * The point is 14 long, and the shaft is made to run a little way under it so that no gap shows.
 * For a spear from 2 to 65 that points down, the shaft ends at 53 and the point starts at 51. With
 * up set, the point sits at top and the shaft begins ten below it.
 */
const spear = (c: Canvas, x: number, top: number, foot: number, up = false): void => {
  const head = up ? top : foot - 14;
  c.part(
    copper,
    rope([
      [x, up ? top + 10 : top, 1.2],
      [x, up ? foot : foot - 12, 1.2],
    ]),
    { depth: 1 },
  );
  const points = up
    ? [
        [x, head],
        [x + 4, head + 9],
        [x, head + 14],
        [x - 4, head + 9],
      ]
    : [
        [x, foot],
        [x + 4, foot - 9],
        [x, foot - 14],
        [x - 4, foot - 9],
      ];
  c.part(['teal', 'aqua', 'white'], polygon(points), { depth: 1 });
};

const spears: Pictures = {
  iooFSpear: prop([20, 66], c => spear(c, 10, 2, 65)),
  iooFSpearStab: prop([20, 46], c => {
    // The spear is drawn down to row 52, past the end of the canvas at 46. Clearing rows 42 to 45
    // then cuts off the point, and the dark hole is painted over the cut, so the spear seems to be
    // stuck in the floor.
    spear(c, 10, 2, 52);
    c.fill(box(0, 42, 20, 4), 0)
      .fill(
        where((x, y) => Math.hypot((x - 10) / 8, (y - 42) / 3) < 1 && y > 40),
        'ink',
      )
      .fill([box(3, 41, 2, 2), box(15, 42, 2, 2)], 'iron');
  }),
  iooFSpearHole: prop(
    [20, 12],
    c =>
      c
        .part(['ink', 'slate', 'iron'], ellipse(10, 6, 8, 4.4), { depth: 0 })
        .fill(ellipse(10, 6, 5.4, 2.8), 'ink')
        .fill([rope('3,4,.5 0,1,.5'), rope('16,8,.5 19,10,.5'), rope('15,3,.5 18,1,.5')], 'slate'),
    false,
  ),
  iooFFloorspear: moving([20, 54], 3, 2, (c, frame) => {
    // Only the top moves, to rows 39, 19 and 3. The foot stays at row 60, below the canvas of 54
    // rows, so the lower end of the shaft is never seen, however far the spears are out.
    const high = [14, 34, 50][frame];
    for (const x of [5, 15]) spear(c, x, 53 - high, 60, true);
    // The last three rows are cleared and the slot is laid over the cut afterwards. Without this
    // the shafts would run on to the bottom edge, in front of the hole they come from.
    c.fill(box(0, 51, 20, 3), 0).fill(box(1, 50, 18, 3), 'ink');
  }),
  iooFFloorspearBase: prop(
    [20, 20],
    c => {
      // The two slots lie under x 5 and x 15, the places where the moving spears come up, so this
      // base and that picture have to be changed together.
      c.fill([box(3, 13, 5, 4), box(12, 13, 5, 4)], 'black')
        .fill([box(3, 12, 5, 1), box(12, 12, 5, 1)], 'iron')
        .fill([box(4, 15, 3, 1), box(13, 15, 3, 1)], 'petrol');
    },
    false,
  ),
  // It grows to half as much again, and the spears come down side by side.
  iooFSpearSpawn: moving(
    [14, 14],
    3,
    3,
    (c, frame) => {
      // The width is measured to both sides of the radius, so a width of 0.7 makes a ring 1.4
      // thick. The outer ring stands still at 6, and the inner one shrinks from 4 to 3 to 2 over
      // the frames.
      const ring = (radius: number, width: number, color: Color) =>
        c.fill(
          where((x, y) => Math.abs(Math.hypot(x - 7, y - 7) - radius) < width),
          color,
        );
      ring(6, 0.7, 'signalRed');
      ring(4 - frame, 0.6, 'signalOrange');
      // Three arrowheads stand a third of a turn apart. Each has its tip at 6.5 from the middle
      // and its two back corners at 3, spread by 0.4 to either side, so they point outwards.
      for (let arm = 0; arm < 3; arm++) {
        const angle = (arm * Math.PI * 2) / 3;
        c.fill(
          polygon([
            [7 + 6.5 * Math.cos(angle), 7 + 6.5 * Math.sin(angle)],
            [7 + 3 * Math.cos(angle + 0.4), 7 + 3 * Math.sin(angle + 0.4)],
            [7 + 3 * Math.cos(angle - 0.4), 7 + 3 * Math.sin(angle - 0.4)],
          ]),
          'signalYellow',
        );
      }
    },
    false,
  ),
};

// The board by which the piano is played: eight ways and a point.

const lamps: readonly Ramp[] = [slate, ['petrol', 'aqua', 'ice'], ['amber', 'honey', 'white']];
type Way = 'up' | 'down' | 'left' | 'right';

const arrowSign = (way: Way) =>
  moving(
    [20, 11],
    3,
    3,
    (c, frame) => {
      const [dark, middle, light] = lamps[frame];
      const sign = new Canvas(11, 11)
        .fill(polygon('5.5,0 11,6 8,6 8,11 3,11 3,6 0,6'), middle)
        .fill(polygon('5.5,0 5.5,3 2,6 0,6'), light)
        .fill(box(7, 6, 1, 5), dark);
      // The arrow is drawn once, pointing up, and the other ways are made by turning and mirroring
      // it, light and dark edges along with it. The little canvas is square, 11 by 11, so each way
      // has the same size and can be put at the same place.
      const turned =
        way === 'up'
          ? sign
          : way === 'right'
            ? sign.turned()
            : way === 'down'
              ? sign.upended()
              : sign.turned().mirrored();
      c.put(turned, 5, 0);
    },
    false,
  );

/** The notes of a tune by the ways one holds: letters for up, down, left and right, a point for none. */
const tunes = {
  pathway: ['', 'u', 'r', '', 'd', 'd', 'r'],
  truth: ['l', 'lu', 'ru', 'lu', 'rd', 'ru', 'u', 'ru', 'rd', 'r', 'l', 'r', ''],
} as const;

/**
 * There are two frames more than notes. During those no index matches the frame, so the whole tune
 * stands unlit for a moment before it starts again. Seven notes give a plate 110 wide and nine
 * frames, thirteen give 194 and fifteen.
 */
const hint = (notes: readonly string[]) =>
  moving(
    [notes.length * 14 + 12, 26],
    notes.length + 2,
    8,
    (c, frame) => {
      // A lit plate with a nail in each corner.
      const wide = notes.length * 14 + 12;
      // Two boxes, one a pixel narrower at the sides and one a pixel shorter above and below, make
      // a plate whose corners are cut off.
      c.fill(box(1, 0, wide - 2, 26), 'ice')
        .fill(box(0, 1, wide, 24), 'ice')
        .fill(box(2, 2, wide - 4, 22), 'petrol')
        .fill([box(4, 4, 1, 1), box(wide - 5, 4, 1, 1), box(4, 21, 1, 1), box(wide - 5, 21, 1, 1)], 'ice');
      for (const [index, ways] of notes.entries()) {
        const [x, y] = [13 + index * 14, 13];
        const color: Color = index === frame ? 'honey' : 'white';
        // Letters become a step of -1, 0 or 1 on each axis, with rows counted downwards. So 'lu'
        // gives (-1, -1) and 'r' gives (1, 0). Two opposite letters in one note would cancel out.
        const dx = (ways.includes('r') ? 1 : 0) - (ways.includes('l') ? 1 : 0);
        const dy = (ways.includes('d') ? 1 : 0) - (ways.includes('u') ? 1 : 0);
        // A note without a way is done here. With both steps at zero, all the corners of the arrow
        // below would fall on one point and nothing would be seen.
        if (!ways) {
          c.fill(ellipse(x, y, 2.6), color);
          continue;
        }
        // A slanting step is about 1.41 long, and 0.72 brings it back to nearly 1, so slanting
        // arrows come out as long as straight ones.
        const size = dx && dy ? 0.72 : 1;
        // Places a point by its distance along the arrow and its distance to the side of it, so
        // one set of numbers draws all eight ways. For 'r' the tip at(6, 0) lies six pixels to the
        // right of the middle, for 'd' six below it.
        const at = (out: number, side: number) => [
          x + (dx * out - dy * side) * size,
          y + (dy * out + dx * side) * size,
        ];
        c.fill(
          [polygon([at(6, 0), at(0, 5), at(0, -5)]), polygon([at(1, 2), at(-5, 2), at(-5, -2), at(1, -2)])],
          color,
        );
      }
    },
    false,
  );

/** Thirteen pieces of a race course that unfold from a chest. */
const thundertron = moving([300, 80], 13, 2, (c, frame) => {
  // The track grows from 30 to 294 pixels, 22 with each frame. The finish line at x 252 waits
  // until open is over 0.9, which is frame 11. In frame 10 the track is 250 long and ends right
  // where the line would begin, so it would hang in the air.
  const open = frame / 12;
  const length = Math.round(30 + 264 * open);
  const lanes = ['petrol', 'abyss', 'petrol'] as const;
  // High enough to hide what is painted on the ground.
  c.fill(box(2, 3, length, 69), 'iron').fill(box(2, 3, length, 1), 'mist');
  // The lanes start at rows 11, 31 and 51 and are 18 high, which leaves two rows of iron between
  // them. The dashes lie on the lower edge and stop eight pixels short of the end, so that none
  // sticks out while the track is unfolding.
  for (let lane = 0; lane < 3; lane++) {
    const y = 11 + lane * 20;
    c.fill(box(5, y, length - 6, 18), lanes[lane]);
    for (let x = 18; x < length - 8; x += 22) c.fill(box(x, y + 17, 8, 1), 'teal');
  }
  // A snail that has won has its nose on the line.
  if (open > 0.9)
    for (let row = 0; row < 15; row++)
      for (let column = 0; column < 2; column++)
        c.fill(box(252 + column * 4, 11 + row * 4, 4, 4), (row + column) % 2 ? 'white' : 'ink');
  // The chest is painted last and covers the left end of the track, so the track seems to come out
  // of it.
  solid(c, { x: 0, y: 2, width: 16, height: 76, top: 4 }, copper);
  for (const y of [20, 40, 60])
    c.fill(ellipse(8, y, 4), 'ink').fill(ellipse(8, y, 3), frame % 2 ? 'signalYellow' : 'amber');
});

/**
 * The trail is one color for both the slime and the shell, whose darker and lighter tones are
 * mixed from it. The look only changes details: 'keen' has a yellow eye, 'proud' wears a red band
 * on its shell.
 */
const snail = (trail: number, look: 'calm' | 'proud' | 'keen') =>
  moving([20, 18], 4, 4, (c, frame) => {
    // The stretch goes 0, 1, 2, 1, so the loop runs out and back without a jump. Neck, feeler, eye
    // and mouth all add it, while shell and slime stay where they are.
    const stretch = [0, 1, 2, 1][frame];
    c.fill(box(0, 15, 6, 1), trail).fill(box(1, 13, 3, 1), trail);
    c.part(
      gold,
      rope([
        [4, 14.6, 1.8],
        [15 + stretch, 14.6, 2],
        [16 + stretch, 10, 1.8],
      ]),
      { depth: 1 },
    );
    c.part([mix(trail, 'ink', 0.55), trail, mix(trail, 'white', 0.5)], ellipse(8, 8.4, 6, 5.8), { depth: 2 });
    c.fill(rope('8,8,.6 10,6,.6 11,9,.6 7,11,.6 5,7,.6'), mix(trail, 'ink', 0.55)).fill(
      rope([
        [16 + stretch, 8, 0.5],
        [17 + stretch, 5, 0.5],
      ]),
      'honey',
    );
    c.set(17 + stretch, 4, look === 'keen' ? 'signalYellow' : 'ink').set(17 + stretch, 10, 'ink');
    if (look === 'proud') c.fill(box(5, 1, 6, 2), 'cherry');
  });

const rusty = vendingMachine([28, 48], 7, 8, {
  ramp: rust,
  goods: ['honey', 'leaf', 'rose', 'aqua'],
  sign: (at, x, y) =>
    at
      .fill([box(x - 4, y - 2, 8, 5)], 'cherry')
      .fill([box(x - 6, y - 1, 2, 3), box(x + 4, y - 1, 2, 3)], 'coral')
      .fill(box(x - 2, y - 1, 4, 1), 'white'),
});

/**
 * The vending machine's frames are turned round with toReversed, which makes a new list and leaves
 * the one it was given in its old order. The pedestals and the statue are painted by functions
 * further down, which can be used here because function declarations are ready before the table is
 * built.
 */
const machines: Pictures = {
  // In a corridor of the archive it shows the years, and in the last one it's off.
  iooFVendingMachine: variant => ({ frames: rusty(variant).frames.toReversed() }),
  iooFCooler: prop([32, 26], c => {
    solid(c, { x: 1, y: 6, width: 30, height: 18, top: 6 }, ['cobalt', 'sky', 'white']);
    c.fill(rope('4,8,.8 6,2,.8 26,2,.8 28,8,.8'), 'mist')
      .fill(box(1, 13, 30, 2), 'white')
      .fill(box(13, 12, 6, 4), 'cobalt')
      .fill([box(6, 18, 3, 3), box(22, 17, 3, 3)], 'ice');
  }),
  // It shows its right side, stands on feet, and has light on its top that doesn't reach the floor.
  iooFShinycabDark: prop([44, 52], c => {
    // The feet and the right side go first and the front after them, so the front's straight edge
    // at x 36 cuts them off cleanly.
    for (const x of [2, 31]) c.fill(box(x, 47, 4, 4), 'rust');
    c.fill(box(38, 43, 3, 4), 'bark')
      .fill(polygon('36,8 43,2 43,42 36,48'), 'rust')
      .fill(polygon('1,8 8,2 43,2 36,8'), 'cream')
      .fill(box(1, 8, 35, 40), 'amber')
      .fill(box(1, 8, 35, 1), 'rust');
    // The two doors are alike but for their handles, which sit on the inner edges at x 15 and x
    // 20, so they face each other across the gap.
    for (const x of [4, 19]) {
      c.fill(box(x, 12, 14, 32), 'rust')
        .fill(box(x + 1, 13, 12, 30), 'honey')
        .fill(polygon(`${x + 2},29 ${x + 10},16 ${x + 12},16 ${x + 4},31`), 'white');
      c.fill(box(x === 4 ? 15 : 20, 26, 2, 5), 'bark');
    }
    // The light fades down the front, from 0.6 at row 9 to almost nothing at row 41, and is about
    // 0.31 at row 25. It is blended over the finished front and stops at x 35, so the side of the
    // cabinet stays dark.
    for (let y = 9; y < 42; y++) for (let x = 1; x < 36; x++) c.blend(x, y, 'white', 0.6 * (1 - (y - 9) / 33));
  }),
  // Cold and hot, and one cup that somebody has left under the cold one.
  iooFWatercooler: prop([28, 42], c => {
    for (const x of [4, 20]) c.fill(box(x, 38, 4, 3), 'slate');
    solid(c, { x: 3, y: 16, width: 22, height: 23, top: 3 }, ['fog', 'mist', 'white']);
    // The bottle stands on its neck.
    c.part(['cobalt', 'sky', 'ice'], [lathe(14, '1,7 2,8 12,8 14,6 15,3.6 18,3.4')], { depth: 3, drop: 1 });
    c.fill([box(7, 5, 15, 1), box(7, 9, 15, 1)], 'cobalt').fill(
      [box(8, 3, 1, 1), box(8, 6, 1, 3), box(8, 10, 1, 2)],
      'white',
    );
    // The two taps are built alike, blue at x 8 and red at x 15, with their spouts under the dark
    // bar. The cup at the end has its left edge at x 7 and so stands beneath the blue one.
    c.fill(box(6, 21, 15, 2), 'iron').fill([box(9, 23, 2, 2), box(16, 23, 2, 2)], 'slate');
    c.fill([box(8, 20, 4, 3)], 'cobalt').fill([box(8, 20, 3, 1)], 'sky');
    c.fill([box(15, 20, 4, 3)], 'cherry').fill([box(15, 20, 3, 1)], 'coral');
    c.fill(box(6, 32, 15, 3), 'iron')
      .fill(box(6, 32, 15, 1), 'slate')
      .fill(box(6, 34, 15, 1), 'bone');
    c.rows(7, 26, ['wwwwwf', 'wwwwwf', 'OOOOON', '.wwwf.', '.wwwf.', '.wwwf.'], { line: 'iron' });
  }),
  iooFHovercrystal: moving(
    [28, 52],
    4,
    8,
    (c, frame) => {
      // One offset of 0, 1, 2, 1 is added to all the shapes, so the facets rise and sink with the
      // body. The halo uses it as well and keeps its middle on the crystal.
      const y = [0, 1, 2, 1][frame];
      c.part(
        teal,
        polygon([
          [14, 1 + y],
          [23, 16 + y],
          [18, 42 + y],
          [10, 42 + y],
          [5, 16 + y],
        ]),
        { depth: 5 },
      );
      c.fill(
        polygon([
          [14, 2 + y],
          [14, 41 + y],
          [11, 41 + y],
          [7, 16 + y],
        ]),
        'aqua',
      )
        .fill(
          polygon([
            [14, 2 + y],
            [11, 16 + y],
            [7, 16 + y],
          ]),
          'white',
        )
        .fill(
          polygon([
            [14, 2 + y],
            [17, 16 + y],
            [14, 40 + y],
          ]),
          'ice',
        );
      // It hangs beside the way and mustn't outshine it.
      c.outline('ink').each(value => mix(value, 'ink', 1 / 3));
      // The halo follows the outline and the darkening. Any earlier, the line would go round the
      // glow, and the glow would be dimmed along with the stone.
      halo(c, [14, 20 + y], 14, 'aqua', { strength: 0.12, rings: 2 });
    },
    false,
  ),
  iooFArtifact: moving([22, 34], 2, 6, (c, frame) =>
    pedestal(c, frame === 1, at =>
      at
        .part(copper, ellipse(11, 7, 5, 4), { depth: 1 })
        .fill(box(10, 5, 3, 4), 'ink')
        .set(11, 6, 'honey'),
    ),
  ),
  iooFSecretbook: moving([22, 34], 2, 6, (c, frame) =>
    pedestal(c, frame === 1, at =>
      at
        .fill(polygon('4,4 18,4 19,12 3,12'), 'violet')
        .fill(polygon('4,4 18,4 18,5 4,5'), 'lilac')
        .fill(ellipse(11, 8, 2.4), 'honey')
        .fill(box(4, 11, 14, 1), 'cream'),
    ),
  ),
  iooFStatue: moving([34, 58], 2, 12, statue),
  iooFThundertron: thundertron,
  iooFTronsnail1: snail(0xffde8f61, 'calm'),
  iooFTronsnail2: snail(0xffcacaca, 'proud'),
  iooFTronsnail3: snail(0xff67cfd8, 'keen'),
};

/** A stone pedestal with a lid of glass; it opens towards the viewer. */
function pedestal(c: Canvas, taken: boolean, thing: (c: Canvas) => unknown): void {
  // The thing is painted by the caller's function, and only while it hasn't been taken. Otherwise
  // a dark hollow and the open lid take its place. The callers pass frame 1 as taken, so the
  // second frame is the emptied pedestal. The thing has to fit above row 14, where the stone
  // begins.
  solid(c, { x: 2, y: 14, width: 18, height: 19, top: 4 }, iron);
  c.fill(box(4, 22, 14, 1), 'slate')
    .fill(box(7, 25, 8, 4), 'copper')
    .fill(box(7, 25, 8, 1), 'amber');
  if (taken)
    c.fill(box(4, 13, 14, 4), 'ink')
      .fill(polygon('3,13 6,4 20,4 19,13'), 'slate')
      .fill(polygon('5,12 7,6 18,6 17,12'), 'iron');
  else thing(c);
}

/** A child that hides its face and counts. Its music box plays when the lights are off. */
function statue(c: Canvas, frame: number): void {
  // The frame is a switch for the light in the room. In frame 0 the stone is pale and the box in
  // the pedestal is dark. In frame 1 the stone goes dark, the box glows and three notes float
  // round the figure.
  const stone: Ramp = frame ? ['ink', 'petrol', 'teal'] : ['slate', 'fog', 'mist'];
  solid(c, { x: 2, y: 42, width: 30, height: 15, top: 4 }, frame ? ['ink', 'abyss', 'petrol'] : iron);
  c.part(stone, [polygon('9,44 12,24 22,24 25,44')], { depth: 3 }).part(stone, ellipse(17, 15, 9, 8.6), { depth: 3 });
  // The arms come after the head and bend from the shoulders up over the face at row 15, which is
  // what hides it.
  c.part(stone, [rope('10,28,2.4 8,19,2.2 14,15,2.4'), rope('24,28,2.4 26,19,2.2 20,15,2.4')], { depth: 1 });
  c.part(stone, [rope('10,9,1.6 7,4,1'), rope('24,9,1.6 27,4,1')], { depth: 1 })
    .fill(box(13, 48, 8, 6), 'ink')
    .fill(box(14, 49, 6, 4), frame ? 'honey' : 'slate');
  if (frame)
    for (const [x, y] of [
      [5, 34],
      [28, 30],
      [3, 22],
    ] as const)
      c.fill(ellipse(x, y, 1.4), 'honey').fill(box(x + 1, y - 6, 1, 6), 'honey');
}

const plants: Pictures = {
  iooFEchoflower: moving(
    [22, 34],
    3,
    7,
    (c, frame) => {
      c.fill(rope('11,33,1.2 12,24,1.1 11,16,1.1'), 'teal').fill(
        [rope('12,28,1.4 18,23,.8'), rope('11,30,1.4 4,26,.8')],
        'petrol',
      );
      // With three frames this runs 0, 1, 0, so the flower opens for one frame and stays closed
      // for two as the loop starts again. Petals, heart and glow have the stem painted before them
      // and so sit on top of it.
      const open = frame % 2;
      for (const side of [-1, 1])
        c.part(
          ['cobalt', 'sky', 'white'],
          rope([
            [11, 14, 2.4],
            [11 + side * (5 + open), 10, 2.6],
            [11 + side * (7 + open * 2), 4 - open, 1.4],
          ]),
          { depth: 1 },
        );
      c.part(aqua, polygon('7,16 8,6 11,2 14,6 15,16'), { depth: 1 }).fill(ellipse(11, 12, 1.8 + open * 0.5), 'white');
      // The outline is drawn first and the halo after it, so the glow gets no line round its edge.
      halo(c.outline('ink'), [11, 10], 10, 'aqua', { strength: 0.18, rings: 2 });
    },
    false,
  ),
  iooFTallgrass: moving([44, 38], 2, 6, (c, frame) => {
    // Fifteen blades stand 2.7 apart, from x 3 to about x 41. Height and lean are looked up by the
    // number of the blade, so each keeps its own shape. In frame 1 the grass is parted: blades
    // left of x 22 lean nine pixels to the left, the others nine to the right, and all reach only
    // 0.55 of their height.
    for (let blade = 0; blade < 15; blade++) {
      const x = 3 + blade * 2.7;
      const high = 22 + chanceAt(blade, 1, 3) * 13;
      const lean = frame ? (x < 22 ? -9 : 9) : (chanceAt(blade, 2, 3) - 0.5) * 6;
      // Every third blade is leaf green, and the rest take moss or a mix with teal by whether
      // their number is odd or even.
      const color: Color = blade % 3 ? (blade % 2 ? 'moss' : mix('moss', 'teal', 0.5)) : 'leaf';
      c.fill(
        rope([
          [x, 37, 1.3],
          [x + lean * 0.3, 37 - high * (frame ? 0.34 : 0.5), 1.1],
          [Math.max(1, Math.min(43, x + lean)), 37 - high * (frame ? 0.55 : 1), 0.5],
        ]),
        color,
      );
    }
  }),
  iooFSpiderflower: prop([8, 9], c =>
    c
      .fill(rope('4,8,.5 4,5,.5'), 'moss')
      .fill([ellipse(2, 3, 1.3), ellipse(6, 3, 1.3), ellipse(4, 1.6, 1.3), ellipse(4, 4.6, 1.3)], 'orchid')
      .set(3, 3, 'honey')
      .set(4, 3, 'honey'),
  ),
};

// Webs are the only lace down here.

const strand = 'bone' as const;

/** Something sweet in brown paper, tied up with silk. */
function parcel(c: Canvas, size: Required<Solid>, paper: Ramp): void {
  // All the sizes are required here, top included, because the silk is placed by them. For the
  // small parcel, with y 5, height 18 and top 6, the cross band lies at row 5 + 6 + 6 - 1 = 16, in
  // the middle of the front. The dark line under the parcel needs one free row below it.
  const { x, y, width, height, top } = size;
  const middle = x + (width >> 1);
  solid(c, size, paper)
    .fill([box(middle - 1, y, 3, height), box(x, y + top + Math.round((height - top) / 2) - 1, width, 2)], strand)
    .fill(box(middle + 1, y + top, 1, height - top), 'fog')
    .fill(box(x, y + height, width, 1), 'ink');
  // The bow comes after the bands and has a pale line of its own, so that it stands out against
  // them.
  c.part(white, [ellipse(middle - 3, y, 3.4, 2.2), ellipse(middle + 4, y, 3.4, 2.2)], { depth: 1, line: 'fog' });
  c.fill(box(middle, y - 1, 2, 3), 'mist');
}

const webs: Pictures = {
  iooFWeb1: prop(
    [58, 28],
    c => {
      const pins = [
        [2, 3],
        [24, 1],
        [54, 4],
        [56, 17],
        [41, 26],
        [15, 25],
        [1, 15],
      ] as const;
      // The same seven pins end the threads of the web and carry the white studs, so moving a pin
      // moves both. They are listed in order round the middle.
      web(c, [27, 12], pins, [0.3, 0.56, 0.8], silks.large);
      for (const [x, y] of pins) c.fill(box(x - 1, y - 1, 2, 2), 'white');
    },
    false,
  ),
  // They stand close together, so each is only the heart of a web. The room spins every one on in another way.
  iooFWeb2: prop(
    [40, 20],
    c => {
      // The shared heart is given round a middle of its own, and this shifts a spot by (20, 10),
      // half the size of the picture. The middle and the ends must both go through it, or the
      // threads would miss.
      const at = ([x, y]: Spot): Spot => [20 + x, 10 + y];
      web(c, at(heart.middle), heart.ends.map(at), [0.75], silks.small);
    },
    false,
  ),
  iooFWeb3: prop(
    [26, 126],
    c => {
      c.fill([box(11, 0, 1, 118), box(14, 0, 1, 118)], strand);
      // The rungs sag by two pixels between the ropes and follow every seven rows. The last is at
      // row 111, just above the basket, which is painted afterwards and covers the ends of the
      // ropes.
      for (let y = 6; y < 112; y += 7)
        c.fill(
          rope([
            [11, y, 0.5],
            [13, y + 2, 0.5],
            [15, y, 0.5],
          ]),
          strand,
        );
      c.part(white, polygon('4,112 22,112 19,125 7,125'), { depth: 2 }).fill(
        [rope('5,113,.5 18,124,.5'), rope('21,113,.5 8,124,.5')],
        'mist',
      );
      // Her tea, on the rim.
      c.rows(8, 105, ['.wwwwwww..', 'wBBBBBBBww', 'wrrrrrrrf.w', '.wwwwwwfww', '..wrrrwf..', '.wwwwwwwf.'], {
        line: 'plum',
      });
    },
    false,
  ),
  iooFWebcube: prop([22, 24], c => parcel(c, { x: 1, y: 5, width: 20, height: 18, top: 6 }, stuff.clay)),
  iooFWebcuboid: prop([38, 46], c => {
    // The big parcel comes first. The small one ends at row 24, inside the upper side of the big
    // one, which covers rows 20 to 26, so it looks as if it stood on top.
    parcel(c, { x: 1, y: 20, width: 36, height: 25, top: 7 }, stuff.plum);
    parcel(c, { x: 6, y: 4, width: 27, height: 20, top: 6 }, stuff.rust);
  }),
  ...Object.fromEntries(
    [1, 2, 3].map(level => [
      `iooFGunk${level}`,
      moving(
        [30, 14],
        2,
        6,
        (c, frame) => {
          // The names of these three pictures are put together from the level, so a search for a
          // full name won't find them here. The level sets the size: level 1 is a puddle of 9.2 by
          // 2.5 with three threads, level 3 one of 13.6 by 4.3 with nine.
          c.part(white, ellipse(15, 10, 7 + level * 2.2, 1.6 + level * 0.9), { depth: 1, line: false });
          for (let thread = 0; thread < level * 3; thread++)
            c.fill(
              rope([
                [15, 9, 0.5],
                [15 + (thread - level * 1.5) * 4 + frame, 12 - chanceAt(thread, level) * (3 + level * 2), 0.5],
              ]),
              'mist',
            );
        },
        false,
      ),
    ]),
  ),
  iooFSpidertable: prop([42, 28], c => {
    for (const x of [5, 34]) post(c, x, 14, 3, 13, clay);
    solid(c, { x: 1, y: 6, width: 40, height: 10, top: 6 }, ['plum', 'violet', 'lilac']);
    // The scallops hang from the front edge of the cloth, one every six pixels, with their middles
    // at x 4, 10 and so on to 40.
    for (let x = 1; x < 40; x += 6) c.fill(ellipse(x + 3, 17, 3, 2.4), 'lilac');
    c.part(copper, ellipse(13, 7, 5, 3.4), { depth: 1 })
      .fill(ellipse(13, 6, 4, 2), 'rose')
      .fill(ellipse(29, 8, 4, 1.8), 'white')
      .part(amber, ellipse(29, 6, 3, 2), { depth: 1 });
  }),
};

/** Far works that never sleep: towers, chimneys, cranes, all of it light on nothing. */
const distantCity = (): Canvas => {
  const c = new Canvas(690, 150);
  // Three rows of buildings go over one another. Each later layer takes another 16 off the height,
  // so the higher ones behind still look out over it.
  for (let layer = 0; layer < 3; layer++) {
    const tone = toneOf(teal, layer, 1);
    // The loop has no step of its own: x grows by the width of the building at the end. A width of
    // at least 14 makes sure that it moves on and comes to an end.
    for (let x = 0; x < 690; ) {
      const width = 14 + Math.floor(chanceAt(x, layer, 2) * 26);
      // This is 1 in the middle of the picture and falls to about 0.09 at the edges, so the
      // skyline sinks to both sides. A building in the middle with a chance of 0.5 is 26 + 42 = 68
      // high in the first layer and 52 in the second. The least height is 4.
      const near = 1 - Math.abs(x + width / 2 - 345) / 380;
      const high = Math.max(4, Math.round((26 + chanceAt(x, layer, 3) * 84) * near - layer * 16));
      const top = 150 - high;
      for (let y = top; y < 150; y++)
        for (let i = 0; i < width - 2; i++) {
          // Windows lie on a grid, every fourth column and every fifth row counted from the
          // building's own corner, and fewer than half of them are lit. The walls are only blended
          // at half strength, and the last two columns of each width stay free as a gap.
          const lit = i % 4 === 1 && (y - top) % 5 === 2 && chanceAt((x + i) >> 2, Math.floor(y / 5), layer + 5) < 0.45;
          const edge = i === 0 || y === top;
          if (lit) c.set(x + i, y, chanceAt(x + i, y, 8) < 0.75 ? 'honey' : 'white');
          else if (edge) c.set(x + i, y, tone);
          else c.blend(x + i, y, 'abyss', 0.5);
        }
      if (chanceAt(x, layer, 4) > 0.62)
        c.fill(box(x + (width >> 1), top - 12, 1, 12), tone).set(x + (width >> 1), top - 13, 'signalRed');
      x += width;
    }
  }
  return c;
};

/**
 * Rock that towers over everybody: the captain's lookout, with her colors over the edge and rungs up the side. The
 * picture begins ten pixels above her feet, so that she stands on the top and not behind it.
 */
const tower = (): Canvas => {
  const c = new Canvas(190, 524);
  // All the chances of the rock come from this one named source, one after another. A call added
  // or left out further up would therefore change every facet after it, even where its result
  // isn't used.
  const roll = random('iooFAsteroid1');
  const violet = mix('plum', 'iron', 0.5);
  // One broken mass: a waist below the platform, a broad foot, and facets that turn with the light.
  const girth = [
    [9, 50],
    [34, 58],
    [66, 42],
    [112, 33],
    [164, 40],
    [208, 36],
    [262, 52],
    [318, 50],
    [372, 66],
    [432, 70],
    [524, 90],
  ] as const;
  // Each line of girth, a height and half a width, becomes five points from the left edge to the
  // right. They are shared by the facets above and below, so shaking a point opens no crack in the
  // rock.
  const rows = girth.map(([y, half]) =>
    [-1, -0.42, 0.16, 0.62, 1].map((out, column) => {
      // The first and last line aren't shaken at all, which keeps the platform and the foot where
      // they belong. Elsewhere a point moves sideways by up to 0.12 of the half width, and up or
      // down by up to 17 pixels, or about 10 on the outer edges.
      const loose = y > 9 && y < 524 ? 1 : 0;
      const inner = column > 0 && column < 4 ? 1 : 0;
      return [
        95 + half * (out + (roll() - 0.5) * 0.24 * loose),
        y + (roll() - 0.5) * 34 * loose * (inner || 0.6),
      ] as const;
    }),
  );
  const tones = [mix(violet, 'fog', 0.42), mix(violet, 'iron', 0.5), 'plum', mix('plum', 'ink', 0.45)] as const;
  // Ten bands of four facets each. A facet is filled whole, and then one of its two triangles is
  // tinted, so it looks bent along the diagonal. The tone goes by column, and only the two columns
  // on the left, where the lighter tones are, may get a bright edge.
  for (let row = 0; row + 1 < rows.length; row++)
    for (let column = 0; column < 4; column++) {
      const [a, b] = [rows[row][column], rows[row][column + 1]];
      const [d, e] = [rows[row + 1][column], rows[row + 1][column + 1]];
      const tone = tones[column];
      c.fill(polygon([a, b, e, d]), tone);
      c.fill(polygon(roll.chance(0.5) ? [a, b, d] : [b, e, d]), mix(tone, roll.chance(0.6) ? 'plum' : 'fog', 0.22));
      if (column < 2 && roll.chance(0.7))
        c.fill(
          rope([
            [...a, 0.6],
            [...d, 0.5],
          ]),
          mix(tone, 'mist', 0.5),
        );
    }
  c.fill(polygon('46,10 60,3 132,3 145,10 128,17 62,18'), 'iron').fill(
    rope('47,10,.7 62,18,.7 128,17,.7 144,10,.7'),
    'mist',
  );
  // Rungs, let into the rock where the light turns.
  for (let y = 44; y < 516; y += 12) {
    // Finds the two lines of girth round this row and takes the half width between them. At row 44
    // those are (34, 58) and (66, 42), which gives 53 and a rung at x 113. The rows run from 44 to
    // 512, inside the list's 9 to 524, so both lines are always found. The list must stay sorted
    // by height.
    const next = girth.findIndex(([foot]) => foot > y);
    const [[from, narrow], [to, wide]] = [girth[next - 1], girth[next]];
    const x = Math.round(95 + 0.34 * (narrow + ((wide - narrow) * (y - from)) / (to - from)));
    c.fill(box(x - 6, y + 1, 13, 2), 'ink')
      .fill(box(x - 6, y, 12, 2), 'copper')
      .fill(box(x - 6, y, 12, 1), 'amber');
  }
  // The banner hangs from row 17 and is painted after the platform, so it falls over its edge. The
  // pole follows and covers the banner's upper hem.
  c.part(cherry, polygon('60,17 94,18 94,78 77,66 60,78'), { depth: 4, drop: 1, line: 'ink' });
  c.part(gold, rope('57,18,1.4 97,18.6,1.4'), { depth: 1, line: 'ink' });
  // Ears, a mane, a spear: nobody asks whose rock this is.
  c.part(bone, [polygon('68,44 67,30 74,37'), polygon('86,44 87,30 80,37'), ellipse(77, 44, 9, 7.4)], {
    depth: 2,
    line: 'wine',
  });
  c.rows(72, 42, ['oo.......oo', 'oo.......oo', '....RRR....', '.....R.....']);
  // Each cluster has three crystals, the side ones at 0.6 and 0.7 of the full height with their
  // tips leaning outwards. The tall one in the middle comes last and stands in front.
  for (const [x, y, high] of [
    [66, 236, 17],
    [72, 400, 20],
    [44, 508, 16],
  ] as const)
    for (const [aside, part] of [
      [-6, 0.6],
      [5, 0.7],
      [0, 1],
    ] as const)
      c.part(
        glass,
        polygon([
          [x + aside - 3, y],
          [x + aside * 1.6, y - high * part],
          [x + aside + 4, y],
        ]),
        { depth: 2 },
      );
  return c.outline('ink');
};

const scenery: Pictures = {
  iooFAsteroid1: () => still(tower()),
  iooFViewBackdrop: () => still(distantCity()),
  // A cone of light in two strengths. The whole is 14 to each side of x 60 at the top and about 58
  // at the bottom, and the core grows from 8 to about 36. The added 0.5 measures from the middle
  // of a pixel, so both sides come out alike.
  iooFOverhead: () => {
    const c = new Canvas(120, 140);
    for (let y = 0; y < 140; y++)
      for (let x = 0; x < 120; x++)
        if (Math.abs(x + 0.5 - 60) < 14 + y * 0.32)
          c.blend(x, y, 'white', Math.abs(x + 0.5 - 60) < 8 + y * 0.2 ? 1 : 0.55);
    return still(c);
  },
  iooFMazeshadow: () => {
    // Only what is close to the player shows. The rim of that light is never quite still.
    return animation(
      [0, 1, 2].map(frame => {
        const c = new Canvas(640, 480);
        for (let y = 0; y < 480; y++)
          for (let x = 0; x < 640; x++) {
            const [i, j] = [x + 0.5 - 320, y + 0.5 - 240];
            // The distance from the middle is bent by a wave with seven bumps, at most 1.2 pixels
            // high. The 2.1 is about a third of a full turn, so after three frames the rim is back
            // where it began.
            const away = Math.hypot(i, j) + Math.sin(Math.atan2(j, i) * 7 + frame * 2.1) * 1.2;
            // Up to 26 pixels out nothing is painted, and the picture stays clear. From there the
            // dark grows by 1/36 with each pixel and is full beyond 61. At a distance of 40 it is
            // 14/36, about 0.39, and the power of 1.3 softens that to about 0.29.
            const dark = Math.ceil(((away - 26) / 36) * 36) / 36;
            if (dark >= 1) c.set(x, y, 'black');
            else if (dark > 0) c.blend(x, y, 'black', dark ** 1.3);
          }
        return c;
      }),
      4,
    );
  },
  iooFSteam: () => {
    const c = new Canvas(32, 32);
    // The four puffs are blended over each other, so the cloud is densest where they overlap and
    // thins out to a single layer of 0.3 at the rim of the largest.
    for (const [x, y, r, thick] of [
      [16, 17, 12, 0.3],
      [12, 14, 8, 0.4],
      [20, 18, 8, 0.4],
      [15, 12, 5, 0.5],
    ] as const)
      for (let j = -r; j <= r; j++)
        for (let i = -r; i <= r; i++) if (Math.hypot(i, j) < r) c.blend(x + i, y + j, 'white', thick);
    return still(c);
  },
  iooFGenohole: prop(
    [40, 60],
    c => {
      c.fill(polygon('8,3 22,0 34,8 39,24 36,46 39,58 2,59 5,44 0,28 4,14'), 'slate').fill(
        polygon('11,8 21,5 30,11 34,25 31,46 34,59 7,59 10,44 5,28 8,16'),
        'black',
      );
      c.fill([polygon('3,59 9,52 14,59'), polygon('28,59 33,54 38,59')], 'iron').fill(
        [rope('8,3,.5 3,0,.5'), rope('34,8,.5 39,4,.5')],
        'ink',
      );
    },
    false,
  ),
  iooFShard: prop([9, 10], c => c.fill(polygon('1,3 6,0 8,6 4,10'), 'sky').fill(polygon('1,3 6,0 5,4'), 'white')),
  iooFSign: prop([20, 21], c => {
    post(c, 8, 12, 4, 8, copper);
    solid(c, { x: 5, y: 1, width: 10, height: 12, top: 0 }, iron);
    c.fill([box(7, 4, 5, 1), box(7, 7, 6, 1), box(7, 10, 4, 1)], 'aqua');
  }),
  iooFWallsign: prop([40, 20], c =>
    c
      .part(iron, box(4, 1, 31, 18), { depth: 1 })
      .fill([box(9, 6, 19, 1), box(9, 9, 21, 1), box(9, 12, 13, 1)], 'aqua')
      .fill([box(6, 3, 1, 1), box(32, 3, 1, 1), box(6, 16, 1, 1), box(32, 16, 1, 1)], 'mist'),
  ),
  iooFWallsignPainted: prop([40, 20], c => {
    c.part(iron, box(1, 1, 38, 18), { depth: 1 }).fill(polygon('4,4 34,2 36,16 6,17'), 'blush');
    // An ice cream, in paint that ran.
    c.fill(polygon('15,9 25,9 20,17'), 'copper')
      .fill([ellipse(17, 7, 4, 3.4), ellipse(23, 7, 4, 3.4)], 'rose')
      .fill(ellipse(20, 5, 3.6, 3), 'white')
      .fill([box(9, 15, 1, 4), box(31, 14, 1, 5)], 'blush');
  }),
  iooFRaft: prop([44, 24], c => {
    // The logs come first and the lashings across them, each with a dark edge on its right, so the
    // ropes seem to lie over the wood.
    for (let log = 0; log < 5; log++)
      c.part(
        clay,
        rope([
          [4, 5 + log * 3.6, 2],
          [39, 5 + log * 3.6, 2],
        ]),
        { depth: 1 },
      );
    c.fill([box(9, 2, 3, 20), box(31, 2, 3, 20)], 'sand').fill([box(11, 2, 1, 20), box(33, 2, 1, 20)], 'bark');
  }),
  /** It goes on to the right, out of sight. To the left its planks have broken off. */
  iooFPlankBridge: prop([164, 66], c => {
    // The start of each row is where its plank has broken off, and the two small fills with 0 bite
    // into that end. The right end reaches the edge of the picture in every row.
    for (const [row, start] of [7, 1, 10, 4, 8].entries()) {
      const y = 3 + row * 11;
      c.fill(box(start, y, 164 - start, 10), mix('clay', 'bark', row % 2 ? 0.4 : 0.6))
        .fill(box(start, y, 164 - start, 1), 'sand')
        .fill([box(start, y + 3, 3, 2), box(start, y + 8, 2, 2)], 0);
      // The seams are shifted by row, to x 56, 90, 124, 56 and 90, so that they don't line up
      // between neighbors. At this width the step of 110 leaves one seam to a row, with a nail on
      // either side.
      for (let x = 56 + (row % 3) * 34; x < 164; x += 110)
        c.fill(box(x, y, 1, 10), 'ink').fill([box(x - 3, y + 4, 1, 1), box(x + 3, y + 4, 1, 1)], 'ink');
    }
    c.fill([box(12, 0, 152, 2), box(12, 59, 152, 2)], 'copper').fill([box(12, 2, 152, 1), box(12, 61, 152, 4)], 'rust');
  }),
  iooFPrechaseBridge: prop([660, 42], c => {
    // The planks are 7 wide in steps of 8, which leaves an open gap of one pixel between them.
    // They lie level, and only the ropes above and below follow the curve: three half waves over
    // the whole length, up to two pixels up or down after the halving.
    for (let x = 0; x < 660; x += 8) {
      const sag = Math.round(4 * Math.sin((x / 660) * Math.PI * 3));
      c.fill(box(x, 10, 7, 21), (x >> 3) % 2 ? mix('clay', 'bark', 0.4) : mix('clay', 'bark', 0.6)).fill(
        box(x, 10, 7, 1),
        'sand',
      );
      c.fill([box(x, 4 + (sag >> 1), 8, 1), box(x, 33 + (sag >> 1), 8, 1)], 'copper');
      // As x goes in steps of 8, this holds for every fifth plank, and that one gets its ties to
      // the ropes.
      if (x % 40 === 0) c.fill([box(x + 3, 4 + (sag >> 1), 1, 6), box(x + 3, 31, 1, 4)], 'copper');
    }
  }),
  iooFYibbstatue: prop([58, 62], c => {
    solid(c, { x: 9, y: 42, width: 40, height: 19, top: 4 }, iron);
    c.fill([box(14, 50, 30, 1), box(14, 54, 24, 1)], 'slate');
    const stone: Ramp = ['slate', 'fog', 'mist'];
    // The first Yibbie to be on time, arms up.
    c.part(stone, ellipse(29, 26, 14, 17), { depth: 5 })
      .part(stone, [rope('17,24,3 8,12,2.6'), rope('41,24,3 50,12,2.6')], { depth: 1 })
      .part(stone, rope('29,10,1.4 31,4,1.2 36,3,1 36,7,.9'), { depth: 1 });
    c.fill([ellipse(24, 22, 2), ellipse(34, 22, 2)], 'ink').fill(rope('24,30,.8 29,32,.8 34,30,.8'), 'ink');
  }),
};

/**
 * Later spreads and entries would replace earlier ones of the same name, so the names must differ
 * across all the tables.
 */
export const foundryWorks: Pictures = {
  ...machines,
  ...plants,
  ...scenery,
  ...spears,
  ...webs,
  iooFPuzzlepylon: pylon,
  iooFPuzzlepylonOverlay: prop(
    [8, 16],
    c => {
      // Two panes ten rows apart, the same distance as in a pylon's lantern, in the ramp the pylon
      // uses for its frame 1. A change to the lantern's grid has to be made here too.
      for (const y of [2, 12]) pane(c, 3, y, heads[1]);
    },
    false,
  ),
  iooFPianoarrowDot: moving(
    [20, 12],
    3,
    3,
    (c, frame) => {
      // The dot takes its three states from the same lamps as the arrows, in the same order, so
      // that one frame number means the same on all the signs of the board.
      const [dark, middle, light] = lamps[frame];
      c.fill(ellipse(10, 6, 4.6), dark)
        .fill(ellipse(10, 6, 3.6), middle)
        .fill(ellipse(9, 5, 1.4), light);
    },
    false,
  ),
  iooFPianoarrowUp: arrowSign('up'),
  iooFPianoarrowDown: arrowSign('down'),
  iooFPianoarrowLeft: arrowSign('left'),
  iooFPianoarrowRight: arrowSign('right'),
  iooFPianosolution: hint(tunes.pathway),
  iooFPianosolution2: hint(tunes.truth),
};
