import {
  blob,
  box,
  Canvas,
  ellipse,
  lathe,
  mix,
  pair,
  pixel,
  polygon,
  type Ramp,
  rope,
  where,
  without,
} from '#art/kit';
import { stuff } from '../materials';
import { face } from '../portraits/face';
import { type Expression, moodOf } from '../portraits/moods';
import { wrapped } from './bound';
import { type Draw, frames, once, type Pictures, pressed } from './stage';

// All parts lie on one canvas that stands on her feet, and are laid on each other in the game.
const [width, height, axis] = [140, 120, 70];
const {
  aqua,
  bone: fur,
  cherry,
  cobalt,
  copper,
  coral,
  ice,
  leaf,
  lilac,
  plum,
  sky,
  steel,
  violet,
  white,
  wine,
} = stuff;

type Form = 'plain' | 'helmet' | 'ex';
const suits: Readonly<Record<Form, { cloth: Ramp; metal: Ramp; hair: Ramp }>> = {
  plain: { cloth: violet, metal: copper, hair: aqua },
  helmet: { cloth: violet, metal: copper, hair: aqua },
  ex: { cloth: plum, metal: wine, hair: lilac },
};

type Part = (c: Canvas, form: Form) => unknown;

/**
 * She stands astride whatever lies before her: the small box of a fight hides what is between her boots. Her weight is
 * on one leg; the other knee is bent, so that she can be elsewhere at once.
 */
const boots: Part = (c, form) => {
  const { cloth, metal } = suits[form];
  for (const [side, kneeX, kneeY] of [
    [-1, 20, 89],
    [1, 28, 85],
  ] as const) {
    const x = (away: number) => axis + side * away;
    const knee = x(kneeX);
    c.part(cloth, rope(`${x(8)},70,8.4 ${x(kneeX * 0.66)},${kneeY - 9},7.6 ${knee},${kneeY},5.2`), {
      depth: 3,
      rim: 2,
    });
    const shin = `${(knee + x(28)) / 2 + side * 1.4}`;
    c.part(
      metal,
      [
        rope(`${knee},${kneeY + 4},5 ${shin},${kneeY + 11},5.8 ${x(28)},106,4 ${x(28.4)},112,4.4`),
        rope(`${x(29)},113,4.6 ${x(37)},115,3.6`),
      ],
      { depth: 3 },
    );
    c.fill(rope(`${x(26)},117.6,1.4 ${x(39)},117.6,1.4`), metal[0]);
    // A strap round the ankle, and the turned-down top.
    c.part(metal, rope(`${x(24)},107,1.3 ${x(32.6)},106,1.3`), { depth: 0 });
    c.fill(box(x(28) - 1, 105, 3, 3), 'honey');
    c.part(
      metal,
      polygon(
        `${knee - 7},${kneeY + 5 - side * 0.6} ${knee + 7},${kneeY + 5 + side * 0.6} ${knee + 6},${kneeY + 10} ${knee - 6},${kneeY + 10}`,
      ),
      { depth: 1 },
    );
    c.part(
      metal,
      polygon(
        `${knee - 5},${kneeY - 4} ${knee},${kneeY - 8} ${knee + 5},${kneeY - 4} ${knee + 4},${kneeY + 3} ${knee},${kneeY + 6} ${knee - 4},${kneeY + 3}`,
      ),
      { depth: 2 },
    );
    if (form === 'ex')
      c.part(
        metal,
        polygon(`${knee + side * 3},${kneeY - 4} ${knee + side * 14},${kneeY - 12} ${knee + side * 6},${kneeY + 3}`),
        {
          depth: 1,
        },
      );
  }
};

