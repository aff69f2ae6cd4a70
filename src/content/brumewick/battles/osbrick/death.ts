// A blow that Osbrick can't take. His head has always been loose.
import { sounds } from '#assets';
import { battler, shake } from '#framework';
import { events, renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { brumewickText } from '../../text';
import { figureOf } from './figure';

const text = brumewickText.b_opponent_osbrick;

/**
 * The blow in strike is dealt with noVaporize and noVictory, so the vanishing, the EXP and the
 * exit are all done here.
 */
export async function die(entry: BattleEntry): Promise<void> {
  const figure = figureOf(entry);
  const { head } = figure;
  await renderer.pause(350);
  await figure.say(text.death1());
  await renderer.pause(350);

  // The head stays in the air while the body goes.
  await battler.vaporize(figure, {
    handler(rows) {
      // Y grows downwards, so subtracting lifts the head.
      head.position.y -= rows;
    },
  });
  // Read only now, since the handler has moved the head. From y -100 it would rise to -130 and
  // then drop to -25, ending 10 further right.
  const { x, y } = head.position;
  await head.position.modulate(renderer, 1000, { x: x + 5, y: y - 30 }, { x: x + 10, y: y + 75 });
  sounds.landing.instance(renderer);
  void shake(2, 750);
  await renderer.pause(650);
  await figure.say(text.death2(), { x: 190, y: 90 });
  await renderer.pause(650);
  SAVE.data.n.exp += 200;
  SAVE.data.n.state_brumewick_osbrick = outcome.brumewick_osbrick.killed;
  await battler.vaporize(head.picture, { rate: 1 });
  await renderer.pause(1000);
  events.fire('exit');
}
