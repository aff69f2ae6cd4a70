import { Ajv } from 'ajv';
import { expect, test } from 'vitest';
import '../areas';
import { content, filters, inventories, musicRegistry } from '#assets';
import { moddingInterface } from '#boot/modding-interface';
import { KintarImage } from '#engine/assets';
import type { RoomRecord } from '#framework';
import { maps } from '#game/core';
import schema from '../framework/overworld/rooms/room.schema.json';
import { script as brumewick } from './brumewick/scenes/script';
import { script as citadel } from './citadel/scenes/script';
import { script as foundry } from './foundry/scenes/script';
import { script as halcyra } from './halcyra/scenes/script';
import { script as outlands } from './outlands/scenes/script';

const files = import.meta.glob<RoomRecord>(['./*/rooms/*.json', '../../tests/fixtures/rooms/*.json'], {
  eager: true,
  import: 'default',
});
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

const { a_brumewick, a_citadel, a_common, a_foundry, a_halcyra, a_outlands } = moddingInterface.text;
/** What a room may call for. */
const calls: Readonly<Record<string, object>> = {
  ...{ brumewick, citadel, foundry, halcyra, outlands },
  shop: moddingInterface.shops,
  trivia: Object.assign(
    {},
    ...[a_brumewick, a_citadel, a_common, a_foundry, a_halcyra, a_outlands].map(area => area.trivia),
  ),
};

test('every room fits its schema and names only what the game has', () => {
  const formats = Object.entries(names).map(([name, keys]) => [name, (key: string) => keys.includes(key)]);
  const check = new Ajv({
    allErrors: true,
    formats: { ...Object.fromEntries(formats), number: /^-?\d+(\.\d+)?$/ },
    keywords: [
      {
        keyword: 'isCall',
        error: { message: 'must begin with something that the script has' },
        schema: false,
        validate: ([key]: string[], box?: { parentData: { name: string } }) =>
          !(box!.parentData.name in calls) || key in calls[box!.parentData.name],
      },
    ],
    strictTypes: false,
    verbose: true,
  }).compile(schema);
  const faults = Object.entries(files).flatMap(([path, record]) =>
    check(record)
      ? []
      : check.errors!.map(({ data, instancePath, message }) => `${path}${instancePath} ${message}: ${data}`),
  );
  expect(faults).toEqual([]);
});
