/*
 * Checks that the project's own pictures come out whole, and that the frames or letters described
 * beside them lie within their edges. One `Stock` serves the whole test. `fault` returns its
 * finding instead of throwing, so that one run names all broken pictures.
 */
import { fileURLToPath } from 'node:url';
import type { Alias } from 'vite';
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { SpriteSheet } from '#engine/assets/animation';
import { fontTransformer } from '#engine/text/metrics';
import config from '../../vite.config.ts';
import { Stock } from './stock';

let stock: Stock;

beforeAll(async () => {
  stock = await Stock.open({
    root: fileURLToPath(new URL('../..', import.meta.url)),
    alias: config.resolve!.alias as Alias[],
  });
});
afterAll(() => stock?.close());

/** The right and lower edge of each frame in a sprite sheet, or of each letter in a font. */
function corners(ending: string, data: string): [right: number, bottom: number][] {
  if (ending === 'json')
    return (JSON.parse(data) as SpriteSheet).frames.map(({ frame }) => [frame.x + frame.w, frame.y + frame.h]);
  return [...fontTransformer(data).glyphs.values()].map(({ x, y, width, height }) => [x + width, y + height]);
}

/** What is wrong with a picture, or with the data that goes with it. */
async function fault(id: string): Promise<string | undefined> {
  const picture = Buffer.from(await stock.files.get(id)!.contents());
  // The last chunk's type stands before four bytes of checksum, so a picture that was cut off
  // fails here.
  if (
    picture.toString('latin1', 1, 4) !== 'PNG' ||
    picture.toString('latin1', picture.length - 8, picture.length - 4) !== 'IEND'
  )
    return 'is no whole picture';
  // Width and height follow 8 bytes of signature, 4 of length and 4 of type.
  const [width, height] = [16, 20].map(at => picture.readUInt32BE(at));
  // Without data of its own, 'colored/idcZimbleGrin' is measured by 'idcZimbleGrin$info'.
  const data = stock.files.get(`${id}$info`) ?? stock.files.get(`${id.replace(/^.*\//, '')}$info`);
  if (!data) return undefined;
  const places = corners(data.ending, Buffer.from(await data.contents()).toString());
  // An empty list is a fault too, though `every` alone would accept it.
  if (places.length && places.every(([right, bottom]) => right <= width && bottom <= height)) return undefined;
  return 'has no room for its frames or letters';
}

test('every picture, sheet and font can be made, in each of its looks', async () => {
  const pictures = [...stock.files.values()].filter(({ ending }) => ending === 'png');
  const faults = await Promise.all(pictures.map(async ({ id }) => [id, await fault(id)]));
  expect(faults.filter(([, what]) => what)).toEqual([]);
});
