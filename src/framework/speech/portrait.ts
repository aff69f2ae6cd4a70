import { Graphics } from 'pixi.js';
import { KintarObject } from '#engine/scene';
import { speech } from '#game/core';

const SIZE = 66;

/** The light that falls behind a face from a little above its middle: a ring within a ring, on the dark. */
const light = { ground: 0x00182a, rings: [[32, 0x00263f] as const, [21, 0x00364d] as const], y: -6 };

/** A frame with the light in it, in steps of whole pixels like all pictures. */
function createFrame(): Graphics {
  const edge = SIZE / 2;
  const frame = new Graphics().rect(-edge, -edge, SIZE, SIZE).fill(0x47526b);
  frame.rect(1 - edge, 1 - edge, SIZE - 2, SIZE - 2).fill(light.ground);
  for (const [radius, color] of light.rings) {
    for (let y = Math.max(1 - edge, light.y - radius); y < light.y + radius; y++) {
      const half = Math.round(Math.sqrt(radius ** 2 - (y + 0.5 - light.y) ** 2));
      frame.rect(-half, y, 2 * half, 1);
    }
    frame.fill(color);
  }
  return frame;
}

/**
 * Shows the face of the present speaker. Of several portraits, only the one on the screen ticks, and so holds the face.
 */
export class Portrait extends KintarObject {
  readonly #frame = createFrame();

  override draw(): void {
    this.show(speech.state.face?.frame() ? this.#frame : undefined);
  }

  override tick(): void {
    const { face } = speech.state;
    if (face ? face.parent !== this : this.children.length > 0) this.objects = face ? [face] : [];
    super.tick();
  }
}
