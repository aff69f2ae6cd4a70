// Between two pages one sees somebody go on with their life.
import { Flight, hornkinTrue, type View } from '#content/common';
import { KintarPoint } from '#engine/core';
import type { KintarObject } from '#engine/scene';
import { player } from '#framework';
import { game, renderer } from '#game/core';
import type { LayerName } from '#game/records';
import { FriendCard } from './cards';
import type { Reel } from './reel';

export interface Frame {
  sky: View;
  /** The way the sky and the picture come together, and go again. */
  axis: 'x' | 'y';
  /** Where the sky waits. */
  outside: number;
  /** Where the picture is seen, and where it isn't. */
  seen: number;
  unseen: number;
}

const SLIDE = 1500;

/** The player and Tavrin, who are hidden while the picture shows others. */
const travelers = [player, hornkinTrue];

export class Interlude {
  readonly #things: [layer: LayerName, thing: KintarObject][] = [];
  readonly #sky: Flight;
  readonly region: [KintarPoint, KintarPoint];

  constructor(
    readonly reel: Reel,
    readonly frame: Frame,
  ) {
    const { axis, outside, sky } = frame;
    this.#sky = new Flight(1, sky, { position: { [axis]: outside } });
    const [min, max] = renderer.region;
    this.region = [new KintarPoint(min as KintarPoint), new KintarPoint(max as KintarPoint)];
    renderer.region = this.region;
    for (const somebody of travelers) somebody.alpha.value = 0;
    reel.cover.alpha.value = 0;
    this.add('base', this.#sky);
    void this.#slide(0, frame.seen);
  }

  /** Puts something into the picture until the scene is over. */
  add<Thing extends KintarObject>(layer: LayerName, thing: Thing): Thing {
    this.#things.push([layer, thing]);
    renderer.attach(layer, thing);
    return thing;
  }

  /** Brings in somebody's card. Positions that aren't given are those of the card. */
  show(...details: ConstructorParameters<typeof FriendCard>): FriendCard {
    const card = new FriendCard(...details);
    this.reel.page.attach(card);
    return card;
  }

  #slide(sky: number, picture: number): Promise<unknown> {
    const { axis } = this.frame;
    return Promise.all([
      this.#sky.position.modulate(renderer, SLIDE, { [axis]: sky }),
      ...this.region.map(corner => corner.modulate(renderer, SLIDE, { [axis]: picture })),
    ]);
  }

  /** Ends when the next thing is ready, and the song has got there. */
  async end(ready: Promise<unknown>, seconds: number): Promise<void> {
    const { frame, reel } = this;
    await Promise.all([ready, this.#slide(frame.outside, frame.unseen), reel.until(seconds)]);
    reel.cover.alpha.value = 1;
    for (const somebody of travelers) somebody.alpha.value = 1;
    for (const [layer, thing] of this.#things) renderer.detach(layer, thing);
    reel.clear();
    game.camera = player;
  }
}
