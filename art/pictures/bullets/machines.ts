/*
 * Draws machines, weapons and their parts as bullets, some of them as tall as the limbs of a
 * giant. Larger drawings are functions of the canvas and a frame number, small ones stand in the
 * table itself, and bullet or flying adds the rim. Painting runs from back to front, so joints,
 * cuffs and rims cover the ends of what they hold. Moving parts are worked out from the frame,
 * mostly as one offset that several shapes share, so they stay together when it changes.
 */
import { box, type Canvas, ellipse, pair, polygon, type Ramp, rope, without } from '#art/kit';
import type { Pictures } from '../forms';
import { stuff } from '../materials';
import { bullet, flying } from './forms';

const { white, bone, steel, gold, copper, lilac, rose } = stuff;
const plain = { depth: 1, line: false } as const;

/** A limb of tin: tubes on tubes, with a ring at every joint. */
function limb(c: Canvas, x: number, length: number, width: number, joints: readonly number[]): void {
  // The tube hangs from the top edge, centred on x, with a strip of shade two pixels in from its
  // left side.
  c.part(white, box(x - width / 2, 0, width, length), { depth: 3, rim: 0, line: false }).fill(
    box(x - width / 2 + 2, 0, 1, length),
    'mist',
  );
  // Each joint is the top of its band. The ellipse bulges three pixels above and below the band,
  // so a ring takes up y - 3 to y + 11.
  for (const y of joints)
    c.part(gold, [box(x - width / 2 - 3, y, width + 6, 8), ellipse(x, y + 4, width / 2 + 3, 7)], {
      depth: 2,
      line: 'iron',
    });
}

const arm = (c: Canvas, frame: number) => {
  // On frame 1 the forearm is pulled up by eight pixels. The lower ring and the hand move with it,
  // from 150 to 142 and from 216 to 208, while the ring at 70 stays.
  const up = frame * 8;
  limb(c, 20, 216 - up, 12, [70, 150 - up]);
  const y = 216 - up;
  c.part(copper, box(10, y - 8, 20, 8), { depth: 2, line: 'iron' }).part(
    white,
    [
      ellipse(20, y + 9, 13, 11),
      rope([
        [9, y + 10, 4],
        [7, y + 20, 3],
      ]),
      rope([
        [31, y + 10, 4],
        [33, y + 20, 3],
      ]),
    ],
    { depth: 3, line: 'iron' },
  );
  // The opening in the palm glows larger and yellow on the frame in which the arm is drawn up.
  c.fill(ellipse(20, y + 14, 6), 'ink').fill(ellipse(20, y + 14, frame ? 4 : 3), frame ? 'signalYellow' : 'coral');
};

/** A dancer's leg, slim enough that another one can kick beside it: knee, calf, ankle, and a shoe on its toes. */
const leg = (c: Canvas) => {
  // Starts above the canvas, so the thigh runs off the top edge without a rounded end.
  c.part(lilac, rope('21,-6,7 21,60,6.8 21,112,5.2'), { depth: 3, rim: 2 });
  c.part(lilac, rope('21,116,5.2 19.4,140,5.6 18.8,164,6 20.4,190,4.2 21.4,214,2.6 21.4,226,2.6'), {
    depth: 3,
    rim: 2,
  });
  // The knee covers the seam between thigh and calf at 112 to 116.
  c.part(lilac, ellipse(21.6, 113, 5, 6), { depth: 2, rim: 2 });
  c.part(lilac, rope('21.4,222,2.8 22.4,238,4.6'), { depth: 2, rim: 2 });
  // Ribbons cross over the ankle.
  for (const y of [202, 211]) c.fill([rope(`19,${y},.7 24,${y + 8},.7`), rope(`24,${y},.7 19,${y + 8},.7`)], 'magenta');
  // The shoe goes over the foot and the ends of the ribbons, whose lower cross reaches down to 219
  // and stays above it.
  c.part(rose, polygon('15,230 17,226 19,238 23,244 26,241 27,232 29,240 28,252 25,262 24,268 18,268 18,256 15,240'), {
    depth: 2,
    line: 'magenta',
  });
  // This pale line comes before the ink rim of bullet. The toe ends on row 267, so the two lines
  // take rows 268 and 269, the last of 270.
  c.fill(box(18, 265, 7, 3), 'blush').outline('bone');
};

