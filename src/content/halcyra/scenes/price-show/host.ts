import { content } from '#assets';
import { FEET, KintarAnimation } from '#engine/scene';
import { sineWaver } from '#framework';
import { renderer } from '#game/core';
import { type Pose, poses } from '../../text/price-show/lines';

const pictures: Readonly<Record<Pose, typeof content.iocVexalonAnchorFlyer>> = {
  flies: content.iocVexalonAnchorFlyer,
  waits: content.iocVexalonAnchorDotdotdot,
  points: content.iocVexalonAnchorPoint,
  pouts: content.iocVexalonAnchorG,
  laughs: content.iocVexalonAnchorLaugh,
  gasps: content.iocVexalonAnchorOMG,
};

/** Vexalon flies above his stage. */
export class Host extends KintarAnimation {
  readonly #start = renderer.time;

  constructor() {
    super({
      active: true,
      anchor: FEET,
      offsets: [0],
      position: { x: 500, y: 80 },
      // In front of the desk with the switch.
      priority: 96,
      resources: pictures.flies,
    });
    renderer.attach('main', this);
  }

  override tick(): void {
    super.tick();
    this.offsets[0].y = sineWaver(this.#start, 1500, 0, -3);
  }

  pose(pose: Pose): void {
    if (this.resources !== pictures[pose]) this.use(pictures[pose]);
  }

  /** The cues in what he says tell him what to do with his arms. */
  readonly follow = (cue: string): void => {
    if (/^z\d$/.test(cue)) this.pose(poses[Number(cue[1])]);
  };
}
