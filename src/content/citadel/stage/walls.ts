// Two walls of the throne room that aren't always there.
import { sounds } from '#assets';
import { picture } from '#content/common';
import { fadeAway } from '#content/common/stage';
import { haveAllFled, isAfterRewind, isOver, isVexalonOffAir } from '#content/common/story/run';
import type { PlainPoint } from '#engine/core';
import { FEET, KintarHitbox, KintarObject, KintarRectangle } from '#engine/scene';
import { instance, temporary } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { visit } from '#game/story';
import { citadelStates } from '../states';
import { says } from './things';

/** In front of all that belongs to the room. */
const FRONT = 10139518934;

/** What hides the way to the laboratory, until the glass beside it has been touched. */
function hideDoor(): void {
  const { b } = SAVE.data;
  if (isOver() || isAfterRewind() || b.backdoor || isVexalonOffAir()) return;
  const wall = new KintarObject({
    metadata: { tags: ['backdoor'] },
    objects: [
      new KintarHitbox({
        anchor: FEET,
        metadata: says('c_tr_wall'),
        size: { x: 60, y: 20 },
      }),
      picture('iooCBastionwall', { anchor: FEET }),
    ],
    position: { x: 110, y: 120 },
    priority: FRONT,
  });
  temporary(wall, 'below');
}

/** The way out to the ships opens last of all. */
function shutWayOut(): void {
  if (SAVE.data.n.plot_epilogue >= visit.garden && !haveAllFled()) return;
  const barrier = new KintarHitbox({ metadata: { barrier: true }, position: { y: 58 }, size: { x: 20, y: 60 } });
  const bar = (fill: number, y: number, size: PlainPoint) => new KintarRectangle({ fill, position: { y }, size });
  // A shutter, as high as the wall that it ends.
  citadelStates.room('c_throneroom').over = temporary(
    new KintarRectangle({
      fill: 0x161a2b,
      objects: [
        barrier,
        ...Array.from({ length: 11 }, (_, index) => bar(0x2a3147, 10 + 10 * index, { x: 20, y: 3 })),
        bar(0x7c88a0, 0, { x: 2, y: 120 }),
        bar(0xede6d3, 0, { x: 20, y: 4 }),
      ],
      position: { x: 320, y: 462 },
      priority: FRONT + 1,
      size: { x: 20, y: 120 },
    }),
    'below',
  );
}

export function buildWalls(): void {
  hideDoor();
  shutWayOut();
}

/** The wall before the laboratory fades. */
export function openBackDoor(): void {
  sounds.appear.instance(renderer);
  SAVE.data.b.backdoor = true;
  const wall = instance('below', 'backdoor')?.object;
  if (!wall) return;
  Object.assign(wall.children[0].metadata, { barrier: false, interact: false });
  void fadeAway(wall, 300, 'below');
}
