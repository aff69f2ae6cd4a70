// The fires of Morvena, and of fights that remember her.
import type { KintarSprite } from '#engine/scene';
import type { Turn } from '../turn';
import { crossfire } from './bursts';
import { fallingFlames } from './falling';
import { wavingPaw } from './paw';
import { slantedRain } from './rain';
import { closingStars } from './stars';

export interface FireOptions {
  /** For a player who has made Morvena angry: faster and denser. */
  hard?: boolean;
  /** Called with each paw. */
  onPaw?: (paw: KintarSprite) => void;
  /** Lets the harmless flames fall on when the turn is over. */
  keepFalling?: boolean;
}

export type FireKind = 0 | 1 | 2 | 3 | 4;

/**
 * Lights one of the fires: 0 harmless flames, 1 rain, 2 bursts, 3 closing stars, 4 a waving paw. Done when it has begun.
 */
export async function fireAttack(
  turn: Turn,
  kind: FireKind,
  { hard = false, keepFalling = false, onPaw }: FireOptions = {},
): Promise<void> {
  switch (kind) {
    case 0:
      fallingFlames(turn, keepFalling);
      break;
    case 1:
      await turn.pause(400);
      slantedRain(turn, hard);
      break;
    case 2:
      await turn.pause(200);
      crossfire(turn, hard);
      break;
    case 3:
      closingStars(turn);
      break;
    case 4:
      wavingPaw(turn, hard, onPaw);
  }
}
