import { Graphics } from 'pixi.js';
import { AdvancedBloomFilter } from 'pixi-filters';
import { content } from '#assets';
import type { KintarAnimationResources } from '#engine/assets';
import { KintarPoint } from '#engine/core';
import { KintarAnimation, KintarHitbox, type KintarObject, KintarSprite } from '#engine/scene';

export type HeartColor = 'red' | 'blue' | 'purple' | 'cyan' | 'cyangreen' | 'green' | 'yellow' | 'orange';

/** The state of the colored hearts' abilities: leap, blast and shot. It is made anew when the heart is calmed. */
export const newDeeds = () => ({
  cyanLeap: false,
  /** The ticks of the leap that are done. */
  cyanLeapTick: 0,
  cyanLeapFrom: new KintarPoint(),
  cyanLeapTo: new KintarPoint(),
  /** The images that the leap left behind. */
  cyanLeapEcho: [] as KintarSprite[],
  /** How far the target has faded in, in ticks. */
  cyanShadowTick: 0,
  cyanShadowVisible: false,

  /** The ticks of the blast that are left. */
  orangeTick: 0,
  /** The ticks that are left of everything that slows the orange heart down. */
  orangeFactors: [] as number[],

  /** The ticks until the yellow heart can shoot again. */
  shot_tick: 0,
  shot_obj: [] as KintarHitbox[],
});

/** How the heart is, and what it does. Battles set the first group; the others belong to the heart. */
const metadata = {
  color: 'red' as HeartColor,
  /** Whether bullets hit it. */
  collision: true,
  /** Shown in place of the heart of its color. */
  spriteoverride: null as KintarAnimationResources | null,
  /** Takes what the heart leaves behind or shoots; null stands for the layer of the menus. */
  layer: null as KintarObject | null,
  /** Whether the cyan target moves along with the box. */
  cyanShadowInner: false,
  /** Whether the orange blast shakes the screen. */
  orangeShake: true,

  /** Whether it moved in this tick, which some bullets care about. */
  moved: false,
  /** Whether the blue heart is off the ground, and the ticks for which its shape shows that this has changed. */
  airborne: false,
  bounce: 0,
  /** Whether it has had its turn in this tick. */
  ticked: false,

  // A scene may rewind these.
  ...newDeeds(),

  orangeFilter: new AdvancedBloomFilter({ threshold: 0, bloomScale: 1, quality: 10, brightness: 1 }),
  orangeGraphics: new Graphics(),
};

/** What the heart looks like. It blinks while nothing can hurt it. */
export const heartSprite = new KintarAnimation({ anchor: 0, resources: content.ibuSOUL, scale: 0.5 });

/** The player's heart: the cursor of the battle menus, and what the bullets are after. */
export const SOUL = Object.assign(
  new KintarHitbox({ alpha: 0, anchor: 0, objects: [heartSprite], priority: 1000, size: 6 }),
  { metadata },
);

/** Where the cyan heart leaps to. */
export const shadow = new KintarSprite({
  alpha: 0,
  anchor: 0,
  frames: [content.ibuCyanReticle],
  priority: 1000.1,
  scale: 1.5,
});
