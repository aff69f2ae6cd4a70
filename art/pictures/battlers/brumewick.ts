/*
 * Paints the battle figures as pixel pictures and hands them out under their names in one table. A
 * painter lays parts on a canvas from back to front, so the order of calls decides what covers
 * what, and a bone outline comes last, once the silhouette is complete. Figures that move in
 * pieces have a painter for each piece, and some have an assembler that stacks the pieces into one
 * hurt picture. Pieces line up only through fixed coordinates and offsets, so moving an axis or
 * resizing a canvas means changing its partners too.
 */
import { blob, box, Canvas, ellipse, lathe, pair, pixel, polygon, type Ramp, rope, where } from '#art/kit';
import { stuff } from '../materials';
import { face } from '../portraits/face';
import { type Expression, moodOf } from '../portraits/moods';
import { chanceAt } from '../sky';
import { breathing, frames, leaning, once, type Pictures, pressed } from './stage';

/**
 * These are ramps of several tones, which `part` shades with. Fills, lines and weaves take one
 * colour instead, mostly a quoted name, so `amber` and 'amber' are not interchangeable.
 */
const {
  amber,
  bark,
  cherry,
  clay,
  cobalt,
  copper,
  coral,
  cream,
  fur,
  gold,
  ice,
  iron,
  jade,
  leaf,
  lilac,
  rose,
  rust,
  sand,
  steel,
  violet,
  white,
  wine,
} = stuff;

// ---- Vesto: a boxer behind a fringe, who sees only what moves. Arms, body and head lie apart.

const vestoBody = (c: Canvas) => {
  // The tail goes first, so that legs and vest cover its root.
  c.part(copper, rope('50,42,3.4 60,40,3 64,31,2.2'), { depth: 2 });
  // Everything in this loop is measured from the middle at x = 36. The feet land at 24 and 48, and
  // their claws, seven pixels wide, start at 21 and 45 to sit centred on them.
  for (const side of [-1, 1])
    c.part(copper, rope(`${36 + side * 8},40,7.4 ${36 + side * 13},49,5 ${36 + side * 10},58,3.8`), { depth: 3 })
      .part(white, ellipse(36 + side * 12, 61.4, 8, 3.8))
      .rows(33 + side * 12, 61, ['f..f..f', 'f..f..f']);
  // Painted after the legs to hide their upper ends. In a lathe the pairs read as height, then
  // half-width around the given axis.
  c.part(iron, lathe(36, '2,10 8,17 18,18 30,12 42,15'), { depth: 6, drop: 2, rim: 2 });
  c.part(white, blob('27,3 45,3 43,14 36,20 29,14'), { depth: 3, line: 'slate' });
  c.rows(30, 15, ['f.....f', '.f.f.f.', '..f.f..']);
  c.part(copper, box(23, 32, 26, 4), { depth: 1 }).part(gold, ellipse(36, 34, 3), { depth: 1 });
};
/**
 * The claw pattern needs whole pixels, hence the rounding, while the ellipse may sit between them.
 * It is seven wide and starts three to the left: for x = 29 it covers 26 to 32.
 */
const paw = (c: Canvas, x: number, y: number) =>
  c.part(white, ellipse(x, y, 6, 5.4)).rows(Math.round(x) - 3, Math.round(y) + 1, ['f..f..f', 'f..f..f']);
/** They hang behind the body: one paw on the hip, the other beside him with the sword upright. */
const vestoArms = () => {
  // The axis here is x = 52. It has to agree with the offsets in `vesto`, which bring body and
  // head to the same axis.
  const c = new Canvas(104, 88);
  // The neck, which the vest leaves free.
  c.part(copper, lathe(52, '44,9 50,15 58,19 70,15'), { depth: 5 });
  // Blade, guard and grip come before arm and paw, so that the paw closes over the grip. The grip
  // runs from 64 to 77 and the paw ends near 74, which leaves the pommel end in view below it.
  c.part(white, polygon('85,62 92,62 92,7 88.5,1 85,7'), { depth: 3 });
  c.part(gold, box(79, 61, 19, 3), { depth: 1 });
  c.part(bark, box(86, 64, 5, 13), { depth: 1 });
  c.part(copper, [rope('34,52,5.4 17,60,4.4 26,73,4'), rope('68,52,5.4 80,63,4.4 86,68,4')]);
  paw(c, 29, 75);
  paw(c, 88, 69);
  return c.outline('bone');
};
/**
 * `satisfies` checks the moods but keeps the four keys literal, and `vestoHead` takes its
 * parameter type from them. With a plain Record annotation any string would pass as a look.
 */
const vestoMoods = {
  alert: ['neutral', { lids: [0.42, 0.26] }],
  turned: ['neutral', { lids: [0.42, 0.26], look: 1 }],
  bliss: 'laugh',
  relief: 'relief',
} as const satisfies Record<string, Expression>;
/**
 * Builds the head for one look. Turning moves only muzzle and face, by three pixels from 30 to 33;
 * skull, fringe and ears stay on 30, and that difference is what reads as a turn.
 */
