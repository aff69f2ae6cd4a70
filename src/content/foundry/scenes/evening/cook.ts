// Torvash, the owner of the bar, fetches what has been ordered. Nobody knows which way he goes.
import { content } from '#assets';
import { fillOut, pictureOf, thinOut } from '#content/common/stage';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { instance } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';

const PACE = 1.5;
/** How far back Torvash goes before he is gone. */
const BACK = 70;

/** What the player has ordered. */
export const dish = () => (SAVE.data.b.fryz ? content.iooFFries : content.iooFBurger);

const keeper = () => instance('main', 'g_torvash')?.object;

export class Cook {
  readonly #figure = new KintarAnimation({ anchor: FEET, priority: -999, resources: content.iocTorvashUp });
  readonly #home = { x: keeper()!.x + 11.5, y: keeper()!.y - 20 };

  /** Torvash turns round once more, as if he had forgotten something, and is gone. */
  async leave(): Promise<void> {
    const figure = this.#figure;
    keeper()!.alpha.value = 0;
    figure.position.set(this.#home);
    renderer.attach('main', figure);
    await this.#walk(BACK);
    figure.use(content.iocTorvashDown);
    await renderer.pause(600);
    await thinOut(figure);
    figure.alpha.value = 0;
  }

  /** Torvash is back, with a plate on his head. */
  async comeBack(): Promise<void> {
    const figure = this.#figure;
    const plate = new KintarSprite({ anchor: FEET, frames: [dish()] });
    plate.on('tick', () => {
      plate.position.y = figure.index % 2 ? -22 : -23;
    });
    figure.attach(plate);
    await fillOut(figure);
  }

  /** Torvash puts the plates down, one for each of them. */
  async serve(): Promise<void> {
    const figure = this.#figure;
    await this.#walk(this.#home.y);
    renderer.detach('main', figure);
    keeper()!.alpha.value = 1;
    const { object: plates } = instance('main', 'foodz')!;
    plates.alpha.value = 1;
    for (const plate of plates.children as KintarSprite[]) {
      plate.frames = [dish()];
      plate.alpha.value = 1;
    }
  }

  async #walk(y: number): Promise<void> {
    const figure = this.#figure.enable();
    const start = figure.y;
    await figure.position.modulate(renderer, (Math.abs(y - start) / PACE / 30) * 1000, { x: figure.x, y });
    figure.reset();
  }
}

/** Lets Torvash stand still while something is more important, and go on polishing. */
export const polish = (isBusy: boolean): unknown => {
  const figure = keeper();
  return figure && (isBusy ? pictureOf(figure).enable() : pictureOf(figure).reset());
};
