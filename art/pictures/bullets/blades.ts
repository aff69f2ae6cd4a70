import { box, type Canvas, type Color, ellipse, mix, polygon, rope, without } from '#art/kit';
import type { Pictures } from '../forms';
import { stuff } from '../materials';
import { bullet, contour, flying } from './forms';

const { white, gold, steel } = stuff;
const plain = { depth: 1, line: false } as const;

/** A straight blade from its hilt at the bottom to its point, lit on the left. */
function upright(c: Canvas, x: number, top: number, hilt: number, width: number): void {
  const half = width / 2;
  c.fill(
    polygon([
      [x, top],
      [x + half, top + width],
      [x + half, hilt],
      [x - half, hilt],
      [x - half, top + width],
    ]),
    'white',
  )
    .fill(
      polygon([
        [x, top + 2],
        [x + half, top + width],
        [x + half, hilt],
        [x, hilt],
      ]),
      'mist',
    )
    .fill(box(x - 0.5, top + width + 2, 1, hilt - top - width - 6), 'fog');
}

const spear = (c: Canvas, color: Color, y = 4.5) => {
  const light = mix(color, 'white', 0.7);
  // It flies before the dark at half its size: a broad head, and feathers, so that one sees which way.
  c.fill([box(3, y - 1.5, 12, 3), polygon(`0,${y - 4.5} 3,${y - 4.5} 6,${y} 3,${y + 4.5} 0,${y + 4.5} 2,${y}`)], color)
    .fill(box(3, y - 0.5, 12, 1), light)
    .fill(polygon(`11,${y - 4.5} 15,${y - 4.5} 25,${y} 15,${y + 4.5} 11,${y + 4.5} 13,${y}`), color)
    .fill(polygon(`14,${y - 2.5} 17,${y - 2.5} 23,${y} 17,${y + 2.5} 14,${y + 2.5}`), light)
    .fill(box(15, y - 0.5, 7, 1), 'white');
};

const spears = (c: Canvas, frame: number) => {
  const color = (
    [
      'signalBlue',
      mix('signalBlue', 'white', 0.45),
      'signalYellow',
      'signalPurple',
      'signalGreen',
      // The green one as a ghost. The game shows little of it, so it is bright.
      mix('signalGreen', 'white', 0.35),
      'lilac',
    ] as const
  )[frame];
  spear(c, color);
};

const portal = (c: Canvas, frame: number) => {
  const wide = [5, 6, 7, 6][frame];
  c.part(
    ['violet', 'signalPurple', 'lilac'],
    [ellipse(16, 17, wide, 15), without(ellipse(16, 17, wide - 3, 11.4))],
    plain,
  );
  for (let index = 0; index < 6; index++) {
    const angle = (index / 6) * Math.PI * 2 + frame * 0.26;
    c.fill(
      box(Math.floor(16 + Math.cos(angle) * 11), Math.floor(17 + Math.sin(angle) * 16), 2, 2),
      index % 2 ? 'lilac' : 'white',
    );
  }
};

/** A broad blade hangs from the end of a long handle. */
const ax = (c: Canvas, frame: number) => {
  c.part(['clay', 'sand', 'cream'], box(0, 66, 197, 11), { depth: 3, line: false });
  for (let x = 6; x < 60; x += 9)
    c.fill(
      polygon([
        [x, 66],
        [x + 4, 66],
        [x + 8, 77],
        [x + 4, 77],
      ]),
      'clay',
    );
  c.part(steel, box(117, 64, 80, 13), { depth: 3, line: 'iron' })
    .part(white, polygon('134,66 182,66 184,112 192,132 158,142 123,132 131,112'), { depth: 5, line: 'fog' })
    .fill(polygon('123,132 158,142 192,132 189,125 158,134 126,125'), 'white')
    .fill([box(140, 84, 34, 3), box(140, 91, 34, 3)], 'fog')
    .fill(
      frame ? [ellipse(157, 106, 7), without(ellipse(157, 106, 3))] : polygon('157,98 165,106 157,114 149,106'),
      'coral',
    );
  for (const x of [125, 189]) c.fill(ellipse(x, 71, 2.5), 'white');
};

