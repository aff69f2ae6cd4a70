import { blob, box, Canvas, ellipse, lathe, pair, pixel, points, polygon, type Ramp, rope, where } from '#art/kit';
import { cable, hemp } from '../forms';
import { stuff } from '../materials';
import { face } from '../portraits/face';
import { type Expression, moodOf } from '../portraits/moods';
import { frames, leaning, once, type Pictures } from './stage';

const {
  amber,
  bark,
  bone,
  cherry,
  clay,
  cobalt,
  cream,
  gold,
  iron,
  jade,
  lilac,
  magenta,
  orchid,
  plum,
  rose,
  rust,
  sand,
  slate,
  steel,
  teal,
  violet,
  white,
} = stuff;
const fire: Ramp = ['cherry', 'coral', 'honey'];

// ---- Fulgrin: a rope afraid of its own fuse; six stacked rings of flame.

const ring = (frame: number) => {
  const c = new Canvas(62, 62);
  const [y, half] = [8 + frame * 8.6, [11, 15, 19, 22, 24, 21][frame]];
  // Each ring is a wreath of tongues, the outer ones longest; together they are one blaze.
  const tongues: (readonly [number, number])[] = [[31 + half, y + 4]];
  for (let tongue = 3; tongue >= -3; tongue--) {
    const x = 31 + (tongue * half) / 3;
    const long = 2 + Math.abs(tongue) * 2.6 + ((tongue + frame) % 2 ? 2 : 0);
    tongues.push([x + Math.sign(tongue) * 2, Math.max(1, y - long)], [x - half / 6, y - 1]);
  }
  tongues.push([31 - half, y + 4], [31 - half * 0.5, y + 8], [31 + half * 0.5, y + 8]);
  c.part(['cherry', frame > 3 ? 'cherry' : 'coral', 'honey'], polygon(tongues), { depth: 2, raw: true });
  // The end that the head stands on, however high it hops.
  if (!frame) cable(c, { x: 31, top: -12, bottom: 10, half: 8, thick: 3.3 });
  // Inside the wreath lies a turn of the rope that burns.
  return hemp(c, `${31 - half * 0.82},${y},3 31,${y + 3},3.4 ${31 + half * 0.82},${y},3`, 6);
};
/** How far the neck reaches down into the rings, so that it stays in them when the head hops. */
const NECK = 4;
/** The thick end of the rope, its mouth open in fright; the top burns. */
const burning = (flicker: number, mood: Expression = ['fear', { mouth: 'frown', sweat: false }]) => {
  const c = new Canvas(46, 52 + NECK);
  const [up, down] = [3 - flicker, 3 + flicker];
  c.part(
    fire,
    blob(
      `8,18 6,10 11,${5 + up} 14,10 19,${up} 24,${4 + down} 27,${down} 31,${8 + up} 35,${4 + down} 36,14 32,22 21,25`,
    ),
    {
      depth: 3,
      rim: 2,
    },
  );
  c.part(['amber', 'honey', 'white'], blob(`14,19 14,12 20,${6 + flicker} 23,11 27,${8 + down} 28,17 21,22`), {
    depth: 1,
    line: false,
  });
  cable(c, { x: 21, top: 15, bottom: 63.8, half: 9, thick: 3.3 });
  // The hemp is smooth where its lids lie, or they would be lost in it.
  if (mood === 'relief') c.fill(pair(21, ellipse(26.4, 33, 5, 3.6)), 'sand');
  face(
    c,
    {
      x: 21,
      y: 32,
      gap: 3,
      rx: 4.2,
      ry: 4.6,
      skin: 'sand',
      iris: 'coral',
      brows: { color: 'bark', thick: 0.9 },
      mouth: false,
    },
    moodOf(mood),
  );
  if (mood === 'relief') c.rows(18, 41, ['oooooo', '.oWWo.', '..oo..']);
  else c.rows(16, 39, ['...oooo...', '.ooWWWWoo.', '.oWWWWWWo.', 'oWWccccWWo', 'oooooooooo']);
  // The middle of the picture stays the middle of the face.
  return c.blank(46, 52 + 2 * NECK).put(c.outline('bone'), 0, NECK);
};
/** A loose end of the rope, frayed and already glowing. */
const drip = () =>
  hemp(new Canvas(22, 14), '5,5,3 11,6,2.8 15,8,2.4')
    .part(fire, blob('14,5 20,6 18,8 20,11 14,11'), { depth: 0 })
    .outline('bone');
const fulgrinHurt = () => {
  const c = new Canvas(62, 92);
  for (let frame = 0; frame < 6; frame++) c.put(ring(frame), 0, 30);
  return leaning(c.put(burning(0, 'relief'), 8, -NECK));
};

// ---- Single figures.

