// Zimble is the first to welcome the child, and Morvena the better.

import { content, music, sounds } from '#assets';
import { characters, faces } from '#content/common';
import { endWithRoom, fadeIn, sayBelow, walkOff, walkRoute } from '#content/common/stage';
import { isAfterRewind } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import type { KintarInstance } from '#engine/audio';
import { battler, calcHP, character, heal, player } from '#framework';
import { renderer, speech } from '#game/core';
import { SAVE } from '#game/save';
import { at, lesson, milestone } from '#game/story';
import { outlandsText } from '../../text';
import { ambush, MIDDLE } from './ambush';
import { Flower } from './figure';

const text = outlandsText.a_outlands;

const assets = new KintarInventory(
  content.ibcMorvenaCutscene1,
  content.ibcMorvenaCutscene2,
  content.ibcMorvenaScram,
  content.asZimbleHurt,
  content.asZimbleLaugh,
  content.idcZimbleGonk,
  content.avZimble2,
  content.idcZimbleGrin,
  content.idcZimbleEvil,
  content.idcZimbleLaugh,
  content.idcZimbleHurt,
  content.ibbFirebol,
  content.ibbPellet,
  content.ibbSmolbol,
  content.ibuBubbleZimble,
  content.idcZimblePissed,
  content.idcZimbleNice,
  content.idcZimblePlain,
  content.idcZimbleSassy,
  content.idcZimbleSide,
  content.idcZimbleWink,
  content.asBell,
  content.ibuArrows,
  content.ibuHP,
);
assets.name = 'zimbleBattleAssets';

/** How far Zimble's lesson has got with this player, over all runs. */
const progress = () => (SAVE.flag.b.reset_zimble ? lesson.rescued : SAVE.flag.n.progress_zimble);

/** What Zimble remembers of the last run. */
function recall(): string[] {
  const { genocide_milestone, genocide_zimble } = SAVE.flag.n;
  if (isAfterRewind()) return text.zimble9c;
  if (genocide_zimble === 0) return text.zimble9;
  if (genocide_milestone >= milestone.shipReached) return text.zimble9b;
  const { zimble9a1, zimble9a2, zimble9a3, zimble9a4, zimble9a5, zimble9a6, zimble9a7 } = text;
  const milestones = [zimble9a1, zimble9a2, zimble9a3, zimble9a4, zimble9a5, zimble9a6, zimble9a7];
  return [...text.zimble9a, ...milestones[genocide_milestone], ...text.zimble9a8];
}

/** What Zimble says to a child whom he has seen so often before, by how far they have got. */
function greeting(step: number, appearances: number): string[] {
  if (step === lesson.rescued) return recall();
  if (step === lesson.hit) return [...text.zimble6, ...text.zimble8];
  if (step === lesson.dodged) return [...text.zimble6a, ...text.zimble8];
  if (step === lesson.again) return [...text.zimble7, ...text.zimble8];
  const { zimble2, zimble3, zimble4, zimble5 } = text;
  return [...(appearances < 2 ? text.zimble1 : []), ...[zimble2, zimble3, zimble4, zimble5][Math.min(appearances, 3)]];
}

/** Notes how far the lesson has got before the box opens, in case the player breaks off here. */
function noteMeeting(step: number): void {
  const { n } = SAVE.flag;
  if (step === lesson.hit || step === lesson.dodged) n.progress_zimble = lesson.again;
  else if (step === lesson.rescued) n.progress_zimble = lesson.over;
}

/** Leads into the box: with an animation for a player who doesn't expect it, at once for the others. */
async function enterBox(isNew: boolean, song: KintarInstance | undefined): Promise<KintarInstance | undefined> {
  if (isNew) {
    await Promise.all([assets.load(), battler.battlefall(player, MIDDLE)]);
    speech.state.face = faces.zimblePlain.reset();
    return song ?? music.zimble.instance(renderer);
  }
  song?.stop();
  sounds.noise.instance(renderer);
  renderer.alpha.value = 0;
  speech.state.face = faces.zimbleEvil.reset();
  await Promise.all([assets.load(), renderer.pause(300)]);
  sounds.noise.instance(renderer);
  battler.SOUL.position.set(MIDDLE);
  battler.SOUL.alpha.value = 1;
  return undefined;
}

/** Morvena comes down the steps herself, since she doesn't have to save the child this time. */
async function comeEarly(): Promise<void> {
  await content.amMorvena.load();
  const song = fadeIn(music.morvena);
  const morvena = character('morvena', characters.morvena, { x: 120, y: 5 }, 'down');
  await walkRoute(morvena, 3, 'down 140');
  await sayBelow(...text.zimble21);
  part(morvena, song);
}

/** Morvena sees to the child whom she has saved. */
async function comfort(song: KintarInstance): Promise<void> {
  const morvena = character('morvena', characters.morvena, { x: 120, y: 140 }, 'down');
  await renderer.pause(850);
  if (SAVE.data.n.hp < calcHP()) {
    heal();
    await renderer.pause(650);
  }
  void renderer.alpha.modulate(renderer, 300, 1);
  await sayBelow(...text.zimble22);
  SAVE.data.b.morvena_zimble = true;
  part(morvena, song);
}

/** Morvena goes ahead, and her tune ends with the room. */
function part(morvena: Parameters<typeof walkOff>[0], song: KintarInstance): void {
  void walkOff(morvena, () => walkRoute(morvena, 3, 'up 5'));
  void endWithRoom(song);
}

export async function welcome(): Promise<void> {
  SAVE.data.n.plot = at.welcome;
  const step = progress();
  if (step >= lesson.over) return comeEarly();

  const appearances = SAVE.flag.n.encounter_zimble++;
  if (step < lesson.rescued) void assets.load();
  const flower = new Flower();
  await Promise.all([content.iocZimbleMain.load(), content.amLillop.load()]);
  await flower.rise();
  const song = step !== lesson.rescued && appearances <= 1 ? music.zimble.instance(renderer) : undefined;
  const lines = greeting(step, appearances);
  noteMeeting(step);
  await flower.speak(...lines);
  // Cleared only after his words: a player who breaks off hears Zimble's comment on a murderous run again.
  SAVE.flag.b.reset_zimble = false;
  if (step === lesson.rescued) {
    await flower.sink();
    return comeEarly();
  }
  const battleSong = await enterBox(step === lesson.none, song);
  flower.vanish();
  await content.amMorvena.load();
  const tune = await ambush(battleSong);
  battleSong?.stop();
  assets.unload();
  content.amLillop.unload();
  return comfort(tune);
}
