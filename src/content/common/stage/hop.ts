import type { KintarObject } from '#engine/scene';
import { renderer, typer } from '#game/core';

const HEIGHT = -6;
const RISE = 90;
/** The offset that hops use. Whoever floats needs the first one. */
const SLOT = 2;

/** Two small jumps, for joy or to be noticed. */
export async function hop({ offsets }: KintarObject): Promise<void> {
  const offset = offsets[SLOT];
  for (let times = 0; times < 2; times++) {
    await offset.modulate(renderer, RISE, { y: HEIGHT });
    await offset.modulate(renderer, RISE, { y: 0 });
  }
}

/**
 * Where several speak who have no portraits, whoever has the word hops. `cast` tells who that is by the names of their
 * voices; people may join it and leave it. Ends when the function that it gives is called.
 */
export function hopToSpeak(cast: Readonly<Record<string, KintarObject | undefined>>): () => void {
  const listen = (cue: string) => {
    const speaker = cue.startsWith('p/') && cast[cue.slice(2)];
    if (speaker) hop(speaker);
  };
  typer.on('header', listen);
  return () => void typer.off('header', listen);
}
