/*
 * Paints a large cast of animals, foods and talking objects, and exports them as one table of
 * pictures. Ordinary figures are drawing functions, or factories that return one, and are handed
 * to resident or, for a view from behind, to dancer. The onion and the patrolling guards assemble
 * canvases of their own and finish them with animation or still. Factories carry what differs
 * between relatives, such as a colour ramp, a hat or a pose, so a change in one reaches every
 * picture made from it. Frame tables with four entries go with pictures registered for four
 * frames.
 */
import { animation, blob, box, Canvas, ellipse, lathe, pair, polygon, type Ramp, rope, still, where } from '#art/kit';
import { cable, hemp } from '../forms';
import { stuff } from '../materials';
import { face } from '../portraits/face';
import { moodOf } from '../portraits/moods';
import { type Draw, dancer, gaze, resident } from './resident';

const {
  amber,
  aqua,
  bark,
  bone,
  cherry,
  clay,
  cobalt,
  copper,
  coral,
  cream,
  gold,
  ice,
  iron,
  jade,
  leaf,
  lilac,
  lime,
  magenta,
  mint,
  orchid,
  plum,
  rose,
  rust,
  sand,
  sky,
  slate,
  steel,
  teal,
  white,
} = stuff;

const pepper: Draw = (c, { talks }) => {
  c.part(cherry, [ellipse(9, 26, 2.4, 1.4), ellipse(16, 26, 2.4, 1.4)], { depth: 0 });
  c.part(cherry, lathe(12.5, '6,6 10,9.4 17,8 24,5'), { depth: 3 });
  c.fill([rope('9,7,.6 8,14,.7'), rope('16,7,.6 17,14,.7')], 'wine');
  c.part(leaf, [lathe(12.5, '4,4 6,5.6 7,5'), rope('12,4,1.2 14.6,2.4,1.1')], { depth: 1 });
  gaze(c, 12.5, 11, talks, { gap: 4, look: 'angry' });
};
const squirrel: Draw = (c, { frame, talks }) => {
  c.part(rust, rope('20,26,3 26,21,4.3 26,11,4.5 23.6,5,2.4'), { depth: 2 });
  c.part(cream, blob('20,6 24,2 28,3 27,8'), { depth: 0 });
  c.part(rust, [lathe(13, '15,4.4 21,6.4 29,5.6'), ellipse(13, 11, 6.4, 5.6), pair(13, polygon('15,6 18,1 19,8'))], {
    depth: 2,
  });
  c.part(teal, lathe(13, '19,4.6 28,5.4'), { depth: 1 });
  // The brush swings up by one pixel on odd frames. The end of the stick and the bristles subtract
  // the same amount, which keeps them joined; the end in the paw stays at 7,21.
  gaze(c, 13, 9, talks, { gap: 4 })
    .rows(9, 22, ['R..y', '..L.', 'q..R'])
    .fill(rope(`7,21,.9 3,${15 - (frame % 2)},.9`), 'clay')
    .rows(2, 12 - (frame % 2), ['VV', 'VV']);
};
/** Those behind the hotel's desks are tall enough to look over them. */
const umbrellaStand: Draw = (c, { talks }) => {
  // The umbrellas come before the stand. Their shafts start at row 16 and the stand at row 12, so
  // the lower ends vanish inside it.
  for (const [x, tone] of [
    [8, 'cherry'],
    [13, 'cobalt'],
    [18, 'moss'],
  ] as const)
    c.fill(rope(`${x},16,1.2 ${x - 1},5,1.4 ${x + 1},2,.9 ${x + 3},3,.8`), tone);
  c.part(copper, lathe(13, '12,8 16,7 36,7 42,8.4'), { depth: 3 });
  c.part(gold, box(5, 12, 16, 2), { depth: 0 });
  gaze(c, 13, 17, talks, { gap: 4 }).rows(10, 24, ['C..C', 'CCCC', 'C..C']);
};
const tureen: Draw = (c, { frame, talks }) => {
  c.part(white, lathe(14, '12,10 18,11 25,8 30,5.4 42,7'), { depth: 3 });
  // A ring made from a distance test: pixels between 1.3 and 3.5 from the centre pass, and the
  // rest stays open as the hole of the handle. The pair puts the second handle on the other side
  // of x = 14.
  c.part(
    white,
    pair(
      14,
      where((x, y) => Math.abs(Math.hypot(x - 23.6, y - 17) - 2.4) < 1.1),
    ),
    { depth: 0 },
  );
  // The lid rattles up by a row on odd frames. Its three heights and the knob on the next line
  // move together, while the bowl stays.
  c.part(white, lathe(14, `${5 - (frame % 2)},2 ${8 - (frame % 2)},8 ${11 - (frame % 2)},10.4`), { depth: 2 });
  c.part(gold, ellipse(14, 3.6 - (frame % 2), 2, 1.8), { depth: 0 });
  gaze(c, 14, 16, talks, { gap: 5 })
    .rows(6, 24, ['.S..S..S..S.S..S', 'S.SS.SS.SS.S.SS.'])
    .fill(rope('8,5,.8 7,2.4,.8'), 'mist');
};
/**
 * The three fires that use this differ in their two ramps alone. They leave tall at 28, from which
 * the foot, the core at row 19 and the face at row 16 are worked out.
 */
const flame =
  (tone: Ramp, core: Ramp, tall = 28): Draw =>
  (c, { frame, talks }) => {
    // Lick pushes the tip sideways and moves the two side tongues against each other. On frame 1
    // it is 2: the tip goes to x = 13, the right tongue sinks to row 8, and the left one rises to
    // row 6.
    const lick = [0, 2, 1, -1][frame % 4];
    c.part(
      tone,
      blob(`${11 + lick},1 15,8 20,${6 + lick} 21,17 18,${tall - 2} 11,${tall} 4,${tall - 2} 1,17 3,${8 - lick} 7,11`),
      { depth: 2 },
    );
    c.part(core, ellipse(11, tall - 9, 6, 6.4), { depth: 1, line: false });
    gaze(c, 11, tall - 12, talks, { gap: 3 });
  };
