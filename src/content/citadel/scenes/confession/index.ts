// On the last road a gentle player is told who has been talking all the time, as long as there is something to ask for.
import { held, say } from '#content/common/stage';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { citadelStates } from '../../states';
import { isPastAsking } from '../../story';
import { citadelText } from '../../text';
import { lengthenRoad, paveRoad } from './long-road';
import { murmur } from './murmur';

const { epilogue } = citadelText.a_citadel.truetext;

/** In the first part the child finds out who speaks, in the fifth they are asked for something. */
const STANDING = [1, 5];
const REQUEST = 5;

const isOpen = () => {
  const { b, n } = SAVE.data;
  return !b.oops && !b.svr && n.plot >= at.fieldOpen && n.narrator_monologue < epilogue.length && !isPastAsking();
};

/** The next part begins at its mark. What follows the request needs none. */
export async function confess(mark: number): Promise<void> {
  const road = citadelStates.room('c_road3');
  if (road.listening || !isOpen() || mark <= SAVE.data.n.narrator_monologue) return;
  SAVE.data.n.narrator_monologue = mark;
  const lines = epilogue[mark - 1]();
  if (STANDING.includes(mark)) {
    await held(() => say(...lines))();
    if (mark === REQUEST) await confess(REQUEST + 1);
    return;
  }
  road.listening = true;
  await lengthenRoad(murmur(...lines));
  road.listening = false;
}

/** The road is as long as the tale. */
export const prepareRoad = () => isOpen() && paveRoad();
