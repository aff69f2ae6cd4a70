import { hasTessopTurnedAway, isKilled, isThreatToTessop } from '#content/common/story/run';
import { world } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { areGuardsDead } from '../story';
import { notify } from './feed';

/** With fewer residents left than this, Tessop may turn away from the player. */
const FEW = 6;

/** Tessop notices what the player does in Halcyra, and turns away, which the story doesn't wait for. */
export function updateBadLizard(): void {
  const { b, n } = SAVE.data;
  const guards = areGuardsDead() ? 2 : 0;
  const inhabitants = world.popmax(2) + 2;
  const dead = n.kills_halcyra + guards;
  const isAgainstHer = isThreatToTessop() || isKilled('foundry_nereth');
  if (isAgainstHer || inhabitants - dead - n.bully_halcyra >= FEW || dead <= inhabitants / 3) return;
  // Tessop's last post still comes through.
  void notify('tessopBadLizard');
  b.bad_lizard = true;
  const isWorse = hasTessopTurnedAway();
  if (n.plot < (isWorse ? at.secondGuards : at.lastBarricade)) return;
  if (n.plot < at.cousins) {
    n.plot = at.cousins;
    b.a_state_wendimoop = false;
  }
  if (isWorse && n.plot < at.opera) n.plot = at.opera;
}
