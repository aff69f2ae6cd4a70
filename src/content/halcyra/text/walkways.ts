import { sights } from './lines';

/** What is said and done on the walkways in the sky. */
export const walkways = {};

/** What happens there with the story. */
export const walkwaysStory = {};

/** What those say who stand about there, by the names that the rooms give them. */
export const walkwaysNpc = {};

/** What there is to see. */
export const walkwaysTrivia = sights({
  a_labdoor: {
    rescued: 'The door is shut. Nothing hums behind it.',
    beside: ['plain', 'A laboratory. She has locked it. How wise, and how late.'],
    empty: 'The door of the laboratory is shut. A light goes off inside.',
    moving: ['The door of the laboratory is shut.', 'ALREADY PACKED, says a note. PROBABLY.'],
    usual: ['The door of the laboratory is shut.', 'BACK IN FIVE MINUTES, GIVE OR TAKE A DAY, says a note.'],
    again: 'You knock. Somebody inside stops breathing, ninety percent of the way.',
  },
});
