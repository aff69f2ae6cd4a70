/*
 * Supplies the lines for the windows, the sign and the five chairs of the dining room. The chairs
 * are functions that read two save flags at each look and then give a thought, a remark or both.
 * Three of them share the chair helper, while the first and the player's own have rules that don't
 * fit it and are written out.
 */
import { SAVE } from '#game/save';
import { byFamily, remark, thing, thought } from './lines';

interface Chair {
  /** What the player thinks of the chair, in the rescue run and in the bleak home. */
  idea: string;
  /** What the voice adds in the rescue run. */
  rescued: string;
  /** What the voice says otherwise. */
  usual: () => string;
}

/**
 * Takes the texts now and returns the function that chooses later, so the flags are read at the
 * look and not at load.
 */
const chair =
  ({ idea, rescued, usual }: Chair) =>
  (): string[] => {
    const { svr, ufokinwotm8 } = SAVE.data.b;
    // Comes first, so with both flags set the thought and the rescued remark are returned. Without
    // it there is exactly one line: the thought or the usual remark.
    if (svr) return [thought(idea), remark(rescued)];
    return [ufokinwotm8 ? thought(idea) : remark(usual())];
  };

export const diningRoom = {
  x_window_left: thing({
    bleak: 'Rain, later.',
    rescue: 'You wipe a circle clear.',
    remarks: [remark('A window. On a clear day you can see the neighbors wave.')],
  }),
  x_window_right: thing({
    bleak: 'You count the lamps out there.',
    rescue: 'You wave at the lamps.',
    remarks: [remark('A window. By evening it is full of lamps.')],
  }),
  x_sign3: thing({
    bleak: 'The nail is straight.',
    rescue: 'The nail is straight.',
    remarks: [remark('WELCOME, says the board. Painted once, read daily.')],
  }),

  // Morvena's.
  x_chair1: () => {
    const { svr, ufokinwotm8 } = SAVE.data.b;
    const idea = thought('You push it in.');
    if (ufokinwotm8) return [idea];
    const place = byFamily(
      'The chair closest to the kitchen, so she can keep getting up.',
      'The chair closest to the kitchen. It is taken on Sundays.',
      'The chair closest to the kitchen. It has a cushion, just in case.',
    );
    return svr ? [idea, remark(place)] : [remark(place)];
  },
  // Tavrin's.
  x_chair2: chair({
    idea: 'You wipe the seat.',
    rescued: 'The chair next to yours. It moved closer.',
    usual: () => 'The chair next to yours. Nobody hangs a coat on it.',
  }),
  x_chair3: () => {
    const { svr, ufokinwotm8 } = SAVE.data.b;
    if (ufokinwotm8) return [thought('Yours.')];
    if (svr) return [thought('Yours.'), remark('From here you see all of them.')];
    return [remark('Your chair. Nobody asked how long you would stay.')];
  },
  // Bimm's, if he came along.
  x_chair4: chair({
    idea: 'You tighten a screw.',
    rescued: 'The smallest chair. It has a cushion, and so does the floor.',
    // A function because the answer hangs on a flag that may be set after the module has loaded.
    usual: () =>
      SAVE.data.b.f_state_bimm_betray
        ? 'A smaller chair. It came with the table.'
        : "The kid's chair. He fell off it twice today.",
  }),
  // Orvald's.
  x_chair5: chair({
    idea: "You can't lift it.",
    rescued: 'The widest chair. There is often somebody on his knee.',
    usual: () => 'The widest chair, and he only uses half.',
  }),
};
