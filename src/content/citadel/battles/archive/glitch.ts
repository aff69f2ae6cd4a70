// A memory doesn't hold still, and everything around them slips along.
import { GlitchFilter, PixelateFilter } from 'pixi-filters';
import { KintarAnimationResources, type KintarImage, KintarImageUtils } from '#engine/assets';
import { FEET, KintarAnimation, type KintarObject, KintarSprite } from '#engine/scene';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { surround } from './haze';

const BURST = 6;
const between = { least: 20, span: 40 };
const slips = { least: 12, span: 12 };
const draw = ({ least, span }: typeof between) => least + Math.floor(span * Math.random());

/** Lets a thing slip along with the memory; the filters up to `keep` are its own. Gives what puts it back. */
export function glitcher(target: KintarObject, keep = 0): () => void {
  const { area, tint } = target;
  const filters = [...target.filters];
  const { figure } = battler.volatile[0];
  const follow = () => {
    target.filters = [...target.filters.slice(0, keep), ...battler.overlay.filters];
    target.tint = figure.tint;
  };
  target.area = renderer.area;
  target.on('tick', follow);
  return () => {
    target.off('tick', follow);
    Object.assign(target, { area, filters, tint });
  };
}

/** Makes the figure of a memory, which slips for a moment every second or two, in its own color. */
export function recall(look: KintarImage | KintarAnimationResources, color: number): KintarSprite {
  const figure =
    look instanceof KintarAnimationResources
      ? new KintarAnimation({ anchor: FEET, resources: look })
      : new KintarSprite({ anchor: FEET, frames: [look] });
  surround(figure, color);
  const isGentle = SAVE.flag.b.$option_epilepsy;
  const filters = [
    new GlitchFilter({ offset: isGentle ? 8 : 16, slices: 32 }),
    new PixelateFilter(isGentle ? 2 : 4),
  ] as const;
  const [slip] = filters;
  const tint = KintarImageUtils.gradient(0xffffff, color, 0.5);
  let left = 0;
  figure.on('tick', () => {
    const { overlay } = battler;
    const isSlipping = left < BURST;
    overlay.area = isSlipping ? renderer.area : undefined;
    overlay.filters = isSlipping ? [...filters] : [];
    if (isSlipping) {
      slip.refresh();
      figure.tint = tint;
    }
    if (left === 0) {
      left = draw(between);
      slip.offset = draw(slips) / (isGentle ? 2 : 1);
      figure.tint = undefined;
    }
    left--;
  });
  return figure;
}
