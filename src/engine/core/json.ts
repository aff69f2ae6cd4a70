// JSON has no infinities and no NaN: each is stored as a text of one control character.
const CODES = new Map([
  [Infinity, '\u0000'],
  [-Infinity, '\u0001'],
  [Number.NaN, '\u0002'],
]);
const NUMBERS = new Map([...CODES].map(([number, code]) => [code, number]));

/**
 * Reads what `serialize` wrote. The fallback stands in for an empty or missing text, as an absent key of a store gives
 * it; a malformed text fails all the same.
 */
export function parse<Value = unknown>(text: string | null | undefined, fallback?: Value): Value {
  if (!text && fallback !== undefined) return fallback;
  return JSON.parse(text ?? '', (_, value) => NUMBERS.get(value) ?? value);
}

export function serialize(value: unknown, pretty = false): string {
  return JSON.stringify(value, (_, entry) => CODES.get(entry) ?? entry, pretty ? 3 : 0);
}
