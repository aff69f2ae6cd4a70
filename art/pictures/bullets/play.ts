/*
 * Draws the pictures of one group of bullets as small pixel canvases and gathers them in a single
 * table of entries. A drawer gets a canvas, and where the picture moves also a frame number, and
 * paints from back to front, so what is filled later lies over what came before. The helpers
 * bullet, flying and moving take such a drawer with the canvas size, and the moving ones take a
 * frame count that must fit whatever arrays or cases the drawer looks up by frame. The drawers
 * keep no state between frames: each pose follows from the frame number alone.
 */
import { blob, box, Canvas, type Color, ellipse, mix, pair, polygon, rope, still, without } from '#art/kit';
import { pictureWords } from '#assets/catalog';
import { moving, type Pictures } from '../forms';
import { stuff } from '../materials';
import { lettering, wordIn } from '../ui/lettering';
import { bullet, contour, flying } from './forms';

/**
 * These are used wherever a list of three tones would fit, as when the dummy's cloth is either
 * steel or three named colours.
 */
const { white, bone, gold, steel, copper } = stuff;
const plain = { depth: 1, line: false } as const;

/** How a flask goes: up beside the box and over its edge, and back to the floor when it is empty. */
const flights = [0, 24, 60, 76, 78, 78, 78, 78, 78, 78, 78, 78, 78, 76, 40, 0];
/**
 * In radians, one entry for each of the beaker's sixteen frames, like the heights above. Negative
 * leans to the left. Past about -1.57 the flask lies beyond level and its mouth points down, which
 * happens from frame 4 (-1.6) to frame 13.
 */
const tilts = [0, -0.1, -0.5, -1.2, -1.6, -1.7, -1.76, -1.82, -1.88, -1.94, -2, -2.04, -2.08, -1.6, -0.4, 0];
/** Half as wide as it is at each height: a broad foot, shoulders, a neck and a lip. */
const profile = (v: number) => (v < 3 ? 9.4 : v < 18 ? 9.4 - (v - 3) * 0.4 : v < 25 ? 3.4 : 4.6);
/**
 * Height along the flask's own axis, from 0 at the foot to 28 at the lip. The slope in profile
 * ends at 9.4 - 15 * 0.4 = 3.4, exactly the neck's half width, so the shoulders meet the neck
 * without a step.
 */
const TALL = 28;

