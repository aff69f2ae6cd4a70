/*
 * Paints the figures of the foundry, some as drawing functions and some through factories that fix
 * a mood, an act or a size first. The table at the end hands them to resident with a canvas size
 * and, where the timing matters, a count of frames or ticks. A few entries change the moment on
 * its way, for example to silence a figure that has a separate singing or talking picture. The
 * button, the note and the mirrored runner build their canvases themselves and go straight to
 * animation or still. The frame counts in the table have to fit the arithmetic on frame in the
 * drawing functions.
 */
import { animation, blob, box, Canvas, ellipse, lathe, pair, polygon, rope, still, where } from '#art/kit';
import { stuff } from '../materials';
import { type Draw, gaze, resident } from './resident';

const {
  amber,
  bark,
  cherry,
  clay,
  copper,
  cream,
  gold,
  iron,
  lilac,
  magenta,
  mint,
  orchid,
  petrol,
  plum,
  rose,
  sand,
  slate,
  steel,
  teal,
  violet,
  white,
} = stuff;

/** A swift in a thimble; carries anybody, and cries if nobody asks. */
const ferry =
  (mood: 'perched' | 'crying' | 'flying'): Draw =>
  (c, { frame }) => {
    const up = frame % 2;
    const flies = mood === 'flying';
    // A forked tail, and wings like scythes, longer than all the rest.
    c.part(petrol, pair(14, polygon('12,15 17,18 19,23.4 14,20.8')), { depth: 0, raw: true });
    // In flight the shoulder stays at 17,14 while the tip swings from row 1.6 down to row 21, a
    // full beat in two frames. In the other moods the wing is folded and ignores the frame.
    const wing = flies
      ? up
        ? '17,14,2.4 21,9,2.3 25,5,1.5 26.4,1.6,.7'
        : '17,14,2.4 22,14,2.3 25.4,17,1.5 26.4,21,.7'
      : '18,13.6,2 20.6,16,2 22.6,19.4,1.4 23.6,22.4,.7';
    c.part(cream, ellipse(14, 15.4, 4.8, 5.4), { depth: 2, line: 'petrol' });
    c.part(teal, pair(14, rope(wing)), { depth: 1, raw: true });
    c.part(teal, ellipse(14, 10.4, 6.4, 5), { depth: 2 });
    c.part(copper, ellipse(14, 15.2, 3.6, 1.7), { depth: 1, line: false });
    c.part(steel, lathe(14, '1,2.4 2,3.4 6,4'), { depth: 1 })
      .rows(12, 2, ['i.i.', '.i.i'])
      .fill(box(9, 6, 10, 1), 'bone');
    if (mood === 'crying') c.rows(9, 9, ['..........', '.oo....oo.', 'o..o..o..o']);
    else c.rows(10, 8, ['wo....wo', 'oo....oo', 'oo....oo']);
    // This bird doesn't look at talks. Its beak opens when it is crying and the frame is odd,
    // which is also when the tears below have fallen from row 12 to row 14.
    c.rows(12, 11, mood === 'crying' && up ? ['.yy.', 'aCCa', '.aa.'] : ['.yy.', '.aa.']);
    if (mood === 'crying') c.rows(8, 12 + up * 2, ['Q..........Q', 'S..........S']);
  };
