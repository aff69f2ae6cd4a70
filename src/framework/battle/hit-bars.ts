// What becomes of a bar that the player has stopped; for the animations of weapons.
import { sounds } from '#assets';
import type { KintarRectangle } from '#engine/scene';
import { renderer } from '#game/core';

/** Exchanges the colors of a bar. */
export function invert(bar: KintarRectangle): void {
  [bar.fill, bar.stroke] = [bar.stroke, bar.fill];
}

/** Lets a stopped bar flicker. */
export function hitbar1(bar: KintarRectangle): void {
  let ticks = 0;
  bar.on('tick', () => {
    if (++ticks % 4 === 0) invert(bar);
  });
}

const sparks = [0xff00ff, 0xffff00, 0x00ffff];

/** Lets a stopped bar burst. */
export function hitbar2(bar: KintarRectangle, crit: boolean): void {
  bar.border = 0;
  bar.fill = 0xffffff;
  bar.size.set(bar.size.add(1.5));
  let ticks = 0;
  if (crit)
    bar.on('tick', () => {
      if (++ticks % 2 === 0) bar.fill = sparks[Math.floor(Math.random() * sparks.length)];
    });
  (crit ? sounds.crit : sounds.multitarget).instance(renderer);
  void bar.alpha.modulate(renderer, 500, 0);
  void bar.scale.modulate(renderer, 500, 2);
}
