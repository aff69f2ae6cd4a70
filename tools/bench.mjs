// Measures in a headless browser what a crowded battle costs, and what the engine adds to bare PixiJS (tests/bench/rows.ts).
import { chromiumFlags, ensureChromium } from './chromium.mjs';
import { ensurePackages, root } from './packages.mjs';

ensurePackages();
const { createServer } = await import('vite');
const { chromium } = await import('playwright');

// A library found late, or a file saved meanwhile, would load the page again in the midst of it.
const server = await createServer({
  root,
  cacheDir: '.cache/vite/bench',
  optimizeDeps: { entries: ['tests/bench/index.html'] },
  server: { port: 0, strictPort: false, host: '127.0.0.1', hmr: false, watch: null },
  logLevel: 'error',
});
const browser = await chromium.launch({ executablePath: ensureChromium(), args: chromiumFlags });
try {
  await server.listen();
  await benchBattle();
  await benchSprites();
} finally {
  await browser.close();
  await server.close();
}

/** Each measurement has a page of its own, so that none cleans up after another. */
async function openPage() {
  const page = await browser.newPage();
  // A measurement that breaks off looks fast, so an error makes the whole program fail.
  page.once('pageerror', error => {
    console.error(error);
    process.exitCode = 1;
  });
  await page.goto(`${server.resolvedUrls.local[0]}tests/bench/index.html`);
  await page.waitForFunction('window.measure');
  return page;
}

async function benchSprites() {
  const page = await openPage();
  for (const { name, engine, bare } of await page.evaluate('measure()')) {
    console.log(`${name}: ${(engine.total / bare.total).toFixed(2)} times bare PixiJS`);
    for (const [label, cost] of Object.entries({ engine, bare }))
      console.log(`  ${label} ${cost.total.toFixed(2)} ms a tick, ${cost.page.toFixed(2)} ms of it in the page`);
  }
  await page.close();
}

async function benchBattle() {
  const page = await openPage();
  // A while after loading, the browser packs its memory in a pause or two of some 20 ms, also on a page that does nothing.
  // A player has those behind them before the first fight.
  await page.waitForTimeout(40_000);
  // Pauses for garbage are only known to the browser's own tracing.
  await browser.startTracing(page, { categories: ['devtools.timeline', 'v8'] });
  const bullets = await page.evaluate('playBattle(300, true)');
  const { traceEvents } = JSON.parse((await browser.stopTracing()).toString());
  const pauses = traceEvents.filter(({ name, dur }) => dur && (name === 'MinorGC' || name === 'MajorGC'));
  const most = figure => Math.max(0, ...pauses.map(figure)).toFixed(1);

  // Measured in processor time, which doesn't depend on what else the machine is doing.
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const busy = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration').value;
  };
  const start = await busy();
  await page.evaluate('playBattle(300, false)');
  const tick = ((await busy()) - start) / 1800;

  console.log(`a minute of the enemy's turn with ${bullets} bullets`);
  console.log(`  ${(1000 * tick).toFixed(2)} ms a tick without drawing`);
  console.log(`  ${pauses.length} pauses for garbage, at most`);
  console.log(`    ${most(({ tdur = 0 }) => tdur / 1000)} ms of the page's own work`);
  console.log(`    ${most(({ dur }) => dur / 1000)} ms by the clock, with its waits for the browser's other threads`);
  // The memory left hardly depends on the machine. When it grows, bullets aren't freed after their end.
  console.log(`    ${most(({ args }) => args.usedHeapSizeAfter / 1e6)} MB left afterwards`);
  await page.close();
}
