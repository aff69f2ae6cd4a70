/*
 * Draws a cabinet on a wheel or a jet, with scissor arms, and turns tables of poses into named
 * scenes. A partial pose is completed from the resting one in loop(), and vexalon() paints it:
 * arms, then the sheared cabinet, then hands that belong in front, microphone, outline and glow.
 * Hands are given as distances from the axis and the floor, so left and right use the same
 * numbers. The scenes are functions, so a picture is drawn when its scene is called.
 */
import { animation, Canvas, ellipse, rope, still } from '#art/kit';
import { stuff } from '../materials';
import { drawCabinet, drawCabinetBack, type Mouth, wreck } from './cabinet';
import { dancerScenes } from './dancer';
import { gownScenes } from './gown';
import type { Person } from './pose';

const { iron, copper, gold } = stuff;
/**
 * The middle of the 72 pixel canvas; both sides are measured from it.
 */
const axis = 36;
const floor = 48;

/** The cabinet where he came down: the floor is black around it, and his small parts lie about. */
function remains(): Canvas {
  const c = new Canvas(52, 20);
  // A flat ellipse, 26 by 6.6 around (25.5, 13), blended half and half with ink.
  for (let y = 0; y < 20; y++)
    for (let x = 0; x < 52; x++) if (((x - 25.5) / 26) ** 2 + ((y - 13) / 6.6) ** 2 <= 1) c.blend(x, y, 'ink', 0.5);
  // Kept apart from the shadow so that the outline follows the small parts alone.
  const parts = new Canvas(52, 20)
    .fill(rope('5,14,.7 8,11,.7 10,14,.7 14,12,.7'), 'copper')
    .fill(ellipse(44, 12, 1.6), 'honey')
    .fill(ellipse(41, 16, 0.8), 'mist')
    .fill(ellipse(9, 17, 0.8), 'mist');
  return c.put(parts.outline('ink')).put(wreck(), 13, 0);
}

/**
 * Each shape is 6 by 6, the size of the canvas arm() copies it to, and is drawn for the left side;
 * the right side gets it mirrored.
 */
const hands = {
  open: ['.w.w..', '.w.ww.', 'wwwwww', '.wwwwf', '.wwwf.', '..ff..'],
  hang: ['..ww..', '.wwwf.', '.wwwwf', 'wwwwff', '.w.wf.', '...w..'],
  one: ['..w...', '..w...', '.www..', '.wwwf.', '.wwwf.', '..ff..'],
  two: ['.w.w..', '.w.w..', '.www..', '.wwwf.', '.wwwf.', '..ff..'],
  three: ['w.w.w.', 'w.w.w.', '.wwww.', '.wwwf.', '.wwwf.', '..ff..'],
  aside: ['......', '..www.', 'wwwwwf', '..wwwf', '..wwf.', '......'],
  fist: ['......', '.www..', 'wwwwf.', 'wwwwf.', '.wff..', '......'],
};
interface Hand {
  /** From the middle of the body outwards, and from its foot upwards. */
  at: readonly [out: number, up: number];
  shape: keyof typeof hands;
}

interface Pose {
  left: Hand;
  right: Hand;
  mouth: Mouth;
  isBack?: boolean;
  /**
   * Pixels by which the top is shifted, positive to the right.
   */
  lean?: number;
  /** Sinks on its wheel or rises on its jet. */
  lift?: number;
  jet?: boolean;
  /**
   * Eighths of a turn on the ground; with the jet, extra length of the flame.
   */
  wheel?: number;
  microphone?: 'own' | 'cousin';
  /**
   * From 0, no flash, towards 1, a full one.
   */
  glow?: number;
}

const rest: Pose = { left: { at: [22, 25], shape: 'open' }, right: { at: [22, 19], shape: 'hang' }, mouth: 'smile' };

