import { animation, box, Canvas, type Colour, polygon, still } from '#art/kit';
import type { Drawing, Variant } from '#art/types';
import { lettering, type Word, wordIn } from './lettering';

const [width, height, corner] = [110, 42, 12];
/** Between the sign and the cut corner. */
const [from, to] = [28, 100];

interface Button {
  sign: readonly string[];
  word: Word;
}

const buttons = {
  ibuFight: {
    sign: [
      '......##.',
      '.....##..',
      '.....##.#',
      '.....####',
      '....####.',
      '...###...',
      '####.....',
      '#.##.....',
      '..##.....',
    ],
    word: {
      plain: 'FIGHT',
      cs_CZ: 'BOJ',
      de_DE: 'KAMPF',
      es_ES: 'LUCHA',
      it_IT: 'LOTTA',
      ja_JP: '戦う',
      pt_BR: 'LUTAR',
      tr_TR: 'SAVAŞ',
      zh_CN: '战斗',
      zh_TW: '戰鬥',
    },
  },
  ibuAct: {
    sign: [
      '.#####...',
      '#.....#..',
      '#.#.#.###',
      '#.....#.#',
      '.#####..#',
      '..#.#...#',
      '....#####',
      '......##.',
      '.......#.',
    ],
    word: {
      plain: 'ACT',
      cs_CZ: 'AKCE',
      de_DE: 'TUN',
      es_ES: 'ACTO',
      it_IT: 'AGIRE',
      ja_JP: '行動',
      pt_BR: 'AGIR',
      tr_TR: 'EYLEM',
      zh_CN: '行动',
      zh_TW: '行動',
    },
  },
  ibuItem: {
    sign: [
      '...###...',
      '..#...#..',
      '#########',
      '#########',
      '#.#####.#',
      '#..#.#..#',
      '#..###..#',
      '#.......#',
      '#########',
    ],
    word: {
      plain: 'ITEM',
      cs_CZ: 'VĚCI',
      de_DE: 'DINGE',
      es_ES: 'COSAS',
      it_IT: 'BORSA',
      ja_JP: '道具',
      pt_BR: 'ITEM',
      tr_TR: 'EŞYA',
      zh_CN: '物品',
      zh_TW: '物品',
    },
  },
  ibuMercy: {
    sign: [
      '..#.#....',
      '#.#.#.#..',
      '#.#.#.#..',
      '#.#.#.#..',
      '#.#.#.#..',
      '#######.#',
      '#########',
      '########.',
      '#######..',
      '.#####...',
    ],
    word: {
      plain: 'MERCY',
      cs_CZ: 'ŠETŘI',
      de_DE: 'GNADE',
      es_ES: 'PAZ',
      it_IT: 'PIETÀ',
      ja_JP: '慈悲',
      pt_BR: 'PAZ',
      tr_TR: 'BAĞIŞ',
      zh_CN: '仁慈',
      zh_TW: '仁慈',
    },
  },
  ibuSave: {
    sign: ['.##...##.', '####.####', '#########', '#########', '.#######.', '..#####..', '...###...', '....#....'],
    word: {
      plain: 'SAVE',
      cs_CZ: 'SPAS',
      de_DE: 'RETTE',
      es_ES: 'SALVA',
      it_IT: 'SALVA',
      ja_JP: '救う',
      pt_BR: 'SALVE',
      tr_TR: 'KORU',
      zh_CN: '拯救',
      zh_TW: '拯救',
    },
  },
} satisfies Record<string, Button>;

interface Plate {
  edge: Colour;
  ground: Colour;
  upper: Colour;
  lower: Colour;
  letters: Colour;
}

const calm: Plate = { edge: 'aqua', ground: 'petrol', upper: 'teal', lower: 'abyss', letters: 'bone' };
const lit: Plate = { edge: 'cream', ground: 'honey', upper: 'cream', lower: 'amber', letters: 'ink' };
const dead: Plate = { edge: 'iron', ground: 'pitch', upper: 'slate', lower: 'ink', letters: 'iron' };
/** The rescuing button changes its hue, so it has none of its own. */
const pale: Plate = { edge: 'mist', ground: 'iron', upper: 'fog', lower: 'slate', letters: 'white' };

/** A plate with a cut corner; the sign makes room where the heart will stand. */
function drawButton({ sign, word }: Button, variant: Variant, plate: Plate, chosen = false): Canvas {
  const canvas = new Canvas(width, height);
  const ring = (inset: number, colour: Colour) => {
    const [cut, right, bottom] = [corner + inset * 0.4, width - inset, height - inset];
    const corners = [
      [inset, inset],
      [width - cut, inset],
      [right, cut],
      [right, bottom],
      [inset, bottom],
    ];
    canvas.fill(polygon(corners), colour);
  };
  ring(0, plate.edge);
  ring(2, 'ink');
  ring(4, plate.ground);
  canvas.fill(box(4, 4, width - corner - 6, 2), plate.upper).fill(box(4, height - 6, width - 8, 2), plate.lower);
  if (!chosen) {
    const rows = sign.flatMap(row => [row, row]);
    for (const [y, row] of rows.entries())
      for (const [x, dot] of [...row].entries())
        if (dot === '#') canvas.fill(box(7 + x * 2, Math.round((height - rows.length) / 2) + y, 2, 1), plate.letters);
  }
  const letters = label(wordIn(word, variant), variant, plate.letters);
  const middle = from + Math.round((to - from - letters.width) / 2);
  return canvas.put(letters, middle, Math.round((height - letters.height) / 2));
}

/** As large as the plate allows: long words in the narrower font, thin Asian strokes in the heavier one. */
function label(text: string, variant: Variant, colour: Colour): Canvas {
  const heavy = [...text].some(sign => sign > 'ɏ');
  const options = { scale: 2, spacing: -1, variant, font: heavy ? 'fOsbrick' : 'fKorrimono' } as const;
  const wide = lettering(text, colour, options);
  return wide.width <= to - from ? wide : lettering(text, colour, { ...options, font: 'fDotumChe', spacing: -2 });
}

const pair = (button: Button, variant: Variant, plate = calm): Drawing =>
  animation([drawButton(button, variant, plate), drawButton(button, variant, lit, true)], 3);

export const battleButtons: Readonly<Record<string, (variant: Variant) => Drawing>> = {
  ibuFight: variant => pair(buttons.ibuFight, variant),
  ibuAct: variant => pair(buttons.ibuAct, variant),
  ibuItem: variant => pair(buttons.ibuItem, variant),
  ibuMercy: variant => pair(buttons.ibuMercy, variant),
  ibuMercydud: variant => still(drawButton(buttons.ibuMercy, variant, dead)),
  ibuSave: variant => pair(buttons.ibuSave, variant, pale),
};
