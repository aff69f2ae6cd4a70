/*
 * Draws shots, bombs, boxes, bursts and aiming marks, most of them small enough that single pixels
 * count. The table at the end pairs a canvas size with a drawing function, which paints straight
 * onto the canvas it is handed; moving pictures also get a frame number. Shapes used more than
 * once, such as the burst, the flame and the crate, are helpers above it. Nothing is random or
 * remembered between frames, so a frame looks the same whenever it is drawn. Light colors go over
 * dark ones in most of the fires, so swapping two fills can hide a layer.
 */
import { blob, box, type Canvas, type Color, ellipse, pair, polygon, rope, without } from '#art/kit';
import { pictureWords } from '#assets/catalog';
import type { Pictures } from '../forms';
import { prop } from '../forms';
import { stuff } from '../materials';
import { lettering, wordIn } from '../ui/lettering';
import { bullet, flying } from './forms';

const { white, bone, gold, steel } = stuff;
const plain = { depth: 1, line: false } as const;

/** A burst with uneven points: cartoon blasts. */
function burst(x: number, y: number, rx: number, ry: number, points: number, inner = 0.62) {
  // Outer and inner corners take turns, starting straight up, and every second outer point is
  // pulled in to 0.88. The longest points reach exactly rx and ry, so radii of 17.5 and 20 fill a
  // canvas of 35 by 40. With an odd number of points, such as 11, the alternation does not close
  // and two long ones meet at the top.
  return polygon(
    Array.from({ length: points * 2 }, (_, index) => {
      const angle = (index / points) * Math.PI - Math.PI / 2;
      const far = index % 2 ? inner : 1 - (index % 4 ? 0.12 : 0);
      return [x + Math.cos(angle) * rx * far, y + Math.sin(angle) * ry * far];
    }),
  );
}

/** A flame that licks: its tip swings from frame to frame. Colors from the rim to the heart. */
function flame(c: Canvas, x: number, foot: number, size: number, swing: number, colors: readonly Color[]): void {
  // Each further color is 0.3 of the size smaller and sits slightly higher, so the rim shows all
  // round. For foot 22 and size 14 the first tip is at 22 - 18.2 = 3.8 and the second near 8.1.
  // Only the tip takes the swing, and the foot stays put. A fifth color would get a negative size
  // and turn upside down.
  colors.forEach((color, ring) => {
    const part = size * (1 - ring * 0.3);
    const low = foot - ring * size * 0.08;
    c.fill(
      blob([
        [x, low],
        [x - part * 0.48, low - part * 0.3],
        [x - part * 0.3, low - part * 0.72],
        [x + swing, low - part * 1.3],
        [x + part * 0.34, low - part * 0.66],
        [x + part * 0.48, low - part * 0.28],
      ]),
      color,
    );
  });
}

/**
 * From the rim to the heart: the ring number sets the size, so the order decides which color is
 * outermost.
 */
const fire: readonly Color[] = ['signalOrange', 'signalYellow', 'white'];

/** A ball of fire on its way to the left, its tail behind it. */
const fireball = (c: Canvas, frame: number) => {
  // Only corners of the tail move. The round front keeps its place, and the tail is joined at rows
  // 0.5 and 10.5, the top and bottom of the ball.
  const lick = [0, 1, -1][frame];
  c.fill(
    [
      ellipse(5, 5.5, 5, 5),
      polygon([
        [5, 0.5],
        [13, 2 + lick],
        [9, 4.5],
        [13, 7 + lick],
        [8, 8],
        [11, 10.5 - frame],
        [5, 10.5],
      ]),
    ],
    'signalOrange',
  )
    .fill(
      [
        ellipse(5, 5.5, 3.6),
        polygon([
          [5, 2.5],
          [10, 4 + lick],
          [5, 8.5],
        ]),
      ],
      'signalYellow',
    )
    .fill(ellipse(4.5, 5.5, 2), 'white');
};

