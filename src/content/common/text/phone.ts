/*
 * Holds the words of phone calls: the labels of what can be said, and the lines that come back.
 * Nearly everything is fixed at load, but the insults are functions, because they read the save
 * when called. Numbered entries are steps of one subject and lean on what was said before: dad3
 * recalls the praise of the horns in flirt1, and flirt3 recalls being called Dad, so each needs
 * the other subject to have come first. The sleeping dog's calls share one frame, which uses
 * exactly two noises; a third would be dropped.
 */
import { SAVE } from '#game/save';
import { orvald } from './lines';

/**
 * These keys are not those of c_call_common: 'dad' here stands for dad1 to dad3 there, and
 * 'hello_orvald' for the list under hello. A new label therefore needs its lines added there under
 * a name of their own.
 */
export const c_name_common = {
  keyring: 'Keyring',
  hello_orvald: 'Say Hello',
  about_orvald: 'About Yourself',
  dad: 'Call Him "Dad"',
  flirt_orvald: 'Flirt',
  insult_orvald: 'Insult',
};

/** Morvena's phone, with Quenby on it, who dreams of the call. */
const asleep = (...noises: string[]) => [
  '<32>{#p/human}* (A small dog sleeps on the phone.)',
  `<32>{#p/basic}* ${noises[0]}`,
  `<32>* ${noises[1]}`,
];

/** Calls that nobody answers, and those to Orvald after the credits. */
export const c_call_common = {
  start: '<32>{#s/phone}{#p/event}* Dialing...',
  end: '<32>{#s/equip}{#p/event}* Click...',
  nobody0: ['<32>{#p/human}* (It crackles. You shake it.)'],
  nobody1: ['<32>{#p/human}* (It rings. Nobody picks up.)'],
  nobody2: ['<32>{#p/basic}* You wait. Nobody comes to the phone.'],
  nobody3: ['<32>{#p/human}* (No tone at all. The other phone is off.)'],
  nobody4: asleep('Hff... pff...', 'Hff...'),
  nobody4a: asleep('Hff... pff... hff... pff...', 'Hff... pff... pffffff...'),
  nobody4f: asleep('Hff... hrf?!', '...Pff.'),
  nobody4m: asleep('Hff... mrf?', 'Mrf... hff...'),
  nobody4i: asleep('Hff... nnn...', 'Nnn... pff.'),

  hello: [
    orvald(
      ['loverboy', 'Tamsel! You called.\n* I was near the phone anyway. All morning.'],
      ['hopefulSide', "I don't know how to end these."],
      ['hopeful', 'I shall put it down very gently.'],
    ),
    orvald(
      ['side', 'Was that the phone? I thought it was the soup.'],
      ['loverboy', 'Both are ready.\n* Hello, Tamsel.'],
      ['hopeful', "Come by if you are hungry. Or if you aren't."],
    ),
    orvald(
      ['side', 'I am on a ladder.'],
      ['side', 'I was told not to answer on the ladder.'],
      ['hopeful', 'But it could have been you.'],
      ['hopefulSide', 'It was. I can come down now.'],
    ),
    orvald(['side', 'Hello, Tamsel.'], ['hopeful', 'I like that it rings.']),
  ],
  about1: orvald(
    ['side', 'About me? I am broad. I am slow. I garden.'],
    ['hopefulSide', 'I was a king. It was mostly sitting.'],
    ['hopeful', 'When I came in, they all stood up.'],
    ['hopeful', 'Now I come in, and they ask me where the butter is.'],
    ['loverboy', 'I know where the butter is.'],
  ),
  about2: orvald(['side', "There isn't much more."], ['hopefulSide', "I can whistle.\n* I'm saving it."]),
  dad1: orvald(
    ['hopeful', 'Speak up. I have soil in one ear.'],
    ['itsHim', 'You said...'],
    ['loverboy', 'Wait. I am putting down the watering can.'],
    ['hopeful', 'There.'],
    ['hopeful', 'If you like, say it again. I am listening with both ears.'],
  ),
  dad2: orvald(
    ['itsHim', 'You said it again.'],
    ['hopeful', 'I told the tomatoes. They took it well.'],
    ['loverboy', "I'll answer to it. I tried it on."],
  ),
  dad3: orvald(
    ['itsHim', 'Dad?'],
    ['hopeful', 'Before, it was my horns you liked.'],
    ['side', "This suits me better. I'll keep the horns."],
  ),
  flirt1: orvald(
    ['wat', 'My horns?'],
    ['pensiveSmile', 'They are only horns. I dry the towels on them.'],
    ['hopeful', 'Thank you. Nobody has ever bowed to me by phone.'],
    ['side', 'I bowed, too.\n* I hit the lamp.'],
    ['hopeful', 'I should see to the lamp.'],
  ),
  flirt2: orvald(
    ['wat', 'My cloak, this time.'],
    ['wat', 'It is a curtain.'],
    ['hopeful', 'It is a very good curtain. I shall tell the window.'],
  ),
  flirt3: orvald(
    ['wat', 'First you call me Dad. Then you praise my ears.'],
    ['hopeful', "I think that's how a family works."],
    ['side', "I'll go and ask somebody."],
  ),
  // The flag is read at the call, so a change in the save shows up in the next call. With it set,
  // Orvald agrees with the insult; otherwise he enjoys it. Both sides return the same kind of
  // list, so the caller needn't know which it got.
  insult1: () =>
    SAVE.data.b.ufokinwotm8
      ? orvald(
          ['cutscene1', 'Yes.'],
          ['cutscene1', 'I have thought so, too.'],
          ['hopeful', "The door isn't locked. I tried it this morning."],
        )
      : orvald(
          ['funni', '"A rug with horns." May I write that down?'],
          ['hopeful', 'Nobody has been rude to me since I got the crown.'],
          ['loverboy', 'It is like rain.\n* You forget how nice it was.'],
        ),
  // Reads the flag again instead of remembering the first answer. The line about the rug points
  // back to the unflagged side of insult1, so the two sides have to stay matched when either is
  // reworded.
  insult2: () =>
    SAVE.data.b.ufokinwotm8
      ? orvald(['cutscene1', 'You may say it.'], ['hopeful', "I'll be here. I am bad at leaving."])
      : orvald(['loverboy', 'I told everybody the one about the rug.']),
};
