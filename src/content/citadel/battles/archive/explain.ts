import { content } from '#assets';
import { KintarText } from '#engine/text';
import { battler } from '#framework';
import { renderer } from '#game/core';

/**
 * What a memory asks of the heart stands on the left of it, for a player who hasn't done it yet. The answer takes it
 * away.
 */
export function explain(what: string): () => void {
  const sign = new KintarText({
    alpha: 0,
    anchor: { x: 0, y: 1 },
    content: what,
    fill: 0xffff00,
    fontFamily: content.fMarsNeedsCunnilingus,
    fontSize: 12,
    position: { x: 62, y: battler.box.position.y - battler.box.size.y / 2 - 10 },
    priority: 20,
    spacing: { x: 0, y: 2 },
    stroke: -1,
  });
  renderer.attach('menu', sign);
  sign.alpha.modulate(renderer, 300, 1);
  let isRead = false;
  return () => {
    if (isRead) return;
    isRead = true;
    sign.alpha.modulate(renderer, 500, 0).then(() => renderer.detach('menu', sign));
  };
}
