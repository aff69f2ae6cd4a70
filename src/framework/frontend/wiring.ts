/*
 * Updates the stick's deadzone after 'modded' if there is a stick, the visual settings and both
 * volumes after 'loaded', and wires the quit countdown at once.
 */
import { events } from '#game/core';
import { wireQuitCountdown } from './quit-countdown';
import { updateDeadzone, updateEpilepsy, updateFancy, updateVolume } from './settings';
import { hasStick } from './settings/options';

/** Applies the stored settings when the program starts. */
export function wireFrontEnd(): void {
  void events.on('modded').then(() => {
    if (hasStick()) updateDeadzone();
  });
  void events.on('loaded').then(() => {
    updateEpilepsy();
    updateFancy();
    updateVolume('Music');
    updateVolume('SFX');
  });
  wireQuitCountdown();
}
