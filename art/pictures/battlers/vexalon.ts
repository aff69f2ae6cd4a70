/*
 * Draws the robot host for battle as separate pieces: a body, a pair of arms, a wheel and a rocket
 * form. Front, back and rocket views start from one shared cabinet and paint over it, so a change
 * to its shape reaches all of them. Arms are worked out from where each hand should be, and frame
 * numbers come in through the table at the end. Drawings are built anew from their arguments, with
 * no state kept between calls. Later strokes cover earlier ones, so the order of calls is part of
 * the picture.
 */
import { blob, box, Canvas, ellipse, points, polygon, rope, where } from '#art/kit';
import { stuff } from '../materials';
import { frames, once, type Pictures } from './stage';

const { bark, cherry, clay, copper, dark, gold, iron, jade, steel, white } = stuff;

// ---- The box robot: a radio cabinet whose oval screen shows what he wants you to think.

const [width, height, x] = [64, 82, 32];
/**
 * Straight sides below row 25, and above it half an ellipse centred on (32, 25). With half 26 and
 * top 22 the arch peaks at row 3, where the y > 3 test also cuts. The inner panel, with top 18.6,
 * peaks near 6.4 and so leaves a frame around itself.
 */
const arched = (half: number, bottom: number, top: number) =>
  where(
    (px, y) =>
      Math.abs(px - x) < half && y < bottom && y > 3 && (y > 25 || ((px - x) / half) ** 2 + ((y - 25) / top) ** 2 < 1),
  );

/**
 * Each face is six rows of twenty letters. Placed at column 22 they run to column 41, evenly about
 * the middle at 32; a row of another length would sit off centre in the oval.
 */
const screens = {
  smile: [
    'q..................q',
    '.q..q..q.qq.q..q..q.',
    '.q................q.',
    '..q..q..q..q..q..q..',
    '....q..........q....',
    '......q..q..q.......',
  ],
  graph: [
    '..................1.',
    '...............1.1..',
    '.......1......1.....',
    '..1..1..1..1.1......',
    '.1.1......1.........',
    'iiiiiiiiiiiiiiiiiiii',
  ],
  frown: [
    '....................',
    '......q..q..q.......',
    '....q..........q....',
    '..q..q..q..q..q..q..',
    '.q................q.',
    'q..................q',
  ],
  flat: [
    '....................',
    '....................',
    '..q..q..q..q..q..q..',
    '....................',
    '....................',
    '....................',
  ],
  stars: [
    '...y......y......y..',
    '..yyy....yyy....yyy.',
    '...y......y......y..',
    '....................',
    '..q..q..q..q..q..q..',
    '....q..q..q..q..q...',
  ],
  heart: [
    '.....RR....RR.......',
    '....RRRRRRRRRR......',
    '....RRRRRRRRRR......',
    '.....RRRRRRRR.......',
    '.......RRRR.........',
    '........RR..........',
  ],
  pulse: [
    '....................',
    '......RR..RR........',
    '.....RRRRRRRR.......',
    '......RRRRRR........',
    '........RR..........',
    '....................',
  ],
};

function cabinet(back = false): Canvas {
  const c = new Canvas(width, height);
  // The fork for the wheel comes first, so that the body, which reaches down to row 68, covers its
  // top at row 66.
  c.part(iron, [box(x - 5, 66, 10, 8), rope(`${x - 4},72,2 ${x - 4},77,2`), rope(`${x + 4},72,2 ${x + 4},77,2`)]);
  c.part(bark, arched(26, 68, 22), { depth: 5, drop: 2, rim: 2 });
  c.part(clay, arched(22, 64, 18.6), {
    depth: 3,
    drop: 2,
    line: 'bark',
  });
  // The back needs the bare panel: behind() puts its own screws, slots and flap where the front
  // has knobs, screen and cloth.
  if (back) return c;
  c.part(jade, box(x - 17, 45, 34, 16), { depth: 2, line: 'bark' });
  // Both tests together leave only pixels whose column and row are both even, one in four.
  c.weave('jade', 'moss', (px, y) => (px + y) % 2 === 0 && y % 2 === 0);
  for (const side of [-1, 1])
    c.part(gold, ellipse(x + side * 10, 15, 4.6), { line: 'bark' }).fill(box(x + side * 10 - 1, 12, 2, 5), 'bark');
  return c.part(dark, ellipse(x, 32, 18.6, 10.6), { depth: 2, line: 'copper' });
}
const onAir = (screen: keyof typeof screens) =>
  cabinet()
    .rows(x - 10, 29, screens[screen])
    .outline('bone');