/** Scissor arms: two rods that cross once between shoulder and hand. */
function arm(c: Canvas, side: -1 | 1, { at: [out, up], shape }: Hand, lift: number) {
  // With no lift, a left hand at [22, 25] lands on (14, 23), and its shoulder is at (25, 27).
  const [x, y] = [axis + side * out, floor - lift - up];
  const shoulder = floor - lift - 21;
  const [mx, my] = [(axis + side * 12 + x) / 2, (shoulder + y) / 2];
  for (const bend of [-3, 3]) {
    c.fill(
      rope(`${axis + side * 11},${shoulder + bend / 3},0.75 ${mx},${my + bend},0.75 ${x},${y},0.75`),
      bend < 0 ? 'mist' : 'fog',
    );
  }
  const hand = c.blank(6, 6).rows(0, 0, hands[shape]);
  // Centers the hand on the end of the rods: columns x - 3 to x + 2, rows y - 4 to y + 1.
  c.put(side < 0 ? hand : hand.mirrored(), Math.round(x) - 3, Math.round(y) - 4, 'iron');
}

function microphone(
  c: Canvas,
  {
    right: {
      at: [out, up],
    },
  }: Pose,
  whose: 'own' | 'cousin',
) {
  // The six rows end just above the top row of the right hand. Neither lift nor lean is counted
  // in, so this fits a pose that stands on the floor.
  const [x, y] = [axis + out - 2, floor - up - 10];
  if (whose === 'own')
    c.rows(
      x,
      y,
      ['.ff.', 'fmmf', 'fFFf', '.oo.', '.so.', '.so.'].map(row => row.replace(/m/g, 'w')),
      { line: 'ink' },
    );
  else c.rows(x, y, ['.vv.', 'uRRu', 'RuuR', 'uRRu', '.vv.', '.VV.'], { line: 'ink' });
}

function vexalon(pose: Pose): Canvas {
  const c = new Canvas(72, 56);
  // In the air he needs room above the arch.
  const headroom = pose.jet ? 2 : 0;
  // With the jet everything moves down by 2, and the crop at the end is 2 rows taller. A lift of 1
  // then rises into the free rows instead of being cut off at the top.
  const lift = (pose.lift ?? 0) - headroom;
  // Wheel and cabinet get a layer of their own because they are copied row by row below, with lean
  // and lift applied; the arms are not sheared.
  const under = c.blank();
  if (pose.jet)
    under
      .part(gold, rope(`${axis},41,3.4 ${axis},${47 + (pose.wheel ?? 0)},2`), { line: 'copper' })
      .fill(ellipse(axis, 44, 1.6, 3), 'white');
  else {
    under.part(iron, ellipse(axis, 42, 5.4), { depth: 1 });
    under.part(copper, ellipse(axis, 42, 3.4), { depth: 1, line: 'slate' });
    // The spoke runs through the hub, so four steps, half a turn, look like the start again.
    const turn = ((pose.wheel ?? 0) * Math.PI) / 4;
    under.fill(
      rope(
        `${axis - 2.4 * Math.cos(turn)},${42 - 2.4 * Math.sin(turn)},0.6 ${axis + 2.4 * Math.cos(turn)},${42 + 2.4 * Math.sin(turn)},0.6`,
      ),
      'honey',
    );
  }
  // Before the cabinet, so that it hides the inner ends of the rods.
  arm(c, -1, pose.left, lift);
  arm(c, 1, pose.right, lift);
  if (pose.isBack) drawCabinetBack(under, axis);
  else drawCabinet(under, axis, pose.mouth);
  // Leaning shears the cabinet: the arch travels, the wheel stays.
  const lean = pose.lean ?? 0;
  // A lean of 3 shifts row 0 by 3, row 24 by 2 and row 42, the hub, by nothing. Empty pixels are
  // skipped, or they would wipe out the arms already drawn.
  for (let y = 0; y < floor; y++) {
    const aside = Math.round((lean * (floor - y)) / floor);
    for (let x = 0; x < c.width; x++) if (under.get(x, y)) c.set(x + aside, y - lift, under.get(x, y));
  }
  // Hands closer than 16 to the axis reach in front of the cabinet, so those arms are painted a
  // second time over it.
  for (const [side, hand] of [
    [-1, pose.left],
    [1, pose.right],
  ] as const)
    if (hand.at[0] < 16) arm(c, side, hand, lift);
  if (pose.microphone) microphone(c, pose, pose.microphone);
  c.outline('ink');
  if (pose.glow) {
    // The flash grows and thickens together. At 0.1 it has radius 8.6 and whitens one diagonal in
    // three, at 0.5 two in three, and from 0.7 on the whole disc. It follows the outline so that
    // it covers that as well.
    const radius = 6 + pose.glow * 26;
    c.each((value, x, y) =>
      Math.hypot(x - axis, y - 24) < radius && (x + y) % 3 < pose.glow! * 3 ? 0xffffffff : value,
    );
  }
  return c.crop(0, 0, 72, floor + headroom);
}

