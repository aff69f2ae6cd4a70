import { type Key, kinds } from './keys';

type Part = string | readonly string[];
type Combined<Parts extends readonly Part[]> = Parts extends readonly [
  infer First extends Part,
  ...infer Rest extends readonly Part[],
]
  ? `${First extends readonly string[] ? First[number] : First}${Combined<Rest>}`
  : '';

/** The keys that result when one word of each part follows the other, in all combinations. */
export const each = <const Parts extends readonly Part[]>(...parts: Parts) =>
  parts.reduce<string[]>(
    (starts, part) => starts.flatMap(start => [part].flat().map(end => start + end)),
    [''],
  ) as Combined<Parts>[];

/** All keys that start with this text. */
export const family = (beginning: string) => (Object.keys(kinds) as Key[]).filter(key => key.startsWith(beginning));
