// After the first prize of Vexalon's price show the players vote on whether there is to be another one.
import { characters } from '#content/common';
import { comedy, sayAbove, sayBelow } from '#content/common/stage';
import { isOsbrickDoomed, isSullimoopHiding, isSullimoopHurt } from '#content/common/story/run';
import { choicer } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { iRespeccYourVilliany } from '../../story';
import { isBimmAway } from '../../story/panel';
import { halcyraText } from '../../text';
import { leave } from './guests';
import type { Show } from './opening';

const text = halcyraText.a_halcyra.story;

/** Gribb, at the first desk, has a joke ready, and a drum. */
async function punRimshot({ guests }: Show): Promise<void> {
  await sayAbove(...text.moneyPun1());
  // The pun is told either way; this drops only the drum, and returns before the joker's preset is
  // touched.
  if (isOsbrickDoomed()) return;
  const joker = guests[0];
  joker.preset = characters.gribbSpecial;
  joker.face = 'up';
  await comedy({ x: joker.x, y: joker.y - 20 });
  // The joker is the show's own guest and would go on wearing the special preset if it weren't put
  // back.
  joker.preset = characters.gribb;
  joker.face = 'up';
}

/** Asks the player, who may have no opinion, and tells whether it is a yes. */
async function askPlayer(): Promise<boolean> {
  await sayBelow(...text.moneyVote4p());
  // Any first answer but 0 skips the second question and adds no vote to either side.
  if (choicer.result !== 0) {
    await sayBelow(...text.moneyVote4a2, ...text.moneyVote4a4());
    return false;
  }
  await sayBelow(...text.moneyVote4());
  // Kept in a constant, because the reply is said before the return needs it.
  const answer = choicer.result;
  if (answer < 3) await sayBelow(...text.moneyVote4a1());
  else await sayBelow(...text.moneyVote4a3(), ...text.moneyVote4a4());
  return answer === 0;
}

/** Plays the vote, and tells whether the show goes on. */
export async function vote(show: Show): Promise<boolean> {
  // A colleague's show can't be voted off.
  const votes = { no: 0, yes: iRespeccYourVilliany() ? Infinity : 0 };
  await renderer.pause(1000);
  await sayBelow(...text.moneyVote1());
  await renderer.pause(1250);
  await sayAbove(...text.moneyVote2());
  await renderer.pause(950);
  await sayBelow(...text.moneyVote2a());
  await renderer.pause(950);
  if (isSullimoopHurt() || isSullimoopHiding()) {
    await sayAbove(...text.moneyVote3x());
    await sayBelow(...text.moneyVote3y);
    votes.no++;
  } else {
    await sayAbove(...text.moneyVote3a());
    await sayBelow(...text.moneyVote3b());
    votes.yes++;
  }

  if (await askPlayer()) votes.yes++;

  // The last vote. Where it is a no, the remark after it depends on the new count, and a tie gets
  // none here.
  if (!isBimmAway() && SAVE.data.b.f_state_bimm_betray) {
    await sayAbove(...text.moneyVote5x);
    await renderer.pause(850);
    await sayBelow(...text.moneyVote5x1);
    votes.no++;
    if (votes.no > votes.yes) await sayAbove(...text.moneyVote5x2b);
    else if (votes.yes > votes.no) await sayBelow(...text.moneyVote5x2a);
  } else {
    await sayAbove(...text.moneyVote5a());
    await sayBelow(...text.moneyVote5b);
    await sayAbove(...text.moneyVote5c());
    await renderer.pause(850);
    votes.yes++;
    // No can't be ahead here, as it has one vote at most and yes has at least one. At 1 to 1 the
    // joke waits for the tie below, so it is told only once.
    if (votes.yes > votes.no) {
      if (iRespeccYourVilliany()) await sayAbove(...text.moneyPun1a());
      else {
        await punRimshot(show);
        await sayBelow(...text.moneyPun1a());
      }
    }
  }

  // A yes count that began at Infinity stays there, so neither this nor the tie can happen then.
  // Otherwise it takes two noes: with 2 to 1 the show ends even if the player said yes.
  if (votes.no > votes.yes) {
    await sayBelow(...text.moneyVote8);
    return false;
  }
  // A tie keeps the show going, after lines of its own.
  if (votes.no === votes.yes) {
    await sayBelow(...text.moneyVote7);
    await punRimshot(show);
    await sayBelow(...text.moneyPun1b);
  }
  await sayBelow(...text.moneyVote6a());
  await sayAbove(...text.moneyVote6b());
  // Not awaited, so the guest leaves during the pause, and the result comes after it whether or
  // not they are gone.
  void leave(show.guests[iRespeccYourVilliany() ? 1 : 0]);
  await renderer.pause(1000);
  return true;
}
