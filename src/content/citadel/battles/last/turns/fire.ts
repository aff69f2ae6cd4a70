import { content } from '#assets';
import type { Bullet, LaunchOptions } from '#content/common';
import { KintarAnimation } from '#engine/scene';
import type { TavrinTurn } from './turn';

/** A small flame. It looks to the left. */
export const fire = (turn: TavrinTurn, options: LaunchOptions): Bullet =>
  turn.launch({
    metadata: { damage: 4 },
    objects: [new KintarAnimation({ active: true, anchor: 0, resources: content.ibbFirebol })],
    priority: 1,
    scale: 0.5,
    size: { x: 13, y: 11 },
    ...options,
  });
