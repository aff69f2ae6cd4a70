import { fireAttack } from '#content/common';
import type { TavrinTurn } from './turn';

/** Tavrin hardly throws anymore, and what falls keeps away from the heart. */
export async function drizzle(turn: TavrinTurn): Promise<void> {
  void fireAttack(turn, 0, { keepFalling: true });
  await turn.pause(4000);
}