const chest: Part = (c, form) => {
  const { cloth, metal } = suits[form];
  // The coat under the plate opens over her legs.
  c.part(cloth, pair(axis, polygon(`${axis - 1},62 ${axis - 12},62 ${axis - 19},80 ${axis - 8},84 ${axis - 2},76`)), {
    depth: 3,
  });
  c.fill(pair(axis, rope(`${axis - 18},79,.9 ${axis - 8},82.6,.9 ${axis - 2.6},75,.9`)), metal[2]);
  c.part(cloth, lathe(axis, '37,9 43,15 52,14 61,10.4 66,12'), { depth: 5, drop: 2, rim: 2 });
  // A collar up to the chin: whoever lives by the spear looks after her neck.
  c.part(fur, box(axis - 6, 34, 12, 4), { depth: 2, line: false });
  c.part(metal, [lathe(axis, '34,8.4 37,8.4 40,10 43,11.4'), without(ellipse(axis, 33, 6.4, 4))], {
    depth: 3,
    drop: 1,
  });
  c.part(metal, lathe(axis, '41,11 46,13.4 51,13 55,9.6 58,3'), { depth: 4, drop: 2 });
  c.fill(rope(`${axis},43,.6 ${axis},57,.6`), metal[0]);
  c.fill(pair(axis, rope(`${axis + 1},52,.6 ${axis + 10},49,.6`)), metal[0]);
  c.part(metal, box(axis - 11, 61, 22, 4), { depth: 1 });
  c.rows(axis - 2, 60, ['.qq.', 'Qqqq', 'qqqT', 'qqTT', '.TT.'], { glows: true });
  for (const side of [-1, 1]) shoulder(c, form, side);
  if (form === 'ex')
    c.part(metal, pair(axis, polygon(`${axis + 14},40 ${axis + 31},28 ${axis + 25},46`)), { depth: 2 }).part(
      cherry,
      ellipse(axis, 49, 3.4),
      { glows: true },
    );
};

/** Round, so that it stays where it is when her arm turns in it. */
const shoulder = (c: Canvas, form: Form, side: number) => {
  const { metal } = suits[form];
  const x = axis + side * 17;
  c.part(metal, ellipse(x, 42, 8, 7.4), { depth: 3 });
  c.fill(rope(`${x - 5},44.6,.6 ${x},46.4,.6 ${x + 5},44.6,.6`), metal[0]);
};

/** A fist on her hip: the captain waits for you to be ready. */
const restingArm: Part = (c, form) => {
  c.part(fur, rope(`${axis + 18},44,4.2 ${axis + 30},56,3.8`), { depth: 2, line: 'plum' });
  c.part(fur, rope(`${axis + 30},56,3.6 ${axis + 18},66,3.4`), { depth: 2, line: 'plum' });
  c.part(suits[form].metal, rope(`${axis + 28.6},58,4.4 ${axis + 22.6},63,4.6`));
  c.part(fur, ellipse(axis + 17, 67, 4.8, 4.4), { line: 'plum' }).rows(axis + 14, 67, ['F.F', 'F.F']);
};

/** The spear through a hand: from there to its point, and leaning to the left by an angle. */
const spear = (c: Canvas, x: number, y: number, degrees: number, ahead: number, behind: number) => {
  const [sin, cos] = [Math.sin((degrees * Math.PI) / 180), Math.cos((degrees * Math.PI) / 180)];
  const at = (along: number, aside: number) => [x - sin * along + cos * aside, y - cos * along - sin * aside];
  c.part(
    steel,
    rope([
      [...at(-behind, 0), 1.4],
      [...at(ahead - 12, 0), 1.4],
    ]),
    { depth: 1, raw: true },
  );
  c.part(
    copper,
    rope([
      [...at(-behind, 0), 2.2],
      [...at(-behind + 3, 0), 2.2],
    ]),
    { depth: 1 },
  );
  c.part(
    cherry,
    rope([
      [...at(ahead - 18, 0), 2.4],
      [...at(ahead - 16, 0), 2.4],
    ]),
    { depth: 1 },
  );
  c.part(
    ice,
    polygon([at(ahead, 0), at(ahead - 9, 4.4), at(ahead - 16, 1.4), at(ahead - 16, -1.4), at(ahead - 9, -4.4)]),
    {
      depth: 2,
      glows: true,
    },
  );
};

/** Held low and far from her: her arm lifts it past her face and brings its point down on the box before her feet. */
const spearArm: Part = (c, form) => {
  c.part(fur, rope(`${axis - 17},43,4.2 ${axis - 28},51,3.8`), { line: 'plum' });
  spear(c, axis - 37, 62, 60, 36, 34);
  c.part(fur, rope(`${axis - 28},51,3.8 ${axis - 36},61,3.4`), { line: 'plum' });
  c.part(suits[form].metal, rope(`${axis - 29.4},52.6,4.4 ${axis - 32.6},56.4,4.4`));
  c.part(fur, ellipse(axis - 37, 62, 4.8), { line: 'plum' }).rows(axis - 39, 61, ['F.F.', '.F.F']);
  shoulder(c, form, -1);
};

