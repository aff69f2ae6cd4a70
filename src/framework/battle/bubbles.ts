import type { PointLike } from '#engine/core';
import { KintarObject, type Style } from '#engine/scene';

/** Makes a speech bubble. What is left out comes from whoever speaks. */
export type BubbleFactory = (
  fontFamily?: () => Style['fontFamily'],
  fontSize?: () => number,
  content?: () => string,
) => KintarObject;

const bubble: BubbleFactory = () => new KintarObject();

export const bubbles = {
  dummy: bubble,
  sullimoop: bubble,
  sullimoop2: bubble,
  zimble: bubble,
  zimble2: bubble,
  vxo: bubble,
  vxophone: bubble,
};

/** How the speech of opponents sways; a ghost's does it more slowly. */
export const generic_magic = '{@swirl=0.75/-1.5/12}';
export const ghost_magic = '{@swirl=0.75/-1.2/15}';

/** An opponent says the lines. Unless the menu is kept, the keys go on with them. */
export async function monster(
  _keepMenu: boolean,
  _position: PointLike,
  _bubble: BubbleFactory,
  ..._lines: string[]
): Promise<void> {}
