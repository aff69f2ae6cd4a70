/*
 * Paints the figures of the city and exports them as a table of residents, listed by picture name
 * with their canvas size. These are plain drawing functions, called with a canvas and a moment.
 * They layer feet, body, head and held things in that order where one has to cover another.
 * Movement comes from adding the remainder of the frame by two to a few coordinates, and speech
 * from choosing a second beak, mouth or arm when talks is set. The loop, the constants and the
 * helpers hold nothing from one call to the next.
 */
import { blob, box, ellipse, lathe, pair, polygon, rope } from '#art/kit';
import { stuff } from '../materials';
import { type Draw, gaze, resident } from './resident';

// Who lives in the streets round the king's house. Each has something in hand: up here, everybody is about to go somewhere.

const { amber, bone, cherry, clay, coral, cream, gold, jade, lilac, moss, navy, rose, rust, sand, slate, steel, teal } =
  stuff;
const { white } = stuff;

/** A heron in an apron. The heap that she has swept together is a small cloud, and doesn't keep still. */
const sweeper: Draw = (c, { frame, talks }) => {
  const drift = frame % 2;
  c.fill([rope('13,30,.8 13,38,.8'), rope('18,30,.8 18,38,.8')], 'amber');
  c.fill([box(11, 38, 4, 1), box(16, 38, 4, 1)], 'amber');
  c.part(steel, lathe(15.5, '16,3 21,6.4 28,7 32,5'), { depth: 2 });
  c.part(steel, [rope('15,18,2.6 15,12,2.4'), ellipse(15.5, 8.6, 5.6, 5)], { depth: 1 });
  // Closed, the beak is one wedge with its tip at 27,10. Open, the outline runs back to 20,10
  // between two tips, which cuts the gap out of the same shape.
  c.part(amber, polygon(talks ? '19,8 27,9 20,10 25,13 19,12' : '19,8 27,10 19,12'), { depth: 0 });
  c.part(coral, [ellipse(14, 4, 6, 2.8), rope('8,5,1.4 6,8,1.1')], { depth: 1 });
  c.part(cream, polygon('11,21 20,21 21,31 10,31'), { depth: 1 });
  c.rows(15, 7, ['wo', 'oo']).rows(13, 25, ['CCCC', 'C..C']);
  // The broom goes on before the wing that holds it. The stick is at about x = 25.5 on row 23, and
  // the wing ends at 25,23, so moving one means moving the other.
  c.part(clay, rope('27,13,.8 24,33,.8'), { depth: 0 });
  c.part(sand, polygon('22,32 27,32 29,39 20,39'), { depth: 1 });
  c.fill([box(22, 35, 1, 4), box(25, 35, 1, 4)], 'clay');
  c.part(steel, rope('19,21,1.6 25,23,1.5'), { depth: 0 });
  // The three puffs share one drift, so the heap shifts as a whole. At its furthest it reaches x =
  // 43 + 1 + 3 = 47, just inside the width of 48.
  c.part(white, [ellipse(35 + drift, 36, 4, 3), ellipse(39 + drift, 34.6, 4, 4), ellipse(43 + drift, 36.4, 3, 2.6)], {
    depth: 1,
  });
};

/** An old tortoise with chalk on his knees. */
const chalker: Draw = (c, { talks }) => {
  c.part(sand, [ellipse(10, 32, 3.6, 2), ellipse(20, 32, 3.6, 2)], { depth: 0 });
  c.part(moss, lathe(15, '14,6 19,10 26,10.4 31,8'), { depth: 3 });
  c.fill([rope('9,18,.7 12,23,.7 8,28,.7'), rope('21,18,.7 18,23,.7 22,28,.7'), rope('12,23,.7 18,23,.7')], 'pine');
  c.part(sand, [rope('15,16,3 15,12,3'), ellipse(15, 8.4, 6, 5.6)], { depth: 1 });
  c.part(rust, [lathe(15, '2,5 5,6.4'), box(7, 5, 16, 2)], { depth: 1 });
  // The spectacles are laid over the finished eyes. Dots leave what is below them, so the eyes
  // still show through the frames.
  gaze(c, 15, 8, talks, { gap: 4, look: 'tired' }).rows(9, 7, ['.yyy..yyy.', 'y...yy...y', '..........', 'y...yy...y']);
  c.part(sand, rope('23,22,1.7 27,25,1.6'), { depth: 0 })
    .fill(box(27, 21, 2, 5), 'white')
    .rows(8, 29, ['w.w', '.w.']);
};

