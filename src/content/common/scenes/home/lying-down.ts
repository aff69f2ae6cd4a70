import { content, music, ShaderFilter, shaders } from '#assets';
import { KintarValue } from '#engine/core';
import { type KintarObject, KintarSprite } from '#engine/scene';
import { antifreeze, directionalInput, player } from '#framework';
import { game, renderer } from '#game/core';
import { tagged } from '../../stage/tags';

/** The vision covers all that stands in the room, but for the two who see it. */
const VISION = 99_999;

/** The player lies on the floor beside the ghost for as long as they like. If they keep still, the room goes away. */
export async function lieDown(ghost: KintarObject): Promise<void> {
  const loading = content.amSullichords.load();
  await player.walk(renderer, 3, { y: 200 });
  await renderer.pause(350);
  player.face = 'down';
  await antifreeze([loading, renderer.pause(1250)]);

  ghost.priority.value = VISION + 2;
  player.priority.value = VISION + 1;
  const getUp = stretchOut();
  await renderer.pause(500);

  const vision = prepareVision();
  let lying = true;
  renderer.pause(7000).then(() => lying && vision.rise());
  await renderer.pause(3000);
  await directionalInput();
  lying = false;
  getUp();
  await vision.end();
  content.amSullichords.unload();
  await renderer.pause(1000);
  ghost.priority.value = player.priority.value = 0;
}

/** Turns the player onto their back, and gives what stands them up again. */
function stretchOut(): () => void {
  player.face = 'right';
  const { anchor } = player.sprite;
  anchor.y = 0;
  player.rotation.value = -90;
  player.position.y -= 5;
  return () => {
    anchor.y = 1;
    player.rotation.value = 0;
    player.position.y += 5;
    player.face = 'up';
  };
}

/** The old world, wavering, and slow chords, ready to take the place of the room and its birds. */
function prepareVision() {
  const depth = new KintarValue();
  const room = [renderer.layers.below.list[0], ...tagged('plant1'), ...tagged('plant2')];
  const birds = game.music?.gain.value ?? 0;
  const chords = music.sullichords.instance(renderer);
  chords.rate.value = chords.gain.value = 0;

  const waver = new ShaderFilter(shaders.waver, { widthBottom: 1 / 40, widthTop: 1 / 40 });
  const picture = new KintarSprite({
    alpha: 0,
    area: renderer.area,
    filters: [waver],
    frames: [content.ieHomeworld],
    position: renderer.resolve({ x: 0, y: 0 }),
    priority: VISION,
    scale: 0.5,
  });
  const blend = () => {
    for (const { alpha } of room) alpha.value = 1 - depth.value;
    picture.alpha.value = depth.value;
    chords.gain.value = 0.8 * depth.value;
    game.music?.gain.set(birds * (1 - depth.value));
    waver.uniforms.phase += 0.0025;
  };
  renderer.attach('main', picture.on('tick', blend));

  return {
    rise() {
      chords.rate.value = 1;
      depth.modulate(renderer, 7000, 1);
    },
    async end() {
      await depth.modulate(renderer, 2500 * depth.value, 0);
      blend();
      chords.stop();
      renderer.detach('main', picture);
    },
  };
}
