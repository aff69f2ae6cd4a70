import type { Ramp } from '#art/kit';
import { blob, box, Canvas, ellipse, lathe, type Points, pair, points, polygon, rope } from '#art/kit';
import { stuff } from '../materials';
import { gait, type Pose } from './pose';

const { aqua: hair, bone: fur, cobalt, copper, coral, ice, steel, violet, white } = stuff;

/** Arms and legs for scenes, seen from the front: from shoulder to fist, from hip to ankle. */
export interface Stance {
  arms?: readonly [left: Points, right: Points];
  legs?: readonly [left: Points, right: Points];
  /** How far body and head sink. */
  sink?: number;
}

/** Tied high and never still. */
export function mane(c: Canvas, { facing, step }: Pose) {
  const wave = step % 2 ? 1.4 : 0;
  if (facing === 'up')
    c.part(
      hair,
      blob(`19,9 23,5 28,8 ${29 + wave},16 ${30 - wave},24 27,32 ${25 + wave},27 22,30 ${20 - wave},23 18,15`),
    );
  else
    c.part(
      hair,
      blob(
        `22,11 23,6 28,2.5 35,${3.5 - wave / 2} 41,9 ${42 + wave},17 ${39 + wave},26 39,19 36,${23 + wave} 35,15 30,11`,
      ),
    );
}

function spear(c: Canvas, raised: boolean) {
  c.part(steel, rope(`6,${raised ? 4 : 8},0.9 6,${raised ? 42 : 47},0.9`), { depth: 1, raw: true });
  c.part(ice, polygon('6,0.5 9,7 6,11 3,7'));
}

export function legs(c: Canvas, pose: Pose, stance: Stance) {
  const { left, right, stride } = gait(pose);
  const date = pose.traits.has('Date');
  const cloth: Ramp = date ? cobalt : violet;
  const shoe: Ramp = date ? white : copper;
  if (stance.legs) {
    for (const leg of stance.legs) {
      const [x, y] = points(leg).at(-1)! as [number, number];
      c.part(cloth, rope(leg));
      c.part(shoe, ellipse(x, y + 1, 3.4, 2.6), { depth: 1 });
    }
    return;
  }
  if (pose.facing === 'left') {
    for (const x of [24 + 4 * stride, 22 - 4 * stride]) {
      c.part(cloth, rope(`23,38,2.8 ${x},49,2.2`));
      c.part(shoe, rope(`${x},47,2.4 ${x - 0.5},50.6,2.4 ${x - 3},51,2.1`), {
        depth: 1,
      });
    }
    return;
  }
  c.part(cloth, [rope(`19,38,2.6 18.5,${49 - left},2.2`), rope(`27,38,2.6 27.5,${49 - right},2.2`)]);
  c.part(shoe, rope(`18.5,${47 - left},2.4 18,${50.6 - left},2.4 16.4,${51 - left},2.2`), { depth: 1 });
  c.part(shoe, rope(`27.5,${47 - right},2.4 28,${50.6 - right},2.4 29.4,${51 - right},2.2`), { depth: 1 });
}

export function trunk(c: Canvas, pose: Pose, stance: Stance) {
  const date = pose.traits.has('Date');
  const aside = pose.facing === 'left';
  const { stride } = gait(pose);
  if (date)
    c.part(coral, lathe(23, aside ? '23,4 26,5.4 30,5.4 36,4.4 38,5' : '23,4 26,6.2 30,6.4 36,5.6 38,6'), {
      depth: 3,
      drop: 1,
    });
  else {
    c.part(
      violet,
      lathe(23, aside ? '23,4 26,5.6 30,5.6 34,4.2 37,5.4 40,5.8' : '23,4 26,6.6 30,6.8 34,4.8 37,6.4 40,7'),
      { depth: 3, drop: 1 },
    );
    c.part(copper, box(aside ? 19 : 18, 33, aside ? 8 : 10, 2), { depth: 1 });
    if (pose.facing === 'down') c.rows(22, 32, ['qq', 'Qq', 'TT']);
  }
  if (aside) {
    c.part(fur, rope(`23.5,27,1.8 ${23.5 + 2 * stride},32,1.6 ${21 - 3 * stride},36,1.9`), {
      depth: 1,
      line: date ? 'cherry' : 'plum',
    });
    if (date) c.rows(19 - 3 * stride, 35, ['wfw', 'fwf', 'wfw']);
    else c.part(copper, ellipse(24, 27, 3.6, 3.2), { depth: 1 });
    return;
  }
  const [left, right] = stance.arms ?? [
    date ? '15,28,1.6 12.6,33,1.5 13,37,1.8' : '15,28,1.6 10.5,31,1.5 7.4,33.4,1.9',
    '31,28,1.6 33.6,33,1.5 33,37,1.8',
  ];
  c.part(fur, [rope(left), rope(right)], { depth: 1, line: date ? 'cherry' : 'plum' });
  if (date) {
    for (const arm of [left, right]) {
      const [x, y] = points(arm).at(-1)! as [number, number];
      c.rows(Math.round(x - 2), Math.round(y - 2), ['.wf.', 'fwfw', 'wfwf', '.wf.'], { line: 'iron' });
    }
  } else c.part(copper, pair(23, ellipse(15.5, 26.8, 3.2, 2.8)), { depth: 1 });
}

