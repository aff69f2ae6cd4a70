import { beforeEach, expect, test } from 'vitest';
import '../areas';
import { KintarObject } from '#engine/scene';
import { events, game, Hold, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outlandsTPE } from './outlands/area';

beforeEach(() => {
  SAVE.ready = true;
  SAVE.state = { b: { svr: true } };
  renderer.clear('main');
  game.movement = true;
});

test('whoever has a reason not to be there is missed from the first moment, or leaves after a battle', async () => {
  game.room = 'w_annex';
  renderer.attach(
    'main',
    ...(['w_afrog', 'w_xfrog'] as const).map(tag => new KintarObject({ metadata: { tags: [tag] } })),
  );
  const present = () => renderer.layers.main.list.flatMap(({ metadata }) => metadata.tags);
  await outlandsTPE('w_dummy', 'w_annex');
  expect(present()).toEqual(['w_xfrog']);

  SAVE.data.b.oops = true;
  const hold = Hold.take();
  await Promise.all(events.fire('battle-exit'));
  events.fire('tick');
  expect(present()).toEqual(['w_xfrog']);
  hold.active = false;
  events.fire('tick');
  expect(present()).toEqual([]);
});