const vestoHead = (look: keyof typeof vestoMoods) => {
  const c = new Canvas(60, 40);
  const x = look === 'turned' ? 33 : 30;
  c.part(copper, ellipse(30, 17, 16, 14), { depth: 4 });
  // A short, broad muzzle: jowls hang over a lower jaw that stands out in front.
  c.part(cream, ellipse(x, 35, 6, 3.6), { depth: 1, line: 'ink' });
  // Tongue and open mouth go between the lower jaw and the jowls, so the jowls hang over their
  // upper edge. Painted later, they would lie on top of the muzzle.
  if (look === 'bliss') c.part(rose, rope(`${x},34,2.6 ${x},36,2.6`), { depth: 1 });
  if (look === 'relief') c.fill(ellipse(x, 35, 2.6, 1.6), 'wine');
  c.part(cream, [pair(x, ellipse(x + 6, 29.5, 7, 5)), ellipse(x, 26, 5, 4)], { depth: 2 });
  c.rows(x - 4, 23, ['.oooooo.', 'oFFooooo', 'oooooooo', '.oooooo.', '...oo...', '...oo...', '..o..o..']);
  c.rows(x - 11, 30, ['B..B', '..B.']).rows(x + 7, 30, ['B..B', '.B..']);
  face(
    c,
    { x, y: 17, gap: 6, rx: 3.6, ry: 3.8, skin: 'copper', ball: 'white', iris: 'honey', brows: false },
    moodOf(vestoMoods[look]),
  );
  // The fringe hangs down to his eyes.
  c.part(bark, blob('14,14 16,5 30,1 44,5 46,14 42,15 38,11 34,13 30,10 26,13 22,11 18,15'), {
    depth: 1,
    line: 'rust',
  });
  // The ears mirror around the fixed 30, not around `x`, since they belong to the skull.
  c.part(rust, pair(30, blob('42,4 49,4 56,12 57,24 51,29 46,21 44,12')), { depth: 3 });
  // The heart is set before the outline and so gets the same bone edge as the head.
  if (look === 'bliss') c.rows(1, 1, ['.RR.RR.', 'RRRRRRR', '.RRRRR.', '..RRR..', '...R...']);
  return c.outline('bone');
};
/**
 * Puts the three pieces together for the hurt picture: arms at the back, then body, then head. The
 * axes meet at 52, as 16 + 36 for the body and 22 + 30 for the head. The body's 66 rows from 54
 * down end exactly at the canvas height of 120.
 */
const vesto = () => {
  const body = new Canvas(72, 66);
  vestoBody(body);
  return new Canvas(104, 120).put(vestoArms(), 0, 1).put(body.outline('bone'), 16, 54).put(vestoHead('relief'), 22, 18);
};

// ---- Tarrak and Tarrelina: two greyhounds, one cloak, one axe. Each is drawn on the canvas of both.

type HoundMood = 'calm' | 'hurt' | 'alone';
/**
 * The first call fixes which hound it is, with position, colours and facing; the second paints a
 * mood. `way` is 1 for him, who looks right, and -1 for her, who looks left, and it multiplies the
 * offsets that have to flip with the facing. `breath` moves the head alone.
 */
const hound =
  (she: boolean) =>
  (mood: HoundMood, breath = 0) => {
    const c = new Canvas(92, 106);
    const x = she ? 34 : 26;
    const cloak: Ramp = she ? violet : cobalt;
    const coat: Ramp = she ? cream : steel;
    const way = she ? -1 : 1;
    c.part(coat, [ellipse(x - 8, 102, 6, 3), ellipse(x + 8, 102, 6, 3)]);
    // The cloak ends at 99, where the feet painted before it begin to show. Its folds below take
    // the first tone of the ramp, each bending at the midpoint between its upper and lower offset.
    c.part(cloak, lathe(x, '42,8 50,15 66,17 86,20 99,22'), { depth: 6, drop: 2, rim: 2 });
    // Folds from the shoulders, a golden hem, and half of the sign that they have in common.
    for (const [at, to] of [
      [-4, -13],
      [3, 4],
      [6, 15],
    ] as const)
      c.fill(rope(`${x + at},58,.6 ${x + (at + to) / 2},76,.8 ${x + to},92,1`), cloak[0]);
    // One lighter fold, in the ramp's third tone, against the darker ones.
    c.fill(rope(`${x - 6},60,.6 ${x - 12},78,.8 ${x - 15},91,.6`), cloak[2]);
    // The hem hangs in scallops 14 pixels wide: at i = 0 the sine is 0 and y is 94, at 7 it is 1
    // and y is 96, at 14 it is back at 94. Every seventh pixel is a white bead, negative i
    // included, as -0 counts as false too. The `get` test keeps the trim on cloth that is already
    // painted.
    for (let i = -21; i <= 21; i++) {
      const [px, y] = [x + i, 94 + Math.round(Math.abs(Math.sin((i * Math.PI) / 14)) * 2)];
      if (c.get(px, y) && c.get(px, y + 2)) c.set(px, y, 'honey').set(px, y + 1, i % 7 ? 'amber' : 'white');
    }
    // His half of the sign as it stands; hers is the same drawing recoloured and mirrored, so one
    // edit changes both. Seven wide, it starts at x - 3 to be centred.
    const half = new Canvas(7, 11).rows(0, 0, [
      '..yyy..',
      '.ykyyy.',
      'ykyyyyy',
      'yyyyyy.',
      'yyyyyyy',
      '.yyyyy.',
      '..yyyyy',
      '...yyy.',
      '....yyy',
      '.....y.',
    ]);
    c.put(she ? half.swap({ honey: 'rose', cream: 'blush' }).mirrored() : half, x - 3, 70, 'ink');
    // The head has a layer of its own, so that it can be shifted by `breath` as a whole while
    // cloak and feet stand still.
    const head = c.blank();
    // Alone, the head sinks by 5. The ear takes that once at the root, twice in the middle and
    // three times at the tip: heights 18, 13, 18 become 23, 23, 33, so a raised ear turns into a
    // hanging one.
    const low = mood === 'alone' ? 5 : 0;
    head.part(coat, [
      rope(`${x - way * 8},${18 + low},3 ${x - way * 15},${13 + low * 2},2.6 ${x - way * 18},${18 + low * 3},1.4`),
    ]);
    // The neck ignores `low`: it keeps its place, and the skull painted next sinks over its upper
    // end.
    head.part(coat, rope(`${x},46,6 ${x - way * 2},34,5.4 ${x},24,6`), { depth: 3 });
    head.part(
      coat,
      [
        ellipse(x, 19 + low, 9.4, 9),
        rope(`${x + way * 4},${23 + low},5 ${x + way * 14},${27 + low},3 ${x + way * 20},${28 + low},2.2`),
      ],
      { depth: 3 },
    );
    head.fill(ellipse(x + way * 21, 27 + low, 2, 1.8), 'ink');
    // The eye sits four pixels towards the muzzle. The patterns below bring their own heights and
    // do not add `low`, so a change to how far the head sinks means moving the eyes by hand.
    const eye = x + way * 4;
    if (mood === 'hurt') head.rows(eye - 3, 17, ['o....o', 'oo..oo', '.oooo.']);
    else if (mood === 'alone')
      head.rows(eye - 3, 18, she ? ['o1..1o', '.o11o.'] : ['oooooo', '..S...', '..S...', '...S..']);
    else {
      // Half shut: there is nobody else in the world.
      const lid = she ? ['o.ooo.', '.ooooo', 'ooowwo', '.oowoo', '..ooo.'] : ['.ooooo', 'oowwoo', 'oowooo', '.oooo.'];
      head.rows(eye - 3, 15, lid).fill(ellipse(x - way * 1.4, 22, 2, 1.2), she ? 'salmon' : 'rose');
    }
    if (she) head.part(rose, [ellipse(x + 2, 9 + low, 4, 2.6), ellipse(x + 9, 10 + low, 3.4, 2.4)], { depth: 1 });
    // Only she bares her teeth, so the offset is written out for a muzzle that points left,
    // without `way`.
    if (mood === 'alone' && she) head.rows(x - 19, 31, ['w.w.w', 'ooooo']);
    c.put(head, 0, breath);
    // The clasp comes after the head layer to cover the foot of the neck, and it does not move
    // with the breath.
    c.part(gold, ellipse(x + way * 6, 49, 3), { depth: 1 });
    // One outline around cloak and head together, taken after the head has been shifted, so no
    // line parts them.
    const figure = c.outline('bone');
    return mood === 'hurt' ? leaning(figure) : figure;
  };
