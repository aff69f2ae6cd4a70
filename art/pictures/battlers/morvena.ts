/*
 * Draws one figure in several gestures and turns her into named frame pictures. The body is
 * painted from back to front on a single canvas, then outlined, and gets a portrait head only if a
 * face is given. Battle pictures leave the head off and are cut shorter; for the fall they also
 * pass through a row-by-row squash whose depths come from the battle's own list.
 */
import { blob, box, Canvas, ellipse, lathe, pair, rope } from '#art/kit';
import { falls } from '#content/outlands/battles/caretaker/falls';
import { stuff } from '../materials';
import { type Expression, moodOf } from '../portraits/moods';
import { head } from '../portraits/morvena';
import { wrapped } from './bound';
import { frames, type Pictures } from './stage';

const { bark, clay, copper, fur, gold, iron, leaf, moss } = stuff;
const height = 118;

/** What looks out of her nine pockets. */
const pockets: readonly (readonly string[])[] = [
  ['.ff.', 'fwff', 'ffff', '.FF.', '.FF.', '.FF.'],
  ['..R..', '.RRR.', '.RuR.', '.CCC.', '.RRR.', '.RRR.'],
  ['y'],
  ['nnnnn', '.VVV.', '.VVV.', '.VVV.', 'nnnnn'],
  ['qq.qq', 'q.q.q', 'qq.qq', '.qqq.', '..q..', '..q..'],
  ['wwwwww', 'wFwwFw', 'wwCCww', 'wwwwww', 'wwwwww'],
  ['.u.', '.u.', 'yya', 'yya', 'yya', 'yya'],
  ['..l..', '.CCC.', 'CmCCC', 'CCCCC', 'CCCCC'],
  ['.yyy.', 'y...y', '.yyy.', '..y..', '..yy.', '..y..'],
];

type Gesture = 'spoon' | 'open' | 'drop' | 'cover' | 'kneel';

function body(c: Canvas, gesture: Gesture) {
  // The middle of the 80 wide canvas. Feet, arms and collar use plain numbers that assume it, so
  // changing it alone would pull her apart.
  const x = 40;
  c.part(fur, [ellipse(30, 114, 8, 3.4), ellipse(50, 114, 8, 3.4)], { line: 'iron' });
  c.part(moss, lathe(x, '46,10 52,15 60,17.5 72,19 88,25 102,32 110,34 113,32.6'), { depth: 8, drop: 2, rim: 2 });
  c.fill(rope('20,80,.6 16,94,.8 12,109,.8'), 'pine');
  c.part(leaf, lathe(x, '66,13 74,14 92,18.4 106,21.6'), { depth: 3, drop: 1, line: 'pine' });
  // Three rows of three, each row spaced a pixel wider as the skirt spreads: index 5 is row 1,
  // column 2, so px = round(35.5 + 12) = 48 and py = 86. The thing is centred on the pocket and
  // starts five rows above it; the pocket is painted afterwards and hides its lower end.
  pockets.forEach((thing, index) => {
    const [row, column] = [Math.floor(index / 3), index % 3];
    const [px, py] = [Math.round(x - 4.5 + (column - 1) * (11 + row)), 74 + row * 12];
    c.rows(px + 4 - (thing[0].length >> 1), py - 5, thing, { line: 'moss' });
    c.part(moss, box(px, py, 9, 6), { depth: 1, line: 'pine', raw: true });
    c.rows(px, py, ['LLLLLLLLL']);
  });
  c.part(copper, box(x - 18, 64, 36, 4), { depth: 1, line: 'bark' });
  c.part(gold, lathe(x + 10, '66,3 69,5.4 75,5.4 78,4'), { drop: 1, line: 'rust', glows: true });
  c.part(iron, box(x + 6, 63, 8, 3), { depth: 1 });
  c.rows(x + 8, 70, ['.a.', 'aca', 'cCc'], { glows: true });
  // This test also narrows the type to the three keys of the table below. Any other gesture falls
  // through to the uneven arms.
  if (gesture === 'open' || gesture === 'cover' || gesture === 'kneel') {
    // Both arms alike: held out, up before the head, or with the hands in her lap.
    const [sleeve, paw] = {
      open: ['56,54,5 63,61,5.6 67,70,5.6', ellipse(69, 77, 5.6)] as const,
      cover: ['56,54,5 67,54,5.6 71,44,6', ellipse(71.6, 37, 5.6)] as const,
      kneel: ['56,54,5 63,60,5.4 56,66,5', ellipse(49, 66, 5)] as const,
    }[gesture];
    c.part(moss, pair(x, rope(sleeve)), { depth: 3, rim: 2 });
    c.part(fur, pair(x, paw), { depth: 3, line: 'pine' });
  } else {
    c.part(moss, rope('56,54,5 65,63,5.6 66,74,6.4'), { depth: 3, rim: 2 });
    c.part(fur, [ellipse(66, 82, 6.6, 6.4), ellipse(60.4, 80, 2.4, 3)], { depth: 3, line: 'pine' });
    c.part(moss, rope('24,54,5 17,64,5.6 11,71,6'), { depth: 3, rim: 2 });
    const hand = [ellipse(8.6, 74, 6.6, 5.6), ellipse(4.4, 70, 2.2, 3), ellipse(13, 69.4, 2.2, 3)];
    c.part(fur, hand, { depth: 3, line: 'pine' });
    // 'drop' is the same pose with an empty hand. The spoon goes over the palm, and the last
    // ellipse over its handle, so that the fingers close round it.
    if (gesture === 'spoon') {
      c.part(clay, [rope('9,77,1.5 9.4,56,1.4'), ellipse(9.6, 49, 5, 6.6)], { raw: true });
      c.part(bark, ellipse(9.6, 48.6, 2.8, 4.2), { depth: 0, rim: 0, line: false });
      c.part(fur, ellipse(8.6, 74, 6.4, 4.2), { depth: 3, line: 'iron' });
    }
  }
  // Comes last because it has to cover the tops of the sleeves, which start at y 54.
  c.part(leaf, blob('24,48 56,48 58,55 48,57 40,53 32,57 22,55'), { depth: 3, line: 'pine' });
}

