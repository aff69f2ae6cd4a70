/*
 * Holds the words for the door that wants a dance, the three gates, the practice dummy and the
 * riddle. The first two are fixed lines; the dummy and the riddle also have functions that look at
 * the plot, at the killings and at how the dummy was left. The riddle keeps one fact throughout,
 * whether it was skipped, and the screen, Morvena's typing and her words on leaving all follow it
 * through hasSkipped. solved serves the screen both right after the answer and on a later visit.
 */
import { isRescue, isTavrinAlong } from '#content/common/story/run';
import { choicer, outlandsKills } from '#framework';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { isDummyGone } from '../story/lessons';
import { dark, hasSeenKilling, look, morvena, tell, think } from './lines';

/**
 * A function and not a constant, so that it sees the flag as it is at each call. When the flag is
 * set the answer is CHAIR, which was Morvena's own; otherwise it is LAMP, which the child thought
 * of.
 */
const hasSkipped = () => SAVE.data.b.w_state_riddleskip;

/**
 * One string with line breaks inside, so the riddle stays together as a single entry.
 * danger_puzzle2 and solved both put it first and add their own lines after it.
 */
const riddle = () => tell('I AM KEPT FOR SOMEBODY.\n* WITHOUT THEM I AM NO GOOD.\n* WHAT AM I?');

/** What the screen shows when it has had its answer. */
const solved = () => [
  ...riddle(),
  ...(hasSkipped()
    ? tell('The answer given: CHAIR.')
    : look('The answer given: LAMP.', 'And below that: THANK YOU. NOW I SEE IT EVERYWHERE.')),
];