const clam: Draw = (c, { talks }) => {
  c.part(rose, blob('3,18 4,9 10,3 16,3 22,9 24,18'), { depth: 2 });
  c.fill([rope('9,5,.6 8,16,.6'), rope('13.5,4,.6 13.5,16,.6'), rope('18,5,.6 19,16,.6')], 'magenta');
  c.part(sand, ellipse(13.5, 15, 6, 5.4), { depth: 1 });
  c.part(bark, blob('7,14 9,8 13.5,7 18,8 20,14 17,11 10,11'), { depth: 1 });
  // The face goes on before the lower shell, whose rim at row 20 then covers the chin. That makes
  // her look out from between the halves.
  gaze(c, 13.5, 14, talks, { gap: 4, cheeks: true })
    .part(rose, lathe(13.5, '20,11 23,11.6 29,7'), { depth: 2 })
    .fill([rope('9,21,.6 10,28,.6'), rope('13.5,21,.6 13.5,28,.6'), rope('18,21,.6 17,28,.6')], 'magenta');
};
/** Somebody looks out of the ear, and speaks with the lobe. */
const ear: Draw = (c, { talks }) => {
  c.part(bark, [rope('9,24,.9 8.6,29,.9'), rope('13,24,.9 13.4,29,.9')], { depth: 0, raw: true });
  c.part(cherry, [ellipse(7.6, 30, 2.4, 1.6), ellipse(14.4, 30, 2.4, 1.6)], { depth: 1 });
  // Two pictures in one grid: speech changes only the three rows of the lobe, 20 to 22 on the
  // canvas. Each alternative is 22 characters wide like its neighbours; a shorter or longer one
  // would push the right edge of the ear out of line.
  c.rows(1, 1, [
    '......uuuuuuuuu.......',
    '....uuuuuuuuuuuuu.....',
    '...uuummmmmmmmuuuu....',
    '..uuummuuuuuuummuuu...',
    '.uuummuuuuuuuuummuum..',
    '.uummuuuummmmuuummum..',
    '.uumuuummWWWWmmuummm..',
    '.uumuumWWWWWWWWmuumm..',
    '.uumuumWwwWWwwWmuum...',
    '.uumuumWwoWWwoWmumm...',
    '.uumuumWWWWWWWWWmm....',
    '.uummuumWWWWWWWWWm....',
    '..uumuuummWWWWWWmum...',
    '..uummuuuummWWWmuum...',
    '..uuummuuuuummmuuum...',
    '...uuummuuuuuuuuum....',
    '...uuuummuuuuuuumm....',
    '....uuuuuuuuuuuum.....',
    '....uuuuuuuuuuum......',
    talks ? '....uuuuoooouumm......' : '....uuuuuuuuuumm......',
    talks ? '.....uuuoCCoumm.......' : '.....uuuoooouum.......',
    talks ? '.....uuumoommm........' : '.....uuuuuummm........',
    '......ummmmm..........',
  ]);
  c.part(gold, ellipse(7, 22.6, 1.6), { depth: 1, line: 'coral' });
};
/** Fexa's sash lies on her coat and ends where she does. */
const sash = (line: string) => (coat: Canvas) => {
  // The band is painted on a blank canvas of its own, so its shading can't mix with the coat. Then
  // each position takes the band's value if it has one, and otherwise keeps the coat's. The result
  // is a callback, handed to part as its detail.
  const band = coat.blank().part(cherry, rope(line), { depth: 1 });
  coat.each((value, x, y) => band.get(x, y) || value);
};
/** Her chin on her paws, and the tail round what is left of her. */
const fexaAsleep: Draw = (c, { frame }) => {
  // Breathing: the centre of the body rises by half a pixel on odd frames, from 10 to 9.5. Tail
  // and head don't use y and lie still.
  const y = frame % 2;
  c.part(copper, [ellipse(17, 10 - y / 2, 8.4, 7)], {
    depth: 2,
    detail: sash('15,2,1.4 19,6,1.5 20,11,1.5 18,18,1.4'),
  });
  c.part(copper, rope('24,10,1.3 24,14,1.5 19,15,1.4'), { depth: 1 }).part(white, ellipse(17.4, 15, 1.6, 1.1), {
    depth: 0,
  });
  c.rows(
    1,
    4,
    [
      '....aapwppp....',
      '..BaappwppppB..',
      '.BBaapwwwpppBb.',
      'bBBppawwwpppBBb',
      'bBBooowwwoooBBb',
      'bBBpwwwwwwwpBBb',
      'bBBwwwooowwfBBb',
      '.bbwwwwowwwfbb.',
      '..wwwfffffwww..',
      '..wfwf...wfwf..',
    ],
    { line: 'rust' },
  );
};
const fexaRuns: Draw = (c, { frame }) => {
  // One number drives the whole gallop. At 3, the front foot goes from x = 10 to 7 and the hind
  // foot from 23 to 26, the tail sinks by three rows, and the end of the ear flies up by six, from
  // row 13 to row 7.
  const stretched = frame % 2 ? 3 : 0;
  c.part(white, [rope(`11,17,1.6 ${10 - stretched},23,1.5`), rope(`22,17,1.6 ${23 + stretched},23,1.5`)], {
    depth: 1,
  });
  c.part(copper, [ellipse(17, 14, 9, 5)], { depth: 2, detail: sash('16,7,1.4 18.4,12,1.4 19.6,20,1.4') });
  c.part(copper, rope(`25,12,1.5 29,${9 + stretched},1.3 ${31 + stretched / 2},${3 + stretched},1`), { depth: 1 });
  // The white tip repeats the offsets of the last point of the tail; if one changes, so must the
  // other, or the tip comes off.
  c.fill(ellipse(31 + stretched / 2, 3.4 + stretched, 1.3), 'white');
  c.part(copper, ellipse(9, 8, 5.2, 5), { depth: 1 });
  c.part(white, rope('7,11,2.4 3,11.2,2'), { depth: 0 });
  c.rows(1, 9, ['ooo', 'ooo', '.o.']).rows(5, 6, ['wo', 'oo']);
  // They fly when she runs.
  c.part(bark, rope(`11,5,1.8 13.4,${9 - stretched},2.3 14,${13 - 2 * stretched},1.7`), { depth: 1 });
};
const pipeworm: Draw = (c, { talks }) => {
  // Rope and rings read the same path, so the rings stay on the body when it is bent differently.
  // Its last point, at x = 35, is the head, and hat and face are centred there.
  const body = '5,14,3.6 12,20,3.6 20,14,3.6 28,19,3.6 35,12,4.4';
  c.part(copper, rope(body), { depth: 2 });
  c.rings(body, 7, 'rust');
  c.part(steel, lathe(35, '3,3 6,5 8,5'), { depth: 1 });
  gaze(c, 35, 10, talks, { gap: 2, mouth: 4 });
};
/** Six edges above, of which one sees three, and a thread below. */
const bolt: Draw = (c, { talks }) => {
  c.part(slate, [rope('7,25,1.3 6,28,1.5'), rope('13,25,1.3 14,28,1.5')], { depth: 1 });
  // The rows of the head are 18 characters wide. The replace on the lower eye row turns 'fosF'
  // into 'oosF', which keeps that width and makes the right eye two pixels wide, in columns 11 and
  // 12, under the 'wo' of the row above.
  c.rows(1, 1, [
    '...ffffffffffff...',
    '.ffnnwwwwwwwwffFF.',
    'ffniwffffffffsFFii',
    'ffniffffffffFsFFii',
    'ffniwofffffwosFFii',
    'ffniooffffffosFFii'.replace('fosF', 'oosF'),
    'ffniffffffffFsFFii',
    talks ? 'ffnifffooooFFsFFii' : 'ffnifffffffFFsFFii',
    talks ? 'ffnifffoCCoFFsFFii' : 'ffnifffooooFFsFFii',
    '.FFiFFFFFFFFFsiii.',
    '...iiiiiiiiiiii...',
    '.....sffffFis.....',
  ]);
  // One turn of the thread is three rows high, so steps of three join without a gap. The head
  // fills rows 1 to 12, and the thread goes on from 13 to 24.
  for (const y of [13, 16, 19, 22]) c.rows(5, y, ['wfffffFFFi', '.ssFFFFiis', '.fffFFiss.']);
};
/** Wakes, dances, bows. */
const dancer =
  (act: 'wakes' | 'dances' | 'bows'): Draw =>
  (c, { frame }) => {
    // Sway runs 0, 2, 0, -2, so the dance needs four frames to come round. Cap and spots take all
    // of it and the face half, which makes the head seem to turn.
    const sway = act === 'dances' ? [0, 2, 0, -2][frame % 4] : 0;
    // Low is how far the figure is bent. Waking goes from 6 to 0 and bowing from 0 to 6, over
    // frames 0 and 1. A frame of 2 would overshoot, to -6 or 12. The foot of the stem, at row 31,
    // doesn't take it, so the figure shrinks towards the ground.
    const low = act === 'wakes' ? 6 - frame * 6 : act === 'bows' ? frame * 6 : 0;
    c.part(cream, lathe(14.5, `${16 + low},3 24,3.4 31,4.6`), { depth: 1 });
    c.part(white, lathe(14.5, `${19 + low},5 ${23 + low / 2},9 ${24 + low / 2},9`), { depth: 1 });
    c.part(magenta, lathe(14.5 + sway, `${4 + low},4 ${8 + low},10 ${13 + low},12 ${15 + low},11`), { depth: 3 });
    c.rows(9 + sway, 7 + low, ['.uu....', 'uuuu.uu', '.uu..uu']);
    // The talking flag is made from the act: the mouth opens on odd frames of the dance, when the
    // sway is at its widest. While low isn't zero, the eyes are shut and there is no mouth.
    gaze(c, 14.5 + sway / 2, 16 + low, act === 'dances' && frame % 2 === 1, {
      gap: 2,
      look: low ? 'shut' : 'round',
      mouth: low ? false : 3,
    });
  };
