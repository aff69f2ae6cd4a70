import type { PixelArea } from '#engine/assets';

/** Pixels cut off at each edge. A negative number counts from the opposite edge instead. */
export interface Crop {
  bottom: number;
  left: number;
  right: number;
  top: number;
}

/** Where the kept pixels of an axis start and end. */
const start = (crop: number, size: number) => (crop >= 0 ? crop : size + crop);
const end = (crop: number, size: number) => (crop >= 0 ? size - crop : -crop);

/** What is left of a picture of that size. */
export function cropped({ bottom, left, right, top }: Crop, width: number, height: number): PixelArea {
  const x = start(left, width);
  const y = start(top, height);
  return { x, y, width: end(right, width) - x, height: end(bottom, height) - y };
}
