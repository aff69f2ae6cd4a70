// What Zimble and others say before the title when a story is over. It could all be begun again, as if nothing had
// been.

import { isCaptainMissed, killCount } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { evening, lastAnswer } from '#game/story';

/** Zimble's faces, by their places in its sheet. */
const looks = { plain: 0, smile: 1, side: 2, lost: 4, think: 5, tired: 8, cry: 9, shut: 11, evil: 15 } as const;

const zimble = (...lines: [look: keyof typeof looks, line: string][]): string[] =>
  lines.map(([look, line]) => `<20>{#p/zimble}{#v/1}{#e/zimble/${looks[look]}}${line}`);
const voice = (speaker: string, ...lines: string[]): string[] => lines.map(line => `<20>{#p/${speaker}}${line}`);

/** Zimble's way out takes an evening with Osbrick, and one with Nereth. A player who slept past them can't go back. */
function askForFriends(): string {
  if (isCaptainMissed() || SAVE.data.b.ultrashortcut)
    return 'You need friends for it. You left some behind. Start over.';
  const { plot_date } = SAVE.data.n;
  // They have killed since they last saved.
  if (plot_date >= evening.captainEnd) return 'You need friends for it. This time, keep them all alive.';
  return plot_date < evening.osbrickEnd
    ? 'You need friends for it. Two of them want to cook for you.'
    : "You need friends for it. One is at the captain's door.";
}

export const afterReset = {
  story: {
    /** Time has been turned back over Zimble's defeat, and the player who saw it has flown home. */
    postnoot0: () => {
      const hasStruck = SAVE.flag.n.neutral_zimble_choice === lastAnswer.fight;
      if (killCount() > 0)
        return zimble(
          hasStruck ? ['side', "Hello. You hit me three times. It didn't last."] : ['plain', "Hello. It's just me."],
          ['side', 'The king is back. Whoever you killed is not.'],
          ['think', "They don't come back by themselves. I tried waiting."],
          ['tired', 'There is a better ending. It takes all of them. Start over.'],
          ['shut', 'All of them, $(name). Count them, if you like.'],
        );
      return zimble(
        hasStruck
          ? ['side', "Hello. You hit me three times. It didn't last."]
          : ['smile', 'Hello. I came up to say something.'],
        ['side', 'You flew home. I watched until you were a dot.'],
        ['think', 'There is another way out. Nobody has to sleep for it.'],
        ['plain', askForFriends()],
        ['shut', "I won't be in your way. I'm out of practice."],
      );
    },

    /** Everybody has been found, the last one, too. */
    please1: voice('basic', 'Shh. They are all asleep.', 'There is somebody in every bed.'),
    please2: voice('basic', 'If you start over, he is back under the lid.', 'And I run past it again.'),
    please3: voice('basic', 'Please let them sleep.'),

    /** Somebody has been left behind, or all have fled. */
    forget1: voice('human', '(You could start over.)'),
    forget2: voice('human', '(Everybody would be home.)'),
    forget3: voice('human', '(Nobody would remember.)'),
    forget4: voice('human', '(You would.)'),

    /** Nobody is left but Zimble. He has seen that before, from the other side. */
    killer1: zimble(['evil', 'You have reached Zimble. There is nobody else.']),
    killer2: zimble(
      ['think', 'I did it, too. Street by street.'],
      ['side', 'I wanted to see what would happen.'],
      ['tired', 'It gets quiet. That is what happens.'],
    ),
    killer3: zimble(['lost', 'But I always put them back.']),
    killer4: zimble(['side', 'Just start over. Then somebody puts the kettle on.']),
    killer5: zimble(['shut', 'Step one, $(name).'], ['cry', 'Put them back.']),

    /** All have gone. Zimble had told them not to look for him, and some did: this is true for both. */
    regret1: zimble(['plain', 'So that was the ship. I waved.'], ['side', 'From far away, that looks like weather.']),
    regret2: zimble(
      ['plain', 'I said nobody has to look for me.'],
      ['smile', 'I watched the door anyway. Just a little.'],
    ),
    regret3: zimble(['tired', "That's not a complaint. I said it clearly."]),
    regret4: zimble(
      ['think', 'If you ever start over, though...'],
      ['side', 'Come back down when the field is open.'],
      ['lost', "I'll be in the room where you landed."],
    ),
    regret5: zimble(['smile', "Right in the middle. You can't miss me."]),
  },
};
