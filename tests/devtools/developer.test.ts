/*
 * Checks the developer's panel beside the game: opening and closing it, its console for errors,
 * and its pages for rooms, fights, saved values and seen objects. The tests set up a page through
 * ask and then use the real mouse on it, since the clicks themselves are being tested. look tells
 * the state of panel and console, and records what of the errors has reached the browser's store.
 * Each test opens its own game in the shared variable, which is closed after it.
 */
import { afterAll, afterEach, expect, test } from 'vitest';
import { at } from '#game/story';
import { closeBrowser, type Game, openGame, openRun } from '../driver';

let game: Game;

afterEach(() => game.close());
afterAll(closeBrowser);

/** The mouse at a point of the panel, or left of it in the game's picture. */
async function point(x: number, y: number) {
  const { height, left, top, width } = await game.page.evaluate(() =>
    document.getElementById('wrapper')!.getBoundingClientRect().toJSON(),
  );
  // The frame is 960 by 480 units with the panel open: 640 for the picture, then 320 for the
  // panel, whose left edge is x = 0. So x = 160 lies (160 + 640) / 960, or five sixths, across the
  // frame, and x = -300 lies in the picture. With the panel closed, this sum doesn't hold.
  await game.page.mouse.move(left + ((x + 640) * width) / 960, top + (y * height) / 480);
}

async function click(x: number, y: number) {
  await point(x, y);
  await game.page.mouse.down();
  await game.page.mouse.up();
  await game.ticks(1);
}

const DISMISS = [160, 435] as const;

const toggle = () => game.ask(({ panel }) => panel.activate());
const look = () =>
  game.ask(({ game, logician, panel, SAVE }) => ({
    ...{
      active: panel.active,
      page: panel.tab.value,
      console: panel.tab.value === panel.tab.objects.length - 1,
      errored: logician.errored,
      width: game.width,
    },
    developer: game.sprint && SAVE.saveswap,
    listed: logician.error.length,
  }));
/**
 * Nothing stored counts as an empty list. A stored text that isn't valid JSON makes this throw, so
 * it also proves that a damaged list was replaced.
 */
const records = () => game.ask(({ SAVE }) => JSON.parse(SAVE.manager.getItem('ERRORCODE') ?? '[]') as unknown[][]);

test('the panel opens on the page where it was closed, also after a reload, and gives the border back', async () => {
  game = await openRun({ n: { plot: at.cooking } });
  await game.ask(({ borderManager, SAVE }) => {
    SAVE.flag.n.$option_border = 2;
    borderManager.restoreBorder();
  });
  const frame = () => game.ask(({ game }) => [game.framewidth, game.frameheight, game.ratio]);
  const before = await frame();
  await toggle();
  await game.ask(({ panel }) => panel.tab.switch(1));
  expect(await look()).toMatchObject({ active: true, developer: true, page: 1, width: 960 });
  // Without this check, a border that never changed would pass the comparison after closing.
  expect(await frame()).not.toEqual(before);
  await toggle();
  expect(await look()).toMatchObject({ active: false, developer: false, width: 640 });
  expect(await frame()).toEqual(before);
  expect(game.page.url()).not.toContain('developer');
  await toggle();
  expect(await look()).toMatchObject({ active: true, page: 1 });
  await game.reload(true);
  expect(await look()).toMatchObject({ active: true, developer: true });
});

test('an error shows the console, which makes nobody a developer, and is dismissed with a click', async () => {
  game = await openRun({ s: { name: 'Ada' } });
  await game.ask(({ events, renderer }) => {
    renderer.on('tick', () => {
      throw new Error('on every tick');
    });
    events.on('step', () => {
      throw 'a plain text';
    });
  });
  await game.ticks(60);
  // The error has opened the panel by itself. Asking for it now must neither close it nor switch
  // the developer's tools on.
  await toggle();
  // Sixty ticks have thrown the same error, yet it is listed once.
  expect(await look()).toMatchObject({ active: true, developer: false, errored: true, listed: 1, console: true });
  expect(game.page.url()).not.toContain('developer');
  const [record, ...others] = await records();
  expect(others).toEqual([]);
  // Only the first and the last part are really checked, the message and the saved run. What lies
  // between is compared with itself, as it may differ from one run to another.
  expect(record).toEqual([
    expect.stringContaining('on every tick'),
    ...record.slice(1, -1),
    JSON.stringify({ s: { name: 'Ada' } }),
  ]);

  // The game can be played meanwhile.
  await game.hold('ArrowDown', 5);
  expect(await look()).toMatchObject({ listed: 2 });
  // The newest error stands first. It comes from the step handler, which had no reason to run
  // before the player walked.
  expect((await records()).map(([line]) => line)).toEqual(['a plain text', record[0]]);
  // The handler has to go before the click, for the tick that follows would throw again and bring
  // the console back.
  await game.ask(({ renderer }) => {
    delete renderer.events.tick;
  });
  await click(...DISMISS);
  expect(await look()).toMatchObject({ active: false, errored: false, page: 0, width: 640 });
});

