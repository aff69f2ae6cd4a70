/*
 * Draws the animals that serve as bullets, with a few things such as cheese and a feather, and
 * gathers them in one table of pictures. Most entries hand a size and a drawing function to bullet
 * or flying, which ignore what that function returns and add the dark rim after it has run. Shapes
 * are painted in the order of the chain, so what lies behind comes first. In the moving pictures
 * the frame number alone decides the pose, and nothing is carried over from one frame to the next.
 * The paws and the spider's outline go to still as finished canvases instead.
 */
import { blob, box, Canvas, ellipse, pair, polygon, rope, still, without } from '#art/kit';
import type { Pictures } from '../forms';
import { stuff } from '../materials';
import { bullet, contour, flying } from './forms';

const { white, bone } = stuff;
/**
 * For small parts. Without "as const" the type of line would widen to boolean, while elsewhere the
 * option takes a colour name or false.
 */
const plain = { depth: 1, line: false } as const;

const spider = (c: Canvas) => {
  // Each string is one left leg from hip to foot, as x, y and thickness at three points. pair(11,
  // …) adds the right side about the middle of the 22-wide canvas. The legs go first so that the
  // body covers their hips.
  const legs = ['8,8,.9 4,4,.9 2,7,.9', '8,9,.9 3,8,.9 1,12,.9', '8,12,.9 3,14,.9 2,18,.9', '9,13,.9 6,17,.9 7,20,.9'];
  return c
    .fill(pair(11, ...legs.map(leg => rope(leg))), 'mist')
    .part(white, [ellipse(11, 12.5, 4.6, 5.4), ellipse(11, 6.5, 3, 3)], plain)
    .fill([box(9, 5, 1, 2), box(12, 5, 1, 2)], 'ink')
    .fill(polygon('9,10 13,10 11,12.5 13,15 9,15 11,12.5'), 'coral');
};

const paw = (c: Canvas) =>
  c
    .part(bone, [box(13, -1, 22, 20), ellipse(24, 24, 19, 13), rope('7,24,5 4,31,4')], { depth: 3, line: false })
    .part(bone, [ellipse(11, 35, 5, 6), ellipse(20, 39, 5, 6.5), ellipse(29, 39, 5, 6.5), ellipse(38, 35, 5, 6)], {
      depth: 2,
      line: 'fog',
    })
    .fill(
      [
        ellipse(24, 27, 8, 5),
        ellipse(11, 36, 2, 3),
        ellipse(20, 40, 2, 3),
        ellipse(29, 40, 2, 3),
        ellipse(38, 36, 2, 3),
      ],
      'blush',
    )
    .fill([box(12, 3, 24, 2), box(12, 8, 24, 2)], 'fog');

const drawnPaw = () => {
  const c = new Canvas(48, 48);
  paw(c);
  // Two outlines match the default rim of bullet. The paw doesn't pass through bullet, since it
  // has to stay a canvas that can also be upended.
  return c.outline('ink').outline('ink');
};

/** Two wings that beat over a small body: up, or flat at its sides. */
const insect = (c: Canvas, up: boolean) =>
  up
    ? c.rows(0, 0, ['.ff..ff.', 'fwwffwwf', '.fwwwwf.', '..wwwww.', 'wowwwwww', '.wwwwww.'])
    : c.rows(0, 0, ['........', '........', '.ffffff.', 'ffwwwwff', 'wowwwwww', '.wwwwww.']);

/**
 * ibbFrogfly shows how size and rim go together: its rows are 8 by 6 pixels, they sit at 1,1 and
 * get a rim of one, hence 10 by 8. Its wings are up on frame 0, where !frame is true.
 */
