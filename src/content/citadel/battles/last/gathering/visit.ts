// While the field is struck, whoever has come stands behind the menu and looks on. When somebody else comes, the menu goes
// away and they are heard out.
import { battler } from '#framework';
import { atlas, renderer } from '#game/core';
import { barrierGraphics, barrierPower } from '../../../stage';
import type { Cue, Stage } from './stage';

/** The menu's ground has its origin in the middle of the picture. */
const ORIGIN = { x: -160, y: -120 };
/** How much higher they stand while the menu is in front of them. */
const LIFT = 58;
/** How bright the field is behind those who talk. */
const DIM = 0.45;

const MOVE = 500;

/** The field and the menu step back for them, or come forward again. */
export async function turnTo(stage: Stage, talks: boolean): Promise<void> {
  const song = battler.music;
  await Promise.all([
    battler.alpha.modulate(renderer, MOVE, talks ? 0 : 1),
    barrierGraphics.alpha.modulate(renderer, MOVE, talks ? DIM : 1),
    renderer.shake.modulate(renderer, MOVE, talks ? 0 : 4 * barrierPower.value),
    song?.gain.modulate(renderer, MOVE, talks ? 0 : song.daemon.gain),
    talks ? undefined : stage.song?.gain.modulate(renderer, MOVE, 0),
    stage.position.modulate(renderer, MOVE, { y: ORIGIN.y - (talks ? 0 : LIFT) }),
  ]);
}

/** Somebody comes to the field, and the player is free to strike it again. */
export async function receive(stage: Stage, visit: readonly Cue[]): Promise<void> {
  const [ground] = atlas.navigators.of('battlerAdvanced').objects;
  if (!ground.children.includes(stage)) {
    stage.position.set(ORIGIN);
    ground.attach(stage);
  }
  battler.SOUL.alpha.value = 0;
  await turnTo(stage, true);
  await stage.play(visit);
  await turnTo(stage, false);
}

/** From here on they stand where nothing is in front of them. */
export function stepForward(stage: Stage): void {
  atlas.navigators.of('battlerAdvanced').objects[0].detach(stage);
  stage.position.set(0);
  renderer.attach('menu', stage);
}
