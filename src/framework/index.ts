import { loadLine } from '#engine/core';
import { wire } from './wiring';

export { hashes } from '#game/hashes';
export * from './battle';
export * from './overworld';

wire();

loadLine('FRAMEWORK');
