/*
 * Builds the key item's texts and its visibility as functions, so save and wording are read
 * whenever they are asked for.
 */
import type { KeyItem } from '#framework';
import { SAVE } from '#game/save';
import { outlandsText } from '../text';

export const keyItems: Readonly<Record<string, KeyItem>> = {
  coffin: {
    display: () => SAVE.data.b.key_coffin,
    name: () => outlandsText.k_coffin.name,
    description: () => outlandsText.k_coffin.description(),
    priority: -1,
  },
};