const [tarrak, tarrelina] = [hound(false), hound(true)];
/** The axe that Tarrak and Tarrelina hold together, as long as both of them. */
const axe = () => {
  const c = new Canvas(106, 106).part(clay, rope('8,92,2 46,70,2 84,30,2'), { depth: 1 });
  c.part(steel, polygon('62,47 80,32 88,40 101,46 102,58 94,70 80,76 74,64'), { depth: 3 });
  c.part(['iron', 'mist', 'white'], rope('100,47,1.2 101,58,1.4 93,69,1.4 81,75,1.2'), { depth: 0, line: false });
  // The paws on the haft belong to this picture; the hounds are drawn without any. Both lie along
  // the line of the haft and have to follow it if it moves.
  c.part(white, [ellipse(32, 78, 4.6), ellipse(55, 62, 4.6)]);
  return c.outline('bone');
};

// ---- Lesserdog: terrier in a bucket; kindness goes into the neck.

const terrierTail = (c: Canvas, wag = 0) =>
  c.part(white, rope(`16,86,3.6 8,${80 - wag * 3},3.2 6,${70 + wag * 3},2.4`));
/** He sits, as dogs do before a hand that might have something in it. */
const terrierBody = (c: Canvas) => {
  // The neck begins here and goes on for as long as he is petted.
  c.part(white, [box(23, 46, 18, 12), blob('23,50 41,50 47,60 48,72 44,88 20,92 11,86 11,74 17,62')], {
    depth: 4,
    drop: 2,
  });
  // The plate lies over the white chest, so its marks, its scratches and the round tag have to
  // come after it.
  c.part(steel, blob('21,55 42,55 49,64 47,74 36,79 22,76 15,68'), { depth: 4 });
  // A breastplate that was the bucket's other half.
  c.fill([rope('21,57,.8 32,60,.8 43,57,.8'), rope('16,69,.8 30,77,.8 46,74,.8')], 'honey').rows(22, 63, [
    'w..',
    '...',
    '...',
    '...',
    'w..',
  ]);
  c.fill([box(18, 66, 1, 1), box(25, 72, 1, 1), box(33, 74, 1, 1)], 'mist');
  // The tag is centred on x = 38, and the seven-pixel bone on it starts at 35 for that reason.
  c.part(cherry, ellipse(38, 67, 5.4));
  c.rows(35, 65, ['w.....w', 'wwwwwww', 'w.....w']);
  c.part(white, [ellipse(21, 83, 11, 9.4), ellipse(26, 91.4, 9, 3.2)], {
    depth: 3,
    line: 'mist',
    // Inside this callback `fur` is the canvas being woven on and hides the material of the same
    // name. The patch reaches 6.4 pixels sideways but only about 5.3 up and down, because the
    // height is stretched by 1.2 before measuring.
    detail: fur => fur.weave('white', 'sand', (x, y) => Math.hypot(x - 16, (y - 81) * 1.2) < 6.4),
  });
  for (const [x, y] of [
    [25, 80],
    [28, 84],
    [22, 88],
    [14, 88],
  ] as const)
    c.rows(x, y, ['f..', '.ff']);
  // The forelegs are two separate parts, so that each keeps its own mist line. Their feet overlap
  // between 45 and 48, and as one part they would melt together.
  c.part(white, [rope('38,76,4 39,88,3.4'), ellipse(42, 91.4, 6, 3.2)], { depth: 2, line: 'mist' });
  c.part(white, [rope('46,74,4 48,88,3.4'), ellipse(51, 91.4, 6, 3.2)], { depth: 2, line: 'mist' });
  c.rows(43, 91, ['F..F', 'F..F']).rows(52, 91, ['F..F', 'F..F']).rows(30, 91, ['F..F', 'F..F']);
};
/**
 * The keys are the looks of `terrierHead`, which uses them as an index. All patterns are placed at
 * the same corner, so the shut eyes start with two blank rows to sit lower in the socket.
 */