/** Two kettles on her back, whose steam carries her. Her mane hangs over the second. */
const sheath: Part = (c, form) => {
  const { metal } = suits[form];
  const x = axis - 26;
  c.part(steel, rope(`${x - 6},37,2.6 ${x - 12},33,2 ${x - 13},26,1.6 ${x - 16},24,1.6`), { depth: 1 });
  c.part(steel, [ellipse(x, 34, 9.4, 10), box(x - 6, 23, 12, 6)], { depth: 4 });
  c.part(metal, [ellipse(x, 23.6, 7, 2.4), ellipse(x, 20, 2.2)], { depth: 1 });
  c.fill(box(x - 9, 31, 18, 1), 'iron');
};

/** Tied high, and never still: strands that follow each other down to their tips. */
const hair = (c: Canvas, form: Form, wave: number) => {
  const ramp = suits[form].hair;
  const [near, far] = [wave, 3 - wave];
  c.part(
    ramp,
    [
      blob(
        `${axis + 4},10 ${axis + 9},3 ${axis + 18},2.4 ${axis + 28},6 ${axis + 34},16 ${axis + 33 + near / 2},30 ${axis + 30 + near},44 ${axis + 25 + near},52 ${axis + 25 + near / 2},40 ${axis + 22},26 ${axis + 14},15`,
      ),
      polygon(`${axis + 21},22 ${axis + 29},24 ${axis + 26 + far},36 ${axis + 20 + far},46 ${axis + 21},34`),
    ],
    {
      depth: 3,
      detail: mane => {
        const strand = (points: string, tone: Ramp[number]) => {
          const line = mane.blank().fill(rope(points), tone);
          mane.each((value, x, y) => line.get(x, y) || value);
        };
        strand(`${axis + 12},6,.6 ${axis + 22},8,.7 ${axis + 28},18,.7 ${axis + 28 + near / 2},34,.6`, ramp[2]);
        strand(`${axis + 12},12,.6 ${axis + 20},16,.6 ${axis + 24.6},27,.6 ${axis + 24.6 + far / 2},38,.5`, ramp[0]);
      },
    },
  );
  c.part(suits[form].metal, rope(`${axis + 18},3,1.4 ${axis + 16.6},16,1.4`), { depth: 1 });
};

function head(c: Canvas, expression: Expression, talks = false) {
  c.part(
    fur,
    [
      pair(axis, polygon(`${axis - 12},18 ${axis - 14.6},2 ${axis - 2},10`)),
      ellipse(axis, 20, 12.6, 11),
      pair(axis, polygon(`${axis - 10},18 ${axis - 19},27 ${axis - 14},27 ${axis - 16},32 ${axis - 5},32`)),
    ],
    { drop: 2 },
  );
  c.part(['salmon', 'blush', 'blush'], pair(axis, polygon(`${axis - 11},13 ${axis - 12.8},5 ${axis - 6},10`)), {
    depth: 0,
    rim: 0,
    line: false,
  });
  c.fill(polygon(`${axis + 15},7 ${axis + 10.6},9.4 ${axis + 15},12`), 0);
  // The marks of a lynx: dark tips on the ears, and bars on the brow.
  c.fill(pair(axis, rope(`${axis - 13.6},3.6,1.3 ${axis - 12.8},6,.8`)), 'iron');
  c.fill(
    [rope(`${axis},10.6,.7 ${axis},13.6,.6`), pair(axis, rope(`${axis - 3.4},11.2,.6 ${axis - 3},13,.6`))],
    'mist',
  );
  c.part(white, [ellipse(axis - 3, 27, 4, 3), ellipse(axis + 3, 27, 4, 3)], { depth: 1, line: false });
  c.rows(axis - 2, 23, ['mmmm', '.mm.']);
  const brows = { color: 'iron', thick: 0.8, rise: 1.2 } as const;
  face(
    c,
    {
      x: axis,
      y: 18.6,
      gap: 5,
      rx: 3.4,
      ry: 3.8,
      skin: 'bone',
      iris: 'aqua',
      whites: true,
      brows,
      mouth: { y: 27, half: 3 },
      sweat: [axis + 10, 17],
    },
    moodOf(expression),
    talks,
  );
}

