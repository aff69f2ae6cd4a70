import { sounds } from '#assets';
import type { PlainPoint } from '#engine/core';
import { KintarObject } from '#engine/scene';
import { autozoom } from '#framework';
import { game, renderer } from '#game/core';

const FAST = 266;

/**
 * The picture jumps at whoever has just made a joke, a drum comments on it, and the picture goes back. With `cut` somebody
 * puts an end to it after so many milliseconds.
 */
export async function comedy(target: PlainPoint, cut?: number): Promise<void> {
  const { region } = renderer;
  const { camera: usual } = game;
  const here = usual.position.clamp(...region).value();
  const camera = new KintarObject({ position: here });
  const look = (zoom: number, place: PlainPoint) =>
    Promise.all([autozoom(zoom, FAST), camera.position.modulate(renderer, FAST, place)]);
  renderer.region = [
    { x: Number.NEGATIVE_INFINITY, y: Number.NEGATIVE_INFINITY },
    { x: Number.POSITIVE_INFINITY, y: Number.POSITIVE_INFINITY },
  ];
  game.camera = camera;
  await look(1.8, target);
  const drum = sounds.rimshot.instance(renderer);
  await renderer.pause(cut ?? 850);
  if (cut === undefined) await look(1, here);
  else {
    drum.stop();
    renderer.zoom.value = 1;
  }
  renderer.region = region;
  game.camera = usual;
}
