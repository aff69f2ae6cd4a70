import { world } from '#framework';
import { SAVE } from '#game/save';
import { haveManyDiedHere, isKillingRoute } from '../story/run';

/** On the killing route, or when many have died here, the survivors leave the area. Tells whether anybody did. */
export function evacuate(area: 'brumewick' | 'foundry' | 'wastelands'): boolean {
  if (!isKillingRoute() && !haveManyDiedHere()) return false;
  const { population } = world;
  for (let left = population; left > 0; left--) {
    world.bully();
    SAVE.data.n[`evac_${area}`]++;
  }
  return population > 0;
}
