/*
 * Draws the shots, beams, backdrops and toys of the last battle and collects them in one table
 * keyed by picture name. Most painters are functions of a frame number that build a fresh canvas,
 * and an outer function often fixes color, size or stage first. Nothing is carried from frame to
 * frame: movement comes from the number alone, and irregular shapes from random sources seeded
 * with fixed texts, so a frame looks the same whenever it is drawn. Where a cycle has to close,
 * the step per frame is chosen to fit the frame count in the table. Shapes are painted from back
 * to front.
 */
import {
  blob,
  box,
  Canvas,
  type Color,
  ellipse,
  hex,
  lathe,
  lightness,
  mix,
  pair,
  pixel,
  polygon,
  type Ramp,
  random,
  rope,
  where,
} from '#art/kit';
import { stuff } from '../materials';
import { frames, once, type Pictures } from './stage';

// What the flower throws at the world when it has the world: suns, lightning, and the toys of everybody who lost to it.

const { bark, cherry, clay, cobalt, copper, cream, dark, gold, magenta, rose, sand, steel, teal, white } = stuff;

/** The heart, white so that seven colors can show, with one more crack each time. */
const heartMask = [
  '..www....www..',
  '.wwwww..wwwww.',
  'wwwwwwwwwwwwww',
  'wwwwwwwwwwwwww',
  'wwwwwwwwwwwwww',
  'wwwwwwwwwwwwww',
  '.wwwwwwwwwwww.',
  '..wwwwwwwwww..',
  '...wwwwwwww...',
  '....wwwwww....',
  '.....wwww.....',
  '......ww......',
];
/**
 * Points are counted from the corner of heartMask. A stage takes entries from the start of the
 * list, so the order here is the order in which cracks appear, and earlier cracks stay.
 */
const splits = [
  '7,1 6,4 8,6 7,9',
  '2,4 5,5 4,8',
  '12,3 9,5 11,8',
  '7,9 9,10 7,12',
  '4,1 5,5',
  '10,1 9,5',
  '1,6 4,8 6,10',
];
/**
 * step is the number of cracks. From four on, the second frame sets the mask one row lower, so a
 * badly cracked heart trembles.
 */
const heart = (step: number) => (frame: number) => {
  const c = new Canvas(16, 16).rows(1, 2 + (frame && step > 3 ? 1 : 0), heartMask);
  for (const split of splits.slice(0, step)) {
    // Moves the points by 1 and 2, the place of the mask at rest, and gives them a radius: '7,1'
    // becomes '8,3,.5'.
    const path = split
      .split(' ')
      .map(point => point.split(',').map(Number))
      .map(([px, py]) => `${px + 1},${py + 2},.5`)
      .join(' ');
    // Zero empties the pixels, so a crack is a gap that shows the ground behind and needs no color
    // of its own.
    c.fill(rope(path), 0);
  }
  return c;
};

/** Light round the heart, and the dark round that: on whatever ground, one of them shows. */
const heartRim = () => {
  // The mask sits at 3, 4 here and at 1, 2 in the heart, so the rim fits when its canvas is placed
  // two pixels further up and left. The two outlines need that margin.
  const c = new Canvas(20, 20).rows(3, 4, heartMask);
  // Bone goes on first, so black lies outside it. Then the heart itself is emptied and a hollow
  // rim remains. Rows beyond the mask are undefined, which the optional access lets pass, and
  // those pixels keep their value.
  return c
    .outline('bone')
    .outline('black')
    .each((value, x, y) => (heartMask[y - 4]?.[x - 3] === 'w' ? 0 : value));
};

/** A ball of fire in seven flames, which turn; a face appears in it as the end comes near. */
const sun = (form: 1 | 2 | 3) => (frame: number) => {
  const c = new Canvas(70, 70);
  const ramps: Readonly<Record<number, Ramp>> = {
    1: ['amber', 'honey', 'white'],
    2: ['cherry', 'coral', 'honey'],
    3: ['plum', 'magenta', 'blush'],
  };
  const [deep, middle, light] = ramps[form];
  // The sine of 3.5 times the angle has seven humps in a full circle once its sign is dropped.
  // Dropping it also closes the seam at the left, where the angle jumps from pi to -pi and the
  // sine changes sign.
  const flames = (reach: number, high: number, turn: number) =>
    where((x, y) => {
      const [dx, dy] = [x - 35, y - 35];
      return Math.hypot(dx, dy) < reach + high * Math.abs(Math.sin(Math.atan2(dy, dx) * 3.5 + turn));
    });
  // A quarter of pi per frame makes pi after four frames, the width of one hump, so the last frame
  // leads back into the first.
  const turn = (frame * Math.PI) / 4;
  // The longest flames reach 28 + 7 = 35, which is exactly the edge of the canvas.
  c.fill(flames(28, 7, turn), deep);
  // Half a hump further on, so these shorter tongues stand in the gaps between the tall ones.
  c.fill(flames(27.4, 4.4, turn + Math.PI / 2), mix(deep, middle, 0.6));
  c.fill(ellipse(35, 35, 28), middle);
  c.fill(ellipse(33.6, 33.6, 23.4), mix(middle, light, 0.5));
  // The lighter discs shift towards the upper left as they shrink, which makes the ball look
  // round.
  c.fill(ellipse(32, 32, 17), light);
  // Seeded by the form and not by the frame, so the same nine spots come back in each frame and
  // merely drift by 0.2 radians. The draws must keep their order: angle, distance, size.
  const spots = random(`sun ${form}`);
  for (let spot = 0; spot < 9; spot++) {
    // Once there is a face, the spots keep to a ring 21 to 25 from the middle instead of 14 to 26,
    // and stay smaller, so that they leave most of the face free.
    const [angle, far] = [spots() * 6.28 + frame * 0.2, (form > 1 ? 21 : 14) + spots() * (form > 1 ? 4 : 12)];
    c.fill(ellipse(35 + far * Math.cos(angle), 35 + far * Math.sin(angle), 1.5 + spots() * (form > 1 ? 1 : 2)), middle);
  }
  if (form === 1) return c;
  // The eyes of the one behind it, narrowed, then wide.
  const [lid, y, size, tone] =
    form === 2
      ? (['38,33 47,28 57,24 56,31 50,35 42,36', 32, 2.2, 'honey'] as const)
      : (['38,32 46,23 58,17 59,27 53,35 43,36', 28.6, 4, 'white'] as const);
  c.fill(pair(35, blob(lid)), 'ink').fill(pair(35, ellipse(49, y, size)), tone);
  // Pupils are upright slits that follow the size of the eye: a size of 4 gives half a width of
  // 1.1 and half a height of 3.6.
  c.fill(pair(35, ellipse(49, y, size / 4 + 0.1, size - 0.4)), 'ink');
  if (form === 2) return c.fill(rope('22,44,.7 29,47.4,1.2 35,48,1.4 41,47.4,1.2 48,44,.7'), 'ink');
  // bow is 0 in the middle and 1 at 21 pixels to either side. The mouth is 13 high in the middle,
  // from 44 to 57, and narrows to a single row, 39 to 40, at the corners.
  const grin = (x: number, y: number) => {
    const bow = ((x - 35) / 21) ** 2;
    return bow < 1 && y > 44 - 5 * bow && y < 57 - 17 * bow;
  };
  c.fill(where(grin), 'ink');
  return c.fill(
    where((x, y) => {
      const bow = ((x - 35) / 21) ** 2;
      // A zigzag between 0 and 1 that repeats every 6 pixels. At x = 35 it is 0, at 38 it is 1;
      // adding 7 keeps the remainder positive across the mouth.
      const point = 1 - Math.abs((((x + 7) / 3) % 2) - 1);
      // Upper teeth are long where point is 1 and lower ones where it is 0, so they interlock: at
      // x = 35 the upper teeth stop at 45 while the lower begin at 52. Asking for the row below as
      // well leaves an ink edge under them.
      return grin(x, y) && grin(x, y + 1) && (y < 45 - 5 * bow + 5 * point || y > 56 - 17 * bow - 4 * (1 - point));
    }),
    'white',
  );
};

