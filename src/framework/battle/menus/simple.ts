import { KintarNavigator } from '#engine/input';
import { atlas, renderer } from '#game/core';
import { readOn, skip } from '../../speech/dialogue-box';
import { addMenu } from '../../widgets/add-menu';
import { battleBox } from '../box-state';
import { battleScreens } from './screens';

/** The menus that open over the box and leave it where it is. */
const guests = new Set<string | null>(['battlerAdvancedText', 'dialoguerBase']);

const { ground, hud } = battleScreens.simple;

const menu = new KintarNavigator({
  next: readOn,
  prev: skip,
  objects: [ground, hud, battleBox],
});

menu.on('from', previous => {
  if (!guests.has(previous)) atlas.attach(renderer, 'menu', 'battlerSimple');
});
menu.on('to', next => {
  if (!guests.has(next)) atlas.detach(renderer, 'menu', 'battlerSimple');
});

/** A battle without a menu: the box, and how the player is. */
addMenu('battlerSimple', menu);
