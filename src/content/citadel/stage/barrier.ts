// The field that closes the outpost: rings of light that come up from the deep.
import { Graphics } from 'pixi.js';
import { filters, sounds } from '#assets';
import { KintarImageUtils } from '#engine/assets';
import type { KintarInstance } from '#engine/audio';
import { KintarMath, KintarValue } from '#engine/core';
import { KintarObject, KintarRectangle } from '#engine/scene';
import { player } from '#framework';
import { atlas, game, renderer } from '#game/core';
import { SAVE } from '#game/save';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** How far the pulse and the breath of the rings have come, and their color while all is calm. */
    timephase?: number;
    warpphase?: number;
    tint?: number;
  }
}

/** How much the field is stirred up: 0 as it always was, 1 when it breaks. */
export const barrierPower = new KintarValue(0);

const rainbow = [0xff0000, 0xffff00, 0x00ff00, 0x00ffff, 0x007fff, 0x0000ff, 0x7f00ff];
const CALM = 0xcfcfcf;
/** The color of the field while somebody speaks in front of it, so that words and faces are brighter. */
const HUSHED = 0x484848;
const WIDEST = 266.2;
const SHRINKS = 1.1;
/** Where in the pulse a ring is lit at all. */
const LIT = { from: 0.26, to: 0.74 };

class Rings extends KintarObject {
  /** How far it has gone back behind those who speak, from 0 to 1. */
  hush = 0;
  readonly #graphics = new Graphics();

  constructor() {
    super({
      area: renderer.area,
      filters: [filters.bloomX],
      metadata: { timephase: 0, tint: CALM, warpphase: 0 },
    });
    this.show(this.#graphics);
  }

  override tick(): void {
    super.tick();
    const power = barrierPower.value;
    const { metadata } = this;
    const { timephase = 0, tint = CALM, warpphase = 0 } = metadata;
    const step = 1 / 120 + power * (1 / 6 - 1 / 120);
    const strength = SAVE.flag.b.$option_epilepsy ? 0.25 : 1;
    let pulse = timephase % 1;
    let hue = timephase % rainbow.length;
    let y = -40;
    this.#graphics.clear();
    for (let r = WIDEST * (1 + 0.1 * power * KintarMath.wave(warpphase / 20)); r > 1; r /= SHRINKS) {
      if (pulse > LIT.from && pulse < LIT.to) {
        const color = power > 0 ? KintarImageUtils.gradient(CALM, rainbow[Math.floor(hue)], power ** 2) : tint;
        const light = (1 - Math.abs(2 * pulse - 1)) ** 10 * strength;
        this.#graphics.circle(0, y, r).fill(KintarImageUtils.gradient(0, color, light));
      }
      pulse = (pulse + step / 2) % 1;
      hue = (hue + step / 2) % rainbow.length;
      y += Math.min(r / SHRINKS, 20) / 20;
    }
    metadata.timephase = timephase + step * (1 + power / 2);
    metadata.warpphase = warpphase + power;
  }
}

export const genBarrierGraphics = (): KintarObject => new Rings();

/** Lets the field be heard: it hums higher and trembles more the more it is stirred up. How loud is the scene's matter. */
export function hum(): { sound: KintarInstance; end: () => void } {
  const sound = sounds.deeploop2.instance(renderer);
  const { rate } = sound.daemon;
  let phase = 0;
  const follow = () => {
    const { value: power } = barrierPower;
    phase += power;
    sound.rate.value = 1 + 2 * power + rate * (KintarMath.wave(phase / 5) - 0.5) * (1 + power / 2);
  };
  renderer.on('tick', follow);
  return {
    sound,
    end() {
      renderer.off('tick', follow);
      sound.stop();
    },
  };
}

/** What stands behind the last battle. */
export const barrierGraphics = genBarrierGraphics();

const sheet = (options: object = {}) => new KintarRectangle({ anchor: 0, fill: 0, size: 1000, ...options });
const rings = new Rings();
const cover = sheet();

/** The field as it is seen through whatever a room leaves open, from the end of the road on. */
export const barrier = sheet({ objects: [rings, cover], position: { x: 160, y: 120 }, priority: 1000 });

/** On the road it comes up slowly out of the dark, and with it what it sounds like. */
const ROAD = { bright: 640, heard: 960 };
const fall = (share: number) => (1 - Math.min(Math.max(share, 0), 1)) ** 1.2;

barrier.on('tick', () => {
  const { music, room } = game;
  if (room === 'c_exit') {
    rings.hush = Math.min(Math.max(rings.hush + (atlas.target === null ? -1 : 1) / 20, 0), 1);
    rings.metadata.tint = KintarImageUtils.gradient(CALM, HUSHED, rings.hush);
    barrier.alpha.value = rings.alpha.value = 1;
    cover.alpha.value = 0;
    music?.gain.set(1);
    return;
  }
  if (room !== 'c_road3') {
    renderer.detach('base', barrier);
    return;
  }
  const { y } = player;
  const isNear = y < ROAD.bright;
  barrier.alpha.value = isNear ? 1 : fall((y - ROAD.bright) / ROAD.bright);
  rings.alpha.value = isNear ? 1 : 0;
  cover.alpha.value = isNear ? 0.5 + 0.5 * Math.max(y / ROAD.bright, 0) ** 1.2 : 0;
  music?.gain.set(fall(y / ROAD.heard));
});
