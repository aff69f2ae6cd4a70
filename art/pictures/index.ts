import type { Drawing, Lettering, Variant } from '#art/types';

type Draw = (key: string, variant: Variant) => Drawing | undefined;

/** Who draws what: the first letters of a key (longer ones first), and the function that knows such pictures. */
const painters: Readonly<Record<string, Draw>> = {};

/** The picture behind an asset key; nothing if nobody draws it. */
export function draw(key: string, variant: Variant): Drawing | undefined {
  const prefix = Object.keys(painters).find(start => key.startsWith(start));
  return prefix === undefined ? undefined : painters[prefix]!(key, variant);
}

/** The bitmap font behind an asset key. */
export function letter(_key: string, _variant: Variant): Lettering | undefined {
  return undefined;
}
