import { called, deed, says, status } from './lines';

const professor = says('basic');

/** He doesn't talk. He takes notes. */
export const archive3 = {
  name: called('Prof. Quellan'),
  status0: status('Somebody is being remembered. His first beaker is purple: ACT, Binding.'),
  status1: status('He holds up a beaker. It is purple: ACT, Binding.'),
  testStatus1: status('He holds up a beaker. It is yellow: ACT, Prosthesis.'),
  testStatusLast: status('He holds up a beaker. It is cyan: ACT, Infusion.'),
  testStatus2: status('All three boxes have ticks. His notes lie open.'),

  testTalkA: professor('Purple. Subject will hop.'),
  testTalkB: professor('Yellow. Subject will aim.'),
  testTalkC: professor('Cyan. Subject will leap.'),

  hop: '[UP], [DOWN]:\nchange lines',
  aim: '[Z]: shoot\nthe red block',
  leap: 'Arrows aim,\n[Z] leaps.\nCatch yellow!',

  act_object: deed('You object.', 'It is entered, under: weather.'),
  act_testX: deed('You ask for that test again.', 'The box has a tick. He ticks the tick.'),
  act_notesE: deed('You look at his notes.', 'The page says: wait.'),
  act_notesN: deed(
    'You read his notes.',
    'The bed of glass never lost the heart, they say. It let it out.',
    'Somebody small stood there, and caught it.',
  ),
};
