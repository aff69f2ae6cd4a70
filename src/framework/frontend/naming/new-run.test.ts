/*
 * Runs twice, with and without a true reset, to show that beginRun keeps a run written to the
 * storage behind the program's back.
 */
import { afterEach, expect, test } from 'vitest';
import { SAVE } from '#game/save';
import { openSlot, readSlots } from '#game/save/slots';
import { frontEnd } from '../state';
import { beginRun } from './new-run';

afterEach(() => localStorage.clear());

test.each([false, true])('a new run spares what another tab has saved meanwhile (true reset: %s)', trueReset => {
  openSlot();
  // Goes past SAVE, as a write from another tab would.
  localStorage.setItem(SAVE.namespace, '{"s":{"name":"Early"}}');
  frontEnd.trueReset = trueReset;
  frontEnd.name.value = 'Ode';
  beginRun();
  expect(readSlots()).toEqual([[0, 'Early']]);
  expect(localStorage.getItem(SAVE.namespace)).toContain('Ode');
});
