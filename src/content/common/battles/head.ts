import type { PlainPoint, PointLike } from '#engine/core';
import { KintarAnimation, KintarObject, KintarSprite } from '#engine/scene';
import { type BubbleFactory, battler } from '#framework';
import { speech } from '#game/core';
import { type FaceKey, faces } from '../portraits';

/** A picture of its own, since a face can only be in one place. */
const copy = (face: KintarSprite): KintarSprite => {
  const { anchor } = face;
  return face instanceof KintarAnimation
    ? new KintarAnimation({ anchor, resources: face.resources })
    : new KintarSprite({ anchor, frames: face.frames.filter(frame => frame !== undefined) });
};

/** The head of a figure in battle. It speaks with the faces that the text calls for, and keeps the last one. */
export class Head extends KintarObject {
  picture: KintarSprite;

  readonly #follow = () => {
    if (speech.state.face) this.wear(speech.state.face);
  };

  constructor(face: FaceKey, position: PointLike = 0) {
    const picture = copy(faces[face]);
    super({ objects: [picture], position });
    this.picture = picture;
  }

  wear(face: KintarSprite): void {
    const isSpeaking = speech.targets.delete(this.picture);
    this.picture = copy(face);
    this.objects = [this.picture];
    if (isSpeaking) speech.targets.add(this.picture);
  }

  /** Says the lines in a bubble at that place. */
  async say(
    position: PlainPoint,
    bubble: keyof typeof battler.bubbles | BubbleFactory,
    lines: string[],
  ): Promise<void> {
    speech.targets.add(this.picture);
    speech.holders.push(this.#follow);
    await battler.monster(false, position, typeof bubble === 'string' ? battler.bubbles[bubble] : bubble, ...lines);
    speech.holders.splice(speech.holders.indexOf(this.#follow), 1);
    speech.targets.delete(this.picture.reset());
  }
}
