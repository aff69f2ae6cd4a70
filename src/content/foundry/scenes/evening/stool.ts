import { picture } from '#content/common';
import { FEET, KintarObject, type KintarSprite } from '#engine/scene';

const create = (key: Parameters<typeof picture>[0]) => picture(key, { anchor: FEET });

type Pose = 'aside' | 'away' | 'combing' | 'scratching' | 'waiting';

/** Gribb on his stool at the bar, mostly from behind. */
export class Stool extends KintarObject {
  readonly #poses: Readonly<Record<Pose, KintarSprite>> = {
    away: create('iocGribbStool'),
    aside: create('iocGribbStoolLeft'),
    combing: create('iocGribbStoolComb'),
    scratching: create('iocGribbStoolScratch'),
    waiting: create('iocGribbStoolRight'),
  };

  constructor() {
    super({ position: { x: 200, y: 116 }, priority: 10000 });
    this.attach(...Object.values(this.#poses));
    this.pose('away');
  }

  /** What Gribb does with his hands he does until the next pose. */
  pose(pose: Pose): void {
    for (const sprite of Object.values(this.#poses)) sprite.reset().alpha.value = 0;
    const shown = this.#poses[pose];
    shown.alpha.value = 1;
    if (pose === 'combing' || pose === 'scratching') shown.enable();
  }

  /** The ketchup hits Gribb. */
  squirt(): void {
    this.#poses.waiting.index = 1;
  }
}