/** A moth in armor. It holds its wings shut in front of it like a shield, and looks out over them, on duty for years. */
const sebblore = (open: number, struck = false) => {
  const c = new Canvas(96, 90);
  const x = 48;
  c.part(steel, pair(x, rope('54,74,3.6 55,84,3.4'), ellipse(56, 87, 6.4, 2.8)), { depth: 2 });
  c.part(steel, lathe(x, '34,10 42,14 62,13 80,8'), { depth: 4 }).fill(
    [44, 52, 60].map(y => box(40, y, 16, 1)),
    'iron',
  );
  const [out, up] = [open * 9, open * 5];
  const wing = blob(
    `${x},41 ${57 + out},${33 - up} ${72 + out},${32 - up} ${80 + out},41 ${78 + out},57 ${67 + out},74 ${x + open * 4},${87 - up}`,
  );
  const [spotX, spotY] = [64 + out, 49 - up / 2];
  /** Scales like those of a moth: a pale hem, veins from the shoulder, and the eye that frightens birds. */
  const scales = (part: Canvas) => {
    const inside = part.copy();
    const hem = (px: number, y: number, reach: number) =>
      [-1, 0, 1].some(i => [-1, 0, 1].some(j => !inside.get(px + i * reach, y + j * reach)));
    part.each((value, px, y) => {
      if (hem(px, y, 2)) return value;
      if (hem(px, y, 5)) return pixel((px + y) % 4 < 2 ? 'honey' : 'cream');
      return hem(px, y, 6) ? pixel('wine') : value;
    });
    const veins = pair(
      x,
      ...[
        [76, 62],
        [66, 72],
        [56, 76],
      ].map(([px, y]) => rope(`${56 + out / 2},${40 - up},.7 ${px + out},${y - up},.7`)),
    );
    const net = part.blank().fill(veins, 'magenta');
    part.each((value, px, y) => (value === pixel('rose') && net.get(px, y) ? pixel('magenta') : value));
    for (const side of [-1, 1]) {
      const middle = x + side * (spotX - x);
      part
        .fill(ellipse(middle, spotY, 8.4, 9), 'wine')
        .fill(ellipse(middle, spotY, 7, 7.6), 'honey')
        .fill(ellipse(middle, spotY, 4.6, 5.2), 'violet')
        .fill(ellipse(middle, spotY, 2.6, 3.2), 'ink')
        .fill(box(middle - 3, spotY - 3, 2, 2), 'white');
    }
  };
  c.part(['wine', 'rose', 'blush'], pair(x, wing), { depth: 3, rim: 2, detail: scales });
  if (!struck) c.fill(rope(`${x},42,.8 ${x},${84 - up},.8`), 'wine');
  // The fur of its neck, the helmet, and feelers that make a better plume than any feather.
  const combs = [0, 1, 2, 3].flatMap(tooth => {
    const [px, py] = [63 + tooth * 3, 10 - tooth * 1.7];
    return [rope(`${px},${py},.6 ${px - 1},${py - 3.4},.6`), rope(`${px},${py},.6 ${px + 3.4},${py + 0.8},.6`)];
  });
  c.part(clay, pair(x, rope('58,13,1 66,8,1 75,3,1'), ...combs), { depth: 0, rim: 0, raw: true, line: false });
  c.part(white, blob('32,34 40,33 48,36 56,33 64,34 66,40 60,40 56,45 51,41 48,46 45,41 40,45 36,40 30,40'), {
    line: 'sand',
  });
  c.part(steel, lathe(x, '4,3 6,10 12,15 22,17 32,16 37,12'), { depth: 4, drop: 2, rim: 2 });
  c.part(cream, lathe(x, '17,11 22,13 30,12 36,7'), { depth: 2, rim: 0, line: 'slate' });
  c.part(gold, [rope('32,17,1.6 48,14,1.8 64,17,1.6'), rope('48,3,1.6 48,14,1.5')], { depth: 1 });
  face(
    c,
    { x, y: 25, gap: 4, skin: 'cream', iris: 'violet', brows: { color: 'bark', thick: 0.9, rise: 1.6 }, mouth: false },
    moodOf(struck ? 'relief' : ['doubt', { brows: [2, 0, -1], raised: 0, lids: [0.3, 0.12] }]),
  );
  c.rows(x - 2, 31, struck ? ['.oo.', 'oWWo', '.oo.'] : ['.oo.', 'o..o']);
  return c.outline('bone');
};

/** Ferret behind the till: fourteen smiles, all by contract. */
const clerkFaces: readonly Expression[] = [
  'smile',
  ['smile', { mouth: 'grin' }],
  'shock',
  'sweat',
  'strain',
  'side',
  ['strain', { mouth: 'open' }],
  'tired',
  'sly',
  'doubt',
  'fear',
  'cry',
  ['laugh', { mouth: 'grin' }],
  ['smile', { brows: [3, -1, -3] }],
];
const snelliwick = (frame: number) => {
  const c = new Canvas(64, 92);
  const x = 32;
  c.part(sand, rope('42,78,4.4 54,81,4.4 61,72,3.6 59,62,2'), { depth: 2, rim: 2 });
  c.fill(rope('60.6,69,2.6 59,62,1.8'), 'bark');
  c.part(slate, pair(x, rope('37,72,4.8 37,84,4.2'), ellipse(39.4, 88, 6.4, 3)), { depth: 2 });
  c.part(cherry, lathe(x, '42,9 48,13.6 62,13 77,14'), { depth: 4, rim: 2 });
  const stripes = (bib: Canvas) => bib.weave('white', 'blush', (px, y) => px % 5 === 0 && y > 52);
  c.part(white, [lathe(x, '49,8 56,9 77,11'), box(x - 8, 46, 3, 6), box(x + 5, 46, 3, 6)], {
    depth: 2,
    line: 'wine',
    detail: stripes,
  });
  // A name on the left, what he sells in the middle, and not a crumb on either.
  c.rows(x - 6, 61, ['..aaaaaaaa..', '.aaykaykaaa.', 'LLlLLLlLLLlL', 'rrrrrrrrrrrr', '.aaaaaaaaaa.']);
  c.part(gold, box(x + 3, 52, 6, 3), { depth: 0, line: 'wine' });
  c.part(
    sand,
    frame % 3 === 1
      ? [rope('20,50,4 9,46,3.6 7,36,3.4'), rope('44,50,4 54,57,3.6 49,66,3.4')]
      : [rope('20,50,4 10,57,3.6 15,66,3.4'), rope('44,50,4 54,57,3.6 49,66,3.4')],
    { depth: 2, rim: 2 },
  );
  c.part(cherry, pair(x, rope('45,47,4.6 49,51,4.6')), { depth: 2 });
  c.part(bark, pair(x, ellipse(46, 15, 4.8, 5)), { depth: 1 }).fill(pair(x, ellipse(46, 15.4, 2, 2.4)), 'salmon');
  c.part(sand, [ellipse(x, 25, 16, 13.4), ellipse(x, 33, 12, 8.4)], { depth: 3, rim: 2 });
  // The mask of a ferret makes him look guilty, whatever he does.
  c.part(bark, pair(x, blob('32,20 40,16 48,20 47,28 39,30 33,26')), { depth: 0, line: false });
  c.part(cream, [ellipse(28.4, 33, 5.6, 4.6), ellipse(35.6, 33, 5.6, 4.6), ellipse(x, 37, 5, 3)], {
    depth: 1,
    line: false,
  });
  c.rows(29, 28, ['.oooo.', 'omoooo', '.oooo.']);
  face(
    c,
    {
      x,
      y: 23,
      gap: 5,
      skin: 'bark',
      ball: 'white',
      iris: 'ice',
      rx: 4.8,
      ry: 4.8,
      brows: { color: 'bark', thick: 1, rise: -0.6 },
      mouth: { y: 35 },
    },
    moodOf(clerkFaces[frame]),
  );
  c.part(white, polygon('15,14 18,2 46,2 49,14'), { depth: 3, drop: 1 });
  c.rows(25, 3, ['..yyyyyyyyy..', '.yykyykyykyy.', 'lLlLlLlLlLlLl', 'rrrrrrrrrrrrr', '.yyyyyyyyyyy.']);
  c.part(cherry, rope('15,13.4,1.5 32,14.4,1.5 49,13.4,1.5'), { depth: 1 });
  return c.outline('bone');
};

