// All that happens in the Outlands.
import { createArea } from '#content/common/stage';
import { instance } from '#framework';
import { SAVE } from '#game/save';
import { absent, leaving } from './absent';
import { arrivals, dressRoom } from './arrivals';
import { encounters } from './encounters';
import { isComic, readComic } from './scenes/comics';
import { seeDropped, seeEaten } from './scenes/food';
import { script } from './scenes/script';
import { keepUp } from './scenes/upkeep';
import { outlandsStates } from './states';
import { outlandsText } from './text';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** A walking figure that waits at present, like Morvena in the alleys. */
    stopped?: boolean;
  }
}

/** For how many ticks the drink changes the distortion of time. After that it fades. */
const DELTA = 300;

/** Morvena, who leads the child through the alleys, stops to speak. */
const stop = (stopped: boolean) => () => {
  const guide = instance('main', 'morvButNotGarb');
  if (guide) guide.object.metadata.stopped = stopped;
};

export const {
  enter: outlandsTPE,
  open: openOutlands,
  script: outlandsScript,
} = createArea({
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
