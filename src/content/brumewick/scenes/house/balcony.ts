/*
 * Lets the player step out of the bonehouse onto its balcony, which is a spot in the town room.
 * While they stand there, the house front lets them through, temporary rails hold them and a tick
 * listener keeps them drawn in front. Walking left undoes this and leads back inside, where the
 * host may ask about the view. Room state keeps that question to one time.
 */
import { hornkin, hornkinTrue } from '#content/common';
import { type Scenes, say, still } from '#content/common/stage';
import { KintarHitbox, KintarObject } from '#engine/scene';
import { choicer, instance, player, teleport, temporary, world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { brumewickStates } from '../../states';
import { brumewickText } from '../../text';
import { isHosting } from './host';

const text = brumewickText.a_brumewick;

const rail = (position: { x?: number; y?: number }, x: number, y: number) =>
  new KintarHitbox({ metadata: { barrier: true }, position, size: { x, y } });

/** The player and Tavrin, who may stand up there, are drawn before the front of the house. */
const visitors = [player, hornkin, hornkinTrue];

/** The balcony hangs over the street, on the front of the house. */
async function stepOut(): Promise<void> {
  if (!game.movement) return;
  await teleport('s_town2', 'right', 720, 114, world);
  game.menu = false;
  // The list is kept because only hitboxes that were barriers before may become barriers again
  // afterwards.
  const front = instance('main', 'housebloc')!.object.children.filter(({ metadata }) => metadata.barrier);
  for (const { metadata } of front) metadata.barrier = false;
  const rails = [rail({}, -20, -20), rail({}, 20, 26), rail({ y: 26 }, -20, 20)];
  temporary(new KintarObject({ objects: rails, position: { x: 740, y: 102 } }), 'main');
  const raise = () => {
    for (const visitor of visitors) visitor.priority.value = visitor.y + 175;
  };
  renderer.on('tick', raise);

  await renderer.when(() => game.movement && player.x < 715);
  // The listener goes first, or its next tick would overwrite the zero priorities set below.
  renderer.off('tick', raise);
  for (const { metadata } of front) metadata.barrier = true;
  await still(async () => {
    await teleport('s_bonehouse', 'left', 300, 74, world);
    game.menu = true;
    for (const visitor of visitors) visitor.priority.value = 0;
    await askAboutView();
  });
}

/** Osbrick asks once whether his guest liked it. */
async function askAboutView(): Promise<void> {
  const state = brumewickStates.room('s_bonehouse');
  if (!isHosting() || state.walkin) return;
  state.walkin = true;
  await say(...text.balcony0());
  // Saves 1 for the first answer and 2 for the second.
  SAVE.data.n.state_osbrick_view = choicer.result + 1;
  await say(...(choicer.result === 0 ? text.balcony1 : text.balcony2));
}

export const balcony = { balcony: stepOut } satisfies Scenes;
