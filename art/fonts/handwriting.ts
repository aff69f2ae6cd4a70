import { Dots } from './dots';
import { type Pen, write } from './pen';
import { accents, strokes } from './strokes';
import type { Letter } from './typeface';

/** A typeface that writes the master design in its own way. */
export interface Hand {
  pen: Pen;
  /** The cell of a letter. */
  width: number;
  height: number;
  advance: number;
  /** The rows for capitals under an accent, which must make room for it. */
  lowered: readonly number[];
  /** How much higher accents stand on capitals. */
  lift: number;
  /** Letters, and accents by their combining character, that this hand writes otherwise. */
  own?: Readonly<Record<string, string>>;
}

/** A letter, with its accent if it has one; nothing if the design doesn't know it. */
export function handwrite(sign: string, hand: Hand): Letter | undefined {
  const { pen, width, height, advance, own = {} } = hand;
  const whole = own[sign] ?? strokes[sign];
  if (whole !== undefined) return { dots: whole ? write(whole, pen, width, height) : new Dots(width, height), advance };
  const [base, accent] = sign.normalize('NFD');
  const capital = base !== base.toLowerCase();
  const body = own[base] ?? strokes[base === 'i' ? 'ı' : base];
  const mark = own[accent] ?? accents[accent];
  if (!body || !mark) return undefined;
  const above = accent !== '\u0327';
  const dots = write(body, capital && above ? { ...pen, rows: hand.lowered } : pen, width, height);
  const rows = capital && above ? pen.rows.map(row => row - hand.lift) : pen.rows;
  return { dots: dots.add(write(mark, { ...pen, rows }, width, height)), advance };
}
