// Shall the show go on? That is decided by those who can't get away.
import { isOsbrickDoomed } from '#content/common/story/run';
import { bimm } from '#content/common/text/lines';
import { choicer, iFancyYourVilliany } from '#framework';
import { iRespeccYourVilliany } from '../../story';
import { isBimmAway, isBimmSubdued, isGraduate } from '../../story/panel';
import { gribb, nereth } from '../lines';
import { host, hostTo, sullimoop, yibb } from './lines';

/** Vexalon asks the player something. */
const question = (words: string, ...answers: string[]) => choicer.create(`* (${words})`, ...answers);

/**
 * The votes go round from Sullimoop to the player, then desk four, then desk one. Each vote has
 * its own reaction from Vexalon, and the end is a yes, a tie in moneyVote7 or a no in moneyVote8.
 * For the tie, take a no from Sullimoop, nothing from the player and a yes from desk four: one
 * against one, and player one has to decide.
 */
export const vote = {
  moneyVote1: () =>
    host(
      ['waits', 'A note from the people who pay for the LIGHTS.'],
      ['gasps', 'It says: "Is this show NECESSARY?"'],
      ['points', "We'll VOTE! If it's YES, we go ON! If it's NO, we go HOME!"],
    ),
  moneyVote2: () => sullimoop("You needn't ask me. I'm barely here."),
  moneyVote2a: () => host(['points', "Then YOU'RE first!"]),
  // Sullimoop's yes, which moneyVote3b answers. His no is moneyVote3x, with moneyVote3y as the
  // reply.
  moneyVote3a: () => sullimoop("Yes, then. It's dark outside, too."),
  moneyVote3b: () =>
    iFancyYourVilliany()
      ? host(['laughs', "That's a YES! And no one was even THREATENED!"])
      : host(['laughs', "That's a YES! I'll have it FRAMED!"]),
  moneyVote3x: () => sullimoop("No. I'd like to stand next to somebody else."),
  moneyVote3y: host(['pouts', "That's a NO! He said it so SOFTLY it barely counts! It counts."]),

  // Asks first whether there is an opinion at all. Yes leads on to moneyVote4, and No to
  // moneyVote4a2.
  moneyVote4p: () => [
    ...host(['points', 'Player THREE! Do you have an OPINION?']),
    question('Have an opinion?', 'Yes', 'No'),
  ],
  moneyVote4: () => [
    ...host(['gasps', 'An OPINION! On TELEVISION!']),
    question('Does the show go on?', 'Yes', 'Maybe', 'What show?', 'No'),
  ],
  // The answer's position picks the reply: "Maybe" is position 1 and gives the vote for the
  // weather. This covers positions 0 to 2, so the order here has to follow the answers in
  // moneyVote4. "No" is position 3 and is answered by moneyVote4a3 instead. The result is read on
  // calling, so call this while that question is still the latest one.
  moneyVote4a1: () =>
    [
      host(['laughs', "That's a YES! What TASTE! What a HELMET!"]),
      host(['pouts', "MAYBE isn't on the list! It's a vote for the WEATHER!"]),
      host(['gasps', 'THIS show! You are IN it! ...I put down "moved to tears."']),
    ][choicer.result],
  moneyVote4a2: host(['laughs', 'No OPINION! You would make a wonderful SPONSOR!']),
  moneyVote4a3: hostTo(
    [['waits', '"No"? I have that here as "Know." As in "WHO KNOWS."']],
    [['waits', '"No"? From a WANTED villain? You are not allowed to VOTE!']],
  ),
  moneyVote4a4: () => host(['flies', 'So player THREE counts for NOTHING! Next!']),

  // Every version gives or offers more than a single yes, because moneyVote5b then scolds all of
  // them alike for having too many.
  moneyVote5a: () => {
    if (isGraduate()) return yibb('Yes. That was. One word. I could. Do more.');
    if (isBimmAway()) return yibb('Yes yes yes yes yes yes!');
    if (isBimmSubdued()) return bimm(['neutral', 'Yes. And yes, please.']);
    return bimm(['shocked', 'Yes! First vote! Yes! Second vote!']);
  },
  moneyVote5b: host(['points', 'ONE vote each! ONE! The others go back in the BOX!']),
  // Makes the same tests as moneyVote5a, so the one who was scolded replies. Bimm's "second one"
  // is the second vote he cast there.
  moneyVote5c: () => {
    if (isGraduate()) return yibb('I understand. Boxes.');
    if (isBimmAway()) return yibb('Can I buy the box?');
    if (isBimmSubdued()) return bimm(['neutral', 'All right.']);
    return bimm(['aww', "Then I'll keep the second one. It was better."]);
  },
  // Bimm has stopped asking for more.
  moneyVote5x: bimm(['neutral', 'No, thank you.']),
  moneyVote5x1: host(['waits', '"No, thank you." That\'s the worst one. There is nothing to shout at.']),
  moneyVote5x2a: host(['points', 'But the OTHERS want more! So it goes ON!']),
  moneyVote5x2b: gribb(['blink', "that's more no than yes. i can count. it's most of the job."]),

  // Holds Gribb's yes in two moods and nothing for Nereth, whose yes is in moneyPun1a.
  moneyPun1: () =>
    isOsbrickDoomed()
      ? gribb(['normal', "go on. nobody's waiting for me."])
      : gribb(['normal', "i'm sold."], ['wink', 'first thing all day.']),
  // The speaker changes with the case: Nereth casts her vote here herself, while after Gribb's it
  // is Vexalon who replies. The drum he complains about belongs to the joke in moneyPun1.
  moneyPun1a: () => {
    if (iRespeccYourVilliany()) return nereth(['angryTomato', "Of COURSE it goes on! I haven't won anything yet!"]);
    if (isOsbrickDoomed()) return host(['waits', 'Thank you, player one.']);
    return host(['gasps', 'Who let the DRUM in? Never mind! The YESES have it!']);
  },
  moneyVote7: host(
    ['gasps', 'It is a TIE! One vote is missing!'],
    ['points', 'Player ONE! Wake UP! Does the show go on?'],
  ),
  moneyPun1b: host(['waits', "Was that a YES? It wasn't a NO! It's a YES!"]),

  // Decides who is missing from the last round. Nereth keeps desk one and Sullimoop goes;
  // otherwise Gribb goes and Sullimoop stays. moneyFinal0a and moneyFinal1 rely on the same
  // choice.
  moneyVote6a: () =>
    iRespeccYourVilliany()
      ? host(['flies', 'The show goes ON! But one player has to GO! Player TWO, you look see-through!'])
      : host(['flies', 'The show goes ON! But one player has to GO! Player ONE, your eyes are SHUT!']),
  // The farewell of the one just named, so its first test must stay the same as in moneyVote6a.
  moneyVote6b: () => {
    if (iRespeccYourVilliany()) return sullimoop("I'll leave quietly. I only have the one way.");
    if (isOsbrickDoomed()) return gribb(['blink', 'fine.']);
    return gribb(['blink', 'break over?'], ['wink', 'good. i need a break.']);
  },
  moneyVote8: host(
    ['waits', 'More NO than YES.'],
    ['waits', "I don't have a card for that."],
    ['flies', 'Then... lights off, please. Watch the cable.'],
  ),
};
