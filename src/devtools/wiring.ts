import { loadLine } from '#engine/core';
import { listPlaces } from './godhome/godhome';
import { watchBullets } from './unseen';

/** Tells the developer panel what the areas have brought. */
export function wireDevtools(): void {
  listPlaces();
  // Only under `npm start`.
  if (import.meta.hot) watchBullets();
  loadLine('DEVELOPER');
}
