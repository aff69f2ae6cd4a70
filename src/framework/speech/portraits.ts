import { KintarRegistry } from '#engine/core';
import { KintarSprite } from '#engine/scene';

/** Portraits that texts call by name. */
export const portraits = new KintarRegistry<string, KintarSprite>(new KintarSprite());
