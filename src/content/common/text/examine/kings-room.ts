import { remark, thing } from './lines';

/** Orvald's room. */
export const kingsRoom = {
  x_plant: thing({
    bleak: 'It leans toward the window.',
    rescue: 'You turn the pot a little.',
    remarks: [remark('A lumivet in a pot, turned to face the door.')],
  }),
  x_desk: thing({
    bleak: 'His pen is dry.',
    rescue: 'You fill his pen.',
    remarks: [remark('A letter to six people.'), remark('It took him a month. It has one sentence.')],
  }),
  x_trash: thing({
    bleak: 'You empty the trash.',
    rescue: 'You empty the trash.',
    remarks: [remark('Thirty drafts of one sentence.')],
  }),
  x_bed_large: thing({
    bleak: 'You knock on the frame. Solid.',
    rescue: 'You knock on the frame. Solid.',
    remarks: [remark('A wide bed. He sleeps on the side by the door.')],
  }),
  x_cactus: thing({
    bleak: "You don't touch it.",
    rescue: 'You touch the cactus. Every time.',
    remarks: [remark('A cactus. It asked for nothing and got a window.')],
  }),
};
