import { events, game, Hold } from '#game/core';
import { SAVE } from '#game/save';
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
    const hold = new Hold();
    events.fire('tick');
    await react(() => {
      hold.active = true;
    });
    events.fire('tick');
    hold.active = false;
  } else if (SAVE.data.n.bully > bully) {
    events.fire('tick');
  }
}
