/*
 * Draws one figure in every pose, and the longer scenes in which he trips, crouches or flies. The
 * everyday figure comes from a single function that reads facing, step, speech and traits from the
 * pose; the trip joins its running frames with separate drawings for the fall and for lying flat.
 * Each drawing is built from back to front on a canvas of its own and outlined last. Side views
 * are drawn facing left, and scenes towards the right mirror the finished frames.
 */
import { animation, Canvas, darkened, ellipse, lathe, pair, rope, still } from '#art/kit';
import { stuff } from '../materials';
import { count, gait, keepingBack, type Person, type Pose, posed, soles, together } from './pose';

const { cherry, clay, lime, sand, white } = stuff;

/** Overlapping scales, as on a pine cone. */
function scales(c: Canvas, left: number, right: number) {
  // Rows start at 16, 18 and 20, and the middle one is shifted by half a scale so that they
  // interlock.
  for (let row = 0; row < 3; row++) {
    for (let x = left + (row % 2 ? 2 : 0); x < right; x += 4) {
      const y = 16 + Math.floor(row * 2.4);
      const scale = c.blank(4, 3).rows(0, 0, ['dBBb', 'BBBb', '.bb.']);
      for (let j = 0; j < 3; j++) {
        // A scale pixel is copied only where the body is already painted. So the body must come
        // first, and the scales can't widen its shape.
        for (let i = 0; i < 4; i++) if (scale.get(i, j) && c.get(x + i, y + j)) c.set(x + i, y + j, scale.get(i, j));
      }
    }
  }
}

export function bimm(pose: Pose): Canvas {
  const c = new Canvas(28, 28);
  const { facing, talks, traits } = pose;
  const aside = facing === 'left';
  const scared = traits.has('Scared');
  const struggles = traits.has('Struggling');
  // Scared counts as sad too, so whatever asks only for sadness covers both. Where the two differ,
  // scared is asked first.
  const sad = scared || traits.has('Sad');
  const kick = gait(pose).stride;
  // While he struggles, one boot goes down as the other comes up, instead of both standing on the
  // ground.
  const boots = struggles
    ? [ellipse(9 - kick, 23.6 + kick, 3.4, 2.5), ellipse(19 - kick, 23.6 - kick, 3.4, 2.5)]
    : soles(pose, { aside: [12, 16], ahead: [10, 18], y: 25, rx: 3.4, ry: 2.5 });
  for (const boot of boots) c.part(cherry, boot, { depth: 1 });
  // All but the boots goes on a second canvas, so that it can be shifted as one piece at the end.
  const upper = c.blank();
  // Shoulder, elbow and hand of the left arm, each with its radius. The shoulder is the same in
  // each mood; only a cheerful figure holds his hands up. The other arm is its mirror image about
  // x = 14.
  const up = scared
    ? [
        [8, 17, 1.8],
        [4.6, 19.4, 1.6],
        [2.4, 22.4, 1.9],
      ]
    : sad
      ? [
          [8, 17, 1.8],
          [5, 20, 1.6],
          [4.6, 23, 1.9],
        ]
      : [
          [8, 17, 1.8],
          [4, 13, 1.6],
          [3, 8.5, 1.9],
        ];
  // The struggling arms can't be a mirrored pair, since only the right one moves: a kick of 1
  // lowers its elbow by 1 and its hand by 2. All these arms come before the body, which covers the
  // shoulders.
  if (struggles)
    upper.part(
      clay,
      [rope('9,18,1.8 5.4,20.4,1.6 5,17,1.9'), rope(`19,18,1.8 23,${17 + kick},1.6 25.4,${13 + kick * 2},1.9`)],
      {
        depth: 1,
      },
    );
  else if (!aside) upper.part(clay, pair(14, rope(up)), { depth: 1 });
  upper.part(clay, lathe(14, aside ? '13,4 17,6 19.5,6 23.4,4' : '13,5 17,7.2 19.5,7 23.4,4.5'), {
    depth: 0,
    rim: 0,
  });
  // Has to stand between body and hood: it needs the painted body, and the hood then covers what
  // lies beneath its flaps.
  scales(upper, 4, 24);
  upper.part(
    lime,
    [lathe(14, '1,2.4 3,5.8 7,7.8 10,8.2 12,7.6 14.6,6'), rope('7,12,1.8 6.2,16,1.7'), rope('21,12,1.8 21.8,16,1.7')],
    { drop: 1 },
  );
  // Struggling wins over scared, and scared over the rest. Only the last face heeds talks, and an
  // open mouth then replaces the sad one.
  if (facing === 'down') {
    upper.part(sand, ellipse(14, 9.8, 5.7, 4.6), { depth: 1, line: 'moss' });
    if (struggles)
      upper.rows(9, 6, [
        'oo......oo',
        '..oo..oo..',
        'oo......oo',
        '..........',
        '...oooo...',
        '..oCCCCo..',
        '..oooooo..',
      ]);
    else if (scared)
      upper.rows(9, 6, [
        '.ooo..ooo.',
        'owwo..owwo',
        'owoo..oowo',
        '.oo....oo.',
        'S..oooo..S',
        'S.oCCCCo.S',
        '..o....o..',
      ]);
    else
      upper.rows(10, 7, [
        sad ? 'oo....oo' : 'we....we',
        'oo....oo',
        sad ? '........' : 'oo....oo',
        sad ? '.......' : 'u..oo..u',
        talks ? '..oCCo..' : sad ? '..oooo..' : '...cc...',
        talks ? '...oo...' : sad ? '.o....o.' : '........',
      ]);
  }
  if (aside) {
    upper.part(sand, ellipse(10, 9.8, 4.4, 4.6), { depth: 1, line: 'moss' });
    upper.rows(7, 7, [
      sad ? 'oo....' : 'we....',
      'oo....',
      sad ? '......' : 'oo....',
      'o..u..',
      talks ? 'oCo...' : sad ? 'oo....' : 'cc....',
      talks ? '.o....' : '......',
    ]);
  }
  // The near arm comes after body, hood and face, as it passes in front of them.
  if (aside)
    upper.part(clay, rope(sad ? '15,17,1.8 13,20,1.6 11,22.4,1.9' : '15,18,1.8 9,18,1.6 6,14,1.9'), { depth: 1 });
  // Only the upper part sinks with the step; the boots stay where they were painted.
  c.put(upper, 0, gait(pose).sink, 'wine');
  return c.outline('ink');
}

