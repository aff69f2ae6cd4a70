// Vexalon comes to the laboratory with his lamp, his ball, his applause, and the sound of a falling wall.
import { content, music, sounds } from '#assets';
import { characters, updateMoniker } from '#content/common';
import { blackout, sayBelow, whiteout } from '#content/common/stage';
import { flirtCount } from '#content/common/story/run';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { antifreeze, battler, character, choicer, iFancyYourVilliany, player } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { halcyraGroups } from '../../battles';
import { Confetti } from '../../stage/confetti';
import { halcyraText } from '../../text';
import type { Visit } from './visit';

/**
 * Stages Vexalon's show from the blackout to the battle that ends it. breakIn leads: it darkens
 * the room, brings in host, spotlight, ball and confetti, and calls welcome and chooseName between
 * the spoken parts. Host and confetti are handed on to these helpers, but breakIn creates them and
 * clears them away. What differs for a rival is decided by iFancyYourVilliany, which cuts out the
 * applause and may add the choice of a name.
 */
const text = halcyraText.a_halcyra.story;
const { vexalon1C, vexalon2C, vexalon3C } = characters;

/** A flash, and then for a moment nothing but a voice. */
async function turnOffLights({ tessop }: Visit): Promise<void> {
  const announce = async () => {
    await renderer.pause(1000);
    await sayBelow(...text.tessop8());
    await renderer.pause(350);
    sounds.drumroll.instance(renderer);
    await renderer.pause(1450);
    sounds.noise.instance(renderer);
    // Turned and moved while the room is dark, so nobody sees the jump. Both end up on the same
    // height, 160, whatever the player's was before.
    player.face = tessop.face = 'up';
    player.position.y = tessop.position.y = 160;
  };
  const priority = -Infinity;
  sounds.swing.instance(renderer);
  // The blackout runs inside the whiteout and announce inside the blackout, so the voice is heard
  // only once the flash has given way to darkness.
  await whiteout({ priority, rise: 1000 }, () => blackout({ priority, rise: 2000 }, announce));
}

/** The audience claps, and throws what it has been given. */
async function welcome(host: ReturnType<typeof character>, confetti: Confetti): Promise<void> {
  if (iFancyYourVilliany()) {
    // A rival is looked at in silence.
    await renderer.pause(3850);
    await sayBelow(...text.tessop10a());
    await renderer.pause(3850);
    return;
  }
  const { x } = player;
  // Kept between 150 and 170: 130 would become 150. From the 160 that the blackout leaves, the
  // confetti falls between 140 and 180, and within 40 on either side of the player.
  const y = Math.min(Math.max(player.y, 150), 170);
  confetti.area = { from: { x: x - 40, y: y - 20 }, to: { x: x + 40, y: y + 20 } };
  host.preset = vexalon2C;
  host.face = 'down';
  host.sprite.enable();
  sounds.clap.instance(renderer);
  await renderer.pause(2250);
  confetti.area = undefined;
}

async function chooseName(host: ReturnType<typeof character>): Promise<void> {
  host.preset = vexalon3C;
  host.face = 'down';
  await sayBelow(...text.tessop11a());
  // Choices count from 0 and the saved number from 1, so the first answer is stored as 1. It has
  // to be read before another question replaces the result, and saved before updateMoniker runs.
  SAVE.data.n.state_halcyra_moniker = choicer.result + 1;
  updateMoniker();
  host.preset = vexalon1C;
}

/** Plays the show, until Vexalon has left by rocket. */
export async function breakIn(visit: Visit): Promise<void> {
  const { camera } = visit;
  // Loading begins before the blackout and is awaited only after it, so the dark hides most of the
  // wait.
  const loading = content.amGameshow.load();
  await turnOffLights(visit);
  // Sixty to the left of the player, but never further left than 550: a player at 700 gets him at
  // 640, one at 600 at 550.
  const host = character('vexalon', vexalon1C, { x: Math.max(550, player.x - 60), y: 135 }, 'down');
  const spotlight = new KintarSprite({ alpha: 0, blend: 'multiply', frames: [content.iooASpotlight] });
  renderer.attach('menu', spotlight);
  await antifreeze([loading, renderer.pause(950)]);
  await sayBelow(...text.tessop9);

  host.face = 'left';
  host.sprite.enable();
  sounds.applause.instance(renderer);
  void spotlight.alpha.modulate(renderer, 1500, 0.5);
  const song = music.gameshow.instance(renderer);
  const ball = new KintarAnimation({
    active: true,
    anchor: FEET,
    position: { x: camera.x, y: 0 },
    priority: 1000,
    resources: content.iooADiscoball,
  });
  renderer.attach('main', ball);
  // Takes 3000 while the scene waits only 2000, so the ball is still coming down when Vexalon
  // begins to speak.
  void ball.position.modulate(renderer, 3000, { y: 37 });
  const confetti = new Confetti();
  confetti.area = { from: { x: camera.x - 160, y: 130 }, to: { x: camera.x + 160, y: 190 } };
  await renderer.pause(2000);
  confetti.area = undefined;
  host.face = 'down';
  await sayBelow(...text.tessop10());
  await welcome(host, confetti);
  host.preset = vexalon1C;
  await sayBelow(...text.tessop11());
  // Nine flirts still bring the question, ten don't. Anyone who isn't a rival is never asked.
  if (iFancyYourVilliany() && flirtCount() <= 9) await chooseName(host);
  host.face = 'up';
  await sayBelow(...text.tessop11b());
  await renderer.pause(850);
  host.face = 'right';
  sounds.applause.stop();
  sounds.clap.stop();
  // The song has to stop before its assets are unloaded in the next line.
  song.stop();
  content.amGameshow.unload();
  await sayBelow(...text.tessop12());

  confetti.stop();
  game.music = null;
  // Awaited, so that host, ball, spotlight and the confetti that is left are cleared away only
  // when the battle is over.
  await battler.encounter(player, halcyraGroups.vexalon1, { notify: false });
  confetti.clear();
  renderer.detach('main', host, ball);
  renderer.detach('menu', spotlight);
}