/** A rooster at the bridge, with more gun than company. */
const gallomere = ({ armed = true, struck = false } = {}) => {
  const c = new Canvas(110, 112);
  c.part(amber, pair(54, rope('61,90,2.2 61,104,2'), rope('61,105,1.8 69,108,1.6'), rope('61,105,1.6 55,108,1.4')), {
    depth: 1,
  });
  for (const [feather, ramp] of [
    ['40,64,4 32,45,4.8 22,37,3.8 13,44,1.4', teal],
    ['40,68,4 27,55,4.8 17,53,3.6 11,63,1.4', jade],
    ['40,74,4 27,67,4.6 18,68,3.4 12,79,1.4', teal],
  ] as const)
    c.part(ramp, rope(feather), { depth: 3, rim: 2 });
  // An old greatcoat, buttoned up to the last button.
  const seams = (coat: Canvas) => {
    coat.fill([rope('56,44,.6 57,92,.6'), rope('44,74,.7 41,90,.8'), rope('68,74,.7 70,90,.8')], 'bark');
    for (const y of [52, 59, 78, 84]) coat.fill(box(60, y, 3, 3), 'amber').fill(box(60, y, 2, 2), 'cream');
  };
  c.part(rust, lathe(54, '44,10 56,18 74,22 88,19 95,15'), { depth: 6, drop: 2, rim: 2, detail: seams });
  c.part(cobalt, rope('32.6,69,3 54,71,3.2 75.4,69,3'), { depth: 2 });
  c.part(gold, box(47, 66, 10, 10), { depth: 2 }).fill(box(50, 69, 4, 4), 'rust');
  if (armed) {
    // A blunderbuss, so that nobody has to be aimed at.
    c.part(clay, [rope('40,76,5 52,70,3.6 64,65,3')], { depth: 2, rim: 2, line: 'ink' });
    c.part(steel, rope('62,66,3.6 84,58,3.8 96,54,4.4'), { depth: 3, rim: 2, line: 'ink' });
    c.part(gold, [rope('94,54.6,4.6 102,51.4,7')], { depth: 2, line: 'bark' }).fill(
      ellipse(104, 50.4, 2.4, 4.6),
      'ink',
    );
    c.part(gold, rope('72,60,1 74,67,1 68,69,1'), { depth: 0, raw: true });
  }
  c.part(rust, armed ? rope('70,54,5.6 84,64,5 79,64,4') : rope('71,54,5.6 82,68,5 79,80,4.4'), { depth: 3, rim: 2 });
  const [handX, handY] = armed ? [77, 62] : [78, 84];
  c.part(
    cream,
    [0, 1, 2].map(finger => ellipse(handX - 3 + finger * 3, handY + (finger % 2), 2.4, 4)),
    { depth: 1 },
  );
  c.part(gold, [ellipse(69, 51, 6, 3.4), ...[0, 1, 2, 3].map(i => box(64 + i * 3, 53, 2, 4))], {
    depth: 1,
    line: 'bark',
  });
  // Neck feathers over the collar.
  c.part(cream, blob('46,28 40,42 36,52 42,50 44,56 50,51 54,57 59,51 65,55 68,48 73,48 70,38 68,28'), {
    depth: 4,
    rim: 2,
  });
  c.part(cherry, [ellipse(47, 13, 5, 6), ellipse(55, 8.6, 5.6, 6.6), ellipse(64, 11, 4.8, 5.6)], { depth: 2 });
  c.part(cream, ellipse(57, 26, 14, 13.4), { depth: 4, rim: 2, line: 'rust' });
  c.part(cherry, [ellipse(66, 41, 3.4, 5.6), ellipse(72, 40, 3, 4.6)], { depth: 1 });
  if (struck) {
    // A cough: it's as much as he says about it.
    c.part(amber, polygon('66,33 73,34 78,38 66,37'), { depth: 1 });
    c.part(amber, polygon('66,24 73,24 85,31 74,33 66,33'), { depth: 3, rim: 2 });
  } else
    c.part(amber, polygon('66,25 73,25 85,32 74,34 66,36'), { depth: 3, rim: 2 }).fill(
      rope('67,31.6,.6 80,31.6,.6'),
      'rust',
    );
  c.fill(rope('44,20,.8 56,17,.9 70,21,.8'), 'ink').part(slate, ellipse(50, 25, 5, 5.4), { depth: 1, line: 'ink' });
  c.rows(
    59,
    19,
    struck
      ? ['.......', '.......', '.......', '.......', 'o.....o', 'oo...oo', '.ooooo.']
      : ['.oooooo.', 'oooooooo', 'oyyyyyyo', 'oywwooyo', 'oywoooyo', '.oyooyo.', '..oooo..'],
  );
  return struck ? leaning(c.outline('bone'), -4) : c.outline('bone');
};

