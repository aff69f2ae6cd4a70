// In the streets the light turns through all colors, once a minute.
import { HslAdjustmentFilter } from 'pixi-filters';
import { saver } from '#framework';
import { renderer } from '#game/core';

const GREEN = 120;

export const hueshifter = {
  active: false,
  /** A glaze over the stone, so thin that lamps keep their own light. */
  filter: new HslAdjustmentFilter({ alpha: 0.3, colorize: true, hue: 0, lightness: 0.12, saturation: -0.25 }),
  rooms: [
    'c_start',
    'c_road1',
    'c_elevator1',
    'c_pacing',
    'c_courtyard',
    'c_alley',
    'c_story',
    'c_elevator2',
    'c_road2',
  ],
  /** Green is thinnest, since warm windows turn olive under it. */
  ticker(): void {
    const { filter } = hueshifter;
    filter.hue = ((saver.time / 5 + 180) % 360) - 180;
    filter.alpha = 0.3 - 0.2 * Math.max(0, Math.cos(((filter.hue - GREEN) * Math.PI) / 180));
  },
  /** Begins in the first street, and ends behind the last. */
  enter(room: string): void {
    const { filter, rooms, ticker } = hueshifter;
    const isStreet = rooms.includes(room);
    if (isStreet === hueshifter.active) return;
    hueshifter.active = isStreet;
    renderer.layers.below.container.filters = isStreet ? [filter] : [];
    if (isStreet) renderer.on('tick', ticker);
    else renderer.off('tick', ticker);
  },
};
