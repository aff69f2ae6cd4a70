/*
 * Builds the grid of trembling letters for naming; a tick listener compares the language's letters
 * with those last built and replaces the texts only when they differ.
 */
import { KintarObject } from '#engine/scene';
import type { KintarText } from '#engine/text';
import { languageControls } from '#game/texts';
import { menuChoice } from '../../widgets/menu-text';

const tremble = () => Math.random() - 0.5;

function createLetter(letter: string, index: number): KintarText {
  const { x, y } = languageControls.nameLetterPosition(index);
  const text = menuChoice({ x, y: y - 4, words: letter, menu: 'frontEndName', entry: letter });
  const offset = text.offsets[0];
  return text.on('tick', () => {
    // Moves the offset by up to half a pixel each way, so the position itself never drifts.
    offset.set(tremble(), tremble());
  });
}

/** The letters that a name is made of, none of them quite still. They change with the language. */
export function createLetters(): KintarObject {
  const grid = new KintarObject();
  let shown = '';
  return grid.on('tick', () => {
    // Flattened, so that a letter's index counts through all rows.
    const letters = languageControls.nameLetterMap.flat();
    const key = letters.join('');
    if (key === shown) return;
    shown = key;
    grid.objects = letters.map(createLetter);
  });
}
