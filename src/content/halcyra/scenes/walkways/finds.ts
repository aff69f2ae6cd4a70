// What there is to take on the way up, to drink, and to throw away.
import { sounds } from '#assets';
import { handsFull, held, receive, type Scenes, say, takeGear } from '#content/common/stage';
import { choicer, heal } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { halcyraText } from '../../text';

/**
 * Handles two pieces of gear and three things to use on the walkways. The gear is left to
 * `takeGear`, which gets a flag, a tag and the words for each outcome. The others speak first,
 * then read the choice or the save, and change the save before their last words.
 */
const text = halcyraText.a_halcyra;
const { overworld } = text;

export const finds = {
  sonic: takeGear('sonic', {
    flag: 'item_sonic',
    layer: 'below',
    tag: 'sonic',
    words: () => ({ found: text.sonic1, full: text.sonic2, later: text.noequip }),
  }),
  tablaphone: takeGear('tablaphone', {
    flag: 'item_tablaphone',
    layer: 'below',
    tag: 'tablaphone',
    words: () => ({ found: text.tablaphone1, full: text.tablaphone2, later: text.noequip }),
  }),
  exofountain: held(async () => {
    await say(...overworld.exofountain1());
    if (choicer.result !== 0) return say(...overworld.exofountain2a);
    SAVE.flag.b._heal = true;
    heal();
    return say(...overworld.exofountain2b());
  }),
  /** It takes the cup that the player has filled for Nereth. */
  recycler: held(() => {
    // Once the flag is cleared, the next use ends here with the ordinary words.
    if (!SAVE.data.b.water) return say(...overworld.recycler());
    SAVE.data.b.water = false;
    sounds.rustle.instance(renderer);
    return say(...overworld.recyclerX);
  }),
  doublefridge: held(async () => {
    await say(...overworld.doublefridge1());
    if (SAVE.data.b.item_orange_soda) return;
    await say(...overworld.doublefridge2());
    if (choicer.result !== 0) return say(...overworld.doublefridge5);
    // Full hands end it before the flag is set, so the soda can still be had on a later visit.
    if (handsFull()) return say(...overworld.doublefridge3);
    SAVE.data.b.item_orange_soda = true;
    receive('orange_soda');
    return say(...overworld.doublefridge4);
  }),
} satisfies Scenes;