/** A tin gull that flies itself; its pilot would rather not be looked at. */
const blushwing = (struck = false) => {
  const c = new Canvas(110, 60);
  const tin: Ramp = ['fog', 'mist', 'white'];
  // The far wing and the tail, both with a painted end.
  c.part(steel, blob('44,26 30,6 36,2 52,4 72,22'), { depth: 3 }).part(cherry, blob('34,12 30,4 38,2 50,4 48,10'), {
    depth: 2,
    line: false,
  });
  c.part(steel, blob('8,34 1,18 6,12 15,13 28,28'), { depth: 3 }).part(cherry, blob('4,21 2,15 8,12 15,13 17,18'), {
    depth: 2,
    line: false,
  });
  const panels = (hull: Canvas) => {
    const onTin = (x: number, y: number) => hull.get(x, y) !== 0;
    for (const x of [26, 46, 66])
      for (let y = 0; y < 60; y++) if (onTin(x, y)) hull.set(x, y, y % 4 === 1 ? 'white' : 'fog');
    // A stripe from the beak to the tail.
    hull.each((value, x, y) => {
      const off = y - (40 - x * 0.05);
      return off > 0 && off < 4 ? pixel(off < 1 ? 'coral' : 'cherry') : value;
    });
  };
  c.part(tin, blob('7,32 28,22 58,18 84,21 100,30 104,39 96,51 76,57 44,55 22,46'), {
    depth: 6,
    drop: 5,
    rim: 3,
    detail: panels,
  });
  c.part(gold, polygon('98,29 109,40 99,44'), { depth: 2 }).fill(rope('100,38,.6 107,40,.6'), 'rust');
  // A chick, hardly out of the egg, under a dome that was made for somebody larger.
  const x = 86;
  c.part(['abyss', 'petrol', 'aqua'], ellipse(x, 43, 15, 15.4), { depth: 2, line: 'iron' });
  c.fill(ellipse(x, 43, 13, 13.4), 'petrol');
  c.part(gold, ellipse(x, 46, 12, 10.4), { depth: 2, line: 'petrol' });
  c.part(clay, lathe(x, '31,6 34,10 38,12 40,12'), { depth: 2, line: 'bark' });
  c.part(clay, pair(x, ellipse(97, 43, 2, 5)), { depth: 1, line: 'bark' });
  // The goggles stay up on the cap: nothing is to be seen through them either.
  c.part(['petrol', 'aqua', 'white'], pair(x, ellipse(90.6, 36, 4, 3.4)), { depth: 2, line: 'bark' });
  c.rows(
    x - 8,
    42,
    struck
      ? ['................', '................', '.o...o....o...o.', '.oo.oo....oo.oo.', '..ooo......ooo..']
      : [
          '...BB......BB...',
          '.BB..........BB.',
          '..ooo......ooo..',
          '.oowwo....oowwo.',
          '.oowwo....oowwo.',
          '.ooooo....ooooo.',
          '..ooo......ooo..',
        ],
  );
  c.part(['rust', 'copper', 'amber'], polygon('83,49 89,49 86,53'), { depth: 1 });
  c.fill(rope('75,34,.8 78,30.6,1 82,29,.7'), 'white');
  // The near wing lies down, as ears do.
  c.part(steel, blob('62,40 46,39 30,47 21,57 36,58 54,53'), { depth: 3, rim: 2 });
  c.part(cherry, blob('34,46 28,50 20,57 30,58.6 38,57'), { depth: 2, line: false });
  for (const rivet of [42, 48, 54]) c.set(rivet, 46, 'slate').set(rivet, 45, 'white');
  return c.outline('bone');
};

/** An eye on a spinning top, in stockings and a skirt; whoever looks at her is danced at. */
const blinkrel = (frame: number, struck = false) => {
  const c = new Canvas(60, 62);
  c.part(gold, [rope('30,7,2 30,4,1.8'), ellipse(30, 4, 3, 2.6)], { depth: 1 });
  // Below it's as wide as the arms and legs need that swing beside it.
  const bands = (top: Canvas) =>
    top.each((value, x, y) => {
      const ring = y + ((x - 30) / 12) ** 2;
      return value === pixel('orchid') && ((ring > 10 && ring < 12) || (ring > 55 && ring < 58))
        ? pixel('lilac')
        : value;
    });
  c.part(orchid, blob('30,6 45,12 54,26 50,39 48,49 41,58 30,61 19,58 12,49 10,39 6,26 15,12'), {
    depth: 5,
    drop: 3,
    rim: 2,
    detail: bands,
  });
  // Two layers of tulle.
  for (const [y, ramp] of [
    [46, magenta],
    [41, rose],
  ] as const)
    c.part(
      ramp,
      blob(
        `30,${y - 4} 47,${y - 6} 57,${y} 53,${y + 4} 48,${y + 2} 42,${y + 6} 36,${y + 3} 30,${y + 7} 24,${y + 3} 18,${y + 6} 12,${y + 2} 7,${y + 4} 3,${y} 13,${y - 6}`,
      ),
      { depth: 1, drop: 2 },
    );
  const look = [0, 0, -3, -3, 0, 3, 3, 0, 0, 0][frame] ?? 0;
  // The last one, with which it dances, and which stays while it is blind.
  const shut = frame === 10 || struck;
  c.part(shut ? ['plum', 'violet', 'orchid'] : white, ellipse(30, 23, 15, 11.6), { depth: 3, line: 'plum' });
  if (shut) c.fill(rope('16,25,1 30,30,1.2 44,25,1'), 'ink');
  else {
    c.part(teal, ellipse(30 + look, 23.4, 8, 8.6), { line: 'abyss', depth: 2 });
    c.fill(ellipse(30 + look, 23.4, 4.4, 5.2), 'ink').fill(ellipse(30 + look, 29, 4, 1.6), 'aqua');
    c.fill([box(26 + look, 18, 4, 4), box(33 + look, 26, 2, 2)], 'white');
    // A lid with color on it.
    c.part(
      ['plum', 'violet', 'orchid'],
      where((x, y) => Math.hypot((x - 30) / 16, (y - 23) / 12.6) < 1 && y < 15.6 + ((x - 30) / 15) ** 2 * 3),
      { depth: 0, line: 'ink' },
    );
  }
  const lashes = struck
    ? ['41,28,.9 44,32,.7', '36,30,.9 37.6,34,.7']
    : ['42,16,.9 47,12,.8', '44,19,.9 49.6,17,.8', '38,13,.9 41,9.6,.8'];
  for (const lash of lashes) c.fill(pair(30, rope(lash)), 'ink');
  if (frame === 10) c.rows(25, 36, ['o........o', '.oo....oo.', '...oooo...']);
  return struck ? leaning(c.outline('bone')) : c.outline('bone');
};

