// Second half of Vexalon's craft show: a player who gets to the edge in time learns to fly there.
import { music, sounds } from '#assets';
import { characters } from '#content/common';
import { aboveBox, type Camera, fadeOut, sayBelow, whiteout } from '#content/common/stage';
import { hasTessopTurnedAway } from '#content/common/story/run';
import type { KintarInstance } from '#engine/audio';
import { iFancyYourVilliany, player } from '#framework';
import { game, renderer, typer } from '#game/core';
import { spin } from '../../stage/spin';
import { halcyraText } from '../../text';
import type { Show } from './cooking';
import { type Course, FINISH } from './course';
import { kitchen } from './kitchen';

const text = halcyraText.a_halcyra.story;
const { vexalon1C, vexalon2C, vexalon3C } = characters;

/** Here the floor ends. */
const EDGE = 500;
/** With so little time left nobody is sent off anymore. */
const TOO_LATE = 10;

/** Vexalon shows what lies behind the edge, and where the switch is. */
export async function explain(show: Show, camera: Camera, course: Course): Promise<void> {
  const { host } = show;
  void camera.position.step(renderer, 5, { x: 600 });
  host.preset = vexalon2C;
  host.face = 'down';
  void host.walk(renderer, 3, { x: 480 });
  await renderer.pause(850);
  if (iFancyYourVilliany()) {
    host.preset = vexalon3C;
    host.face = 'up';
  }
  await sayBelow(...text.cooker8a2());
  host.preset = vexalon1C;
  host.face = 'up';
  await sayBelow(...text.cooker8b);
  host.face = 'right';
  show.song = music.gameshow.instance(renderer);
  show.song.rate.value = 1.275;
  await sayBelow(...text.cooker9);
  course.showBoards();
  await Promise.all([camera.position.step(renderer, 8, { x: player.x }), sayBelow(...text.cooker10)]);
}

/** A jump that takes a long time, and has no floor to end on. */
async function takeOff(course: Course, song: KintarInstance): Promise<void> {
  const { bombs, flier } = course;
  const stopSpinning = spin();
  const { y } = player;
  player.velocity.set(1.5, -7);
  player.gravity.y = 0.3;
  void renderer.speed.modulate(renderer, 1350, 0.1);
  void bombs.pace.speed.modulate(renderer, 1350, 0.1);
  await renderer.when(() => player.velocity.y > 0);
  void bombs.loudness.modulate(renderer, 450, 0);
  void fadeOut(song, 450);
  const fallen = renderer
    .when(() => player.y >= y - 40)
    .then(() => {
      player.gravity.set(0);
      player.velocity.set(0);
      // This also ends the slowing down to a tenth, which is still under way.
      void renderer.speed.modulate(renderer, 0, 1);
      return renderer.pause(450);
    });
  await whiteout({ fall: 650, rise: 450 }, async () => {
    await fallen;
    sounds.upgrade.instance(renderer);
    stopSpinning();
    course.board();
    await renderer.pause(350);
    void bombs.pace.speed.modulate(renderer, 0, 1);
    const roar = sounds.jetpack.instance(renderer);
    roar.rate.value = 0.8;
    roar.gain.value = 0;
    void roar.gain.modulate(renderer, 650, 0.4 * roar.daemon.gain);
    void bombs.loudness.modulate(renderer, 650, 0.12);
    flier.roar = roar;
  });
  await renderer.pause(850);
}

/** Lets the player steer, until they are there or the time is up. */
async function fly(course: Course): Promise<void> {
  const { countdown, flier } = course;
  game.interact = false;
  const song = music.letsflyajetpackwhydontwe.instance(renderer);
  song.gain.value = song.daemon.gain / 3;
  void song.gain.modulate(renderer, 500, song.daemon.gain);
  flier.isSteered = true;
  course.openSky();
  await renderer.when(() => countdown.isOut || flier.x >= FINISH);
  countdown.running = false;
  flier.end(countdown.isOut);
  void fadeOut(song, 2000);
  if (!countdown.isOut) {
    course.cable.turnOff();
    return;
  }
  await countdown.flash();
  await renderer.pause(798);
}

/** The player can run for the edge, until it is too late for that. */
export async function run({ host }: Show, { countdown }: Course): Promise<void> {
  renderer.detach('main', host);
  kitchen().danger = true;
  countdown.running = true;
  await renderer.when(() => countdown.left <= TOO_LATE || player.x > EDGE);
  // Whatever the player is reading, there is no time for it.
  typer.reset(true);
}

/** Plays the flight. Tells whether the player has left the floor. */
export async function jump({ gate, song }: Show, course: Course): Promise<boolean> {
  if (player.x <= EDGE) {
    course.countdown.running = false;
    course.flier.isOver = true;
    return false;
  }
  renderer.detach('main', gate);
  await aboveBox(async () => {
    await sayBelow(...text.cooker11);
    if (hasTessopTurnedAway()) await sayBelow(...text.cooker12x);
    else {
      sounds.phone.instance(renderer);
      await sayBelow(...text.cooker12());
    }
  });
  await takeOff(course, song);
  await sayBelow(...(hasTessopTurnedAway() ? text.cooker13x : text.cooker13()));
  await fly(course);
  return true;
}
