/*
 * Paints one figure for a pose and an optional stance, centered on x 23 of a canvas 46 wide.
 * nereth() is the way in: it keeps one layer for the legs and what lies behind her and another for
 * trunk, head and mane, and lowers the second onto the first by the sink. mane(), legs(), trunk()
 * and head() paint onto the canvas they are given, so the order of the calls decides what covers
 * what. Facing right is drawn facing left and then mirrored.
 */
import type { Ramp } from '#art/kit';
import { blob, box, Canvas, ellipse, lathe, type Points, pair, points, polygon, rope } from '#art/kit';
import { stuff } from '../materials';
import { gait, type Pose } from './pose';

const { aqua: hair, bone: fur, clay, cobalt, copper, coral, ice, steel, violet, white } = stuff;

/** Arms and legs for scenes, seen from the front: from shoulder to fist, from hip to ankle. */
export interface Stance {
  /**
   * Both arms must be given, and the last point of each is the hand, where trunk() puts the glove
   * for Date. The side view ignores them and looks at near.
   */
  arms?: readonly [left: Points, right: Points];
  legs?: readonly [left: Points, right: Points];
  /** The arm on this side, seen from the side. */
  near?: Points;
  /**
   * Leaves out the lowered spear and, from the side, the far arm that holds it. With the Spear
   * trait, brandishing() still draws the raised one.
   */
  unarmed?: boolean;
  /** How far body and head sink. */
  sink?: number;
}

/** On her kettles, a hand's breadth above the ground. */
const flies = ({ traits }: Pose) => traits.has('Jetpack') || traits.has('Spear');

/** Tied high and never still. */
export function mane(c: Canvas, { facing, step }: Pose) {
  // Odd steps push the loose end of the mane about; the points where it is tied do not move.
  const wave = step % 2 ? 1.4 : 0;
  if (facing === 'up')
    c.part(
      hair,
      blob(`19,9 23,5 28,8 ${29 + wave},16 ${30 - wave},24 27,32 ${25 + wave},27 22,30 ${20 - wave},23 18,15`),
    );
  else
    c.part(
      hair,
      blob(
        `${facing === 'left' ? '28,12 28,6 31,2.5' : '22,11 23,6 28,2.5'} 35,${3.5 - wave / 2} 41,9 ${42 + wave},17 ${39 + wave},26 39,19 36,${23 + wave} 35,15 30,11`,
      ),
    );
}

function spear(c: Canvas, x: number, top = 1) {
  c.part(steel, rope(`${x},${top + 7},0.9 ${x},${top + 46},0.9`), { depth: 1, raw: true });
  c.part(ice, polygon(`${x},${top - 0.5} ${x + 3},${top + 6} ${x},${top + 10} ${x - 3},${top + 6}`));
}

export function legs(c: Canvas, pose: Pose, stance: Stance) {
  const { left, right, stride } = gait(pose);
  const date = pose.traits.has('Date');
  const cloth: Ramp = date ? cobalt : violet;
  const shoe: Ramp = date ? white : copper;
  const aloft = flies(pose);
  // Flying comes first: it overrides the legs of a stance as well as the walk.
  if (aloft) {
    // Toes down, the knees a little apart.
    const [near, far] = pose.facing === 'left' ? [22, 26] : [19, 27];
    // The far leg is painted first and hangs two pixels higher. Dividing by 6 turns the ankles
    // slightly away from the middle: a leg at x 19 has its ankle at 18.33, one at 27 at 27.67.
    for (const [x, y] of [
      [far, 43],
      [near, 45],
    ] as const)
      c.part(cloth, rope(`${x},37,2.7 ${x + (x - 23) / 6},${y - 1},2.1`)).part(
        shoe,
        rope(`${x + (x - 23) / 6},${y - 1},2.4 ${x},${y + 3},2.1 ${x - 0.6},${y + 6},1.2`),
        { depth: 1 },
      );
    return;
  }
  if (stance.legs) {
    for (const leg of stance.legs) {
      // The last point is the ankle, and the shoe is centered one pixel below it: a planted leg
      // ending at 18,49 gets its shoe at 18,50.
      const [x, y] = points(leg).at(-1)! as [number, number];
      c.part(cloth, rope(leg));
      c.part(shoe, ellipse(x, y + 1, 3.4, 2.6), { depth: 1 });
    }
    return;
  }
  if (pose.facing === 'left') {
    // At stride 0 the feet are at 24 and 22, at stride 1 at 28 and 18. The second leg is painted
    // over the first, so it reads as the near one.
    for (const x of [24 + 4 * stride, 22 - 4 * stride]) {
      c.part(cloth, rope(`23,38,2.8 ${x},49,2.2`));
      c.part(shoe, rope(`${x},47,2.4 ${x - 0.5},50.6,2.4 ${x - 3},51,2.1`), {
        depth: 1,
      });
    }
    return;
  }
  c.part(cloth, [rope(`19,38,2.6 18.5,${49 - left},2.2`), rope(`27,38,2.6 27.5,${49 - right},2.2`)]);
  // Boots reach up to the knee, running shoes leave the turn-ups free.
  const top = date ? 49.4 : 47;
  c.part(shoe, rope(`18.5,${top - left},2.4 18,${50.6 - left},2.4 16.4,${51 - left},2.2`), { depth: 1 });
  c.part(shoe, rope(`27.5,${top - right},2.4 28,${50.6 - right},2.4 29.4,${51 - right},2.2`), { depth: 1 });
  if (date)
    c.fill([box(16, 45 - left, 5, 1), box(25, 45 - right, 5, 1)], 'sky').fill(
      [box(14, 50 - left, 3, 1), box(29, 50 - right, 3, 1)],
      'coral',
    );
}

