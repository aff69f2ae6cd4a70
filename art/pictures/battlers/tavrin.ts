import {
  blob,
  box,
  Canvas,
  ellipse,
  hex,
  lathe,
  mix,
  pair,
  polygon,
  type Ramp,
  random,
  rope,
  toneOf,
  where,
} from '#art/kit';
import { stuff } from '../materials';
import { type Expression, moodOf } from '../portraits/moods';
import { head, portrait } from '../portraits/tavrin';
import { frames, leaning, once, type Pictures, pressed } from './stage';

const { jade, petrol, salmon: fur, sand } = stuff;

// As in his other pictures, red is 0 or 255 in all of his colors.
const wool: Ramp = ['honey', 'cream', 'white'];
const star: Ramp = ['honey', 'white', 'white'];

/** How the poncho hangs: from shoulder to hem, with a petrol band across. */
function poncho(c: Canvas, x: number, top: number, sway = 0) {
  c.part(
    wool,
    blob(
      `${x - 10},${top} ${x + 10},${top} ${x + 22},${top + 12} ${x + 28 + sway},${top + 27} ${x},${top + 31} ${x - 28 + sway},${top + 27} ${x - 22},${top + 12}`,
    ),
    { depth: 4, drop: 2, rim: 2 },
  );
  const band = (px: number, y: number) => Math.abs(px - x - (y - top) * 0.9 + 6) < 5;
  c.weave('cream', 'teal', band);
  c.weave('white', 'teal', band);
  c.weave('honey', 'petrol', band);
  for (const fringe of [-24, -16, -8, 0, 8, 16, 24])
    c.part(
      ['honey', 'honey', 'cream'],
      rope(
        `${x + fringe + sway},${top + 29 - Math.abs(fringe) / 9},1 ${x + fringe + sway},${top + 33 - Math.abs(fringe) / 9},1.2`,
      ),
      { depth: 0, raw: true },
    );
}

const feet = (c: Canvas, x: number, floor: number) => c.part(fur, pair(x, ellipse(x + 8, floor - 3, 6, 3.4)));

type Hands = 'hidden' | 'raised' | 'open';
function body(width: number, height: number, { hands = 'hidden' as Hands, sway = 0 } = {}): Canvas {
  const c = new Canvas(width, height);
  const x = width / 2;
  feet(c, x, height);
  if (hands !== 'hidden') {
    const reach = hands === 'raised' ? [27, -12] : [32, 8];
    for (const side of [-1, 1])
      c.part(fur, [
        rope(
          `${x + side * 14},${height - 28},3.6 ${x + side * 24},${height - 26 + reach[1] / 2},3.4 ${x + side * reach[0]},${height - 26 + reach[1]},3.6`,
        ),
      ]);
  }
  poncho(c, x, height - 37, sway);
  return c.outline('cream');
}

/** Body and head on one point; the game changes either of them. */
const faceOf = (expression: Expression, { dark = false, height = 80, talks = false } = {}) =>
  new Canvas(84, height).put((dark ? portrait(true) : head)(moodOf(expression), talks), 9, height - 80 - 10);

const whole = (expression: Expression, options: Parameters<typeof body>[2] = {}, dark = false) =>
  body(84, 90, options).put(faceOf(expression, { dark, height: 90 }));

/** Light that runs through the figure where a color would: the four spells are one song now. */
const spectrum = ['coral', 'honey', 'white', 'aqua'] as const;

// ---- The last form: a mane like a comet, wings that are written with music.

const sparkle = (c: Canvas, x: number, y: number, r: number) =>
  c.fill([box(x - r, y, 2 * r + 1, 1), box(x, y - r, 1, 2 * r + 1)], 'white');

