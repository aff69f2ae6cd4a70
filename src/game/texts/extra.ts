import { cast } from './cast';
import { credits } from './credits';
import { greeting } from './greeting';
import { letter } from './letter';

/** What is shown around the game: before its title, at its endings, and on the window's frame. */
export const extra = {
  credits,
  final_frontier: cast,
  langPrompt: greeting.prompt,
  epilepsyInfo: greeting.notice,
  epilepsyKeys: greeting.keys,
  quitText1: 'Quitting',
  quitText2: 'Quitting.',
  quitText3: 'Quitting..',
  restartText1: 'Restarting',
  restartText2: 'Restarting.',
  restartText3: 'Restarting..',
  real1: letter,
  real2: 'Take care of yourself, "$(x)."',
  end1: 'THE END',
  end2: 'THE END...?',
  title: 'ZORVANE',
  title_timeline: 'ZORVANE...?',
};
