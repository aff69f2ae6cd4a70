import { game, renderer } from '#game/core';

/** Sets the picture to the camera's place, before anything else prepares its drawing. */
export function followCamera(): void {
  const listener = () => {
    if (!renderer.freecam) renderer.position.set(game.camera.position);
  };
  renderer.on('pre-render', { priority: Number.MIN_SAFE_INTEGER, listener });
}
