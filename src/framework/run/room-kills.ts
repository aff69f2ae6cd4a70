import { KintarUtils } from '#engine/core';
import { SAVE } from '#game/save';

/** The kills in each room, for reading and writing. Every change is at once part of the run's data. */
export function roomKills(): Record<string, number> {
  const kills = KintarUtils.parse<Record<string, number>>(SAVE.data.s.room_kills, {});
  return new Proxy(kills, {
    get: (_, room) => (typeof room === 'string' && Object.hasOwn(kills, room) ? kills[room] : 0),
    set(_, room, count) {
      kills[String(room)] = count;
      SAVE.data.s.room_kills = KintarUtils.serialize(kills);
      return true;
    },
  });
}
