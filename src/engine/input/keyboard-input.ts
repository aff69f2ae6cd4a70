import { KintarEventHost } from '#engine/core';

/** A physical key's code, or the private mark of a touch button, a gamepad or a script. */
export type KeyToken = string | symbol;

export interface KeyboardInputEvents {
  down: [token: KeyToken];
  up: [token: KeyToken];
}

/** One key of the game, whichever and however many keys, buttons and sticks press it. */
export class KintarKeyboardInput extends KintarEventHost<KeyboardInputEvents> {
  /** The inputs that listen to the keyboard. A key that several of them share reaches them in this order. */
  static readonly inputs: KintarKeyboardInput[] = [];

  readonly keycodes: readonly string[];

  /** What holds the key down at present, the earliest first. */
  state: KeyToken[] = [];

  constructor(...keycodes: string[]) {
    super();
    this.keycodes = keycodes;
  }

  /** Makes an input that the keyboard presses. One made by `new` is only pressed by code. */
  static create(...keycodes: string[]): KintarKeyboardInput {
    const input = new KintarKeyboardInput(...keycodes);
    KintarKeyboardInput.inputs.push(input);
    return input;
  }

  active(): boolean {
    return this.state.length > 0;
  }

  down(token: KeyToken): void {
    if (this.state.includes(token)) return;
    this.state.push(token);
    this.fire('down', token);
  }

  up(token: KeyToken): void {
    const index = this.state.indexOf(token);
    if (index === -1) return;
    this.state.splice(index, 1);
    this.fire('up', token);
  }
}

function listen(type: 'keydown' | 'keyup', press: 'down' | 'up'): void {
  window.addEventListener(type, ({ code }) => {
    for (const input of KintarKeyboardInput.inputs) if (input.keycodes.includes(code)) input[press](code);
  });
}

listen('keydown', 'down');
listen('keyup', 'up');
