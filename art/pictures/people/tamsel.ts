/*
 * Draws a child of 20 by 29 pixels from rows of letters that stand for colors. `tamsel` puts the
 * body on first, from the side or upright, then hair and collar, then the outline, and mirrors
 * last. The right side is drawn as the left one, but with the gloves exchanged beforehand, so that
 * each hand keeps its color through the mirror. Traits choose clothes, posture and things held.
 * The flying figure and some scenes put the finished child on a wider canvas and add to it there.
 */
import { animation, archived, Canvas, lightness, pixel, rope, still } from '#art/kit';
import { stuff } from '../materials';
import { count, type Facing, type Person, type Pose, standing } from './pose';

const { honey } = stuff;

type Side = 'down' | 'up' | 'left';

const hair: Record<Side, readonly string[]> = {
  down: [
    '..........qT........',
    '.........TT.........',
    '.........Tt.........',
    '......TTTttttt......',
    '....TTqTTttttttA....',
    '...TqqTtttttttttA...',
    '...TttttddtttttAA...',
    '...ttdkdddkdtddAA...',
    '...ttdwoddddwodAA...',
    '...ttdooddddoodAA...',
    '...tAdooddddoodAA...',
    '...tABddddddddBAA...',
    '....AABdddddBAAA....',
  ],
  up: [
    '..........qT........',
    '.........TT.........',
    '.........Tt.........',
    '......TTTttttt......',
    '....TTqTTttttttA....',
    '...TqqTtttttttttA...',
    '...TTttttttttttAA...',
    '...TtttttttttttAA...',
    '...TtttttttttttAA...',
    '...ttttttttttttAA...',
    '...tttttttttttAAA...',
    '...ttAtttAtttAAAA...',
    '....AAtAAAttAAAA....',
  ],
  left: [
    '.........qT.........',
    '..........TT........',
    '..........Tt........',
    '......TTTTtttt......',
    '....TTqqTttttttA....',
    '...TqqTTttttttttA...',
    '...TtdttttttttttAA..',
    '...ddkddttttttttAA..',
    '...dwodddtttttttAA..',
    '..ddooddBtttttttAA..',
    '...dooddBttttttAA...',
    '...dddddBAtttttAA...',
    '....BddBBAAttAAA....',
  ],
};

// The glass collar lies over chin and hair; only its far rim stays behind them.
const collar: Record<Side, readonly string[]> = {
  down: [
    '.QQ..............qq.',
    '.Qqx............xqT.',
    '.Qqxx..........xxqT.',
    '.QQqqxxxxxxxxxxqqTT.',
    '..QQQQqqqqqqqqqqTT..',
    '....TQQQQQqqqqTT....',
  ],
  up: [
    '.QQ..............qq.',
    '.Qqt............AqT.',
    '.QqxA..........AxqT.',
    '.QQqqxAxxxxAAxxqqTT.',
    '..QQQQqqqqqqqqqqTT..',
    '....TQQQQQqqqqTT....',
  ],
  left: [
    '.QQ..............qq.',
    '.Qq..............qT.',
    '.Qqx............xqT.',
    '.QQqqxxxxxxxxxxqqTT.',
    '..QQQQqqqqqqqqqqTT..',
    '....TQQQQQqqqqTT....',
  ],
};

/** A cardigan closes higher, and without glass. */
const woolCollar: Record<Side, readonly string[]> = {
  down: ['.....kyddddyya......', '....kyyyyyyyyyya....', '...kyyyyyynyyyyaa...'],
  up: ['.....kyyyyyyya......', '....kyyyyyyyyyya....', '...kyyyyyyyyyyyaa...'],
  left: ['.......yydyya.......', '......kyyyyyya......', '.....kyyyyyyyaa.....'],
};

const suit = {
  torso: [
    '.mccccccccC.',
    'mcccccccccCC',
    'mcccccccccCC',
    'mcccccccccCC',
    'WWWWWyyWWWWW',
    'mcccccccccCC',
    '.mcccccccCC.',
  ],
  side: ['.mccccC.', 'mccccccC', 'mccccccC', 'mccccccC', 'WWWWWWWW', 'mccccccC'],
  leg: ['.mcC.', '.mcC.', 'wwwwf', 'wwwff', 'fffFF'],
  near: ['mccC', 'wwwf', 'fffF'],
  left: ['.mc', 'mcc', 'mcW', 'MMM', 'MMj', '.jj'],
  right: ['cC.', 'cCC', 'WCC', 'www', 'wwF', 'FF.'],
  sleeve: ['cC', 'cC', 'cC'],
};

