// Plays what `npm run build` has written, as players get it: from the first screen to the first steps, on the real clock.
import { chromium } from 'playwright';
import { preview } from 'vite';
import { chromiumFlags, findChromium } from '../tools/chromium.mjs';
import { root } from '../tools/packages.mjs';

const server = await preview({ root, preview: { host: '127.0.0.1', port: 0 }, logLevel: 'error' });
const browser = await chromium.launch({ executablePath: findChromium(), args: chromiumFlags });
const page = await browser.newPage();
page.setDefaultTimeout(300_000);

function fail(reason) {
  console.error(reason);
  process.exitCode = 1;
}
// Keys wait without a limit for a page that no longer answers.
setTimeout(() => {
  fail('The built game stands still.');
  process.exit();
}, 600_000).unref();

page.on('pageerror', error => fail(error.stack));
page.on('requestfailed', request => fail(`${request.url()}: ${request.failure()?.errorText}`));
// Files that aren't there are told here, too.
page.on('console', line => line.type() === 'error' && fail(`${line.text()} ${line.location().url}`));

// A modification is given all that the game exports.
const watcher = 'export default (_, exports) => { globalThis.game = exports; }';
await page.addInitScript(store => localStorage.setItem('MODSCRIPT', store), JSON.stringify([watcher]));

async function press(...keys) {
  for (const key of keys) {
    await page.waitForTimeout(100);
    await page.keyboard.press(key, { delay: 100 });
  }
}

await page.goto(server.resolvedUrls.local[0]);
// Through the languages, the legend and the title, as somebody does who reads nothing.
const isNaming = page.waitForFunction(() => globalThis.game?.atlas.target === 'frontEndName');
while (!(await Promise.race([isNaming, press('KeyZ')])));
await press('KeyZ', 'ArrowUp', 'ArrowRight', 'ArrowRight', 'KeyZ');
await press('ArrowRight', 'KeyZ');
await page.waitForFunction(() => globalThis.game.game.active && globalThis.game.game.movement);
const start = await page.evaluate(() => globalThis.game.player.x);
await page.keyboard.down('ArrowRight');
await page.waitForFunction(x => globalThis.game.player.x > x + 20, start);

// What is still loading breaks off now.
page.removeAllListeners();
await browser.close();
await server.close();
if (!process.exitCode) console.log('The built game plays.');
