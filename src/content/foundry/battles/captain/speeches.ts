// What Nereth, the captain, says before a turn.
import { KintarUtils, type Provider } from '#engine/core';
import { numbered } from '#game/texts';
import { foundryText } from '../../text';

const text = foundryText.b_opponent_nereth;

/** Each verse: its letter, and the turns from which on it matters whether the player strikes. */
const verses = [undefined, ['A', 5], ['B', 6], ['C', 8]] as const;

/** Nereth's lines for a turn, or several to choose from; `isMerciful` says whether it began without a blow, `streak` how many in a row did. */
export function linesFor(phase: number, turn: number, isMerciful: boolean, streak: number): string[] | string[][] {
  return KintarUtils.provide(speech() as Provider<string[] | string[][]>);

  function speech() {
    if (phase === 0) return numbered(text, 'tutorial', turn + 1);
    if (phase === 4) return text.turnTalkD;
    if (phase === 5) return numbered(text, 'determination', turn + 1);
    const [letter, fight] = verses[phase]!;
    const isGentle = phase === 1 && turn === fight ? isMerciful : streak > 1;
    return numbered(text, `turnTalk${letter}`, turn + 1, turn < fight ? '' : isGentle ? 'b' : 'a');
  }
}
