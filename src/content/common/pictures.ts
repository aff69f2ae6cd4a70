import { content, type PictureKey } from '#assets';
import { KintarImage } from '#engine/assets';
import { type AnimationOptions, type Face, type FaceSprites, FEET, KintarAnimation, KintarSprite } from '#engine/scene';

/** Shows a picture of the catalog, whether it is a still one or moves. */
export function picture(key: PictureKey, options: AnimationOptions = {}): KintarSprite {
  const asset = content[key];
  return asset instanceof KintarImage
    ? new KintarSprite({ ...options, frames: [asset] })
    : new KintarAnimation({ ...options, resources: asset });
}

/** The pictures of a figure from its four sides; from one that is left out nothing is seen. */
export type Sides = Readonly<Partial<Record<Face, PictureKey>>>;

export interface NamedSides<Name extends string, Ending extends string> {
  down: `ioc${Name}Down${Ending}`;
  left: `ioc${Name}Left${Ending}`;
  right: `ioc${Name}Right${Ending}`;
  up: `ioc${Name}Up${Ending}`;
}

/** The four pictures that are named after their sides. */
export function sides<Name extends string>(name: Name): NamedSides<Name, ''>;
export function sides<Name extends string, Ending extends string>(name: Name, ending: Ending): NamedSides<Name, Ending>;
export function sides(name: string, ending = ''): NamedSides<string, string> {
  return {
    down: `ioc${name}Down${ending}`,
    left: `ioc${name}Left${ending}`,
    right: `ioc${name}Right${ending}`,
    up: `ioc${name}Up${ending}`,
  };
}

/** Makes the four sprites of a figure that stands on its position. */
export function figure(pictures: Sides, options: AnimationOptions = {}): FaceSprites {
  const side = (key?: PictureKey) => (key ? picture(key, { ...options, anchor: FEET }) : new KintarSprite());
  return { down: side(pictures.down), left: side(pictures.left), right: side(pictures.right), up: side(pictures.up) };
}
