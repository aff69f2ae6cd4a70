// The type of each store: its schema's keys, and the families whose last part is computed from a table (an opponent, an
// item, a call). A misspelled key doesn't compile, except for the ending of a family, whose tables come with the areas.
import type { dataBoolean, dataNumber, dataString } from './data-schema';
import type { flagBoolean, flagNumber, flagString } from './flag-schema';

type Store<Key extends string, Value> = Record<Key, Value>;

export type DataBooleans = Store<
  | keyof typeof dataBoolean
  | `${'bullied' | 'cell' | 'flirt' | 'item' | 'killed' | 'spared' | 'steal'}_${string}`
  | `c_state_secret${number}`,
  boolean
>;

export type DataNumbers = Store<
  keyof typeof dataNumber | `cell_${string}` | `state_foundry_puzzlepylon${string}`,
  number
>;

export type DataStrings = Store<
  keyof typeof dataString | `${'inventory' | 'dimboxA' | 'dimboxB'}_${number}` | `state_foundry_f_puzzle${number}`,
  string
>;

export type FlagBooleans = Store<keyof typeof flagBoolean | `meet3_${number}`, boolean>;

export type FlagNumbers = Store<keyof typeof flagNumber | `ga_${string}`, number>;

export type FlagStrings = Store<keyof typeof flagString, string>;
