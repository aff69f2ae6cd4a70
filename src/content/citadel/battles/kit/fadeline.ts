// A line that comes from outside, runs right through the box and flies on. A glow on the edge tells where it will enter.
import { content, sounds } from '#assets';
import { screenCheck, type Turn } from '#content/common';
import { KintarMath, KintarPoint } from '#engine/core';
import { FEET, KintarHitbox, KintarRectangle, KintarSprite } from '#engine/scene';
import { box, quickshadow } from '#framework';
import { renderer } from '#game/core';
import type { PieceOptions } from './control';
import { baseDM } from './place';

/** Where it comes from: 0 the right, 1 below, 2 the left, 3 above. */
export type Side = 0 | 1 | 2 | 3;

const FADE = 300;
const WIDTH = 2;

export interface FadelineOptions extends PieceOptions {
  /** Pixels a tick. */
  speed?: number;
}

async function cross(turn: Turn, side: Side, arrive: number, options: FadelineOptions): Promise<void> {
  const { damage = baseDM, factor = 1, priority, speed = 5 } = options;
  const isUpright = side % 2 === 0;
  const length = isUpright ? box.sy : box.sx;
  const way = 90 * side;
  const edge = new KintarPoint(box).add(KintarMath.ray(way, (isUpright ? box.sx : box.sy) / 2));
  const distance = (speed * arrive) / KintarMath.FRAME;

  const carriers = [-1, 1].map(
    end =>
      new KintarSprite({
        anchor: 0,
        frames: [content.ibbLinecarrier],
        position: { y: (end * length) / 2 },
        scale: { x: 1, y: end },
      }),
  );
  const line = new KintarHitbox({
    alpha: 0,
    anchor: 0,
    metadata: { bullet: true, damage },
    objects: [new KintarRectangle({ anchor: 0, fill: 0xffffff, size: { x: WIDTH, y: length } }), ...carriers],
    position: edge.add(KintarMath.ray(way, distance)),
    priority,
    rotation: way,
    size: { x: WIDTH, y: length },
    // The line gets slower when the other pieces get faster (`factor`), so that the player has time for both.
    velocity: KintarMath.ray(way + 180, speed / factor),
  });
  const glow = new KintarSprite({
    alpha: 0,
    anchor: FEET,
    frames: [content.ibbFadeline],
    position: edge,
    rotation: way - 90,
    scale: { x: length / 2, y: 0.05 },
  });

  let hasEntered = false;
  const shine = () => {
    const nearness = 1 - line.position.extentOf(edge) / (distance / 2);
    const brightness = 0.5 * Math.min(Math.max(nearness, 0), 1);
    if (brightness >= glow.alpha.value) {
      glow.alpha.value = brightness;
      return;
    }
    hasEntered = true;
    hideGlow();
  };
  line.on('tick', () => {
    if (!hasEntered) shine();
    for (const carrier of carriers) {
      const shadow = quickshadow(carrier, { position: line.position.add(carrier.position.shift(way)) });
      shadow.rotation.value += way;
    }
  });
  void line.alpha.modulate(turn, FADE, 1);
  const hideLine = turn.show(line, true);
  const hideGlow = turn.show(glow);
  let isGone = false;
  const remove = () => {
    isGone = true;
    hideGlow();
    hideLine();
  };
  line.metadata.doggerDetach = remove;
  await turn.when(() => isGone || (hasEntered && screenCheck(line.position, 1)));
  remove();
}

/** Lines from these sides reach the box after so many milliseconds. They are heard as one. */
export async function fadeline(
  turn: Turn,
  sides: readonly Side[],
  arrive = 1200,
  options: FadelineOptions = {},
): Promise<void> {
  sounds.appear.instance(renderer);
  await Promise.all(sides.map(side => cross(turn, side, arrive, options)));
}
