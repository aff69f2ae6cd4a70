import type { PlainPoint } from '#engine/core';
import { KintarSprite } from '#engine/scene';
import { speech } from '#game/core';

/** The head of a figure in battle, with the speaker's face of that number. Texts set the number, and it speaks with them. */
export function faceHolder(speaker: string, index: number, position: PlainPoint): KintarSprite {
  return new KintarSprite({ index, position }).on('tick', function () {
    const preset = speech.presets.of(speaker);
    const face = preset.faces[this.index] ?? null;
    if (this.children[0] !== (face ?? undefined)) this.objects = face ? [face] : [];
    if (speech.state.preset === preset && speech.state.face !== face) speech.state.face = face;
  });
}
