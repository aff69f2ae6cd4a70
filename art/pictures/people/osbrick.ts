import { animation, box, Canvas, ellipse, lathe, type Points, pixel, points, rope, where } from '#art/kit';
import { stuff } from '../materials';
import { count, type Facing, gait, type Person, type Pose, posed, seen } from './pose';

const { bone, steel, cobalt, honey } = stuff;
const glove = ['.www.', 'TTTTt', 'wwwwF', 'TTTTt', '.wwF.'];

/** The cape is pinned to one shoulder and stands off like a flag; each step throws it a little. */
function cape(c: Canvas, { facing, step }: Pose) {
  const [from, way, length] = facing === 'up' ? [16, -1, 15] : facing === 'left' ? [25, 1, 19] : [30, 1, 15];
  const wave = (out: number) => Math.sin(out / 2.6 - (step % 2) * 1.6);
  c.part(
    cobalt,
    where((x, y) => {
      const out = (x - from) * way;
      const spread = Math.min(1, Math.max(0, out / 6));
      const down = (y - 17 - wave(out) * spread) / (10 + 7 * spread);
      const off = Math.abs(2 * down - 1);
      return out > -5 && off < 1 && out < length - 4 * (1 - off) - (off > 0.85 ? 1.4 : 0);
    }),
    {
      depth: 0,
      rim: 0,
      detail: part =>
        part.each((_, x, y) => {
          const light = wave((x - from) * way + (y - 17) / 4);
          return pixel(light > 0.55 ? 'navy' : light < -0.9 ? 'sky' : 'cobalt');
        }),
    },
  );
}

/** The brick from the side: a socket at its very front, a notch where a nose was, and a drawer that stands open. */
function skullAside(c: Canvas, { talks, traits }: Pose) {
  const jaw = talks ? 12 : 11;
  c.part(bone, box(16, 1, 12, 9), { drop: 0 });
  c.rows(16, 3, [traits.has('Mad') ? '.oo...' : '..ooo.', '.ooooF', '.ooooF', '.ooooF.FF', '_.oF....FF', '_on......F']);
  // The hinge, and the upper teeth.
  c.fill(box(16, 9, 9, 3), talks ? 'wine' : 'slate').rows(16, 9, ['wFwFwFwF', ...(talks ? ['w.w.w.w.'] : [])]);
  c.part(bone, [box(14, jaw, 13, 15 - jaw + (talks ? 1 : 0)), box(24, 9, 3, 4)], { depth: 1, line: 'slate' });
  c.rows(13, jaw + 1, ['ya', 'ap'], { line: 'rust' });
}

/** A brick; its jaw is a drawer with a knob. */
function skull(c: Canvas, { facing, talks, traits }: Pose) {
  const jaw = talks ? 12 : 10;
  const mad = traits.has('Mad');
  const x = 17;
  if (talks) c.fill(box(x + 2, 10, 8, 3), 'wine');
  c.part(bone, box(x, 1, 12, 8), { drop: 0 });
  c.part(bone, box(x + 1, 8, 10, 3), { depth: 1, drop: 0, line: false });
  c.part(bone, box(x + 1, jaw, 10, 5), { depth: 1, line: 'slate' });
  if (facing === 'up') {
    c.rows(19, 4, ['...F....', '...FF...', '....F...']);
    return;
  }
  c.rows(x + 1, 3, [
    mad ? 'oo......oo' : '.FF....FF.',
    mad ? 'ooo....ooo' : 'oooo..oooo',
    'oooo..oooo',
    'oooo..oooo',
    '.oo....oo.',
    '....oo....',
  ]);
  c.rows(x + 2, 9, ['F.F..F.F']);
  c.rows(x + 5, jaw + 1, ['ya', 'ap'], { line: 'rust' });
}

/** He strides as a hero does: the front toe up, the back heel too. And he stands as heroes do, one boot ahead. */
function legsAside(c: Canvas, pose: Pose) {
  const { sink, stride } = gait(pose);
  for (const near of [false, true]) {
    const ahead = near ? stride : -stride;
    const isFirst = near === (pose.step === 2);
    const x = stride ? 23.6 - 5.2 * ahead : isFirst ? 19 : 27;
    const y = near ? -sink : 0;
    const [heel, toe] = ahead < 0 ? [1.6, 0] : [0, ahead];
    c.part(bone, rope(`23,30,1.2 ${(23 + x) / 2 - 1.6},34,1.2 ${x},${38 + y - heel},1.2`), { depth: 1 });
    c.part(honey, rope(`${x},${39 + y - heel},2.8 ${x - 0.5},${41.6 + y - heel / 2},3 ${x - 5},${42.2 + y - toe},2.8`));
    c.rows(Math.round(x - 3), Math.round(36 + y - heel), ['TTTTTt']);
  }
}

