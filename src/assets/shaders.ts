import { Filter, GlProgram } from 'pixi.js';

/**
 * The vertex stage of the game's own filters. `vPixel` is the pixel's place in the filtered area, `vTextureCoord` the
 * same in the texture; `ox`, `oy`, `oz` and `ow` are the area's place and size in what is drawn to.
 */
export const vert_standard = `
in vec2 aPosition;
out vec2 vTextureCoord;
out vec2 vPixel;
out float ox;
out float oy;
out float oz;
out float ow;
uniform vec4 uInputSize;
uniform vec4 uOutputFrame;
uniform vec4 uOutputTexture;

void main() {
  vec2 place = aPosition * uOutputFrame.zw + uOutputFrame.xy;
  gl_Position = vec4(
    place.x * 2.0 / uOutputTexture.x - 1.0,
    (place.y * 2.0 / uOutputTexture.y - 1.0) * uOutputTexture.z,
    0.0, 1.0);
  vPixel = aPosition * uOutputFrame.zw;
  vTextureCoord = vPixel * uInputSize.zw;
  ox = uOutputFrame.x;
  oy = uOutputFrame.y;
  oz = uOutputFrame.z;
  ow = uOutputFrame.w;
}`;

/** Hides what lies outside a rectangle, which may be turned about its middle. All lengths are in pixels. */
const clipper = `
precision highp float;
in vec2 vTextureCoord;
in vec2 vPixel;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform float minX, medX, maxX, minY, medY, maxY;
uniform float rads;

void main() {
  vec2 place = vPixel;
  if (rads != 0.0) {
    vec2 arm = vPixel - vec2(medX, medY);
    place = vec2(medX, medY) + vec2(dot(arm, vec2(sin(rads), cos(rads))), dot(arm, vec2(cos(rads), -sin(rads))));
  }
  bool inside = place.x >= minX && place.x <= maxX && place.y >= minY && place.y <= maxY;
  finalColor = inside ? texture(uTexture, vTextureCoord) : vec4(0.0);
}`;

/**
 * Moves each row sideways along a wave, by up to `widthTop` at the top and `widthBottom` at the bottom, as shares of
 * the height. `size` is the length of a wave in pixels, `phase` counts in waves.
 */
const waver = `
precision highp float;
in vec2 vPixel;
in float ow;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform highp vec4 uInputSize;
uniform float size, phase, widthTop, widthBottom, yoffset;

void main() {
  float row = vPixel.y + yoffset;
  float width = max(mix(widthTop, widthBottom, row / ow) * ow, 0.0);
  float shift = width * sin(6.2831853 * (row / size + phase));
  finalColor = texture(uTexture, (vPixel + vec2(shift, 0.0)) * uInputSize.zw);
}`;

/** Shows the right half of the picture on the left as well, as in a mirror. */
const mirror = `
precision highp float;
in vec2 vPixel;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform highp vec4 uInputSize;
uniform float middle;

void main() {
  vec2 place = vec2(middle + abs(vPixel.x - middle), vPixel.y);
  finalColor = texture(uTexture, place * uInputSize.zw);
}`;

/** Lights the edges of a dark figure from the upper left, by so many pixels. */
const rim = `
precision highp float;
in vec2 vPixel;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform highp vec4 uInputSize;
uniform float width, red, green, blue;

void main() {
  vec4 own = texture(uTexture, vPixel * uInputSize.zw);
  bool lit = own.a > 0.9 && texture(uTexture, (vPixel - vec2(width)) * uInputSize.zw).a < 0.9;
  finalColor = lit ? vec4(red, green, blue, 1.0) : own;
}`;

export interface Shader<Uniforms extends Record<string, number> = Record<string, number>> {
  vertex: string;
  fragment: string;
  /** The values of all that a filter doesn't set. */
  uniforms: Uniforms;
}

export const shaders = {
  clipper: {
    vertex: vert_standard,
    fragment: clipper,
    uniforms: { minX: 0, medX: 320, maxX: 640, minY: 0, medY: 240, maxY: 480, rads: 0 },
  },
  mirror: { vertex: vert_standard, fragment: mirror, uniforms: { middle: 320 } },
  /** In the color of lit windows. */
  rim: { vertex: vert_standard, fragment: rim, uniforms: { width: 2, red: 1, green: 0.82, blue: 0.35 } },
  waver: {
    vertex: vert_standard,
    fragment: waver,
    uniforms: { size: 480, phase: 0, widthTop: 0, widthBottom: 0, yoffset: 0 },
  },
};

/** A screen filter made from a shader. Its uniforms may be written at any time; give its holder the whole screen as area. */
export class ShaderFilter<Uniforms extends Record<string, number>> extends Filter {
  readonly uniforms: Uniforms;

  constructor({ vertex, fragment, uniforms }: Shader<Uniforms>, values: Partial<Uniforms> = {}) {
    const group = Object.entries({ ...uniforms, ...values }).map(([name, value]) => [name, { value, type: 'f32' }]);
    super({ glProgram: GlProgram.from({ vertex, fragment }), resources: { uniforms: Object.fromEntries(group) } });
    this.uniforms = this.resources.uniforms.uniforms;
  }
}

/** Grays that darken the sprites in dim rooms. */
export const tints = { dark01: 0x555555, dark02: 0x757575, dark03: 0x959595 };
