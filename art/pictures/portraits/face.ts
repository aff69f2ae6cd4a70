import { box, type Canvas, type Colour, ellipse, pixel, rope, shining, where } from '#art/kit';
import type { Mood, Mouth } from './moods';

/** Where a head wears its face, and in which colours. */
interface Features {
  x?: number;
  /** Height of the eyes. */
  y: number;
  /** Room between the eyes. */
  gap: number;
  rx?: number;
  ry?: number;
  skin: Colour;
  iris?: Colour;
  /** The ball behind the pupil; eyes of one dark piece have none. */
  ball?: Colour;
  pupil?: number;
  /** Upright pupils, as those have who see in the dark. */
  slit?: boolean;
  cross?: number;
  brows?: { colour: Colour; thick?: number; rise?: number; inner?: number } | false;
  mouth?: { y: number; half?: number; deep?: Colour } | false;
  blushIn?: number;
  sweat?: readonly [x: number, y: number];
  wet?: Colour;
  /** The line round tears, where skin and tears are both light. */
  rill?: Colour;
}

interface Tints {
  line: Colour;
  ball: Colour;
  pupil: Colour;
  wide: Colour;
  skin: Colour;
  iris: Colour;
  teeth: Colour;
  deep: Colour;
  tongue: Colour;
  brow: Colour;
  blush: Colour;
}

/** Letters that mean a part of the face, not a colour of the palette. */
function stamp(c: Canvas, x: number, y: number, rows: readonly string[], tints: Record<string, Colour>): void {
  rows.forEach((row, j) => {
    [...row].forEach((letter, i) => {
      if (letter !== '.') c.set(Math.round(x) + i, Math.round(y) + j, tints[letter]);
    });
  });
}

const beanEye = [
  '..oooo..',
  '.oeeeeo.',
  'oeeeeeeo',
  'oeeeeeeo',
  'oeeeeeeo',
  'oeeeegeo',
  'oeiiiieo',
  '.oiiiio.',
  '..oooo..',
];
const wideEye = [
  '..oooo..',
  '.oEEEEo.',
  'oEEEEEEo',
  'oEEEEEEo',
  'oEEPPEEo',
  'oEEPPEEo',
  'oEEEEEEo',
  'oEEEEEEo',
  '.oEEEEo.',
  '..oooo..',
];
const spark = shining(pixel('white'));
const star = ['..w..', '.www.', 'wwwww', '.www.', '.w.w.'];

