import { mkdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { type Browser, type BrowserContext, chromium, type Page } from 'playwright';
import { inject } from 'vitest';
import type { Face } from '#engine/scene';
import type { RoomKey } from '#framework';
import type { ModdingInterface } from '../../src/boot/modding-interface';
import { chromiumFlags, findChromium } from '../../tools/chromium.mjs';
import { nextFrame } from './film';

interface GameClock {
  run(limit: number, done?: () => unknown): Promise<number>;
  key(type: 'keydown' | 'keyup', code: string): void;
}

declare global {
  interface Window {
    gameClock: GameClock;
  }
}

export interface GameOptions {
  /** Launch parameters, as they stand in the address. */
  params?: Record<string, string>;
  /** What the browser's store holds before the page loads. A language has been chosen, unless it is empty here. */
  store?: Record<string, string>;
  /** What the player answers to the browser's own boxes, one after the other. Others are dismissed. */
  answers?: string[];
  /** The page to open; the game's own by default. */
  path?: string;
  /** Opens it on a phone with a screen of this size. */
  phone?: { width: number; height: number };
}

export type Way = 'Down' | 'Left' | 'Right' | 'Up';

const pictures = fileURLToPath(new URL('../../.cache/pictures/', import.meta.url));
export const LANGUAGE = 'UNIVERSAL:s:$option_language';
/** How long a game may take to start, in milliseconds of the real clock. */
const PATIENCE = 120_000;

/** The browser of this thread, which runs one test file after the other. */
let browser: Promise<Browser> | undefined;
/** Games that run side by side share no store, so each page has a window of its own. */
const windows = new Set<BrowserContext>();
/** Pages whose games are over. The next game starts there in two thirds of the time. */
const free: Page[] = [];

/**
 * Opens the served game with its clock in the test's hands: nothing moves until the test lets ticks pass, and then
 * thousands of them run a second. Waiting scenes go on exactly as at 60 frames a second.
 */
export async function openGame({ params = {}, store = {}, answers = [], path = '', phone }: GameOptions = {}) {
  // A browser may die between two files, when the machine is short of memory.
  let page = phone ? undefined : free.pop();
  if (!page || page.isClosed()) {
    page = await newPage(phone);
    await page.addInitScript({ path: fileURLToPath(new URL('clock.js', import.meta.url)) });
  }
  await fill(page, { [LANGUAGE]: '"default"', ...store });
  const game = new Game(page, answers, !phone);
  await page.goto(`${inject('address')}${path}?${new URLSearchParams(params)}`, { waitUntil: 'load' });
  return game;
}

/** A page with nothing in it but a filled store. */
export async function openPage(store: Record<string, string>): Promise<Page> {
  const page = await newPage();
  await fill(page, store);
  return page;
}

async function newPage(phone?: GameOptions['phone']): Promise<Page> {
  // Tests hardly draw anything, and most of that time would go into compositing without a real GPU.
  const args = [...chromiumFlags, '--disable-gpu-compositing'];
  if (browser && !(await browser).isConnected()) browser = undefined;
  browser ??= chromium.launch({ executablePath: findChromium(), args });
  const device = phone
    ? { hasTouch: true, isMobile: true, viewport: phone }
    : { viewport: { width: 960, height: 540 } };
  const window = await (await browser).newContext(device);
  windows.add(window);
  const page = await window.newPage();
  // The test's own limit ends what hangs, however busy the machine is.
  page.setDefaultTimeout(0);
  return page;
}

async function fill(page: Page, store: Record<string, string>) {
  await page.goto(`${inject('address')}store`);
  await page.evaluate(entries => {
    localStorage.clear();
    sessionStorage.clear();
    for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value);
  }, store);
}

/** Goes on with a saved run, or begins a new one, without the title and the choice of a language before it. */
export async function openRun(run: object = {}, options: GameOptions = {}) {
  const game = await openGame({
    ...options,
    params: { fast: '', namespace: 'DEDUZOREV' },
    store: { DEDUZOREV: JSON.stringify(run) },
  });
  await game.start();
  return game;
}

