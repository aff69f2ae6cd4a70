// A room as its file describes it. The files are checked against room.schema.json, which says the same for editors.
import type { AnimationKey, filters, ImageKey, inventories, Key, music } from '#assets';
import type { PlainPoint } from '#engine/core';
import type { RoomKey } from '#game/core/room-keys';
import type { Facing, LayerName, RoomMetadata, RoomScore } from '#game/records';

export interface RoomRecord {
  $schema?: string;
  /** The layer that begins with the room's picture from the area's map. */
  background?: LayerName;
  /** Further maps whose picture of this room lies on a layer. */
  mixins?: { [Layer in LayerName]?: string };
  layers?: { [Layer in LayerName]?: RoomObject[] };
  /** The rooms that are loaded ahead while the player is in this one. */
  neighbors?: RoomKey[];
  /** What is loaded with the room besides what its objects show. */
  preload?: PreloadKey[];
  /** The corners that the camera stays between. */
  region?: [min: Partial<PlainPoint>, max: Partial<PlainPoint>];
  score?: Partial<Omit<RoomScore, 'music'>> & { music?: keyof typeof music | null };
  /** Where the player stands when they come through no door. */
  spawn?: PlainPoint;
  face?: Facing;
  metadata?: RoomMetadata;
}

/** An asset, a group of them, or a map with "#" before its key. */
export type PreloadKey = Key | keyof typeof inventories | `#${string}`;

export type FilterKey = keyof typeof filters;

/** A thing in a room. Whatever belongs to it is placed from where it stands. */
export interface RoomObject {
  position?: Partial<PlainPoint>;
  rotation?: number;
  filters?: FilterKey[];
  /** By these, scenes find the object. */
  tags?: string[];
  attachments?: Attachment[];
  barriers?: Box[];
  interacts?: ScriptBox[];
  triggers?: ScriptBox[];
}

/** What the object shows. */
export type Attachment = {
  anchor?: Partial<PlainPoint>;
  position?: Partial<PlainPoint>;
  rotation?: number;
  filters?: FilterKey[];
  /** Whether its frames run from the start. */
  active?: boolean;
} & ({ type: 'sprite'; frames: ImageKey[]; steps?: number } | { type: 'animation'; resources: AnimationKey });

/** A negative size reaches the other way from the anchor. */
export interface Box {
  anchor?: Partial<PlainPoint>;
  position?: Partial<PlainPoint>;
  rotation?: number;
  size?: Partial<PlainPoint>;
}

/** A box that runs a script; one without a name only has its shape. */
export interface ScriptBox extends Box {
  name?: string;
  args?: string[];
}
