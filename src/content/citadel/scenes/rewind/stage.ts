// How far Zimble's finale has come. A player who closes the program in the middle goes on from there.
import { holdBack } from '#content/common/stage';
import { KintarUtils } from '#engine/core';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { readState } from '#game/save/state';

export const reach = (next: number): void => {
  SAVE.flag.n.neutral_zimble_stage = next;
};

/** Shows or hides the room, which would be seen at the edges when the picture shakes. */
export function showRoom(isSeen: boolean): void {
  for (const layer of ['base', 'below', 'main', 'above'] as const) renderer.layers[layer].active = isSeen;
}

/**
 * Stores a copy of the run as it is now, since the last save is out of date. If the storage is full, the copy waits for
 * the next save, and so does the stage: a player who came back to that without the copy would be in the wrong run.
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

/** Restores the run from that copy. If the copy is missing or damaged, the last save stays. */
export function restoreWorld(): void {
  const { myhostages, myworld } = SAVE.flag.s;
  SAVE.state = attempt(myworld, readState) ?? SAVE.state;
  SAVE.hostages = attempt(myhostages, readHeld) ?? SAVE.hostages;
}
