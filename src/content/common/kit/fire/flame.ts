/*
 * Launches the burning bullet that the other fire patterns build on, and lets it shed an ember
 * every nine ticks. Callers' options are spread last, so they can replace the usual scale or size.
 */
import { content } from '#assets';
import { KintarAnimation } from '#engine/scene';
import { type SpecksOptions, throwSpecks } from '#framework';
import type { Bullet } from '../bullets';
import { chips } from '../impact';
import type { LaunchOptions, Turn } from '../turn';

const ember: SpecksOptions = { count: 1, life: 16, speed: 0.8, tints: chips.ember, weight: -0.05 };
/** The ticks from one ember to the next. */
const CRACKLE = 9;

/** A flame that hurts. */
export function flame(turn: Turn, options: LaunchOptions): Bullet {
  const flight = turn.launch({
    objects: [new KintarAnimation({ active: true, anchor: 0, resources: content.ibbFirebol })],
    scale: 0.5,
    size: { x: 13, y: 11 },
    ...options,
  });
  const { bullet } = flight;
  // A random starting age keeps flames launched together from sparking in step.
  let age = Math.floor(CRACKLE * Math.random());
  bullet.on('tick', () => {
    // Without the bullet mark in its metadata, a flame sheds no embers.
    if (++age % CRACKLE === 0 && bullet.metadata.bullet) throwSpecks(bullet.position, ember);
  });
  return flight;
}
