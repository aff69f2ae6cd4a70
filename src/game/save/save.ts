import { KintarUtils } from '#engine/core';
import { backend } from '../core/backend';
import { params } from '../core/launch';
import { openStorage } from '../core/storage';
import { ZorvaneInventory } from '../records/inventory';
import { setAside } from './damaged';
import { dataBoolean, dataNumber, dataString } from './data-schema';
import { flagBoolean, flagNumber, flagString } from './flag-schema';
import { HostStore } from './host-store';
import type { Schema } from './info';
import { reportInvalidAccess } from './invalid-access';
import { type Change, commit, finishChanges, type ItemStore, keysOf } from './item-store';
import type { DataBooleans, DataNumbers, DataStrings, FlagBooleans, FlagNumbers, FlagStrings } from './keys';
import { readSaveList, writeSaveList } from './save-list';
import { type Domain, type Domains, readState, type SaveState } from './state';

/** How a store reaches its values; undefined stands for a missing one. */
interface Access<Value> {
  refuses(key: string): boolean;
  read(key: string): Value | undefined;
  write(key: string, value: Value): void;
  remove(key: string): void;
}

// The schema is the target, so that listing a store gives the schema's keys.
function createStore<Value>(schema: Schema<Value>, fallback: Value, access: Access<Value>): Record<string, Value> {
  return new Proxy(schema as Record<string, Value>, {
    get(_, key) {
      if (typeof key === 'symbol') return undefined;
      if (access.refuses(key)) return fallback;
      const value = access.read(key);
      return value === undefined ? (schema[key] ?? fallback) : value;
    },
    set(_, key, value) {
      if (typeof key === 'string' && !access.refuses(key)) access.write(key, value);
      return true;
    },
    deleteProperty(_, key) {
      if (typeof key === 'string' && !access.refuses(key)) access.remove(key);
      return true;
    },
  });
}

/** The slot that the launch asks for. A link must not make the game play on top of its own lists. */
export function launchedNamespace(wanted: string | null): string {
  const taken = ['TIMELINES', 'UNIVERSAL', 'ERRORCODE', 'MODSCRIPT', 'UNFINISHED'];
  return wanted === null || wanted.includes(':') || taken.includes(wanted) ? 'DEDUZOREV' : wanted;
}

/** A store of the run's own data, which lives in `SAVE.state` and is written when the game is saved. */
export function createDataStore<Letter extends Domain>(
  domain: Letter,
  fallback: Domains[Letter],
  schema: Schema<Domains[Letter]>,
): Record<string, Domains[Letter]> {
  return createStore(schema, fallback, {
    refuses(key) {
      if (!SAVE.ready) reportInvalidAccess('data', domain, key);
      return !SAVE.ready;
    },
    read: key => SAVE.state[domain]?.[key] ?? undefined,
    write(key, value) {
      const values: Record<string, Domains[Letter]> = (SAVE.state[domain] ??= {});
      values[key] = value;
    },
    remove: key => delete SAVE.state[domain]?.[key],
  });
}

/** Whether all flags wait for the next save. */
let holding = false;

/** A store of flags, each an item of its own that is written at once. Those with a "$" belong to the device. */
export function createFlagStore<Letter extends Domain>(
  domain: Letter,
  fallback: Domains[Letter],
  schema: Schema<Domains[Letter]>,
): Record<string, Domains[Letter]> {
  const place = (key: string) => `${key.startsWith('$') ? SAVE.safespace : SAVE.namespace}:${domain}:${key}`;
  return createStore(schema, fallback, {
    refuses(key) {
      const early = !SAVE.ready && !key.startsWith('$');
      if (early) reportInvalidAccess('flag', domain, key);
      return early;
    },
    read(key) {
      const item = place(key);
      if (item in SAVE.hostages) return (SAVE.hostages[item] as Domains[Letter] | null) ?? undefined;
      const text = SAVE.manager.getItem(item);
      if (!text) return undefined;
      try {
        return KintarUtils.parse<Domains[Letter]>(text);
      } catch {
        setAside(SAVE.manager, item);
        return undefined;
      }
    },
    write(key, value) {
      const item = place(key);
      if (holding || item in SAVE.hostages) {
        SAVE.hostages[item] = value;
        return;
      }
      try {
        SAVE.manager.setItem(item, KintarUtils.serialize(value));
      } catch (failure) {
        // The storage is full, as the next save will tell. No scene may break off or be covered for that: the flag waits.
        SAVE.hostages[item] = value;
        console.warn(failure);
      }
    },
    remove(key) {
      const item = place(key);
      if (item in SAVE.hostages) SAVE.hostages[item] = null;
      else SAVE.manager.removeItem(item);
    },
  });
}