/** Without her spear, her arms only hang there. */
const droppedArm =
  (side: number): Part =>
  (c, form) => {
    const x = (away: number) => axis + side * away;
    c.part(fur, rope(`${x(18)},44,4.2 ${x(25)},57,3.8 ${x(24)},69,3.4`), { depth: 2, line: 'plum' });
    c.part(suits[form].metal, rope(`${x(25.4)},60,4.4 ${x(24.4)},67,4.6`));
    c.part(fur, ellipse(x(24), 73, 4.6), { line: 'plum' }).rows(x(24) - 2, 75, ['F.F', 'F.F']);
  };

/** A blow throws both arms wide; she never lets go of the spear. */
const flungArm: Part = (c, form) => {
  c.part(fur, rope(`${axis + 18},44,4.2 ${axis + 30},48,3.8 ${axis + 39},57,3.4`), { depth: 2, line: 'plum' });
  c.part(suits[form].metal, rope(`${axis + 32.6},50,4.4 ${axis + 37},54.6,4.6`));
  c.part(fur, ellipse(axis + 42, 60.6, 4.8), { line: 'plum' }).rows(axis + 41, 59, ['.F.', 'F.F', '.F.']);
};
const flungSpear: Part = (c, form) => {
  c.part(fur, rope(`${axis - 18},43,4.2 ${axis - 30},52,3.8`), { line: 'plum' });
  spear(c, axis - 42, 44, 18, 38, 46);
  c.part(fur, rope(`${axis - 30},52,3.8 ${axis - 40},46,3.4`), { line: 'plum' });
  c.part(suits[form].metal, rope(`${axis - 33},51,4.4 ${axis - 37.6},48,4.4`));
  c.part(fur, ellipse(axis - 42, 44, 4.8), { line: 'plum' }).rows(axis - 44, 43, ['F.F.', '.F.F']);
};

interface Stand {
  expression?: Expression;
  struck?: boolean;
  armed?: boolean;
  wave?: number;
}

/** From the farthest to the nearest, as the game lays them on each other; only the kettles hang behind what it drew before. */
const layers = ['boots', 'hair', 'head', 'restingArm', 'spearArm', 'chest', 'sheath'] as const;
type Layer = (typeof layers)[number];
const painters: Readonly<Record<Layer, (c: Canvas, form: Form, stand: Stand) => unknown>> = {
  boots,
  hair: (c, form, { wave = 0 }) => hair(c, form, wave),
  head: (c, form, { expression, struck }) =>
    form === 'helmet' && !expression ? visor(c, struck) : head(c, expression ?? 'neutral'),
  restingArm: (c, form, { armed = true, struck }) => (struck ? flungArm : armed ? restingArm : droppedArm(1))(c, form),
  spearArm: (c, form, { armed = true, struck }) => (!armed ? droppedArm(-1) : struck ? flungSpear : spearArm)(c, form),
  chest,
  sheath,
};
const bare = (layer: Layer, form: Form, stand: Stand) => {
  const c = new Canvas(width, height);
  painters[layer](c, form, stand);
  return layer === 'head' || layer === 'hair' ? settled(c) : c;
};

/** Each breath lifts her head by three pixels, and her ears must stay on the screen. */
const settled = (c: Canvas) => c.blank().put(c, 0, 3);

/** What the other parts cover, whatever her face does; worked out once, since every one of her faces asks. */
const covers = new Map<string, Canvas>();
function coverOf(layer: Layer, form: Form, armed = true): Canvas {
  const key = `${layer} ${form} ${armed}`;
  const cover = covers.get(key) ?? bare(layer, form, { armed });
  covers.set(key, cover);
  return cover;
}

/** A part with its line: pale against the night, dark where it lies on the rest of her. */
function fitted(layer: Layer, form: Form, stand: Stand = {}, own = bare(layer, form, stand)): Canvas {
  const others = layers.filter(other => other !== layer).map(other => coverOf(other, form, stand.armed));
  const c = own.copy().outline('bone');
  if (layer === 'sheath') {
    const lined = others.map(other => other.copy().outline('ink'));
    return c.each((value, x, y) => (lined.some(other => other.get(x, y)) ? 0 : value));
  }
  return c.each((value, x, y) => (!own.get(x, y) && others.some(other => other.get(x, y)) ? pixel('ink') : value));
}
const piece = (layer: Layer, form: Form): Draw => once(() => fitted(layer, form));

