import { sights } from '../lines';

/** What there is to see on the walkways in the sky. */
export const sightsOfWalkways = sights({
  a_studio: {
    rescued: 'Bars of light. Behind them a stage, and nobody on it.',
    beside: ['plain', 'A stage. It can wait for us a little longer.'],
    empty: 'Bars of light. On the stage behind them a lamp goes out.',
    moving: ['Bars of light.', 'THE SHOW HAS MOVED, says a board. SO HAS THE AUDIENCE.'],
    usual: ['Bars of light. Behind them a stage is being swept.', 'ON AIR SOON, says a board. SMILE.'],
    again: 'You practice your smile. A camera looks away.',
  },
});
