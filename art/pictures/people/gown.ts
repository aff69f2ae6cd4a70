/*
 * Draws the radio in its opera gown for three scenes: singing with its arms, being pulled at, and
 * bowled over as a ball. The standing and the pulled picture lay down cloth first, then lace,
 * head, ruff and arms, because later parts cover earlier ones and the lace follows cloth that is
 * already on the canvas. The ink outline comes last, around everything at once.
 */
import { animation, blob, Canvas, curve, ellipse, lathe, pair, rope, still } from '#art/kit';
import { stuff } from '../materials';
import { drawCabinet, type Mouth, wreck } from './cabinet';
import { arm, ruff } from './dancer';

const { copper, gold, iron, rose, white } = stuff;

/** Vexalon at the opera: still the radio, with a wig on, as far as it looks out of the gown. */
function face(c: Canvas, x: number, y: number, mouth: Mouth): Canvas {
  // The cabinet reaches down to row 39, so it is drawn whole on its own canvas and cut to the top
  // 25 rows. Placed at y - 25, the cut edge lands on y, where dressed and pulled lay the ruff.
  const radio = drawCabinet(new Canvas(26, 40), 13, mouth).crop(0, 0, 26, 25);
  c.part(gold, pair(x, ellipse(x + 13, y - 13, 3.2), ellipse(x + 14.4, y - 8, 3.4), ellipse(x + 14, y - 2.6, 3)), {
    depth: 1,
    line: 'copper',
  });
  c.put(radio, x - 13, y - 25);
  return c
    .part(gold, [ellipse(x, y - 26, 6, 3.4), pair(x, ellipse(x + 6.6, y - 23.4, 4.2, 2.6))], {
      depth: 1,
      line: 'copper',
    })
    .part(rose, ellipse(x + 6, y - 26, 2.4), { depth: 1, line: 'magenta' });
}

/** Elbow and hand on either side, out from the shoulder and up: what an opera does with its arms. */
const gestures: readonly (readonly [left: readonly number[], right: readonly number[]])[] = [
  [
    [6, -6, 1, -8],
    [6, -6, 1, -8],
  ],
  [
    [7, 4, 9, 12],
    [6, -6, -1, -3],
  ],
  [
    [8, 2, 13, 10],
    [8, -3, 16, -1],
  ],
  [
    [6, -6, -1, -3],
    [8, 2, 14, 9],
  ],
  [
    [8, 3, 10, 12],
    [8, 3, 10, 12],
  ],
  [
    [7, -4, 11, -11],
    [7, -4, 11, -11],
  ],
  [
    [7, -6, 13, -10],
    [8, 3, 11, 12],
  ],
  [
    [8, 3, 11, 12],
    [7, -6, 13, -10],
  ],
  [
    [6, -6, -1, -3],
    [6, -6, -1, -5],
  ],
  [
    [8, 1, 5, 8],
    [8, -3, 16, 0],
  ],
  [
    [8, 2, 16, 7],
    [8, 2, 16, 7],
  ],
  [
    [6, -6, 1, -8],
    [8, 3, 10, 12],
  ],
];

/** Arms and mouth change with the song; the last frame is its end. */
function dressed(frame: number): Canvas {
  const c = new Canvas(58, 58);
  // There are twelve gestures, 0 to 11, so frame 12 has to leave before they are looked up.
  if (frame === 12) {
    c.part(rose, blob('3,56 6,50 14,47 26,46 36,49 44,54 46,57'), { depth: 3 });
    frill(c, [
      [5, 54],
      [14, 50],
      [26, 50],
      [38, 54],
    ]);
    return c.put(wreck(), 31, 42).outline('ink');
  }
  c.part(rose, lathe(29, '30,9 35,9 40,11 47,15 53,20 57,21'), { depth: 4, drop: 1 });
  frill(c, [
    [19, 40],
    [29, 43],
    [39, 40],
  ]);
  frill(c, [
    [14, 47],
    [29, 51],
    [44, 47],
  ]);
  frill(c, [
    [9, 54],
    [29, 57],
    [49, 54],
  ]);
  // Six frames make one swing, 0, 1, 1, 0, -1, -1, and just the head takes part; ruff and arms
  // stay at 29.
  const sway = Math.round(Math.sin((frame * Math.PI) / 3));
  face(c, 29 + sway, 31, frame % 2 ? 'laugh' : 'smile');
  ruff(c, 29, 31, 12);
  // Offsets count outward from the shoulder and upward, so side mirrors them. In frame 1 the right
  // arm, 6, -6, -1, -3, has its shoulder at 39,34, its elbow at 45,40 and its hand at 38,37.
  for (const [side, [out, up, far, high]] of [
    [-1, gestures[frame][0]],
    [1, gestures[frame][1]],
  ] as const)
    arm(c, white, [
      [29 + side * 10, 34],
      [29 + side * (10 + out), 34 - up],
      [29 + side * (10 + far), 34 - high],
    ]);
  return c.outline('ink');
}

/** A row of lace along a curve, as far as there is cloth. */
function frill(c: Canvas, line: readonly (readonly [x: number, y: number])[]): void {
  const cloth = c.copy();
  for (const [index, point] of curve(line, 40).entries()) {
    const [x, y] = point.map(Math.floor) as [number, number];
    // Points beside the cloth are skipped, so a line may run past the edge of the gown.
    if (!cloth.get(x, y)) continue;
    // Six points white, six blush; the second row leaves out every third column, which gives the
    // edge its teeth.
    c.set(x, y, index % 12 < 6 ? 'white' : 'blush');
    if (cloth.get(x, y + 1) && x % 3) c.set(x, y + 1, 'blush');
  }
}

const pulled = (step: number) => {
  const c = new Canvas(58, 34);
  c.part(rose, blob(`20,32 28,22 38,${19 + step} 50,23 56,32`), { depth: 3 });
  frill(c, [
    [31, 31],
    [35, 25],
    [41, 20],
  ]);
  frill(c, [
    [42, 31],
    [46, 27],
    [51, 23],
  ]);
  face(c, 20, 30 + step, 'grim');
  ruff(c, 21, 31, 12);
  arm(c, white, [
    [12, 31],
    [8, 26 + 2 * step],
    [3 + 3 * step, 30],
  ]);
  return c.outline('ink');
};

/** Bowled over: a ball of a gown, and out of its frills comes the wheel. */
const rolled = () => {
  const c = new Canvas(48, 52);
  c.part(iron, [rope('32,30,2 40,24,2'), ellipse(41, 23, 5.4)], { depth: 1 });
  c.part(copper, ellipse(41, 23, 3.4), { depth: 1, line: 'slate' });
  // The frills sit on the rim of the ball, from the upper right around the bottom to the lower
  // left, and the ball drawn after them covers their inner halves. The upper left stays free for
  // the face.
  const frills = [-1.1, -0.6, -0.1, 0.4, 0.9, 1.4, 1.9, 2.4].map(turn =>
    ellipse(24 + 13 * Math.cos(turn), 36 + 12 * Math.sin(turn), 3.2),
  );
  c.part(white, frills, { depth: 1, line: 'magenta' }).part(rose, ellipse(24, 36, 13, 12), { depth: 3 });
  arm(c, white, [
    [13, 34],
    [7, 38],
    [5, 46],
  ]);
  return face(c, 19, 30, 'shock').outline('ink');
};

export const gownScenes = {
  DressIdle: () =>
    animation(
      Array.from({ length: 13 }, (_, frame) => dressed(frame)),
      8,
    ),
  DressPull: () => animation([0, 1].map(pulled), 8),
  DressRoll: () => still(rolled()),
};
