// How Morvena brings the child home, and what awaits them after the first night.

import { content, music } from '#assets';
import { areFew, characters } from '#content/common';
import {
  aboveBox,
  fadeIn,
  fadeOut,
  held,
  type Scenes,
  sayAbove,
  sayBelow,
  walkOff,
  walkRoute,
} from '#content/common/stage';
import { isAfterRewind } from '#content/common/story/run';
import type { KintarCharacter } from '#engine/scene';
import { calcHP, character, choicer, heal, notifier, player, teleport, world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { takeByHand } from '../stage/hand-in-hand';
import { isEstranged } from '../story/morvena';
import { outlandsText } from '../text';
import { playConcert } from './concert';

const text = outlandsText.a_outlands;

const hurt = () => SAVE.data.n.hp < calcHP();

/** What Morvena says when she sees what the way has done to the child. */
function greeting(): string[] {
  // An estranged Morvena skips this line even at 4 hp and goes on to the plain check for wounds.
  if (!isEstranged() && SAVE.data.n.hp < 5) return text.return2c;
  return hurt() ? text.return2b() : text.return2a();
}

/** Leads the child from the courtyard into the house. */
async function leadIn(morvena: KintarCharacter): Promise<void> {
  // The offsets mirror each other: she stands 12.5 to the right of the child, and -12.5 leads from
  // her back to the child.
  morvena.position.set(player.x + 12.5, player.y);
  morvena.face = 'right';
  const letGo = takeByHand(morvena, -12.5);
  await walkRoute(morvena, 3, 'right 270', 'up 120');
  await teleport('w_morvena_front', 'up', 159, 230, world);
  // The teleport puts the child at x 159, so 171.5 restores the gap of 12.5 before the hands part.
  // Only then does she step 30 above the child and turn round.
  morvena.position.set(171.5, 230);
  letGo();
  morvena.position.set(159, 200);
  morvena.face = 'down';
}

async function comeHome(): Promise<void> {
  // Moved on before anything is awaited, so that the condition for this scene no longer holds
  // while it runs.
  SAVE.data.n.plot = at.broughtHome;
  player.face = 'right';
  // Loads while she walks. It is awaited below, before her tune starts.
  const loading = content.amMorvena.load();
  const morvena = character('morvena', characters.morvena, { x: 270, y: 200 }, 'down');
  await walkRoute(morvena, 3, `down ${player.y}`);
  await notifier(morvena);
  await Promise.all([loading, walkRoute(morvena, 4, `left ${player.x + 25}`)]);
  const song = fadeIn(music.morvena);
  await sayBelow(...text.return1());
  await walkRoute(morvena, 1, `left ${player.x + 20}`);
  await renderer.pause(450);
  // Has to come before the healing, because the greeting is chosen by the hp the child arrives
  // with.
  await sayBelow(...greeting());
  await renderer.pause(550);
  if (hurt()) {
    heal();
    await renderer.pause(950);
  }
  await sayBelow(...text.return3());
  if (isAfterRewind()) world.nootflags.add('morvena');
  await renderer.pause(450);
  // The music is unloaded only when the fade has ended. Nobody waits for that, so the walk into
  // the house begins meanwhile.
  void fadeOut(song).then(() => content.amMorvena.unload());
  await leadIn(morvena);
  await renderer.pause(650);
  await sayAbove(...text.return4());
  void walkOff(morvena, () => (isEstranged() ? walkRoute(morvena, 3, 'left 20') : walkRoute(morvena, 3, 'right 300')));
}

/**
 * The morning after: Morvena has an idea for the day, if there are people left to have it with. Tells whether they go to the
 * concert.
 */
async function plan(guests: boolean): Promise<boolean> {
  const { b, n } = SAVE.data;
  // Checked before the guests, so an empty place gets front4 even if Sullimoop's outcome would
  // allow a concert.
  if (world.population === 0) await sayBelow(...text.front4());
  else if (!guests) await sayBelow(...text.front3());
  else {
    await sayBelow(...text.front2());
    if (choicer.result === 0) {
      await sayBelow(...text.front2a);
      b.sulli_performance = true;
      return true;
    }
    // Only a refusal changes the outcome here. With front3 or front4 it stays as it was.
    n.state_wastelands_sullimoop = outcome.wastelands_sullimoop.awkward;
    await sayBelow(...text.front2b);
  }
  return false;
}

async function wakeToDay(): Promise<void> {
  const { n } = SAVE.data;
  n.plot = at.morning;
  const morvena = character('morvena', characters.morvenaSpecial, { x: 220, y: 70 }, 'down');
  // Settled once, so that her words on the phone and her plan agree. struckSulking itself already
  // counts as no guests, and so does a place with few people left.
  const guests = n.state_wastelands_sullimoop < outcome.wastelands_sullimoop.struckSulking && !areFew();
  await renderer.pause(2000);
  // Hands on the answer from plan, which is true only if the child agrees to the concert.
  const goesOut = await aboveBox(async () => {
    // Morvena is on the phone, at the far end of the room.
    await sayBelow(...(guests ? text.front1 : text.front1x));
    if (!guests) await renderer.pause(1000);
    await walkRoute(morvena, 3, 'down 145');
    await notifier(morvena);
    // She changes to her usual preset between noticing the child and walking over, 25 short of
    // where the child stands.
    morvena.preset = characters.morvena;
    await walkRoute(morvena, 3, `right down ${player.y}`, `right ${player.x - 25}`);
    return plan(guests);
  });
  if (goesOut) await playConcert(morvena);
  if (isAfterRewind()) world.nootflags.add('morvena');
  // Not awaited, so she can set off while these words are still showing.
  if (n.evac_wastelands > 0) void sayBelow(...text.evac);
  // Asked after the concert, which may have ended in a different room. She walks off only if the
  // child is in the front room.
  if (game.room === 'w_morvena_front') void walkOff(morvena, () => walkRoute(morvena, 4, 'left 10'));
}

export const homecoming = {
  // Any plot up to the courtyard will do here, while the morning needs exactly the first night.
  // Otherwise both give false.
  home: () => SAVE.data.n.plot <= at.courtyard && held(comeHome)(),
  front: () => SAVE.data.n.plot === at.firstNight && held(wakeToDay)(),
} satisfies Scenes;
