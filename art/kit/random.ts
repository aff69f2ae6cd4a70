/** A stream of numbers that is the same in every build: seed it with the picture's key. */
export interface Random {
  /** From 0 up to, but not including, 1. */
  (): number;
  /** A whole number, both ends included. */
  int(from: number, to: number): number;
  pick<Item>(choice: readonly Item[]): Item;
  chance(probability: number): boolean;
}

export function random(seed: string): Random {
  let state = 2166136261;
  for (const letter of seed) state = Math.imul(state ^ letter.charCodeAt(0), 16777619) >>> 0;
  const next = () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let t = Math.imul(state ^ (state >>> 15), state | 1);
    t ^= t + Math.imul(t ^ (t >>> 7), t | 61);
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
  return Object.assign(next, {
    int: (from: number, to: number) => from + Math.floor(next() * (to - from + 1)),
    pick: <Item>(choice: readonly Item[]) => choice[Math.floor(next() * choice.length)]!,
    chance: (probability: number) => next() < probability,
  });
}
