import { dialogue_primitive } from '#framework';
import { atlas, renderer } from '#game/core';

/** Ends a story on a dark screen, in the place where its legend was told. */
export async function endLegend(line: string): Promise<void> {
  const [, words] = atlas.navigators.of('frontEnd').objects;
  atlas.switch('dialoguerBase');
  renderer.attach('menu', words);
  await dialogue_primitive(line);
  renderer.detach('menu', words);
  atlas.switch(null);
}
