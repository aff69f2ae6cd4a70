import type { KintarCharacter } from '#engine/scene';
import { typer } from '#game/core';
import type { Facing } from '#game/records';

/** A function for each cue, or one that is called with every cue. */
export type Cues = Readonly<Record<string, () => unknown>> | ((cue: string) => unknown);

/** Somebody looks another way at a cue. */
export const turn = (somebody: KintarCharacter, face: Facing) => (): void => {
  somebody.face = face;
};

/** Lets things happen at the cues in what is said, for as long as the talk lasts. */
export async function atCues<Result>(cues: Cues, talk: () => Promise<Result>): Promise<Result> {
  const listen = (cue: string): void => {
    if (typeof cues === 'function') cues(cue);
    else if (Object.hasOwn(cues, cue)) cues[cue]();
  };
  typer.on('header', listen);
  try {
    return await talk();
  } finally {
    typer.off('header', listen);
  }
}