/** A pale beetle that hides behind its own wing cases. */
const yurvoel = (frame: number, mood: Expression = 'sad') => {
  const c = new Canvas(64, 66);
  const [blink, glad] = [frame === 1 || frame === 2, mood === 'laugh'];
  c.part(bone, lathe(32, '16,9 24,13 40,14 52,9'), { depth: 4 });
  c.part(cream, ellipse(32, 20, 12, 10.6), { depth: 3 });
  face(
    c,
    {
      x: 32,
      y: 20,
      gap: 4,
      skin: 'cream',
      iris: 'sky',
      brows: { color: 'sand', thick: 0.8 },
      mouth: { y: 28, half: 3 },
    },
    moodOf(blink ? 'shut' : mood),
  );
  c.part(sand, pair(32, rope('37,10,.8 44,4,.8 49,6,1.2')), { depth: 0, raw: true });
  const gap = glad ? 13 : frame === 2 ? 2 : 6;
  // Spotted like a lady's, but in the colors of somebody who would rather not be seen.
  const spots = (cases: Canvas) =>
    cases.fill(
      pair(32, ellipse(49, 30, 3, 3.4), ellipse(43, 42, 2.4, 2.8), ellipse(53, 43, 2.6, 3), ellipse(47, 52, 2, 2.2)),
      'orchid',
    );
  c.part(lilac, pair(32, blob(`${32 + gap},28 44,20 56,28 58,44 50,57 ${34 + gap},57`)), {
    depth: 4,
    rim: 2,
    detail: spots,
  });
  return c.outline('bone');
};

/** A kite of a ray that has been saving up complaints; the game shows it at half scale. */
const zeffaMoods: readonly Expression[] = [
  ['doubt', { mouth: 'frown' }],
  'angry',
  ['angry', { mouth: 'frown' }],
  ['side', { mouth: 'smirk' }],
  'shock',
  'smile',
  ['tired', { mouth: 'frown' }],
  ['angry', { vein: true }],
  'think',
  ['shut', { brows: [3, 0, -1] }],
  'sad',
  'laugh',
];
const enlarged = (size: number) => (source: string) => points(source).map(point => point.map(number => number * size));

/**
 * Drawn for a canvas of 60 by 66, and as large as it is told. What she says appears above her right half, so the horn there
 * is rolled in, and her wings are spread low.
 */
const zeffaBody = (expression: Expression, size = 1) => {
  const c = new Canvas(60 * size, 66 * size);
  const at = enlarged(size);
  const axis = 30 * size;
  // The feeler grows out of the left horn.
  c.part(cobalt, [rope(at('19,20,4 15,9,2.8 15.4,3,2')), rope(at('42,20,4 49,17,3 52.4,20,2.2'))], { depth: 2 * size });
  c.part(cobalt, blob(at('30,13 45,18 54,36 42,50 30,56 18,50 6,36 15,17')), {
    depth: 5 * size,
    drop: 3 * size,
    rim: 2,
    line: 'navy',
  });
  c.part(rose, [polygon(at('30,54 36,60 24,60')), polygon(at('30,59 35,65 25,65'))], { depth: size });
  // Freckles like those on the wings.
  for (const [x, y, r] of [
    [30, 15.4, 1.5],
    [25, 16, 1.1],
    [20.6, 18, 0.8],
  ] as const)
    c.fill(pair(axis, ellipse(x * size, y * size, r * size, r * 0.8 * size)), 'sky');
  // The pale underside of a ray, with its gills.
  c.part(['sky', 'white', 'white'], blob(at('11,36 20,33 30,34 40,33 49,36 42,48 30,54 18,48')), {
    depth: 2 * size,
    line: 'navy',
  });
  for (const y of [43, 46, 49])
    c.fill(pair(axis, rope(at(`${62 - y * 0.46},${y},.5 ${65.4 - y * 0.46},${y - 1.4},.6`))), 'cobalt');
  const { vein, ...mood } = moodOf(expression);
  const [inner, middle, outer] = mood.brows;
  face(
    c,
    {
      x: axis,
      y: 27 * size,
      gap: 4 * size,
      rx: 6.2 * size,
      ry: 5.8 * size,
      // What shows of her lids is painted: she has an audience.
      skin: 'orchid',
      ball: 'cream',
      iris: 'honey',
      brows: { color: 'navy', thick: 1.2 * size, rise: size },
      mouth: { y: 42.6 * size, half: 7 * size },
    },
    {
      ...mood,
      brows: [inner * size, middle * size, outer * size],
      lids: mood.lids ?? (mood.eyes === undefined ? [0.28, 0.24] : undefined),
    },
  );
  if (vein)
    c.overlay(
      mark =>
        mark.rows(80, 34, [
          '..cc.cc..',
          '...c.c...',
          'c..c.c..c',
          'cccc.cccc',
          '.........',
          'cccc.cccc',
          'c..c.c..c',
          '...c.c...',
          '..cc.cc..',
        ]),
      'wine',
    );
  return c.outline('bone');
};
const zeffaWing = (size = 1) => {
  const at = enlarged(size);
  const spots = [
    ellipse(13 * size, 34 * size, 3 * size, 2 * size),
    ellipse(25 * size, 33 * size, 2.4 * size, 1.6 * size),
  ];
  return (
    new Canvas(56 * size, 56 * size)
      .part(cobalt, blob(at('-4,54 -4,33 9,29 22,28 34,31 43,36 50,45 41,43 34,45 27,50 18,49 8,54')), {
        depth: 4 * size,
        rim: 2,
      })
      .fill(
        [
          ...spots,
          ellipse(34 * size, 36 * size, 1.8 * size, 1.2 * size),
          ellipse(20 * size, 42 * size, 2 * size, 1.4 * size),
        ],
        'sky',
      )
      .outline('bone')
      // At its root it goes over into the body, without an edge that would catch the light.
      .each((value, x, y) => (x < 3 * size && y > 31 * size && value === pixel('sky') ? pixel('cobalt') : value))
  );
};
/** Zeffa's list of complaints, which hangs from her wing. Its end has curled up, and its last point is underlined. */
const zeffaList = () => {
  const c = new Canvas(30, 60);
  c.part(['mist', 'white', 'white'], polygon('3,6 27,6 27,54 3,54'), { depth: 2, line: 'slate' });
  c.part(['mist', 'cream', 'white'], box(1, 50, 28, 7), { depth: 2, line: 'slate' });
  for (let point = 0; point < 6; point++)
    c.fill([box(6, 13 + point * 5, 3, 2), box(11, 13 + point * 5, 13 - ((point * 5) % 4), 2)], 'iron');
  c.fill(box(6, 45, 18, 2), 'cherry');
  return c.part(gold, box(10, 2, 10, 7), { depth: 2 }).outline('bone');
};
const zeffaHurt = (frame: number) => {
  const wing = zeffaWing();
  const c = new Canvas(120, 65)
    .put(wing.mirrored(), 4, 4)
    .put(wing, 60, 4)
    .put(zeffaBody('pain').crop(0, 0, 60, 62), 30, 2);
  return frame % 2 ? c.upended().mirrored() : c;
};

