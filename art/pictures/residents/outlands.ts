/*
 * Paints the bystanders of one area and exports them as a table from picture key to a function
 * that builds the frames on demand. The simple figures are functions that paint one moment on a
 * canvas handed to them; `resident` and `dancer` give them a fresh canvas for each frame, tell
 * them whether they talk or turn their back, and add the ink outline afterwards. Later parts lie
 * over earlier ones, so the order of steps is the order of layers. The armchair scene and the
 * pencil child prepare their own canvases and go through `chair` instead.
 */
import { blob, box, Canvas, ellipse, lathe, pair, rope } from '#art/kit';
import type { Drawing } from '#art/types';
import { stuff } from '../materials';
import { morvena } from '../people/morvena';
import { posed } from '../people/pose';
import { tamsel } from '../people/tamsel';
import { armrests, cushions } from '../props/household';
import { type Draw, dancer, gaze, resident } from './resident';

const {
  fur,
  bark,
  cherry,
  clay,
  copper,
  cream,
  gold,
  iron,
  leaf,
  orchid,
  rose,
  sand,
  slate,
  steel,
  teal,
  white,
  wine,
} = stuff;

const mutelo: Draw = (c, { frame, talks, back }) => {
  c.part(cream, lathe(13, '14,5 20,6.4 27,6'), { depth: 2 });
  // Only the topmost point moves, from row 3 to row 4 in odd frames, so the head dips while its
  // lower edge stays on the body.
  c.part(cherry, lathe(13, `${3 + (frame % 2)},4 8,10 13,12 16,11`), { depth: 3 });
  c.rows(6, 7, ['.ww...', 'wwww..', '.ww...']);
  c.rows(15, 5, ['ww', 'ww']);
  c.rows(18, 10, ['ww', 'ww']);
  // Earmuffs: the world is loud, and so would he be.
  c.part(teal, pair(13, ellipse(20.4, 18, 3, 3.4)), { depth: 1 });
  c.fill(rope('6,16,.7 13,12.6,.7 20,16,.7'), 'iron');
  // Round eyes are two columns wide. With a gap of 3 about x 13, the left one starts at round(9.5)
  // = 10 and the right at round(14.5) = 15, leaving columns 12 to 14 free.
  if (!back) gaze(c, 13, 18, talks, { gap: 3 });
};

const pellaya: Draw = (c, { frame, talks, back }) => {
  c.part(gold, [rope('12,27,.9 12,31,.9'), rope('17,27,.9 17,31,.9')], { depth: 0 });
  c.part(slate, [ellipse(14.5, 19, 7, 9), rope('20,22,2 26,27,1.4')], { depth: 2 });
  if (back) c.rows(11, 14, ['T.....T', '.T...T.', '..TTT..']);
  else c.part(white, ellipse(14, 22, 4.6, 6), { depth: 1 });
  c.part(slate, ellipse(14, 9, 6.4, 6), { depth: 2 });
  c.part(gold, blob(back ? '13,1 16,1 15,4' : '7,10 3,12 8,13'), {
    depth: 0,
    raw: true,
  });
  if (back) return;
  // No mouth from `gaze`: speech shows in the two small rows painted last. Tray and wares add the
  // same `frame % 2`, or they would drift apart.
  gaze(c, 13, 7, talks, { gap: 3, mouth: false })
    .part(clay, box(1, 20 + (frame % 2), 16, 2), { depth: 1 })
    .rows(2, 16 + (frame % 2), ['kkC.qqy.uuv', 'kCk.qqy.uvv', 'kkk.qyy.uuu']);
  if (talks) c.rows(3, 12, ['yy', 'CC']);
};

const plugbelly: Draw = (c, { talks, back }) => {
  c.part(iron, [ellipse(8, 27, 3, 1.6), ellipse(15, 27, 3, 1.6)], { depth: 1 });
  c.part(white, ellipse(11.5, 17, 9.4, 10), { depth: 3 });
  c.part(gold, lathe(11.5, '1,.6 6,3 9,5'), { depth: 1 });
  c.rows(8, 4, ['C..q', '.q..']);
  c.part(white, pair(11.5, rope('20,14,1.4 22,11,1.3')), { depth: 1 });
  if (back) c.fill(rope('11,18,.7 14,24,.7 21,27,.7'), 'slate');
  else gaze(c, 11.5, 11, talks, { gap: 5, look: 'wide', mouth: 5 }).rows(9, 21, ['o..o', 'o..o']);
};