/** The whole captain in one picture, for the moments when she is hit. */
const whole = (form: Form, stand: Stand = {}) => {
  const c = new Canvas(width, height);
  for (const layer of ['sheath', ...layers.slice(0, -1)] as const) c.put(bare(layer, form, stand), 0, 0, 'ink');
  return c.outline('bone');
};

/** A blow bends her in the middle. Her head keeps its place: her own face, talking, may be laid over it. */
const bent = (figure: Canvas, by: number) => {
  const neck = 34;
  const c = figure.blank();
  for (let y = 0; y < height; y++) {
    const way = Math.max(0, (y - neck) / (height - neck));
    c.put(figure.crop(0, y, width, 1), Math.round(by * Math.sin(Math.PI * way ** 0.7)), y);
  }
  return c;
};
const hurt = ['pain', { sweat: false }] as const;

const visor = (c: Canvas, struck = false) => {
  c.part(
    copper,
    [pair(axis, polygon(`${axis - 12},18 ${axis - 15},2 ${axis - 1},10`)), ellipse(axis, 19.6, 13.6, 12)],
    { depth: 4, drop: 2 },
  );
  c.rows(
    axis - 10,
    17,
    struck
      ? [
          'oooooooooooooooooooo',
          'ooqqooooooooooooqqoo',
          'ooooqqqooooooqqqoooo',
          'ooqqooooooooooooqqoo',
          '.oooooooooooooooooo.',
        ]
      : ['oooooooooooooooooooo', 'ooqqqooooooooooqqqoo', '.ooqqqqooooooqqqqoo.', '..oooooooooooooooo..'],
    { glows: true },
  );
  if (struck) c.fill(rope(`${axis + 3},8,.6 ${axis + 1},11,.8 ${axis + 5},13,.8 ${axis + 3},16,.6`), 'ink');
  return c.fill(
    [
      rope(`${axis},22,.8 ${axis},31,.8`),
      rope(`${axis - 5},25,.6 ${axis - 4},30,.6`),
      rope(`${axis + 5},25,.6 ${axis + 4},30,.6`),
    ],
    'rust',
  );
};

const laughing = (talks: boolean) => {
  const c = new Canvas(width, height);
  head(c, ['evil', { mouth: 'open', eyes: 'smiling' }], talks);
  return fitted('head', 'plain', {}, settled(c));
};

/** Face by frame, as the scripts count them. */
const faces: readonly Expression[] = [
  ['neutral', { lids: [0.36, 0.32], brows: [3, 2, 2] }],
  ['angry', { mouth: 'line' }],
  ['angry', { mouth: 'frown', tear: true }],
  'smile',
  'doubt',
  'laugh',
  ['sly', { mouth: 'grin' }],
  'side',
  'angry',
  'shock',
  'think',
  ['neutral', { mouth: 'smile' }],
  ['smile', { blush: false }],
  'shut',
  'blush',
  'sweat',
  ['strain', { eyes: 'squeezed' }],
  ['tired', { mouth: 'smile' }],
  'sad',
  ['strain', { mouth: 'smile' }],
  'tired',
  'fear',
  ['neutral', { brows: [3, 0, -2], mouth: 'smirk' }],
  ['evil', { mouth: 'grin' }],
  ['tired', { mouth: 'wave', sweat: true }],
  ['sad', { mouth: 'smile' }],
  ['angry', { eyes: 'shut' }],
  ['angry', { vein: true }],
  'cry',
  ['sad', { tear: true }],
  ['shut', { mouth: 'smile' }],
  ['smile', { tear: true }],
  'star',
  ['neutral', { look: -2 }],
  ['angry', { look: 2 }],
  ['shock', { sweat: false }],
  'sly',
  ['sad', { lids: undefined, mouth: 'line', sweat: true }],
  ['evil', { eyes: 'open' }],
  'pain',
  ['strain', { tear: true }],
  'laugh',
  'blank',
];

/** Mortally wounded and on her feet: she sinks, rises, and sinks again, while the face tells the rest. */
const fatalFaces = [24, 20, 18, 29, 28, 25, 37, 17, 26, 38, 1, 8, 23, 31, 30, 24, 22].map(index => faces[index]);
const fatalSunk = [4, 6, 8, 10, 12, 12, 10, 8, 6, 4, 2, 0, 0, 2, 4, 8, 0];

