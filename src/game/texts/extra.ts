import { cast } from './cast';
import { credits } from './credits';
import { letter } from './letter';

/** What is shown around the game: before its title, at its endings, and on the window's frame. */
export const extra = {
  credits,
  final_frontier: cast,
  langPrompt: '[↑ or ↓] to Select / [Z or ENTER] to Confirm',
  epilepsyInfo:
    'To whom it may concern,\n\nThis game contains §fill=#ff0§flashing images§fill=#fff§\nwhich may be reduced via the\n§fill=#ff0§settings menu§fill=#fff§.\n\n',
  epilepsyKeys: '§fill=#808080§Press [Z or ENTER] to Continue',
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
