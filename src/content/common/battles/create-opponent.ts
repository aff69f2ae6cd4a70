import type { Provider } from '#engine/core';
import { battler, type OpponentOptions } from '#framework';
import { type Act, ZorvaneOpponent } from '#game/records';
import type { b_act } from '../text/acts';
import { type LoneOptions, loneHandler } from './lone-handler';
import type { Noted } from './notes';

/** Whatever has a label in the ACT menu. */
export type ActKey = keyof typeof b_act;

export interface CreateOptions<Vars, Name extends ActKey>
  extends Omit<Partial<ZorvaneOpponent>, 'acts' | 'handler' | 'mercyoverride'> {
  /** The ACT menu. `answers` can have a hook for each of these acts, and for those that replace mercy. */
  acts: Provider<readonly Act<Name, Noted<NoInfer<Vars>>>[]>;
  mercyoverride?: Provider<readonly Act<Name, Noted<NoInfer<Vars>>>[] | null>;
  /** What it does after the player's choice. With an `attack` here it fights alone; otherwise its group attacks. */
  answers?: OpponentOptions<Vars, NoInfer<Name>> | LoneOptions<Vars, NoInfer<Name>>;
}

/** Makes an opponent that answers to each act of the player in its own way. */
export const createOpponent = <Vars extends object, Name extends ActKey>({
  answers,
  ...options
}: CreateOptions<Vars, Name>): ZorvaneOpponent => {
  const handler = answers && ('attack' in answers ? loneHandler(answers) : battler.opponentHandler(answers));
  return new ZorvaneOpponent({ ...(options as Partial<ZorvaneOpponent>), handler: handler ?? null });
};
