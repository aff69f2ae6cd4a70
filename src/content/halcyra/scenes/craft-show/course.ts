// The way to the switch in Vexalon's craft show: ninety seconds, twelve thousand pixels, no floor.
import { fInstruments } from '#assets';
import { picture } from '#content/common';
import type { KintarValueRandom } from '#engine/core';
import { KintarSprite } from '#engine/scene';
import { KintarText } from '#engine/text';
import { player } from '#framework';
import { game, renderer, rooms } from '#game/core';
import { Countdown } from '../../stage/countdown';
import { spire } from '../../stage/sky';
import { halcyraText } from '../../text';
import { BombRain } from './bombs';
import { hangBoosters } from './boosters';
import { Cable } from './cable';
import { Flier } from './flier';

const text = halcyraText.a_halcyra.story;

/** Where the flight begins to count, and where the switch is. */
const START = 530;
export const FINISH = 12_000;

/** The other side of the gap is this wide. During the show nobody gets to see how near it is. */
const OTHER_SIDE = 150;

/** Takes so many pixels off the right end of the room's pictures, or gives them back. */
function hide(width: number): void {
  const { above = [], below = [] } = rooms.of('a_vexalon1').layers;
  for (const [view] of [below, above]) if (view instanceof KintarSprite) view.crop.right += width;
}

const boards = { timer: { home: -101, x: 0 }, progress: { home: 320, x: 219 } };

/** All that the show needs after the cooking. */
export class Course {
  readonly flier = new Flier();
  readonly rings = hangBoosters(this.flier);
  readonly bombs: BombRain;
  readonly cable = new Cable();
  readonly countdown = new Countdown({
    digits: 2,
    position: { x: 66, y: 8 },
    seconds: 90,
    words: () => text.cooker14,
  });
  readonly #region = renderer.region;
  readonly #timer = picture('iooATimer', { objects: [this.countdown], position: { x: boards.timer.home } });
  readonly #progress = picture('iooAProgresser', { position: { x: boards.progress.home } });

  constructor(random: KintarValueRandom) {
    this.bombs = new BombRain(this.flier, random);
    // The spire stays behind with the kitchen.
    spire.metadata.max = this.#region[1].x;
    const share = new KintarText({
      fill: 0xffffff,
      fontFamily: fInstruments,
      fontSize: 14,
      position: { x: 8, y: 8 },
    });
    share.on('tick', () => {
      if (!this.flier.isOver) share.content = text.cooker15.replace('$(x)', String(this.percent).padStart(2, '0'));
    });
    this.#progress.attach(share);
    renderer.attach('below', this.rings);
    renderer.attach('above', this.bombs);
    renderer.attach('below', this.cable);
    hide(OTHER_SIDE);
  }

  /** How much of the way lies behind the player. */
  get percent(): number {
    return Math.round(((Math.max(this.flier.x, START) - START) / (FINISH - START)) * 100);
  }

  showBoards(): void {
    renderer.attach('menu', this.#timer, this.#progress);
    void this.#timer.position.modulate(renderer, 1200, { x: boards.timer.x });
    void this.#progress.position.modulate(renderer, 1200, { x: boards.progress.x });
  }

  async hideBoards(): Promise<void> {
    await Promise.all([
      this.#timer.position.modulate(renderer, 1200, { x: boards.timer.home }),
      this.#progress.position.modulate(renderer, 1200, { x: boards.progress.home }),
    ]);
    renderer.detach('menu', this.#timer, this.#progress);
  }

  /** The player takes off, and the camera goes with them as far as they like. */
  board(): void {
    this.flier.position.set(player);
    renderer.detach('main', player);
    renderer.attach('main', this.flier);
    game.camera = this.flier;
  }

  openSky(): void {
    const [min, max] = this.#region;
    renderer.region = [min, { ...max, x: Infinity }];
  }

  /** Puts the room back as it was, with the player in it. */
  clear(): void {
    hide(-OTHER_SIDE);
    renderer.region = this.#region;
    spire.metadata.max = Infinity;
    if (this.flier.group) {
      player.face = this.flier.face;
      renderer.detach('main', this.flier);
      renderer.attach('main', player);
    } else player.face = 'down';
    renderer.detach('below', this.rings, this.cable);
    renderer.detach('above', this.bombs);
    game.camera = player;
  }
}