/** Ends what a test file has left open. The browser and one page stay for the next file. */
export async function closeBrowser() {
  const [page] = free.splice(0);
  if (page) free.push(page);
  for (const window of windows) {
    if (window === page?.context()) continue;
    windows.delete(window);
    await window.close();
  }
}

/** The code of a call in the page: functions from here are sent there as text. */
const call = (fn: (...args: never[]) => unknown, arg: unknown) => `(${fn})(game, ${JSON.stringify(arg)})`;

export class Game {
  /** The last line of text that has a picture in the film. */
  #filmed = '';
  /** What the page wrote to its console, and what went wrong in it. */
  readonly lines: string[] = [];
  readonly errors: string[] = [];

  constructor(
    readonly page: Page,
    readonly answers: string[],
    /** Whether another game may run in the page when this one is over. */
    readonly reusable: boolean,
  ) {
    page.on('console', line => {
      // The style that a line is written in stands between its pattern and its text.
      const text = line.text().replace(/^%c%s .*?;padding:\S+ \S+ /, '');
      if (text.startsWith('[vite]')) return;
      this.lines.push(text);
      if (line.type() === 'error') this.errors.push(text);
    });
    page.on('pageerror', error => this.errors.push(error.stack ?? error.message));
    page.on('dialog', box => {
      // The browser asks this before it leaves a page with unsaved changes.
      if (box.type() === 'beforeunload') return box.accept();
      const answer = this.answers.shift();
      return answer === undefined ? box.dismiss() : box.accept(answer);
    });
  }

  /** Runs a function in the page with all parts of the game, and gives its answer. It sees nothing of the test but `arg`. */
  ask<Answer, Arg>(question: (game: ModdingInterface, arg: Arg) => Answer, arg?: Arg): Promise<Awaited<Answer>> {
    return this.inPage(call(question, arg));
  }

  /** Lets the game start, until it runs or shows a screen on which the player has to choose something. */
  async start() {
    await this.draw(false);
    // Counted in real time: a busy browser needs seconds to load the game, in which game time runs past in a moment.
    const limit = Date.now() + PATIENCE;
    // Leaves out the canvases of the touch stick, which is always there, and of the panel that an early error opens.
    const isThere = ({ game, panel }: ModdingInterface) =>
      game.active || document.querySelectorAll('canvas:not(#joystick *)').length > Number(panel.active);
    while ((await this.within(1, isThere)) === undefined)
      if (Date.now() > limit) throw new Error(`The game doesn't start.\n${this.errors.join('\n')}`);
    await this.ticks(10);
  }

  /** Has the game load itself anew, as it does after an import or at its end; `fast` leaves out the title. */
  async reload(fast = false) {
    const loaded = this.page.waitForEvent('load');
    // The page may reload before it answers.
    await this.ask(({ reload }, fast) => reload(fast), fast).catch(() => {});
    await loaded;
    await this.start();
  }

  /** Lets game ticks pass, 30 to a second. */
  async ticks(count: number) {
    await this.page.evaluate(subticks => window.gameClock.run(subticks), count * 2);
  }

  /** Lets time pass until the game's answer is true; fails when that takes longer than `seconds` of game time. */
  async until<Arg>(condition: (game: ModdingInterface, arg: Arg) => unknown, arg?: Arg, seconds = 60) {
    const passed = await this.within(seconds, condition, arg);
    if (passed === undefined)
      throw new Error(`Not after ${seconds} s of play: ${condition}\n${this.errors.join('\n')}`);
    return passed;
  }

  /** Does the same, and gives nothing when it takes longer. */
  async within<Arg>(seconds: number, condition: (game: ModdingInterface, arg: Arg) => unknown, arg?: Arg) {
    const limit = Math.ceil(seconds * 60);
    const passed: number = await this.inPage(`gameClock.run(${limit}, () => ${call(condition, arg)})`);
    return passed < 0 ? undefined : passed / 60;
  }

