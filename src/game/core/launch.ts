// The launch parameters: the query part of the page's address.
import { openStorage } from './storage';

const marks = openStorage('sessionStorage');
const RELOAD_MARK = 'RELOADING';

/**
 * True when the game itself reloaded the page. The mark is the whole address, which holds a fresh random number each
 * time, so that no link can pass for a reload of ours.
 */
export const reloadedByGame = marks?.getItem(RELOAD_MARK) === location.href;
marks?.removeItem(RELOAD_MARK);

/** To be called when the address stands as it shall be loaded again. */
export function markReload(): void {
  marks?.setItem(RELOAD_MARK, location.href);
}

// Parameters count for the start they were given to. When the player reloads the page, the browser has made up its mind
// about the address before the page can clear it, so what an earlier start left in it is dropped here.
const bareAddress = location.origin + location.pathname;
const [navigation] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
if (!reloadedByGame && ['reload', 'back_forward'].includes(navigation?.type))
  history.replaceState(null, '', bareAddress);

/** The launch parameters in their order; `param` changes them. */
export const params = new URLSearchParams(location.search);

/** Sets a launch parameter, or removes it when the value is null, and rewrites the page's address without loading it. */
export function param(key: string, value: string | null = null): void {
  if (value === null) params.delete(key);
  else params.set(key, value);
  history.replaceState(null, '', `${bareAddress}?${params}${location.hash}`);
}

/** Leaves nothing for the next start, in the history or in a tab that is opened again. To be called on the way out. */
export function clearAddress(): void {
  history.replaceState(null, '', bareAddress);
}

/** How the program was launched. A scene that goes on where the last run ended turns the intro off. */
export const launch = {
  intro: !params.has('fast'),
  overworld: true,
  /** Whether the player may choose the save slot. */
  timeline: !params.has('namespace'),
};