const terrierEyes = {
  hopeful: ['.ooo.', 'owwoo', 'owooo', 'ooooo', '.ooo.'],
  relieved: ['.....', '.....', 'o...o', 'oo.oo', '.ooo.'],
  beaten: ['oo...', '..oo.', 'oo...', '.S...', 'SS...', 'SS...'],
};
/**
 * The neck stub covers x from 1 to 18 and runs to the bottom row. It is as wide as the neck in
 * `terrierBody`, which is what lets the two be joined.
 */
const terrierHead = (look: 'hopeful' | 'relieved' | 'beaten') => {
  const c = new Canvas(40, 38);
  c.part(white, box(1, 24, 18, 14), { depth: 2 });
  c.part(white, [ellipse(12.5, 23, 11, 9.6), rope('18,26,6 28,28,4.4 32,29,3.6')], { depth: 3 });
  // Wiry whiskers, and one ear that found no room in the bucket.
  const beard = look === 'beaten' ? '21,33 31,35 31,37 27,36 25,37 21,37' : '22,31 33,32 33,36 29,34 28,37 25,34 22,36';
  c.part(white, blob(beard), { depth: 1, line: 'mist' });
  c.part(clay, blob('3,18 12,18 13,27 9,34 4,32 1.6,25'), { depth: 3 });
  c.fill(ellipse(35, 27.4, 2.4, 2.2), 'ink');
  // The bucket goes on after the ear, so that the ear comes out from under its rim. The rim ends
  // at 19, and the eyes start at 20.
  c.part(steel, lathe(12.5, '4,8.4 6,9.4 16,11 19,11.4'), { depth: 4, drop: 1 });
  // The handle goes under his chin.
  c.part(copper, rope('13.6,19,.9 16,30,.9 20,35,.9'), { depth: 0, raw: true, line: false });
  c.rows(17, 20, terrierEyes[look]);
  // There might be something in the hand.
  if (look === 'hopeful') c.part(coral, rope('26,33,1.8 26.4,35.6,1.6'), { depth: 0, line: 'wine' });
  if (look === 'relieved') c.rows(23, 30, ['o......', 'oo...o.', '.oooo..']);
  if (look === 'beaten') c.rows(23, 30, ['..ooooooo', '.owowowoo', 'oowowowo.', 'oooooooo.']);
  // After the outline the bottom row of the neck is made white again, which leaves the neck open
  // below.
  return c.outline('bone').fill(box(1, 37, 18, 1), 'white');
};
/**
 * Runs the given painters on one shared canvas, first at the back, and outlines once, so
 * overlapping parts form a single silhouette. Tail and body keep the same size and coordinates
 * even when drawn apart. Row 45, just above the neck, is emptied afterwards.
 */
const lesserdog = (...parts: ((c: Canvas) => unknown)[]) => {
  const c = new Canvas(75, 96);
  for (const part of parts) part(c);
  // No line between the neck and what grows on it.
  return c.outline('bone').fill(box(23, 45, 18, 1), 0);
};
/**
 * The whole dog with a short neck. The head, put at 22,3, has its neck at x from 23 to 40 and ends
 * at row 40; the body's neck starts at 46. The white box fills rows 41 to 46 and closes the gap.
 */
const lesserWhole = () =>
  lesserdog(terrierTail, terrierBody)
    .fill(box(23, 41, 18, 6), 'white')
    .put(terrierHead('beaten'), 22, 3);

// ---- Greatdog: a shaggy hill that wants to be called.

