import { mkdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { type Browser, chromium, type Page } from 'playwright';
import { inject } from 'vitest';
import { chromiumFlags, findChromium } from '../../tools/chromium.mjs';

interface GameClock {
  run(limit: number, done?: () => unknown): Promise<number>;
}

declare global {
  interface Window {
    gameClock: GameClock;
  }
}

export interface GameOptions {
  /** Launch parameters, as they stand in the address. */
  params?: Record<string, string>;
  /** What the browser's store holds before the page loads. */
  store?: Record<string, string>;
  /** The page to open; the game's own by default. */
  path?: string;
}

const pictures = fileURLToPath(new URL('../../.cache/pictures/', import.meta.url));
let browser: Browser | undefined;

/**
 * Opens the served game with its clock in the test's hands: nothing moves until the test lets ticks pass, and then
 * thousands of them run a second. Waiting scenes go on exactly as at 60 frames a second.
 */
export async function openGame({ params = {}, store = {}, path = '' }: GameOptions = {}) {
  browser ??= await chromium.launch({ executablePath: findChromium(), args: chromiumFlags });
  const page = await browser.newPage({ viewport: { width: 960, height: 540 } });
  const game = new Game(page);
  await page.addInitScript({ path: fileURLToPath(new URL('clock.js', import.meta.url)) });
  await page.addInitScript(entries => {
    for (const [key, value] of Object.entries(entries)) if (!(key in localStorage)) localStorage.setItem(key, value);
  }, store);
  await page.goto(`${inject('address')}${path}?${new URLSearchParams(params)}`, { waitUntil: 'load' });
  return game;
}

/** Ends the browser that this test file used. */
export async function closeBrowser() {
  await browser?.close();
  browser = undefined;
}

export class Game {
  /** What the page wrote to its console, and what went wrong in it. */
  readonly lines: string[] = [];
  readonly errors: string[] = [];

  constructor(readonly page: Page) {
    page.on('console', line => this.lines.push(line.text()));
    page.on('pageerror', error => this.errors.push(error.stack ?? error.message));
  }

  /** Lets game ticks pass, 30 to a second. */
  async ticks(count: number) {
    await this.page.evaluate(subticks => window.gameClock.run(subticks), count * 2);
  }

  /** Lets time pass until the page's answer is true; fails when that takes longer than `seconds` of game time. */
  async until<A>(condition: (arg: A) => unknown, arg?: A, seconds = 60) {
    const source = `(${condition})(${JSON.stringify(arg) ?? ''})`;
    const passed = await this.page.evaluate(
      ([code, limit]) => window.gameClock.run(limit, new Function(`return ${code}`) as () => unknown),
      [source, Math.ceil(seconds * 60)] as const,
    );
    if (passed < 0) throw new Error(`Not after ${seconds} s of play: ${condition}\n${this.errors.join('\n')}`);
    return passed / 60;
  }

  /** Presses a key for some ticks and lets go of it. */
  async press(code: string, ticks = 2) {
    await this.hold(code);
    await this.ticks(ticks);
    await this.release(code);
    await this.ticks(1);
  }

  hold = (code: string) => this.key('keydown', code);
  release = (code: string) => this.key('keyup', code);

  private key(type: string, code: string) {
    return this.page.evaluate(
      event => void dispatchEvent(new KeyboardEvent(event.type, { code: event.code, bubbles: true, cancelable: true })),
      { type, code },
    );
  }

  /** Draws the present moment and keeps it as a picture for a person to look at. */
  async picture(name: string) {
    mkdirSync(pictures, { recursive: true });
    await this.ticks(1);
    const path = `${pictures}${name}.png`;
    await this.page.screenshot({ path });
    return path;
  }

  close = () => this.page.close();
}
