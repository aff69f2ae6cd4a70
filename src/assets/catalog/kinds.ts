/** An animation is a sheet picture with the description of its frames; a font an atlas with its metrics. */
export type Kind = 'audio' | 'image' | 'animation' | 'font';

export type PictureKinds = Record<string, 'image' | 'animation'>;