const quavra: Draw = (c, { frame, talks }) => {
  // Only the lower ends of the wings take y. The shoulders at row 3 stay, so the wings swing and
  // don't slide.
  const y = frame % 2;
  c.part(orchid, lathe(14, '12,5 18,8 28,9 32,5'), { depth: 3 });
  c.part(amber, lathe(14, '24,2 29,5 31,5.4'), { depth: 1 });
  c.part(orchid, ellipse(14, 10, 7.4, 7), { depth: 2 });
  c.part(cream, ellipse(14, 11, 4.6, 4.6), { depth: 0, line: 'violet' });
  gaze(c, 14, 10, false, { gap: 2, look: talks ? 'glad' : 'round', mouth: false })
    .rows(13, 13, talks ? ['aa', 'CC', 'aa'] : ['aa'])
    .part(petrol, pair(14, blob(`16,3 22,5 25,14 24,${24 + y} 20,${21 + y} 18,9`)), { depth: 2 });
};
const snail =
  (big: boolean): Draw =>
  (c, { talks }) => {
    // The shell, its knob and the back of the foot are placed from x, while feelers, eyes and
    // mouth have fixed columns. The larger snail therefore grows to the right: its shell is
    // centred on 16 and not on 14.
    const x = big ? 15 : 13;
    c.part(big ? lilac : mint, blob(`3,15 5.6,11 ${x},13 ${x + 8},14 ${x + 9.6},18 3,18`), { depth: 1 });
    c.fill([rope('4,12,.7 2.6,5,.8'), rope('6,12,.7 7,5,.8')], big ? 'orchid' : 'jade');
    c.rows(1, 4, ['oo', 'oo']);
    c.rows(6, 4, ['oo', 'oo']);
    c.part(big ? rose : teal, [ellipse(x + 1, 9, 7, 6), rope(`${x + 6},7,1.2 ${x + 9},4,1`)], { depth: 2 });
    c.part(gold, ellipse(x + 1, 2.4, 1.6, 1.4), { depth: 0 });
    c.fill(rope(`${x + 1},9,.7 ${x + 4},8,.7 ${x + 2},5,.7 ${x - 2},7,.7 ${x - 1},12,.7`), big ? 'magenta' : 'petrol');
    c.rows(4, 13, talks ? ['oo', 'oo'] : ['oo']);
  };