/** A flask that somebody lifts over the edge of the box, to the left, until it is empty. */
const beaker = (liquid: Color) =>
  flying(
    [54, 110],
    16,
    3,
    (c, frame) => {
      const tilt = tilts[frame];
      // It turns round its middle.
      const [px, py] = [21 - Math.min(3, flights[frame] / 20), 95 - flights[frame]];
      // Shared by the turn into the flask's own axes, the turn back for the scale marks, and the
      // place of the mouth.
      const [cos, sin] = [Math.cos(tilt), Math.sin(tilt)];
      // Stays 1 through frame 2, then loses an eleventh each frame: frame 7 gives 1 - 5/11, about
      // 0.55, and frame 13 reaches 0.
      const full = 1 - Math.min(1, Math.max(0, frame - 2) / 11);
      // The cells are gathered before anything is painted, because the level of the liquid depends
      // on how many hollow ones there are.
      const cells: { x: number; y: number; glass: boolean }[] = [];
      for (let y = 0; y < 110; y++)
        for (let x = 0; x < 54; x++) {
          // The half takes the middle of the pixel, measured from the point the flask turns round.
          const [dx, dy] = [x + 0.5 - px, y + 0.5 - py];
          // Distance from the flask's axis. Dropping the sign lets one profile serve both sides.
          const u = Math.abs(dx * cos + dy * sin);
          // Height above the foot, whatever the tilt. Upright, a pixel 14 below the middle gives 0
          // and one 14 above it gives 28.
          const v = TALL / 2 - (dy * cos - dx * sin);
          if (v < 0 || v > TALL || u > profile(v)) continue;
          // Glass is the outer 1.5 of the profile, the foot, and a band just under the lip. The
          // rest is hollow and may hold liquid.
          cells.push({ x, y, glass: u > profile(v) - 1.5 || v < 1.5 || (v > 24.6 && v < 26) });
        }
      // Lowest on the canvas first, not lowest in the flask, so the liquid settles to the bottom
      // and its surface stays level while the flask turns.
      const hollow = cells.filter(({ glass }) => !glass).sort((one, other) => other.y - one.y);
      // Liquid is measured by a count of cells, so its amount does not jump as the flask tilts. A
      // full flask uses 0.8 of the hollow: of 200 cells, the one at index 160 sets the surface
      // row. With no hollow cells the fallback 110 lies below the last row, 109.
      const surface = hollow[Math.floor(hollow.length * full * 0.8)]?.y ?? 110;
      for (const { glass, x, y } of cells)
        if (glass) c.set(x, y, 'ice');
        else if (y > surface && full > 0) c.set(x, y, y === surface + 1 ? mix(liquid, 'white', 0.5) : liquid);
        else c.blend(x, y, 'ice', 0.2);
      // A scale, and light on the glass.
      for (const mark of [6, 10, 14]) {
        // A mark's place in the flask's axes, measured from its middle. Mark 6 has a half width of
        // 8.2, so u is 4.2 and v is -8.
        const [u, v] = [profile(mark) - 4, mark - TALL / 2];
        // The reverse of the turn used for the cells, so the marks stay fixed to the glass as it
        // tilts.
        const [x, y] = [Math.floor(px + u * cos + v * sin), Math.floor(py + u * sin - v * cos)];
        c.set(x, y, 'white').set(x + 1, y, 'white');
      }
      // Nothing pours before frame 3 or after frame 12; by frame 13 the flask is empty and on its
      // way down.
      if (frame < 3 || frame > 12) return c;
      // The middle of the mouth, 14 from the turning point along the axis. In frame 6 the middle
      // is at 18, 17 and the tilt is -1.76, which puts the mouth at 4, 20.
      const [lip, top] = [Math.floor(px + (TALL / 2) * sin), Math.ceil(py - (TALL / 2) * cos)];
      // The stream thins for its last two frames, 11 and 12.
      const wide = frame < 11 ? 3 : 2;
      // The height is 107 - top, so the stream ends at the same row however high the mouth is. The
      // one-pixel light edge goes on second, over the liquid.
      return c
        .fill(box(lip - 1, top, wide, 107 - top), liquid)
        .fill(box(lip - 1, top, 1, 107 - top), mix(liquid, 'white', 0.5));
    },
    0,
  );

/** A training dummy: a round head, two stub arms, a sack. It also hangs head down, so its face is buttons and a seam. */
const dummy = (c: Canvas, frame: number) => {
  // Frames 1, 6 and 7 are the charged looks. For the others the lookup gives undefined, and the
  // tests below rely on that.
  const charge = { 1: 'white', 6: 'signalBlue', 7: 'signalOrange' }[frame] as Color | undefined;
  const cloth = charge
    ? ([mix(charge, 'ink', 0.3), charge, charge] as const)
    : frame === 4
      ? steel
      : (['clay', 'sand', 'cream'] as const);
  // Ink stands in for cherry on the charged and steel bodies.
  const seam: Color = charge || frame === 4 ? 'ink' : 'cherry';
  // Arms first, then the sack over their upper ends, then the head over the top of the sack.
  // Another order would show the joins.
  c.part(cloth, pair(15, rope('9,25,2.6 3.6,21.6,2.6')), { depth: 2, line: 'ink' })
    .part(cloth, polygon('10,20 20,20 23,39 7,39'), { depth: 2, line: 'ink' })
    .part(cloth, ellipse(15, 11, 9, 9), { depth: 2, line: 'ink' })
    .fill(box(10, 22, 10, 2), seam);
  const eye: Color = frame === 4 ? 'signalRed' : 'ink';
  const wide = frame === 3 ? 2.6 : 1.8;
  c.fill([ellipse(11, 10, wide), ellipse(19, 10, wide)], eye);
  // Frame 2 has a mouth bent down at its ends and a tear, frame 3 a round open mouth to go with
  // its wider eyes, and the others a straight seam.
  if (frame === 2) c.fill(rope('11,17,.6 15,15,.6 19,17,.6'), 'ink').fill(box(18, 12, 2, 4), 'sky');
  else if (frame === 3) c.fill(ellipse(15, 16, 2), 'ink');
  else c.fill(box(12, 15, 6, 1), 'ink');
  // Brows that slope down towards the middle, for the charged frames only.
  if (charge) c.fill([polygon('7,5 14,8 14,10 7,7'), polygon('23,5 16,8 16,10 23,7')], 'ink');
  // Painted last, so that its clay end covers part of the arm's tip on the left.
  if (frame === 5) c.part(white, polygon('0,5 4,10 4,20 1,20'), plain).fill(box(1, 20, 3, 4), 'clay');
};