export function trunk(c: Canvas, pose: Pose, stance: Stance) {
  const date = pose.traits.has('Date');
  const aside = pose.facing === 'left';
  const { stride } = gait(pose);
  if (date) {
    // A lathe profile lists y and half width around the axis: 30,6.4 makes the shirt reach from x
    // 16.6 to 29.4 at y 30.
    c.part(coral, lathe(23, aside ? '23,4 26,5.4 30,5.4 36,4.4 38,5' : '23,4 26,6.2 30,6.4 35,4.8 38,5.6'), {
      depth: 2,
      drop: 1,
    });
    // Her oldest shirt, from a race that she won, and a belt that holds more than trousers.
    if (pose.facing === 'down')
      c.rows(20, 24, ['n....n', 'nn..nn', '.nnnn.', '......', '..yy..', 'yyyyyy', '.yyyy.', '.y..y.']);
    c.part(clay, box(aside ? 18.4 : 17.6, 36, aside ? 9 : 11, 2), { depth: 1 });
    if (pose.facing === 'down') c.rows(22, 36, ['yy', 'ya']);
  } else {
    c.part(
      violet,
      lathe(23, aside ? '23,4 26,5.6 30,5.6 34,4.2 37,5.4 40,5.8' : '23,4 26,6.6 30,6.8 34,4.8 37,6.4 40,7'),
      { depth: 3, drop: 1 },
    );
    c.part(copper, box(aside ? 19 : 18, 33, aside ? 8 : 10, 2), { depth: 1 });
    if (pose.facing === 'down') c.rows(22, 32, ['qq', 'Qq', 'TT']);
  }
  if (aside) {
    const arm = stance.near ?? `23.5,27,1.8 ${23.5 + 2 * stride},32,1.6 ${21 - 3 * stride},36,1.9`;
    c.part(fur, rope(arm), { depth: 1, line: date ? 'cherry' : 'plum' });
    if (date) c.rows(19 - 3 * stride, 35, ['wfw', 'fwf', 'wfw']);
    else c.part(copper, ellipse(24, 27, 3.6, 3.2), { depth: 1 });
    return;
  }
  const hanging = '15,28,1.6 12.6,33,1.5 13,37,1.8';
  const hangingRight = '31,28,1.6 33.6,33,1.5 33,37,1.8';
  // A stance wins over all the defaults. Otherwise the hand has to meet the spear where nereth()
  // stands it: from the front it is at 7.4 with the spear at x 6, from behind at 38.6 with the
  // spear at 40. Arms for the Spear trait reach up for brandishing().
  const [left, right] =
    stance.arms ??
    (date
      ? [hanging, hangingRight]
      : pose.traits.has('Spear')
        ? ['15,27,1.6 9,24,1.6 6.8,14,1.9', '31,28,1.6 36,30,1.6 38,26,1.9']
        : pose.facing === 'up'
          ? [hanging, '31,28,1.6 35.5,31,1.5 38.6,33.4,1.9']
          : ['15,28,1.6 10.5,31,1.5 7.4,33.4,1.9', hangingRight]);
  c.part(fur, [rope(left), rope(right)], { depth: 1, line: date ? 'cherry' : 'plum' });
  if (date) {
    for (const arm of [left, right]) {
      const [x, y] = points(arm).at(-1)! as [number, number];
      c.rows(Math.round(x - 2), Math.round(y - 2), ['.wf.', 'fwfw', 'wfwf', '.wf.'], { line: 'iron' });
    }
  } else c.part(copper, pair(23, ellipse(15.5, 26.8, 3.2, 2.8)), { depth: 1 });
}