/** At home: a grown-up's cardigan and rolled trousers. */
const home: typeof suit = {
  torso: [
    '.kyyyynyyyya.',
    'kyyayynyyayaa',
    'kyyyyynyyyyaa',
    'kyayyynyayyaa',
    'kyyyyynyyyyaa',
    'kyyayynyyayaa',
    'aapappnppapap',
  ],
  side: ['.kyyyya.', 'kyyayyaa', 'kyyyyyaa', 'kyayyyaa', 'kyyyyyaa', 'apappapa'],
  leg: ['.TtA.', '.qTt.', '.ddB.', 'rpppr', 'rrrrr'],
  near: ['qTTt', 'pppr', 'rrrr'],
  left: ['.ky', 'kyy', 'kyy', 'kyy', 'apa', '.d.'],
  right: ['ya.', 'yaa', 'yaa', 'yaa', 'apa', '.d.'],
  sleeve: ['ya', 'ya', 'ap'],
};

/**
 * Digits are places for shades, which `colored` fills in. In `apart` the odd ones are one leg and
 * the even ones the other, so a single drawing serves both strides.
 */
const strides = {
  together: [
    '....1111122.....',
    '....1111122.....',
    '....1111122.....',
    '...33333344.....',
    '..333333344.....',
    '..555555566.....',
  ],
  apart: [
    '....11111222....',
    '....11112222....',
    '...1111..2222...',
    '..3331....2244..',
    '.33333.....444..',
    '..5555.....66...',
  ],
};
/**
 * `far` exchanges the shades within each pair, 1 with 2, 3 with 4 and 5 with 6, so that the other
 * leg seems to be in front.
 */
const shades = {
  suit: {
    near: { 1: 'c', 2: 'C', 3: 'w', 4: 'f', 5: 'f', 6: 'F' },
    far: { 1: 'C', 2: 'c', 3: 'f', 4: 'w', 5: 'F', 6: 'f' },
  },
  home: {
    near: { 1: 'T', 2: 't', 3: 'p', 4: 'r', 5: 'r', 6: 'b' },
    far: { 1: 't', 2: 'T', 3: 'r', 4: 'p', 5: 'b', 6: 'r' },
  },
} as const;

const gloves = {
  mint: ['.MM.', 'MMMj', 'MMjj', '.jj.'],
  white: ['.ww.', 'wwwf', 'wwff', '.ff.'],
  bare: ['....', '.dd.', '.dB.', '....'],
};
const spanner = ['........w.f.', '........wffF', '.....wfffF..', '..wfffFF....', 'wffFF.......', 'fF..........'];
/** Arms around somebody who can't be seen. */
const hugging = ['.mc..........cC.', 'mccc........cCCC', '.mcccMM..wwCCCC.', '..mccMMMwwwfCC..', '.....jj..ff.....'];
const strap = ['..f', '.fF', '.fF', 'fF.', 'fF.', 'F..'];
const cup = ['qQQqT', 'yyyya', '.yya.'];
/** As warm as a lamp, and as large as two closed hands. */
const heart = ['.yy.yy.', 'yykyyya', 'yyyyyya', '.yyyya.', '..yya..', '...a...'];
/** Its antenna is out, and its lamp is on. */
const radio = ['.....w.', '.....f.', 'QQQQQQq', 'QoqoqyT', 'QoqoqqT', 'qTTTTTT'];

/**
 * A digit without a shade would put the word "undefined" into the row, so each table has to cover
 * 1 to 6.
 */
const colored = (rows: readonly string[], shade: Readonly<Record<number, string>>) =>
  rows.map(row => row.replace(/\d/g, digit => shade[Number(digit)]));

function fromSide(c: Canvas, { facing, step, traits }: Pose): Canvas {
  const stride = [0, 1, 0, -1][step];
  const sink = step === 2 ? 1 : 0;
  // The body leans by leaving the legs behind: the head fills the whole width.
  const lean = traits.has('Run') ? 2 : 0;
  const atHome = traits.has('Home');
  const clothes = atHome ? home : suit;
  // `facing` is still the true one here, though the drawing looks left. The near hand is white on
  // the way left and mint on the way right, which agrees with the front view: mint on the
  // picture's left, white on its right.
  const [near, far] = atHome
    ? (['bare', 'bare'] as const)
    : facing === 'right'
      ? (['mint', 'white'] as const)
      : (['white', 'mint'] as const);
  // Goes on before legs and body, so that they cover it, and opposite to the near hand: with
  // stride 1 it is at x 3 and the near one at 12.
  if (stride) c.rows(8 - 5 * stride, 20, gloves[far]);
  const shade = shades[atHome ? 'home' : 'suit'][stride < 0 ? 'far' : 'near'];
  c.rows(2 + lean, 22, colored(stride ? strides.apart : strides.together, shade));
  if (!atHome) c.rows(13 + lean / 2, 17 + sink, strap);
  // Trunk and strap take half the lean, and so stand between the legs, which move by 2, and the
  // head, which stays.
  c.rows(6 + lean / 2, 17 + sink, clothes.side, { line: atHome ? 'rust' : 'wine' });
  const cupped = traits.has('Water') || traits.has('Heart');
  // Cup or heart keeps the near arm in front at all steps; the far hand goes on swinging with the
  // stride.
  const swing = cupped ? -1 : stride;
  const line = atHome ? 'rust' : 'wine';
  const [a, b, d] = clothes.sleeve as [string, string, string];
  // Both slants begin at x 9, like the hanging sleeve, so the shoulder keeps its place: swung
  // forward, the three rows of cloth start at 9, 8 and 7.
  if (swing)
    c.rows(swing > 0 ? 9 : 7, 18 + sink, swing > 0 ? [`${a}..`, `.${b}.`, `.${d}.`] : [`..${a}`, `.${b}.`, `${d}..`], {
      line,
    });
  else c.rows(9, 18 + sink, clothes.sleeve, { line });
  c.rows(8 + Math.round(3.6 * swing), 20 + sink + (swing ? 0 : 1), gloves[near], { line });
  if (traits.has('Water')) c.rows(1, 17 + sink, cup, { line: 'ink' });
  return c;
}

