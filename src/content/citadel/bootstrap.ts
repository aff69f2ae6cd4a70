// Makes the things, places and words of the Citadel known to the game.
import { loadLine } from '#engine/core';
import { battler, keyring, saver } from '#framework';
import { items, rooms } from '#game/core';
import { SAVE } from '#game/save';
import { loneFlight } from '#game/story';
import { translator } from '#game/translator';
import { citadelRooms } from './rooms';
import { citadelText } from './text';
import { citadelItems } from './world/items';
import { citadelWeapons } from './world/weapons';

battler.weapons.register(citadelWeapons);
items.register(citadelItems);
// Registered once, when this module loads, but what is shown is given as functions, so the save
// and the texts are read at the time of asking and a key can appear during play.
keyring.register('skeleton', {
  display: () => SAVE.data.b.skeleton_key,
  name: () => citadelText.k_skeleton.name,
  description: () => citadelText.k_skeleton.description(),
  priority: 4,
});
// Shown as soon as `lv20` is anything but `loneFlight.none`. No finite priority is lower than
// -Infinity.
keyring.register('hangar', {
  display: () => SAVE.flag.n.lv20 !== loneFlight.none,
  name: () => citadelText.k_hangar.name,
  description: () => citadelText.k_hangar.description,
  priority: -Infinity,
});
rooms.register(citadelRooms);
saver.locations.register(citadelText.s_save_citadel);

translator.addText('citadel', citadelText);

// Comes last, so the line is reached only if none of the registrations above has thrown.
loadLine('CITADEL BOOTSTRAP');