const trident = (c: Canvas) => {
  const y = 24.5;
  c.fill([box(20, y - 2.5, 150, 5), box(0, y - 4.5, 20, 9), box(164, y - 5.5, 17, 11)], 'white')
    .fill(
      polygon(
        '176,19 190,14 197,0 226,0 228,3 205,8 200,18 216,21 228,24.5 216,28 200,31 205,41 228,46 226,49 197,49 190,35 176,30',
      ),
      'white',
    )
    .fill([box(20, 25, 150, 2), box(0, 26, 20, 3)], 'mist')
    .fill(polygon('176,25 200,25 190,34 178,29'), 'mist')
    .fill([box(4, 20, 2, 9), box(12, 20, 2, 9), box(168, 19, 2, 11), box(174, 19, 2, 11)], 'signalCyan')
    .fill(polygon('184,24.5 190,21 196,24.5 190,28'), 'signalCyan');
};

/** What sits on a morning star, and flies off it: a steel cone, seen from its side. */
const spike = (from: number, to: number, half: number, turn = 0, x = 0, y = 0) => {
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  const at = (far: number, aside: number) => [x + far * cos - aside * sin, y + far * sin + aside * cos];
  return {
    whole: polygon([at(from, -half), at(to, 0), at(from, half)]),
    shade: polygon([at(from, half * 0.2), at(to, 0), at(from, half)]),
  };
};

const sixth = Math.PI / 3;

/** A steel ball with six long spikes. */
const morningstar = (c: Canvas) => {
  for (let way = 0; way < 6; way++) {
    const { shade, whole } = spike(5, 19, 4.4, way * sixth, 28, 28);
    c.fill(whole, 'white').fill(shade, 'mist');
  }
  c.part(steel, ellipse(28, 28, 8.4), { depth: 3, rim: 2, line: 'slate' }).fill(ellipse(25.2, 25.2, 2.2), 'white');
};

/** As it bursts: a flash, whose rays go between the ways of the spikes. */
const flash = (c: Canvas) => {
  const star = (...reach: number[]) =>
    polygon(
      Array.from({ length: 12 }, (_, index) => {
        const [angle, far] = [(index * sixth) / 2, reach[index % 2]];
        return [28 + Math.cos(angle) * far, 28 + Math.sin(angle) * far];
      }),
    );
  c.fill(star(10, 26), 'honey').fill(star(8.5, 21), 'cream').fill(star(6, 14), 'white');
};

/** Where it will burst: a star in a ring. */
const target = (c: Canvas) => {
  const points = Array.from({ length: 16 }, (_, index) => {
    const angle = (index / 8) * Math.PI;
    const far = index % 2 ? 7 : 12;
    return [12 + Math.cos(angle) * far, 12 + Math.sin(angle) * far];
  });
  const star = c.blank(24, 24).fill([polygon(points), ellipse(12, 12, 7.6)], 'white');
  c.put(contour(star, 'white'), 16, 16).fill([ellipse(28, 28, 20), without(ellipse(28, 28, 17.5))], 'signalYellow');
};

