// In this fight nobody dies. The heart breaks as it would anywhere else, and then it doesn't.
import { content, sounds } from '#assets';
import { KintarMath, type PlainPoint } from '#engine/core';
import { KintarAnimation, KintarSprite } from '#engine/scene';
import { battler, dialogue_primitive, fader, menuText, quickshadow } from '#framework';
import { atlas, game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { citadelText } from '../../../text';
import type { TavrinTurn } from './turn';

/** What covers everything, and what is seen on it. */
const layers = { black: 200_000, heart: 200_001, words: 200_002, white: 2_000_000 };

/** Breaks the heart and mends it. The screen is still white when this is done, and clears by itself. */
export async function refuse(turn: TavrinTurn): Promise<void> {
  const { flag } = SAVE;
  battler.hpboost.reset();
  flag.n.pacifist_marker_gameover++;
  const black = fader({ alpha: 1, priority: layers.black });
  await renderer.pause(100);
  turn.end();
  turn.hush();
  sounds.hurt.stop();
  renderer.shake.task?.();
  renderer.shake.value = 0;
  const restart = stopMusic();

  const heart = await breakAndMend();
  if (flag.n.pacifist_marker_gameover_refused++ === 0) await tellWhy();

  const white = fader({ fill: 0xffffff, priority: layers.white });
  await white.alpha.modulate(renderer, 500, 1);
  renderer.detach('menu', black, heart);
  restart();
  void white.alpha.modulate(renderer, 500, 0).then(() => renderer.detach('menu', white));
}

/** Stops the song of the battle, until the function that it gives is called. */
function stopMusic(): () => void {
  const song = battler.music;
  const source = song?.source;
  if (!song || !source) return () => {};
  const { loop, loopEnd, loopStart } = source;
  song.stop();
  return () => {
    const { daemon } = song;
    const next = daemon.instance(renderer, 0, true);
    if (next.source) Object.assign(next.source, { loop, loopEnd, loopStart });
    next.gain.value = 0;
    void next.gain.modulate(renderer, 300, daemon.gain);
    battler.music = next;
  };
}

/** One light for each friend, in the colors that they wear. */
const friends = [0x6fb7ff, 0xffd76f, 0xff9a4a, 0x5fe39a, 0xbfe6ff, 0xe79aff];
const FAR = 100;

/**
 * The friends, behind the player or in Tavrin, don't just look on: lights come from all sides, and press the halves
 * together.
 */
function callLights(heart: PlainPoint, ms: number): () => void {
  const start = renderer.time;
  const lights = friends.map((tint, index) => {
    const light = new KintarSprite({
      anchor: 0,
      frames: [content.ibbStardrop],
      priority: layers.heart,
      spin: 8,
      tint,
    });
    const move = () => {
      const way = Math.min((renderer.time - start) / ms, 1);
      const place = KintarMath.ray((360 / friends.length) * index + 240 * way, FAR * (1 - way ** 2));
      light.position.set(heart.x + place.x, heart.y + place.y);
      light.alpha.value = Math.min(3 * way, 1);
    };
    move();
    return light.on('tick', () => {
      move();
      quickshadow(light, { divisor: 1.2, opacity: 0.5 * light.alpha.value, minimum: 0.05 }).tint = tint;
    });
  });
  renderer.attach('menu', ...lights);
  return () => renderer.detach('menu', ...lights);
}

/** A star shows that the heart beats again. */
async function shine(position: PlainPoint): Promise<void> {
  const star = new KintarSprite({
    alpha: 0.8,
    anchor: 0,
    frames: [content.ibbGalaxystar],
    position,
    priority: layers.black + 0.5,
    scale: 0.1,
    spin: 2,
    tint: 0xffb0b0,
  });
  renderer.attach('menu', star);
  await Promise.all([star.scale.modulate(renderer, 1400, 2.5, 2.5), star.alpha.modulate(renderer, 1400, 0)]);
  renderer.detach('menu', star);
}

async function breakAndMend(): Promise<KintarSprite> {
  const look = { anchor: 0, position: battler.SOUL.position, priority: layers.heart, scale: 0.5 } as const;
  const whole = new KintarAnimation({ ...look, resources: content.ibuSOUL });
  const broken = new KintarSprite({ ...look, frames: [content.ibuBreak] });
  renderer.attach('menu', whole);
  await renderer.pause(660);

  renderer.detach('menu', whole);
  renderer.attach('menu', broken);
  sounds.break.instance(renderer);
  await renderer.pause(1330);
  const start = renderer.time;
  const offset = broken.offsets[0];
  broken.on('tick', () => {
    const force = (2 * (renderer.time - start)) / 1330;
    offset.set(force * (Math.random() - 0.5), force * (Math.random() - 0.5));
  });
  const dim = callLights(whole.position, 1330);
  await renderer.pause(1330);
  dim();

  renderer.detach('menu', broken);
  renderer.attach('menu', whole);
  sounds.break.instance(renderer);
  sounds.heal.instance(renderer);
  void shine(whole.position);
  await renderer.pause(1000);
  return whole;
}

async function tellWhy(): Promise<void> {
  const words = menuText(120, 156, () => game.text, {
    fontFamily: content.fKorrimono,
    fontSize: 16,
    priority: layers.words,
    spacing: { x: 1, y: 5 },
  });
  renderer.attach('menu', words);
  atlas.switch('dialoguerBase');
  await dialogue_primitive(citadelText.b_opponent_tavrin.refuse);
  atlas.switch(null);
  renderer.detach('menu', words);
}
