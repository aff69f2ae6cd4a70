// How much of Vexalon's shield is left, at the upper edge of the screen.

import { content, filters } from '#assets';
import { FEET } from '#engine/scene';
import { KintarText } from '#engine/text';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { halcyraText } from '../../text';
import { showNotes } from './vars';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** On Vexalon's container: the sign that tells the state of his shield. */
    ti?: ShieldSign;
  }
}

const HEIGHT = 16;

export class ShieldSign extends KintarText {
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
    const [host] = battler.volatile;
    const tell = () => {
      const left = Math.max(1 - showNotes(host).ap, 0);
      this.content = halcyraText.b_opponent_vexalon2.shieldIndicator.replace('$(x)', `${Math.ceil(left * 100)}`);
      if (left === 0) this.fill = 0x3f3f3f;
      else if (left < 1 / 4) this.fill = 0xff0000;
    };
    tell();
    this.on('tick', tell);
  }

  /** Comes down into view. */
  async ex(): Promise<void> {
    renderer.attach('menu', this);
    await this.position.modulate(renderer, 400, { y: HEIGHT });
  }

  /** Makes room. */
  async re(): Promise<void> {
    await this.position.modulate(renderer, 400, { y: 0 });
    renderer.detach('menu', this);
  }
}
