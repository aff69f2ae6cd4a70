// Who is at home to watch television.
import { isKilled, isOsbrickDoomed } from '#content/common/story/run';
import { SAVE } from '#game/save';

export function isAlive(viewer: 'osbrick' | 'bimm'): boolean {
  if (viewer === 'osbrick') return !isOsbrickDoomed();
  // Bimm has stopped taking part in things.
  return !isKilled('foundry_tibbra') && !SAVE.data.b.f_state_bimm_betray;
}