function hyperBody(wave: number): Canvas {
  const c = new Canvas(110, 100);
  c.part(
    petrol,
    pair(55, blob(`56,56 74,58 90,68 ${105 - wave},${88 - wave} 90,83 ${84 + wave},${95 - wave} 72,84 56,92`)),
    { depth: 4, rim: 2 },
  );
  // He no longer stands: below the poncho he is a comet.
  c.part(['petrol', 'teal', 'white'], blob(`43,78 67,78 64,88 ${57 + wave},98 46,88`), { depth: 4, rim: 2 });
  c.part(['teal', 'white', 'white'], blob(`50,80 60,80 59,87 ${56 + wave},94 51,87`), { depth: 0, line: false });
  for (const [x, y] of [
    [24, 76],
    [87, 75],
    [32, 85],
    [96, 84],
    [79, 88],
  ] as const)
    sparkle(c, x, y, 2);
  c.part(wool, blob('43,58 67,58 78,68 83,82 55,88 27,82 32,68'), { depth: 3, drop: 2, rim: 2 });
  const band = (px: number, y: number) => Math.abs(px - 55 - (y - 58) * 0.9 + 6) < 4;
  c.weave('cream', 'teal', band).weave('white', 'teal', band).weave('honey', 'petrol', band);
  c.part(star, polygon('55,66 57.6,71.6 63.8,72 59,76 60.6,82 55,78.8 49.4,82 51,76 46.2,72 52.4,71.6'), {
    depth: 1,
    line: 'honey',
  });
  return c.outline('white');
}

/** Tears from both eyes, light and lined: his fur is light, and his mane has the color of water. */
const streams = (c: Canvas, top: number, long: number, flow: number) => {
  for (const left of [41, 66]) {
    c.fill([box(left - 1, top, 5, long), box(left, top + long, 3, 1)], 'teal').fill(box(left, top, 3, long), 'white');
    for (let wave = flow; wave < long - 2; wave += 6) c.fill(box(left + 1, top + 1 + wave, 1, 2), 'teal');
  }
  return c;
};

function hyperFace(expression: Expression, talks = false, tears = 0): Canvas {
  const c = new Canvas(110, 100);
  // The mane burns upwards, like a comet that has found out where it wants to go.
  const flames = pair(
    55,
    polygon('54,66 72,66 84,60 104,62 90,52 108,42 90,42 106,24 86,31 92,10 75,24 72,2 62,17 55,3 54,3'),
  );
  c.part(['petrol', 'teal', 'white'], flames, { depth: 3, drop: 1, rim: 2 });
  for (const side of [-1, 1])
    for (const [from, to] of [
      ['20,28', '31,16'],
      ['26,40', '42,30'],
      ['12,24', '15,10'],
    ] as const) {
      const at = (point: string) => {
        const [out, y] = point.split(',').map(Number) as [number, number];
        return `${55 + side * out},${y}`;
      };
      c.fill(rope(`${at(from)},1.2 ${at(to)},.6`), 'white');
    }
  const mood = moodOf(expression);
  c.put(head({ ...mood, tear: false }, talks), 22, 7);
  if (mood.tear) streams(c, mood.eyes === 'shut' ? 44 : 48, 9, 0);
  const spray = c.blank();
  for (let drop = 0; drop < tears * 2; drop++) {
    const out = (drop % 2 ? 1 : -1) * (21 + ((drop * 2) % 5));
    spray.fill(ellipse(55 + out, 32 + drop * 4.5 + (tears % 2) * 3, 1.6, 2.4), 'white');
  }
  return c.put(spray, 0, 0, 'abyss').outline('white');
}

/** All that he never said, at once: eyes pressed shut, the jaw dropped, and tears in two streams. */
function screaming(frame: number): Canvas {
  const c = hyperFace(['cry', { eyes: 'squeezed', brows: [-4, -1, 4], tear: false }], false, 3 + frame);
  c.part(fur, lathe(55, '46,13 52,12.6 58,11.4 63,9'), { depth: 2, line: 'petrol' });
  c.rows(51, 46, ['.tttttt.', 'ttwttttt', '.tttttt.']);
  const [top, deep] = [50, 11 + frame];
  c.fill(box(46, top, 18, deep), 'ink').fill(box(47, top + 1, 16, deep - 2), 'abyss');
  c.fill(box(47, top + 1, 16, 2), 'white').fill(ellipse(55, top + deep - 1, 6, 3.4), 'coral');
  c.fill(box(46, top + deep - 1, 18, 1), 'ink');
  return streams(c, 45, 17, frame * 3).outline('white');
}

/**
 * The mane has grown arms: a wide sleeve that is lost in it, whichever way it turns, and his own soft arm and paw. They
 * turn about the roots of his ears, so they hang in a bow beside them.
 */
