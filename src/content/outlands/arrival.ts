// What the Outlands' rooms set up when the player comes in.
import { sounds } from '#assets';
import { events, renderer } from '#game/core';
import { SAVE } from '#game/save';
import type { Arrivals } from './scene';

const arrivals: Arrivals = {};

/** The ways deeper into the alleys. */
const alleys = ['w_courtyard', 'w_alley1', 'w_alley2', 'w_alley3', 'w_alley4'];

export async function outlandsTPE(from: string, to: string): Promise<void> {
  if (from === 'w_zigzag' && SAVE.data.n.plot === 2.7) SAVE.data.n.plot = 2.71;
  if (Object.hasOwn(arrivals, to)) await arrivals[to](from);
  const step = alleys.indexOf(to);
  if (step > 0 && alleys[step - 1] === from && SAVE.data.n.plot < 14) rumble();
}

/** Something heavy moves far below, until the player goes on. */
async function rumble(): Promise<void> {
  const impact = sounds.impact.instance(renderer);
  impact.rate.value = 1 / 3;
  await events.on('teleport-start');
  await impact.gain.modulate(renderer, 300, 0);
  impact.stop();
}
