/*
 * Draws Morvena from a pose, and together with a child where the traits ask for one. The figure
 * puts the feet down first and lays the upper body over them from a layer that moves with the
 * step; one function draws her from the front and from behind, another from the side. The pictures
 * with a child or a telephone start from finished figures and lay arms over them, and the traits
 * Reaching and Calling keep her own arm out of the way.
 */
import { animation, Canvas, ellipse, lathe, type Points, pair, polygon, rope, still } from '#art/kit';
import { stuff } from '../materials';
import { gait, type Person, type Pose, posed, talking, together } from './pose';
import { tamsel } from './tamsel';
import { tavrin } from './tavrin';

const { fur, moss, leaf } = stuff;

/** Ridged, crossed on top like a crown. */
const horns = [
  '...k.........k...',
  '...kd.......kB...',
  '...kkd.....kdB...',
  '....kkkdkkdkdB...',
  '..kkBkdBkdBkdBdd.',
  '.kkdBddBddBddBddB',
  '.kdBBddBddBddBBdB',
  '.BBB.BBBBBBBB.BBB',
  '.kdB.........kdB.',
  '.kdB.........kdB.',
  '..BB.........BB..',
];
const hornsAside = [
  '.k.......k..',
  '.kd.....kd..',
  '.kkd...kkd..',
  '..kkdkkdkdB.',
  'kkdBkdBkdBdd',
  'kdBddBddBddB',
  'BB.BBBBBkddB',
  '.......kkdB.',
  '.......kdB..',
  '........B...',
];
const jar = ['.rr.', 'iyyi', 'yyky', 'ayya', '.aa.'];

function face(c: Canvas, { talks, traits }: Pose) {
  // Sad and Mad share the same eyes and lose the marks beside the mouth. The mouth itself changes
  // for Sad alone, and talking goes before that.
  const low = traits.has('Sad') || traits.has('Mad');
  c.rows(7, 12, [
    low ? '.ii..n..ii.' : '.wo..n..wo.',
    '.oo..n..oo.',
    '.oo.nnn.oo.',
    '...nooon...',
    low ? '...nnonn...' : 'uu.nnonn.uu',
    talks ? '...noCon...' : traits.has('Sad') ? '...inini...' : '...innni...',
    '....iii....',
  ]);
  // Drawn after the eyes, since its second row falls on their first.
  if (traits.has('Mad')) c.rows(7, 11, ['o.........o', '.oo.....oo.']);
}

function front(c: Canvas, pose: Pose) {
  const back = pose.facing === 'up';
  c.part(moss, lathe(12.5, '19,4 22,6 28,7 36,9 43,11.2 46.5,11.5'), { depth: 3, drop: 0 });
  if (back) {
    c.rows(8, 25, ['LllgGllgg', '.glgGllg.', '...lGg...', '..lg.lg..', '..lg.lg..', '.lg...lg.']);
  } else {
    c.part(leaf, lathe(12.5, '27,4.6 35,5.4 43.6,7'), { depth: 1, drop: 0, line: 'pine' });
    // Blocks three wide and three high, every four columns and every five rows; the loose dots
    // after the loop go into the row just above each line of them.
    for (const row of [29, 34, 39]) {
      for (const column of [7, 11, 15]) c.rows(column, row, ['GGG', 'ggg', 'ggg']);
    }
    c.rows(7, 28, ['..y.....w..']);
    c.rows(7, 33, ['w...q......']);
    c.rows(7, 38, ['....w...RC.']);
  }
  // An arm that does something else is drawn by whoever needs it.
  if (!pose.traits.has('Reaching')) {
    c.part(moss, rope('6.5,23,2 4.4,28,2.2 4.8,32,2.4'), { depth: 1 });
    c.part(fur, ellipse(4.8, 35, 2.7, 2.6), { depth: 1, line: 'pine' });
  }
  // Reaching drops the arm on the left of the picture, which ruffle replaces, and Calling the one
  // on the right, which phone replaces.
  if (!pose.traits.has('Calling')) {
    c.part(moss, rope('18.5,23,2 20.6,28,2.2 20.2,32,2.4'));
    c.part(fur, ellipse(20.2, 35, 2.7, 2.6), { depth: 1, line: 'pine' });
  }
  if (!back) c.rows(8, 25, ['rprprprpr']).rows(13, 25, jar, { glows: true });
  c.part(fur, pair(12.5, ellipse(4, 7.4, 3, 3.1)), { depth: 1 });
  if (!back) c.rows(3, 7, ['F', 'F']).rows(21, 7, ['F', 'F']);
  c.part(fur, [ellipse(12.5, 13.4, 8.2, 7), ellipse(12.5, 15.6, 8.8, 4)], { depth: 1, drop: 1, line: 'iron' });
  c.rows(4, 1, horns, { line: 'bark' });
  if (!back) face(c, pose);
}

