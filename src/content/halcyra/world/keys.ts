/*
 * Describes two entries of the key ring through functions, so that whether they show and what they
 * are called is looked up at each call, not once at load.
 */
import type { KeyItem } from '#framework';
import { SAVE } from '#game/save';
import { tessopPhoneDisplay } from '../story';
import { halcyraText } from '../text';

export const keyItems: Readonly<Record<string, KeyItem>> = {
  mystery: {
    display: () => SAVE.data.b.item_mystery_key,
    name: () => halcyraText.k_mystery.name,
    description: () => halcyraText.k_mystery.description(),
    priority: 3,
  },
  liftgate: {
    display: tessopPhoneDisplay,
    name: () => halcyraText.k_liftgate.name,
    description: () => halcyraText.k_liftgate.description,
    priority: 2,
  },
};
