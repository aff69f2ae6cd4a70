import type { PixelShader } from '#engine/assets';
import type { PictureKey } from './catalog';

/** How bright the two darkest kinds of rooms are; sprites tinted `dark01` and `dark02` match. */
export const ratio01 = 85 / 255;
export const ratio02 = 117 / 255;

/** Darkens what is dark and brightens what is bright. */
export const contrast: PixelShader = (red, green, blue, alpha) => [steepen(red), steepen(green), steepen(blue), alpha];
const steepen = (channel: number) => (channel * channel * (765 - 2 * channel)) / 65025;

const darken =
  (level: number): PixelShader =>
  (red, green, blue, alpha) => [(red * level) / 255, (green * level) / 255, (blue * level) / 255, alpha];
export const dark01 = darken(85);
export const dark02 = darken(117);

/** Tavrin's true face: all pixels become black, but those whose red is 0 or 255. */
export const tavrinTrueColorFilter: PixelShader = (red, _green, _blue, alpha) =>
  red === 0 || red === 255 || alpha === 0 ? undefined : [0, 0, 0, 1];

/** What is white becomes black, and what was drawn on it white. */
const hollow: PixelShader = (red, green, blue, alpha) => {
  const level = red + green + blue < 765 ? 255 : 0;
  return [level, level, level, alpha];
};

/** The pixels fade in over the picture's first rows. */
const fadeIn =
  (rows: number): PixelShader =>
  (red, green, blue, alpha, _x, y) => [red, green, blue, alpha * Math.min(y / rows, 1)];

/** Red becomes black and blue white, each as strong as it was. */
const splitColors: PixelShader = (red, _green, blue) => (red ? [0, 0, 0, red] : [255, 255, 255, blue]);

/** The pictures that are changed while they load. */
export const pixelShaders: { readonly [K in PictureKey]?: PixelShader } = {
  ibbArmBullet: fadeIn(25),
  ibbLegBullet: fadeIn(50),
  ibcVexalonBrachistochrone: splitColors,
  ibuBubbleMoopyInverted: hollow,
  idcTavrinBoopedTrue: tavrinTrueColorFilter,
  idcTavrinCockyTrue: tavrinTrueColorFilter,
  idcTavrinEvilTrue: tavrinTrueColorFilter,
  idcTavrinEvilClosedTrue: tavrinTrueColorFilter,
  idcTavrinFocusTrue: tavrinTrueColorFilter,
  idcTavrinFocusClosedTrue: tavrinTrueColorFilter,
  idcTavrinFocusSideTrue: tavrinTrueColorFilter,
  idcTavrinFurrowTrue: tavrinTrueColorFilter,
  idcTavrinHuhTrue: tavrinTrueColorFilter,
  idcTavrinOhReallyTrue: tavrinTrueColorFilter,
  idcTavrinOhReallyClosedTrue: tavrinTrueColorFilter,
  idcTavrinPlainTrue: tavrinTrueColorFilter,
  idcTavrinPlainClosedTrue: tavrinTrueColorFilter,
  idcTavrinSmirkTrue: tavrinTrueColorFilter,
  idcTavrinSmirkHappyTrue: tavrinTrueColorFilter,
  ionFLongsyDark: dark02,
  ionFShortsyDark: dark02,
  ionODummyDark: dark01,
  iooFCoolerDark: dark01,
  iooFEchoflowerDark: dark01,
  iooFShinycabDark: dark01,
  iooOButtonDark: dark02,
  iooSavePointDark: dark01,
  iooSavePointSemiDark: dark02,
  iooSCrosswordDark: dark01,
};
