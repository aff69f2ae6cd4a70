import { content } from '#assets';
import { KintarAnimation } from '#engine/scene';
import { instance, postSIGMA, world } from '#framework';
import { SAVE } from '#game/save';

/** Leaves the captain's house as the visit has left it. */
export function destroyHouse(): void {
  instance('main', 'f_nereth_door')?.destroy();
  const front = instance('main', 'f_nerethhouse')?.object.objects.find(part => part instanceof KintarAnimation);
  if (!front || front.resources === content.iooFNerethhouseWrecked) return;
  front.use(content.iooFNerethhouseWrecked);
  front.enable();
}

/** The mad dummy by the house has a cousin in the Outlands, and leaves when things go badly for him. */
export function despawnDummy(): void {
  const { b, n } = SAVE.data;
  if (n.kills_wastelands >= 16 || b.svr || world.runaway || b.a_state_wendimoop || b.killed_vexalon || postSIGMA())
    instance('main', 'f_dummynpc')?.destroy();
}
