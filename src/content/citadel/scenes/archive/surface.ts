// The sixth memory is a night on the ground, with crickets, and somebody who has known all along.
import { sounds } from '#assets';
import { pictureOf, sayBelow } from '#content/common/stage';
import { engageDelay, fader, instance, teleport, teleporter, world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { archiver } from '../../stage';
import { citadelText } from '../../text';

const text = citadelText.a_citadel.story;
const wait = (ms: number) => renderer.pause(ms);

export async function listenToNight(): Promise<void> {
  teleporter.movement = game.movement = false;
  const dark = fader({ alpha: 1 }, 'above');
  const guest = instance('main', 'justice');
  if (guest) pictureOf(guest.object).tint = 0;
  await wait(3000);
  const crickets = sounds.crickets.instance(renderer);
  const full = crickets.gain.value;
  crickets.gain.value = full / 10;
  await Promise.all([crickets.gain.modulate(renderer, 5000, full), dark.alpha.modulate(renderer, 5000, 0)]);
  renderer.detach('above', dark);
  await wait(2000);
  await sayBelow(...text.clover1);
  await wait(3000);
  await sayBelow(...text.clover2);
  await wait(4000);
  await sayBelow(...text.clover3);
  await wait(3000);
  await sayBelow(...text.clover4());

  const { n } = SAVE.data;
  n.xm++;
  sounds.xm.instance(renderer, 0.108);
  await Promise.all([renderer.alpha.modulate(renderer, 1000, 0), crickets.gain.modulate(renderer, 1000, 0)]);
  n.state_citadel_archive++;
  await Promise.all([wait(1000), teleport('c_archive_path6', 'right', 40, 220, world)]);
  crickets.stop();
  archiver.calm();
  renderer.alpha.modulate(renderer, 300, 1);
  game.movement = true;
  engageDelay();
}
