/*
 * Replaces Tavrin's sprite with a walking character, who goes off downwards while the cover turns
 * white and then black. The goodbye is played only before 'request', and the cover is still up
 * when the act ends.
 */
import { sounds } from '#assets';
import { characters } from '#content/common';
import { sayAbove, wait } from '#content/common/stage';
import { character, header, player } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { citadelText } from '../../text';
import { begin, isBefore } from './parts';
import type { Stage } from './stage';

const text = citadelText.a_citadel.story;

/** On the way out Tavrin turns round once. */
export async function leave({ camera, cover, tavrin, wake }: Stage): Promise<void> {
  const isGoing = isBefore('request');
  if (isGoing) {
    await wait(1000);
    begin('goodbye');
    await tavrin.say(...text.sad8);
    if (!SAVE.data.b.oops) void sayAbove(...text.sad8x);
    renderer.detach('main', tavrin);
  }
  // From 'request' on `setStage` doesn't attach Tavrin's sprite, so the walker starts at a fixed
  // place and skips the first walk.
  const place = isGoing ? tavrin.position : { x: 120, y: 100 };
  const walker = character('tavrin1', characters.tavrinTrueSad, place, 'down');
  if (isGoing) {
    await walker.walk(renderer, 1.5, { y: 90 }, { x: 120 }, { y: 120 });
    await wait(1500);
  }
  await wait(1000);
  begin('request');
  walker.face = 'up';
  void header('x1').then(() => {
    player.face = 'down';
  });
  await sayAbove(...text.sad9());
  await wait(1000);
  // Tavrin is looked after for as long as he can be seen.
  void walker.walk(renderer, 1.5, { y: 260 });
  void camera.look(3000, { y: 60 }, { y: 60 });
  if (!SAVE.data.b.oops) await sayAbove(...text.sad9x);
  // The walk goes on to y 260, so the screen begins to turn white while he is still moving.
  await renderer.when(() => walker.y >= 150);

  const cymbal = sounds.cymbal.instance(renderer);
  cover.fill = 0xffffff;
  await cover.alpha.modulate(renderer, 5000, 1);
  cymbal.stop();
  cover.fill = 0;
  renderer.detach('main', walker);
  // The floor is swapped while the opaque cover hides it, or the change would be seen.
  wake();
  await wait(2650);
}
