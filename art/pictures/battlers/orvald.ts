import { box, Canvas, ellipse, lathe, pair, polygon, rope } from '#art/kit';
import { stuff } from '../materials';
import { moodOf } from '../portraits/moods';
import { calm, head, portrait } from '../portraits/orvald';
import { wrapped } from './bound';
import { breathing, frames, once, type Pictures, pressed } from './stage';

const { copper, fur, gold, petrol, wine } = stuff;
const cup = [
  '.fwwwwwwwwwwwf....',
  'wppppppppppppwfff.',
  'fwwwwwwwwwwwwf..ff',
  '.wwwwTTTTwwwwf..Ff',
  '.wwwTTwwTTwwwf..F.',
  '.wwwwTTTTwwwff.FF.',
  '..wwwwwwwwwwfFFF..',
  '...wwwwwwwwff.....',
  '....fffffffF......',
];

/** A hill with handles; the portrait is laid on as his head. */
function body(): Canvas {
  const c = new Canvas(70, 115);
  const x = 35;
  c.part(fur, pair(x, ellipse(47, 111.4, 9, 3.4)), { line: 'iron' });
  c.part(petrol, lathe(x, '26,16 36,24 52,28 74,32 94,34 104,33 110,28'), { depth: 9, rim: 2 });
  for (const [from, top, bottom] of [
    [14, 52, 104],
    [8, 70, 106],
    [20, 44, 66],
    [56, 52, 104],
    [62, 70, 106],
    [50, 44, 66],
  ] as const) {
    c.fill(
      rope(`${from + (from < x ? 3 : -3)},${top},.8 ${from},${(top + bottom) / 2},1.1 ${from + 1},${bottom},.8`),
      from < x ? 'teal' : 'abyss',
    );
  }
  c.part(wine, lathe(x, '52,12 62,17 84,20 108,19'), { depth: 8, drop: 1 });
  c.part(gold, box(x - 2, 52, 4, 56), {
    depth: 1,
    line: 'plum',
  });
  for (let link = 0; link < 9; link++)
    c.set(x - 14 + link * 1.4, 52 + link * 2, 'honey').set(x + 13 - link * 1.4, 52 + link * 2, 'honey');
  // One paw under the cup, the other at its handle.
  const sleeve = (shape: string) => c.part(wine, rope(shape), { depth: 3, line: 'ink' });
  sleeve('16,56,6 10,70,6 14,84,5.4').part(wine, rope('14,84,5.4 24,86,5'), { depth: 2, line: false });
  sleeve('54,56,6 60,70,6 57,80,5.4').part(wine, rope('57,80,5.4 50,79,5'), { depth: 2, line: false });
  c.part(fur, ellipse(30, 83, 7, 4.6), { depth: 2, line: 'ink' });
  c.rows(x - 9, 70, cup, { line: 'plum' });
  c.part(fur, ellipse(46, 76, 4.4, 5.4), { depth: 2, line: 'ink' }).rows(43, 73, [
    'FFF..',
    '.....',
    'FFF..',
    '.....',
    'FFF..',
  ]);
  return c.outline('bone');
}

/** It lies on the horns; the middle of its picture is the middle of his face, about which it spins away. */
const crown = () =>
  new Canvas(40, 60)
    .part(copper, polygon('4,2 12,9 20,1 28,9 36,2 34,16 6,16'), { depth: 3 })
    .rows(12, 11, ['y', 'y'])
    .rows(20, 11, ['y', 'y'])
    .rows(27, 11, ['y', 'y'])
    .outline('bone');

/** Struck down he kneels: the robe spreads, the head sinks on the chest, and the crown rolls away. */
const whole = (struck: boolean) => {
  const c = new Canvas(96, 126);
  // The crown has to stay below the upper edge of the screen.
  if (!struck) return c.put(pressed(body(), 6, 18), 13, 11).put(head(moodOf(calm), false), 15, 7);
  c.part(petrol, lathe(48, '70,26 92,36 112,42 124,44'), { depth: 9, drop: 2, rim: 2 });
  c.part(wine, lathe(48, '84,16 104,22 122,27'), { depth: 7, drop: 1, line: 'abyss' });
  c.part(gold, box(46, 84, 4, 38), { depth: 1, line: 'plum' });
  // One paw on the heart, the other holds him up.
  c.part(wine, [rope('24,84,7 17,98,6.4'), rope('17,98,6.4 20,112,5.6')], { depth: 3, line: 'abyss' });
  c.part(fur, ellipse(21, 117, 8, 5.4), { depth: 3, line: 'abyss' });
  c.part(wine, [rope('72,84,7 76,98,6.4'), rope('76,98,6.4 62,102,5.6')], { depth: 3, line: 'abyss' });
  c.part(fur, ellipse(56, 102, 7, 6.4), { depth: 3, line: 'abyss' });
  c.outline('bone').put(head(moodOf('pain'), false), 12, 32);
  return c.overlay(
    fallen => fallen.part(copper, polygon('70,112 78,112 83,105 87,111 94,107 94,122 74,124'), { depth: 3 }),
    'bone',
  );
};

export const orvaldBattle: Pictures = {
  ibcOrvaldStatic: breathing(breath => pressed(body(), breath, 20), 15),
  ibcOrvaldDeath: frames(2, frame => whole(frame === 1)),
  ibcOrvaldCrown: once(crown),
  ...wrapped('Orvald', { head: portrait('close'), coat: wine, height: 100, faces: ['shut', 'sad', 'angry', 'cry'] }),
};
