import { dialogue_primitive } from '#framework';
import { atlas, game, renderer } from '#game/core';
import { hyper } from '../../battles';

/** Types lines where nobody has a box, over all that is seen. */
export async function hear(...lines: string[]): Promise<void> {
  atlas.switch('dialoguerBase');
  renderer.attach('menu', hyper.text);
  await dialogue_primitive(...lines);
  renderer.detach('menu', hyper.text);
  game.text = '';
  atlas.switch(null);
}
