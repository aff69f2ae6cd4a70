// Who says what in the Citadel, and what that depends on.
import { hasTooMuchGoneWrong, isPacking } from '#content/common/story/run';
import { lookAround } from '#content/common/text/sights';

export * from '#content/common/text/lines';

export const { sight, sights } = lookAround({
  isEmpty: () => hasTooMuchGoneWrong(),
  isMoving: isPacking,
  isOrphaned: () => false,
});

/**
 * A word that can't be made out yet, since its letters take turns. One of only two signs would be read all the same, so a
 * translation adds others that look like them, after a bar.
 */
export function unclear(word: string): string {
  const [shown, lookalikes = ''] = word.split('|');
  return `{@mystify=${shown}${lookalikes}}${shown}{@mystify=}`;
}
