import { remark, thing } from './lines';

/** The player's own room. */
export const bedroom = {
  x_window: thing({
    bleak: 'You leave it shut.',
    rescue: 'You open the window. Birds.',
    remarks: [remark('A window, with weather in it.')],
  }),
  x_cab: thing({
    bleak: 'Four hangers. One coat.',
    rescue: 'His scarf hangs next to yours.',
    remarks: [remark('A wardrobe. It still thinks it is a tree.')],
  }),
  x_bed: thing({
    bleak: "You don't lie down.",
    rescue: 'You tuck in the corner.',
    remarks: [remark('Your bed. Four legs, and no workbench.')],
  }),
  x_lamp: thing({
    bleak: 'You trim the lamp.',
    rescue: 'You trim the lamp.',
    remarks: [remark('A lamp. Somebody trims it every night. You do.')],
  }),
  x_toybox: thing({
    bleak: 'Full. Nothing has moved.',
    rescue: 'You put the ball back.',
    remarks: [remark('A toy box, with the lid taken off.')],
  }),
};