/** One ring that widens over the whole screen, as seen on each of its frames. */
const radii = [
  30, 32, 35, 37, 40, 43, 46, 50, 53, 57, 62, 66, 71, 76, 82, 88, 95, 102, 110, 118, 127, 136, 146, 157, 169, 181, 195,
  210, 225, 242, 260,
];
/**
 * The number sets both the angle between blossoms and the largest size they may have, so changing
 * it keeps the gaps in proportion.
 */
const BLOSSOMS = 42;
/** It is a wreath, as flowers would wear one: on a band that is as thick as it hurts, pale buds open. */
const sunRing = (tones: readonly [rim: Color, band: Color, petal: Color]) => (frame: number) => {
  const c = new Canvas(320, 240);
  // A frame needs its own entry in radii, which has 31. The orange ring uses them all and the blue
  // one stops before 260.
  const radius = radii[frame];
  // Half the thickness grows evenly from 1 on frame 0 to 6 on frame 30.
  const half = 1 + (5 * frame) / 30;
  const band = (more: number) => where((x, y) => Math.abs(Math.hypot(x - 160, y - 40) - radius) < half + more);
  const blossom = (size: number, petals: number) =>
    where((x, y) => {
      const step = (2 * Math.PI) / BLOSSOMS;
      // Rounds the angle of a pixel to the nearest blossom, so a single one has to be tested
      // instead of 42. The quarter turns the wreath a little, so no blossom sits exactly on an
      // axis.
      const turn = (Math.round(Math.atan2(y - 40, x - 160) / step - 0.25) + 0.25) * step;
      // The center is snapped to the middle of a pixel. Without that the blossoms would fall
      // differently on the grid and look unequal.
      const dx = x - Math.floor(160 + radius * Math.cos(turn)) - 0.5;
      const dy = y - Math.floor(40 + radius * Math.sin(turn)) - 0.5;
      // The angle is measured from straight up, so one of five petals points upwards. Four petals
      // are turned to the diagonals by the extra half pi. With 0 petals the cosine is 1 all round,
      // and the blossom is a plain disc.
      const lobe = Math.abs(Math.cos((Math.atan2(dx, -dy) * petals) / 2 + (petals === 4 ? Math.PI / 2 : 0))) ** 0.7;
      return Math.hypot(dx, dy) < size * (0.5 + 0.5 * lobe);
    });
  // Between them, the color of the band has to show.
  const size = Math.min(half + 1.2, (0.76 * Math.PI * radius) / BLOSSOMS);
  // The buds open as room allows: at radius 50 the size is 2.8 and they are discs, at 53 it passes
  // 3 and gives four petals, and at 71 it passes 4 and gives five.
  const petals = size < 3 ? 0 : size < 4 ? 4 : 5;
  // The rim color is painted 0.7 to 0.8 larger than what follows, so it stays visible as an edge
  // round both band and blossoms.
  c.fill([band(0.7), blossom(size + 0.8, petals)], tones[0])
    .fill(band(0), tones[1])
    .fill(blossom(petals ? size : half * 0.8, petals), tones[2]);
  // Open blossoms get a dark heart. Discs are too small for one.
  return petals ? c.fill(blossom(half * 0.32, 0), tones[0]) : c;
};