const cracks = (c: Canvas, count: number) => {
  const lines = c.blank();
  for (let crack = 0; crack < count; crack++) {
    const [x, y] = [axis - 18 + crack * 5, 44 + ((crack * 23) % 50)];
    lines.fill(rope(`${x},${y},.6 ${x + 4},${y + 5},.7 ${x + 2},${y + 9},.6 ${x + 7},${y + 14},.5`), 'ice');
  }
  return c.each((value, x, y) => lines.get(x, y) || value);
};

/** She comes apart into what held her together. */
const dissolving = (frame: number) => {
  const c = whole('plain', { expression: ['shut', { mouth: 'smile' }], armed: false });
  return c.each((value, x, y) =>
    (x * 7 + y * 13) % 16 < frame * 4 ? 0 : (x + y * 3) % 7 < frame ? mix(value, 'ice', 0.6) : value,
  );
};

// ---- Plain clothes: sleeveless shirt, bandaged fists. Standing she is 100 high, in the fight she crouches.

const bandage = (c: Canvas, x: number, y: number) =>
  c.part(white, ellipse(x, y, 4.6), { line: 'iron' }).rows(x - 3, y - 2, ['.f..f.', 'f..f..', '..f..f', '.f..f.']);
/** Rolled up over her ankles, and creased at the knee. */
const trouserLeg = (c: Canvas, leg: string, cuff: string, ...creases: string[]) =>
  c
    .part(cobalt, rope(leg), { depth: 3 })
    .fill(
      creases.map(crease => rope(crease)),
      'navy',
    )
    .part(sky, rope(cuff), { depth: 1 });
const shoe = (c: Canvas, x: number, y: number, side: number) =>
  c
    .part(white, [ellipse(x, y, 5, 3.8), ellipse(x + side * 4, y + 1, 5, 2.8)], { depth: 2 })
    .fill(box(x - 5 + Math.min(0, side * 4), y + 3, 14, 1), 'coral');
const legs = (c: Canvas) => {
  for (const side of [-1, 1]) {
    const x = (away: number) => axis + side * away;
    trouserLeg(
      c,
      `${x(6.4)},61,6.4 ${x(9.4)},76,5.2 ${x(10.6)},83,5 ${x(12)},90,4`,
      `${x(8.6)},90,1.6 ${x(15.4)},90,1.6`,
      `${x(6)},77,.6 ${x(10)},78.4,.6`,
    );
    shoe(c, x(12), 95, side);
  }
};
/** A lunge: one knee towards the guest, the other leg stretched far behind. */
const lunge = (c: Canvas) => {
  trouserLeg(
    c,
    `${axis + 6},70,6.6 ${axis + 20},80,5.4 ${axis + 33},89.6,4`,
    `${axis + 30},92,1.6 ${axis + 35.4},87,1.6`,
    `${axis + 17},81,.6 ${axis + 20},77,.6`,
  );
  shoe(c, axis + 37, 95, 1);
  c.part(cobalt, rope(`${axis - 5},70,6.8 ${axis - 21},72,5.8`), { depth: 3 });
  trouserLeg(
    c,
    `${axis - 21},73,5.8 ${axis - 22},82,5 ${axis - 21},90,4`,
    `${axis - 24.6},90,1.6 ${axis - 17.4},90,1.6`,
    `${axis - 22},76,.6 ${axis - 17},77.4,.6`,
  );
  shoe(c, axis - 22, 95, -1);
};
const shirt = (c: Canvas, top: number, bottom: number) =>
  c
    .part(coral, lathe(axis, `${top},8 ${top + 5},13.4 ${top + 13},12.6 ${bottom - 7},9.8 ${bottom},11.4`), {
      depth: 4,
      drop: 2,
    })
    .fill(rope(`${axis - 7},${bottom - 6},.6 ${axis - 2},${bottom - 4.6},.6`), 'cherry')
    .rows(axis - 5, top + 9, [
      '....yy....',
      '....yy....',
      'yyyyyyyyyy',
      '.yyyyyyyy.',
      '..yyyyyy..',
      '..yyyyyy..',
      '.yyy..yyy.',
      '.y......y.',
    ])
    .part(fur, lathe(axis, `${top - 2},5 ${top + 3},6 ${top + 6},2`), { depth: 1, line: 'cherry' });
