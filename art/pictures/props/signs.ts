import { box, type Canvas, type Colour, mix } from '#art/kit';
import type { Variant } from '#art/types';
import { lettering, type Word, wordIn } from '../ui/lettering';

// Words that stand on signs and fronts, in each language.

export const words = {
  inn: {
    plain: 'INN',
    cs_CZ: 'HOSTINEC',
    de_DE: 'GASTHAUS',
    es_ES: 'POSADA',
    it_IT: 'LOCANDA',
    ja_JP: '宿屋',
    pt_BR: 'POUSADA',
    tr_TR: 'HAN',
    zh_CN: '旅店',
    zh_TW: '旅店',
  },
  shop: {
    plain: 'SHOP',
    cs_CZ: 'OBCHOD',
    de_DE: 'LADEN',
    es_ES: 'TIENDA',
    it_IT: 'BOTTEGA',
    ja_JP: '店',
    pt_BR: 'LOJA',
    tr_TR: 'DÜKKAN',
    zh_CN: '商店',
    zh_TW: '商店',
  },
  books: {
    plain: 'BOOKS',
    cs_CZ: 'KNIHY',
    de_DE: 'BÜCHER',
    es_ES: 'LIBROS',
    it_IT: 'LIBRI',
    ja_JP: '本',
    pt_BR: 'LIVROS',
    tr_TR: 'KİTAP',
    zh_CN: '图书',
    zh_TW: '圖書',
  },
  police: {
    plain: 'POLICE',
    cs_CZ: 'POLICIE',
    de_DE: 'POLIZEI',
    es_ES: 'POLICÍA',
    it_IT: 'POLIZIA',
    ja_JP: '警察',
    pt_BR: 'POLÍCIA',
    tr_TR: 'POLİS',
    zh_CN: '警察',
    zh_TW: '警察',
  },
  open: {
    plain: 'OPEN',
    cs_CZ: 'OTEVŘENO',
    de_DE: 'OFFEN',
    es_ES: 'ABIERTO',
    it_IT: 'APERTO',
    ja_JP: '営業中',
    pt_BR: 'ABERTO',
    tr_TR: 'AÇIK',
    zh_CN: '营业中',
    zh_TW: '營業中',
  },
  torvash: { plain: 'TORVASH' },
  foundry: {
    plain: 'FOUNDRY',
    cs_CZ: 'SLÉVÁRNA',
    de_DE: 'GIESSEREI',
    es_ES: 'FUNDICIÓN',
    it_IT: 'FONDERIA',
    ja_JP: '工場',
    pt_BR: 'FUNDIÇÃO',
    tr_TR: 'DÖKÜMHANE',
    zh_CN: '铸造厂',
    zh_TW: '鑄造廠',
  },
} as const satisfies Record<string, Word>;

/** A word cut to a width: in small capitals if it is too long otherwise. */
export function written(word: Word, variant: Variant, colour: Colour, width = 100): Canvas {
  const text = wordIn(word, variant);
  const large = lettering(text, colour, { variant });
  return large.width <= width ? large : lettering(text, colour, { variant, font: 'fCryptOfTomorrow' });
}

interface BoardColours {
  wood?: readonly [light: Colour, middle: Colour, dark: Colour];
  letters?: Colour;
  rime?: boolean;
}

/** A board with a word on it, hung so that its middle is at the place. */
export function nameboard(
  c: Canvas,
  [middle, top]: readonly [number, number],
  word: Word,
  variant: Variant,
  {
    wood: [light, wood, dark] = ['clay', 'bark', mix('bark', 'ink', 0.5)],
    letters = 'honey',
    rime = false,
  }: BoardColours = {},
): void {
  const text = written(word, variant, letters);
  const width = text.width + 10;
  const height = text.height + 6;
  const x = Math.round(middle - width / 2);
  c.fill(box(x - 1, top - 1, width + 2, height + 2), 'ink').fill(box(x, top, width, height), wood);
  c.fill(box(x, top, width, 1), light).fill(box(x, top + height - 1, width, 1), dark);
  c.put(text, x + 5, top + 3);
  if (rime)
    c.fill(box(x - 1, top - 3, width + 2, 2), 'white').fill(box(x, top - 1, width, 1), mix('mist', 'lilac', 0.3));
}
