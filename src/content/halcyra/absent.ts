// Who and what isn't in the rooms of Halcyra, and why.
import { epilogueOverride } from '#content/common';
import { type Absences, once } from '#content/common/stage';
import {
  haveAllDiedHere,
  haveAllGone,
  isKilled,
  isKillingRoute,
  isOver,
  isRescue,
  isThreatToTessop,
  isVexalonOffAir,
} from '#content/common/story/run';
import { type RoomKey, roomKills, world } from '#framework';
import { SAVE } from '#game/save';
import { at, judged, outcome } from '#game/story';
import { adultEvac, babyEvac, childEvac, isLiftBlocked, isOperaOff, isStandShut, teenEvac } from './story';
import { verdict } from './story/judgement';
import { isPrizeWaiting } from './story/wares';

const isHostDead = once('killed_vexalon');
const areFewerThan = (count: number) => world.population < count;
/** Whether Tessop has warned everybody. */
const isUnsafe = () => isThreatToTessop() || SAVE.data.b.bad_lizard;

/** Whether the phone that Tessop leaves for a player whom she avoids is missing from a room. */
function isPhoneElsewhere(room: RoomKey): boolean {
  const { b, n } = SAVE.data;
  const { killed, leftLying } = outcome.foundry_nereth;
  const isThere =
    room === 'a_lab_main'
      ? verdict() >= judged.threat || n.state_foundry_nereth === killed
      : n.bad_lizard < judged.threat && n.state_foundry_nereth === leftLying;
  return !isThere || b.a_state_gotphone;
}

/** By tag: whether it is missing when the player enters a room. */
export const absent: Absences = {
  // In the hotel. After the story some come back to pack.
  a_scorvin: () => isRescue() || babyEvac(true),
  a_fumarel: () => isRescue() || teenEvac(true) || isHostDead(),
  a_fulgrin: () => isRescue() || teenEvac(true) || isHostDead(),

  a_ulmeric: () => isOver() || babyEvac() || isHostDead(),
  a_drakedad: () => isRescue() || childEvac(true),
  a_oni: () => isOver() || adultEvac() || isHostDead(),

  a_slime_kid1: () => isRescue() || childEvac() || isHostDead(),
  a_slime_kid2: () => isRescue() || childEvac() || isHostDead(),
  a_slime_mother: () => isRescue() || adultEvac() || isHostDead(),
  a_slime_father: () => isRescue() || adultEvac() || isHostDead(),
  a_diamond1: () => isRescue() || teenEvac(),
  a_diamond2: () => isRescue() || teenEvac(),
  /** Glimwyrm's mother: he tells jokes in Brumewick, or has told his last one. She keeps away from early guests. */
  a_drakemom() {
    const { s_state_rimewyrm, ubershortcut } = SAVE.data.b;
    const isEarly = ubershortcut || SAVE.data.n.plot < at.operaEnd;
    return haveAllGone() || isKillingRoute() || haveAllDiedHere() || s_state_rimewyrm || isEarly;
  },

  a_yuldrek: () => isRescue() || teenEvac() || isHostDead(),
  a_giftbear: () => isRescue() || teenEvac() || isHostDead(),
  a_dragon: () => isOver() || adultEvac(),

  a_artgirl: () => isRescue() || childEvac(),
  a_bowtie: () => isRescue() || childEvac(),
  a_thisisnotabomb: () => isRescue() || adultEvac(true),
  ringerNPC: () => isRescue() || adultEvac() || isHostDead(),

  a_boomer: () => isRescue() || adultEvac(true),
  /** Reg stands beside his lift for as long as it comes, and then in the hall. */
  a_reg: room => haveAllGone() || SAVE.data.b.ubershortcut !== (room === 'a_hub4'),

  // What is taken, or has been won.
  moonpie: once('item_moonpie'),
  qox_fireworks: () => !isPrizeWaiting('qox_fireworks'),
  qox_radio: () => !isPrizeWaiting('qox_radio'),
  sonic: once('item_sonic'),
  tablaphone: once('item_tablaphone'),
  compactlazerdeluxe: isPhoneElsewhere,

  // On the way.
  a_blackfire: () => haveAllGone() || isUnsafe() || areFewerThan(6),
  a_businessdude: () => haveAllGone() || isUnsafe() || epilogueOverride(areFewerThan(6)) || roomKills().a_elevator1 > 1,
  screenborder: () => isRescue() || isVexalonOffAir(),
  syringe: () => isKillingRoute(),
  /** Gribb in his booth. */
  sentryskeleton: () => isStandShut() || isKilled('foundry_nereth'),
  /** What stands in Vexalon's kitchen depends on whether the show is still to come, and on who would watch it. */
  whatthefuck: () => !isKillingRoute() || SAVE.data.n.plot >= at.craftShow,
  ingredient: () => isKillingRoute() || SAVE.data.n.plot > at.craftShow,
  /** Without the pads nobody gets across but by flying. */
  tempgate: () => !isKillingRoute() && SAVE.data.n.plot < at.operaEnd,
  securityField: () => SAVE.data.n.plot > at.opera || isOperaOff(),
  securityGuard1: () => isOver() || SAVE.data.b.ubershortcut || isOperaOff(),
  securityGuard2: () => isOver() || SAVE.data.b.ubershortcut || isOperaOff(),
  /** What was written on the last day of work in the core is only found by whoever has emptied the place. */
  deathnote: () => !isKillingRoute(),
  coredoor: () => SAVE.data.n.plot >= at.core,
  gallom: () => SAVE.data.n.plot >= at.gunner,
  eblocker: () => !isLiftBlocked(),
};

/** The same for those on the walkways, checked again after each fight. */
export const leaving: Absences = {
  a_greenfire: () => isOver() || isUnsafe() || areFewerThan(6) || roomKills().a_path3 > 0,
  a_harpy: () => isOver() || isUnsafe() || areFewerThan(6) || roomKills().a_gribb > 1,
  a_dresslion: () => haveAllGone() || isUnsafe() || areFewerThan(6) || roomKills().a_prepuzzle > 0 || isHostDead(),
  a_proskater: () => isOver() || isUnsafe() || areFewerThan(4),
  a_clamguy: () => isOver() || isUnsafe() || areFewerThan(2),
  a_madguy: () => haveAllGone() || isUnsafe() || epilogueOverride(areFewerThan(2)) || roomKills().a_split > 0,
};
