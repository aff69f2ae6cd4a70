import type { PointLike } from '#engine/core';
import type { KintarObject } from '#engine/scene';
import type { ZorvaneGroup } from '#game/records';

export interface EncounterOptions {
  /** Whether a "!" appears over the source. */
  notify?: boolean;
  /** Whether the room's music goes on. */
  keepMusic?: boolean;
  /** Where the heart goes; by default to the first button. */
  destination?: PointLike | null;
}

/** Takes the player from the overworld into a battle and back. */
export async function encounter(
  _source: KintarObject,
  _group: ZorvaneGroup,
  _options: EncounterOptions = {},
): Promise<void> {}

/** The way into a battle: the world goes dark, and the heart goes from the source to its place. */
export async function battlefall(_source: KintarObject, _destination: PointLike | null = null): Promise<void> {}

/** Loads the group while something shatters. */
export async function shatter(_group: ZorvaneGroup): Promise<void> {}
