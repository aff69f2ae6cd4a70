import { KintarTyper } from '#engine/text';
import { languageControls } from './language-controls';

/** A box shows three rows, and so does a speech bubble. The flower's holds four, and so do those in which keepers pose. */
const rowsAt = (width: number, text: string) => ((width > 14 && width < 20) || text.includes('{#k/') ? 4 : 3);

/** Whether a line has room, in so many rows if need be. */
export function fits(line: string, most?: number): boolean {
  const [, width, text] = /^<#?(\d+)>(.*)/s.exec(line) ?? [];
  if (text === undefined) return true;
  // What an item heals has two digits.
  const spoken = KintarTyper.strip(text).replace(/\$\((hp|at|df)\)/g, '99');
  // Signs go on in the next row wherever one is full; letters would have to be cut.
  const longest = Math.max(...spoken.split(/[ \n\u3000-\uffff]/).map(word => word.length));
  const rows = languageControls.textFormat(spoken, Number(width), true).split('\n');
  return longest <= Number(width) && rows.length <= (most ?? rowsAt(Number(width), text));
}

/** The lines of a text tree that take more room than they have. Functions answer for the present state of the story. */
export function misfits(texts: unknown): string[] {
  if (typeof texts === 'string') return fits(texts) ? [] : [texts];
  if (typeof texts === 'function') return misfits(texts());
  return texts && typeof texts === 'object' ? Object.values(texts).flatMap(misfits) : [];
}