const roundBomb = (c: Canvas, lit: boolean) =>
  c
    .part(lit ? ['signalRed', 'salmon', 'white'] : white, ellipse(7, 9, 6), { depth: 2, line: false })
    .fill(box(5, 2, 4, 2), 'fog')
    .fill(rope('8,2,.7 10,.5,.7 12,1,.7'), 'sand')
    .fill(box(11, 0, 3, 2), lit ? 'signalYellow' : 'signalOrange')
    .fill(box(3, 6, 2, 2), 'white')
    .fill([box(5, 9, 1, 2), box(9, 9, 1, 2)], 'ink');

/** Popcorn as large as a fist: three lobes, and between two of them a piece of the hull. */
function popped(c: Canvas, [x, y, size, turn]: readonly number[]): void {
  // Turns a direction in degrees and a distance in multiples of the size into a point. Rows count
  // downward, so angles run clockwise and 90 points down when turn is 0. Because everything goes
  // through here, one kernel can be drawn at any size and angle.
  const at = (way: number, far: number) => {
    const angle = ((turn + way) / 180) * Math.PI;
    return [x + Math.cos(angle) * far * size, y + Math.sin(angle) * far * size] as const;
  };
  const lobe = (way: number, far: number, radius: number) => ellipse(...at(way, far), radius * size);
  // A tapering line along one direction. The lobes lie at 210, 330 and 90 degrees, and the seams
  // at 150, 270 and 30, midway between them.
  const seam = (way: number, from: number, to: number, width: number) =>
    rope([
      [...at(way, from), 0.6],
      [...at(way, to), width],
    ]);
  c.part(['cream', 'white', 'white'], [lobe(210, 0.46, 0.64), lobe(330, 0.52, 0.54), lobe(90, 0.52, 0.54)], {
    depth: 1,
    line: 'copper',
  })
    .fill([seam(150, 0, 0.45, 0.5), seam(270, 0, 0.45, 0.5), seam(30, 0, 0.7, 0.16 * size)], 'honey')
    .fill(seam(30, 0.5, 0.8, 0.12 * size), 'amber');
}

/** What goes up over a bomb full of corn, from the back to the front: where, how large and how far turned. */
const corn = [
  '13,83,8,330 83,83,8,210 8,90,7,20 88,90,7,100 48,78,10,80 48,49,10,200 44,42,8,20',
  '21,63,7,30 75,63,7,160 34,64,7,250 62,64,7,100 48,64,8,0',
  '35,88,9,140 61,88,9,60 22,91,8,260 74,91,8,10 48,91,8,200',
  '20,30,7,100 76,30,7,20 22,21,10,60 74,21,10,0 34,12,10,200 62,12,10,320',
  '48,10,9,90 28,33,8,20 68,33,8,140 40,31,9,150 57,31,9,260 48,21,11,30',
].flatMap(row => row.split(' ').map(one => one.split(',').map(Number)));

/** A heap on the floor, a column with a collar, and a cap. */
const cloud = (c: Canvas) => {
  // This solid ground under the corn makes gaps between the kernels show amber instead of whatever
  // is behind the cloud.
  c.fill([ellipse(48, 90, 42, 7), box(39, 36, 18, 50), ellipse(48, 63, 29, 4)], 'amber');
  c.fill([ellipse(48, 19, 22, 14), ellipse(27, 24, 10, 10), ellipse(69, 24, 10, 10)], 'amber');
  // The order of the list is the depth: kernels of the cap come last and lie over those of the
  // column.
  for (const one of corn) popped(c, one);
};

const ray = (c: Canvas, frame: number) => {
  // Half the thickness for each of the eight frames: it swells to 5, which fills all ten rows, and
  // thins out again.
  const half = [1, 3, 5, 5, 4, 3, 2, 1][frame];
  // From frame 5 the ray lets go of its near end: it starts at column 60, then 120, then 180,
  // while the far end stays at 320.
  const start = frame > 4 ? (frame - 4) * 60 : 0;
  for (let x = start; x < 320; x++) {
    // Only the full ray has a ragged edge. Three columns in each 13 are a pixel thinner on both
    // sides: in frame 2 these are 6, 8 and 10, then 19, 21 and 23. The frame shifts the pattern,
    // which makes the edge shimmer.
    const wave = half < 5 ? 0 : (x * 7 + frame * 5) % 13 < 3 ? 1 : 0;
    c.fill(box(x, 5 - half + wave, 1, (half - wave) * 2), 'signalOrange');
    // Each inner color is one pixel narrower on both sides, so at half 5 the heights are 10, 8 and
    // 6. The two conditions keep a thin ray from asking for a box with no height: at half 1 only
    // the orange is left.
    if (half > 1) c.fill(box(x, 6 - half + wave, 1, (half - 1 - wave) * 2), 'signalYellow');
    if (half > 2) c.fill(box(x, 7 - half + wave, 1, (half - 2 - wave) * 2), 'white');
  }
};

