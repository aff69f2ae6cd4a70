import { content } from '#assets';
import { KintarNavigator } from '#engine/input';
import { game, speech } from '#game/core';
import { readOn, skip } from '../../speech/dialogue-box';
import { Portrait } from '../../speech/portrait';
import { addMenu } from '../../widgets/add-menu';
import { menuText } from '../../widgets/menu-text';

/** Faces are as small here as all other pictures of a battle, and move the words aside. */
const portrait = new Portrait({ position: { x: 44, y: 160 }, priority: 1, scale: 0.5 });
const start = () => (speech.state.face ? 134 : 52);

const look = { fontFamily: content.fKorrimono, fontSize: 16, priority: 1, spacing: { x: 0, y: 2 } };

/** What is written in the box. The main menu shows it as well, for the lines about the battle. */
addMenu(
  'battlerAdvancedText',
  new KintarNavigator({
    next: readOn,
    prev: skip,
    objects: [portrait, menuText(start, 274, () => game.text, look)],
  }),
  { shown: true },
);
