import { called, deed, says, status } from './lines';

/** The blue of the heart itself can't be read on black. */
const professor = says('basic', '#5c8cff');

/** Quellan doesn't talk. He takes notes. */
export const archive3 = {
  name: called('Prof. Quellan'),
  status0: status('Somebody is being remembered. He will want to write that down.'),
  status1: status('There are three tests on his list. He holds his pencil ready.'),
  status1Again: status('He does not mind the order. Any of the three tests will do.'),
  testStatus1: status('He has checked a box. The list goes on.'),
  testStatus1Again: status('He looks at you over his list. Not all the boxes are checked.'),
  testStatus2: status('All three boxes are checked. He holds his notes so that you can read them.'),
  testStatus2Again: status('He has stopped writing. You could read his notes, or let him go.'),

  testTalkA: professor('Purple. [Subject] will hop.'),
  testTalkB: professor('Yellow. [Subject] will aim.'),
  testTalkC: professor('Cyan. [Subject] will leap.'),

  act_object: deed('You object.', 'He writes that down, under: weather.'),
  act_testX: deed('You ask for that test again.', 'That box is checked. He checks the check.'),
  act_notesE: deed('You look at his notes.', 'The page says: wait.'),
  act_notesN: deed(
    'You read his notes.',
    'They say the pod never lost the heart. It let the heart out.',
    'Somebody small stood there and caught it.',
  ),
};
