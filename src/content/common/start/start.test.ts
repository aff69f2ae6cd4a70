/*
 * Starts runs from made-up save states and checks what the random streams, the store, the text
 * variables and the rooms hold afterwards. The tests share these objects, so each sets
 * `SAVE.state` anew before it looks at anything.
 */
import { expect, test } from 'vitest';
import '#areas';
import { music } from '#assets';
import { hashes } from '#framework';
import { events, game, launch, rng, rooms, typer } from '#game/core';
import { ZorvaneRoom } from '#game/records';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { updateMusic } from './dark-world';
import { oversaver } from './oversaver';

SAVE.ready = true;
// With this off, `loadQueue` resolves `queueLoader` without loading any assets.
launch.overworld = false;

const begin = (state: typeof SAVE.state) => {
  SAVE.state = state;
  return Promise.all(events.fire('init-between'));
};
const luck = () => Object.values(rng).map(({ value }) => value);

test('a run that takes the place of a murderous one can be saved as it began, once', async () => {
  SAVE.state = { b: { genocide: true }, n: { plot: at.maze } };
  events.fire('titled');
  events.fire('loaded');
  await expect.poll(() => oversaver.primed).toBe(true);
  await begin({ s: { name: 'Ode' } });
  const [first] = luck();
  // Moves the stream on, so that `base_attack` matches `first` only if it was captured at the
  // beginning.
  rng.attack.next();
  SAVE.data.n.plot = at.wayOut;
  // The second `save` finds `primed` false and returns early, so the store still has no plot.
  for (let time = 0; time < 2; time++) {
    oversaver.save();
    const saved = JSON.parse(localStorage.getItem(SAVE.namespace)!);
    expect(saved).toMatchObject({ n: { base_attack: first, hp: 20 }, s: { name: 'Ode', room: 'w_start' } });
    expect(saved.n.plot).toBeUndefined();
    SAVE.data.n.plot = at.outlandsEnd;
  }
});

test('a run goes on with its things and its luck; one without a name has luck of its own', async () => {
  await begin({
    n: { base_battle: 5, hp: 7, state_halcyra_moniker: 1 },
    s: { name: 'Ode', room: '_void', weapon: 'glove' },
  });
  // Only the battle stream has a saved value, 5; the other four start from the hash of the name.
  const own = hashes.of('Ode');
  expect(luck()).toEqual([own, 5, own, own, own]);
  expect([game.room, SAVE.data.n.hp, SAVE.data.s.weapon, SAVE.data.s.armor]).toEqual([
    '_void',
    7,
    'glove',
    'spacesuit',
  ]);
  const { moniker4l, moniker4u, nameu } = typer.variables;
  expect([nameu, moniker4l, moniker4u]).toEqual(['ODE', 'yellow kid', 'YELLOW KID']);
  // Without a name, each stream hashes a random number of its own, hence five different values.
  await begin({});
  expect(new Set(luck()).size).toBe(5);
});

test('rooms fall silent or change their tune while the player is out to kill', async () => {
  const played = { factory: 'factoryEmpty', mall: 'youscreweduppal', muscle: null, home: 'home' } as const;
  const names = Object.keys(played) as (keyof typeof played)[];
  for (const name of names) {
    const room = rooms.register(name, new ZorvaneRoom({ score: { music: name } }));
    room.preload.assets;
  }
  const heard = () => names.map(name => rooms.of(name).score.music);
  // `updateMusic` acts only on a change, so `genoDisplay` has to be back at false before the
  // murderous state comes.
  SAVE.state = {};
  updateMusic();
  SAVE.state = { b: { genocide: true }, n: { plot: at.maze } };
  updateMusic();
  expect(heard()).toEqual(Object.values(played));
  // The old piece's audio has left the preload list, and its replacement has come in.
  expect(rooms.of('factory').preload.assets).toEqual([music.factoryEmpty.audio]);
  SAVE.state = {};
  updateMusic();
  expect(heard()).toEqual(names);
});