/** The lid of a pot that stands on its head, seen from the side: it hangs on the left end of the rim and swings open. */
function lid(c: Canvas, frame: number): void {
  // One entry for each stage of opening. The lid gets shorter as it swings down: at its full 36
  // and an angle of 1.4 it would reach row 67, outside the 56 of the picture; at 15 it ends near
  // 47.
  const length = [36, 30, 21, 15][frame];
  const depth = [7, 7, 5, 4][frame];
  const angle = [0, 0.3, 0.7, 1.4][frame];
  // Places a point by its distance along the lid and out from it, turned about the hinge at 10,
  // 32. Closed, the far end at 36, 0 is 46, 32; fully open it is about 12.6, 46.8 for a length of
  // 15.
  const at = (along: number, out: number): [number, number] => [
    10 + along * Math.cos(angle) - out * Math.sin(angle),
    32 + along * Math.sin(angle) + out * Math.cos(angle),
  ];
  // The knob sits halfway along, just beyond the lid, and is painted first so that the lid hides
  // its base.
  const [x, y] = at(length / 2, depth + 1);
  c.part(stuff.cherry, ellipse(x, y, 3.4), plain).part(
    bone,
    polygon([
      at(0, 0),
      at(length, 0),
      at(0.9 * length, 0.6 * depth),
      at(0.7 * length, depth),
      at(0.3 * length, depth),
      at(0.1 * length, 0.6 * depth),
    ]),
    { depth: 2, line: 'fog' },
  );
}

/** Osbrick's spaghetti pot on its head: under its lid steam is waiting. It fires down. */
const pot = (c: Canvas, frame: number) => {
  // The picture has seven frames, but the lid has four stages, so it stays fully open from frame 3
  // on.
  const open = Math.min(frame, 3);
  const boils = frame > 2;
  // What is left of supper hangs out.
  if (open)
    for (const [x, length] of [
      [13, 7],
      [16, 12],
      [40, 13],
      [43, 8],
    ]) {
      // Strands with odd and even x swing in opposite directions and change sides with each frame.
      const sway = (frame + x) % 2 ? 1 : -1;
      c.fill(rope(`${x},30,1 ${x + sway},${32 + length / 2},1 ${x - sway},${32 + length},1`), 'honey');
    }
  // Strands and lid come before the pot, whose rim then covers the upper ends of the strands.
  lid(c, open);
  c.part(stuff.cherry, pair(28, rope('12,17,1.8 4,17,1.8 4,25,1.8 12,25,1.8')), plain)
    .part(bone, [box(11, 12, 34, 17), box(14, 9, 28, 4)], { depth: 4, line: false })
    .fill(box(15, 14, 2, 10), 'white')
    .part(stuff.cherry, box(8, 27, 40, 5), plain);
  // The mouth widens with the lid. It is dark on frames 1 and 2, then flickers between white and
  // ice as it boils.
  if (open) c.fill(ellipse(28, 31, 16, 2 + open / 2), boils ? (frame % 2 ? 'white' : 'ice') : 'ink');
};

const missile = (c: Canvas, frame: number) => {
  // Only frames 1 and 2 have a burst. From frame 3 on the list gives undefined, which the test
  // below skips just like the 0.
  const burst = [0, 4, 2.8][frame];
  if (burst) c.fill(ellipse(2, 5.5, burst), 'signalOrange');
  // Purple grows from the tail at x 5, starting with one pixel on frame 4. On frame 9, the last,
  // it is 6 of the 7 pixels wide, so a strip of white remains.
  c.fill(polygon('1,0 6,0 11,4 11,7 6,11 1,11 4,5.5'), 'orchid')
    .fill([box(5, 2, 7, 7), polygon('12,2 17,5.5 12,9')], 'white')
    // It burns down towards its head, and never as red as a heart.
    .fill(box(5, 2, Math.max(0, frame - 3), 7), 'signalPurple')
    .fill(polygon(frame % 2 ? '5,2 0,5.5 5,9' : '5,3 2,5.5 5,8'), 'signalYellow');
};

/** A small soldier of the show: a saucepan with legs and a tube. */
const gunner = (c: Canvas, fires: boolean) => {
  // Firing pushes the tube back by two pixels, so its muzzle ends at 37 instead of 39.
  c.fill([box(11, 20, 4, 7), box(19, 20, 4, 7), box(9, 25, 6, 2), box(19, 25, 6, 2)], 'mist')
    .part(white, [box(8, 9, 18, 12), ellipse(17, 9, 9, 6)], { depth: 3, line: false })
    .fill(box(11, 9, 13, 4), 'ink')
    .fill([box(13, 10, 2, 2), box(20, 10, 2, 2)], 'signalRed')
    .part(steel, [box(fires ? 18 : 20, 14, 19, 5), box(fires ? 34 : 36, 13, 3, 7)], { depth: 1, line: 'iron' })
    .fill(box(16, 1, 2, 4), 'coral');
  // The flash starts where the drawn-back muzzle ends. It reaches 44, which leaves two columns of
  // the 46 for the rim.
  if (fires) c.fill(polygon('37,16.5 44,12 41,16.5 44,21'), 'signalYellow');
};

