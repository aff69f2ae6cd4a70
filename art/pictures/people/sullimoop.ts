/*
 * Draws a paper lantern or, for a pose with the trait "Alter", a patched sack, on a canvas of 38
 * by 42. Both use the facing alone, so the steps of a walk look alike. Parts go on from back to
 * front, and the ink outline comes last, round the finished shape. The lying lantern is a scene of
 * its own.
 */
import { animation, blob, box, Canvas, ellipse, type Ramp, rope } from '#art/kit';
import { stuff } from '../materials';
import type { Facing, Person } from './pose';

const { lilac, orchid, sand } = stuff;
const glow: Ramp = ['lilac', 'cream', 'white'];
/**
 * The right side stays empty because `seen` draws it as the left one in the mirror; a lantern
 * asked for it directly gets no eyes.
 */
const eyes: Readonly<Record<Facing, readonly string[]>> = {
  down: ['..oo......oo..', '.ooo......ooo.', '.ooo......ooo.', '......oo......'],
  left: ['.oo.....oo....', 'ooo....ooo....', 'ooo....ooo....', '....oo........'],
  right: [],
  up: [],
};

/** A knot and a skirt of loose threads. */
const tassel = ['...V...', '..uRR..', '..RRV..', '..PPP..', '.uRVRV.', '.uRVRV.', 'uR.VR.V', 'uR.V.RV', 'u..V..V'];

/** A paper lantern with sleeves; wires show through its skin. */
export function lantern(facing: Facing): Canvas {
  const c = new Canvas(38, 42);
  const x = 19;
  c.part(
    lilac,
    [rope('9,14,2.4 4,17.5,2.3 3.6,24,2.3 5,30,2.5'), rope('29,14,2.4 34,17.5,2.3 34.4,24,2.3 33,30,2.5')],
    { depth: 1 },
  );
  c.rows(2, 27, ['VVVVVV', '......', 'VVVVVV', 'H.H.H.', 'H.H.H.']);
  c.rows(31, 27, ['VVVVVV', '......', 'VVVVVV', '.h.h.h', '.h.h.h']);
  c.part(lilac, ellipse(x, 17, 11.4), { depth: 4, drop: 2 });
  if (facing !== 'up')
    c.part(glow, ellipse(facing === 'left' ? x - 3 : x - 1, 17.6, facing === 'left' ? 6 : 7, 7), {
      depth: 0,
      line: false,
    });
  // The order keeps the shades apart: orchid turns violet before lilac turns orchid, and lilac is
  // done before cream and white become lilac. Otherwise a wire would be recolored twice.
  for (const [from, to] of [
    ['orchid', 'violet'],
    ['lilac', 'orchid'],
    ['cream', 'lilac'],
    ['white', 'lilac'],
  ] as const) {
    // Every fourth row is a wire that sags by two pixels: at px 19 the rows are 10, 14, 18, 22 and
    // 26, at px 8 they are 8, 12, 16, 20 and 24.
    c.weave(
      from,
      to,
      (px, y) => y < 27 && px > 7 && px < 31 && (y - Math.round(1.6 * (1 - ((px - x) / 12) ** 2))) % 4 === 0 && y > 7,
    );
  }
  c.part(stuff.violet, [box(x - 5, 4, 10, 3), box(x - 5, 27.6, 10, 3)], { drop: 1, line: 'violet' });
  c.fill(rope('17,3,.7 19,1.4,.7 21,3,.7'), 'violet');
  c.rows(x - 4, 31, tassel);
  c.rows(x - 7, 15, eyes[facing]);
  return c.outline('ink');
}

/** Ghastrel, the oldest cousin: a patched sack on which somebody once practiced. */
function sack(facing: Facing): Canvas {
  const c = new Canvas(38, 42);
  c.part(sand, [rope('9,17,2.6 4,22,2.2 5,28,2.4'), rope('29,17,2.6 34,22,2.2 33,28,2.4')], { depth: 1 });
  c.part(sand, blob('13,9 25,9 30,16 31,27 27,37 23,33 19,38 15,33 11,37 7,27 8,16'), { depth: 4 });
  c.part(sand, blob('14,3 17,5 21,3 24,4 23,9 15,9'), { depth: 1 });
  // Covers the seam where neck and body meet at y 9.
  c.fill(box(14, 8, 10, 2), 'cherry');
  c.rows(22, 24, ['tTtTt', 'TtTtT', 'tTtTt', 'TtTtT']);
  c.rows(9, 29, ['b.b.b', '.....']);
  c.rows(11, 12, ['b', '.', 'b', '.', 'b']);
  if (facing === 'down')
    c.rows(12, 16, ['.oo......o.o..', 'oooo......o...', '.oo......o.o..', '..............', '....oooooo....']);
  if (facing === 'left')
    c.rows(9, 16, ['.oo....o.o....', 'oooo....o.....', '.oo....o.o....', '..............', '..ooooo.......']);
  if (facing === 'up') c.rows(15, 14, ['b.b', '.b.', 'b.b', '.b.', 'b.b']);
  return c.outline('ink');
}

/** In everybody's way, quietly: the lantern lies on its side and breathes. */
function lying(breath: number): Canvas {
  const c = new Canvas(44, 40);
  c.part(lilac, rope('12,33,2.2 22,36,2.4 33,35,2.4'), { depth: 1 });
  // The center rises by as much as the radius grows, so the underside stays on the floor: the
  // lower edge is 38.4 for both breaths, the upper one goes from 17.6 to 16.6.
  c.part(lilac, ellipse(21, 28 - breath / 2, 13, 10.4 + breath / 2), { depth: 4 });
  c.part(glow, ellipse(18, 28, 8, 7 + breath / 2), { depth: 0, line: false });
  for (const x of [11, 15, 19, 23, 27, 31])
    c.weave('lilac', 'orchid', px => px === x).weave('cream', 'lilac', px => px === x);
  c.part(orchid, [box(5.6, 23, 3, 10), box(33.4, 23, 3, 10)], { depth: 1 });
  c.rows(34, 29, tassel);
  c.rows(13, 25, ['..........', 'ooo....ooo', '..........', '..........', '....oo....']);
  return c.outline('ink');
}

export const person: Person = {
  figure: ({ facing, traits }) => (traits.has('Alter') ? sack : lantern)(facing),
  scenes: { Body: () => animation([lying(0), lying(1)], 15) },
};
