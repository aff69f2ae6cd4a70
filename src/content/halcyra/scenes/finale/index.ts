// The stage at the end of the core, on which Vexalon's last show begins.
import { content } from '#assets';
import { characters } from '#content/common';
import { comesTo, lookAway, sayBelow, still, wait } from '#content/common/stage';
import { hasGoneOnKilling, isKillingRoute } from '#content/common/story/run';
import { FEET, KintarAnimation } from '#engine/scene';
import { character, instance, player, quickresume, temporary } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { halcyraStates } from '../../states';
import { halcyraText } from '../../text';
import { layRemains, lookBack, spot } from './aftermath';
import { faceArmor, Wings } from './armored';
import { playShow } from './opening';
import { footing } from './stage';

export { walkOut } from './walk-out';

const text = halcyraText.a_halcyra.story;

/** How far the player comes up to the lamps. */
const MARK = 190;

/** Vexalon, by what he has come as. */
function createHost(): KintarAnimation {
  const pose = { anchor: FEET, position: spot, priority: spot.y };
  // On the killing route he can be seen at once. Otherwise he starts with alpha 0 and stands
  // unseen on his spot until playShow lights the lamp and sets alpha to 1.
  return isKillingRoute()
    ? new KintarAnimation({ ...pose, resources: content.iocVexalonNeo })
    : new KintarAnimation({
        ...pose,
        alpha: 0,
        index: hasGoneOnKilling() ? 10 : 32,
        resources: content.iocVexalonSeriouspose,
      });
}

/** A player who has come by boat has missed all shows, and this one has been called off. */
async function meetLate(): Promise<void> {
  // The plot moves on before the first step, so enterStage returns early from now on for a player
  // who came by boat.
  SAVE.data.n.plot = at.coreEnd;
  const tessop = character('tessop', characters.tessop, { x: 160, y: 70 }, 'down');
  await tessop.walk(renderer, 3, { y: 120 });
  await sayBelow(...text.endY1);
  await wait(850);
  tessop.face = 'right';
  await wait(1250);
  tessop.face = 'down';
  await sayBelow(...text.endY2);
  await wait(1650);
  await sayBelow(...text.endY3);
  await tessop.walk(renderer, 3, { y: 0 });
  renderer.detach('main', tessop);
}

async function beginShow(host: KintarAnimation, wings?: Wings): Promise<void> {
  const { n } = SAVE.data;
  const overlay = instance('below', 'stageoverlay')?.object;
  // Stage.launch slides the overlay down to 520. Its height is noted while it is still in place,
  // and given back after the show.
  const height = overlay?.y;
  const isDoomed = hasGoneOnKilling();
  player.position.y = MARK;
  player.face = 'up';
  n.plot = at.lastShow;
  game.music?.stop();
  game.music = null;
  await lookAway(async camera => {
    if (wings) return faceArmor(wings, camera);
    await playShow(host, camera);
    player.position.set(spot.x, MARK);
  });
  // This skips the state in which enterStage lays out remains. After the usual show the plot is
  // still below coreEnd, which is what walkOut needs to begin.
  if (isDoomed && !wings) n.plot = at.coreEnd;
  if (overlay && height !== undefined) overlay.position.y = height;
  // The launch fades the painted room and the seats to 0, and they would stay invisible if nobody
  // turned them up again.
  for (const { alpha } of footing()) alpha.value = 1;
  renderer.detach('main', host, ...(wings ? [wings] : []));
  if (wings || isDoomed) quickresume(true);
  else {
    await lookBack();
    quickresume();
  }
}

/** Vexalon is there from the beginning, even if he can't be seen yet. */
async function awaitGuest(): Promise<void> {
  const host = temporary(createHost(), 'main');
  const wings = isKillingRoute() ? temporary(new Wings(host), 'main') : undefined;
  if (await comesTo(() => player.y <= MARK)) await still(() => beginShow(host, wings));
}

export async function enterStage(): Promise<void> {
  const { b, n } = SAVE.data;
  const memory = halcyraStates.room('a_core_battle');
  const overlay = instance('below', 'stageoverlay')?.object;
  if (overlay) overlay.priority.value = 9999;
  // By boat the stage is finished only at coreEnd, for everybody else from lastShow on. A player
  // who returns at exactly lastShow may still find remains.
  if (n.plot >= (b.ubershortcut ? at.coreEnd : at.lastShow)) {
    if (n.plot === at.lastShow && !isKillingRoute() && !hasGoneOnKilling() && !b.killed_vexalon) layRemains();
    return;
  }
  // The room's memory holds the flag while a call waits for the player, so that a second call
  // can't put up another host or start the show twice.
  if (memory.active) return;
  memory.active = true;
  if (!b.ubershortcut) await awaitGuest();
  else if (await comesTo(() => player.y < MARK)) await still(meetLate);
  memory.active = false;
}
