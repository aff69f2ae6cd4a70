import { KintarObject } from '#engine/scene';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { rewound } from '#game/story';
import { clock } from './clock';
import { color_reset, color_update, hp_max, tints, tints_dark } from './heart';
import {
  twAssets3,
  twAssets5,
  twAssets5a,
  twAssets7,
  twAssets7a,
  twAssets9,
  twAssets9a,
  twAssets11,
  twAssets11a,
  twAssets13,
  twAssets13a,
  twAssets15,
} from './packs';
import { color_fx, fg, hp, load_fx, load_text, rect_wf, showNoise, text, zbf } from './screen';
import { hyper_center, rect_bg, sun, sun_fx, sun_resources, uv } from './sky';

/** From 5 to 5 pixels over the screen, but not near the sun: where things may appear. */
const places = Array.from({ length: 53 * 29 }, (_, index): readonly [x: number, y: number] => [
  30 + 5 * Math.floor(index / 29),
  30 + 5 * (index % 29),
]).filter(([x, y]) => hyper_center.extentOf(x, y) >= 100);

/** All that the rounds are played with, from the sky to the words over it. */
export const hyper = {
  /** Holds the bullets of the moment. */
  arena: new KintarObject(),
  /** The music of each round, and what is new in each but the first. */
  assets: [twAssets3, twAssets5, twAssets7, twAssets9, twAssets11, twAssets13, twAssets15],
  assets_additional: [twAssets5a, twAssets7a, twAssets9a, twAssets11a, twAssets13a, null],
  bullet_dbv: places,
  /** How large a ring of the sun is on each of its pictures. */
  bullet_radii: [
    30, 32, 35, 37, 40, 43, 46, 50, 53, 57, 62, 66, 71, 76, 82, 88, 95, 102, 110, 118, 127, 136, 146, 157, 169, 181,
    195, 210, 225, 242, 260,
  ],
  color_fx,
  color_reset,
  color_update,
  /** Four beats of the music, in seconds. */
  div246: (60 / 246.857) * 4,
  fg,
  hp,
  hp_max,
  /** Holds the pieces of a broken heart. */
  layer: new KintarObject({ area: renderer.area }),
  load_fx,
  load_text,
  /** Modifications can set it: then the rounds make no new sounds. */
  get nosound(): boolean {
    return clock.nosound;
  },
  set nosound(isSilent) {
    clock.nosound = isSilent;
  },
  /** The round that the run has come to. */
  phase(): number {
    return Math.max(rewound.rounds.indexOf(SAVE.flag.n.neutral_zimble_stage), 0);
  },
  rect_bg,
  rect_wf,
  /** When a star was last heard to start, and to burst, in renderer time. */
  sounder: { arrow: -Infinity, bomb: -Infinity },
  static: showNoise,
  sun,
  sun_fx,
  sun_resources,
  text,
  tints,
  tints_dark,
  uv,
  zbf,
};