const gun = (c: Canvas, frame: number) => {
  // How far the jaws have opened: 0 to 20 over the five frames. The glow in the socket grows with
  // them from 4 to 9.6 and so stays within the dark ring of 11.
  const open = frame * 5;
  c.part(steel, [ellipse(40, 45, 26, 20), box(8, 38, 24, 14)], { depth: 6, line: 'iron' })
    .part(copper, [box(2, 35, 9, 20)], { depth: 3, line: 'iron' })
    .fill(ellipse(38, 45, 11), 'ink')
    .fill(ellipse(38, 45, 4 + frame * 1.4), frame > 2 ? 'signalCyan' : 'teal')
    .fill(ellipse(37, 44, 1 + frame * 0.7), 'white');
  for (const side of [-1, 1]) {
    // The two jaws mirror each other about row 45. Their rear moves twice as far as their tips:
    // the lower one goes from 54 to 74 behind and from 47 to 57 in front, so the jaw tilts as it
    // opens. Its outer corner ends at 86, inside the 90 rows.
    const y = 45 + side * (9 + open);
    const tip = 45 + side * (2 + open * 0.5);
    c.fill(
      rope([
        [40, 45 + side * 14, 3],
        [47, y + side * 5, 2.4],
      ]),
      'fog',
    );
    c.part(
      bone,
      polygon([
        [36, y + side * 12],
        [52, y + side * 10],
        [88 - frame * 2, tip + side * 5],
        [88 - frame * 2, tip],
        [50, y],
      ]),
      {
        depth: 3,
        line: 'iron',
      },
    ).fill(ellipse(48, y + side * 5, 3), 'honey');
  }
  // The beam lies between the jaws and is painted last. It is absent on frame 0 and grows from 7
  // to 16 pixels.
  if (frame) c.fill(box(52, 43, 4 + frame * 3, 4), 'signalCyan').fill(box(52, 44, 4 + frame * 3, 2), 'white');
};

/** Blushwing's plane as a toy: tin wings with painted ends, a beak, and a chick under glass. Or its green coat. */
const fighter = (c: Canvas, frame: number) => {
  // The frame picks colours here, not a movement: both frames have the same outline.
  const tin: Ramp = frame ? ['leaf', 'signalGreen', 'white'] : ['mist', 'white', 'white'];
  const paint: Ramp = frame ? ['moss', 'leaf', 'lime'] : ['cherry', 'coral', 'salmon'];
  c.part(paint, pair(12, polygon('12,9 12,4 8,0 4,1 5,6')), plain)
    .part(tin, pair(12, polygon('12,14 4,9 0,10 0,21 4,29 12,33')), { depth: 2, line: false })
    .part(paint, pair(12, polygon('0,10 4,9 4,19 0,21')), plain)
    .part(tin, ellipse(12, 21, 5.4, 18), { depth: 2, line: frame ? 'leaf' : 'fog' })
    .fill([box(9, 12, 6, 1), box(8, 15, 8, 2)], paint[1])
    .fill(polygon('9,37 15,37 12,43'), frame ? 'lime' : 'honey')
    .fill(ellipse(12, 30, 4.4, 5.4), frame ? 'pine' : 'petrol');
  if (frame) c.fill(ellipse(12, 30.5, 3, 3.4), 'mint');
  else c.fill(ellipse(12, 31, 3.4, 3.4), 'honey').fill([box(10, 31, 1, 2), box(13, 31, 1, 2)], 'ink');
  c.fill(box(9, 27, 2, 1), 'white');
};

const phone = (c: Canvas, frame: number) => {
  c.part(white, [box(3, 6, 28, 42), box(5, 4, 24, 46), box(25, 0, 3, 6)], { depth: 2, line: false })
    .fill(box(6, 9, 22, 22), 'ink')
    .fill([box(11, 6, 12, 1), ellipse(17, 45, 2.6)], 'fog');
  // Three keys in a row, two rows: the remainder gives the column, the division the row.
  for (let key = 0; key < 6; key++) c.fill(box(7 + (key % 3) * 8, 34 + Math.floor(key / 3) * 5, 4, 3), 'fog');
  for (let part = 0; part < 4; part++) {
    // Panes 0 and 1 are the upper row, 2 and 3 the lower. Rounding down puts them at 7 and 17
    // across, which leaves one dark column between panes nine pixels wide.
    const [x, y] = [7 + (part % 2) * 10.5, 10 + (part >> 1) * 10.5];
    // Frame 0 lights no pane, and frames 1 to 4 light one each, so the five frames run once round
    // the screen.
    c.fill(box(Math.floor(x), Math.floor(y), 9, 9), frame === part + 1 ? 'white' : 'slate');
  }
};

