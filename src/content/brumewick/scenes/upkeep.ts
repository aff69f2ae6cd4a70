// What the rooms look after all the time.
import { instanceDestroy } from '#content/common/stage';
import type { ByRoom } from '#framework';
import { type Bystander, hasLeft } from '../story/bystanders';
import { watchDoghouse } from './guards/greatdog';

/** The fewer people are left, the fewer dare to stand about. */
const seeOff =
  (...bystanders: Bystander[]) =>
  () => {
    for (const who of bystanders) if (hasLeft(who)) instanceDestroy([who]);
  };

const seeOffFaun = seeOff('s_faun');

export const keepUp: ByRoom<() => void> = {
  s_vesto: seeOff('s_flurwyrm'),
  s_robot: seeOff('s_npc98'),
  s_pacing: seeOff('s_moonrocks1', 's_moonrocks2'),
  s_town1: seeOff('t_icewolf', 't_rabbit'),
  s_town2: seeOff('t_politics'),
  s_greater() {
    seeOffFaun();
    watchDoghouse();
  },
};
