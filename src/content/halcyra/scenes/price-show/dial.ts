// How the player says a number.
import { content, sounds } from '#assets';
import { KintarText } from '#engine/text';
import { menuBox } from '#framework';
import { keys, renderer } from '#game/core';
import { halcyraText } from '../../text';

const text = halcyraText.a_halcyra.story;

const MOST = 10_000;

/** The longer an arrow is held, the farther each tick turns. */
const paces: readonly [held: number, step: number][] = [
  [3000, 8],
  [2000, 4],
  [1000, 2],
  [400, 1],
];

const arrows = [
  { key: keys.leftKey, way: -1 },
  { key: keys.rightKey, way: 1 },
] as const;

/**
 * One press moves the number by one, and holding the arrow moves it on with the ticks of the box.
 * The dial is on screen from construction until `close`.
 */
export class Dial {
  value = 0;
  readonly #words = new KintarText({
    fill: 0xffffff,
    fontFamily: content.fKorrimono,
    fontSize: 16,
    position: { x: 11, y: 9 },
    spacing: { x: 0, y: 5 },
    stroke: -1,
  });
  readonly #box = menuBox(32, 358, 566, 102, 6, { objects: [this.#words] });
  readonly #release: (() => void)[];
  #held: { since: number; way: number } | undefined;

  constructor() {
    this.#release = arrows.map(({ key, way }) => {
      const press = () => {
        // Held together with that key, an arrow is a command.
        if (keys.altKey.active()) return;
        this.#held = { since: renderer.time, way };
        this.#turn(way);
      };
      const letGo = () => {
        // The arrow pressed last wins: if right goes down while left is held, letting go of left
        // doesn't stop the turning to the right.
        if (this.#held?.way === way) this.#held = undefined;
      };
      key.on('down', press);
      key.on('up', letGo);
      return () => {
        key.off('down', press);
        key.off('up', letGo);
      };
    });
    this.#box.on('tick', this.#goOn);
    // `#turn` draws only when the number changes, so the starting 0 has to be drawn here.
    this.#show();
    renderer.attach('menu', this.#box);
  }

  #goOn = (): void => {
    const held = this.#held;
    if (!held) return;
    // The longest time comes first in `paces`, so the first match is the fastest: left held for
    // 2500 ms gives -4 a tick. Up to 400 ms nothing matches, and a short tap counts once.
    const pace = paces.find(([after]) => renderer.time - held.since > after);
    if (pace) this.#turn(held.way * pace[1]);
  };

  #turn(way: number): void {
    const value = Math.min(Math.max(this.value + way, 0), MOST);
    // At 0 or `MOST`, pushing further makes no sound.
    if (value === this.value) return;
    this.value = value;
    sounds.menu.instance(renderer);
    this.#show();
  }

  #show(): void {
    this.#words.content = text.moneyHelper.replace('$(x)', String(this.value));
  }

  /** Takes the number as it stands. */
  close(): number {
    // The keys outlive the dial, so its handlers must be taken off them.
    for (const release of this.#release) release();
    renderer.detach('menu', this.#box);
    return this.value;
  }
}
