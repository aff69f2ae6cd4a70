import { content } from '#assets';
import { KintarNavigator } from '#engine/input';
import { game } from '#game/core';
import { addMenu } from '../../menus/add-menu';
import { menuText } from '../../menus/widgets/menu-text';
import { readOn, skip } from '../../overworld/dialogue/dialogue-box';

const look = { fontFamily: content.fKorrimono, fontSize: 16, priority: 1, spacing: { x: 0, y: 2 } };

/** What is written in the box. The main menu shows it as well, for the lines about the battle. */
addMenu(
  'battlerAdvancedText',
  new KintarNavigator({ next: readOn, prev: skip, objects: [menuText(52, 274, () => game.text, look)] }),
  { shown: true },
);
