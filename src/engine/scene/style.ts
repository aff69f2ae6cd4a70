import type { BLEND_MODES } from 'pixi.js';

/**
 * A font as styles hand it on. Only the text layer draws with fonts, and it declares there what else one is:
 * `declare module '#engine/scene/style' { interface StyleFont extends KintarFont {} }`.
 */
export interface StyleFont {
  readonly loaded: boolean;
}

/** How things are drawn. What an object leaves unset comes from its nearest parent that sets it, else the renderer. */
export interface Style {
  blend: BLEND_MODES;
  /** Line width in pixels. */
  border: number;
  /** A 24-bit color, or -1 for none. */
  fill: number;
  fontFamily: StyleFont | undefined;
  /** In logical pixels; 0 shows no text. */
  fontSize: number;
  /** The color of outlines, or -1 for none. */
  stroke: number;
  /** A color that multiplies all others. */
  tint: number;
}