function upright(c: Canvas, { facing, step, traits }: Pose): Canvas {
  const back = facing === 'up';
  const sink = step === 2 ? 1 : 0;
  // Names the foot by its side of the picture, so from behind the same step lifts the other one,
  // as in `gait`.
  const lifted = step === 1 ? (back ? 'right' : 'left') : step === 3 ? (back ? 'left' : 'right') : undefined;
  const high = traits.has('Run') ? 3 : 2;
  const atHome = traits.has('Home');
  const clothes = atHome ? home : suit;
  // The legs go on before the torso, which hides the top of a lifted one: raised by 2, a leg takes
  // rows 21 to 25, and the torso is drawn over 21 to 23.
  c.rows(5, 23 - (lifted === 'left' ? high : 0), clothes.leg);
  c.rows(10, 23 - (lifted === 'right' ? high : 0), clothes.leg, { line: 'iron' });
  c.rows(4, 17 + sink, clothes.torso);
  // The arms get a canvas of their own so that the swap below can't recolor the legs or the torso.
  const arms = c.blank();
  if (traits.has('Hug')) arms.rows(2, 18, hugging);
  else {
    arms.rows(2, 18 + sink - (lifted === 'right' ? 1 : 0), clothes.left, { line: 'wine' });
    arms.rows(15, 18 + sink - (lifted === 'left' ? 1 : 0), clothes.right, { line: 'wine' });
  }
  // Seen from behind, the gloves change sides in the picture. Both directions belong in one call:
  // mint to white and afterwards white to mint would leave two mint gloves.
  if (back) arms.swap({ mint: 'white', jade: 'mist', white: 'mint', fog: 'jade', mist: 'jade' });
  c.put(arms, 0, 0, atHome ? 'rust' : 'wine');
  if (back && !atHome) c.rows(4, 17 + sink, spanner, { line: 'wine' });
  if (traits.has('Water')) c.rows(back ? 16 : 14, 18 + sink, back ? ['qT', 'ya', 'ya'] : cup, { line: 'ink' });
  return c;
}

export function tamsel(pose: Pose): Canvas {
  const c = new Canvas(20, 29);
  const { facing, step, traits } = pose;
  const side = facing === 'left' || facing === 'right';
  (side ? fromSide : upright)(c, pose);
  const view = facing === 'right' ? 'left' : facing;
  const top = 1 + (step === 2 ? 1 : 0);
  // The hair has 13 rows. Wool starts right below them, but the glass starts at row 10, over the
  // last three, and so has to follow the hair.
  if (traits.has('Home')) c.rows(0, top + 13, woolCollar[view]).rows(0, top, hair[view]);
  else c.rows(0, top, hair[view]).rows(0, top + 10, collar[view]);
  c.outline('ink');
  return facing === 'right' ? c.mirrored() : c;
}

/** Two kettles on the back, flames from their spouts; taller than the figure by the flames. */
function flying(pose: Pose, burns: boolean): Canvas {
  const { facing, step } = pose;
  const kettle = ['..oo..', '.payo.', 'rpaayo', 'rppaao', 'rrppao', '.rrro.'];
  const flame = step % 2 ? ['.yky.', 'aykya', '.ayy.', '..a..', '..p..'] : ['.yky.', '.ayy.', '..a..'];
  const pack = new Canvas(28, 33);
  // Left and right mirror each other: a kettle is 6 wide, and 28 - 6 - 18 is 4.
  for (const x of { down: [1, 21], up: [7, 14], left: [18], right: [4] }[facing]) {
    if (burns) pack.rows(x, 25, flame);
    pack.rows(x, 19, kettle, { line: 'ink' });
  }
  pack.outline('ink');
  // The legs hang still at step 0 while the step itself only moves the flames. An offset of 4
  // centers 20 pixels in 28.
  const child = new Canvas(28, 33).put(tamsel({ ...pose, step: 0 }), 4, 0);
  // From behind, the kettles are nearer than the child and have to cover it; from elsewhere it
  // covers them.
  return facing === 'up' ? child.put(pack) : pack.put(child);
}

