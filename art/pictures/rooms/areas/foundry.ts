/*
 * Gathers the painters, styles and room dressings of one area into a single record, where the two
 * small painters written inline fit their picture to whatever area they are handed.
 */
import { starWindow, terminal } from '../decor';
import type { PaintThing, Quarter } from '../painter';
import { living } from './foundry-living';
import { works } from './foundry-places';
import { history, pit, signBack } from './foundry-sights';
import { working } from './foundry-working';

const things: Readonly<Record<string, PaintThing>> = {
  f_backsign: signBack,
  f_lobbywindow: ({ site }, { x, y, width }) =>
    starWindow(site, { x: x + 4, y: y - 12, width: width - 8, height: 20 }, ['amber', 'copper', 'rust']),
  f_yibbhistory: history,
  quicksolve: ({ site }, { x, y, width }) => terminal(site, x + (width >> 1) - 15, y - 16, 30),
  saver: pit,
};

/**
 * On a shared key the later spread wins: things here replaces the one in works whole, and living
 * overrides working.
 */
export const foundry: Quarter = {
  style: { ...works, things },
  dressings: { ...working, ...living },
  doors: ['exit', 'nerethfight truetp', 'shop tortoise', 'shop yibb', 'wendidoor'],
};