const steakseller: Draw = (c, { talks, back }) => {
  c.part(clay, lathe(13, '8,6 14,9.4 24,10.4 31,9'), { depth: 3 });
  c.part(clay, ellipse(13, 10, 8, 7), { depth: 2 });
  if (back) {
    c.fill(rope('8,12,.6 13,14,.7 18,12,.6'), 'bark');
    return;
  }
  c.part(cream, pair(13, ellipse(15.6, 13, 3.6, 3)), { depth: 1, line: 'clay' });
  c.rows(9, 15, ['w......w', 'w......w', 'w......w']);
  // The tray must follow the face and body it hangs in front of, and the cuts of meat must follow
  // the tray.
  gaze(c, 13, 7, talks, { gap: 4, mouth: 5 })
    .rows(10, 19, ['C..C', 'CCCC', 'C..C'])
    .part(white, box(1, 24, 24, 3), { depth: 1 })
    .part(wine, box(2, 27, 22, 6), { depth: 2 });
  c.part(cherry, ellipse(8, 23, 4, 2), { depth: 1 });
  c.rows(7, 22, ['w']);
  c.part(cherry, ellipse(18, 23, 4, 2), { depth: 1 });
  c.rows(17, 22, ['w']);
};

const tadrook: Draw = (c, { frame, talks, back }) => {
  c.part(steel, rope('5,10,.8 7,3,.8 15,3,.8 17,10,.8'), { depth: 0 });
  c.part(leaf, pair(11, ellipse(17, 18, 4, 2)), { depth: 1 });
  c.part(leaf, [lathe(11, `${6 + (frame % 2)},5 10,8 15,8.6 19,7`)], { depth: 2 });
  c.part(leaf, rope('18,14,1.6 21,10,1.3'), { depth: 1 });
  c.part(copper, lathe(11, '4,1.4 6,4 7.4,5'), { depth: 1 });
  if (back) c.rows(7, 12, ['g......g', '.g....g.']);
  else
    c.part(leaf, pair(11, ellipse(15, 8, 2.6)), { depth: 1 })
      .rows(6, 7, ['ko.....ok', 'oo.....oo'])
      .rows(7, 13, talks ? ['oooooooo', '.oCCCCo.'] : ['o......o', '.oooooo.']);
};

/**
 * Speech is shown by the long bar alone, which drops from row 7 to row 9, over the top of the eye.
 * Nothing here reads `frame`, and `talks` counts only from the front, so the back view holds
 * still.
 */
const yorv: Draw = (c, { talks, back }) => {
  c.part(orchid, blob('1,25 5,23 19,23 25,27 24,29 2,29'), { depth: 2 });
  c.fill([rope('3,23,.7 2,19,.8'), rope('6,23,.7 6,18,.8')], 'orchid');
  c.part(copper, lathe(14, '2,1.4 4,2 7,6 8,7'), { depth: 2 });
  c.part(teal, lathe(14, '8,6 13,8 19,7'), { depth: 1 });
  c.part(copper, lathe(14, '19,6 21,7.4 23,7'), { depth: 1 });
  if (back) c.rows(11, 10, ['.p..p', '.p..p', '.p..p', '.p..p']);
  else
    c.part(white, ellipse(14, 13.6, 5.6, 5), { depth: 1 })
      .part(gold, ellipse(14, 14, 3), { depth: 1, line: 'copper' })
      .rows(13, 12, ['oo', 'oo', 'oo'])
      .rows(9, talks ? 9 : 7, ['hhhhhhhhhh']);
};

const pobbet: Draw = (c, { talks, back }) => {
  c.part(rose, [ellipse(7, 24, 2.6, 1.4), ellipse(13, 24, 2.6, 1.4)], { depth: 1 });
  c.part(slate, lathe(10, '5,6 12,7 19,7.6 23,6'), { depth: 2 });
  if (back) {
    c.part(copper, box(4, 7, 12, 2), { depth: 0 });
    c.part(steel, rope('5,15,2 15,19,2'), { depth: 1 });
    return;
  }
  c.part(copper, pair(10, ellipse(13, 8, 3)), { depth: 1 });
  c.rows(6, 7, ['yo..yo', 'yy..yy']);
  c.part(rose, ellipse(10, 12, 2.6, 1.8), { depth: 1 });
  c.rows(8, 14, talks ? ['oooo', 'oCCo'] : ['w.w']);
  c.part(steel, rope('3,19,2.4 15,19,2.4'), { depth: 1 });
  c.rows(1, 17, ['oo', 'oo', 'oo']);
};

