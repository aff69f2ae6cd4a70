import { sights } from './lines';

/** What is said and done on the walkways in the sky. */
export const walkways = {};

/** What happens there with the story. */
export const walkwaysStory = {};

/** What those say who stand about there, by the names that the rooms give them. */
export const walkwaysNpc = {};

/** What there is to see. */
export const walkwaysTrivia = sights({
  a_studio: {
    rescued: 'Bars of light. Behind them a stage, and nobody on it.',
    beside: ['plain', 'A stage. It can wait for us a little longer.'],
    empty: 'Bars of light. On the stage behind them a lamp goes out.',
    moving: ['Bars of light.', 'THE SHOW HAS MOVED, says a board. SO HAS THE AUDIENCE.'],
    usual: ['Bars of light. Behind them a stage is being swept.', 'ON AIR SOON, says a board. SMILE.'],
    again: 'You practice your smile. A camera looks away.',
  },
});
