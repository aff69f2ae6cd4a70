/*
 * Paints borders for indoor walls from the helpers for paper, shelves, lamps and curtains. A
 * ground covers the whole canvas first; a side then works on the left 80 columns, from back to
 * front, as later fills cover earlier ones.
 */
import { box, type Color, ellipse } from '#art/kit';
import { stuff } from '../../materials';
import { halo } from '../../sky';
import { type Border, height, width } from './frame';
import { curtain, hang, shelf, wallpaper } from './walls';

export const homes: Readonly<Record<string, Border>> = {
  morvena: {
    ground: wallpaper(stuff.sand, 'moss', stuff.moss),
    side: side => {
      hang(side, 40);
      shelf(side, 128, ['honey', 'cherry', 'leaf', 'amber']);
      shelf(side, 168, ['rose', 'sky', 'honey']);
    },
    line: 'bark',
    glint: 'clay',
  },
  orvald: {
    ground: wallpaper(['wine', 'cherry', 'salmon'], 'honey', stuff.clay),
    side: side => {
      hang(side, 40);
      side
        .fill(box(16, 100, 48, 62), 'ink')
        .fill(box(17, 101, 46, 60), 'copper')
        .fill(box(20, 104, 40, 54), 'navy')
        .fill(box(17, 101, 46, 1), 'honey');
      // The coat is 12 wide and ends at 138 + 20 = 158, the lower edge of the navy field. The cap
      // comes last, to cover the top of the head.
      const child = (x: number, coat: Color) =>
        side
          .fill(box(x, 138, 12, 20), coat)
          .fill(ellipse(x + 6, 131, 6), 'cream')
          .fill(ellipse(x + 6, 128, 6, 4), 'petrol');
      child(25, 'coral');
      child(43, 'aqua');
    },
    line: 'copper',
    glint: 'honey',
  },
  'rec-center': {
    ground: canvas => canvas.fill(box(0, 0, width, height), 'wine'),
    side: side => {
      curtain(side, 'cherry', 'rose', 'honey');
      side.fill(box(0, 242, 80, 28), 'bark').fill(box(0, 242, 80, 2), 'honey');
      // Six lamps, centred on 8 to 73. The halo goes first, or it would tint the bulb.
      for (let x = 6; x < 80; x += 13) {
        halo(side, [x + 2, 254], 9, 'honey', { strength: 0.5, rings: 2 });
        side.fill(ellipse(x + 2, 254, 3.5), 'honey').fill(ellipse(x + 2, 254, 1.8), 'white');
      }
    },
    line: 'honey',
    glint: 'cream',
  },
};
