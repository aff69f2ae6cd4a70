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

/**
 * Makes all changes, in their order, or none: a full storage refuses a write at any moment, and half a save is worse than
 * the one before it. The failure goes on to the caller.
 */
export function commit(store: ItemStore, changes: Iterable<Change>): void {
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
