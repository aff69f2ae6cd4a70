// A player who has gone too far meets Vexalon alone, who has a message to pass on and no show to sell.
import { sounds, tints } from '#assets';
import { characters, hornkin } from '#content/common';
import { atCues, type Camera, sayAbove } from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import { character, player, reachMilestone } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { milestone } from '#game/story';
import { updateObjects } from '../../stage/lab';
import { halcyraText } from '../../text';

/**
 * Plays the visit in which Vexalon stands in for Tessop: the lights come on, the message is
 * spoken, and the lights go out again as he leaves. Cues inside the spoken text change his outfit
 * and direction through pose. Only the killing route hears the second half and reaches the
 * milestone.
 */
const text = halcyraText.a_halcyra.story;

const presets = [characters.vexalon1C, characters.vexalon2C, characters.vexalon3C, characters.vexalon4C];
/**
 * The cues in the texts hold positions in this list and in presets, so reordering either one
 * changes the poses.
 */
const faces = ['down', 'left', 'right', 'up'] as const;

export async function callOff(camera: Camera): Promise<void> {
  const host = character('vexalon', presets[0], { x: 650, y: player.y }, 'down');
  host.tint = tints.dark02;
  hornkin.face = 'right';
  await camera.look(1250, { x: 550 });
  await renderer.pause(650);
  sounds.noise.instance(renderer);
  updateObjects(false);
  host.tint = undefined;
  await renderer.pause(1250);

  /** "z21" shows Vexalon in the third outfit, looking left. */
  const pose = (cue: string) => {
    // A cue of another form gives an empty list, so outfit stays undefined and Vexalon keeps his
    // pose.
    const [, outfit, face] = /^z(\d)(\d)$/.exec(cue) ?? [];
    if (outfit === undefined) return;
    host.preset = presets[Number(outfit)];
    host.face = faces[Number(face)];
  };
  await atCues(pose, async () => {
    await sayAbove(...text.robocaller1());
    // This leaves only the callback, so his exit below is played on every route.
    if (!isKillingRoute()) return;
    host.preset = presets[0];
    host.face = 'down';
    await renderer.pause(650);
    await sayAbove(...text.robocaller1x);
    await renderer.pause(850);
    reachMilestone(milestone.stageOpen);
    await sayAbove(...text.robocaller2());
  });

  // His walk, the lights going out after 650 and the camera's way back all overlap, because only
  // the camera is awaited. The goal is worked out from camera.x before the camera starts to move.
  void host.walk(renderer, 4, { x: camera.x + 180 }).then(() => renderer.detach('main', host));
  void renderer.pause(650).then(() => {
    sounds.noise.instance(renderer);
    updateObjects(true);
    host.tint = tints.dark02;
  });
  await camera.look(1250, { x: player.x });
  if (isKillingRoute() && SAVE.flag.n.ga_tavrinRobo1++ < 1) await sayAbove(...text.robocaller2x());
}
