// How the rooms of the town look: Torvash's bar, the inn and the library, by what has become of those who belong there.
import { content, musicConvolver, musicFilter } from '#assets';
import { pictureOf, pictureWith } from '#content/common/stage';
import { haveAllDiedHere, isKillingRoute, isVexalonOffAir } from '#content/common/story/run';
import { KintarRectangle, type KintarSprite } from '#engine/scene';
import { instance, type RoomKey, teleporter, temporary, world } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { HIDDEN } from '../scenes/roadside';
import { barmusic, turnOffJukebox } from '../stage';
import { brumewickStates } from '../states';
import { isInnKept } from '../story/town';

/** Without guests nobody keeps the desk, and the cushion beside it is empty. */
export function openInn(): void {
  if (isInnKept()) return;
  const stripe = new KintarRectangle({ fill: 0x062d9e, position: { x: 0, y: 2 }, size: { x: 14, y: 2 } });
  const cushion = { fill: 0x0c36ae, objects: [stripe], position: { x: 221, y: 92 }, size: { x: 14, y: 8 } };
  temporary(new KintarRectangle(cushion), 'below');
}

/** What is heard in the bar: the track that the player has chosen, unless Gribb has brought them here. */
function playJukebox(from: RoomKey): void {
  const { n } = SAVE.data;
  if (from === 'f_gribb') {
    turnOffJukebox();
  } else if (n.state_brumewick_jukebox > 0 && !isVexalonOffAir()) {
    teleporter.nomusic = true;
    musicFilter.value = musicConvolver.value = 0;
    barmusic(brumewickStates.room('s_torvashs'));
  } else if (isKillingRoute() || haveAllDiedHere()) {
    game.music?.stop();
  }
}

/** The first of the three poses that the Greatdog has without his friends. */
const LONELY = 3;

export function fillBar(from: RoomKey): void {
  playJukebox(from);
  const { b, n } = SAVE.data;
  const dog = pictureWith('g_greatdog');
  const isLonely = n.state_brumewick_greatdog === outcome.brumewick_greatdog.bullied || world.population < 2;
  if (dog) dog.index = isLonely ? LONELY : 0;
  serveDish(n.plot === at.evening && !b.item_fast_food);
}

/** Two plates stand ready on an evening with Gribb. The second one is Gribb's, and empty. */
function serveDish(isServed: boolean): void {
  const { object } = instance('main', 'foodz')!;
  object.alpha.value = isServed ? 1 : 0;
  if (!isServed) return;
  object.children[1].alpha.value = 0;
  const plate: KintarSprite = pictureOf(object);
  if (SAVE.data.b.fryz) plate.frames[0] = content.iooFFries;
}

/** Sproutlin, the leek by the water, hides from a player who has emptied the town. */
export function openDock(): void {
  pictureWith('s_sproutlin')!.index = isInnKept() ? 0 : HIDDEN;
}
