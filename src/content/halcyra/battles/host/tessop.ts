// Tessop, the scientist, who stands beside the stage. Nobody has asked her.
import { content } from '#assets';
import type { PointLike } from '#engine/core';
import { FEET, KintarAnimation } from '#engine/scene';
import { battler } from '#framework';
import { renderer } from '#game/core';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** On the first opponent's container: Tessop's head and body. */
    ar?: KintarAnimation;
    arBody?: KintarAnimation;
  }
}

/** The arms that go with a head; with all others they hang down. */
const arms: Readonly<Record<number, number>> = { 9: 1, 11: 1, 13: 2, 14: 3 };

/** Puts Tessop there and gives her head, whose `thumbsup` makes her wave both thumbs. */
export function spawnTessop(position: PointLike): KintarAnimation {
  const head = new KintarAnimation({
    anchor: FEET,
    metadata: { thumbsup: false },
    position: { x: -1, y: 1 },
    resources: content.ibcTessopHead,
  });
  const body = new KintarAnimation({
    anchor: FEET,
    objects: [head],
    position,
    priority: -1,
    resources: content.ibcTessopBody,
  });
  let isWaving = false;
  const wave = async () => {
    isWaving = true;
    for (let thumb = 0; head.metadata.thumbsup; thumb = 1 - thumb) {
      head.index = 13 + thumb;
      await renderer.pause(233);
    }
    isWaving = false;
  };
  head.on('tick', () => {
    if (head.metadata.thumbsup && !isWaving) void wave();
    body.index = arms[head.index] ?? 0;
  });
  const [{ container }] = battler.volatile;
  Object.assign(container.metadata, { ar: head, arBody: body });
  battler.overlay.attach(body);
  battler.garbage.push([battler.overlay, body]);
  return head;
}