/** Notes for pickups and bullets: a quaver, two joined, a crotchet, a semiquaver. */
const notes = [
  [ellipse(6, 15.5, 5.6, 4.4), box(8.5, 0, 3.5, 16), polygon('11,0 19,6 18,13 15,9 11,7')],
  [
    ellipse(4.6, 16, 4.6, 3.8),
    ellipse(15, 14.5, 4.6, 3.8),
    box(6, 3, 3.4, 13),
    box(16.4, 1, 3.4, 13),
    polygon('6,3 20,0 20,5 6,8'),
  ],
  [ellipse(8, 15, 6.4, 4.8), box(11, 0, 3.6, 15)],
  [
    ellipse(6, 15.5, 5.6, 4.4),
    box(8.5, 0, 3.5, 16),
    polygon('11,0 19,4 18,8 11,4.4'),
    polygon('11,6.6 19,11 18,15 11,11'),
  ],
].map(shape => (c: Canvas) => c.part(['mist', 'white', 'white'], shape, { depth: 1, line: false }));

/** From Quellan's shelf: a flask with a round foot, and a small glass. What is in them is pale, since they hurt all over. */
const flask = (c: Canvas) =>
  c.rows(0, 0, [
    '..wwwwww..',
    '...wwww...',
    '...wwww...',
    '..wwwwww..',
    '.wwwwwwww.',
    'wwHHHHHHww',
    'wHHHwHHHHw',
    'wHHHHHHwHw',
    '.wHHHHHHw.',
    '..wwwwww..',
  ]);
/**
 * Eight rows of eight, the size of both canvases it is drawn on in the table: the bullet's and its
 * outline's.
 */
const glass = (c: Canvas) =>
  c.rows(0, 0, ['wwwwwwww', '.wwwwww.', '.wwwwww.', '.wHHHHw.', '.wHwHHw.', '.wHHHHw.', '.wHHHHw.', '..wwww..']);

/**
 * The colours are fixed when the table is built; what comes back is the drawer that runs for each
 * frame.
 */
const target = (outer: Color, inner: Color) => (c: Canvas, frame: number) => {
  // Half the width serves for both directions, so the canvas has to be square.
  const middle = c.width / 2;
  // On a canvas of 10 the rings have radii 5 and 3.4, and the centre goes between 2 on even frames
  // and 2.5 on odd ones, which makes it pulse.
  c.fill(ellipse(middle, middle, middle), outer)
    .fill(ellipse(middle, middle, middle * 0.68), 'ink')
    .fill(ellipse(middle, middle, middle * (frame % 2 ? 0.5 : 0.4)), inner);
};

