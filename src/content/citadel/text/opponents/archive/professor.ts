import { called, deed, says, status } from './lines';

const professor = says('basic');

/** Quellan doesn't talk. He takes notes. */
export const archive3 = {
  name: called('Prof. Quellan'),
  status0: status('Somebody is being remembered. His first beaker is purple: ACT, Binding.'),
  status1: status('He holds up a beaker. It is purple: ACT, Binding.'),
  testStatus1: status('He holds up a beaker. It is yellow: ACT, Prosthesis.'),
  testStatusLast: status('He holds up a beaker. It is cyan: ACT, Infusion.'),
  testStatus2: status('All three boxes are checked. His notes lie open.'),

  testTalkA: professor('Purple. Subject will hop.'),
  testTalkB: professor('Yellow. Subject will aim.'),
  testTalkC: professor('Cyan. Subject will leap.'),

  hop: '[UP], [DOWN]:\nchange lines',
  aim: '[Z]: shoot\nthe red block',
  leap: 'Arrows aim,\n[Z] leaps.\nCatch yellow!',

  act_object: deed('You object.', 'He writes that down, under: weather.'),
  act_testX: deed('You ask for that test again.', 'That box is checked. He checks the check.'),
  act_notesE: deed('You look at his notes.', 'The page says: wait.'),
  act_notesN: deed(
    'You read his notes.',
    'They say the pod never lost the heart. It let the heart out.',
    'Somebody small stood there and caught it.',
  ),
};