/** Scissors for a beak, and a beat to cut to. */
const zenthra = (snip: number, struck = false) => {
  const c = new Canvas(88, 94);
  c.part(gold, pair(42, rope('47,76,1.8 48,88,1.7 54,90,1.5')), { depth: 1 });
  for (const feather of ['26,58,4 18,70,4.4 17,86,1.6', '25,56,4 13,66,4.4 9,84,1.6', '24,54,4 13,60,4 7,75,1.4'])
    c.part(magenta, rope(feather), { depth: 2 });
  c.part(violet, lathe(42, '38,9 48,15 64,18 78,11'), { depth: 6, drop: 2, rim: 2 });
  // Her breast in small feathers, a wing in three large ones.
  for (let row = 0; row < 4; row++)
    for (let x = 43 + (row % 2) * 3; x < 52 - Math.max(0, row - 2) * 3; x += 6)
      c.rows(x, 50 + row * 6, ['h...h', '.hhh.']);
  for (const feather of ['34,52,5 36,64,5 42,76,1.4', '31,52,5 30,64,5 33,77,1.4', '28,52,4 24,62,4.4 24,74,1.4'])
    c.part(orchid, rope(feather), { depth: 2 });
  // A comb of four spikes, each dipped in another pot of paint.
  for (const [spike, tip] of [
    ['30,21,3.4 22,16,2.8 14,17,1', '17,16.6,1.7 14,17,1'],
    ['34,17,3.6 27,9,2.8 19,7,1', '22,7.8,1.8 19,7,1'],
    ['41,15,3.6 37,8,2.8 32,3,1', '34.6,5,1.8 32,3,1'],
    ['48,16,3.4 49,9,2.4 47,3,1', '47.8,5,1.7 47,3,1'],
  ] as const)
    c.part(magenta, rope(spike), { depth: 2 }).fill(rope(tip), 'honey');
  c.part(violet, ellipse(42, 28, 16, 15), { depth: 4, drop: 2, rim: 2 });
  // What she wears on stage, and at breakfast.
  c.part(stuff.dark, rope('30,42,2.4 42,45,2.6 54,42,2.4'), { depth: 1 });
  for (const stud of [31, 37, 43, 49]) c.rows(stud, 41 + (stud > 35 && stud < 48 ? 2 : 0), ['wy', 'ya']);
  const gape = snip * 3;
  for (const blade of [
    `53,32 56,36 84,${37 + gape} 86,${34 + gape} 70,${31 + gape / 2}`,
    `53,33 55,26 70,${22 - gape / 2} 87,${23 - gape} 84,${28 - gape}`,
  ])
    c.part(['iron', 'mist', 'white'], polygon(blade), { depth: 1, rim: 2, line: 'slate' });
  // The grips are her cheeks.
  for (const [x, y] of [
    [51, 24],
    [50, 37],
  ] as const)
    c.part(
      cherry,
      where((px, py) => Math.abs(Math.hypot(px - x, py - y) - 3.6) < 1.5),
      { depth: 1, line: 'plum' },
    );
  c.part(gold, ellipse(56, 31, 2), { depth: 1, line: 'slate' });
  c.rows(
    32,
    20,
    struck
      ? ['............', '............', '............', 'oo......oo..', '.oo....oo...', '..oooooo....']
      : [
          'ooo.........',
          '..ooooooo...',
          '.oHHHHHHooo.',
          'oohhhhhhhoo.',
          '.ooooooooo..',
          '.owwoowwwo..',
          '.owwoowwwo..',
          '..owoooowo..',
          '...ooooo....',
        ],
  );
  return struck ? leaning(c.outline('bone'), -4) : c.outline('bone');
};

// ---- Two men of the past, in the colors of a memory.

