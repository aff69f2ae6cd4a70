/*
 * Supplies the lines for the guest room. The diary picks its lines from two save flags, and the
 * bed on the right asks isRescue at each look and gives an empty list outside the rescue run.
 */
import { SAVE } from '#game/save';
import { isRescue } from '../../story/run';
import { remark, thing, thought } from './lines';

/** Bimm's, from the days on the way. */
const diary = [
  "First human! They had a spanner and they didn't bite!",
  "First raft I stayed on! It was the captain's!",
  "First secret! I'm not writing it down! It was a good one!",
  'First time someone caught me! I always land!',
  'First time I was not scared. I was a little scared.',
  'First friend.',
];

export const guestRoom = {
  x_booktable: () => {
    const { svr, ufokinwotm8 } = SAVE.data.b;
    // Returns before the diary is read out, so none of its entries are heard in this case.
    // Otherwise there are nine lines: one on finding it, one on reading, the six entries in Bimm's
    // voice and one on leaving it open.
    if (ufokinwotm8) return [thought('His handwriting. You shut it again.')];
    return [
      svr ? thought("His diary. It's open.") : remark('A diary, left open. It is full of firsts.'),
      thought('You read one page.'),
      ...diary.map(entry => `<32>{#p/bimming}* ${entry}`),
      thought('You leave it open.'),
    ];
  },
  x_bed_left: thing({
    bleak: 'You smooth the blanket.',
    rescue: 'You smooth the blanket.',
    remarks: [remark('A bed for guests. Guests here are woken for breakfast.')],
  }),
  // Tavrin's. While he is away there is nothing to be said about it.
  x_bed_right: () =>
    isRescue() ? [thought('He sleeps with the door open.'), remark('His bed. He checked it for a lid. Twice.')] : [],
  x_knickknacks: thing({
    bleak: 'You dust the small ones.',
    rescue: 'You dust the small ones.',
    remarks: [remark("Souvenirs. Each was somebody's only one, and they said: I have two.")],
  }),
};
