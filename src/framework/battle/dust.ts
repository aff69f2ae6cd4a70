import type { KintarSprite } from '#engine/scene';

export interface DustOptions {
  /** The pixels that go in a tick. */
  rate?: number;
  /** Which colours turn to dust; white by default. */
  filter?: (color: number) => boolean;
  /** Called whenever rows of the picture have gone, with their number. */
  handler?: ((rows: number) => void) | null;
}

/** Turns a sprite to dust from the top down. */
export async function vaporize(_sprite: KintarSprite, _options: DustOptions = {}): Promise<void> {}
