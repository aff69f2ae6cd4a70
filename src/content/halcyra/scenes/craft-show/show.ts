import { player, quickresume, world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { cook } from './cooking';
import { finish } from './ending';
import { raceTheClock } from './flight';
import { kitchen } from './kitchen';
import { callIn } from './phone-call';

async function play(): Promise<void> {
  const show = await cook();
  const { course, hasFlown } = await raceTheClock(show);
  await finish(show, course, hasFlown);
}

/** Waits for the player to come into the light, on whichever visit that is. Then they are on television. */
export async function awaitGuest(): Promise<void> {
  if (SAVE.data.n.plot >= at.craftShow || kitchen().active) return;
  kitchen().active = true;
  await renderer.when(() => game.room === 'a_vexalon1' && player.x > 165 && game.movement);
  SAVE.data.n.plot = at.craftShow;
  game.movement = game.menu = false;
  game.music?.stop();
  await (world.genocide ? callIn() : play());
  SAVE.data.n.plot = at.craftShowEnd;
  quickresume();
  game.movement = game.menu = true;
}
