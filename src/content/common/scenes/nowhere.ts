import { content, context, music, sounds } from '#assets';
import { KintarDaemon } from '#engine/audio';
import { KintarAnimation } from '#engine/scene';
import { dialogue_primitive, fader, menuText, saver } from '#framework';
import { atlas, game, Hold, param, reload, renderer } from '#game/core';
import { commonText } from '../text';

/** A copy of a sound that the volume settings don't reach, since this is behind the game. */
const unmixed = ({ audio, gain, rate }: KintarDaemon, loop = false) =>
  new KintarDaemon(audio, { context, gain, loop, rate });

/**
 * The player has walked to the end of the room behind the game. Mythwright, a storyteller, sends them round to the
 * front.
 */
export async function meetStoryteller(): Promise<void> {
  Hold.take();
  const crash = unmixed(sounds.cymbal).instance(renderer);
  crash.gain.value *= 0.8;
  const light = fader({ fill: 0xffffff });
  await light.alpha.modulate(renderer, 5000, 1);
  crash.stop();
  light.fill = 0;
  await renderer.pause(1000);

  const song = unmixed(music.redacted, true).instance(renderer);
  const picture = new KintarAnimation({
    alpha: 0,
    anchor: { x: 0 },
    position: { x: 160, y: 31 },
    resources: content.ieStory,
  });
  const words = menuText(120, 336, () => game.text, {
    fontFamily: content.fKorrimono,
    fontSize: 16,
    spacing: { x: 1, y: 5 },
  });
  atlas.switch('dialoguerBase');
  renderer.attach('menu', picture, words);
  await picture.alpha.modulate(renderer, 500, 1);
  await dialogue_primitive(...Object.values(commonText._0).map(line => `<24>{*}{#p/mythwright}{#v/1}${line}`));
  await Promise.all([song.gain.modulate(renderer, 1000, 0), picture.alpha.modulate(renderer, 1000, 0)]);

  renderer.detach('menu', picture, words);
  song.stop();
  saver.time_but_real.stop();
  // This run is over, so the player chooses another.
  param('namespace');
  reload();
}
