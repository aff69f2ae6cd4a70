// In the dark, the hearts of the guests come round the player's.
import { content } from '#assets';
import { KintarMath } from '#engine/core';
import { KintarAnimation, KintarObject, KintarRectangle } from '#engine/scene';
import { renderer, typer } from '#game/core';
import { hyper } from '../../battles';
import { hear } from './hear';

/** The colors by their voices, the first being the player's own. */
const colors = ['red', 'cyan', 'orange', 'blue', 'purple', 'green', 'yellow'] as const;

const CENTRE = { x: 160, y: 140 };
const ORBIT = { x: 74, y: 44 };

/** Lets some of the guests speak, by their voices. Whoever speaks shines. */
export async function confer(voices: readonly number[], ...lines: string[]): Promise<void> {
  let speaker = 0;
  const listen = (cue: string) => {
    if (cue.startsWith('p/')) speaker = 0;
    if (cue.startsWith('v/')) speaker = Number(cue.slice(2));
  };
  const hearts = [0, ...voices].map((voice, index) => {
    const heart = new KintarAnimation({
      active: true,
      alpha: 0,
      anchor: 0,
      position: CENTRE,
      resources: content.ibcZimbleHeart1,
      tint: hyper.tints[colors[voice]],
    });
    heart.on('tick', () => {
      const isHeard = voice === speaker;
      heart.alpha.value += ((isHeard ? 1 : 0.45) - heart.alpha.value) / 6;
      const size = (isHeard ? 1.15 + 0.1 * KintarMath.wave(renderer.time / 700) : 0.8) - heart.scale.x;
      heart.scale.set(heart.scale.x + size / 6);
      if (index === 0) return;
      const angle = (index / voices.length) * 360 + renderer.time / 60 - 90;
      heart.position.set(
        CENTRE.x + ORBIT.x * Math.cos((angle * Math.PI) / 180),
        CENTRE.y + ORBIT.y * Math.sin((angle * Math.PI) / 180),
      );
    });
    return heart;
  });
  const dark = new KintarObject({
    objects: [new KintarRectangle({ fill: 0, size: { x: 320, y: 240 } }), ...hearts],
  });
  renderer.attach('menu', dark);
  typer.on('header', listen);
  await renderer.pause(800);
  await hear(...lines);
  typer.off('header', listen);
  renderer.detach('menu', dark);
}
