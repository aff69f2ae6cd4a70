// What changes in Morvena's house with her.
import { content } from '#assets';
import { KintarHitbox, KintarSprite } from '#engine/scene';
import { temporary } from '#framework';
import { rooms } from '#game/core';
import { plays } from './things';

/** A home without Morvena sounds different. */
export function morvenaOverride(): void {
  for (const { score } of rooms.values()) {
    if (score.music !== 'home') continue;
    score.music = 'morvena';
    score.rate = 0.375;
  }
}

/** Puts the breakfast that Morvena has made beside her chair. */
export function spawnBreakfast(): void {
  const breakfast = new KintarHitbox({
    anchor: 0,
    metadata: { ...plays('breakfast'), barrier: false, tags: ['aClassicVandrellBreakfast'] },
    objects: [new KintarSprite({ anchor: 0, frames: [content.iooOBreakfast] })],
    position: { x: 90, y: 155 },
    priority: 9999,
    size: { x: 12, y: 14 },
  });
  temporary(breakfast, 'main');
}
