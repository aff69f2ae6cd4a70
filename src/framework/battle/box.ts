import { Graphics } from 'pixi.js';
import { ShaderFilter, shaders } from '#assets';
import { renderer } from '#game/core';
import { battleBox, LINE_GAP, line } from './box-state';
import { SOUL } from './heart-state';
import { battle } from './state';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** On the battle box: its opacity, where that isn't the battle's. */
    alpha?: number;
  }
}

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

const { bullets, front, lines } = battleBox;

/** Moves the contents against the box, so that they keep their place on the screen when the box moves. */
export function settleContents(): void {
  const { x, y } = battleBox.position;
  bullets.position.set(-x, -y);
  front.position.set(-x, -y);
}

/** How far inside the border the bullets end, in pixels of the canvas. */
const INSET = 1.25;

function fitClip(): void {
  const { position, rotation, size } = battleBox;
  const { uniforms } = clipFilter;
  const shake = renderer.layers.menu.container.position;
  uniforms.medX = 2 * position.x + shake.x;
  uniforms.medY = 2 * position.y + shake.y;
  uniforms.minX = uniforms.medX - size.x + INSET;
  uniforms.maxX = uniforms.medX + size.x - INSET;
  uniforms.minY = uniforms.medY - size.y + INSET;
  uniforms.maxY = uniforms.medY + size.y - INSET;
  // A 0, which a box on its side would give, tells the shader that nothing is turned.
  uniforms.rads = Math.PI / 2 - ((rotation.value % 360) * Math.PI) / 180 || 2 * Math.PI;
}

bullets.area = renderer.area;
bullets.filters = [clipFilter];

battleBox.on('pre-render', () => {
  battleBox.alpha.value = battleBox.metadata.alpha ?? battle.alpha.value;
  settleContents();
  fitClip();
});

const strings = new Graphics();
lines.container.addChild(strings);

lines.on('tick', () => {
  strings.visible = line.active;
  if (!line.active) return;
  lines.position.y = -battleBox.size.y / 2;
  scroll();
  strings.clear();
  for (let index = 0; index < line.amount(); index++) {
    const y = line.offset + index * LINE_GAP - 0.5;
    strings.moveTo(-line.width / 2, y).lineTo(line.width / 2, y);
  }
  strings.stroke({ color: 0x800080, width: 1 });
});

function scroll(): void {
  const { offset } = line;
  line.offset = (offset + line.loop + LINE_GAP) % LINE_GAP;
  if (Math.abs(line.offset - offset) > LINE_GAP / 2) line.iterations++;
}

front.on('tick', () => {
  if (!line.active || !line.sticky) return;
  SOUL.position.x += battleBox.position.x - line.pos.x;
  line.pos.x = battleBox.position.x;
});
