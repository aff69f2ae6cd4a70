// How far Zimble's finale has come. A player who closes the program in the middle goes on from there.
import { holdBack } from '#content/common/stage';
import { KintarUtils } from '#engine/core';
import { SAVE } from '#game/save';

export const reach = (next: number): void => {
  SAVE.flag.n.neutral_zimble_stage = next;
};

/**
 * Puts down the run as it is now: what it was when it was last saved is no longer true. What a full store refuses waits
 * for the next save, and so does the stage then: a player who came back to it without the copy would be somebody else.
 */
export function keepWorld(): void {
  const { flag, hostages, namespace, state } = SAVE;
  const copies = { myhostages: KintarUtils.serialize(hostages), myworld: KintarUtils.serialize(state) };
  Object.assign(flag.s, copies);
  if (Object.keys(copies).some(key => `${namespace}:s:${key}` in hostages)) holdBack('neutral_zimble_stage');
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
