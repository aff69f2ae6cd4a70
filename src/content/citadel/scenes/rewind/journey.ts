// Two ways along a road: to the sun, and to what is left of it.
import { music, sounds } from '#assets';
import { picture } from '#content/common';
import { fadeIn, fadeOut } from '#content/common/stage';
import { KintarImageUtils } from '#engine/assets';
import { KintarRectangle } from '#engine/scene';
import { fader } from '#framework';
import { renderer } from '#game/core';
import { hyper, twAssets2, twAssets16 } from '../../battles';
import { citadelText } from '../../text';
import { hear } from './hear';
import { Road } from './road';

const text = citadelText.a_citadel.flower;
const LENGTH = 1500;
const BACK = 900;

/** The six, as they once came: they stand beside the road and look at the sun. */
const guests = ['Patience', 'Bravery', 'Integrity', 'Perserverance', 'Kindness', 'Justice'] as const;

/** Where the words stand on the way: at the feet of whoever walks. */
const FOOT = 228;

/** Says the next lines whenever the walker has come so much farther. */
class Reader {
  #next = 0;
  #speech: Promise<void> | undefined;

  constructor(
    readonly pages: readonly string[][],
    readonly length: number,
  ) {
    hyper.text.position.y = FOOT;
  }

  listen(z: number): void {
    if (!this.#speech && z >= 40 + ((this.length - 200) * this.#next) / this.pages.length) this.#read(this.#next);
  }

  /** Whoever has run hears the last page all the same. */
  async end(): Promise<void> {
    await this.#speech;
    if (this.#next < this.pages.length) await this.#read(this.pages.length - 1);
    hyper.text.position.y = 40;
  }

  async #read(page: number): Promise<void> {
    if (page >= this.pages.length) return;
    this.#next = page + 1;
    this.#speech = hear(...this.pages[page]);
    await this.#speech;
    this.#speech = undefined;
  }
}

/** To the sun. */
export async function walkToSun(isFirst: boolean): Promise<void> {
  await twAssets2.load();
  const { fg, sun } = hyper;
  const song = fadeIn(music.terror, 2000);
  const rumble = sounds.deeploop2.instance(renderer);
  const reader = new Reader(isFirst ? text.road : text.roadAgain, LENGTH);
  const night = new KintarRectangle({ fill: 0, size: { x: 320, y: 240 } });
  Object.assign(sun.metadata, { z: LENGTH + 10 });
  const road = new Road({
    length: LENGTH,
    road: 0x2a2430,
    edge: 0xffffff,
    things: [
      sun,
      ...guests.map((guest, index) =>
        picture(`iocHumans${guest}Up`, {
          anchor: { x: 0, y: 1 },
          metadata: { x: index % 2 ? 132 : -132, y: 112, z: 260 + index * 190, s: 1.1 },
        }),
      ),
    ],
    follow(z, share, x) {
      reader.listen(z);
      sun.metadata.x = x;
      const glow = KintarImageUtils.gradient(0xffffff, 0xff0000, share);
      road.tint = glow;
      sun.tint = 0xffffff;
      night.fill = KintarImageUtils.gradient(0, 0x3a0000, share);
      renderer.shake.value = share;
      renderer.speed.value = 1 - share / 4;
      rumble.gain.value = share;
      fg.alpha.value = share / 4;
    },
  });
  renderer.attach('menu', night, road, fg);
  const cover = fader({ alpha: 1 });
  await cover.alpha.modulate(renderer, 1000, 0);
  await road.walk();
  await reader.end();
  cover.fill = 0xffffff;
  await Promise.all([cover.alpha.modulate(renderer, 1200, 1), fadeOut(song, 1200), fadeOut(rumble, 1200)]);
  renderer.detach('menu', night, road, fg, cover);
  road.detach(sun);
  sun.position.set(160, 40);
  sun.scale.set(1);
  sun.priority.value = 1002;
  sun.tint = 0xffffff;
  fg.alpha.value = renderer.shake.value = 0;
  renderer.speed.value = 1;
  twAssets2.unload();
}

/** To a small light, which sinks as one comes near. */
export async function walkToLight(): Promise<void> {
  const cover = fader({ alpha: 1, fill: 0xffffff });
  await twAssets16.load();
  const wind = fadeIn(sounds.wind, 2000);
  const reader = new Reader(text.count, BACK);
  const night = new KintarRectangle({ fill: 0x05060c, size: { x: 320, y: 240 } });
  const light = picture('iooCArchiveLight', {
    active: true,
    anchor: 0,
    metadata: { x: 0, y: -150, z: BACK + 40, s: 2.5 },
  });
  const road = new Road({
    length: BACK,
    road: 0,
    edge: 0xffffff,
    things: [light],
    follow(z, share, x) {
      reader.listen(z);
      light.metadata.x = x;
      light.metadata.y = -150 + 190 * share;
      wind.gain.value = sounds.wind.gain * (1 - share / 2);
    },
  });
  renderer.detach('menu', cover);
  renderer.attach('menu', night, road, cover);
  await cover.alpha.modulate(renderer, 2500, 0);
  await road.walk();
  await reader.end();
  cover.fill = 0;
  await Promise.all([cover.alpha.modulate(renderer, 1500, 1), fadeOut(wind, 1500)]);
  renderer.detach('menu', night, road, cover);
  twAssets16.unload();
}
