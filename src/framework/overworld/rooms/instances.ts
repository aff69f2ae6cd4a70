import { KintarAnimation, KintarHitbox, type KintarObject, type KintarSprite } from '#engine/scene';
import { renderer, speech, typer } from '#game/core';
import type { Tag } from '#game/core/room-keys';
import type { LayerName } from '#game/records';
import { type DialogueBox, dialogue } from '../../speech/dialogue';

/** Picks the part of an object that moves while it talks. */
export type TalkFinder = (object: KintarObject) => KintarSprite | undefined;

/** An object of the room, as a scene gets hold of it. */
export class RoomInstance {
  constructor(
    readonly layer: LayerName,
    readonly object: KintarObject,
  ) {}

  get tags(): Tag[] {
    return this.object.metadata.tags ?? [];
  }

  /** What it looks like: the first of its parts. */
  get picture(): KintarAnimation {
    return this.object.children[0] as KintarAnimation;
  }

  /** The frame that its picture shows. */
  set index(index: number) {
    this.picture.index = index;
  }

  /** The first of its boxes that stops the player, is examined or entered, whether that is switched off or not. */
  box(kind: 'barrier' | 'interact' | 'trigger'): KintarHitbox | undefined {
    return this.object.children.find(
      (part): part is KintarHitbox => part instanceof KintarHitbox && kind in part.metadata,
    );
  }

  /** Takes the object out of the room until the player comes again. */
  destroy(): void {
    renderer.detach(this.layer, this.object);
  }

  /** Runs a dialogue in which the object speaks the lines between the cues "npc/" with its key and "npc". */
  async talk(npc: string, finder: TalkFinder | null, box: DialogueBox, ...lines: string[]): Promise<void> {
    const speaker = finder?.(this.object);
    const listen = (cue: string) => {
      if (!speaker) return;
      if (cue === `npc/${npc}`) speech.targets.add(speaker);
      else if (cue === 'npc') speech.targets.delete(speaker.reset());
    };
    typer.on('header', listen);
    try {
      await dialogue(box, ...lines);
    } finally {
      typer.off('header', listen);
      if (speaker) speech.targets.delete(speaker);
    }
  }
}

/** The objects with a tag that lie on a layer now, whatever a scene does to the layer in between. */
export function* instances(layer: LayerName, tag: Tag): Generator<RoomInstance, void> {
  for (const object of [...renderer.layers[layer].list])
    if (object.metadata.tags?.includes(tag)) yield new RoomInstance(layer, object);
}

export const instance = (layer: LayerName, tag: Tag): RoomInstance | undefined =>
  instances(layer, tag).next().value ?? undefined;

/** Finds the object's animation of that number among its parts. */
export const talkFinder =
  (index = 0): TalkFinder =>
  object =>
    object.children.filter(part => part instanceof KintarAnimation)[index];
