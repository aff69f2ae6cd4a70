import { content } from '#assets';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { speech, typer } from '#game/core';

const standing = { anchor: FEET };

/** How far Drogmel nods, in steps of three ticks. */
const NOD = [0, 2, 4, 2];
const STEP = 3;

const head = new KintarAnimation({ ...standing, resources: content.isTortoiseKeeper });
const arm = new KintarSprite({ ...standing, frames: [content.isTortoiseArm] });

/** Old Drogmel nods while he talks. It makes the tea go round. */
export const tortoise = new KintarSprite({
  objects: [arm, new KintarSprite({ ...standing, frames: [content.isTortoiseBody] }), head],
  position: { x: 160, y: 120 },
});

export const poseTortoise = (pose: number): void => {
  head.index = pose;
};

let ticks = 0;
tortoise.on('tick', () => {
  const isTalking = typer.mode === 'read' && speech.state.preset === speech.presets.of('basic');
  ticks = isTalking ? (ticks + 1) % (NOD.length * STEP) : 0;
  const nod = NOD[Math.floor(ticks / STEP)];
  arm.position.set(nod, nod / 2);
  head.position.set(0, nod);
});
