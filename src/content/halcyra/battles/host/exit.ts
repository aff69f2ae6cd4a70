// Vexalon leaves by rocket, as the card says. Then it's quiet for a moment.
import { content, music } from '#assets';
import { KintarValue } from '#engine/core';
import { FEET, KintarAnimation } from '#engine/scene';
import { battler, reached } from '#framework';
import { events, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { isCaptainMissed } from '../../story';
import { halcyraText } from '../../text';
import type { Scene } from './show';
import type { Stage } from './stage';

const text = halcyraText.b_opponent_vexalon1;

async function flyAway({ entry, robot }: Stage): Promise<void> {
  const { container } = entry;
  // The swaying has to die down first, because the rocket then takes the place of the hidden body.
  await robot.wobble.modulate(renderer, 600, 0);
  robot.body.alpha.value = 0;
  const foot = container.position.add(0, 9);
  const rocket = new KintarAnimation({
    active: true,
    anchor: FEET,
    position: foot,
    resources: content.ibcVexalonFlyawaymyroboticfriend,
    scale: 1.15,
  });
  battler.overlay.attach(rocket);
  // The change of pictures waits for frame 5 of the first animation, so that it isn't cut short.
  await renderer.when(() => reached(rocket, 5));
  rocket.use(content.ibcVexalonRocket);
  foot.y += 18;
  const power = new KintarValue();
  // The rocket is placed anew from the foot on each tick, so the shaking never adds up, and moving
  // the foot moves the rocket. At power 0 it stands still, at 1 it strays by up to 1 either way.
  rocket.on('tick', () => {
    const shake = () => power.value * (2 * Math.random() - 1);
    rocket.position.set(foot.add(shake(), shake()));
  });
  await power.modulate(renderer, 1000, 1);
  await foot.modulate(renderer, 1500, foot, { y: 0 });
  battler.overlay.detach(rocket);
}

export async function endShow({ host, stage, answer, wait }: Scene): Promise<void> {
  const { robot } = stage;
  const { totalFails } = answer.vars;
  await wait(850);
  robot.pose('think');
  const song = battler.music;
  if (song) {
    // Brings the song back to its own speed and loudness, whatever the show has made of them.
    song.rate.value = music.sexyrectangle.rate;
    await song.gain.modulate(renderer, 500, music.sexyrectangle.gain);
  }
  await host(text.turn9end3);
  if (!isCaptainMissed()) {
    robot.pose('shrug');
    await host(text.turn9end4);
  }
  robot.pose('card');
  await host(text.turn9end5);
  robot.pose('welcome');
  await wait(1000);
  await host(text.turn9end6);
  await flyAway(stage);

  await wait(650);
  await stage.body.position.step(renderer, 3, { x: 160 });
  await wait(850);
  // The face depends on the fails alone: 0 gives 6, and 2 would give 8. The words also depend on
  // the captain, who comes first in the choice below.
  stage.face(totalFails ? 8 : 6, 28);
  song?.stop();
  if (isCaptainMissed()) await stage.tessop(text.turn9end7c);
  else await stage.tessop(totalFails ? text.turn9end7a : text.turn9end7b);
  // The host is marked as gone and the fails are saved before the exit is announced, so that
  // whoever listens finds both settled.
  answer.volatile.alive = false;
  SAVE.data.n.state_halcyra_talentfails = totalFails;
  events.fire('exit');
}