function side(c: Canvas, { talks, traits }: Pose) {
  c.part(moss, lathe(13.5, '19,3.6 22,5 28,6 36,8 43,10 46.5,10.4'), { depth: 3, drop: 0 });
  c.part(leaf, polygon('7.4,27 11,27 10,44 3.4,44'), { depth: 1, line: 'pine' });
  for (const [x, y] of [
    [7, 29],
    [6, 34],
    [5, 39],
  ] as const)
    c.rows(x, y, ['GGG', 'ggg', 'ggg']);
  c.rows(8, 25, ['rprprprprpr']);
  c.rows(6, 25, jar, { glows: true });
  // From the side this arm is drawn whatever the traits are; Reaching and Calling change nothing
  // here.
  c.part(moss, rope('14.6,23,2.3 14.4,28,2.4 12.4,32,2.5'), { depth: 2 });
  c.part(fur, ellipse(11.6, 35, 2.7, 2.6), { depth: 1, line: 'pine' });
  c.part(fur, [ellipse(13.4, 13.4, 7.8, 7), ellipse(12, 16, 8, 4)], { depth: 1, drop: 1, line: 'iron' });
  c.part(stuff.bone, ellipse(7.4, 16.6, 3.8, 3.2), { depth: 1, line: false });
  c.part(fur, ellipse(20, 7, 3, 3.2), { depth: 1, line: 'iron' });
  c.rows(5, 1, hornsAside, { line: 'bark' });
  const low = traits.has('Sad') || traits.has('Mad');
  c.rows(3, 12, [
    low ? '.....ii' : '.....wo',
    '.....oo',
    'oo...oo',
    'oonn...',
    'nnnn..u',
    talks ? '.noC...' : '.nii...',
  ]);
}

export function morvena(pose: Pose): Canvas {
  const c = new Canvas(25, 50);
  const { left, right, sink, stride } = gait(pose);
  const aside = pose.facing === 'left';
  // Sideways the feet slide in opposite directions, three pixels for each unit of stride;
  // otherwise left and right lift them one by one.
  const feet = aside
    ? [ellipse(10.5 - 3 * stride, 47.6, 3.6, 2), ellipse(14.5 + 3 * stride, 47.6, 3.6, 2)]
    : [ellipse(8.5, 47.6 - left, 3.4, 2), ellipse(16.5, 47.6 - right, 3.4, 2)];
  c.part(fur, feet, { depth: 1, line: 'iron' });
  const upper = c.blank();
  (aside ? side : front)(upper, pose);
  c.put(upper, 0, sink, 'iron');
  return c.outline('ink');
}

/**
 * Gives back a function for overlay. The hand has coordinates of its own, so they have to be
 * changed along with the end of the path.
 */
const sleeve = (path: Points, x: number, y: number) => (c: Canvas) =>
  c.part(moss, rope(path), { depth: 1 }).part(fur, ellipse(x, y, 2.7, 2.5), { depth: 1, line: 'pine' });

