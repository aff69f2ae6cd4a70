// A corridor that goes round two ways, and wants three things in a row.
import { partyShift } from '#content/common/party';
import { player } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { halcyraText } from '../../../text';
import { BACK, type Corridor, isSolved, loopOf } from './corridor';
import { usePanel } from './panel';
import { mindRounds } from './rounds';

const { story } = halcyraText.a_halcyra;

interface Stage {
  /** How many rounds it wants, to the left and up, counted from where the player has come in. */
  target: { x: number; y: number };
  blinks: number;
  /** The plot value that is set when the panel finds them right. */
  point: number;
  praise: () => string[];
}

const stages: readonly Stage[] = [
  { target: { x: 4, y: 1 }, blinks: 2, point: at.secondCorridor, praise: () => story.puzzleReaction2a },
  { target: { x: 7, y: -1 }, blinks: 2, point: at.secondCorridorHalf, praise: () => story.puzzleReaction2b },
  { target: { x: 5, y: -2 }, blinks: 3, point: at.secondCorridorEnd, praise: () => story.puzzleReaction2c },
];
const stage = () => stages.find(({ point }) => SAVE.data.n.plot < point) ?? stages[2];

const left = () => loopOf(second).offset ?? 0;
const addLeft = (count: number) => {
  loopOf(second).offset = left() + count;
};
/** The rounds upwards, which are kept in the save. */
const up = () => SAVE.data.n.state_halcyra_puzzle2os;
const addUp = (count: number) => {
  SAVE.data.n.state_halcyra_puzzle2os += count;
};

export const second: Corridor = {
  room: 'a_puzzle2',
  solvedAt: at.secondCorridorEnd,
  missing() {
    const { target } = stage();
    return [target.x - left(), target.y - up()];
  },
  courses: [
    { rounds: left, goBack: count => addLeft(-count), push: { x: BACK } },
    { rounds: up, goBack: count => addUp(-count), push: { y: BACK } },
    { rounds: () => -up(), goBack: addUp, push: { y: -BACK } },
  ],
  view: [160, 240],
  loopView: [160, 860],
  shift: -620,
  entry: { face: 'left', open: { x: 380, y: 240 }, loop: { x: 1000, y: 240 } },
};

const WIDTH = 300;
const HEIGHT = 240;

/** Sets the party back by a stretch where a corridor begins anew. Only to the right it ends, at the door. */
export function walkSecond(): unknown {
  if (isSolved(second)) return undefined;
  const step = { x: 0, y: 0 };
  if (player.y <= 120) {
    step.y = HEIGHT;
    addUp(1);
  } else if (player.y > 360) {
    step.y = -HEIGHT;
    addUp(-1);
  }
  if (player.x <= 670) {
    step.x = WIDTH;
    addLeft(1);
  } else if (player.x > 970 && left() > 0) {
    step.x = -WIDTH;
    addLeft(-1);
  }
  partyShift(step);
  // Until the player is at the door again, the camera sees no end there.
  renderer.region[1].x = left() > 0 ? Infinity : second.loopView[1];
  return mindRounds(second);
}

export const useSecond = usePanel(second, stage);
