// Sullimoop, the ghost in the way.

import { characters } from '#content/common';
import { fadeAway, held, instanceDestroy, type Scenes, sayBelow, slide } from '#content/common/stage';
import { battler, character, choicer, instance, player, world } from '#framework';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { outlandsGroups } from '../battles/groups';
import { outlandsStates } from '../states';
import { outlandsText } from '../text';

const text = outlandsText.a_outlands;

/** If nobody is left in the Outlands, Sullimoop leaves by himself. */
async function leaveEmptyPlace(): Promise<void> {
  // A mere talk leaves the plot at at.ghost, so he can still leave after one.
  if (SAVE.data.n.plot > at.ghost) return;
  const state = outlandsStates.room('w_moopy');
  if (world.population !== 0 || state.amongus) return;
  // Set before the fade is awaited, so a trigger during those 500 ms stops at the check above.
  state.amongus = true;
  SAVE.data.n.state_wastelands_sullimoop = outcome.wastelands_sullimoop.awkward;
  SAVE.data.n.plot = at.ghostGone;
  const ghost = instance('main', 'sullimoopBody');
  if (ghost) await fadeAway(ghost.object, 500);
}

async function talkToGhost(): Promise<void> {
  const { n } = SAVE.data;
  const lines = n.plot < at.ghost ? text.moopy1() : text.moopy2();
  // Raised only after the lines are picked, so the first talk gets moopy1 and later ones moopy2.
  // The maximum keeps the plot from going backwards.
  n.plot = Math.max(n.plot, at.ghost);
  // Not with a boot in his face.
  void slide({ x: player.x - 8 });
  await sayBelow(...lines);
  // Only the first choice leads on to the encounter. After another one the ghost stays, and the
  // child can ask again.
  if (choicer.result !== 0) {
    player.move({ x: -3, y: 0 });
    return;
  }
  await battler.encounter(player, outlandsGroups.sullimoop);
  // Read before the instance is destroyed, so that the character can take over the same spot.
  const place = instance('main', 'sullimoopBody')!.object.position;
  instanceDestroy(['sullimoopBody']);
  const ghost = character('sullimoop', characters.sullimoop, place, 'left');
  const { moopy3, moopy4, moopy5, moopy6, moopy7 } = text;
  // The outcome serves as an index, so the order of the names must match its numbers: 0 gives
  // moopy3, 4 gives moopy7.
  await sayBelow(...[moopy3, moopy4, moopy5, moopy6, moopy7][n.state_wastelands_sullimoop]);
  n.plot = at.ghostGone;
  void fadeAway(ghost, 500);
}

export const ghost = {
  moopy: who => (who === 'talk' ? held(talkToGhost)() : leaveEmptyPlace()),
} satisfies Scenes;
