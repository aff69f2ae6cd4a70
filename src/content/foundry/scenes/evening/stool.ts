import { picture } from '#content/common';
import { FEET, KintarObject, KintarRectangle, type KintarSprite } from '#engine/scene';

const create = (key: Parameters<typeof picture>[0]) => picture(key, { anchor: FEET });

type Pose = 'aside' | 'away' | 'combing' | 'scratching' | 'waiting';

/** What lies on the stool beside his. A child who sits down on it sinks in. */
const cushion = () =>
  [
    [16, 8, 0x0a0c1a],
    [14, 6, 0xd8638f],
    [14, 1, 0xf3b0c4],
  ].map(
    ([width, height, fill], index) =>
      new KintarRectangle({
        anchor: { x: 0, y: -1 },
        fill,
        position: { x: -12.5, y: index ? -17 : -18 },
        size: { x: width, y: height },
      }),
  );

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
    this.attach(...cushion(), ...Object.values(this.#poses));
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
