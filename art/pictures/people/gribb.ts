/*
 * Draws Gribb from a pose and builds his scenes out of that one figure. The figure puts the feet
 * on the canvas first, then vest, face and cosy from a layer that sinks with his step. Scenes add
 * arms, ice cream, a stool or a trombone to it, some of them on a wider canvas. Where a scene
 * brings an arm that the vest would draw too, a trait in the pose makes the vest leave it out.
 */
import { animation, Canvas, ellipse, lathe, type Points, rope, still } from '#art/kit';
import type { Drawing } from '#art/types';
import { stuff } from '../materials';
import { gait, type Person, type Pose, posed, timed } from './pose';

const { amber, bone, cherry, copper, honey, rust, teal } = stuff;

function cosy(c: Canvas) {
  c.part(teal, lathe(14, '3,3 4.6,6.4 7,9 8.8,9.8'), { depth: 3 });
  c.rows(7, 5, ['kkTTkkTTkkTTkt']);
  c.rows(5, 6, ['kkTTkkTTkkTTkkttkk']);
  c.rows(4, 8, ['yyyyyyyyyyyyyyaaaaap']);
  c.part(honey, ellipse(15, 3.3, 2.6, 2.3), { depth: 1, line: 'abyss' });
}

function vest(c: Canvas, { facing, traits }: Pose) {
  c.part(rust, lathe(14, '15,6 18,8.6 22,10.8 25,10.6 27,8'), { depth: 3, drop: 1 });
  // True on diagonals four pixels apart: 5,19 and 6,18 both add up to 24.
  const quilt = (x: number, y: number) => y > 17 && x > 4 && x < 23 && (x + y) % 4 === 0;
  if (facing === 'up') {
    c.weave('rust', 'bark', quilt);
    return;
  }
  if (facing === 'left') {
    c.part(copper, rope('15,19,2.2 14,23,2.4 8,24.4,2.2'), { depth: 1, line: 'bark' });
    c.weave('rust', 'bark', quilt);
    return;
  }
  // A shrug brings both arms of its own and a handshake the one on the right, so those sleeves are
  // left out here.
  if (!traits.has('Shrug')) c.part(copper, rope('6,19,2 4.8,22.6,2.3 9,24,2'), { depth: 1, line: 'bark' });
  if (!traits.has('Shrug') && !traits.has('Handshake'))
    c.part(rust, rope('22,19,2 23.2,22.6,2.3 19,24,2'), { depth: 1, line: 'bark' });
  c.part(copper, lathe(14, '20,4.4 23,5.6 26,5.8'), { depth: 1, drop: 1, line: 'bark' });
  c.weave('copper', 'rust', (x, y) => y > 20 && x > 8 && x < 19 && (x + y) % 4 === 0);
}

function face(c: Canvas, { facing, talks, traits }: Pose) {
  c.part(bone, ellipse(14, 12.4, 9.6, 6.2), { drop: 1, line: 'bark' });
  if (facing === 'left')
    c.rows(6, 10, ['FFFFF', 'ooooo', 'onooo', '.ooo.']).rows(4, 15, [talks ? '.ooo' : 'o...', talks ? '.oCo' : '.iii']);
  if (facing !== 'down') return;
  c.rows(7, 10, ['FFFFF...FFFFF', 'ooooo...ooooo', 'oonoo...oonoo', '.ooo..o..ooo.']);
  c.rows(10, 15, talks ? ['.oooooo.', '..oCCo..'] : ['o.......', '.iiiiiio']);
  // The closed eye covers the right one, rows 10 to 13, and so has to come after it.
  if (traits.has('Wink')) c.rows(14, 10, ['.FFFFFF', '.nnnnnn', '.oooooo', '.nnnnnn']);
  // Ketchup: it was not meant for him.
  if (traits.has('Tomato'))
    c.rows(5, 10, ['..CCC.......', '.CccC.......', '..CCC...CC..', '...C...CcC..', '.......CC...']);
}

export function gribb(pose: Pose): Canvas {
  const c = new Canvas(28, 30);
  const { left, right, sink, stride } = gait(pose);
  if (pose.facing === 'left') {
    c.part(bone, ellipse(12 - 3 * stride, 28, 3.6, 1.7), { depth: 1 });
    c.part(bone, ellipse(15 + 3 * stride, 28, 3.6, 1.7), { depth: 1 });
  } else {
    c.part(bone, ellipse(9.5, 28 - left, 3.6, 1.7), { depth: 1 });
    c.part(bone, ellipse(18.5, 28 - right, 3.6, 1.7), {
      depth: 1,
    });
    if (pose.facing === 'down') c.rows(7, 28 - left, ['F.F.']).rows(17, 28 - right, ['F.F.']);
  }
  // The upper body gets a layer of its own so that sink can move it without the feet. The order of
  // the three calls matters too: the face goes over the collar, and the cosy over the top of the
  // head.
  const upper = c.blank();
  vest(upper, pose);
  face(upper, pose);
  cosy(upper);
  c.put(upper, 0, sink);
  return c.outline('ink');
}

/** Gribb with one or both hands out of the pouch. */
function reaching(pose: Pose, ...arms: readonly (readonly [sleeve: Points, hand: readonly [x: number, y: number]])[]) {
  // Seven free columns on either side make room for the arms, whose coordinates count on the wide
  // canvas: x 12 here is x 5 on the figure.
  return new Canvas(42, 30).put(gribb(pose), 7).overlay(layer => {
    for (const [sleeve, [x, y]] of arms)
      layer.part(copper, rope(sleeve), { depth: 1 }).part(bone, ellipse(x, y, 2.3), { depth: 1, line: 'bark' });
  });
}
const shrug = () =>
  reaching(
    posed({}, 'Shrug'),
    ['12,19.4,2 7,22.4,2.2 4.4,18.4,1.9', [3.8, 15.6]],
    ['30,19.4,2 35,22.4,2.2 37.6,18.4,1.9', [38.2, 15.6]],
  );