/** Before he laid down his sword: a banner on the shell, and no doubt in the world. */
const drogmel = () => {
  const c = new Canvas(70, 136);
  const x = 35;
  c.part(bark, rope('13,96,1.3 9,10,1.3'), { depth: 0, rim: 1 }).part(gold, ellipse(9, 8, 2.6), { depth: 1 });
  c.part(cherry, blob('10,13 5,16 1,13 2,30 1,50 5,47 11,52'), { depth: 2 });
  c.part(jade, pair(x, rope('44,98,7.4 46,114,6.4'), ellipse(48, 120, 9.4, 4.6)), { depth: 4, rim: 2 });
  c.fill(pair(x, box(43, 121, 1, 3), box(48, 122, 1, 3), box(53, 121, 1, 3)), 'moss');
  const plates = (shell: Canvas) => {
    for (const seam of ['17,56,.8 24,68,.8 18,82,.8 24,98,.8 18,108,.8', '7,72,.8 18,82,.8 7,92,.8'])
      shell.fill(pair(x, rope(seam)), 'bark');
  };
  c.part(clay, ellipse(x, 80, 30, 31), { depth: 5, drop: 3, rim: 3, detail: plates });
  const belly = (part: Canvas) => {
    for (const y of [74, 84, 103]) part.fill(rope(`18,${y - 1},.6 ${x},${y + 1},.7 52,${y - 1},.6`), 'clay');
    part.fill(box(x - 0.5, 60, 1, 50), 'clay');
  };
  c.part(sand, lathe(x, '58,11 74,16 96,16 109,9'), { depth: 4, rim: 2, line: 'bark', detail: belly });
  c.part(cherry, lathe(x, '90,17.4 97,17.6'), { depth: 3 }).part(gold, box(30, 88, 10, 11), { depth: 2 });
  c.rows(33, 91, ['.rr.', 'r..r', 'r..r', '.rr.']);
  // One fist on the hip, one on the hilt.
  c.part(jade, rope('19,66,5.6 7,77,5 12,92,4.8'), { depth: 3, rim: 2 });
  c.part(gold, rope('6,82,5.4 8.6,88,5.4'), { depth: 2 });
  c.part(['fog', 'mist', 'white'], polygon('58,60 65,60 66,13 61.6,5 57,13'), { depth: 3, rim: 2 });
  c.fill(box(61, 14, 1, 42), 'fog');
  c.part(gold, [box(51, 58, 20, 4), ellipse(61.6, 75, 3)], { depth: 1 }).part(bark, box(60, 62, 4, 11), { depth: 1 });
  c.part(jade, rope('51,67,5.6 62,79,5 62,70,4.8'), { depth: 3, rim: 2 });
  c.part(jade, ellipse(61.6, 67, 6, 5), { depth: 2 }).fill([box(58, 66, 7, 1), box(58, 69, 7, 1)], 'moss');
  // The neck comes far out of the shell, the chin goes further.
  c.part(jade, [rope('35,64,9 35,46,8.4'), ellipse(x, 35, 16, 14)], { depth: 4, rim: 2 });
  c.part(stuff.white, blob('20,37 27,42 35,40 43,42 50,37 51,50 44,60 35,70 26,60 19,50'), {
    depth: 4,
    line: 'moss',
  });
  c.fill([rope('29,52,.7 32,62,.6'), rope('41,52,.7 38,62,.6'), rope('35,54,.7 35,66,.6')], 'fog');
  c.rows(31, 44, ['o......o', '.oooooo.', '..WccW..']);
  face(
    c,
    { x, y: 34, gap: 5, skin: 'jade', iris: 'amber', brows: { color: 'white', thick: 1.3, rise: 2 }, mouth: false },
    moodOf(['angry', { brows: [3, 0, -2], lids: [0.24, 0] }]),
  );
  c.rows(33, 38, ['m..m']);
  c.part(steel, lathe(x, '8,6 12,13 18,17 23,18'), { depth: 4, drop: 2, rim: 2 });
  c.part(gold, rope('17.4,23,1.7 35,25,1.8 52.6,23,1.7'), { depth: 1 });
  c.part(cherry, blob('33,14 32,8 40,5 52,7 59,15 51,13 46,16 40,14'), { depth: 3 });
  return c.outline('bone');
};

/** A stork with three pairs of glasses: one to read, one to see, one to be sure. */
const quellan = () => {
  const c = new Canvas(66, 117);
  const x = 33;
  c.part(amber, pair(x, rope('38,92,2 39,110,2'), rope('39,112,2 46,113,1.8')), { depth: 1 });
  const coat: Ramp = ['fog', 'mist', 'white'];
  c.part(stuff.white, rope('33,54,6 31,40,5.4 33,30,6'), { depth: 3 });
  const hang = (part: Canvas) =>
    part.fill(pair(x, rope('41,78,.7 44,92,.8 45,104,.7')), 'fog').fill(box(32.5, 76, 1, 30), 'fog');
  c.part(coat, lathe(x, '47,9 54,15 74,18 96,22 105,21'), { depth: 5, drop: 2, rim: 5, detail: hang });
  c.part(teal, polygon('25,48 41,48 33,76'), { depth: 3, line: 'fog' });
  c.part(coat, pair(x, polygon('36,47 43,50 40,62 34,74')), { depth: 2, rim: 2, line: 'fog' });
  c.part(cherry, pair(x, polygon('33,51 39,48 39,56')), { depth: 1 });
  c.rows(44, 62, ['R.q.y', 'R.q.y', 'fffff', 'wwwww', 'wwwww', '.www.']);
  c.part(coat, [rope('48,57,5 58,70,4.6 50,80,4.2')], { depth: 3, rim: 2, line: 'fog' });
  // His notes, held up so that nobody else reads them.
  c.part(clay, box(8, 66, 21, 19), { depth: 2 }).fill(box(10, 69, 17, 14), 'cream');
  c.part(steel, box(15, 64, 7, 4), { depth: 1 });
  c.rows(12, 71, [
    'bbbbbbb.bbbb',
    '............',
    'bbbb.bbbbb..',
    '............',
    'bbbbbbbb.cc.',
    '.........cc.',
    'bbb.bb......',
  ]);
  c.part(coat, rope('18,57,5 8,70,4.6 12,79,4.2'), { depth: 2, rim: 2, line: 'fog' });
  // The pencil points at them.
  c.part(gold, rope('54,74,1.3 41,87,1.3'), { depth: 1 }).fill(rope('40,88,.8 39.4,88.6,.5'), 'ink');
  c.part(white, ellipse(13, 81, 4, 3.4), { depth: 1, line: 'fog' }).part(white, ellipse(48, 82, 4, 3.4), {
    depth: 1,
    line: 'fog',
  });
  c.part(stuff.white, [ellipse(x, 24, 14, 12.4), lathe(x, '6,4 10,9 16,12 24,13')], { depth: 4, rim: 2 });
  c.part(iron, pair(x, rope('34,8,1.4 38,2,1.2 43,3,.9'), rope('33,8,1.2 33,1.4,1')), { depth: 0, raw: true });
  c.part(amber, polygon('26,29 40,29 37,40 33,57 29,40'), { depth: 3, rim: 2 }).fill(rope('33,33,.6 33,52,.6'), 'rust');
  for (const [y, out, r, glass] of [
    [9.4, 5, 3.4, 'rose'],
    [15.4, 6, 3.8, 'honey'],
    [24, 7.4, 6.2, 'ice'],
  ] as const)
    c.part(slate, [pair(x, ellipse(x + out, y, r)), box(x - 2, y - 0.5, 4, 1)], { depth: 0, line: false }).fill(
      pair(x, ellipse(x + out, y, r - 1.2)),
      glass,
    );
  c.fill([box(26, 8, 1, 2), box(36, 8, 1, 2), box(25, 14, 1, 2), box(37, 14, 1, 2)], 'white');
  c.rows(22, 21, [
    '.ooo..........ooo.',
    'owwoo........owwoo',
    'owOOo........owOOo',
    'oOOOo........oOOOo',
    '.ooo..........ooo.',
  ]);
  return c.outline('bone');
};

