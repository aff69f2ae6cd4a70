/*
 * Defines the items of the Citadel by joining the numbers given here to their words in
 * citadelText.
 */
import { defineItems, type ItemIn } from '#content/common';
import type { ItemDefinition } from '#game/core';
import { citadelText } from '../text';

/**
 * For the types alone: adds the item keys found in citadelText to the shared Items.
 */
declare module '#content/common/items' {
  interface Items extends Record<ItemIn<typeof citadelText>, unknown> {}
}

/**
 * Both copies share i_archive, so it is taken out before the other texts go to defineItems.
 */
const { i_archive, ...texts } = citadelText;

/** What one wears and holds in a memory. Nobody would buy it. */
const copies: Readonly<Record<string, ItemDefinition>> = {
  archive_armor: { type: 'armor', value: 0, text: i_archive },
  archive_weapon: { type: 'weapon', value: 0, text: i_archive },
};

/** What can be found here. */
export const citadelItems = {
  ...copies,
  ...defineItems(texts, {
    archive_berry: { value: 3 },
    archive_candy: { value: 4 },
    archive_rations: { value: 5 },
    archive_tzn: { value: 6 },
    archive_frostello: { value: 7 },
    archive_healpak: { value: 8 },
    big_dipper: { value: 15, sell: [250, 50], type: 'weapon' },
    heart_locket: { value: 15, sell: [250, 50], type: 'armor' },
    lumivet_tea: { value: 99, sell: [16, 64] },
  }),
};
