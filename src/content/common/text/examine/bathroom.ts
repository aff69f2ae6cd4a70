/*
 * Supplies what is seen and thought in the bathroom. Washing hands picks its lines from the save
 * at each look, while the other two entries hand fixed texts to thing.
 */
import { SAVE } from '#game/save';
import { remark, thing, thought } from './lines';

export const bathroom = {
  x_wash: () => {
    const { svr, ufokinwotm8 } = SAVE.data.b;
    // Tested before svr, so this single thought wins when both flags are set.
    if (ufokinwotm8) return [thought('You wash your hands. Again.')];
    const idea = svr ? 'You wash behind your ears.' : 'You wash your hands.';
    return [thought(idea), remark('Toothbrushes, in a glass. And a bone.')];
  },
  x_toilet: thing({
    bleak: 'You knock first. Nobody.',
    rescue: 'The lock works. You made sure.',
    remarks: [remark('The only throne in the house.')],
  }),
  x_bathrub: thing({
    bleak: 'A ring. You scrub it off.',
    rescue: 'You test the water.',
    remarks: [remark('A bathtub for one king, or for four children.')],
  }),
};
