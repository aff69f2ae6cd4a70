/*
 * Holds the text of a fight that goes through supper, a story and bedtime, with a menu line and an
 * Again version for each stage. Deeds ending in E answer something asked too early, and those in X
 * something already done. The table keeps no track of the stage itself. Only the name is worked
 * out on each call: until she can be spared, Morvena reads 4d6f7276656e61, two hex digits for each
 * byte.
 */
import { called, deed, says, status } from './lines';

/**
 * The color goes only to the bracketed word, and white follows it. Keep to one pair of brackets in
 * a line: the match runs from the first opening bracket to the last closing one.
 */
const morvena = says('morvena', '#42fcff');

/** Morvena, as she is remembered by Patience, who was small then. */
export const archive1 = {
  name: called('Morvena'),
  status0: status('Somebody is being remembered.'),
  status1: status('It smells like supper. Nobody has asked for it yet.'),
  status1Again: status('Supper is keeping warm. She would love to hear you ask for it.'),
  dinnerStatus: status('You have had supper. There is a story in one of her pockets.'),
  dinnerStatusAgain: status('She clears her throat. It is time for the story.'),
  storyStatus: status('The story is over. It is late, and has been for a while.'),
  storyStatusAgain: status('You yawn, and she sees it. After the story comes bedtime.'),
  bedStatus: status('It is quiet. She lingers, as if she had something to say.'),
  bedStatusAgain: status('She has not gone yet. You could talk to her, or let her go.'),

  dinnerTalk: morvena('Supper! I made it [tomorrow].'),
  storyTalk: morvena('A [boat] was on time. The end.'),
  bedTalk: morvena('Good night. It is noon. Good night.'),
  puzzlehelpTalk1: morvena('First the [plate]. Then the gate.'),
  puzzlehelpTalk2: morvena('A [story], and then the gate.'),
  puzzlehelpTalk3: morvena('Go to [bed]. Then it is open.'),

  act_dinnertimeX: deed('You ask for supper.', "You've had it. It was warm, on the left."),
  act_storytimeE: deed('You ask for a story.', 'Not on an empty stomach.'),
  act_storytimeX: deed('You ask for the story again.', 'The boat is still on time.'),
  act_bedtimeE: deed('You say you are tired.', 'Something comes before that. There was always an order.'),
  act_bedtimeX: deed('You say good night.', 'It is already being said.'),
  act_puzzlehelp: deed('You ask about the gates.', 'There are no gates. She has taken them in for the night.'),
  act_talkE: deed('You begin to talk.', 'She says "yes" at the wrong words.'),
  act_talkN: deed(
    'You sit up and ask what it is.',
    'She says she left a lamp on. Not here. In the Citadel.',
    'It was for two people who might come home late.',
  ),
};
