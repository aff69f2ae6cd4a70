/*
 * Draws the king on his feet from three sides, and the scenes in which he is bound, kneels, dies
 * or is hugged. orvald() lays a sinking upper layer over the soles, and the vines and the hug are
 * painted on top of what it returns. The kneeling and the struck king have bodies of their own but
 * borrow headAhead() for the head and reach() for the arms. falls() sets the stages of his death
 * on canvases of one size, which both death scenes play.
 */
import { animation, blob, box, Canvas, darkened, ellipse, lathe, pair, polygon, rope } from '#art/kit';
import { stuff } from '../materials';
import { gait, type Person, type Pose, posed, soles, standing, together } from './pose';
import { tavrin } from './tavrin';

const { bone, copper, fur, gold, jade, petrol, salmon, sand, wine } = stuff;
/**
 * Runs from the thick root to the thin tip. The left horn is its mirror image about x 22, with x
 * becoming 44 - x: 30.5 here, 13.5 there.
 */
const yoke = '30.5,19,2.2 37,18.4,2.5 40.2,13,2.2 38,7,1.7 32,5,1.1';
const yokeLeft = '13.5,19,2.2 7,18.4,2.5 3.8,13,2.2 6,7,1.7 12,5,1.1';
const crown = polygon('12,6 16,9 19,5.5 22,9 25,5.5 28,9 32,6 31,14.4 13,14.4');
const cup = ['.fwwwwwf..', 'wppppppwff', 'fwwwwwwf.F', '.wwTTwwf.F', '.wwTTwwfF.', '..wwwwf...'];

function folds(c: Canvas, strands: readonly (readonly [x: number, top: number, bottom: number])[]) {
  for (const [x, top, bottom] of strands) {
    // A strand starts two pixels nearer the middle than it hangs: 9,34,58 runs from 11,34 through
    // 9,46 to 9.5,58. Those left of x 22 are teal, the rest petrol, so the robe looks lit from the
    // left.
    c.fill(
      rope(`${x + (x < 22 ? 2 : -2)},${top},0.5 ${x},${(top + bottom) / 2},0.7 ${x + 0.5},${bottom},0.5`),
      x < 22 ? 'teal' : 'petrol',
    );
  }
}

type Face = readonly string[];
/** Eyes pressed shut, and a cry. */
const pained: Face = [
  '..............',
  '.oo........oo.',
  '...oo....oo...',
  '.oo........oo.',
  '..............',
  '......ee......',
  '..............',
  '.....eeee.....',
  '....eCCCCe....',
  '.....eeee.....',
];

/** Once struck he has lost the crown. */
interface Struck {
  face: Face;
}

function headAhead(c: Canvas, { talks, traits }: Pose, struck?: Struck): void {
  c.part(fur, [ellipse(22, 24, 9.8, 7.8), ellipse(22, 28, 7, 5)], { depth: 3, drop: 1, line: 'abyss' });
  c.part(petrol, blob('12,24 12.5,17 18,14.4 22,14 26,14.4 31.5,17 32,24 29.6,20 26,18.4 22,20 18,18.4 14.4,20'));
  for (const horn of [yokeLeft, yoke])
    c.part(sand, rope(horn), { depth: 1, detail: part => part.rings(horn, 4, 'clay') });
  // Over the roots of the horns, so that they seem to come out from under it. The scenes with a
  // struck king draw the crown themselves, wherever it has got to.
  if (!struck) c.part(copper, crown);
  c.part(bone, ellipse(22, 28.5, 4.6, 3.2), { depth: 1, line: 'fog' });
  if (struck) {
    c.rows(15, 21, struck.face);
    return;
  }
  // Sad is tested before Happy for the eyes. For the mouth, talking comes first, then Happy; a sad
  // mouth is the same as the plain one.
  const [happy, sad] = [traits.has('Happy'), traits.has('Sad')];
  c.rows(15, 22, [
    sad ? '...ii....ii...' : happy ? '..ii......ii..' : '.iii......iii.',
    sad ? '.ii........ii.' : happy ? '.o..o....o..o.' : '..we......we..',
    sad ? '.oooo....oooo.' : happy ? '..oo......oo..' : '..ee......ee..',
    '..............',
    '.....eeee.....',
    '......ee......',
    talks ? '.....eeee.....' : happy ? '....i.ii.i....' : '......ii......',
    talks ? '.....eCCe.....' : happy ? '.....i..i.....' : '....ii..ii....',
    talks ? '......ee......' : happy ? '......ii......' : '..............',
  ]);
}