/** Its end stands up from the coil, alight. */
const burningRope: Draw = (c, { frame, talks }) => {
  const lick = [0, 1, 2, 1][frame % 4];
  hemp(c, '20,34,1.8 23.6,33,1.7 25,30,1.6', 3);
  hemp(c, '4,33,2.3 13,34,2.4 22,33,2.3', 3.6);
  // The flames come before the cable below, so the end of the rope, which starts at row 13, covers
  // their foot at row 14 and they seem to rise from it.
  c.part(coral, blob(`7,14 5,8 8,${4 + lick} 9,7 13,1 16,${6 - lick} 19,${3 + lick} 20,9 18,14`), { depth: 1 });
  c.fill(blob(`10,13 10,9 13,${5 + lick} 16,9 15,13`), 'honey');
  cable(c, { x: 13, top: 13, bottom: 31, half: 4.6, thick: 2.2 });
  gaze(c, 13, 17, talks, { gap: 3, look: 'wide', mouth: 5 });
};
const gramophone: Draw = (c, { talks }) => {
  c.part(gold, blob('12,17 8,12 1,9 3,2 14,1 21,4 18,12'), { depth: 3 });
  // The dark opening of the horn speaks as well: it grows from 5 by 3.4 to 6.4 by 4.6, while the
  // face on the box gets talks too.
  c.part(rust, ellipse(10, 6.6, talks ? 6.4 : 5, talks ? 4.6 : 3.4), { depth: 1 });
  c.part(clay, box(4, 20, 20, 11), { depth: 2 });
  c.part(slate, ellipse(14, 19.6, 9, 2), { depth: 0 });
  c.part(gold, rope('12,18,1.2 14,14,1.2'), { depth: 0 });
  gaze(c, 14, 23, talks, { gap: 5, look: 'tired' });
};
const mothTie: Draw = (c, { frame, talks, back }) => {
  // Frame is used here without a remainder, so the wing tips are at row 5 and then 6. More than
  // two frames would make them sink further each time.
  c.part(lilac, pair(15, blob(`18,13 27,${5 + frame} 29,14 26,24 19,22`)), { depth: 2 });
  c.fill(pair(15, ellipse(24, 13, 2.2)), 'violet');
  c.part(cream, [lathe(15, '13,4 20,5 30,3'), ellipse(15, 9, 6, 5.4)], { depth: 2 });
  c.part(clay, pair(15, rope('17,4,.7 20,2.4,.9')), { depth: 0, raw: true });
  // One function serves both views. From behind, a pattern on the back replaces the face and the
  // bow tie.
  if (back) c.rows(14, 16, ['s.s', '.s.', 's.s', '.s.']);
  else gaze(c, 15, 7, talks, { gap: 4 }).rows(11, 14, ['CC...CC', 'CCCcCCC', 'CC...CC']);
};
const cabinet: Draw = (c, { talks }) => {
  c.part(slate, [box(6, 33, 4, 3), box(14, 33, 4, 3)], { depth: 0 });
  c.part(steel, box(3, 4, 18, 29), { depth: 2 });
  // The middle drawer is his mouth: when he talks it grows from 14 to 20 wide, three pixels to
  // either side, as if pulled out. That is why gaze gets false and no mouth.
  for (const y of [6, 15, 24])
    c.part(steel, talks && y === 15 ? box(2, y, 20, 8) : box(5, y, 14, 8), { depth: 1, line: 'iron' });
  gaze(c, 12, 8, false, { gap: 5, mouth: false })
    .fill([box(10, 20, 4, 1), box(10, 29, 4, 1)], 'slate')
    .part(cherry, [polygon('11,13 13,13 14,21 12,23 10,21')], { depth: 0 })
    .part(bark, lathe(12, '1,5 4,5 5,8 6,8'), { depth: 1 });
};
const clamInTie: Draw = (c, { frame, talks, back }) => {
  // Gape lifts the upper shell and the eyes, and leaves the lower shell where it is.
  const gape = talks ? 3 : 1;
  c.part(teal, blob(`3,${17 - gape} 6,7 14,2 24,2 32,7 35,${17 - gape}`), { depth: 3 });
  // The ribs fan out from the middle: their lower ends move by 0.3 of the distance from x = 19, so
  // 11 leads to 8.6, 19 stays, and 27 leads to 29.4.
  for (const x of [11, 19, 27]) c.fill(rope(`${x},4,.7 ${x + (x - 19) * 0.3},${15 - gape},.7`), 'petrol');
  c.part(teal, blob('3,19 35,19 31,27 24,30 14,30 7,27'), { depth: 3 });
  if (back) return;
  // Centre and height change together so that the lower edge holds still: 18 - gape / 2 + 3 + gape
  // / 2 is 21 in both cases. The upper edge goes from row 14 to row 12 when he talks.
  c.part(cream, ellipse(19, 18 - gape / 2, 13, 3 + gape / 2), { depth: 0 });
  gaze(c, 19, 15 - gape, false, { gap: 6, mouth: false }).part(
    cherry,
    polygon(`17,21 21,21 ${22 + frame},29 19,32 16,29`),
    { depth: 1 },
  );
};
const nightCoat: Draw = (c, { frame, talks }) => {
  c.part(slate, lathe(13, '9,6 16,9 28,10 35,10.4'), { depth: 3 });
  c.part(['ink', 'ink', 'navy'], lathe(13, '12,3 20,5 34,5'), { depth: 0, line: 'iron' });
  // A handful of stars inside the coat, which twinkle by shifting down one row together on odd
  // frames.
  for (const [x, y] of [
    [11, 18],
    [15, 23],
    [10, 28],
    [14, 32],
    [16, 17],
  ] as const)
    c.set(x, y + (frame % 2), 'white');
  c.part(slate, [lathe(13, '2,4 6,5 7,9 8,9')], { depth: 1 });
  c.part(['ink', 'ink', 'pitch'], ellipse(13, 10.6, 5, 3.4), { depth: 0 });
  // There is no mouth in the dark of the hood. Speech shows as eyes that are two rows high and not
  // one.
  c.rows(10, 10, talks ? ['yy..yy', 'yy..yy'] : ['yy..yy']);
};
const gem =
  (tone: Ramp): Draw =>
  (c, { talks }) => {
    c.fill([rope('8,23,.9 8,29,.9 6,29,.8'), rope('15,23,.9 15,29,.9 17,29,.8')], 'ink');
    c.part(tone, polygon('11.5,1 21,9 18,20 11.5,25 5,20 2,9'), { depth: 3 });
    // The edges of the cut use the third entry of the gem's own ramp, so a gem in another tone
    // needs no second colour.
    c.fill([rope('3,10,.6 11.5,12,.6 20,10,.6'), rope('11.5,12,.6 11.5,24,.6')], tone[2]);
    gaze(c, 11.5, 12, talks, { gap: 4 });
  };
