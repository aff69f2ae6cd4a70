// The fires of Morvena, and of fights that remember her.
import type { KintarSprite } from '#engine/scene';
import { renderer } from '#game/core';
import { crossfire } from './bursts';
import { fallingFlames } from './falling';
import type { FireTurn } from './flame';
import { wavingPaw } from './paw';
import { slantedRain } from './rain';
import { closingStars } from './stars';

export interface FireOptions extends Pick<FireTurn, 'state' | 'stoppers'> {
  damage?: number;
  hard?: boolean;
  /** Called with each paw. */
  onPaw?: (paw: KintarSprite) => void;
  /** Lets the harmless flames fall on when the turn is over. */
  keepFalling?: boolean;
}

export type FireKind = 0 | 1 | 2 | 3 | 4;

/**
 * Lights one of the fires: 0 harmless flames, 1 rain, 2 bursts, 3 closing stars, 4 a waving paw. They burn until the
 * caller sets `state.b` to false and calls the stoppers. Done when the fire has begun.
 */
export async function fireAttack(
  kind: FireKind,
  { damage = 2, hard = false, keepFalling = false, onPaw, state, stoppers }: FireOptions,
): Promise<void> {
  const turn = { damage, hard, state, stoppers };
  switch (kind) {
    case 0:
      void fallingFlames(turn, keepFalling);
      break;
    case 1:
      await renderer.pause(400);
      void slantedRain(turn);
      break;
    case 2:
      await renderer.pause(200);
      void crossfire(turn);
      break;
    case 3:
      void closingStars(turn);
      break;
    case 4:
      void wavingPaw(turn, onPaw);
  }
}
