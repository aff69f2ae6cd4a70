import { KintarNavigator } from '#engine/input';
import { readOn, skip } from '../../speech/dialogue-box';
import { skipLine } from '../../speech/reading';
import { addMenu } from '../../widgets/add-menu';
import { battle } from '../state';

/** In a battle several may talk at once, each in a bubble that draws itself. */
const bubbles = new KintarNavigator({
  next() {
    readOn();
    for (const speaker of battle.multitext.typers) speaker.read();
    return undefined;
  },
  prev() {
    skip();
    battle.multitext.typers.forEach(skipLine);
    return undefined;
  },
});
addMenu('dialoguerBase', bubbles);
