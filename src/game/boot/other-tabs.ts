import { events, game, param, reload } from '../core';
import { SAVE } from '../save';
import { copySlot } from '../save/slots';

/** Gives the run that another tab has saved a slot of its own. */
const rescue = (run: string) => copySlot(SAVE.namespace, SAVE.strings(run).name ?? '', run);

/** Keeps two tabs of the game from destroying each other's saves in the slot that they both play. */
export function mindOtherTabs(clock: { active: boolean }): void {
  const stored = () => SAVE.manager.getItem(SAVE.namespace);

  addEventListener('storage', ({ key, newValue, storageArea }) => {
    // Without a key, everything was removed.
    if (storageArea !== SAVE.manager || !SAVE.ready || game.reload || (key ?? SAVE.namespace) !== SAVE.namespace)
      return;
    if (newValue !== null) {
      // Both have saved at the same moment, and this tab was the last: it couldn't see yet what it wrote over.
      if (newValue !== SAVE.known && stored() === SAVE.known) rescue(newValue);
      return;
    }
    // The slot was deleted or replaced: this run must not write into what takes its place.
    clock.active = false;
    param('namespace');
    reload();
  });

  events.on('save', () => {
    const run = stored();
    if (run !== null && run !== SAVE.known) rescue(run);
  });
}
