/*
 * Puts together one person's drawings: a figure for ordinary poses, and named scenes held as
 * functions, so that a scene is drawn when it is asked for. Most scenes hand a pose and a stance
 * to nereth(), which returns an outlined canvas that can be painted on or set beside another. The
 * bench scenes call mane(), head(), legs() and trunk() themselves to get head and body as separate
 * drawings, and fallen() builds its picture from shapes of its own.
 */
import { animation, blob, box, Canvas, ellipse, polygon, type Ramp, rope, still } from '#art/kit';
import type { Drawing } from '#art/types';
import { stuff } from '../materials';
import { bimm } from './bimm';
import { head, legs, mane, nereth, type Stance, trunk } from './nereth';
import { count, type Person, type Pose, posed, together } from './pose';

const { aqua: hair, bone: fur, cherry, clay, copper, rust, sky, violet } = stuff;
const date = posed({}, 'Date');
/**
 * Points are x,y,radius from shoulder to fist. The right arm is the left one mirrored about x 23,
 * so 8.6 here is 46 - 8.6 = 37.4 below; change both together.
 */
const flexed = '15,28,1.8 8.6,27,2.3 9,21,1.9 12,19,1.9';
const flexedRight = '31,28,1.8 37.4,27,2.3 37,21,1.9 34,19,1.9';
const hanging = '15,28,1.6 12.6,33,1.5 13,37,1.8';
const hangingRight = '31,28,1.6 33.6,33,1.5 33,37,1.8';
const planted = '19,38,2.6 18,49,2.2';
const plantedRight = '27,38,2.6 28,49,2.2';
/**
 * Sink lowers trunk and head but not the legs, so the hips start at y 42 here instead of 38. The
 * shirt, which ends at y 38, comes down to 43, the top of the seat board in seated().
 */
const seat: Stance = { legs: ['19,42,2.8 15.6,44,2.6 15.4,50,2.2', '27,42,2.8 30.4,44,2.6 30.6,50,2.2'], sink: 5 };

/** On a kitchen chair, wide enough to be seen around her. */
const seated = (pose: Pose): Canvas => {
  const figure = nereth(pose, seat);
  // The chair is drawn later but lies beneath: it gets its own outline on a blank canvas, then
  // takes the figure, already outlined, on top.
  const chair = figure
    .blank()
    .part(clay, [box(7, 43, 32, 4), box(7, 25, 3, 27), box(36, 25, 3, 27), box(7, 25, 32, 4)], { depth: 1 });
  return chair.outline('ink').put(figure, 0, 0);
};

/** Each gesture is two stances between which she goes on for as long as it takes. */
const gestures: Readonly<Record<string, readonly [Stance, Stance]>> = {
  Flex: [{ arms: [flexed, flexedRight] }, { arms: [flexed, flexedRight], sink: 1 }],
  Grab: [
    { arms: [hanging, '31,28,1.8 37,28,1.6 42,29,1.8'] },
    { arms: [hanging, '31,28,1.8 36,28,1.6 41,29,1.8'], sink: 1 },
  ],
  Kick: [
    { arms: [hanging, flexedRight], legs: [planted, '27,38,2.6 34,38,2.4 41,36,2'] },
    { arms: [flexed, hangingRight], legs: [planted, '27,38,2.6 33,42,2.4 35,48,2'] },
  ],
  Leap: [
    { arms: [flexed, flexedRight], legs: ['19,36,2.6 13,39,2.4 15,45,2', '27,36,2.6 33,39,2.4 31,45,2'], sink: -1 },
    { arms: [flexed, flexedRight], legs: ['19,36,2.6 14,40,2.4 13,46,2', '27,36,2.6 32,40,2.4 33,46,2'], sink: 0 },
  ],
  Namaste: [
    { arms: ['15,28,1.6 15,34,1.6 21,32,1.8', '31,28,1.6 31,34,1.6 25,32,1.8'] },
    { arms: ['15,28,1.6 15,34,1.6 21,32,1.8', '31,28,1.6 31,34,1.6 25,32,1.8'], sink: 1 },
  ],
  OMG: [
    { arms: ['15,28,1.6 9,26,1.6 13,20,1.8', '31,28,1.6 37,26,1.6 33,20,1.8'] },
    { arms: ['15,28,1.6 9,26,1.6 13,20,1.8', '31,28,1.6 37,26,1.6 33,20,1.8'], sink: 1 },
  ],
  Stomp: [
    { arms: [flexed, flexedRight], legs: [planted, '27,37,2.6 33,38,2.4 31,43,2'] },
    { arms: [flexed, flexedRight], legs: [planted, plantedRight], sink: 2 },
  ],
  Throw: [
    { arms: [hanging, '31,28,1.8 37,23,1.6 39,15,1.8'] },
    { arms: [hanging, '31,28,1.8 38,28,1.6 43,31,1.8'], sink: 1 },
  ],
  Uppercut: [
    { arms: [flexed, '31,28,1.8 35,33,1.8 37,30,1.8'], sink: 2 },
    { arms: [flexed, '31,28,1.8 34,18,1.8 35,9,2'], sink: -1 },
  ],
};