/** The back of the brand: four screws, a grille, and under a flap the switch that nobody should know about. */
function behind(open: boolean): Canvas {
  const c = cabinet(true);
  // The offsets -17 and +15 look uneven, but a screw is two pixels wide, so both columns of screws
  // end 17 from the middle.
  for (const [px, y] of [
    [x - 17, 24],
    [x + 15, 24],
    [x - 17, 59],
    [x + 15, 59],
  ] as const)
    c.rows(px, y, ['yk', 'ay']);
  for (let y = 20; y < 32; y += 3) c.fill(box(x - 10, y, 20, 1), 'bark');
  c.part(open ? dark : copper, box(x - 9, 38, 18, 16), { depth: 2, line: 'bark' });
  // Open, the door is drawn again beside the hole, 6 wide instead of 18, as if seen nearly edge
  // on. Closed, it carries a question mark.
  if (open)
    c.part(copper, box(x + 10, 38, 6, 16), { depth: 1, line: 'bark' })
      .part(steel, [rope(`${x},48,3`), rope(`${x},46,1.4 ${x + 4},40,1.6`)].slice(1), { depth: 1 })
      .part(cherry, ellipse(x + 4, 40, 2.6), { depth: 1 });
  else c.rows(x - 3, 43, ['.oooo.', 'oo..oo', '...oo.', '..oo..', '......', '..oo..']);
  return c.outline('bone');
}
const breaking = (frame: number) => {
  const c = behind(true);
  // Frames 0 to 3 show 3, 6, 9 and 12 rays. A ray's angle depends on its own number and not on the
  // frame, so the old ones stay in place while new ones join.
  for (let ray = 0; ray < 3 + frame * 3; ray++) {
    // 2.4 radians is about 137 degrees, which drops each new ray into a gap between the earlier
    // ones instead of sweeping round in order.
    const turn = ray * 2.4;
    c.part(
      ['honey', 'white', 'white'],
      polygon(
        `${x},44 ${x + 40 * Math.cos(turn)},${44 + 40 * Math.sin(turn)} ${x + 40 * Math.cos(turn + 0.14)},${44 + 40 * Math.sin(turn + 0.14)}`,
      ),
      { depth: 0, raw: true, line: false },
    );
  }
  return c;
};

/** Rocket by steps: the arch sharpens to a nose, fins fold out, the wheel becomes a flame. */
const launching = (frame: number) => {
  const c = new Canvas(84, 112);
  // Over frames 0 to 5 the nose rises by up to 20 and the fins spread by up to 15. That last
  // spread puts the right tip at 68 + 15 = 83, the last column of the canvas, so there is no room
  // for a wider one.
  const nose = frame * 4;
  const fin = frame * 3;
  c.part(
    cherry,
    [polygon(`18,66 ${16 - fin},${92 + fin / 3} 24,88`), polygon(`66,66 ${68 + fin},${92 + fin / 3} 60,88`)],
    { depth: 2 },
  );
  if (frame > 3)
    c.part(['coral', 'honey', 'white'], blob(`32,92 52,92 48,${98 + frame} 42,${96 + frame * 2} 36,${98 + frame}`), {
      depth: 0,
    });
  // Cutting at row 70 takes off the fork, which a rocket does not need. The offset 10 centres the
  // 64 wide cabinet in 84 columns, and 22 leaves headroom for the nose, whose tip climbs to row
  // 10.
  c.put(cabinet().crop(0, 0, width, 70), 10, 22);
  if (nose) c.part(copper, blob(`${22 + frame},36 42,${30 - nose} ${62 - frame},36 56,42 28,42`), { depth: 4 });
  // The same place on the cabinet that onAir uses, moved by the offset above: 22 + 10 = 32 and 29
  // + 22 = 51. Change the offset and this must follow.
  c.rows(32, 51, screens.stars);
  return c.outline('bone');
};
const rocket = (frame: number) => {
  // Starts from the last launching frame, so the flight takes over without a jump.
  const c = new Canvas(84, 112).put(launching(5));
  // The flame's tip flickers between rows 108 and 111, and 111 is the last row of the canvas.
  return c.overlay(
    layer =>
      layer.part(
        ['coral', 'honey', 'white'],
        blob(`33,93 51,93 ${50 - frame},103 42,${108 + frame * 3} ${34 + frame},103`),
        { depth: 0 },
      ),
    'amber',
  );
};

