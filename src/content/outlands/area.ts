// All that happens in the Outlands, and what they follow wherever the player is.
import { openArea } from '#content/common/stage';
import { isKilled } from '#content/common/story/run';
import { instance, roomReaction } from '#framework';
import { events, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { absent, leaving } from './absent';
import { arrivals, dressRoom } from './arrivals';
import { encounters } from './encounters';
import { isComic, readComic } from './scenes/comics';
import { seeDropped, seeEaten } from './scenes/food';
import { mourning } from './scenes/mourning';
import { script } from './scenes/script';
import { sayFarewell } from './scenes/tour';
import { keepUp } from './scenes/upkeep';
import { distort } from './stage/distortion';
import { morvenaOverride } from './stage/morvena';
import { outlandsStates } from './states';
import { outlandsText } from './text';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** A walking figure that waits at present, like Morvena in the alleys. */
    stopped?: boolean;
  }
}

/** A boost of the drink, in ticks. */
const DELTA = 300;

/** Morvena, who leads the child through the alleys, stops to speak. */
const stop = (stopped: boolean) => () => {
  const guide = instance('main', 'morvButNotGarb');
  if (guide) guide.object.metadata.stopped = stopped;
};

export const { enter: outlandsTPE, script: outlandsScript } = openArea({
  name: 'outlands',
  letter: 'w',
  states: outlandsStates,
  scenes: script,
  trivia: outlandsText.a_outlands.trivia,
  absent,
  leaving,
  arrivals,
  arrive: dressRoom,
  keepUp,
  encounters,
  async use(item) {
    if (item === 'delta') SAVE.data.n.time_delta_add = DELTA;
    else if (isComic(item)) await readComic(item);
    else await seeEaten(item);
  },
  drop: seeDropped,
  cues: { 'w.stopThatGoat': stop(true), 'w.startThatGoat': stop(false) },
});

void events.on('init-between').then(() => {
  if (isKilled('wastelands_morvena')) morvenaOverride();
});
events.on('teleport-pre', sayFarewell);
events.on('battle', () => void roomReaction(mourning));
renderer.on('tick', distort);
