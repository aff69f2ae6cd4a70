import { events, game } from '#game/core';
import { SAVE } from '#game/save';
import { battle } from '../../battle/state';
import { world } from './world';

/** What happens in a room when somebody has died there. Calling `hold` keeps the player still until it is over. */
export type RoomReaction = (hold: () => void) => unknown;

/** Lets the present room react to the battle that has begun, once it is over. */
export async function roomReaction(table: Readonly<Record<string, RoomReaction>>): Promise<void> {
  const react = table[game.room];
  if (!react) return;
  const { bully } = SAVE.data.n;
  const kills = world.trueKills;
  await events.on('battle-exit');
  if (world.trueKills > kills) {
    const before = battle.encounter_state;
    let held = false;
    events.fire('tick');
    await react(() => {
      held ||= before.movement;
      before.movement = false;
    });
    events.fire('tick');
    if (held) game.movement = true;
  } else if (SAVE.data.n.bully > bully) {
    events.fire('tick');
  }
}
