// Gallomere's arms grow as the player comes nearer: a bomb whose cloud fills the box, and what rains from it, or small
// tanks that shoot at the far wall.
import { Turn } from '#content/common';
import { battler } from '#framework';
import { DAMAGE } from '../damage';
import { dropBomb } from './bomb';
import { sendTanks } from './tank';

/** Begins one of its attacks. `travel` tells how often the player has come nearer. */
export function gallomere(travel = 0): void {
  void (battler.pattern('gallomere', [true, false]) ? dropBomb : sendTanks)(new Turn(DAMAGE), travel);
}