const loop = (poses: readonly Partial<Pose>[], ticks: number) =>
  animation(
    poses.map(pose => vexalon({ ...rest, ...pose })),
    ticks,
  );
const hand = (out: number, up: number, shape: keyof typeof hands): Hand => ({ at: [out, up], shape });

/** Two frames of a gesture: the hands bob, the mouth stays. */
const gesture = (pose: Partial<Pose>, ticks = 10) => {
  // The defaults are filled in here already, because the second frame needs real hands to raise.
  const { left = rest.left, right = rest.right } = pose;
  const raised = (of: Hand): Hand => ({ ...of, at: [of.at[0], of.at[1] + 1] });
  return loop([pose, { ...pose, left: raised(left), right: raised(right), lean: (pose.lean ?? 0) + 1 }], ticks);
};

const gestures: Readonly<Record<string, Partial<Pose>>> = {
  Backhands: { left: hand(14, 16, 'fist'), right: hand(14, 16, 'fist'), mouth: 'flat' },
  Confused: { left: hand(17, 40, 'aside'), right: hand(22, 17, 'open'), mouth: 'wave', lean: 3 },
  Dotdotdot: { left: hand(20, 13, 'hang'), right: hand(20, 13, 'hang'), mouth: 'dots' },
  Laugh: { left: hand(21, 31, 'open'), right: hand(10, 16, 'fist'), mouth: 'laugh', lean: -2 },
  Omg: { left: hand(15, 40, 'open'), right: hand(15, 40, 'open'), mouth: 'shock' },
  Shrug: { left: hand(23, 29, 'open'), right: hand(23, 29, 'open'), mouth: 'flat' },
  Text: { left: hand(8, 19, 'one'), right: hand(8, 19, 'one'), mouth: 'flat' },
};
/**
 * In all of these the right fist stays at [14, 24], since the microphone is placed by the right
 * hand. Which microphone it is gets added in the scenes, once for each kind.
 */
const withMicrophone: Readonly<Record<string, Partial<Pose>>> = {
  Microphone: { right: hand(14, 24, 'fist') },
  Point: { left: hand(25, 28, 'aside'), right: hand(14, 24, 'fist') },
  Pointtwo: { left: hand(19, 38, 'two'), right: hand(14, 24, 'fist') },
  Pointthree: { left: hand(19, 38, 'three'), right: hand(14, 24, 'fist'), mouth: 'laugh' },
  Wave: { left: hand(22, 36, 'open'), right: hand(14, 24, 'fist'), mouth: 'laugh' },
};
const hovering: Readonly<Record<string, Partial<Pose>>> = {
  Dotdotdot: gestures.Dotdotdot,
  Flyer: {},
  G: { left: hand(14, 24, 'fist'), right: hand(14, 24, 'fist'), mouth: 'flat' },
  Laugh: gestures.Laugh,
  OMG: gestures.Omg,
  Point: { left: hand(25, 26, 'aside') },
};

/**
 * The pose is spread first, so jet and lift cannot be overridden by it.
 */
const flying = (pose: Partial<Pose>) =>
  loop(
    [
      { ...pose, jet: true, lift: 0 },
      { ...pose, jet: true, lift: 1, wheel: 1 },
    ],
    3,
  );
