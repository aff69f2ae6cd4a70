import { later } from './unwritten';

const item = (name: string) => ({ name, battle: { name, description: '' }, info: later, use: later, drop: later });

export const items = {
  i_candy: item('Lamp Drop'),
  i_chocolate: item('Chocolate Bar'),
  i_delta: item('Delta Wafer'),
  i_halo: item('Halo'),
  i_little_dipper: item('Little Dipper'),
  i_nebblerA: item('Nebbler A'),
  i_nebblerB: item('Nebbler B'),
  i_nebblerC: item('Nebbler C'),
  i_pie: item('Pie'),
  i_pie2: item('Snail Pie'),
  i_pie3: item('Smashed Pie'),
  i_pie4: item('Cold Pie'),
  i_snails: item('Breakfast Snails'),
  i_soda: item('Soda'),
  i_spacesuit: item('Spacesuit'),
  i_spanner: item('Spanner'),
  i_steak: item('Steak'),
  i_water: item('Water'),
};