/** One eye for everybody, at any size. The lid is a slanted line, so half shut, sad and angry eyes need no drawing. */
function eye(c: Canvas, cx: number, cy: number, side: -1 | 1, features: Features, mood: Mood, tints: Tints): void {
  const kind = (side < 0 && mood.left) || mood.eyes || 'open';
  const wide = kind === 'wide';
  const [baseX, baseY] = [features.rx ?? 4, features.ry ?? 4.5];
  if (kind === 'shut' || kind === 'smiling') {
    const bow = kind === 'shut' ? 1.6 : -2.4;
    c.fill(rope(`${cx - baseX},${cy},.8 ${cx},${cy + bow},.9 ${cx + baseX},${cy},.8`), tints.line);
    return;
  }
  if (kind === 'squeezed') {
    const [outer, inner] = [cx + side * baseX, cx - side * baseX];
    c.fill(rope(`${outer},${cy - baseY * 0.6},.9 ${inner},${cy + 0.4},.9`), tints.line);
    c.fill(rope(`${inner},${cy + 0.4},.9 ${outer},${cy + baseY * 0.7},.9`), tints.line);
    return;
  }
  const [rx, ry] = wide ? [baseX + 0.5, baseY + 0.5] : [baseX, baseY];
  const ball = c.blank();
  const small = baseX === 4;
  let glint: readonly [number, number] | undefined;
  if (small) {
    const key = { o: tints.line, e: tints.ball, i: tints.iris, g: 'white', E: tints.wide, P: tints.pupil } as const;
    stamp(ball, cx - 4, Math.round(cy - 4.5) - (wide ? 1 : 0), wide ? wideEye : beanEye, key);
    if (!wide) glint = [Math.round(cx - 2), Math.round(cy - 2.5)];
  } else {
    ball.fill(ellipse(cx, cy, rx, ry), tints.line);
    ball.fill(ellipse(cx, cy, rx - 1, ry - 1), wide ? tints.wide : tints.ball);
    if (wide) ball.fill(ellipse(cx, cy, Math.max(1, rx * 0.34), Math.max(1, ry * 0.34)), tints.pupil);
    else {
      const hasBall = tints.ball !== tints.line;
      const inwards = hasBall ? -side * (features.cross ?? 0.4) + (mood.look ?? 0) : 0;
      const [across, along] = features.slit
        ? [features.pupil ?? 0.26, 0.76]
        : [features.pupil ?? 0.56, features.pupil ?? 0.6];
      const pupil = ellipse(cx + inwards, cy + 0.3, rx * across, ry * along);
      const light = where((x, y) => y > cy + ry * 0.42 && ((x - cx) / (rx - 1)) ** 2 + ((y - cy) / (ry - 1)) ** 2 <= 1);
      if (hasBall && !features.slit) ball.fill(pupil, tints.pupil);
      ball.fill(light, tints.iris);
      if (features.slit) ball.fill(pupil, tints.pupil);
      glint = hasBall
        ? [Math.floor(cx + inwards - 1.6), Math.floor(cy - 1.6)]
        : [Math.round(cx - rx * 0.5), Math.round(cy - ry * 0.5)];
    }
  }
  if (kind === 'hollow') {
    c.fill(ellipse(cx, cy, rx, ry), tints.line);
    c.fill(ellipse(cx, cy, rx - 1, ry - 1), 'ink');
    return;
  }
  ball.shining();
  let covered = -Infinity;
  if (mood.lids) {
    const whole = ball.copy();
    const [inner, outer] = mood.lids;
    for (let x = Math.floor(cx - rx); x <= cx + rx; x++) {
      const way = ((x + 0.5 - cx) / rx) * side * 0.5 + 0.5;
      const edge = cy - ry + 2 * ry * (outer + (inner - outer) * (1 - way));
      if (glint && (x === glint[0] || x === glint[0] + 1)) covered = Math.max(covered, Math.ceil(edge + 0.4));
      for (let y = Math.floor(cy - ry); y <= cy + ry; y++) {
        if (!whole.get(x, y)) continue;
        if (y + 0.5 < edge - 1.2) ball.set(x, y, tints.skin);
        else if (y + 0.5 < edge + 0.4) ball.set(x, y, tints.line);
      }
    }
  }
  if (kind === 'star') stamp(ball, cx - 2.5, cy - 2.5, star, { w: spark });
  else if (glint) ball.fill(box(glint[0], Math.max(glint[1], covered), 2, 2), spark);
  c.put(ball);
}

/** Shut and open: the second is shown while the speaker talks. */
const smallMouths: Readonly<Record<Mouth, readonly [readonly string[], readonly string[]]>> = {
  line: [['oooooooo'], ['.oooooo.', 'ommmmmmo', '.orrrro.', '..oooo..']],
  smile: [
    ['o........o', 'oo......oo', '.oooooooo.'],
    ['o........o', 'oooooooooo', '.ommmmmmo.', '..orrrro..', '...oooo...'],
  ],
  open: [
    ['oooooooooo', 'owwwwwwwwo', '.ommmmmmo.', '..orrrro..', '...oooo...'],
    ['oooooooooo', 'owwwwwwwwo', 'ommmmmmmmo', '.omrrrrmo.', '.orrrrrro.', '..oooooo..'],
  ],
  grin: [
    ['o..........o', 'oowwowwowwoo', '.owwowwowwo.', '..oooooooo..'],
    ['o..........o', 'oowwowwowwoo', '.ommmmmmmmo.', '.owwowwowwo.', '..oooooooo..'],
  ],
  smirk: [
    ['........oo', '.....oooo.', 'oooooo....'],
    ['........oo', '..oooooomo', '.ommrrrmo.', '..oooooo..'],
  ],
  frown: [
    ['..oooooo..', '.oo....oo.', 'oo......oo'],
    ['..oooooo..', '.oommmmoo.', 'oommrrmmoo', '.oooooooo.'],
  ],
  wave: [
    ['.oo...oo..', 'oooo.oooo.', '...ooo..oo'],
    ['.ooo..ooo.', 'ommmoommmo', 'omrrrrrrmo', '.ooo..ooo.'],
  ],
  teeth: [
    ['.oooooooooo.', 'owwowwwwowwo', 'oooooooooooo', 'owwowwwwowwo', '.oooooooooo.'],
    ['.oooooooooo.', 'owwowwwwowwo', 'ommmmmmmmmmo', 'owwowwwwowwo', '.oooooooooo.'],
  ],
  grit: [
    ['...oooooo...', '.oowwowwooo.', 'owwowwowwowo', 'owoooooooowo', 'oo........oo'],
    ['...oooooo...', '.oowwowwooo.', 'owwowwowwowo', 'ommmmmmmmmmo', 'owwoooooowwo', 'oo........oo'],
  ],
  o: [
    ['..oooo..', '.ommmmo.', '.ommmmo.', '.orrrro.', '..oooo..'],
    ['..oooo..', '.ommmmo.', 'ommmmmmo', 'ommmmmmo', '.orrrro.', '..oooo..'],
  ],
};

