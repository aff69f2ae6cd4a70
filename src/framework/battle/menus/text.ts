import { content } from '#assets';
import { KintarNavigator } from '#engine/input';
import { atlas, game, renderer } from '#game/core';
import { addMenu } from '../../menus/add-menu';
import { menuText } from '../../menus/widgets/menu-text';
import { readOn, skip } from '../../overworld/dialogue/dialogue-box';

const look = { fontFamily: content.fKorrimono, fontSize: 16, priority: 1, spacing: { x: 0, y: 2 } };

/** What is written in the box. It also shows under the main menu, so whoever opens it sees to that; it closes itself. */
const menu = new KintarNavigator({
  next: readOn,
  prev: skip,
  objects: [menuText(52, 274, () => game.text, look)],
});

menu.on('to', () => atlas.detach(renderer, 'menu', 'battlerAdvancedText'));

addMenu('battlerAdvancedText', menu);