export const dataBooleanStore = createDataStore('b', false, dataBoolean) as DataBooleans;
export const dataNumberStore = createDataStore('n', 0, dataNumber) as DataNumbers;
export const dataStringStore = createDataStore('s', '', dataString) as DataStrings;
export const flagBooleanStore = createFlagStore('b', false, flagBoolean) as FlagBooleans;
export const flagNumberStore = createFlagStore('n', 0, flagNumber) as FlagNumbers;
export const flagStringStore = createFlagStore('s', '', flagString) as FlagStrings;

const hostStore = new HostStore();

/** Everything that outlives the program. Until the boot has loaded the slot, only the device's settings can be used. */
export const SAVE = {
  /** The namespace of the slot that needs no name. */
  canon: 'DEDUZOREV',
  /** The run's own data: written when the game is saved. */
  data: { b: dataBooleanStore, n: dataNumberStore, s: dataStringStore },
  /** What the slot or the device remembers at once. */
  flag: { b: flagBooleanStore, n: flagNumberStore, s: flagStringStore },
  /** Flags that are held back until the next save, by their items' keys; null removes the item. */
  hostages: {} as Record<string, boolean | number | string | null>,
  internal: hostStore,
  /** What the slot held when this tab last read or wrote it. Another tab may have saved there since. */
  known: null as string | null,
  /** Without a host, `internal` lasts until the page is left: it serves where the browser keeps its store shut. */
  manager: (backend ? hostStore : (openStorage('localStorage') ?? hostStore)) as ItemStore,
  namespace: 'DEDUZOREV',
  ready: false,
  safespace: 'UNIVERSAL',
  /** Set while the developer panel is open. */
  saveswap: false,
  /** The device settings that belong to the story: a new save file replaces them. */
  semisafe: [':b:$aster', ':b:$svr'],
  state: {} as SaveState,
  storage: {
    inventory: new ZorvaneInventory(8, dataStringStore, index => `inventory_${index}`),
    dimboxA: new ZorvaneInventory(10, dataStringStore, index => `dimboxA_${index}`),
    dimboxB: new ZorvaneInventory(10, dataStringStore, index => `dimboxB_${index}`),
  },
  timelines: 'TIMELINES',

  /** Lets the flags that are written in there wait for the next save. */
  hold(write: () => void): void {
    holding = true;
    try {
      write();
    } finally {
      holding = false;
    }
  },

  isCanon(): boolean {
    return SAVE.namespace === SAVE.canon;
  },

  keys(): string[] {
    return keysOf(SAVE.manager);
  },

  parse: readSaveList,

  /** Writes the state and the held flags, all or nothing. Throws when the storage is full: the old save stands then. */
  save(state?: SaveState): void {
    const held = Object.entries(SAVE.hostages).map(
      ([key, value]): Change => [key, value === null ? null : KintarUtils.serialize(value)],
    );
    const text = KintarUtils.serialize(state ?? SAVE.state);
    commit(SAVE.manager, [[SAVE.namespace, text], ...held]);
    SAVE.known = text;
    SAVE.hostages = {};
  },

  serialize(pretty = false): string {
    return writeSaveList(SAVE.manager, pretty);
  },

  /** The texts of a stored state; none when it can't be read. */
  strings(text: string | null): Record<string, string> {
    try {
      return readState(text).s ?? {};
    } catch {
      return {};
    }
  },

  /** Copies every item into another store and goes on with that one. */
  transfer(store: ItemStore): void {
    if (store === SAVE.manager) return;
    for (const key of SAVE.keys()) store.setItem(key, SAVE.manager.getItem(key)!);
    SAVE.manager = store;
  },
};

if (backend) hostStore.load(backend.data());
finishChanges(SAVE.manager);

SAVE.namespace = launchedNamespace(params.get('namespace'));

// The run without a name keeps nothing: its store lasts until the tab is closed.
const tab = openStorage('sessionStorage');
if (tab && SAVE.namespace === '') {
  if (tab.getItem('') === null) SAVE.transfer(tab);
  else SAVE.manager = tab;
}
