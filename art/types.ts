// What the drawing and composing halves of art/ hand to the half that packs files.

/** One picture, or one frame of an animation: straight RGBA, rows from the top. */
export interface Frame {
  width: number;
  height: number;
  pixels: Uint8ClampedArray;
  /** How long the frame shows, in milliseconds; multiples of 100/3 fall on whole game ticks. */
  duration?: number;
  /** Where the frame's place in the world begins; only room pictures need it. */
  offset?: { x: number; y: number };
}

/** A named run of frames. Room pictures carry one tag a room, "r:<room>". */
export interface Tag {
  name: string;
  from: number;
  to: number;
}

/** A picture has one frame, an animation all of its frames in playing order. */
export interface Drawing {
  frames: Frame[];
  tags?: Tag[];
}

/** A bitmap font: the atlas of all glyphs and the metrics text that belongs to it. */
export interface Lettering {
  atlas: Frame;
  metrics: string;
}

/** A finished recording: one channel a voice side, samples from -1 to 1. */
export interface Recording {
  rate: number;
  channels: Float32Array[];
}

/** "plain" is what the game shows at first; "colored" and the languages replace some of the files. */
export type Variant = 'plain' | 'colored' | (string & {});