/** Lightning: a long way aside, and a sharp turn back. It hurts where it is white. */
function bolt(c: Canvas, seed: string, from: readonly [number, number], to: readonly [number, number], wild: number) {
  // The same seed gives the same bolt, so callers put the frame number into it to make the
  // lightning jump.
  const spark = random(seed);
  const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
  // The unit vector along the bolt; turned by a quarter it becomes -dy, dx, the way aside. The two
  // ends must not coincide, since the length divides here.
  const [dx, dy] = [(to[0] - from[0]) / length, (to[1] - from[1]) / length];
  const corners: (readonly [number, number])[] = [from];
  // Corners come in pairs: out to one side, then one pixel back and over to the other side, then
  // 12 to 18 forward. Starting at 8 this gives 8, 7, and with a stride of 15 then 22 and 21. The
  // loop ends 4 before the goal so that no bend crowds the end point.
  for (
    let [way, side] = [6 + 5 * spark(), 1];
    way < length - 4;
    way += side > 0 ? -1 : 12 + 6 * spark(), side = -side
  ) {
    const off = side * wild;
    corners.push([from[0] + dx * way - dy * off, from[1] + dy * way + dx * off]);
  }
  corners.push(to);
  // The yellow of the whole bolt goes down before any white, so no joint covers the bright core.
  // Dropping the first corner from the mapped list makes corners[index] the point before the
  // current one.
  for (const [thick, tone] of [
    [1.2, 'signalYellow'],
    [0.5, 'white'],
  ] as const)
    c.fill(
      corners.slice(1).map((corner, index) =>
        rope([
          [...corners[index], thick],
          [...corner, thick],
        ]),
      ),
      tone,
    );
}
/** Vexalon's hand, thumb up, and the end of his sleeve. Four of them hold the live wire, as in his show. */
const grip = [
  '....ooo......',
  '...owwwo.....',
  '...owwwwooooo',
  '.ooowwwwyyTTT',
  'owwwwwwwyaTTT',
  'owwwwwwwyyTTT',
  '.ooowwwwyaTTT',
  'owwwwwwwyyTTT',
  'owwwwwwwyaTTT',
  '.ooowwwfyyttt',
  'owwwwwwfooooo',
  'owwwwffo.....',
  '.ooooooo.....',
];
/**
 * The four bolts have seeds of their own, and the hands are painted after them, so the fingers
 * cover the ends.
 */
const diamond = (frame: number) => {
  const c = new Canvas(66, 66);
  // It starts and ends between their fingers.
  const ends = [
    [39, 10, 56, 27],
    [56, 39, 39, 56],
    [27, 56, 10, 39],
    [10, 27, 27, 10],
  ] as const;
  for (const [side, [x, y, toX, toY]] of ends.entries()) bolt(c, `diamond ${frame} ${side}`, [x, y], [toX, toY], 2.4);
  const hand = new Canvas(13, 13).rows(0, 0, grip);
  // Copies the hand to four sides. out counts away from the middle and aside runs along the edge:
  // pixel 0, 5 of the grip lands on 53, 32 and 12, 32, and with the axes swapped on 32, 53 and 32,
  // 12.
  for (let out = 0; out < 13; out++)
    for (let aside = 0; aside < 13; aside++) {
      const tone = hand.get(out, aside);
      // Empty pixels are skipped, so the lightning shows between the fingers.
      if (tone)
        c.set(53 + out, 27 + aside, tone)
          .set(12 - out, 27 + aside, tone)
          .set(27 + aside, 53 + out, tone)
          .set(27 + aside, 12 - out, tone);
    }
  return c;
};
const ray = (frame: number) => {
  const c = new Canvas(400, 7);
  // Corners lie 2.2 from the middle line at 3.5 and the rope adds 1.2, so the bolt runs from 0.1
  // to 6.9 and just fits the 7 rows.
  bolt(c, `ray ${frame}`, [0, 3.5], [400, 3.5], 2.2);
  return c;
};

/**
 * Nereth's head from the side: the copper helmet with its two ears, and under it her white jaws. Her roar comes out of
 * them; they are wide open, since it is good to stand in there.
 */
const turret = (frame: number) => {
  const c = new Canvas(38, 38);
  // Alternates between 0 and 1. It lowers four points of the jaw by a pixel, while the helmet and
  // the rest of the head stay where they are.
  const drop = frame % 2;
  const fur = ['mist', 'white', 'white'] as const;
  // The ruff of a lynx hangs from her chin.
  const jaw = `4,29 14,24 18,${26 + drop} 28,${26 + drop} 30,${22 + drop} 33,${26 + drop} 32,31 27,34 19,34 16,37.6 13,34 8,37 8,33 3,34`;
  c.part(fur, polygon(jaw), { depth: 2, line: false })
    .part(fur, blob('22,13 26,9 31,7 35,9 36,13 34,17 28,17 22,17'), { depth: 1, line: false })
    .part(
      ['rust', 'copper', 'amber'],
      polygon('2,30 1,17 4,10 3,0 4,0 13,6 16,6 20.4,-1 21,-1 25,6 29,8 29,12 25,14 23,16 16,16 14,19 14,25 9,30'),
      { depth: 0, line: 'ink', raw: true },
    )
    .fill(polygon('6,10 5,3 11,7'), 'rust')
    .fill([rope('28,13,.6 23,15.4,.6 16,15.4,1 13,19,1 13,25,1 9,29,1')], 'honey')
    .fill(rope('4,16,.9 4,23,.9'), 'honey')
    .fill(polygon('30,16 35,16 33,22.6'), 'white')
    .rows(34, 9, ['cc', 'cc']);
  // The dark opening and the cyan in it come last, because fur and helmet both reach into that
  // area.
  return c
    .fill(polygon('15,7 22,9 30,9 30,12 27,13 18,13'), 'ink')
    .fill(polygon('19,9 23,10 27,10 26,12.6 20,12.6'), 'signalCyan');
};
const star = (size: number, points: number, ramp: Ramp, deep: number) => (frame: number) => {
  const c = new Canvas(size, size);
  // Corners alternate between the full radius and deep times as much, beginning at the top. Four
  // frames of 0.3 make 1.2 radians, close to the 1.26 between two points of a five-pointed star,
  // so the turn seems to go on when it repeats.
  const path = Array.from({ length: points * 2 }, (_, corner) => {
    const [turn, reach] = [
      (corner * Math.PI) / points - Math.PI / 2 + frame * 0.3,
      (size / 2) * (corner % 2 ? deep : 1),
    ];
    return [size / 2 + reach * Math.cos(turn), size / 2 + reach * Math.sin(turn)];
  });
  return c.part(ramp, polygon(path), { depth: 2, line: false });
};
/**
 * Zimble's face in seven uneven petals. Four of them hurt, and are pale down to their tips; between those are three small
 * dark ones, and his stem.
 */
