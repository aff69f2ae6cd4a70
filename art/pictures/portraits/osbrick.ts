/*
 * Paints a skull like a brick whose lower jaw slides out as a drawer, and maps expression names to
 * moods. drawer turns the mouth and speech into two numbers, how far the jaw is open and how the
 * edge above it bends, and gap, jaw, teeth and knob are placed from these. The shared face is told
 * to draw no mouth, as the jaw does that work.
 */
import { box, Canvas, ellipse, lathe, where } from '#art/kit';
import { stuff } from '../materials';
import { face } from './face';
import { type Head, size } from './heads';
import type { Expression, Mood, Mouth } from './moods';

const { bone, gold } = stuff;

/** How far the drawer stands open, and how the edge over it bends. */
function drawer(mood: Mood, talks: boolean): readonly [open: number, bend: number] {
  const { mouth } = mood;
  const bends: Partial<Record<Mouth, number>> = { smile: 5, open: 5, grin: 5, smirk: 2, frown: -4, wave: -3, grit: -2 };
  const bend = bends[mouth] ?? 0;
  const open = mouth === 'o' ? 8 : mouth === 'open' ? 5 : mouth === 'smile' ? 1 : 0;
  // A smile goes from 1 and 5 to 5 and 3 in speech; a frown's bend of -4 becomes 0.
  return talks ? [open + 4, Math.max(0, bend - 2)] : [open, bend];
}

/** A brick with a drawer for a jaw. */
export const head: Head = (mood, talks) => {
  const c = new Canvas(size, size);
  const x = 33;
  const [open, bend] = drawer(mood, talks);
  // As y grows downward, a positive bend sags: a smile gives 47 in the middle and 42 at 12 to the
  // side. A negative one is moved down by half of itself, so a frown has 40 in the middle and 44
  // at the sides.
  const edge = (at: number) => 42 + bend * (1 - ((at - x) / 12) ** 2) - (bend < 0 ? bend / 2 : 0);
  if (open > 3) c.fill(box(x - 10, 40, 20, open + 6), 'wine');
  // A shut drawer reaches up to 38, behind the skull that is painted over it, so no gap shows at
  // the edge.
  const top = open > 3 ? 42 + open : 38;
  c.part(bone, lathe(x, `${top},11 ${45 + open},12.4 ${52 + open},12.4 ${54 + open},11`), { depth: 3 });
  // A stencil: its white is never seen, only whether a pixel is filled.
  const skull = c.blank().fill(lathe(x, '12,12 14,14.6 18,16 30,16 34,15.4 37,12.6 46,12'), 'white');
  c.part(
    bone,
    where((px, py) => skull.get(Math.floor(px), Math.floor(py)) !== 0 && py < edge(px)),
    { depth: 4, drop: 0, line: 'ink' },
  );
  // Columns 23, 27, 31, 35 and 39 part the teeth. The lower marks follow the bent edge while the
  // jaw is shut, and move with the drawer once open is above 3.
  for (let at = x - 10; at <= x + 9; at += 4) {
    const lip = Math.round(edge(at + 0.5));
    c.set(at, lip - 4, 'fog');
    c.set(at, lip - 3, 'iron');
    c.set(at, lip - 2, 'iron');
    const rim = open > 3 ? 42 + open : lip;
    c.set(at, rim + 2, 'iron');
    c.set(at, rim + 3, 'iron');
  }
  c.rows(x - 3, 32, ['..oo..', '.oooo.', '.oooo.', '.o..o.']);
  c.part(gold, ellipse(x, 50.4 + open, 2.4), { depth: 1, line: 'rust', glows: true });
  c.rows(20, 14, ['F.....', '.F....', '.FF...', '...F..']);
  const brows = { color: 'fog', thick: 1.3 } as const;
  face(
    c,
    { y: 26, gap: 5, rx: 5.4, ry: 5.6, skin: 'bone', iris: 'ink', brows, mouth: false, blushIn: 2, sweat: [51, 14] },
    mood,
    talks,
  );
  return c.outline('bone');
};

export const faces: Readonly<Record<string, Expression>> = {
  AYAYA: 'star',
  Ayoo: ['smile', { eyes: 'wide', brows: [-3, -4, -3] }],
  Cutscene1: 'neutral',
  Disbeef: 'shock',
  DisbeefTurnaround: ['shock', { eyes: 'open', look: 3, sweat: true }],
  Isthatso: ['neutral', { brows: [1, 0, 1], raised: 5 }],
  NervousLaugh: ['strain', { mouth: 'smile' }],
  NervousSweat: ['sweat', { mouth: 'wave' }],
  Nyeh: ['laugh', { blush: false }],
  Sad: 'sad',
  SadSweat: ['sad', { sweat: true }],
  Thisissosad: 'cry',
  Whatchagonnado: ['shut', { brows: [-2, -2, 0], mouth: 'smirk' }],
};