/**
 * Ignores `back` and `talks`, as it is only used with `dancer`. Between its frames 0 and 1 the
 * tail's middle goes up a row while the hands go down one.
 */
const lavvik: Draw = (c, { frame }) => {
  c.part(bark, rope(`18,26,2.4 24,${25 - frame},2 27,20,1.2`), { depth: 1 });
  c.part(bark, [ellipse(10, 29, 3, 1.6), ellipse(17, 29, 3, 1.6)], { depth: 1 });
  c.part(clay, lathe(13.5, '10,5 18,7 28,6'), { depth: 2 });
  c.part(clay, ellipse(13.5, 9, 7, 6), { depth: 2 });
  c.part(white, [ellipse(10, 4, 3), ellipse(14, 2.6, 3), ellipse(18, 4.4, 2.6)], { depth: 1 });
  c.part(clay, pair(13.5, rope(`20,16,1.5 24,${13 + frame},1.5`)), { depth: 1 });
};

// ---- The practice dummy in all its tempers.

const cup = ['...wwww....', '..wwwwwf.w.', '.wTwTwTwf.w', '.wwwwwwwfw.', 'wwwwwwwwww.'];
/**
 * Faces of five rows by ten columns, stamped on the dummy's head. Each key also ends a picture
 * key, as in `ionODummyMad`, so a new temper here registers its own picture.
 */
const tempers = {
  '': ['.ooo......', 'oqTTo.ooo.', 'oTTTo.owo.', '.ooo..ooo.', '..o.oo.o..'],
  Mad: ['o......o..', '.oo..oo...', '.1o..o1...', '..........', '.o1o1o1...'],
  Glad: ['..........', '.oo....oo.', 'o..o..o..o', 'u........u', '..oooooo..'],
  Rage: ['oo......oo', '.o1....1o.', '.11....11.', '.oooooooo.', '.o1o1o1oo.'],
  Blush: ['.ooo......', 'oqTTo.ooo.', 'oTTTo.owo.', 'Rooo..oooR', 'RR.oooo.RR'],
  Sad: ['...o..o...', '.ooo..ooo.', '.S......S.', '.S.oooo.S.', '..o....o..'],
  Shock: ['ooo....ooo', 'owo....owo', 'ooo....ooo', '....oo....', '....oo....'],
} as const;
const dummy =
  (temper: keyof typeof tempers): Draw =>
  (c, { frame }) => {
    // Head, cup and upper belly sink by this one row in odd frames; the springs and the belly's
    // lower end stay, so the dummy seems to bounce.
    const bob = frame % 2;
    const angry = temper === 'Mad' || temper === 'Rage';
    for (const y of [26, 29]) c.part(steel, rope(`9,${y},.8 12,${y + 1},.9 15,${y},.8`), { depth: 0, raw: true });
    c.part(sand, pair(12, rope(`16,${20 + bob},1.8 ${angry ? 20 : 21},${angry ? 14 : 20 + bob},1.5`)), {
      depth: 1,
    });
    // Straw comes out of the sleeves.
    for (const x of [2, 20]) c.rows(x, (angry ? 12 : 19) + bob, ['yy', 'ay']);
    // Its belly was cut from a mattress, stripes and all.
    c.part(cream, lathe(12, `${16 + bob},4 20,5.4 26,4`), { depth: 1 }).weave('cream', 'sky', x => x === 8 || x === 15);
    // The angry ones get a red tear and the glad one a bunch of flowers on this same spot, so the
    // target is left out for them.
    if (!angry && temper !== 'Glad') c.rows(10, 20, ['.CC.', 'CkkC', 'CkkC', '.CC.']);
    c.part(sand, pair(12, ellipse(18, 7.4 + bob, 2.2)), { depth: 1 });
    c.part(sand, ellipse(12, 11 + bob, 6.6, 5.8), { depth: 1, drop: 1, line: 'clay' });
    c.rows(7, 9 + bob, tempers[temper]);
    c.fill(box(9, 17 + bob, 7, 1), 'cherry');
    c.rows(7, 2 + bob, cup, { line: 'ink' });
    if (temper === 'Glad') c.rows(8, 21, ['.R...', 'RyR.q', '.R.qw']);
    if (angry) c.fill(rope('12,17,.5 11,21,.5 13,25,.5'), 'signalRed');
  };