const petals = (frame: number) => {
  const c = new Canvas(33, 33);
  // The last of the three frames is a different picture. loose is a constant declared further
  // down, so petals must not be called before the module has got past it; the table at the end is
  // late enough.
  if (frame === 2) return loose(c);
  c.fill(rope('12,21,1.4 8,24,1.5 6,28,1.3'), 'teal').fill([box(9, 22, 2, 3), box(6, 25, 3, 1)], 'white');
  // The small dark petals go to three of the four diagonals, and the stem takes the lower left
  // one. The tone of their tips changes between the first two frames.
  for (const line of ['20,13,2 24,8,3 28,6,1.4', '20,20,2 25,23,3.4 27,28,1.6', '13,13,2 8,9,3 7,5,1.4'])
    c.part(['plum', 'magenta', frame ? 'rose' : 'orchid'], rope(line), { depth: 1, line: 'plum' });
  // Pointing up, right, down and left, and painted over the dark ones. The first text is the
  // petal, the second the white at its tip.
  for (const [line, tip] of [
    ['16.5,12,2.4 15.6,7,4 17,2.6,2.6', '15.8,8,2.2 16.8,2.6,2'],
    ['21,16.5,2.4 26,17.6,4 30.4,16,2.6', '25,17.2,2.2 30.4,16.2,2'],
    ['16.5,21,2.4 17.6,26,4 16,30.4,2.6', '17.2,25,2.2 16.2,30.4,2'],
    ['12,16.5,2.4 7,15.6,4 2.6,17,2.6', '8,15.8,2.2 2.6,16.8,2'],
  ])
    c.part(['rose', 'blush', 'blush'], rope(line), { depth: 1, line: 'plum' }).fill(rope(tip), 'white');
  // The disc covers the inner ends of petals and stem, so it has to follow them, and the face
  // follows the disc.
  return c
    .fill(ellipse(16.5, 16.5, 6), frame ? 'magenta' : 'plum')
    .fill(ellipse(16.5, 16.5, 5), 'cream')
    .rows(12, 13, ['.o.....o.', '.oo...oo.', '..o...o..', '.........', '.ooooooo.', '..owowo..']);
};
/** Spent, it lets go of all seven, and they fly apart. Nothing of it covers the heart. */
const loose = (c: Canvas) => {
  for (let petal = 0; petal < 7; petal++) {
    // Odd petals are pushed a quarter of a step further round, so that the gaps are uneven.
    const turn = ((petal + 0.25 * (petal % 2)) / 7) * Math.PI * 2;
    const [x, y] = [Math.round(15 + 12 * Math.cos(turn)), Math.round(15 + 12 * Math.sin(turn))];
    // At 12 pixels from the middle these scraps leave the center empty. Odd ones lie flat in rose,
    // even ones stand upright in blush.
    c.fill(petal % 2 ? box(x, y, 3, 2) : box(x, y, 2, 3), petal % 2 ? 'rose' : 'blush');
  }
  return c;
};
const beam = (width: number, height: number, tone: Color) => (frame: number) => {
  const c = new Canvas(width, height).fill(box(0, 0, width, height), tone);
  // A quarter of the height on both sides stays colored, but at least one row. For 20 rows that is
  // 5, and 4 on the second frame, so the white core pulses between 10 and 12; a beam of 6 rows
  // keeps 2 and does not pulse.
  const inset = Math.max(1, Math.round(height / 4)) - (frame && height > 8 ? 1 : 0);
  return c.fill(box(0, inset, width, height - 2 * inset), 'white');
};
const fireball = (frame: number) => {
  // The frame moves just the points at the left end, so the tail flickers while the round front on
  // the right stays in place.
  const c = new Canvas(55, 26).fill(
    blob(
      `54,13 48,2 34,1 16,${5 + frame * 2} 0,${3 + frame * 3} 10,12 ${1 + frame * 3},${22 - frame * 2} 18,21 34,25 48,24`,
    ),
    'coral',
  );
  c.fill(blob('50,13 44,5 32,5 16,12 32,21 44,21'), 'honey');
  return c.fill(ellipse(40, 13, 8, 6), 'white');
};
/** Osbrick's bones stand close together along the ground, and rise and sink in a wave. */
const BONE = 10;
const bones = (frame: number) => {
  const c = new Canvas(640, 14);
  for (let bone = 0; bone < 64; bone++) {
    const x = bone * BONE;
    // Eight bones make one wave, and half a pi per frame brings it round in four frames. Since 64
    // is a multiple of 8, the right end of the strip also continues into the left one.
    const wave = Math.sin(((bone % 8) / 4 + frame / 2) * Math.PI);
    // Gives 0 at the crest, 2 in the middle and 4 in the trough. The shafts start four rows lower
    // and are long enough to pass the bottom edge at any height.
    const top = Math.round(2 - 1.6 * wave);
    c.rows(x, top, ['.nww.wwn', 'nwwwwwwwf', 'nwwwwwwff', '.nwwwwff'])
      .fill(box(x + 2, top + 4, 5, 14), 'white')
      .fill(box(x + 6, top + 4, 1, 14), 'fog');
  }
  // Painted last, so the shafts seem to rise out of the ground.
  return c.fill(box(0, 12, 640, 2), 'violet');
};
/** What Tibbra bakes, and those who help her roll it to the guests. */
const doughnut = (frame: number) =>
  new Canvas(14, 14)
    .part(['copper', 'honey', 'cream'], ellipse(7, 7, 6.8), { depth: 1, line: false })
    .part(['rose', 'blush', 'white'], ellipse(6.8, 6.6, 5.4), { depth: 1, line: false })
    .fill(ellipse(7, 7, 1.8), 'ink')
    .rows(
      0,
      0,
      frame
        ? ['', '', '....q...', '.........V', '', '..V', '', '...........q', '', '', '...q....V']
        : ['', '', '.......V', '...q', '', '..........q', '', '', '..V', '', '......q..V'],
    );
