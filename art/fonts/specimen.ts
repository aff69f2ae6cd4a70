import { Dots } from './dots';
import type { Letter } from './typeface';

/** How the letters of a sheet stand in their cells. */
export interface Setting {
  height: number;
  /** The row of the cell in which capitals begin. */
  top: number;
  /** One width for all letters, which then keep their place on the sheet, after so many free columns. */
  fixed?: { width: number; left: number };
  /** The width of the space between words, where letters have widths of their own. */
  space?: number;
  /** Small letters look like capitals. */
  capitals?: boolean;
}

/** The accents of a sheet, by their combining characters. */
const accents: Readonly<Record<string, string>> = {
  '\u0300': 'ˋ',
  '\u0301': '´',
  '\u0302': 'ˆ',
  '\u0303': '˜',
  '\u0306': '˘',
  '\u0307': '˙',
  '\u0308': '¨',
  '\u030a': '˚',
  '\u030c': 'ˇ',
  '\u0327': '¸',
};

/**
 * Letters drawn dot by dot, side by side as on a type founder's sheet. The first line of a block names the letters, each
 * above its left edge; blank lines part the blocks.
 */
export function readSpecimen(sheet: string): ReadonlyMap<string, Dots> {
  const letters = new Map<string, Dots>();
  for (const block of sheet.trimEnd().split('\n\n')) {
    const [names = '', ...rows] = block.split('\n');
    for (const { 0: name, index } of names.matchAll(/\S/g)) {
      const drawn = rows.map(row => row.slice(index).match(/^[.#]+/)?.[0]);
      if (drawn.some(row => row?.length !== drawn[0]?.length)) throw new Error(`The rows of "${name}" differ`);
      letters.set(name, Dots.of(drawn.join(' ')));
    }
  }
  return letters;
}

/** Sets letters as they are drawn on a sheet, and with its accents. */
export function typesetter(sheet: string, setting: Setting): (sign: string) => Letter | undefined {
  const letters = readSpecimen(sheet);
  const { height, top, fixed, space = 4 } = setting;
  return sign => {
    if (sign === ' ') {
      const width = fixed?.width ?? space;
      return { dots: new Dots(width, height), advance: width };
    }
    const drawn = find(letters, setting.capitals && !letters.has(sign) ? sign.toUpperCase() : sign);
    if (!drawn) return undefined;
    const [left, right] = drawn.letter.extent ?? [0, 0];
    const width = fixed?.width ?? right - left + 2;
    const start = fixed?.left ?? -left;
    const dots = new Dots(width, height).add(drawn.letter, start, top);
    if (drawn.accent) {
      const { accent } = drawn;
      const middle = start + Math.ceil((left + right + 1 - accent.width) / 2);
      const below = accent === letters.get('¸');
      const edge = top + (below ? drawn.letter.last + 1 : drawn.letter.first - 1 - accent.height);
      dots.add(accent, middle, Math.max(0, edge));
    }
    return { dots, advance: width };
  };
}

function find(letters: ReadonlyMap<string, Dots>, sign: string): { letter: Dots; accent?: Dots } | undefined {
  const whole = letters.get(sign);
  if (whole) return { letter: whole };
  const [base = '', mark = ''] = sign.normalize('NFD');
  const letter = letters.get(base === 'i' ? 'ı' : base);
  const accent = letters.get(accents[mark] ?? '');
  return letter && accent && { letter, accent };
}