/** The way to the first evening, in four rooms. */
export const lessons = {
  // A door that opens to a dance. Morvena knows the steps.
  lobby_puzzle1: morvena(['dreamworks', 'This door wants a dance. The king made it up. Watch my feet.']),
  lobby_puzzle2: morvena(['smallXD', "It's a waltz, if you limp."]),
  lobby_puzzle3: morvena(['XD', 'Still quick on my toes! Come, before it asks for another.']),

  // Three gates. Morvena steps on the right-hand button of each pair, the child on the left.
  tutorial_puzzle1: morvena(['straightUp', 'Now then. Three gates, two buttons each. One for you, one for me.']),
  tutorial_puzzle2: morvena(['smallXD', 'That one was mine. The one on the left is waiting for you.']),
  tutorial_puzzle2a: morvena(['smallXD', 'Mine again. I think it missed me.']),
  tutorial_puzzle3: morvena(['XD', 'There! Doors like to be asked by two people.']),
  tutorial_puzzle4: morvena(['dreamworks', "When I'm alone, a chair does your part. It isn't much of a talker."]),
  tutorial_puzzle4a: morvena(['compassionSmile', 'Whenever you like. The chair took longer.']),
  tutorial_puzzle5: morvena(['dreamworks', "That's two. Don't tell the chair."]),
  tutorial_puzzle6: morvena(['smallXD', 'Three, and nobody carried any furniture.']),
  tutorial_puzzle7: morvena(['sincere', "For nine years I've been walking this way with a chair."]),
  tutorial_puzzle8a: morvena(['compassionSmile', "Yours is on the left. I'd do both, but there's only one of me."]),
  tutorial_puzzle8b: morvena(['straightUp', 'The left button. I have three spoonfuls of patience.']),
  tutorial_puzzle8c: morvena(['dreamworks', "That was the last spoonful. I know where there's more."]),

  // The practice dummy. Morvena bars the way out until they have met.
  dummy1: morvena(
    ['straightUp', 'This is the practice dummy. He has his good hat on.'],
    ['compassion', "People here say hello by fighting. Don't take it to heart."],
  ),
  dummy2: morvena(['smallXD', "You needn't hit back. Choose ACT and talk to him. I won't look."]),
  dummy3: morvena(['dreamworks', 'Past me? Of course. After you meet the dummy.']),
  dummy4: morvena(['compassionSmile', "He doesn't bite. He used to be a mattress."]),
  dummy5: morvena(['straightUp', 'The dummy is still there.\n* So am I.']),
  // Struck: the dummy has flown off.
  dummy6: morvena(
    ['compassionFrown', "He'll come down. I have thread."],
    ['sincere', '{#v/1}Hold out your hands.\n* Are they shaking?\n* They are. Good.'],
  ),
  // Talked to.
  dummy7: morvena(
    ['compassionSmile', 'What did he say? Nothing. He said it very kindly.'],
    ['sincere', 'Do that with everybody. Most of them answer.'],
  ),
  // Left in the middle.
  dummy8: morvena(['compassionSmile', "You ran. That's allowed. He'll keep."]),
  // Ten turns of nothing.
  dummy9: morvena(
    ['sus', 'Ten whole pages, and neither of you spoke.'],
    ['dreamworks', 'I was courted like that. It took a year.'],
  ),
  // Flattered.
  dummy9a: morvena(['XD', 'Nobody has called him dashing since he was a mattress.']),
  // Hugged three times.
  dummy10: morvena(['blush', "That isn't in the book."], ['sincere', 'I shall write it in.']),
  // Slapped away.
  dummy12: morvena(['straightUp', '{#v/1}You said hello\n  three times.\n* He heard the first.']),
  // Looked at later. Ghastrel lives in the dummy, until there is a reason to go.
  w_dummy1() {
    if (isRescue()) return think('You straighten his hat.');
    if (isTavrinAlong()) return dark(['huh', 'We told him everything.\n* He repeated none of it.']);
    // Ten kills still let the later tests speak; the eleventh brings this line, whatever happened
    // in the meeting with the dummy.
    if (outlandsKills() > 10) return tell('A dummy. Now that is all it is.');
    // From here on the dummy is empty, so this must come before the switch. At exactly
    // `at.thirdThought` the comparison still fails, and the outcome of the meeting is described.
    if (SAVE.data.n.plot > at.thirdThought) return look('A dummy.', "Nobody's home.");
    // Four outcomes have their own line, and every other value falls to the default, which speaks
    // of a conversation. A new outcome needs a case of its own if that doesn't fit it. Each case
    // returns, so none runs on into the next.
    switch (SAVE.data.n.state_wastelands_dummy) {
      case outcome.wastelands_dummy.fled:
        return look('The practice dummy.', "You left in the middle. He's still there.");
      case outcome.wastelands_dummy.bored:
        return look('The practice dummy.', 'You look at each other. Now, where were you?');
      case outcome.wastelands_dummy.hugged:
        return look('The practice dummy.', 'He stands a little straighter than before.');
      case outcome.wastelands_dummy.flattered:
        return look('The practice dummy.', 'He wears the hat at an angle now.');
      default:
        return look('The practice dummy.', "He's thinking about what you said.");
    }
  },

  // A riddle bars the next door. Morvena wrote it herself, with one answer in mind.
  danger_puzzle1: () =>
    isDummyGone()
      ? morvena(
          ['straightUp', 'People live here, traveler. Some of them have stuffing, too.'],
          ['compassionSmile', "If one of them shouts at you, that's hello. You needn't shout back."],
          ['lowConcern', "Show them MERCY. I'll be by the screen. I can hear you from there."],
        )
      : morvena(
          ['compassionSmile', "A frog lives here. He shouts when he's pleased. You needn't."],
          ['smallXD', "Choose MERCY. I'll stay by the screen. I'll try to stay by the screen."],
        ),
  morvenadanger: {
    a: morvena(['dreamworks', "It's only a riddle. Do read it. I'm told it's very hard."]),
    b: morvena(['compassionSmile', 'Read it once for the words, and once for the answer.']),
  },
  danger_puzzle2() {
    const { plot } = SAVE.data.n;
    // Past `at.riddleReady` the screen shows its answer. At that value itself the riddle is still
    // open, and the next test takes it.
    if (plot > at.riddleReady) return solved();
    // Only these two exact plot values get the short reminder. Any other value that gets this far
    // shows the whole riddle and the nose prints.
    if (plot === at.riddleRead || plot === at.riddleReady) return tell('WHAT AM I?\n* It still wants to know.');
    return [...riddle(), ...tell('Six nose prints on the glass. Nobody got it on the first try.')];
  },
  danger_puzzle3() {
    // A killing outranks the missing dummy: if both hold, she speaks of the frog. danger_puzzle5e
    // doesn't tell the two apart, and either one is enough there.
    if (hasSeenKilling())
      return morvena(
        ['sad', '{#v/1}I had asked the frog to jump out at you. He was looking forward to it.'],
        ['straightUp', "{#v/1}Leave the screen. I'm coming."],
      );
    return isDummyGone()
      ? morvena(['straightUp', "It won't open if you hit it. I'm coming."])
      : morvena(['dreamworks', 'Stuck? Everybody was. I was so proud of that.']);
  },
  // The choice has to be the last entry, after anything she says. Without a killing the first part
  // is an empty array, and the choice stands alone.
  danger_puzzle4: () => [
    ...(hasSeenKilling() ? morvena(['sad', '{#v/1}Kept for somebody, and no good without them.']) : []),
    choicer.create('* (Think aloud with her?)', 'Yes', 'No'),
  ],
  danger_puzzle5a: morvena(['straightUp', 'People keep one at home. What do you have at home?']),
  danger_puzzle5b: [
    ...think("There's one at home, over the workbench.", 'You say: a lamp.'),
    ...morvena(['lowConcern', 'A lamp. My answer was a chair.']),
  ],
  danger_puzzle5c: morvena(['sincere', "A chair only waits. A lamp helps you look. I'll put that in."]),
  danger_puzzle5d: morvena(['straightUp', "A lamp is better. I'll put that in."]),
  danger_puzzle5e: () =>
    isDummyGone() || hasSeenKilling()
      ? morvena(['straightUp', '{#v/1}No. I see. Few words and quick hands.'])
      : morvena(['lowConcern', 'No? Then I shall have to answer it myself. I always win.']),
  // x1 lowers the posts.
  danger_puzzle6() {
    // Each of the three lines carries {#x1}, because the posts must come down whichever one is
    // spoken; a new wording needs it too. It follows the typed letters, so that the answer is in
    // before the posts move. After a killing she doesn't say which answer she typed, and
    // hasSkipped isn't asked.
    if (hasSeenKilling()) return morvena(['straightUp', '{#v/1}{#x1}There.']);
    return hasSkipped()
      ? morvena(['straightUp', 'C, H, A, I, R. {#x1}There. It knows my typing.'])
      : morvena(['smallXD', 'L, A, M, P. {#x1}There!\n* It had to think about that one.']);
  },
  // The tests come in the same order as in danger_puzzle6, so the two always agree. Whoever saw
  // her type LAMP is called her riddle-maker, and whoever saw CHAIR is promised a room without
  // riddles.
  danger_puzzle7() {
    if (hasSeenKilling()) return morvena(['straightUp', '{#v/1}This way. I shall come back here for him.']);
    return hasSkipped()
      ? morvena(['straightUp', 'This way. The next room is long. It has no riddles.'])
      : morvena(['compassionSmile', 'The posts are down. This way, my riddle-maker.']);
  },
  // Read on a later visit.
  danger_puzzle8: () => (isRescue() ? think('Seven nose prints. The last is yours.') : solved()),
};
