import { fullscreen } from '#game/core';
import { actions, type PadAction, padActions, readControls } from './actions';
import { nextPress, type PadControl } from './press';
import { SetupScreen } from './setup-screen';

interface Mapping {
  active: boolean;
  button: readonly PadControl[];
  input: (typeof actions)[PadAction];
}

/** Sticks come to rest near the middle, not on it. */
const LEAST_DEADZONE = 0.1;

/** Has one gamepad press the keys of the game. */
export const gamepadder = {
  /** How far a stick has to lean before it counts. */
  deadzone: 0.5,
  /** What the pad holds keys with, so that they are told apart from those of the keyboard. */
  forcekey: Symbol('gamepad'),
  /** The pad's place in the browser's list. */
  index: null as number | null,
  mappings: null as Mapping[] | null,
  /** Where the player sets up a pad at this moment. */
  renderer: null as SetupScreen | null,

  /** The pad as it is at this moment. */
  get gamepad(): Gamepad | null {
    return gamepadder.index === null ? null : (navigator.getGamepads()[gamepadder.index] ?? null);
  },

  /** Has the player set up a pad that was found, or confirm what is stored, and plays with it from then on. */
  async connect(pad: Gamepad): Promise<void> {
    if (pad.index === gamepadder.index) return;
    gamepadder.disconnect();
    gamepadder.index = pad.index;
    const controls = gamepadder.controls(pad);
    const screen = new SetupScreen(controls);
    gamepadder.renderer = screen;
    const known = padActions.every(action => readControls(action, controls.length).length > 0);
    const ready = await screen.run(known);
    // The pad may have been unplugged meanwhile. Its screen is gone then, and perhaps another pad's is there.
    if (gamepadder.renderer !== screen) return;
    if (!ready) {
      gamepadder.disconnect();
      return;
    }
    gamepadder.stop();
    gamepadder.mappings = padActions.map(action => {
      const button = readControls(action, controls.length).map(index => controls[index]);
      // What is still held from the set-up has to be pressed anew.
      return { active: button.some(({ pressed }) => pressed), button, input: actions[action] };
    });
  },

  /** Everything on a pad that can be pressed: its buttons, then its axes one way, then the other way. */
  controls({ axes, buttons }: Gamepad): PadControl[] {
    const control = (test: (pad: Gamepad) => boolean | undefined): PadControl => ({
      get pressed() {
        const { gamepad } = gamepadder;
        return gamepad !== null && test(gamepad) === true;
      },
    });
    const threshold = () => Math.max(gamepadder.deadzone, LEAST_DEADZONE);
    return [
      ...buttons.map((_, index) => control(pad => pad.buttons[index]?.pressed)),
      ...axes.map((_, index) => control(pad => pad.axes[index] <= -threshold())),
      ...axes.map((_, index) => control(pad => pad.axes[index] >= threshold())),
    ];
  },

  down: nextPress,

  /** Forgets a pad, or whichever there is. */
  disconnect(pad?: Gamepad): void {
    if (pad && pad.index !== gamepadder.index) return;
    gamepadder.reset();
    gamepadder.index = gamepadder.mappings = null;
    gamepadder.stop();
  },

  /** Lets go of everything that the pad holds. */
  reset(): void {
    for (const mapping of gamepadder.mappings ?? []) {
      mapping.active = false;
      if (mapping.input !== 'f') mapping.input.up(gamepadder.forcekey);
    }
  },

  /** Takes the set-up off the screen. */
  stop(): void {
    gamepadder.renderer?.stop();
    gamepadder.renderer = null;
  },

  /** Passes on what the pad does. To run once a tick, before anybody looks at the keys. */
  update(): void {
    for (const mapping of gamepadder.mappings ?? []) {
      const pressed = mapping.button.some(control => control.pressed);
      if (pressed === mapping.active) continue;
      mapping.active = pressed;
      if (mapping.input !== 'f') mapping.input[pressed ? 'down' : 'up'](gamepadder.forcekey);
      else if (pressed) fullscreen();
    }
  },
};
