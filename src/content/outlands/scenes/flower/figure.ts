/*
 * Shows a talking picture at the player's x as it stood when the object was made. Moves change
 * only alpha and one animated height, and a tick handler turns that height into a swaying y. The
 * caller loads the sheet before calling rise, then lets it speak, and ends with sink or with
 * vanish alone.
 */
import { content } from '#assets';
import { sayBelow } from '#content/common/stage';
import { KintarValue } from '#engine/core';
import { FEET, KintarAnimation } from '#engine/scene';
import { player, sineWaver } from '#framework';
import { renderer, speech } from '#game/core';

const RISE = 800;
const HEIGHT = 140;

/** Zimble, where he comes up before the child. */
export class Flower {
  readonly #picture = new KintarAnimation({
    alpha: 0,
    anchor: FEET,
    position: { x: player.x },
    priority: -1,
    resources: content.iocZimbleMain,
  });
  readonly #height = new KintarValue(0);

  constructor() {
    const start = renderer.time;
    this.#picture.on('tick', () => {
      const height = this.#height.value;
      // Once risen, the picture sways between 140 and 145, since the range moves along with the
      // height.
      this.#picture.position.y = sineWaver(start, 2500, height, height + 5);
    });
  }

  async rise(): Promise<void> {
    await renderer.pause(450);
    renderer.attach('main', this.#picture);
    await Promise.all([
      this.#picture.alpha.modulate(renderer, RISE, 0, 1),
      this.#height.modulate(renderer, RISE, HEIGHT, HEIGHT, HEIGHT),
    ]);
  }

  async speak(...lines: string[]): Promise<void> {
    speech.targets.add(this.#picture);
    await sayBelow(...lines);
    speech.targets.delete(this.#picture.reset());
  }

  async sink(): Promise<void> {
    await Promise.all([
      this.#picture.alpha.modulate(renderer, RISE, 1, 1, 0),
      this.#height.modulate(renderer, RISE, HEIGHT, HEIGHT, 0),
    ]);
    this.vanish();
  }

  vanish(): void {
    renderer.detach('main', this.#picture);
    // Another appearance needs a fresh load first.
    content.iocZimbleMain.unload();
  }
}
