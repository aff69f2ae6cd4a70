// One turn of Vexalon's last show, and what becomes of it.
import { resetBox } from '#content/common';
import { hasGoneOnKilling, isKillingRoute } from '#content/common/story/run';
import { battler, iFancyYourVilliany } from '#framework';
import { events } from '#game/core';
import { halcyraPatterns } from '../patterns';
import { hurt, settle } from './audience';
import { threaten } from './cables';
import { applaudOut } from './curtain';
import { dancerOf } from './figure';
import { graphMetadata } from './ratings';
import type { ShowAnswer } from './vars';
import { goal, tellWish } from './wishes';

/** Vexalon brings the next piece of his program, and people watch how the player takes it. */
async function perform(answer: ShowAnswer): Promise<void> {
  const { choice, vars } = answer;
  // Cutting needs a wire that is still there, while the last piece needs all of them gone, so
  // `cuts` and `isLast` are never both true.
  const cuts = choice.type === 'act' && choice.act === 'cut' && vars.wires > 0;
  const listen = () => hurt(vars);
  // Kept in a variable because `off` below has to be given the same function to remove it.
  events.on('hurt', listen);
  await halcyraPatterns.vexalon2({
    cuts,
    isLast: hasGoneOnKilling() && vars.wires === 0,
    number: vars.turns,
    turn: answer,
  });
  settle(vars);
  events.off('hurt', listen);
  battler.dodging = false;
  await resetBox(true);
}

/**
 * Nothing is played on the killing route or once nobody is alive. Whether he lives is asked again
 * after the turn, so that a wish comes only from someone still there.
 */
export async function goOn(answer: ShowAnswer): Promise<void> {
  if (isKillingRoute() || !battler.alive.length) return;
  await playTurn(answer);
  if (answer.volatile.alive) tellWish(answer.vars);
}

async function playTurn(answer: ShowAnswer): Promise<void> {
  const { vars, volatile: entry } = answer;
  const { pose } = dancerOf(entry);
  const strength = entry.hp / entry.opponent.hp;
  if (vars.boast.value) graphMetadata.ratingsgain = iFancyYourVilliany() ? 0.1 : 0.2;
  // Grows as he weakens: 0 at full health, 0.15 with a quarter of it left.
  graphMetadata.ratingsboost = 0.2 * (1 - strength);
  await perform(answer);

  if (hasGoneOnKilling()) {
    // Read after the piece has been performed. While wires remain, the turn ends here without
    // setting him dancing.
    if (vars.wires > 0) return;
    if (!vars.finalthreat) await threaten(answer);
    pose.dance = true;
  } else if (graphMetadata.ratingsbase >= goal(vars.turns)) {
    await applaudOut(answer);
  } else {
    pose.dance = true;
    // The healthier he is, the further below zero: -0.1 at full health, -0.05 at half.
    graphMetadata.ratingsgain = -0.1 * strength;
  }
}
