import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Font, PathCommand } from 'opentype.js';
import type { Script } from './charsets';
import { Dots } from './dots';
import type { Letter } from './typeface';

// Kana, kanji and hanzi: from fonts whose outlines run along a grid of 16 x 16 dots, so that reading the middle of each
// square gives back the dots as they were drawn. Their licenses lie beside this file.

const require = createRequire(import.meta.url);
const { parse } = require('opentype.js') as typeof import('opentype.js');

const grid = 16;

const everySign = '@fontsource/unifontex/files/unifontex-latin-400-normal.woff';

/** The fonts for each script. A sign comes from the first one that has it. */
const sources: Readonly<Record<Script, readonly string[]>> = {
  ja: ['@fontsource/dotgothic16/files/dotgothic16-japanese-400-normal.woff', everySign],
  'zh-Hans': [everySign],
  'zh-Hant': [everySign],
};

/** How many dots further right a sign is drawn: the comma would touch the letter before it, which the full stop doesn't. */
const indents: Readonly<Record<string, number>> = { '，': 2 };

const fonts = new Map<string, Font>();
const letters = new Map<string, Letter | undefined>();

function open(source: string): Font {
  let font = fonts.get(source);
  if (!font) {
    const { buffer, byteOffset, length } = readFileSync(require.resolve(source));
    font = parse(buffer.slice(byteOffset, byteOffset + length));
    fonts.set(source, font);
  }
  return font;
}

/** A letter of an Asian script on its grid, or nothing if the script doesn't have it. */
export function readHan(sign: string, script: Script): Letter | undefined {
  for (const source of sources[script]) {
    const name = source + sign;
    if (!letters.has(name)) letters.set(name, read(sign, open(source)));
    const letter = letters.get(name);
    if (letter) return letter;
  }
  return undefined;
}

function read(sign: string, font: Font): Letter | undefined {
  const glyph = font.charToGlyph(sign);
  if (!glyph.index) return undefined;
  // In dots, from the upper left corner: two rows lie below the baseline.
  const { commands } = glyph.getPath(indents[sign] ?? 0, grid - 2, grid);
  settle(commands);
  const advance = Math.round(((glyph.advanceWidth ?? font.unitsPerEm) * grid) / font.unitsPerEm);
  return { dots: fill(commands, Math.max(advance, grid)), advance };
}

/** Some letters are drawn half a dot off the grid: these move up to it. */
function settle(commands: PathCommand[]): void {
  const points = commands.filter(command => command.type !== 'Z');
  for (const axis of ['x', 'y'] as const) {
    const off = points.filter(point => Math.abs(point[axis] - Math.floor(point[axis]) - 0.5) < 0.25);
    if (off.length > points.length / 2) for (const point of points) point[axis] -= 0.5;
  }
}

/** The dots whose middle lies inside the outline. */
function fill(commands: readonly PathCommand[], width: number): Dots {
  const dots = new Dots(width, grid);
  const crossings: { x: number; turn: number }[][] = Array.from({ length: grid }, () => []);
  let [x, y, startX, startY] = [0, 0, 0, 0];
  const line = (toX: number, toY: number) => {
    for (let row = 0; row < grid; row++) {
      const middle = row + 0.5;
      if (y <= middle === toY <= middle) continue;
      crossings[row].push({ x: x + ((toX - x) * (middle - y)) / (toY - y), turn: toY > y ? 1 : -1 });
    }
    [x, y] = [toX, toY];
  };
  for (const command of commands) {
    if (command.type === 'Z') line(startX, startY);
    else if (command.type === 'M') [x, y, startX, startY] = [command.x, command.y, command.x, command.y];
    else line(command.x, command.y);
  }
  for (const [row, list] of crossings.entries()) {
    for (let column = 0; column < width; column++) {
      const winding = list.reduce((sum, crossing) => sum + (crossing.x < column + 0.5 ? crossing.turn : 0), 0);
      if (winding) dots.set(column, row);
    }
  }
  return dots;
}
