// What too much of a certain drink does to the time around the child.
import { AdvancedBloomFilter, ZoomBlurFilter } from 'pixi-filters';
import { ShaderFilter, shaders, soundDelay } from '#assets';
import { KintarMath } from '#engine/core';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';

/** The level from which on everything wavers. */
const WAVES = 300;

export const deltasystem = {
  /** Whether it can be seen at present. */
  active: false,
  abf: new AdvancedBloomFilter({ bloomScale: 0, brightness: 1, quality: 5, threshold: 0 }),
  wvf: new ShaderFilter(shaders.waver, { size: 160 }),
  zbf: new ZoomBlurFilter({ center: { x: 320, y: 240 }, innerRadius: 0, radius: 500 }),
  get filters() {
    return [deltasystem.zbf, deltasystem.abf, deltasystem.wvf];
  },
};

/** A drink distorts time more and more for a while; then the distortion fades by one each tick. */
function passTime(): void {
  const { n } = SAVE.data;
  if (n.time_delta_add > 0) {
    n.time_delta += Math.floor(KintarMath.bezier(n.time_delta_add / 300, -1, 3, 3, 3));
    n.time_delta_add--;
  } else if (n.time_delta > 0) {
    n.time_delta--;
  }
}

function show(level: number): void {
  const { abf, wvf, zbf } = deltasystem;
  if (!deltasystem.active) {
    deltasystem.active = true;
    renderer.filters.push(...deltasystem.filters);
  }
  const strength = Math.min(level / (2 * WAVES), 1);
  abf.bloomScale = strength / 5;
  zbf.strength = strength / 7;
  soundDelay.value = strength;
  const { uniforms } = wvf;
  if (level < WAVES) {
    uniforms.phase = uniforms.widthBottom = uniforms.widthTop = 0;
    return;
  }
  uniforms.phase += 0.005;
  uniforms.widthBottom = uniforms.widthTop = (strength - 0.5) / 25;
  uniforms.yoffset = 2 * renderer.position.clamp(...renderer.region).y;
}

function hide(): void {
  deltasystem.active = false;
  const own = new Set<unknown>(deltasystem.filters);
  renderer.filters = renderer.filters.filter(filter => !own.has(filter));
  deltasystem.wvf.uniforms.phase = 0;
  soundDelay.value = 0;
}

export function distort(): void {
  if (!game.active) return;
  passTime();
  const { time_delta } = SAVE.data.n;
  if (time_delta > 0) show(time_delta);
  else if (deltasystem.active) hide();
}
