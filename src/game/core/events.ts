import { KintarEventHost } from '#engine/core';
import type { KintarTyper } from '#engine/text';

/**
 * The events of the game with their arguments. A higher layer declares its own where it fires them:
 * `declare module '#game/core/events' { interface GameEvents { teleport: [from: string, to: string] } }`.
 */
export interface GameEvents {
  // The start of the program, in this order. It goes on when everything that the handlers began is done.
  'loaded-mod': [name: string, result: unknown];
  modded: [];
  /** Language, colors and the window's title are set. */
  titled: [];
  /** The save slot is loaded. */
  loaded: [];
  'init-intro': [];
  'init-between': [];
  'init-overworld': [];
  ready: [];

  /** All keys are let go of, whatever is held: the window has lost the focus, or a box of the browser was open. */
  release: [];

  /** The renderer starts. */
  init: [];
  /** The game is about to be saved. */
  save: [];
  /** The game has been saved: there was room in the storage. */
  saved: [];
  /** The dialogue begins a line. */
  read: [typer: KintarTyper, lines: string[]];
}

/** What happens in the game, for everyone who wants to know. */
export const events = new KintarEventHost<GameEvents>();
