// Two ways lead through the core, one past lamps and one past people. Tessop follows the player on her map, and has
// something to say whenever they change their mind.

import { hornkin } from '#content/common';
import { say } from '#content/common/stage';
import { hasTessopTurnedAway, isKillingRoute } from '#content/common/story/run';
import { battler, player } from '#framework';
import { game, renderer } from '#game/core';
import type { ZorvaneGroup } from '#game/records';
import { SAVE } from '#game/save';
import { at, outcome, phoned } from '#game/story';
import { halcyraGroups } from '../../battles';
import { halcyraStates } from '../../states';
import { halcyraText } from '../../text';
import { layLamps } from './lamps';
import { hear, hearAtLamps } from './phone';
import { layExitSwitch } from './switches';

const text = halcyraText.a_halcyra;

const { first, second, switched } = outcome.halcyra_corepath_puzzle;
const chosen = outcome.halcyra_corepath_state;

/** How far the player has come. */
const lamps = () => SAVE.data.n.state_halcyra_corepath_puzzle;
const fights = () => SAVE.data.n.state_halcyra_corepath_warrior;

/** Once the last show is over, nobody cares about doors. */
const isOver = () => SAVE.data.n.plot >= at.lastShow;
const isHeard = () => !hasTessopTurnedAway();

type PathRoom = `a_core_${'left' | 'right'}${1 | 2 | 3}`;

/** Notes the way that the player is on now. After another change of mind, Tessop may remark on it again. */
function settleOn(way: number): void {
  SAVE.data.n.state_halcyra_corepath_state = way;
  SAVE.data.b.a_state_flipflopper = false;
}

/**
 * Waits for something that the player does, also if they leave meanwhile, and lets it follow. Each room has one such thing
 * at a time.
 */
async function follow(room: PathRoom, hasHappened: () => boolean, then: () => unknown): Promise<void> {
  const state = halcyraStates.room(room);
  if (state.active) return;
  state.active = true;
  await renderer.when(() => isOver() || hasHappened());
  if (!isOver()) await then();
  state.active = false;
}

const isIn = (room: PathRoom) => game.room === room && game.movement;

/** Both rooms are done on both sides, and Tessop can't bear to see anybody turn round again. */
async function begForSwitch(wayBack: PathRoom, progress: () => number): Promise<boolean> {
  await hear(...text.core8c3());
  await renderer.when(() => isIn(wayBack));
  if (progress() >= switched) return false;
  await hear(...text.core8c4());
  return true;
}

/** Tavrin has opened the way, and the player strolls about. */
async function hurryUp(): Promise<void> {
  const { b, n } = SAVE.data;
  if (!isKillingRoute() || n.plot <= at.darkFiguresEnd || hornkin.metadata.override || b.a_state_tavrinTimewaster)
    return;
  b.a_state_tavrinTimewaster = true;
  await say(...text.genotext.timewaster());
}

/** Osbrick, who isn't dead, whatever they say, phones in the second room. */
async function hearFromNobody(): Promise<void> {
  const { b, n } = SAVE.data;
  if (!b.osbrick_secret || n.plot_call >= phoned.sideRoom) return;
  n.plot_call = phoned.sideRoom;
  await hear(...text.secretcall);
}

async function remarkOnLamps(isNew: boolean): Promise<void> {
  const { b, n } = SAVE.data;
  const way = n.state_halcyra_corepath_state;
  if (way === chosen.none) {
    n.state_halcyra_corepath_state = chosen.puzzle;
    if (!isNew) b.a_state_nooted0 = true;
    await hearAtLamps(...text.core8a(isNew));
  } else if (!b.a_state_flipflopper && way === chosen.warrior && (isNew || lamps() < second)) {
    if (!isNew || fights() === second) b.a_state_flipflopper = true;
    n.state_halcyra_corepath_state = chosen.puzzle;
    await hearAtLamps(...[text.core9a1, text.core9b1, text.core8c2, text.core11][fights()](isNew));
  } else if (isNew && b.a_state_nooted0) {
    b.a_state_nooted0 = false;
    await hear(...text.core12x());
  }
}

async function enterFirstLamps(): Promise<void> {
  const isNew = layLamps('a_core_left1');
  if (isOver()) return;
  if (!isHeard()) return hurryUp();
  await remarkOnLamps(isNew);
  if (fights() >= second || lamps() >= first) return;
  await follow(
    'a_core_left1',
    () => lamps() >= first,
    () => {
      settleOn(chosen.puzzle);
      return hearAtLamps(...text.core8b());
    },
  );
}

