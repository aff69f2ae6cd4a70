import { animation, blob, box, Canvas, darkened, ellipse, lathe, pair, polygon, rope } from '#art/kit';
import { stuff } from '../materials';
import { gait, type Person, type Pose, posed, soles, together } from './pose';
import { tavrin } from './tavrin';

const { bone, copper, fur, gold, jade, petrol, sand, wine } = stuff;
const yoke = '30.5,19,2.2 37,18.4,2.5 40.2,13,2.2 38,7,1.7 32,5,1.1';
const yokeLeft = '13.5,19,2.2 7,18.4,2.5 3.8,13,2.2 6,7,1.7 12,5,1.1';
const crown = polygon('12,2 16,5 19,1.5 22,5 25,1.5 28,5 32,2 31,10 13,10');
const cup = ['.fwwwwwf..', 'wppppppwff', 'fwwwwwwf.F', '.wwTTwwf.F', '.wwTTwwfF.', '..wwwwf...'];

function folds(c: Canvas, strands: readonly (readonly [x: number, top: number, bottom: number])[]) {
  for (const [x, top, bottom] of strands) {
    c.fill(
      rope(`${x + (x < 22 ? 2 : -2)},${top},0.5 ${x},${(top + bottom) / 2},0.7 ${x + 0.5},${bottom},0.5`),
      x < 22 ? 'teal' : 'petrol',
    );
  }
}

/** His head from the front, the crown at a place and turn of its own, or already gone. */
function headAhead(c: Canvas, { talks, traits }: Pose, crowned = true): void {
  c.part(fur, [ellipse(22, 24, 9.8, 7.8), ellipse(22, 28, 7, 5)], { depth: 3, drop: 1, line: 'abyss' });
  c.part(petrol, blob('12,24 12.5,17 18,14.4 22,14 26,14.4 31.5,17 32,24 29.6,20 26,18.4 22,20 18,18.4 14.4,20'));
  for (const horn of [yokeLeft, yoke])
    c.part(sand, rope(horn), { depth: 1, detail: part => part.rings(horn, 4, 'clay') });
  if (crowned) c.part(copper, crown);
  c.part(bone, ellipse(22, 28.5, 4.6, 3.2), { depth: 1, line: 'fog' });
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

function front(c: Canvas, pose: Pose) {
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
  c.part(fur, pair(22, ellipse(9.5, 50, 3.6, 4)), { line: 'abyss' });
  headAhead(c, pose);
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
  c.rows(18, 40, cup, { line: 'plum' });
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
  c.part(copper, polygon('13,2 16.4,5 19,1.5 21.6,5 25,2 24.4,10 14,10'));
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
  const upper = c.blank();
  if (pose.facing === 'left') side(upper, pose);
  else if (pose.facing === 'up') behind(upper);
  else front(upper, pose);
  c.put(upper, 0, gait(pose).sink, 'plum');
  return c.outline('ink');
}

/** Vines round the king: they grow tighter with each breath. */
function bound(tight: number): Canvas {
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

interface Fall {
  /** How far the head has sunk on the chest. */
  bow: number;
  crown?: string;
  cup?: readonly [x: number, y: number];
  spilt?: number;
}

/** On his knees: the robe spreads, both paws find the floor, and what he carried lies about him. */
function kneeling({ bow, crown: fallen, cup: dropped, spilt = 0 }: Fall): Canvas {
  const c = new Canvas(60, 66);
  c.part(petrol, lathe(30, '30,10 36,15 46,19 56,23 64,25'), { depth: 5 });
  c.part(wine, lathe(30, '43,9 50,12 58,14 64,16'), { depth: 4, drop: 0, line: 'abyss' });
  c.part(gold, box(29, 40, 2, 24), { depth: 1, line: 'plum' });
  for (const side of [-1, 1]) {
    const x = (out: number) => 30 + side * out;
    c.part(wine, [rope(`${x(12)},44,3.4 ${x(16)},51,3.2`), rope(`${x(16)},51,3.2 ${x(14)},58,2.8`)], {
      depth: 1,
      line: 'abyss',
    });
    c.part(fur, ellipse(x(14), 61.4, 4, 2.6), { depth: 1, line: 'abyss' });
  }
  const head = new Canvas(44, 40);
  headAhead(head, posed({}, 'Sad'), false);
  c.put(head, 8, 14 + bow, 'abyss');
  c.outline('ink');
  return c.overlay(things => {
    if (fallen) things.part(copper, polygon(fallen), { depth: 1 });
    if (spilt) things.fill(ellipse(10, 64, spilt, 1), 'copper');
    if (dropped) things.rows(dropped[0], dropped[1], cup);
  });
}

/** What he dies of takes the crown first, then the cup, then him. */
const falls: readonly Fall[] = [
  { bow: 0, crown: '19,13 24,15 28,10.6 31,15 36,12 36,20 20,21', cup: [4, 44] },
  { bow: 2, crown: '44,26 49,27 54,23 55,28 59,29 54,36 43,32', cup: [3, 57], spilt: 3 },
  { bow: 6, crown: '44,57 48,59 51,55 54,59 58,57 57,64 45,64', cup: [3, 58], spilt: 7 },
  { bow: 11, crown: '44,57 48,59 51,55 54,59 58,57 57,64 45,64', cup: [3, 58], spilt: 9 },
];

/** The boy is seen from behind, and the king's paws lie on his back. */
const hug = (sway: number) => {
  const c = together(48, 66, [orvald(posed({}, 'Happy')), 0]);
  c.part(wine, pair(24, rope('37,40,3.2 42,47,3.2'), rope(`42,47,3.2 38,${56 + sway},3`)), { depth: 1, line: 'ink' });
  c.put(tavrin(posed({ facing: 'up' })), 5, 33);
  return c.overlay(paws => {
    for (const side of [-1, 1]) {
      paws.part(wine, rope(`${24 + side * 12},${58 + sway},2.4 ${24 + side * 8},${57 + sway},2.2`), { depth: 1 });
      paws.part(fur, ellipse(24 + side * 4.4, 56 + sway, 3.4, 2.8), { depth: 1 });
    }
  });
};

export const person: Person = {
  figure: orvald,
  scenes: {
    Bound: () => animation([bound(0), bound(1)], 12),
    Break: () =>
      animation([kneeling({ ...falls[0]!, cup: undefined }), kneeling({ bow: 2, crown: falls[0]!.crown })], 12),
    Death: () => animation(falls.map(kneeling), 12),
    DeathAlt: () =>
      animation(
        falls.map(fall => darkened(kneeling(fall), 'copper')),
        12,
      ),
    Tavrinhug: () => animation([hug(0), hug(1)], 20),
  },
};
