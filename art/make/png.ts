/*
 * Packs frames into a PNG without loss. All frames are searched for colors first, because the
 * answer decides the header, the palette chunks and how the rows of each frame are built. Rows are
 * then deflated, and every piece goes through the same wrapper, which adds length and checksum.
 */
import { crc32, deflateSync } from 'node:zlib';
import type { Frame } from '#art/types';

const signature = Uint8Array.of(0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a);
const indexed = 3;
const trueColor = 6;

/** A picture file. Several frames of one size make an animated one that plays for ever. */
export function encodePng(frames: readonly Frame[]): Uint8Array {
  const { width, height } = frames[0];
  const palette = findPalette(frames);
  const chunks = [signature, chunk('IHDR', header(width, height, palette ? indexed : trueColor))];
  if (palette) chunks.push(...describePalette(palette));
  if (frames.length > 1) chunks.push(chunk('acTL', numbers(frames.length, 0)));
  // Frame controls and later frames' data share one count without gaps. Two frames give fcTL 0,
  // IDAT without a number, fcTL 1, fdAT 2.
  let sequence = 0;
  for (const [index, frame] of frames.entries()) {
    if (frames.length > 1) chunks.push(chunk('fcTL', frameControl(sequence++, frame)));
    const data = deflateSync(palette ? indexRows(frame, palette) : pixelRows(frame), { level: 7 });
    chunks.push(index ? chunk('fdAT', numbers(sequence++), data) : chunk('IDAT', data));
  }
  chunks.push(chunk('IEND'));
  return Buffer.concat(chunks);
}

/** The position of each color, if there are few enough for one byte a pixel. */
function findPalette(frames: readonly Frame[]): Map<number, number> | undefined {
  const palette = new Map<number, number>();
  // No unsigned word equals -1, so the first pixel is never taken for a repetition.
  let last = -1;
  for (const frame of frames)
    for (const color of words(frame)) {
      // The assignment inside the lookup remembers the color even when it is new, so a run of one
      // color costs one lookup.
      if (color === last || palette.has((last = color))) continue;
      // Tested before adding: 256 colors fill positions 0 to 255, and the next new one makes the
      // whole picture true color.
      if (palette.size === 256) return undefined;
      palette.set(color, palette.size);
    }
  return palette;
}

/**
 * A view, not a copy. Its start must be a multiple of four bytes, or the constructor throws.
 */
const words = ({ pixels }: Frame) => new Uint32Array(pixels.buffer, pixels.byteOffset, pixels.length / 4);

function describePalette(palette: Map<number, number>): Uint8Array[] {
  const colors = new Uint8Array(palette.size * 3);
  const opacities = new Uint8Array(palette.size);
  // Both the reading and this writing use the machine's own byte order, so red, green, blue and
  // opacity come out in their places on any machine.
  const [bytes, word] = [new Uint8Array(4), new Uint32Array(1)];
  for (const [color, index] of palette) {
    word[0] = color;
    bytes.set(new Uint8Array(word.buffer));
    colors.set(bytes.subarray(0, 3), index * 3);
    opacities[index] = bytes[3];
  }
  return [chunk('PLTE', colors), chunk('tRNS', opacities)];
}

/** Rows as the format wants them: each with a leading byte that says "not filtered". */
function indexRows(frame: Frame, palette: Map<number, number>): Uint8Array {
  const { width, height } = frame;
  const rows = new Uint8Array((width + 1) * height);
  const colors = words(frame);
  let last = colors[0];
  let index = palette.get(last)!;
  for (let y = 0, from = 0, to = 0; y < height; y++) {
    // Skips the filter byte, which is already 0 in a new array.
    to++;
    for (let x = 0; x < width; x++) {
      const color = colors[from++];
      if (color !== last) index = palette.get((last = color))!;
      rows[to++] = index;
    }
  }
  return rows;
}

/** Many colors mean soft shading, which packs best as the difference to the pixel above. */
function pixelRows({ width, height, pixels }: Frame): Uint8Array {
  const up = 2;
  const stride = width * 4;
  const rows = new Uint8Array((stride + 1) * height);
  for (let y = 0; y < height; y++) {
    const to = y * (stride + 1);
    const from = y * stride;
    rows[to] = up;
    // The array keeps differences modulo 256: 10 below 20 is stored as 246, and the reader's
    // addition wraps back to 10. The top row has nothing above it and is stored as it is.
    for (let x = 0; x < stride; x++) rows[to + 1 + x] = pixels[from + x] - (y ? pixels[from + x - stride] : 0);
  }
  return rows;
}

function header(width: number, height: number, colors: number): Uint8Array {
  return Buffer.concat([numbers(width, height), Uint8Array.of(8, colors, 0, 0, 0)]);
}

function frameControl(sequence: number, { width, height, duration = 100 }: Frame): Uint8Array {
  const delay = new Uint8Array(6);
  const view = new DataView(delay.buffer);
  // The delay is a fraction of a second, here thousandths: 100 becomes 100/1000. The two bytes
  // left at 0 say that a frame stays and that the next one replaces its pixels, opacity included.
  view.setUint16(0, Math.round(duration));
  view.setUint16(2, 1000);
  return Buffer.concat([numbers(sequence, width, height, 0, 0), delay]);
}

function numbers(...values: number[]): Uint8Array {
  const bytes = new DataView(new ArrayBuffer(values.length * 4));
  // Big-endian, the default of a DataView and the order that PNG asks for.
  for (const [index, value] of values.entries()) bytes.setUint32(index * 4, value);
  return new Uint8Array(bytes.buffer);
}

function chunk(type: string, ...parts: Uint8Array[]): Uint8Array {
  const body = Buffer.concat([Buffer.from(type, 'latin1'), ...parts]);
  // The length leaves out the four bytes of the name, but the checksum covers them.
  return Buffer.concat([numbers(body.length - 4), body, numbers(crc32(body))]);
}
