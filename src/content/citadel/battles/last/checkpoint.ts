// The last fight can't be lost, and a player who leaves it comes back to where it had got to. What the player had then
// is put down here, in flags, which last through a reload.
import { battler, saver } from '#framework';
import { rng } from '#game/core';
import { SAVE } from '#game/save';
import { beating, trueEnding } from '#game/story';

/** What the player has at some moment of the fight. The streams of chance are among it: a turn repeats itself. */
export interface Belongings {
  hp: number;
  /** The keys of the items, with commas between them. */
  inventory: string;
  corndogger: number;
  attack: number;
  dialogue: number;
  pattern: number;
}

/** What they have now. */
export const belongings = (): Belongings => ({
  hp: battler.hpboost.calculateHP(),
  inventory: SAVE.storage.inventory.contents.join(','),
  corndogger: SAVE.data.n.corndogger,
  attack: rng.attack.value,
  dialogue: rng.dialogue.value,
  pattern: rng.pattern.value,
});

/** Stores what the player has, and then the stage, if a new one begins: nobody comes back to it with nothing. */
export function azSaveInvAndHP(stage?: number, now: Belongings = belongings()): void {
  const { n, s } = SAVE.flag;
  n.pacifist_marker_hp = now.hp;
  s.pacifist_marker_inventory = now.inventory;
  n.pacifist_marker_corndogger = now.corndogger;
  n.pacifist_marker_base_attack = now.attack;
  n.pacifist_marker_base_dialogue = now.dialogue;
  n.pacifist_marker_base_pattern = now.pattern;
  if (stage !== undefined) n.pacifist_marker = stage;
}

/** Gives the player back what was stored. */
export function azLoadInvAndHP(): void {
  const { data, flag, storage } = SAVE;
  if (flag.n.pacifist_marker_hp) data.n.hp = flag.n.pacifist_marker_hp;
  if (flag.s.pacifist_marker_inventory) {
    while (storage.inventory.size > 0) storage.inventory.remove(0);
    for (const item of flag.s.pacifist_marker_inventory.split(',')) if (item) saver.add(item);
  }
  data.n.corndogger = flag.n.pacifist_marker_corndogger;
  rng.attack.value = flag.n.pacifist_marker_base_attack;
  rng.dialogue.value = flag.n.pacifist_marker_base_dialogue;
  rng.pattern.value = flag.n.pacifist_marker_base_pattern;
}

/** The turn that the stage belongs to. */
export function azTurns(): number {
  const { pacifist_marker: stage, pacifist_marker_turns: turns } = SAVE.flag.n;
  if (stage < trueEnding.change) return turns;
  if (stage < trueEnding.found) return 13;
  return stage < trueEnding.last ? 14 : 15;
}

export const azBullyHitCount = (): number => Math.max(SAVE.flag.n.pacifist_marker_bully - beating.tavrin, 0);

export function azUpdateBullyMarker(hits: number): void {
  if (hits > 0) SAVE.flag.n.pacifist_marker_bully = beating.tavrin + hits;
}
