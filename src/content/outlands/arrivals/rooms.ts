// Which residents and things are still there, by how the story has gone.

import { tints } from '#assets';
import { areFew, characters, epilogueOverride } from '#content/common';
import { type Arrivals, instanceDestroy, onEntry, sayAbove, sayBelow, skipPuzzle, tagged } from '#content/common/stage';
import type { KintarCharacter } from '#engine/scene';
import { character, dialogue, instance, player, roomKills, world } from '#framework';
import { events, game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { stopMachine } from '../scenes/finds';
import { stalkerSetup } from '../stage/stalker';
import { outlandsStates } from '../states';
import { isDeserted } from '../story/residents';
import { outlandsText } from '../text';
import { enterLobby } from './lobby';

const text = outlandsText.a_outlands;

function enterAnnex(): void {
  if (SAVE.data.b.svr || world.runaway || epilogueOverride(areFew()) || roomKills().w_annex > 2 || isDeserted())
    instance('main', 'w_afrog')?.destroy();
}

function enterJunction(): void {
  const { b, n } = SAVE.data;
  const away = (n.plot >= at.captain && n.plot < at.fieldOpen) || roomKills().w_junction > 0 || b.yurvonel;
  if (away || world.genocide || world.runaway || b.svr || areFew()) instanceDestroy(['w_mutelo']);
}

function enterWonder(): void {
  if (!SAVE.isCanon() || SAVE.data.n.plot >= at.broughtHome || SAVE.flag.b.$aster) instanceDestroy(['w_goner']);
  if (SAVE.data.b.item_little_dipper) instance('below', 'w_dipper')?.destroy();
}

/** What lies on the table disappears when it is taken. */
function showStock(tag: string, taken: 'w_state_steak' | 'w_state_soda'): void {
  const [item] = tagged(tag);
  if (!item || item.metadata.active) return;
  item.metadata.active = true;
  item.on('tick', () => {
    item.alpha.value = SAVE.data.b[taken] ? 0 : 1;
  });
}

function enterParty(): void {
  const { b, n } = SAVE.data;
  if (b.item_halo) instance('below', 'w_halo')?.destroy();
  if (n.plot === at.fieldOpen) instance('main', 'w_djtable')?.destroy();
  const few = areFew();
  if (few || n.plot > at.gribb || b.w_state_catnap || isDeserted()) {
    if (n.plot < at.fieldOpen || world.runaway || b.svr) instanceDestroy(['w_bpatron']);
    instanceDestroy(['w2_steaksalesman']);
    if (!few) {
      for (const tag of ['w2_steakitem', 'w2_sodaitem', 'w2_table']) instanceDestroy([tag]);
      instanceDestroy(['w2_tablebarrier'], 'below');
    }
  }
  showStock('w2_steakitem', 'w_state_steak');
  showStock('w2_sodaitem', 'w_state_soda');
}

/** Tavrin, if he has come along, notices where they are. */
async function enterZimble(): Promise<void> {
  const state = outlandsStates.room('w_zimble');
  if (state.goated) return;
  state.goated = true;
  const { n } = SAVE.flag;
  if (!world.hornkin || n.ga_tavrinOutlands7 >= 1) return;
  await renderer.when(() => game.room === 'w_zimble' && player.y > 60 && game.movement);
  n.ga_tavrinOutlands7 = 1;
  await dialogue('auto', ...text.noticestart);
}

/** After everything, a player who comes back by the front door is told to go on. */
async function enterEntrance(): Promise<void> {
  const { b, n } = SAVE.data;
  if (n.plot !== at.fieldOpen || b.svr || b.oops || n.svr_adv >= 2) return;
  n.svr_adv = 2;
  await onEntry(() => dialogue('auto', ...text.finaltext.b));
}

/** Tavrin waits at the way out for a child like him. */
async function enterExit(): Promise<void> {
  const state = outlandsStates.room('w_exit');
  const { n } = SAVE.data;
  if (state.hornkin || !world.genocide || n.plot >= at.outlandsEnd) return;
  const tavrin = character('tavrin2', characters.tavrin, { x: 120, y: 30 }, 'up', {
    anchor: { x: 0, y: 1 },
    metadata: { args: ['partner', 'talk'], name: 'outlands' },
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
  await onEntry(() => introduceTavrin(tavrin));
  await Promise.race([events.on('teleport'), tavrin.walk(renderer, 3, { y: 30 })]);
  tavrin.task?.();
  for (const sprite of Object.values(characters.tavrin.walk)) sprite.reset();
}

async function introduceTavrin(tavrin: KintarCharacter): Promise<void> {
  await renderer.pause(2000);
  await sayAbove(...text.tavrin0);
  await renderer.pause(1000);
  await tavrin.walk(renderer, 3, { y: 140 });
  await renderer.pause(850);
  await sayBelow(...text.tavrin1());
}

export const rooms: Arrivals = {
  w_lobby: enterLobby,
  w_zimble: enterZimble,
  w_tutorial: () =>
    stalkerSetup(
      2,
      () => SAVE.data.n.plot === at.thirdGate,
      () => game.room === 'w_tutorial',
    ),
  w_danger: () => stalkerSetup(3),
  w_tadrook: () => stalkerSetup(4),
  w_courtyard: () => stalkerSetup(7),
  w_puzzle3: () => skipPuzzle('w_puzzle3', 5.3),
  w_candy: () => SAVE.data.n.state_wastelands_candy === 4 && stopMachine(),
  w_annex: enterAnnex,
  w_junction: enterJunction,
  w_wonder: enterWonder,
  w_party: enterParty,
  w_entrance: enterEntrance,
  w_exit: enterExit,
  w_coffin() {
    const [ground] = renderer.layers.below.list;
    if (ground) ground.tint = tints.dark02;
  },
};
