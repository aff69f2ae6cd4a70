// All that happens in Halcyra.
import { createArea } from '#content/common/stage';
import { battler } from '#framework';
import { SAVE } from '#game/save';
import { absent, leaving } from './absent';
import { arrivals, dressRoom } from './arrivals';
import { encounters } from './encounters';
import { followBite, followUse } from './scenes/belongings';
import { script } from './scenes/script';
import { enterShop } from './scenes/shops';
import { keepUp } from './scenes/upkeep';
import { startRadio, stopRadio } from './stage/radio';
import { halcyraStates } from './states';
import { halcyraText } from './text';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** The poses of the robot's arms. */
    leftArmIndex?: number;
    rightArmIndex?: number;
  }
}

/** Distorts the time around the player, the longer and the more the larger `amount` is. It mends by itself. */
function bendTime(amount: number): void {
  SAVE.data.n.time_delta_add = amount;
}

/** Poses one of Vexalon's arms, as cues in his lines ask for. In these battles he is the second opponent. */
const showWith = (arm: 'leftArmIndex' | 'rightArmIndex') => (pose: string) => {
  const figure = battler.volatile[1]?.figure;
  if (figure) figure.metadata[arm] = Number(pose);
};

export const {
  enter: halcyraTPE,
  open: openHalcyra,
  script: halcyraScript,
  tables: areaA,
} = createArea({
  name: 'halcyra',
  letter: 'a',
  states: halcyraStates,
  scenes: script,
  trivia: halcyraText.a_halcyra.trivia,
  absent,
  leaving,
  arrivals,
  encounters,
  arrive: dressRoom,
  keepUp,
  openShop: enterShop,
  use: followUse,
  consume: followBite,
  cues: {
    'a.la': showWith('leftArmIndex'),
    'a.ra': showWith('rightArmIndex'),
    'a.radiostart': startRadio,
    'a.radiostop': stopRadio,
    'd.sys': () => bendTime(100),
    'd.sysx': () => bendTime(200),
  },
});
