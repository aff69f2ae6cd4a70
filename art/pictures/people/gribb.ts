import { Canvas, ellipse, lathe, rope } from '#art/kit';
import { stuff } from '../materials';
import { gait, type Person, type Pose } from './pose';

const { bone, rust, copper, teal, honey } = stuff;

function cosy(c: Canvas) {
  c.part(teal, lathe(14, '3,3 4.6,6.4 7,9 8.8,9.8'), { depth: 3 });
  c.rows(7, 5, ['kkTTkkTTkkTTkt']).rows(5, 6, ['kkTTkkTTkkTTkkttkk']).rows(4, 8, ['yyyyyyyyyyyyyyaaaaap']);
  c.part(honey, ellipse(15, 2.8, 2.6, 2.5), { depth: 1, line: 'abyss' });
}

function vest(c: Canvas, facing: string) {
  c.part(rust, lathe(14, '15,6 18,8.6 22,10.8 25,10.6 27,8'), { depth: 3, drop: 1 });
  const quilt = (x: number, y: number) => y > 17 && x > 4 && x < 23 && (x + y) % 4 === 0;
  if (facing === 'up') {
    c.weave('rust', 'bark', quilt);
    return;
  }
  if (facing === 'left') {
    c.part(copper, rope('15,19,2.2 14,23,2.4 8,24.4,2.2'), { depth: 1, line: 'bark' }).weave('rust', 'bark', quilt);
    return;
  }
  c.part(copper, rope('6,19,2 4.8,22.6,2.3 9,24,2'), { depth: 1, line: 'bark' });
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
  // Ketchup: it was not meant for him.
  if (traits.has('Tomato'))
    c.rows(5, 10, ['..CCC.......', '.CccC.......', '..CCC...CC..', '...C...CcC..', '.......CC...']);
}

export function gribb(pose: Pose): Canvas {
  const c = new Canvas(28, 30);
  const { left, right, sink, stride } = gait(pose);
  if (pose.facing === 'left') {
    c.part(bone, ellipse(12 - 3 * stride, 28, 3.6, 1.7), { depth: 1 }).part(
      bone,
      ellipse(15 + 3 * stride, 28, 3.6, 1.7),
      { depth: 1 },
    );
  } else {
    c.part(bone, ellipse(9.5, 28 - left, 3.6, 1.7), { depth: 1 }).part(bone, ellipse(18.5, 28 - right, 3.6, 1.7), {
      depth: 1,
    });
    if (pose.facing === 'down') c.rows(7, 28 - left, ['F.F.']).rows(17, 28 - right, ['F.F.']);
  }
  const upper = c.blank();
  vest(upper, pose.facing);
  face(upper, pose);
  cosy(upper);
  return c.put(upper, 0, sink).outline('ink');
}

export const person: Person = { figure: gribb };
