import { none } from './unwritten';

export const s_save_outlands = {
  w_entrance: { name: 'Arrivals', text: none },
  w_tadrook: { name: 'Frog Hall', text: none },
  w_mouse: { name: 'Mouse Hole', text: none },
  w_courtyard: { name: 'Courtyard', text: none },
};