/** Wide mouths are worked out; small ones would turn to mush. */
function wideMouth(c: Canvas, x: number, y: number, half: number, mouth: Mouth, talks: boolean, tints: Tints): void {
  const more = talks ? 1.5 : 0;
  const bowl = (top: number, deep: number, shrink: number, colour: Colour) =>
    c.fill(
      where((px, py) => {
        const out = (px - x) / (half - shrink);
        return Math.abs(out) <= 1 && py >= top && py <= top + deep * Math.sqrt(1 - out * out);
      }),
      colour,
    );
  const line = (path: string) => c.fill(rope(path), tints.line);
  if (mouth === 'line') {
    if (talks) bowl(y - 1, 4.4, 2, tints.line).fill(ellipse(x, y + 1, half - 5, 1), tints.tongue);
    else
      line(`${x - half},${y - 1.2},.6 ${x - half + 2.4},${y},.7 ${x + half - 2.4},${y},.7 ${x + half},${y - 1.2},.6`);
  } else if (mouth === 'smile' || mouth === 'open' || mouth === 'grin') {
    const deep = (mouth === 'smile' ? 1.6 + half * 0.34 : 3 + half * 0.5) + more;
    const top = y - deep * 0.4;
    bowl(top, deep * 1.3 + 0.6, 0, tints.line);
    bowl(top + 1, deep * 1.3 - 1, 1, mouth === 'grin' ? tints.teeth : tints.tongue);
    if (mouth === 'open') bowl(top + 1, 1.6, 1, tints.teeth);
    if (mouth === 'grin')
      for (let tooth = x - half + 3; tooth < x + half - 1; tooth += 3)
        c.fill(box(Math.round(tooth), top, 1, deep), tints.line);
  } else if (mouth === 'smirk') {
    line(`${x - half * 0.8},${y + 1},.7 ${x},${y + 0.8},.7 ${x + half * 0.7},${y - 1.4 - more},.8`);
  } else if (mouth === 'frown') {
    const drop = 1.6 + half * 0.15;
    if (talks) c.fill(ellipse(x, y + 2, half * 0.6, 2), tints.deep);
    line(
      `${x - half},${y + drop},.7 ${x - half / 2},${y + 0.2},.7 ${x},${y - 0.4},.7 ${x + half / 2},${y + 0.2},.7 ${x + half},${y + drop},.7`,
    );
  } else if (mouth === 'wave') {
    line(
      [-1, -0.6, -0.2, 0.2, 0.6, 1]
        .map((part, index) => `${x + half * part},${y + (index % 2 ? -1.2 : 1.2) - more / 3},.8`)
        .join(' '),
    );
  } else if (mouth === 'grit') {
    const arch = (inset: number) =>
      where(
        (px, py) =>
          Math.abs(px - x) < half + 1 - inset && Math.abs(py - y - ((px - x) / half) ** 2 * 3) < 3 + more / 2 - inset,
      );
    c.fill(arch(0), tints.line).fill(arch(1), tints.teeth);
    for (let tooth = -half + 2; tooth < half; tooth += 3) c.fill(box(Math.round(x + tooth), y - 2, 1, 7), tints.line);
  } else if (mouth === 'teeth') {
    const wide = Math.round(half) + 1;
    c.fill(box(x - wide, y - 2, 2 * wide, 5 + more), tints.line);
    for (let tooth = 1 - wide; tooth < wide - 1; tooth++) {
      if ((tooth + wide) % 3) c.set(x + tooth, y - 1, tints.teeth).set(x + tooth, y + 1 + more, tints.teeth);
    }
  } else {
    const r = 2.6 + half * 0.22 + more / 2;
    c.fill(ellipse(x, y + 1.6, r, r + 0.6), tints.line);
    c.fill(ellipse(x, y + 1.6, r - 1, r - 0.4), tints.deep);
    c.fill(ellipse(x, y + 1.6 + r * 0.55, r - 1.4, r * 0.35), tints.tongue);
  }
}

