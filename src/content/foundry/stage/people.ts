import { characters } from '#content/common';
import type { PlainPoint } from '#engine/core';
import { FEET, type KintarCharacter, type Metadata } from '#engine/scene';
import { character, type Tag } from '#framework';
import { events, renderer } from '#game/core';
import type { Facing } from '#game/records';

interface Post {
  position: PlainPoint;
  face?: Facing;
  /** What the player gets to hear; nothing from those who are on their way. */
  talk?: Metadata;
  size?: PlainPoint;
  tag?: Tag;
}

/** Lets a figure stand in the way, and answer, until the player leaves the room. */
export function post(
  who: keyof typeof characters,
  { face = 'down', position, size = { x: 20, y: 5 }, tag, talk }: Post,
): KintarCharacter {
  const somebody = character(who, characters[who], position, face, {
    anchor: FEET,
    metadata: talk && { ...talk, tags: tag ? [tag] : [] },
    size,
  });
  void events.on('teleport').then(() => renderer.detach('main', somebody));
  return somebody;
}
