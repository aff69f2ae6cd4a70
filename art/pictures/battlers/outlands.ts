/*
 * Draws a handful of creatures, each by a plain function that starts an empty Canvas, lays shapes
 * on it from back to front and hands the finished picture back. What is painted later covers what
 * came before, so the order of calls decides what hides what. The functions keep no state between
 * calls: pose, breath and hit arrive as arguments. The table at the end binds picture names to
 * those functions through frames, once and breathing, and so settles which arguments a drawer ever
 * sees. Colours come from stuff, expressions from moodOf, and most of the faces from face.
 */
import { blob, box, Canvas, ellipse, lathe, mix, pair, type Ramp, rope, where } from '#art/kit';
import { stuff } from '../materials';
import { face } from '../portraits/face';
import { type Expression, moodOf } from '../portraits/moods';
import { breathing, frames, leaning, once, type Pictures } from './stage';

const { bark, clay, copper, cream, leaf, orchid, rust, sand, steel, teal, violet, white } = stuff;

/** A frog that is a kettle: lid, handle, spout. The head wanders, so the two halves are drawn apart. */
function tadrook(part: 'head' | 'legs' | 'whole', { startled = false, sage = false, steam = 0 } = {}): Canvas {
  const c = new Canvas(92, 62);
  const x = 44;
  // Both halves of one creature have to be drawn with the same sage setting, since the skin is
  // chosen here for head and legs alike. The ramp is also read by index below: skin[0] goes along
  // when the trunk is laid on, skin[1] is the skin around the eyes.
  const skin: Ramp = sage ? ['petrol', 'jade', 'mint'] : leaf;
  const body = lathe(x, '20,14 26,21 36,25.6 46,25 54,20 58,17');
  // 'whole' passes both tests, so it gets everything; 'head' and 'legs' each fail just one.
  const head = part !== 'legs';
  const legs = part !== 'head';
  if (head) {
    c.part(steel, rope('23,26,1.5 25,10,1.6 34,4,1.8 54,4,1.8 63,10,1.6 65,26,1.5'), { depth: 1 });
    c.part(rust, rope('37,3.6,2.6 51,3.6,2.6'));
  }
  if (legs) {
    c.part(skin, pair(x, ellipse(68, 46, 9, 9.5)), { depth: 3 });
    c.part(skin, pair(x, rope('62,57,2.6 74,57.6,2.4'), ellipse(77, 57, 2.4, 2.2), ellipse(73.5, 55.4, 2, 2)), {
      depth: 1,
    });
    c.part(skin, rope('64,42,6 74,36,4.4 78.4,26,3.2'));
    c.part(copper, ellipse(79, 24, 4.8, 2.2), { depth: 1 });
    // Steam is 0 or 1 and only swings the middle points sideways: x runs 81, 78, 82 in one frame
    // and 79, 80, 80 in the other, while both ends stay put.
    c.fill(rope(`79,19,1 ${81 - steam * 2},16,1.6 ${78 + steam * 2},12,1.8 ${82 - steam * 2},8,1.4 80,5,.8`), 'mist');
  }
  // Both halves have the whole body's light, so that no seam shows where they meet.
  const trunk = c.blank();
  trunk.part(skin, body, { depth: 7, drop: 4, rim: 2 });
  // The cut comes after the shading, or the legs would be lit as a shorter body. Rows 0 to 33 are
  // emptied here, while the plain head is cropped to rows 0 to 41, so the two halves overlap by
  // eight rows.
  if (part === 'legs') trunk.fill(box(0, 0, 92, 34), 0);
  c.put(trunk, 0, 0, skin[0]);
  // Legs have a second turn because the belly must lie on the trunk, while the thighs and feet
  // above had to go under it.
  if (legs) {
    c.part(cream, ellipse(x, 50.6, 16, 7.6), { depth: 3, drop: 1, line: 'moss' });
    c.part(sand, box(x - 13, 55, 26, 3), { depth: 0, line: false });
  }
  if (head) {
    c.part(copper, lathe(x, '13,5 16,10 20,14 21.5,14'), { depth: 4 });
    c.part(copper, ellipse(x, 11.6, 3.2, 3), {
      depth: 1,
    });
    c.part(skin, pair(x, ellipse(57, 22, 8.4, 8.2)), { depth: 3 });
    // Startled wins over sage if both are set. The mouth below tests startled first as well, so
    // eyes and mouth agree.
    const gaze: Expression = startled ? 'shock' : sage ? 'shut' : ['neutral', { lids: [0.1, 0.22] }];
    // The mood is spread first, so that sweat: false overrides whatever the mood brings along.
    face(
      c,
      { x, y: 22, gap: 14, rx: 6, ry: 6, skin: skin[1], ball: 'cream', iris: 'honey', pupil: 0.55, brows: false },
      { ...moodOf(gaze), sweat: false },
    );
    if (startled) c.fill(ellipse(x, 37, 6, 3.4), 'ink').fill(ellipse(x, 38.4, 4, 1.6), 'coral');
    else c.fill(rope(`${x - 15},35,.9 ${x - 8},38.4,1 ${x},39.2,1 ${x + 8},38.4,1 ${x + 15},35,.9`), 'ink');
    c.fill(pair(x, ellipse(63, 35.6, 2.6, 1.5)), 'salmon');
    // The sage wears his steam as a beard.
    if (sage)
      c.part(white, blob('32,38 38,41 44,40 50,41 56,38 55,46 50,49 47,56 44,60 41,56 38,49 33,46'), { line: 'jade' });
  }
  // The outline comes before the crop, so the head gets no line along its cut lower edge. The crop
  // takes columns 14 to 73, which keeps x = 44 in the middle. The sage needs 61 rows because his
  // beard reaches down to y = 60.
  c.outline('bone');
  return part === 'head' ? c.crop(14, 0, 60, sage ? 61 : 42) : c;
}

