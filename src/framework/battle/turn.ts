import { atlas, events, renderer } from '#game/core';
import { dialogue_primitive } from '../speech/dialogue';
import { battle } from './state';

/** The enemy's turn. If it returns the token that it is given, `resume` ends there and doesn't open the menu. */
export type Phase = (token: object) => unknown;

/** Runs the enemy's turn, if there is one, and brings the menu back. */
export async function resume(phase?: Phase): Promise<void> {
  if (phase) {
    battle.dodging = true;
    const token = {};
    if ((await phase(token)) === token) return;
    battle.dodging = false;
  }
  battle.SOUL.velocity.y = 0;
  atlas.switch('battlerAdvanced');
  for (const stat of Object.values(battle.stat)) stat.elapse();
  events.fire('resume');
  battle.SOUL.alpha.value = 1;
}

/** Ends the enemy's turn, after so many milliseconds. The bullets stay until everybody who listens is done. */
export async function turnTimer(ms = 0): Promise<void> {
  if (ms > 0) await renderer.pause(ms);
  await Promise.all(events.fire('turn-timer'));
  battle.bullets.objects = [];
}

/** Takes one step after the other. The promises that a step adds to the list are only awaited at the end. */
export async function sequence(count: number, step: (promises: unknown[], index: number) => unknown): Promise<void> {
  const promises: unknown[] = [];
  for (let index = 0; index < count; index++) await step(promises, index);
  await Promise.all(promises);
}

/** Types lines in the text box of the battle, whatever is going on. */
export async function human(...lines: string[]): Promise<void> {
  const back = atlas.target === 'battlerSimple' ? atlas.target : null;
  atlas.switch('battlerAdvancedText');
  await dialogue_primitive(...lines);
  atlas.switch(back);
}
