import { loadLine } from '#engine/core';
import { wire } from './wiring';

export { hashes } from '#game/hashes';
export { formatter, punctuation } from '#game/texts';
export * from './battle';
export * from './controls';
export * from './frontend';
export { isMobile } from './is-mobile';
export * from './menus';
export * from './overworld';

wire();

loadLine('FRAMEWORK');
