/*
 * Tests saving, slots and save files over a store in memory that can refuse writes for lack of
 * room or silently drop them after a number of changes. The start function fills such a store and
 * points the shared SAVE object at it, so a test that works on SAVE's items has to call it first.
 * Tests of broken-off changes then let finishChanges play the next start and compare the items
 * that are left. Errors reported on the way land in a mock that is cleared before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { KintarUtils } from '#engine/core';
import { HostStore } from './host-store';
import { finishChanges, keysOf } from './item-store';
import { launchedNamespace, SAVE } from './save';
import { copySlot, createSlot, deleteSlot, moveDemoSave, openSlot, readSlots, renameSlot } from './slots';

/** A store in memory with so much room, in a browser that ends after so many changes. */
class FrailStore extends HostStore {
  /**
   * Counted in characters, keys and texts together, as size adds them up.
   */
  room = Infinity;
  changes = Infinity;

  get size(): number {
    return this.entries.flat().join('').length;
  }

  override setItem(key: string, text: string): void {
    // A new item also costs its key: with nothing stored, the length taken off is minus the key's,
    // so a text of 3 under a new key of 2 grows the store by 5.
    const growth = text.length - (this.getItem(key)?.length ?? -key.length);
    // Only growth is refused, so a text of the same length or shorter still fits into a full
    // store. A refused write uses up none of the changes.
    if (growth > 0 && this.size + growth > this.room) throw new Error('full');
    // Past the limit a write vanishes without an error, since a browser that has ended can't throw
    // one either.
    if (this.changes-- > 0) super.setItem(key, text);
  }

  override removeItem(key: string): void {
    if (this.changes-- > 0) super.removeItem(key);
  }
}

const reported = vi.fn();
const items = () => Object.fromEntries(keysOf(SAVE.manager).map(key => [key, SAVE.manager.getItem(key)]));

function start(stored: Record<string, unknown> = {}, ready = true): FrailStore {
  const store = new FrailStore();
  for (const [key, value] of Object.entries(stored)) {
    // Strings go in raw, which lets a test store text that is no JSON; other values are
    // serialized.
    store.setItem(key, typeof value === 'string' ? value : JSON.stringify(value));
  }
  Object.assign(SAVE, { manager: store, namespace: SAVE.canon, ready, state: {}, hostages: {} });
  return store;
}

beforeEach(() => {
  reported.mockClear();
  vi.stubGlobal('reportError', reported);
  vi.spyOn(console, 'trace').mockReturnValue();
});

test('a misspelled key does not compile', () => {
  start();
  // @ts-expect-error
  expect(SAVE.data.n.plott).toBe(0);
  // @ts-expect-error
  expect(SAVE.flag.b._savd).toBe(false);
  // Typed as string, so the key is known only by its beginning; it compiles because killed_ with
  // any ending is a family of DataBooleans.
  const opponent: string = 'rimewyrm';
  expect(SAVE.data.b[`killed_${opponent}`]).toBe(false);
});

test('before the slot is loaded only the device settings answer', async () => {
  const store = start({ 'DEDUZOREV:n:time': 7 }, false);
  SAVE.data.n.plot = 5;
  SAVE.flag.b._saved = true;
  SAVE.flag.s.$option_language = 'default';
  expect([SAVE.data.n._BonusHP, SAVE.flag.n.time]).toEqual([0, 0]);
  expect([SAVE.flag.s.$option_language, SAVE.flag.n.$option_music]).toEqual(['default', 0.5]);
  // The two items are the stored time and the language; the writes to plot and _saved have left
  // nothing behind.
  expect([SAVE.state, store.length]).toEqual([{}, 2]);
  // The reports are queued as microtasks, so the mock has no calls to show before this.
  await null;
  expect(reported.mock.calls.map(([error]) => error.message)).toEqual([
    'INVALID ACCESS data:n:plot',
    'INVALID ACCESS flag:b:_saved',
    'INVALID ACCESS data:n:_BonusHP',
    'INVALID ACCESS flag:n:time',
  ]);
});

