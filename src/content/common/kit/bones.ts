// Bones that slide through the box.
import { content } from '#assets';
import type { PriorityListener } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarSprite } from '#engine/scene';
import { box } from '#framework';
import type { Bullet } from './bullets';
import { boxCheck } from './places';
import { until } from './timetable';
import { Turn } from './turn';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** Whether a bone that grows and shrinks is shrinking just now. */
    alter?: boolean;
    /** Takes the bullet away once a certain dog has swallowed it. */
    doggerDetach?: () => void;
  }
}

/** Who is hit by them, and their tint. */
const tints = { white: 0xffffff, blue: 0x00a2e8, orange: 0xff993d, green: 0x00ff5e } as const;
const colors = ['white', 'blue', 'orange', 'green'] as const;

export interface BoneOptions {
  color: keyof typeof tints;
  /** A negative one lets it hang from the ceiling. */
  size: number;
  /** Pixels a tick: from the right, or with a negative speed from the left. */
  speed: number;
  damage?: number;
  /** Leaves the player 1 HP at least, if nothing else is said. */
  osbrick?: boolean;
}

/** Sends a bone through the box. */
export function sendBone(
  turn: Turn,
  { color, damage = turn.damage, osbrick = true, size, speed }: BoneOptions,
): Bullet {
  const bone = createBone(tints[color]);
  bone.metadata = { bullet: true, color, damage, osbrick, size };
  bone.position.x = box.x + (box.sx / 2 + 7) * (speed < 0 ? -1 : 1);
  bone.velocity.x = -speed;
  const flight = turn.send(bone);
  bone.metadata.doggerDetach = flight.detach;
  bone.on('tick', () => {
    if (boxCheck(bone.position, 10)) flight.detach();
    else stretch(bone);
  });
  stretch(bone);
  return flight;
}

/** Modifications end their pattern by setting `d` to true. */
export interface BoneState {
  d: boolean;
}

/** Makes a turn that ends with `state.d`. Its caller ends it when the pattern is done. */
export function turnOf(state: BoneState, damage?: number): Turn {
  const turn = new Turn(damage, []);
  if (state.d) turn.end();
  void turn.when(() => state.d).then(turn.end);
  return turn;
}

/** Sends in a bone of a color: 0 white, 1 blue, 2 orange, 3 green. */
export type BoneSpawner = (color: number, size: number, speed: number, damage?: number) => KintarHitbox;

/**
 * For the patterns of modifications: runs a script that sends in bones. Done when it is, and all bones are gone; or when
 * the state has ended. The factor is one on the speed of all bones.
 */
export async function osbrPattern(
  state: BoneState,
  script: (spawn: BoneSpawner) => unknown,
  { damage: usual = 5, factor = 1, osbrick = true }: { damage?: number; factor?: number; osbrick?: boolean } = {},
): Promise<void> {
  const turn = turnOf(state, usual);
  const bones: Promise<void>[] = [];
  const spawn: BoneSpawner = (color, size, speed, damage) => {
    const { bullet, detached } = sendBone(turn, { color: colors[color], damage, osbrick, size, speed: speed * factor });
    bones.push(detached);
    return bullet;
  };
  await turn.follow([until(async () => script(spawn)), () => Promise.all(bones)]);
  turn.end();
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

/** A tick listener that lets a bone grow and shrink between two lengths. */
export function osbrWaver(
  step: number,
  min: number,
  max: number,
  shrinking = false,
): PriorityListener<KintarHitbox, []> {
  return {
    // The bone's own listener, which reads its length, has to run first.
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