/** One moment of a fall: how far he leans (90 is flat), how high he flies, where his feet and both arms are. */
type Fall = readonly [
  lean: number,
  lift: number,
  feet: number,
  arms: readonly [near: number, far: number],
  kick?: number,
];
/**
 * Leans further with each moment, from 14 to 86 degrees, and is highest at 74. Where the kick is
 * left out it counts as 0.
 */
const falls: readonly Fall[] = [
  [14, 0, 41, [120, 30]],
  [30, 0, 40, [40, 150]],
  [46, 1, 40, [110, 60], 3],
  [60, 4, 41, [60, 130], 5],
  [74, 6, 42, [100, 130], 6],
  [86, 4, 43, [125, 150], 4],
];

/** Seen from his right side, head first towards the left. */
function falling([lean, lift, feet, arms, kick = 0]: Fall, sad: boolean): Canvas {
  const c = new Canvas(64, 34);
  const [sin, cos] = [Math.sin((lean * Math.PI) / 180), Math.cos((lean * Math.PI) / 180)];
  // The further he leans, the higher his middle line has to lie, or half his body would sink into
  // the floor. Upright this adds nothing, flat it adds 7.6.
  const floor = 32.4 - lift - 7.6 * sin;
  /** A point by its height above his soles, and how far it lies in front of him. */
  const at = (up: number, ahead: number) => [feet - up * sin - ahead * cos, floor - up * cos + ahead * sin] as const;
  // An angle of 0 hangs down along the body, 90 points ahead and 180 past the head. At 120 the
  // hand is 11 + 5 = 16 above the soles and about 11.7 ahead.
  const arm = (angle: number) => {
    const turn = (angle * Math.PI) / 180;
    const reach = (length: number) => at(11 - length * Math.cos(turn), 3 + length * Math.sin(turn));
    return rope([
      [...at(11, 1), 1.8],
      [...reach(5), 1.6],
      [...reach(10), 2],
    ]);
  };
  c.part(clay, arm(arms[1]), { depth: 1 });
  // One foot kicks half as far as the other, so the legs part.
  for (const [foot, raised] of [
    [3.4, kick / 2],
    [-2.4, kick],
  ] as const) {
    // A raised foot goes backwards more than up along the body; once he lies on his front,
    // backwards is towards the sky.
    const [heel, toe] = [at(1.6 + raised / 3, foot - raised * 0.7), at(1 + raised / 2, foot + 2 - raised)];
    c.part(
      cherry,
      rope([
        [...at(4, foot), 2.4],
        [...heel, 2.6],
        [...toe, 2.2],
      ]),
      { depth: 1 },
    );
  }
  c.part(
    clay,
    rope([
      [...at(6, 0), 4.4],
      [...at(11, 0), 5.6],
    ]),
    { depth: 1 },
  );
  // Comes after the body but before the near arm, which therefore stays plain and stands out
  // against it.
  bark(c);
  // The flaps of the hood come after him.
  const flap = rope([
    [...at(14, -5), 2],
    [...at(12 + 5 * sin, -8 - 2 * sin), 1.6],
  ]);
  c.part(lime, [ellipse(...at(18, 0), 8), flap], { drop: 1 });
  c.part(sand, ellipse(...at(17, 3.4), 4.6), { depth: 1, line: 'moss' });
  // Rounded once, so that the eye and the marks below it keep the same distance at every angle.
  const [x, y] = at(18.6, 5).map(Math.round) as [number, number];
  c.rows(x - 1, y - 1, ['ww', 'wo', 'ww']);
  c.rows(...(at(14.4, 5).map(Math.round) as [number, number]), ['oC', 'oo']);
  if (sad) c.rows(x + 1, y + 2, ['S', 'S']);
  c.part(clay, arm(arms[0]), { depth: 1 });
  return c.outline('ink');
}
/**
 * The two patterns never meet on a pixel. They follow the canvas and not the body, so they don't
 * turn with him as he falls.
 */