export const creatures: Pictures = {
  ibbFrogfly: flying([10, 8], 2, 1, (c, frame) => c.put(insect(c.blank(), !frame), 1, 1), 1),
  ibbRoachfly: flying([14, 11], 2, 2, (c, frame) =>
    c
      .fill(rope(frame ? '9,4,.6 12,2,.6' : '9,4,.6 12,3,.6'), 'mist')
      .part(white, ellipse(6.5, 5.5, 4.6, 2.6), plain)
      .fill(box(2, 5, 6, 1), 'fog')
      .fill(frame ? [box(3, 8, 1, 1), box(7, 8, 1, 1)] : [box(5, 8, 1, 1), box(9, 8, 1, 1)], 'white')
      .set(9, 5, 'ink'),
  ),
  ibbFroglegs: bullet([34, 26], c =>
    c
      .fill(rope('21,13,2.4 28,10,1.8 29,15,1.5 33,18,1.2 31,19,1'), 'mist')
      .fill(rope('20,14,2.6 26,16,1.9 24,20,1.5 30,23,1.3 28,24,1'), 'white')
      .fill(rope('11,14,1.6 7,19,1.3 3,19,1.2'), 'white')
      .part(white, [blob('1,9.6 6,6.4 13,6 20,9 24,13 20,17 12,16 4,12.6'), ellipse(9.6, 4.6, 3)], plain)
      .fill(box(8, 3, 2, 3), 'ink')
      .fill(rope('2,10.6,.5 11,10.6,.5'), 'fog'),
  ),
  ibbFrogstop: bullet([34, 24], c =>
    c
      .part(white, [blob('1,9 6,6 13,5 21,8 29,15 30,21 14,21 8,15 3,12'), ellipse(9.6, 4, 3.2)], plain)
      .part(white, [ellipse(24, 17, 6.2, 4.4), rope('26,20.6,1.4 16,20.6,1.2')], { depth: 1, line: 'fog' })
      .fill(rope('11,14,1.9 10,20.4,1.4 5,21,1.1'), 'white')
      .fill(box(8, 3, 2, 3), 'ink')
      .fill(rope('2,10,.5 12,10,.5'), 'fog'),
  ),
  // What hurts is white; the cold gleam around it only makes it a star.
  ibbFrogstar: flying(
    [6, 6],
    4,
    2,
    (c, frame) => {
      // Frame 1 is the large star, frames 0 and 2 are the small one. Frame 3 fails both tests and
      // draws nothing, so the star goes out before it starts again.
      if (frame === 1) c.rows(0, 0, ['..QQ..', '.wwww.', 'QwwwwQ', 'QwwwwQ', '.wwww.', '..QQ..']);
      else if (frame < 3) c.rows(0, 0, ['......', '..QQ..', '.QwwQ.', '.QwwQ.', '..QQ..', '......']);
    },
    0,
  ),
  ibbHypno: flying([50, 39], 4, 3, (c, frame) => {
    c.part(white, [ellipse(26, 31, 20, 10), box(6, 32, 40, 7)], { depth: 3, line: false })
      .part(white, pair(25, ellipse(7, 32, 6.6, 6), box(1, 36, 12, 3)), { depth: 1, line: 'fog' })
      .part(white, [ellipse(16, 14.5, 15, 7), ellipse(8.5, 6.5, 6.5), ellipse(23.5, 6.5, 6.5)], {
        depth: 2,
        line: 'fog',
      });
    // Both eyes get the same spiral, pixel by pixel, over a square of ten by ten round x, 6.
    for (const x of [8, 23])
      for (let j = -5; j < 5; j++)
        for (let i = -5; i < 5; i++) {
          // The half measures from the middle of a pixel, which keeps the disc even on both sides.
          // The limit of 5.1 rounds the square off: 4.5 by 1.5 is 4.74 away and stays, 4.5 by 2.5
          // is 5.15 away and goes.
          const far = Math.hypot(i + 0.5, j + 0.5);
          if (far > 5.1) continue;
          // The spiral gains one turn per 3.4 pixels outwards and loses one per full circle. A
          // frame adds a quarter, so after four frames the fraction is back where it was and the
          // loop has no jump. At i 2, j 0 wind is about 0.72, which is ink; two frames later it is
          // 1.22, whose fraction 0.22 is purple.
          const wind = far / 3.4 - Math.atan2(j + 0.5, i + 0.5) / (Math.PI * 2) + frame / 4;
          // Subtracting the floor gives a fraction from 0 up to 1 even where wind is negative. At
          // i -1, j 0 on frame 0 it is -0.17 and becomes 0.83, thus ink; a plain remainder would
          // stay below 0.55 and turn purple.
          c.set(x + i, 6 + j, wind - Math.floor(wind) < 0.55 ? 'signalPurple' : 'ink');
        }
    c.fill(rope('5,15,.6 16,18,.6 27,15,.6'), 'ink');
  }),
  // Pale, for it hurts: green is for what does good, such as a frog that has eaten.
  ibbLily: bullet([41, 24], c =>
    c
      .fill(box(18, 12, 5, 12), 'mist')
      .part(white, [ellipse(20.5, 9, 18.5, 7), without(polygon('20,9 30,0 38,0 38,3'))], { depth: 2, line: false })
      .fill(
        [rope('20,9,.6 5,10,.6'), rope('20,9,.6 14,14,.6'), rope('20,9,.6 31,13,.6'), rope('20,9,.6 12,4,.6')],
        'fog',
      )
      .part(['rose', 'blush', 'white'], [ellipse(29, 4, 4, 2.4), ellipse(29, 3, 2, 3)], plain),
  ),
  ibbTongue: bullet(
    [7, 100],
    c =>
      c
        .fill(box(2, 3, 3, 97), 'blush')
        .fill(box(2, 3, 1, 97), 'white')
        .part(['rose', 'blush', 'white'], ellipse(3.5, 3, 3, 3), plain),
    0,
  ),
  ibbYurvo: flying([20, 24], 4, 4, (c, frame) => {
    // Head, hat and trunk sway by one pixel while the hem of the coat stays put. The list needs an
    // entry for each of the four frames, or the coordinates become NaN. Frames 1 and 3 come out
    // the same: upright, with the left hand raised.
    const lean = [-1, 0, 1, 0][frame];
    const up = frame % 2;
    c.fill([box(6 + (up ? 1 : 0), 19, 2, 3), box(12 - (up ? 1 : 0), 19, 2, 3)], 'mist')
      .fill([rope(`6,13,.8 2,${up ? 9 : 15},.8`), rope(`14,13,.8 18,${up ? 15 : 9},.8`)], 'mist')
      .part(
        white,
        [ellipse(10 + lean, 14, 5, 6), polygon('5,14 9,14 7,22 4,20'), polygon('11,14 15,14 16,20 13,22')],
        plain,
      )
      .fill(box(9 + lean, 11, 2, 6), 'ink')
      .part(white, ellipse(10 + lean, 7.5, 4, 3.6), plain)
      .part(['clay', 'sand', 'cream'], [ellipse(10 + lean, 4.6, 5.4, 2.4), box(9 + lean, 1, 2, 3)], plain)
      .fill([box(8 + lean, 7, 1, 2), box(11 + lean, 7, 1, 2)], 'ink')
      .fill(
        pair(
          10 + lean,
          rope([
            [6 + lean, 4, 0.6],
            [3 + lean, 1, 0.6],
          ]),
        ),
        'mist',
      );
  }),
  ibbStarfly: flying([20, 20], 2, 3, (c, frame) => {
    // Wings like those of the moths that send it.
    if (frame)
      c.fill(pair(10, polygon('10,8 0,6 2,12 10,13')), 'orchid').fill(
        pair(10, polygon('10,9 2,7 4,11 10,12')),
        'lilac',
      );
    else c.fill(pair(10, polygon('9,11 3,0 0,8 7,14')), 'orchid').fill(pair(10, polygon('8,10 3,2 2,8 7,12')), 'lilac');
    // The body covers the roots of the wings, so it has to follow them. It is the same in both
    // frames.
    c.fill(polygon('10,3 12.4,8 17,9.4 13.4,12.4 14,17 10,15 6,17 6.6,12.4 3,9.4 7.6,8'), 'white');
    c.fill([box(8, 10, 1, 2), box(11, 10, 1, 2)], 'ink');
  }),
  ibbSpider: bullet([22, 22], spider, 1),
  // Uses the same function and size as ibbSpider, so the line falls exactly on the edge of the
  // spider it announces. This needs spider to return its canvas.
  ibbSpiderOutline: () => still(contour(spider(new Canvas(22, 22)))),
  ibbBird: flying(
    [26, 20],
    4,
    3,
    (c, frame) => {
      c.fill(polygon('5,11 0,8 1,13'), 'mist')
        .part(white, [ellipse(11, 11, 8, 4.4), ellipse(18.5, 8.5, 4)], plain)
        .fill(polygon('22,8 26,9.5 22,10.5'), 'honey')
        .fill(box(19, 7, 2, 2), 'ink');
      // Height of the wing tip: up, half down, down, half up. The rear corner hangs two pixels
      // below it, except on frame 2, where 18 + 2 would touch the bottom edge at 20 and leave no
      // row for the rim; there it is 16.
      const tip = [1, 6, 18, 12][frame];
      c.part(
        white,
        polygon([
          [7, 10],
          [15, 10],
          [10, tip],
          [5, tip + (frame === 2 ? -2 : 2)],
        ]),
        { depth: 1, line: 'fog' },
      );
    },
    1,
  ),
  ibbBirdfront: flying(
    [20, 11],
    4,
    3,
    (c, frame) => {
      // The tip spans one pixel either way, so 1 to 9 keeps it within the eleven rows.
      const tip = [1, 4, 9, 6][frame];
      c.fill(
        pair(
          10,
          polygon([
            [9, 5],
            [8, 8],
            [1, tip + 1],
            [1, tip - 1],
          ]),
        ),
        'mist',
      )
        .part(white, ellipse(10, 6, 3.4, 3.6), plain)
        .fill([box(8, 5, 1, 1), box(11, 5, 1, 1)], 'ink')
        .fill(box(9, 6, 2, 2), 'honey');
    },
    1,
  ),
  ibbMouse: flying(
    [30, 20],
    4,
    2,
    (c, frame) => {
      // The feet move in opposite directions from fixed hips: on frame 1 they stand at 5 and 23,
      // stretched, on frame 3 at 9 and 19, gathered. Frames 0 and 2 are alike.
      const reach = [0, 2, 0, -2][frame];
      c.fill(rope('22,14,.9 26,10,.8 25,6,.8 28,3,.7'), 'blush')
        .fill(
          [
            rope([
              [9, 15, 1],
              [7 - reach, 18, 0.9],
            ]),
            rope([
              [19, 15, 1],
              [21 + reach, 18, 0.9],
            ]),
          ],
          'mist',
        )
        .part(white, [ellipse(15.5, 12.5, 8.4, 5.2), polygon('1,14 9,7 13,15 6,17')], { depth: 2, line: false })
        .part(['rose', 'blush', 'white'], ellipse(10, 6.5, 3.2), { depth: 1, line: 'fog' })
        .fill(box(5, 11, 2, 2), 'ink')
        .fill(box(1, 13, 2, 2), 'rose');
    },
    1,
  ),
  ibbYarn: flying(
    [70, 25],
    4,
    3,
    (c, frame) => {
      // A wave that runs away from the ball and swings wider towards the loose end, from 1 pixel
      // to 4.85. Each frame moves it by a quarter of a period, so four frames close the loop. The
      // last x is 69, just inside the width of 70.
      const trail = Array.from({ length: 12 }, (_, index) => [
        14 + index * 5,
        17 + Math.sin(index * 0.9 - (frame * Math.PI) / 2) * (1 + index * 0.35),
        0.9,
      ]);
      c.fill(rope(trail), 'mist').part(white, ellipse(12, 12, 11), { depth: 3, line: false });
      // A mask that is never put on the picture: it only tells which points lie on the ball. Half
      // a pixel smaller than the ball, it keeps the strands off the edge.
      const ball = c.blank().fill(ellipse(12, 12, 10.5), 'white');
      for (let wind = -3; wind <= 3; wind++) {
        const turn = (frame * Math.PI) / 2;
        // A step of 0.04 moves less than half a pixel along the strand, so no gaps appear.
        for (let t = -1; t <= 1; t += 0.04) {
          // The square bends the strand: for wind 1, u is 3.1 in the middle and 5.1 at both ends.
          const u = wind * 3.1 + t * t * 2;
          const v = t * 11;
          // Turns the point about the centre of the ball, 12,12. Strands that stand upright on
          // frame 0 lie flat on frame 1.
          const [x, y] = [12 + u * Math.cos(turn) - v * Math.sin(turn), 12 + u * Math.sin(turn) + v * Math.cos(turn)];
          if (ball.get(Math.floor(x), Math.floor(y))) c.set(x, y, 'fog');
        }
      }
    },
    1,
  ),
  ibbCheese: bullet([20, 22], c =>
    c
      .part(['amber', 'honey', 'cream'], polygon('2,20 2,12 15,2 18,5 18,20'), { depth: 2, line: false })
      .fill(polygon('2,12 15,2 18,5 18,8 2,14'), 'cream')
      .fill([ellipse(7, 17, 2), ellipse(13, 12.5, 2.2), ellipse(14.5, 18, 1.4)], 'amber'),
  ),
  // Violet along its quill, as Zenthra's own are.
  ibbFeather: bullet(
    [19, 9],
    c =>
      c
        .rows(1, 1, [
          '..........wwwww..',
          '.....wwwwwwwwwww.',
          '...wwww.....wwwww',
          '........wwwwwwww.',
          '....ww.wwwww.ww..',
          '....ww..www......',
        ])
        .fill(
          [box(8, 3, 5, 1), box(1, 4, 8, 1), box(10, 1, 1, 1), box(5, 2, 1, 1), box(3, 3, 1, 1), box(4, 5, 1, 1)],
          'orchid',
        ),
    1,
  ),
  ibbPaw: () => still(drawnPaw()),
  // Both paws come from drawnPaw, so a change to the drawing or its rim reaches both. Each call
  // makes its own canvas, so turning this one leaves the other alone.
  ibbPawInverted: () => still(drawnPaw().upended()),
};
