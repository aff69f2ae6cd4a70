/*
 * Checks the room records in two ways: as data against the schema, and as rooms that somebody
 * walks through. For the first, the names known to the running game are fetched and used as
 * formats of the validator. For the second, `enterHall` builds the fixture rooms inside the page
 * with drawn pictures, and `walk` and `put` then move the player about. Each test gets a fresh
 * game, and those that walk must call `enterHall` first.
 */
import { Ajv } from 'ajv';
import { afterAll, afterEach, beforeEach, expect, test } from 'vitest';
import schema from '../src/framework/overworld/rooms/room.schema.json';
import type { RoomRecord } from '../src/framework/overworld/rooms/room-record';
import { closeBrowser, type Game, openGame } from './driver';

/**
 * `eager` with the default import gives the parsed records directly, keyed by path, so there is
 * nothing to await.
 */
const fixtures = import.meta.glob<RoomRecord>('./fixtures/rooms/*.json', { eager: true, import: 'default' });
const content = import.meta.glob<RoomRecord>('../src/content/*/rooms/*.json', { eager: true, import: 'default' });
/**
 * Cuts off the folders and the ending: "./fixtures/rooms/hall.json" becomes "hall".
 */
const keyOf = (path: string) => path.replace(/.*\/|\.json$/g, '');
const records = Object.fromEntries(Object.entries(fixtures).map(([path, record]) => [keyOf(path), record]));

let game: Game;

beforeEach(async () => {
  game = await openGame({ params: { namespace: 'DEDUZOREV' } });
  await game.start();
});
afterEach(() => game.close());
afterAll(closeBrowser);

test('every room fits its schema and names only what the game has', async () => {
  // Gathered inside the page, since telling an image by `instanceof` needs the game's own class.
  // Maps can be preloaded too, under their key with "#" in front.
  const known = await game.ask(({ content, filters, inventories, KintarImage, maps, musicRegistry }) => {
    const keys = Object.keys(content);
    const assets = Object.entries<object>(content);
    return {
      image: assets.filter(([, asset]) => asset instanceof KintarImage).map(([key]) => key),
      animation: assets.filter(([, asset]) => 'data' in asset && 'image' in asset).map(([key]) => key),
      filter: Object.keys(filters),
      map: [...maps.keys()],
      music: [...musicRegistry.keys()],
      preload: [...keys, ...Object.keys(inventories), ...[...maps.keys()].map(key => `#${key}`)],
    };
  });
  const files = { ...fixtures, ...content };
  const rooms = Object.keys(files).map(keyOf);
  const formats = Object.entries(known).map(([name, keys]) => [name, (key: string) => keys.includes(key)]);
  // Each list of names becomes a format, so a string in a record is valid only if the game knows
  // it. An unknown room passes only when no room shares its first letter, which stands for the
  // area. `verbose` adds the faulty value to each error, and the message below prints it.
  const check = new Ajv({
    allErrors: true,
    formats: {
      ...Object.fromEntries(formats),
      number: /^-?\d+(\.\d+)?$/,
      // A door may lead to an area that has no rooms yet.
      room: key => rooms.includes(key) || !rooms.some(room => room[0] === key[0]),
    },
    strictTypes: false,
    verbose: true,
  }).compile(schema);
  // The errors are turned into text at once, because the next call of `check` replaces them.
  const faults = Object.entries(files).flatMap(([path, record]) =>
    check(record)
      ? []
      : check.errors!.map(({ data, instancePath, message }) => `${path}${instancePath} ${message}: ${data}`),
  );
  expect(faults).toEqual([]);
});

/** Makes the test rooms, each with a plain picture of its walls, and puts the player into the hall. */
async function enterHall() {
  await game.ask(async (parts, records) => {
    const { easyRoom, events, KintarImage, rooms, teleport, world, ZorvaneMap } = parts;
    const names = Object.keys(records);
    const canvas = new OffscreenCanvas(400 * names.length, 320);
    const pen = canvas.getContext('2d')!;
    // The pictures lie side by side on one canvas, 400 apart, so the third begins at 800. Barriers
    // are given relative to their room and have to be shifted by `left`.
    const frames = names.map((name, index) => {
      const left = 400 * index;
      pen.fillStyle = ['#264', '#446', '#266'][index];
      pen.fillRect(left, 0, 400, 320);
      pen.fillStyle = '#000';
      for (const { barriers = [] } of records[name].layers?.below ?? [])
        for (const { position, size } of barriers) pen.fillRect(left + position!.x!, position!.y!, size!.x!, size!.y!);
      return { frame: { x: left, y: 0, w: 400, h: 320 }, spriteSourceSize: { x: 0, y: 0, w: 400, h: 320 } };
    });
    // The tag of a room covers a single frame, hence the same index for `from` and `to`. The order
    // must be that of `frames`.
    const sheet = { frames, meta: { frameTags: names.map((name, from) => ({ name: `r:${name}`, from, to: from })) } };
    const picture = URL.createObjectURL(await canvas.convertToBlob());
    const map = new ZorvaneMap(`data:application/json,${JSON.stringify(sheet)}`, new KintarImage(picture));
    for (const name of names) rooms.register(name, easyRoom(name, map, records[name]));

    // As the doors of all areas work.
    events.on('script', (name, room, face, x, y) => {
      // The parts of a script arrive as text, so the coordinates are converted. Without the check
      // on `movement`, a player still touching the door would set off another teleport during the
      // first.
      if (name === 'teleport' && parts.game.movement)
        teleport(room as never, face as 'down', Number(x), Number(y), world);
    });

    const { content, game, KintarAnimation, player, renderer, teleporter, ultraPosition } = parts;
    const sprite = (side: 'Down' | 'Left' | 'Right' | 'Up') => {
      const resources = content[`iocTamsel${side}`];
      resources.load();
      return new KintarAnimation({ anchor: { x: 0, y: 1 }, resources });
    };
    player.sprites = { down: sprite('Down'), left: sprite('Left'), right: sprite('Right'), up: sprite('Up') };
    renderer.clear('menu');
    renderer.attach('main', player);
    game.camera = player;
    game.room = 'hall';
    teleporter.forcemove = true;
    const { face, position } = ultraPosition('hall');
    // The teleport is not awaited here, so the question returns early. That is why movement and
    // music are waited for afterwards.
    teleport('hall' as never, face, position.x, position.y, { fast: true }).then(() => parts.quickresume());
  }, records);
  await game.until(({ game }) => game.movement && game.music);
}

