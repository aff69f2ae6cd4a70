// Osbrick's boards, which lie in the road and show the clearing around them, with a wire from tower to tower. Following
// it opens the way.
import { sounds } from '#assets';
import { blink, depower, held, say, unlockPuzzle } from '#content/common/stage';
import type { KintarAnimation } from '#engine/scene';
import { instance } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { brumewickText } from '../../text';
import { lightTowers } from './towers';

const text = brumewickText.a_brumewick;

interface ChipOptions {
  /** The towers in the order of the wire, as far as it runs without a gap. */
  stretches: readonly Stretch[];
  /** What the board shows when the way is open. The two pictures after it flash at a wrong tower. */
  open: number;
  /** The plot value that solving the board sets. */
  solved: number;
  /** Shows where the light has got to when no tower comes next. */
  point?: () => unknown;
}

interface Stretch {
  /** The number of the board's picture before this stretch's first tower. Each tower moves it on by one. */
  from: number;
  towers: readonly string[];
}

export class Chip {
  constructor(readonly options: ChipOptions) {}

  /** What the board shows is how far the player has come. */
  get picture(): KintarAnimation {
    return instance('main', 'puzzlechip')!.picture;
  }

  get isSolved(): boolean {
    return SAVE.data.n.plot >= this.options.solved;
  }

  /** Leaves the way open for a player who has been here. */
  setUp(isOpen = this.isSolved): void {
    if (!isOpen) return;
    unlockPuzzle();
    this.picture.index = this.options.open;
  }

  async touch(tower: string): Promise<void> {
    const { open, point } = this.options;
    const { index } = this.picture;
    if (index > open) return;
    if (index === open) return await say(...text.towerAsleep());
    const { from, towers } = this.#stretch();
    const passed = index - from;
    if (passed >= towers.length) point?.();
    else if (tower === towers[passed]) this.#pass();
    else if (towers.indexOf(tower) < passed && towers.includes(tower)) sounds.noise.instance(renderer);
    else await this.#fail();
  }

  /** Lets the light go on from another place. */
  jump(index: number): void {
    this.picture.index = index;
    this.#show();
  }

  #stretch(): Stretch {
    return this.options.stretches.findLast(({ from }) => from <= this.picture.index)!;
  }

  #pass(): void {
    const { options, picture } = this;
    const { from, towers } = this.#stretch();
    picture.index++;
    this.#show();
    sounds.noise.instance(renderer).rate.value = 1 + (picture.index - from) / 6;
    if (picture.index < from + towers.length) return;
    if (from === options.stretches.at(-1)!.from) this.#solve();
    else options.point?.();
  }

  /** The light runs on to the gate, and everybody watches. */
  #solve = held(async () => {
    while (this.picture.index < this.options.open) {
      await renderer.pause(200);
      this.picture.index++;
    }
    await depower();
    SAVE.data.n.plot = this.options.solved;
  });

  async #fail(): Promise<void> {
    const { picture } = this;
    const { open } = this.options;
    const { from } = this.#stretch();
    sounds.noise.instance(renderer).rate.value = 0.6;
    await blink(frame => (picture.index = frame), [open + 1, open + 2], from);
    this.#show();
  }

  /** Lights the towers that the board shows as passed. */
  #show(): void {
    const { index } = this.picture;
    const passed = this.options.stretches.flatMap(({ from, towers }) => towers.slice(0, Math.max(0, index - from)));
    lightTowers(tower => passed.includes(tower));
  }
}
