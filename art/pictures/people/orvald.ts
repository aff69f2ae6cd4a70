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

function front(c: Canvas, { talks, traits }: Pose) {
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
  c.part(fur, [ellipse(22, 24, 9.8, 7.8), ellipse(22, 28, 7, 5)], { depth: 3, drop: 1, line: 'abyss' });
  c.part(petrol, blob('12,24 12.5,17 18,14.4 22,14 26,14.4 31.5,17 32,24 29.6,20 26,18.4 22,20 18,18.4 14.4,20'));
  for (const horn of [yokeLeft, yoke])
    c.part(sand, rope(horn), { depth: 1, detail: part => part.rings(horn, 4, 'clay') });
  c.part(copper, crown);
  c.part(bone, ellipse(22, 28.5, 4.6, 3.2), { depth: 1, line: 'fog' });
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
  const happy = traits.has('Happy');
  c.rows(15, 22, [
    happy ? '..ii......ii..' : '.iii......iii.',
    happy ? '.o..o....o..o.' : '..we......we..',
    happy ? '..oo......oo..' : '..ee......ee..',
    '..............',
    '.....eeee.....',
    '......ee......',
    talks ? '.....eeee.....' : happy ? '....i.ii.i....' : '......ii......',
    talks ? '.....eCCe.....' : happy ? '.....i..i.....' : '....ii..ii....',
    talks ? '......ee......' : happy ? '......ii......' : '..............',
  ]);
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

/** The knees give way; the mane still stands like a hill. */
const sinking = (deep: number, ...traits: string[]) => {
  const figure = orvald(posed({}, 'Sad', ...traits));
  return new Canvas(44, 66).put(figure.crop(0, 0, 44, 66 - deep), 0, deep);
};

/** One of the boy's horns is all that shows over the king's sleeve. */
const hug = (sway: number) => {
  const c = together(48, 66, [orvald(posed({}, 'Happy')), 0], [tavrin(posed({ facing: 'up' })), 0]);
  return c.overlay(arms =>
    arms
      .part(wine, pair(24, rope(`7,44,3 9,52,3 18,${55 + sway},2.8`)), { depth: 1 })
      .part(fur, ellipse(24, 56 + sway, 4.4, 3), { depth: 1 }),
  );
};

export const person: Person = {
  figure: orvald,
  scenes: {
    Bound: () => animation([bound(0), bound(1)], 12),
    Break: () => animation([sinking(6), sinking(8)], 12),
    Death: () =>
      animation(
        [10, 14, 18, 22].map(deep => sinking(deep)),
        12,
      ),
    DeathAlt: () =>
      animation(
        [8, 14, 20, 24].map(deep => darkened(sinking(deep), 'copper')),
        12,
      ),
    Tavrinhug: () => animation([hug(0), hug(1)], 20),
  },
};
