import type { KintarCharacter } from '#engine/scene';
import { typer } from '#game/core';
import type { Facing } from '#game/records';

/** Lets a figure turn this way and that at the cues x1, x2 and so on of what is said. Gives what ends that. */
export function turnAtCues(figure: KintarCharacter, ...faces: readonly Facing[]): () => void {
  const listen = (cue: string) => {
    const face = cue.startsWith('x') ? faces[Number(cue.slice(1)) - 1] : undefined;
    if (face) figure.face = face;
  };
  typer.on('header', listen);
  return () => typer.off('header', listen);
}
