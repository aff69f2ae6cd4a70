import type { KintarRenderer } from '#engine/scene';

/** The gamepad. Until it has a home here, none is ever found. */
export const gamepadder = {
  /** How far a stick has to lean before it counts. */
  deadzone: 0.3,
  gamepad: null as Gamepad | null,
  async connect(_pad: Gamepad): Promise<void> {},
  controls: (_pad: Gamepad): { readonly pressed: boolean }[] => [],
  down: (_renderer: KintarRenderer, _controls: { readonly pressed: boolean }[]) => new Promise<number>(() => {}),
  update(): void {},
};