/**
 * 'none' matches neither test at the end and leaves the head bare. The hats come after the face,
 * because they sit on top of a head that has to be finished first.
 */
const paperDragon =
  (tone: Ramp, hat: 'none' | 'bowler' | 'ribbon'): Draw =>
  (c, { talks }) => {
    c.part(tone, rope('24,26,3 31,25,2 35,19,1.2'), { depth: 1 });
    c.part(tone, polygon('9,30 27,30 25,14 13,14'), { depth: 3 });
    c.part(cream, polygon('14,29 22,29 21,18 15,18'), { depth: 0, line: false });
    c.part(tone, [polygon('24,18 35,7 31,20'), polygon('12,18 1,7 5,20')], { depth: 1 });
    c.part(tone, [polygon('10,14 8,6 18,2 28,6 26,14 18,17')], { depth: 2 });
    c.fill(pair(18, polygon('23,4 27,1 26,6')), 'honey');
    gaze(c, 18, 7, talks, { gap: 5 });
    if (hat === 'bowler') c.part(slate, [lathe(18, '1,3 2.6,4.4 4,5'), box(11, 4, 14, 1.6)], { depth: 1 });
    if (hat === 'ribbon') c.rows(14, 1, ['RR...RR', 'RRRuRRR', 'RR...RR']);
  };
const gownLion =
  (grand: boolean): Draw =>
  (c, { talks }) => {
    c.part(grand ? magenta : rose, lathe(15, '20,5 24,6 31,11 39,13.4'), { depth: 3 });
    c.part(white, box(3, 37, 24, 2), {
      depth: 0,
    });
    // Scatters seven sparks without chance, so they don't jump from frame to frame. Multiplying by
    // 7 and taking the remainder by 9 gives the rows 28, 35, 33, 31, 29, 36 and 34, which all lie
    // above the white hem at row 37.
    if (grand) for (let spark = 0; spark < 7; spark++) c.set(6 + spark * 3, 28 + ((spark * 7) % 9), 'honey');
    // The mane is a circle with a wavy edge. The sine runs ten times round the angle, so the
    // radius swings between 7.5 and 9.7 and makes ten tufts.
    c.part(
      amber,
      where((x, y) => Math.hypot(x - 15, y - 13) < 8.6 + 1.1 * Math.sin(Math.atan2(y - 13, x - 15) * 10)),
      { depth: 2 },
    );
    c.part(sand, ellipse(15, 13.6, 5.6, 5.2), { depth: 1 });
    gaze(c, 15, 12, talks, { gap: 4, look: grand ? 'glad' : 'round', cheeks: grand }).rows(14, 15, ['oo']);
    if (grand) c.rows(10, 2, ['y.y.y.y.y', 'yyyyyyyyy', 'aaaaaaaaa'], { line: 'rust' });
  };
/**
 * Doesn't read the moment; the table turns the frame into these two arguments. Standing, frame 1
 * means ready. Walking, the frame picks a step from 0, 2, 0, -2 without a remainder, so that
 * picture has to keep to four frames.
 */
const gunner =
  (ready: boolean, step = 0): Draw =>
  c => {
    // Step moves the feet in opposite directions: 2 spreads them to x = 12 and 23, and -2 brings
    // them together at 16 and 19. The hips stay at 14 and 21.
    c.part(amber, [rope(`14,33,1 ${14 - step},40,1`), rope(`21,33,1 ${21 + step},40,1`)], { depth: 0 });
    c.part(jade, rope('10,26,3 4,22,3 3,15,2'), { depth: 1 });
    c.part(rust, lathe(17, '17,5 23,8.4 31,8 34,5'), { depth: 3 });
    c.part(cobalt, box(10, 26, 14, 2), { depth: 0 });
    // Barrel and arm test the same flag. Ready, the barrel points forward and the hand reaches up
    // to it; otherwise both hang down at his side.
    c.part(steel, ready ? rope('18,25,2 30.8,21.4,1.9') : rope('26,36,1.6 27,18,1.5'), { depth: 1 });
    c.part(rust, ready ? rope('21,20,2 26,23,1.9') : rope('21,20,2 25,26,1.8'), { depth: 1 });
    c.part(cherry, [ellipse(15, 4.6, 2.4, 3), ellipse(19, 4, 2.4, 3)], { depth: 1 });
    c.part(cream, [ellipse(18, 10, 5.6, 5.6), lathe(17.5, '13,5 17,7 20,5')], { depth: 2 });
    c.part(amber, polygon('23,9 29,11 23,13'), { depth: 0, raw: true });
    c.part(cherry, ellipse(22, 15, 1.6, 2.4), { depth: 0 });
    c.fill(box(12, 7, 11, 1), 'slate');
    c.rows(15, 8, ['ooo', '.oo']);
    c.rows(20, 9, ['oo', 'oo']);
  };
