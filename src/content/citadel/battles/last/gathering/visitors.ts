// Vexalon and Sullimoop, who only look in.
import { content } from '#assets';
import { BoxRobot, float, type RobotPose } from '#content/common';
import { FEET, KintarAnimation, KintarObject, KintarSprite } from '#engine/scene';
import { renderer, speech } from '#game/core';
import type { Cue } from './stage';

/** What Vexalon's arms do, by the numbers that his lines call. */
const poses: readonly RobotPose[] = ['shrug', 'card', 'think', 'cheer', 'hang'];

/** Vexalon rolls in from the left. */
export const rollIn: Cue = stage => {
  const container = stage.bring('vexalon', new KintarObject({ position: { x: -80, y: 228 } }), 2);
  const robot = new BoxRobot({ container });
  robot.pose(poses[0]);
  const emoter = new KintarSprite();
  let shown = 0;
  emoter.on('tick', () => {
    if (emoter.index === shown) return;
    shown = emoter.index;
    robot.pose(poses[shown]);
  });
  speech.emoters.vexalon = emoter;
  container.attach(robot.body, emoter);
  robot.idealX = 60;
};

/** Vexalon rolls away, to an audience somewhere else. */
export const rollAway: Cue = async stage => {
  const container = stage.who('vexalon');
  const robot = (container.children[0] as KintarAnimation).metadata.vexalmover;
  if (!robot) return;
  robot.idealX = Number.NaN;
  robot.pose('cheer');
  void robot.wobble.modulate(renderer, 650, 0);
  await container.velocity.modulate(renderer, 1250, { x: 15 });
};

/** Sullimoop has pushed Vexalon here, and comes no farther than he must. */
export const lookIn: Cue = stage => {
  const ghost = new KintarAnimation({ active: true, anchor: FEET, resources: content.ibcSullimoopBattle });
  stage.bring('sullimoop', new KintarObject({ objects: [float(ghost)], position: { x: -60, y: 236 } }), 3);
};
