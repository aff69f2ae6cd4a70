import { loadLine } from '#engine/core';
import { listPlaces } from './godhome/godhome';

/** Tells the developer panel what the areas have brought. */
export function wireDevtools(): void {
  listPlaces();
  loadLine('DEVELOPER');
}