const bear: Draw = (c, { talks }) => {
  c.part(clay, [ellipse(10, 33, 4, 2), ellipse(20, 33, 4, 2)], { depth: 1 });
  c.part(clay, [lathe(15, '16,6 22,9.4 32,8.4'), ellipse(15, 11, 8, 7), pair(15, ellipse(22, 5, 3))], { depth: 3 });
  c.part(cream, ellipse(15, 14, 4, 2.8), { depth: 0, line: false });
  gaze(c, 15, 9, talks, { gap: 5 })
    .rows(14, 12, ['oo'])
    .part(rose, box(8, 21, 14, 10), { depth: 2 })
    .fill([box(14, 21, 2, 10), box(8, 25, 14, 2)], 'honey')
    .rows(12, 18, ['yy.yy', '.yyy.'])
    .part(clay, [ellipse(8, 25, 2.4), ellipse(22, 25, 2.4)], { depth: 1 });
};
const hen =
  (cornDog: boolean): Draw =>
  (c, { talks }) => {
    c.part(amber, [rope('14,27,.9 14,32,.9'), rope('20,27,.9 20,32,.9')], { depth: 0 });
    c.part(orchid, [ellipse(17, 20, 9.4, 8.4), rope('25,18,3 31,12,2')], { depth: 3 });
    c.part(orchid, ellipse(13, 9, 5.4, 5.4), { depth: 2 });
    c.part(cherry, [ellipse(11, 3.6, 2), ellipse(14, 3, 2)], { depth: 0 });
    c.part(amber, polygon('8,9 3,11 8,12'), { depth: 0, raw: true });
    gaze(c, 12, 7, talks, { gap: 2, look: 'tired', mouth: false })
      .part(cherry, box(21, 22, 9, 7), { depth: 1 })
      .fill(rope('22,22,.6 25,17,.6 29,22,.6'), 'wine')
      .rows(24, 24, ['yy']);
    // The stick is painted before what is on it, so its upper end disappears inside. The other
    // picture of the hen leaves out this line and is the same in all else.
    if (cornDog) c.fill(rope('7,24,.8 4,14,.8'), 'sand').part(copper, rope('4.6,16,2 3,9,2'), { depth: 1 });
  };
