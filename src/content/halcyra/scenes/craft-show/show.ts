/*
 * Waits for the player in Vexalon's room, then runs either the phone call of a killing route or
 * the whole show. The plot stands at `at.craftShow` meanwhile and moves to `at.craftShowEnd`
 * afterwards, and the menu stays shut between. The show and the course made early on are handed to
 * the later scenes.
 */
import { lookAway, still } from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import { player, quickresume, rand_rad } from '#framework';
import { game, renderer, rng } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { cook, gather, open } from './cooking';
import { Course } from './course';
import { finish } from './ending';
import { explain, jump, run } from './flight';
import { kitchen } from './kitchen';
import { callIn } from './phone-call';

async function play(): Promise<void> {
  const { course, show } = await lookAway(async camera => {
    const show = await still(() => open(camera));
    await gather();
    return still(async () => {
      await cook(show);
      const course = new Course(rand_rad(rng.overworld.next()));
      await explain(show, camera, course);
      return { course, show };
    });
  });
  await run(show, course);
  // `jump` ends before `finish` begins, and tells it whether the player left the floor.
  await still(async () => finish(show, course, await jump(show, course)));
}

/** Waits for the player to come into the light, on whichever visit that is. Then they are on television. */
export async function awaitGuest(): Promise<void> {
  // Set before the wait, `active` turns away a second call while the first still waits.
  if (SAVE.data.n.plot >= at.craftShow || kitchen().active) return;
  kitchen().active = true;
  await renderer.when(() => game.room === 'a_vexalon1' && player.x > 165 && game.movement);
  // Must come before `play()`: the kitchen lets ingredients onto the counter only at this plot
  // value.
  SAVE.data.n.plot = at.craftShow;
  // Nobody rummages in their bag on television.
  game.menu = false;
  game.music?.stop();
  await (isKillingRoute() ? callIn() : play());
  SAVE.data.n.plot = at.craftShowEnd;
  quickresume();
  game.menu = true;
}