test('a stored false, 0 or empty text is no missing value', () => {
  start({ DEDUZOREV: { n: { _INV: 0 }, s: { room: 'w_start', weapon: null } } }, false);
  expect(openSlot()).toBe(true);
  expect([SAVE.data.n._INV, SAVE.data.n._MaxHP]).toEqual([0, 20]);
  expect([SAVE.data.s.room, SAVE.data.s.weapon, SAVE.data.s.inventory_0]).toEqual(['w_start', '', '']);
  SAVE.flag.n.$option_music = 0;
  expect(SAVE.flag.n.$option_music).toBe(0);
  expect(Object.keys(SAVE.data.s).slice(0, 3)).toEqual(['_LV', 'armor', 'tavrininter']);
});

test('held markers change with the next save, the state with them', () => {
  const store = start({ 'DEDUZOREV:b:_died': true, 'DEDUZOREV:n:_hits': 3 });
  // A null here marks an item for removal at the next save. Until then _died reads as false while
  // the store still says true.
  SAVE.hostages = { 'DEDUZOREV:b:_died': null, 'DEDUZOREV:n:_hits': null };
  SAVE.flag.n._hits = 1;
  SAVE.data.n.g = Infinity;
  expect([SAVE.flag.b._died, SAVE.flag.n._hits]).toEqual([false, 1]);
  expect([store.getItem('DEDUZOREV:b:_died'), store.getItem('DEDUZOREV:n:_hits')]).toEqual(['true', '3']);
  SAVE.save();
  // JSON has no Infinity, so it is stored as a text of one NUL character.
  expect(items()).toEqual({ 'DEDUZOREV:n:_hits': '1', DEDUZOREV: '{"n":{"g":"\\u0000"}}' });
  expect(SAVE.hostages).toEqual({});
});

test('a flag that finds the storage full waits for the next save, and no error covers the game', () => {
  const store = start();
  // No room at all: the flag can't be stored, yet it must still read as 4 and reach the store with
  // the save below.
  store.room = 0;
  vi.spyOn(console, 'warn').mockReturnValue();
  SAVE.flag.n.meet1 = 4;
  expect([SAVE.flag.n.meet1, store.length, reported.mock.calls.length]).toEqual([4, 0, 0]);
  store.room = Infinity;
  SAVE.save();
  expect(store.getItem('DEDUZOREV:n:meet1')).toBe('4');
});

/**
 * When the demo is taken over, the name leaves the state and becomes the slot's name in the list;
 * the room stays.
 */
const DEMO = { n: { plot: 3 }, s: { name: 'Ode', room: 'w_start' } };
/**
 * The ids leave a gap, so a new slot becomes 1 here, not 11, and still goes to the end of the
 * list.
 */
const SLOTS = {
  TIMELINES: [
    [0, 'First'],
    [10, 'Tenth'],
  ],
  'TIMELINES~0': { n: { plot: 1 } },
  'TIMELINES~0:n:time': 60,
  'TIMELINES~10': { n: { plot: 10 } },
};

