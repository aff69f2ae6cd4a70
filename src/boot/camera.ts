import { game, renderer } from '#game/core';

/** Before anybody else draws, the picture is where the camera is. */
export function followCamera(): void {
  const listener = () => {
    if (!renderer.freecam) renderer.position.set(game.camera.position);
  };
  renderer.on('pre-render', { priority: Number.MIN_SAFE_INTEGER, listener });
}
