import { content, sounds } from '#assets';
import type { PlainPoint } from '#engine/core';
import { KintarHitbox, type KintarObject, KintarSprite } from '#engine/scene';
import { battler } from '#framework';
import { events, renderer } from '#game/core';

/** By how many ticks he is late, and how near to the player's heart he keeps at least. */
const DELAY = 14;
const MANNERS = 11;

/** How near something must come to him. */
const REACH = 10;

/**
 * He attacks nobody. He shows his heart and tags along with the player's, one step behind, where he is in the way of
 * everything: whatever runs into him has no force left for anybody else.
 */
export async function burlo(): Promise<void> {
  const way: PlainPoint[] = [];
  const heart = new KintarSprite({
    alpha: 0,
    anchor: 0,
    frames: [content.ibuBossSOUL],
    position: battler.SOUL.position.add(MANNERS, 0),
    priority: 950,
    scale: 0.25,
  });
  heart.alpha.modulate(renderer, 300, 1);
  heart.on('tick', () => {
    way.push(battler.SOUL.position.value());
    const next = way.length > DELAY ? way.shift()! : way[0];
    if (battler.SOUL.position.extentOf(next) >= MANNERS) heart.position.set(next);
    for (const bullet of battler.bullets.children) {
      if (bullet.alpha.value < 1 || !isLive(bullet) || heart.position.extentOf(bullet.position) > REACH) continue;
      spend(bullet);
      sounds.noise.instance(renderer).rate.value = 1.4;
      heart.scale.modulate(renderer, 200, { x: 0.35, y: 0.35 }, { x: 0.25, y: 0.25 });
    }
  });
  battler.bullets.attach(heart);
  await events.on('turn-timer');
  battler.bullets.detach(heart);
}

const isLive = (bullet: KintarObject): boolean => bullet instanceof KintarHitbox && bullet.metadata.bullet === true;

/** It flies on, pale and harmless. */
function spend(bullet: KintarObject): void {
  bullet.alpha.value = 0.4;
  for (const part of [bullet, ...bullet.children]) if (isLive(part)) part.metadata.bullet = false;
}
