import { cleanName } from '#game/save/names';
import { languageControls } from '#game/texts';

const LONGEST = 21;

/** A name that is being typed: at the limit, a new letter takes the place of the last one. */
export function fitName(typed: string): string {
  const letters = [...cleanName(typed)];
  while (languageControls.textLength(letters.join('')) > LONGEST) letters.splice(-2, 1);
  return letters.join('');
}

/** A name that was typed without a limit. */
export const cutName = (typed: string): string => cleanName(typed).slice(0, LONGEST);
