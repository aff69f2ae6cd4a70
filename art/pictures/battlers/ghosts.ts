/*
 * Draws two paper lanterns with arms and faces, a hat that appears in six steps, and a still scene
 * with rain and a chair. Both lanterns are built from the back forward: arms, body, light, ribs,
 * caps, tassel, face. The ribs recolour what is already painted, so they have to follow the paper
 * and come before the face. A sway value from the animation helpers bends the arms and the tassel,
 * while the body stays still.
 */
import { box, Canvas, ellipse, lathe, type Ramp, rope } from '#art/kit';
import { stuff } from '../materials';
import { face } from '../portraits/face';
import { type Expression, moodOf } from '../portraits/moods';
import { breathing, frames, once, type Pictures } from './stage';

const { lilac, magenta, orchid, plum, rose } = stuff;
/**
 * Ribs recolour lilac and cream, so they cross the light as well; white is not among their papers
 * and stays plain.
 */
const glow: Ramp = ['lilac', 'cream', 'white'];

/** Paper over wire: ribs run round the lantern like lines on a globe. */
export function ribs(c: Canvas, x: number, [from, to]: readonly [number, number], half: number) {
  // Ribs hang 4 pixels lower in the middle than at the edge. With x 34 and half 21, the rib that
  // crosses column 34 at row 16 crosses column 54 at row 12.
  const curve = (px: number) => Math.round(4 * (1 - ((px - x) / half) ** 2));
  // Dark papers go before light ones. If lilac became orchid first, the orchid pass would catch
  // those new ribs and turn them violet.
  for (const [paper, rib] of [
    ['orchid', 'violet'],
    ['lilac', 'orchid'],
    ['cream', 'lilac'],
    ['rose', 'magenta'],
    ['blush', 'rose'],
  ] as const) {
    // Adding 60, a multiple of 6, moves no rib but keeps the remainder from going negative near
    // the top. The limit on half spares the arms, which share the body's colours.
    c.weave(paper, rib, (px, y) => y >= from && y < to && Math.abs(px - x) < half && (y - curve(px) + 60) % 6 === 0);
  }
  c.weave('slate', 'iron', (px, y) => y >= from && y < to && (y - curve(px) + 60) % 6 === 0);
}

/** A cord, a knot, and a skirt of loose threads that nobody has ever trimmed. They hang behind the knot and sway. */
function tassel(c: Canvas, x: number, top: number, [dark, middle, light]: Ramp, sway: number) {
  // How many pixels each thread falls short, from left to right. The middle one, with 2, ends at
  // top + 20.
  const threads = [0, 3, 1, 4, 2, 4, 0, 3, 1];
  for (const [index, short] of threads.entries()) {
    const out = index - 4;
    const end = top + 22 - short - Math.abs(out) * 0.4;
    c.fill(
      rope(`${x + out * 0.6},${top + 9},.8 ${x + out * 1.5},${top + 14},.8 ${x + out * 2 + sway},${end},.8`),
      [middle, dark, light][index % 3],
    );
  }
  c.fill(box(x - 1, top, 2, 5), dark);
  c.part([dark, middle, light], ellipse(x, top + 6, 3.8, 3.2), { depth: 1, line: 'plum' });
  c.part([dark, dark, middle], box(x - 3, top + 9, 6, 2), { depth: 1, line: 'plum' });
}

function sullimoop(sway: number): Canvas {
  const c = new Canvas(68, 78);
  const x = 34;
  for (const side of [-1, 1]) {
    // Only the forearm point moves with sway; the wrist is fixed, so the cuffs below can keep
    // constant rows.
    c.part(
      lilac,
      rope(`${x + side * 17},26,4.2 ${x + side * 27},33,4.2 ${x + side * 28},${46 + sway},4.4 ${x + side * 25},58,4.8`),
      { depth: 3 },
    );
    for (const band of [51, 55]) c.fill(box(x + side * 26.6 - 5, band, 10, 2), 'magenta');
  }
  c.part(lilac, ellipse(x, 31, 20.6, 21), { depth: 7, drop: 3, rim: 2 });
  c.part(glow, ellipse(x - 1, 33, 12.6, 12.4), { depth: 0, line: false, glows: true });
  ribs(c, x, [11, 52], 21);
  c.part(plum, [box(x - 9, 8, 18, 4), box(x - 9, 50, 18, 4)], { drop: 1 });
  c.fill(rope(`${x - 4},7,1 ${x},3,1 ${x + 4},7,1`), 'violet');
  tassel(c, x, 54, rose, sway);
  face(
    c,
    {
      x: x - 1,
      y: 32,
      gap: 7,
      ry: 5,
      skin: 'cream',
      iris: 'violet',
      brows: { color: 'orchid', thick: 0.8, rise: 1.6 },
      mouth: { y: 41.4 },
    },
    moodOf(['sad', { mouth: 'line', lids: [0.02, 0.24] }]),
  );
  // A lantern has the same colors in any light.
  return c.outline('bone').shining();
}