/**
 * The two poses are complete drawings of the same size, so the body keeps its place while the legs
 * change.
 */
const spider = (frame: number) =>
  new Canvas(10, 10).rows(
    0,
    0,
    frame
      ? [
          '.f......f.',
          '..f.ww.f..',
          'f..wwww..f',
          '.ffowwoff.',
          '...wwww...',
          '.ffwccwff.',
          'f.wwccww.f',
          '.fwccccwf.',
          'f.wwwwww.f',
          '...wwww...',
        ]
      : [
          'f........f',
          '.f..ww..f.',
          '..fwwwwf..',
          'f..owwo..f',
          '.ffwwwwff.',
          '...wccw...',
          'fffwccwfff',
          '..wccccw..',
          '.fwwwwwwf.',
          'f..wwww..f',
        ],
  );

/** The room breathes: petals round the edge, darker each time. */
const closing = (frame: number) => {
  const c = new Canvas(320, 240).fill(box(0, 0, 320, 240), 'white');
  const tones = [hex('ffffff'), hex('f2c7dc'), hex('c77fa6'), hex('7a3a66')];
  return c.each((_, x, y) => {
    // Distances are measured against an ellipse slightly larger than the screen, 172 by 132
    // against half sizes of 160 and 120.
    const [dx, dy] = [(x - 160) / 172, (y - 120) / 132];
    // The cosine of seven times the angle bends the border into seven petals. The frame adds the
    // same amount everywhere, so all the borders move inwards together.
    const edge = Math.hypot(dx, dy) + 0.09 * Math.cos(Math.atan2(dy, dx) * 7) + frame * 0.05;
    // The bands begin at about 0.69, 0.85 and 1.02. The middle lies far below the first and would
    // give a negative index, hence the clamp to 0; the corners are held at 3.
    return tones[Math.max(0, Math.min(3, Math.floor((edge - 0.52) * 6)))];
  });
};
/**
 * The flower itself, as large as the sky: seven petals with pale tips, and a face that has stopped pretending. Only
 * their edges catch the light, and it is a cold one: a heart of any color has to show in front of them.
 */
const looming = () => {
  const night = hex('0a0212');
  const c = new Canvas(320, 240).fill(box(0, 0, 320, 240), night);
  // Light comes from behind it, in rings.
  for (const [reach, tone] of [
    [150, '10041a'],
    [112, '170624'],
    [84, '200830'],
  ] as const)
    c.fill(
      where((x, y) => {
        const turn = Math.atan2(y - 116, x - 160);
        // The rings are widened by 1.2 and rippled fourteen times round. They are painted from the
        // largest to the smallest, each lighter than the one before, so the larger ones remain as
        // borders.
        return Math.hypot((x - 160) / 1.2, y - 116) < reach + 7 * Math.cos(turn * 14);
      }),
      hex(tone),
    );
  // Petal 0 points straight down, and 3 and 4 stand on either side of the top. This order climbs
  // from the bottom by turns right and left, so the upper petals overlap the lower ones.
  for (const petal of [0, 6, 1, 5, 2, 4, 3]) {
    const turn = ((petal + 3.5) * Math.PI * 2) / 7 - Math.PI / 2;
    // A point of the petal by its distance from the center, its radius and its bend. The bend
    // grows to 0.34 radians at the end, which curls all petals the same way; the pale tip uses the
    // same last point and therefore fits.
    const at = (reach: number, radius: number, bend = 0) => [
      160 + reach * 1.2 * Math.cos(turn + bend),
      116 + reach * Math.sin(turn + bend),
      radius,
    ];
    c.part(
      [hex('1d0626'), hex('410f45'), hex('6a2068')],
      rope([at(40, 17), at(70, 24, 0.06), at(100, 18, 0.18), at(126, 5, 0.34)]),
      { depth: 8, rim: 2, line: night },
    );
    // The tip, as if dipped in milk, and the veins that lead to it.
    c.part([hex('3c2248'), hex('6b4a6e'), hex('8d6a8a')], rope([at(108, 12.6, 0.22), at(126, 5, 0.34)]), {
      depth: 6,
      rim: 2,
      line: false,
    });
    // Three veins begin 0.14 radians apart and draw together to 0.06 near the tip, because the
    // factor on aside shrinks along the way.
    for (const aside of [-0.1, 0, 0.1])
      c.fill(
        rope([at(50, 1, aside * 1.4), at(76, 0.9, 0.08 + aside * 1.2), at(98, 0.6, 0.18 + aside * 0.6)]),
        hex('2a0930'),
      );
  }
  const [deep, skin, lit] = [hex('2c1230'), hex('54304f'), hex('7a4d6c')];
  c.part([deep, skin, lit], ellipse(160, 116, 54, 48), { depth: 12, drop: 10, rim: 3, line: night });
  // Cheeks that fall in.
  c.fill(pair(160, rope('199,118,2.4 196,130,3 188,140,1.6')), mix(skin, deep, 0.6));
  // Eyes under heavy lids: two rings that glow in the dark.
  c.fill(pair(160, blob('168,110 180,97 202,88 207,101 200,115 182,120')), night);
  c.fill(pair(160, ellipse(187, 106, 8.4, 8.6)), hex('5c1244'));
  c.fill(pair(160, ellipse(187, 106, 6, 6.2)), hex('8e2162'));
  c.fill(pair(160, ellipse(187, 106, 2.4, 5.4)), night);
  // The lids follow the eyes so that they cut off the upper part of the glowing rings.
  c.fill(pair(160, polygon('164,108 206,84 209,92 170,113')), deep);
  c.fill(pair(160, rope('166,105,1.2 186,93,2 208,84,1.2')), night);
  // These glints are not mirrored: both sit 4 to the left of their eye's center, at 133 and 187,
  // as one light would put them.
  c.fill([box(129, 104, 2, 2), box(183, 104, 2, 2)], hex('c98fb0'));
  // A grin from one side to the other, with more teeth than a flower needs.
  const low = (x: number) => 148 - 17 * ((x - 160) / 42) ** 2;
  // Both edges of the mouth are parabolas, 14 apart in the middle and 6 at the corners, where they
  // have risen to 125 and 131.
  const high = (x: number) => 134 - 9 * ((x - 160) / 42) ** 2;
  const inMouth = (x: number, y: number) => Math.abs(x - 160) < 42 && y > high(x) - 1 && y < low(x) + 1;
  c.fill(where(inMouth), night);
  // A zigzag from 3.4 to 6.8 that repeats every 14 pixels. Adding 700, a multiple of 14, keeps the
  // remainder positive without moving the teeth.
  const bite = (x: number) => 3.4 + 3.4 * Math.abs((((x - 160 + 700) / 7) % 2) - 1);
  // A small bite leaves a long tooth. The lower row reads it half a period further on, so its long
  // teeth meet the short ones above: at x = 160 the upper reach 1.6 below their edge and the lower
  // 4.6 above theirs.
  c.fill(
    where((x, y) => inMouth(x, y) && (y < high(x) + 8.4 - bite(x) || y > low(x) - 8 + bite(x + 7))),
    hex('836b7d'),
  );
  // The last step keeps nothing of the colors chosen above except their lightness, so those colors
  // matter here only as light and dark.
  return c.fill(pair(160, rope('201,126,1 204,121,1.4 203,117,.8')), night).each((value, _, y) => {
    // Doubling and capping stretches the dark range, and the power then pushes the middle down
    // again: a lightness of 0.25 becomes 0.5, then 0.29, and ends as 0.26 of the blue above row
    // 100 and 0.22 below it.
    const light = Math.min(1, lightness(value) * 2);
    return pixel(mix('black', hex('6f94d8'), light ** 1.8 * (y < 100 ? 0.9 : 0.75)));
  });
};

