import { box, Canvas, ellipse, lathe, pair, polygon, rope } from '#art/kit';
import { stuff } from '../materials';
import { moodOf } from '../portraits/moods';
import { head } from '../portraits/orvald';
import { wrapped } from './bound';
import { breathing, frames, leaning, once, type Pictures, pressed } from './stage';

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
  c.part(fur, pair(x, ellipse(55, 86, 7, 7.6)), { depth: 3, line: 'abyss' });
  for (let link = 0; link < 9; link++)
    c.set(x - 14 + link * 1.4, 52 + link * 2, 'honey').set(x + 13 - link * 1.4, 52 + link * 2, 'honey');
  c.rows(x - 8, 70, cup, { line: 'plum' });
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

const whole = (struck: boolean) => {
  const c = new Canvas(70, 122)
    .put(body(), 0, 7)
    .put(head(moodOf(struck ? ['cry', { tear: false, mouth: 'open' }] : 'neutral'), false), 2, -3);
  return struck ? leaning(pressed(c, 8, 14), 6) : c;
};

export const orvaldBattle: Pictures = {
  ibcOrvaldStatic: breathing(breath => pressed(body(), breath, 20), 15),
  ibcOrvaldDeath: frames(2, frame => whole(frame === 1)),
  ibcOrvaldCrown: once(crown),
  ...wrapped('Orvald', { head, coat: wine, height: 100, faces: ['shut', 'sad', 'angry', 'cry'] }),
};
