import { host } from '#game/core/host.fixture';
// The page has its host before the game looks for one.

import { afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import { events } from '#game/core';
import { SAVE } from '#game/save';
import { openSlot, readSlots } from '#game/save/slots';
import { mindOtherTabs } from './other-tabs';

/** Does what another tab would do, and tells this one as the browser does, which takes its time. */
function elsewhere(text: string | null): void {
  if (text === null) localStorage.removeItem(SAVE.namespace);
  else localStorage.setItem(SAVE.namespace, text);
  tell(text);
}

function tell(text: string | null): void {
  dispatchEvent(new StorageEvent('storage', { key: SAVE.namespace, newValue: text, storageArea: localStorage }));
}

const clock = { active: true };

function save(): void {
  events.fire('save');
  SAVE.save();
}

beforeAll(() => mindOtherTabs(clock));
beforeEach(() => {
  localStorage.clear();
  SAVE.manager = localStorage;
  openSlot();
});
afterEach(() => localStorage.clear());

test('whichever tab saves first, and whether the browser tells it in time, no run is lost', () => {
  save();
  // Told after this tab has saved as well.
  tell('{"s":{"name":"Early"}}');
  // Never told.
  localStorage.setItem(SAVE.namespace, '{"s":{"name":"Late"}}');
  save();
  expect(readSlots()).toEqual([
    [0, 'Early'],
    [1, 'Late'],
  ]);
  expect(localStorage.getItem('TIMELINES~0')).toContain('Early');
});

test('the save of another tab moves to a slot of its own, a deleted slot is not played on', () => {
  elsewhere('{"n":{"plot":40},"s":{"name":"Ode"}}');
  SAVE.data.n.plot = 2;
  save();
  save();
  expect(readSlots()).toEqual([[0, 'Ode']]);
  expect(localStorage.getItem('TIMELINES~0')).toContain('"plot":40');
  expect(localStorage.getItem(SAVE.namespace)).toContain('"plot":2');
  expect(host.exec).not.toHaveBeenCalled();
  elsewhere(null);
  expect([clock.active, host.exec.mock.lastCall]).toEqual([false, ['reload']]);
});