const greatdog = (breath: number, asleep = false) => {
  // Asleep and awake share the code: the hill is measured from `top` and `floor`, so the lower
  // canvas simply gives a flatter hill.
  const c = new Canvas(112, asleep ? 62 : 106);
  const floor = c.height;
  const top = asleep ? 16 : 22;
  c.part(
    cream,
    blob(
      `56,${top} 78,${top + 6} 95,${top + 26} 103,${floor - 20} 102,${floor - 3} 10,${floor - 3} 9,${floor - 20} 17,${top + 26} 34,${top + 6}`,
    ),
    { depth: 10, drop: 4, rim: 2 },
  );
  // Locks from the hem up, each over the tips of those below it.
  for (let row = 0, at = floor - 15; at > top + 8; row++, at -= 9) {
    // The rows narrow as the hill does. Awake, the lowest row at 91 has the full half-width of 50,
    // and the highest of seven, at 37, has 50 - 45 * 0.46, about 29. Asleep there are three rows,
    // and they narrow faster.
    const half = 50 - Math.max(0, floor - 24 - at) * (asleep ? 1 : 0.46);
    // Odd rows start 6 further right, half the step of 12, so locks cover the gaps of the row
    // below like roof tiles.
    for (let x = 56 - half + (row % 2) * 6; x < 56 + half; x += 12) {
      // Locks lean outwards, by 3.5 pixels at 50 from the middle, plus a variation of their own.
      // Neither x nor row depends on `breath`, so `chanceAt` gets the same arguments in each frame
      // of breathing.
      const sway = (chanceAt(x, row, 3) - 0.5) * 8 + (x - 56) * 0.07;
      // A lock is about 14 long but rows are 9 apart, which gives the overlap. The minimum holds
      // the lowest tips two pixels above the edge: 91 + 14 would be 105 and becomes 104.
      const end = Math.min(floor - 2, at + 14 + chanceAt(x, row, 4) * 4);
      const tones: Ramp = x > 84 ? ['clay', 'sand', 'cream'] : cream;
      c.part(tones, rope(`${x},${at},5 ${x + sway * 0.4},${at + 7},4.4 ${x + sway},${end},0.9`), {
        depth: 2,
        line: 'sand',
      });
    }
  }
  // Ears, muzzle, eyes and helmet hang from this height, so breathing moves the whole face while
  // the hill stays still.
  const y = asleep ? 34 : 42 + breath;
  c.part(cream, ellipse(56, y, 25, 19), { depth: 5, drop: 3, line: 'clay' });
  c.part(sand, pair(56, rope(`78,${y - 11},4.4 86,${y - 1},6 84,${y + 12},5.4`)), { depth: 4 });
  c.part(white, [ellipse(49, y + 8, 9.4, 7), ellipse(63, y + 8, 9.4, 7)], { depth: 2, line: 'sand' });
  c.rows(51, y, ['.oooooooo.', 'ooFFoooooo', '.oooooooo.', '..oooooo..', '....oo....']);
  if (asleep) c.rows(38, y - 5, ['o......o....................o......o', '.oooooo......................oooooo.']);
  else
    c.rows(40, y - 9, [
      '.ooo......................ooo...',
      'oowoo....................oowoo..',
      'ooooo....................ooooo..',
      '.ooo......................ooo...',
    ]).part(rose, rope(`56,${y + 15},3 57,${y + 21},3.4`), { depth: 1 });
  // The helmet reaches 33 above the face. Asleep that is row 1, which leaves a single row for the
  // outline; a higher face would be cut off.
  c.part(steel, lathe(56, `${y - 33},6 ${y - 30},9 ${y - 17},12 ${y - 15},13`), { depth: 4 });
  // Twelve holes in three rows of four, the middle row shifted by 2. Dot 6 is the third of the
  // second row: x = 47 + 10 + 2 = 59, four pixels below the first row.
  for (let dot = 0; dot < 12; dot++)
    c.set(47 + (dot % 4) * 5 + (Math.floor(dot / 4) % 2) * 2, y - 28 + Math.floor(dot / 4) * 4, 'iron');
  if (!asleep)
    c.part(cream, pair(56, ellipse(76, floor - 7, 13, 6)), { depth: 3, line: 'clay' })
      .rows(28, floor - 7, ['b..b..b'])
      .rows(72, floor - 7, ['b..b..b']);
  return c.outline('bone');
};

// ---- Glimwyrm: a stubby dragon under a lampshade; cold, the shade freezes over.

const lizard: Ramp = ['petrol', 'jade', 'mint'];
const wyrmLegs = (c: Canvas) =>
  c
    .part(lizard, rope('62,82,6 76,84,4.6 84,76,3.4 80,68,1.4'), { depth: 3 })
    .part(lizard, pair(45, ellipse(57, 80, 11, 9)), { depth: 4 });
/**
 * The toes are apart from the legs because they lie over the body, while tail and thighs lie
 * behind it. The hurt pictures stack legs, body and toes in that order.
 */
const wyrmToes = (c: Canvas) =>
  c
    .part(lizard, pair(45, ellipse(58, 88, 10, 3.6)))
    .rows(30, 86, ['w..w..w'])
    .rows(53, 86, ['w..w..w']);
const wyrmBody = (c: Canvas) => {
  c.part(lizard, pair(45, rope('58,58,4 68,62,3.4 70,70,3.2')));
  c.part(lizard, lathe(45, '44,10 54,15 66,19 80,16'), { depth: 6, drop: 2 });
  c.part(cream, lathe(45, '50,7 60,11 70,12.6 80,10'), { depth: 3, line: 'jade' });
  for (const y of [58, 64, 70, 76]) c.fill(rope(`35,${y},.6 45,${y + 1.6},.7 55,${y},.6`), 'sand');
};
/**
 * One shape for the lampshade and for the ice on it, so that the ice covers the shade exactly.
 */
const shadeShape = lathe(45, '4,12 8,13 22,24 32,31 34,31');
/**
 * `laughing` is the frame number, and anything above 0 opens the laugh. The face has to be painted
 * before the shade, which then covers the top of the skull.
 */
