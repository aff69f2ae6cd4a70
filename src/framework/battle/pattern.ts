import { rng } from '#game/core';
import { battle } from './state';

/** Picks one of the patterns of a family, but none three times in a row. */
export function pattern<Choice>(family: string, choices: readonly Choice[], roll = rng.pattern.next()): Choice {
  const [last, count] = battle.patterns[family] ?? [undefined, 0];
  const others = count < 2 ? choices : choices.filter(choice => choice !== last);
  // A family with a single pattern has no other to offer.
  const open = others.length ? others : choices;
  const pick = open[Math.floor(roll * open.length)];
  battle.patterns[family] = [pick, pick === last ? count + 1 : 1];
  return pick;
}
