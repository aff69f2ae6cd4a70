/*
 * Checks the tables that say which characters are gone, first on live objects and then over all
 * rooms at once. The first test covers two moments at which a character can vanish: a teleport,
 * and the ticks after a battle. The second merges the tables and applies them to the rooms' layers
 * without visiting any room.
 */
import { beforeEach, expect, test } from 'vitest';
import '../areas';
import { KintarObject } from '#engine/scene';
import { events, game, Hold, renderer, rooms } from '#game/core';
import { SAVE } from '#game/save';
import { at, visit } from '#game/story';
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
  renderer.attach(
    'main',
    ...(['w_afrog', 'w_xfrog'] as const).map(tag => new KintarObject({ metadata: { tags: [tag] } })),
  );
  const present = () => renderer.layers.main.list.flatMap(({ metadata }) => metadata.tags);
  await outlandsTPE('w_dummy', 'w_annex');
  expect(present()).toEqual(['w_xfrog']);

  SAVE.data.b.oops = true;
  // While this hold is active, the object that now has a reason to leave stays through a tick; the
  // first tick after its release removes it.
  const hold = Hold.take();
  await Promise.all(events.fire('battle-exit'));
  events.fire('tick');
  expect(present()).toEqual(['w_xfrog']);
  hold.active = false;
  events.fire('tick');
  expect(present()).toEqual([]);
});

test('when all have gone ahead, there is nobody left to talk to', () => {
  SAVE.state = { b: { svr: true }, n: { plot: at.fieldOpen, plot_epilogue: visit.garden } };
  // One lookup from tag to predicate. If a tag stood in several tables, the last one merged would
  // win.
  const reasons: Record<string, (room: string) => boolean> = Object.assign(
    {},
    ...Object.values(tables).flatMap(({ absent, leaving }) => [absent, leaving]),
  );
  // An object counts as a character when a child has `npc` as its first argument. It drops out if
  // any of its tags has a reason that holds for the room; the rest are named by their first tag.
  const left = [...rooms.entries()].flatMap(([room, { layers }]) =>
    Object.values(layers)
      .flat()
      .filter(({ children }) => children.some(({ metadata }) => metadata.args?.[0] === 'npc'))
      .map(({ metadata }) => metadata.tags ?? [])
      .filter(tags => !tags.some(tag => reasons[tag]?.(room)))
      .map(([tag]) => tag),
  );
  // Flowers repeat what they have heard, and a counter stays when its keeper has left.
  expect(left.filter(tag => !tag.startsWith('f_echo'))).toEqual(['a_foodreceptionist']);
});
