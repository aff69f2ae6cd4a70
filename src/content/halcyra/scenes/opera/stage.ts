// What the opera is made of: a robot in a dress, a curtain of light, and where everybody walks to.
import { content } from '#assets';
import type { Camera } from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import { FEET, KintarAnimation, type KintarCharacter, KintarHitbox } from '#engine/scene';
import { player, temporary } from '#framework';
import { renderer } from '#game/core';
import { ZorvaneMultivisualObject } from '#game/records';
import { says } from '../../stage/things';

export const GRAY = 0x959595;

export class Production {
  readonly robot = new ZorvaneMultivisualObject(
    { position: { x: 355, y: player.y }, priority: player.y, tint: isKillingRoute() ? GRAY : undefined },
    { anchor: FEET },
  ).use(content.iocVexalonDressIdle);

  constructor(
    readonly partner: KintarCharacter,
    readonly camera: Camera,
  ) {}

  /** Strikes one of the poses of the dress. */
  pose(frame: number): void {
    this.robot.animation.index = frame;
  }

  /** Glides to a place beside the player. */
  glide(ms: number, x: number, y: number): Promise<void> {
    const { robot } = this;
    const goal = player.position.add(x, y);
    robot.priority.value = goal.y;
    return robot.position.modulate(renderer, ms, goal);
  }
}

/** Vexalon's empty machine, which stays on the stage. */
export function layWreck(): void {
  const wreck = new KintarHitbox({
    anchor: FEET,
    metadata: says('deadbot'),
    objects: [new KintarAnimation({ anchor: FEET, index: 12, resources: content.iocVexalonDressIdle })],
    position: { x: 285, y: 180 },
    priority: 180,
    size: { x: 57, y: 6 },
    tint: GRAY,
  });
  temporary(wreck, 'main');
}
