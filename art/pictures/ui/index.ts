import type { Drawing, Variant } from '#art/types';
import { drawBackdrop } from './backdrop';
import { drawTitle } from './title';

type Draw = (variant: Variant) => Drawing;

const pictures: Readonly<Record<string, Draw>> = {
  ieSplashBackground: drawBackdrop,
  ieSplashForeground: drawTitle,
};

/** The pictures of menus, battles' controls, the title and the page. */
export const drawInterface = (key: string, variant: Variant): Drawing | undefined => pictures[key]?.(variant);
