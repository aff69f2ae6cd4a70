import { SAVE } from '#game/save';
import { tell } from '../lines';
import { farewell, greeting } from './greeting';
import { replies, tale } from './story';

/** What still waits for a player who has hurt nobody, before they go on. */
function storyEnding(): string[] {
  const { plot_date } = SAVE.data.n;
  const left = 'He never said where the six are now.';
  if (plot_date >= 2.1)
    return tell(
      left,
      "You've sat at every table on the way here.",
      'Whatever he asks: they would all come if you called.',
    );
  return plot_date >= 1.1
    ? tell(
        left,
        'You could still turn around.',
        "There's a captain in the Foundry who said: come over.",
        'Her door is the one with teeth.',
      )
    : tell(
        left,
        'You could still turn around.',
        'In Brumewick, Osbrick cooks for two every evening.',
        'Ask him what he is doing later.',
      );
}

/** The king goes ahead through the city, and tells. */
export const walk = { story: { ...greeting, ...tale, ...replies, ...farewell }, truetext: { storyEnding } };