export const machines: Pictures = {
  ibbArmBullet: flying([40, 245], 2, 3, arm, 1),
  ibbLegBullet: bullet([42, 270], leg, 1),
  ibbGunarm: bullet(
    [22, 34],
    c =>
      c
        .part(steel, box(6, 0, 10, 20), { depth: 3, line: false })
        .part(copper, box(4, 15, 14, 6), { depth: 2, line: 'iron' })
        .part(white, [box(6, 21, 10, 8), box(4, 28, 14, 5)], { depth: 2, line: 'iron' })
        .fill(box(7, 31, 8, 2), 'signalRed'),
    1,
  ),
  ibbHaymaker: bullet(
    [200, 7],
    c =>
      c
        .fill(box(0, 1, 186, 5), 'white')
        .fill(box(0, 5, 186, 1), 'mist')
        .fill([box(184, 0, 3, 7)], 'honey')
        .fill([box(187, 0, 12, 7), box(199, 1, 1, 5)], 'white')
        .fill([box(191, 2, 8, 1), box(191, 4, 8, 1)], 'fog'),
    0,
  ),
  ibbSpecatk: flying([56, 56], 7, 2, pot),
  ibbMissile: flying([17, 11], 10, 2, missile, 0),
  ibbNeoRocket: flying(
    [16, 34],
    2,
    2,
    (c, frame) =>
      c
        .fill(
          polygon([
            [5, 9],
            [8, frame ? 0 : 3],
            [11, 9],
          ]),
          'mist',
        )
        .fill(pair(8, polygon('5,8 1,6 1,14 5,17')), 'mist')
        .fill([box(5, 8, 6, 16), polygon('5,24 11,24 8,33')], 'white')
        .fill(box(10, 8, 1, 16), 'mist')
        .fill([box(5, 12, 6, 1), box(5, 22, 6, 2)], 'fog'),
    1,
  ),
  ibbNeoTiny1: flying([46, 30], 2, 4, (c, frame) => {
    const turned = c.blank();
    gunner(turned, frame === 1);
    // gunner draws a soldier that shoots to the right. This one is drawn apart and mirrored, so
    // both directions share one drawing.
    c.put(turned.mirrored());
  }),
  ibbNeoTiny1a: flying([46, 30], 2, 4, (c, frame) => gunner(c, frame === 1)),
  ibbNeoTiny2: bullet([30, 30], c =>
    c
      .part(white, [ellipse(15, 14, 8, 7), box(7, 13, 16, 6)], { depth: 2, line: false })
      .fill([rope('8,13,1.4 3,8,1.4 5,1,1.4'), rope('22,13,1.4 27,8,1.4 25,1,1.4')], 'mist')
      .fill(box(10, 11, 10, 4), 'ink')
      .fill([box(11, 12, 2, 2), box(17, 12, 2, 2)], 'signalRed')
      .fill([polygon('9,19 13,19 11,28'), polygon('17,19 21,19 19,28')], 'signalOrange')
      .fill([polygon('10,19 12,19 11,24'), polygon('18,19 20,19 19,24')], 'signalYellow'),
  ),
  ibbVelkettgun: flying([110, 90], 5, 3, gun, 1),
  ibbVelkettbac: bullet(
    [60, 90],
    c => {
      for (const [x, y] of [
        [13, 9],
        [6, 31],
        [6, 59],
        [13, 81],
      ] as const)
        c.part(
          bone,
          rope([
            [30, 45 + (y - 45) * 0.3, 1.6],
            [x, y, 4.6],
          ]),
          { depth: 2, line: 'iron' },
        );
      c.part(copper, [ellipse(36, 45, 16), without(ellipse(36, 45, 9))], { depth: 3, line: 'iron' });
    },
    1,
  ),
  ibbVertship: flying([24, 43], 2, 3, fighter, 0),
  ibbBlastship: bullet(
    [26, 22],
    c =>
      c
        .fill([polygon('22,2 25,0 25,8 18,8'), polygon('22,20 25,22 25,14 18,14')], 'mist')
        .part(white, polygon('1,10 9,6 20,4 23,8 23,14 20,18 9,16 1,12'), plain)
        .fill([box(0, 10, 8, 2), box(11, 9, 6, 4)], 'fog')
        .fill(box(12, 10, 3, 2), 'white'),
    1,
  ),
  ibbTank: flying(
    [40, 18],
    2,
    2,
    (c, frame) => {
      c.part(white, [box(13, 2, 14, 6), box(10, 5, 20, 5), box(5, 8, 30, 4)], { depth: 2, line: false }).part(
        steel,
        [box(4, 11, 32, 6), box(2, 12, 36, 4)],
        { depth: 1, line: 'iron' },
      );
      // The marks are two pixels wide and four apart, so a shift of two puts them exactly into the
      // gaps and two frames are enough to make the track run.
      for (let x = 4 + frame * 2; x < 36; x += 4) c.fill([box(x, 11, 2, 1), box(x, 16, 2, 1)], 'ink');
      for (const x of [8, 16, 24, 32]) c.fill(ellipse(x, 14, 1.6), 'white');
      c.fill(box(15, 4, 5, 2), 'signalRed');
    },
    1,
  ),
  ibbTankarm: bullet(
    [16, 6],
    c => c.fill([box(0, 1, 16, 4), box(13, 0, 3, 6)], 'white').fill([box(0, 4, 13, 1), box(13, 5, 3, 1)], 'mist'),
    0,
  ),
  ibbMobile: flying([34, 52], 5, 3, phone, 1),
  ibbLaserEmitter: bullet(
    [15, 13],
    c =>
      c
        .part(steel, [box(0, 3, 4, 7), polygon('3,1 11,0 15,3 15,10 11,13 3,12')], { depth: 2, line: false })
        .fill([box(4, 2, 2, 9)], 'white')
        .fill(ellipse(10, 6.5, 2.6), 'signalRed')
        .set(9, 5, 'white'),
    0,
  ),
  ibbLightningEmitter: flying(
    [30, 30],
    3,
    2,
    (c, frame) => {
      c.part(copper, [box(2, 9, 8, 12)], { depth: 2, line: 'iron' }).part(
        steel,
        [box(8, 5, 5, 20), box(15, 7, 3, 16)],
        {
          depth: 1,
          line: 'iron',
        },
      );
      c.fill(box(10, 12, 12, 6), 'mist').part(white, ellipse(23, 15, 4), plain);
      // Frame 0 is the emitter at rest, with no glow and no sparks.
      if (!frame) return;
      c.fill(ellipse(23, 15, 2 + frame), 'signalCyan').fill(ellipse(23, 15, 1 + frame), 'white');
      for (const side of [-1, 1])
        c.fill(
          rope([
            [25, 15 + side * 3, 0.7],
            [28, 15 + side * (3 + frame * 2), 0.7],
            [27, 15 + side * (5 + frame * 3), 0.7],
          ]),
          'signalCyan',
        );
    },
    1,
  ),
  // A pencil at each end of a line: its point is in the middle.
  ibbLinecarrier: bullet(
    [10, 36],
    c =>
      c
        .rows(2, 18, ['..ww..', '..ww..', '.dddd.', '.dddd.', 'dddddd'])
        .fill(box(2, 23, 6, 9), 'cherry')
        .fill(box(3, 23, 2, 9), 'coral')
        .fill(box(2, 32, 6, 1), 'mist')
        .fill(box(2, 33, 6, 2), 'salmon')
        .outline('ink'),
    0,
  ),
  ibbExTiny1: flying([34, 34], 4, 3, (c, frame) => {
    // Only odd or even matters, so four frames show two poses in turn. The arms swap, one hand at
    // row 11 and the other at 21, while the feet keep their soles at 30 because what hop takes
    // from the top it takes from the height as well.
    const hop = frame % 2;
    c.fill(
      [
        box(10, 24 + hop, 3, 6 - hop),
        box(20, 24 - hop + 1, 3, 5 + hop),
        rope([
          [8, 17, 1.3],
          [3, hop ? 11 : 21, 1.3],
        ]),
        rope([
          [25, 17, 1.3],
          [30, hop ? 21 : 11, 1.3],
        ]),
      ],
      'mist',
    )
      .part(white, box(8, 8, 17, 17), { depth: 2, line: false })
      .fill(box(10, 10, 13, 8), 'ink')
      .fill(
        frame % 2
          ? [box(12, 12, 2, 2), box(19, 12, 2, 2), box(14, 15, 5, 1)]
          : [box(12, 13, 2, 1), box(19, 13, 2, 1), box(14, 15, 5, 2)],
        'signalCyan',
      )
      .fill([box(10, 20, 3, 3), box(15, 20, 3, 3), box(20, 20, 3, 3)], 'coral')
      .fill([rope('14,8,.6 10,2,.6'), rope('19,8,.6 23,2,.6')], 'mist');
  }),
};
