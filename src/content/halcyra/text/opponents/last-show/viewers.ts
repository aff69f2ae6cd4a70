// Who is at home to watch television.
import { isOsbrickDoomed } from '#content/common/story/run';
import { isBimmAway, isBimmSubdued } from '../../../story/panel';

export function isAlive(viewer: 'osbrick' | 'bimm'): boolean {
  if (viewer === 'osbrick') return !isOsbrickDoomed();
  // Bimm has stopped taking part in things.
  return !isBimmAway() && !isBimmSubdued();
}
