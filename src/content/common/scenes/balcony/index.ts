// The end of the game: an evening on the balcony with Tavrin, Bimm and the double, a letter, and the title once more.
import { content, filters, inventories, music, soundMixer } from '#assets';
import { KintarValueLinked } from '#engine/core';
import { KintarSprite } from '#engine/scene';
import { KintarText } from '#engine/text';
import { antifreeze, fader, frontEnder, teleport } from '#framework';
import { game, Hold, keys, reload, renderer, rooms, typer } from '#game/core';
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';
import { fadeAway, saveEnding } from '../../stage';
import { isRescue } from '../../story/run';
import { Lake } from './lake';
import { showLetter } from './letter';
import { playTableau } from './tableau';
import { converse, takePlaces } from './talk';

const BALCONY = '_frontier8';
const NOWHERE = '';

const hearing = new KintarValueLinked(soundMixer.input.gain);
const clearScreen = () => renderer.clear('base', 'below', 'main', 'above', 'menu');

/** Plays the end of the game. If it was saved here, the story is over, and only the view is shown. */
export async function stepOntoBalcony(): Promise<void> {
  Hold.take();
  if (SAVE.data.s.room === BALCONY) {
    clearScreen();
    await showView();
    await returnToTitle();
    return;
  }
  const cast = takePlaces();
  await showView();
  await converse(cast);

  const hasLetter = SAVE.isCanon() && isRescue();
  const loadingCard = inventories.endAssets.load();
  await goDark(hasLetter ? inventories.realAssets.load() : loadingCard);
  if (hasLetter) {
    await showLetter();
    inventories.realAssets.unload();
    await antifreeze([loadingCard, renderer.pause(3000)]);
  }
  recordEnding();
  await showCard();
  void returnToTitle();
  await playTableau();
}

/** The view stays until the player presses a key, which leads back to the title. */
async function returnToTitle(): Promise<void> {
  await renderer.pause(6000);
  const hint = new KintarText({
    alpha: 0,
    anchor: 0,
    content: systemsText.general.landing1,
    fill: 0x7c88a0,
    fontFamily: content.fKorrisoft,
    fontSize: 8,
    position: { x: 160, y: 232 },
  });
  renderer.attach('menu', hint);
  void hint.alpha.modulate(renderer, 1000, 1);
  await keys.interactKey.on('down');
  await Promise.all([renderer.alpha.modulate(renderer, 1500, 0), hearing.modulate(renderer, 1500, 0)]);
  reload();
}

function showView(): Promise<void> {
  const view = new KintarSprite({
    area: renderer.area,
    filters: [filters.bloom],
    frames: [content.ieOrenthe],
    priority: -1000,
  });
  renderer.attach('below', view, new Lake());
  return fadeAway(fader({ alpha: 1 }), 3000, 'menu');
}

/** Picture and sound go, in the middle of a word if need be, and the game lets go of its world. */
async function goDark(loading: Promise<unknown>): Promise<void> {
  await Promise.all([renderer.alpha.modulate(renderer, 5000, 0), hearing.modulate(renderer, 5000, 0)]);
  clearScreen();
  typer.reset(true);
  game.music?.stop();
  inventories.lazyAssets.unload();
  const leaving = teleport(NOWHERE, 'down', 0, 0, { cutscene: true, fade: false, fast: true });
  await antifreeze([loading, leaving, renderer.pause(8000)]);
  rooms.of(NOWHERE).preload.unload();
  renderer.alpha.value = 1;
}

function recordEnding(): void {
  const { b: flags } = SAVE.flag;
  saveEnding(BALCONY, () => {
    flags.true_reset = true;
    if (SAVE.isCanon() && isRescue() && !flags.$svr) {
      flags.$svr = true;
      flags.$aster = false;
    }
  });
}

/** The title makes room for two more words. */
async function showCard(): Promise<void> {
  const title = new KintarSprite({ frames: [content.ieSplashForeground] });
  renderer.attach('menu', frontEnder.createBackground(), title);
  music.theend.instance(renderer);
  hearing.value = 1;
  await renderer.pause(1500);
  // Darkens the lower part of the title, where the double sits: they have been fetched. The scenes that follow play
  // there.
  for (const [step, depth] of [0.4, 0.45, 0.5, 0.6, 0.7, 1].entries())
    void fader({ position: { y: 130 + step * 6 } }).alpha.modulate(renderer, 1500, depth);
  await title.position.modulate(renderer, 1500, { y: -20 });
  const { end1, end2 } = systemsText.extra;
  const words = new KintarText({
    anchor: { x: 0 },
    content: isRescue() ? end1 : end2,
    fill: 0xffffff,
    fontFamily: content.fKorrisoft,
    fontSize: 8,
    position: { x: 160, y: 140 },
    scale: { x: 5, y: 4 },
  });
  renderer.attach('menu', words);
}
