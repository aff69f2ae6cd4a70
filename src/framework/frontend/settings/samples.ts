// Small figures on which the player sees what a setting does.
import { content } from '#assets';
import { KintarAnimation, KintarSprite } from '#engine/scene';
import { SAVE } from '#game/save';

const { b } = SAVE.flag;

/** The player, with those that trail behind in fancy graphics. */
const runners = [0.064, 0.16, 0.4, 1].map((alpha, index) => {
  const runner = new KintarAnimation({ active: true, position: { x: 210 + 10 * index, y: 94.5 } });
  return runner.on('tick', () => {
    const gait = b.$option_running ? content.iocTamselRunRight : content.iocTamselRight;
    if (runner.resources !== gait) runner.use(gait);
    runner.alpha.value = alpha === 1 || b.$option_fancy ? alpha : 0;
  });
});

/** In the colors of the battle figures. */
const mole = new KintarSprite({ frames: [content.ibcPobbetBody], position: { x: 270, y: 99.5 }, scale: 0.5 });

/** Flickers, unless the player has asked for less of it. */
const face = new KintarAnimation({ active: true, position: { x: 270, y: 16 }, scale: 0.5 });
face.on('tick', () => {
  const torn = !b.$option_epilepsy && Math.random() < 0.05;
  const mood = torn ? content.idcZimbleBroken : content.idcZimbleNice;
  if (face.resources !== mood) face.use(mood);
});

export const createSamples = () => [...runners, mole, face];
