// What the player's choice does to Vexalon's last show, before anything else happens.
import { targetItems } from '#content/common';
import { battler } from '#framework';
import { dancerOf } from './figure';
import { graphMetadata } from './ratings';
import { showNotes } from './vars';

/** The ticks from one pose of Vexalon's dance to the next, by the turn of the program. */
const beats = [25, 25, 25, 25, 25, 25, 21, 18, 15, 12, 9, 6, 3, 60, 100, 140, 180, 220, 300, 300, 300];

/** Listens for "select" while Vexalon dances: he stands still, and the audience waits for what comes. */
export function selectVXO(kind?: string, detail?: string): void {
  // The player may still go back, as long as nobody has been picked.
  if (kind === 'item' && targetItems.includes(detail ?? '')) return;
  const host = battler.volatile[1];
  const { pose } = dancerOf(host);
  pose.dance = false;
  pose.dancedelay = beats[showNotes(host).turns] ?? pose.dancedelay;
  graphMetadata.ratingsgain = 0;
}
