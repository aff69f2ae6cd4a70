/*
 * Paints small game figures and exports them in a table that pairs a picture name with a resident
 * of a given width and height. A drawing function receives the canvas and the current moment, from
 * which it takes the frame number or whether the figure is talking. It paints from back to front,
 * so the order of its calls decides what covers what. The pawn is a factory whose result is a
 * drawing function; the other figures are drawing functions themselves. No state is kept between
 * calls, so a picture follows from the arguments alone.
 */
import { blob, box, ellipse, lathe, type Ramp, rope } from '#art/kit';
import { stuff } from '../materials';
import { type Draw, gaze, resident } from './resident';

const { amber, bone, cherry, clay, cream, gold, iron, navy, rose, sand, sky, slate, steel, white } = stuff;

/**
 * Returns the drawing function for one variant. 'ball' matches neither test below, so that pawn
 * keeps its plain round head.
 */
const pawn =
  (tone: Ramp, top: 'ball' | 'crown' | 'notch'): Draw =>
  (c, { talks }) => {
    c.part(tone, [lathe(9, '10,3 16,4 21,6'), box(2, 21, 14, 4)], { depth: 2 });
    c.part(tone, ellipse(9, 7, 5.4), {
      depth: 2,
    });
    if (top === 'crown') c.rows(6, 1, ['y.y.y', 'yyyyy']);
    if (top === 'notch') c.rows(8, 2, ['__', '__', '__']);
    gaze(c, 9, 6, talks, { gap: 3 });
  };
