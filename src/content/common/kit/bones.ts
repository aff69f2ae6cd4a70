// Bones that slide through the box.
import { content } from '#assets';
import type { PriorityListener } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarSprite } from '#engine/scene';
import { box } from '#framework';
import { renderer } from '#game/core';
import { bulletSetup } from './bullets';
import { boxCheck } from './places';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** Whether a bone that grows and shrinks is shrinking just now. */
    alter?: boolean;
    /** Takes the bullet away once a certain dog has swallowed it. */
    doggerDetach?: () => void;
  }
}

/** By their numbers: who is hit by them, and their tint. */
const colors = [
  ['white', 0xffffff],
  ['blue', 0x00a2e8],
  ['orange', 0xff993d],
  ['green', 0x00ff5e],
] as const;

/** Ends a pattern of bones, or a beam, as soon as `d` is true. */
export interface BoneState {
  d: boolean;
}

/**
 * Sends in a bone of a color: 0 white, 1 blue, 2 orange, 3 green. With a positive speed it comes from the right, with a
 * negative one from the left. A negative size lets it hang from the ceiling.
 */
export type BoneSpawner = (color: number, size: number, speed: number, damage?: number) => KintarHitbox;

export interface BoneOptions {
  /** Leaves the player 1 HP at least. */
  osbrick?: boolean;
  damage?: number;
  /** A factor on the speed of all bones. */
  factor?: number;
}

/** Runs a script that sends in bones. Done when it is, and all bones are gone; or soon after the state has ended. */
export async function osbrPattern(
  state: BoneState,
  script: (spawn: BoneSpawner) => unknown,
  { damage: usual = 5, factor = 1, osbrick = true }: BoneOptions = {},
): Promise<void> {
  const bones: Promise<void>[] = [];
  const spawn: BoneSpawner = (color, size, speed, damage = usual) => {
    // The script may still want to hang something on it.
    if (state.d) return new KintarHitbox();
    const [name, tint] = colors[color];
    const bone = createBone(tint);
    bone.metadata = { bullet: true, color: name, damage, osbrick, size };
    bone.position.x = box.x + (box.sx / 2 + 7) * (speed < 0 ? -1 : 1);
    bone.velocity.x = -speed * factor;
    const { detach, detached } = bulletSetup(bone);
    bone.metadata.doggerDetach = detach;
    bone.on('tick', () => {
      if (state.d || boxCheck(bone.position, 10)) detach();
      else stretch(bone);
    });
    stretch(bone);
    bones.push(detached);
    return bone;
  };
  let isOver = false;
  await Promise.race([script(spawn), renderer.when(() => isOver || state.d)]);
  isOver = true;
  await Promise.all(bones);
}

function createBone(tint: number): KintarHitbox {
  const cap = (index: 0 | 1) =>
    new KintarAnimation({ anchor: { x: 0, y: index ? -1 : 1 }, index, resources: content.ibbBone });
  return new KintarHitbox({
    anchor: 0,
    objects: [new KintarSprite({ anchor: 0, frames: [content.ibbBonesection] }), cap(0), cap(1)],
    scale: 0.5,
    size: { x: 12 },
    tint,
  });
}

/** Brings a bone to its present length; one end stays where it stands or hangs. */
function stretch(bone: KintarHitbox): void {
  const length = Math.round(1.2 * Number(bone.metadata.size ?? 0));
  const pixels = Math.abs(length);
  const [shaft, top, bottom] = bone.children;
  bone.position.y = (length < 0 ? box.y1 : box.y2) - (length + 10) / 4;
  bone.size.y = pixels + 5;
  shaft.scale.y = pixels;
  top.position.y = -pixels / 2;
  bottom.position.y = pixels / 2;
}

/** For the ticks of a bone: lets it grow and shrink between two lengths. */
export function osbrWaver(
  step: number,
  min: number,
  max: number,
  shrinking = false,
): PriorityListener<KintarHitbox, []> {
  return {
    // After the bone itself has looked at its length.
    priority: 100,
    listener() {
      const { metadata } = this;
      metadata.alter ??= shrinking;
      const size = Number(metadata.size ?? 0) + (metadata.alter ? -step : step);
      metadata.size = size;
      if (metadata.alter ? size < min : size > max) metadata.alter = !metadata.alter;
    },
  };
}
