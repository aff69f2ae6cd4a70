import { events, game, param, reload } from '#game/core';
import { SAVE } from '#game/save';
import { rescueRun } from '#game/save/slots';

/** Keeps two tabs of the game from destroying each other's saves in the slot that they both play. */
export function mindOtherTabs(clock: { active: boolean }): void {
  addEventListener('storage', ({ key, newValue, storageArea }) => {
    // Without a key, everything was removed.
    if (storageArea !== SAVE.manager || !SAVE.ready || game.reload || (key ?? SAVE.namespace) !== SAVE.namespace)
      return;
    if (newValue !== null) {
      // Both have saved at the same moment, and this tab was the last: it couldn't see yet what it wrote over.
      if (SAVE.manager.getItem(SAVE.namespace) === SAVE.known) rescueRun(newValue);
      return;
    }
    // The slot was deleted or replaced: this run must not write into what takes its place.
    clock.active = false;
    param('namespace');
    reload();
  });

  events.on('save', () => rescueRun());
}