/** No larger than a coat button, and it counts itself among the staff. */
const button = (frame: number) => {
  // The outline is made here, while the canvas holds the body alone. The legs go on afterwards.
  const c = new Canvas(22, 13).part(cherry, ellipse(11, 6, 4.2), { depth: 1, line: false }).outline('ink');
  // Four legs a side, knees up, the hindmost in the shade. What one side lifts, the other sets down.
  const set = [
    '.pppp..',
    'p....p.',
    'p.....p',
    'p..aa..',
    'p.a..a.',
    'p.a...a',
    'r.a....',
    'r.a..aa',
    '..a.a..',
    '..p.a.a',
    '..p.a.a',
    '....p.p',
    '....p.p',
  ];
  const lifted = [
    '.pppp..',
    'p....p.',
    'p.....p',
    'p..aa..',
    'r.a..a.',
    '..a...a',
    '..a....',
    '..a..aa',
    '..a.a..',
    '..p.a.a',
    '..p.p.a',
    '......p',
    '......p',
  ];
  // Frame 0 lifts the left side and frame 1 the right. Both tables are drawn as left legs, 7 wide
  // and 13 high. The right one is painted on a small canvas of that size, mirrored, and put at x =
  // 15, so that it ends exactly at the width of 22.
  const [left, right] = frame ? [set, lifted] : [lifted, set];
  // They have no outline: it would close the gaps between them.
  c.rows(0, 0, left).put(c.blank(7, 13).rows(0, 0, right).mirrored(), 15);
  return c.rows(8, 4, ['ww..ww', 'wo..ow', '......', '..oo..']);
};
/** Knees high and tips low, with the dark round back behind the apron: a spider before she is a lady. */
const tibbra: Draw = (c, { frame, talks, back }) => {
  // Seven frames are expected: 0 to 3 are calm, and 4 to 6 laugh. Frame 5 is the one where y
  // becomes 1; the head then drops a row while the knees of the two upper pairs of legs rise by
  // one.
  const laughing = frame > 3;
  const y = laughing && frame % 2 ? 1 : 0;
  // Kept as a function because its place in the order depends on the view: before the body when
  // she is seen from behind, and after it from the front. Three paths, each mirrored about x = 17,
  // give six legs.
  const legs = () => {
    for (const path of [
      `20,21,.8 28,${13 - y},.8 32.4,${22 - y},.7`,
      `20,23,.8 28,${19 - y},.8 31.4,${28 - y},.7`,
      '20,25,.8 27,25,.8 29.4,34,.7',
    ])
      c.part(copper, pair(17, rope(path)), { depth: 0, line: 'ink' });
  };
  c.part(white, pair(17, rope('20,31,1.6 20,36,1.6')), { depth: 1 });
  // The test picks row 35, which crosses the two white legs. This has to come before any other
  // white is painted.
  c.weave('white', 'magenta', (_, py) => py === 35);
  if (back) legs();
  c.part(bark, ellipse(17, 26, 10, 8), { depth: 2 });
  if (back) c.fill([polygon('14,21 20,21 17,26'), polygon('17,25 20,30 14,30')], 'rose');
  else {
    legs();
    c.part(plum, lathe(17, '18,3.4 22,4 30,4.4'), { depth: 1 });
    c.part(cream, lathe(17, '22,2.4 30,3.4'), { depth: 0, line: 'violet' });
  }
  c.part(bark, ellipse(17, 11.6 + y, 7.8, 7), { depth: 2 });
  // Two buns, rolled like pastries and iced.
  for (const side of [-1, 1]) {
    const x = 17 + side * 7;
    c.part(clay, ellipse(x, 5 + y, 3.6), { depth: 1, line: 'ink' });
    c.rows(x - 3, 3 + y, ['.kkk.', 'k...k', 'k.k.k', '..kk.']).rows(x - 1, 1 + y, ['cC']);
  }
  // From behind, the picture is complete here: body, bow and buns, but no face.
  if (back) return;
  c.part(copper, ellipse(17, 13 + y, 6.8, 5.6), { depth: 1 });
  c.fill(pair(17, ellipse(20.4, 10.6 + y, 3.4, 3)), 'cream');
  c.rows(
    11,
    8 + y,
    laughing
      ? ['...oo..oo...', '............', '.oo......oo.', 'o..o....o..o']
      : ['...wo..wo...', '...oo..oo...', '.wwo....wwo.', '.woo....woo.', '.ooo....ooo.'],
  );
  c.rows(14, 14 + y, talks || laughing ? ['oooooo', 'owCCwo', '.w..w.'] : ['oooooo', '.w..w.', '.w..w.']);
};
/** He looks at what others call nothing, and counts it. */
const stargazer: Draw = (c, { talks }) => {
  // Wrapped in his wings, as in a coat that is too big.
  c.part(violet, blob('3,14 10,12 17,14 18.4,24.4 14,22.6 10,25 6,22.6 1.6,24.4'), { depth: 2 });
  c.fill(rope('5.6,17,.5 4.6,22,.5'), 'plum');
  c.part(iron, [ellipse(10, 10, 6, 5), pair(10, polygon('10.4,8 14.6,0.4 17,10'))], { depth: 2 });
  c.fill(pair(10, polygon('12.6,6 14.4,2.6 15.4,7')), 'rose');
  c.rows(6, 8, ['ww....ww', 'wo....wo', 'wo....wo']).rows(
    8,
    11,
    talks ? ['.RR.', 'oooo', 'wCCw'] : ['.RR.', 'oooo', 'w..w'],
  );
  // Three tubes, each wider than the last, and a lens across the end.
  const tube = (from: number, to: number, half: number) =>
    where((x, y) => {
      // Turns the pixel grid by 45 degrees. Along grows by one for a step right and up; across
      // grows by two for a step right and down, hence half * 2 in the test. The point 21,7 gives
      // along 14.5 and across -3, which is inside the lens, where the white glint is set.
      const [along, across] = [(x - y + 15) / 2, x + y - 31];
      return along >= from && along < to && Math.abs(across) <= half * 2;
    });
  c.part(amber, [tube(-1, 5, 0.6), tube(5, 9, 1.1), tube(9, 13.5, 1.6)], { depth: 1, line: 'ink', raw: true });
  // A tube includes its start and excludes its end, so neighbours don't overlap. These bands
  // colour the first unit of the second and third tubes, in the same widths.
  c.fill([tube(5, 6, 1.1), tube(9, 10, 1.6)], 'bark');
  c.fill(tube(13, 14, 2.1), 'bark')
    .fill(tube(14, 15, 1.6), 'sky')
    .set(21, 7, 'white');
  c.part(iron, ellipse(10.6, 21, 2.5, 2.1), { depth: 1, line: 'ink' });
};
const note = () =>
  new Canvas(9, 13).rows(1, 1, [
    '...ooo.',
    '...oyyo',
    '...oooy',
    '...o..o',
    '...o...',
    '.ooo...',
    'oyyo...',
    'oyyo...',
    '.oo....',
  ]);

