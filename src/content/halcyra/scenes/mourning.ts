// What follows in Halcyra when a resident has died there.
import { say, talkWith } from '#content/common/stage';
import { instance, type RoomReaction, roomKills } from '#framework';
import { halcyraText } from '../text';

const text = halcyraText.a_halcyra;

export const mourning: Readonly<Record<string, RoomReaction>> = {
  a_path3() {
    roomKills().a_path3++;
  },
  async a_elevator1(hold) {
    const witness = instance('main', 'a_businessdude')?.object;
    if (roomKills().a_elevator1++ > 0 || !witness) return;
    hold();
    await talkWith(witness, 'auto', ...text.businessKILLER);
  },
  async a_gribb(hold) {
    if (roomKills().a_gribb++ > 0 || !instance('main', 'a_harpy')) return;
    hold();
    // Ixmere doesn't open her beak for it.
    await say(...text.harpyKILLER);
  },
  a_prepuzzle() {
    roomKills().a_prepuzzle++;
  },
  a_split() {
    roomKills().a_split++;
  },
};
