// The launch parameters: the query part of the page's address.

// Marks in the browser's history state, which no link can set.
const USED = 'used';
const RELOADED = 'reloaded';

/** True when the game itself reloaded the page. */
export const reloadedByGame = history.state === RELOADED;

/** Marks the page as reloaded by the game. To be called when the address is the one to load. */
export function markReload(): void {
  history.replaceState(RELOADED, '', location.href);
}

// Launch parameters count for one start only. When the player reloads the page, they are still in its address, so those
// that an earlier start has used are dropped here. They count if that start was cut short before it could use them, or
// if the player follows the same link again, for which the browser may have kept the mark.
const bareAddress = location.origin + location.pathname;
const [navigation] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
const isLeftOver = history.state === USED && navigation?.type !== 'navigate';
history.replaceState(USED, '', isLeftOver ? bareAddress : location.href);

/** The launch parameters in their order; `param` changes them. */
export const params = new URLSearchParams(location.search);

/** Sets a launch parameter, or removes it when the value is null, and rewrites the page's address without loading it. */
export function param(key: string, value: string | null = null): void {
  if (value === null) params.delete(key);
  else params.set(key, value);
  history.replaceState(history.state, '', `${bareAddress}?${params}${location.hash}`);
}

/** Leaves nothing for the next start, in the history or in a tab that is opened again. To be called on the way out. */
export function clearAddress(): void {
  history.replaceState(USED, '', bareAddress);
}

/** How the program was launched. A scene that goes on where the last run ended turns the intro off. */
export const launch = {
  intro: !params.has('fast'),
  overworld: true,
  /** Whether the player may choose the save slot. */
  timeline: !params.has('namespace'),
};
