export * from './audio';
export * from './audioUtils';
export * from './daemon';
export { type AudioTarget, KintarEffect } from './effect';
export * from './instance';
export * from './mixer';
