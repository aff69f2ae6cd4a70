// Floors that have to be remembered: a button in each column, shown one after the other.
import { sounds } from '#assets';
import { blink, held, pictureOf, sayBelow, still, tagged } from '#content/common/stage';
import type { PlainPoint } from '#engine/core';
import type { KintarAnimation } from '#engine/scene';
import { player } from '#framework';
import { game, renderer, rng } from '#game/core';
import { SAVE } from '#game/save';
import { phase } from '../../stage/phase';
import { lowerPylons, showLowered } from '../../stage/pylons';

/**
 * The gap runs from one button lighting up to the next and includes the 250 ms that a button stays
 * lit, so it must not be smaller than 250.
 */
interface BoardOptions {
  room: 'w_puzzle1' | 'w_puzzle3';
  columns: number;
  /** The plot value that solving the puzzle sets. */
  solved: number;
  /** Between two buttons of the demonstration, in milliseconds. */
  gap: number;
  /** Where the player is put after a wrong step. */
  back: PlainPoint;
  /** What there is to say about the switch afterwards. */
  afterwards: () => string[];
}

const ROWS = 4;

/** What the buttons and the switch show. */
const button = { dark: 0, lit: 1, right: 2, solved: 3, wrong: 4, wrongToo: 5, idle: 6 };
const lever = { ready: 0, busy: 1 };

/**
 * The pictures themselves hold the state: a button can be pressed only while its frame is idle,
 * and the switch starts a demonstration only while its frame is ready. Progress lies in
 * `#pressed`, which a wrong step or a new demonstration empties.
 */
export class Board {
  readonly #options: BoardOptions;
  #active = false;
  #shown = false;
  /** By column and row. */
  #buttons: KintarAnimation[][] = [];
  /**
   * The right row for each column, as an index into that column's list in `#buttons`.
   */
  #sequence: number[] = [];
  #pressed: KintarAnimation[] = [];

  constructor(options: BoardOptions) {
    this.#options = options;
  }

  get #isSolved(): boolean {
    return SAVE.data.n.plot >= this.#options.solved;
  }

  /**
   * Can be called again and again: a solved board shows its pylons lowered each time, while
   * `#active` lets the rest run once, so that no second watcher starts and the sequence stays.
   */
  setUp(): void {
    if (this.#isSolved) showLowered(this.#tag('pylon'));
    if (this.#active) return;
    this.#active = true;
    if (this.#isSolved) return;
    // A button belongs to the column whose number begins one of its tags. Column 1 would also take
    // a tag beginning with 10, so this holds for up to ten columns.
    this.#buttons = Array.from({ length: this.#options.columns }, (_, column) =>
      tagged(this.#tag('button'))
        .filter(({ metadata }) => metadata.tags!.some(tag => tag.startsWith(String(column))))
        .map(pictureOf),
    );
    for (const picture of this.#buttons.flat()) picture.index = button.idle;
    this.#choose();
    void this.#watch();
  }

  async useSwitch(): Promise<void> {
    if (this.#isSolved) await held(() => sayBelow(...this.#options.afterwards()))();
    else await this.#demonstrate();
  }

  #tag(part: 'button' | 'pylon' | 'switch') {
    return `${this.#options.room}_${part}` as const;
  }

  #choose(): void {
    this.#sequence = this.#buttons.map(() => rng.overworld.int(ROWS));
  }

  /** Shows which buttons to step on. A player who watches again has others to remember. */
  async #demonstrate(): Promise<void> {
    const handle = pictureOf(tagged(this.#tag('switch'))[0]);
    if (handle.index !== lever.ready) return;
    handle.index = lever.busy;
    sounds.switch.instance(renderer);
    // Pressed buttons go back to idle first, or the check in the loop would break off at the first
    // of them.
    for (const picture of this.#pressed.splice(0)) picture.index = button.idle;
    if (this.#shown) this.#choose();
    this.#shown = true;
    await renderer.pause(200);
    for (const [column, row] of this.#sequence.entries()) {
      const pictures = this.#buttons[column];
      // The demonstration stops when the player leaves, or steps on the buttons.
      if (game.room !== this.#options.room || pictures.some(({ index }) => index !== button.idle)) break;
      sounds.noise.instance(renderer);
      pictures[row].index = button.lit;
      await renderer.pause(250);
      if (pictures[row].index === button.lit) pictures[row].index = button.idle;
      // A gap of 450 leaves 200 ms of darkness here, so five columns take 200 + 5 × 450 = 2450 ms
      // in all. A gap of 250 leaves none.
      await renderer.pause(this.#options.gap - 250);
    }
    handle.index = lever.ready;
  }

  async #watch(): Promise<void> {
    while (!this.#isSolved) {
      await renderer.on('render');
      if (game.room === this.#options.room && game.movement) this.#step();
    }
  }

  #step(): void {
    for (const [column, pictures] of this.#buttons.entries()) {
      const row = pictures.findIndex(
        ({ position: { x, y } }) => Math.abs(x - player.x) < 7 && Math.abs(y - player.y) <= 10,
      );
      if (row === -1) continue;
      // A button that is lit or already right is ignored, so standing on it doesn't press it again
      // with every frame.
      if (pictures[row].index === button.idle) this.#press(column, row);
      return;
    }
  }

  #press(column: number, row: number): void {
    const picture = this.#buttons[column][row];
    this.#pressed.push(picture);
    sounds.noise.instance(renderer);
    // The columns may be taken in any order. A right button is no longer idle and can't count
    // twice, so as many presses as columns means that each column has its right one.
    if (row !== this.#sequence[column]) void this.#fail();
    else if (this.#pressed.length === this.#sequence.length) void this.#solve();
    else picture.index = button.right;
  }

  async #solve(): Promise<void> {
    // Set before the first pause, so that `#watch` ends and judges no further step.
    SAVE.data.n.plot = this.#options.solved;
    for (const picture of this.#pressed) picture.index = button.solved;
    void lowerPylons(this.#tag('pylon'));
    await renderer.pause(350);
    sounds.noise.instance(renderer).rate.value = 1.2;
    for (const picture of this.#buttons.flat()) picture.index = button.dark;
  }

  async #fail(): Promise<void> {
    // `splice` hands over the pressed buttons, the wrong one among them, and clears the progress
    // at once.
    void this.#blink(this.#pressed.splice(0));
    await still(() => phase(850, this.#options.back));
  }

  async #blink(pictures: readonly KintarAnimation[]): Promise<void> {
    const show = (index: number) => {
      for (const picture of pictures) picture.index = index;
    };
    await blink(show, [button.wrong, button.wrongToo], button.idle);
    sounds.noise.instance(renderer);
  }
}
