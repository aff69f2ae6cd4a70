import { Dots } from './dots';
import type { Letter } from './typeface';

/** How the letters of a sheet stand in their cells. */
interface Setting {
  height: number;
  /** The row of the cell in which capitals begin. */
  top: number;
  /** One width for all letters, which then keep their place on the sheet, after so many free columns. */
  fixed?: { width: number; left: number };
  /** The width of the space between words and between letters, where these have widths of their own. */
  space?: number;
  gap?: number;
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
 * Letters drawn dot by dot, side by side as on a type founder's sheet: a line of names, and below it the rows of all these
 * letters. Blank lines part the blocks.
 */
function readSpecimen(sheet: string): ReadonlyMap<string, Dots> {
  const letters = new Map<string, Dots>();
  for (const block of sheet.trimEnd().split('\n\n')) {
    const [names = [], ...rows] = block.split('\n').map(line => line.trim().split(/ +/));
    if (rows.some(row => row.length !== names.length))
      throw new Error(`A row below "${names.join(' ')}" is incomplete`);
    for (const [index, name] of names.entries()) letters.set(name, Dots.of(rows.map(row => row[index]).join(' ')));
  }
  return letters;
}

/** Sets letters as they are drawn on a sheet, and with its accents. */
export function typesetter(sheet: string, setting: Setting): (sign: string) => Letter | undefined {
  const letters = readSpecimen(sheet);
  const { height, top, fixed, space = 4, gap = 1 } = setting;
  return sign => {
    if (sign === ' ') {
      const width = fixed?.width ?? space;
      return { dots: new Dots(width, height), advance: width };
    }
    const drawn = find(letters, setting.capitals && !letters.has(sign) ? sign.toUpperCase() : sign);
    if (!drawn) return undefined;
    const { letter, accent } = drawn;
    const [left, right] = letter.extent ?? [0, 0];
    const wide = Math.max(right - left + 1, accent?.width ?? 0);
    const width = fixed?.width ?? wide + gap;
    const start = fixed?.left ?? Math.floor((wide - (right - left + 1)) / 2) - left;
    const dots = new Dots(width, height).add(letter, start, top);
    if (accent) {
      const middle = start + Math.ceil((left + right + 1 - accent.width) / 2);
      const edge = accent === letters.get('¸') ? letter.last + 1 : letter.first - 1 - accent.height;
      dots.add(accent, middle, Math.max(0, top + edge));
    }
    return { dots, advance: width };
  };
}

function find(letters: ReadonlyMap<string, Dots>, sign: string): { letter: Dots; accent?: Dots } | undefined {
  const whole = letters.get(sign === '°' ? '˚' : sign);
  if (whole) return { letter: whole };
  const [base = '', mark = ''] = sign.normalize('NFD');
  const letter = letters.get(base === 'i' ? 'ı' : base);
  const accent = letters.get(accents[mark] ?? '');
  return letter && accent && { letter, accent };
}
