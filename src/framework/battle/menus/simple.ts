import { KintarNavigator } from '#engine/input';
import { KintarRectangle } from '#engine/scene';
import { atlas, renderer } from '#game/core';
import { readOn, skip } from '../../speech/dialogue-box';
import { addMenu } from '../../widgets/add-menu';
import { battleBox } from '../box-state';
import { simpleHud } from './hud';

/** Black to the edges, however the screen shakes. */
export const backdrop = (): KintarRectangle =>
  new KintarRectangle({ anchor: 0, fill: 0, position: { x: 160, y: 120 }, size: { x: 340, y: 260 } });

/** The menus that open over the box and leave it where it is. */
const guests = new Set<string | null>(['battlerAdvancedText', 'dialoguerBase']);

const menu = new KintarNavigator({
  next: readOn,
  prev: skip,
  objects: [backdrop(), simpleHud(), battleBox],
});

menu.on('from', previous => {
  if (!guests.has(previous)) atlas.attach(renderer, 'menu', 'battlerSimple');
});
menu.on('to', next => {
  if (!guests.has(next)) atlas.detach(renderer, 'menu', 'battlerSimple');
});

/** A battle without a menu: the box, and how the player is. */
addMenu('battlerSimple', menu);