/**
 * The second frame has step 1, which swings the mane whatever the stance does. Where a stance
 * gives no sink, the gait decides it. The after hook gets a canvas that is already outlined, so
 * its paint lies over the outline.
 */
const gesture = (
  [from, to]: readonly [Stance, Stance],
  pose = date,
  after: (c: Canvas, frame: number) => Canvas = c => c,
): Drawing => animation([after(nereth(pose, from), 0), after(nereth({ ...pose, step: 1 }, to), 1)], 8);

/** Angry or ashamed, she colors up to the ears. */
const red = (c: Canvas) => c.each((value, x, y) => (y < 25 && x > 9 && x < 37 ? (flushed.get(value) ?? value) : value));
/**
 * red() reads this map when it is called, not when it is defined, so it may stand above it. Keys
 * have to equal the pixel numbers exactly, as unsigned 32-bit values; a pixel without an entry
 * keeps its color.
 */
const flushed = new Map(
  (
    [
      [0xffd3e6ed, 0xff4d60ff],
      [0xffa0887c, 0xff3f24b3],
      [0xffffffff, 0xff809cff],
    ] as const
  ).map(([from, to]) => [from >>> 0, to >>> 0]),
);

const tomatoes = (c: Canvas) =>
  c.overlay(layer =>
    layer
      .part(cherry, [ellipse(12, 51, 2.4, 2), ellipse(36, 51.4, 2, 1.8)], { depth: 1 })
      .rows(20, 51, ['C.cC.c.C', '.CCcCCc.']),
  );
const soot = (c: Canvas) =>
  c
    .rows(16, 12, ['o..o.....oo.', '.oo...o...o.', '..........o.', 'oo......o...'])
    .rows(18, 26, ['o.o..o.o', '.o...oo.', 'o...o...']);

/** The captain holds the boy high and shakes the truth out of him. Her helmet shows nothing. */
function grabbed(frame: number): Canvas {
  // Of the thirty frames that GrabBimm asks for, 0 and 29 show the two side by side and 1 to 28
  // the shaking. The 29 depends on that count.
  const held = frame > 0 && frame < 29;
  const stance = { arms: ['15,28,1.6 10.5,31,1.5 7.4,33.4,1.9', hangingRight] } as const;
  if (!held) return together(86, 54, [nereth(posed({}, 'Armor'), stance), 0], [bimm(posed({}, 'Sad')), 28]);
  const shaken = frame % 2;
  // Her right arm is a mere stub here, because the real one must pass in front of the boy and is
  // drawn in the overlay. She is put at x 20, so her shoulder at 31 becomes the 51 where that arm
  // begins.
  const captain = nereth(posed({}, 'Armor'), { arms: [stance.arms[0], '31,28,1 32,28,1'] });
  const boy = bimm(posed({ step: shaken ? 1 : 3 }, 'Struggling'));
  // The boy, the end of the forearm and the fist all follow x, which keeps the grip closed as he
  // swings: on odd frames x is 58 and the forearm ends at 63, on even ones 57 and 62.
  const x = 57 + shaken;
  return new Canvas(86, 54)
    .put(captain, 20)
    .put(boy, x, 12)
    .overlay(c => {
      // Her arm is straight; the hood bunches up in her fist, and he pushes against it with both hands.
      c.part(fur, [rope('51,28,2 56,30.4,1.9'), rope(`56,30.4,1.9 ${x + 5},27.6,1.8`)], { depth: 1 });
      c.part(copper, ellipse(51, 26.8, 3.2, 2.8), { depth: 1 });
      c.part(fur, ellipse(x + 7.4, 27, 3.2, 3), { depth: 1, line: 'ink' }).rows(x + 7, 25, [
        '..F',
        '.F.',
        '..F',
        '.F.',
      ]);
    });
}

