import { ZorvaneTranslatable } from '#game/records';

/** Exchanges the pictures of battle figures and portraits. They change on the screen once they are loaded again. */
export const colorModes = {
  assets: [] as (readonly [key: string, asset: { source: string }])[],
  /** Files by asset key: the default ones and those of each mode. */
  content: new ZorvaneTranslatable<Record<string, string>>({}),
  /** In the order in which the settings go through them. */
  modes: ['default'],

  addAsset(key: string, asset: { source: string }): void {
    colorModes.assets.push([key, asset]);
    colorModes.content.defaults[key] = asset.source;
  },

  updateMode(mode: string): void {
    const files = colorModes.content.getLanguage(mode);
    for (const [key, asset] of colorModes.assets) asset.source = files[key] || colorModes.content.defaults[key];
  },
};