const dateArm = (c: Canvas, swing: number) => {
  c.part(fur, rope(`${axis - 13},45,3.8 ${axis - 26},${48 + swing},3.4 ${axis - 27},${36 + swing},3.2`), {
    line: 'cherry',
  });
  bandage(c, axis - 27, 33 + swing);
};
const dated = (draw: (c: Canvas, frame: number) => unknown) => (frame: number) => {
  const c = new Canvas(width, 100);
  draw(c, frame);
  return c.outline('bone');
};

// ---- The green heart's cage and its shield.

const ring = (size: number, radius: number) => {
  const c = new Canvas(size, size);
  const middle = size / 2;
  const away = (x: number, y: number) => Math.hypot(x - middle, y - middle);
  c.part(
    ['moss', 'signalGreen', 'mint'],
    where(
      (x, y) =>
        away(x, y) < radius &&
        away(x, y) > radius - 3 &&
        Math.abs(Math.atan2(y - middle, x - middle) % (Math.PI / 4)) > 0.12,
    ),
    { depth: 1, line: false },
  );
  return c.part(
    leaf,
    where((x, y) => away(x, y) < radius - 6 && away(x, y) > radius - 7.4),
    { depth: 0, rim: 0, line: false },
  );
};
const shield = (flash: boolean) =>
  new Canvas(56, 56)
    .part(
      flash ? ['honey', 'white', 'white'] : ['cobalt', 'signalCyan', 'white'],
      blob('50,4 54,16 55,28 54,40 50,52 47,44 48,28 47,12'),
      { depth: 1 },
    )
    .outline(flash ? 'honey' : 'white');
const arrow = () => new Canvas(20, 20).fill(polygon('2,7 10,7 10,2 19,10 10,18 10,13 2,13'), 'white');

/**
 * The track of the spear's head round her shoulder: as bright as the head beside it, thin and blue where it came from.
 * The game shows it at half scale and half a pixel off, so its pixels are doubled and moved by one.
 */
const slash = (frame: number) => {
  const c = new Canvas(90, 40);
  const [x0, y0, reach] = [74, -25, 55];
  /** From a share of the way on, and later at its inner edge. */
  const streak = (from: number) =>
    where((x, y) => {
      const along = (Math.atan2(y - y0, x0 - x) / (Math.PI / 2) - 0.3) / 0.64;
      const edge = reach - Math.hypot(x - x0, y - y0);
      const breadth = Math.min(11 * along ** 0.8, 22 * (1.3 - along));
      return along < 1 && edge > 0 && edge < breadth && along > from + frame * 0.05 + edge * 0.02;
    });
  c.fill(streak(0), 'cobalt').fill(streak(0.2), 'sky').fill(streak(0.42), 'ice').shining();
  return new Canvas(181, 81).put(c.scaled(180, 80), 1, 1);
};

/** Light that fans out from the eye and gets lost in the dark, in steps, round a ray that is thin from the start. */
function eyebeam(): Canvas {
  const c = new Canvas(90, 27);
  const rays = [
    { color: 'teal', spread: 0.13, thick: 1.5, glow: 0.55 },
    { color: 'signalCyan', spread: 0.06, thick: 1, glow: 0.8 },
    { color: 'white', spread: 0, thick: 1, glow: 1 },
  ] as const;
  for (const { color, glow, spread, thick } of rays)
    for (let x = 0; x < c.width; x++) {
      const light = glow * (1 - Math.floor(x / 9) / 10) ** 2;
      for (let y = 0; y < c.height; y++) if (Math.abs(y - 13) < thick + spread * x) c.blend(x, y, color, light);
    }
  return c.fill([box(0, 11, 2, 5), box(0, 12, 5, 3)], 'white').shining();
}

const forms: readonly (readonly [Form, string])[] = [
  ['plain', ''],
  ['helmet', 'Helmet'],
  ['ex', 'Ex'],
];

