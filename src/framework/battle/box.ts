import { ShaderFilter, shaders } from '#assets';
import { battleBox } from './box-state';

/** Hides the bullets outside the box. */
export const clipFilter = new ShaderFilter(shaders.clipper);

/** The edges of the battle box, its middle and its size. */
export const box = {
  get x() {
    return battleBox.position.x;
  },
  get y() {
    return battleBox.position.y;
  },
  get sx() {
    return battleBox.size.x;
  },
  get sy() {
    return battleBox.size.y;
  },
  get x1() {
    return box.x - box.sx / 2;
  },
  get x2() {
    return box.x + box.sx / 2;
  },
  get y1() {
    return box.y - box.sy / 2;
  },
  get y2() {
    return box.y + box.sy / 2;
  },
};

/** Puts the box where a battle begins. */
export function reposition(width = 282.5): void {
  battleBox.position.set(160, 160);
  battleBox.size.set(width, 65);
}
