import { animation, Canvas, darkened, ellipse, lathe, pair, rope, still } from '#art/kit';
import { stuff } from '../materials';
import { count, gait, type Person, type Pose, posed, soles, together } from './pose';

const { cherry, clay, lime, sand } = stuff;

/** Overlapping scales, as on a pine cone. */
function scales(c: Canvas, left: number, right: number) {
  for (let row = 0; row < 3; row++) {
    for (let x = left + (row % 2 ? 2 : 0); x < right; x += 4) {
      const y = 16 + Math.floor(row * 2.4);
      const scale = c.blank(4, 3).rows(0, 0, ['dBBb', 'BBBb', '.bb.']);
      for (let j = 0; j < 3; j++) {
        for (let i = 0; i < 4; i++) if (scale.get(i, j) && c.get(x + i, y + j)) c.set(x + i, y + j, scale.get(i, j));
      }
    }
  }
}

export function bimm(pose: Pose): Canvas {
  const c = new Canvas(28, 28);
  const { facing, talks, traits } = pose;
  const aside = facing === 'left';
  const sad = traits.has('Sad');
  for (const boot of soles(pose, { aside: [12, 16], ahead: [10, 18], y: 25, rx: 3.4, ry: 2.5 }))
    c.part(cherry, boot, { depth: 1 });
  const upper = c.blank();
  const up = sad
    ? [
        [8, 17, 1.8],
        [5, 20, 1.6],
        [4.6, 23, 1.9],
      ]
    : [
        [8, 17, 1.8],
        [4, 13, 1.6],
        [3, 8.5, 1.9],
      ];
  if (!aside) upper.part(clay, pair(14, rope(up)), { depth: 1 });
  upper.part(clay, lathe(14, aside ? '13,4 17,6 19.5,6 23.4,4' : '13,5 17,7.2 19.5,7 23.4,4.5'), {
    depth: 0,
    rim: 0,
  });
  scales(upper, 4, 24);
  if (aside)
    upper.part(clay, rope(sad ? '14,17,1.8 13,20,1.6 12,23,1.9' : '14,17,1.8 9,15,1.6 6,10.6,1.9'), {
      depth: 1,
    });
  upper.part(
    lime,
    [lathe(14, '1,2.4 3,5.8 7,7.8 10,8.2 12,7.6 14.6,6'), rope('7,12,1.8 6.2,16,1.7'), rope('21,12,1.8 21.8,16,1.7')],
    { drop: 1 },
  );
  if (facing === 'down') {
    upper.part(sand, ellipse(14, 9.8, 5.7, 4.6), { depth: 1, line: 'moss' });
    upper.rows(10, 7, [
      sad ? 'oo....oo' : 'we....we',
      'oo....oo',
      sad ? '........' : 'oo....oo',
      sad ? '.......' : 'u..oo..u',
      talks ? '..oCCo..' : sad ? '..oooo..' : '...cc...',
      talks ? '...oo...' : sad ? '.o....o.' : '........',
    ]);
  }
  if (aside) {
    upper.part(sand, ellipse(10, 9.8, 4.4, 4.6), { depth: 1, line: 'moss' });
    upper.rows(7, 7, [
      sad ? 'oo....' : 'we....',
      'oo....',
      sad ? '......' : 'oo....',
      'o..u..',
      talks ? 'oCo...' : sad ? 'oo....' : 'cc....',
      talks ? '.o....' : '......',
    ]);
  }
  c.put(upper, 0, traits.has('Crouch') ? 5 : gait(pose).sink, 'wine');
  return c.outline('ink');
}

/** Runs, stumbles, lies: the place where he ends is the middle of the picture. */
function trip(...traits: string[]): Canvas[] {
  const run = (step: number) => bimm(posed({ facing: 'left', step: step % 4, talks: true }, ...traits));
  const flat = bimm(posed({ facing: 'up' }))
    .turned()
    .turned()
    .turned();
  return count(20).map(frame => {
    if (frame < 10) return together(64, 30, [run(frame), 18 - 2 * frame]);
    if (frame < 13) return together(64, 30, [run(1), 0, 2 * (frame - 9)]);
    return together(64, 30, [flat, -4, frame < 15 ? 1 : -3]);
  });
}

const flame = (tip: string) =>
  new Canvas(14, 8).rows(1, 1, ['.yky....yky.', 'ayyya..ayyya', '.aya....aya.', '..a......a..', tip]);

/** Held by somebody else's will: the colours are gone, the eyes are only white. */
const enthralled = (pose: Pose) => {
  const c = darkened(bimm(pose), 'cherry');
  const [x, y] = [pose.facing === 'left' ? 7 : 10, 7 + gait(pose).sink];
  return c.rows(x, y, pose.facing === 'left' ? ['ww', 'ww', 'ww'] : ['ww....ww', 'ww....ww', 'ww....ww']);
};

export const person: Person = {
  figure: pose => (pose.traits.has('Slave') ? enthralled(pose) : bimm(pose)),
  scenes: {
    Crouch: () => still(bimm(posed({}, 'Crouch'))),
    Jetpack: () => animation([flame('............'), flame('..p......p..')], 3),
    LeftTrip: () => animation(trip(), 2),
    RightTrip: () =>
      animation(
        trip().map(frame => frame.mirrored()),
        2,
      ),
    RightTripSad: () =>
      animation(
        trip('Sad').map(frame => frame.mirrored()),
        2,
      ),
  },
};
