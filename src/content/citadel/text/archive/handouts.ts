import { think } from '../lines';

/** What machines and boxes give, and what they say when they are empty. */
export const handouts = {
  cw_vender1: think('You tap the panel. You get a Copy of Lamp Drop.'),
  cw_vender2: think('You tap the panel. It says thank you, and that it is empty.'),
  cs_vender1: think('You tap the panel. You get a Copy of Brumeberry.'),
  cs_vender2: think('You tap the panel. It taps back.'),
  cf1_dimbox1: think('You take a Copy of TZN Chew out of the box.'),
  cf1_dimbox2: think('The box is empty. It was always going to be.'),
  cf2_vender1: think('You tap the panel. You get a Copy of Rations.'),
  cf2_vender2: think('You tap the panel. It has already fed you this year.'),
  toomuch2: think("Your bag is full. You can't take that."),
  toomuch3: think('Your bag is full. You leave it in there.'),
};