const handshake = (step: number) => {
  const y = step / 2;
  return reaching(posed({ step }, 'Handshake'), [`30,${19 + y},2 33,${23 + y},2.2 36,${21.4 + y},1.9`, [38.4, 20 + y]]);
};

/** The judge eats his ice cream, a lick at a time; each part begins in the pause where the last one ended. */
function iceCream(part: number): Drawing {
  // Each part takes floor(part * 0.75) rows off the top: parts 0 to 7 leave 6, 6, 5, 4, 3, 3, 2
  // and 1 of them.
  const scoops = ['.uu.', 'uRuu', 'MMuj', 'MMMj', 'kkky', 'kkyy'].slice(Math.floor(part * 0.75));
  // A larger near lifts the cone and brings it to the mouth. Subtracting the number of scoop rows
  // keeps the cone itself at row 25 - near, however much has been eaten.
  const eating = (near: number, talks: boolean) =>
    gribb(posed({ facing: 'left', talks })).rows(
      2 + near,
      25 - near - scoops.length,
      [...scoops, 'dBdB', '.dB.', '.B..'],
      {
        line: 'ink',
      },
    );
  const lick = [
    [eating(2, false), 8],
    [eating(3, true), 10],
  ] as const;
  return timed([eating(0, false), 150], ...lick, ...lick, ...lick, [eating(1, false), 60]);
}

/** On the bar stool, seen from behind: five poses on one canvas. */
function onStool(pose: Pose, held?: (c: Canvas) => void): Canvas {
  const c = new Canvas(36, 44);
  c.part(amber, [rope('18,32,1.4 18,42,1.4'), ellipse(18, 42, 6, 1.4)], { depth: 1 });
  c.outline('ink');
  // The crop cuts him off at row 30 of this canvas, and the seat, drawn afterwards around 30.6,
  // hides the cut.
  c.put(gribb(pose).crop(0, 0, 28, 27), 4, 3);
  c.overlay(seat => seat.part(cherry, ellipse(18, 30.6, 9, 2.6)));
  return held ? c.overlay(held) : c;
}
/** The picture's middle is between him and the stool to his left, on which his guest sits. */
const besideGuest = (seat: Canvas) => new Canvas(64, 44).put(seat, 27, 0);
const away = posed({ facing: 'up' });
/**
 * The hand sits at the right end of the comb, so both move together with x.
 */
const comb = (x: number) => (c: Canvas) =>
  c.rows(x, 1, ['aaaaaa', 'a.a.a.']).part(rust, rope(`28,20,2 31,13,1.8 ${x + 6},5,1.6`), { depth: 1 });
const scratch = (y: number) => (c: Canvas) =>
  c.part(rust, rope(`8,21,2 4,15,1.8 8,${y},1.6`), { depth: 1 }).part(bone, ellipse(8, y, 1.8), { depth: 1 });
const ketchup = (squirted: boolean) => (c: Canvas) =>
  c
    .rows(28, 14, ['..w..', '.ccC.', '.ccC.', '.ccC.', '.ccC.'])
    .rows(27, squirted ? 7 : 13, squirted ? ['C..c.', '.cC..', '..c.C', '.C...', '..c..'] : []);

/** He leans out of his door and blows. */
function trombone(blows: boolean): Canvas {
  const c = new Canvas(38, 36).put(gribb(posed({ facing: 'left', talks: blows })), 10, 6);
  // The bend of the slide is at column 2 while he blows and at 7 in between.
  const slide = blows ? 2 : 7;
  c.part(
    amber,
    [rope(`${slide},23,0.9 24,23,0.9`), rope(`${slide},26,0.9 20,26,0.9`), rope(`${slide},23,0.9 ${slide},26,0.9`)],
    { depth: 1, raw: true, line: 'ink' },
  );
  c.part(amber, ellipse(6, 19, 2.4, 4), { depth: 1 });
  if (blows) c.rows(2, 8, ['..oo', '..o.', '.oo.', 'oo..']);
  return c;
}

export const person: Person = {
  figure: gribb,
  scenes: {
    Handshake: () => animation([handshake(0), handshake(2)], 10),
    Shrug: () => still(shrug()),
    Wink: () => still(gribb(posed({}, 'Wink'))),
    Trombone: () => animation([trombone(false), trombone(true)], 10),
    Stool: () => still(besideGuest(onStool(away))),
    StoolLeft: () => still(besideGuest(onStool(posed({ facing: 'left' })))),
    // The bottle is added after the mirroring, so its coordinates count on the finished picture
    // and its drawing is not flipped.
    StoolRight: () =>
      animation(
        [false, true].map(squirted =>
          besideGuest(
            onStool(posed({ facing: 'left' }))
              .mirrored()
              .overlay(ketchup(squirted)),
          ),
        ),
        10,
      ),
    // 14 comes twice so that the comb goes back the way it came instead of jumping from 18 to 10.
    StoolComb: () =>
      animation(
        [10, 14, 18, 14].map(x => besideGuest(onStool(away, comb(x)))),
        6,
      ),
    StoolScratch: () =>
      animation(
        [11, 14].map(y => besideGuest(onStool(away, scratch(y)))),
        5,
      ),
    ...Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8].map(part => [`Icecream${part}`, () => iceCream(part - 1)])),
  },
};
