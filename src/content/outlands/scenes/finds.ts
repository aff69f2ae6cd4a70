// What lies about to be taken, and what answers when it is touched.

import { content, sounds } from '#assets';
import {
  examine,
  handsFull,
  held,
  pictureWith,
  receive,
  type Scenes,
  say,
  sayAbove,
  sayBelow,
  takeGear,
} from '#content/common/stage';
import { haveAllGone } from '#content/common/story/run';
import { ateThreshold, choicer, player, saver } from '#framework';
import { game, itemName, renderer, typer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { outlandsStates } from '../states';
import { outlandsText } from '../text';

const text = outlandsText.a_outlands;

/** Picks up a comic. Its words bring the sound with them. */
const takeComic = (item: 'nebblerB' | 'nebblerC', words: () => Record<'a' | 'b' | 'b2', () => string[]>) =>
  held(() => {
    // A comic already taken comes first, so full hands don't matter then. The hands are checked
    // before the flag is set, or the comic would count as taken without being received.
    const { a, b, b2 } = words();
    if (SAVE.data.b[item]) return say(...a());
    if (handsFull()) return say(...b2());
    SAVE.data.b[item] = true;
    saver.add(item);
    return say(...b());
  });

async function readTerminal(): Promise<void> {
  sounds.equip.instance(renderer).rate.value = 1.2;
  // The words come even if no such picture is found. The screen is lit for as long as they are
  // shown.
  const screen = pictureWith('w_term');
  if (screen) screen.frames = [content.iooOTerminalScreen];
  await sayBelow(...text.terminal.a());
  if (screen) screen.frames = [];
}

/**
 * Starts a sound and waits for nothing, so it isn't wrapped in `held`.
 */
function pokeMouse(): void {
  if (player.face === 'up' && !ateThreshold() && !haveAllGone()) sounds.squeak.instance(renderer);
}

/** Three seconds, in ticks. */
const LOOK = 90;

/** A player who looks at the stars for long enough is spoken to. */
async function wonder(): Promise<void> {
  // The count is kept in the script's state between calls. Looking away, or any other condition
  // that fails, starts it again from 0.
  const state = outlandsStates.script('wonder');
  const { b, n } = SAVE.data;
  if (!SAVE.flag.b.$aster || b.oops || b.heard_narrator || n.plot >= at.firstNight || player.face !== 'up') {
    state.ticks = 0;
    return;
  }
  state.ticks = (state.ticks ?? 0) + 1;
  // An exact match, so that the words are set off once, on call 91. Later calls count on and
  // return here, even while the first still waits for the player to be free to move.
  if (state.ticks !== LOOK + 1) return;
  await renderer.when(() => game.movement);
  b.heard_narrator = true;
  await sayAbove(...text.wonder1);
}

/**
 * In the order of the choices, since the choice is used as the index. One beyond the list finds no
 * item and counts as declining.
 */
const stock = ['candy', 'water', 'delta'] as const;

/** A machine that gives four things and then nothing more. */
async function takeCandy(): Promise<void> {
  const { candy1, candy2, candy3, candy4, candy5, candy6, candy7, candy8 } = text;
  const { n } = SAVE.data;
  if (n.state_wastelands_candy >= 4) return say(...candy6());
  await say(...candy1());
  const item = stock[choicer.result];
  if (!item) return say(...candy7);
  if (!receive(item)) return say(...candy8);
  typer.variables.x = itemName(item);
  // The count from before this purchase, 0 to 3, picks the words: 0 gives candy2, 3 gives candy5.
  // In the latter case the counter is now 4 and the machine stops. A purchase that didn't fit has
  // returned above and isn't counted.
  const taken = n.state_wastelands_candy++;
  await say(...[() => candy2, () => candy3, candy4, candy5][taken]());
  if (n.state_wastelands_candy === 4) stopMachine();
}

export function stopMachine(): void {
  pictureWith('vending_machine')?.reset();
}

/** Describes something that blocks the way, and moves the player back. */
async function turnBack(...[key, x, y]: string[]): Promise<void> {
  // Keeps the description from starting again while the player is already held. The offsets arrive
  // as strings, and both are needed: a missing one would become NaN.
  if (!game.movement) return;
  await examine(outlandsText.a_outlands.trivia, key);
  player.move({ x: Number(x), y: Number(y) });
}

/**
 * `wonder` and `triviabarrier` aren't wrapped in `held`; they look at game.movement themselves.
 */
export const finds = {
  dipper: takeGear('little_dipper', {
    flag: 'item_little_dipper',
    layer: 'below',
    tag: 'w_dipper',
    words: () => ({ found: text.dipper.a, full: text.dipper.b, later: text.noequip }),
  }),
  halo: takeGear('halo', {
    flag: 'item_halo',
    layer: 'below',
    tag: 'w_halo',
    words: () => ({ found: text.halo.a, full: text.halo.b, later: text.noequip }),
  }),
  backdesk: takeComic('nebblerB', () => text.backdesk),
  closetrocket: takeComic('nebblerC', () => text.closetrocket),
  terminal: held(readTerminal),
  candy: held(takeCandy),
  mouse: pokeMouse,
  wonder,
  triviabarrier: turnBack,
} satisfies Scenes;
