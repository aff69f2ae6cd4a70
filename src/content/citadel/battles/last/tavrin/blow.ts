// Nothing hurts him, unless it is somebody before whom everybody has run away.
import { ZoomBlurFilter } from 'pixi-filters';
import { battler, world } from '#framework';
import { renderer } from '#game/core';
import { BLOW } from '../backdrop';
import { swing } from '../swing';
import type { Turn } from './notes';

/** After so many it is over. */
export const ENOUGH = 7;

const wait = (ms: number) => renderer.pause(ms);

const TICKS = 60;

/** The whole picture is knocked out of its frame, and settles. */
async function reel(): Promise<void> {
  const blur = new ZoomBlurFilter({ center: { x: 320, y: 240 }, innerRadius: 0, radius: 500, strength: 0.25 });
  const { position } = renderer.container;
  const rest = position.y;
  const end = renderer.ticks + 2 * TICKS;
  renderer.filters.push(blur);
  await renderer.when(subtick => {
    if (subtick) return false;
    const left = Math.max(Math.floor((end - renderer.ticks) / 2), 0);
    const force = Math.floor(left / 2);
    position.y = rest + 2 * Math.floor(force / 2) * (force % 4 > 1 ? 1 : -1);
    blur.strength *= 1 - (1 - left / TICKS) ** 3;
    return left === 0;
  });
  position.y = rest;
  renderer.filters = renderer.filters.filter(filter => filter !== blur);
}

/** It never kills him. */
export async function strike({ opponent, vars, volatile }: Turn): Promise<boolean> {
  opponent.ghost = !world.runaway;
  if (!world.runaway) return battler.attack(volatile, { operation: 'add', power: 0 });
  vars.bully = true;
  vars.hits++;
  await swing(900, 600);
  if (vars.hits === ENOUGH) battler.music?.gain.modulate(renderer, 5000, 0);
  await Promise.all([
    battler.attack(volatile, { noVictory: true, operation: 'add', power: -BLOW, silent: true }),
    reel(),
  ]);
  await wait(500);
  return false;
}
