/*
 * Runs the save file actions against the internal store, with the dialogs mocked and a fixture as
 * host. Each test starts from the same device items and old saves and compares the whole store
 * afterwards, which shows what was removed, what was brought and what was left alone. The clock
 * tells whether the run was stopped for a restart or goes on.
 */
import { host } from '#game/core/host.fixture';
// The page has its host before the game looks for one.

import { beforeEach, expect, test, vi } from 'vitest';
import { dialog, params } from '#game/core';
import { SAVE } from '#game/save';
import { createSaveFiles } from './save-files';

const clock = { active: true };
const file = { buttonLabel: 'Save', name: 'SAVE files', title: 'File' };
const { clearMobileSettings, clearSave, exportSave, importSave } = createSaveFiles({
  clock,
  // Sends exportSave to the text window instead of the confirm dialog.
  phone: () => true,
  place: room => `${room}'s place`,
  texts: {
    copy: 'Copy',
    dialog_clear_mobile: 'Touch',
    dialog_clear_title: 'Clear',
    dialog_open: file,
    dialog_save: file,
    error_load: 'Unreadable',
    message_alert: ['OK'],
    message_confirm: ['Cancel', 'OK'],
    prompt_clear: 'Clear?',
    prompt_clear_mobile: 'Clear touch?',
    prompt_open: 'Load?',
    prompt_save: 'Save?',
    prompt_save_alternate: 'Copy this',
  },
  unknown: () => '?',
});

/**
 * Neither an import nor clearSave may touch these. The mobile option is the one that
 * clearMobileSettings removes.
 */
const DEVICE = {
  ERRORCODE: '["crash"]',
  'UNIVERSAL:n:$option_music': '0.2',
  'UNIVERSAL:n:$option_mobileOpacity': '0.4',
};
/**
 * The $svr flag goes with the saves although its key begins like a device setting, because the
 * semisafe list names it. MODSCRIPT survives an import but not clearSave.
 */
const OLD = {
  DEDUZOREV: '{"s":{"name":"Ode","room":"w_hall"}}',
  'DEDUZOREV:n:meet1': '3',
  TIMELINES: '[[0,"First"]]',
  'TIMELINES~0': '{"n":{"plot":4}}',
  'UNIVERSAL:b:$svr': 'true',
  MODSCRIPT: '["mine"]',
};

const items = () => Object.fromEntries(SAVE.internal.entries);
const ask = vi.spyOn(dialog, 'message');
const open = vi.spyOn(dialog, 'open');

beforeEach(() => {
  vi.clearAllMocks();
  vi.spyOn(console, 'warn').mockReturnValue();
  // 1 is the index of OK in message_confirm, so questions are answered with yes unless a test says
  // otherwise.
  ask.mockResolvedValue(1);
  clock.active = true;
  // Set beforehand so that its removal by a restart can be seen.
  params.set('namespace', 'DEDUZOREV');
  SAVE.internal.entries = Object.entries({ ...DEVICE, ...OLD });
});

test('a save file takes the place of all saves, and leaves the device and its modifications alone', async () => {
  // The world's value is a text that looks like JSON. It must stay a text, so it is stored with
  // quotes of its own, as '"{}"'.
  const saves = {
    DEDUZOREV: { n: { hp: Infinity }, s: { name: 'A{da}' } },
    'DEDUZOREV:s:myworld': '{}',
    'UNIVERSAL:b:$aster': true,
    TIMELINES: [],
  };
  // Keys that the import has to drop, each with a value unlike the one in the store.
  const foreign = { MODSCRIPT: ['theirs'], ERRORCODE: [], 'UNIVERSAL:n:$option_music': 1 };
  // JSON would turn Infinity into null, so the replacer writes a text in its place, as the
  // expected hp shows.
  open.mockResolvedValue(
    JSON.stringify(Object.entries({ ...saves, ...foreign }), (_, value) => (value === Infinity ? '\u0000' : value)),
  );
  await importSave();
  // The question shows the name without its braces, while the store keeps them. The file names no
  // room, so the place is that of the spawn room.
  expect(ask).toHaveBeenCalledWith(
    false,
    'confirm',
    expect.objectContaining({ message: "Load?\nAda @ w_start's place" }),
  );
  expect(items()).toEqual({
    ...DEVICE,
    MODSCRIPT: OLD.MODSCRIPT,
    DEDUZOREV: '{"n":{"hp":"\\u0000"},"s":{"name":"A{da}"}}',
    'DEDUZOREV:s:myworld': '"{}"',
    'UNIVERSAL:b:$aster': 'true',
    TIMELINES: '[]',
  });
  // The host gets the finished store in one write, after all changes are made.
  expect(host.writeSave).toHaveBeenCalledExactlyOnceWith(SAVE.serialize());
  expect([host.exec.mock.lastCall, params.has('namespace'), clock.active]).toEqual([['reload'], false, false]);
});

