import type { Provider } from '#engine/core';
import { battler, type OpponentOptions } from '#framework';
import { type Act, ZorvaneOpponent } from '#game/records';

interface Options<Vars, Name extends string>
  extends Omit<Partial<ZorvaneOpponent>, 'acts' | 'handler' | 'mercyoverride'> {
  /** Only these, and those in the place of mercy, have an answer of their own in `turn`. */
  acts: Provider<readonly Act<Name>[]>;
  mercyoverride?: Provider<readonly Act<Name>[] | null>;
  /** How it answers. */
  turn: OpponentOptions<Vars, NoInfer<Name>>;
}

/** Makes an opponent that answers to each act of the player in its own way. */
export const createOpponent = <Vars extends object, Name extends string>({
  turn,
  ...options
}: Options<Vars, Name>): ZorvaneOpponent => new ZorvaneOpponent({ ...options, handler: battler.opponentHandler(turn) });
