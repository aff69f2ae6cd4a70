import { KintarTyper } from '#engine/text';
import { textFormat } from './text-format';

/** A box shows three rows, a speech bubble four. */
const rowsAt = (width: number) => (width < 20 ? 4 : 3);

function fits(line: string): boolean {
  const [, width, text] = /^<#?(\d+)>(.*)/s.exec(line) ?? [];
  if (text === undefined) return true;
  const spoken = KintarTyper.strip(text);
  const longest = Math.max(...spoken.split(/[ \n]/).map(word => word.length));
  return (
    longest <= Number(width) && textFormat(spoken, Number(width), true).split('\n').length <= rowsAt(Number(width))
  );
}

/** The lines of a text tree that take more room than they have. Functions answer for the present state of the story. */
export function misfits(texts: unknown): string[] {
  if (typeof texts === 'string') return fits(texts) ? [] : [texts];
  if (typeof texts === 'function') return misfits(texts());
  return texts && typeof texts === 'object' ? Object.values(texts).flatMap(misfits) : [];
}
