import { content, musicMixer, soundMixer } from '#assets';
import { KintarInventory } from '#engine/assets';
import { KintarRenderer } from '#engine/scene';
import { events, game, keys, reload, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { saver } from '../../run/saver';
import { world } from '../../run/world';
import { battle } from '../state';
import { breakHeart } from './heart-break';
import { showTitle } from './title';
import { hearVoice } from './voice';

/** The screen of a lost game. Nothing of the game itself is left by then. */
export type Stage = KintarRenderer<'menu'>;

/** The player has died: the game starts again from the last save. This never ends, unless the death is called off. */
export async function defeat(): Promise<void> {
  if (!game.active) return;
  if (battle.avert) {
    battle.avert = false;
    return;
  }
  game.active = game.input = false;
  const isFirst = SAVE.flag.n._deaths++ === 0;
  SAVE.flag.b._died = true;
  const { archive } = world;
  const song = archive ? content.asWind : content.amGameover;
  const assets = new KintarInventory(
    ...[content.asBreak, content.asShatter, archive ? content.avNarrator : content.avOrvald],
    ...[content.fKorrimono, content.ibuBreak, content.ibuDefeat, content.ibuShatter, content.ibuSOUL],
  );
  assets.name = 'deathAssets';
  const [loading, tuning] = [assets.load(), song.load()];
  const place = battle.SOUL.position.clone();

  const stage = await clearScreen();
  // A player who has seen this before may go on at once.
  if (!isFirst) keys.interactKey.on('down', restart);
  await breakHeart(stage, place, loading);
  await Promise.all([tuning, stage.pause(650)]);
  const end = showTitle(stage, song);
  await stage.pause(650);
  keys.interactKey.off('down', restart);
  await hearVoice(stage, isFirst);
  await end();
  await stage.pause(1000);
  restart();
  await stage.pause(Infinity);
}

function restart(): void {
  keys.interactKey.off('down', restart);
  saver.time_but_real.stop();
  reload(true);
}

/** Throws away what is seen and heard, and opens an empty screen. */
async function clearScreen(): Promise<Stage> {
  renderer.canvas.remove();
  await renderer.pause(100);
  renderer.stop();
  for (const mixer of [soundMixer, musicMixer]) mixer.input.disconnect();
  const stage: Stage = new KintarRenderer({
    auto: false,
    height: 480,
    layers: { menu: ['fixed'] },
    scale: 2,
    width: 640,
    wrapper: '#wrapper',
  });
  events.fire('game-over', stage);
  stage.start();
  return stage;
}
