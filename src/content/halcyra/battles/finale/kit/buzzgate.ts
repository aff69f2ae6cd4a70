import { AdvancedBloomFilter } from 'pixi-filters';
import { content, sounds } from '#assets';
import { bulletSetup, screenCheck } from '#content/common';
import { KintarValueLinked } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarObject } from '#engine/scene';
import { quickshadow, reached } from '#framework';
import { renderer, rng } from '#game/core';
import { column, DAMAGE, type Side, swing } from './thrown';

export interface BuzzgateOptions {
  /** How wide it opens. */
  gap?: number;
  speed?: number;
  sway?: number;
}

/** The length of the arc as it is drawn, and how far it reaches into the pillars on both sides together. */
const ARC = 14;
const OVERLAP = 3;

/** The ring of the orange heart opens it from nearby only, and a bomb not at all. */
const REACH = 30;

/** Two pillars across the whole screen, with an arc between them that has to be shot. */
export function buzzgate(
  at = rng.attack.next(),
  { gap = 10, speed = 2, sway = 4 }: BuzzgateOptions = {},
): Promise<void> {
  const x = column(at);
  const start = renderer.time;
  const glow = new AdvancedBloomFilter({ bloomScale: 0, brightness: 1, threshold: 0 });
  const arc = new KintarHitbox({
    anchor: 0,
    metadata: { bullet: true, damage: DAMAGE, shootable: true },
    objects: [
      new KintarAnimation({
        active: true,
        anchor: 0,
        filters: [glow],
        resources: content.ibbBuzzlightning,
        scale: { x: (gap + OVERLAP) / ARC },
      }),
    ],
    position: { y: 2 },
    size: { x: gap + OVERLAP, y: 4 },
  });
  const pillars = [pillar(-1, gap), pillar(1, gap)];
  const gate = new KintarObject({
    objects: [arc, ...pillars],
    position: { x, y: -10 },
    priority: 30,
    velocity: { y: speed },
  });
  const { detach, detached } = bulletSetup(gate, true, null);
  gate.on('tick', () => {
    gate.position.x = x + swing(start, speed) * sway;
    if (screenCheck(gate.position, 15)) detach();
  });
  // A shot at a pillar only hurries it.
  for (const { objects } of pillars)
    objects[0].on('shot', (_, distance) => {
      if (distance === 0) gate.velocity.y += 0.5;
    });
  arc.on('shot', async (_, distance) => {
    if (distance >= REACH || !arc.metadata.shootable) return;
    arc.metadata.shootable = false;
    sounds.retract.instance(renderer).rate.value = 2;
    await new KintarValueLinked({
      get value() {
        return glow.bloomScale;
      },
      set value(scale) {
        glow.bloomScale = scale;
      },
    }).modulate(renderer, 150, 5);
    sounds.node.instance(renderer).rate.value = 2;
    gate.detach(arc);
    for (const part of pillars) open(part);
    await renderer.when(() => pillars.every(({ x, scale }) => (160 - gate.x - x) * scale.x >= 160));
    detach();
  });
  return detached;
}

/** It reaches out of the picture from its place beside the gap. */
function pillar(side: Side, gap: number): KintarAnimation {
  const body = new KintarHitbox({
    anchor: { x: 1, y: 0 },
    metadata: { absorb: true, bullet: true, damage: DAMAGE, shootable: true },
    position: { x: (side * OVERLAP) / 2 },
    size: { x: 1000, y: 12 },
  });
  return new KintarAnimation({
    anchor: { x: 1, y: 0 },
    objects: [body],
    position: { x: (side * gap) / 2 },
    priority: 1,
    resources: content.ibbBuzzpillar,
    scale: { x: -side },
  });
}

function open(pillar: KintarAnimation): void {
  pillar.enable();
  pillar.velocity.x = -16 * pillar.scale.x;
  pillar.on('tick', () => {
    if (reached(pillar, 2)) pillar.disable();
    const { group } = pillar;
    quickshadow(pillar, { parent: group?.parent }).priority.value = 0;
  });
}