export function head(c: Canvas, { facing, talks, traits }: Pose) {
  if (traits.has('Armor')) {
    if (facing === 'left') {
      c.part(copper, polygon('18,12 18.4,4 22,10'), { depth: 1, raw: true });
      c.part(copper, ellipse(23.4, 15.6, 8, 7.2), { depth: 3, drop: 1 });
      c.part(copper, polygon('23,12 26.6,1.4 31,11'), { depth: 1, raw: true, line: 'rust' });
      // The visor comes to an edge in front, like the keel of a boat.
      c.part(copper, polygon('15,16 13,18.4 15,22.6 20,23 21,16'), { depth: 1, line: 'rust' });
      c.rows(14, 12, ['.ooooooo', 'ooqqoooo', '.ooooooo']).rows(16, 18, ['r.r.', 'r.r.', 'r.r.']);
      return;
    }
    c.part(copper, [ellipse(23, 16, 8.4, 7), polygon('16,14 14,3 22,9'), polygon('30,14 32,3 24,9')], {
      depth: 3,
      drop: 1,
    });
    if (facing === 'down')
      c.rows(17, 14, [
        'oooooooooooo',
        'oqqoooooooqqo'.slice(0, 12),
        'oooooooooooo',
        '.....rr.....',
        '.....rr.....',
        '.....rr.....',
      ]);
    return;
  }
  if (facing === 'left') {
    // The notch in the ear is the oldest verse of her ballad.
    c.part(fur, [polygon('16.6,12 17.6,2.4 23,10'), polygon('20.4,13 26.6,0.6 33,13')], {
      depth: 1,
      raw: true,
      line: 'slate',
    });
    c.rows(24, 1, ['..i....', '..i....', '..m....', '..m....', '.mm.T..', '.mmTT..', 'mmm....']);
    // A short face under a steep brow; the tuft on her cheek hangs lower than the chin.
    c.rows(14, 8, [
      '.....nnnnnnnnnnn....',
      '...wnnnnnnnnnnnnn...',
      '..wnnnnnnnnnnnnnnF..',
      '..niiinnnnnnnnnnnF..',
      '.nnnnwonnnnnnnnnnFF.',
      '.nnnnoonnnnnnnnnnFF.',
      '.wnnnoonnnnnnnnnnFF.',
      'mmwnnnnnnnnnnnnnnnFF',
      'mwwwwnnnnnnnnnnnnnFF',
      talks ? 'oowwwwnnnnnnnnnnFF..' : 'wwwwwwnnnnnnnnnnFF..',
      talks ? '.oCowwnwnnnnnnnnnFF.' : 'oiowwwnwnnnnnnnnnFF.',
      talks ? '.oowwnwnnnnnnnnFF...' : '.wwwwnwnnnnnnnnFF...',
      '....wwnnnnnFnnFF....',
      '.......FFnnFFnF.....',
      '.........FF..F......',
    ]);
    return;
  }
  c.part(
    fur,
    [
      polygon('15,16 13.6,4.4 21.5,11'),
      polygon('31,16 32.4,4.4 24.5,11'),
      ellipse(23, 16.6, 7.8, 6.6),
      polygon('15.4,15 12,20 15,20 14.6,23.4 20,22'),
      polygon('30.6,15 34,20 31,20 31.4,23.4 26,22'),
    ],
    { drop: 1 },
  );
  // Seen from behind there is no face, and nereth() lays the mane over this head afterwards.
  if (facing === 'up') return;
  c.rows(14, 6, ['i..', 'im.', 'imm', '.mm']);
  c.rows(29, 6, ['.mi', 'mmi', 'mm_', 'm__']);
  const stoic = traits.has('Stoic');
  // Talking beats Stoic for the mouth but leaves the eyes alone, so a stoic face can speak without
  // changing its look.
  c.rows(17, 13, [
    stoic ? '............' : '.ii......ii.',
    stoic ? '.iii....iii.' : '..wi....iw..',
    '..ee....ee..',
    stoic ? '............' : '..ee....ee..',
    '............',
    '.....mm.....',
    talks ? '...eeeeee...' : stoic ? '....iiii....' : '..i..ii..i..',
    talks ? '....eCCe....' : stoic ? '............' : '...ii..ii...',
  ]);
}

