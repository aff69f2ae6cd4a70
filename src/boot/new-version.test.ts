/*
 * Checks, with fetch and confirm replaced, that offerNewVersion compares the served page with the
 * running script and asks the player a single time.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { offerNewVersion } from './new-version';

afterEach(() => vi.unstubAllGlobals());

test('a new version is offered once, however many files of the old one are gone', async () => {
  const program = document.querySelector('script[type="module"]')!.getAttribute('src');
  const confirm = vi.fn(() => false);
  vi.stubGlobal('confirm', confirm);
  // This page still names the running script, so the answer is false and is forgotten, and the
  // next call looks again.
  let page = `<script type="module" src="${program}"></script>`;
  vi.stubGlobal('fetch', async () => new Response(page));
  expect(await offerNewVersion()).toBe(false);

  page = '<script type="module" src="new.js"></script>';
  expect(await Promise.all([offerNewVersion(), offerNewVersion()])).toEqual([true, true]);
  expect(await offerNewVersion()).toBe(true);
  // Two calls at once and a later one share the remembered answer.
  expect(confirm).toHaveBeenCalledTimes(1);
});
