/** A store of text items: the browser's own, or the list that the desktop host keeps for us. */
export interface ItemStore {
  readonly length: number;
  key(index: number): string | null;
  getItem(key: string): string | null;
  setItem(key: string, text: string): void;
  removeItem(key: string): void;
  clear(): void;
}

/** An item that shall be written, or removed when the text is null. */
export type Change = readonly [key: string, text: string | null];

export function keysOf(store: ItemStore): string[] {
  return Array.from({ length: store.length }, (_, index) => store.key(index)!);
}

/** Where the changes under way are noted, so that the next start can make them if this one ends too soon. */
export const UNFINISHED = 'UNFINISHED';

/**
 * Makes all changes, in their order, or none: a full storage refuses a write at any moment, the browser can end at any
 * moment, and half a save is worse than the one before it. A refusal goes on to the caller.
 */
export function commit(store: ItemStore, changes: readonly Change[]): void {
  try {
    store.setItem(UNFINISHED, JSON.stringify(changes));
    changeAll(store, changes);
    store.removeItem(UNFINISHED);
  } catch {
    // Without the note there may be room enough.
    store.removeItem(UNFINISHED);
    changeAll(store, changes);
  }
}

/** Makes the changes that a browser has left unfinished, before anything is read. */
export function finishChanges(store: ItemStore): void {
  const changes = store.getItem(UNFINISHED);
  if (changes === null) return;
  try {
    commit(store, JSON.parse(changes));
  } catch (failure) {
    store.removeItem(UNFINISHED);
    reportError(failure);
  }
}

function changeAll(store: ItemStore, changes: readonly Change[]): void {
  const undo: Change[] = [];
  try {
    for (const [key, text] of changes) {
      const old = store.getItem(key);
      apply(store, key, text);
      undo.push([key, old]);
    }
  } catch (failure) {
    // Backwards through the same sizes that fitted on the way here; only another tab can have taken the room since.
    for (const [key, text] of undo.reverse()) {
      try {
        apply(store, key, text);
      } catch (loss) {
        reportError(loss);
      }
    }
    throw failure;
  }
}

function apply(store: ItemStore, key: string, text: string | null): void {
  if (text === null) store.removeItem(key);
  else store.setItem(key, text);
}
