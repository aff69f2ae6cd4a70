import { AdvancedBloomFilter } from 'pixi-filters';
import { type Arrivals, pictureOf, say } from '#content/common/stage';
import { hasGoneOnKilling, isKillingRoute, isOver, isPacking } from '#content/common/story/run';
import { instances } from '#framework';
import { events, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { approach, at, visit } from '#game/story';
import { welcome } from '../scenes/streets/host';
import { meetInCourtyard, meetUpstairs } from '../scenes/streets/scientist';
import { buildWalls } from '../stage';
import { citadelText } from '../text';

/**
 * Lowers the posts before the alley: always for a welcome player, for others when both switches have been pressed or
 * the story is over.
 */
function openFence(): void {
  const { b } = SAVE.data;
  const isWelcome = !isKillingRoute() && !hasGoneOnKilling();
  if (!isWelcome && !(b.c_state_switch1 && b.c_state_switch2) && !isOver()) return;
  for (const { object } of instances('main', 'c_pylon')) {
    const post = pictureOf(object);
    post.index = post.frames.length - 1;
    object.objects = [post];
  }
}

/** Tessop gets away before the player can meet her again. */
async function hearHerGo(since: number): Promise<void> {
  const { n } = SAVE.data;
  if (!hasGoneOnKilling() || n.plot < at.kingWalks || n.plot_approach < since || n.plot_approach > approach.courtyard)
    return;
  n.plot_approach = approach.upstairs;
  await say(...citadelText.a_citadel.overworld.approachescape);
}

/** Softens the light of the throne room, where it is always evening. */
function dimThrone(): void {
  const { container } = renderer.layers.below;
  container.filters = [new AdvancedBloomFilter({ bloomScale: 0.3, brightness: 1, quality: 10, threshold: 0.7 })];
  void events.on('teleport-update').then(() => {
    container.filters = [];
  });
}

/** The streets of the city, and the halls behind them. */
export const streets: Arrivals = {
  c_road1: () => hearHerGo(0),
  c_elevator1() {
    const { n } = SAVE.data;
    if (isPacking()) n.plot_epilogue = Math.max(n.plot_epilogue, visit.platform);
    return hearHerGo(1);
  },
  c_courtyard() {
    openFence();
    void meetInCourtyard();
    void welcome();
  },
  c_alley() {
    if (isKillingRoute()) SAVE.data.b.c_state_switch1 = SAVE.data.b.c_state_switch2 = true;
  },
  c_elevator2: meetUpstairs,
  c_throneroom() {
    dimThrone();
    buildWalls();
  },
};