const bark = (c: Canvas) =>
  c
    .weave('clay', 'sand', (x, y) => x % 4 === 0 && y % 3 === 0)
    .weave('clay', 'bark', (x, y) => x % 4 === 2 && y % 3 === 1);

/** On all fours, his head over an edge on the left that he looks down from. */
function peering(): Canvas {
  const c = new Canvas(40, 28);
  c.part(clay, rope('14,19,1.8 10,22,1.6 8,25.4,2'), { depth: 1 });
  for (const x of [27, 23]) c.part(cherry, ellipse(x, 25, 3.4, 2.5), { depth: 1 });
  c.part(clay, rope('24,20,4.6 16,17,5.4'), { depth: 1 });
  bark(c);
  c.part(lime, [ellipse(11, 12, 8), rope('15,15,2 15.4,19,2 14,22,1.6')], { drop: 1 });
  c.part(sand, ellipse(7.6, 15, 4.6), { depth: 1, line: 'moss' });
  c.rows(5, 14, ['ww', 'ow', 'ww']);
  c.rows(6, 18, ['oo']);
  // Painted last, in front of hood and face; the other arm was painted first and lies behind.
  c.part(clay, rope('18,19,1.8 15,22.4,1.6 12,25.4,2'), { depth: 1 });
  return c.outline('ink');
}

