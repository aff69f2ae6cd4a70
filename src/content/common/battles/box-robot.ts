// Vexalon's first form: a wireless on one wheel. Its arms and its screen say what it thinks.
import { content } from '#assets';
import type { KintarAnimationResources } from '#engine/assets';
import { KintarValue } from '#engine/core';
import { FEET, KintarAnimation, type KintarObject, KintarSprite } from '#engine/scene';
import { sineWaver } from '#framework';
import { renderer } from '#game/core';
import type { BattleEntry } from '#game/records';

declare module '#engine/scene/metadata' {
  interface Metadata {
    vexalmover?: BoxRobot;
  }
}

const poses = {
  welcome: content.ibcVexalonArmsWelcome,
  card: content.ibcVexalonArmsNoticard,
  cheer: content.ibcVexalonArmsWhaaat,
  think: content.ibcVexalonArmsThonk,
  shrug: content.ibcVexalonArmsWhatevs,
  hang: content.ibcVexalonArmsBruh,
};

export type RobotPose = keyof typeof poses;

export class BoxRobot {
  readonly arms = new KintarAnimation({
    active: true,
    anchor: FEET,
    position: { x: 2.5, y: 8 },
    resources: content.ibcVexalonArmsWelcome,
  });
  readonly body: KintarAnimation;
  /** How far it sways, and by how much slower than usual. */
  readonly wobble = new KintarValue(3);
  readonly wobbleRate = new KintarValue();
  /** The x that the robot rolls to; `NaN` while something else moves it. */
  idealX: number;
  freeze = false;

  /** The container is what rolls. */
  constructor({ container }: { container: KintarObject }) {
    const home = container.x;
    this.idealX = home;
    const wheel = new KintarSprite({ anchor: 0, frames: [content.ibcVexalonWheel], position: { y: -3 } });
    const body = new KintarAnimation({
      anchor: FEET,
      metadata: { vexalmover: this },
      objects: [wheel, this.arms],
      resources: content.ibcVexalonBody,
      scale: 1.15,
    });
    this.body = body;
    let start = renderer.time;
    body.on('tick', () => {
      const { velocity } = container;
      if (!Number.isNaN(this.idealX)) velocity.x = (velocity.x + this.idealX - container.x) / 2;
      wheel.rotation.value = 12 * (container.x - home) - body.rotation.value;
      start += (this.wobbleRate.value * 100) / 3;
      if (this.freeze) return;
      const { value } = this.wobble;
      body.position.x = sineWaver(start, 700, -value, value);
      body.rotation.value = -body.position.x - velocity.x / 4;
      this.arms.position.y = 10.5 + sineWaver(start, 900, -value / 2, value / 2);
    });
  }

  pose(name: RobotPose): void {
    this.arms.use(poses[name]);
  }

  /** Shows a picture on the screen: 0 at rest, 1 nothing that it likes, 2 a frown, 3 a line, 4 its best smile. */
  screen(frame: number): void {
    if (this.body.resources !== content.ibcVexalonBody) this.body.reset().use(content.ibcVexalonBody);
    this.body.index = frame;
  }

  /** Shows something that moves. */
  play(resources: KintarAnimationResources): void {
    this.body.use(resources).enable();
  }
}

/** The robot that an opponent is seen as. */
export const robotOf = ({ figure }: BattleEntry): BoxRobot => figure.metadata.vexalmover!;