const wyrmHead = (c: Canvas, laughing: number, mood: Expression = 'smile') => {
  c.part(lizard, ellipse(45, 36, 18, 14), { depth: 4, drop: 3 });
  c.part(cream, ellipse(45, 43, 10, 5), {
    depth: 1,
    line: false,
  });
  face(
    c,
    // Lids that are down have to show below the shade.
    { x: 45, y: mood === 'relief' ? 40 : 36, gap: 8, skin: 'jade', iris: 'honey', brows: false, mouth: { y: 44 } },
    moodOf(mood),
    laughing > 0,
  );
  c.part(amber, shadeShape, { depth: 6, drop: 1, rim: 2 });
  // Only pixels of plain amber change, in stripes four wide, so the shaded and lit edges of the
  // shade remain.
  c.weave('amber', 'honey', x => x % 8 < 4);
  c.part(copper, [box(14, 32, 62, 3), box(33, 3, 24, 3)], { depth: 1 });
  // Ten beads, from 17 to 71 in steps of 6.
  for (let bead = 17; bead < 75; bead += 6) c.fill(ellipse(bead, 37.4, 1.3, 2), 'honey');
};
/**
 * Paints the ice alone, without a head, so it can be a picture of its own or the last layer over
 * `wyrmHead`.
 */
const frozen = (c: Canvas) => {
  c.part(ice, shadeShape, { depth: 6, drop: 1, rim: 2 });
  // Slanted streaks: two rows up move a streak one pixel right, and within a row they repeat every
  // 13 pixels.
  c.weave('ice', 'sky', (x, y) => (x * 2 + y) % 13 === 0);
  for (const [x, long] of [
    [17, 9],
    [26, 6],
    [38, 11],
    [50, 7],
    [61, 10],
    [71, 6],
  ] as const)
    c.part(ice, polygon(`${x - 2.4},33 ${x + 2.4},33 ${x},${34 + long}`), { depth: 1, raw: true });
};
/**
 * Unlike `lesserdog`, this gives each painter a blank layer and outlines it before stacking, so
 * legs, body and head keep a bone line between them. A later painter covers the outlines of those
 * before it.
 */
const wyrm = (...parts: ((c: Canvas) => unknown)[]) => {
  const c = new Canvas(90, 93);
  for (const part of parts) {
    const layer = c.blank();
    part(layer);
    c.put(layer.outline('bone'));
  }
  return c;
};

// ---- The others.

const gyrolla = (sway: number, hurt = false) => {
  const c = new Canvas(46, 58);
  c.part(gold, polygon('23,57.6 18,45 28,45'), { depth: 2 });
  // Painted like a top, and never quite upright.
  const paint = (top: Canvas) =>
    top.each((value, x, y) => {
      // The height of a painted ring, bent and tilted. With `sway` 1 it drops one pixel for every
      // ten to the right; the square raises it by one pixel at 13 from the middle, which makes the
      // top look round. At x = 23 the coral band covers rows 38 to 40.
      const ring = y - (x - 23) * 0.1 * sway + ((x - 23) / 13) ** 2;
      // Plain white and its shade are recoloured separately, coral with cherry and honey with
      // amber, so the bands keep the shading of the top.
      if (value === pixel('white')) return ring > 37 && ring < 41 ? pixel('coral') : ring > 44 ? pixel('honey') : value;
      return value === pixel('mist')
        ? ring > 37 && ring < 41
          ? pixel('cherry')
          : ring > 44
            ? pixel('amber')
            : value
        : value;
    });
  c.part(white, blob('23,51 9,39 3,30 7,24 39,24 43,30 37,39'), { depth: 6, drop: 3, detail: paint });
  // The two inner points move in opposite directions and the ends stay put, so the sash tips with
  // the sway.
  c.part(cobalt, rope(`4,30,2 14,${33 + sway},2.3 32,${33 - sway},2.3 42,30,2`), { depth: 1 });
  c.fill(
    [11, 19, 27, 35].map(x => box(x, 32, 2, 2)),
    'ice',
  );
  c.part(white, ellipse(23, 17, 14.4, 13.4), { depth: 4, drop: 2, rim: 2 });
  c.part(['ink', 'abyss', 'petrol'], ellipse(23, 18, 11.6, 10), { depth: 3, line: 'fog' });
  c.rows(
    15,
    12,
    hurt
      ? [
          '...............',
          '...............',
          'Q...Q.....Q...Q',
          'QQ.QQ.....QQ.QQ',
          '.QQQ.......QQQ.',
          '......qqq......',
          '.......q.......',
        ]
      : [
          '..QQQ......QQQ.',
          '.QwwQQ....QwwQQ',
          '.QwwQQ....QwwQQ',
          '.QQQQQ....QQQQQ',
          '..qqq......qqq.',
          '...............',
          '.RR..q....q..RR',
          '......qqqq.....',
        ],
  );
  // The glint comes after the face, since it lies on the glass.
  c.rows(13, 10, ['.ww', 'ww.', 'w..']);
  // The foot of the aerial stays at 23,5 and its tip follows `sway`. The flag below uses the same
  // offset at its mast to stay attached.
  c.part(steel, rope(`23,5,1 ${23 + sway},1.4,1`), { depth: 0 });
  c.part(cherry, polygon(`${24 + sway},0 38,4 ${24 + sway},8`), { depth: 1 });
  return hurt ? leaning(c.outline('bone'), 2) : c.outline('bone');
};
const crystal = () => {
  const c = new Canvas(46, 58)
    .part(lilac, polygon('23,2 36,16 39,36 23,56 7,36 10,16'), { depth: 6, rim: 2 })
    .fill([rope('23,3,.6 18,20,.6 23,55,.6'), rope('10,17,.6 18,20,.6 37,16,.6'), rope('18,20,.6 8,36,.5')], 'orchid');
  c.rows(15, 27, ['ooo.......ooo', 'ooo.......ooo', 'ooo.......ooo']);
  // The weave touches plain lilac only, so the facet lines and the eyes already drawn stay whole.
  c.weave('lilac', 'mist', (x, y) => (x + y * 2) % 7 === 0);
  return c.outline('bone');
};