const speaker = (c: Canvas) => {
  c.part(steel, box(2, 4, 76, 74), { depth: 4, line: 'mist' }).fill(box(7, 9, 64, 64), 'slate');
  // Height of the middle and radius of each cone. The upper ends at 25 + 11 = 36 and the lower
  // begins at 54 - 17 = 37, so they sit close but do not overlap if either stays as it is.
  for (const [y, far] of [
    [25, 11],
    [54, 17],
  ] as const)
    c.part(bone, ellipse(39, y, far), { depth: 3, line: 'ink' })
      .fill(ellipse(39, y, far - 3), 'ink')
      .part(['plum', 'violet', 'orchid'], ellipse(39, y, far - 4.5), { depth: 2, line: false })
      .part(['magenta', 'rose', 'blush'], ellipse(39, y, far * 0.34), plain);
  for (const x of [10, 66]) for (const y of [12, 68]) c.fill(box(x, y, 3, 3), 'mist');
  c.part(copper, [box(20, 0, 40, 4), box(18, 2, 5, 4), box(57, 2, 5, 4)], plain);
};

/** A ball of wool that is beside itself: every loose end of it stands up. */
const woolBall = (c: Canvas, frame: number) => {
  // Nine tufts, 40 degrees apart. Long and short take turns round the ball and swap with each
  // frame, so the wool bristles. As nine is odd, the last and the first are the same length.
  for (let end = 0; end < 9; end++) {
    const [way, far] = [(end / 9) * Math.PI * 2 + 0.2, (end + frame) % 2 ? 19 : 15.5];
    // A point round the middle of the ball, turned from this tuft's direction by an angle in
    // radians.
    const at = (turn: number, reach: number) =>
      [20 + reach * Math.cos(way + turn), 20 + reach * Math.sin(way + turn)] as const;
    // The roots lie at radius 11, inside the ball of 12.5 painted next, which hides them. The tip
    // is turned to one side, so the tuft looks bent.
    c.fill(polygon([at(-0.36, 11), at(0.24, far), at(0.3, 11)]), 'orchid');
  }
  c.part(['lilac', 'white', 'white'], ellipse(20, 20, 12.5), { depth: 3, line: 'violet' });
  // A mask, never painted on the picture itself. It is one pixel smaller than the ball and keeps
  // the threads from starting on its edge or outside it.
  const ball = c.blank().fill(ellipse(20, 20, 11.5), 'white');
  // Lays one thread: u runs along it and row is its distance from the middle, both turned by way.
  // The curve takes off up to 4 towards the ends, so row 7 passes through 7 at u = 0 and 3 at u =
  // 12.
  const wind = (way: number, row: number, from: number, to: number) => {
    // Half steps, since whole ones could leave gaps once a slanted thread is rounded to pixels.
    for (let u = from; u <= to; u += 0.5) {
      const v = row - (u / 12) ** 2 * 4;
      const x = Math.floor(20 + u * Math.cos(way) - v * Math.sin(way));
      const y = Math.floor(20 + u * Math.sin(way) + v * Math.cos(way));
      if (ball.get(x, y)) c.fill(box(x, y, 1, 2), 'orchid');
    }
  };
  for (const row of [7, 12]) wind(-0.6, row, -12, 12);
  for (const row of [-8, -3]) wind(0.75, row, -12, 4);
  return c.fill([polygon('10,14 19,19 17,23 12,21'), polygon('30,14 21,19 23,23 28,21')], 'ink');
};

/** Big hair, flared trousers: a finger to the sky, then to the other side, and a roll of the arms between. */
const disco = [
  [
    '............w.',
    '....www....ww.',
    '...wwwww..ww..',
    '...wwwww.ww...',
    '....www.ww....',
    '...wwwwww.....',
    '..wwwwww......',
    '.ww.wwww......',
    '.ww.wwww......',
    '..wwwwww......',
    '....wwwww.....',
    '....ww.www....',
    '...ww...www...',
    '..www....www..',
    '.wwww....wwww.',
    '.ffff....ffff.',
  ],
  [
    '..............',
    '.....wwww.....',
    '....wwwwww....',
    '....wwwwww....',
    '.....wwww.....',
    '..wwwwwwwwww..',
    '.ww..wwww..ww.',
    '..ww.wwww.ww..',
    '...wwwwwwww...',
    '.....wwww.....',
    '....wwwwww....',
    '....ww..ww....',
    '...www..www...',
    '...www..www...',
    '..wwww..wwww..',
    '..ffff..ffff..',
  ],
] as const;