export function face(c: Canvas, features: Features, mood: Mood, talks = false): void {
  const { x = 33, y, gap, rx = 4, ry = 4.5, wet = 'sky' } = features;
  const brows =
    features.brows === false
      ? undefined
      : { colour: 'slate' as Colour, thick: 1, rise: 0, inner: 0, ...features.brows };
  const tints: Tints = {
    line: 'ink',
    ball: features.ball ?? 'ink',
    pupil: 'ink',
    wide: 'white',
    skin: features.skin,
    iris: features.iris ?? 'petrol',
    teeth: 'white',
    deep: features.mouth ? (features.mouth.deep ?? 'wine') : 'wine',
    tongue: 'coral',
    brow: brows?.colour ?? 'slate',
    blush: 'blush',
  };
  // Eyes without a ball look aside as a whole.
  const aside = features.ball ? 0 : (mood.look ?? 0);
  for (const side of [-1, 1] as const) {
    const centre = x + side * (gap / 2 + rx);
    eye(c, centre + aside, y, side, features, mood, tints);
    if (!brows) continue;
    const top = y - ry - 3 + brows.rise - (side > 0 ? (mood.raised ?? 0) : 0);
    const [inner, middle, outer] = mood.brows;
    const [from, to] = [x + side * (gap / 2 + brows.inner), x + side * (gap / 2 + rx * 2 + 0.5)];
    const { thick } = brows;
    c.fill(
      rope(
        `${from},${top + inner},${thick} ${centre},${top - 1 + middle},${thick + 0.2} ${to},${top + outer + 0.5},${thick - 0.2}`,
      ),
      tints.brow,
    );
  }
  if (features.mouth) {
    const { y: height, half = 3.5 } = features.mouth;
    if (half > 5) wideMouth(c, x, height, half, mood.mouth, talks, tints);
    else {
      const rows = smallMouths[mood.mouth][talks ? 1 : 0];
      const key = { o: tints.line, w: tints.teeth, m: tints.deep, r: tints.tongue };
      stamp(c, x - rows[0].length / 2, Math.round(height) - (rows.length > 3 ? 1 : 0), rows, key);
    }
  }
  const drop = { s: shining(pixel(wet)), w: spark };
  const cheek = gap / 2 + rx * 2 - (features.blushIn ?? 0);
  if (mood.blush)
    c.fill([ellipse(x - cheek, y + ry + 2.5, 2.4, 1.4), ellipse(x + cheek, y + ry + 2.5, 2.4, 1.4)], tints.blush);
  if (mood.tear) {
    const tears = c.blank();
    for (const side of [-1, 1])
      stamp(tears, x + side * (gap / 2 + rx * 1.1) - 2, y + ry - 1, ['.s.', '.s.', 'sws', 'sss', '.s.'], drop);
    c.put(tears, 0, 0, features.rill);
  }
  const [sweatX, sweatY] = features.sweat ?? [x + gap / 2 + rx * 2 + 2, y - ry - 4];
  if (mood.sweat) stamp(c, sweatX, sweatY, ['..s..', '.sss.', 'swsss', 'swsss', '.sss.'], drop);
  if (mood.vein) stamp(c, sweatX - 1, sweatY + 1, ['r.r..', 'rr.rr', '.....', 'rr.rr', 'r.r..'], { r: 'cherry' });
  if (mood.crack)
    stamp(c, x - gap / 2 - rx - 1, y - ry - 8, ['..o..', '.o...', '.oo..', '...o.', '..o..', '..o..'], {
      o: tints.line,
    });
}
