import { tell } from './lines';

/** The last words of some scenes, by the double, who walks along unseen. Only for players who have hurt nobody. */
export const truetext = {
  /** Fexa goes back to her post. */
  fexa1: tell('You hear Fexa count the steps to her post. At five she starts again.'),
  /** The spider lady has gone up again. */
  tibbra: tell('There were forty-one cups on that tray. She always sets out one too many, just in case.'),
  /** The far city, seen for the first time. */
  view1: tell('The Citadel. One of those lights has never gone out.'),
  /** Nereth's helmet stays on the hill. */
  prenereth: tell("It's hot up there. She left her helmet where there's a little wind.", "She didn't mention it."),
  /** It took Nereth a while, and then she flew off without a word. */
  nereth1: tell("She didn't say anything. She was looking for a rhyme.", 'All she found was "daughter."'),
};