// ---- His arms: scissors that end in white gloves, exchanged as a pair.

/** Fingers of each glove as ropes from its middle; the drawing is a left hand. */
const gloves = {
  open: ['-3,-3,2 -7,-7,1.7', '-1,-4,2 -2,-10,1.7', '3,-4,2 4,-9,1.7', '5,0,1.8 8,-3,1.5'],
  hang: ['-3,3,2 -5,8,1.7', '0,4,2 0,10,1.7', '3,3,2 5,8,1.7', '5,0,1.8 8,3,1.5'],
  /** The forefinger, beside three folded ones and a thumb. */
  point: ['3,-3,2.2 4,-12,1.9', '-3,-3,2 -3,0,2', '0,-3,2 0,0,2', '4,2,1.9 9,0,1.6'],
  /** Thumb and forefinger apart, for a chin to rest in. */
  chin: ['-2,-3,2 -8,-8,1.8', '3,-3,2 8,-8,1.7', '-3,0,2 -2,3,2', '1,0,2 2,3,2'],
  fist: ['-3,-3,2.2 3,-3,2.2', '5,0,1.8 3,3,1.8'],
} as const;
export type Glove = keyof typeof gloves;

/** A left glove, its middle at (13, 13). */
export const glove = (like: Canvas, shape: Glove): Canvas => {
  const c = like.blank(26, 26).part(white, ellipse(13, 13, 5.4, 5));
  for (const finger of gloves[shape])
    c.part(white, rope(points(finger).map(([x, y, r]) => [x + 13, y + 13, r])), { depth: 1, line: 'fog' });
  return c;
};

/**
 * x is the distance outward from the middle, positive for both arms, so two equal reaches make a
 * symmetrical pose.
 */
type Reach = readonly [x: number, y: number, shape: Glove];

/** Both arms on one canvas, the cabinet's middle in its middle. */
function armsAt(left: Reach, right: Reach, bob = 0): Canvas {
  // The poses nearly fill this canvas. A raised hand at y 2 has a fingertip at 2 + 10 - 10 - 1.7 =
  // 0.3, and a hanging one at y 78 ends at 78 + 10 + 2 + 10 + 1.7 = 101.7 of 102 rows.
  const c = new Canvas(150, 102);
  for (const [side, [out, y, shape]] of [
    [-1, left],
    [1, right],
  ] as const) {
    // An arm that is held close lies before the cabinet, not beside it.
    const shoulder = 75 + side * Math.min(25, out + 17);
    // Only the hand takes the bob. The shoulder stays at row 56, so the scissors flex instead of
    // the whole arm sliding.
    const [hx, hy] = [75 + side * out, y + 10 + bob];
    const bones = c.blank();
    // There are three crosses however far the hand is; a longer reach stretches them.
    for (const part of [0, 1, 2]) {
      const [from, to] = [part / 3, (part + 1) / 3];
      const at = (share: number): readonly [number, number] => [
        shoulder + (hx - shoulder) * share,
        56 + (hy - 56) * share,
      ];
      const [[ax, ay], [bx, by]] = [at(from), at(to)];
      // The two bars of a section swap their offsets of 4 above and below, so they cross halfway
      // and end where the next section's bars begin. The offset is vertical whatever the arm's
      // direction, so a steep arm looks more folded than a level one.
      bones.part(steel, rope(`${ax},${ay - 4},1.2 ${bx},${by + 4},1.2`), { depth: 1, raw: true });
      bones.part(steel, rope(`${ax},${ay + 4},1.2 ${bx},${by - 4},1.2`), { depth: 1, raw: true });
    }
    const hand = glove(c, shape);
    // The glove's middle is 13 of 26 columns, so it stays at 13 when mirrored and one offset
    // serves both hands.
    bones.put(side < 0 ? hand : hand.mirrored(), Math.round(hx) - 13, Math.round(hy) - 13, 'slate');
    // Each arm gets its outline before it joins the other, which keeps an edge between them where
    // they overlap.
    c.put(bones.outline('bone'));
  }
  return c;
}
/**
 * The bob runs 0, 1, 2, 1, so the loop closes without a jump. Whatever extra draws lies over the
 * arms and keeps still while the hands move; its return value is ignored.
 */
