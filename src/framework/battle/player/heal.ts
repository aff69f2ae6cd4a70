import { sounds } from '#assets';
import type { KintarDaemon } from '#engine/audio';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { player } from '../../run/player';
import { world } from '../../run/world';
import { battle } from '../state';
import { calcHP } from './stats';

/**
 * Heals the player, fully unless told otherwise, or hurts them by a negative amount. `sound` may be another than the
 * usual one. The HP display of a battle flashes; `sparkle` lets it be heard as well.
 */
export function heal(amount = world.archive ? 0 : Infinity, sound: boolean | KintarDaemon = true, sparkle = false) {
  const { n } = SAVE.data;
  if (amount < 0) {
    if (sound) sounds.hurt.instance(renderer);
    n.hp = Math.max(n.hp + amount, 0);
    if (n.hp > 0) return;
    // The heart breaks where the player stands.
    if (!battle.active) battle.SOUL.position.set(renderer.projection(player.position.subtract(0, 15)));
    void battle.defeat();
    return;
  }
  if (sound) (sound === true ? sounds.heal : sound).instance(renderer);
  n.hp = Math.max(n.hp, Math.min(n.hp + amount, calcHP()));
  if (sparkle || battle.active) battle.sparkle = true;
  if (sparkle) sounds.tavrinSparkle.instance(renderer).rate.value = 1.5;
}
