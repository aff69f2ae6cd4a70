/** A list of item keys with a fixed capacity, kept in a store of texts under a key for each slot. */
export class ZorvaneInventory<Key extends string = string> {
  constructor(
    readonly capacity: number,
    readonly store: Record<Key, string>,
    readonly keygen: (index: number) => Key,
  ) {}

  /** The number of items: the list ends at the first empty slot. */
  get size(): number {
    let size = 0;
    while (size < this.capacity && this.store[this.keygen(size)]) size++;
    return size;
  }

  get contents(): string[] {
    return Array.from({ length: this.size }, (_, index) => this.store[this.keygen(index)]);
  }

  /** Appends the item, or gives false when the list is full. */
  add(item: string): boolean {
    const { size } = this;
    if (size === this.capacity) return false;
    this.set(size, item);
    return true;
  }

  count(item: string): number {
    return this.contents.filter(other => other === item).length;
  }

  has(item: string): boolean {
    return this.contents.includes(item);
  }

  of(index: number): string | null {
    return this.contents[index] ?? null;
  }

  /** Removes the item at an index, or the first one of a key, and closes the gap; gives false when there is none. */
  remove(which: number | string): boolean {
    const { contents } = this;
    const index = typeof which === 'number' ? which : contents.indexOf(which);
    if (!(index in contents)) return false;
    contents.splice(index, 1);
    contents.forEach((item, slot) => {
      this.set(slot, item);
    });
    delete this.store[this.keygen(contents.length)];
    return true;
  }

  /** Writes a slot as it stands, whatever the list is like. */
  set(index: number, item: string): void {
    this.store[this.keygen(index)] = item;
  }
}
