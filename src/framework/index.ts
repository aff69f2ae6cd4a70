// What any area brings its data to. The folders stand above each other, and import from below: run (the run under way),
// widgets (what menus are made of), speech, effects, then battle and overworld, which know nothing of each other, menus,
// controls, frontend.
import { loadLine } from '#engine/core';
import { wire } from './wiring';

export { keyState } from '#game/core';
export { hashes } from '#game/hashes';
export { formatter, punctuation } from '#game/texts';
export * from './battle';
export * from './controls';
export * from './effects';
export * from './frontend';
export { isMobile } from './is-mobile';
export * from './menus';
export * from './overworld';
export * from './run';
export * from './speech';
export * from './widgets';

wire();

loadLine('FRAMEWORK');
