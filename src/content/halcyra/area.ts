// All that happens in Halcyra, and what it follows wherever the player is.
import { openArea } from '#content/common/stage';
import { battler, roomReaction } from '#framework';
import { events, rooms } from '#game/core';
import { SAVE } from '#game/save';
import { absent, leaving } from './absent';
import { arrivals, dressRoom } from './arrivals';
import { encounters } from './encounters';
import { followBite, followUse, lowerRoll, raiseRoll } from './scenes/belongings';
import { mourning } from './scenes/mourning';
import { script } from './scenes/script';
import { enterShop } from './scenes/shops';
import { keepUp } from './scenes/upkeep';
import { keepNear } from './scenes/ways/lift';
import { startRadio, stopRadio } from './stage/radio';
import { halcyraStates } from './states';
import { isStandShut } from './story';
import { halcyraText } from './text';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** The poses of the robot's arms. */
    leftArmIndex?: number;
    rightArmIndex?: number;
  }
}

/** How far time is off, for a player who remembers more than one. */
function bendTime(amount: number): void {
  SAVE.data.n.time_delta_add = amount;
}

/** Vexalon shows with an arm what he means: he stands behind those who fight for him. */
const showWith = (arm: 'leftArmIndex' | 'rightArmIndex') => (pose: string) => {
  const figure = battler.volatile[1]?.figure;
  if (figure) figure.metadata[arm] = Number(pose);
};

export const {
  enter: halcyraTPE,
  script: halcyraScript,
  tables: areaA,
} = openArea({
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

events.on('pre-consume', raiseRoll);
events.on('post-use', lowerRoll);

events.on('battle', () => void roomReaction(mourning));
events.on('teleport-start', keepNear);
// Gribb at the sentry post has music of his own. Without him it is that of the walkways, which a killer has silenced.
events.on('teleport-start', (_from, to) => {
  const { score } = rooms.of('a_gribb');
  if (to === 'a_gribb' && !isStandShut()) score.music = 'muscle';
  else if (score.music === 'muscle') void events.on('teleport').then(() => void (score.music = 'halcyra'));
});
