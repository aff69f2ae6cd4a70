// Lines in the signs of Japanese and Chinese, which are wider than letters and stand without blanks between words.
import { KintarTyper } from '#engine/text';
import { textFormat } from '#game/texts/text-format';

const signs = '\\u2000-\\u221d\\u3000-\\u30ff\\u3400-\\u4dbf\\u4e00-\\u9fff\\uff00-\\uffff';
/** A sign that is drawn as wide as it is high. */
export const wide = new RegExp(`[${signs}]`);

/** A code for the typewriter or the display, which takes no room. */
const code = /\{[^}]*\}|§[^§]*§/.source;
const opening = '「『（〔【《〈“‘(\\[';
const closing = '」』）〕】》〉”’、。，．！？：；…—・ーぁぃぅぇぉっゃゅょァィゥェォッャュョ)\\],.!?:;~';

const rows = /^.*$/gm;
const blank = /( |\u3000)/;
const pieces = new RegExp(`${code}|[^]`, 'gu');
/** What stays together: a word in letters, or a sign; with it the marks that no row may end or begin with. */
const clusters = new RegExp(
  `(?:${code}|[${opening}])*(?:(?:${code}|[^${signs}${closing}])+|[^])?(?:${code}|[${closing}])*`,
  'gu',
);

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
 * as are drawn in its room.
 */
export function wideFormat(text: string, width = Infinity, plain = false): string {
  if (!wide.test(KintarTyper.strip(text))) return textFormat(text, width, plain);
  const wrapped = wrap(text.replace(gap, ''), width);
  return plain ? wrapped : breathe(wrapped);
}

/** A blank between two sentences, where the full stop already leaves room. */
const gap = new RegExp(`(?<=[。！？…」』”）]) (?=[${signs}])`, 'g');

/** How many letters a sign takes the room of: those of bubbles, and of who speaks in capitals, are wider for their height. */
const roomOf = (width: number) => (width > 20 ? 2 : 4 / 3);

function wrap(text: string, width: number): string {
  const sign = roomOf(width);
  // A box has room for thirteen signs beside a portrait, half a sign more than English uses.
  const room = width === 25 ? 26 : width;
  const measure = (part: string) =>
    [...KintarTyper.strip(part)].reduce((sum, character) => sum + (wide.test(character) ? sign : 1), 0);
  const [star] = /^(?:\* |＊)?/.exec(KintarTyper.strip(text))!;
  const indent = star && (star === '＊' ? '\u3000' : '  ');

  return text.replace(rows, row => {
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
      if (length + size <= room + 1e-6) add(piece);
      else if (blank.test(piece)) feed();
      // A blank helps if all that follows it fits a row.
      else if (measure(indent) + size <= room + 1e-6) {
        feed();
        add(piece);
      } else
        for (const [cluster] of piece.matchAll(clusters)) {
          if (length + measure(cluster) > room + 1e-6) feed();
          for (const [part] of cluster.matchAll(pieces)) {
            if (length + measure(part) > room + 1e-6) feed();
            add(part);
          }
        }
    }
    return wrapped;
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
