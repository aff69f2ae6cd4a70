// The film roll: a black cover, a page that moves up over it, and a clock that goes with the song.
import { content } from '#assets';
import { KintarInventory } from '#engine/assets';
import type { KintarInstance } from '#engine/audio';
import { KintarObject } from '#engine/scene';
import { battler, fader, type RoomKey, teleport } from '#framework';
import { renderer } from '#game/core';
import { type CastCard, castCard } from './cards';
import type { Role } from './roles';

/** What a figure shows from some place of its page on. */
interface Change {
  key: Role['key'];
  below: number;
  /** Whether it is for those who were spared, or for the others. */
  isFor: boolean;
  mark: string;
}

export interface Page {
  roles: readonly Role[];
  /** Pixels in a tick. */
  speed: number;
  turns?: readonly Change[];
  /** The scene that follows, and where the picture of it begins. */
  next: RoomKey;
  x: number;
  y: number;
}

export class Reel {
  readonly cover = fader({ alpha: 1 });
  readonly page = new KintarObject({ fill: 0xffffff, fontFamily: content.fKorrisoft });
  #start = renderer.time;

  constructor() {
    renderer.attach('menu', this.page);
  }

  /** Since the song began. */
  get seconds(): number {
    return (renderer.time - this.#start) / 1000;
  }

  /** Plays the song to its end, and counts from now on. */
  async play(song: { instance(of: typeof renderer): KintarInstance }): Promise<void> {
    this.#start = renderer.time;
    await song.instance(renderer).on('stop');
  }

  until(seconds: number): Promise<void> {
    return renderer.when(() => this.seconds >= seconds);
  }

  clear(): void {
    const { page } = this;
    page.objects = [];
    page.position.y = page.velocity.y = page.gravity.y = 0;
  }

  /** Lets everybody of the page pass by. It gathers speed behind the last name, while the next scene is made ready. */
  async roll({ next, roles, speed, turns = [], x, y }: Page, isOver: Promise<unknown>): Promise<void> {
    const { page } = this;
    const cards = new Map<Role['key'], CastCard>(roles.map(role => [role.key, castCard(role, page)]));
    page.attach(...[...cards.values()].map(({ card }) => card));
    page.velocity.y = -speed;
    const changes = turns.map(async ({ below, isFor, key, mark }) => {
      const card = cards.get(key);
      if (!card || card.isSpared !== isFor) return;
      await renderer.when(() => page.position.y < below);
      Object.assign(card.vars, { [mark]: true });
    });
    const last = Math.max(...roles.map(role => role.y));
    await renderer.when(() => page.position.y < -last);
    page.gravity.y = -speed / 10;
    await Promise.all([teleport(next, 'down', x, y, { cutscene: true, fade: false, fast: true }), isOver, ...changes]);
    battler.dumpster();
    this.clear();
  }
}

/** All that is needed to show these. */
export function assetsOf(roles: readonly Role[], name: string): KintarInventory {
  const assets = new KintarInventory(...roles.map(({ key }) => battler.opponentRegistry.of(key).assets));
  assets.name = name;
  return assets;
}
