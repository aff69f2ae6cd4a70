// In the dark, the hearts of the six sleepers come round the player's.
import { content } from '#assets';
import { atCues } from '#content/common/stage';
import { KintarMath } from '#engine/core';
import { KintarAnimation, KintarObject, KintarRectangle } from '#engine/scene';
import { renderer } from '#game/core';
import { hyper } from '../../battles';
import { hear } from './hear';

/** The colors by their voices, the first being the player's own. */
const colors = ['red', 'cyan', 'orange', 'blue', 'purple', 'green', 'yellow'] as const;

const CENTER = { x: 160, y: 140 };
/**
 * Half the width and half the height of the ellipse: around the center, the guests keep between x
 * 86 and 234 and between y 96 and 184.
 */
const ORBIT = { x: 74, y: 44 };

/** Everybody is there until `end` is called. The one who speaks shines. */
class Circle {
  readonly #hearts: readonly KintarAnimation[];
  readonly #dark: KintarObject;
  /**
   * A voice, not a place in `#hearts`. It starts at 0, so the player's heart shines until a cue
   * names somebody else.
   */
  #speaker = 0;

  constructor(readonly voices: readonly number[]) {
    this.#hearts = [0, ...voices].map((voice, index) => this.#heart(voice, index));
    this.#dark = new KintarObject({
      objects: [new KintarRectangle({ fill: 0, size: { x: 320, y: 240 } }), ...this.#hearts],
    });
    renderer.attach('menu', this.#dark);
  }

  /**
   * An arrow function, because `confer` hands it over without its object. The cue `v/3` makes
   * voice 3 the speaker, whose heart is blue; a cue with another beginning changes nothing.
   */
  readonly listen = (cue: string): void => {
    if (cue.startsWith('p/')) this.#speaker = 0;
    if (cue.startsWith('v/')) this.#speaker = Number(cue.slice(2));
  };

  #heart(voice: number, index: number): KintarAnimation {
    const heart = new KintarAnimation({
      active: true,
      alpha: 0,
      anchor: 0,
      position: CENTER,
      resources: content.ibcZimbleHeart1,
      tint: hyper.tints[colors[voice]],
    });
    heart.on('tick', () => {
      const isHeard = voice === this.#speaker;
      // Each tick covers a sixth of what is left, so a change of speaker fades softly: from 0, a
      // silent heart goes to 0.075 first and nears 0.45.
      heart.alpha.value += ((isHeard ? 1 : 0.45) - heart.alpha.value) / 6;
      const size = (isHeard ? 1.15 + 0.1 * KintarMath.wave(renderer.time / 700) : 0.8) - heart.scale.x;
      heart.scale.set(heart.scale.x + size / 6);
      if (index === 0) return;
      // In degrees. The guests are spread evenly, 60 apart if there are six, and all drift by one
      // degree in 60 ms, which makes a full round in 21.6 seconds. The player's heart has returned
      // above and stays in the middle.
      const angle = (index / this.voices.length) * 360 + renderer.time / 60 - 90;
      heart.position.set(
        CENTER.x + ORBIT.x * Math.cos((angle * Math.PI) / 180),
        CENTER.y + ORBIT.y * Math.sin((angle * Math.PI) / 180),
      );
    });
    return heart;
  }

  end(): void {
    renderer.detach('menu', this.#dark);
  }
}

/** Lets some of the guests speak, by their voices. */
export async function confer(voices: readonly number[], ...lines: string[]): Promise<void> {
  const circle = new Circle(voices);
  try {
    await renderer.pause(400);
    await atCues(circle.listen, () => hear(...lines));
  } finally {
    // The constructor has already attached the circle, so it has to be taken off even when the
    // speech fails.
    circle.end();
  }
}
