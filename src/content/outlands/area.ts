// What the Outlands listen to.

import { examine } from '#content/common/stage';
import { loadLine } from '#engine/core';
import { instance, roomReaction } from '#framework';
import { events, game, renderer, typer } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { outlandsTPE } from './arrival';
import { meetResidents } from './encounters';
import { outlandsScript } from './script';
import { isComic, readComic } from './story/comics';
import { distort } from './story/distortion';
import { seeDropped, seeEaten } from './story/food';
import { morvenaOverride } from './story/morvena';
import { mourning } from './story/mourning';
import { sayFarewell } from './story/tour';
import { outlandsText } from './text';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** Somebody on their way who waits at present. */
    stopped?: boolean;
  }
}

/** A boost of the drink, in ticks. */
const DELTA = 300;

const inOutlands = () => game.room.startsWith('w');

events.on('init-between').then(() => {
  if (SAVE.data.n.state_wastelands_morvena === outcome.wastelands_morvena.killed) morvenaOverride();
});

events.on('script', (name, ...args) => {
  if (name === 'outlands') return outlandsScript(...(args as [string, ...string[]]));
  if (name !== 'trivia' || !game.movement || !inOutlands()) return undefined;
  return examine(outlandsText.a_outlands.trivia, args[0]);
});

events.on('step', meetResidents);
events.on('teleport', (from, to) => void outlandsTPE(from, to));
events.on('teleport-pre', sayFarewell);
events.on('tick', () => {
  if (game.movement && inOutlands()) outlandsScript('tick');
});
events.on('battle', () => void roomReaction(mourning));
renderer.on('tick', distort);

events.on('drop', seeDropped);
events.on('use', async item => {
  if (item === 'delta') SAVE.data.n.time_delta_add = DELTA;
  else if (isComic(item)) await readComic(item);
  else await seeEaten(item);
});

// The caretaker, who leads the child through the alleys, stops to speak.
const pace: Readonly<Record<string, boolean>> = { 'w.stopThatGoat': true, 'w.startThatGoat': false };
typer.on('header', cue => {
  if (!Object.hasOwn(pace, cue)) return;
  const guide = instance('main', 'morvButNotGarb');
  if (guide) guide.object.metadata.stopped = pace[cue];
});

loadLine('OUTLANDS AREA');
