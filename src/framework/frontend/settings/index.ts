import './settings';

export * from './device';
export { closeSettings } from './options';
export { refreshAssets, refreshText } from './refresh';
