// Turns large pictures into WebP files, which show the same pixels and are less than half as large.
import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { inflateSync } from 'node:zlib';

const { resolve } = createRequire(import.meta.url);

/** The encoder; none where its package isn't installed. */
async function load() {
  try {
    const { default: encode, init } = await import('@jsquash/webp/encode.js');
    const code = await readFile(resolve('@jsquash/webp/codec/enc/webp_enc_simd.wasm'));
    await init(await WebAssembly.compile(code));
    return encode;
  } catch (error) {
    if (error.code === 'ERR_MODULE_NOT_FOUND') return undefined;
    throw error;
  }
}
let encoder;

/** The picture as a WebP file; none when that isn't smaller, or can't be made. */
export async function toWebp(png) {
  const picture = decode(Buffer.from(png));
  encoder ??= load();
  const encode = picture && (await encoder);
  if (!encode) return undefined;
  const file = new Uint8Array(await encode(picture, { lossless: 1, exact: 1, method: 6 }));
  return file.length < png.length ? file : undefined;
}

/** The pixels of a picture as art/make/png.ts writes it; none for others. */
function decode(png) {
  const chunks = {};
  for (let at = 8; at < png.length; at += png.readUInt32BE(at) + 12) {
    const name = png.toString('latin1', at + 4, at + 8);
    // Other programs split the pixels into several chunks of the same name.
    if (name in chunks) return undefined;
    chunks[name] = png.subarray(at + 8, at + 8 + png.readUInt32BE(at));
  }
  const { IHDR, IDAT, PLTE, tRNS, acTL } = chunks;
  const [width, height] = [IHDR.readUInt32BE(0), IHDR.readUInt32BE(4)];
  const [depth, colors, , , interlaced] = IHDR.subarray(8);
  const indexed = colors === 3 && tRNS?.length * 3 === PLTE.length;
  if (depth !== 8 || !(indexed || colors === 6) || interlaced || acTL) return undefined;

  const length = indexed ? width : width * 4;
  const rows = inflateSync(IDAT);
  const values = new Uint8ClampedArray(length * height);
  for (let y = 0; y < height; y++) {
    const start = y * (length + 1);
    const filter = rows[start];
    const row = rows.subarray(start + 1, start + 1 + length);
    // Filter 2 stores each value as its difference to the one above it.
    if (filter === 2 && y > 0) for (let x = 0; x < length; x++) row[x] += values[(y - 1) * length + x];
    else if (filter !== 0 && filter !== 2) return undefined;
    values.set(row, y * length);
  }
  if (!indexed) return { width, height, data: values };
  const palette = Uint32Array.from(tRNS, (alpha, index) =>
    Buffer.from([...PLTE.subarray(index * 3, index * 3 + 3), alpha]).readUInt32LE(),
  );
  const pixels = new Uint32Array(values.length);
  for (let at = 0; at < pixels.length; at++) pixels[at] = palette[values[at]];
  return { width, height, data: new Uint8ClampedArray(pixels.buffer) };
}
