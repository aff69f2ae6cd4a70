import { KintarUtils } from '#engine/core';
import { dialog, param, reload, spawn } from '#game/core';
import type { FileDialog } from '#game/core/backend';
import { SAVE } from '#game/save';
import { type Change, commit, UNFINISHED } from '#game/save/item-store';
import type { Item } from '#game/save/save-list';
import { readState } from '#game/save/state';
import { showTextWindow } from './text-window';

/** The texts of the dialogs, read at each use since the language may change. */
export interface SaveFileTexts {
  copy: string;
  dialog_clear_mobile: string;
  dialog_clear_title: string;
  dialog_open: FileDialog;
  dialog_save: FileDialog;
  error_load: string;
  message_alert: readonly string[];
  message_confirm: readonly string[];
  prompt_clear: string;
  prompt_clear_mobile: string;
  prompt_open: string;
  prompt_save: string;
  prompt_save_alternate: string;
}

/** What the save files need to know of the layers above the save store. */
export interface SaveFileContext {
  /** The real-time play clock, which must not write into the new store. */
  clock: { active: boolean };
  /** Whether the device counts as a phone. */
  phone(): boolean;
  /** The name of the place where a room's save point stands. */
  place(room: string): string;
  texts: SaveFileTexts;
  /** Stands in for the name of a player without one. */
  unknown(): string;
}

/**
 * The items that belong to the device or its owner: a save file neither brings nor removes them. Least of all may it bring
 * unfinished changes, which the next start would make without looking at them.
 */
function belongsToDevice(key: string): boolean {
  if (key === 'ERRORCODE' || key === UNFINISHED) return true;
  return key.startsWith(SAVE.safespace) && !SAVE.semisafe.includes(key.slice(SAVE.safespace.length));
}

/** Reads a save file to its last value, before anything is replaced by it. */
function readFile(text: string): Item[] {
  const items = SAVE.parse(text);
  if (!items.length) throw new TypeError('A save file holds something');
  for (const [key, value] of items) {
    const isState = key === SAVE.canon || /^TIMELINES~\d+$/.test(key);
    const content = isState ? readState(value) : KintarUtils.parse(value);
    if (key === SAVE.timelines && !Array.isArray(content)) throw new TypeError('The slots are a list');
  }
  return items;
}

/** Takes the saves in and out of the program, and clears them. What changes them ends by starting the program anew. */
export function createSaveFiles({ clock, phone, place, texts, unknown }: SaveFileContext) {
  /** The player's name and place in the canonical slot. */
  function slotLine(state: string | null): string {
    const { name, room } = SAVE.strings(state);
    return `${name || unknown()} @ ${place(room || spawn)}`;
  }

  async function confirmed(title: string, message: string): Promise<boolean> {
    return (await dialog.message(false, 'confirm', { buttons: texts.message_confirm, title, message })) === 1;
  }

  /** Makes the changes, all or none, and starts the program on the changed store. */
  function restart(changes: Change[]): void {
    const { active } = clock;
    clock.active = false;
    try {
      commit(SAVE.manager, changes);
    } catch (failure) {
      clock.active = active;
      throw failure;
    }
    SAVE.internal.flush();
    param('namespace');
    reload();
  }

  const removals = (leaves: (key: string) => boolean) =>
    SAVE.keys().flatMap((key): Change[] => (leaves(key) ? [] : [[key, null]]));

  return {
    async importSave(): Promise<void> {
      const text = await dialog.open(texts.dialog_open);
      if (typeof text !== 'string') return;
      const { title } = texts.dialog_open;
      try {
        const items = readFile(text);
        const canon = items.find(([key]) => key === SAVE.canon)?.[1] ?? null;
        if (!(await confirmed(title, `${texts.prompt_open}\n${slotLine(canon)}`))) return;
        // Modifications are code, and a save file may come from anyone.
        const stays = (key: string) => key === 'MODSCRIPT' || belongsToDevice(key);
        restart([...removals(stays), ...items.filter(([key]) => !stays(key))]);
      } catch (failure) {
        console.warn(failure);
        void dialog.message(true, 'alert', { buttons: texts.message_alert, title, message: texts.error_load });
      }
    },

    async exportSave(): Promise<void> {
      const save = () => dialog.save(SAVE.serialize(true), texts.dialog_save);
      if (phone()) {
        await showTextWindow({
          message: texts.prompt_save_alternate,
          text: SAVE.serialize(),
          copy: texts.copy,
          save: texts.dialog_save.buttonLabel,
          close: texts.message_alert[0],
          onSave: save,
        });
      } else {
        const line = slotLine(SAVE.manager.getItem(SAVE.canon));
        if (await confirmed(texts.dialog_save.title, `${texts.prompt_save}\n${line}`)) await save();
      }
    },

    async clearSave(): Promise<void> {
      const line = slotLine(SAVE.manager.getItem(SAVE.canon));
      if (await confirmed(texts.dialog_clear_title, `${texts.prompt_clear}\n${line}`))
        restart(removals(belongsToDevice));
    },

    async clearMobileSettings(): Promise<void> {
      if (!(await confirmed(texts.dialog_clear_mobile, texts.prompt_clear_mobile))) return;
      restart(removals(key => key === 'ERRORCODE' || !key.includes('$option_mobile')));
    },
  };
}
