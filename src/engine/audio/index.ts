export * from './audio';
export * from './audio-utils';
export * from './daemon';
export { type AudioTarget, KintarEffect } from './effect';
export * from './instance';
export * from './mixer';
