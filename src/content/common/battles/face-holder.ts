import type { PlainPoint } from '#engine/core';
import { KintarSprite } from '#engine/scene';
import { speech } from '#game/core';

/** Makes a head's tick listener, which shows the speaker's face whose number is the head's `index`. */
export const faceTicker = (speaker: string) =>
  function (this: KintarSprite): void {
    const preset = speech.presets.of(speaker);
    const face = preset.faces[this.index] ?? null;
    if (this.children[0] !== (face ?? undefined)) this.objects = face ? [face] : [];
    if (speech.state.preset === preset && speech.state.face !== face) speech.state.face = face;
  };

/** The head of a figure in battle, with the speaker's face of that number. Texts set the number. */
export const faceHolder = (speaker: string, index: number, position: PlainPoint): KintarSprite =>
  new KintarSprite({ index, position }).on('tick', faceTicker(speaker));