/** The cousin: taller, rose, used to being looked at. */
function wendimoop(expression: Expression, sway: number): Canvas {
  const c = new Canvas(74, 93);
  const x = 37;
  for (const side of [-1, 1]) {
    c.part(
      rose,
      rope(
        `${x + side * 13},32,3.8 ${x + side * 25},${30 - sway},3.8 ${x + side * 31},${44 + sway},4 ${x + side * 28},60,4.6`,
      ),
      { depth: 3 },
    );
    for (const band of [53, 57]) c.fill(box(x + side * 29 - 5, band, 10, 2), 'violet');
  }
  c.part(rose, lathe(x, '12,9 18,15 30,18 46,18 58,14 64,9'), { depth: 6, drop: 3, rim: 2 });
  c.part(['blush', 'cream', 'white'], ellipse(x, 37, 12.4, 13.4), { depth: 0, line: false });
  ribs(c, x, [13, 64], 19);
  c.part(magenta, [box(x - 10, 8, 20, 5), box(x - 9, 62, 18, 4)], { drop: 1 });
  c.part(stuff.gold, ellipse(x, 5, 3), { depth: 1 });
  // Starts at row 66, right where the lower cap ends, and swings against the other lantern's
  // tassel.
  tassel(c, x, 66, orchid, -sway);
  face(
    c,
    {
      x,
      y: 35,
      gap: 7,
      ry: 5,
      skin: 'cream',
      iris: 'magenta',
      brows: { color: 'magenta', thick: 0.8, rise: 1 },
      mouth: { y: 45 },
    },
    moodOf(expression),
  );
  return c.outline('bone');
}

/** A hat grows out of thin air, a thread at a time. */
const hat = (frame: number) => {
  const c = new Canvas(40, 30);
  const full = new Canvas(40, 30)
    .part(plum, [ellipse(20, 25, 18, 3.6), lathe(20, '3,9 6,10.4 16,9.4 25,11')], { depth: 4 })
    .part(rose, box(9, 18, 22, 4), { depth: 2 })
    .outline('bone');
  for (let y = 0; y < 30; y++) {
    // The first test admits one more pixel in six with each frame, the second six more rows from
    // the brim upwards. Pixel 20,20 has remainder 4, so it waits for frame 4. Both limits only
    // widen, so nothing vanishes again.
    for (let x = 0; x < 40; x++)
      if ((x * 5 + y * 3) % 6 < frame + 1 && y >= 26 - frame * 6) c.set(x, y, full.get(x, y));
  }
  return frame === 5 ? full : c;
};

/** What he draws when he is asked how he feels: one lantern, one cloud, one chair for somebody else. */
function sadPicture(): Canvas {
  const c = new Canvas(190, 120);
  c.part(stuff.slate, [ellipse(58, 26, 22, 12), ellipse(80, 20, 20, 13), ellipse(98, 28, 20, 11)], {
    depth: 5,
  });
  c.outline('iron');
  c.put(sullimoop(0), 44, 38);
  // The multipliers scatter the drops without chance, so the picture is the same each time. Drop 4
  // lands at 54,56.
  for (let drop = 0; drop < 16; drop++) {
    const [x, y] = [32 + ((drop * 29) % 94), 44 + ((drop * 17) % 56)];
    c.fill(rope(`${x},${y},.7 ${x - 2},${y + 5},.7`), 'sky');
  }
  c.part(stuff.clay, [box(142, 62, 4, 44), box(142, 84, 28, 4), box(166, 86, 4, 20)], { depth: 1 });
  c.outline('bone');
  // The floor is filled in after the outline, so it stays a bare line.
  return c.fill(box(6, 110, 178, 2), 'iron');
}

/**
 * The three Look entries draw the cousin and differ only in expression.
 */
export const ghosts: Pictures = {
  ibcSullimoopBattle: breathing(sullimoop, 15),
  ibcSullimoopBattleLookdown: breathing(sway => wendimoop(['sad', { lids: [0.3, 0.3], mouth: 'line' }], sway), 15),
  ibcSullimoopBattleLookforward: breathing(sway => wendimoop('neutral', sway), 15),
  ibcSullimoopBattleLookdeath: breathing(sway => wendimoop(['fear', { sweat: false }], sway), 15),
  ibcSullimoopHat: frames(6, hat, 4),
  ibcSullimoopSad: once(sadPicture),
};
