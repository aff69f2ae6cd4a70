import { content, sounds } from '#assets';
import { KintarNavigator } from '#engine/input';
import { KintarSprite } from '#engine/scene';
import { atlas, game, renderer, typer } from '#game/core';
import { systemsText } from '#game/texts';
import { addMenu } from '../../widgets/add-menu';
import { createBackground } from '../../widgets/backdrop';
import { menuText } from '../../widgets/menu-text';
import { lampUntil } from '../lamp';
import { firstMenu, frontEnd } from '../state';
import { light } from './legend';
import { menuLoader } from './loading';

const prompt = menuText(240, 358, () => systemsText.general.landing1, {
  fill: 0x808080,
  fontFamily: content.fCryptOfTomorrow,
  fontSize: 8,
});

const landing = new KintarNavigator({
  next: firstMenu,
  objects: [createBackground(), new KintarSprite({ frames: [content.ieSplashForeground] }), prompt],
});
addMenu('frontEndLanding', landing);

landing.on('from', land);
landing.on('to', () => atlas.detach(renderer, 'menu', 'frontEndLanding'));

/** The legend fades away, and the title falls into the silence. Left alone, it gives way to the legend again. */
async function land(): Promise<void> {
  game.input = false;
  prompt.alpha.value = 0;
  typer.reset(true);
  game.text = '';
  const title = Promise.all([menuLoader, frontEnd.menuMusicResource.audio.load()]);
  await Promise.all([frontEnd.introMusic?.gain.modulate(renderer, 1000, 0), light.modulate(renderer, 1000, 0)]);
  // On a slow line, a player who skips the legend gets here before the title has loaded.
  await lampUntil(title);
  game.input = true;
  frontEnd.introMusic?.stop();
  frontEnd.introMusic = null;
  frontEnd.impactNoise = sounds.impact.instance(renderer);
  atlas.detach(renderer, 'menu', 'frontEnd');
  atlas.attach(renderer, 'menu', 'frontEndLanding');

  await renderer.pause(3000);
  prompt.alpha.value = 1;
  await renderer.pause(16000);
  if (atlas.target !== 'frontEndLanding') return;
  frontEnd.index = 1;
  frontEnd.scroll.task?.();
  frontEnd.scroll.value = 0;
  atlas.switch('frontEnd');
}
