// Lines in the signs of Japanese and Chinese, which are wider than letters and stand without blanks between words.
import { KintarTyper } from '#engine/text';
import { textFormat } from '#game/texts/text-format';

const signs = '\\u2000-\\u221d\\u3000-\\u312f\\u3400-\\u4dbf\\u4e00-\\u9fff\\uff00-\\uffff';
/** A sign that is drawn as wide as it is high. */
export const wideSign = new RegExp(`[${signs}]`);

/** A code for the typewriter or the display, which has no width. */
const code = /\{[^}]*\}|§[^§]*§/.source;
const opening = '「『（〔【《〈“‘(\\[';
const closing = '」』）〕】》〉”’、。，．！？：；…—・ーˊˇˋぁぃぅぇぉっゃゅょァィゥェォッャュョ)\\],.!?:;~';

const rows = /^.*$/gm;
const blank = /( |\u3000)/;
const pieces = new RegExp(`${code}|[^]`, 'gu');
/** What stays together: a word in letters, or a sign; with it the marks that no row may end or begin with. */
const clusters = new RegExp(
  `(?:${code}|[${opening}])*(?:(?:${code}|[^${signs}${closing}])+|[^])?(?:${code}|[${closing}])*`,
  'gu',
);

/** Knows where words end that no blank parts. Browsers without one end rows at any sign. */
const segmenter = 'Segmenter' in Intl ? new Intl.Segmenter('zh', { granularity: 'word' }) : undefined;

const letters = /[\p{L}\p{N}]/gu;
const mark = new RegExp(`[${closing}]$`);

/** The parts of a text that a row may end between: its words. A single sign goes with the others of its sentence. */
function wordsOf(text: string, names: RegExp): string[] {
  const plain = KintarTyper.strip(text);
  const ends = new Set<number>();
  for (const { index } of segmenter?.segment(plain) ?? []) ends.add(index);
  for (const { 0: name, index } of plain.matchAll(names))
    for (let inside = 1; inside < name.length; inside++) ends.delete(index + inside);
  const words: string[] = [];
  let place = 0;
  /** Where the sentence or its part began. */
  let start = 0;
  for (const part of text.match(clusters) ?? []) {
    const said = KintarTyper.strip(part);
    const isLeftOver = place + said.length === plain.length && (said.match(letters) ?? []).length < 2;
    if (ends.has(place) && place !== start + 1 && !isLeftOver) words.push(part);
    else words.push(`${words.pop() ?? ''}${part}`);
    place += said.length;
    if (mark.test(said)) start = place;
  }
  return words;
}

/** The breath after each mark, in typing intervals. */
const pauses: readonly (readonly [mark: RegExp, pause: string])[] = [
  [/[-、]/g, '{^3}'],
  [/,(?=[ \n])/g, '{^3}'],
  [/[.?!](?=[ \n])/g, '{^5}'],
  [/~(?=[ \n])/g, '{^4}'],
  [/:(?=[ \n])/g, '{^6}'],
  [/，(?![”"，）])|(?<=，)[，）]/g, '{^3}'],
  [/[！。？](?![”"，）！。？])|(?<=[！。？])[，）]/g, '{^5}'],
  [/——(?![”"）])/g, '{^6}'],
  [/：/g, '{^6}'],
];

/**
 * The line formatter of Japanese and Chinese. Widths are told in letters, as for English, and a sign counts for as many
 * as are drawn in its width.
 */
export function wideFormat(text: string, width = Infinity, plain = false, names = noNames): string {
  if (!wideSign.test(KintarTyper.strip(text))) return textFormat(text, width, plain);
  const wrapped = wrap(text.replace(gap, ''), width, names);
  return plain ? wrapped : breathe(wrapped);
}

const noNames = /(?!)/g;

/** A blank between two sentences, where the full stop already leaves room. */
const gap = new RegExp(`(?<=[。！？…」』”）]) (?=(?:${code})*[${signs}])`, 'g');

/**
 * How many letters are as wide as a sign, in a box of that width: the letters of bubbles, and of who speaks in capitals,
 * are wider for their height.
 */
const lettersPerSign = (width: number) => (width > 20 || shopWidths.includes(width) ? 2 : 4 / 3);

/** The widths of a shop's texts: its corner, with and without a keeper, and each half of the box when two talk at once. */
const shopWidths = [9, 10, 16];

/**
 * Some boxes hold more or fewer signs than their width in letters says: beside a portrait and in the corner of a shop half
 * a sign more, in a list one less. This is their width for signs, still told in letters.
 */
const signWidths: Readonly<Record<number, number>> = { 9: 10, 25: 26, 36: 33 };

function wrap(text: string, width: number, names: RegExp): string {
  const sign = lettersPerSign(width);
  const limit = signWidths[width] ?? width;
  const measure = (part: string) =>
    [...KintarTyper.strip(part)].reduce((sum, character) => sum + (wideSign.test(character) ? sign : 1), 0);
  const [star] = /^(?:\* |＊)?/.exec(KintarTyper.strip(text))!;
  const indent = star && (star === '＊' ? '\u3000' : '  ');

  const fill = (row: string, partsOf: (piece: string) => string[]) => {
    let wrapped = '';
    let length = 0;
    const add = (part: string) => {
      wrapped += part;
      length += measure(part);
    };
    const feed = () => {
      wrapped = `${wrapped.trimEnd()}\n`;
      length = 0;
      add(indent);
    };
    for (const piece of row.split(blank)) {
      const size = measure(piece);
      if (length + size <= limit + 1e-6) add(piece);
      else if (blank.test(piece)) feed();
      // A blank helps if all that follows it fits a row.
      else if (measure(indent) + size <= limit + 1e-6) {
        feed();
        add(piece);
      } else
        for (const whole of partsOf(piece)) {
          if (length + measure(whole) > limit + 1e-6) feed();
          for (const [part] of whole.matchAll(pieces)) {
            if (length + measure(part) > limit + 1e-6) feed();
            add(part);
          }
        }
    }
    return wrapped;
  };
  return text.replace(rows, row => {
    const full = fill(row, piece => piece.match(clusters) ?? []);
    if (!full.includes('\n')) return full;
    // Words stay whole where that takes no row more.
    const read = fill(row, piece => wordsOf(piece, names));
    return read.split('\n').length > full.split('\n').length ? full : read;
  });
}

/** Signs are typed at half the pace of letters. */
const pace = new RegExp(`(${code})|[${signs}]+`, 'g');

function breathe(text: string): string {
  return text
    .replace(pace, (run, isCode) => (isCode ? run : `{#i/x2}${run}{#i/x0.5}`))
    .split(new RegExp(`(${code})`))
    .map((part, index) =>
      index % 2 ? part : pauses.reduce((paced, [mark, pause]) => paced.replace(mark, `$&${pause}`), part),
    )
    .join('');
}
