/*
 * Brings Tavrin down to y 60 while the cover fades and the camera follows, then lets him speak and
 * stores the player's answer for `embrace`.
 */
import { content } from '#assets';
import { endLegend, wait } from '#content/common/stage';
import { choicer, reached } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { citadelText } from '../../text';
import { begin } from './parts';
import type { Stage } from './stage';

const text = citadelText.a_citadel.story;

/** Tavrin comes down with nobody's heart but his own, which isn't there, and bows his head. */
export async function land({ camera, cover, tavrin }: Stage): Promise<void> {
  await endLegend(text.abreak);
  await wait(1250);
  void cover.alpha.modulate(renderer, 1000, 0);
  tavrin.use(content.iocTavrinFly2).enable();
  void tavrin.position.modulate(renderer, 4000, { y: 60 }, { y: 60 });
  void wait(500).then(() => camera.look(4000, { y: 10 }, { y: 10 }));
  await renderer.when(() => reached(tavrin, 8));
  tavrin.disable();
  await wait(2000);
  tavrin.pose(content.iocTavrinBow);
  await tavrin.say(...text.sad5());
  const wantsToHold = choicer.result === 0;
  // `embrace` reads this flag and not the answer itself, so the choice still holds for a player
  // who comes back later.
  if (wantsToHold) SAVE.flag.b.pacifist_marker_comfort = true;
  begin('embrace');
  // After a no `embrace` returns at once, so the pause has to be made here.
  if (!wantsToHold) await wait(2000);
}
