/*
 * Puts down HP, items and the attack stream, spoils all three, and expects loading to bring them
 * back.
 */
import { expect, it } from 'vitest';
import { rng } from '#game/core';
import { SAVE } from '#game/save';
import { trueEnding } from '#game/story';
import { azLoadInvAndHP, azSaveInvAndHP, belongings } from './checkpoint';

it('gives back what the player had, and lets chance repeat itself', () => {
  SAVE.ready = true;
  const { inventory } = SAVE.storage;
  SAVE.data.n.hp = 17;
  for (const item of ['spanner', 'glove']) inventory.add(item);
  const before = inventory.contents;
  rng.attack.value = 5;
  // The HP are given outright, because belongings() would ask battler.hpboost for them.
  azSaveInvAndHP(trueEnding.game, { ...belongings(), hp: 17 });
  // Drawing moves the stream on, so the last draw matches only if loading rewinds it.
  const drawn = rng.attack.next();

  SAVE.data.n.hp = 1;
  inventory.remove(0);
  azLoadInvAndHP();

  expect([SAVE.data.n.hp, inventory.contents, rng.attack.next()]).toEqual([17, before, drawn]);
  expect(SAVE.flag.n.pacifist_marker).toBe(trueEnding.game);
});
