// Who and what isn't in the rooms of the Foundry, and why.
import { areFew } from '#content/common';
import { type Absences, once } from '#content/common/stage';
import { cart, hasCartStayed } from '#content/common/story/cart';
import { haveAllGone, isKillingRoute, isOver, isRescue, isVexalonOffAir } from '#content/common/story/run';
import { type RoomKey, roomKills } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { hasFled, isCousinGone, yibbgone } from './story';

/** After the fight with Nereth the bridge is finished, except on the killing route. */
const isBridgeBuilt = () => SAVE.data.n.plot >= at.captain && !isKillingRoute();

/** Whether Longsy and Shortsy have left the ice-cream stand or, in `f_prechase`, the bridge. */
function waitsNoLonger(room: RoomKey): boolean {
  if (room === 'f_prechase') return haveAllGone();
  const { n } = SAVE.data;
  return isRescue() || n.plot >= at.captain || isKillingRoute() || areFew() || roomKills().f_stand > 0;
}

/** By tag: whether it is missing when the player enters a room. */
export const absent: Absences = {
  f_echodude: hasFled,
  f_bimm: () => SAVE.data.n.plot >= at.fexa,
  f_dummynpc: isCousinGone,

  // They stay until everybody leaves.
  f_clamgirl: haveAllGone,
  f_npc86: haveAllGone,
  f_snail1: haveAllGone,
  f_snail2: haveAllGone,

  /** Frostello's sign leaves with his cart. If the cart has never come here, the sign stays. */
  '21flavors': () => cart.f_stand.isGone() && !hasCartStayed() && !isOver(),
  dimbox: room => room === 'f_stand' && hasCartStayed(),

  bridge: () => !isBridgeBuilt(),
  ebar: isBridgeBuilt,

  f_booties: once('item_boots'),
  jumpsuit_item: once('item_jumpsuit'),
  f_cheesetable: () => isRescue() || isVexalonOffAir(),
};

/** The same, checked again after each fight. */
export const leaving: Absences = {
  f_longsy: waitsNoLonger,
  f_shortsy: waitsNoLonger,
  f_voidreaver: () => hasFled() || roomKills().f_telescope > 1,
  // The whole village goes at once.
  f_yibbie1: yibbgone,
  f_yibbie2: yibbgone,
  f_yibbie3: yibbgone,
  f_yibbie4: yibbgone,
  f_yibbie5: yibbgone,
  f_yibbie6: yibbgone,
  f_yibbie7: yibbgone,
  f_yolkin: yibbgone,
  f_mushroomdance: yibbgone,
};
