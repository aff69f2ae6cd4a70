import { picture } from '#content/common';
import { KintarAnimation, KintarObject, type KintarSprite } from '#engine/scene';

const pictures = {
  away: 'iocGribbStool',
  aside: 'iocGribbStoolLeft',
  combing: 'iocGribbStoolComb',
  scratching: 'iocGribbStoolScratch',
  waiting: 'iocGribbStoolRight',
} as const;
type Pose = keyof typeof pictures;

/** Gribb on his stool at the bar, mostly from behind. */
export class Stool extends KintarObject {
  readonly #poses = Object.entries(pictures).map(([pose, key]): [string, KintarSprite] => [
    pose,
    picture(key, { anchor: { x: 0, y: 1 } }),
  ]);

  constructor() {
    super({ position: { x: 200, y: 116 }, priority: 10000 });
    this.attach(...this.#poses.map(([, sprite]) => sprite));
    this.pose('away');
  }

  /** What he does with his hands he does until the next pose. */
  pose(shown: Pose): void {
    for (const [pose, sprite] of this.#poses) {
      sprite.alpha.value = pose === shown ? 1 : 0;
      if (pose === shown && shown.endsWith('ing') && shown !== 'waiting') sprite.enable();
      else sprite.reset();
    }
  }

  /** It hits him. */
  squirt(): void {
    const [, sprite] = this.#poses.find(([pose]) => pose === 'waiting')!;
    if (sprite instanceof KintarAnimation) sprite.index = 1;
  }
}
