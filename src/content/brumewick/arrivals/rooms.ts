import { content } from '#assets';
import { type Arrivals, pictureOf } from '#content/common/stage';
import type { KintarObject } from '#engine/scene';
import { instance, player, postSIGMA, sineWaver, world } from '#framework';
import { renderer, rooms } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { aussieregion, gribby, sas } from '../stage';
import { dealCards, emptySeats, fillBar, openDock, openInn } from './town';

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
    if (plot > at.gribb && plot < at.crossroads && !world.genocide) gribby();
    const upsideDown = instance('main', 'aussiegribb');
    if (trash === 0) upsideDown?.object.alpha.set(0);
    else if (trash === 2) upsideDown?.destroy();
  },
  s_crossroads() {
    if (postSIGMA()) pictureOf(instance('main', 'vending_machine')!.object).reset();
  },
  s_osbrick: () => chat(140, 125, at.vesto),
  s_dogs: () => chat(290, 145, at.lesserdog),
  s_lesser: parkCart,
  s_secret: hangCage,
  s_innterior: openInn,
  s_torvashs: fillBar,
  s_tomery: emptySeats,
  s_backrooms: dealCards,
  s_taxi: openDock,
};

/** Gribb waits for a player who has left people alive to talk about. */
function chat(x: number, y: number, until: number): void {
  if (!world.edgy && !world.killed5 && world.population >= 6) sas({ x, y }, until);
}

/** Frostello, the ice-cream vendor, has few customers, then one, and moves on when he has reason to. */
function parkCart(): void {
  const { plot, state_brumewick_frostello: sold, state_brumewick_lesserdog: dog } = SAVE.data.n;
  const hasCustomers = plot === at.fieldOpen || world.population >= 6;
  const isOpen = hasCustomers && dog !== outcome.brumewick_lesserdog.killed && !world.runaway;
  const isGone = world.genocide || (isOpen && plot > at.secondBeams);
  const cart = instance('main', 's_frostello');
  if (isGone || !isOpen) instance('below', 'xtrabarrier')?.destroy();
  if (isGone) cart?.destroy();
  else if (cart) {
    const open = sold < 1 ? content.ionSFrostelloSad : content.ionSFrostelloHappi;
    pictureOf(cart.object).use(isOpen ? open : content.ionSFrostello);
  }
}

/** Quenby, the small dog, hangs in a cage of light until the player lets it out. */
function hangCage(): void {
  const { score } = rooms.of('s_secret');
  const cage = instance('main', 'quenbycage');
  if (SAVE.data.n.state_brumewick_trashprogress >= 2) {
    cage?.destroy();
    score.music = 'dogfreedom';
    return;
  }
  if (SAVE.data.b.s_state_osbrsink) score.music = 'dogdance';
  if (cage && !cage.object.metadata.afloat) float(cage.object);
}

function float(cage: KintarObject): void {
  const start = renderer.time;
  cage.metadata.afloat = true;
  cage.on('tick', () => {
    const { s_state_osbrsink, svr } = SAVE.data.b;
    const picture = pictureOf(cage);
    const look = svr || world.runaway ? content.iooQuenby0 : s_state_osbrsink ? content.iooQuenby5 : picture.resources;
    if (look && picture.resources !== look) picture.use(look);
    cage.position.y = sineWaver(start, 8000, 0, 10);
  });
}