/**
 * The calls to beaker and target run while this table is built, so those constants must stay above
 * it. A drawer may return its canvas or nothing, as dummy and speaker do.
 */
export const play: Pictures = {
  ibbBeaker1: beaker(mix('signalPurple', 'violet', 0.25)),
  ibbBeaker2: beaker('signalYellow'),
  ibbBeaker3: beaker('signalCyan'),
  ibbBlimpstrat: (variant = 'plain') =>
    moving(
      [112, 50],
      2,
      6,
      (c, frame, look) => {
        // The ship gets a canvas of its own so that it can be mirrored without the word on it.
        const ship = c.blank().part(bone, ellipse(60, 20, 48, 18), { depth: 5, line: false });
        ship
          .part(['wine', 'cherry', 'coral'], [polygon('18,14 4,2 2,12 14,20'), polygon('18,26 4,38 2,28 14,20')], {
            depth: 2,
            line: 'iron',
          })
          .part(copper, box(48, 38, 26, 9), { depth: 2, line: 'iron' })
          .fill([box(52, 41, 4, 3), box(59, 41, 4, 3), box(66, 41, 4, 3)], 'honey')
          .fill([box(20, 30, 78, 1)], 'cherry');
        c.put(frame ? ship.mirrored() : ship);
        const word = lettering(wordIn(pictureWords.ibbBlimpstrat, look), 'cherry', {
          variant: look,
          font: 'fCryptOfTomorrow',
        });
        // The hull's middle is at 60, and on a canvas 112 wide its mirror image is at 112 - 60 =
        // 52. The word goes on after the mirroring, so it reads the right way round in both
        // frames, and the outline comes last to take in ship and word.
        c.put(word, Math.round((frame ? 52 : 60) - word.width / 2), Math.round(20 - word.height / 2)).outline('ink');
      },
      false,
    )(variant),
  ibbBoombox: bullet([80, 80], speaker, 0),
  ibbBoomboxRing: bullet([10, 12], c => c.fill([ellipse(2, 6, 7, 6), without(ellipse(-1, 6, 7, 5))], 'white'), 1),
  ibbDummy: flying([30, 40], 8, 3, dummy),
  ibbFrisbee: flying([40, 17], 4, 2, (c, frame) => {
    c.part(['cherry', 'coral', 'white'], [ellipse(20, 9, 18, 6)], { depth: 2, line: false }).fill(
      ellipse(20, 7.5, 13, 3.4),
      'salmon',
    );
    // Two glints circle the rim, seen from the side. Over the four frames this one is at 31, 20, 9
    // and 20, and the smaller one is opposite it at 40 - x.
    const x = 20 + Math.cos((frame / 4) * Math.PI * 2) * 11;
    c.fill([ellipse(x, 7.5, 3.4, 2), ellipse(40 - x, 7.5, 2, 1.4)], 'white');
  }),
  ibbHat: bullet([38, 28], c =>
    c
      .part(['violet', 'orchid', 'lilac'], [ellipse(18, 13, 11, 11), box(7, 13, 22, 7)], { depth: 3, line: false })
      .part(['violet', 'orchid', 'lilac'], ellipse(18, 21.5, 17, 4), { depth: 2, line: 'plum' })
      .fill(box(7, 16, 22, 3), 'honey')
      .part(['jade', 'mint', 'white'], blob('26,18 29,8 34,1 36,6 32,14'), plain)
      .fill(ellipse(33, 6, 1.6, 2.2), 'cobalt'),
  ),
  ibbHeadset: bullet(
    [58, 60],
    c =>
      c
        .fill([ellipse(29, 31, 24, 30), without(ellipse(29, 33, 19, 26), box(0, 33, 58, 30))], 'white')
        .fill([ellipse(29, 33, 21, 28), without(ellipse(29, 33, 19, 26), box(0, 33, 58, 30))], 'mist')
        .part(
          ['magenta', 'rose', 'blush'],
          [box(2, 32, 11, 22), box(45, 32, 11, 22), box(4, 30, 8, 26), box(46, 30, 8, 26)],
          { depth: 3, line: 'ink' },
        )
        .part(bone, [box(11, 34, 5, 18), box(42, 34, 5, 18)], { depth: 1, line: 'ink' })
        .fill([box(5, 34, 2, 8), box(48, 34, 2, 8)], 'white'),
    0,
  ),
  ibbHeart: flying(
    [12, 12],
    3,
    3,
    (c, frame) =>
      c
        .rows(
          1,
          2,
          ['.aa..aa.', 'awwaaaaa', 'awaaaaaa', 'aaaaaaab', '.aaaaab.', '..aaab..', '...ab...'].map(row =>
            row.replaceAll('a', 'n').replaceAll('b', 'f').replaceAll('n', 'w'),
          ),
        )
        .each(value =>
          frame === 2 ? mix('signalOrange', value, 0.12) : frame === 1 ? mix('signalBlue', value, 0.12) : value,
        ),
    1,
  ),
  ibbHinge: flying(
    [14, 20],
    2,
    3,
    (c, frame) => {
      const hinge = c
        .blank()
        .part(gold, [box(1, 2, 5, 16), box(5, 4, 8, 3), box(5, 13, 8, 3)], plain)
        .fill([box(2, 6, 2, 1), box(2, 13, 2, 1)], 'copper');
      c.put(frame ? hinge.mirrored() : hinge);
    },
    0,
  ),
  ibbLabber1: bullet([10, 10], flask, 0),
  // Draws the flask afresh on its own canvas each time it is called. The size must match that of
  // the bullet above for the line to fit round it.
  ibbLabber1Outline: () => still(contour(flask(new Canvas(10, 10)), 'orchid')),
  ibbLabber2: bullet([8, 8], glass, 0),
  ibbLabber2Outline: () => still(contour(glass(new Canvas(8, 8)), 'orchid')),
  ibbLabber3: flying([10, 10], 2, 4, target('fog', 'coral'), 0),
  ibbLabber3Yellow: flying([10, 10], 4, 2, target('signalYellow', 'signalYellow'), 0),
  ibbMirror: bullet(
    [15, 12],
    c =>
      c
        .part(gold, box(1, 0, 12, 12), plain)
        .fill(box(4, 1, 9, 10), 'ice')
        .fill([polygon('5,9 11,2 13,2 7,10')], 'white')
        .fill(box(0, 4, 2, 4), 'copper'),
    0,
  ),
  ibbMirrorLarge: bullet(
    [23, 25],
    c =>
      c
        .part(gold, [box(7, 1, 9, 23), polygon('7,7 1,5 1,19 7,18'), polygon('16,7 22,5 22,19 16,18')], plain)
        .fill([box(8, 3, 7, 19), polygon('6,9 3,8 3,17 6,16'), polygon('17,9 20,8 20,17 17,16')], 'ice')
        .fill([polygon('8,14 14,6 14,9 8,17'), box(4, 10, 1, 4), box(18, 10, 1, 4)], 'white'),
    0,
  ),
  // One shape long enough to be read before the next.
  ibbNote: flying([20, 20], 4, 12, (c, frame) => notes[frame](c), 0),
  ibbPellet: bullet([10, 9], c => c.part(white, ellipse(5, 4.5, 5, 4.5), plain).fill(box(2, 2, 2, 1), 'white'), 0),
  ibbRinswer: bullet(
    [20, 8],
    c => {
      c.fill(box(1, 0, 18, 3), 'white').fill(box(1, 2, 18, 1), 'mist');
      // Eight jets, one pixel wide with a gap of one between them, at 2 to 16 under the bar.
      for (let x = 2; x < 18; x += 2) c.fill(box(x, 3, 1, 3), 'signalCyan');
    },
    0,
  ),
  ibbScribble: flying([40, 40], 4, 4, woolBall),
  // Caught, it grows large over everything, so only its line is left.
  ibbShield: flying(
    [14, 14],
    10,
    2,
    (c, frame) =>
      frame
        ? c.rows(1, 0, [
            '....wwww....',
            'wwwww..wwwww',
            'w..........w',
            'w..........w',
            'w..........w',
            'w..........w',
            'w..........w',
            'ww........ww',
            '.ww......ww.',
            '..ww....ww..',
            '...ww..ww...',
            '....wwww....',
          ])
        : c
            .fill(polygon('7,0 13,2 13,7 7,14 1,7 1,2'), 'white')
            .fill(polygon('7,2 11,3.6 11,7 7,11 3,7 3,3.6'), 'fog')
            .fill(polygon('7,3 9,4 9,7 7,9 5,7 5,4'), 'white'),
    0,
  ),
  ibbStarcard: bullet(
    [16, 16],
    c =>
      c.rows(1, 0, [
        '.wwwwwwwwwwww.',
        'wwwwwwwwwwwwww',
        'wvwwwwwwwwwwww',
        'wvwwwwvvwwwwww',
        'wwwwwwvvwwwwww',
        'wwwwwvvvvwwwww',
        'wvvvvvvvvvvvvw',
        'wwvvvvvvvvvvww',
        'wwwvvvvvvvvwww',
        'wwwwvvvvvvwwww',
        'wwwwvvvvvvwwww',
        'wwwvvvwwvvvwww',
        'wwwvvwwwwvvwvw',
        'wwwwwwwwwwwwvw',
        'wwwwwwwwwwwwwH',
        '.wwwwwwwwwwHH.',
      ]),
    0,
  ),
  ibbTheMoves: flying(
    [14, 16],
    4,
    4,
    (c, frame) => {
      // Even frames point and odd frames roll the arms.
      const pose = disco[frame % 2];
      // Frame 2 is frame 0 with each row turned round, so the finger points to the other side. The
      // rolling pose is the same both ways and needs no mirror.
      c.rows(0, 0, frame === 2 ? pose.map(row => [...row].reverse().join('')) : pose);
    },
    0,
  ),
  // A lantern's copper rims have grown teeth. The lower ones fit between the upper ones.
  ibbToothtop: bullet(
    [16, 8],
    c =>
      c.rows(0, 0, [
        '.aaaaaaaaaaaaap.',
        'appppppppppppprr',
        'rbbbbbbbbbbbbbbr',
        '.wwwfowwwfowwwf.',
        '.wwwfowwwfowwwf.',
        '.wwffowwffowwff.',
        '.owfo.owfo.owfo.',
        '.owfo.owfo.owfo.',
      ]),
    0,
  ),
  ibbToothbot: bullet(
    [16, 8],
    c =>
      c.rows(0, 0, [
        'fo.owfo.owfo.owf',
        'fo.owfo.owfo.owf',
        'ffowwffowwffowwf',
        'wfowwwfowwwfowww',
        'wfowwwfowwwfowww',
        'rbbbbbbbbbbbbbbr',
        'appppppppppppprr',
        '.prrrrrrrrrrrrr.',
      ]),
    0,
  ),
  ibbToothsingle: bullet(
    [6, 4],
    c => c.fill(polygon('6,0 6,4 3,3.4 0,2 3,0.6'), 'white').fill(box(5, 0, 1, 4), 'blush'),
    0,
  ),
};
