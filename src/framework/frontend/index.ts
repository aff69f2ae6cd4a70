// What the player sees before the game, around it and after it.
import { mobileProfiles } from '../controls/touch/layouts';
import { createBackground } from '../widgets/backdrop';
import {
  closeSettings,
  refreshAssets,
  refreshText,
  testVolume,
  updateColoredSprite,
  updateDeadzone,
  updateEpilepsy,
  updateFancy,
  updateVolume,
} from './settings';
import { frontEnd } from './state';
import './naming/confirmation';
import './naming/name-entry';
import './title/intro';
import './title/landing';
import './title/load-menu';
import './title/start-menu';
import './title/legend';

export { credits } from './credits';
export { earlySound } from './early-sound';
export { lampUntil } from './lamp';
export { langSelector } from './language-selector';
export { escText } from './quit-countdown';
export { splash } from './splash';
export type { BorderEntry, WindowBorders } from './state';
export { menuLoader } from './title/loading';

/** The screens before the game and the settings: their state together with what others may ask of them. */
export const frontEnder = Object.assign(frontEnd, {
  createBackground,

  // Brings the running program in line with the settings.
  closeSettings,
  refreshAssets,
  refreshText,
  testMusic: () => testVolume('Music'),
  testSFX: () => testVolume('SFX'),
  updateColoredSprite,
  updateDeadzone,
  updateEpilepsy,
  updateFancy,
  updateMusic: () => updateVolume('Music'),
  updateSFX: () => updateVolume('SFX'),

  // The layouts of the touch controls.
  ...mobileProfiles,
});
