// At the end of each way through the core there is a switch. One opens the big door, both let a bridge down.
import { sounds } from '#assets';
import { hornkin } from '#content/common';
import { pictureWith, say, still, wait } from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import { apart, player, type RoomKey, shake, tracker } from '#framework';
import { events, game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { halcyraStates } from '../../states';
import { halcyraText } from '../../text';

const text = halcyraText.a_halcyra;

const { switched } = outcome.halcyra_corepath_puzzle;

const ways = {
  a_core_left3: { own: 'state_halcyra_corepath_puzzle', other: 'state_halcyra_corepath_warrior' },
  a_core_right3: { own: 'state_halcyra_corepath_warrior', other: 'state_halcyra_corepath_puzzle' },
} as const;
export type SwitchRoom = keyof typeof ways;

const showPressed = () => {
  const picture = pictureWith('exitswitch', 'below');
  if (picture) picture.index = 1;
};

export function layExitSwitch(room: SwitchRoom): void {
  if (SAVE.data.n[ways[room].own] >= switched) showPressed();
}

/** Tavrin gets up, and takes the player along to the door. */
async function fetchPlayer(room: SwitchRoom): Promise<void> {
  const isLeft = room === 'a_core_left3';
  const [side, back] = isLeft ? (['left', 'right'] as const) : (['right', 'left'] as const);
  const [start, middle, end] = isLeft ? [80, 60, 40] : [440, 460, 480];
  hornkin.metadata.override = true;
  hornkin.face = side;
  hornkin.position.set(start, 460);
  await hornkin.walk(renderer, 3, { x: middle, y: 440 }, { x: middle, y: 420 }, { x: end, y: 400 }, { x: end, y: 380 });
  hornkin.face = side;
  await say(...text.genotext.core6a());
  // Between the player and the door Tavrin would be out of the picture.
  const { x, y } = player.position.add(isLeft ? 30 : -30, 0);
  await Promise.all([
    player.walk(renderer, 3, { x }),
    hornkin.walk(renderer, 3, { y: y + 10 }, { x: x + (isLeft ? -apart.pixels : apart.pixels) }, { y }),
  ]);
  hornkin.face = back;
  hornkin.metadata.override = false;
  tracker.supplant(back);
  await wait(850);
  await say(...text.genotext.core6b);
}

/** With the door open, Tavrin waits for the player in the hall. */
async function awaitPlayer(room: SwitchRoom): Promise<void> {
  let to: RoomKey;
  do [, to] = await events.on('teleport');
  while (to !== 'a_core_main');
  await still(() => fetchPlayer(room));
}

export async function pressExitSwitch(): Promise<void> {
  const room = game.room as SwitchRoom;
  const state = halcyraStates.room(room);
  if (state.switched) return;
  state.switched = true;
  const { n } = SAVE.data;
  const { other, own } = ways[room];
  const isNew = n[own] < switched;
  if (n.plot < at.core) {
    if (isKillingRoute()) void awaitPlayer(room);
    n.plot = at.core;
  }
  if (!isNew) return say(...text.coreswitched());
  showPressed();
  if (n[other] < switched) {
    void shake(1, 400);
    sounds.shake.instance(renderer);
  } else sounds.noise.instance(renderer);
  await wait(650);
  await renderer.when(() => game.movement);
  n[own] = switched;
}
