// Makes the places and words of Brumewick known to the game.
import { loadLine } from '#engine/core';
import { maps, rooms } from '#game/core';
import { translator } from '#game/translator';
import { brumewickMap, brumewickRooms } from '../rooms';
import { brumewickText } from '../text';

maps.register('brumewick', brumewickMap);
rooms.register(brumewickRooms);

translator.addAsset('imBrumewick$info', brumewickMap);
translator.addAsset('imBrumewick', brumewickMap.image);
translator.addText('brumewick', brumewickText);

loadLine('BRUMEWICK BOOTSTRAP');
