/**
 * What Vexalon has in store for his guest: the program of the last show. Each turn has a set piece of its own, in a
 * file of that name. When the program is over, he repeats what went well.
 */
import { content, inventories } from '#assets';
import { brez, Turn } from '#content/common';
import { hasGoneOnKilling, hasTessopTurnedAway } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import { battler } from '#framework';
import { renderer, rng } from '#game/core';
import { kitAssets } from '../kit';
import { beams } from './beams';
import { ambushes, bombs } from './bombs';
import { curtains } from './curtain';
import { disco } from './disco';
import { gates, minefield } from './gates';
import { hearts, heartsHard } from './heart';
import { hops, hopsHard, hopsHardest } from './hops';
import { intermission } from './intermission';
import { kicks, kicksHard } from './kicks';
import { gunners, kisses, parasols } from './kisses';
import { plainPieces } from './plain';
import { quiz } from './quiz';
import { rewind } from './rewind';
import { scissors } from './scissors';
import type { Piece, Show } from './score';

export type { Show } from './score';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** On the first opponent's container: the pieces that the audience has just seen. */
    recent?: number[];
  }
}

/** What has to be loaded before the show. */
export const showAssets = new KintarInventory(
  inventories.exAssets,
  kitAssets,
  content.asBell,
  content.ibbLightning,
  content.ibbScissors,
);

/** From the first turn on. */
const program: readonly Piece[] = [
  kicks,
  curtains,
  gates,
  hops,
  quiz,
  hearts[0],
  disco(1250),
  disco(1000),
  bombs(5, 1500, 2.5),
  bombs(9, 1250, 3),
  parasols,
  hearts[1],
  kisses,
  rewind(4),
  rewind(5),
  beams(14, 600, 3),
  beams(20, 800, 4),
  hearts[2],
];

/** The program for a player who has gone on killing. */
const hardProgram: readonly Piece[] = [
  kicksHard,
  minefield,
  minefield,
  hopsHard,
  hopsHardest,
  heartsHard[0],
  disco(1250),
  disco(1000),
  ambushes(3, 3500, 14, 1000, 500),
  ambushes(4, 3000, 10, 750, 250),
  gunners,
  heartsHard[1],
];

/** The turns that are worth repeating. */
const encores = [8, 10, 11, 13, 17];
const hardEncores = [3, 5, 8, 10, 11];

/**
 * Which turn of the program a turn brings. After its end every sixth shows Vexalon's heart, and nothing comes back at
 * once.
 */
export function pieceOf(turn: number, recent: readonly number[], isHard: boolean): number {
  if (turn <= (isHard ? hardProgram : program).length) return turn;
  if (turn % 6 === 0) return ((turn - 1) % 12) + 1;
  const choice = isHard ? hardEncores : encores;
  let piece = choice[rng.pattern.int(choice.length)];
  while (recent.includes(piece)) piece = choice[rng.pattern.int(choice.length)];
  return piece;
}

/** The box closes in, slower and slower. */
function shrink(): () => void {
  const { size } = battler.box;
  const squeeze = () => {
    size.y -= size.y > 40 ? 2 / 15 : size.y > 20 ? 1 / 15 : size.y > 10 ? 1 / 30 : 0;
  };
  renderer.on('tick', squeeze);
  return () => void renderer.off('tick', squeeze);
}

/** One turn of the last show. A player who only meets Vexalon's first form again is shown something plain. */
export async function vexalon2(show?: Show): Promise<void> {
  const turn = new Turn(0, ['battle-exit']);
  if (!show) {
    const piece = plainPieces[rng.pattern.int(plainPieces.length)];
    await brez(piece.width, 65);
    await turn.follow(piece.steps);
    return;
  }
  const isHard = hasGoneOnKilling();
  // Vexalon means it, and without his cables even more.
  if (isHard) battler.stat.monsteratk.modifiers.push(['add', show.isLast ? 6 : 2, 1]);
  const recent = (battler.volatile[0].container.metadata.recent ??= []);
  const index = pieceOf(show.number, recent, isHard);
  recent.push(index);
  if (recent.length > 3) recent.shift();
  if (index === 0) {
    await renderer.pause(450);
    return;
  }
  // Nobody brings tea to a player who has gone too far.
  const isBreak = show.number === 11 && !isHard && !hasTessopTurnedAway();
  const { height = 65, steps, width } = isBreak ? intermission : (isHard ? hardProgram : program)[index - 1];
  await brez(width, height);
  const putAway = show.cuts ? scissors(show.turn) : undefined;
  const widen = isHard ? shrink() : undefined;
  await turn.follow(steps, show);
  await putAway?.();
  widen?.();
  show.clear?.();
}