/** His boots were made for somebody with feet. */
function legs(c: Canvas, pose: Pose) {
  const { left, right } = gait(pose);
  if (pose.facing === 'left') {
    legsAside(c, pose);
    return;
  }
  c.part(bone, rope(`20,30,1.2 20,${38 - left},1.2`), { depth: 1 });
  c.part(bone, rope(`26,30,1.2 26,${38 - right},1.2`), { depth: 1 });
  const toe = pose.facing === 'up' ? 1.6 : 5;
  c.part(honey, rope(`19,${39 - left},2.8 18.6,${41.6 - left},3 ${19 - toe},${42.2 - left},2.8`));
  c.part(honey, rope(`27,${39 - right},2.8 27.4,${41.6 - right},3 ${27 + toe},${42.2 - right},2.8`));
  c.rows(16, 36 - left, ['TTTTTT']);
  c.rows(24, 36 - right, ['TTTTTt']);
}

/** Shoulder to glove, seen from the front; the gloves end the arms. */
type Arms = readonly [left: Points, right: Points];
const hanging: Arms = ['15,18.5,1.7 10.4,21,1.1 10.6,26,1.1', '31,18.5,1.7 35.6,21,1.1 35.4,26,1.1'];

/** A pot with a dent, worn as a breastplate; its handles stand off at both sides. */
function pot(c: Canvas, aside: boolean) {
  if (aside) {
    c.part(steel, lathe(20, '18,5.8 22,6.6 25,6.4 27,5 28,3.8'), { depth: 2 });
    c.part(steel, box(13, 16, 14, 2), { depth: 1, line: 'slate' });
    c.rows(15, 20, ['ya...ya', '.yyyyy.', '.sssss.']);
    return;
  }
  c.rows(12, 20, ['yyyy', 'yee.', 'yee.', 'aaaa']).rows(30, 20, ['yyya', 'eeea', 'eeea', 'aaaa']);
  c.part(steel, lathe(23, '18,6.8 25,7 27,6 28,4.6'), { depth: 3 });
  c.part(steel, box(15, 16, 16, 2), { depth: 1, line: 'slate' });
  c.rows(25, 21, ['ii.', '.wi', '..w']);
  c.rows(18, 20, ['w', 'w', 'w', 'w']);
}

function trunk(c: Canvas, pose: Pose, arms: Arms) {
  const aside = pose.facing === 'left';
  const { stride } = gait(pose);
  c.rows(22, 28, ['nF', 'iF']);
  c.part(bone, ellipse(23, 30.4, aside ? 3.6 : 4.6, 1.7), { depth: 1, line: 'iron' });
  if (aside) {
    // The far arm comes forward with the near leg.
    if (stride > 0) {
      c.part(bone, rope('18,20,1.4 14,23,1.1 11.5,23,1.1'), { depth: 1 });
      c.rows(8, 21, glove, { line: 'slate' });
    }
    pot(c, true);
    // At rest a fist on his hip, and the elbow out.
    const hand = 24 + 5 * stride;
    const elbow = stride ? 27 + stride : 31;
    c.part(bone, rope(`24,18.5,1.7 ${elbow},22.4,1.1 ${hand + (stride ? 0 : 2)},${25 - Math.abs(stride)},1.1`), {
      depth: 1,
    });
    c.rows(hand - 2, 25 - Math.abs(stride), glove, { line: 'slate' });
    return;
  }
  for (const [arm, line] of [
    [arms[0], 'slate'],
    [arms[1], 'navy'],
  ] as const) {
    c.part(bone, rope(arm), { depth: 1 });
    const [x, y] = points(arm).at(-1)! as [number, number];
    c.rows(Math.round(x - 2), Math.round(y), glove, { line });
  }
  pot(c, false);
}

export function osbrick(pose: Pose, arms = hanging): Canvas {
  const c = new Canvas(46, 46);
  const back = pose.facing === 'up';
  cape(c, pose);
  legs(c, pose);
  const upper = c.blank();
  trunk(upper, pose, arms);
  if (pose.facing !== 'left') upper.part(honey, ellipse(back ? 16 : 30, 17.5, 1.7, 1.7), { depth: 1, line: 'navy' });
  if (pose.facing === 'left') skullAside(upper, pose);
  else skull(upper, pose);
  c.put(upper, 0, gait(pose).sink);
  return c.outline('ink');
}

/** When it is serious he stands as if at a funeral: the colors low, the sockets deep. In the dark he is still himself. */
const grave = (canvas: Canvas) =>
  canvas.swap({
    cream: 'amber',
    honey: 'copper',
    copper: 'rust',
    sky: 'cobalt',
    cobalt: 'navy',
    aqua: 'teal',
    teal: 'petrol',
    white: 'bone',
    mist: 'fog',
    fog: 'iron',
  });
const gravely = (facing: Facing, talks: boolean) => {
  const frames = (talks ? [false, true] : [false, false]).map((open, step) =>
    grave(seen(osbrick, posed({ facing, talks: open, step: talks ? 0 : step }))),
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
/** With the far hand: the other one has a hip to hold. */
const knock = (close: number) =>
  aside(0).overlay(c =>
    c
      .part(bone, rope(`14,20,1.5 ${11 - close / 2},23,1.3 ${9 - close},${16 + close / 2},1.1`), { depth: 1 })
      .rows(6 - close, 12 + Math.round(close / 2), glove),
  );

export const person: Person = {
  figure: pose => osbrick(pose),
  scenes: {
    CakeStarp: () =>
      animation(
        [0, 1].map(step => grave(aside(step * 2)).mirrored()),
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