/** Where the player stands after a tick for each set of keys. */
async function walk(...steps: string[][]) {
  // Keys are released only after the place has been read, so a step is exactly one tick. An empty
  // set still lets a tick pass.
  const places = [];
  for (const keys of steps) {
    for (const key of keys) await game.hold(`Arrow${key}`);
    await game.ticks(1);
    places.push(await game.ask(({ player }) => [player.x, player.y, player.face]));
    for (const key of keys) await game.release(`Arrow${key}`);
  }
  return places;
}

const put = (x: number, y: number) => game.ask(({ player }, [x, y]) => void player.position.set(x, y), [x, y]);

test('the player walks in one tick of the key, along walls, and examines what they face', async () => {
  await enterHall();
  // One tick moves 3 in each direction held: from 160 to 163, then back to 160 and up from 157 to
  // 154.
  expect(await walk(['Right'], ['Left', 'Up'], [])).toEqual([
    [163, 157, 'right'],
    [160, 154, 'up'],
    [160, 154, 'up'],
  ]);
  // The save point is in the way upwards.
  expect(await walk(['Up'])).toEqual([[160, 153, 'up']]);
  // Sends the scripts to the console, where the test can find them among `game.lines`.
  await game.ask(({ events }) => void events.on('script', (...script) => console.log('script', ...script)));
  await game.hold('KeyZ');
  await game.ticks(1);
  expect(game.lines.at(-1)).toBe('script save');

  await put(31, 150);
  // From 31 only 1 is free to the left, while the 3 downwards are walked in full. A step against
  // the wall changes nothing but the face.
  expect(await walk(['Left', 'Down'], ['Left'])).toEqual([
    [30, 153, 'down'],
    [30, 153, 'left'],
  ]);
  expect(game.errors).toEqual([]);
});

test('a door leads on: the picture fades, the music is handed over, near rooms are ready, far ones let go', async () => {
  // `since` tells whether a tune has been started afresh, which its name alone would not show.
  // Light and gain are rounded to one place, so small steps of a fade do not matter.
  const state = () =>
    game.ask(({ content, game, musicFilter, renderer, rooms }) => ({
      room: game.room,
      light: Number(renderer.alpha.value.toFixed(1)),
      music: game.music?.daemon.audio === content.amHome ? 'home' : 'outlands',
      since: game.music?.daemon.lastPlayed,
      gain: Number(game.music?.gain.value.toFixed(1)),
      filter: musicFilter.value,
      ready: [...rooms].filter(([, { preload }]) => preload.loaded).map(([key]) => key),
    }));
  const goThrough = async (key: string, room: string) => {
    await game.hold(key);
    await game.until(({ game }, room) => game.room === room && game.movement, room);
    // The key stays down until the new room has given movement back; the ten ticks after that let
    // the fades finish.
    await game.release(key);
    await game.ticks(10);
  };
  await enterHall();
  await put(160, 43);
  await game.hold('ArrowUp');
  await game.ticks(5);
  await game.release('ArrowUp');
  // Five ticks into the fade the hall is still the current room, and picture and music have gone
  // down together to 0.6.
  expect(await state()).toMatchObject({ room: 'hall', light: 0.6, music: 'home', gain: 0.6 });

  await goThrough('ArrowUp', 'garden');
  const inGarden = await state();
  expect(inGarden).toMatchObject({ light: 1, music: 'outlands', gain: 1, ready: ['garden', 'hall', 'pond'] });

  await put(376, 120);
  // The pond's list of loaded rooms no longer has the hall, while the garden next door stays
  // ready.
  await goThrough('ArrowRight', 'pond');
  // Both rooms share their music, which plays on.
  expect(await state()).toEqual({ ...inGarden, room: 'pond', filter: 0.5, ready: ['garden', 'pond'] });
  expect(game.errors).toEqual([]);
});
