/*
 * Describes three key items, each shown for as long as its flag in the save is set.
 */
import type { KeyItem } from '#framework';
import { SAVE } from '#game/save';
import { brumewickText } from '../text';

const key = (name: 'inverter' | 'premium' | 'security', priority: number, display: () => boolean): KeyItem => ({
  display,
  // A function, so the text is looked up when it is needed.
  name: () => brumewickText[`k_${name}`].name,
  description: () => brumewickText[`k_${name}`].description(),
  priority,
});

export const keyItems: Readonly<Record<string, KeyItem>> = {
  premium: key('premium', 1, () => SAVE.data.b.voucher),
  inverter: key('inverter', 5, () => SAVE.data.b.inverter_key),
  security: key('security', 0, () => SAVE.data.b.s_state_capstation),
};
