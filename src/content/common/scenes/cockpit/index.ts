import { inventories, sounds } from '#assets';
import { antifreeze, credits, fader, instances, player, sineWaver, temporary } from '#framework';
import { game, Hold, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { loneFlight } from '#game/story';
import { hornkin } from '../../party';
import { figure, sides } from '../../pictures';
import { Flight } from '../../sky/flight';
import { saveEnding } from '../../stage/save-ending';
import { isKillingRoute } from '../../story/run';
import { hearKing } from './message';

/** Where Tamsel stands: alone in the middle, or beside Tavrin, who sleeps. */
const alone = { x: 160, y: 120 };
const beside = { x: 240, y: 151 };

/** The ending for a player who flies alone: nobody says anything. */
async function flyAway(): Promise<void> {
  const loading = inventories.splashAssets.load();
  await renderer.pause(4000);
  fader({ alpha: 1 });
  sounds.noise.instance(renderer);
  game.music?.stop();
  await renderer.pause(2000);
  await antifreeze([loading, renderer.pause(0)]);
  saveEnding('_cockpit', () => {
    SAVE.flag.n.lv20 = loneFlight.over;
    SAVE.flag.b.true_reset = true;
  });
  await credits();
}

/** A ship on its way from the outpost, with nobody at the controls. */
export function boardShip(): void {
  Hold.take();
  const flight = temporary(new Flight(), 'base');
  for (const follower of [player, hornkin]) follower.alpha.value = 0;

  // After that ending the cockpit is empty.
  if (!isKillingRoute() && SAVE.flag.n.lv20 >= loneFlight.over) return;

  const { down } = figure(sides('Tamsel'));
  down.position.set(isKillingRoute() ? beside : alone);
  temporary(down, 'main');
  if (!isKillingRoute()) {
    void flyAway();
    return;
  }
  for (const { object } of instances('above', 'hearts')) {
    object.area = renderer.area;
    object.scale.set(0.5);
    object.on('tick', () => {
      object.offsets[0].y = sineWaver(0, 4000, -1, 1, object.x / 320);
    });
  }
  void hearKing(flight);
}
