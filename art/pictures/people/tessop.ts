/*
 * Draws a green figure with a rolled tail and a lamp on a 48 by 30 canvas, and builds her special
 * scenes on top of that drawing. A pose passes through tessop(), which stacks tail, soles and an
 * upper layer from front() or side(), then outlines the whole. The scenes start from such a
 * finished picture and paint over it or cut it, so their coordinates depend on where front() puts
 * eyes, mouth and feet. Moving the face there means moving the rows in the scenes too.
 */
import { animation, Canvas, ellipse, lathe, rope, still } from '#art/kit';
import { stuff } from '../materials';
import { count, gait, type Person, type Pose, posed, soles } from './pose';

const { jade, amber } = stuff;
const tools = ['R.S..w.', 'R.S..Q.', 'R.S.LLL', 'rrrrrrr', 'raaaaar', 'rrrrrrr'];
const lamp = ['.rr.', 'rkyr', 'ryar', '.rr.'];

/** Rolled up like a fern, short of whoever walks 30 pixels behind her; fear winds it tighter. */
const tail = rope(
  '26,23.5,2.4 31,24.8,2.2 36.4,22.6,2.1 38.4,17.4,2 35.6,13.2,1.7 31.8,14.4,1.4 32,17.8,1.2 34.4,17.6,.9',
);
const scared = rope('26,23.5,2.4 33,24.4,2.3 38,21,2.2 38,16,2 34.4,14.4,1.8 33,17.4,1.4 35,18.4,1');

/**
 * Turns one pixel in thirteen amber, and only where it is plain jade, so the other shades of the
 * tail stay whole. In a row the spots lie 13 apart, and each row down shifts them by 7: (0,0),
 * then (7,1), then (1,2).
 */
const spotted = (part: Canvas) => part.weave('jade', 'amber', (x, y) => (x * 3 + y * 5) % 13 === 0);

function front(c: Canvas, pose: Pose) {
  const back = pose.facing === 'up';
  // Amber is her front; from behind the same shape is jade like the rest of her.
  c.part(back ? jade : amber, lathe(24, '14,4 17,5.5 22,7 26,7.5'), { drop: 0 });
  if (back) c.rows(19, 17, ['a........a', '.a......a.', '..aa..aa..', '....aa....', 'aaaaaaaaaa']);
  else c.rows(20, 18, tools, { glows: true });
  c.part(jade, rope('18,17,1.6 15.8,20,1.5 17.2,22.8,1.7'), { depth: 1 });
  c.part(jade, rope('30,17,1.6 32.2,20,1.5 30.8,22.8,1.7'), { depth: 1 });
  if (back) {
    // From behind, her eyes are two low domes, and the strap of the lamp runs between them.
    c.part(jade, ellipse(24, 11.6, 9.6, 4.8), { drop: 1 });
    c.rows(15, 5, [
      '..MMj........jjg..',
      '.Mjjjj.raar.jjjjg.',
      'Mjjjjjjrppjjjjjjjg',
      'jjjjjjj.rr.jjjjjgg',
      '.jjjjj..rr..jjjjg.',
      '........rr........',
      '...M....rr......g.',
      '........rr..M.....',
      '......M.rr........',
      '........rr........',
    ]);
    return;
  }
  c.part(jade, [ellipse(24, 10, 10.4, 5.4), ellipse(24, 13, 8, 4.7), ellipse(17, 8, 4), ellipse(31, 8, 4)], {
    drop: 1,
  });
  const sad = pose.traits.has('Sad');
  c.rows(15, 6, [
    sad ? '.jjy..........yjj.' : '.yey..........yey.',
    'yyeyy........yyeyy',
    'yyeyy........yyeyy',
    '.aea..........aea.',
  ]);
  c.rows(21, 8, ['.a..a.', '......', 'g.aa.g']);
  // Talking wins over sadness: the open mouth is the same in both moods.
  c.rows(
    17,
    12,
    pose.talks
      ? ['u..........u', '.GGGGGGGGGG.', '..GccccccG..', '...GGGGGG...']
      : sad
        ? ['............', '...GGGGGG...', '.GG......GG.', '............']
        : ['u..........u', '.G........G.', '..GG....GG..', '....GGGG....'],
  );
  // Last, because the head would cover it. From behind, the lamp is already part of the rows
  // above.
  c.rows(22, 2, lamp, { glows: true });
}

