/**
 * Turns a PNG into a smaller WebP, or resolves to undefined.
 */
export function toWebp(png: Uint8Array): Promise<Uint8Array | undefined>;
