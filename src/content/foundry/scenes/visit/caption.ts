import { content } from '#assets';
import { KintarRectangle } from '#engine/scene';
import { KintarText } from '#engine/text';
import { renderer } from '#game/core';

/** A line at the edge of the screen that tells what there is to do, or what Nereth shouts meanwhile. */
export class Caption extends KintarRectangle {
  readonly #words = new KintarText({
    anchor: 0,
    fill: 0xffffff,
    fontFamily: content.fKorrisoft,
    fontSize: 16,
    position: { x: 160, y: 12 },
    stroke: -1,
  });

  constructor(words: string, y = 216) {
    super({ alpha: 0.8, fill: 0, position: { y }, size: { x: 320, y: 24 }, stroke: -1 });
    this.attach(this.#words);
    this.say(words);
    renderer.attach('menu', this);
  }

  say(words: string, fill = 0xffffff): void {
    this.#words.content = words;
    this.#words.fill = fill;
  }

  remove(): void {
    renderer.detach('menu', this);
  }
}
