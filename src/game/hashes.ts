import { KintarCache } from '#engine/core';

const SEED = 0x5eed1a3;

/** A number of 53 bits for each text, always the same one: it seeds random streams and stands for words kept secret. */
export const hashes = new KintarCache((text: string) => {
  const { imul } = Math;
  let high = SEED ^ 0xdeadbeef;
  let low = SEED ^ 0x41c6ce57;
  for (let index = 0; index < text.length; index++) {
    const code = text.charCodeAt(index);
    high = imul(high ^ code, 2654435761);
    low = imul(low ^ code, 1597334677);
  }
  high = imul(high ^ (high >>> 16), 2246822507) ^ imul(low ^ (low >>> 13), 3266489909);
  low = imul(low ^ (low >>> 16), 2246822507) ^ imul(high ^ (high >>> 13), 3266489909);
  return 2 ** 32 * (low & 0x1fffff) + (high >>> 0);
});
