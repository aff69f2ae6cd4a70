/*
 * Sets up the main menu of a battle, from which the item, mercy and target menus open. When it
 * opens, it attaches the text box and has the status lines read there; when it is left, the
 * typewriter is reset and the shared text emptied, so that the next menu starts without them.
 */
import { sounds } from '#assets';
import { KintarNavigator } from '#engine/input';
import { atlas, game, renderer, typer } from '#game/core';
import { SAVE } from '#game/save';
import { dialogue_primitive } from '../../speech/dialogue';
import { skip } from '../../speech/dialogue-box';
import { addMenu } from '../../widgets/add-menu';
import { battleBox } from '../box-state';
import { refocus } from '../buttons';
import { battle } from '../state';
import { battleScreens } from './screens';

const { ground, hud } = battleScreens.full;

/** The battle with its four buttons. */
const menu = new KintarNavigator({
  flip: true,
  // A button counts only at full opacity, so one that is faded or hidden can't be reached.
  grid: () => [battle.buttons.filter(button => button.alpha.value === 1).map(button => button.metadata.button)],
  next(self) {
    sounds.select.instance(renderer);
    switch (self.selection()) {
      case 'item':
        // With nothing carried, the item menu doesn't open.
        return SAVE.storage.inventory.size > 0 ? 'battlerAdvancedItem' : undefined;
      case 'mercy':
        return 'battlerAdvancedMercy';
      default:
        atlas.navigators.of('battlerAdvancedTarget').setpos();
        return 'battlerAdvancedTarget';
    }
  },
  prev: skip,
  objects: [ground, battle.gridder, battle.overlay, hud, battleBox],
});

battle.gridder.on('tick', () => {
  battle.gridder.alpha.value = battle.alpha.value;
});

menu.on('from', () => {
  // Using an item may have closed the text box.
  atlas.attach(renderer, 'menu', 'battlerAdvancedText');
  void dialogue_primitive(...battle.status());
  refocus();
});
menu.on('to', () => {
  typer.reset(true);
  game.text = '';
});
menu.on('change', refocus);

addMenu('battlerAdvanced', menu, { audible: true });