export function head(c: Canvas, { facing, talks, traits }: Pose) {
  if (traits.has('Armor')) {
    c.part(copper, [ellipse(23, 16, 8.4, 7), polygon('16,14 14,3 22,9'), polygon('30,14 32,3 24,9')], {
      depth: 3,
      drop: 1,
    });
    if (facing === 'down')
      c.rows(17, 14, [
        'oooooooooooo',
        'oqqoooooooqqo'.slice(0, 12),
        'oooooooooooo',
        '.....rr.....',
        '.....rr.....',
        '.....rr.....',
      ]);
    if (facing === 'left') c.rows(14, 14, ['ooooooo', 'oqqoooo', 'ooooooo', '..rr...', '..rr...']);
    return;
  }
  if (facing === 'left') {
    c.part(
      fur,
      [
        polygon('21,13 23.4,3 29,12'),
        ellipse(23.4, 16.4, 7, 6.4),
        ellipse(17, 18.4, 3.2, 2.6),
        polygon('26,15 33,20 29.6,20 30,23.4 23,22'),
      ],
      { drop: 1 },
    );
    c.rows(23, 6, ['m..', 'mm.', 'mmm']);
    c.rows(14, 13, [
      '...ii....',
      '....iw...',
      '....ee...',
      '....ee...',
      'mm.......',
      'm........',
      talks ? '.eCe.....' : '.iii.....',
      talks ? '..ee.....' : '.........',
    ]);
    return;
  }
  c.part(
    fur,
    [
      polygon('15,16 13.6,4.4 21.5,11'),
      polygon('31,16 32.4,4.4 24.5,11'),
      ellipse(23, 16.6, 7.8, 6.6),
      polygon('15.4,15 12,20 15,20 14.6,23.4 20,22'),
      polygon('30.6,15 34,20 31,20 31.4,23.4 26,22'),
    ],
    { drop: 1 },
  );
  if (facing === 'up') return;
  // The notch in the right ear is the oldest verse of her ballad.
  c.rows(14, 6, ['i..', 'im.', 'imm', '.mm']);
  c.rows(29, 6, ['.mi', 'mmi', 'mm_', 'm__']);
  const stoic = traits.has('Stoic');
  c.rows(17, 13, [
    stoic ? '............' : '.ii......ii.',
    stoic ? '.iii....iii.' : '..wi....iw..',
    '..ee....ee..',
    stoic ? '............' : '..ee....ee..',
    '............',
    '.....mm.....',
    talks ? '...eeeeee...' : stoic ? '....iiii....' : '..i..ii..i..',
    talks ? '....eCCe....' : stoic ? '............' : '...ii..ii...',
  ]);
}

export function nereth(pose: Pose, stance: Stance = {}): Canvas {
  const c = new Canvas(46, 54);
  const upper = c.blank();
  const back = pose.facing === 'up';
  const plain = pose.traits.has('Date');
  if (!back && !pose.traits.has('Armor')) mane(upper, pose);
  if (!plain && !back)
    c.part(copper, pose.facing === 'left' ? ellipse(29, 29, 3.8, 5) : pair(23, ellipse(13, 28.5, 3.6, 5)));
  legs(c, pose, stance);
  if (!plain && pose.facing !== 'left') spear(c, pose.traits.has('Spear'));
  if (pose.traits.has('Jetpack')) {
    const spouts = { down: [13, 33], up: [19, 27], left: [29.5], right: [] }[pose.facing];
    const flames = spouts.map(x => rope(`${x},34,2.4 ${x},${39 + (pose.step % 2) * 2},1`));
    upper.part(['copper', 'honey', 'white'], flames, { depth: 1 });
  }
  trunk(upper, pose, stance);
  if (!plain && back) upper.part(copper, pair(23, ellipse(19, 30, 3.8, 5)), { line: 'plum' });
  head(upper, pose);
  if (back && !pose.traits.has('Armor')) mane(upper, pose);
  c.put(upper, 0, stance.sink ?? gait(pose).sink);
  return c.outline('ink');
}
