/*
 * Gathers the pictures of the interface in one table and draws them by key. The table holds
 * functions, so a picture is painted only when drawInterface is asked for it, and an unknown key
 * yields undefined.
 */
import type { Drawing, Variant } from '#art/types';
import { drawBackdrop } from './backdrop';
import { borderPictures } from './borders';
import { bubbles } from './bubbles';
import { battleButtons } from './buttons';
import { field } from './field';
import { hearts } from './hearts';
import { marks } from './marks';
import { papers } from './papers';
import { story } from './story';
import { strikes } from './strikes';
import { drawTitle } from './title';
import { touchKeys } from './touch';
import { visions } from './visions';
import { drawWaiting } from './waiting';

type Draw = (variant: Variant) => Drawing;

/**
 * Where two sources share a key the later one wins, so the order of the spreads matters as soon as
 * names collide.
 */
const pictures: Readonly<Record<string, Draw>> = {
  ...battleButtons,
  ...borderPictures,
  ...bubbles,
  ...field,
  ...hearts,
  ...marks,
  ...papers,
  ...strikes,
  ...touchKeys,
  ...visions,
  splash: drawWaiting,
  ieSplashBackground: drawBackdrop,
  ...story,
  ieSplashForeground: drawTitle,
};

/** The pictures of menus, battles' controls, the title and the page. */
export const drawInterface = (key: string, variant: Variant): Drawing | undefined => pictures[key]?.(variant);
