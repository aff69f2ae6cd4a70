import { SAVE } from '#game/save';
import { at } from '#game/story';

/** What becomes final when the child leaves the Outlands. */
export function compat(): void {
  const { n } = SAVE.data;
  n.kills_wastelands = Math.min(n.kills, 16);
  n.plot = at.outlandsEnd;
  SAVE.storage.dimboxA.add('glove');
}