// The expected items are only those that differ from the stored ones; null means that the item is
// gone.
test.for<[what: string, change: () => unknown, expected: Record<string, unknown>]>([
  [
    'saves',
    () => {
      SAVE.hostages = { 'TIMELINES~0:n:time': null };
      // If this flag reached the store on its own, a browser ending right after it would leave
      // neither the old items nor the new ones.
      SAVE.hold(() => {
        SAVE.flag.n.lv20 = 1;
      });
      SAVE.save({ n: { plot: 2 } });
    },
    { DEDUZOREV: { n: { plot: 2 } }, 'TIMELINES~0:n:time': null, 'DEDUZOREV:n:lv20': 1 },
  ],
  ['makes a slot', () => createSlot('<New>'), { TIMELINES: [...SLOTS.TIMELINES, [1, 'New']] }],
  [
    'copies a slot',
    () => copySlot('TIMELINES~0', 'Second'),
    {
      TIMELINES: [...SLOTS.TIMELINES, [1, 'Second']],
      'TIMELINES~1': SLOTS['TIMELINES~0'],
      'TIMELINES~1:n:time': 60,
    },
  ],
  ['renames a slot', () => renameSlot(10, 'X'), { TIMELINES: [SLOTS.TIMELINES[0], [10, 'X']] }],
  [
    'deletes a slot',
    () => deleteSlot(0),
    { TIMELINES: [SLOTS.TIMELINES[1]], 'TIMELINES~0': null, 'TIMELINES~0:n:time': null },
  ],
  [
    'takes over the save of the demo',
    moveDemoSave,
    {
      TIMELINES: [...SLOTS.TIMELINES, [1, 'Ode']],
      'TIMELINES~1': { n: { plot: 3 }, s: { room: 'w_start' } },
      'TIMELINES~1:b:_died': true,
      ZORVANE: null,
      'ZORVANE:b:_died': null,
    },
  ],
])('%s wholly or not at all, in a full storage as in a browser that ends', ([, change, expected]) => {
  const stored = { DEDUZOREV: { n: { plot: 9 } }, ...SLOTS, ZORVANE: DEMO, 'ZORVANE:b:_died': true };
  const attempt = (limits: { changes?: number; spare?: number }) => {
    const store = start(stored);
    store.room = store.size + (limits.spare ?? Infinity);
    store.changes = limits.changes ?? Infinity;
    try {
      change();
    } catch {}
    // The next start has room and time again. With 0 changes the note of commit was never written
    // and the old items stand; once the note is in, finishChanges can make the rest from it.
    store.room = store.changes = Infinity;
    finishChanges(store);
    return items();
  };
  const whole = Object.entries({ ...stored, ...expected }).filter(([, value]) => value !== null);
  const after = Object.fromEntries(whole.map(([key, value]) => [key, JSON.stringify(value)]));
  expect(attempt({})).toEqual(after);
  const before = attempt({ changes: 0 });
  // Either outcome is right at any breaking point; a mixture of the two is not.
  for (let changes = 1; changes < 20; changes++) expect([before, after]).toContainEqual(attempt({ changes }));
  // With little to spare even the note is refused and commit tries without it; with more, the note
  // may fit and a change after it fail, which has to be undone.
  for (let spare = 0; spare < 300; spare += 7) expect([before, after]).toContainEqual(attempt({ spare }));
});

test('what a browser has left unfinished is made at the next start, though its note has filled the storage', () => {
  const changes = [
    ['DEDUZOREV', '{"n":{"plot":2}}'],
    ['DEDUZOREV:n:lv20', '1'],
  ];
  const store = start({ DEDUZOREV: { n: { plot: 1 } }, UNFINISHED: changes });
  // The state keeps its length and passes, but the new flag needs 16 characters of key and 1 of
  // text. That is refused, the state is put back, and only dropping the note makes room for the
  // second try.
  store.room = store.size;
  finishChanges(store);
  expect(items()).toEqual(Object.fromEntries(changes));
});

test('a slot can be deleted to make room in a full storage', () => {
  const store = start(SLOTS);
  // Not even a note of the changes fits in here, so the deletion has to get through without one.
  store.room = store.size;
  deleteSlot(0);
  expect(readSlots()).toEqual([[10, 'Tenth']]);
});

test.for([
  ['cut off', '{"n":{"plot":3'],
  ['a list', '[]'],
  ['a number', '12'],
  ['wrong in a map', '{"s":"Ode"}'],
])('a slot that is %s is kept, and not played', ([, text]) => {
  const store = start({ DEDUZOREV: text, 'DEDUZOREV:n:meet1': 2 }, false);
  expect([openSlot(), SAVE.ready, reported.mock.calls.length]).toEqual([false, false, 1]);
  expect(JSON.parse(store.getItem('DAMAGED:s:DEDUZOREV')!)).toBe(text);
  // The damaged item has been moved to its own key, so the second try finds no state in its way
  // and opens the slot.
  expect(openSlot()).toBe(true);
  SAVE.save();
  expect(JSON.parse(store.getItem('DAMAGED:s:DEDUZOREV')!)).toBe(text);
  expect(SAVE.flag.n.meet1).toBe(2);
});

