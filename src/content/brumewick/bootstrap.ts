// Makes the things, places and words of Brumewick known to the game.
import { loadLine } from '#engine/core';
import { battler, keyring, phone, saver } from '#framework';
import { items, rooms } from '#game/core';
import { SAVE } from '#game/save';
import { translator } from '#game/translator';
import { brumewickRooms } from './rooms';
import { brumewickText } from './text';
import { brumewickItems } from './world/items';
import { osbrick } from './world/phone';
import { brumewickWeapons } from './world/weapons';

battler.weapons.register(brumewickWeapons);
items.register(brumewickItems);
phone.register('osbrick', osbrick);
rooms.register(brumewickRooms);
saver.locations.register(brumewickText.s_save_brumewick);

/**
 * Puts a key on the keyring, with its words taken from the text entry `k_` plus the key's name.
 * All three callbacks read their source only when called, so a key follows its flag in the save
 * without being registered again.
 */
const keep = (key: 'inverter' | 'premium' | 'security', priority: number, display: () => boolean) =>
  keyring.register(key, {
    display,
    name: () => brumewickText[`k_${key}`].name,
    description: () => brumewickText[`k_${key}`].description(),
    priority,
  });
// The flags have other names than the keys: the premium key hangs on `voucher`, the security key
// on `s_state_capstation`.
keep('premium', 1, () => SAVE.data.b.voucher);
keep('inverter', 5, () => SAVE.data.b.inverter_key);
keep('security', 0, () => SAVE.data.b.s_state_capstation);

translator.addText('brumewick', brumewickText);

loadLine('BRUMEWICK BOOTSTRAP');