/** A hen who has had too much cake, with a plate that isn't hers. */
const neighbor: Draw = (c, { talks }) => {
  c.fill([box(11, 32, 4, 1), box(18, 32, 4, 1), box(12, 29, 1, 3), box(19, 29, 1, 3)], 'amber');
  c.part(cream, [lathe(16, '11,5 17,9.6 25,11 30,8'), ellipse(16, 9, 6, 5.6)], { depth: 3 });
  c.part(lilac, lathe(16, '20,10.4 26,11 30,8.4'), { depth: 2 });
  c.part(cherry, [ellipse(13, 3.4, 2, 2), ellipse(16, 2.4, 2, 2.2), ellipse(19, 3.4, 2, 2)], { depth: 0 });
  // The built-in mouth is turned off because the beak takes its place; open, its lower half drops
  // one row further, to 14.
  gaze(c, 16, 7, talks, { gap: 4, mouth: false }).part(
    amber,
    polygon(talks ? '13,10 19,10 16,12 18,14 14,14' : '13,10 19,10 16,13'),
    { depth: 0 },
  );
  c.part(steel, ellipse(16, 24.4, 9, 2), { depth: 0 }).fill(box(10, 24, 12, 1), 'white');
  c.part(rose, polygon('11,23 11,17 21,19 21,23'), { depth: 1 }).fill(box(11, 20, 10, 1), 'white');
  c.fill(ellipse(13, 16.6, 1.4), 'cherry');
  // Painted last, so that the wings close over the plate. The plate spans x = 7 to 25, and the
  // pair is centred on those two ends.
  c.part(cream, pair(16, ellipse(25, 24, 2.6, 2)), { depth: 0 });
};

/** A mole behind three of the trunks that he sells. */
const trader: Draw = (c, { talks }) => {
  c.part(slate, [lathe(17, '10,6 18,9 30,9'), ellipse(17, 10, 7, 6)], { depth: 2 });
  c.part(rose, ellipse(17, 11.6, 2.4, 1.8), { depth: 0 });
  gaze(c, 17, 8, talks, { gap: 5, look: 'wide', mouth: 6 });
  c.part(gold, lathe(17, '1,4 4,5 5,9 6,9'), { depth: 1 });
  c.part(teal, polygon('11,18 23,18 24,24 10,24'), { depth: 1 }).rows(16, 18, ['yy', 'yy']);
  // The lower trunk goes first, because its lock sticks up into row 29, the bottom row of the
  // upper one, and has to be covered there. Straps and lock are placed from x and width. For the
  // lower trunk, x = 2 and width 30 put the straps at 6 and 26, and the lock at 2 + 15 - 2 = 15.
  for (const [x, y, width, tone] of [
    [2, 30, 30, rust],
    [5, 23, 22, cherry],
  ] as const)
    c.part(tone, box(x, y, width, 7), { depth: 1 })
      .fill([box(x + 4, y, 2, 7), box(x + width - 6, y, 2, 7)], 'honey')
      .fill(box(x + (width >> 1) - 2, y - 1, 4, 1), 'ink');
  // These paws rest on the top edge of the upper trunk, row 23, so they have to follow the loop
  // that paints it.
  c.part(slate, [ellipse(8, 22, 2.6, 1.8), ellipse(25, 22, 2.6, 1.8)], { depth: 0 });
};