/** With the child at her hand, on the side where scenes have them: behind her when both go sideways. */
function handInHand(pose: Pose): Canvas {
  const aside = pose.facing === 'left';
  // From behind, left and right change places, so side flips both offsets, and the last arm path
  // mirrors the one before it around column 25.
  const side = pose.facing === 'up' ? -1 : 1;
  const both = together(50, 50, [morvena(pose), -10 * side], [tamsel(pose), 12 * side]);
  const arm = aside
    ? '19,33,2.2 25,37,1.7 31,39,1.5'
    : side > 0
      ? '23.4,36,1.4 27.6,39,1.5'
      : '26.6,36,1.4 22.4,39,1.5';
  return both.overlay(c => c.part(fur, rope(arm), { depth: 1 }));
}

/** Her son in her arms, half in the coat. */
function carrying(pose: Pose): Canvas {
  const aside = pose.facing === 'left';
  const c = together(38, 50, [morvena(pose), 0]);
  // From behind, her back hides the child.
  if (pose.facing === 'up') return c;
  const { sink } = gait(pose);
  // His step is held at 0 so that his own gait adds nothing, and he moves with her sink instead.
  c.put(tavrin({ ...pose, step: 0 }).crop(0, 1, 38, 22), aside ? -5 : 0, 19 + sink);
  if (aside) return c.overlay(sleeve('21,26,2.4 19,37,2.5 10,41,2.4', 8, 41));
  return c.overlay(layer =>
    layer
      .part(moss, pair(19, rope('9.4,36,2.4 11,41,2.4 16,42,2.2')), { depth: 1 })
      .part(fur, ellipse(19, 42, 3.4, 2.5), { depth: 1 }),
  );
}

/** Down to the child's height: the arms close. */
function hug(closed: number): Canvas {
  const tall = morvena(posed({ facing: 'left' }, 'Sad')).mirrored();
  const c = together(50, 50, [tamsel(posed({ facing: 'left' })), 11 - closed], [tall, -7 + closed]);
  // With closed at 0, 1 and 3 the two offsets are 18, 16 and 12 apart, and the hand goes from 32
  // to 34 and 38 while shoulder and elbow stay.
  const reach = 30 + closed * 2;
  return c.overlay(
    sleeve(
      [
        [19, 27, 2.4],
        [25, 31, 2.3],
        [reach, 34 + closed, 2.3],
      ] as const,
      reach + 2,
      34 + closed,
    ),
  );
}

function ruffle(frame: number): Canvas {
  const c = together(
    48,
    50,
    [morvena(posed({}, 'Reaching')), 10.5],
    [tamsel(posed({ step: frame % 2 ? 2 : 0 })), -13.5],
  );
  // The hand goes to 12, 13.5, 12 and 10.5, and the end of the sleeve follows two pixels to its
  // right.
  const x = 12 + [0, 1.5, 0, -1.5][frame];
  return c.overlay(
    sleeve(
      [
        [28, 24, 2.2],
        [20, 24, 2.2],
        [x + 2, 23, 2],
      ],
      x,
      24,
    ),
  );
}

function phone(talks: boolean, step = 0): Canvas {
  const c = together(30, 50, [morvena(posed({ talks, step }, 'Calling')), 0]);
  c.overlay(sleeve('21,24,2.2 26,27,2.3 25,21,2.2', 25, 18));
  return c.rows(23, 9, ['.cC', 'cCC', '.cC', '.cC', '.cC', 'cCC', '.cC'], { line: 'ink' });
}

export const person: Person = {
  figure: pose => {
    // Handhold goes first if both traits are there, and Tavrin together with Sad shows her alone.
    if (pose.traits.has('Handhold')) return handInHand(pose);
    if (pose.traits.has('Tavrin') && !pose.traits.has('Sad')) return carrying(pose);
    return morvena(pose);
  },
  scenes: {
    // map hands over the index as well, so a second parameter on hug would be filled by it; the
    // same holds for ruffle.
    Hug: () => animation([0, 1, 3].map(hug), 10),
    Mad: () => still(morvena(posed({}, 'Mad'))),
    Phone: () => animation([phone(false), phone(false, 2)], 15),
    PhoneTalk: () => animation([phone(false), phone(true)], 4),
    Ruffle: () => animation([0, 1, 2, 3].map(ruffle), 22.5),
    Sad: () => talking(morvena, posed({}, 'Sad')),
  },
};
