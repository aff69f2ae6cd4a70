/*
 * Holds the text of a fight in which a song is made in order: a sample, the composing, the mixing,
 * and then a request for his best song. Deeds ending in E turn the player away because an earlier
 * step is still to be done, and those in X because the step is finished. Composing and mixing also
 * have lines for starting over. The order lives only in the wording; nothing here enforces it.
 */
import { briefly, called, deed, says, status } from './lines';

/**
 * The color is for the one bracketed word in a line. In the first sample line, the word in
 * brackets flickers in purple, and the rest stays white. The two failure lines pass through
 * briefly before they get here, so they keep the flicker but can't be skipped.
 */
const ghost = says('sullimoop', '#d535d9');

/** Sullimoop, a ghost who has been recorded over. */
export const archive4 = {
  name: called('Sullimoop'),
  status0: status('Somebody is being remembered. The tape is running.'),
  status1: status('A blank tape, ready for any sound.'),
  status1Again: status('The tape turns and turns. It needs a sample of something.'),
  sampleStatus: status('The sound on the tape would like to be a song.'),
  sampleStatusAgain: status('The tape repeats your sound. Somebody should compose the rest.'),
  composeStatus: status('It is a song now. All of it is on the left.'),
  composeStatusAgain: status('The song leans to the left. Mixing might help.'),
  failStatus: status('He rewound the tape to the start. Write it again.'),
  failStatusAgain: status('The tape is back at the start. He hums the part you know.'),
  mixStatus: status('The song is back at its first bar. Mix it again.'),
  mixStatusAgain: status('The left half of the song is waiting for the right one. Mix it again.'),
  successStatus: status('It sounds like a house with people in it. He has one more song.'),
  successStatusAgain: status('The tape has almost run out. You could ask for his best song, or let him go.'),

  sampleTalk: ghost("Say [something]. Or don't."),
  composeTalk: ghost('It needs a [beat]. Mine stopped.'),
  composeAgain: ghost('From the top. I have [time].'),
  composeFail: ghost(briefly('That was [mostly] you. I liked it.')),
  mixTalk: ghost("Turn up the right. It's a [door]."),
  mixAgain: ghost('All of it again. It was [good].'),
  mixFail: ghost(briefly('That was the [sofa]. Again?')),

  act_sampleX: deed('You hum into the tape.', 'It is full. It hums back.'),
  act_composeE: deed('You want to write a song.', 'There is no sound yet to write it with.'),
  act_composeX: deed('You change a note.', 'It changes back when you look away.'),
  act_mixE: deed('You turn a knob.', 'There is no song on it yet.'),
  act_mixX: deed('You turn a knob.', 'It was right before.'),
  act_praise: deed('You praise the pause in the middle.', 'He made that himself.'),
  act_secretE: deed('You ask for his best song.', "It's at the end of the tape. You aren't there yet."),
  act_secretN: deed(
    'You ask for his best song.',
    'He plays it. A key. A door. Two shoes coming off.',
    "It's the sound of somebody coming in.",
  ),
};
