import { atlas } from '#game/core';

/** Above whatever covers a battle. */
const ABOVE = 2001;

/** Plays a scene that speaks, and asks, in the box at the bottom while darkness covers a battle: the box lies above it. */
export async function inTheDark<Result>(scene: () => Promise<Result>): Promise<Result> {
  const objects = ['dialoguerBottom', 'choicer'].flatMap(menu => atlas.navigators.of(menu).objects);
  const priorities = objects.map(({ priority }) => priority.value);
  for (const { priority } of objects) priority.value += ABOVE;
  atlas.switch('dialoguerBottom');
  const result = await scene();
  for (const [index, { priority }] of objects.entries()) priority.value = priorities[index];
  atlas.switch(null);
  return result;
}