function side(c: Canvas, pose: Pose) {
  c.part(jade, lathe(24.5, '14,4 17,5 22,6.4 26,6.6'), { drop: 0 });
  // Narrower than the body and set further left, the way she looks, so that jade remains visible
  // along her back.
  c.part(amber, lathe(20.6, '15,2 18,3 22,3.6 26,3.6'), { depth: 1, drop: 0 });
  c.rows(18, 18, ['R.q.w', 'r.r.r', 'rrrrr'], { glows: true });
  const { stride } = gait(pose);
  // The hand swings against the elbow and twice as far: a stride of 1 puts the elbow at x 26 and
  // the hand at 20, a stride of -1 puts both at 24.
  c.part(jade, rope(`25,17,1.7 ${25 + stride},20,1.6 ${22 - 2 * stride},23,1.7`), { depth: 1 });
  c.part(jade, [ellipse(22.6, 11, 8.4, 4.9), ellipse(17.4, 12, 4.8, 4), ellipse(23, 7, 4.2, 4)], { drop: 1 });
  const sad = pose.traits.has('Sad');
  c.rows(21, 5, [sad ? '.jj.' : '.ey.', 'yeyy', 'yeyy', 'yeyy', '.ea.']);
  c.rows(
    13,
    11,
    pose.talks
      ? ['........u', '.GGGGGG..', '.GccccG..', '..GGGG...']
      : ['........u', sad ? '..GGGG...' : '.......G.', sad ? '.G....GG.' : '.GGGGGG..'],
  );
  c.rows(19, 11, ['..a...a', '.....a.']).rows(17, 2, lamp, { glows: true });
}

export function tessop(pose: Pose): Canvas {
  const c = new Canvas(48, 30);
  const back = pose.facing === 'up';
  const rolled = pose.traits.has('Sad') ? scared : tail;
  // Seen from the front or the side the tail is behind her, so it is drawn before the body; from
  // the back it is nearest to the viewer and comes last.
  if (!back) c.part(jade, rolled, { depth: 1, detail: spotted });
  c.part(jade, soles(pose, { aside: [21, 26], ahead: [20, 28], y: 27.6, rx: 3.4, ry: 1.8 }), { depth: 1 });
  const upper = c.blank();
  (pose.facing === 'left' ? side : front)(upper, pose);
  c.put(upper, 0, gait(pose).sink);
  if (back) c.part(jade, rolled, { depth: 1, detail: spotted });
  return c.outline('ink');
}

/** Stiff with fright: arms pressed down and spread, eyes all white, and a scream that pulls the mouth down. */
const freaked = () =>
  tessop(posed({}, 'Sad'))
    .overlay(c => c.part(jade, [rope('18.4,18,1.6 12,23.6,1.6'), rope('29.6,18,1.6 36,23.6,1.6')], { depth: 1 }))
    .rows(14, 5, [
      '.wwww..........wwww.',
      'wwwwww........wwwwww',
      'wwweww........wwewww',
      'wwwwww........wwwwww',
      'wwwwww........wwwwww',
      '.wwww..........wwww.',
    ])
    .rows(17, 11, ['....GGGG....', '..GGccccGG..', '.GcCCCCCCcG.', '.GCCCCCCCCG.', 'GGGGGGGGGGGG'])
    .rows(7, 2, ['.S', 'SS', 'SS'])
    .rows(39, 1, ['S.', 'SS', 'SS']);

/** On the bench: the feet hang, the apron folds over the knees. */
function sitting(red: number, ...traits: string[]): Canvas {
  const c = new Canvas(48, 30);
  const body = tessop(posed({}, ...traits));
  // Keeps rows 0 to 24, which cuts off the standing soles, and sets them 2 lower. Everything on
  // her face is therefore 2 rows further down than in front().
  c.put(body.crop(0, 0, 48, 25), 0, 2);
  c.overlay(feet => feet.part(jade, [ellipse(19.6, 27, 3.2, 2.2), ellipse(28.4, 27, 3.2, 2.2)], { depth: 1 }));
  // She colors from the cheeks outwards, until nothing green is left of her face.
  const reach = red / 2;
  // The flush changes its ramp every 6 steps: salmon for 0 to 5, coral for 6 to 11, cherry from 12
  // on, where the index is capped.
  const [dark, middle, light] = [stuff.salmon, stuff.coral, stuff.cherry][Math.min(2, Math.floor(red / 6))];
  // Two discs around the cheeks, with radius 2.1 at red 1 and 9.6 at red 16. The limits on x and y
  // keep the growing discs within the head and off the curl of the tail.
  const flushed = (x: number, y: number) =>
    x < 33 && y > 5 && y < 18 && Math.min(Math.hypot(x - 16, y - 14), Math.hypot(x - 31, y - 14)) < 1.6 + reach;
  // Zero needs its own case, since the discs would still have a radius of 1.6.
  return red ? c.weave('jade', middle, flushed).weave('moss', dark, flushed).weave('mint', light, flushed) : c;
}

export const person: Person = {
  figure: tessop,
  scenes: {
    Freaked: () => still(freaked()),
    Sit: () => animation([sitting(0), sitting(1)], 15),
    Sitdown: () => still(sitting(2, 'Sad')),
    Sitonion: () => still(sitting(0).rows(20, 13, ['GGGGGGGG', 'GccccccG', '.GccccG.'])),
    Sitred: () =>
      animation(
        count(17).map(red => sitting(red)),
        6,
      ),
  },
};
