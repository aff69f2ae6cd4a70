// Morvena's house, as the player finds it.

import { content } from '#assets';
import { characters, tavrinAlong } from '#content/common';
import {
  type Arrivals,
  hangMirror,
  reflectFriend,
  sayBelow,
  sayBelowAs,
  still,
  walkOff,
  walkRoute,
} from '#content/common/stage';
import { isKilled } from '#content/common/story/run';
import { FEET, KintarAnimation, type KintarCharacter } from '#engine/scene';
import { character, instance, outlandsKills, player } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { showChair } from '../stage/chair';
import { drawAsOne, takeByHand } from '../stage/hand-in-hand';
import { enterBedroom } from '../stage/lamp';
import { spawnBreakfast } from '../stage/morvena';
import { outlandsStates } from '../states';
import { CHAIR, isEstranged, morvCheck, morvSV } from '../story/morvena';
import { outlandsText } from '../text';

const text = outlandsText.a_outlands;

/** Whether Morvena's door stays shut to the child. */
function isShutOut(): boolean {
  // The first check opens the door whatever else holds: 11 kills open it, 10 don't. After that
  // there are two time limits. With `morvSV()` the door stays shut until `at.captain`; otherwise
  // until `at.gribbMet`, unless `w_state_catnap` is set.
  const { b, n } = SAVE.data;
  if (n.plot < at.caretaker || isKilled('wastelands_morvena') || outlandsKills() > 10 || b.w_state_lateleave)
    return false;
  if (morvSV()) return n.plot < at.captain;
  return n.plot < at.gribbMet && !b.w_state_catnap;
}

/** Morvena shows the child the room that is to be theirs. */
async function showRoom(): Promise<void> {
  const morvena = character('morvena', characters.morvena, { x: player.x + 12.5, y: player.y }, 'right');
  // Morvena starts 12.5 to the right of the child, and the offset is the same distance with its
  // sign turned. The hand must be let go before she is placed and turned on her own below.
  const letGo = takeByHand(morvena, -12.5);
  await walkRoute(morvena, 3, 'right 170');
  letGo();
  morvena.position.x = player.x + 24;
  morvena.face = 'up';
  player.face = 'up';
  await sayBelow(...text.return5);
  await ruffle(morvena);
  morvena.face = 'left';
  player.face = 'right';
  await sayBelow(...text.return6);
  // Not awaited inside, so the scene ends and the player can go on while Morvena is still walking
  // out.
  leaveRoom(morvena);
}

async function ruffle(morvena: KintarCharacter): Promise<void> {
  // One picture shows both figures, so it stands between the child and Morvena, who is 24 to the
  // right. It takes their place for three seconds.
  const pair = new KintarAnimation({
    active: true,
    anchor: FEET,
    position: { x: player.x + 13.5, y: player.y },
    priority: player.y,
    resources: content.iocMorvenaRuffle,
  });
  await drawAsOne(morvena, pair, () => renderer.pause(3000));
}

function leaveRoom(morvena: KintarCharacter): void {
  // Morvena steps down first so that her way left doesn't lead through the child. From a child at
  // 150 she goes to 160; at 165 the limit stops her at 170.
  const y = Math.min(player.y + 10, 170);
  void walkOff(morvena, async () => {
    await walkRoute(morvena, 3, `down ${y}`, 'left 15');
  });
}

async function enterHallway(): Promise<void> {
  const mirror = hangMirror({ backdrop: 'iooOMirrorBackdrop', glass: 116.5, position: { x: 647, y: 80 } });
  const friend = tavrinAlong();
  if (friend) reflectFriend(mirror, friend);
  const wall = instance('below', 'w_morvwall')?.box('trigger');
  // Decided once per entry, unlike the wall in the living room, which is checked on each tick.
  if (wall) wall.metadata.trigger = isShutOut();
  const { n } = SAVE.data;
  if (n.plot >= at.bedroom || isEstranged()) return;
  // Moved on before the scene starts, so that it isn't played again at the next entry.
  n.plot = at.bedroom;
  await still(showRoom);
}

/** Morvena sits there, or has left her chair. */
async function enterLiving(): Promise<void> {
  const { n } = SAVE.data;
  const state = outlandsStates.room('w_morvena_living');
  // The flag keeps a second tick listener from being added to the wall on later visits. Food that
  // was cooking is made by the time this first runs.
  if (!state.active) {
    state.active = true;
    if (n.state_morvena_food === outcome.morvena_food.cooking) n.state_morvena_food = outcome.morvena_food.made;
    const wall = instance('main', 'w_kitchenwall')?.box('trigger');
    const isBusy = () => n.plot === at.cooking || (isEstranged() && n.plot === at.broughtHome);
    // Set at once, since a player who comes out of the kitchen already stands on it.
    if (wall) wall.metadata.trigger = isBusy();
    wall?.on('tick', () => {
      wall.metadata.trigger = isBusy();
    });
  }
  // While the story is still at `at.cooking`, finished food is enough for her to be there, even if
  // `morvCheck()` says no.
  const isThere = morvCheck() || (n.plot === at.cooking && n.state_morvena_food === outcome.morvena_food.made);
  showChair(isThere);
  if (!isThere || n.state_morvena_food !== outcome.morvena_food.made) return;
  // Breakfast is put out at each such entry, but the words below come once, since they move the
  // story to `at.breakfast`.
  spawnBreakfast();
  if (n.plot >= at.breakfast) return;
  n.plot = at.breakfast;
  await still(() => sayBelowAs(CHAIR, ...text.chair4));
}

/** The pie cools there until it is brought to the child, or has met a spanner. */
function enterKitchen(): void {
  const pan = instance('main', 'w_piepan');
  if (!pan) return;
  const { plot, state_wastelands_mash } = SAVE.data.n;
  pan.index = state_wastelands_mash > outcome.wastelands_mash.whole ? 2 : plot < at.firstNight ? 1 : 0;
  // With the pie mashed early, the pan is seen only while the story is exactly at `at.bedroom`:
  // before that the first test hides it, after that the second.
  pan.picture.alpha.value =
    plot < at.bedroom || (state_wastelands_mash === outcome.wastelands_mash.early && plot > at.bedroom) ? 0 : 1;
}

export const homeRooms: Arrivals = {
  w_morvena_hallway: enterHallway,
  w_morvena_living: enterLiving,
  w_morvena_kitchen: enterKitchen,
  w_morvena_tavrin: enterBedroom,
};
