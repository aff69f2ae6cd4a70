// Makes the places and words of Brumewick known to the game.
import { loadLine } from '#engine/core';
import { rooms } from '#game/core';
import { translator } from '#game/translator';
import { brumewickRooms } from '../rooms';
import { brumewickText } from '../text';

rooms.register(brumewickRooms);

translator.addText('brumewick', brumewickText);

loadLine('BRUMEWICK BOOTSTRAP');
