import { frontEnder } from '#framework';
import { rng } from '#game/core';
import { SAVE } from '#game/save';

const { data, flag } = SAVE;

/** What is saved, in the order in which it is listed. */
const stores = {
  dataBoolean: data.b,
  dataNumber: data.n,
  dataString: data.s,
  flagBoolean: flag.b,
  flagNumber: flag.n,
  flagString: flag.s,
};

export type StoreName = keyof typeof stores;

export const domains = Object.keys(stores) as StoreName[];

interface Entry {
  key: string;
  domain: StoreName;
}

/** A value as it is typed. */
interface Answer {
  value: string;
  numeric: boolean;
}

/** The keys that a store knows, in their order. */
export const historianInfo = (domain: StoreName, store: object): Entry[] =>
  Object.keys(store)
    .sort()
    .map(key => ({ domain, key }));

const PAGE = 8;

const isNumeric = (domain: StoreName) => domain === 'dataNumber' || domain === 'flagNumber';

/** Brings the running program in line with the settings, which lie among the flags. */
function applySettings(): void {
  if (flag.s.$gamepad_input_f) frontEnder.updateDeadzone();
  frontEnder.updateEpilepsy();
  frontEnder.updateFancy();
  frontEnder.updateMusic();
  frontEnder.updateSFX();
}

/** The editor for all that is saved. */
export const historian = {
  /** The store whose keys are listed; none while there are stores to choose from. */
  domain: undefined as StoreName | undefined,
  /** The chosen key, by its place among all of the store. */
  index: undefined as number | undefined,
  info: Object.fromEntries(domains.map(domain => [domain, historianInfo(domain, stores[domain])])) as Record<
    StoreName,
    Entry[]
  >,
  page: 0,

  get entries(): Entry[] {
    return historian.domain ? historian.info[historian.domain] : [];
  },
  get pages(): number {
    return Math.max(Math.ceil(historian.entries.length / PAGE), 1);
  },

  clearIndex(): void {
    historian.index = undefined;
  },

  open(domain?: StoreName): void {
    historian.domain = domain;
    historian.page = 0;
    historian.clearIndex();
  },

  /** The place, among all of the store, of what stands in a row of the page. */
  at: (row: number): number => historian.page * PAGE + row,

  select(index: number): void {
    historian.index = historian.index === index ? undefined : index;
  },

  turn(way: 1 | -1): void {
    historian.page = (historian.page + way + historian.pages) % historian.pages;
    historian.clearIndex();
  },

  read(index: number): boolean | number | string {
    const { domain, key } = historian.entries[index];
    if (SAVE.ready) return (stores[domain] as Record<string, boolean | number | string>)[key];
    return domain.endsWith('Boolean') ? false : isNumeric(domain) ? 0 : '';
  },

  getEntry(index: number): Answer {
    const value = historian.read(index);
    return { numeric: typeof value === 'number', value: typeof value === 'boolean' ? '' : String(value) };
  },

  setEntry(index: number, { value }: Answer): void {
    const { domain, key } = historian.entries[index];
    const number = Number(value);
    if (!SAVE.ready || (isNumeric(domain) && Number.isNaN(number))) return;
    (stores[domain] as Record<string, number | string>)[key] = isNumeric(domain) ? number : value;
    if (domain === 'flagNumber') {
      frontEnder.updateMobileConfig();
      applySettings();
    }
    // The streams go on from what is saved only when the game is loaded.
    const stream = domain === 'dataNumber' && /^base_(\w+)$/.exec(key)?.[1];
    if (stream) rng[stream as keyof typeof rng].value = number;
  },

  /** The other value of a boolean. */
  toggle(index: number): void {
    const { domain, key } = historian.entries[index];
    if (!SAVE.ready) return;
    (stores[domain] as Record<string, boolean>)[key] = !historian.read(index);
    if (domain === 'flagBoolean') applySettings();
  },
};
