// The player's two ways along a road: to the sun, and to what is left of it.
import { BulgePinchFilter } from 'pixi-filters';
import { music, soundDelay, sounds } from '#assets';
import { figure, picture, sides } from '#content/common';
import { fadeIn, fadeOut } from '#content/common/stage';
import { KintarImageUtils } from '#engine/assets';
import { KintarValue } from '#engine/core';
import { FEET, KintarObject, KintarRectangle } from '#engine/scene';
import { fader } from '#framework';
import { renderer } from '#game/core';
import { hyper, twAssets2, twAssets16 } from '../../battles';
import { citadelText } from '../../text';
import { hear } from './hear';
import { GROUND, Road } from './road';

const text = citadelText.a_citadel.flower;
const LENGTH = 1500;

/** The six sleepers, as they once came: they stand beside the road and look at the sun. */
const guests = ['Patience', 'Bravery', 'Integrity', 'Perserverance', 'Kindness', 'Justice'] as const;

/** Where the words stand on the way: below the player, and on a dark strip, since the white edges of the road run there. */
const FOOT = 228;
const strip = new KintarRectangle({
  alpha: 0.7,
  anchor: 0,
  fill: 0,
  position: { x: 160, y: FOOT },
  priority: hyper.text.priority.value - 0.5,
  size: { x: 320, y: 24 },
});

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
    if (!this.#speech && z >= 40 + ((this.length - 200) * this.#next) / this.pages.length) void this.#read(this.#next);
  }

  /** A player who has run hears the last page all the same. */
  async end(): Promise<void> {
    await this.#speech;
    if (this.#next < this.pages.length) await this.#read(this.pages.length - 1);
    hyper.text.position.y = 40;
  }

  async #read(page: number): Promise<void> {
    if (page >= this.pages.length) return;
    this.#next = page + 1;
    renderer.attach('menu', strip);
    this.#speech = hear(...this.pages[page]);
    await this.#speech;
    renderer.detach('menu', strip);
    this.#speech = undefined;
  }
}

/** To the sun. */
export async function walkToSun(isFirst: boolean): Promise<void> {
  await twAssets2.load();
  const { fg, sun } = hyper;
  const cover = fader({ alpha: 1 });
  const song = fadeIn(music.terror, 2000);
  const rumble = sounds.deeploop2.instance(renderer);
  const reader = new Reader(isFirst ? text.road : text.roadAgain, LENGTH);
  const night = new KintarRectangle({ fill: 0, size: { x: 320, y: 240 } });
  Object.assign(sun.metadata, { z: LENGTH + 10 });
  const road = new Road({
    length: LENGTH,
    walker: figure(sides('Tamsel', 'VeyraFake')),
    hushes: true,
    road: 0x3d3547,
    edge: 0xffffff,
    land: { ground: 0x0d0a14, lamp: 0xffd05a, verge: 0x1e1828 },
    things: [
      sun,
      ...guests.map((guest, index) =>
        picture(`iocHumans${guest}Up`, {
          anchor: FEET,
          metadata: { x: index % 2 ? 104 : -104, y: GROUND, z: 260 + index * 190, s: 1.1 },
        }),
      ),
    ],
    follow(z, share, x) {
      if (cover.alpha.value === 0) reader.listen(z);
      sun.metadata.x = x;
      const glow = KintarImageUtils.gradient(0xffffff, 0xff0000, share);
      road.tint = glow;
      sun.tint = 0xffffff;
      night.fill = KintarImageUtils.gradient(0, 0x3a0000, share);
      renderer.shake.value = share;
      renderer.speed.value = 1 - share / 4;
      rumble.gain.value = share * (1 - cover.alpha.value);
      fg.alpha.value = share / 4;
    },
  });
  renderer.detach('menu', cover);
  renderer.attach('menu', night, road, fg, cover);
  await cover.alpha.modulate(renderer, 1000, 0);
  await road.walk();
  await reader.end();
  cover.fill = 0xffffff;
  await Promise.all([cover.alpha.modulate(renderer, 1200, 1), fadeOut(song, 1200)]);
  rumble.stop();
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

/** Where the light hangs, and how far it stays ahead of a player who has come there. */
const HANGS = LENGTH / 3;
const AHEAD = 240;

/** How large it gets when the player stands before it, in ms. */
const BLAZE = { ms: 3500, size: 3 };

/** To a small light. It goes ahead of a player who comes near it and sinks, and behind it there are stars. */
export async function walkToLight(): Promise<void> {
  const cover = fader({ alpha: 1, fill: 0xffffff });
  await twAssets16.load();
  const { zbf } = hyper;
  const wind = sounds.wind.instance(renderer);
  const rumble = sounds.deeploop2.instance(renderer);
  wind.gain.value = rumble.gain.value = 0;
  const reader = new Reader(text.count, LENGTH);
  const night = new KintarRectangle({ fill: 0, size: { x: 320, y: 240 } });
  const stars = picture('ibGalaxy', { alpha: 0, blend: 'add', scale: 0.5 });
  const light = new KintarObject({
    metadata: { x: 0, y: -160, z: HANGS, s: 1 },
    objects: [picture('iooCArchiveLight', { anchor: 0, scale: 3 })],
  });
  const lens = new BulgePinchFilter({ strength: 0.4 });
  /** How large the light is. */
  const size = new KintarValue(1);
  const road = new Road({
    length: LENGTH,
    walker: figure(sides('Tamsel')),
    road: 0,
    edge: 0xffffff,
    things: [light],
    follow(z, share, x) {
      if (cover.alpha.value === 0) reader.listen(z);
      const blaze = size.value - 1;
      Object.assign(light.metadata, {
        x,
        y: -160 + Math.max(z - HANGS, 0) / 4,
        z: Math.max(HANGS, z + AHEAD),
        s: size.value,
      });
      soundDelay.value = share / 2;
      // Both come and go with the picture.
      const isSeen = 1 - cover.alpha.value;
      wind.gain.value = sounds.wind.gain * share * isSeen;
      rumble.gain.value = sounds.deeploop2.gain * Math.min(blaze, 1) * isSeen;
      stars.alpha.value = share;
      renderer.shake.value = 2 * blaze;
      zbf.strength = 0.03 * share + 0.02 * blaze;
      lens.radius = 300 * light.scale.x;
      lens.center = { x: 0.5, y: (240 + 2 * light.y) / 480 };
    },
  });
  renderer.detach('menu', cover);
  renderer.attach('menu', night, stars, road, cover);
  renderer.filters.push(lens, zbf);
  await cover.alpha.modulate(renderer, 2500, 0);
  await road.walk();
  road.isHeld = true;
  await reader.end();
  await size.modulate(renderer, BLAZE.ms, 1, BLAZE.size);
  cover.fill = 0;
  await cover.alpha.modulate(renderer, 1500, 1);
  wind.stop();
  rumble.stop();
  renderer.detach('menu', night, stars, road, cover);
  renderer.filters = renderer.filters.filter(filter => filter !== lens && filter !== zbf);
  soundDelay.value = renderer.shake.value = zbf.strength = 0;
  twAssets16.unload();
}
