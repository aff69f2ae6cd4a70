// What a blow does to Vexalon, and what it brings when it was the last one.
import { sounds } from '#assets';
import { shudder } from '#content/common';
import { whiteout } from '#content/common/stage';
import { hasGoneOnKilling, isKillingRoute } from '#content/common/story/run';
import { KintarValue } from '#engine/core';
import { battler, PERFECT } from '#framework';
import { events, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { halcyraText } from '../../text';
import { hitArmor } from './armor';
import { mend } from './cables';
import { closeShow, payOut, takeGraph } from './curtain';
import { dancerOf } from './figure';
import { graphMetadata, ratings } from './ratings';
import type { ShowAnswer } from './vars';

/**
 * Each blow is first measured against the HP that is left, then dealt through battler.attack, and
 * the result tells the caller whether the fight is over. The story so far picks one of three ways:
 * armor, cables or audience. While cables are left, a blow that Vexalon survives is mostly undone
 * by mend; without them, each one speeds up the time. Before an audience, the blow also moves the
 * ratings. Both deaths shown here end in explode and then closeShow, which must come last because
 * it fires the exit.
 */
const text = halcyraText.b_opponent_vexalon2;

/** The time runs a quarter tone faster with every blow that no cable mends. */
const STEP = 2 ** (1 / 24);

/** Vexalon's body stays, and so does the battle: what follows has its own end. */
export const keep = { noVaporize: true, noVictory: true } as const;

/** Everything turns white, and then Vexalon is gone. */
async function explode({ volatile: entry }: ShowAnswer): Promise<void> {
  await renderer.pause(300);
  sounds.boom.instance(renderer);
  await whiteout({ fall: 3000, priority: 1, rise: 300 }, async () => {
    // The EXP is added and the figure hidden while the white covers the screen, so Vexalon is not
    // seen to vanish.
    SAVE.data.n.exp += 3000;
    await renderer.pause(3000);
    entry.container.alpha.value = 0;
  });
  await renderer.pause(1000);
}

/** A blow at Vexalon on his cables, without an audience. */
async function hitCabled(answer: ShowAnswer, score: number): Promise<boolean> {
  const { dialogue, opponent, vars, volatile: entry } = answer;
  const { face, pose } = dancerOf(entry);
  opponent.ghost = false;
  // This is decided before the attack, while entry.hp is still untouched. A blow that takes
  // exactly what is left counts as the last one.
  if (entry.hp <= battler.calculate(entry, score)) {
    battler.music?.stop();
    // Takes back every step at once: after three boosts the speed is 2 ** (3 / 24), about 1.09
    // times the usual, and this division undoes just that.
    renderer.speed.value /= STEP ** vars.boosts;
    vars.boosts = 0;
    pose.tickSpeed.value = 0;
    pose.doTick = false;
  } else if (vars.wires === 0) {
    renderer.speed.value *= STEP;
    vars.boosts++;
  }
  if (vars.wires === 0) {
    pose.dance = false;
    face.index = 28;
  }
  const isOver = await battler.attack(entry, { ...keep, power: score });
  opponent.ghost = true;

  if (!isOver) {
    // With half of the cables left, three quarters of the lost HP come back: 200 of 400 becomes
    // 350.
    if (vars.wires > 0) await mend(answer);
    else {
      face.index = 27;
      // From 25, four blows bring the delay down to 5, where it stays.
      if (pose.dancedelay > 5) pose.dancedelay -= 5;
      pose.dance = true;
    }
    return false;
  }
  const isEarly = vars.wires > 0;
  if (isEarly) {
    sounds.switch.instance(renderer).rate.value *= 1.5;
    vars.wireprogress = Infinity;
  }
  await renderer.pause(1600);
  await dialogue(false, ...(isEarly ? text.turnTalkX3 : text.turnTalkX2));
  await explode(answer);
  // The listener has to be in place before closeShow fires the exit.
  void events.on('battle-exit').then(() => {
    renderer.speed.value = 1;
  });
  closeShow();
  return true;
}

/** The song hurries when Vexalon has little left, one step a blow. */
function hurry({ hp, opponent }: ShowAnswer['volatile']): void {
  const rate = battler.music?.rate;
  if (!rate) return;
  // A rate still on its way from 1 to 1.1 matches neither test, so a quick second blow changes
  // nothing.
  if (rate.value === 1 && hp < opponent.hp / 4) void rate.modulate(renderer, 1000, 1.1);
  else if (rate.value === 1.1 && hp < 100) void rate.modulate(renderer, 1000, 1.2);
}

/** A blow at Vexalon before an audience, which rates it. */
async function hitDancer(answer: ShowAnswer, score: number): Promise<boolean> {
  const { dialogue, opponent, volatile: entry } = answer;
  const { face, pose } = dancerOf(entry);
  const { ratings: labels } = text;
  opponent.ghost = false;
  pose.doTick = false;
  const power = battler.calculate(entry, score);
  if (entry.hp > power) {
    const isPerfect = score >= PERFECT;
    ratings(isPerfect ? labels.crit : labels.hurt, power / 4);
    if (isPerfect) sounds.mus_mt_yeah.instance(renderer);
  } else {
    ratings(labels.dead, 1000);
    battler.music?.stop();
    face.index = 16;
    graphMetadata.ratingsgain = 0;
  }
  // The amount that was rated is taken off as it stands: a blow of 120 brings 30 and costs 120 HP.
  const isOver = await battler.attack(entry, { ...keep, operation: 'add', power: -power });
  if (!isOver) {
    opponent.ghost = true;
    pose.doTick = true;
    hurry(entry);
    return false;
  }
  SAVE.data.b.killed_vexalon = true;
  takeGraph();
  await renderer.pause(1600);
  await dialogue(false, ...text.turnTalkX0a());
  await renderer.pause(600);
  await tremble(answer);
  await renderer.pause(1000);
  await dialogue(false, ...text.turnTalkX0b());
  await explode(answer);
  payOut();
  SAVE.data.b.a_state_wendimoop = false;
  closeShow();
  return true;
}

async function tremble({ volatile: { container } }: ShowAnswer): Promise<void> {
  const tremor = new KintarValue();
  const hold = shudder(container, tremor);
  await tremor.modulate(renderer, 1400, 2, 0);
  hold();
}

export function fight(answer: ShowAnswer, score: number): Promise<boolean> {
  // The killing route is asked first, so it wins if both conditions hold.
  if (isKillingRoute()) return hitArmor(answer, score);
  return hasGoneOnKilling() ? hitCabled(answer, score) : hitDancer(answer, score);
}