/** Nothing but the head: the faces of the bench scene, one after another. */
const faces = [
  posed({}, 'Date'),
  posed({ talks: true }, 'Date'),
  posed({}, 'Date', 'Stoic'),
  posed({ talks: true }, 'Date', 'Stoic'),
  posed({}, 'Date'),
  posed({ talks: true }, 'Date'),
  posed({}, 'Date', 'Stoic'),
];
const headAlone = (frame: number) => {
  const c = new Canvas(46, 54);
  mane(c, faces[frame]);
  head(c, faces[frame]);
  // Reddening comes before the shift because red() stops at y 25, which fits a head at its usual
  // height; five pixels lower, the chin would fall outside. headless() sinks the trunk by the same
  // amount, so the two drawings line up.
  return new Canvas(46, 54).put((frame === 2 || frame === 3 || frame === 5 ? red(c) : c).outline('ink'), 0, seat.sink);
};
const headless = (facing: 'down' | 'left') => {
  const pose = { ...date, facing };
  const body = new Canvas(46, 54);
  trunk(body, pose, seat);
  const c = new Canvas(46, 54);
  legs(c, pose, seat);
  c.put(body, 0, seat.sink);
  return c.outline('ink');
};

/** She has gone down on her face with all her armor on. Nothing of her moves, not even the mane. */
function fallen(): Canvas {
  const shade: Ramp = ['ink', 'plum', 'plum'];
  const c = new Canvas(54, 28);
  // What lies behind the arm stays dark: the body, and one leg stretched out.
  c.part(shade, blob('19,14 26,11 34,12 40,16 40,22 36,25.6 28,25 22,20'), { depth: 3, drop: 1 });
  c.part(shade, rope('37,19.6,3.6 42,21.4,3 45,23,2.4'), { depth: 1, line: 'ink' });
  c.part(rust, [rope('45,22.8,2.7 48.6,23.4,2.6'), rope('49.4,24,2.2 50.6,20,1.8')], { depth: 1, line: 'ink' });
  // The mane has come down over her back.
  c.part(hair, blob('16,8 20,4.6 26,5.4 31,7.6 36,10.6 42,16.6 36,15.4 32,17 28,15 23,16 19,14'), {
    depth: 2,
    line: 'petrol',
    detail: part => part.fill([rope('21,9,.6 28,10,.6 35,14,.6'), rope('21,12,.6 26,12.6,.6 31,15,.6')], 'teal'),
  });
  c.part(violet, rope('26,17,2.6 31,20.8,2.4 35.6,23.2,2.1'), { depth: 1, line: 'ink' });
  // Below the elbow her arm is in plates.
  c.part(copper, rope('31,20.4,2.6 35.4,23,2.5'), { depth: 1, line: 'ink' });
  c.fill(rope('31,18.8,.6 35,21,.6'), 'honey').fill(rope('33.4,20.6,.5 32,23.6,.5'), 'rust');
  c.part(copper, polygon('21,18.6 22,14.6 25.4,13 28.8,14.4 30.6,18.6'), { depth: 1, line: 'plum' });
  c.fill(box(22, 18, 8, 1), 'honey');
  c.part(fur, ellipse(38.6, 23.6, 3.2, 2.8), { depth: 1, line: 'ink' }).rows(39, 24, ['i.i', 'i.i']);
  // The head is built apart so that it can be set one pixel lower as a whole and get a plum line
  // against the body.
  const face = c.blank();
  face.part(fur, [polygon('9,14 8,5 15,11'), polygon('13,14 20,5 20,17')], { depth: 1, raw: true, line: 'slate' });
  face
    .rows(2, 12, [
      '.......nnnnnnnnn....',
      '.....wnnnnnnnnnnn...',
      '....wnnnnnnnnnnnnF..',
      '....nnnnnnnnnnnnnF..',
      '...nnoonnnnnnnnnnFF.',
      '...nnnnooonnnnnnnFF.',
      '..wnnnnnnnnnnnnnnFF.',
      '.mmnnnnnnnnnnnnnnnFF',
      '.mwwwnnnnnnnnnnnnnFF',
      '.wwooowwnnnnnnnnFF..',
      '..wwwwwnwnnnnnnnnFF.',
      '...wwwwnwnnnnnnnFF..',
      '....wwwwnnnnnnFFF...',
    ])
    .rows(15, 9, ['..mm', '.mm.', 'mmm.']);
  return c.put(face, 0, 1, 'plum').outline('ink');
}