export const blades: Pictures = {
  ibbArrow: flying([25, 9], 7, 3, spears, 0),
  ibbArrowportal: flying([32, 34], 4, 2, portal),
  ibbAwesomesword: bullet([17, 95], c => {
    const sword = c.blank(13, 91);
    const blade = sword.blank();
    upright(blade, 6.5, 1, 66, 7);
    sword
      .put(blade.upended())
      .part(gold, [box(0, 20, 13, 4), box(4, 2, 5, 18)], plain)
      .fill([box(4, 6, 5, 1), box(4, 10, 5, 1), box(4, 14, 5, 1)], 'copper')
      .fill(box(6, 26, 1, 55), 'honey')
      .part(['cobalt', 'signalCyan', 'white'], ellipse(6.5, 22, 3), plain);
    for (const y of [34, 50, 66]) sword.rows(5, y, ['.5.', '555', '55O', '.O.']);
    c.put(sword, 2, 2);
  }),
  ibbAx: flying([200, 142], 2, 3, ax),
  ibbFalchion: bullet([9, 35], c =>
    c
      .fill(box(3, 24, 3, 11), 'sand')
      .part(white, polygon('4,0 8,5 8,20 6,25 3,25 2,12'), { ...plain, raw: true })
      .fill(box(2, 24, 5, 2), 'honey'),
  ),
  // The sword that Drogmel holds in his fist, with a shred of his banner. It also hangs before his white beard, hence the
  // wide dark rim.
  ibbLegendarysword: bullet([77, 17], c =>
    c
      .fill(polygon('16,4 67,4 77,8.5 67,13 16,13'), 'iron')
      .fill(polygon('16,5 67,5 75,8.5 67,12 16,12'), 'mist')
      .fill(polygon('16,9 75,9 67,12 16,12'), 'fog')
      .fill(box(16, 5, 51, 2), 'white')
      .fill(box(17, 8, 47, 1), 'iron')
      .fill(box(6, 7, 8, 3), 'bark')
      .part(gold, [box(13, 1, 4, 15), ellipse(4.5, 8.5, 3)], plain)
      .rows(2, 10, ['......cCCC', '....ccCCW.', '.ccCCCCW..', 'cCCCCW....', 'CC.CW.....']),
  ),
  // In flight, the mark where it will burst, and how it bursts.
  ibbMorningstar: flying([56, 56], 3, 3, (c, frame) => [morningstar, target, flash][frame](c), 0),
  // It trails behind the ball, which is on its right, and hurts nobody.
  ibbMorningstarChain: bullet(
    [56, 10],
    c => {
      // Wrapped in the red of their banners, between a pommel and a collar of gold, as all their arms are.
      c.part(['wine', 'cherry', 'coral'], box(3, 2, 15, 6), { depth: 2, line: false });
      for (let x = 5; x < 17; x += 4) c.fill(polygon(`${x},2 ${x + 1},2 ${x + 3},8 ${x + 2},8`), 'wine');
      c.part(gold, [ellipse(2.5, 5, 2.6, 4), box(17, 0, 4, 10)], { depth: 1, line: false });
      for (let x = 21; x < 47; x += 8)
        c.fill([box(x, 2, 7, 6), without(box(x + 2, 4, 3, 2))], 'mist').fill(box(x + 6, 4, 3, 2), 'white');
    },
    0,
  ),
  // A piece of the ball has broken out with it.
  ibbMorningstarSpike: bullet(
    [44, 20],
    c => {
      const { shade, whole } = spike(17, 42, 6.6, 0, 0, 10);
      const shell = [ellipse(13.4, 10, 7, 8.4), without(polygon('0,0 10,0 13,3 9,6 13,9 8,12 12,15 9,20 0,20'))];
      return c
        .fill(whole, 'white')
        .fill(shade, 'mist')
        .put(c.blank().part(steel, shell, { depth: 3, rim: 2, line: false }), 0, 0, 'slate')
        .fill(ellipse(15, 5.4, 1.8, 1.5), 'white');
    },
    0,
  ),
  // The same sword, small: the middle of its blade is what hurts. A gleam runs along it.
  ibbSwordspark: flying(
    [48, 14],
    3,
    2,
    (c, frame) =>
      c
        .fill(polygon('16,3 31,3 38,7 31,11 16,11'), 'mist')
        .fill(polygon('16,8 38,8 31,11 16,11'), 'fog')
        .fill(box(16, 3, 15, 1), 'white')
        .fill(box(16, 7, 15, 1), 'iron')
        .fill(box(17 + 4 * frame, 4, 5, 1), 'white')
        .fill(box(10, 5, 4, 4), 'clay')
        .fill([box(14, 1, 2, 12), box(8, 5, 2, 4)], 'honey')
        .rows(4, 9, ['...cCCC', '.ccCCW.', 'cCCCW..', 'CCW....']),
    0,
  ),
  ibbSword: bullet(
    [13, 96],
    c => {
      upright(c, 6.5, 1, 78, 9);
      // A dog's sword: its grip is a bone, as wide as what it guards against.
      c.fill([box(0, 78, 13, 3), box(3, 81, 7, 11), ellipse(3.5, 92.5, 3), ellipse(9.5, 92.5, 3)], 'white').fill(
        [box(1, 80, 11, 1), box(8, 82, 1, 8), box(6, 94, 1, 2)],
        'mist',
      );
    },
    1,
  ),
  ibbSpear: flying(
    [10, 90],
    2,
    3,
    (c, frame) => {
      const color = frame ? 'signalOrange' : 'white';
      const dark = frame ? 'copper' : 'mist';
      c.fill(box(3, 14, 4, 76), color)
        .fill(box(6, 14, 1, 76), dark)
        .fill(polygon('5,0 9,12 7,17 3,17 1,12'), color)
        .fill(polygon('5,3 8,12 5,15'), dark)
        .fill([box(3, 20, 4, 2), box(3, 24, 4, 2)], frame ? 'cream' : 'fog');
    },
    0,
  ),
  ibbRedspear: bullet(
    [30, 8],
    c =>
      c
        .fill(box(0, 3, 22, 2), 'signalRed')
        .fill(polygon('19,0 30,4 19,8 21,4'), 'signalRed')
        .fill(box(2, 3, 18, 1), 'blush')
        .fill(polygon('22,1.8 28,4 22,6.2'), 'white'),
    0,
  ),
  // A thrower's knife, off a stage. It is often seen half through: its dark rim and its colors keep it solid.
  ibbDummyknife: bullet(
    [30, 10],
    c =>
      c.rows(0, 0, [
        '..........oo..................',
        '.........oyyo..oooooooooo.....',
        '.ooooooooyyyooowwwwwwwwwwoo...',
        'oyoVhVVhVyyyowwwwwwwwwwwwwwoo.',
        'yyoVhVVhVyyywwwwwwwwwwwwwwwwwo',
        'yaoVVVVVVyaawwwwwwwwwwwwwwwwww',
        'oaoPVPPVPyaaofffffffffffffffoo',
        '.ooooooooyaaoooFFFFFFFFFFooo..',
        '.........oaao..oooooooooo.....',
        '..........oo..................',
      ]),
    0,
  ),
  // It is seen half through, before a figure in white, gold and pink: hence the wide dark rim.
  ibbHeartknife: bullet(
    [36, 13],
    c =>
      c
        .fill(polygon('13,4 26,4 33,6.5 26,9 13,9'), 'white')
        .fill(polygon('13,6.6 33,6.6 26,9 13,9'), 'fog')
        .rows(2, 2, [
          '.........yy',
          '.........yy',
          '..y......yy',
          '.yyyvvvvvyy',
          'yykyyvvvvyy',
          '.yyaPPPPPaa',
          '..a......aa',
          '.........aa',
          '.........aa',
        ]),
    2,
  ),
  // The wake of that knife, wherever it has just been: one clean streak.
  ibbHeartknifeWake: bullet([64, 13], c => c.fill(polygon('8,6.5 26,3 30,3 30,10 26,10'), 'lilac'), 0),
  ibbStardent: bullet([228, 49], trident, 0),
  ibbScissors: bullet(
    [20, 20],
    c =>
      c
        .fill([rope('5,14,1.2 17,2,1.6'), rope('15,14,1.2 3,2,1.6')], 'white')
        .fill(
          [
            ellipse(4.5, 15.5, 3.8),
            ellipse(15.5, 15.5, 3.8),
            without(ellipse(4.5, 15.5, 1.8), ellipse(15.5, 15.5, 1.8)),
          ],
          'white',
        )
        .fill(box(9, 8, 2, 2), 'iron'),
    1,
  ),
  ibbTiparrow: bullet([24, 24], c =>
    c
      .fill([rope('3,3,1.6 18,18,1.6'), polygon('22,22 10,20 13,17 17,13 20,10')], 'white')
      .fill(rope('4,4.8,.5 16,17,.5'), 'mist'),
  ),
  ibbStardrop: bullet(
    [12, 12],
    c =>
      c.fill(polygon('6,0 8.4,3.6 12,6 8.4,8.4 6,12 3.6,8.4 0,6 3.6,3.6'), 'white').fill(box(5, 5, 2, 2), 'signalCyan'),
    0,
  ),
};
