// What the turns and the stages of the last fight ask of Tavrin.
import type { KintarAnimation, KintarSprite } from '#engine/scene';

export interface Boss {
  /** The picture itself. Its `index` is the expression. */
  readonly figure: KintarSprite;
  readonly head: KintarAnimation;
  /** The last form has arms that can be turned, the left one and the right one. */
  readonly arms: readonly KintarAnimation[];
  /** How visible he is about to be. */
  alpha: number;
  /** Whether he stays where he is instead of swaying. */
  pause: boolean;
  /** Whether Tavrin has come to power. */
  power: boolean;
  /** Swings the arms out: to the sides (true), or up and round. */
  armRotate(slightly?: boolean): readonly KintarAnimation[];
  armUnrotate(atOnce?: boolean): void;
  /** Takes on the last form. */
  hyper(): void;
  reset(atOnce?: boolean): void;
  /** One step of the end, in which everything but his face goes. */
  fade(): void;
}

/** Holds Tavrin, once he has come. */
export const arena: { boss?: Boss } = {};
