import { content } from '#assets';
import { type Arrivals, pictureOf, pictureWith } from '#content/common/stage';
import { isCartOpen } from '#content/common/story/cart';
import { areFew } from '#content/common/story/population';
import {
  haveAllGone,
  haveManyDiedHere,
  isBrumewickWarned,
  isKillingRoute,
  isVexalonOffAir,
} from '#content/common/story/run';
import type { KintarObject } from '#engine/scene';
import { instance, player, sineWaver } from '#framework';
import { renderer, rooms } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { aussieregion, gribby, sas } from '../stage';
import { fillBar, openDock, openInn } from './town';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** It goes up and down by itself. */
    afloat?: boolean;
  }
}

/** How rooms look that change with the story, by their keys. Their scenes begin after this. */
export const dressings: Arrivals = {
  s_gribb() {
    const { plot, state_brumewick_trashprogress: trash } = SAVE.data.n;
    if (player.metadata.reverse) aussieregion(true);
    if (plot > at.gribb && plot < at.crossroads && !isKillingRoute()) gribby();
    if (trash === outcome.brumewick_trashprogress.none) instance('main', 'aussiegribb')?.object.alpha.set(0);
    // Somebody who hangs from the ceiling is higher up on the screen, but belongs in front of this fence.
    instance('main', 'fencer')!.object.priority.value = 1;
  },
  s_crossroads() {
    if (isVexalonOffAir()) instance('main', 'vending_machine')!.picture.reset();
  },
  s_osbrick: () => chat(140, 125, at.vesto),
  s_dogs: () => chat(290, 145, at.lesserdog),
  s_lesser: parkCart,
  s_secret: hangCage,
  s_innterior: openInn,
  s_torvashs: fillBar,
  s_taxi: openDock,
};

/** Lets Gribb wait here for a chat, if the player has left people alive to talk about. */
function chat(x: number, y: number, until: number): void {
  if (!isBrumewickWarned() && !haveManyDiedHere() && !areFew()) sas({ x, y }, until);
}

/** Frostello, the ice-cream vendor, has few customers, then one. */
function parkCart(): void {
  const hasSold = SAVE.data.n.state_brumewick_frostello === outcome.brumewick_frostello.sold;
  const open = hasSold ? content.ionSFrostelloHappi : content.ionSFrostelloSad;
  pictureWith('s_frostello')?.use(isCartOpen() ? open : content.ionSFrostello);
}

/** Quenby, the small dog, hangs in a cage of light until the player lets it out. */
function hangCage(): void {
  const { score } = rooms.of('s_secret');
  const cage = instance('main', 'quenbycage');
  if (!cage) {
    score.music = 'dogfreedom';
    return;
  }
  if (SAVE.data.b.s_state_osbrsink) score.music = 'dogdance';
  if (!cage.object.metadata.afloat) float(cage.object);
}

function float(cage: KintarObject): void {
  const start = renderer.time;
  cage.metadata.afloat = true;
  cage.on('tick', () => {
    const { s_state_osbrsink } = SAVE.data.b;
    const picture = pictureOf(cage);
    const look = haveAllGone() ? content.iooQuenby0 : s_state_osbrsink ? content.iooQuenby5 : picture.resources;
    if (look && picture.resources !== look) picture.use(look);
    cage.position.y = sineWaver(start, 8000, 0, 10);
  });
}
