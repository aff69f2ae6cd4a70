// Who is at home to watch television.
import { world } from '#framework';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';

export function isAlive(viewer: 'osbrick' | 'bimm'): boolean {
  if (viewer === 'osbrick') return !world.dead_skeleton;
  // Bimm has stopped taking part in things.
  return SAVE.data.n.state_foundry_tibbra !== outcome.foundry_tibbra.killed && !SAVE.data.b.f_state_bimm_betray;
}
