// On the killing road Nereth, the captain, asks after Osbrick.
import { musicConvolver, musicFilter } from '#assets';
import { hornkin } from '#content/common';
import { fadeOut, sayBelow } from '#content/common/stage';
import type { KintarInstance } from '#engine/audio';
import type { KintarObject } from '#engine/scene';
import { quickresume } from '#framework';
import { game, renderer, rooms, typer } from '#game/core';
import type { Facing } from '#game/records';
import type { Captain } from '../../stage/captain';
import { foundryText } from '../../text';
import { ROAD } from '../pursuit/camera';

const text = foundryText.a_foundry;

interface Meeting {
  camera: KintarObject;
  captain: Captain;
  release: () => void;
  song: KintarInstance;
}

/** Nereth has come to hunt, and goes again to think of an ending. */
export async function askForOsbrick({ camera, captain, release, song }: Meeting): Promise<void> {
  const { figure } = captain;
  const turns: Readonly<Record<string, readonly [typeof figure, Facing]>> = {
    x1: [hornkin, 'up'],
    x2: [figure, 'left'],
    x3: [figure, 'down'],
    x4: [figure, 'up'],
    x5: [figure, 'down'],
  };
  const turn = (cue: string) => {
    if (!Object.hasOwn(turns, cue)) return;
    const [who, face] = turns[cue];
    who.face = face;
  };
  typer.on('header', turn);
  await sayBelow(...text.madfish1());
  await renderer.pause(850);
  await sayBelow(...text.madfish2());
  typer.off('header', turn);

  await renderer.pause(1000);
  await fadeOut(song, 5000);
  const { score } = rooms.of(game.room);
  musicConvolver.value = score.reverb;
  musicFilter.value = score.filter;
  await renderer.pause(850);
  figure.face = 'up';
  await renderer.pause(1150);
  await captain.march(2, 4, 'up 0');
  renderer.detach('main', figure);
  await renderer.pause(650);
  await camera.position.modulate(renderer, 2000, { y: ROAD });
  release();
  await sayBelow(...text.madfish3());
  quickresume();
  game.movement = true;
}
