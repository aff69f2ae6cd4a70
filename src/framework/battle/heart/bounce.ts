// The blue heart has weight, and shows it: it is long for a moment as it takes off, and flat where it lands.
import { heartSprite, SOUL } from '../heart-state';

const TICKS = 3;

/** By how much it is longer or flatter: a pixel of the canvas at each edge. */
const GIVE = 1 / 8;

/** Notes whether the heart is off the ground. */
export function noteAirborne(airborne: boolean): void {
  const { metadata } = SOUL;
  if (airborne === metadata.airborne) return;
  metadata.airborne = airborne;
  metadata.bounce = TICKS;
}

/** Shows a take-off or a landing for a few ticks. */
export function bounce(): void {
  const { metadata } = SOUL;
  if (metadata.bounce === 0) return;
  const give = --metadata.bounce === 0 ? 0 : metadata.airborne ? GIVE : -GIVE;
  heartSprite.scale.x = (1 - give) / 2;
  heartSprite.scale.y = (1 + give) / 2;
  // The lower edge stays where it is.
  heartSprite.position.y = -4 * give;
}