const drum: Draw = (c, { frame, talks }) => {
  const beat = frame % 2;
  c.part(cherry, [rope('12,31,2 12,35,2'), rope('24,31,2 24,35,2')], { depth: 1 });
  c.part(bone, pair(18, rope('25,12,2.6 30,8,2 30,2,1')), { depth: 1 });
  // A drum on its side: the skin is his face, with nails all round.
  c.part(cherry, ellipse(18, 21, 13, 12.4), { depth: 3 });
  // Fourteen steps of 0.449 make 6.286, almost exactly a full turn, so the nails are evenly
  // spaced. Another number of nails needs another angle. Their oval, 11.6 by 11, lies between the
  // skin at 10 by 9.4 and the shell at 13 by 12.4.
  for (let nail = 0; nail < 14; nail++)
    c.set(18 + 11.6 * Math.cos(nail * 0.449), 21 + 11 * Math.sin(nail * 0.449), 'honey');
  c.part(cream, ellipse(18, 21, 10, 9.4), { depth: 2, line: 'rust' });
  c.rows(12, 15, ['oo........oo', '.ooo....ooo.', '..oo....oo..', '..oo....oo..']);
  c.rows(
    12,
    22,
    talks
      ? ['.w........w.', 'owwooooooowwo'.slice(0, 12), '.ooCCCCCCoo.', '..oCCCCCCo..', '...oooooo...']
      : ['.w........w.', 'owwoooooowwo', '..o......o..'],
  );
  for (const side of [-1, 1]) {
    // The arms take turns: on even frames the left one is raised by three rows and the right one
    // is down, and on odd frames it is the other way round. Arm, stick and the head of the stick
    // all subtract up, so they move as one.
    const up = side > 0 ? 3 * beat : 3 - 3 * beat;
    c.part(cherry, rope(`${18 + side * 13},22,1.7 ${18 + side * 15.4},${17 - up},1.6`), { depth: 1 });
    c.fill(rope(`${18 + side * 15},${16 - up},.7 ${18 + side * 8},${9 - up},.7`), 'clay').fill(
      ellipse(18 + side * 8, 9 - up, 1.4),
      'sand',
    );
  }
};
const skater: Draw = (c, { frame, talks }) => {
  const glide = frame % 2 ? 2 : 0;
  c.part(amber, [rope(`13,25,.9 ${11 - glide},34,.9`), rope(`18,25,.9 ${20 + glide},34,.9`)], { depth: 0 });
  // The wheels take the same glide as the feet, so both skates stay under their legs. With glide
  // 2, the left foot is at x = 9, between wheels at 6 and 10.
  for (const x of [8 - glide, 12 - glide, 18 + glide, 22 + glide]) c.part(cherry, ellipse(x, 35.6, 1.5), { depth: 0 });
  c.part(mint, [ellipse(16, 20, 8, 6), rope('22,20,2.4 28,16,1.3')], { depth: 2 });
  c.part(mint, rope('11,17,1.8 9,11,1.6 12,6,2'), { depth: 1 });
  c.part(mint, ellipse(12, 6, 3.6, 3.2), { depth: 1 });
  c.part(amber, polygon('9,6 1,8 9,9'), { depth: 0, raw: true });
  c.fill(box(8, 3, 8, 1.6), 'magenta');
  c.rows(11, 5, ['wo', 'oo']);
  if (talks) c.rows(4, 9, ['aaaa']);
};
const toad: Draw = (c, { talks }) => {
  c.part(leaf, [ellipse(7, 26, 4.4, 2.2), ellipse(19, 26, 4.4, 2.2)], { depth: 1 });
  c.part(leaf, lathe(13, '10,7 16,10 26,9'), { depth: 3 });
  c.part(cream, ellipse(13, 21, 6, 4.6), { depth: 1, line: 'moss' });
  // He has had the same tie, and the same drink, for as long as there has been a bar.
  c.part(cherry, [polygon('10,15.6 16,15.6 13,17.6'), polygon('13,16 15,21 13,24 11,21')], { depth: 1 });
  c.part(leaf, [ellipse(13, 9.4, 9.6, 5.8), pair(13, ellipse(18.4, 5, 3.6))], { depth: 2 });
  c.rows(6, 3, ['wo..........ow', 'oo..........oo', 'oo..........oo']);
  c.rows(7, 10, talks ? ['oooooooooooo', '.oCCCCCCCCo.', '..oooooooo..'] : ['o..........o', '.oooooooooo.']);
  c.rows(20, 17, ['.www..', 'wwwww.', 'yyyyyy', 'ayyy.y', 'ayyyyy', 'aaaa..'], { line: 'rust' });
};
const telephone: Draw = (c, { frame, talks }) => {
  // Silent, the receiver lies still. Talking, it jumps to +1 when the remainder of the frame by
  // four is 1, and is at -1 otherwise, so it shakes about its resting place without passing
  // through it.
  const ring = talks ? (frame % 4 === 1 ? 1 : -1) : 0;
  c.part(clay, [box(5, 25, 18, 3), lathe(14, '28,2 34,2 36,6')], { depth: 2 });
  c.part(cherry, lathe(14, '10,6 15,8 24,9.4'), { depth: 3 });
  c.part(cream, ellipse(14, 17, 5, 4.6), { depth: 1 });
  gaze(c, 14, 15, talks, { gap: 3, mouth: 3 }).part(
    cherry,
    rope(`${5 + ring},8,2.4 ${14 + ring},5,1.6 ${23 + ring},8,2.4`),
    { depth: 1 },
  );
  if (talks) c.rows(0, 2, ['o..', '.o.', 'o..']).rows(25, 2, ['..o', '.o.', '..o']);
};
const waiter: Draw = (c, { frame, talks }) => {
  c.part(plum, rope('20,28,2.2 28,26,2.2 30,17,2 26,9,1.8 21,7,1.2'), { depth: 1 });
  c.part(gold, polygon('21,5 15,8 21,9'), { depth: 0, raw: true });
  c.part(slate, [rope('10,28,1.6 9,33,1.5'), rope('17,28,1.6 18,33,1.5')], { depth: 1 });
  c.part(plum, lathe(13.5, '15,5 21,6.6 29,6'), { depth: 2 });
  c.part(white, lathe(13.5, '17,2.6 28,3.4'), { depth: 0 });
  c.part(plum, ellipse(13.5, 11, 6, 5.4), { depth: 1 });
  // The tray and what stands on it rise together on odd frames. The arm doesn't move, and comes
  // last so that it lies over the tray.
  gaze(c, 13.5, 10, talks, { gap: 4 })
    .rows(11, 17, ['C.C', 'CCC'])
    .part(steel, ellipse(5, 17 - (frame % 2), 4, 1.2), { depth: 0 })
    .part(white, ellipse(5, 15 - (frame % 2), 2, 1.8), { depth: 0 })
    .part(plum, rope('8,21,1.5 5,19,1.4'), { depth: 0 });
};

// ---- Shalloto: an onion as large as a house, with lashes.