/** Only rings on the water and a thread of steam. */
const gone = (sage: boolean) => () => {
  // The size is that of the uncropped tadrook, so the rings at y = 53 to 59 lie where his feet
  // were.
  const c = new Canvas(92, 62);
  c.fill(rope('30,57,.7 46,59,.7 62,57,.7'), 'teal');
  c.fill(rope('36,53,.7 46,54.4,.7 56,53,.7'), 'petrol');
  c.fill(rope('46,46,1.2 49,41,1.8 44,36,2 48,30,1.6 46,24,.8'), sage ? 'white' : 'mist');
  return c.rows(60, 50, ['..pa..', '.paya.', '.ppaa.']);
};

/** A postage stamp as a wing: upright sides, sloping ends, a notch every five pixels; the perforation is its line. */
function stampWing(
  c: Canvas,
  {
    x,
    y,
    width,
    height,
    slope,
    ramp,
  }: { x: number; y: number; width: number; height: number; slope: number; ramp: Ramp },
) {
  for (let i = 0; i < width; i++) {
    // Whole columns are shifted, which keeps the sides upright. A negative slope counts from the
    // right end, so the shift is never below zero and y stays the topmost row: at width 31 and
    // slope -0.14 the first column drops by 4 and the last by 0.
    const top = Math.round((slope < 0 ? width - 1 - i : i) * Math.abs(slope)) + y;
    for (let j = 0; j < height; j++) {
      const side = i < 2 || i >= width - 2;
      const end = j < 2 || j >= height - 2;
      // The border is two pixels deep, and in it positions 3 and 4 of every five are left empty.
      // Skipping the pixel instead of painting it lets the background show through the notch.
      if ((side && j % 5 > 2) || (end && i % 5 > 2)) continue;
      const printed = i > 4 && i < width - 5 && j > 4 && j < height - 5;
      // The print begins five pixels in. Its first column and row take the light tone, its last
      // three columns and rows the dark one; the light is tested first, so it wins where they
      // cross.
      const tone = i === 5 || j === 5 ? 2 : i > width - 9 || j > height - 9 ? 0 : 1;
      c.set(x + i, top + j, printed ? ramp[tone] : 'bone');
    }
  }
}

/**
 * Flap is 0 or 1. On 1 the lower wings rise by a row while the outer ends of the upper ones sink
 * by two, so the pairs close on each other. Moon, sun and stars are painted separately and have to
 * follow with shifts of their own.
 */