/**
 * The armor goes between the third and fourth pose, while her back is turned; then she comes round
 * by the right to the front. Step 2 is even, so mane() adds no sway there.
 */
const turn = [
  posed({ facing: 'up' }, 'Armor'),
  posed({ facing: 'up', step: 2 }, 'Armor'),
  posed({ facing: 'up' }, 'Armor'),
  posed({ facing: 'up' }),
  posed({ facing: 'up', step: 2 }),
  posed({ facing: 'right' }),
  posed({ facing: 'right', step: 2 }),
  posed({ facing: 'down', step: 2 }),
  posed({ facing: 'down' }),
];

const phone = () =>
  nereth(posed({}, 'Armor'), { arms: ['15,28,1.6 10.5,31,1.5 7.4,33.4,1.9', '31,28,1.6 37,26,1.6 34,19,1.8'] }).rows(
    33,
    12,
    ['.Qq', 'QqT', '.qT', '.qT', 'QqT', '.qT'],
    { line: 'ink' },
  );

/** Head first, the spear ahead, jets above. */
const dive = (frame: number) => {
  const c = nereth(posed({ step: frame }, 'Armor'), { legs: ['19,38,2.6 20,49,2.2', '27,38,2.6 26,49,2.2'] }).upended();
  // Added after the canvas is turned over, so y counts down from the feet. The x of 13 and 33 is
  // that of the kettles nereth() draws.
  return c.part(sky, [ellipse(13, 6 + frame, 1.6, 4), ellipse(33, 6 + frame, 1.6, 4)], { depth: 1 });
};

export const person: Person = {
  // Wrapped so that a second argument cannot slip in as a stance. Turn does likewise, since map()
  // also passes the index.
  figure: pose => nereth(pose),
  lopsided: true,
  scenes: {
    ...Object.fromEntries(Object.entries(gestures).map(([name, stances]) => [`Date${name}`, () => gesture(stances)])),
    DateThrowTalk: () => gesture(gestures.Throw, { ...date, talks: true }),
    DateStompTomato: () => gesture(gestures.Stomp, date, tomatoes),
    DateTomato: () => gesture(gestures.OMG, { ...date, talks: true }, red),
    DateBurnt: () => gesture(gestures.Namaste, posed({}, 'Date', 'Stoic'), soot),
    DateSit: () => animation([date, { ...date, step: 1 }].map(seated), 15),
    Kick: () => gesture(gestures.Kick, posed({}, 'Armor')),
    Dive: () => animation([dive(0), dive(1)], 2),
    Fallen: () => still(fallen()),
    GrabBimm: () => animation(count(30).map(grabbed), 3),
    Phone: () => still(phone()),
    Sithead: () => animation(count(7).map(headAlone), 8),
    Sitred: () => still(headless('down')),
    Sitside: () => animation([headless('left'), headless('left')], 8),
    Turn: () =>
      animation(
        turn.map(pose => nereth(pose)),
        8,
      ),
  },
};