/** The double: the same child in one color, without a mouth. */
export const double = (canvas: Canvas): Canvas =>
  canvas.each(value => {
    // The hue is dropped and five bands of lightness remain: 0.2 becomes petrol, 0.6 aqua, and 0.8
    // or more ice. The limits have to rise, as the first one that fits decides.
    const light = lightness(value);
    return pixel(light < 0.1 ? 'abyss' : light < 0.3 ? 'petrol' : light < 0.55 ? 'teal' : light < 0.8 ? 'aqua' : 'ice');
  });

const sides: readonly Facing[] = ['down', 'left', 'right', 'up'];
const named = (facing: Facing) => facing[0].toUpperCase() + facing.slice(1);

/** Four steps, drawn one after the other. */
const walk = (drawn: (step: number) => Canvas) => animation(count(4).map(drawn), 5);

/** The double, with the heart in both hands that they have kept. */
export const keeper = (step = 0): Canvas =>
  double(tamsel({ ...standing, facing: 'left', step, traits: new Set(['Heart']) })).overlay(c => c.rows(0, 16, heart));

/** Holds out a hand to somebody on the left: an empty one, or one with the radio in it. */
const reaching = (held: readonly string[]) =>
  new Canvas(40, 29).put(tamsel({ ...standing, facing: 'left' }), 10, 0).overlay(c => {
    c.rows(11, 18, ['..cccccc', 'ccccccCC', '.CCCCC..']).rows(8, 17, gloves.white);
    if (held.length) c.rows(2, 12, held);
  });

/** Strokes the sleeping friend: the hand goes up to his head, and down and up again. */
const stroke = (lift: number) =>
  new Canvas(40, 29).put(tamsel({ ...standing, facing: 'right', traits: new Set(['Home']) }), 10, 0).overlay(c => {
    // Only the forearm follows the lift: the elbow stays at 24,22, and in `Pat` the hand's top row
    // goes through 16, 12, 15 and 12.
    const wrist = 16 - lift;
    c.part(honey, rope('20,18.6,2 24,22,1.9'), { depth: 1 }).part(honey, rope(`24,22,1.9 29,${wrist + 2},1.6`), {
      depth: 1,
    });
    c.rows(30, wrist, ['.dd.', 'dddd', 'dBdB']);
  });

/** The cup tips over, runs dry and is shaken once. */
const pouring = (frame: number) => {
  const c = new Canvas(30, 29).put(tamsel({ ...standing, facing: 'left' }), 5, 0);
  c.overlay(arm => arm.rows(7, 18, ['.wwcccc', 'wwwcccC', '.ffCCC.']));
  // Upright in frames 0 to 3, on its side in 4 and 5, upside down from 6 on. Frame 8 would give
  // index 4, hence the limit.
  const tipped = [cup, cup, ['Qyy', 'qyy', 'Taa'], ['.ya.', 'yyya', 'qQqT']][Math.min(3, Math.floor(frame / 2))];
  c.rows(3, 16 - (frame === 7 ? 1 : 0), tipped, { line: 'ink' });
  // Water runs in frames 4 to 7, the last of them with the cup shaken a pixel up; frame 8 shows it
  // dry.
  return frame < 4 || frame > 7 ? c : c.rows(2, 20, ['Q', 'q', 'Q', 'q', 'Q', 'q', 'Q', 'qT']);
};

/**
 * It counts as lopsided because `tamsel` handles the right side itself; mirroring the finished
 * left one would swap the gloves.
 */
export const person: Person = {
  lopsided: true,
  figure: pose => {
    // Asked first, so "Archive" has no effect on a pose with "Jetpack". "Off" keeps the kettles
    // and leaves out the flames.
    if (pose.traits.has('Jetpack')) return flying(pose, !pose.traits.has('Off'));
    const plain = tamsel(pose);
    return pose.traits.has('Archive') ? archived(plain, 'honey') : plain;
  },
  scenes: {
    ...Object.fromEntries(
      sides.map(facing => [
        `${named(facing)}VeyraFake`,
        () => walk(step => double(tamsel({ ...standing, facing, step }))),
      ]),
    ),
    Hug: () => still(tamsel({ ...standing, traits: new Set(['Hug']) })),
    LeftReach: () => animation([reaching([]), reaching(radio)], 5),
    LeftVeyra: () => walk(keeper),
    LeftWaterPour: () => animation(count(9).map(pouring), 6),
    Pat: () => animation([0, 4, 1, 4].map(stroke), 18),
  },
};
