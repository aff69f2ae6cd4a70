import type { PointLike } from '#engine/core';
import { type CharacterOptions, type CharacterPreset, KintarCharacter } from '#engine/scene';
import { renderer } from '#game/core';
import type { Facing, LayerName } from '#game/records';

/** Brings somebody into the room. With null as the layer they are made but not shown. */
export function character(
  key: string,
  preset: CharacterPreset,
  position: PointLike,
  face: Facing,
  options: Partial<CharacterOptions> = {},
  layer: LayerName | null = 'main',
): KintarCharacter {
  const somebody = new KintarCharacter({ face, key, position, preset, ...options });
  if (layer) {
    renderer.attach(layer, somebody);
    // Without this, their picture would come only with the next tick, and flicker where they take somebody's place.
    somebody.tick();
  }
  return somebody;
}

/** Everybody who is in the room. */
export const fetchCharacters = (): KintarCharacter[] =>
  renderer.layers.main.list.filter(object => object instanceof KintarCharacter);