/**
 * The sign of the lean is the direction: to the left the wheel counts 0, -1, -2, -3. Four frames
 * close the loop without a jump.
 */
const rolling = (lean: number) =>
  loop(
    [0, 1, 2, 3].map(wheel => ({
      wheel: lean < 0 ? -wheel : wheel,
      lean,
      left: hand(21, 21, 'hang'),
      right: hand(21, 21, 'hang'),
    })),
    2,
  );

/** He turns grave: the arms sink, the head bows, at last one fist rises. */
const graver = Array.from({ length: 33 }, (_, frame): Partial<Pose> => {
  // Sinking takes frames 0 to 10, nothing moves until 14, and the fist rises until frame 32, where
  // it reaches [12, 27] with a lean of -3. From frame 24 it is closer than 16 and passes in front
  // of the cabinet.
  const sunk = Math.min(1, frame / 10);
  const risen = Math.max(0, (frame - 14) / 18);
  return {
    left: hand(22 - 3 * sunk, 25 - 11 * sunk, sunk < 1 ? 'open' : 'hang'),
    right: hand(20 - 8 * risen, 19 - 6 * sunk + 14 * risen, risen > 0 ? 'fist' : 'hang'),
    mouth: sunk < 0.5 ? 'flat' : 'grim',
    lean: Math.round(-3 * risen),
  };
});

export const person: Person = {
  // Only the step is used: he looks the same whatever way he faces, and walking turns the wheel.
  figure: ({ step }) => vexalon({ ...rest, wheel: step }),
  scenes: {
    ...Object.fromEntries(Object.entries(gestures).map(([name, pose]) => [name, () => gesture(pose)])),
    ...Object.fromEntries(
      Object.entries(withMicrophone).flatMap(([name, pose]) => [
        [name, () => gesture({ ...pose, microphone: 'own' }, 9)],
        [`${name}Wendimoop`, () => gesture({ ...pose, microphone: 'cousin' }, 10)],
      ]),
    ),
    ...Object.fromEntries(Object.entries(hovering).map(([name, pose]) => [`Anchor${name}`, () => flying(pose)])),
    Flyer: () => flying({}),
    // Both distances are below 16, so the hands meet in front of him.
    Clap: () =>
      loop(
        [
          { left: hand(4, 24, 'open'), right: hand(4, 24, 'open'), mouth: 'laugh' },
          { left: hand(10, 25, 'open'), right: hand(10, 25, 'open'), mouth: 'smile' },
        ],
        4,
      ),
    RollLeft: () => rolling(-4),
    RollRight: () => rolling(4),
    // He looks where everybody looks, and turns round to go.
    Rollup1: () =>
      loop(
        [0, 1].map(wheel => ({ isBack: true, microphone: 'own', right: hand(21, 27, 'fist'), wheel })),
        3,
      ),
    // The wheel goes on at 2 and 3, where the scene before stopped at 1.
    Rollup2: () =>
      loop(
        [
          { microphone: 'own', right: hand(14, 24, 'fist'), lean: 2, wheel: 2 },
          { microphone: 'own', right: hand(14, 24, 'fist'), lean: 0, wheel: 3, left: hand(22, 36, 'open') },
        ],
        5,
      ),
    Seriouspose: () =>
      animation(
        graver.map(pose => vexalon({ ...rest, ...pose })),
        4,
      ),
    // Over ten frames the fists climb from 14 to 23, the mouth changes at the sixth, and the glow
    // runs from 0 to 0.9.
    AnimeChargeUpSequence: () =>
      loop(
        Array.from({ length: 10 }, (_, i) => ({
          left: hand(20, 14 + i, 'fist'),
          right: hand(20, 14 + i, 'fist'),
          mouth: i < 5 ? 'grim' : 'laugh',
          glow: i / 10,
          lean: i % 2,
        })),
        30,
      ),
    Bro: () => still(remains()),
    ...dancerScenes,
    ...gownScenes,
  },
};