const hyperArm = (frame: number) => {
  const c = new Canvas(60, 180);
  c.part(fur, [rope('13,112,5 11,130,5.4'), rope('11,130,5.4 17,147,5')], { depth: 3 });
  c.part(fur, ellipse(18, 154, 8.6, 8), { depth: 3 });
  for (const [x, y] of [
    [12, 160],
    [18, 162.4],
    [24, 160],
  ] as const)
    c.part(fur, ellipse(x, y + frame / 2, 3.4, 3.2), { depth: 1 });
  c.part(
    ['petrol', 'teal', 'white'],
    blob(
      `32,86 33,92 26,99 23,110 24,120 ${27 + frame},131 20,127 ${15 + frame},137 10,128 ${2 - frame},132 4,116 9,101 20,89`,
    ),
    { depth: 3, rim: 1 },
  );
  return c.outline('white');
};

/** Five lines to a wing, and the notes that he could not say. */
function wing(beat: number): Canvas {
  // Its middle hangs at his feet. The upper part stays empty, for what he says.
  const c = new Canvas(160, 204);
  const song = random('the fifth movement');
  c.part(
    petrol,
    blob(
      `158,58 128,${53 - beat} 84,${52 - beat} 26,${52 + beat * 2} 4,${64 + beat * 2} 30,74 12,${86 + beat} 46,92 34,${107 - beat} 72,108 64,${124 - beat} 110,110 140,84`,
    ),
    { depth: 4, rim: 2 },
  );
  const edge = c.copy();
  for (let line = 0; line < 5; line++)
    c.fill(
      rope(`156,${58 + line * 3},.7 110,${59 + line * 7},.7 60,${60 + line * 10},.7 8,${62 + line * 12},.7`),
      spectrum[line % 4],
    );
  for (let note = 0; note < 14; note++) {
    const [x, line] = [18 + note * 9, song.int(0, 4)];
    const y = 62 + line * 12 - (4 + line * 9) * ((x - 8) / 150) ** 1.2;
    c.part(star, [ellipse(x, y, 2.8, 2.2), rope(`${x + 2.2},${y},.6 ${x + 2.2},${y - 9},.6`)], {
      depth: 0,
      raw: true,
      line: false,
    });
  }
  c.each((value, x, y) => (edge.get(x, y) ? value : 0));
  return c.outline('white');
}

/** Behind the last battle: a sky that turns through all colors, the same again after 512 pixels. */
function backdrop(): Canvas {
  const c = new Canvas(768, 384);
  const ramp = [hex('120430'), hex('3a0f66'), hex('8a1f9c'), hex('e0409a'), hex('ff9a6a')] as const;
  const turn = (Math.PI * 2) / 512;
  for (let x = 0; x < 768; x++) {
    for (let y = 0; y < 384; y++) {
      const wave =
        Math.sin(x * turn * 2 + y / 46) +
        Math.sin(x * turn * 3 - y / 31 + 2) * 0.7 +
        Math.sin(y / 60 + Math.sin(x * turn) * 2);
      c.set(x, y, toneOf(ramp, Math.max(0, Math.min(4, 1.7 + wave * 0.8)), 2));
    }
  }
  const stars = random('hide and seek');
  for (let index = 0; index < 220; index++) {
    const [x, y, size] = [stars.int(0, 511), stars.int(0, 383), stars.pick([0, 0, 0, 1, 2])];
    for (const shift of [0, 512]) {
      for (let reach = -size; reach <= size; reach++)
        c.set(x + shift + reach, y, 'white').set(x + shift, y + reach, 'white');
    }
  }
  return c;
}

/** A vine as thick as a house, thorns and all; its tip is at the right end. */
function gigavine(): Canvas {
  const c = new Canvas(330, 44);
  c.part(jade, rope('0,22,16 70,26,14.6 150,18,12 230,25,9 290,20,5.4 326,22,1.2'), {
    depth: 7,
    drop: 4,
    rim: 2,
  });
  for (let x = 14; x < 300; x += 26) {
    const [up, size] = [x % 52 < 26 ? -1 : 1, 9 - x / 50];
    const y = 22 + up * (15 - x / 26);
    c.part(sand, polygon(`${x},${y} ${x + size * 0.7},${y + up * size} ${x + size * 1.3},${y}`), {
      depth: 1,
    });
  }
  for (let x = 8; x < 310; x += 17)
    c.fill(rope(`${x},${12 + x / 34},.7 ${x + 6},22,.8 ${x + 2},${32 - x / 34},.7`), 'moss');
  return c.outline('bone');
}

