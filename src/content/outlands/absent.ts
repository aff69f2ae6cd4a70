// Who and what isn't in the rooms of the Outlands, and why.
import { areFew, epilogueOverride } from '#content/common';
import { type Absences, once } from '#content/common/stage';
import {
  haveAllFled,
  haveAllGone,
  haveManyDiedHere,
  isKilled,
  isKillingRoute,
  isOver,
} from '#content/common/story/run';
import { roomKills } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { isDummyGone } from './story/lessons';
import { hasKillerMovedOn, haveLeft, isMarketOver } from './story/residents';

/** Whether the steak seller has packed his things. Where few people are left, he has fled without them. */
const isPackedUp = () => isMarketOver() && !areFew();

/** Who and what is gone when the player comes in. */
export const absent: Absences = {
  w_afrog: () => haveAllGone() || epilogueOverride(areFew()) || roomKills().w_annex > 2 || hasKillerMovedOn(),
  w_mutelo() {
    const { b, n } = SAVE.data;
    const isAway = n.plot >= at.captain && !isOver();
    return isAway || haveAllGone() || isKillingRoute() || areFew() || roomKills().w_junction > 0 || b.yurvonel;
  },
  w_pellaya: () => haveLeft() || areFew(),
  /** The walker under the stars is met once on this device, and once more after the first rescue run. */
  w_goner: () => !SAVE.isCanon() || SAVE.data.n.plot >= at.broughtHome || SAVE.flag.b.$aster,

  sullimoopBody: () => SAVE.data.n.plot > at.ghost,

  w_bpatron: () => isMarketOver() && (!isOver() || haveAllGone()),
  w2_steaksalesman: isMarketOver,
  w2_steakitem: isPackedUp,
  w2_sodaitem: isPackedUp,
  w2_table: isPackedUp,
  w2_tablebarrier: isPackedUp,
  w_djtable: isOver,

  w_dipper: once('item_little_dipper'),
  w_halo: once('item_halo'),
  /** The field in the lobby is off when its buttons have been learned. */
  security_field: () => SAVE.data.n.plot > at.welcome,
  dummybody: isDummyGone,
  /** Morvena's fire burns as long as she sits by it. */
  fire: () => isKilled('wastelands_morvena') || haveAllFled(),
};

/** Who and what goes when the player comes in, or right after a battle. */
export const leaving: Absences = {
  w_xfrog: once('oops'),
  w_ifrog: () => haveLeft() || areFew() || roomKills().w_pacing > 0,
  w_mfrog: () => haveLeft() || areFew() || roomKills().w_tadrook > 0,
  w_yorv: () => haveLeft() || haveManyDiedHere() || roomKills().w_tadrook > 0,
  /** Morvena lets the child pass when they have practiced. */
  morvbarrier: () => SAVE.data.n.plot > at.dummyAskedTwice,
};
