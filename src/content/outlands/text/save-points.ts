import { sight } from './lines';

/** Where a game can be saved. Something has been left ready there for a stranger. */
export const s_save_outlands = {
  // Nothing is saved here, but a player who leaves early comes back to it.
  w_start: { name: 'Landing Site', text: [] },
  w_entrance: {
    name: 'Arrivals',
    text: sight('w_entrance', {
      rescued: 'The blanket is still folded.',
      remark: ['ohReally', 'It was for whoever landed. I used to sleep under it.'],
      beside: ['plainClosed', 'A blanket. W-we are not cold.'],
      empty: 'A folded blanket. Nobody has aired it today.',
      moving: 'It stays here. A late guest might need it.',
      usual: ['A folded blanket by the wall.', 'It was aired this morning.'],
    }),
  },
  w_tadrook: {
    name: 'Frog Hall',
    text: sight('w_tadrook', {
      rescued: 'You step around the footstool.',
      remark: ['smirkHappy', 'Ow. The footstool. It has been waiting for me.'],
      beside: ['ohReallyClosed', 'A footstool, with a sign. We had no sign. We had shins.'],
      empty: 'A footstool in the hall. There is nobody to trip over it.',
      moving: 'The sign now says: TAKE IT.',
      usual: ['Somebody put out a footstool.', 'Somebody else put up a sign: WATCH THE FOOTSTOOL.'],
    }),
  },
  w_mouse: {
    name: 'Mouse Hole',
    text: sight('w_mouse', {
      rescued: 'You add a crumb to the three.',
      remark: ['kawaii', 'It is still in there! The rent is paid through Friday.'],
      beside: ['focusSide', 'A mouse. It pays rent. To whom does it pay rent?'],
      empty: 'Three crumbs in front of the hole. Nobody came for them.',
      moving: 'It has paid in advance, for the new wall.',
      usual: ['Three crumbs in front of a mouse hole.', 'The rent is paid through Friday.'],
    }),
  },
  w_courtyard: {
    name: 'Courtyard',
    text: sight('w_courtyard', {
      rescued: 'You sweep the path once more.',
      remark: ['grateful', 'You can see the door from anywhere out here. I tried every corner.'],
      beside: ['plainClosed', 'She swept this for whoever came. We came.'],
      dead: 'There are leaves on the path.',
      moving: 'The broom leans by the door. It is coming, too.',
      usual: ['The leaves are swept to both sides.', 'So nobody has to ask which way the door is.'],
    }),
  },
};
