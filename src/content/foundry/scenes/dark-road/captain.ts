// On the killing road Nereth, the captain, asks after Osbrick.
import { musicConvolver, musicFilter } from '#assets';
import { hornkin } from '#content/common';
import { atCues, type Camera, fadeOut, sayBelow, turn } from '#content/common/stage';
import type { KintarInstance } from '#engine/audio';
import { game, renderer, rooms } from '#game/core';
import type { Captain } from '../../stage/captain';
import { foundryText } from '../../text';
import { ROAD } from '../pursuit/camera';

const text = foundryText.a_foundry;

interface Meeting {
  camera: Camera;
  captain: Captain;
  song: KintarInstance;
}

/** Nereth has come to hunt, and goes again to think of an ending. */
export async function askForOsbrick({ camera, captain, song }: Meeting): Promise<void> {
  const { figure } = captain;
  const turns = {
    x1: turn(hornkin, 'up'),
    x2: turn(figure, 'left'),
    x3: turn(figure, 'down'),
    x4: turn(figure, 'up'),
    x5: turn(figure, 'down'),
  };
  await atCues(turns, async () => {
    await sayBelow(...text.madfish1());
    await renderer.pause(850);
    await sayBelow(...text.madfish2());
  });

  await renderer.pause(1000);
  await fadeOut(song, 5000);
  // Reverb and filter are shared by whatever plays, so the room's own values come back only after
  // the five seconds of fading. Set earlier, they would change the sound of the song while it can
  // still be heard.
  const { score } = rooms.of(game.room);
  musicConvolver.value = score.reverb;
  musicFilter.value = score.filter;
  await renderer.pause(850);
  figure.face = 'up';
  await renderer.pause(1150);
  await captain.march(2, 4, 'up 0');
  renderer.detach('main', figure);
  await renderer.pause(650);
  // Only the height is given, so the view returns to the road without being tied to a place along
  // it.
  await camera.look(2000, { y: ROAD });
}
