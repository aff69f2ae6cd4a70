import { instance, instances, player, sineWaver, teleporter, temporary, world } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { hornkin } from '../party';
import { figure, sides } from '../pictures';
import { Flight } from '../sky/flight';

/** Where the child stands: alone in the middle, or beside the one who sleeps. */
const alone = { x: 160, y: 120 };
const beside = { x: 240, y: 151 };

/** A ship on its way from the outpost, with nobody at the controls. */
export function boardShip(): void {
  teleporter.movement = false;
  temporary(new Flight(), 'base');
  if (!SAVE.data.b.water) instance('below', 'sippy')?.destroy();
  for (const follower of [player, hornkin]) follower.alpha.value = 0;

  const { down } = figure(sides('Tamsel'));
  down.position.set(world.genocide ? beside : alone);
  temporary(down, 'main');
  if (!world.genocide) {
    for (const thing of [...instances('main', 'hornlad'), ...instances('above', 'hearts')]) thing.destroy();
    return;
  }
  for (const { object } of instances('above', 'hearts')) {
    object.area = renderer.area;
    object.scale.set(0.5);
    object.on('tick', () => {
      object.offsets[0].y = sineWaver(0, 4000, -1, 1, object.x / 320);
    });
  }
}
