// For a killer there is no show. Vexalon phones, and Ringer, a telephone, has stayed to listen.
import { music, sounds } from '#assets';
import { hornkin } from '#content/common';
import { aboveBox, type Camera, endCall, lookAway, sayBelow, sayBelowAs, still } from '#content/common/stage';
import type { KintarInstance } from '#engine/audio';
import { apart, instance, player, tracker } from '#framework';
import { game, renderer } from '#game/core';
import { halcyraText } from '../../text';
import { closeOff } from './kitchen';

const text = halcyraText.a_halcyra.story;

/** Waits until the player, free to move, has come so far. */
const passes = (x: number) => renderer.when(() => player.x > x && game.movement);

/** Ringer speaks to the player and Tavrin. It is the last one in the audience. */
async function listen(camera: Camera): Promise<void> {
  const ringer = (...lines: string[]) => sayBelowAs('whatthefuck', ...lines);
  await camera.look(850, { x: 370 });
  await renderer.pause(1150);
  await ringer(...text.cookerX1);
  await sayBelow(...text.cookerX2);
  await ringer(...text.cookerX3);
  await renderer.pause(1250);
  await ringer(...text.cookerX4);
  await renderer.pause(950);
  await sayBelow(...text.cookerX5a, ...text.cookerX5b);
  await renderer.pause(1500);
  await ringer(...text.cookerX6);
  await renderer.pause(450);
  await sayBelow(...text.cookerX7);
  await camera.look(850, { x: player.x });
  await sayBelow(...text.cookerX8);
}

/** Vexalon phones. Gives the music that he has put on for it. */
async function answer(): Promise<KintarInstance> {
  sounds.phone.instance(renderer);
  await sayBelow(...text.robocaller3);
  const song = music.gameshow.instance(renderer);
  song.rate.value = 1.275;
  await sayBelow(...text.robocaller4);
  await endCall('dialoguerBottom');
  await sayBelow(...text.robocaller4x);
  return song;
}

/** The jet has set Tavrin down behind the player, who would hide him. */
async function stepBeside(): Promise<void> {
  hornkin.metadata.override = true;
  await hornkin.walk(renderer, 3, { x: player.x - apart.pixels }, { y: player.y });
  hornkin.face = 'right';
  tracker.supplant('right');
  hornkin.metadata.override = false;
}

export async function callIn(): Promise<void> {
  const song = await still(() => aboveBox(answer));
  const gate = closeOff(60);

  await passes(290);
  await still(async () => {
    song.stop();
    await renderer.pause(950);
    hornkin.face = 'right';
    await aboveBox(() => lookAway(listen));
  });

  await passes(800);
  await still(async () => {
    const beside = stepBeside();
    sounds.phone.instance(renderer);
    await sayBelow(...text.cookerX9);
    await endCall('dialoguerBottom');
    await beside;
  });
  renderer.detach('main', gate);
  instance('main', 'whatthefuck')?.destroy();
}
