// The type of each store: its schema's keys, and the families whose last part is computed from a table (an opponent, an
// item, a call). A misspelled key doesn't compile, except for the ending of a family, whose tables come with the areas.
import type { dataBoolean, dataNumber, dataString } from './data-schema';
import type { flagBoolean, flagNumber, flagString } from './flag-schema';

/** Written so that an editor leads from a key in the code to its line in the schema, and shows what stands there. */
type Store<Schema, Family extends string, Value> = { [Key in keyof Schema]: Value } & Record<Family, Value>;

export type DataBooleans = Store<
  typeof dataBoolean,
  `${'bullied' | 'cell' | 'flirt' | 'item' | 'killed' | 'spared' | 'steal'}_${string}` | `c_state_secret${number}`,
  boolean
>;

export type DataNumbers = Store<typeof dataNumber, `cell_${string}` | `state_foundry_puzzlepylon${string}`, number>;

export type DataStrings = Store<
  typeof dataString,
  `${'inventory' | 'dimboxA' | 'dimboxB'}_${number}` | `state_foundry_f_puzzle${number}`,
  string
>;

export type FlagBooleans = Store<typeof flagBoolean, `meet3_${number}`, boolean>;

export type FlagNumbers = Store<typeof flagNumber, `ga_${string}`, number>;

export type FlagStrings = Store<typeof flagString, never, string>;
