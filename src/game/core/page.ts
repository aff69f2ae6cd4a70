// Leaving, reloading and enlarging the page.
import { backend } from './backend';
import { game } from './game';
import { markReload, param, params } from './launch';

/** Starts the program anew with the present launch parameters; `fast` skips the intro, `invisible` is for the host. */
export function reload(fast = false, invisible = backend !== null && fast): void {
  param('fast', fast ? '' : null);
  param('invisible', invisible ? '' : null);
  // No address comes twice, so the host can't answer with an old page.
  param('xxx', String(Math.random()));
  game.reload = true;
  markReload();
  if ((backend?.exec('reload') ?? null) === null) location.reload();
}

// Under `npm start` a saved source loads the page anew. Who was playing goes on at their last save.
import.meta.hot?.on('vite:beforeFullReload', () => {
  if (game.active) param('fast', '');
  game.reload = true;
  markReload();
});

/** Starts the program as if for the first time; only the developer panel stays open. */
export function reload_full(): void {
  for (const key of new Set(params.keys())) if (key !== 'developer') param(key);
  reload();
}

export function exit(): void {
  if (backend) close();
  else reload_full();
}

/** Toggles the full screen, of the host's window or else of the page. */
export function fullscreen(): void {
  if ((backend?.exec('f4') ?? null) !== null) return;
  try {
    if (document.fullscreenElement) void document.exitFullscreen();
    else void document.body.requestFullscreen({ navigationUI: 'hide' });
  } catch {
    // Some phones have no full screen.
  }
}
