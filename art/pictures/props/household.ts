import { box, Canvas, type Colour, ellipse, where } from '#art/kit';
import { stuff } from '../materials';
import { chanceAt } from '../sky';

// Small things that stand or hang about in many rooms.

const drawn = (rows: readonly string[]): Canvas =>
  new Canvas(Math.max(...rows.map(row => row.length)), rows.length).rows(0, 0, rows);

/** A jar with a light in it, hung by its neck. */
export const jarLamp = (): Canvas =>
  drawn([
    '..oooo..',
    '..oapo..',
    '.oooooo.',
    '.oappro.',
    'oooooooo',
    'oQqqqqTo',
    'oQqwwqTo',
    'oQwwwwTo',
    'oQwwwwTo',
    'oQqwwqTo',
    'oqqqqTTo',
    '.oooooo.',
  ]);

export const pottedPlant = (): Canvas =>
  drawn([
    '....oo.....ooo...',
    '...oLlo.ooolLo...',
    '.oollgooLloglo...',
    'oLllgolollgooooo.',
    'olgoolLlogoolLllo',
    '.oollollgoolllgoo',
    'oLllgooglollgooo.',
    'olloooooooooooLo.',
    'ogoappppppprrollo',
    '.ooopppppprrooglo',
    '..oapppppprro.ogo',
    '..ooppppprroo..o.',
    '...ooooooooo.....',
  ]);

export const kettle = (): Canvas =>
  drawn([
    '...........ooo.............',
    '..........oapro............',
    '.......ooooooooooo.........',
    '......oapppppppprro..ooo...',
    '.....oaappppppppprrooapo...',
    '....oakapppppppppprropro...',
    '....oaappppppppppprroro....',
    '...oaappppooooopppprrro....',
    '...oappppoqnnfopppprro.....',
    '...oapppponkofopppprro.....',
    '...oppppponfofopppprro.....',
    '...oppppppoooopppprrro.....',
    '....opppppppppppprrro......',
    '....oopppppppppprrroo......',
    '.....ooooooooooooooo.......',
    '.....oso........oso........',
  ]);

/** Small leaves, laid like scales, that hang over an edge. */
export function ivy(width: number, length: number, seed = 1): Canvas {
  const canvas = new Canvas(width + 3, length * 2 + 4);
  const greens: readonly Colour[] = ['pine', 'moss', 'leaf', 'lime'];
  for (let row = length; row >= 0; row--) {
    for (let i = 0; i < width; i += 3) {
      const reach = length * (0.35 + 0.65 * chanceAt(i, seed, 2)) * (1 - Math.abs(i / width - 0.5) * 0.7);
      if (row > reach) continue;
      const x = 1 + i + (row % 2);
      const y = row * 2;
      const lit = chanceAt(x, y, seed) < 0.35 ? 1 : 0;
      canvas.fill(box(x - 1, y, 3, 2), 'ink').fill(box(x - 1, y, 3, 1), greens[1 + lit]!);
      canvas.set(x, y + 1, greens[lit]!).set(x - 1, y, greens[2 + lit]!);
    }
  }
  return canvas;
}

/** The back and the seat of the caretaker's armchair: round, buttoned, mended once. */
export function cushions(c: Canvas): Canvas {
  const x = 23.5;
  const back = where(
    (px, py) => ((px - x) / 16.5) ** 2 + ((py - 15) / 13.4) ** 2 <= 1 || (Math.abs(px - x) < 16 && py > 15 && py < 36),
  );
  c.part(stuff.teal, back, { depth: 4 });
  for (const [bx, by] of [
    [15, 9],
    [23, 7],
    [31, 9],
    [19, 15],
    [27, 15],
  ] as const)
    c.fill(box(bx, by, 2, 2), 'petrol').set(bx, by, 'ice');
  c.part(stuff.teal, box(11, 24, 25, 8), { depth: 2 }).fill(box(12, 24, 23, 2), 'aqua');
  return c.fill(box(11, 32, 25, 6), 'petrol').fill(box(9, 34, 3, 4), 'salmon');
}

/** They stand before whoever sits there. */
export function armrests(c: Canvas): Canvas {
  for (const side of [1, 37])
    c.part(stuff.teal, [ellipse(side + 4.5, 21, 5.2, 4.6), box(side, 21, 9, 18)], { depth: 2 }).fill(
      ellipse(side + 4.5, 21, 2.6, 2.2),
      'petrol',
    );
  return c.fill([box(4, 39, 4, 3), box(39, 39, 4, 3)], 'clay');
}
