import type { Drawing, Frame } from '#art/types';

/** Beyond this, some graphics cards can't show a picture. */
const widest = 4096;

interface Sheet {
  picture: Frame;
  /** The frames' places, durations and names, as the game reads them. */
  data: SheetData;
}

interface SheetData {
  frames: { frame: Rectangle; spriteSourceSize: Rectangle; duration: number }[];
  meta: { size: { w: number; h: number }; frameTags: { name: string; from: number; to: number }[] };
}

interface Rectangle {
  x: number;
  y: number;
  w: number;
  h: number;
}

/** Lays all frames on one picture: in rows, the highest frames first; frames of one height keep their order. */
export function layOut({ frames, tags = [] }: Drawing): Sheet {
  const places = new Map<Frame, Rectangle>();
  const size = { w: 0, h: 0 };
  let [x, y, rowHeight] = [0, 0, 0];
  for (const frame of frames.toSorted((a, b) => b.height - a.height)) {
    if (x && x + frame.width > widest) [x, y, rowHeight] = [0, y + rowHeight, 0];
    places.set(frame, { x, y, w: frame.width, h: frame.height });
    x += frame.width;
    rowHeight = Math.max(rowHeight, frame.height);
    size.w = Math.max(size.w, x);
    size.h = y + rowHeight;
  }
  if (Math.max(size.w, size.h) > widest) throw new Error(`the frames need ${size.w} x ${size.h} pixels`);
  return {
    picture: compose(places, size.w, size.h),
    data: {
      frames: frames.map(frame => ({
        frame: places.get(frame)!,
        spriteSourceSize: { ...(frame.offset ?? { x: 0, y: 0 }), w: frame.width, h: frame.height },
        duration: frame.duration ?? 100,
      })),
      meta: { size, frameTags: tags.map(({ name, from, to }) => ({ name, from, to })) },
    },
  };
}

function compose(places: Map<Frame, Rectangle>, width: number, height: number): Frame {
  const pixels = new Uint8ClampedArray(width * height * 4);
  for (const [{ pixels: source }, { x, y, w, h }] of places)
    for (let row = 0; row < h; row++)
      pixels.set(source.subarray(row * w * 4, (row + 1) * w * 4), ((y + row) * width + x) * 4);
  return { width, height, pixels };
}
