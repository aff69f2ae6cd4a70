import { instances, postSIGMA, world } from '#framework';
import { SAVE } from '#game/save';
import { showSpire } from '../stage/sky';
import { wakeStarflowers } from '../stage/starflowers';

const GREY = 0x999999;

/** What rooms get when the player comes in, those of other areas too, before the scenes of the room begin. */
export function dressRoom(_from: string, to: string): void {
  showSpire(to);
  wakeStarflowers();
  const tint = world.genocide || SAVE.data.b.svr || postSIGMA() ? GREY : undefined;
  for (const layer of ['below', 'main'] as const)
    for (const { object } of instances(layer, 'darkable')) object.tint = tint;
}
