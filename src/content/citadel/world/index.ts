// Makes the things, places and words of the Citadel known to the game.
import { loadLine } from '#engine/core';
import { rooms } from '#game/core';
import { translator } from '#game/translator';
import { citadelRooms } from '../rooms';
import { citadelText } from '../text';

rooms.register(citadelRooms);

translator.addText('citadel', citadelText);

loadLine('CITADEL BOOTSTRAP');
