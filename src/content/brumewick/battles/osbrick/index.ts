/*
 * Builds the opponent record for Osbrick from his texts, his figure, the assets of the fight and
 * the answers in './fight', and passes on the function that begins the fight. The save flags, the
 * name and the figure are given as functions, so they are read or made when called and not when
 * the module loads.
 */
import { content, inventories } from '#assets';
import { createOpponent } from '#content/common';
import { isKillingRoute } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import { battler } from '#framework';
import { SAVE } from '#game/save';
import { osbrreal } from '../../story';
import { brumewickText } from '../../text';
import { answers } from './fight';
import { Osbrick } from './figure';

const text = brumewickText.b_opponent_osbrick;

/** Osbrick, the keeper of the road, who catches humans and has never seen one. */
export const osbrick = createOpponent({
  acts: [
    [
      'check',
      entry => {
        // The order decides: the first test goes before everything, and an Osbrick who has been
        // hurt gets act_check2 even if he can be spared by now.
        if (osbrreal()) return text.act_check();
        if (battler.hurt.includes(entry)) return text.act_check2;
        return entry.sparable ? text.act_check3 : text.act_check();
      },
    ],
    ['flirt', () => (isKillingRoute() ? text.act_flirtSad : text.act_flirt)],
    ['insult', () => text.act_insult],
  ],
  assets: new KintarInventory(
    inventories.ibcOsbrickHead,
    content.ibcOsbrickBattle,
    content.ibcOsbrickBattleOpen,
    content.ibbBlimpstrat,
    content.ibbBone,
    content.ibbBonesection,
    content.ibbSpecatk,
    content.ibbSpecatkBone,
    content.ibuBlueSOUL,
    content.asBell,
    content.asLanding,
    content.asSpecin,
    content.asSpecout,
    content.asUpgrade,
    content.avTavrin3,
  ),
  bullied: () => SAVE.data.b.bullied_osbrick,
  bullyable: true,
  df: 2,
  dramatic: true,
  flirted: () => SAVE.data.b.flirt_osbrick,
  hp: 680,
  metadata: { reactSpanner: true },
  name: () => text.name,
  sprite: () => new Osbrick(),
  answers: answers,
});

export { begin as meetOsbrick, firstStatus } from './fight';
