// How far Zimble's finale has come. A player who closes the program in the middle goes on from there.
import { holdBack } from '#content/common/stage';
import { KintarUtils } from '#engine/core';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { readState } from '#game/save/state';

export const reach = (next: number): void => {
  SAVE.flag.n.neutral_zimble_stage = next;
};

/** Whether the room is there. It would look in at the edges of a picture that shakes. */
export function showRoom(isSeen: boolean): void {
  for (const layer of ['base', 'below', 'main', 'above'] as const) renderer.layers[layer].active = isSeen;
}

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

/**
 * The flags that were held back. The copy may come from another slot, so they are told to be this one's; it may also come
 * with a save file from anyone, who gets nothing else into the storage.
 */
function readHeld(copy: string): typeof SAVE.hostages {
  const held: typeof SAVE.hostages = {};
  for (const [key, value] of Object.entries(KintarUtils.parse<typeof held>(copy))) {
    const flag = /:[bns]:[^$].*/s.exec(key)?.[0];
    if (flag) held[SAVE.namespace + flag] = value;
  }
  return held;
}

function attempt<Value>(copy: string, read: (copy: string) => Value): Value | undefined {
  try {
    return copy ? read(copy) : undefined;
  } catch {
    return undefined;
  }
}

/** Gives the run back as it was put down. A copy that is missing or damaged leaves what was saved. */
export function restoreWorld(): void {
  const { myhostages, myworld } = SAVE.flag.s;
  SAVE.state = attempt(myworld, readState) ?? SAVE.state;
  SAVE.hostages = attempt(myhostages, readHeld) ?? SAVE.hostages;
}