/** Toys of the five parts between the phases, each a joke at a game that was lost. */
const toy = (width: number, height: number, draw: (c: Canvas) => unknown) =>
  once(() => {
    // The draw function paints on the canvas it is given and its result is ignored; the outline
    // comes after it, round the whole toy.
    const c = new Canvas(width, height);
    draw(c);
    return c.outline('bone');
  });
/**
 * From left to right. The xylophone takes both the place and the length of a bar from the index,
 * so the order counts.
 */
const bars = ['coral', 'amber', 'honey', 'leaf', 'aqua', 'cobalt'] as const;

/** What lay beside the six beds: plumb line, flare, spirit level, twine, umbrella, slingshot. */
const tools: readonly ((c: Canvas) => unknown)[] = [
  c =>
    c
      .part(sand, rope('16,1,0.7 16,16,0.7'), { depth: 0, line: false })
      .part(['teal', 'aqua', 'white'], polygon('11,15 21,15 20,22 16,30 12,22'), { depth: 3 }),
  c =>
    c
      .part(cherry, rope('9,28,3 17,16,3'), { depth: 2 })
      .fill(blob('17,16 13,9 18,10 19,2 23,9 29,6 25,13 30,17 23,17'), 'amber')
      .fill(ellipse(21, 12, 3.4), 'white'),
  c =>
    c
      .part(['navy', 'cobalt', 'sky'], box(2, 11, 28, 10), { depth: 2 })
      .part(['jade', 'mint', 'white'], ellipse(16, 16, 7, 3), { depth: 1 })
      .fill(ellipse(16, 15.5, 2, 1.6), 'white'),
  c =>
    c
      .part(['violet', 'orchid', 'lilac'], ellipse(16, 16, 9, 10), { depth: 3 })
      .fill([rope('9,12,0.6 23,18,0.6'), rope('9,17,0.6 23,11,0.6'), rope('10,21,0.6 22,21,0.6')], 'plum')
      .part(clay, [box(7, 3, 18, 4), box(7, 25, 18, 4)], { depth: 1 }),
  c =>
    c.part(clay, [rope('16,12,1 16,26,1'), rope('16,26,1 19,29,1 21,26,1')], { depth: 0 }).part(
      ['moss', 'jade', 'mint'],
      where((x, y) => Math.hypot(x - 16, (y - 16) * 1.1) < 14 && y < 16 - 1.6 * Math.abs(Math.sin((x - 2) / 2.97))),
      { depth: 4 },
    ),
  c =>
    c
      .part(clay, [rope('16,30,2 16,19,2'), rope('16,19,2 8,6,1.8'), rope('16,19,2 24,6,1.8')], { depth: 1 })
      .part(['amber', 'honey', 'cream'], rope('8,6,1 16,12,1.6 24,6,1'), { depth: 0 }),
];

/**
 * The hearts are numbered from 1 but take a number of cracks, hence step - 1: the first is whole
 * and the seventh has six.
 */
