// All that happens in the Citadel, and what it follows wherever the player is.
import { sounds } from '#assets';
import { openArea } from '#content/common/stage';
import { shake } from '#framework';
import { events, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { absent } from './absent';
import { arrivals } from './arrivals';
import { dressRoom } from './arrivals/dressing';
import { resumeEnding } from './resume';
import { remember } from './scenes/companion';
import { remarkOn } from './scenes/home/remarks';
import { script } from './scenes/script';
import { keepUp } from './scenes/upkeep';
import { markArmaloop, openBackDoor, resumeSongs } from './stage';
import { citadelStates } from './states';
import { citadelText } from './text';

export const {
  enter: citadelTPE,
  script: citadelScript,
  tables: areaC,
} = openArea({
  name: 'citadel',
  letter: 'c',
  states: citadelStates,
  scenes: script,
  trivia: citadelText.a_citadel.trivia,
  absent,
  arrivals,
  arrive: dressRoom,
  keepUp,
  drop: remarkOn('drop'),
  use: remarkOn('use'),
  cues: {
    // Two switches in Orvald's home, and a door behind his throne.
    'c.switch1'() {
      void shake(1, 400);
      sounds.shake.instance(renderer);
      SAVE.data.b.c_state_switch1 = true;
    },
    'c.switch2'() {
      sounds.switch.instance(renderer);
      SAVE.data.b.c_state_switch2 = true;
    },
    'c.backdoor': openBackDoor,
  },
});

events.on('loaded', { listener: resumeEnding, priority: -1 });
void events.on('init-overworld').then(resumeSongs);
events.on('save', markArmaloop);
// What has been saved isn't undone by going on from there.
events.on('saved', () => {
  delete (SAVE.flag.b as Partial<typeof SAVE.flag.b>)._victory;
});

// The first room after a run has been loaded.
void events
  .on('init-overworld')
  .then(() => events.on('teleport'))
  .then(remember);
