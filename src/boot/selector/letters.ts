/*
 * Lays out the letters, the name so far and three commands on one board. The board stays attached
 * while other menus are open, and its alpha alone decides whether it is seen. Presses are handled
 * by the `rename_gamepad` menu, whose selection is read here to color the keys.
 */
import { content } from '#assets';
import { KintarObject, KintarRectangle } from '#engine/scene';
import { languageControls, systemsText } from '#game/texts';
import { createLabel, type Label } from './label';
import type { SlotSelector } from './slot-selector';

/** The letters from which a name is put together with a gamepad, over the whole screen. */
export function createLetters(selector: SlotSelector): KintarObject {
  const { menu, timeline } = systemsText;
  const { nameLetterMap, nameLetterPosition } = languageControls;
  const font = { fontFamily: content.fKorrisoft };

  // `entry` must equal the value in the menu's grid, since the highlight compares the two. `words`
  // may differ from it, as for `quit`.
  const key = (entry: string, x: number, y: number, words = () => entry): Label => ({
    x,
    y,
    words,
    ...font,
    anchor: -1,
    colors: [0xffff00, 0xffffff],
    lit: () => selector.menus.rename_gamepad.selection() === entry,
  });
  // Positions are halved for a board 320 wide and 240 high, then raised by 2: 120, 150 becomes 60,
  // 73.
  const letters = nameLetterMap.flat().map((letter, index) => {
    const { x, y } = nameLetterPosition(index);
    return key(letter, x / 2, y / 2 - 2);
  });

  const labels: Label[] = [
    { x: 160, y: 32, words: () => timeline.placeholder, ...font },
    { x: 160, y: 57, words: () => selector.name, ...font },
    ...letters,
    key('quit', 60, 202, () => menu.name2),
    key('backspace', 120, 202, () => menu.name3),
    key('done', 220, 202, () => menu.name4),
  ];
  const cover = new KintarRectangle({ alpha: 207 / 255, fill: 0, size: { x: 320, y: 240 } });
  const board = new KintarObject({ alpha: 0, objects: [cover, ...labels.map(createLabel)] });
  return board.on('tick', () => {
    board.alpha.value = selector.atlas.target === 'rename_gamepad' ? 1 : 0;
  });
}
