/** What the save keys of one kind read as when nothing is stored; none stands for false, 0 or the empty text. */
export type Schema<Value> = Record<string, Value | undefined>;

/** An entry of a schema. */
export function info(): undefined;
export function info<Value>(fallback: Value): Value;
export function info(fallback?: unknown): unknown {
  return fallback;
}
