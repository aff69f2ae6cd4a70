// Gallomere, the gunner on the bridge, whom nobody visits.
import { content } from '#assets';
import { hornkin } from '#content/common';
import { comesTo, fadeAway, lookAway, pictureOf, say, sayAbove, still, wait } from '#content/common/stage';
import { hasTessopTurnedAway, isGallomereDead, isKillingRoute } from '#content/common/story/run';
import { FEET, KintarAnimation, type KintarObject } from '#engine/scene';
import { apart, battler, instance, player, quickresume, tracker } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { approach, at, phoned } from '#game/story';
import { halcyraGroups } from '../../battles';
import { halcyraText } from '../../text';
import { hear } from './phone';

const text = halcyraText.a_halcyra;
const { genotext } = text;

/** Where Gallomere wants the player to stop. */
const LINE = 360;

/**
 * Swaps the standing gunner for a walking animation at the same spot, which goes to x 630 before
 * it fades.
 */
async function leave(gunner: KintarObject): Promise<void> {
  await wait(1250);
  const walker = new KintarAnimation({
    active: true,
    anchor: FEET,
    position: gunner.position,
    resources: content.ionAGallomereWalk,
  });
  renderer.detach('main', gunner);
  renderer.attach('main', walker);
  await walker.position.step(renderer, 3, { x: 630 });
  walker.reset();
  await fadeAway(walker);
}

/**
 * Runs once per story, since enterBridge turns back as soon as the plot has reached `at.gunner`,
 * which is set here after the fight.
 */
async function meetGunner(gunner: KintarObject): Promise<void> {
  const { b, n } = SAVE.data;
  // The wait in enterBridge ends only past the line, so the player may have overshot it and is put
  // back on it.
  player.position.x = LINE;
  game.music?.stop();
  game.music = null;
  await wait(1000);
  hornkin.face = 'right';
  const picture = pictureOf(gunner);
  await lookAway(async camera => {
    await camera.look(1000, { x: 480 });
    await wait(850);
    // Until now Gallomere has looked the other way.
    picture.scale.x = -1;
    await wait(800);
    // At the bottom the box would hide those who have been stopped.
    await sayAbove(...text.core14a());
    picture.index = 1;
    await wait(850);
    await sayAbove(...text.core14b());
    // A player who strikes Gallomere down takes this back.
    b.nk_gallomere = true;
    await battler.encounter(player, halcyraGroups.gallomere, { keepMusic: true });
    n.plot = at.gunner;
  });
  // Where the player ends up beside Gallomere, read before either branch takes the gunner off the
  // stage.
  const near = gunner.x - apart.pixels;
  if (isGallomereDead()) {
    const travel = battler.volatile[0]?.vars.travel ?? 0;
    // Covers `travel` halves of the gap: 0 leaves the player in place, 1 brings them halfway, 2
    // all the way to `near`. Without an entry in `volatile` it counts as 0.
    player.position.x += (near - player.x) * (travel / 2);
    renderer.detach('main', gunner);
  } else {
    player.position.x = near;
    picture.index = 0;
    await leave(gunner);
  }
  if (isKillingRoute()) tracker.supplant('right');
  quickresume();
  if (!hasTessopTurnedAway()) {
    await wait(600);
    await hear(...text.core15());
  }
}

/**
 * Two triggers on one walk: the phone call past x 180, then the meeting past `LINE`. If the first
 * wait fails, nothing is noted and the call is still due on the next visit.
 */
export async function enterBridge(): Promise<void> {
  const { n } = SAVE.data;
  const gunner = instance('main', 'gallom');
  if (n.plot >= at.gunner) return;
  if (!hasTessopTurnedAway() && n.plot_call < phoned.bridge) {
    if (!(await comesTo(() => player.x > 180))) return;
    // Noted before the call begins, so that coming in again doesn't repeat it.
    n.plot_call = phoned.bridge;
    await hear(...text.core14());
  }
  if (gunner && (await comesTo(() => player.x > LINE))) await still(() => meetGunner(gunner.object));
}

/** Tavrin listens at the last door. */
async function listen(): Promise<void> {
  hornkin.face = 'right';
  await say(...genotext.core7a);
  await wait(650);
  hornkin.metadata.override = true;
  const { x } = hornkin;
  // He goes round the player: above if they stand lower than y 130, otherwise below, and only then
  // along to x 160.
  await hornkin.walk(renderer, 3, { y: player.y + (player.y > 130 ? -apart.pixels : apart.pixels) }, { x: 160 });
  await wait(800);
  hornkin.face = 'up';
  await wait(1950);
  hornkin.face = 'left';
  await say(...genotext.core7b);
  // The same detour backwards: first along to the old x, then into the player's row.
  await hornkin.walk(renderer, 3, { x }, { y: player.y });
  await wait(650);
  hornkin.face = 'right';
  await wait(850);
  await say(...genotext.core7c);
  hornkin.metadata.override = false;
  tracker.supplant('right');
}

export async function enterCheckpoint(): Promise<void> {
  const { n } = SAVE.data;
  if (!isKillingRoute() || SAVE.flag.n.ga_tavrinCore6 > 0 || n.plot_approach >= approach.checkpoint) return;
  if (!(await comesTo(() => player.x > 40))) return;
  // Both marks are set before the scene, and either one is enough to keep it from playing again.
  SAVE.flag.n.ga_tavrinCore6++;
  n.plot_approach = approach.checkpoint;
  await still(listen);
}