const onion = (state: 'cute' | 'wistful' | 'excited') => (breath: number) => {
  // Takes the state first and the breath second, so that the result for one state can be passed to
  // map over the frame numbers. It returns an outlined canvas, which the table then wraps in
  // animation or still.
  const c = new Canvas(64, 90);
  c.part(leaf, [rope('32,16,3 26,6,2.6 18,3,1.4'), rope('32,16,3 33,4,2.8'), rope('32,16,3 40,7,2.4 48,5,1.2')], {
    depth: 2,
  });
  // Breath moves the topmost point of the body alone, from row 10 to row 11. Face and stripes
  // don't follow it.
  c.part(lilac, lathe(32, `${10 + breath},3 20,8 34,25 52,30 72,26 84,14 88,10`), {
    depth: 8,
    drop: 4,
    rim: 2,
  });
  // Each stripe starts near the neck at a fifth of its offset, swells in the middle and draws in
  // to three fifths at the foot. For -21 and -9 that gives x = 27.8, then 8.3, then 19.4. Stripes
  // left of the middle are light and the others darker, which rounds the body.
  for (const [x, bend] of [
    [-21, -9],
    [-9, -4],
    [9, 4],
    [21, 9],
  ] as const)
    c.fill(
      rope(`${32 + x * 0.2},18,.8 ${32 + x + bend * 0.3},50,.9 ${32 + x * 0.6},84,.7`),
      x < 0 ? 'white' : 'orchid',
    );
  // A mood is either a name or a name with changes to it, as for the drooping lids here; moodOf
  // takes both forms.
  const mood = { cute: 'neutral', wistful: ['tired', { lids: [0.34, 0.3] }], excited: 'star' } as const;
  const eyes = { rx: 6.6, ry: 7.4, skin: 'lilac', iris: 'magenta', brows: false, mouth: false } as const;
  // Blush comes after the spread, so it overrides whatever the mood brings. Cheeks, lashes and
  // mouth are painted by hand below, which is why brows and mouth are turned off in eyes as well.
  face(c, { x: 32, y: 49, gap: 12, ...eyes }, { ...moodOf(mood[state]), blush: false });
  c.fill(pair(32, rope('49,44,.9 54,40,.8'), rope('51,47,.9 56,45,.8')), 'ink');
  c.fill(pair(32, ellipse(52, 59, 4, 2.4)), 'rose');
  const mouths = {
    cute: ['o..oo..o', '.oo..oo.'],
    wistful: ['..oooo..', '.o....o.'],
    excited: ['oooooooooo', 'oCCCCCCCCo', '.oCCccCCo.', '..oooooo..'],
  };
  // The excited mouth is ten wide and the others are eight, so it starts one column earlier. All
  // of them are then centred on x = 32.
  c.rows(state === 'excited' ? 27 : 28, 60, mouths[state]);
  return c.outline('ink');
};
/**
 * Gives back a function and not a picture, as the table expects, so the arm is painted when its
 * entry is called. The three arms share one canvas size and differ in their path.
 */
const onionArm = (path: string) => () => still(new Canvas(34, 60).part(lilac, rope(path), { depth: 2 }).outline('ink'));

/** Gelatine moulds that share one opinion. */
const mould =
  (tone: Ramp, extra: 'moustache' | 'pearls' | 'cap' | 'bow', tall: number): Draw =>
  (c, { frame, talks }) => {
    const wobble = frame % 2;
    // The heights are measured up from a foot at row 32, so moulds of any size stand on the same
    // ground. With tall 25 the top is at row 1, and with 14 at row 12. On odd frames the top sinks
    // by a row while the foot widens by half a pixel, like jelly.
    c.part(tone, lathe(11, `${26 - tall + wobble},4 ${30 - tall},7 ${32 - tall * 0.4},8.4 32,${10 + wobble / 2}`), {
      depth: 2,
      rim: 1,
    });
    for (const x of [6, 11, 16]) c.fill(rope(`${x},${31 - tall},.6 ${x + (x - 11) * 0.3},31,.6`), tone[2]);
    // The face sits at a share of the height. For tall 23 this is 15.74, rounded to row 16, which
    // puts the pearls at 23. Moustache and pearls are placed from the face, cap and bow from the
    // top.
    const y = 30 - tall * 0.62;
    gaze(c, 11, Math.round(y), talks, { gap: 4 });
    if (extra === 'moustache') c.rows(7, Math.round(y) + 3, ['bbb.bbb', '.b...b.']);
    if (extra === 'pearls') c.rows(6, Math.round(y) + 7, ['w.w.w.w.w']);
    if (extra === 'cap') c.part(cherry, [lathe(11, `${24 - tall},4 ${28 - tall},6`)], { depth: 1 });
    if (extra === 'bow') c.rows(8, 25 - tall, ['RR.RR', 'RRRRR', 'RR.RR']);
  };
const notBomb: Draw = (c, { talks }) => {
  c.part(slate, [ellipse(9, 28, 3, 1.6), ellipse(17, 28, 3, 1.6)], { depth: 1 });
  c.part(slate, ellipse(13, 17, 10.4), { depth: 4 });
  c.part(steel, box(9, 4, 8, 4), { depth: 1 });
  c.fill(rope('13,4,1 17,2.6,1 22,5,1 24,9,.9'), 'sand');
  c.rows(6, 11, ['ff', 'f.']);
  gaze(c, 13, 15, talks, { gap: 5, mouth: 5 }).rows(21, 8, ['bb']);
};
const thimbleOwl: Draw = (c, { talks }) => {
  c.part(clay, [ellipse(8, 9, 5.6, 5.4)], { depth: 1 });
  c.part(steel, lathe(8, '1,2.6 2.4,3.4 5,4'), { depth: 1 });
  c.part(cream, pair(8, ellipse(10.4, 8, 2)), { depth: 0, line: false });
  c.rows(5, 7, ['oo..oo', 'oo..oo']);
  c.rows(7, 10, talks ? ['yy', 'CC'] : ['yy']).rows(4, 14, ['.yy..yy.', 'yyy..yyy']);
};
/** Everything that grows on him has turned into a beard. */
const log: Draw = (c, { talks }) => {
  c.part(clay, rope('20,14,1.8 23,11,1.7 25,7,1.3'), { depth: 1 }).rows(23, 3, ['lL.l', '.lLl', '..l.']);
  c.part(clay, lathe(13, '3,8 8,8.6 24,8.4 32,9.6'), { depth: 3 });
  c.part(sand, ellipse(13, 4, 8, 2.6), { depth: 1 });
  c.fill(ellipse(13, 4, 5.6, 1.6), 'clay')
    .fill(ellipse(13, 4, 4, 1), 'cream')
    .fill(box(12, 3, 2, 1), 'clay');
  c.fill([rope('6.6,9,.5 6,15,.5'), rope('20,23,.6 20.6,30,.6'), rope('7,27,.5 6.4,31,.5')], 'bark');
  c.part(leaf, blob('5,18 9,16.4 13,17.4 17,16.4 21,18 20,24 17,28 15,27 13,31 11,27 9,28.4 6,24'), { depth: 2 });
  c.fill([rope('9,20,.5 10,25,.5'), rope('13,22,.5 13,28,.5'), rope('17,20,.5 16,25,.5')], 'moss');
  c.part(sand, ellipse(13, 15.4, 2.3, 2), { depth: 1, line: 'bark' });
  // Brows so heavy that he looks out from below them.
  c.rows(6, 9, ['.lLL....LLl..', 'lllLl..lLlll.', '..wo....wo...', '..oo....oo...']);
  // The mouth is painted over the beard, and only while he talks; when he is silent the beard
  // closes over it.
  if (talks) c.rows(11, 19, ['oooo', 'oCCo', '.oo.']);
};

