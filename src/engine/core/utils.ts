import { xhr } from './files';
import { parse, serialize } from './json';
import { status } from './log';

/** A setting that is either fixed or worked out at each use. */
export type Provider<Value, Args extends unknown[] = []> = Value | ((...args: Args) => Value);

/** A promise completed from outside that tells whether it is still open. */
export interface Completion<Value = void> {
  promise: Promise<Value>;
  resolve: (value: Value) => void;
  active: boolean;
}

/** Starts a recursive walk in place: `again` calls the function for a further value. */
function chain<Value, Result = void>(
  value: Value,
  fn: (value: Value, again: (value: Value) => Result) => Result,
): Result {
  const again = (next: Value): Result => fn(next, again);
  return again(value);
}

function hyperpromise<Value = void>(): Completion<Value> {
  let resolve!: (value: Value) => void;
  const promise = new Promise<Value>(complete => {
    resolve = complete;
  });
  const completion = { promise, resolve, active: true };
  // Must be the first reaction, so that code that awaits the promise already finds `active` false.
  void promise.then(() => {
    completion.active = false;
  });
  return completion;
}

function provide<Value, Args extends unknown[]>(provider: Provider<Value, Args>, ...args: Args): Value {
  return typeof provider === 'function' ? (provider as (...args: Args) => Value)(...args) : (provider as Value);
}

function populate<Entry>(count: number, provider: Provider<Entry, [index: number]>): Entry[] {
  return Array.from({ length: Math.ceil(count) }, (_, index) => provide(provider, index));
}

export const KintarUtils = {
  chain,
  hyperpromise,
  /** A JSON file of the game; null when it can't be had. */
  import: (url: string) => xhr(url, 'json'),
  parse,
  populate,
  provide,
  serialize,
  status,
  xhr,
};
