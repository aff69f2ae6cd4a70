// Makes the places and words of Halcyra known to the game.
import { loadLine } from '#engine/core';
import { saver } from '#framework';
import { rooms } from '#game/core';
import { translator } from '#game/translator';
import { halcyraRooms } from '../rooms';
import { halcyraText } from '../text';

rooms.register(halcyraRooms);
saver.locations.register(halcyraText.s_save_halcyra);

translator.addText('halcyra', halcyraText);

loadLine('HALCYRA BOOTSTRAP');