function sebbly(flap: number, struck = false): Canvas {
  const wings = new Canvas(108, 56);
  const x = 54;
  stampWing(wings, { x: 18, y: 36 - flap, width: 31, height: 19, slope: -0.14, ramp: violet });
  stampWing(wings, { x: 60, y: 36 - flap, width: 31, height: 19, slope: 0.14, ramp: violet });
  const upper = wings.blank();
  // Start and slope change together so that the wing turns about its inner end. At flap 0 the last
  // column begins at 2 + round(42 * 0.28) = 14, at flap 1 at 4 + round(42 * 0.23) = 14. Change one
  // number without the other and the wing comes loose from the body.
  stampWing(upper, { x: 3, y: 2 + flap * 2, width: 43, height: 25, slope: 0.28 - flap * 0.05, ramp: teal });
  stampWing(upper, {
    x: 62,
    y: 2 + flap * 2,
    width: 43,
    height: 25,
    slope: -0.28 + flap * 0.05,
    ramp: ['wine', 'rose', 'blush'],
  });
  wings.put(upper, 0, 0, 'ink');
  wings.part(['amber', 'honey', 'white'], ellipse(24, 20 + flap, 6, 6), { line: 'cream' });
  // A crescent: inside a circle about (84, 21) but outside a second one about (87.4, 19). At flap
  // 0 the point (80, 21) gives 16 and 58.8 and is painted; (86, 20) gives 5 and 3 and is not.
  wings.part(
    ['amber', 'cream', 'white'],
    where((px, py) => (px - 84) ** 2 + (py - 21 - flap) ** 2 < 42 && (px - 87.4) ** 2 + (py - 19 - flap) ** 2 > 34),
    { depth: 1, line: false },
  );
  for (const star of [27, 74]) wings.rows(star, 42 - flap, ['..H..', '.HHH.', 'HHHHH', '.HHH.', '.H.H.']);
  const body = wings.blank();
  body.part(cream, lathe(x, '33,8.4 40,9 47,7 53,2.4'), { depth: 3 });
  for (const ring of [42, 46, 50])
    body.fill(rope(`${x - 7},${ring},.5 ${x},${ring + 1.4},.6 ${x + 7},${ring},.5`), 'sand');
  // Feathered feelers.
  const combs = [0, 1, 2, 3].flatMap(tooth => {
    // Four teeth climb along the feeler, from (61, 9) to (67.6, 5.1), each with one stroke upwards
    // and one outwards. flatMap makes a flat list of eight ropes, which pair can take as separate
    // shapes.
    const [px, py] = [x + 7 + tooth * 2.2, 9 - tooth * 1.3];
    return [rope(`${px},${py},.6 ${px - 0.6},${py - 3},.6`), rope(`${px},${py},.6 ${px + 3},${py + 0.6},.6`)];
  });
  body.part(clay, pair(x, rope(`${x + 4},15,.9 ${x + 9},8,.9 ${x + 16},4,.9`), ...combs), {
    depth: 0,
    rim: 0,
    raw: true,
    line: false,
  });
  body.part(cream, ellipse(x, 22, 12, 10), { depth: 3, drop: 2 });
  body.part(white, blob('41,30 47,29 54,31 61,29 67,30 67,36 62,35 59,39 54,36 49,39 46,35 41,36'), { line: 'sand' });
  const mood = moodOf(struck ? 'relief' : ['sad', { tear: false }]);
  face(
    body,
    { x, y: 22, gap: 4, ry: 5, skin: 'cream', iris: 'violet', brows: { color: 'clay', thick: 0.6, rise: 2.2 } },
    mood,
  );
  body.rows(x - 2, 28, struck ? ['.oo.'] : ['.oo.', 'o..o']);
  body.part(clay, pair(x, rope('62,40,1.4 55.6,43.6,1.6')), { depth: 0, raw: true, line: 'sand' });
  // Only the body gets the bone outline, and it has to get it before it is laid on the wings.
  return wings.put(body.outline('bone'), 0, 0, 'ink');
}

