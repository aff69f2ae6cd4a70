import { spawn } from '#game/core';
import { rescueRun, restartSlot, SAVE, shelveMarkers } from '#game/save';
import { saver } from '../../run/saver';
import { frontEnd } from '../state';

/** Puts a fresh run in the place of the one that the slot has had. */
export function beginRun(): void {
  const { name, trueReset } = frontEnd;
  const state = { s: { name: name.value || SAVE.data.s.name, room: spawn } };
  try {
    if (trueReset) restartSlot(state);
    else {
      SAVE.state = state;
      // A run of the same name leaves the old one in the storage until the player saves.
      if (name.value) {
        rescueRun();
        SAVE.save();
      } else shelveMarkers();
    }
  } catch (failure) {
    // The storage is full. The player can begin all the same, and is told at the first save point.
    reportError(failure);
  }
  name.value = '';
  frontEnd.trueReset = false;
  saver.time = 0;
}
