// A corridor that goes round one way: up.
import { partyShift } from '#content/common/party';
import { player } from '#framework';
import { at } from '#game/story';
import { halcyraText } from '../../../text';
import { BACK, type Corridor, isSolved, loopOf } from './corridor';
import { usePanel } from './panel';
import { mindRounds } from './rounds';

/**
 * Keeps count of the rounds walked in the first corridor. `walkFirst` moves the party back by one
 * length at either edge and changes the stored offset by one. The panel and `mindRounds` both read
 * that offset through `first`.
 */
const { story } = halcyraText.a_halcyra;

/** The rounds that the panel wants. */
const puzzle1target = 7;

const rounds = () => loopOf(first).offset ?? 0;
const add = (count: number) => {
  loopOf(first).offset = rounds() + count;
};

export const first: Corridor = {
  room: 'a_puzzle1',
  solvedAt: at.firstCorridor,
  missing: () => [puzzle1target - rounds()],
  courses: [{ rounds, goBack: count => add(-count), push: { y: BACK } }],
  view: [540, 540],
  loopView: [160, 160],
  shift: 340,
  entry: { face: 'up', open: { x: 500, y: 490 }, loop: { x: 160, y: 490 } },
};

const LENGTH = 200;

export function walkFirst(): unknown {
  if (isSolved(first)) return undefined;
  // At y 180 the shift lands on 380, which the test below (above 380) does not catch, so one
  // crossing counts once. From 381 it lands on 181, again outside both tests.
  if (player.y <= 180) {
    partyShift({ y: LENGTH });
    add(1);
  } else if (player.y > 380 && rounds() > 0) {
    partyShift({ y: -LENGTH });
    add(-1);
  }
  return mindRounds(first);
}

export const useFirst = usePanel(first, () => ({
  blinks: 3,
  point: at.firstCorridor,
  praise: () => story.puzzleReaction1,
}));