/** Nothing but an eye, in a lantern, on the foot of a snail. */
function yorv(breath: number, struck = false): Canvas {
  const c = new Canvas(92, 90);
  const x = 46;
  // Breath is added only to the upper points of each stalk. The base stays at y = 70 on the foot,
  // so the stalk shortens or stretches instead of sliding.
  for (const [foot, y, top] of [
    [9, 70, 56],
    [16, 70, 52],
  ] as const)
    c.part(
      orchid,
      rope(
        `${foot + 2},${y},1.6 ${foot},${y - 7},1.2 ${foot - 2},${top + breath},1 ${foot - 2},${top - 1 + breath},1.8`,
      ),
      { depth: 1, raw: true },
    );
  c.part(orchid, blob('7,72 14,67 24,69 36,65 56,65 68,70 78,77 90,83 88,87 70,87.4 16,87.4 5,86 3,79'), {
    depth: 5,
    drop: 4,
    rim: 2,
  });
  c.fill(
    rope('6,84,.8 14,82.4,.8 22,84,.8 30,82.4,.8 38,84,.8 46,82.4,.8 54,84,.8 62,82.4,.8 70,84,.8 80,84.4,.8'),
    'lilac',
  );
  c.fill(
    [ellipse(22, 75, 2.2, 1.8), ellipse(68, 76, 2, 1.6), ellipse(75, 80, 1.4, 1.1), ellipse(30, 78, 1.2, 1)],
    'lilac',
  );
  c.fill(rope('6,77,.6 9,79,.6 12,78,.6'), 'ink');
  // Lantern and eye are built on a sheet of their own, so that one put at the end moves them
  // together by the breath while the foot stays on the ground.
  const lantern = c.blank();
  lantern.part(copper, lathe(x, '61,15 65,19.5 69,21 71.4,19'), { depth: 5, drop: 2 });
  lantern.part(teal, lathe(x, '21,15 30,22 42,25 54,22 63,15'), { depth: 4, drop: 3 });
  lantern.part(white, ellipse(x, 43, 19, 17.4), { depth: 4, drop: 4, line: 'petrol' });
  // The closed lid is one pixel smaller all round than the white beneath it, which leaves a pale
  // rim. Iris, pupil and both half lids are not drawn at all.
  if (struck)
    lantern
      .part(orchid, ellipse(x, 43, 18, 16.4), { depth: 4, line: 'plum' })
      .fill(rope('30,44,1 37,50,1.1 46,52.4,1.2 55,50,1.1 62,44,1'), 'ink')
      .fill([rope('36,50,.7 34,54,.7'), rope('46,53,.7 46,57,.7'), rope('56,50,.7 58,54,.7')], 'ink');
  else {
    lantern.part(stuff.amber, ellipse(x - 1, 44.6, 10, 10.4), { depth: 3, drop: 3, line: 'copper' });
    // Twelve rays, 30 degrees apart. As y grows downwards, ray 3 points straight down, from (45,
    // 51.6) to (45, 53.6); rays 2 to 5 are the lower ones and take the darker copper.
    for (let ray = 0; ray < 12; ray++) {
      const [dx, dy] = [Math.cos((ray * Math.PI) / 6), Math.sin((ray * Math.PI) / 6)];
      lantern.fill(
        rope(`${x - 1 + 6.4 * dx},${44.6 + 7 * dy},.5 ${x - 1 + 8.6 * dx},${44.6 + 9 * dy},.5`),
        ray > 1 && ray < 6 ? 'copper' : 'honey',
      );
    }
    lantern.fill(ellipse(x - 1, 45, 5, 6), 'ink');
    lantern.fill(ellipse(x - 5, 39.6, 3, 2.6), 'white');
    lantern.fill(ellipse(x + 2, 49.4, 1.4), 'copper');
    // Keeps the lids within the round of the eye; ry lets the upper one reach a little further
    // than the lower.
    const inside = (px: number, py: number, ry: number) => ((px - x) / 19) ** 2 + ((py - 43) / ry) ** 2 <= 1;
    // The lid's edge is a shallow curve with a tilt: y = 32 in the middle, about 34 nine pixels to
    // the left and 31.8 nine to the right.
    lantern.part(
      orchid,
      where((px, py) => inside(px, py, 18) && py < 32 + ((px - x) / 9) ** 2 * 0.9 - (px - x) * 0.12),
      { depth: 0, rim: 2, line: 'plum' },
    );
    lantern.part(
      stuff.ice,
      where((px, py) => inside(px, py, 16.4) && py > 55.4 - ((px - x) / 12) ** 2),
      { depth: 0, line: 'sky' },
    );
  }
  lantern.part(copper, pair(x, rope('60,22,1.4 67.6,32,1.4 69.6,43,1.4 67,54,1.4 60,63,1.4')), { depth: 1 });
  lantern.part(copper, lathe(x, '10,3 13,8 18,15.5 21,19 23.4,19'), { depth: 5 });
  lantern.fill(rope('29,21.6,.6 63,21.6,.6'), 'rust');
  lantern.part(
    copper,
    where((px, py) => Math.hypot(px - x, py - 6.4) < 5 && Math.hypot(px - x, py - 6.4) > 2.8),
    { depth: 1 },
  );
  c.put(lantern, 0, breath);
  return c.outline('bone');
}

