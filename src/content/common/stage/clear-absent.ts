import type { RoomKey, Tag } from '#framework';
import { game, renderer } from '#game/core';
import type { LayerName } from '#game/records';
import { SAVE } from '#game/save';

/**
 * Who or what isn't in its room, by the tag that the room gives it, and why. Each area has such a table in its absent.ts.
 * A tag that several rooms use asks for the room.
 */
export type Absences = Readonly<Partial<Record<Tag, (room: RoomKey) => boolean>>>;

/** Takes those out of the present room who have a reason not to be there, until the player comes again. */
export function clearAbsent(absences: Absences): void {
  const isAbsent = (tag: Tag) => Object.hasOwn(absences, tag) && absences[tag]!(game.room);
  for (const [layer, { list }] of Object.entries(renderer.layers))
    renderer.detach(layer as LayerName, ...list.filter(({ metadata }) => metadata.tags?.some(isAbsent)));
}

/** For things that leave their room for good once the save has this mark: taken, or no longer needed. */
export const once = (mark: keyof typeof SAVE.data.b) => (): boolean => SAVE.data.b[mark];