/** From behind the stage: pale boards in a frame with gilded corners. */
const crate = (c: Canvas) =>
  c
    .fill(box(0, 0, 22, 22), 'white')
    .fill(box(3, 3, 16, 16), 'sand')
    .fill([box(4, 4, 14, 4), box(4, 9, 14, 4), box(4, 14, 14, 4)], 'cream')
    .fill([box(0, 21, 22, 1), box(21, 0, 1, 22)], 'mist');

/** Boxes come in heaps, in which a dark edge tells one from the other. */
const edged = (c: Canvas, tone: Color) =>
  c.fill([box(0, 0, 22, 1), box(0, 21, 22, 1), box(0, 0, 1, 22), box(21, 0, 1, 22)], tone);

const corners = (c: Canvas) => {
  for (const [x, y] of [
    [0, 0],
    [17, 0],
    [0, 17],
    [17, 17],
  ])
    c.fill(box(x, y, 5, 5), 'honey').fill(box(x + 2, y + 2, 1, 1), 'rust');
  // The edge goes on after the fittings, which would otherwise cover it at all four corners.
  // Returning the canvas lets callers go on drawing over the finished box.
  return edged(c, 'bark');
};

export const blasts: Pictures = {
  ibbBark: (variant = 'plain') => {
    // The word is made first because its size decides the size of the canvas, with one pixel to
    // spare on each side.
    const word = lettering(wordIn(pictureWords.ibbBark, variant), 'white', { variant });
    return prop([word.width + 2, word.height + 2], c => c.put(word, 1, 1))(variant);
  },
  ibbFulgrinbom: (variant = 'plain') =>
    prop(
      [35, 40],
      c => {
        // All three bursts have 11 points, so their tips line up. The white one is only half as
        // tall as the red and has shallower notches, which gives the word a calm, flat field.
        c.fill(burst(17.5, 20, 17.5, 20, 11), 'signalRed')
          .fill(burst(17.5, 20, 15, 17, 11), 'signalYellow')
          .fill(burst(17.5, 20, 14, 10, 11, 0.8), 'white');
        const word = lettering(wordIn(pictureWords.ibbFulgrinbom, variant), 'ink', {
          variant,
          font: 'fCryptOfTomorrow',
        });
        // Centres the word on the burst whatever its length; rounding keeps the letters on whole
        // pixels.
        c.put(word, Math.round(17.5 - word.width / 2), Math.round(20 - word.height / 2));
      },
      false,
    )(variant),
  ibbFulgrinbomb: flying(
    [24, 18],
    3,
    2,
    (c, frame) => {
      // Drawn before the bomb, so that the ball hides the flame's near side.
      flame(c, 6, 15, 9, [-3, 0, 2][frame], ['signalOrange', 'signalYellow']);
      c.part(white, ellipse(14, 10, 6.4), { depth: 2, line: false })
        .fill(box(12, 1, 4, 3), 'fog')
        .fill([box(13, 8, 2, 3), box(17, 8, 2, 3)], 'ink')
        .fill([polygon('11,6 15,7 15,8'), polygon('17,8 17,7 21,6')], 'ink');
    },
    1,
  ),
  ibbFulgrinfire: flying([18, 24], 3, 2, (c, frame) => flame(c, 9, 22, 14, [-3, 1, 3][frame], ['mist', 'white']), 1),
  ibbFirebol: flying([13, 11], 3, 2, fireball, 0),
  ibbSmolbol: flying(
    [20, 20],
    3,
    2,
    (c, frame) => {
      for (const [ring, color] of fire.entries()) {
        // The star has eight points and looks the same after 0.785 radians. It turns about 0.23 a
        // frame, so going from the third frame back to the first reads as another step forward, of
        // about 0.32.
        const turn = (frame / 3) * 0.7;
        c.fill(
          polygon(
            Array.from({ length: 16 }, (_, index) => {
              const angle = (index / 8) * Math.PI + turn;
              // The outer points of the three rings reach 9.6, 6.9 and 4.2 from the middle, so
              // even the largest stays inside the 20 pixel canvas.
              const far = (index % 2 ? 7.4 : 9.6) * (1 - ring * 0.28);
              return [10 + Math.cos(angle) * far, 10 + Math.sin(angle) * far];
            }),
          ),
          color,
        );
      }
    },
    0,
  ),
  ibbFirework: flying(
    [12, 34],
    3,
    2,
    (c, frame) => {
      c.fill([polygon('6,0 9,6 9,14 3,14 3,6')], 'white')
        .fill(box(8, 6, 1, 8), 'mist')
        .fill([box(3, 9, 6, 1)], 'fog');
      for (let y = 15; y < 34; y += 2) {
        // The trail narrows from 5 pixels below the rocket to 2 at its end.
        const wide = Math.max(1, 5 - Math.floor((y - 14) / 5));
        // y takes only odd values here, so y >> 1 counts 7, 8, 9 and so on, and neighbouring
        // sparks step left, middle and right. The frame moves that pattern along. The height is 2
        // in frames 0 and 2, where the rows touch, and 1 in frame 1, where gaps open.
        c.fill(
          box(6 - wide / 2 + (((y >> 1) + frame) % 3) - 1, y, wide, 1 + ((y + frame) % 2)),
          y < 20 ? 'white' : y < 27 ? 'mist' : 'fog',
        );
      }
    },
    0,
  ),
  // A dark rock with craters. The air before it is white-hot, and its fire streams far behind.
  ibbMeteor: flying(
    [26, 64],
    3,
    2,
    (c, frame) => {
      const lick = [-2, 2, 0][frame];
      // The lick moves the tip fully and the shoulders by less than a third of it, while both ends
      // at row 50 stay fixed. The tail can thus sway without coming away from the glow around the
      // rock.
      const tail = (half: number, top: number, side: number) =>
        polygon([
          [13 - half, 50],
          [13 - half * 0.8 + lick * 0.3, top + 22],
          [13 - half * 0.5, top + 26],
          [13 + side + lick, top],
          [13 + half * 0.4, top + 20],
          [13 + half * 0.8 - lick * 0.3, top + 14],
          [13 + half, 50],
        ]);
      // The glows shrink from 12.6 to 9 while their centres sink from row 51 to 54, so their lower
      // edges nearly meet at row 63. That packs the colors tightly in front and spreads them out
      // behind.
      c.fill([tail(12, 0, 0), ellipse(13, 51, 12.6)], 'cherry')
        .fill([tail(9.4, 13, 1), ellipse(13, 52, 11)], 'rose')
        .fill([tail(6, 24, -1), ellipse(13, 53, 10)], 'honey')
        .fill(ellipse(13, 54, 9), 'cream')
        .fill(polygon('3,44 9,37 15,39 21,38 24,46 22,54 16,56 13,60 6,57 2,50'), 'ink')
        .part(['fog', 'bone', 'white'], polygon('4,44 9,38 15,40 20,39 23,46 21,53 16,55 13,59 7,56 3,50'), {
          depth: 4,
          line: false,
          rim: 1,
        });
      // It is of the same china as Vexalon, and has been mended with gold before.
      const cracks = ['9,39,.7 12,45,.7 8,50,.7 10,57,.7', '12,45,.7 17,47,.7 21,44,.7', '17,47,.7 16,53,.7'];
      // The second crack starts at (12, 45) on the first, and the third at (17, 47) on the second,
      // so they branch like one break.
      c.fill(cracks.map(rope), 'amber');
    },
    0,
  ),
  ibbBomb: flying([15, 16], 2, 2, (c, frame) => roundBomb(c, frame === 1), 0),
  ibbNuker: bullet(
    [12, 21],
    c =>
      c
        .fill([polygon('1,1 4,3 4,7 1,6'), polygon('11,1 8,3 8,7 11,6')], 'mist')
        .fill(box(5, 0, 2, 6), 'mist')
        .part(white, [ellipse(6, 12, 4, 7), polygon('3,14 9,14 6,21')], plain)
        .fill([box(2, 9, 8, 2)], 'signalRed'),
    0,
  ),
  ibbLithium: flying(
    [10, 15],
    4,
    3,
    (c, frame) =>
      c
        .fill(box(3, 0, 4, 15), 'white')
        .part(white, box(0, 4, 10, 7), plain)
        .fill([box(3, 0, 4, 1), box(3, 14, 4, 1)], 'fog')
        .fill(box(1 + frame * 2, 6, 2, 3), 'signalRed')
        .fill(box(3, 2, 4, 1), 'mist'),
    0,
  ),
  ibbLiteralBullet: bullet(
    [20, 24],
    c =>
      c
        // So small as it is shown, only its light and its band can be told.
        .part(['honey', 'white', 'white'], [ellipse(10, 9, 7, 9), box(3, 9, 14, 5)], { depth: 3, line: false })
        .fill(box(2, 14, 16, 4), 'amber')
        .part(gold, box(2, 18, 16, 6), { depth: 3, line: false }),
    0,
  ),
  ibbBoxBullet: bullet(
    [22, 22],
    c => {
      // A wider cross in sand under the white one leaves a thin rim, without which white would
      // fade into the cream boards.
      crate(c).fill([rope('4,4,1.9 18,18,1.9'), rope('18,4,1.9 4,18,1.9')], 'sand');
      // The fittings come last and cover the ends of the cross.
      corners(c.fill([rope('4,4,1.3 18,18,1.3'), rope('18,4,1.3 4,18,1.3')], 'white'));
    },
    0,
  ),
  ibbBoxBulletUp: bullet(
    [22, 22],
    c => {
      // Here the fittings come first, since the arrow keeps clear of them and goes on top.
      corners(crate(c))
        .fill([polygon('11,3 18,11 4,11'), box(8, 11, 6, 8)], 'white')
        .fill([polygon('11,4 17,11 5,11'), box(9, 11, 4, 7)], 'violet');
    },
    0,
  ),
  // Steel: no shot breaks it.
  ibbBoxBulletSolid: bullet(
    [22, 22],
    c => {
      c.part(white, box(0, 0, 22, 22), { depth: 2, line: false })
        .fill([box(3, 3, 16, 1), box(3, 3, 1, 16)], 'fog')
        .fill([box(4, 18, 15, 1), box(18, 4, 1, 15)], 'mist');
      // The rivets fill columns 5 to 6 and 15 to 16, five pixels from either side, with one dark
      // pixel at the upper left of each.
      for (const x of [5, 15]) for (const y of [5, 15]) c.fill(box(x, y, 2, 2), 'fog').set(x, y, 'iron');
      edged(c, 'slate');
    },
    0,
  ),
  ibbBoxBulletSplode: bullet(
    [22, 22],
    c => {
      c.fill(box(0, 0, 22, 22), 'ink')
        .fill(box(2, 2, 18, 18), 'signalRed')
        .fill(burst(11, 11, 9, 9, 8, 0.5), 'signalYellow')
        .fill(ellipse(11, 11, 3), 'white');
    },
    0,
  ),
  ibbCrosshair: bullet(
    [80, 80],
    c => {
      for (const [far, color] of [
        [38, 'white'],
        [25, 'mist'],
      ] as const)
        c.fill([ellipse(40, 40, far), without(ellipse(40, 40, far - 4))], color);
      // The bars stop 18 short of the middle, just inside the inner ring, whose hole has a radius
      // of 21. The square in the centre therefore stands alone.
      c.fill([box(38, 0, 4, 22), box(38, 58, 4, 22), box(0, 38, 22, 4), box(58, 38, 22, 4)], 'white').fill(
        box(37, 37, 6, 6),
        'white',
      );
    },
    0,
  ),
  ibbWarningreticle: flying(
    [40, 40],
    4,
    2,
    (c, frame) => {
      // The ring tightens from 18 to 15 over the four frames. The ticks below are measured from
      // the same value, so they close in with it and always cross it.
      const far = 18 - frame;
      c.fill([ellipse(20, 20, far), without(ellipse(20, 20, far - 2))], 'white');
      for (let corner = 0; corner < 4; corner++) {
        // Starts on the diagonals, a quarter turn apart, and adds 0.2 radians a frame.
        const angle = (corner / 4) * Math.PI * 2 + Math.PI / 4 + frame * 0.2;
        const [x, y] = [Math.cos(angle), Math.sin(angle)];
        c.fill(
          rope([
            [20 + x * (far - 6), 20 + y * (far - 6), 1.2],
            [20 + x * (far + 1), 20 + y * (far + 1), 1.6],
          ]),
          'white',
        );
      }
    },
    0,
  ),
  ibbExplosion: bullet([96, 99], cloud, 1),
  ibbExBombBlastCore: flying(
    [40, 40],
    8,
    2,
    (c, frame) => {
      // How far the burst reaches in each frame. Its peak of 19 stays within the 20 pixels between
      // the middle and the edge.
      const far = [8, 14, 19, 18, 16, 13, 10, 6][frame];
      const shape = (size: number) => burst(20, 20, size, size, 8, 0.7);
      c.fill(shape(far), 'signalOrange')
        .fill(shape(far * 0.78), 'signalYellow')
        .fill(shape(far * 0.52), 'white');
      // From frame 5 a hole opens in the middle, 2.5 wide in radius and then 5, while the burst
      // shrinks from 13 to 10. In the last frame the hole's 7.5 exceeds the reach of 6, and the
      // burst is gone. The ray begins to leave its near end in the same frame. The centre is 19.5
      // because the columns run from 0 to 39.
      if (frame > 4)
        c.fill([shape(far), without(ellipse(20, 20, 40))], 'ink').each((value, x, y) =>
          Math.hypot(x - 19.5, y - 19.5) < (frame - 4) * 2.5 ? 0 : value,
        );
    },
    0,
  ),
  ibbExBombBlastRay: flying([320, 10], 8, 2, ray, 0),
  ibbExHeart: flying(
    [16, 18],
    2,
    6,
    (c, frame) =>
      c
        .part(['cherry', 'coral', 'white'], [ellipse(5, 7, 4.4), ellipse(11, 7, 4.4), polygon('1,8 15,8 8,17')], {
          depth: 2,
          line: false,
        })
        .part(steel, [box(4, 0, 3, 4), box(9, 1, 3, 3)], plain)
        .fill([box(7, 4, 2, 11)], 'wine')
        .fill([box(3, 6, 2, 2), box(11, 9, 2, 2), box(4, 10, 2, 1)], frame ? 'white' : 'honey'),
    1,
  ),
  ibbSoap: bullet([26, 18], c =>
    c
      .part(['rose', 'blush', 'white'], [box(3, 6, 20, 9), box(2, 7, 22, 7)], { depth: 2, line: false })
      .fill(box(7, 9, 12, 3), 'rose')
      .part(bone, [ellipse(19, 4, 3), ellipse(13, 3, 2), ellipse(23, 8, 2)], plain),
  ),
  ibbRope: bullet(
    [10, 120],
    c => {
      c.fill(box(2, 0, 6, 120), 'cream');
      // Starting above the top edge gives the first rows their share of a stripe. The step of 6
      // divides 120, so the twist arrives at the bottom in the same phase in which it began at the
      // top.
      for (let y = -4; y < 120; y += 6)
        c.fill(
          polygon([
            [2, y + 5],
            [8, y],
            [8, y + 2],
            [2, y + 7],
          ]),
          'sand',
        );
      c.fill(pair(5, box(0, 2, 3, 4), box(0, 114, 3, 4)), 'cream');
    },
    0,
  ),
};
