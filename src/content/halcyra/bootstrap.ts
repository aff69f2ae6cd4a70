// Makes the things, places and words of Halcyra known to the game.
import { loadLine } from '#engine/core';
import { battler, keyring, phone, saver } from '#framework';
import { items, rooms, speech } from '#game/core';
import { SAVE } from '#game/save';
import { translator } from '#game/translator';
import { halcyraRooms } from './rooms';
import { tessopPhoneDisplay } from './story';
import { halcyraText } from './text';
import './world/feed';
import { halcyraItems } from './world/items';
import { contacts } from './world/phone';
import { speakers } from './world/speakers';
import { halcyraWeapons } from './world/weapons';

battler.weapons.register(halcyraWeapons);
items.register(halcyraItems);
keyring.register('mystery', {
  display: () => SAVE.data.b.item_mystery_key,
  name: () => halcyraText.k_mystery.name,
  description: () => halcyraText.k_mystery.description(),
  priority: 3,
});
keyring.register('liftgate', {
  display: tessopPhoneDisplay,
  name: () => halcyraText.k_liftgate.name,
  description: () => halcyraText.k_liftgate.description,
  priority: 2,
});
phone.register(contacts);
rooms.register(halcyraRooms);
saver.locations.register(halcyraText.s_save_halcyra);
speech.presets.register(speakers);

translator.addText('halcyra', halcyraText);

loadLine('HALCYRA BOOTSTRAP');