  private inPage<Answer>(code: string): Promise<Answer> {
    const parts = '/src/boot/modding-interface.ts';
    return this.page.evaluate(`import('${parts}').then(({ moddingInterface: game }) => ${code})`);
  }

  /** Presses keys one after the other, each for two ticks. */
  async press(...codes: string[]) {
    for (const code of codes) {
      if (process.env.FILM && code === 'KeyZ') await this.film();
      await this.page.evaluate(async code => {
        window.gameClock.key('keydown', code);
        await window.gameClock.run(4);
        window.gameClock.key('keyup', code);
        await window.gameClock.run(2);
      }, code);
    }
  }

  /** Waits until the line that is being typed is complete, so that a key leads on from it, and gives it. */
  async read() {
    await this.until(({ typer }) => typer.mode === 'idle' && typer.autonext === 0);
    return this.ask(({ game }) => game.text);
  }

  /** Holds a key for so many ticks, or until it is released. */
  async hold(code: string, ticks?: number) {
    await this.page.evaluate(code => window.gameClock.key('keydown', code), code);
    if (ticks === undefined) return;
    await this.ticks(ticks);
    await this.release(code);
  }

  release = (code: string) => this.page.evaluate(code => window.gameClock.key('keyup', code), code);

  /**
   * Brings the player into a room as a door does, without the way there. They can walk then, unless a scene that begins as
   * they come in holds them.
   */
  async skipTo(room: RoomKey, face: Face, x: number, y: number) {
    const door = [room, face, x, y] as const;
    await this.ask(({ teleport, world }, door) => void teleport(...door, world), door);
    await this.until(({ game, teleporter }, room) => game.room === room && !teleporter.active, room);
  }

  /** Walks straight on until the game's answer is true: if nothing is asked, until something holds the player. */
  async walkOn<Arg>(
    way: Way,
    isThere: (game: ModdingInterface, arg: Arg) => unknown = ({ game }) => !game.movement,
    arg?: Arg,
  ) {
    await this.hold(`Arrow${way}`);
    await this.until(isThere, arg).finally(() => this.release(`Arrow${way}`));
  }

  /** Draws the present moment and keeps it as a picture for a person to look at. */
  async picture(name: string) {
    mkdirSync(pictures, { recursive: true });
    await this.draw(true);
    await this.ticks(1);
    const path = `${pictures}${name}.png`;
    await this.page.screenshot({ path });
    await this.draw(false);
    return path;
  }

  /** Keeps a picture of what is said before a key leads on from it, so that people can watch a journey as a film. */
  private async film() {
    const { fights, line, passes } = await this.ask(({ atlas, battler, game, typer }) => {
      const isSaid = atlas.target !== null && atlas.target !== 'battlerAdvanced';
      return {
        fights: battler.active,
        line: isSaid && typer.mode === 'idle' && typer.autonext === 0 ? game.text : '',
        passes: typer.autoread > 0,
      };
    });
    if (line === '' || line === this.#filmed) return;
    this.#filmed = line;
    // After a second, figures that were walking have nearly always arrived. Lines that go on by themselves don't stay that
    // long, and in fights nobody walks.
    if (!fights) await this.ticks(passes ? 8 : 30);
    await this.picture(nextFrame());
  }

  /** Switches drawing on or off. Without it, time passes several times as fast. */
  private draw(drawing: boolean) {
    return this.ask(({ KintarRenderer }, on) => void (KintarRenderer.drawing = on), drawing);
  }

  /** Ends the game. Its page serves the next one: a test that changed more than the game closes `page` instead. */
  async close() {
    if (free.includes(this.page)) return;
    if (!this.reusable) return this.page.close();
    for (const event of ['console', 'pageerror', 'dialog']) this.page.removeAllListeners(event);
    free.push(this.page);
  }
}
