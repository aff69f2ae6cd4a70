import type { KintarData } from './data';
import type { KintarImage } from './image';
import { KintarInventory } from './inventory';

export interface SheetRectangle {
  x: number;
  y: number;
  w: number;
  h: number;
}

export interface SheetFrame {
  /** The frame's place in the sheet image. */
  frame: SheetRectangle;
  /** How long the frame shows, in milliseconds. */
  duration: number;
  /** The place in the world of a room's picture; unused by other sheets. */
  spriteSourceSize: SheetRectangle;
}

/** A named run of frames, both ends included. */
export interface SheetTag {
  name: string;
  from: number;
  to: number;
}

/** What a sprite-sheet file says of its image. */
export interface SpriteSheet {
  frames: SheetFrame[];
  meta: { frameTags: SheetTag[] };
}

/** The frames of an animation: one image, and the sheet data that says where they lie in it. */
export class KintarAnimationResources extends KintarInventory<[KintarImage, KintarData<SpriteSheet>]> {
  constructor(
    readonly image: KintarImage,
    readonly data: KintarData<SpriteSheet>,
  ) {
    super(image, data);
  }
}