function front(c: Canvas, pose: Pose, struck?: Struck) {
  // Widest at y 50, where a half width of 19.6 spans x 2.4 to 41.6 and leaves little of the 44
  // pixels for the outline.
  c.part(petrol, lathe(22, '15,8 20,13 28,15.4 40,18.6 50,19.6 57,19 61,15'), { depth: 5 });
  folds(c, [
    [9, 34, 58],
    [5.5, 42, 60],
    [13, 30, 42],
    [35, 34, 58],
    [38.5, 42, 59],
    [31, 30, 44],
  ]);
  c.part(wine, lathe(22, '32,7 38,9.4 50,11 61,10.4'), { depth: 4, drop: 0 });
  c.part(gold, box(21, 33, 2, 28), { depth: 1, line: 'plum' });
  // He holds his cup in both hands.
  c.part(fur, pair(22, struck ? ellipse(9.5, 50, 3.6, 4) : ellipse(16, 45, 3.4, 3.2)), { line: 'abyss' });
  headAhead(c, pose, struck);
  for (const [x, y] of [
    [14, 34],
    [15, 36],
    [17, 38],
    [19, 39],
    [29, 34],
    [28, 36],
    [26, 38],
    [24, 39],
  ] as const)
    c.set(x, y, 'honey');
  // Last of all, so that the cup covers the gold band and sits between the paws.
  if (!struck) c.rows(18, 40, cup, { line: 'plum' });
}

function behind(c: Canvas) {
  c.part(petrol, lathe(22, '14,8 20,13 28,15.4 40,18.6 50,19.6 57,19 61,15'), { depth: 5 });
  folds(c, [
    [9, 34, 58],
    [5.5, 42, 60],
    [13, 28, 52],
    [18, 24, 56],
    [35, 34, 58],
    [38.5, 42, 59],
    [31, 28, 50],
    [26, 24, 56],
  ]);
  for (const horn of [yokeLeft, yoke])
    c.part(sand, rope(horn), { depth: 1, detail: part => part.rings(horn, 4, 'clay') });
  // From behind, the hair hides the roots of the horns, so it is painted after them, the reverse
  // of headAhead().
  c.part(petrol, blob('11.6,24 12.5,17 18,14 22,13.4 26,14 31.5,17 32.4,24 28,29 22,31 16,29'), { depth: 3 });
  c.part(copper, crown);
}

function side(c: Canvas, { talks, traits }: Pose) {
  c.part(wine, lathe(17, '32,6 38,8.4 50,9.4 61,9'), { depth: 4, drop: 0 });
  c.part(petrol, blob('17,14 24,13 30,17 34,27 37,41 38,54 35,61 25,61.4 19,60 19,44 15,32 13,24'), {
    depth: 5,
  });
  folds(c, [
    [21, 34, 58],
    [25.5, 32, 59],
    [34, 40, 58],
    [30, 30, 56],
  ]);
  c.part(fur, ellipse(14, 49, 3.6, 4), { line: 'abyss' });
  c.rows(4, 41, cup, { line: 'plum' });
  c.part(fur, [ellipse(17.6, 24, 8, 7.6), ellipse(11, 27.4, 5, 3.8)], { depth: 3, drop: 1, line: 'abyss' });
  c.part(bone, ellipse(10, 28.4, 4, 2.8), { depth: 1, line: 'fog' });
  c.part(petrol, blob('11.6,21 13,16 19,13.6 26,14.6 30,20 31,30 27,34 23,30 21.4,22 17.6,18.4'), {
    depth: 2,
  });
  const horn = '22,19,2.4 28,18.4,2.6 31,13,2.2 28.4,7.6,1.7 23,6,1.1';
  c.part(copper, polygon('13,6 16.4,9 19,5.5 21.6,9 25,6 24.4,14 14,14'));
  // From the side one horn is enough, and it passes in front of the crown.
  c.part(sand, rope(horn), { depth: 1, detail: part => part.rings(horn, 4, 'clay') });
  const happy = traits.has('Happy');
  c.rows(5, 22, [
    '......iii...',
    happy ? '.......oo...' : '.......we...',
    happy ? '......o..o..' : '.......ee...',
    '.ee.........',
    '.ee.........',
    '............',
    talks ? '..eCCe......' : '..ii........',
    talks ? '...ee.......' : happy ? '....iii.....' : '....ii......',
  ]);
}