// Each text fails at a different depth. In "damaged inside" the outer list parses, but the value
// of TIMELINES~1 is itself a cut-off JSON text, which only shows when that state is read.
test.for([
  ['cut off', '[["DEDUZOREV",{"s":{"name'],
  ['empty', ''],
  ['an empty list', '[]'],
  ['no list', '{"DEDUZOREV":{}}'],
  ['a list of other things', '["DEDUZOREV"]'],
  ['without text keys', '[[1,{}]]'],
  ['damaged inside', '[["DEDUZOREV",{"n":{}}],["TIMELINES~1","{\\"n\\":"]]'],
  ['wrong in a slot', '[["DEDUZOREV",[1,2]]]'],
  ['wrong in the list of slots', '[["DEDUZOREV",{}],["TIMELINES",{}]]'],
])('a file that is %s changes nothing', async ([, text]) => {
  open.mockResolvedValue(text);
  await importSave();
  expect(items()).toEqual({ ...DEVICE, ...OLD });
  // Reading fails before the question is asked, so the alert is the only dialog.
  expect(ask).toHaveBeenCalledExactlyOnceWith(true, 'alert', expect.objectContaining({ message: 'Unreadable' }));
  expect(host.exec).not.toHaveBeenCalled();
});

test('a save file can not bring changes for the next start to make', async () => {
  const UNFINISHED = JSON.stringify([['MODSCRIPT', '["theirs"]']]);
  open.mockResolvedValue(JSON.stringify(Object.entries({ DEDUZOREV: {}, UNFINISHED })));
  const write = SAVE.internal.setItem;
  // Under this key only the file's own text can be written. If the import let that item through,
  // it would turn up in the store below.
  const full = vi.spyOn(SAVE.internal, 'setItem').mockImplementation((key, text) => {
    if (key === 'UNFINISHED' && text !== UNFINISHED) throw new Error('full');
    write.call(SAVE.internal, key, text);
  });
  await importSave();
  full.mockRestore();
  expect(items()).toEqual({ ...DEVICE, MODSCRIPT: OLD.MODSCRIPT, DEDUZOREV: '{}' });
});

test('a storage without room for any one of the items keeps the old saves', async () => {
  const saves = { DEDUZOREV: { s: { name: 'Ada' } }, 'DEDUZOREV:n:meet1': 1, 'TIMELINES~3': {} };
  open.mockResolvedValue(JSON.stringify(Object.entries(saves)));
  const write = SAVE.internal.setItem;
  // Each round refuses another item, so the changes must be undone wherever the writing stops.
  // With meet1 refused at '1', for example, the store must still hold the old '3'.
  for (const [refused, value] of Object.entries(saves)) {
    vi.spyOn(SAVE.internal, 'setItem').mockImplementation((key, text) => {
      // The text is compared too, so that the old value can still be written back under the same
      // key.
      if (key === refused && text === JSON.stringify(value)) throw new Error('full');
      write.call(SAVE.internal, key, text);
    });
    await importSave();
    // The clock is stopped before the changes and set going again when they fail, since the old
    // run continues.
    expect([items(), clock.active]).toEqual([{ ...DEVICE, ...OLD }, true]);
  }
  expect(host.exec).not.toHaveBeenCalled();
});

test('clearing asks, and removes what it names', async () => {
  // Cancel for the first question only; the later ones fall back to OK.
  ask.mockResolvedValueOnce(0);
  await clearSave();
  expect(items()).toEqual({ ...DEVICE, ...OLD });
  await clearMobileSettings();
  const { 'UNIVERSAL:n:$option_mobileOpacity': _, ...rest } = DEVICE;
  expect(items()).toEqual({ ...rest, ...OLD });
  // Here the stored modifications go as well, unlike at an import.
  await clearSave();
  expect(items()).toEqual(rest);
});

test('an export shows the whole text, to be copied or saved', async () => {
  const save = vi.spyOn(dialog, 'save').mockResolvedValue(true);
  // Not awaited yet, because the promise settles only when the window is closed with OK.
  const closed = exportSave();
  const field = document.querySelector<HTMLTextAreaElement>('.text-window textarea')!;
  expect(SAVE.parse(field.value)).toEqual(SAVE.internal.entries);
  const press = (label: string) =>
    [...document.querySelectorAll<HTMLElement>('.text-window button')]
      .find(({ textContent }) => textContent === label)!
      .click();
  press('Copy');
  expect(getSelection()?.toString()).toBe(field.value);
  press('Save');
  // The saved file is serialized with true, a separate call from the one that fills the field.
  expect(save).toHaveBeenCalledWith(SAVE.serialize(true), file);
  press('OK');
  await closed;
  expect(document.querySelector('.text-window')).toBe(null);
});
