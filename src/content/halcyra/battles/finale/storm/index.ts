/**
 * Vexalon in his armor, against a player who has killed everybody else: a storm. The heart is orange, and its blasts
 * turn away what comes. His shield breaks by the pieces of it that the heart catches meanwhile.
 */
import { content } from '#assets';
import { brez, Turn } from '#content/common';
import { KintarInventory } from '#engine/assets';
import { Vow } from '#engine/core';
import { battler, calcLVX, mechanics } from '#framework';
import { rng } from '#game/core';
import { SAVE } from '#game/save';
import { kitAssets } from '../kit';
import { showNotes } from '../vars';
import { arms, assault, landing, meteors, rockets } from './barrage';
import { breakShield } from './break-shield';
import { columns } from './columns';
import { hearts } from './heart';
import type { Storm, StormPiece } from './piece';
import { rings } from './rings';
import { risers } from './risers';
import { catchShields } from './shields';
import { spray } from './spray';

/** What has to be loaded before it. */
export const stormAssets = new KintarInventory(
  kitAssets,
  content.asHeal,
  content.asStrike,
  content.asSuperstrike,
  content.asUpgrade,
  content.ibbHeartknife,
  content.ibbHeartknifeWake,
  content.ibbNeoTiny2,
  content.ibbShield,
  content.ibcVexalonNeoHeart,
  content.ibuIndicator,
);

/** From the first turn on. */
const pieces: readonly StormPiece[] = [
  rings,
  arms,
  meteors,
  rockets,
  spray,
  hearts[0],
  landing,
  columns,
  meteors,
  assault,
  risers,
  hearts[1],
];

/** The turns that come again when all have been. */
const encores = [2, 4, 5, 7, 8, 10, 11];

/** Which piece a turn brings. Later on every third is one of the great ones, and nothing comes back soon. */
export function pieceOf(turn: number, recent: readonly number[]): number {
  if (turn <= pieces.length) return turn;
  if (turn % 3 === 0) return ((turn - 1) % pieces.length) + 1;
  const choice = encores.filter(piece => !recent.includes(piece));
  return choice[rng.pattern.int(choice.length)];
}

/** Vexalon hits hard, and a strong player has less time to recover from it. */
function sharpen(): void {
  const { invulnerability, monsteratk } = battler.stat;
  const level = calcLVX();
  const isUsual = !SAVE.data.b._overrideStat && mechanics.base_inv === 30;
  invulnerability.modifiers.push(isUsual ? ['add', -Math.ceil(level / 2), 1] : ['multiply', 1 - (level - 1) / 30, 1]);
  monsteratk.modifiers.push(['add', 4, 1]);
}

/** One turn of the storm. */
export async function vexalon3(turn: number): Promise<void> {
  sharpen();
  const [host] = battler.volatile;
  const recent = (host.container.metadata.recent ??= []);
  const index = pieceOf(turn, recent);
  recent.push(index);
  if (recent.length > 5) recent.shift();

  const { height = 65, steps, width } = pieces[index - 1];
  await brez(width, height);
  battler.dodging = true;
  const storm: Storm = {};
  const over = new Vow();
  const attack = new Turn(0, ['battle-exit']).follow(steps, storm);
  const catching = showNotes(host).ap < 1 ? catchShields(storm, over) : 0;
  await attack;
  over.confirm();
  const caught = await catching;
  if (caught > 0) await breakShield(host, caught);
  storm.clear?.();
}
