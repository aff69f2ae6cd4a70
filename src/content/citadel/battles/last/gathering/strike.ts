// The field is hit sixteen times. It rings, it bends, and it stays shut.
import { ZoomBlurFilter } from 'pixi-filters';
import { battler, type OpponentTurn } from '#framework';
import { renderer } from '#game/core';
import { barrierPower, type hum } from '../../../stage';
import { swing } from '../swing';

export interface Notes {
  /** How often the field has been struck, and in how many turns it hasn't. */
  hits: number;
  idle: number;
  /** Whether it has been struck in this turn. */
  struck: boolean;
  hum?: ReturnType<typeof hum>;
}

export const STRENGTH = 2 ** 31 - 1;
/** What a blow does, and what the last four do. */
const BLOW = 2 ** 27;
const last = [3 / 4, 1 / 2, 1 / 4, 0];
export const BLOWS = 16;

const forceOf = (hits: number): number => BLOW * (last[hits - BLOWS + last.length] ?? 1);

/** How much of what the field could do comes out when its strength is gone. */
const STIR = 0.25;

/** How long it stays dark before a blow. One knows what comes after the first. */
const FIRST = 1200;
const LATER = 600;

/** How long it stays white. */
const LIGHT = 300;

/** For how many ticks the picture trembles, and with how many of them left one can strike again. */
const TREMOR = 60;
const CALM = 24;

/** The whole picture goes up and down, less and less. `calm` is called when it hardly does. */
async function tremble(calm: () => void): Promise<void> {
  const blur = new ZoomBlurFilter({ center: { x: 320, y: 240 }, innerRadius: 0, radius: 500, strength: 0.25 });
  const { container } = renderer;
  const { y } = container;
  renderer.filters.push(blur);
  for (let left = TREMOR - 1; left >= 0; left--) {
    container.y = y + Math.floor(left / 4) * (Math.floor(left / 2) % 4 < 2 ? -1 : 1);
    blur.strength *= 1 - (1 - left / TREMOR) ** 3;
    if (left === CALM) calm();
    await renderer.on('tick');
  }
  container.y = y;
  renderer.filters = renderer.filters.filter(filter => filter !== blur);
}

export async function strike({ vars, volatile }: OpponentTurn<Notes>): Promise<boolean> {
  vars.struck = true;
  await swing(LIGHT, vars.hits ? LATER : FIRST);
  const force = forceOf(vars.hits++);
  const power = (1 - (volatile.hp - force) / STRENGTH) * STIR;
  barrierPower.value = power;
  renderer.shake.value = 4 * power;
  if (vars.hum) {
    const { sound } = vars.hum;
    sound.gain.value = sound.daemon.gain * Math.min(2.4 * power, 1);
  }
  await Promise.all([
    battler.attack(volatile, { noVictory: true, operation: 'add', power: -force, silent: true }),
    new Promise<void>(calm => tremble(calm)),
  ]);
  return false;
}