export function orvald(pose: Pose): Canvas {
  const c = new Canvas(44, 66);
  c.part(fur, soles(pose, { aside: [16, 24], ahead: [16.5, 27.5], y: 63, rx: 4.4, ry: 2.2 }), { depth: 1 });
  // Soles are already on c and stay on the ground; the gait's sink moves just this upper layer.
  // Left and up have their own views, and any other facing gets the front.
  const upper = c.blank();
  if (pose.facing === 'left') side(upper, pose);
  else if (pose.facing === 'up') behind(upper);
  else front(upper, pose);
  c.put(upper, 0, gait(pose).sink, 'plum');
  return c.outline('ink');
}

/** Vines round the king: they grow tighter with each breath. */
function bound(tight: number): Canvas {
  // With tight at 1 the two bends of the upper vine close in from 37 and 41 to 38 and 40, while
  // its ends stay where they are.
  return orvald(posed({}, 'Sad')).overlay(c =>
    c.part(
      jade,
      [
        rope(`3,40,1.2 14,${37 + tight},1.4 30,${41 - tight},1.4 41,37,1.2`),
        rope(`4,52,1.2 16,${55 - tight},1.4 30,51,1.4 40,${54 + tight},1.2`),
      ],
      { depth: 1 },
    ),
  );
}

/**
 * Placed for the 60 wide canvas of kneeling(). In the death scene it is added before onFloor(),
 * which then carries it 14 pixels to the right along with him.
 */
const lyingCrown = polygon('44,57 48,59 51,55 54,59 58,57 57,64 45,64');
const shards = ['w......w...', 'ww..f..wf.w', 'wff.pppppwf', '.pppppppp..'];

/** Upper arm and forearm, and a paw that arrives. */
function reach(c: Canvas, arm: string, [x, y]: readonly [x: number, y: number]) {
  // The string holds three x,y points without radii, since the radii are appended here to taper
  // the sleeve from 3.6 to 2.8. The paw has its own position, so it can reach beyond the wrist or
  // bend away from it.
  const [shoulder, elbow, wrist] = arm.split(' ');
  c.part(wine, [rope(`${shoulder},3.6 ${elbow},3.2`), rope(`${elbow},3.2 ${wrist},2.8`)], { depth: 1, line: 'plum' });
  c.part(fur, ellipse(x, y, 3.6, 3.2), { depth: 1, line: 'abyss' });
}

interface Kneeling {
  /** How far the head has sunk on the chest, and how far he leans over, to his left. */
  bow: number;
  lean?: number;
  hands: 'floor' | 'heart';
}