/** A beetle in tails, an acorn cup for a hat: loud in company, shy alone. */
function yurvo(gesture: number, mood: Expression = ['side', { mouth: 'smile' }]): Canvas {
  const c = new Canvas(64, 54);
  const x = 32;
  // Gesture 1 throws the head back: skull, acorn cup and face move two pixels left, while the
  // trunk stays at x.
  const back = gesture === 1 ? -2 : 0;
  c.part(bark, pair(x, rope('40,45,1.6 45,50,1.3 49,50.6,1.3')), { depth: 1 });
  c.part(bark, pair(x, rope('35,46,1.8 36.6,52,1.4 40,52,1.4')), { depth: 1 });
  c.part(violet, [blob('30,26 18,30 13,42 16,52 24,44 30,38'), blob('34,26 46,30 51,42 48,52 40,44 34,38')], {
    depth: 3,
  });
  c.part(copper, lathe(x, '24,7 32,10 40,10 47,6'), { depth: 3 });
  c.part(white, lathe(x, '25,4 32,5 40,3.4'), { depth: 1, line: 'rust' });
  c.rows(29, 29, ['CC..CC', 'CCccCC', 'CC..CC', '......', '..oo..', '......', '..oo..']);
  // One row for each gesture, left arm first, both starting at fixed shoulders. A gesture outside
  // 0 to 2 finds no row, and the loop below would throw.
  const hands = [
    ['21,31,1.5 13,34,1.4 10,29,1.5', '43,31,1.5 51,34,1.4 54,38,1.5'],
    ['21,31,1.5 12,28,1.4 9,20,1.5', '43,31,1.5 52,28,1.4 55,20,1.5'],
    ['21,31,1.5 15,38,1.4 21,41,1.5', '43,31,1.5 52,30,1.4 51,22,1.5'],
  ][gesture];
  for (const hand of hands) c.part(rust, rope(hand), { depth: 1 });
  // The gloves are set at the last point of each arm, so a changed path takes its glove along.
  c.part(white, [ellipse(...tip(hands[0]), 2), ellipse(...tip(hands[1]), 2)], { depth: 1 });
  c.part(copper, ellipse(x + back, 18, 13.6, 10), { depth: 3, drop: 2, rim: 2 });
  const shingles = (cap: Canvas) =>
    cap.each((value, px, y) => {
      // Courses of three rows: the third row of each is darkened throughout, and a joint falls on
      // every fifth column, two columns further left with each course. Course 0 has joints at 0,
      // 5, 10, course 1 at 3, 8, 13.
      const row = Math.floor(y / 3);
      return (px + row * 2) % 5 === 0 || y % 3 === 2 ? mix(value, 'bark', 0.5) : value;
    });
  c.part(clay, lathe(x + back, '2,3 5,9 9,13 13,14.4'), { depth: 3, rim: 2, line: 'bark', detail: shingles });
  c.part(rust, rope(`${x + back},3,1.2 ${x + back + 3},1.4,1.1`), { depth: 0 });
  c.part(rust, pair(x, rope('44,12,.8 50,8,.8 54,11,1.2')), { depth: 0, raw: true });
  face(
    c,
    {
      x: x + back,
      y: 18.6,
      gap: 4,
      skin: 'copper',
      iris: 'honey',
      brows: false,
      mouth: { y: 24.4, half: 3 },
      blushIn: 1,
    },
    moodOf(mood),
  );
  return c.outline('bone');
}
/**
 * Takes x and y of a path's last point and drops its thickness: '21,31,1.5 13,34,1.4 10,29,1.5'
 * gives [10, 29]. yurvo may use it from above because nothing is drawn before the table at the
 * end, when this const is already set.
 */
