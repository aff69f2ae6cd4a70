// What happens in the overworld, for the scenes that listen.
import type { PlainPoint } from '#engine/core';
import type { RoomKey } from '#game/core/room-keys';
import type { Facing } from '#game/records';

declare module '#game/core/events' {
  interface GameEvents {
    /** The player has moved. A handler that answers true takes the tick: no trigger and no "tick" come after it. */
    step: [];
    /** The player stands on a trigger, on every tick, or examines something. */
    script: [name: string, ...args: string[]];
    /** The player could walk on this tick. Also comes after every change of room and every battle. */
    tick: [];

    // A change of room, in this order. "teleport-pre" waits for everything that its handlers begin.
    'teleport-start': [from: RoomKey, to: RoomKey];
    'teleport-pre': [from: RoomKey, to: RoomKey];
    /** The new room is there, and the player has to be put into it. */
    'teleport-update': [face: Facing, position: PlainPoint];
    /** The room can be dressed: it stands complete, behind a dark screen. */
    teleport: [from: RoomKey, to: RoomKey];

    /** The speaker's mouth opens. */
    talk: [];
    shut: [];
  }
}
