import type { PointLike } from '#engine/core';
import { type KintarObject, KintarRenderer, KintarSprite } from '#engine/scene';
import { renderer } from '#game/core';
import type { LayerName } from '#game/records';

export interface ShadowOptions {
  /** By default the source's own. */
  position?: PointLike;
  parent?: LayerName | KintarObject;
  opacity?: number;
  /** What the opacity is divided by on every tick, and where it ends. */
  divisor?: number;
  minimum?: number;
  /** Ends the shadow before its time. */
  stop?: (shadow: KintarSprite) => boolean;
}

/** Leaves an image of a sprite behind that fades away. Where costly effects are off, it never appears. */
export function quickshadow(source: KintarSprite, options: ShadowOptions = {}): KintarSprite {
  const { position = source.position, parent = 'menu', opacity = 0.6 } = options;
  const { divisor = 1.5, minimum = 0.2, stop = () => false } = options;
  const frame = KintarRenderer.fancy && source.frame();
  const shadow = new KintarSprite({
    alpha: opacity,
    anchor: source.anchor,
    crop: source.crop,
    frames: frame ? [frame] : [],
    parallax: source.parallax,
    position,
    priority: source.priority,
    rotation: source.rotation,
    scale: source.scale,
  });
  if (!frame) return shadow;
  shadow.on('tick', () => {
    shadow.alpha.value /= divisor;
    if (shadow.alpha.value >= minimum && !stop(shadow)) return;
    if (typeof parent === 'string') renderer.detach(parent, shadow);
    else parent.detach(shadow);
  });
  // The list that it joins may be the one that is being ticked.
  void renderer.post().then(() => {
    if (typeof parent === 'string') renderer.attach(parent, shadow);
    else parent.attach(shadow);
  });
  return shadow;
}