/** A pouter pigeon: all chest, one curl, always about to be asked to dance. */
const burlo = (breath: number, hurt = false) => {
  const c = new Canvas(70, 78);
  // A breath lifts the chest by its full amount, while the head further down sinks by half of it:
  // at 1 the chest goes from 41 to 40 and the head from 17 to 17.5. The chest feathers subtract
  // `breath` too, or they would slide over it.
  const chest = 41 - breath;
  c.part(wine, polygon('35,54 55,62 62,74 47,69'), { depth: 2 });
  c.part(coral, pair(35, rope('41,64,1.8 41,73,1.8'), rope('37,74.4,1.4 47,74.4,1.4')), { depth: 1 });
  c.part(wine, lathe(35, '27,9 35,21 46,23 56,17 66,9'), { depth: 5, drop: 2 });
  c.part(fur, ellipse(35, chest, 16.4, 17), { depth: 6, drop: 4, rim: 2 });
  for (const [x, y] of [
    [27, 46],
    [35, 50],
    [43, 46],
    [31, 54],
    [39, 54],
  ] as const)
    c.rows(x - 2, y - breath, ['F...F', '.FFF.']);
  // The coat fronts come after the chest and its feathers and cover their sides.
  c.part(wine, pair(35, polygon('47,28 57,34 56,62 45,68 51,48')), { depth: 2, line: 'plum' });
  c.rows(30, 60, ['.yy.', 'yyyy', '.yy.']).rows(36, 60, ['.yy.', 'yyyy', '.yy.']);
  // One wing salutes his curl, the other rests on his hip.
  c.part(wine, [rope(`15,37,5 7,${30 - breath},4`), rope('55,38,5 63,46,4 59,53,3.4')], { line: 'plum' });
  // These feathers use the same `30 - breath` as the end of the saluting wing. Change one without
  // the other and they come apart.
  c.part(
    steel,
    blob(`4,${30 - breath} 5,${17 - breath} 16,${9 - breath} 19,${14 - breath} 13,${22 - breath} 11,${31 - breath}`),
  );
  c.part(steel, blob('62,50 63,57 52,61 47,57 55,53'));
  c.part(leaf, polygon('42,43 51,42 47,47'), { depth: 1 });
  c.part(cherry, ellipse(46.6, 40, 4.4), { depth: 1 }).fill(
    rope('45,40,.6 47,38.4,.6 48.6,40,.6 46.6,41.6,.6'),
    'wine',
  );
  c.part(jade, lathe(35, '17,8 25,10 30,13'), { depth: 3 }).fill(rope('26,27,1 35,29,1.2 44,27,1'), 'orchid');
  c.part(steel, ellipse(35, 17 + breath / 2, 11.4, 9.4), { depth: 3, drop: 2 });
  c.part(bark, rope('30,9,1.6 32,4.6,1.7 37,2.8,1.7 41,5.4,1.6 38.6,8.6,1.4 36,7,1'), { depth: 0 });
  // No mouth is asked for, because the beak painted next takes its place.
  face(
    c,
    {
      x: 35,
      y: 15.6,
      gap: 4,
      skin: 'fog',
      iris: 'amber',
      brows: { color: 'bark', thick: 0.8, rise: 0 },
      mouth: false,
    },
    moodOf(hurt ? 'relief' : ['sly', { mouth: 'smile' }]),
  );
  c.part(amber, polygon('31,21 39,21 35,28'), { depth: 1 });
  // Under shut eyes the white of his beak would look like teeth.
  if (hurt) c.fill(ellipse(35, 24, 1.7, 1.1), 'wine');
  else c.part(white, pair(35, ellipse(37, 21, 2, 1.4)), { depth: 0 });
  return hurt ? leaning(c.outline('bone')) : c.outline('bone');
};