test('errors before the panel is ready wait for it, and a store that is full or damaged makes no new ones', async () => {
  // The stored list of errors is broken on purpose. Just one error is expected below, so reading
  // that list mustn't add a second.
  game = await openGame({ store: { MODSCRIPT: '{}', ERRORCODE: '[[' } });
  await game.start();
  expect(await look()).toMatchObject({ active: true, errored: true, listed: 1, console: true });
  expect(await records()).toHaveLength(1);
  await click(...DISMISS);

  await game.ticks(60);
  await game.page.evaluate(() => {
    // Each size has its own key, so those that fit add up. A size that doesn't fit throws and is
    // passed over, and the next, half as large, is tried, until not even one more character goes
    // in.
    for (let size = 2 ** 23; size >= 1; size /= 2)
      try {
        localStorage.setItem(`filling${size}`, 'x'.repeat(size));
      } catch {}
    setTimeout(() => reportError('full'));
  });
  await game.ticks(60);
  // One error from the start and the new one make 2. Failing to store the new one mustn't be
  // listed as a third, and the list stored before has to stay readable.
  expect(await look()).toMatchObject({ active: true, listed: 2 });
  expect(await records()).toHaveLength(1);
});

test('rooms and fights are a click away, but never two at once', async () => {
  // Its door is heard wherever one goes from there.
  game = await openRun({ s: { room: 's_gribbroom' } });
  const ACTION = 116;
  await toggle();
  await game.ask(({ godhome, panel }) => {
    panel.tab.switch(1);
    godhome.room = 's_start';
    godhome.group = godhome.groups.find(([key]) => key === 'tadrookSebbly')!;
  });
  await click(160, ACTION);
  // The second click comes while the first is still being carried out, and has to be ignored.
  await click(160, ACTION);
  await game.until(({ game, renderer }) => game.movement && renderer.alpha.value === 1);
  expect(await game.ask(({ game }) => game.room)).toBe('s_start');

  const START = ACTION + 116;
  await click(160, START);
  // Neither another fight nor a change of room may begin while the first fight is being opened.
  // Later, one group with two opponents shows that no click got through.
  for (const y of [START, ACTION]) await click(160, y);
  await game.until(({ atlas }) => atlas.target === 'battlerAdvanced');
  await click(160, START);
  expect(await game.ask(({ battler }) => [battler.groups.length, battler.volatile.length])).toEqual([1, 2]);
  await game.ask(({ events }) => void events.fire('exit'));
  await game.until(({ battler, game }) => !battler.active && game.movement);
  await click(160, START);
  await game.until(({ battler }) => battler.active);
  expect(game.errors).toEqual([]);
});

