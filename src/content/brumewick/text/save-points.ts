import { sight } from './lines';

/** Where a game can be saved. Something has been left ready there for a stranger. */
export const s_save_brumewick = {
  s_crossroads: {
    name: 'Crossroads',
    text: sight('s_crossroads', {
      rescued: 'You walk around the arrows, so that they stay.',
      remark: ['smirkHappy', 'Four arrows, and all of them say TOWN. Osbrick is thorough.'],
      beside: ['plainClosed', 'All the arrows say TOWN. How helpful of him.'],
      empty: 'The arrows say TOWN. The lights there are out.',
      dead: 'The paint on the arrows has begun to peel.',
      moving: ['All four arrows still say TOWN.', 'The paint is packed. The new town needs arrows, too.'],
      usual: ['Four arrows point four ways. All of them say TOWN.', 'So nobody can get it wrong.'],
      again: 'One arrow is still wet. Somebody has been thinking about it.',
    }),
  },
  s_spaghetti: {
    name: 'Table for Two',
    text: sight('s_spaghetti', {
      rescued: 'You fold the napkins again. Both.',
      remark: ['kawaii', 'He folded the napkin into a traffic cone.'],
      beside: ['focusSide', 'Two napkins. He can count, at least.'],
      empty: 'Two napkins. The fog has made them heavy.',
      dead: 'Two napkins. One has never been unfolded.',
      moving: ['Two napkins, folded into traffic cones.', 'They mark where supper was.'],
      usual: ['Two napkins are ready, folded into traffic cones.', 'Yours has a name tag: TRAVELER.'],
    }),
  },
  s_pacing: {
    name: 'Rest Stop',
    text: sight('s_pacing', {
      rescued: 'You sit down on the dry half of the bench.',
      remark: ['grateful', 'It was reserved for two rocks. They took the ship instead.'],
      beside: ['plainClosed', 'A bench, reserved for rocks. We do not need a bench.'],
      empty: 'Half of the bench is dry. There is nobody to sit on it.',
      moving: ['The bench is staying.', 'Somebody has to wait for the rocks.'],
      usual: ['A bench. Half of it has been wiped dry.', 'The other half is reserved for two rocks.'],
    }),
  },
};