/** A frog on a bucket. His line goes over the rail, and down into the clouds. */
const angler: Draw = (c, { frame, talks }) => {
  const nod = frame % 2;
  // The grip at 26,22 stays put while the middle and the tip of the rod dip by nod. The line
  // starts at the tip and takes the same nod; without it, the two would come apart on odd frames.
  c.fill(rope(`26,22,.7 34,${9 + nod},.6 42,${3 + nod},.5`), 'clay').fill(box(42, 3 + nod, 1, 16), 'mist');
  c.part(steel, lathe(15, '27,8 35,6.6'), { depth: 2 }).fill(box(8, 29, 14, 1), 'slate');
  c.part(amber, lathe(15, '13,6 19,8.6 27,9.4'), { depth: 2 }).fill(box(15, 16, 1, 11), 'rust');
  c.part(jade, [ellipse(15, 10.4, 8, 5), pair(15, ellipse(20, 5.6, 3, 3))], { depth: 2 });
  c.rows(9, 4, ['wo', 'oo']).rows(19, 4, ['wo', 'oo']);
  c.rows(11, 11, talks ? ['oooooooo', '.oCCCCo.', '..oooo..'] : ['o......o', '.oooooo.']);
  c.part(jade, [rope('20,21,1.8 26,22,1.7'), ellipse(9, 35, 4, 1.8), ellipse(21, 35, 4, 1.8)], { depth: 0 });
};

/** A kit with a bag that was packed before there was anybody to carry it. */
const child: Draw = (c, { talks }) => {
  c.part(clay, box(2, 12, 7, 11), { depth: 1 }).fill([box(2, 15, 7, 1), box(4, 10, 3, 2)], 'honey');
  c.part(rust, [ellipse(10, 26, 2.6, 1.4), ellipse(16, 26, 2.6, 1.4)], { depth: 0 });
  c.part(navy, lathe(13, '14,4.4 20,6 25,5.4'), { depth: 1 });
  c.part(amber, [ellipse(13, 9, 7, 5.8), pair(13, polygon('15,5 19,1 20,8'))], { depth: 2 });
  c.part(cream, blob('9,11 13,9 17,11 15,14 11,14'), { depth: 0, line: false });
  gaze(c, 13, 7, talks, { gap: 5 });
  c.part(coral, [box(8, 14, 10, 2), box(15, 16, 3, 5)], { depth: 0 });
  // Talking lifts the paw from row 15 to row 12, while the shoulder stays where it is.
  c.part(amber, rope(`18,18,1.5 22,${talks ? 12 : 15},1.6`), { depth: 0 });
};

/** A candle in the uniform of the lift. He is the shortest of three brothers by now. */
const porter: Draw = (c, { frame, talks }) => {
  c.part(slate, [ellipse(9, 32, 3, 1.5), ellipse(16, 32, 3, 1.5)], { depth: 0 });
  c.part(bone, lathe(12.5, '8,6 16,6 18,6'), { depth: 2 });
  c.part(cherry, lathe(12.5, '17,6.4 24,8 31,7'), { depth: 2 });
  c.rows(10, 19, ['y...y', '.....', 'y...y', '.....', 'y...y']);
  c.part(cherry, box(7, 6, 11, 4), { depth: 1 }).fill(box(7, 9, 11, 1), 'honey');
  // The tip alone flickers, between rows 0 and 1. The foot of the flame stays at row 6, where the
  // cap begins.
  c.part(amber, blob(`12.5,${frame % 2} 15,4 12.5,6 10,4`), { depth: 0 });
  gaze(c, 12.5, 11, talks, { gap: 4, look: 'glad', mouth: 3 });
  c.fill(rope('17,10,.8 18,14,1'), 'white');
  c.part(white, pair(12.5, ellipse(20, 26, 1.8, 1.8)), { depth: 0 });
};

export const city = {
  ionCAngler: resident(45, 38, angler, { ticks: 12 }),
  ionCChalker: resident(32, 35, chalker),
  ionCChild: resident(28, 29, child),
  ionCNeighbor: resident(32, 34, neighbor),
  ionCPorter: resident(25, 35, porter),
  ionCSweeper: resident(48, 41, sweeper, { ticks: 12 }),
  ionCTrader: resident(35, 38, trader),
};
