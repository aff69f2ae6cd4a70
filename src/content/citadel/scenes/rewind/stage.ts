// How far the flower's finale has come. Whoever closes the program in the middle goes on from there.
import { KintarUtils } from '#engine/core';
import { SAVE } from '#game/save';

/** `neutral_zimble_stage`: the rounds after the first one are the tenths of the first. */
export const stage = { seized: 1, road: 2, rounds: 3, light: 4, found: 5, answered: 5.1, over: 6 };

export const reach = (next: number): void => {
  SAVE.flag.n.neutral_zimble_stage = next;
};

export const roundStage = (round: number): number => (round === 0 ? stage.rounds : Number(`3.${round}`));

/** Puts down the run as it is now: what it was when it was last saved is no longer true. */
export function keepWorld(): void {
  SAVE.flag.s.myworld = KintarUtils.serialize(SAVE.state);
  SAVE.flag.s.myhostages = KintarUtils.serialize(SAVE.hostages);
}

const isRecord = (value: unknown): value is Record<string, never> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function read(copy: string): Record<string, never> | undefined {
  try {
    const value = copy && KintarUtils.parse<unknown>(copy);
    return isRecord(value) ? value : undefined;
  } catch {
    return undefined;
  }
}

/** Gives the run back as it was put down. A copy that is missing or damaged leaves what was saved. */
export function restoreWorld(): void {
  const { myhostages, myworld } = SAVE.flag.s;
  SAVE.state = read(myworld) ?? SAVE.state;
  SAVE.hostages = read(myhostages) ?? SAVE.hostages;
}
