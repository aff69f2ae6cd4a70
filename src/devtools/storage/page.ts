// The page that edits what the player carries and has stored.
import { KintarObject } from '#engine/scene';
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';
import { rowY, selectorRow, stepperRow, titledBox } from '../widgets';
import { isOpen, nextContainer, nextItem, prevContainer, prevItem, storage } from './storage';

/**
 * Slots 0 to 9 get a row; should a container have more, the later ones can't be reached from here.
 */
const ROWS = 10;

const words = () => systemsText.developer.storage;

function slotRow(slot: number): KintarObject {
  // While the save isn't ready, or for a closed slot, the handler answers false, and the button
  // then doesn't glow. A step that ran answers nothing, which counts as done.
  const edit = (step: (slot: number) => void) => () => SAVE.ready && isOpen(slot) && step(slot);
  const row = new KintarObject({
    objects: selectorRow({
      next: edit(nextItem),
      prev: edit(prevItem),
      value: () => (SAVE.ready && SAVE.storage[storage.container].of(slot)) || '',
      y: rowY(slot),
    }),
  });
  return row.on('tick', () => {
    // With 3 items in a list that holds 8, slots 0 to 3 show: three filled and the one for the
    // next item.
    if (SAVE.ready) row.alpha.value = isOpen(slot) ? 1 : 0;
  });
}

export const storagePage = new KintarObject({
  objects: [
    titledBox(
      { height: 336, title: () => words().header, y: 7 },
      ...Array.from({ length: ROWS }, (_, slot) => slotRow(slot)),
    ),
    titledBox(
      { height: 80, title: () => words().p_container.header, y: 350 },
      ...stepperRow(
        {
          next: nextContainer,
          prev: prevContainer,
          reset() {
            storage.container = 'inventory';
          },
          value: () => words().display[storage.container],
        },
        () => words().p_container.prev,
        () => words().p_container.next,
      ),
    ),
  ],
});
