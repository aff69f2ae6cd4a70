// What Nereth, the captain, says before a turn.
import { KintarUtils, type Provider } from '#engine/core';
import { foundryText } from '../../text';

const text = foundryText.b_opponent_nereth;

/** Each verse: its letter, and the turns from which on it matters whether the player strikes. */
const verses = [undefined, ['A', 5], ['B', 6], ['C', 8]] as const;

/**
 * The name of Nereth's lines for a turn; `isMerciful` says whether it began without a blow, `streak` how many in a row
 * did.
 */
function speechOf(phase: number, turn: number, isMerciful: boolean, streak: number): keyof typeof text {
  if (phase === 0) return `tutorial${(turn + 1) as 1}`;
  if (phase === 4) return 'turnTalkD';
  if (phase === 5) return `determination${(turn + 1) as 1}`;
  const [letter, fight] = verses[phase]!;
  const key = `turnTalk${letter as 'A'}${(turn + 1) as 6}` as const;
  if (turn < fight) return key as 'turnTalkA1';
  return `${key}${(phase === 1 && turn === fight ? isMerciful : streak > 1) ? 'b' : 'a'}`;
}

export const linesFor = (...turn: Parameters<typeof speechOf>): string[] =>
  KintarUtils.provide(text[speechOf(...turn)] as Provider<string[]>);