const tip = (path: string) => path.split(' ').at(-1)!.split(',').slice(0, 2).map(Number) as [number, number];

/** A mole in goggles behind a cannon of tin cans. */
function pobbet(hit: boolean): Canvas {
  const c = new Canvas(74, 66);
  c.part(stuff.slate, blob('30,20 44,18 54,26 58,42 56,60 32,62 26,46 26,30'), { depth: 5 });
  c.part(stuff.blush, [ellipse(34, 62, 6, 2.6), ellipse(50, 62, 6, 2.6)], { depth: 1 });
  c.part(steel, rope('54,46,7 34,44,7 14,38,7'), { depth: 4 });
  c.part(rust, rope('24,44,1.1 34,56,1.2 48,56,1.2 56,50,1.1'), { depth: 0, raw: true });
  c.part(steel, ellipse(12, 37.4, 4, 8.4), { depth: 1 });
  c.fill(ellipse(11.4, 37.4, 2.4, 6), 'ink');
  // The hoops sink by an eighth of their x to go along with the sloping barrel: the one at 24
  // starts at y = 36, the one at 48 at y = 39.
  for (const ring of [24, 36, 48])
    c.fill(rope(`${ring},${33 + ring / 8},.6 ${ring + 2},${40 + ring / 8},.7 ${ring - 1},${47 + ring / 8},.6`), 'iron');
  c.part(stuff.cherry, rope('40,41.6,3.6 44,42.2,3.6'), { depth: 1 });
  c.part(stuff.blush, [ellipse(31, 50, 5, 3.6), ellipse(52, 40, 4.4, 4)], { depth: 1 });
  c.part(stuff.slate, ellipse(40, 21, 14.6, 12.4), { depth: 4 });
  c.part(stuff.salmon, rope('28,25,4.6 21,26,3.2'), { depth: 1 });
  c.part(['wine', 'rose', 'blush'], ellipse(18.6, 25.4, 2.8), { depth: 1 });
  c.part(rust, box(26, 15, 28, 4), { depth: 1 });
  for (const x of [32, 45]) {
    c.part(copper, ellipse(x, 17, 6.6, 6.4), { depth: 1 });
    c.part(stuff.gold, ellipse(x, 17, 4.4, 4.2), {
      depth: 1,
      line: 'rust',
      glows: true,
    });
    c.rows(x - 2, 15, hit ? ['....', 'o..o', '.oo.'] : ['.ww.', 'woo.', '.oo.'], { glows: true });
  }
  c.rows(30, 31, hit ? ['..ooo..', '.oCCCo.', '..ooo..'] : ['w.w....', 'w.w....']);
  c.fill(rope('26,30,.7 34,32,.7 44,30,.7'), 'ink');
  c.part(copper, lathe(40, '6,4 8,9 11,11.4 12.6,11.4'), { depth: 3 });
  const figure = c.outline('bone');
  return hit ? leaning(figure) : figure;
}

