import { KintarUtils } from '#engine/core';
import { cleanName } from './names';

/** The kinds of saved values, by the letter that stands for each in the storage. */
export interface Domains {
  b: boolean;
  n: number;
  s: string;
}

export type Domain = keyof Domains;

/** What a run has saved: a map for each kind of value. */
export type SaveState = { [Letter in Domain]?: Record<string, Domains[Letter]> };

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Reads a stored state; a slot without one starts empty. Throws when the text holds something else. */
export function readState(text: string | null): SaveState {
  const state = KintarUtils.parse<unknown>(text, {});
  if (!isRecord(state)) throw new TypeError('A saved state is a record');
  for (const letter of ['b', 'n', 's']) {
    if (!isRecord(state[letter] ?? {})) throw new TypeError(`"${letter}" of a saved state is a record`);
  }
  const { s } = state as SaveState;
  if (s?.name) s.name = cleanName(String(s.name));
  return state;
}