test('saved values and items are edited, and an answer that says nothing changes nothing', async () => {
  game = await openRun({ n: { base_attack: 3 }, s: { name: 'Ada' } });
  await toggle();
  const edit = async (domain: 'dataNumber' | 'dataString' | 'flagNumber', key: string, ...answers: string[]) => {
    await game.ask(
      ({ historian, panel }, { domain, key }) => {
        panel.tab.switch(2);
        historian.open(domain);
        historian.select(historian.info[domain].findIndex(entry => entry.key === key));
      },
      { domain, key },
    );
    // The page gets a tick to follow the selection before it is clicked.
    await game.ticks(1);
    // Answers have to be waiting before the click that brings up the question. With none given, as
    // for the name at first, the value has to stay.
    game.answers.push(...answers);
    await click(160, 355);
  };
  const values = () =>
    game.ask(({ frontEnder, rng, SAVE }) => [SAVE.data.s.name, rng.attack.value, frontEnder.volumeMusic]);
  const before = await values();
  await edit('dataString', 'name');
  for (const nothing of ['three', 'NaN']) await edit('dataNumber', 'base_attack', nothing);
  expect(await values()).toEqual(before);
  await edit('dataString', 'name', 'Ode');
  // The text is read as a whole number literal, spaces and all: " 0x10 " gives 16, where reading
  // digits only up to the x would give 0.
  await edit('dataNumber', 'base_attack', ' 0x10 ');
  await edit('flagNumber', '$option_music', '.25');
  // The option says how much is taken away from the volume: 1 - 0.25 = 0.75.
  expect(await values()).toEqual(['Ode', 16, 0.75]);

  const items = await game.ask(({ itemEntries, nextItem, prevItem, SAVE }) => {
    const { inventory } = SAVE.storage;
    // Slot 0 is stepped once, slot 1 twice, and so on, so the slots end up with entries 1, 2, 3 up
    // to 8. Entry 0 stands for no item: stepping slot 0 back from entry 1 empties it, and the
    // others move up.
    for (let slot = 0; slot < inventory.capacity; slot++) for (let step = 0; step <= slot; step++) nextItem(slot);
    const full = inventory.contents;
    prevItem(0);
    return { entries: itemEntries().slice(1, 9), full, rest: inventory.contents };
  });
  expect(items.full).toEqual(items.entries);
  expect(items.rest).toEqual(items.entries.slice(1));
});

test('what is seen can be looked into, and the player be dragged about', async () => {
  game = await openRun({ s: { room: 'w_start', _code: '§mystify=x§' } });
  await toggle();
  await game.ask(({ inspector, panel, player, renderer }) => {
    panel.tab.switch(3);
    inspector.path = [2];
    inspector.index = renderer.layers.main.list.indexOf(player);
  });
  await game.ticks(2);
  const place = () => game.ask(({ player }) => player.position.value());
  const { x, y } = await place();
  await point(-300, 200);
  await game.page.mouse.down();
  await point(-200, 240);
  // The mouse went 100 to the right and 40 down in units of the frame. The picture shows the room
  // at twice its size, so the player moves by half of that.
  expect(await place()).toEqual({ x: x + 50, y: y + 20 });
  // Letting go of the mouse outside the frame counts, too: the player doesn't follow it any more.
  await game.page.mouse.move(480, 2);
  await game.page.mouse.up();
  const end = await place();
  await point(-100, 100);
  expect(await place()).toEqual(end);

  const read = () => game.ask(({ inspector }) => inspector.reportText.content);
  expect(await read()).toMatch(/^KintarPlayer \(2\.\d+\)\nObjects: \[2\]\n/);
  await game.ask(({ battler, groups, inspector, panel, player }) => {
    inspector.leave();
    panel.tab.switch(0);
    void battler.encounter(player, groups.tadrookSebbly, { notify: false });
  });
  const pages: string[] = [];
  // Six pages are read before the fight and six during it, so pages[0] and pages[6] are the first
  // of each round.
  for (const fights of [false, true]) {
    await game.until(({ battler }, fights) => battler.active === fights, fights);
    for (let page = 0; page < 6; page++) {
      await game.press('Tab');
      pages.push(await read());
    }
  }
  expect(pages[0]).toContain('Room: w_start');
  // The \2 repeats the number before the slash, so the opponent must have full HP, whatever its
  // amount is.
  expect(pages[6]).toMatch(/Group: tadrookSebbly\n(.|\n)*Tadrook - HP (\d+) \/ \2 >.* \[A\]/);
  expect(pages[2]).toContain('_code§fill=#ffffff§: ');
  // Codes between two § signs take no room on the screen, so they are removed before a line is
  // measured; 78 characters are the most allowed.
  for (const line of pages.join('\n').split('\n')) expect(line.replace(/§[^§]*§/g, '').length).toBeLessThan(79);
  // The saved _code looks like such a code itself. It mustn't reach the report as it is, or a
  // saved value could change how the page is drawn.
  expect(pages.join()).not.toContain('mystify');
  expect(game.errors).toEqual([]);
});
