/*
 * Checks how the program gets going: the order in which its modules load, which address it keeps
 * on going back, reloading or following a link, and what it makes of modifications, damaged saves
 * and a store that is shut. Tests that need a running game at once take `openRun`, the others go
 * through `start`. What the game reports is read from `game.lines` and `game.errors`, and the
 * comparison of whole lists there also catches lines too many.
 */
import { afterAll, afterEach, expect, test } from 'vitest';
import { closeBrowser, type Game, type GameOptions, openGame, openRun } from '../driver';

let game: Game;

async function start(options?: GameOptions) {
  game = await openGame(options);
  await game.start();
}

afterEach(() => game.close());
afterAll(closeBrowser);

test('the program starts, tells its modules in their order and nothing else', async () => {
  game = await openRun();
  // Cuts off the number in brackets at the end, which differs from run to run: "LOAD MODULE: CORE
  // (12.3)" becomes "LOAD MODULE: CORE".
  expect(game.lines.map(line => line.replace(/ \([\d.]+\)$/, ''))).toEqual([
    ...[
      'MYTHWRIGHT',
      'ZORVANE',
      'TRANSLATOR',
      'ASSETS',
      'CORE',
      'SAVE',
      'FRAMEWORK',
      'COMMON BOOTSTRAP',
      'COMMON PATTERNS',
      'COMMON OPPONENTS',
      'COMMON GROUPS',
      'COMMON AREA',
      'OUTLANDS BOOTSTRAP',
      'OUTLANDS PATTERNS',
      'OUTLANDS OPPONENTS',
      'OUTLANDS GROUPS',
      'OUTLANDS AREA',
      'BRUMEWICK BOOTSTRAP',
      'BRUMEWICK PATTERNS',
      'BRUMEWICK OPPONENTS',
      'BRUMEWICK GROUPS',
      'BRUMEWICK AREA',
      'FOUNDRY BOOTSTRAP',
      'FOUNDRY PATTERNS',
      'FOUNDRY OPPONENTS',
      'FOUNDRY GROUPS',
      'FOUNDRY AREA',
      'HALCYRA BOOTSTRAP',
      'HALCYRA PATTERNS',
      'HALCYRA OPPONENTS',
      'HALCYRA GROUPS',
      'HALCYRA AREA',
      'CITADEL BOOTSTRAP',
      'CITADEL PATTERNS',
      'CITADEL OPPONENTS',
      'CITADEL GROUPS',
      'CITADEL AREA',
      'DEVELOPER',
      'INDEX',
    ].map(name => `LOAD MODULE: ${name}`),
    'ZORVANE INITIALIZED',
  ]);
});

test('whoever comes back to the page may choose the save again', async () => {
  game = await openRun();
  // The blank page puts an entry after the game's own into the history, so that there is something
  // to go back from.
  await game.page.goto('about:blank');
  const page = await game.page.goBack({ waitUntil: 'commit' });
  expect(new URL(page!.url()).search).toBe('');
});

test('whoever reloads a page that the game never came to starts as the address says', async () => {
  game = await openRun();
  const { page } = game;
  const address = page.url();
  await page.goto('about:blank');
  // Only the first request for the game's script fails. The reload gets it, and has to find the
  // query still in the address.
  await page.route('**/game-*.js', route => route.abort(), { times: 1 });
  await page.goto(address);
  await page.reload();
  expect(page.url()).toBe(address);
});

test('a link that is followed twice starts as it says both times', async () => {
  game = await openRun();
  const { page } = game;
  const address = page.url();
  await page.goto(address);
  expect(page.url()).toBe(address);
});

test('a restart that the held key has stopped by itself begins again when it is let go of', async () => {
  game = await openRun();
  // Stops the one navigation that the held key sets off, so that the old page stays and can notice
  // the key being let go of.
  await game.page.route(/xxx=/, route => route.abort('aborted'), { times: 1 });
  const stopped = game.page.waitForEvent('requestfailed');
  await game.hold('Escape');
  await game.ticks(31);
  await stopped;
  // The wait is set up before the key is released, since the event could otherwise pass unheard.
  const loaded = game.page.waitForEvent('load');
  // The page may reload before it answers.
  await game.release('Escape').catch(() => {});
  await loaded;
});