/** On his knees, the robe spread about him. */
function kneeling({ bow, lean = 0, hands }: Kneeling): Canvas {
  const c = new Canvas(60, 66);
  // How far the body is shifted at height y: nothing at y 64, where the knees rest, and the full
  // lean at y 30. The power makes it bend rather than tilt: with lean 4, halfway up at y 47, the
  // shift is about 1.5 and not 2. A y below the floor would give NaN, because a negative number is
  // raised to a fraction.
  const at = (y: number) => lean * ((64 - y) / 34) ** 1.4;
  c.part(
    petrol,
    blob(
      `${30 + at(30)},28 ${40 + at(34)},34 ${45 + at(46)},46 52,57 53,64.4 30,64.8 7,64.4 9,57 ${15 + at(46)},46 ${20 + at(34)},34`,
    ),
    { depth: 5 },
  );
  c.part(wine, blob(`${22 + at(38)},38 ${38 + at(38)},38 ${42 + at(50)},50 47,64 13,64 ${18 + at(50)},50`), {
    depth: 4,
    drop: 0,
    line: 'abyss',
  });
  c.part(gold, rope(`${30 + at(40)},40,1 ${30 + at(52)},52,1 30,64,1`), { depth: 1, line: 'plum' });
  // At the heart, one paw props him up on the floor while the other follows the lean to his chest.
  // The arms for the floor take no account of lean, which Break leaves at 0.
  if (hands === 'heart') {
    reach(c, `${18 + at(42)},42 ${13 + at(50)},51 12,58`, [12, 61]);
    reach(c, `${42 + at(42)},42 ${45 + at(50)},51 ${36 + at(50)},51`, [32 + at(49), 49]);
  } else
    for (const side of [-1, 1])
      reach(c, `${30 + side * 12},44 ${30 + side * 16},51 ${30 + side * 14},58`, [30 + side * 14, 61]);
  const head = new Canvas(44, 40);
  headAhead(head, standing, { face: pained });
  // headAhead() centers the head on x 22, so 8 brings it to the body's middle at 30. The lean at
  // shoulder height is added and rounded to whole pixels: with lean 9 that is 8 + 7.55, so 16.
  return c.put(head, Math.round(8 + at(34)), 12 + bow, 'abyss').outline('ink');
}

/** The blow: he clutches his heart, the cup flies out of the other hand. */
function struck(): Canvas {
  // As wide as the kneeling picture, so the default offset of onFloor() centers both: 14 + 60 + 14
  // = 88.
  const c = new Canvas(60, 66);
  c.part(fur, pair(30, ellipse(35.5, 63, 4.4, 2.2)), { depth: 1 });
  c.part(petrol, blob('31,14 41,22 48,36 51,50 48,61 30,63 13,61 12,50 16,36 22,22'), { depth: 5 });
  c.part(wine, lathe(30, '35,9.4 50,11.6 61,11'), { depth: 4, drop: 0 });
  c.part(gold, box(29, 36, 2, 25), { depth: 1, line: 'plum' });
  reach(c, '20,40 11,43 6,37', [5, 34]);
  reach(c, '40,40 44,48 36,48', [32, 46]);
  const head = new Canvas(44, 40);
  headAhead(head, standing, { face: pained });
  return c.put(head, 9, 6, 'abyss').outline('ink');
}

/** Down: his cheek lies on the floor, and only the horns still stand up. */
function lying(): Canvas {
  const c = new Canvas(76, 66);
  c.part(petrol, blob('30,48 38,39 48,35 60,40 68,50 74,60 75,64.6 46,65 28,64.6 26,56'), { depth: 5 });
  c.fill(
    [rope('46,39,.5 41,46,.8 40,54,.5'), rope('56,42,.5 60,50,.8 60,57,.5'), rope('63,47,.5 67,54,.7 69,61,.5')],
    'abyss',
  );
  c.part(wine, blob('36,54 48,54 60,59 64,64.6 34,64.6'), { depth: 3, drop: 0, line: 'abyss' });
  reach(c, '40,56 47,60 53,62', [57, 62]);
  // The far horn is painted before the head and the near one after the hair, which makes the head
  // lie between them.
  const [far, near] = [
    '17,48,2 12,45,2 9,39,1.8 11,33,1.4 15,31,1',
    '27,48,2.6 33,44,2.6 34,36,2.2 30,30,1.7 24,30,1.1',
  ];
  c.part(sand, rope(far), { depth: 1, line: 'abyss', detail: part => part.rings(far, 4, 'clay') });
  c.part(fur, [ellipse(22, 55, 10, 9.4), ellipse(13, 59, 7.4, 5.4)], { depth: 3, drop: 1, line: 'abyss' });
  c.part(bone, ellipse(11, 60, 5.6, 4.2), { depth: 1, line: 'fog' });
  c.part(petrol, blob('16,47 21,44 28,45 34,51 35,61 31,64.6 29,57 25,50'), { depth: 2 });
  c.part(sand, rope(near), { depth: 1, line: 'abyss', detail: part => part.rings(near, 4, 'clay') });
  c.rows(5, 53, [
    '...........oo...oo',
    '............ooooo.',
    '..................',
    '.eee..............',
    '.eee..............',
    '..i...............',
    '..i...............',
    '...eeeee..........',
  ]);
  return c.outline('ink');
}