export const finale: Pictures = {
  ...Object.fromEntries([1, 2, 3, 4, 5, 6, 7].map(step => [`ibcZimbleHeart${step}`, frames(2, heart(step - 1), 10)])),
  ibcZimbleHeartRim: once(heartRim),
  ibcZimbleSun1: frames(4, sun(1), 5),
  ibcZimbleSun2: frames(4, sun(2), 4),
  ibcZimbleSun3: frames(4, sun(3), 3),
  ibcZimbleSunball: frames(2, fireball, 3),
  ibcZimbleSunbeam: frames(2, beam(260, 20, 'signalOrange'), 2),
  ibcZimbleSunringBlue: frames(30, sunRing(['navy', 'signalBlue', 'ice']), 2),
  ibcZimbleSunringOrange: frames(31, sunRing(['rust', 'signalOrange', 'cream']), 2),
  ibcZimbleDiamondboltArc: frames(15, diamond, 2),
  ibcZimbleDiamondboltRay: frames(15, ray, 2),
  ibcZimbleOrbiterExtra: frames(2, spider, 4),
  ibcZimbleOrbiterMid: frames(2, doughnut, 4),
  ibcZimbleOverlay: frames(4, closing, 8),
  ibcZimbleUnderlay: once(looming),
  ibcZimbleRotater: frames(4, turret, 4),
  ibcZimbleRotaterBeam: frames(2, beam(320, 6, 'signalRed'), 2),
  ibcZimbleShotstar: frames(4, star(26, 5, ['amber', 'signalYellow', 'white'], 0.62), 4),
  ibcZimbleWarpstar: frames(3, petals, 3),
  ibcZimbleWormhole: frames(4, bones, 3),
  // Two of Osbrick's gloves hold it up.
  ibcZimblePlatform: once(() =>
    new Canvas(30, 11)
      .part(cobalt, box(0, 0, 30, 5), { depth: 1, line: false })
      .fill(box(0, 0, 30, 1), 'white')
      .rows(3, 3, ['.n.n.n.', 'nnnnnnn', 'nnnnnnf', '.TTTTT.', '.nnnnf.', '.TTTTT.', '.nnnnf.'])
      .rows(20, 3, ['.n.n.n.', 'nnnnnnn', 'nnnnnnf', '.TTTTT.', '.nnnnf.', '.TTTTT.', '.nnnnf.']),
  ),
  ibcZimbleJusant: toy(24, 90, c =>
    c
      .part(sand, rope('12,0,1.6 11,30,1.6 13,62,1.6'), {
        depth: 1,
        // The rings follow the same three points as the rope, with a larger radius. If the rope is
        // moved, this path has to move with it.
        detail: part => part.rings('12,0,2 11,30,2 13,62,2', 4, 'clay'),
      })
      .part(steel, rope('13,64,2 13,72,2.4 18,80,2.4 12,87,2.2 5,82,2 5,77,1'), { depth: 1 }),
  ),
  ibcZimbleSpoon: toy(76, 40, c =>
    c
      .part(clay, rope('46,22,2.4 62,12,2.2 72,4,2.4'))
      .part(steel, blob('4,20 48,20 44,32 32,37 18,36 8,31'), { depth: 5 })
      .part(teal, ellipse(26, 20, 21, 3.4), { depth: 1 }),
  ),
  ibcZimbleItssobad: toy(120, 34, c => {
    c.part(dark, blob('2,10 40,4 80,9 116,3 118,26 84,31 44,26 12,31'), { depth: 2 });
    // Holes stand every 9 pixels from 6 to 105, above and below the pictures, which begin at 14,
    // 44 and 74.
    for (let hole = 6; hole < 114; hole += 9) c.rows(hole, 9, ['wwww', 'wwww']).rows(hole, 23, ['wwww', 'wwww']);
    for (let frame = 14; frame < 104; frame += 30)
      c.part(steel, box(frame, 13, 20, 9), { depth: 2 }).rows(frame + 7, 15, ['o..o', '....', '.oo.', 'o..o']);
  }),
  ibcZimbleStanleycolumn: toy(26, 110, c =>
    c
      .part(white, box(5, 8, 16, 92), { depth: 4, drop: 0 })
      .weave('white', 'coral', (x, y) => (x + y) % 18 < 6)
      .weave('white', 'cobalt', (x, y) => (x + y) % 18 > 11)
      .part(steel, [ellipse(13, 7, 10, 6), ellipse(13, 103, 10, 6)], { depth: 3 }),
  ),
  ibcZimbleStanleyparable: toy(130, 104, c => {
    // One shape for curtains and valance: a large rectangle less an opening. The upper edge of the
    // opening is at 34 in the middle and almost 38 at the sides, so the cloth hangs in an arch.
    c.part(
      cherry,
      where((x, y) => x > 4 && x < 126 && y > 6 && y < 102 && !(x > 26 && x < 104 && y > 34 + ((x - 65) / 20) ** 2)),
      { depth: 4 },
    );
    // The folds are mirrored about 65, with 10 facing 120 and 18 facing 112, but all four bow two
    // pixels to the right.
    for (const fold of [10, 18, 112, 120]) c.fill(rope(`${fold},34,1 ${fold + 2},66,1 ${fold},98,1`), 'wine');
    c.part(gold, [box(2, 4, 126, 7), lathe(65, '1,10 6,24 14,10')], { depth: 2 });
    c.rows(58, 14, ['.yyy....yyy...', 'yoyoy..yoyoy..', 'yyyyy..yyyyy..', 'yoooy..yyoyy..', '.yyy....yyy...']);
  }),
  ibcZimbleGeodash: toy(34, 34, c =>
    c
      .part(['cobalt', 'aqua', 'white'], polygon('9,2 25,2 32,17 25,32 9,32 2,17'), { depth: 4 })
      .rows(9, 11, [
        'ooo........ooo.',
        'owo........owo.',
        'ooo........ooo.',
        '...............',
        '..oooooooooo...',
        '..owwowwowwo...',
      ]),
  ),
  ibcZimbleGeoplatform: toy(70, 16, c =>
    c
      .part(['navy', 'cobalt', 'aqua'], box(1, 2, 68, 12), { depth: 2 })
      .fill(box(2, 2, 66, 2), 'white')
      .weave('cobalt', 'navy', (x, y) => (x + y) % 12 === 0),
  ),
  ibcZimbleGeoring: toy(40, 40, c =>
    c
      .part(
        gold,
        where((x, y) => Math.abs(Math.hypot(x - 20, y - 20) - 16) < 2.6),
      )
      .fill(
        where((x, y) => Math.abs(Math.hypot(x - 20, y - 20) - 10) < 0.8 && (x + y) % 6 < 3),
        'honey',
      ),
  ),
  ibcZimbleShoes: toy(54, 34, c => {
    // Both shoes come from the same points, 24 apart. The wing is painted first, so the shoe
    // covers its root, and the golden sole goes on last.
    for (const x of [4, 28])
      c.part(white, blob(`${x + 2},12 ${x - 3},4 ${x + 7},6 ${x + 6},1 ${x + 12},9`), { depth: 1 })
        .part(cherry, blob(`${x + 4},10 ${x + 13},10 ${x + 14},20 ${x + 22},25 ${x + 21},31 ${x + 3},31 ${x + 3},20`), {
          depth: 3,
        })
        .part(gold, box(x + 2, 29, 20, 3), { depth: 0 });
  }),
  ibcZimbleCheckpoint: toy(30, 52, c =>
    c
      .part(steel, box(4, 3, 3, 47), { depth: 1 })
      .part(['moss', 'signalGreen', 'mint'], blob('7,4 18,7 28,4 26,13 28,23 17,20 7,23'), { depth: 2 })
      .part(clay, ellipse(5.5, 49, 5, 2.4), { depth: 1 }),
  ),
  ibcZimbleBrastelow: toy(44, 44, c =>
    c
      .part(copper, [rope('8,6,6 9,26,6.4 18,35,6.4 38,36,6')], { depth: 4 })
      .part(gold, [box(1, 3, 15, 6), box(34, 28, 6, 15)], { depth: 2 }),
  ),
  ibcZimblePadd: toy(40, 20, c =>
    c
      .part(steel, [rope('12,18,1 28,15,1'), rope('28,15,1 12,12,1'), rope('12,12,1 28,9,1')], { depth: 0 })
      .part(rose, ellipse(20, 6, 17, 4), { depth: 3 })
      .part(dark, ellipse(20, 18, 13, 1.8), { depth: 0 }),
  ),
  ibcZimbleFunkin: frames(
    2,
    frame => {
      // Has two frames, so it cannot go through toy, which draws a picture once, and adds the bone
      // outline itself.
      const c = new Canvas(44, 64);
      for (const side of [-1, 1])
        c.part(magenta, rope(`${22 + side * 7},54,2 ${22 + side * (9 + frame * 2)},61,2`), { depth: 1 });
      c.part(bark, polygon('15,8 29,8 37,56 7,56'), { depth: 5 });
      c.part(cream, polygon('18,16 26,16 30,44 14,44'), { depth: 1 });
      // The pendulum swings about 22, 42, and its end flips between 10 and 34. The weight at 13 or
      // 31 is set by hand to lie on that line, so the two have to change together.
      c.part(steel, rope(`22,42,1.2 ${frame ? 34 : 10},4,1.1`), { depth: 0 });
      c.part(gold, ellipse(frame ? 31 : 13, 13, 3), { depth: 1 });
      c.rows(17, 47, ['oo....oo..', 'oo....oo..', '..oooo....']);
      return c.outline('bone');
    },
    10,
  ),
  ibcZimbleBeatsaber: toy(16, 96, c =>
    c
      .part(white, rope('8,16,2 8,86,2'), { depth: 1 })
      .part(gold, ellipse(8, 8, 6.6), { depth: 3 })
      .part(cherry, [rope('8,24,2.6 8,40,2.6'), ellipse(8, 89, 3.6, 4)], { depth: 1 }),
  ),
  ibcZimbleNotebar: toy(120, 30, c => {
    // Five lines, 5 rows apart, from row 5 to row 25.
    for (let line = 0; line < 5; line++) c.fill(box(1, 5 + line * 5, 118, 1), 'white');
    for (const [x, y] of [
      [14, 21],
      [34, 16],
      [54, 11],
      [74, 18],
      [96, 8],
    ] as const)
      c.fill([ellipse(x, y, 3.6, 2.8), box(x + 2.6, y - 14, 1.4, 14)], 'white');
  }),
  ibcZimbleTools: frames(6, tool => {
    // Here the frame number is no moment in time but picks one of six separate things, so it must
    // stay within tools. They get a white outline instead of bone.
    const c = new Canvas(32, 32);
    tools[tool](c);
    return c.outline('white');
  }),
  ibcZimbleXylo: toy(70, 56, c => {
    c.part(clay, rope('2,4,2 68,4,2'), { depth: 1 });
    for (const [index, tone] of bars.entries()) {
      // Shadow and light are mixed from the one tone, so a new color in bars needs no ramp of its
      // own.
      const ramp: Ramp = [mix(tone, 'ink', 0.4), tone, mix(tone, 'white', 0.6)];
      c.fill(box(9 + index * 10, 6, 1, 5), 'mist');
      // Bars get 5 rows shorter towards the right, from 42 down to 17. The cord above starts 3
      // columns further in, which is the middle of a bar 7 wide.
      c.part(ramp, box(6 + index * 10, 10, 7, 42 - index * 5));
    }
  }),
  ibcZimbleRestraint: toy(90, 18, c =>
    c
      .part(bark, rope('3,10,5 30,8,5 60,10,5 86,9,5'), { depth: 2 })
      .part(
        gold,
        where((x, y) => Math.abs(x - 46) < 9 && Math.abs(y - 9) < 8 && !(Math.abs(x - 46) < 5 && Math.abs(y - 9) < 4)),
        { depth: 1 },
      )
      .rows(16, 8, ['o....o....o']),
  ),
};
