// After the dummy's complaint Sullimoop goes home, slowly enough to be followed.
import { alphaCheck } from '#content/common';
import { comesTo, fadeAway, type Leg, say, walkRoute } from '#content/common/stage';
import { isSullimoopHurt } from '#content/common/story/run';
import type { PlainPoint } from '#engine/core';
import { player, ultimaFacer } from '#framework';
import { renderer } from '#game/core';
import { post } from '../../stage/people';
import { foundryStates } from '../../states';
import { hasInvited, isEvening, isHostAbout } from '../../story/host';
import { foundryText } from '../../text';

const PACE = 3;

/** Whether Sullimoop expects to be visited, or at least not to be struck. */
const isExpecting = () => isHostAbout() && isEvening('none') && hasInvited();

/** Sullimoop comes down beside the player, tells where he lives, and leaves through the floor. */
export async function meetHost(hasMet: boolean): Promise<void> {
  if (!isExpecting()) return;
  const { x, y } = player.position;
  // His cousin, the mad dummy, may still stand on the side where there is more room.
  const host = post('sullimoop', { position: { x: x < 160 ? x - 42 : x + 42, y: y - 30 } });
  // It is dark up here, for him too, until he has come down to the lamps.
  host.on('tick', alphaCheck);
  host.alpha.value = 0;
  void host.alpha.modulate(renderer, 500, 1);
  await host.position.modulate(renderer, 1000, { y });
  player.face = host.x < x ? 'left' : 'right';
  host.face = ultimaFacer(host);
  await renderer.pause(350);
  await say(...foundryText.a_foundry.moopdate0(hasMet));
  void walkRoute(host, PACE, 'down 230').then(() => fadeAway(host));
}

interface Stage {
  start: PlainPoint;
  /** Sullimoop waits before each of these ways until the player has caught up. */
  ways: readonly (readonly Leg[])[];
}

const stages = {
  f_hub: { start: { x: 140, y: 160 }, ways: [['right 220'], ['down 250']] },
  f_moopy: { start: { x: 235, y: 142 }, ways: [['right 393'], ['up 126']] },
} as const satisfies Record<string, Stage>;

const NEAR = 80;

/** Sullimoop goes ahead, once, and looks around for a player who doesn't follow. */
export const goAhead = (room: keyof typeof stages) => async () => {
  const memory = foundryStates.room(room);
  if (!isExpecting() || isSullimoopHurt() || memory.hasLed) return;
  const { start, ways } = stages[room];
  const host = post('sullimoop', { position: start });
  for (const legs of ways) {
    host.face = ultimaFacer(host);
    if (!(await comesTo(() => player.position.extentOf(host) < NEAR))) return;
    await walkRoute(host, PACE, ...legs);
  }
  memory.hasLed = true;
  void fadeAway(host);
};