test('stored modifications are called with their names and the game, whatever becomes of the others', async () => {
  const modification = (code: string) =>
    `export const mark = 5; export default async function (name, game) { ${code} }`;
  // The first entry throws, the second can't be parsed, the third changes the title and logs each
  // `loaded-mod` event, and the fourth ends only after such an event has come. The fourth would
  // wait forever if it were called only after the last of the others had finished.
  const list = [
    modification('throw new Error("mine")'),
    'no module',
    modification(
      "const { extra } = game.translator.registry.of('systems').defaults; extra.title = name + this.mark; game.events.on('loaded-mod', (...mod) => console.log(...mod))",
    ),
    modification(
      "await new Promise(go => game.events.on('loaded-mod', go)); return [game.SAVE, game.groups.tadrook, game.text.a_outlands].every(Boolean)",
    ),
  ];
  await start({ store: { MODSCRIPT: JSON.stringify(list) } });
  // The name is "modscript:2" and `this.mark` is 5, so the function is called on its module, whose
  // other exports it can reach.
  expect(await game.page.title()).toBe('modscript:25');
  expect(game.lines).toContain('modscript:3 true');
  // The order counts as well: the entry that can't be parsed is reported before the first one gets
  // to throw.
  expect(game.errors).toEqual([
    expect.stringContaining('modscript:1 SyntaxError'),
    expect.stringContaining('modscript:0 Error: mine'),
  ]);
});

test('code from a link runs after a yes, which also holds when the game loads itself again', async () => {
  const code = encodeURIComponent(JSON.stringify(['export default () => console.log("from the link")']));
  const params = { modscript: code, namespace: 'DEDUZOREV' };
  await start({ params });
  expect(game.page.url()).not.toContain('modscript');
  await game.close();
  await start({ params, answers: ['yes'] });
  await game.reload();
  // One line comes from the start and one from the reload, for which no second answer was queued.
  expect(game.lines.filter(line => line === 'from the link')).toHaveLength(2);
});

test('with nothing readable in the store the player chooses anew, and nothing is lost', async () => {
  // Two of the texts break off in the middle, and two are sound JSON of the wrong shape. The save
  // of slot 0 is whole, but the list that names it is not.
  const store = {
    DEDUZOREV: '{"s":{"name":"Od',
    MODSCRIPT: '{}',
    TIMELINES: '[[0,"Fir',
    'TIMELINES~0': '{"s":{"name":"Ada"}}',
    ZORVANE: '[1,2]',
  };
  await start({ store, params: { namespace: 'DEDUZOREV' } });
  await game.press('ArrowDown', 'KeyZ');
  expect(await game.ask(({ SAVE }) => SAVE.ready)).toBe(false);
  const kept = Object.values(await game.page.evaluate(() => ({ ...localStorage })));
  // Only the values are searched, so a text may have moved to another key and may have been
  // wrapped as a JSON string.
  for (const text of Object.values(store))
    expect(kept.some(item => item === text || item === JSON.stringify(text))).toBe(true);
  expect(game.errors.join()).toMatch(/MODIFICATIONS.*"ZORVANE".*"DEDUZOREV".*"TIMELINES"/s);
});

test('a save that names a room that there is not begins where a run begins', async () => {
  game = await openRun({ s: { name: 'Ode', room: 'nowhere' } });
  expect(await game.ask(({ game }) => game.room)).toBe('w_start');
});

test('where the browser keeps its store shut, the player is told so and can play', async () => {
  await start();
  // The script takes effect from the next load on, which is why the game is started once before
  // and then reloaded.
  await game.page.addInitScript(() => {
    // Merely reading the property throws, before any method of the store can be called.
    const shut = {
      get: () => {
        throw new DOMException('Denied', 'SecurityError');
      },
    };
    for (const kind of ['localStorage', 'sessionStorage']) Object.defineProperty(window, kind, shut);
  });
  const boxes: string[] = [];
  game.page.on('dialog', box => boxes.push(box.message()));
  await game.page.reload();
  await game.start();
  // How long the title waits for its files depends on the machine, and a key that comes too early is lost.
  const isAsked = () => game.within(5, ({ atlas }) => atlas.target === 'frontEnd');
  do await game.press('KeyZ');
  while ((await isAsked()) === undefined);
  expect(boxes).toEqual([expect.stringContaining('not save')]);
  expect(game.errors).toEqual([]);
  await game.page.close();
});
