/*
 * Adds the colored mode, ties keys, camera, shortcuts and page events to the game, and then lets
 * the boot sequence run on without waiting for it.
 */
import { coloredContentMap, colorModes } from '#assets';
import { loadLine } from '#engine/core';
import { boot } from './boot';
import { followCamera } from './camera';
import { bindPageEvents } from './page-events';
import { bindKeys } from './parts';
import { bindShortcuts } from './shortcuts';

/** Joins the loaded game to the page and starts it. */
export function start(): void {
  // Registered before boot, whose settings step hands the stored color mode to updateMode.
  colorModes.content.addLanguage('colored', coloredContentMap);
  colorModes.modes.push('colored');
  bindKeys();
  followCamera();
  bindShortcuts();
  bindPageEvents();
  void boot();
  loadLine('INDEX');
}