test('a damaged flag reads as its default, a damaged list finds the slots again', () => {
  start({ ...SLOTS, 'UNIVERSAL:n:$option_sfx': '0.', TIMELINES: '[[0,"Fi', 'TIMELINES~10': { s: { name: 'O{de}' } } });
  // Read twice, since the damaged flag may be reported only once; the other of the two reports
  // below is for the list.
  expect([SAVE.flag.n.$option_sfx, SAVE.flag.n.$option_sfx]).toEqual([0.5, 0.5]);
  // Without the list, names come from the slots themselves: slot 0 has none and shows its number,
  // and slot 10 loses the braces in its name.
  expect(readSlots()).toEqual([
    [0, '0'],
    [10, 'Ode'],
  ]);
  expect(reported).toHaveBeenCalledTimes(2);
});

test('a second tab may change the slots meanwhile', () => {
  start(SLOTS);
  const open = readSlots();
  createSlot('Elsewhere');
  // The list in hand is older than the new slot, so renaming must go by the id and must not write
  // the old list back.
  renameSlot(open[0][0], 'Here');
  expect(readSlots().map(([, name]) => name)).toEqual(['Here', 'Tenth', 'Elsewhere']);
});

test('any store goes through a save file unharmed', () => {
  let seed = 1;
  const random = (count: number) => {
    // A fixed seed makes the same stores on every run, so a failure can be repeated. The product
    // stays below 2 to the 53rd and is therefore exact.
    seed = (seed * 48271) % 0x7fffffff;
    return seed % count;
  };
  const texts = ['', 'a', '"', '{"b":1}', '12', 'null', '\u0000x', 'ä§{^2}\ud83d', '\\', '[['];
  const leaves = [true, false, null, 0, -1.5, 1e300, Infinity, -Infinity, Number.NaN, ...texts];
  const value = (depth: number): unknown => {
    // Below the third level only leaves are made, which ends the recursion.
    const kind = depth > 2 ? 2 : random(4);
    const count = random(4);
    if (kind === 0) return Array.from({ length: count }, () => value(depth + 1));
    if (kind === 1)
      return Object.fromEntries(Array.from({ length: count }, () => [texts[random(10)], value(depth + 1)]));
    return leaves[random(leaves.length)];
  };
  for (let round = 0; round < 300; round++) {
    const store = start();
    // Only the key with ":s:" is a text flag, whose text is serialized afresh on reading; a text
    // under the other keys travels as the stored item itself, quotes included.
    for (const key of [
      'DEDUZOREV',
      'TIMELINES~1',
      '',
      'DEDUZOREV:n:state',
      'DEDUZOREV:s:myworld',
      'UNIVERSAL:b:$svr',
    ]) {
      store.setItem(key, KintarUtils.serialize(value(0)));
    }
    expect(SAVE.parse(SAVE.serialize(round % 2 === 0))).toEqual(store.entries);
  }
});

test('what can not be read goes into the save file all the same', () => {
  start({ DEDUZOREV: { n: { plot: 1 } }, 'TIMELINES~0': '{"n":', theme: 'dark' });
  // A text that doesn't parse moves to a key of the text flag kind, so reading serializes it once
  // more and its quotes come back escaped.
  expect(SAVE.parse(SAVE.serialize())).toEqual([
    ['DEDUZOREV', '{"n":{"plot":1}}'],
    ['DAMAGED:s:TIMELINES~0', '"{\\"n\\":"'],
    ['DAMAGED:s:theme', '"dark"'],
  ]);
});

test.for(['TIMELINES', 'UNIVERSAL', 'DEDUZOREV:b:x', null])(
  'a launch with the slot %s starts the canonical one',
  wanted => {
    // The slot list, the device settings and the key of a single flag are no slots to play in, so
    // each falls back to the canonical namespace, as null does.
    expect(launchedNamespace(wanted)).toBe('DEDUZOREV');
    expect(['', 'TIMELINES~3'].map(launchedNamespace)).toEqual(['', 'TIMELINES~3']);
  },
);
