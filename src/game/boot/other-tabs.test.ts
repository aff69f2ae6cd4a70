/*
 * Plays two tabs on one save slot: `elsewhere` acts as the other tab, and the test checks which
 * slots exist and whether the host was told to reload.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { events } from '../core';
import { SAVE } from '../save';
import { openSlot, readSlots } from '../save/slots';
import { mindOtherTabs } from './other-tabs';

// The host stands in the page before the game loads, and reloads for us.
const host = vi.hoisted(() => {
  // The core reads this global once, on import, so it has to be set inside `vi.hoisted`, which
  // runs before the imports.
  const host = { data: () => '', exec: vi.fn(() => true), writeSave: () => {} };
  Reflect.set(globalThis, '___deduzorev___', host);
  return host;
});

/** Does what another tab would do, and tells this one as the browser does. */
function elsewhere(text: string | null): void {
  if (text === null) localStorage.removeItem(SAVE.namespace);
  else localStorage.setItem(SAVE.namespace, text);
  dispatchEvent(new StorageEvent('storage', { key: SAVE.namespace, newValue: text, storageArea: localStorage }));
}

afterEach(() => localStorage.clear());

test('the save of another tab moves to a slot of its own, a deleted slot is not played on', () => {
  const clock = { active: true };
  SAVE.manager = localStorage;
  openSlot();
  mindOtherTabs(clock);
  elsewhere('{"n":{"plot":40},"s":{"name":"Ode"}}');
  SAVE.data.n.plot = 2;
  // The first save finds the other tab's run and copies it to a slot; the second must not make
  // another copy.
  for (let save = 0; save < 2; save++) {
    events.fire('save');
    SAVE.save();
  }
  expect(readSlots()).toEqual([[0, 'Ode']]);
  expect(localStorage.getItem('TIMELINES~0')).toContain('"plot":40');
  expect(localStorage.getItem(SAVE.namespace)).toContain('"plot":2');
  expect(host.exec).not.toHaveBeenCalled();
  // Removal, unlike a foreign save, stops the clock and reloads.
  elsewhere(null);
  expect([clock.active, host.exec.mock.lastCall]).toEqual([false, ['reload']]);
});
