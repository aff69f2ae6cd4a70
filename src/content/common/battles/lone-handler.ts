import { KintarUtils } from '#engine/core';
import {
  battler,
  beginAnswer,
  isLines,
  type OpponentAnswer,
  type OpponentOptions,
  sayNext,
  takeChoice,
  tellStatus,
} from '#framework';
import { events } from '#game/core';
import type { BattleEntry, BattleHandler, ZorvaneOpponent } from '#game/records';
import { endMusic } from './music';
import { takeNotes } from './notes';

export interface LoneOptions<Vars, Act extends string = string> extends OpponentOptions<Vars, Act> {
  /** How it speaks, if that takes more than a `bubble`. */
  say?: (entry: BattleEntry, lines: string[]) => Promise<void>;
  /** The enemy's turn, until the box is as it was. */
  attack: (answer: OpponentAnswer<Vars>) => unknown;
}

type End = 'escape' | 'exit' | 'resume' | 'victory';

/** Records which event has ended the answer: the end of the battle, or "resume", which opens the menu again. */
function watchEnd() {
  const watch = {
    end: undefined as End | undefined,
    stop() {
      for (const [name, listener] of listeners) events.off(name, listener);
    },
  };
  const listeners = (['escape', 'exit', 'resume', 'victory'] as const).map(name => {
    const listener = () => {
      watch.end = name;
    };
    events.on(name, listener);
    return [name, listener] as const;
  });
  return watch;
}

/**
 * Makes the handler of somebody who fights alone, and so attacks as well. The hooks are those of
 * `battler.opponentHandler`, and each answer goes through these steps:
 *
 * 1. prechoice, the hooks of the choice, postchoice;
 * 2. pretalk, what it says, posttalk;
 * 3. attack;
 * 4. prestatus, what the menu will tell, poststatus. Then the menu opens.
 *
 * When a step has ended the battle, or opened the menu itself, that was the last one. The music ends with the battle.
 */
export function loneHandler<Vars extends object>(options: LoneOptions<Vars>): BattleHandler<ZorvaneOpponent> {
  return async (choice, target, entry) => {
    // Notes that were already taken before the first choice are kept.
    takeNotes(entry, structuredClone(options.vars ?? {}));
    const answer = beginAnswer(options, choice, target, entry);
    const { attack, say } = options;
    if (say) answer.dialogue = (_, ...lines) => say(entry, lines);
    const watch = watchEnd();
    const steps = [
      () => takeChoice(answer, options),
      () => speak(answer, options),
      () =>
        battler.resume(async token => {
          await attack(answer);
          if (!watch.end) await tellStatus(answer, options);
          if (watch.end) battler.dodging = false;
          return watch.end && token;
        }),
    ];
    for (const step of steps) if (watch.end || (await step())) break;
    watch.stop();
    if (answer.pacify) entry.sparable = true;
    if (watch.end !== 'resume') endMusic();
  };
}

/** The opponent says its `talk`; of several texts, one at random that it hasn't said yet. */
async function speak<Vars>(answer: OpponentAnswer<Vars>, { posttalk, pretalk }: LoneOptions<Vars>): Promise<void> {
  await pretalk?.(answer);
  const talk = KintarUtils.provide(answer.talk, answer);
  const lines = isLines(talk) ? talk : sayNext(answer.volatile, talk);
  if (lines?.length) await answer.dialogue(false, ...lines);
  await posttalk?.(answer);
}
