/** The entry so many steps on in a list without ends. From outside one comes in at its beginning, or at its end. */
export function neighbour<Entry>(list: readonly Entry[], entry: Entry, steps: number): Entry {
  const { length } = list;
  const index = list.indexOf(entry);
  if (index === -1) return list[steps > 0 ? 0 : length - 1];
  return list[(index + (steps % length) + length) % length];
}