/** The figure on the bridge of nothing: the child in pencil, half rubbed out. */
const walker = (frame: number) => {
  const c = tamsel(posed({ step: frame }));
  return c.each((value, x, y) => {
    // Mean of the three colour bytes, without the top one. Bytes 30, 60 and 90 give 60, which is
    // no longer below 60 and so takes the middle pencil tone.
    const light = ((value & 255) + ((value >> 8) & 255) + ((value >> 16) & 255)) / 3;
    // Down to row 18, frame 0 loses nothing and frame 1 one pixel in nine; below that both lose
    // every third pixel of a row. At x 2, y 20 the sum is 6 + 100 + 2 = 108, remainder 0, so that
    // pixel goes.
    if ((x * 3 + y * 5 + (y > 16 ? 2 : 0)) % 9 < (y > 18 ? 3 : frame)) return 0;
    return light < 60 ? 0xff7b6b5f : light < 140 ? 0xffa0887c : 0xffcbbdb3;
  });
};

// ---- Morvena's armchair: reading, getting up, empty.

const book = ['CC.....CC', 'CwwwCwwwC', 'CwFwCwFwC', 'CwwwCwwwC', '.CCCCCCC.'];
/** How far she has risen, from 0 in the cushions to 4 on her feet. */
const reading = (risen: number, talks = false) => {
  const c = cushions(new Canvas(47, 44));
  // Step 5 is the chair without her.
  if (risen > 4) return armrests(c).outline('ink');
  const her = morvena(posed({ talks }));
  const figure = new Canvas(47, 44);
  if (risen > 3) {
    // Up, but not yet straight: the coat still folds at her knees.
    figure.put(her.crop(0, 0, 25, 39), 11, 0).put(her.crop(0, 45, 25, 5), 11, 39);
  } else {
    const sunk = [9, 7, 4, 1][risen];
    // Until she is at step 3, four more rows are cut off below. At step 0 that leaves 44 - 9 - 4 =
    // 31 rows from row 9, ending at row 39, and the feet are added separately.
    figure.put(her.crop(0, 0, 25, 44 - sunk + (risen > 2 ? 0 : -4)), 11, sunk);
  }
  // Outline the cushions before she is put on them, so that her shape plays no part in it. The
  // armrests come after her, to lie over her sides, and the book last of all.
  c.outline('ink');
  c.put(figure);
  if (risen < 3)
    c.overlay(feet => feet.part(fur, [ellipse(19.5, 41, 3.4, 2), ellipse(27.5, 41, 3.4, 2)], { depth: 1 }));
  c.overlay(armrests);
  return risen < 2 ? c.rows(19, 30 + risen, book, { line: 'ink' }) : c;
};
const chair = (...frames: Canvas[]): Drawing => ({ frames: frames.map(frame => frame.frame(200)) });

export const outlands = {
  // Runs from reading, through getting up, to the empty chair as the sixth frame.
  ionOBenchora: () => chair(...[0, 1, 2, 3, 4, 5].map(risen => reading(risen))),
  ionOBenchoraTalk: () => chair(reading(0), reading(0, true)),
  ...Object.fromEntries(
    Object.keys(tempers).map(temper => [
      `ionODummy${temper}`,
      resident(24, 33, dummy(temper as keyof typeof tempers), { ticks: 8 }),
    ]),
  ),
  ionOGonertamsel: () => chair(walker(0), walker(1)),
  ionOLavvikBack: dancer(28, 32, lavvik),
  ionOMutelo: resident(26, 29, mutelo),
  ionOMuteloBack: dancer(26, 29, mutelo),
  ionOPellaya: resident(29, 33, pellaya),
  ionOPellayaBack: dancer(29, 33, pellaya),
  ionOPlugbelly: resident(24, 30, plugbelly),
  ionOPlugbellyBack: dancer(24, 30, plugbelly),
  ionOPobbet: resident(20, 26, pobbet),
  ionOPobbetBack: dancer(20, 26, pobbet),
  ionOSteaksalesman: resident(26, 34, steakseller),
  ionOSteaksalesmanBack: dancer(26, 34, steakseller),
  ionOTadrook: resident(23, 21, tadrook),
  ionOTadrookBack: dancer(23, 21, tadrook),
  ionOYorv: resident(26, 30, yorv),
  ionOYorvBack: resident(26, 30, yorv, { back: true }),
};
