import { animation, blob, box, Canvas, darkened, ellipse, lathe, type Points, points, rope } from '#art/kit';
import { stuff } from '../materials';
import { count, type Facing, gait, type Person, type Pose, posed, seen } from './pose';

const { bone, steel, cobalt, honey } = stuff;
const glove = ['.www.', 'TTTTt', 'wwwwF', 'TTTTt', '.wwF.'];

/** The cape hangs from one shoulder and blows; each step throws it a little. */
function cape(c: Canvas, step: number, behind = false) {
  const end = step % 2;
  if (behind) {
    c.part(cobalt, blob(`17,16 31,16 32,24 ${33 + end},33 30,${37 + end} 26,34 21,${38 - end} 17,35 16,25`), {
      depth: 3,
    });
    c.rows(21, 22, ['N....N', 'N....N', 'N....N', '.N...N', '.N...N', '.N....', '..N...']);
    return;
  }
  c.part(
    cobalt,
    blob(`21,17 30,16 36,18 43,${16 + end} ${43 + end},24 41,${31 - end} 38,${36 - end} 34,33 29,${37 - end} 24,34`),
    { depth: 3 },
  );
  c.rows(35, 21, ['N..', 'N..', '.N.', '.N.', '.NN', '..N', '..N']);
  c.rows(30, 28, ['.N', 'N.', 'N.', 'N.']);
}

function skull(c: Canvas, { facing, talks, traits }: Pose) {
  const jaw = talks ? 12 : 10;
  const mad = traits.has('Mad');
  if (facing === 'left') {
    if (talks) c.fill(box(17, 10, 8, 3), 'wine');
    c.part(bone, lathe(22, '1,4.4 2.2,5.4 4,5.6 8,5.6 9,4.8 10,4.6'));
    c.part(bone, box(17, jaw, 9, 5), { depth: 1, line: 'slate' });
    c.rows(17, 4, [mad ? 'oo......' : '.FF.....', 'ooo.....', 'ooo.....', mad ? '.oo.....' : 'ooo.....', 'o.......']);
    c.rows(17, jaw + 1, ['F.F.F...', 'F.F.F...', 'yy......']);
    return;
  }
  if (talks) c.fill(box(19, 10, 8, 3), 'wine');
  c.part(bone, lathe(23, '1,4.6 2.2,5.8 4,6 8,6 9,5.2 10,5'));
  c.part(bone, box(18, jaw, 10, 5), { depth: 1, line: 'slate' });
  if (facing === 'up') {
    c.rows(19, 4, ['...F....', '...FF...', '....F...']);
    return;
  }
  c.rows(18, 4, [
    mad ? 'oo......oo' : '.FF...FF..',
    mad ? '.oo...ooo.' : 'ooo...ooo.',
    'ooo...ooo.',
    'ooo...ooo.',
    '....oo....',
  ]);
  c.rows(19, jaw + 1, ['F.F.F.F.', 'F.F.F.F.', '...yy...']);
}

function legs(c: Canvas, pose: Pose) {
  const { left, right, stride } = gait(pose);
  if (pose.facing === 'left') {
    for (const [shift, near] of [
      [2.5 * stride, false],
      [-2.5 * stride, true],
    ] as const) {
      const x = 23 + shift + (near ? -0.5 : 1.5);
      c.part(bone, rope(`23,30,1.2 ${x},40,1.2`), { depth: 1 });
      c.part(honey, rope(`${x},38.6,2.2 ${x},42.4,2.5 ${x - 4},43,2.2`));
      c.rows(Math.round(x - 2.5), 37, ['TTTTt']);
    }
    return;
  }
  c.part(bone, rope(`20,30,1.2 20,${40 - left},1.2`), { depth: 1 });
  c.part(bone, rope(`26,30,1.2 26,${40 - right},1.2`), { depth: 1 });
  const toe = pose.facing === 'up' ? 1.4 : 4;
  c.part(honey, rope(`19.5,${38.6 - left},2.2 19,${42.4 - left},2.5 ${19.2 - toe},${43 - left},2.3`));
  c.part(honey, rope(`26.5,${38.6 - right},2.2 27,${42.4 - right},2.5 ${26.8 + toe},${43 - right},2.3`));
  c.rows(17, 37 - left, ['TTTTT']);
  c.rows(24, 37 - right, ['TTTTt']);
}

/** Shoulder to glove, seen from the front; the gloves end the arms. */
type Arms = readonly [left: Points, right: Points];
const hanging: Arms = ['15.5,18.5,1.7 13,22,1.1 13,25,1.1', '30.5,18.5,1.7 33,22,1.1 33,25,1.1'];

