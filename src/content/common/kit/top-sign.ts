import { content, filters } from '#assets';
import { FEET } from '#engine/scene';
import { KintarText } from '#engine/text';
import { renderer } from '#game/core';

const HIDDEN = { y: 0 };
const SHOWN = { y: 16 };

/**
 * A few words at the upper edge of the screen, which come down into view and go up again. They are fastest in view, so that
 * one sign can come as another goes: they are never read through each other.
 */
export class TopSign extends KintarText {
  constructor() {
    super({
      anchor: FEET,
      area: { height: 60, width: 640, x: 0, y: 0 },
      fill: 0xffffff,
      filters: [filters.outline],
      fontFamily: content.fKorrisoft,
      fontSize: 16,
      position: { x: 160 },
      priority: 1,
      stroke: -1,
    });
  }

  async comeDown(): Promise<void> {
    renderer.attach('menu', this);
    await this.position.modulate(renderer, 400, HIDDEN, HIDDEN, SHOWN);
  }

  async goUp(): Promise<void> {
    await this.position.modulate(renderer, 400, HIDDEN, HIDDEN, HIDDEN);
    renderer.detach('menu', this);
  }
}