/** On his belly, chin on the floor, boots in the air. */
function flat(lift: number, kick: number, sad: boolean): Canvas {
  const c = new Canvas(64, 34);
  // The floor under him, raised by the bounce; every other height is counted from here.
  const y = 33 - lift;
  for (const [x, up] of [
    [47, y - kick / 2],
    [41, y - kick],
  ] as const)
    c.part(cherry, rope(`${x - 1},${up - 5},2 ${x},${up - 10},2.2 ${x - 2},${up - 11.4},2.2`), {
      depth: 1,
      line: 'ink',
    });
  c.part(clay, rope(`30,${y - 6},5.4 39,${y - 4.6},4.2 46,${y - 4},2.4`), { depth: 1 });
  bark(c);
  c.part(clay, [rope(`18,${y - 4},1.8 12,${y - 2.4},1.6 8.4,${y - 2.6},2`), rope(`27,${y - 3},1.8 34,${y - 2},2`)], {
    depth: 1,
  });
  // The ends of the flaps subtract the lift a second time, so they fly up further than he does: at
  // a lift of 3 they rise by 6.
  c.part(
    lime,
    [
      lathe(22, `${y - 17},2.4 ${y - 15},5.8 ${y - 11},7.8 ${y - 7},8.2 ${y - 3},6.6 ${y - 1},5`),
      rope(`15,${y - 7},1.8 12.6,${y - 3 - lift},1.7`),
      rope(`29,${y - 7},1.8 31.4,${y - 3 - lift},1.7`),
    ],
    { drop: 1 },
  );
  c.part(sand, ellipse(22, y - 7, 5.7, 4.6), { depth: 1, line: 'moss' });
  c.rows(18, y - 10, [
    'o.o..o.o',
    '.o....o.',
    'o.o..o.o',
    sad ? 'S......S' : 'u......u',
    sad ? 'S.oooo.S' : '..oCCo..',
    sad ? '.o....o.' : '...oo...',
  ]);
  return c.outline('ink');
}
/** Twice he bounces, and comes to rest as in the first moment. */
const landings = [
  [0, 1],
  [3, 4],
  [1, 3],
  [0, 0],
] as const;

/** Runs, stumbles with flying arms, lies: the place where he ends is the middle of the picture. */
function trip(...traits: string[]): Canvas[] {
  const sad = traits.includes('Sad');
  const run = (step: number) => bimm(posed({ facing: 'left', step, talks: true }, ...traits));
  // Twenty frames: five of running, each two pixels further left, six of falling and nine on the
  // floor. The fifth running frame repeats the first step.
  return [
    ...count(5).map(frame => together(64, 34, [run(frame % 4), 18 - 2 * frame])),
    ...falls.map(fall => falling(fall, sad)),
    ...count(9).map(frame => {
      // Past the four landings the first one is used again and held for the last five frames.
      const [lift, kick] = landings[frame] ?? landings[0];
      const c = flat(lift, kick, sad);
      // Two puffs of dust drift apart, rise and shrink from radius 2.8 to 1.3 while he bounces.
      if (frame < 4)
        for (const side of [-1, 1])
          c.part(white, ellipse(31 + side * (23 + frame), 31 - frame, 2.8 - frame / 2), { depth: 1, line: false });
      return c;
    }),
  ];
}

const flame = (tip: string) =>
  new Canvas(14, 8).rows(1, 1, ['.yky....yky.', 'ayyya..ayyya', '.aya....aya.', '..a......a..', tip]);

/** Held by somebody else's will: the colors are gone, the eyes are only white. */
const enthralled = (pose: Pose) => {
  // Darkened before the eyes are painted, so that these stay bright.
  const c = darkened(bimm(pose), 'cherry');
  // The same corner as the eyes in the figure itself, lowered by the same sink. If the face moves
  // there, it has to move here too.
  const [x, y] = [pose.facing === 'left' ? 7 : 10, 7 + gait(pose).sink];
  return c.rows(x, y, pose.facing === 'left' ? ['ww', 'ww', 'ww'] : ['ww....ww', 'ww....ww', 'ww....ww']);
};

export const person: Person = {
  figure: pose => keepingBack(pose.traits.has('Slave') ? enthralled(pose) : bimm(pose), pose, 3),
  scenes: {
    // Drawn looking left and turned round here.
    Crouch: () => still(peering().mirrored()),
    Jetpack: () => animation([flame('............'), flame('..p......p..')], 3),
    LeftTrip: () => animation(trip(), 2),
    RightTrip: () =>
      animation(
        trip().map(frame => frame.mirrored()),
        2,
      ),
    RightTripSad: () =>
      animation(
        trip('Sad').map(frame => frame.mirrored()),
        2,
      ),
  },
};
