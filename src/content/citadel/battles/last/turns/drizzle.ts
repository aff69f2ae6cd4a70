import { fireAttack } from '#content/common';
import type { Turn } from './turn';

/** Tavrin hardly throws anymore, and what falls keeps away from the heart. */
export async function drizzle(turn: Turn): Promise<void> {
  const state = { b: true };
  void fireAttack(0, { keepFalling: true, state, stoppers: [] });
  turn.atEnd(() => {
    state.b = false;
  });
  await turn.wait(4000);
}
