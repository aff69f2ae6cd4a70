import { beforeEach, expect, test } from 'vitest';
import '../areas';
import { KintarObject } from '#engine/scene';
import { events, game, Hold, renderer, rooms } from '#game/core';
import { SAVE } from '#game/save';
import { outlandsTPE } from './outlands/area';

/** All tables, by the folders of their areas. */
const tables = import.meta.glob<Record<'absent' | 'leaving', object>>('./*/absent.ts', { eager: true });

beforeEach(() => {
  SAVE.ready = true;
  SAVE.state = { b: { svr: true } };
  renderer.clear('main');
  game.movement = true;
});

test('whoever has a reason not to be there is missed from the first moment, or leaves after a battle', async () => {
  game.room = 'w_annex';
  renderer.attach('main', ...['w_afrog', 'w_xfrog'].map(tag => new KintarObject({ metadata: { tags: [tag] } })));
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

test('everybody who can be absent has a room to be absent from', () => {
  const tags = new Set(
    [...rooms.values()].flatMap(({ layers }) =>
      Object.values(layers).flatMap(objects => objects.flatMap(({ metadata }) => metadata.tags ?? [])),
    ),
  );
  const named = Object.values(tables).flatMap(({ absent, leaving }) => Object.keys({ ...absent, ...leaving }));
  expect(named.length).toBeGreaterThan(0);
  expect(named.filter(tag => !tags.has(tag))).toEqual([]);
});