const armPart = (skin: Ramp, glove: Ramp) =>
  new Canvas(20, 20)
    .part(skin, rope('3,3,2.4 11,8,2.2 14,14,2.2'), { depth: 1 })
    .part(glove, ellipse(14.6, 15.6, 3.2), { depth: 1 })
    .outline('bone');

export const halcyra: Pictures = {
  ibcFulgrinRing: frames(6, ring),
  ibcFulgrinHead: frames(3, frame => burning(frame), 3),
  ibcFulgrinDrip: once(drip),
  ibcFulgrinHurt: once(fulgrinHurt),
  ibcSebbloreBody: frames(4, frame => sebblore([0, 0.3, 0.6, 0.3][frame]), 6),
  ibcSebbloreHit: once(() => leaning(sebblore(1, true))),
  ibcSnelliwickBody: frames(clerkFaces.length, snelliwick),
  ibcGallomereBody: once(() => gallomere()),
  ibcGallomereBodyDisarmed: once(() => gallomere({ armed: false })),
  ibcGallomereHurt: once(() => gallomere({ struck: true })),
  ibcGallomereHurtDisarmed: once(() => gallomere({ armed: false, struck: true })),
  ibcBlushwingBody: once(() => blushwing()),
  ibcBlushwingHurt: once(() => leaning(blushwing(true))),
  ibcBlushwingBlush: frames(
    2,
    frame =>
      new Canvas(16, 6).rows(
        0,
        1,
        frame ? ['RR............RR', 'RRR..........RRR'] : ['uR............Ru', 'RRu..........uRR'],
      ),
    6,
  ),
  ibcBlushwingExhaust: once(() =>
    new Canvas(20, 22).part(['mist', 'white', 'white'], [ellipse(8, 8, 6), ellipse(13, 12, 5.6), ellipse(7, 15, 5)], {
      depth: 3,
      line: false,
    }),
  ),
  ibcBlinkrelArm: once(() => armPart(orchid, white)),
  ibcBlinkrelBody: frames(11, frame => blinkrel(frame), 6),
  ibcBlinkrelLeg: once(() =>
    new Canvas(18, 18)
      .part(white, rope('4.6,4,2.6 6,12,2.2'), { depth: 1 })
      .weave('white', 'magenta', (_, y) => y % 4 < 2)
      .part(plum, ellipse(9, 14, 5, 2.4), { depth: 1 })
      .outline('bone'),
  ),
  ibcBlinkrelHurt: once(() => blinkrel(0, true)),
  ibcYurvoel: frames(3, frame => yurvoel(frame)),
  ibcYurvoelHappi: frames(2, frame => yurvoel(frame * 3, 'laugh'), 6),
  ibcYurvoelHurt: once(() => leaning(yurvoel(0, 'relief'))),
  ibcYurvoelLegs: once(() =>
    new Canvas(64, 66)
      .part(sand, pair(32, rope('37,50,1.6 39,60,1.4 44,64,1.4'), rope('44,48,1.5 50,56,1.3 54,64,1.3')), { depth: 1 })
      .outline('bone'),
  ),
  ibcZeffaAntenna: once(() =>
    new Canvas(20, 20)
      .part(gold, rope('3,12,1.4 9,12,1.3 14,8,1.2'), { depth: 0, raw: true })
      .part(cherry, ellipse(15.4, 6, 3.4), { depth: 1 })
      .outline('bone'),
  ),
  ibcZeffaBody: frames(12, frame => zeffaBody(zeffaMoods[frame], 2)),
  ibcZeffaHurt: frames(2, frame => zeffaHurt(frame), 3),
  ibcZeffaWingLeft: once(() => zeffaWing(2).mirrored().put(zeffaList(), 32, 50)),
  ibcZeffaWingRight: once(() => zeffaWing(2)),
  ibcZenthraBody: frames(2, frame => zenthra(frame), 6),
  ibcZenthraHurt: once(() => zenthra(0, true)),
  ibcDrogmelValor: once(drogmel),
  ibcQuellanMain: once(quellan),
};
