import { Turn as Fall, fireAttack } from '#content/common';
import type { Turn } from './turn';

/** Tavrin hardly throws anymore, and what falls keeps away from the heart. */
export async function drizzle(turn: Turn): Promise<void> {
  const fall = new Fall();
  void fireAttack(fall, 0, { keepFalling: true });
  turn.atEnd(fall.end);
  await turn.wait(4000);
}
