import { KintarUtils } from '#engine/core';
import { backend } from '../core/backend';
import { damagedKey } from './damaged';
import type { ItemStore } from './item-store';
import { type Item, readSaveList, writeSaveList } from './save-list';

/** Items in memory that the desktop host keeps: after each burst of changes it gets the whole list, once. */
export class HostStore implements ItemStore {
  entries: Item[] = [];
  /** Counts the writes that were asked for, so that only the last of a burst goes out. */
  task = 0;

  /** Takes over what the host has kept. What can't be read stays in the list, since the next write replaces it all. */
  load(saveList: string): void {
    try {
      this.entries.push(...readSaveList(saveList));
    } catch (cause) {
      this.entries.push([damagedKey('SAVE'), KintarUtils.serialize(saveList)]);
      reportError(new Error('SAVE DAMAGED, kept in the new one', { cause }));
    }
  }

  get length(): number {
    return this.entries.length;
  }

  key(index: number): string | null {
    return this.entries[index]?.[0] ?? null;
  }

  getItem(key: string): string | null {
    return this.#entry(key)?.[1] ?? null;
  }

  setItem(key: string, text: string): void {
    const entry = this.#entry(key);
    if (entry) entry[1] = text;
    else this.entries.push([key, text]);
    this.write();
  }

  removeItem(key: string): void {
    const entry = this.#entry(key);
    if (!entry) return;
    this.entries.splice(this.entries.indexOf(entry), 1);
    this.write();
  }

  clear(): void {
    this.entries.length = 0;
    this.write();
  }

  /** Sends the list to the host when the work under way has finished. */
  write(): void {
    const task = ++this.task;
    queueMicrotask(() => {
      if (task === this.task) this.flush();
    });
  }

  /** Sends the list at once, for those who leave the page next. */
  flush(): void {
    this.task++;
    backend?.writeSave(writeSaveList(this));
  }

  #entry(key: string): Item | undefined {
    return this.entries.find(entry => entry[0] === key);
  }
}
