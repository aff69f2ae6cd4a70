// The save slots. Every operation reads the stored list anew, since a second tab of the game may have changed it, and
// changes the storage wholly or not at all.
import { KintarUtils } from '#engine/core';
import { setAside } from './damaged';
import { type Change, commit } from './item-store';
import { cleanName } from './names';
import { SAVE } from './save';
import { readState, type SaveState } from './state';

/** A slot besides the canonical one. */
export type Slot = [id: number, name: string];

/** Where the demo edition kept its one save. */
const DEMO = 'ZORVANE';

export const slotNamespace = (id: number) => `${SAVE.timelines}~${id}`;

const itemsOf = (namespace: string) => SAVE.keys().filter(key => key === namespace || key.startsWith(`${namespace}:`));

const removals = (namespace: string) => itemsOf(namespace).map((key): Change => [key, null]);

const copies = (from: string, to: string) =>
  itemsOf(from).map((key): Change => [to + key.slice(from.length), SAVE.manager.getItem(key)]);

const listed = (slots: Slot[]): Change => [SAVE.timelines, KintarUtils.serialize(slots)];

const isSlot = (entry: unknown): entry is Slot =>
  Array.isArray(entry) && Number.isInteger(entry[0]) && entry[0] >= 0 && typeof entry[1] === 'string';

function readList(): Slot[] {
  try {
    const list = KintarUtils.parse<unknown[]>(SAVE.manager.getItem(SAVE.timelines), []);
    return list.filter(isSlot).map(([id, name]) => [id, cleanName(name)]);
  } catch {
    setAside(SAVE.manager, SAVE.timelines);
    return [];
  }
}

/** The slots in the order of their making. One that is missing from the list is found by its saved state. */
export function readSlots(): Slot[] {
  const slots = new Map(readList());
  for (const key of SAVE.keys()) {
    const id = /^TIMELINES~(\d+)$/.exec(key)?.[1];
    if (id && !slots.has(Number(id))) slots.set(Number(id), SAVE.strings(SAVE.manager.getItem(key)).name || id);
  }
  return [...slots];
}

/** Gives the lowest free id to a new slot that begins with the given items. */
function addSlot(name: string, items: (namespace: string) => Change[], afterwards: Change[] = []): number {
  const slots = readSlots();
  const taken = new Set(slots.map(([id]) => id));
  let id = 0;
  while (taken.has(id)) id++;
  const namespace = slotNamespace(id);
  const slot: Slot = [id, cleanName(name) || String(id)];
  commit(SAVE.manager, [...removals(namespace), ...items(namespace), listed([...slots, slot]), ...afterwards]);
  return id;
}

export const createSlot = (name: string) => addSlot(name, () => []);

/** Copies whatever slot has the namespace, flags included. The saved run may be another than stands there now. */
export const copySlot = (namespace: string, name: string, run = SAVE.manager.getItem(namespace)) =>
  addSlot(name, to => [...copies(namespace, to), [to, run]]);

/** Before this tab writes to the slot: gives a run that another tab has saved there a slot of its own. */
export function rescueRun(run = SAVE.manager.getItem(SAVE.namespace)): void {
  if (run !== null && run !== SAVE.known) copySlot(SAVE.namespace, SAVE.strings(run).name ?? '', run);
}

export function renameSlot(id: number, name: string): void {
  const slots = readSlots().map((slot): Slot => (slot[0] === id ? [id, cleanName(name) || slot[1]] : slot));
  commit(SAVE.manager, [listed(slots)]);
}

export function deleteSlot(id: number): void {
  const slots = readSlots().filter(slot => slot[0] !== id);
  commit(SAVE.manager, [...removals(slotNamespace(id)), listed(slots)]);
}

/**
 * Begins the current slot anew: it forgets everything but the time that was really played. The fresh run is saved at
 * once, so that it can be continued whatever comes first.
 */
export function restartSlot(state: SaveState): void {
  const { namespace } = SAVE;
  const kept = [namespace, `${namespace}:n:time`];
  const forgotten = removals(namespace).filter(([key]) => !kept.includes(key));
  const text = KintarUtils.serialize(state);
  SAVE.state = state;
  SAVE.hostages = {};
  rescueRun();
  commit(SAVE.manager, [...forgotten, [namespace, text]]);
  SAVE.known = text;
}

/**
 * Hides the last run's marks, and has the next save delete them. A player who leaves before that is back in the old run.
 */
export function shelveMarkers(): void {
  const { namespace } = SAVE;
  for (const key of itemsOf(namespace)) if (/^:[bns]:_/.test(key.slice(namespace.length))) SAVE.hostages[key] = null;
}

/** Moves a save of the demo edition into a slot of its own, and tells whether there was one. */
export function moveDemoSave(): boolean {
  const state = readOrSetAside(DEMO);
  if (typeof state?.s?.name !== 'string') return false;
  const { name, ...texts } = state.s;
  const moved = KintarUtils.serialize({ ...state, s: texts });
  try {
    addSlot(name, to => [...copies(DEMO, to), [to, moved]], removals(DEMO));
    return true;
  } catch (failure) {
    // The storage is full and nothing has changed: the next start tries again.
    reportError(failure);
    return false;
  }
}

/** Loads the current slot and opens the stores; false when it can't be read. It is kept then, and another must be chosen. */
export function openSlot(): boolean {
  const state = readOrSetAside(SAVE.namespace);
  if (!state) return false;
  SAVE.state = state;
  SAVE.known = SAVE.manager.getItem(SAVE.namespace);
  SAVE.ready = true;
  return true;
}

function readOrSetAside(namespace: string): SaveState | null {
  try {
    return readState(SAVE.manager.getItem(namespace));
  } catch {
    setAside(SAVE.manager, namespace);
    return null;
  }
}
