// Makes the things, places and words of the Outlands known to the game.
import { loadLine } from '#engine/core';
import { battler, keyring, phone, saver } from '#framework';
import { items, rooms } from '#game/core';
import { SAVE } from '#game/save';
import { translator } from '#game/translator';
import { outlandsRooms } from './rooms';
import { outlandsText } from './text';
import { outlandsItems } from './world/items';
import { contacts } from './world/phone';
import { outlandsWeapons } from './world/weapons';

// All of this runs once, as a side effect of importing the module, which exports nothing.
battler.weapons.register(outlandsWeapons);
items.register(outlandsItems);
keyring.register('coffin', {
  // Functions instead of values, so that the saved flag and the words are read whenever the entry
  // is asked for, and not fixed while the game is still starting.
  display: () => SAVE.data.b.key_coffin,
  name: () => outlandsText.k_coffin.name,
  description: () => outlandsText.k_coffin.description(),
  priority: -1,
});
phone.register(contacts);
rooms.register(outlandsRooms);
saver.locations.register(outlandsText.s_save_outlands);

translator.addText('outlands', outlandsText);

loadLine('OUTLANDS BOOTSTRAP');
