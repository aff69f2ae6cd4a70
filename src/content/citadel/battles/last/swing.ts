// A blow that nobody would survive: light, then darkness, and then the whole picture trembles.
import { ZoomBlurFilter } from 'pixi-filters';
import { sounds } from '#assets';
import { wait } from '#content/common/stage';
import { fader } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';

/** The cymbal comes from far away, and is swallowed by what follows it. */
async function chime(): Promise<void> {
  const sound = sounds.supercymbal.instance(renderer, 4);
  const full = sound.gain.value;
  sound.gain.value = 0;
  sound.rate.value = 0.95;
  void sound.gain.modulate(renderer, 200, full);
  await sound.rate.modulate(renderer, 200, 1);
  await wait(400);
  void sound.rate.modulate(renderer, 600, 1, 0.3);
  await wait(300);
  await sound.gain.modulate(renderer, 300, 0);
  sound.stop();
}

/**
 * Everything turns white, then black, each for so many milliseconds, and then the blow falls. Where flashes are reduced,
 * there is no white.
 */
export async function swing(light: number, darkness: number): Promise<void> {
  void chime();
  const white = fader({ fill: 0xffffff, priority: 2000 });
  const black = fader({ priority: 2001 });
  if (!SAVE.flag.b.$option_epilepsy) void white.alpha.modulate(renderer, 600, 1);
  await wait(light);
  void black.alpha.modulate(renderer, 300, 1);
  await wait(darkness);
  renderer.detach('menu', white, black);
  sounds.hyperstrike.instance(renderer).rate.value = 0.9;
}

/** For how many ticks the picture trembles. */
const TREMOR = 60;

/** The whole picture is knocked out of its frame, and settles there. */
export async function reel(): Promise<void> {
  const { container } = renderer;
  const { y } = container;
  const blur = new ZoomBlurFilter({ center: { x: 320, y: 240 }, innerRadius: 0, radius: 500, strength: 0.25 });
  renderer.filters.push(blur);
  for (let left = TREMOR - 1; left >= 0; left--) {
    container.y = y + 2 * Math.floor(left / 4) * (Math.floor(left / 2) % 4 < 2 ? -1 : 1);
    blur.strength *= 1 - (1 - left / TREMOR) ** 3;
    await renderer.on('tick');
  }
  container.y = y;
  renderer.filters = renderer.filters.filter(filter => filter !== blur);
}