/** The speaking portrait is laid on as her head, so most pictures stop at the collar. */
function morvena(gesture: Gesture, face?: Expression, talks = false): Canvas {
  const c = new Canvas(80, height);
  body(c, gesture);
  // Outlined before the head is laid on, so the line follows the body alone.
  c.outline('bone');
  return face ? c.put(head(moodOf(face), talks), 7, 0) : c;
}

/**
 * Cuts 16 empty rows off the top and keeps the feet at the bottom edge; even the hands raised for
 * 'cover' stay below the cut.
 */
const battle = (gesture: Gesture) => morvena(gesture).crop(0, height - 102, 80, 102);

/** So much of the skirt shows its folds when she bends her knees. */
const FOLDS = 9;

/** She bends her knees: the skirt folds above its hem, everything above that sinks, hands and pockets too. */
function crouched(figure: Canvas, by: number): Canvas {
  const hem = figure.height - 6;
  // A separate canvas, since rows are read from above the one being written and would already be
  // overwritten in place.
  const lower = figure.blank();
  for (let y = 0; y < figure.height; y++) {
    // Squeezes FOLDS + by rows into FOLDS by skipping some. With height 102 and by 3 the hem is
    // 96: row 87 reads 84, just as y - by would, so there is no seam, and row 95 reads 95. With by
    // 0 nothing moves.
    const from = y >= hem ? y : y >= hem - FOLDS ? Math.round(hem - ((hem - y) * (FOLDS + by)) / FOLDS) : y - by;
    for (let x = 0; x < figure.width; x++) lower.set(x, y, figure.get(x, from));
  }
  return lower;
}

/**
 * The second battle picture has one frame for each entry of falls: frame 0 covers her face, the
 * later ones kneel, and the entry says how far she sinks.
 */
export const morvenaBattle: Pictures = {
  ibcMorvenaBattle1: frames(3, frame => battle((['spoon', 'drop', 'open'] as const)[frame])),
  ibcMorvenaBattle2: frames(falls.length, frame => crouched(battle(frame ? 'kneel' : 'cover'), falls[frame])),
  ibcMorvenaCutscene1: frames(2, frame => morvena('open', ['smile', { blush: false }], frame === 1), 6),
  ibcMorvenaCutscene2: frames(2, frame =>
    morvena(frame ? 'open' : 'spoon', frame ? 'smile' : 'neutral').crop(0, 4, 80, 114),
  ),
  ibcMorvenaScram: frames(2, frame => morvena(frame ? 'spoon' : 'drop', frame ? 'angry' : 'neutral')),
  ...wrapped('Morvena', {
    head,
    coat: moss,
    height: 108,
    faces: ['shut', 'sad', ['angry', { eyes: 'shut' }], 'angry', 'cry'],
  }),
};
