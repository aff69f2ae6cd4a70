// All that happens in the Citadel.
import { sounds } from '#assets';
import { aboveBox, createArea } from '#content/common/stage';
import { shake } from '#framework';
import { renderer, typer } from '#game/core';
import { SAVE } from '#game/save';
import { absent } from './absent';
import { arrivals } from './arrivals';
import { dressRoom } from './arrivals/dressing';
import { remarkOn } from './scenes/home/remarks';
import { script } from './scenes/script';
import { keepUp } from './scenes/upkeep';
import { openBackDoor } from './stage';
import { citadelStates } from './states';
import { citadelText } from './text';

/** The lower edge of the crossword that Gribb leaves for a player who has been carried here. */
const NOTE = 182;

export const {
  enter: citadelTPE,
  open: openCitadel,
  script: citadelScript,
  tables: areaC,
} = createArea({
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
    // It lies on the floor, where the words would hide it.
    'c.note': () => void aboveBox(() => typer.on('empty'), NOTE),
  },
});