function trunk(c: Canvas, pose: Pose, arms: Arms) {
  const aside = pose.facing === 'left';
  const { stride } = gait(pose);
  const half = aside ? -1 : 0;
  c.rows(22, 28, ['nF', 'iF']);
  c.part(bone, ellipse(23, 30.4, 4.6 + half, 1.7), { depth: 1, line: 'iron' });
  c.part(steel, lathe(23, aside ? '18,4.6 21,5.6 25,5.2 27.6,3.4' : '18,5.8 21,7 25,6.6 27.6,4'), {
    depth: 3,
    drop: 2,
  });
  c.part(steel, box(aside ? 18 : 16, 16, aside ? 10 : 14, 2), { depth: 1, line: 'slate' });
  if (aside) {
    c.rows(19, 20, ['w', 'w', 'w']);
    c.part(bone, rope(`23.5,18.5,1.7 ${23.5 + stride},22,1.1 ${22.5 - 3 * stride},25,1.1`), { depth: 1 });
    c.rows(20 - 3 * stride, 25, glove, { line: 'slate' });
    return;
  }
  c.rows(25, 22, ['ii.', '.wi', '..w']);
  c.rows(17, 20, ['w', 'w', 'w']);
  for (const [arm, line] of [
    [arms[0], 'slate'],
    [arms[1], 'navy'],
  ] as const) {
    c.part(bone, rope(arm), { depth: 1 });
    const [x, y] = points(arm).at(-1)! as [number, number];
    c.rows(Math.round(x - 2), Math.round(y), glove, { line });
  }
}

export function osbrick(pose: Pose, arms = hanging): Canvas {
  const c = new Canvas(46, 46);
  const back = pose.facing === 'up';
  if (!back) cape(c, pose.step);
  legs(c, pose);
  const upper = c.blank();
  trunk(upper, pose, arms);
  if (back) cape(upper, pose.step, true);
  if (pose.facing !== 'left') upper.part(honey, ellipse(back ? 17 : 30, 17.5, 1.7, 1.7), { depth: 1, line: 'navy' });
  skull(upper, pose);
  c.put(upper, 0, gait(pose).sink);
  return c.outline('ink');
}

/** On the dark route he stands as if at a funeral: the colours gone, the sockets deep. */
const grave = (canvas: Canvas) => darkened(canvas, 'cobalt');
const gravely = (facing: Facing, talks: boolean) => {
  const frames = (talks ? [false, true] : [false, false]).map((open, step) =>
    grave(seen(osbrick, posed({ facing, talks: open, step }))),
  );
  return () => animation(frames, talks ? 4 : 15);
};

const gesture =
  (pose: Pose, from: Arms, to: Arms, ticks = 6) =>
  () =>
    animation([osbrick(pose, from), osbrick({ ...pose, step: pose.step ? pose.step : 2 }, to)], ticks);
const raised = '30.5,18.5,1.7 36,16,1.2 38,9,1.1';
const forward = '30.5,18.5,1.7 36,19,1.2 41,17,1.1';
const down = posed({});

/** Draws a wrapped bone from behind his back, as if it were nothing. */
const gift = ['.ww..ww.', 'wwwCCwww', '.wwCCww.', 'wwwCCwww', '.ww..ww.'];
const present = (frame: number) => {
  const arm = `30.5,18.5,1.7 ${33 + frame / 2},${21 - frame / 2},1.2 ${33 + Math.min(4, frame) * 1.6},${25 - frame * 1.4},1.1`;
  const c = osbrick(posed({ talks: frame > 3 }), [hanging[0], arm]);
  return frame < 3 ? c : c.rows(35, 12 + 5 - frame, gift, { line: 'ink' });
};
const presentBehind = (frame: number) => {
  const c = osbrick(posed({ facing: 'up' }), [
    hanging[0],
    `30.5,18.5,1.7 35,${20 - frame},1.2 36,${25 - 2 * frame},1.1`,
  ]);
  return frame ? c.rows(34, 24 - 3 * frame, gift, { line: 'ink' }) : c;
};

const aside = (step: number) => osbrick(posed({ facing: 'left', step }));
const knock = (close: number) =>
  aside(0).overlay(c =>
    c
      .part(bone, rope(`22,19,1.7 ${16 - close / 2},24,1.3 ${11 - close},${16 + close / 2},1.1`), { depth: 1 })
      .rows(8 - close, 12 + Math.round(close / 2), glove),
  );

export const person: Person = {
  figure: pose => osbrick(pose),
  scenes: {
    CakeStarp: () =>
      animation(
        [0, 1].map(step => grave(aside(step * 2))),
        8,
      ),
    Cape: () =>
      animation(
        [0, 2].map(step => aside(step)),
        6,
      ),
    DoknStarw: gravely('down', false),
    DoknStarwTalk: gravely('down', true),
    LektStarf: gravely('left', false),
    LektStarfTalk: gravely('left', true),
    RikhtStarg: gravely('right', false),
    RikhtStargTalk: gravely('right', true),
    Knock: () => animation([0, 3, 0, 3, 0, 0].map(knock), 5),
    Leap: gesture(
      { ...down, step: 1 },
      ['15.5,18.5,1.7 10,16,1.2 8,10,1.1', raised],
      ['15.5,18.5,1.7 10,18,1.2 7,14,1.1', raised],
    ),
    Present: () => animation(count(6).map(present), 6),
    Present2: () => animation(count(5).map(presentBehind), 6),
    Reach: gesture(down, [hanging[0], forward], [hanging[0], forward], 12),
    Stomp: gesture(
      { ...posed({}, 'Mad'), step: 1 },
      ['15.5,18.5,1.7 10,21,1.2 9,25,1.1', '30.5,18.5,1.7 36,21,1.2 37,25,1.1'],
      hanging,
      4,
    ),
  },
};