export const foundry = {
  ionFBird: resident(28, 24, ferry('perched'), { ticks: 12 }),
  ionFBirdCry: resident(28, 24, ferry('crying')),
  ionFBirdFly: resident(28, 24, ferry('flying'), { ticks: 3 }),
  ionFClamgirl1: resident(26, 31, (c, moment) => clam(c, { ...moment, talks: false })),
  ionFClamgirl2: resident(26, 31, clam),
  ionFEchodude: resident(25, 33, ear),
  ionFFexa: resident(27, 17, fexaAsleep, { ticks: 20 }),
  ionFFexaLeft: resident(36, 26, fexaRuns, { ticks: 5 }),
  // The runner to the right is the left one turned over, so her drawing function is called
  // directly with a full moment. The outline goes on before the flip, and size and five ticks
  // match the left picture, so both run at one pace.
  ionFFexaRight: () =>
    animation(
      [0, 1].map(frame => {
        const c = new Canvas(36, 26);
        fexaRuns(c, { frame, talks: false, back: false });
        c.outline('ink');
        return c.mirrored();
      }),
      5,
    ),
  ionFLongsy: resident(42, 25, pipeworm),
  ionFShortsy: resident(20, 30, bolt),
  ionFMushroomdance1: resident(29, 33, dancer('wakes'), { ticks: 8 }),
  ionFMushroomdance2: resident(29, 33, dancer('dances'), { frames: 4 }),
  ionFMushroomdance3: resident(29, 33, dancer('bows'), { ticks: 8 }),
  ionFQuavra: resident(28, 34, (c, moment) => quavra(c, { ...moment, talks: false }), { ticks: 10 }),
  ionFQuavraSing: resident(28, 34, quavra, { ticks: 8 }),
  ionFQuavraNote: () => still(note()),
  ionFSnail1: resident(25, 20, snail(false)),
  ionFSnail2: resident(27, 20, snail(true)),
  ionFSpider: () => animation([button(0), button(1)], 4),
  ionFTibbra: resident(34, 38, tibbra, { frames: 7, ticks: 4 }),
  ionFTibbraBack: resident(34, 38, tibbra, { frames: 7, ticks: 4, back: true }),
  ionFVoidreaver: resident(25, 26, stargazer),
};
