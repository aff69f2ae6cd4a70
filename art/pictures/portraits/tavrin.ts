/*
 * Paints a horned head with long ears, if wanted in front of a wreath of thorns, and maps
 * expression names to moods in two tables. portrait is called with the choice of dark and returns
 * the painter. That one builds the figure from back to front: ears, mane, face, horns, fringe,
 * features, outline. For the dark picture it then fills a second canvas with the veil and puts the
 * finished figure on it, so the thorns stay behind him.
 */
import { blob, box, Canvas, ellipse, type Ramp, rope } from '#art/kit';
import { stuff } from '../materials';
import { face } from './face';
import { droop, type Head, size } from './heads';
import type { Expression } from './moods';

const { salmon: fur } = stuff;

// Red is 0 or 255 in every color: his true form is this picture without all other pixels.
const mane: Ramp = ['petrol', 'teal', 'cream'];
const horn: Ramp = ['honey', 'cream', 'white'];

/** Smoke and thorns of the dark route, in colors that his true form leaves out. */
function veil(c: Canvas): void {
  const thorns = c.blank();
  // Each entry is a point and the side to which the thorn's tip bends, with 0 for straight up.
  for (const [x, y, way] of [
    [10, 48, -1],
    [6, 24, -1],
    [56, 48, 1],
    [60, 24, 1],
    [22, 8, -1],
    [44, 8, 1],
    [33, 6, 0],
    [20, 58, -1],
    [46, 58, 1],
  ] as const) {
    // A thorn starts at eight tenths of the way from 33,33 to its point, then hooks up by 4 while
    // it thins. The first runs from 14.6,45 to 10,48 and ends at 7,44.
    thorns.part(
      ['ink', 'plum', 'fog'],
      rope(`${33 + (x - 33) * 0.8},${33 + (y - 33) * 0.8},2.4 ${x},${y},1.6 ${x + way * 3},${y - 4},.7`),
      { depth: 1 },
    );
  }
  c.put(thorns.weave('ink', 'plum'));
}

export const portrait =
  (dark: boolean): Head =>
  (mood, talks) => {
    const c = new Canvas(size, size);
    const sunk = droop[mood.air];
    const tip = 33 + sunk;
    // The root stays at 33, the middle takes half of sunk and the tip the whole, so the ear bends:
    // with sunk 6 the heights are 33, 33 and 39.
    const ears = [`47,33,4.5 56,${30 + sunk / 2},5.4 62,${tip},2.4`, `19,33,4.5 10,${30 + sunk / 2},5.4 4,${tip},2.4`];
    for (const [index, ear] of ears.entries()) {
      // Has to follow the order of ears: the first ends at 62, the second at 4. The ornament hangs
      // from that tip and sinks with it.
      const x = index ? 4 : 62;
      c.part(fur, rope(ear));
      c.part(horn, rope(`${x},${tip + 3},.9 ${x},${tip + 7},1.6 ${x},${tip + 12},1.4`), {
        depth: 1,
        raw: true,
      });
      c.fill(box(x - 2, tip + 5, 4, 1), 'teal');
    }
    c.part(mane, blob('13,40 14,25 52,25 53,40 50,49 45.5,49 42,53.4 37,51.6 33,55 29,51.6 24,53.4 20.5,49 16,49'), {
      depth: 3,
    });
    c.part(fur, ellipse(33, 36.6, 16.6, 14.6), { depth: 3, drop: 3, line: 'petrol' });
    // Horns come after the skull but before the fringe, which covers their roots.
    for (const path of ['23,22,3 21.5,14.6,2.2', '43,22,3 44.5,14.6,2.2']) c.part(horn, rope(path), { line: 'petrol' });
    c.part(
      mane,
      blob(
        '14,35 16,25 22,19.5 30,17 36,16.6 44,19.5 50,25 52,35 48.6,28 44,24.6 40,27.5 36,23 31,28 27,24 21,28 17.6,28.5',
      ),
      { depth: 3, drop: 1 },
    );
    c.part(['blush', 'cream', 'white'], ellipse(33, 45, 7.8, 5.6), { drop: 2, line: false });
    c.rows(29, 40, ['.tttttt.', 'ttwttttt', '.tttttt.', '..tttt..', '...tt...']);
    const brows = { color: 'ink', thick: 0.8, rise: 0.6 } as const;
    face(
      c,
      {
        y: 36,
        gap: 10,
        mouth: { y: 47, deep: 'abyss' },
        skin: 'salmon',
        iris: 'teal',
        wet: 'white',
        rill: 'teal',
        brows,
        sweat: [47, 24],
      },
      mood,
      talks,
    );
    // The outline has to come before the veil: on the joined picture it would go around the thorns
    // as well.
    c.outline('cream');
    if (!dark) return c;
    const veiled = c.blank();
    veil(veiled);
    return veiled.put(c);
  };

export const head = portrait(false);

/** Faces of the dark route; the game takes those of his true form out of them. */
export const darkFaces: Readonly<Record<string, Expression>> = {
  Booped: ['shock', { sweat: false }],
  Cocky: ['sly', { mouth: 'grin' }],
  Evil: ['evil', { eyes: 'open', lids: [0.3, 0.05] }],
  EvilClosed: ['evil', { eyes: 'shut' }],
  Fear: 'fear',
  Focus: ['neutral', { brows: [1, 0, -0.6], lids: [0.26, 0.16] }],
  FocusClosed: ['shut', { brows: [1, 0, -0.6] }],
  FocusSide: ['side', { brows: [0.6, 0, 0], lids: [0.3, 0.24] }],
  Furrow: ['neutral', { brows: [-2, 0, 1.4], lids: [0.06, 0.26], mouth: 'wave', air: 'low' }],
  Huh: 'think',
  OhReally: ['doubt', { brows: [0, 0, 0], lids: [0.3, 0.3], raised: 3 }],
  OhReallyClosed: ['shut', { raised: 4 }],
  Plain: 'neutral',
  PlainClosed: 'shut',
  Smirk: 'sly',
  SmirkHappy: ['sly', { brows: [-1, -2, -1], lids: [0.24, 0.3], raised: 2, mouth: 'smile', blush: true, air: 'glad' }],
};

/**
 * Wink gives the left eye a shape of its own and leaves the rest of the smile alone.
 */
export const faces: Readonly<Record<string, Expression>> = {
  Determined: ['neutral', { brows: [1.4, 0, -1], mouth: 'smile' }],
  Exhaust: ['tired', { mouth: 'wave', sweat: true }],
  Grateful: ['smile', { eyes: 'shut', brows: [-3, -1, 1] }],
  HmmOkayICanKindaSeeWhereYouCominFrom: ['think', { mouth: 'smirk' }],
  Kawaii: ['star', { mouth: 'smile' }],
  Nervous: ['sweat', { mouth: 'wave' }],
  Nice: 'smile',
  Ondiri: ['side', { eyes: 'open', look: -2, lids: [0.2, 0.2], mouth: 'smile' }],
  Sade1: 'sad',
  Sade2: ['sad', { tear: true }],
  Sade3: 'cry',
  Sussmile: ['smile', { lids: [0.36, 0.36], raised: 3 }],
  Wink: ['smile', { left: 'smiling' }],
};
