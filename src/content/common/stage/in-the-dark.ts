import { atlas } from '#game/core';

/** Plays a scene that speaks in the box at the bottom while darkness covers a battle: the box lies above it. */
export async function inTheDark<Result>(scene: () => Promise<Result>): Promise<Result> {
  const { objects } = atlas.navigators.of('dialoguerBottom');
  for (const object of objects) object.priority.value = 2001;
  atlas.switch('dialoguerBottom');
  const result = await scene();
  for (const object of objects) object.priority.value = 0;
  atlas.switch(null);
  return result;
}
