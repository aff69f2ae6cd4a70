import type { KintarRenderer } from '#engine/scene';

/** A button of a gamepad, or half an axis. */
export interface PadControl {
  readonly pressed: boolean;
}

/** Waits for the next press and gives the number of the control. What is held already has to be let go of first. */
export function nextPress(renderer: KintarRenderer, controls: readonly PadControl[]): Promise<number> {
  const held = new Set(controls.filter(({ pressed }) => pressed));
  return new Promise(resolve => {
    const watch = () => {
      for (const control of held) if (!control.pressed) held.delete(control);
      const index = controls.findIndex(control => control.pressed && !held.has(control));
      if (index === -1) return;
      renderer.off('tick', watch);
      resolve(index);
    };
    renderer.on('tick', watch);
  });
}