async function enterSecondLamps(): Promise<void> {
  const isNew = layLamps('a_core_left2');
  if (isOver()) return;
  await hearFromNobody();
  if (!isHeard()) return;
  const { b } = SAVE.data;
  if (!halcyraStates.room('a_core_left2').active && fights() < switched && lamps() < second) {
    await follow(
      'a_core_left2',
      () => lamps() >= second,
      async () => {
        if (fights() >= second) return void (await begForSwitch('a_core_left1', lamps));
        settleOn(chosen.puzzle);
        await hearAtLamps(...text.core8c());
      },
    );
  } else if (!b.a_state_backtracker && fights() === switched && lamps() < switched) {
    b.a_state_backtracker = true;
    await hear(...text.core12(isNew));
  } else if (!b.a_state_nooted2 && lamps() < switched) {
    b.a_state_nooted2 = true;
    await hear(...text.core12(!b.a_state_nooted1));
  }
}

/** In the last room of a way Tessop waits for the switch. */
function enterLast(room: 'a_core_left3' | 'a_core_right3', progress: () => number, other: () => number, way: number) {
  return () => {
    layExitSwitch(room);
    if (progress() >= switched || isOver() || !isHeard()) return undefined;
    return follow(
      room,
      () => progress() >= switched,
      () => {
        if (other() >= switched) return hear(...text.core13());
        if (!SAVE.data.b.a_state_backtracker) return hear(...text.core10a());
        return hear(...(SAVE.data.n.state_halcyra_corepath_state === way ? text.core10c() : text.core10b()));
      },
    );
  };
}

/** An opponent steps into the player's way once they are well inside. */
async function meet(group: ZorvaneGroup): Promise<void> {
  await battler.encounter(player, group, { keepMusic: true });
}

const isInside = (room: PathRoom) => () => isIn(room) && player.x >= 160;

/** Whether Tessop calls after a fight: not if the lamps on the other side are done, unless an opponent has died. */
const isWorthACall = (wasDone: boolean) => isHeard() && (!wasDone || battler.exp > 0);

async function enterFirstFight(): Promise<void> {
  if (isOver()) return;
  const { b, n } = SAVE.data;
  const way = n.state_halcyra_corepath_state;
  if (!isHeard()) await hurryUp();
  else if (way === chosen.none) {
    n.state_halcyra_corepath_state = chosen.warrior;
    await hear(...text.core9a());
  } else if (!b.a_state_flipflopper && way === chosen.puzzle && fights() < second) {
    b.a_state_flipflopper = true;
    n.state_halcyra_corepath_state = chosen.warrior;
    const remarks = [text.core8a1, text.core8b1, text.core8c2, text.core11];
    await hear(...remarks[lamps()](false));
  }
  if (fights() >= first) return;
  const wasDone = lamps() >= second;
  await follow('a_core_right1', isInside('a_core_right1'), async () => {
    await meet(halcyraGroups.tadrookexSebblore);
    n.state_halcyra_corepath_warrior = first;
    if (!isWorthACall(wasDone)) return;
    settleOn(chosen.warrior);
    await hear(...text.core9b());
  });
}

async function enterSecondFight(): Promise<void> {
  if (isOver()) return;
  await hearFromNobody();
  const { b, n } = SAVE.data;
  if (!halcyraStates.room('a_core_right2').active && fights() < second) {
    const wasDone = lamps() >= switched;
    await follow('a_core_right2', isInside('a_core_right2'), async () => {
      await meet(halcyraGroups.blinkrelYurvoel);
      n.state_halcyra_corepath_warrior = second;
      if (!isWorthACall(wasDone)) return;
      if (lamps() < second) {
        settleOn(chosen.warrior);
        await hear(...text.core9c());
      } else if ((await begForSwitch('a_core_right1', fights)) && b.a_state_nooted1) b.a_state_nooted2 = true;
    });
  } else if (isHeard() && !b.a_state_backtracker && lamps() === switched && fights() < switched) {
    b.a_state_backtracker = true;
    await hear(...text.core12(false));
  }
}

/** The six rooms beside the hall. */
export const sideRooms = {
  a_core_left1: enterFirstLamps,
  a_core_left2: enterSecondLamps,
  a_core_left3: enterLast('a_core_left3', lamps, fights, chosen.puzzle),
  a_core_right1: enterFirstFight,
  a_core_right2: enterSecondFight,
  a_core_right3: enterLast('a_core_right3', fights, lamps, chosen.warrior),
};