const arms = (left: Reach, right: Reach, extra: (c: Canvas) => unknown = () => 0) =>
  frames(
    4,
    frame => {
      const c = armsAt(left, right, [0, 1, 2, 1][frame]);
      extra(c);
      return c;
    },
    5,
  );

const wheel = () =>
  new Canvas(11, 11)
    .part(iron, ellipse(5.5, 5.5, 4.6), { depth: 1 })
    .rows(3, 3, ['.yy..', 'yaapy', 'yapa.', '.pp..', '..y..'])
    .outline('bone');

/** The whole host, as the plans of his maker show him. */
export const hostAtRest = (): Canvas =>
  new Canvas(150, 102)
    .put(onAir('smile'), 43, 8)
    .put(wheel(), 70, 84)
    .put(armsAt([44, 72, 'hang'], [44, 72, 'hang']));

const card = (c: Canvas) =>
  c.rows(
    62,
    60,
    [
      'kkkkkkkkkkkkkk',
      'kFFFFFkFFFFFkk',
      'kkkkkkkkkkkkkk',
      'kFFFkFFFFFkkkk',
      'kkkkkkkkkkkkkk',
      'kFFFFFFkkkkkkd',
      'kkkkkkkkkkkddd',
    ],
    { line: 'ink' },
  );

const question = (c: Canvas) =>
  c.rows(91, 1, ['.yyyy.', 'yy..yy', '....yy', '...yy.', '..yy..', '..yy..', '......', '..yy..', '..yy..'], {
    line: 'ink',
  });

/**
 * Frame counts here must match the lists they index, such as five screens for the body and four
 * bob steps for the arms.
 */
export const vexalonBattle: Pictures = {
  ibcVexalonBody: frames(5, frame => onAir((['smile', 'graph', 'frown', 'flat', 'stars'] as const)[frame]), 8),
  ibcVexalonBodySOUL: frames(2, frame => onAir(frame ? 'pulse' : 'heart'), 10),
  ibcVexalonBodyBack: frames(2, frame => behind(frame === 1), 8),
  ibcVexalonBodyTransform: frames(4, breaking, 5),
  ibcVexalonFlyawaymyroboticfriend: frames(6, launching, 5),
  ibcVexalonRocket: frames(2, rocket, 2),
  ibcVexalonWheel: once(wheel),
  // One hand shows the guest, below what he says, the other is raised, above whoever stands beside him.
  ibcVexalonArmsWelcome: arms([46, 43, 'open'], [19, 2, 'open']),
  ibcVexalonArmsWelcomeBack: arms([38, 5, 'open'], [62, 32, 'open']),
  ibcVexalonArmsWhatevs: arms([46, 44, 'open'], [46, 44, 'open']),
  ibcVexalonArmsNoticard: arms([27, 66, 'hang'], [16, 56, 'fist'], card),
  ibcVexalonArmsThonk: arms([30, 72, 'hang'], [2, 60, 'chin'], question),
  ibcVexalonArmsWhaaat: arms([46, 10, 'open'], [46, 10, 'open']),
  ibcVexalonArmsBruh: arms([44, 78, 'hang'], [44, 78, 'hang']),
};