// ---- Royal guards in the overworld: pepper pots that walk in pairs.

type Beast = 'bug' | 'cat' | 'dragon' | 'rabbit';
/**
 * Both this table and the crests are typed by Beast, so the compiler asks for an entry in each
 * when a fifth beast is added. The first colour of a ramp is used once more when the guard is put
 * together.
 */
const metals: Readonly<Record<Beast, Ramp>> = {
  bug: ['abyss', 'petrol', 'teal'],
  cat: steel,
  dragon: jade,
  rabbit: bone,
};

/** What tells the four apart from every side: ears, horns or feelers behind the helmet. */
const crests: Readonly<Record<Beast, (c: Canvas, aside: boolean) => Canvas>> = {
  // Seen from the side, the feelers are two separate ropes, since both lean the same way. From the
  // front one is enough, mirrored about x = 18.5, the axis of the helmet.
  bug: (c, aside) =>
    c.part(
      gold,
      aside ? [rope('16,11,.9 11,5,1.3'), rope('20,11,.9 17,3,1.3')] : pair(18.5, rope('21,11,.9 26,4,1.3')),
      {
        depth: 0,
        raw: true,
      },
    ),
  cat: (c, aside) =>
    aside
      ? c.part(steel, polygon('12,15 16,5 20,13'), { depth: 1 }).part(steel, polygon('17,15 25,3 27,16'), { depth: 1 })
      : c
          .part(steel, pair(18.5, polygon('20,13 28,3 28,17')), { depth: 1 })
          .fill(pair(18.5, polygon('23,12 27,7 27,14')), 'rose'),
  dragon: (c, aside) =>
    aside
      ? c
          .part(gold, polygon('15,9 20,1 25,9 29,7 28,16'), { depth: 1 })
          .part(cream, rope('19,13,1.8 26,8,1.5 32,7,.9'), { depth: 1 })
      : c
          .part(gold, polygon('16,10 18.5,1 21,10'), { depth: 1 })
          .part(cream, pair(18.5, rope('23,12,1.8 26,6,1.5 31,4,.9')), { depth: 1 }),
  rabbit: (c, aside) => {
    const ears = aside ? ['16,12,2 16,4,2', '21,12,2.2 25,4,2.2'] : ['15,12,2.2 13,4,2.2', '22,12,2.2 24,4,2.2'];
    for (const ear of ears) c.part(bone, rope(ear), { depth: 1 });
    return c;
  },
};

/**
 * Fixes the beast and the view, and returns a function that paints one of the four steps of the
 * walk, 0 to 3.
 */
const guard = (beast: Beast, aside: boolean) => (step: number) => {
  const c = new Canvas(38, 42);
  const metal = metals[beast];
  // Steps 0 and 2 have the feet together, and on step 2 the body sinks by one row. Seen from the
  // side, the feet part by 3 on step 1 and cross by as much on step 3.
  const [sink, stride] = [step === 2 ? 1 : 0, aside ? [0, 3, 0, -3][step] : 0];
  // From the front a stride can't be seen, so the feet are lifted in turn: the left one by two
  // rows on step 1, and the right one on step 3.
  const lift = aside ? [0, 0] : [step === 1 ? 2 : 0, step === 3 ? 2 : 0];
  c.part(slate, [ellipse(14 - stride, 39 - lift[0], 4, 2), ellipse(23 + stride, 39 - lift[1], 4, 2)], {
    depth: 1,
  });
  // The lower end of a leg takes the full lift but half the stride. At stride 3 the left foot is
  // at x = 11 and the leg ends at 12.5, while the hip stays at 15.
  c.part(
    metal,
    [rope(`15,32,3 ${14 - stride / 2},${36 - lift[0]},2.6`), rope(`22,32,3 ${23 + stride / 2},${36 - lift[1]},2.6`)],
    { depth: 1 },
  );
  // Torso, helmet and face get a blank canvas of their own, so that a single offset can lower them
  // together later. The feet and legs are already on c and stay on the ground.
  const body = c
    .blank()
    .part(metal, lathe(18.5, aside ? '17,7 22,9 31,7' : '17,10 22,13 28,12 32,8'), { depth: 3 })
    .fill(rope(aside ? '12.4,29.4,.8 24.6,29.4,.8' : '8.4,28.6,.8 18.5,30.6,.8 28.6,28.6,.8'), 'honey')
    .part(cherry, polygon(aside ? '11,22 16,22 14,31' : '14,22 23,22 18.5,31'), { depth: 1 });
  body.part(metal, aside ? ellipse(19, 25, 3.4) : pair(18.5, ellipse(31, 25, 3.6, 4)), { depth: 1 });
  body.part(metal, lathe(18.5, '4,3 6,6.6 10,8.4 19,8.4'), { depth: 2 });
  body.fill(rope('11,18.6,.7 18.5,19.2,.7 26,18.6,.7'), 'honey');
  body.rows(14, 7, ['o...o...o', '..o...o..']);
  body.rows(
    aside ? 10 : 11,
    12,
    aside ? ['ooooooo', 'oQQoooo', 'oqqqooo'] : ['ooooooooooooooo', 'ooQQoooooooQQoo', 'ooqqqoooooqqqoo'],
  );
  if (beast === 'dragon')
    body
      .part(metal, ellipse(aside ? 9 : 18.5, 17, aside ? 5 : 6.4, 3), { depth: 1 })
      .rows(aside ? 5 : 15, 15, aside ? ['oo'] : ['oo...oo'])
      .rows(aside ? 4 : 13, 18, aside ? ['wowowowo'] : ['wowowowowowo']);
  c.put(body, 0, sink, 'slate');
  // Ears and horns need room above the helmet, so the final canvas is 47 high, and c goes five
  // rows down on it. The crest is put first, so the helmet hides its roots. It takes the same sink
  // as the body, or it would come loose on step 2.
  const whole = new Canvas(38, 47);
  crests[beast](whole, aside);
  return whole.blank().put(whole, 0, sink).put(c, 0, 5, metal[0]).outline('ink');
};
/**
 * Builds three named entries for one beast, to be spread into the table. A name joins a fixed
 * beginning, the beast and the direction, so renaming a beast would rename its pictures.
 */
