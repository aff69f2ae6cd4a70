// Zeffa floats, and all of her takes part in it.
import { content } from '#assets';
import { KintarPoint, KintarValue } from '#engine/core';
import { KintarAnimation, KintarSprite } from '#engine/scene';
import { battler } from '#framework';
import { speech } from '#game/core';
import type { BattleEntry } from '#game/records';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** How much Zeffa floats, from 0 to 1. */
    factor?: KintarValue;
  }
}

/** Where Zeffa's antenna ends, from which she shoots. */
export function zeffaAntenna(): KintarPoint {
  const [figure] = battler.volatile[0].container.objects;
  const antenna = figure.objects[3];
  const base = new KintarPoint(139, 20).add(figure.offsets[0]).add(antenna.position.add(antenna.offsets[0]).divide(2));
  return base.add(4, -3.5).shift(antenna.rotation.value, 0, base);
}

export function createZeffa({ sparable }: BattleEntry): KintarSprite {
  const factor = new KintarValue(1);
  const wing = (image: typeof content.ibcZeffaWingLeft, anchor: object) =>
    new KintarSprite({ anchor, frames: [image] });
  const right = wing(content.ibcZeffaWingRight, { x: -1, y: 1 });
  const left = wing(content.ibcZeffaWingLeft, { x: 1, y: 1 });
  left.offsets[0].set(-4, 0);
  const body = new KintarAnimation({ index: sparable ? 5 : 0, resources: content.ibcZeffaBody });
  const antenna = new KintarSprite({ anchor: { x: -0.55, y: 0.15 }, frames: [content.ibcZeffaAntenna] });
  antenna.offsets[0].set(8, 2);
  const figure = new KintarSprite({
    metadata: { factor },
    objects: [right, left, body, antenna],
    position: { x: 5 },
    scale: 0.5,
  });
  let ticks = 0;
  let phase = 0;
  const move = () => {
    phase += 2 * Math.cos(++ticks / 24);
    const { value } = factor;
    const flap = Math.sin(phase / 6);
    const drift = Math.sin(phase / 12);
    figure.offsets[0].y = 8 * value * drift;
    right.position.set(33, 62 + 2 * flap * value);
    right.scale.set(2, 2 - 0.15 * flap * value);
    body.position.set(-53, -112);
    body.scale.set(2);
    left.position.set(29, 62);
    left.scale.set(2 + (0.05 * flap - 0.05) * value, 2 - 0.1 * flap * value);
    antenna.position.set(-1 + 2 * drift * value, -108);
    antenna.scale.set(2);
    antenna.rotation.value = -(2 - 12 * drift) * value;
    speech.emoters.zeffa = body;
  };
  move();
  return figure.on('tick', move);
}
