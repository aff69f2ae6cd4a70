/*
 * Checks the JSON records of rooms against the room schema, including the names they refer to. The
 * lists of known names become formats of the validator, so the schema can ask for a room or a
 * piece of music by format.
 */
import { Ajv } from 'ajv';
import { expect, test } from 'vitest';
import '../areas';
import { content, filters, inventories, musicRegistry } from '#assets';
import { KintarImage } from '#engine/assets';
import type { RoomRecord } from '#framework';
import { maps } from '#game/core';
import schema from '../framework/overworld/rooms/room.schema.json';

const files = import.meta.glob<RoomRecord>(['./*/rooms/*.json', '../../tests/fixtures/rooms/*.json'], {
  eager: true,
  import: 'default',
});
/**
 * The file name is the room's name: './outlands/rooms/w_exit.json' becomes 'w_exit'.
 */
const rooms = Object.keys(files).map(path => path.replace(/.*\/|\.json$/g, ''));

const assets = Object.entries<object>(content);
/** The names that a record may use, by what they stand for. */
const names: Readonly<Record<string, readonly string[]>> = {
  image: assets.filter(([, asset]) => asset instanceof KintarImage).map(([key]) => key),
  animation: assets.filter(([, asset]) => 'data' in asset && 'image' in asset).map(([key]) => key),
  filter: Object.keys(filters),
  map: [...maps.keys()],
  music: [...musicRegistry.keys()],
  preload: [...Object.keys(content), ...Object.keys(inventories), ...[...maps.keys()].map(key => `#${key}`)],
  room: rooms,
};

test('every room fits its schema and names only what the game has', () => {
  const formats = Object.entries(names).map(([name, keys]) => [name, (key: string) => keys.includes(key)]);
  // allErrors reports every fault of a record instead of the first, and verbose adds the offending
  // value, which the message below prints.
  const check = new Ajv({
    allErrors: true,
    formats: { ...Object.fromEntries(formats), number: /^-?\d+(\.\d+)?$/ },
    strictTypes: false,
    verbose: true,
  }).compile(schema);
  // The validator replaces check.errors at each run, so the errors are turned into text before the
  // next record is checked.
  const faults = Object.entries(files).flatMap(([path, record]) =>
    check(record)
      ? []
      : check.errors!.map(({ data, instancePath, message }) => `${path}${instancePath} ${message}: ${data}`),
  );
  expect(faults).toEqual([]);
});
