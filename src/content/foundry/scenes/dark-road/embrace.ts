// A raft is too narrow for Tavrin and the player if they don't hold on to each other.

import { tints } from '#assets';
import { hornkin, picture } from '#content/common';
import { comesTo, lookRound, say, still } from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import { FEET, type KintarSprite } from '#engine/scene';
import { apart, instance, player, tracker } from '#framework';
import { keys, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { foundryText } from '../../text';
import { cross, driftBack, moorRaft } from '../pursuit/raft';

const text = foundryText.a_foundry.genotext;

/** How far down they stand: on the road, and on the raft, where Tavrin looks over the player's head. */
const ROAD = 260;
const ABOARD = { player: 268, tavrin: 250 };

/**
 * If the player leaves before reaching x 615, the plot value stays as it was, so the scene can
 * still happen on a later visit.
 */
export async function awaitRaft(): Promise<void> {
  const { n } = SAVE.data;
  if (!isKillingRoute() || n.plot >= at.raft) return;
  const rails = instance('below', 'ebar')!.object.objects;
  const bar = (barrier: boolean) => {
    for (const { metadata } of rails) metadata.barrier = barrier;
  };
  // The rails open first, since the player has to get past them to x 615, and they are closed
  // again on both ways out.
  bar(false);
  const raft = moorRaft();
  if (!(await comesTo(() => player.x >= 615))) return bar(true);
  n.plot = at.raft;
  await still(() => crossTogether(raft));
  bar(true);
  void driftBack(raft);
}

async function crossTogether(raft: KintarSprite): Promise<void> {
  await player.walk(renderer, 1, { x: 615, y: ABOARD.player });
  await renderer.pause(450);
  player.face = 'left';
  await renderer.pause(1000);
  hornkin.metadata.override = true;
  // With the player at x 615 this is x 610.5, and 18 higher up, so that the two overlap.
  await hornkin.walk(renderer, 1, { x: player.x - 4.5, y: ABOARD.tavrin });
  hornkin.face = 'right';
  await renderer.pause(850);
  await say(...text.tavrinHug1);
  // Nobody steps ashore before both the crossing and the embrace are over, whichever takes longer.
  await Promise.all([cross(raft, player, hornkin), holdOn()]);

  await player.walk(renderer, 3, { x: hornkin.x + apart.pixels, y: ROAD });
  // Both go the same 18.5 to the right, which keeps the gap made by the step before.
  await Promise.all([player, hornkin].map(who => who.walk(renderer, 3, { x: who.x + 18.5, y: ROAD })));
  hornkin.metadata.override = false;
  tracker.supplant('right');
  await renderer.pause(850);
  await lookRound('left', () => say(...text.tavrinHug3));
}

/** It lasts as long as the player holds on. */
async function holdOn(): Promise<void> {
  await renderer.pause(1950);
  player.face = 'left';
  // From here until Tavrin is hidden too nothing is awaited, so the two figures give way to the
  // one picture in a single go.
  player.alpha.value = 0;
  const embrace = picture('iocTavrinHug1', { active: true, anchor: FEET, tint: tints.dark02 });
  const follow = () => {
    embrace.position.set(player);
    embrace.priority.value = player.y + 10;
    if (embrace.index === 1) embrace.disable();
  };
  embrace.on('tick', follow);
  // Called once by hand, so that the picture is in place before it is attached and not only from
  // its first tick on.
  follow();
  renderer.attach('main', embrace);
  hornkin.alpha.value = 0;
  await renderer.pause(850);
  await say(...text.tavrinHug2);
  await renderer.pause(2150);
  // If the key isn't held by now, this goes on at once; otherwise the embrace lasts until it is
  // let go.
  await renderer.when(() => !keys.interactKey.active());
  embrace.index = 0;
  embrace.off('tick', follow);
  await renderer.pause(600);
  renderer.detach('main', embrace);
  player.alpha.value = hornkin.alpha.value = 1;
  await renderer.pause(1650);
}
