import { content, filters } from '#assets';
import type { KintarRenderer, Metadata } from '#engine/scene';
import { KintarText } from '#engine/text';
import { backend, events, exit, freetext, keys, reload_full, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';
import { saver } from '../run/saver';
import { steady } from '../widgets/backdrop';

/** The ticks for which the quit key has to be held. */
const LIMIT = 30;

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** On the countdown to quitting: the screen that is open, whose menu layer shows it. */
    renderer?: KintarRenderer<'menu'> | null;
  }
}

/** `state` is for how many ticks the quit key has been held. */
const notes: { state: number } & Metadata = { state: 0 };

/** Counts in the corner of the screen how long the quit key has been held. After a second the game starts anew. */
export const escText = steady(
  new KintarText({
    alpha: 0,
    area: { x: 0, y: 0, width: 640, height: 120 },
    fill: 0xffffff,
    filters: [filters.outline],
    fontFamily: content.fDiaryOfAn8BitMage,
    fontSize: 10,
    metadata: notes,
    position: { x: 5, y: 5 },
    priority: Number.MAX_SAFE_INTEGER,
    spacing: { x: -0.5 },
    stroke: -1,
  }),
);

/** Whether quitting starts the program anew. A desktop window closes instead, as long as no save is loaded. */
const restarts = () => !backend || SAVE.ready;

function quit(): void {
  saver.time_but_real.stop();
  if (!restarts()) {
    exit();
    return;
  }
  reload_full();
  // In some browsers a held key stops the page from loading. If this page is still here when the key is let go of, it
  // tries again.
  void keys.quitKey.on('up').then(() => reload_full());
}

escText.on('tick', () => {
  const { alpha } = escText;
  if (notes.state === LIMIT) return;
  if (keys.quitKey.active() && !freetext.active) {
    if (++notes.state === LIMIT) {
      quit();
      return;
    }
    alpha.value = Math.min(alpha.value + 0.1, 1);
  } else {
    notes.state = 0;
    alpha.value = Math.max(alpha.value - 0.1, 0);
    if (alpha.value === 0) {
      notes.renderer?.detach('menu', escText);
      return;
    }
  }
  const { quitText1, quitText2, quitText3, restartText1, restartText2, restartText3 } = systemsText.extra;
  const texts = restarts() ? [restartText1, restartText2, restartText3] : [quitText1, quitText2, quitText3];
  escText.content = texts[Math.floor(notes.state / 10)];
});

function show(): void {
  notes.renderer?.attach('menu', escText);
}

/** Shows the countdown on whichever screen is open, even to somebody who has held the key since before it opened. */
export function wireQuitCountdown(): void {
  keys.quitKey.on('down', show);
  const moveTo = (screen: Metadata['renderer']) => {
    notes.renderer = screen;
    if (keys.quitKey.active()) show();
  };
  void events.on('init').then(() => moveTo(renderer));
  events.on('game-over', moveTo);
}
