/** The entry so many steps on in a list without ends. What isn't in the list stands just before its beginning. */
export function neighbor<Entry>(list: readonly Entry[], entry: Entry, steps: number): Entry {
  const { length } = list;
  return list[(list.indexOf(entry) + (steps % length) + length) % length];
}
