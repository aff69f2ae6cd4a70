/*
 * Compares counts of listeners and registry entries before and after two kinds of import. Loading
 * the areas' own index modules must change none of the counts, while `#areas` must raise each one,
 * so an area that registers itself on import fails the first check.
 */
import { expect, test } from 'vitest';
import { battler, player } from '#framework';
import { atlas, events, items, maps, renderer, rooms, speech, typer } from '#game/core';

/** How many listeners there are, and how much is registered. */
const joined = () => [
  ...[battler.SOUL, events, player, renderer, typer].map(
    host => Object.values(host.events).flatMap(({ handlers }) => [...handlers]).length,
  ),
  ...[atlas.navigators, battler.opponentRegistry, items, maps, rooms, speech.presets].map(({ size }) => size),
];

test('areas join the game when they are started, and not when something of theirs is imported', async () => {
  const before = joined();
  await Promise.all(Object.values(import.meta.glob('./*/index.ts')).map(load => load()));
  expect(joined()).toEqual(before);
  await import('#areas');
  for (const [index, count] of joined().entries()) expect(count).toBeGreaterThan(before[index]);
});
