// Words in the dark before the title, from Zimble or a voice without a face.
import { content } from '#assets';
import { updateName } from '#content/common';
import { wait } from '#content/common/stage';
import { KintarInventory } from '#engine/assets';
import { KintarAnimation } from '#engine/scene';
import { KintarText } from '#engine/text';
import { dialogue_primitive, frontEnder, saver, sineWaver } from '#framework';
import { atlas, game, init, renderer, speech } from '#game/core';

export type Say = (lines: string[]) => Promise<void>;

/** Shows what is being said, in large letters on the bare screen. */
export function genRLD(): KintarText {
  const text = new KintarText({
    fill: 0xffffff,
    fontFamily: content.fDotumChe,
    fontSize: 18,
    position: { x: 48.5, y: 62.5 },
    spacing: { x: -4, y: 2.5 },
    stroke: -1,
  });
  return text.on('tick', () => {
    text.content = game.text;
  });
}

/** Lets somebody speak to the player, by their name, before the title, which doesn't tell its legend then. */
export async function speak(play: (say: Say) => Promise<void>): Promise<void> {
  saver.time_but_real.active = true;
  const loading = frontEnder.menuMusicResource.audio.load();
  init();
  frontEnder.nostory = true;
  updateName();
  const text = genRLD();
  renderer.attach('menu', text);
  atlas.switch('dialoguerBase');
  await play(async lines => {
    await dialogue_primitive(...lines);
    game.text = '';
  });
  atlas.switch(null);
  renderer.detach('menu', text);
  await Promise.all([loading, wait(2000)]);
  saver.time_but_real.active = false;
}

const LOW = 260;
const HIGH = 160;

/** The same for Zimble, the flower, who comes up from below. `face` is the one that he has at first. */
export const speakAsFlower = (face: number, play: (say: Say) => Promise<void>): Promise<void> =>
  speak(async say => {
    const assets = new KintarInventory(content.idcZimbleRegret, content.avZimble1, content.avZimble2);
    assets.name = 'regretAssets';
    await Promise.all([assets.load(), wait(1500)]);
    const flower = new KintarAnimation({
      anchor: 0,
      index: face,
      position: { x: 160, y: LOW },
      resources: content.idcZimbleRegret,
    });
    flower.on('tick', () => {
      flower.offsets[0].y = sineWaver(0, 2500, 0, 5);
    });
    renderer.attach('menu', flower);
    speech.emoters.zimble = flower;
    await flower.position.modulate(renderer, 800, { y: HIGH }, { y: HIGH }, { y: HIGH });
    await wait(1500);
    await play(say);
    await flower.position.modulate(renderer, 800, { y: HIGH }, { y: LOW }, { y: LOW });
    renderer.detach('menu', flower);
    assets.unload();
  });
