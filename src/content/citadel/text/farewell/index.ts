// Tavrin's farewell, and waking up.
import { haveAllFled } from '#content/common/story/run';
import { beaten } from './beaten';
import { others, sad10, sad11, talks } from './saved';

type Talk = keyof typeof beaten;

const gentle = { ...talks, sad10 };

/** Each of Tavrin's talks has two sides, by how the fight was won. */
const byOutcome = Object.fromEntries(
  (Object.keys(beaten) as Talk[]).map(talk => [talk, () => (haveAllFled() ? beaten : gentle)[talk]()]),
) as Record<Talk, () => string[]>;

export const farewell = { story: { ...byOutcome, ...others, sad11 } };
