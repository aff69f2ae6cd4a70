/*
 * Checks that the level keeps clear of the name and the HP for short and longer names, and for an
 * empty one, which `fullHud` replaces.
 */
import { expect, test } from 'vitest';
import { SAVE } from '#game/save';
import { fullHud } from './hud';

test.each(['', 'Ode', 'Odette'])('the level of a player called "%s" stands between the name and the HP', name => {
  SAVE.ready = true;
  SAVE.state = { s: { name } };
  const [names, hitPoints] = fullHud().objects;
  names.tick();
  const level = names.objects[1];
  expect(level.x).toBeGreaterThan(7.5 * name.length);
  expect(names.x + level.x + 30).toBeLessThan(hitPoints.x);
});
