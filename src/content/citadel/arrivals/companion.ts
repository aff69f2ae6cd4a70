import { content } from '#assets';
import { type Arrivals, together } from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { leaveCity, listen, toldRooms } from '../scenes/companion';
import { armaloop } from '../stage';

/** The city has heard who comes. */
async function raiseAlarm(): Promise<void> {
  const { b, n } = SAVE.data;
  if (!isKillingRoute() || n.plot >= at.kingWalks) return;
  n.plot = at.kingWalks;
  b.armaloop = true;
  await content.amApproach.load();
  void armaloop();
}

/** Tavrin, where the player walks through an emptied city with him. */
export const companion: Arrivals = together(
  { c_courtyard: leaveCity, c_elevator1: raiseAlarm },
  Object.fromEntries(toldRooms.map(room => [room, () => listen(room)])),
);
