import { backend, freetext, fullscreen, game } from '#game/core';
import { clearAddress } from '#game/core/launch';
import { SAVE } from '#game/save';
import { isMissingFile, offerNewVersion } from './new-version';
import { logician, panel, saver } from './parts';

/** Game ticks since the last save from which on the browser asks before the page is left. */
const WORTH_ASKING = 300;

/** Listens to what happens to the page, for as long as it lives. */
export function bindPageEvents(): void {
  addEventListener('click', keepTyping);
  addEventListener('touchstart', keepTyping);
  addEventListener('keydown', handleKey);
  // Where Alt alone opens the browser's menu, that would take the next keys.
  addEventListener('keyup', event => {
    if (event.key === 'Alt') event.preventDefault();
  });
  const clock = saver.time_but_real;
  let isCounting = false;
  addEventListener('pagehide', () => {
    isCounting = clock.active;
    clock.stop();
    if (!game.reload) clearAddress();
  });
  // Browsers keep a page for a while after it was left. A player who comes back soon finds the game as it was.
  addEventListener('pageshow', ({ persisted }) => {
    if (persisted) clock.active = isCounting;
  });
  // Ctrl and W, both keys of the game, close the tab together. The host's window would stay open without a question.
  addEventListener('beforeunload', event => {
    const isLoss = game.active && !game.reload && saver.time - SAVE.data.n.time > WORTH_ASKING;
    if (isLoss && !backend) event.preventDefault();
  });
  addEventListener('error', event => {
    if (record(event.error ?? event.message)) event.preventDefault();
  });
  addEventListener('unhandledrejection', event => {
    if (record(event.reason)) event.preventDefault();
  });
}

/** Hands an error to the error console. Browsers that refuse the full screen have a right to, so that is none. */
function record(error: unknown): boolean {
  if (/fullscreen (error|request denied)|Permissions check failed/i.test(String(error))) return false;
  if (isMissingFile(error)) void offerNewVersion().then(isNew => isNew || logician.suspend(error));
  else logician.suspend(error);
  return true;
}

/** Typed text arrives only in a field that has the focus. */
function keepTyping(): void {
  if (freetext.active) freetext.input.focus();
}

/** Runs after the game's own keys. Whatever the browser would do at a key, such as closing the window, is held back. */
function handleKey(event: KeyboardEvent): void {
  const { code } = event;
  if (freetext.active && !freetext.warmup) {
    if (code === 'Enter') freetext.atlas.next();
    else if (code === 'Escape') freetext.atlas.prev();
  }
  if (!backend && (code === 'F4' || code === 'F11')) {
    // At F11 browsers change to the full screen by themselves, and both changes together come to none.
    if (code === 'F11') event.preventDefault();
    fullscreen();
    return;
  }
  if (panel.active && (code === 'F12' || code === 'Backslash')) {
    backend?.exec('devtools', true);
    return;
  }
  keepTyping();
  if (!freetext.active || event.altKey || event.ctrlKey || event.metaKey) event.preventDefault();
}
