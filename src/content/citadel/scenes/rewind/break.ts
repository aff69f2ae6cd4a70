// A heart that breaks in one of Zimble's rounds. Nothing is lost but the round.

import { content, music, sounds } from '#assets';
import { type KintarObject, KintarRectangle, KintarSprite } from '#engine/scene';
import { battler, createLastWords, dialogue_primitive, shardsOf } from '#framework';
import { atlas, game, keys, renderer } from '#game/core';
import { numbered } from '#game/texts';
import { hyper, hypervisor } from '../../battles';
import { citadelText } from '../../text';

/** Shows the end of the heart, and lets Zimble say something. The first time, all of it has to be heard. */
export async function breakHeart(isFirst: boolean): Promise<void> {
  const { layer } = hyper;
  const { color } = battler.SOUL.metadata;
  const tint = hyper.tints[color as keyof typeof hyper.tints];
  const position = battler.SOUL.position.clone();
  let rushed = false;
  // While `isFirst` holds, a press leaves this false. Otherwise one press sets it for good, so the
  // wait that is running ends and so does every later one.
  const rush = () => {
    rushed = !isFirst;
  };
  /** A player who has seen it may go on at once. */
  const wait = async (ms: number) => {
    const end = renderer.time + ms;
    await renderer.when(() => rushed || renderer.time >= end);
  };
  keys.interactKey.on('down', rush);

  // The negative y scale turns the picture over for every color but yellow.
  const broken = new KintarSprite({
    anchor: 0,
    frames: [content.ibuBossbreak],
    position,
    priority: 200_001,
    scale: { x: 0.5, y: color === 'yellow' ? 0.5 : -0.5 },
    tint,
  });
  // Setting the whole list drops whatever the shared layer still held, and puts black behind the
  // heart.
  layer.objects = [new KintarRectangle({ fill: 0, size: { x: 320, y: 240 } }), broken];
  renderer.attach('menu', layer);
  const crack = sounds.break.instance(renderer);
  await wait(1330);
  crack.stop();
  layer.detach(broken);
  if (!rushed) {
    layer.attach(...shardsOf(position, content.ibuBossshatter, tint));
    sounds.shatter.instance(renderer);
    await wait(650);
  }
  // Anybody who pressed the key during the 1330 or the 650 ms skips this. A press that comes later
  // shortens only the wait inside `mourn`; the lines are still typed.
  if (!rushed) await mourn(layer, isFirst, wait);
  keys.interactKey.off('down', rush);
  renderer.detach('menu', layer);
  // The layer belongs to `hyper` and outlives this call. `mourn` leaves its faded title in it, and
  // the black and the shards are there too, so it is emptied here.
  layer.objects = [];
}

async function mourn(layer: KintarObject, isFirst: boolean, wait: (ms: number) => Promise<void>): Promise<void> {
  const song = music.saved.instance(renderer);
  song.rate.value = 0.5;
  const title = new KintarSprite({ alpha: 0, frames: [content.ibuDefeat], position: { x: 57, y: 18 }, scale: 0.5 });
  layer.attach(title);
  void title.alpha.modulate(renderer, 1250, 1);
  await wait(650);
  const text = createLastWords();
  text.on('tick', () => {
    text.content = game.text;
  });
  layer.attach(text);
  atlas.switch('dialoguerBase');
  const lines = numbered(citadelText.a_citadel.hypertext, 'death', hypervisor.phase + 1);
  await dialogue_primitive(...lines.map(line => `<20>${isFirst ? '{*}' : ''}${line}`));
  atlas.switch(null);
  game.text = '';
  layer.detach(text);
  // Both fades last 1250 ms, and the song is stopped only after them, since stopping it sooner
  // would cut it off while it can still be heard.
  await Promise.all([song.gain.modulate(renderer, 1250, 0), title.alpha.modulate(renderer, 1250, 0)]);
  song.stop();
}
