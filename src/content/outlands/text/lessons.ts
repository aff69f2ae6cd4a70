import { outlandsKills, world } from '#framework';
import { SAVE } from '#game/save';
import { ask, dark, look, morvena, tell, think } from './lines';

const wasStruck = () => [1, 5].includes(SAVE.data.n.state_wastelands_dummy);
/** Whether the one who was to jump out at the child is dead. She had asked him to. */
const hasKilled = () => SAVE.data.n.state_wastelands_tadrook === 5;
const hasSkipped = () => SAVE.data.b.w_state_riddleskip;

/** The way to the first evening, in four rooms. */
export const lessons = {
  // A door that opens to a dance. She knows the steps.
  lobby_puzzle1: morvena(
    [10, 'This door opens for whoever knows the steps.'],
    [15, "Whose idea was that? A king's, on a wet Sunday. Watch my feet."],
  ),
  lobby_puzzle2: morvena([6, "It's a waltz, if you limp."]),
  lobby_puzzle3: morvena([8, 'Still quick on my toes! Come, before it asks for another.']),

  // Three gates. She steps on the right-hand button of each pair, the child on the left.
  tutorial_puzzle1: morvena(
    [13, 'Now then. Three gates, two buttons each.'],
    [10, 'One for you, one for me. Doors like to be asked by two people.'],
  ),
  tutorial_puzzle2: morvena([6, 'That one was mine. The other has been waiting for you.']),
  tutorial_puzzle2a: morvena([6, 'Mine again. I think it missed me.']),
  tutorial_puzzle3: morvena([8, 'Hear that? It said thank you.']),
  tutorial_puzzle4: morvena(
    [15, "When I'm alone, a chair stands on yours."],
    [13, "It does its best. It isn't a talker."],
  ),
  tutorial_puzzle4a: morvena([10, 'Whenever you like. The chair took longer.']),
  tutorial_puzzle5: morvena([15, "That's two. Don't tell the chair."]),
  tutorial_puzzle6: morvena([6, 'Three, and nobody carried any furniture.']),
  tutorial_puzzle7: morvena([14, 'For nine years I\n  thought this was\n  a long corridor.']),
  tutorial_puzzle8a: morvena([10, "Yours is on the left. I'd do both, but there's only one of me."]),
  tutorial_puzzle8b: morvena([13, 'Left again. I have three spoonfuls of patience.']),
  tutorial_puzzle8c: morvena([15, "That was the last spoonful. I know where there's more."]),

  // The practice dummy. She bars the way out until they have met.
  dummy1: morvena(
    [13, 'Now then. The practice dummy. He has his good hat on.'],
    [9, 'People here say hello by showing you what they can do.'],
    [5, "It can sting a little. They're out of practice with guests."],
  ),
  dummy2: morvena([6, "Go and say hello back. I'll stand in the doorway and not look."]),
  dummy3: morvena([15, 'Past me? Of course. After you have met him.']),
  dummy4: morvena([10, "He doesn't bite. He used to be a mattress."]),
  dummy5: morvena([13, "He's still there.\n* So am I."]),
  // Struck: he has flown off.
  dummy6: morvena(
    [12, "He'll come down. I have thread."],
    [14, '{#v/1}Show me your hands.\n* Are they shaking?\n* They are. Good.'],
  ),
  // Talked to.
  dummy7: morvena(
    [10, 'What did he say? Nothing. He said it very kindly.'],
    [14, 'Do that with everybody. Most of them answer.'],
  ),
  // Left in the middle.
  dummy8: morvena([10, "You ran. That's allowed. He'll keep."]),
  // Ten turns of nothing.
  dummy9: morvena([23, 'Ten whole pages, and neither of you spoke.'], [15, 'I was courted like that. It took a year.']),
  // Flattered.
  dummy9a: morvena([8, 'Nobody has called him dashing since he was a mattress.']),
  // Hugged three times.
  dummy10: morvena([7, "That isn't in the book."], [14, 'I shall write it in.']),
  // Slapped away.
  dummy12: morvena([13, '{#v/1}You said hello\n  three times.\n* He heard the first.']),
  // Looked at later. Somebody lives in him, until there is a reason to go.
  w_dummy1() {
    if (SAVE.data.b.svr) return think('You put his hat straight.');
    if (world.hornkin) return dark([10, 'We told him everything.\n* He repeated none of it.']);
    if (outlandsKills() > 10) return tell('A dummy. Now it is only that.');
    if (SAVE.data.n.plot > 30.1) return look('A dummy.', 'Nobody is in.');
    switch (SAVE.data.n.state_wastelands_dummy) {
      case 2:
        return look('The practice dummy.', "You left in the middle. He's still at the middle.");
      case 3:
        return look('The practice dummy.', 'You look at each other. Where were you?');
      case 4:
        return look('The practice dummy.', 'He stands a little straighter than before.');
      case 6:
        return look('The practice dummy.', 'He has put the hat to one side.');
      default:
        return look('The practice dummy.', "He's thinking about what you said.");
    }
  },

  // A riddle bars the next door. She wrote it herself, with one answer in mind.
  danger_puzzle1: () =>
    wasStruck()
      ? morvena(
          [13, 'People live along here, traveler. Some of them have stuffing, too.'],
          [10, "If one shouts at you, it's hello. You needn't shout back."],
          [17, "I'll be over there, by the screen. I can hear very well from there."],
        )
      : morvena(
          [13, 'People live along here. Will they mind us? Loudly.'],
          [10, 'The Tadrook shouts when it is pleased. Be pleased back.'],
          [6, "Then let it go. I'll be by the screen, admiring my handwriting."],
        ),
  morvenadanger: {
    a: morvena([15, "It's only a riddle. Is it hard? How would I know? I wrote it."]),
    b: morvena([10, 'Read it once for the words, and once for the answer.']),
  },
  danger_puzzle2() {
    const { plot } = SAVE.data.n;
    if (plot === 2.601 || plot === 2.603) return tell('WHAT AM I?\n* It still wants to know.');
    return tell(
      'I AM KEPT FOR SOMEBODY.\n* WITHOUT THEM I AM NO USE.\n* WHAT AM I?',
      'There are six nose prints on the glass.',
    );
  },
  danger_puzzle3() {
    if (hasKilled())
      return morvena(
        [18, '{#v/1}I had asked him to jump out at you. He practiced all morning.'],
        [13, "{#v/1}Leave the screen. I'm coming."],
      );
    return wasStruck()
      ? morvena([13, "It doesn't open if you hit it. I'm coming."])
      : morvena([15, 'Stuck? Everybody was. I was so proud of that.']);
  },
  danger_puzzle4: () =>
    ask(
      hasKilled()
        ? morvena([18, '{#v/1}Kept for somebody, and no use without them.'])
        : morvena([10, 'Kept for somebody, and no use without them. Shall we think aloud?']),
      'Think aloud with her?',
    ),
  danger_puzzle5a: morvena([10, 'Stand back a little. Everybody presses their nose to it.']),
  danger_puzzle5b: [
    ...morvena([10, 'People have it at home. What do you have at home?']),
    ...think("There's one over the workbench.", 'You say: a lamp.'),
    ...morvena([16, 'A lamp.'], [17, 'I had written: a chair.']),
  ],
  danger_puzzle5c: morvena([14, 'A chair only waits. Yours does something about it.'], [10, "I'm putting yours in."]),
  danger_puzzle5d: morvena([10, "Yours is better. I'm putting it in."]),
  danger_puzzle5e: () =>
    wasStruck() || hasKilled()
      ? morvena([13, '{#v/1}No. I see. We are a person of few words and quick hands.'])
      : morvena([17, 'No? Then I shall have to answer it myself. I always win.']),
  // x1 lowers the posts.
  danger_puzzle6() {
    if (hasKilled()) return morvena([13, '{#v/1}{#x1}There.']);
    return hasSkipped()
      ? morvena([13, 'C, H, A, I, R. {#x1}There. It knows my typing.'])
      : morvena([6, 'L, A, M, P. {#x1}There!\n* It had to think about that one.']);
  },
  danger_puzzle7() {
    if (hasKilled()) return morvena([13, '{#v/1}This way. I shall come back here for him.']);
    return hasSkipped()
      ? morvena([13, 'This way. The next room is long. It has no riddles.'])
      : morvena([10, 'Six posts, all gone to bed. This way, my riddle-maker.']);
  },
  // Read on a later visit.
  danger_puzzle8() {
    if (SAVE.data.b.svr) return think('Seven nose prints. The last is yours.');
    const riddle = tell('I AM KEPT FOR SOMEBODY.\n* WITHOUT THEM I AM NO USE.\n* WHAT AM I?');
    if (hasSkipped()) return [...riddle, ...tell('Below it stands: CHAIR.')];
    return [...riddle, ...look('Below it stands: LAMP.', 'And below that: THANK YOU. NOW I SEE IT EVERYWHERE.')];
  },
};