/** Plum jelly that swallowed a spoon and trembles in advance. */
function squelbin(): Canvas {
  const c = new Canvas(56, 58);
  const jelly: Ramp = stuff.magenta;
  // The handle comes first, so that the jelly covers its lower end. The sunken part is painted
  // again further down, in colours mixed with the jelly's.
  c.part(stuff.steel, rope('45,2,1.8 41,12,1.3 38,20,1.2'), { depth: 0 });
  // The lobes stand 10.4 to 11 apart and are 12.4 wide, so neighbours always overlap and the foot
  // has no gaps.
  const lobes = [6.6, 17, 28, 39, 49.4].map(x => ellipse(x, 50, 6.2, 6.4));
  c.part(jelly, [lathe(28, '12,9 16,14 26,18 36,20 46,24 53,25'), ...lobes], { depth: 5, drop: 3, rim: 2 });
  // Light comes through it from above and gathers at its foot.
  c.weave('magenta', mix('magenta', 'rose', 0.62), (x, y) => Math.hypot((x - 26) / 19, (y - 50) / 8) < 1);
  // Each crease starts at half its distance from the middle, so they draw together towards the
  // top: the one that ends at x = 11 begins at 19.5.
  for (const x of [11, 22, 33, 44])
    c.fill(rope(`${28 + (x - 28) * 0.5},17,.5 ${x},50,.7`), mix('magenta', 'plum', 0.45));
  // Somebody has left a spoon in it.
  c.fill([rope('39,16,1.1 43,28,1 44,36,1'), ellipse(44.4, 42, 3, 4.6)], mix('mist', 'magenta', 0.5)).fill(
    ellipse(43.6, 41, 1.2, 2.8),
    mix('mist', 'rose', 0.4),
  );
  for (const [x, y, size] of [
    [13, 44, 2],
    [46, 40, 1.5],
    [20, 51, 1.4],
  ] as const)
    c.fill(ellipse(x, y, size), 'blush').set(x - 1, y - 1, 'white');
  c.fill([rope('15,21,1.2 11,31,1.5 9,39,1')], 'blush').fill(ellipse(15.4, 21, 1.4, 2.4), 'white');
  // A flat patch over creases and spoon, so that the face has an even ground. It must come after
  // them and before the face.
  c.part(jelly, ellipse(27, 31, 14, 10), { depth: 0, rim: 0, line: false });
  face(
    c,
    {
      x: 28,
      y: 30,
      gap: 5,
      skin: 'magenta',
      iris: 'blush',
      brows: { color: 'plum', thick: 0.8, rise: 1 },
      mouth: { y: 39 },
    },
    moodOf(['sad', { lids: undefined, mouth: 'wave' }]),
  );
  c.part(stuff.cream, [ellipse(27, 13, 11, 4), ellipse(27, 9, 7, 4)], { depth: 2, line: 'plum' });
  c.part(stuff.cherry, ellipse(27, 5, 3.8), { depth: 1 }).set(26, 3, 'white');
  return c.outline('bone');
}

/**
 * The frame number is passed on as startled, steam, flap or gesture, so a frame count must not
 * exceed what the drawer knows. ibcYurvoHappi shows three gestures in four frames through [1, 0,
 * 2, 0], returning to rest between the two waves.
 */
export const outlands: Pictures = {
  ibcTadrookBody: frames(2, frame => tadrook('whole', { startled: frame === 1 }), 10),
  ibcTadrookGone: once(gone(false)),
  ibcTadrookHead: frames(2, () => tadrook('head'), 10),
  ibcTadrookLegs: frames(2, frame => tadrook('legs', { steam: frame }), 19.5),
  ibcTadrookexGone: once(gone(true)),
  ibcTadrookexHead: frames(2, () => tadrook('head', { sage: true }), 10),
  ibcTadrookexLegs: frames(2, frame => tadrook('legs', { sage: true, steam: frame }), 19.5),
  ibcSebbly: frames(2, frame => sebbly(frame), 6),
  ibcSebblyHit: once(() => leaning(sebbly(1, true))),
  ibcYorvBody: breathing(breath => yorv(breath)),
  ibcYorvHit: once(() => yorv(0, true)),
  ibcYurvo: frames(3, frame => yurvo(frame), 10),
  ibcYurvoHappi: frames(4, frame => yurvo([1, 0, 2, 0][frame], 'laugh'), 6),
  ibcYurvoHit: once(() => leaning(yurvo(0, 'relief'))),
  ibcPobbetBody: once(() => pobbet(false)),
  ibcPobbetHit: once(() => pobbet(true)),
  ibcSquelbin: once(squelbin),
};
