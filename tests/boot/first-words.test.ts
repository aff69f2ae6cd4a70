/*
 * Starts the page with its scripts, styles and SVG files held back, and checks that the background
 * of `frame` shows an inline SVG until they are let through, and none once the canvas is there.
 * Requests below `/files/` that the row's pattern doesn't match stay unanswered, so a start that
 * waits for one of them times out.
 */
import { afterAll, expect, inject, test } from 'vitest';
import { closeBrowser, LANGUAGE, openPage } from '../driver';

afterAll(closeBrowser);

const language = { [LANGUAGE]: '"default"' };

// Files that a screen doesn't need for its first words never arrive here, as on a very slow line.
test.for<[who: string, store: Record<string, string>, needs: RegExp]>([
  ['a new player chooses a language', {}, /^(fKorrimono|asMenu)/],
  ['the legend is told', language, /^(f[A-Z]|avMythwright|asMenu|ieStory(\$info)?-)/],
  ['a save is chosen', { ...language, DEDUZOREV: '{}' }, /^(f[A-Z]|asMenu|asSelect|ieSplashBackground|im_)/],
])('a lamp burns from the beginning until %s, and nothing else is waited for', async ([, store, needs]) => {
  const page = await openPage(store);
  let begin = () => {};
  const begun = new Promise<void>(resolve => {
    begin = resolve;
  });
  await page.route(/\.(js|css|svg)$/, async route => {
    await begun;
    await route.continue();
  });
  await page.route('**/files/**', route => {
    if (needs.test(new URL(route.request().url()).pathname.replace('/files/', ''))) return route.continue();
  });
  // Waiting for `load` would hang, as the held scripts only go on after `begin` is called.
  await page.goto(inject('address'), { waitUntil: 'commit' });
  const lamp = () => page.evaluate(() => getComputedStyle(document.getElementById('frame')!).backgroundImage);
  await page.waitForSelector('#wrapper', { state: 'attached' });
  expect(await lamp()).toContain('data:image/svg');
  begin();
  await page.waitForSelector('#wrapper canvas', { state: 'attached' });
  expect(await lamp()).toBe('none');
  await page.close();
});
