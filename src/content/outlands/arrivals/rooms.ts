// What the rooms on the way set up, by how the story has gone.

import { tints } from '#assets';
import { characters } from '#content/common';
import {
  type Arrivals,
  aboveBox,
  belowBox,
  ground,
  say,
  sayAbove,
  sayBelow,
  skipPuzzle,
  stepFromDoor,
  still,
  tagged,
} from '#content/common/stage';
import { isKillingRoute, isOver, isRescue, isTavrinAlong } from '#content/common/story/run';
import { FEET, type KintarCharacter } from '#engine/scene';
import { character, player, type Tag } from '#framework';
import { events, game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, glimpse, reminder } from '#game/story';
import { stopMachine } from '../scenes/finds';
import { stalkerSetup } from '../stage/stalker';
import { plays } from '../stage/things';
import { outlandsStates } from '../states';
import { outlandsText } from '../text';
import { enterLobby } from './lobby';

const text = outlandsText.a_outlands;

/** What lies on the table disappears when it is taken. */
function showStock(tag: Tag, taken: 'w_state_steak' | 'w_state_soda'): void {
  const [item] = tagged(tag);
  if (!item || item.metadata.active) return;
  item.metadata.active = true;
  item.on('tick', () => {
    item.alpha.value = SAVE.data.b[taken] ? 0 : 1;
  });
}

function enterParty(): void {
  showStock('w2_steakitem', 'w_state_steak');
  showStock('w2_sodaitem', 'w_state_soda');
}

/** Tavrin, if he has come along, notices where they are. */
async function enterZimble(): Promise<void> {
  const state = outlandsStates.room('w_zimble');
  if (state.goated) return;
  state.goated = true;
  const { n } = SAVE.flag;
  if (!isTavrinAlong() || n.ga_tavrinOutlands7 >= 1) return;
  await renderer.when(() => game.room === 'w_zimble' && player.y > 60 && game.movement);
  n.ga_tavrinOutlands7 = 1;
  await say(...text.noticestart);
}

/** After everything, a player who comes back by the front door is told to go on. */
async function enterEntrance(): Promise<void> {
  const { b, n } = SAVE.data;
  if (!isOver() || isRescue() || b.oops || n.svr_adv >= reminder.frontDoor) return;
  n.svr_adv = reminder.frontDoor;
  await still(async () => {
    await stepFromDoor();
    await say(...text.finaltext.b);
  });
}

/** Tavrin waits at the way out for a child like him. */
async function enterExit(): Promise<void> {
  const state = outlandsStates.room('w_exit');
  const { n } = SAVE.data;
  if (state.hornkin || !isKillingRoute() || n.plot >= at.outlandsEnd) return;
  const tavrin = character('tavrin2', characters.tavrin, { x: 120, y: 30 }, 'up', {
    anchor: FEET,
    metadata: plays('partner', 'talk'),
    size: { x: 40, y: 20 },
  });
  state.hornkin = tavrin;
  tavrin.on('tick', () => {
    if (game.room === 's_start') renderer.detach('main', tavrin);
    const here = game.room === 'w_exit';
    tavrin.preset = here ? characters.tavrin : characters.none;
    tavrin.metadata.barrier = tavrin.metadata.interact = here;
  });
  if (n.plot >= at.wayOut) return;
  n.plot = at.wayOut;
  await still(() => introduceTavrin(tavrin));
  await Promise.race([events.on('teleport'), tavrin.walk(renderer, 3, { y: 30 })]);
  tavrin.task?.();
  for (const sprite of Object.values(characters.tavrin.walk)) sprite.reset();
}

async function introduceTavrin(tavrin: KintarCharacter): Promise<void> {
  await renderer.pause(2000);
  // He is seen right under the box, which hides where the picture of the way ends.
  await belowBox(() => sayAbove(...text.tavrin0), 120);
  await renderer.pause(1000);
  // The child comes to meet him, so that one picture holds both.
  await Promise.all([tavrin.walk(renderer, 3, { y: 140 }), player.walk(renderer, 1.5, { y: 234 })]);
  await renderer.pause(850);
  await aboveBox(() => sayBelow(...text.tavrin1()));
}

export const rooms: Arrivals = {
  w_lobby: enterLobby,
  w_zimble: enterZimble,
  w_tutorial: () =>
    stalkerSetup(
      glimpse.gates,
      () => SAVE.data.n.plot === at.thirdGate,
      () => game.room === 'w_tutorial',
    ),
  w_danger: () => stalkerSetup(glimpse.riddle),
  w_tadrook: () => stalkerSetup(glimpse.ambush),
  w_courtyard: () => stalkerSetup(glimpse.courtyard),
  w_puzzle3: () => skipPuzzle('w_puzzle3', at.puzzle3),
  w_candy: () => SAVE.data.n.state_wastelands_candy === 4 && stopMachine(),
  w_party: enterParty,
  w_entrance: enterEntrance,
  w_exit: enterExit,
  w_coffin() {
    const floor = ground();
    if (floor) floor.tint = tints.dark02;
  },
};
