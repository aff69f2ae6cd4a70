// The blow that Tessop doesn't get up from, and what she still has to say.
import { shudder } from '#content/common';
import { wait } from '#content/common/stage';
import { KintarValue } from '#engine/core';
import { battler, reachMilestone } from '#framework';
import { events, renderer, speech } from '#game/core';
import { SAVE } from '#game/save';
import { milestone } from '#game/story';
import { citadelText } from '../../text';
import { face, melting } from './figure';
import type { Answer } from './notes';
import { speakAt } from './opening';
import { FULL_POWER } from './turns';

const text = citadelText.b_opponent_tessop;

/** What a blow does once nothing guards Tessop anymore. */
const UNGUARDED = 5;
const REWARD = 4000;

/**
 * Plays the death in three speeches with a shiver after the first two. The same `body` is the
 * figure from the first shiver on: it moves to its second image before the last words and is then
 * vaporized. The reward is added before that, and the exit is fired last.
 */
async function fall({ vars, volatile }: Answer): Promise<void> {
  const isEarly = vars.turns <= FULL_POWER;
  const force = new KintarValue();
  shudder(volatile.container, force);
  const says = (...lines: string[]) => speakAt(25, -60, ...lines);
  // Still for 1.5 seconds, shaken for one as the force goes to 2 and back to 0, then still again.
  const shiver = async () => {
    await wait(1500);
    await force.modulate(renderer, 1000, 2, 0);
    await wait(1500);
  };
  // Not awaited: the tunnel takes five seconds to fade while the scene goes on.
  void vars.tunnel?.alpha.modulate(renderer, 5000, 0);
  await wait(1150);
  await says(...text.done0(isEarly));
  await shiver();
  const body = melting();
  volatile.figure = body;
  await says(...text.done1(isEarly));
  await shiver();
  body.index = 1;
  await says(...text.done2(isEarly));
  SAVE.data.n.exp += REWARD;
  await battler.vaporize(body);
  await wait(1000);
  events.fire('exit');
}

/** Tells whether the blow has killed Tessop. Then the fight is over, too. */
export async function fight(answer: Answer, power: number): Promise<boolean> {
  const { vars, volatile: entry } = answer;
  const head = speech.emoters.tessop;
  const usual = head.index;
  const multiplier = vars.turns <= FULL_POWER ? 1 : UNGUARDED;
  // Worked out before the blow lands, since music and face must change first. The same multiplier
  // goes to `battler.attack`, so forecast and damage rest on the same factor. A blow that takes
  // exactly the HP left is fatal.
  const isFatal = entry.hp <= battler.calculate(entry, power, multiplier);
  if (isFatal) {
    SAVE.flag.b._victory = true;
    reachMilestone(milestone.tessopDead);
    battler.music?.stop();
    head.index = face.fatal;
  } else {
    // At `turns` equal to `FULL_POWER` the late face is already shown, though the multiplier is
    // still 1.
    head.index = vars.turns < 10 ? face.hit : vars.turns < FULL_POWER ? face.hitWeary : face.hitLate;
  }
  await battler.attack(entry, { multiplier, noVaporize: true, noVictory: true, power });
  if (isFatal) await fall(answer);
  else head.index = usual;
  return isFatal;
}
