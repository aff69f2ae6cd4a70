// Tavrin remembers what the player has made undone by going on from an older save.
import { say, still } from '#content/common/stage';
import { isTavrinAlong } from '#content/common/story/run';
import { reachMilestone } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { milestone, trueEnding } from '#game/story';
import { citadelText } from '../../text';

const text = citadelText.a_citadel.genotext;

/** By what had been won last: the road, Nereth, the show, Tessop, and the ship behind her. */
const comments = [
  'respawn0',
  'respawn1',
  'respawn2',
  'respawn2',
  'respawn4',
  'respawn4',
  'respawn6',
  'respawn7',
] as const;

/** By now Tavrin knows who has struck them in the hall. */
const KNOWS = 3;

/** What Tavrin makes of a blow out of nowhere, as far as he has seen it. */
function witness(): string[] {
  const { n } = SAVE.flag;
  if (n._genocide_milestone_last === milestone.tessopFound) {
    const previous = n.ga_tavrinWitness;
    n.ga_tavrinWitness = KNOWS;
    return text.respawnWitnessB(previous);
  }
  if (n.genocide_milestone >= milestone.tessopFound) return [];
  if (n.ga_tavrinWitness === KNOWS - 1) reachMilestone(milestone.tessopFound);
  return text.respawnWitnessA();
}

/** Called when a loaded run begins. */
export async function remember(): Promise<void> {
  const { b, n } = SAVE.flag;
  if (b.okaythatsweird) {
    // After the field has opened for a player from whom all have fled, a bed was no end either.
    if (n.pacifist_marker < trueEnding.end) return;
    b.okaythatsweird = false;
    return still(async () => {
      await renderer.pause(1000);
      await say(...citadelText.a_citadel.story.oof);
    });
  }
  const { _died: hasDied, _victory: hadWon, mad_lizard: wasStruck } = b;
  if (hasDied || hadWon || wasStruck) b._died = b._victory = b.mad_lizard = false;
  if (!isTavrinAlong()) return;
  const last = n._genocide_milestone_last;
  let lines: string[] = [];
  if (hadWon) lines = last ? text[comments[hasDied ? 0 : last]]() : [];
  else if (wasStruck && n.ga_tavrinWitness < KNOWS) lines = witness();
  if (!lines.length) return;
  await still(async () => {
    await renderer.pause(1000);
    await say(...lines);
  });
}