export const nerethBattle: Pictures = {
  ...Object.fromEntries(
    forms.flatMap(([form, suffix]) => [
      [`ibcNerethBoots${suffix}`, piece('boots', form)],
      [`ibcNerethChestplate${suffix}`, piece('chest', form)],
      [`ibcNerethArm1${suffix}`, piece('restingArm', form)],
      [`ibcNerethArm2${suffix}`, piece('spearArm', form)],
      [`ibcNerethSheath${suffix}`, piece('sheath', form)],
      [`ibcNerethHair${suffix}`, frames(4, frame => fitted('hair', form, { wave: [0, 2, 3, 1][frame] }), 5)],
    ]),
  ),
  ibcNerethHead: frames(faces.length, frame => fitted('head', 'plain', { expression: faces[frame] }), 4),
  ibcNerethHelmet: piece('head', 'helmet'),
  ibcNerethLaugh: frames(2, frame => laughing(frame === 1), 3),
  ibcNerethEyebeam: once(eyebeam),
  ibcNerethMain: once(() => bent(whole('plain', { expression: hurt, struck: true }), 7)),
  ibcNerethMainPain: once(() =>
    bent(whole('plain', { expression: ['pain', { eyes: 'squeezed', tear: true }], struck: true }), 9),
  ),
  ibcNerethMainSad: once(() => bent(whole('plain', { expression: 'cry', armed: false }), 4)),
  ibcNerethMainHelmet: once(() => bent(whole('helmet', { struck: true }), 7)),
  ibcNerethMainPause: once(() => whole('helmet')),
  ibcNerethMainEx: frames(3, frame =>
    cracks(bent(whole('ex', { expression: hurt, armed: frame < 2, struck: true }), 7), 2 + frame * 3),
  ),
  ibcNerethShocked: once(() => whole('plain', { expression: 'shock', armed: false })),
  ibcNerethFatal: frames(
    17,
    frame => {
      const stand = { expression: fatalFaces[frame], armed: frame > 8 && frame < 13 };
      return cracks(pressed(whole('ex', stand), fatalSunk[frame], 14), 6);
    },
    6,
  ),
  ibcNerethNeutralFinal: frames(4, dissolving, 10),
  ibcNerethSmear: frames(3, slash, 2),
  ibcNerethDate: once(() => {
    const c = new Canvas(width, 100);
    legs(c);
    for (const side of [-1, 1]) {
      c.part(fur, rope(`${axis + side * 13},28,4 ${axis + side * 20},39,3.8 ${axis + side * 19},50,3`), {
        line: 'cherry',
      });
      bandage(c, axis + side * 18, 54);
    }
    shirt(c, 23, 60);
    return c.outline('bone');
  }),
  ibcNerethDateArm: frames(
    2,
    dated((c, frame) => dateArm(c, frame * 2)),
    8,
  ),
  ibcNerethDateLegs: once(() => dated(lunge)(0)),
  ibcNerethDateTorso: once(() => dated(c => shirt(c, 41, 71))(0)),
  ibcNerethDateSpear: frames(
    2,
    dated((c, frame) =>
      c
        .part(steel, rope(`${axis - 39},${84 + frame},1.3 ${axis - 23},${14 + frame},1.3`), { depth: 1, raw: true })
        .part(
          ice,
          polygon(
            `${axis - 26},${15 + frame} ${axis - 25},${8 + frame} ${axis - 20},${1.4 + frame} ${axis - 18.6},${9 + frame} ${axis - 22},${18 + frame}`,
          ),
          {
            glows: true,
          },
        ),
    ),
    8,
  ),
  ibcNerethArrow: once(arrow),
  ibcNerethCage: once(() => ring(56, 28)),
  ibcNerethCageHoriz: once(() => {
    const c = new Canvas(72, 72);
    const bar = (y: number) => box(6, y, 60, 3);
    c.part(['moss', 'signalGreen', 'mint'], [bar(4), bar(65)], { depth: 1, line: false });
    return c.part(
      leaf,
      [12, 24, 36, 48, 60].map(x => box(x - 0.6, 8, 1.6, 56)),
      { depth: 0, rim: 0, line: false },
    );
  }),
  ibcNerethShield: frames(2, frame => shield(frame === 1)),
  ...wrapped('Nereth', { coat: violet, height: 88, faces: ['shut', 'shut'] }),
  ibcNerethWrapped: frames(
    2,
    frame => fitted('head', 'plain', { expression: frame ? 'angry' : ['angry', { eyes: 'shut' }] }),
    8,
  ),
};