const kid: Draw = (c, { talks }) => {
  c.part(amber, [ellipse(9, 26, 3, 1.4), ellipse(15, 26, 3, 1.4)], { depth: 0 });
  c.part(navy, lathe(12, '5,5 10,7 18,8.4 25,7'), { depth: 2 });
  c.part(white, lathe(12, '9,4.4 17,5.6 24,5'), { depth: 0, line: false });
  // The call to gaze gives back the canvas, so the drawing can go on from it. The sleeve is
  // painted last and so lies over the edge of the cone.
  gaze(c, 12, 8, talks, { gap: 4, mouth: false })
    .rows(11, 11, ['yy'])
    .part(sand, lathe(23, '14,3 20,.6'), { depth: 0 })
    .part(rose, ellipse(23, 11, 3.4), { depth: 1 })
    .part(navy, rope('18,16,1.5 21,18,1.4'), { depth: 0 });
};
const duck: Draw = (c, { talks }) => {
  c.part(cream, [ellipse(10, 18, 7, 6), ellipse(9, 8.6, 5.4, 5)], { depth: 2 });
  c.part(amber, [ellipse(3.6, 10, 2.6, 1.3), ellipse(7, 25, 2.4, 1), ellipse(12, 25, 2.4, 1)], { depth: 0 });
  gaze(c, 8, 7, talks, { gap: 2, mouth: false })
    .part(steel, lathe(18, '17,3 24,2.4'), { depth: 1 })
    .fill(rope('15,17,.6 18,13,.6 21,17,.6'), 'fog')
    .part(rose, ellipse(9, 3, 4, 1.8), { depth: 1 });
};
const cone: Draw = (c, { talks }) => {
  c.part(steel, [lathe(12, '2,1.4 10,4 22,8'), box(1, 22, 22, 3)], { depth: 3 });
  c.fill(box(6, 15, 12, 2), 'mist');
  gaze(c, 12, 9, talks, { gap: 3, look: 'tired' });
};
/** Guards the fun, with the ribbon uncut and the scissors grown on. */
const supervisor: Draw = (c, { frame, talks }) => {
  // Legs left of the middle, x = 19, splay outwards by -2 and the others by +2: 8 ends at 6, and
  // 30 at 32. The body is painted later and hides their upper ends.
  for (const leg of [8, 14, 24, 30]) c.fill(rope(`${leg},21,.8 ${leg + (leg < 19 ? -2 : 2)},27,.8`), 'wine');
  c.part(cherry, [rope('10,17,2 4,13,1.8 4,8,2'), rope('28,17,2 34,13,1.8 34,8,2')], { depth: 1 });
  // The tips alone move, between row 1 on even frames and row 2 on odd ones. The notch at row 5
  // and the base at row 8 stay, so the claws seem to snip.
  c.part(
    cherry,
    [
      blob(`1,8 3,${1 + (frame % 2)} 5,5 8,${1 + (frame % 2)} 7,8`),
      blob(`31,8 30,${1 + (frame % 2)} 33,5 36,${1 + (frame % 2)} 37,8`),
    ],
    { depth: 1 },
  );
  c.part(cherry, ellipse(19, 18, 11, 6.6), { depth: 3 });
  c.fill([rope('15,12,.8 15,8,.8'), rope('23,12,.8 23,8,.8')], 'cherry');
  c.rows(14, 6, ['wo......ow', 'oo......oo']);
  c.rows(17, 17, talks ? ['oooo', 'oWWo'] : ['oooo']);
  c.part(gold, rope('7,21,1.3 19,23,1.3 31,21,1.3'), { depth: 0 });
  c.part(slate, lathe(19, '2,4 6,4 7,7 8,7'), { depth: 1 });
};
/** Mop above, mop below. */
const cleaner: Draw = (c, { frame, talks }) => {
  const push = frame % 2 ? 2 : 0;
  c.part(slate, [ellipse(13, 37, 4, 1.8), ellipse(22, 37, 4, 1.8)], { depth: 1 });
  c.part(cream, lathe(17.5, '17,5 23,7.4 28,7'), { depth: 2 });
  c.part(sky, [box(11, 26, 13, 5), box(11, 30, 5.4, 6), box(18.6, 30, 5.4, 6), box(13, 21, 9, 6)], { depth: 1 });
  c.fill([box(13, 18, 1, 4), box(21, 18, 1, 4)], 'cobalt').rows(16, 23, ['OOO', 'O.O']);
  // Push moves the top of the stick left and its foot right, so it tilts. The hand below takes
  // half of push: at row 25 the stick passes x = 7 upright and about 7.7 tilted, and the hand is
  // at 7 or 8.
  c.fill(rope(`${5 - push},4,.9 ${8 + push},35,.9`), 'clay');
  c.part(bone, blob(`${4 + push},33 ${12 + push},33 ${14 + push},38 ${3 + push},38`), { depth: 1 });
  c.part(cream, rope(`11,22,1.9 ${7 + push / 2},25,1.8`), { depth: 1 });
  c.part(sand, ellipse(17.5, 13, 6.4, 6), { depth: 1 });
  // The face comes before the mop, so that the strands hang over it and not behind it.
  gaze(c, 17.5, 13, talks, { gap: 4, look: 'tired' })
    .part(bone, blob('17.5,2 23,3 27,8 28,17 25,19 24,14 21,15 19,11 17,15 14.6,12 12,15 11,19 7.6,17 8,8 12,3'), {
      depth: 2,
    })
    .fill([rope('14,4,.6 11,10,.6 10,17,.6'), rope('17,4,.6 16,12,.6'), rope('20,4,.6 24,10,.6 25.6,17,.6')], 'fog')
    .part(cherry, rope('11,5.4,1 17.5,3.4,1.2 24,5.4,1'), { depth: 0 });
  c.part(steel, lathe(38, '27,6.4 37,5'), { depth: 2 });
  c.fill(rope('32,27,.7 38,20,.7 44,27,.7'), 'fog');
  c.fill(ellipse(38, 28, 5, 1.2), 'sky');
};

export const citadel = {
  ionCBb1: resident(18, 26, pawn(bone, 'ball')),
  ionCBb2: resident(18, 26, pawn(iron, 'notch')),
  ionCBb3: resident(18, 26, pawn(clay, 'crown')),
  ionCFrostelloKid: resident(28, 28, kid),
  ionCLavbird: resident(23, 27, duck),
  ionCNeuteral: resident(24, 26, cone),
  ionCPartysupervisor: resident(38, 29, supervisor),
  ionCPimsey: resident(46, 40, cleaner, { ticks: 10 }),
};
