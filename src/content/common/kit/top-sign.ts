import { content, filters } from '#assets';
import { FEET } from '#engine/scene';
import { KintarText } from '#engine/text';
import { renderer } from '#game/core';

/** A few words at the upper edge of the screen, which come down into view and go up again. */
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
    await this.position.modulate(renderer, 400, { y: 16 });
  }

  async goUp(): Promise<void> {
    await this.position.modulate(renderer, 400, { y: 0 });
    renderer.detach('menu', this);
  }
}
