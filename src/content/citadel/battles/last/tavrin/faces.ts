// How Tavrin looks, by the number that his texts give: which head, which body, and which of it moves.
import { content } from '#assets';
import type { KintarAnimationResources } from '#engine/assets';
import { SAVE } from '#game/save';
import { trueEnding } from '#game/story';
import { azBullyHitCount } from '../checkpoint';

interface Look {
  head: KintarAnimationResources;
  /** The picture of the head that is held; without one it moves. */
  frame?: number;
  body?: KintarAnimationResources;
}

const { ibcTavrinFullbody1: proud, ibcTavrinFullbody2: shaken, ibcTavrinFullhead: head } = content;
const { ibcTavrinFullheadShaker1: strained, ibcTavrinFullheadShaker2: tearful } = content;
const { ibcTavrinHyperhead: flaming, ibcTavrinHypersob: sobbing, ibcTavrinHypersobex: screaming } = content;

const boy: readonly Look[] = [
  ...[0, 1, 2].map(frame => ({ body: proud, frame, head })),
  { body: proud, frame: 0, head: strained },
  { body: proud, frame: 0, head: tearful },
  { body: shaken, head: strained },
  { body: shaken, head: tearful },
];

const comet: readonly Look[] = [
  ...Array.from({ length: 12 }, (_, frame) => ({ frame, head: flaming })),
  { head: sobbing },
  { head: sobbing },
  { head: screaming },
];

export const lookOf = (isHyper: boolean, index: number): Look | undefined => (isHyper ? comet : boy)[index];

/** Tavrin's face at the beginning of each of his turns. */
const turns = [0, 6, 2, 2, 0, 0, 3, 4, 2, 3, 1, 1, 2, 5];
/** Tavrin's face by the number of blows that have hit him, for a player who came to hit. */
const blows = [0, 0, 0, 1, 6, 7, 10, 11];

/** Tavrin's face where the fight is taken up again: the first stage that is still to come tells it. */
const stages: readonly (readonly [before: number, index: number | (() => number)])[] = [
  [trueEnding.sky, () => turns[Math.min(SAVE.flag.n.pacifist_marker_turns, turns.length - 1)]],
  [trueEnding.skyTalk, 0],
  [trueEnding.secondAttack, 2],
  [trueEnding.secondTalk, 5],
  [trueEnding.thirdAttack, 1],
  [trueEnding.heartBroken, 4],
  [trueEnding.found, () => blows[azBullyHitCount()] ?? 0],
  [trueEnding.thirdPlea, 1],
  [trueEnding.fourthPlea, 9],
  [trueEnding.fifthPlea, 7],
  [trueEnding.sixthPlea, 8],
  [trueEnding.breakdown, 3],
  [trueEnding.last, 9],
  [Infinity, 11],
];

export function faceNow(): number {
  const [, index] = stages.find(([before]) => SAVE.flag.n.pacifist_marker < before)!;
  return typeof index === 'number' ? index : index();
}
