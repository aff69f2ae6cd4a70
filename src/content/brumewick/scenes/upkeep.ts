// What the rooms look after all the time.
import { seeOff } from '#content/common/stage';
import type { ByRoom } from '#framework';
import { hasLeft } from '../story/bystanders';
import { watchDoghouse } from './guards/greatdog';

const seeOffFaun = seeOff(hasLeft, 's_faun');

export const keepUp: ByRoom<() => void> = {
  s_vesto: seeOff(hasLeft, 's_flurwyrm'),
  s_robot: seeOff(hasLeft, 's_npc98'),
  s_pacing: seeOff(hasLeft, 's_moonrocks1', 's_moonrocks2'),
  s_town1: seeOff(hasLeft, 't_icewolf', 't_rabbit'),
  s_town2: seeOff(hasLeft, 't_politics'),
  s_greater() {
    seeOffFaun();
    watchDoghouse();
  },
};
