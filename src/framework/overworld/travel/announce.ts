import { events, type GameEvents } from '#game/core';

/**
 * Fires an event of a room change, and completes when all that its handlers have begun is done. A handler that fails is
 * reported and holds up neither the others nor the change, which would leave the player in the dark.
 */
export async function announce<Name extends keyof GameEvents>(name: Name, ...args: GameEvents[Name]): Promise<void> {
  const turns = [...(events.events[name]?.handlers ?? [])].map(async handler =>
    Reflect.apply(typeof handler === 'function' ? handler : handler.listener, events, args),
  );
  await Promise.all(turns.map(turn => turn.catch(reportError)));
}