const patrol = (beast: Beast) =>
  Object.fromEntries(
    (['Down', 'Left', 'Right'] as const).map(way => [
      `ionARg${beast}${way}`,
      () =>
        animation(
          [0, 1, 2, 3].map(step => {
            // Left and Right use the same side view, which faces left; Right is the finished
            // canvas mirrored. Lettering or a one-sided detail on a guard would be reversed there.
            const c = guard(beast, way !== 'Down')(step);
            return way === 'Right' ? c.mirrored() : c;
          }),
          5,
        ),
    ]),
  );

/**
 * For pictures with a cycle of four, such as the fires, whose lick table has four entries.
 */
const four = { frames: 4, ticks: 4 } as const;
export const halcyra = {
  ionAAngery: resident(25, 28, pepper),
  ionAArtgirl: resident(32, 31, squirrel),
  ionABedreceptionist: resident(26, 44, umbrellaStand),
  ionAFoodreceptionist: resident(29, 43, tureen),
  ionABlackfire: resident(23, 30, flame(slate, iron), four),
  ionAGreenfire: resident(23, 30, flame(leaf, lime), four),
  ionAFumarel: resident(23, 30, flame(sky, ice), four),
  ionAFulgrin: resident(28, 37, burningRope, four),
  ionABoomer: resident(27, 33, gramophone),
  ionABowtie: resident(30, 32, mothTie),
  ionABowtieBack: dancer(30, 32, mothTie),
  ionABusinessdude: resident(24, 37, cabinet),
  ionAClamguyFront: resident(38, 34, clamInTie),
  ionAClamguyBack: dancer(38, 34, clamInTie),
  ionADarkman: resident(26, 37, (c, moment) => nightCoat(c, { ...moment, talks: false }), four),
  ionADarkmanTalk: resident(26, 37, nightCoat),
  ionADiamond1: resident(23, 31, gem(aqua)),
  ionADiamond2: resident(23, 31, gem(rose)),
  ionADragon: resident(37, 32, paperDragon(cherry, 'none')),
  ionADrakedad: resident(37, 32, paperDragon(jade, 'bowler'), { ticks: 12 }),
  ionADrakemom: resident(37, 32, paperDragon(teal, 'ribbon')),
  ionADresslion1: resident(31, 41, gownLion(false)),
  ionADresslion2: resident(31, 41, gownLion(true)),
  ionAGallomere: resident(34, 42, (c, moment) => gunner(moment.frame === 1)(c, moment), { ticks: 10 }),
  ionAGallomereWalk: resident(34, 42, (c, moment) => gunner(false, [0, 2, 0, -2][moment.frame])(c, moment), {
    frames: 4,
    ticks: 5,
  }),
  ionAGiftbear: resident(30, 36, bear),
  ionAHarpy: resident(35, 34, hen(true), { ticks: 8 }),
  ionAHarpyNoCorny: resident(35, 34, hen(false), { ticks: 8 }),
  ionAOni: resident(37, 38, drum),
  ionAProskater: resident(32, 38, skater),
  ionAReg: resident(27, 29, toad),
  ...patrol('bug'),
  ...patrol('cat'),
  ...patrol('dragon'),
  ...patrol('rabbit'),
  ionARinger: resident(29, 37, telephone),
  ionAScorvin: resident(33, 36, waiter),
  ionAShallotoArmLeft: onionArm('28,6,4 20,18,4 16,36,4 18,50,4.6'),
  ionAShallotoArmOut: onionArm('28,52,4 16,48,4 6,44,4.4'),
  ionAShallotoArmWave: onionArm('28,54,4 16,40,4 14,22,4 20,8,4.6'),
  // The numbers 0 and 1 arrive as breath, so this onion breathes in two frames. The other two
  // states are painted once, with breath 0.
  ionAShallotoKawaii: () => animation([0, 1].map(onion('cute')), 10),
  ionAShallotoWistful: () => still(onion('wistful')(0)),
  ionAShallotoYhear: () => still(onion('excited')(0)),
  ionASlimeFather: resident(22, 34, mould(jade, 'moustache', 25)),
  ionASlimeMother: resident(22, 34, mould(rose, 'pearls', 23)),
  ionASlimeKid1: resident(22, 34, mould(lime, 'cap', 15)),
  ionASlimeKid2: resident(22, 34, mould(orchid, 'bow', 14)),
  ionAThisisnotabomb: resident(27, 30, notBomb),
  ionAUlmeric: resident(16, 16, thimbleOwl),
  ionAYuldrek: resident(28, 34, log),
};
