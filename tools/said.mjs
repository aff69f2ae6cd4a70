// Shows all texts of the game as they are after certain deeds of the player (a past), or what differs between two
// pasts: `node tools/said.mjs osbrick-dead [other] [filter]`. The filter is a part of a file's name or of a text's key.
// Without a past it lists all pasts. `--at hotel,core` asks at these points of the story (tools/said/moments.ts) in
// place of those at which a text can be heard, `--plot 66` at any other one, and `--room a_hub1` elsewhere.
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { chromium } from 'playwright';
import { build, loadConfigFromFile, runnerImport } from 'vite';
import { chromiumFlags, ensureChromium } from './chromium.mjs';
import { root } from './packages.mjs';

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: { at: { type: 'string' }, plot: { type: 'string' }, room: { type: 'string' } },
});

const { config } = await loadConfigFromFile({ command: 'serve', mode: 'development' }, undefined, root);
const { resolve } = config;
const { differences, show } = (await runnerImport(`${root}tools/said/show.ts`, { resolve })).module;

/** The whole runs in tests/runs, with the names of their players. Each past starts from the saves of one of them. */
const runs = { kind: 'Ode', hasty: 'Joel', killer: 'Abel' };
const last = `${root}.cache/said.js`;

/** Stands in for the game's pictures, sounds and translations, which aren't needed here. */
const missing = {
  'virtual:asset-files': 'export const base = "", files = {};',
  'virtual:words': 'export const words = {};',
};

/** Puts the game and the questions to it into one script. */
async function bundle() {
  const { output } = await build({
    root,
    configFile: false,
    logLevel: 'silent',
    resolve,
    plugins: [
      { name: 'missing', resolveId: id => (id in missing ? `\0${id}` : undefined), load: id => missing[id.slice(1)] },
    ],
    build: {
      minify: false,
      modulePreload: false,
      write: false,
      rolldownOptions: { input: `${root}tools/said/page.ts`, output: { codeSplitting: false } },
    },
  });
  return output[0].code;
}

const browser = await chromium.launch({ executablePath: ensureChromium(), args: chromiumFlags });

async function open(script) {
  const page = await browser.newPage();
  const broken = new Promise((_, reject) => page.once('pageerror', reject));
  // The browser's store is only there for a page with an address.
  await page.route('**', route => route.fulfill({ contentType: 'text/html', body: '<!doctype html>' }));
  await page.goto('http://said.localhost/');
  await page.addScriptTag({ content: script, type: 'module' });
  await Promise.race([page.waitForFunction('window.said', undefined, { timeout: 120_000 }), broken]);
  return page;
}

/** If the sources don't work in the middle of a change, opens the game as it last started. */
async function openGame() {
  try {
    const script = await bundle();
    const page = await open(script);
    mkdirSync(`${root}.cache`, { recursive: true });
    writeFileSync(last, script);
    return page;
  } catch (error) {
    if (!existsSync(last)) throw error;
    console.error(`The game doesn't start now, so this is how it was before: ${String(error).slice(0, 500)}\n`);
    return open(readFileSync(last, 'utf8'));
  }
}

/** What the browser's store held at each save point of a run, in the order of the story. */
function savesOf(run) {
  const folder = `${root}.cache/runs/${run}/`;
  if (!existsSync(folder)) throw new Error('The whole runs leave the saves for this: npm test -- tests/runs');
  const plotOf = ({ DEDUZOREV: state }) => JSON.parse(state).n?.plot ?? 0;
  return readdirSync(folder)
    .map(name => JSON.parse(readFileSync(folder + name, 'utf8')))
    .sort((a, b) => plotOf(a) - plotOf(b));
}

try {
  const page = await openGame();
  const deeds = await page.evaluate('deeds');
  const isPast = word => word.split(',').every(name => name in runs || name in deeds);
  const [first = '', second = ''] = positionals;
  // "+nereth-dead" as the second past is the first one with Nereth's death added.
  const pasts = [first, second.replace(/^\+/, `${first},`)].filter(isPast);
  const filter = positionals.slice(pasts.length).join('.*');
  if (pasts.length === 0) {
    const runNames = Object.keys(runs).join(', ');
    console.log(`A past is one of the runs ${runNames}, "kind" by default, and what was done otherwise:\n`);
    for (const [name, tells] of Object.entries(deeds)) console.log(`${name}: ${tells}`);
  } else {
    const told = [];
    for (const past of pasts) {
      const names = past.split(',');
      const question = {
        saves: savesOf(runs[names.find(name => name in runs) ?? 'kind']),
        deeds: names.filter(name => name in deeds),
        filter,
        at: values.at?.split(','),
        plot: values.plot && Number(values.plot),
        room: values.room,
      };
      told.push(await page.evaluate(question => window.said(question), question));
    }
    if (told[0].length === 0) console.log(`No text is called "${filter}", and no past.`);
    else console.log(pasts.length > 1 ? differences(...told) : show(told[0]));
  }
} finally {
  await browser.close();
}
