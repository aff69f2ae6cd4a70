// Makes the things, places and words of the Foundry known to the game.
import { loadLine } from '#engine/core';
import { battler, saver } from '#framework';
import { items, rooms, speech } from '#game/core';
import { translator } from '#game/translator';
import { foundryRooms } from './rooms';
import { foundryText } from './text';
import { foundryItems } from './world/items';
import { speakers } from './world/speakers';
import { foundryWeapons } from './world/weapons';

// Importing this module is enough to run these calls, and they run once, however many modules
// import it.
battler.weapons.register(foundryWeapons);
items.register(foundryItems);
rooms.register(foundryRooms);
saver.locations.register(foundryText.s_save_foundry);
speech.presets.register(speakers);

translator.addText('foundry', foundryText);

// Comes last, so the line appears only if none of the registrations above has thrown.
loadLine('FOUNDRY BOOTSTRAP');
