// Behind the throne room lies the ship, and a player who goes aboard doesn't come back.
import { content, inventories, music } from '#assets';
import { hornkinTrue } from '#content/common';
import { beyondEdge, currentMusic, held, type Scenes, say, wait } from '#content/common/stage';
import { isRescue } from '#content/common/story/run';
import { choicer, oops, player } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { citadelText } from '../../text';
import { rollCredits } from '../credits';
import { meetInHangar } from './hangar';

const text = citadelText.a_citadel.story;

/** Asks a question whose first answer is to stay. */
async function wantsToStay(question: string[]): Promise<boolean> {
  await say(...question);
  return choicer.result === 0;
}

function stepBack(): void {
  player.face = 'left';
  player.position.x -= 3;
}

/** Asks the player again, since somebody would stay behind. */
async function leaveSomebody(): Promise<boolean> {
  for (const question of [text.finaltext2, text.finaltext3]) {
    await wait(2000);
    if (await wantsToStay(question())) return false;
  }
  renderer.alpha.value = 0;
  SAVE.data.b.ufokinwotm8 = true;
  music.reunited.stop();
  oops();
  await wait(3000);
  return true;
}

async function leaveSoftly(): Promise<void> {
  const song = currentMusic();
  await Promise.all([renderer.alpha.modulate(renderer, 3000, 0), song?.gain.modulate(renderer, 3000, 0)]);
  song?.stop();
  if (!isRescue()) return;
  renderer.detach('main', hornkinTrue);
  inventories.svrAssets.unload();
}

/** The last door, in which the player stands to decide, is at the very edge of the room. */
const DOORSTEP = 28;

/** Whether the player leaves. The screen is dark then. */
async function decide(): Promise<boolean> {
  if (await wantsToStay(text.finaltext1())) return false;
  if (!SAVE.data.b.oops && !isRescue()) return leaveSomebody();
  await leaveSoftly();
  return true;
}

async function depart(): Promise<void> {
  if (!(await beyondEdge(decide, DOORSTEP))) return stepBack();
  if (!isRescue()) content.amReunited.unload();
  await meetInHangar();
  await rollCredits();
}

export const departure = { final_frontier: held(depart) } satisfies Scenes;
