import { KintarValue } from './value';

/**
 * A stream of random numbers whose value is its whole state: saved and restored, it goes on with the same numbers.
 * The state walks along the golden ratio, each number is a hash of it.
 */
export class KintarValueRandom extends KintarValue {
  /** The next number, from 0 up to but not including 1. */
  next(): number {
    this.next_void();
    return this.compute();
  }

  next_void(): void {
    this.value = (this.value + 0x9e3779b9) | 0;
  }

  /** The next number as a whole one from 0 to `count` - 1. */
  int(count: number): number {
    return Math.floor(this.next() * count);
  }

  /** The number that belongs to the present state. */
  compute(): number {
    let hash = (this.value + 1) >>> 0;
    hash = Math.imul(hash ^ (hash >>> 17), 0xed5ad4bb);
    hash = Math.imul(hash ^ (hash >>> 11), 0xac4c1b51);
    hash = Math.imul(hash ^ (hash >>> 15), 0x31848bab);
    return ((hash ^ (hash >>> 14)) >>> 0) / 0x100000000;
  }
}
