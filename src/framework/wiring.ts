import { events, freetext, releaseKeys, renderer, typer } from '#game/core';
import { formatter, punctuation, registerSystemTexts } from '#game/texts';
import { wireBattles } from './battle/wiring';
import { wireTouchAndGamepads } from './controls/wiring';
import { wireFrontEnd } from './frontend/wiring';
import { trackPlayer } from './overworld/player/tracker';
import { placePlayer } from './overworld/travel/teleport';
import { player } from './run/player';
import { followHeader } from './speech/headers';
import { pager } from './speech/pager';
import { giveFloor, showText, shutMouths } from './speech/speaking';
import { tick } from './tick';

/**
 * Joins the framework to the events of the game, once. Listeners of the same event run in the order in which they are
 * added here, and before those of the areas.
 */
export function wire(): void {
  registerSystemTexts();
  wireBattles();
  wireTouchAndGamepads();

  wireFrontEnd();
  events.on('teleport-start', pager.reset);
  events.on('teleport-update', placePlayer);

  renderer.on('tick', tick);
  player.on('tick', trackPlayer);

  typer.formatter = formatter;
  typer.punctuation = punctuation;
  typer.on('empty', () => giveFloor());
  typer.on('header', followHeader);
  typer.on('idle', shutMouths);
  typer.on('text', showText);

  // The browser doesn't tell of keys that are let go of while the window is in the background.
  addEventListener('blur', releaseKeys);

  const { input } = freetext;
  input.addEventListener('compositionstart', () => {
    freetext.compose = true;
  });
  input.addEventListener('compositionend', () => {
    freetext.compose = false;
    freetext.handle();
  });
  input.addEventListener('input', freetext.handle);
}
