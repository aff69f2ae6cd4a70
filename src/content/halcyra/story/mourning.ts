// What follows in Halcyra when somebody has died there.
import { type RoomReaction, roomKills } from '#framework';

export const mourning: Readonly<Record<string, RoomReaction>> = {
  a_path3() {
    roomKills().a_path3++;
  },
  a_prepuzzle() {
    roomKills().a_prepuzzle++;
  },
  a_split() {
    roomKills().a_split++;
  },
};