/** A mouse that holds a lion's mask in front of itself, and has forgotten what it is. */
const mouse = (mask: 'up' | 'down' | 'hurt') => (breath: number) => {
  // The first call picks what happens to the mask, and what it returns takes only the breath, so
  // `breathing` can use it directly. Breath moves the raised mask alone; with the mask down or
  // gone the mouse holds still.
  const c = new Canvas(64, 58);
  c.part(rose, rope('44,50,1.4 56,48,1.3 60,38,1.2 56,32,.9'), { depth: 0, raw: true });
  c.part(iron, lathe(30, '26,10 36,14 48,15 55,12'), { depth: 4 });
  c.part(rose, [ellipse(23, 55, 5, 2), ellipse(37, 55, 5, 2)], { depth: 1 });
  c.part(iron, pair(30, ellipse(42, 14, 9, 8.6)), { depth: 3 });
  c.part(rose, pair(30, ellipse(42, 14, 5, 5)), { depth: 1, line: false });
  c.part(iron, ellipse(30, 23, 13, 10.6), { depth: 3 });
  face(
    c,
    { x: 30, y: 21, gap: 5, skin: 'iron', iris: 'ice', brows: false, mouth: { y: 29, half: 3 } },
    moodOf(mask === 'hurt' ? 'relief' : mask === 'down' ? 'star' : 'neutral'),
  );
  // Lowered, the mask goes to the left of the feet at 0.72 of its size. Mane, face and paws are
  // all placed from these three values.
  const y = mask === 'up' ? 22 + breath : 44;
  const x = mask === 'up' ? 30 : 17;
  const size = mask === 'up' ? 1 : 0.72;
  const lion = c.blank();
  // The mane is a circle with a wavy radius: the sine runs eleven times around, which gives eleven
  // tufts between 14.6 and 19.4 from the centre. At 0.72 that is about 10.5 to 14.
  lion.part(
    amber,
    where((px, py) => Math.hypot(px - x, py - y) < size * (17 + 2.4 * Math.sin(Math.atan2(py - y, px - x) * 11))),
    { depth: 3 },
  );
  lion.part(gold, ellipse(x, y, 11 * size, 10.4 * size), { line: 'copper' });
  // Pixel rows cannot be scaled, so the small mask keeps the middle ten of the fourteen columns,
  // with one blank in front that shifts them a pixel to the right.
  lion.rows(
    x - 7,
    y - 4,
    [
      'ooo........ooo',
      '.oo........oo.',
      '.oo........oo.',
      '......oo......',
      '.....oooo.....',
      '..o...oo...o..',
      '...oooooooo...',
    ].map(row => (mask === 'up' ? row : row.slice(2, 12).padStart(11, '.'))),
  );
  // When hurt, the mask is drawn on its layer but not put on the picture. Otherwise its own ink
  // line sets it off from the mouse before the bone outline goes around both.
  if (mask !== 'hurt') c.put(lion.outline('ink'));
  // The paws come after the mask so that they grip its rim. When hurt, the slice is empty and no
  // paws are painted.
  c.part(iron, [ellipse(x - 9, y + 8, 3.4), ellipse(x + 9, y + 8, 3.4)].slice(0, mask === 'hurt' ? 0 : 2));
  return mask === 'hurt' ? leaning(c.outline('bone')) : c.outline('bone');
};

/**
 * The number given to `frames` has to match what its callback expects: the sways and wags are
 * lists of four, [0, 1, 0, -1], read by frame. A wag of 1 brings the tail's middle and tip to 77
 * and 73, and -1 spreads them to 83 and 67. Where the callback ignores its frame, the frames are
 * painted alike.
 */
export const brumewick: Pictures = {
  ibcVestoBody: once(() => {
    // The size has to be the one in `vesto`, as `vestoBody` paints at fixed coordinates. It also
    // leaves the outline to its caller.
    const c = new Canvas(72, 66);
    vestoBody(c);
    return c.outline('bone');
  }),
  ibcVestoArms: once(vestoArms),
  ibcVestoBodyHurt: once(() => leaning(pressed(vesto(), 2, 40), -4)),
  ibcVestoHead: frames(2, frame => vestoHead(frame ? 'turned' : 'alert'), 20),
  ibcVestoHeadWan: frames(2, () => vestoHead('bliss'), 10),
  ibcDogsAxe: once(axe),
  ibcDogsTarrak: breathing(breath => tarrak('calm', breath)),
  ibcDogsTarrakDesolate: once(() => tarrak('alone')),
  ibcDogsTarrakHurt: once(() => tarrak('hurt')),
  ibcDogsTarrelina: breathing(breath => tarrelina('calm', breath)),
  ibcDogsTarrelinaHurt: once(() => tarrelina('hurt')),
  ibcDogsTarrelinaRabid: once(() => tarrelina('alone')),
  ibcLesserdogBody: frames(2, () => lesserdog(terrierBody), 10),
  ibcLesserdogTail: frames(4, frame => lesserdog(c => terrierTail(c, [0, 1, 0, -1][frame])), 2),
  ibcLesserdogHead: frames(2, () => terrierHead('hopeful'), 10),
  ibcLesserdogHurt: frames(2, frame => leaning(lesserWhole(), 7 + 2 * frame), 3),
  ibcLesserdogHurtHead: frames(2, () => terrierHead('relieved'), 3),
  ibcGreatdog: breathing(breath => greatdog(breath), 15),
  ibcGreatdogSleep: once(() => greatdog(0, true)),
  ibcGlimwyrmLegs: once(() => wyrm(wyrmLegs)),
  ibcGlimwyrmLegsOver: once(() => wyrm(wyrmToes)),
  ibcGlimwyrmBody: once(() => wyrm(wyrmBody)),
  ibcGlimwyrmHead: frames(2, frame => wyrm(c => wyrmHead(c, frame)), 10),
  ibcGlimwyrmHurt: once(() => leaning(wyrm(wyrmLegs, wyrmBody, wyrmToes, c => wyrmHead(c, 0, 'relief')))),
  ibcGlimwyrmRimewyrm: once(() => wyrm(frozen)),
  ibcGlimwyrmRimewyrmHurt: once(() =>
    leaning(wyrm(wyrmLegs, wyrmBody, wyrmToes, c => wyrmHead(c, 0, 'relief'), frozen)),
  ),
  ibcGyrolla: frames(4, frame => gyrolla([0, 1, 0, -1][frame]), 5),
  ibcGyrollaHurt: once(() => gyrolla(0, true)),
  ibcGyrollaCrystal: once(crystal),
  ibcBurloMain: breathing(breath => burlo(breath)),
  ibcBurloHurt: once(() => burlo(0, true)),
  ibcMouseBody: breathing(mouse('up')),
  ibcMouseHead: breathing(mouse('down')),
  ibcMouseHurt: once(() => mouse('hurt')(0)),
};