/** Room for him to lie down in; he stands and kneels in the middle of it. */
const onFloor = (figure: Canvas, x = 14) => new Canvas(88, 66).put(figure, x, 66 - figure.height);

/** What he dies of takes the cup first, then the crown, then him. */
const falls = (): Canvas[] => [
  onFloor(struck()).overlay(c =>
    c
      .part(copper, polygon('47,2 52,5 56,1 58,6 63,4 61,12 48,9'), { depth: 1 })
      .rows(15, 18, cup)
      .rows(14, 14, ['.p..p', 'p..p.', '..p..']),
  ),
  onFloor(kneeling({ bow: 2, lean: 4, hands: 'heart' })).overlay(c =>
    c.part(copper, polygon('64,26 69,28 69,22 73,25 72,36 63,34'), { depth: 1 }).rows(12, 50, cup),
  ),
  onFloor(
    kneeling({ bow: 10, lean: 9, hands: 'heart' }).overlay(c => c.part(copper, lyingCrown, { depth: 1 })),
  ).overlay(c => c.rows(15, 61, shards)),
  onFloor(lying(), 4).overlay(c => c.part(copper, polygon('70,50 75,54 78,48 81,54 86,50 85,62 71,62'), { depth: 1 })),
];

/** The boy's cheek lies on his chest and his arm goes as far round him as it will; the king's paw holds his back. */
const hug = (sway: number) => {
  const c = together(48, 66, [orvald(posed({}, 'Happy')), 0]);
  // This sleeve goes on before the boy and so ends up behind him; his own arm and the king's other
  // one follow in the overlay, in front. Sway moves the hands by a pixel and leaves the shoulders
  // alone.
  c.part(wine, [rope('10,38,3.4 6,47,3.2'), rope(`6,47,3.2 12,${57 + sway},3`)], { depth: 1, line: 'plum' });
  c.put(tavrin(posed({ facing: 'left' }, 'Shut')), 9, 33);
  return c.overlay(arms => {
    arms.part(salmon, [rope(`24,54,1.8 18,${57 + sway},1.8`), rope(`18,${57 + sway},1.8 10,${54 + sway},2.4`)], {
      depth: 1,
    });
    reach(arms, `39,39 43,${49 + sway} 39,${56 + sway}`, [34, 56 + sway]);
  });
};

export const person: Person = {
  figure: orvald,
  scenes: {
    Bound: () => animation([bound(0), bound(1)], 12),
    // The crown is added after kneeling() returns, so it lies still while the head sinks by two
    // pixels.
    Break: () =>
      animation(
        [0, 2].map(bow => kneeling({ bow, hands: 'floor' }).overlay(c => c.part(copper, lyingCrown, { depth: 1 }))),
        12,
      ),
    Death: () => animation(falls(), 12),
    DeathAlt: () =>
      animation(
        falls().map(fall => darkened(fall, 'copper')),
        12,
      ),
    Tavrinhug: () => animation([hug(0), hug(1)], 20),
  },
};