/** He gets up from the floor, with his head between his knees at first. After that, his face is laid on. */
function rising(frame: number): Canvas {
  const figure = pressed(body(84, 90), [26, 18, 8, 0][frame], 8);
  if (frame) return figure;
  const brow = faceOf('shut', { height: 90 }).crop(0, 0, 84, 38);
  return figure.blank().put(brow, 0, 42).put(figure);
}
/** From a shape of light to the boy: first the outline, then color from the feet up. His words have room at his left. */
const appearing = (frame: number) => {
  const figure = whole(frame < 14 ? 'shut' : frame === 14 ? ['smile', { eyes: 'shut' }] : ['smile', { blush: false }], {
    sway: frame % 2,
  });
  const risen = 90 - frame * 7;
  figure.each((value, x, y) =>
    y > risen ? value : (x + y) % 3 <= frame / 6 ? 0xffffffff : mix('teal', 'white', Math.min(1, frame / 14)),
  );
  return new Canvas(figure.width + 18, figure.height).put(figure, 0, 0);
};

const hyperFaces: readonly Expression[] = [
  ['neutral', { lids: [0.3, 0.16], brows: [-2, -1, 1], mouth: 'line' }],
  ['angry', { mouth: 'grin' }],
  'angry',
  ['sad', { mouth: 'line' }],
  ['evil', { mouth: 'grin' }],
  'laugh',
  ['shut', { brows: [3, 0, -1] }],
  ['sad', { tear: true }],
  'cry',
  'fear',
  ['pain', { eyes: 'squeezed', sweat: false }],
  ['sad', { lids: undefined, mouth: 'smile', tear: true }],
];

export const tavrinBattle: Pictures = {
  ibcTavrinAssist: once(() => body(84, 90, { hands: 'open' })),
  ibcTavrinBg: once(backdrop),
  ibcTavrinCutscene1: frames(4, rising, 10),
  ibcTavrinCutscene1full: frames(19, appearing, 4),
  ibcTavrinCutscene2: frames(
    2,
    frame => head(moodOf(frame ? ['sad', { tear: true }] : 'shut'), false).scaled(132, 132),
    10,
  ),
  ibcTavrinFullbody1: frames(4, frame => body(84, 80, { hands: 'raised', sway: [0, 1, 0, -1][frame] }), 6),
  ibcTavrinFullbody2: frames(4, frame => leaning(body(84, 80, { hands: 'open', sway: [0, 2, 0, -2][frame] }), 2), 4),
  ibcTavrinFullhead: frames(
    3,
    frame => faceOf((['sly', ['laugh', { blush: false }], ['angry', { mouth: 'grin' }]] as const)[frame]),
    6,
  ),
  ibcTavrinFullheadShaker1: frames(
    2,
    frame =>
      leaning(faceOf(frame ? ['pain', { eyes: 'squeezed', sweat: false }] : ['sad', { mouth: 'grit' }]), frame * 2),
    2,
  ),
  ibcTavrinFullheadShaker2: frames(2, frame => leaning(faceOf(frame ? 'cry' : ['sad', { tear: true }]), frame * 2), 2),
  ibcTavrinGigavine: once(gigavine),
  ibcTavrinHyperarm: frames(2, hyperArm, 8),
  ibcTavrinHyperbody: frames(2, frame => hyperBody(frame * 2), 8),
  ibcTavrinHyperhead: frames(12, frame => hyperFace(hyperFaces[frame]), 6),
  ibcTavrinHypersob: frames(2, frame => hyperFace(['cry', { mouth: frame ? 'wave' : 'frown' }], false, 1 + frame), 6),
  ibcTavrinHypersobex: frames(2, screaming, 3),
  ibcTavrinHyperwing: frames(2, wing, 10),
  ibcTavrinMagic: once(() => {
    const c = whole(['angry', { mouth: 'open' }], { hands: 'raised' });
    for (const [index, tone] of spectrum.entries())
      c.fill(
        where((x, y) => Math.abs(Math.hypot(x - 42, y - 60) - 36 - index * 2) < 0.8 && y < 30),
        tone,
      );
    return c;
  }),
};