function jets(c: Canvas, { step }: Pose, spouts: readonly number[], top: number) {
  // Flames are 9 long on even steps and 12 on odd ones, and the white core reaches half as far, so
  // two alternating steps make them flicker.
  const long = 9 + (step % 2) * 3;
  for (const x of spouts)
    c.part(['coral', 'amber', 'honey'], rope(`${x},${top},2.6 ${x + 0.4},${top + long / 2},2 ${x},${top + long},.6`), {
      depth: 1,
      raw: true,
    }).fill(rope(`${x},${top},1.2 ${x},${top + long / 2},.6`), 'white');
}

export function nereth(pose: Pose, stance: Stance = {}): Canvas {
  // Her spear is in the right hand: near when she goes to the right, else beyond her.
  if (pose.facing === 'right') {
    const near = '23.5,27,1.8 21.6,32,1.6 15,31.4,1.9';
    // This near arm is in left-facing coordinates; its hand at x 15 ends up at 31 once mirrored.
    // It also tells the inner call to draw the spear in front of the body. Date carries no spear
    // and keeps its stance.
    const armed = pose.traits.has('Date') ? stance : { ...stance, near };
    return nereth({ ...pose, facing: 'left' }, armed).mirrored();
  }
  const c = new Canvas(46, 54);
  // Whatever goes on upper sinks with the body, and whatever goes on c stays where it is. Legs
  // belong on c so that the feet keep to the ground while the body bobs.
  const upper = c.blank();
  const back = pose.facing === 'up';
  const aside = pose.facing === 'left';
  const plain = pose.traits.has('Date');
  const raised = pose.traits.has('Spear');
  if (!back && !pose.traits.has('Armor')) mane(upper, pose);
  if (!plain && !back) c.part(copper, aside ? ellipse(29.6, 29, 4, 5.6) : pair(23, ellipse(13, 28.5, 3.6, 5)));
  if (!plain && !stance.near && !stance.unarmed) {
    if (aside) upper.part(fur, rope('21,28,1.6 17,31.4,1.5 13.4,31,1.8'), { depth: 1, line: 'plum' });
    if (!raised) spear(aside ? upper : c, aside ? 12 : back ? 40 : 6);
  }
  legs(c, pose, stance);
  if (flies(pose) && !back) jets(upper, pose, aside ? [30] : [12, 34], aside ? 35 : 34);
  trunk(upper, pose, stance);
  if (stance.near) {
    spear(upper, 13);
    upper.part(fur, ellipse(14, 31.4, 2), { depth: 1, line: 'plum' });
  }
  if (!plain && back) {
    // From behind, the kettles are nearest to the viewer, so they go over the trunk; in the other
    // views they were painted on the lower layer.
    upper.part(copper, pair(23, ellipse(18.6, 30, 4, 5.6)), { line: 'plum' });
    if (flies(pose)) jets(upper, pose, [18.6, 27.4], 36);
  }
  head(upper, pose);
  if (back && !pose.traits.has('Armor')) mane(upper, pose);
  // With ?? an explicit sink of 0 counts, as in the second Leap stance; only a missing one falls
  // back to the bobbing of flight or the gait.
  c.put(upper, 0, stance.sink ?? (flies(pose) ? pose.step % 2 : gait(pose).sink));
  return raised ? brandishing(c) : c.outline('ink');
}

/** The arm goes up, and the spear stands high above the helmet. */
function brandishing(body: Canvas): Canvas {
  // The canvas grows by ten rows at the top, so a pose with the Spear trait yields 46 by 64 with
  // the feet still at the bottom. The body arrives without its outline, which is drawn once around
  // everything at the end, and the fist goes over the shaft to close on it.
  const c = new Canvas(46, 64).put(body, 0, 10);
  spear(c, 6, 1);
  return c.part(fur, ellipse(6.6, 22, 2.1), { depth: 1, line: 'plum' }).outline('ink');
}
