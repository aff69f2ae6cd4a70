// After Vexalon's last show. Tessop has watched it, and comes to see what is left.
import { hasTessopTurnedAway, isTessopGrieving } from '#content/common/story/run';
import { beside } from '#content/common/text/sights';
import { iFancyYourVilliany, pager } from '#framework';
import { SAVE } from '#game/save';
import { isTessopGlad } from '../../story';
import { tell, tessop, vexalon } from '../lines';

/**
 * A function, because the module is loaded before the story is played out: a plain constant would
 * keep the value from loading time.
 */
const isDead = () => SAVE.data.b.killed_vexalon;

/**
 * Entries that depend on the save are functions, and end8 and end9 are fixed. finaleStory spreads
 * this object first, so a key used again in escort, opening or shortcut would silently replace the
 * one here.
 */
export const aftermath = {
  /** Tessop has come running, or she has stood there for a while. */
  end5: () => {
    // A Tessop who has turned away is dealt with first, so isTessopGlad has no say in her lines.
    if (hasTessopTurnedAway())
      return isDead()
        ? tessop(['garboCenter', 'He asked me to stay out of it.'])
        : tessop(['cutscene3', 'So they let you go. And he kept his word.']);
    // Must come before the gladness test, or she would cheer over the vote with Vexalon dead.
    if (isDead()) return tessop(['shocked', 'I ran. I heard it from the bridge. Where is he?']);
    return isTessopGlad()
      ? tessop(
          ['WTF', "You're in ONE piece! I ran all the way! I n-never run!"],
          [
            'soAwesome',
            iFancyYourVilliany()
              ? 'They BOOED you, and let you go! I booed, too! Four times!'
              : 'They LET you go! I voted, too! Four times!',
          ],
        )
      : tessop(['neutralSweat', "You're all right. I ran."], ['side', "I voted for you. I wasn't sure until the end."]);
  },
  end6: () => {
    if (isDead())
      return hasTessopTurnedAway()
        ? tessop(['cutscene3', 'So I stayed out of it.'])
        : tessop(['thatSucks', '...Not even a screw. I knew all of his screws.']);
    if (hasTessopTurnedAway())
      return [
        ...vexalon("They could have broken me, Tessop. They didn't."),
        ...tessop(
          isTessopGrieving()
            ? ['garboCenter', "Others would have liked that, too. I can't ask them."]
            : ['theFactIs', "I saw it. I wrote it down. It's a short list."],
        ),
      ];
    // Vexalon's question has to come last here: the line about the mirror in end7 dodges it, and
    // his complaint in end10 looks back on both.
    return [
      ...tessop(
        ['neutralSweat', "He's fine! He's just out of arms. And legs."],
        ['side', 'I put his voice into the part that never breaks. I was young.'],
      ),
      ...vexalon('Ask her where the six humans are! Now! LIVE!'),
    ];
  },
  end7: () => {
    if (!isDead()) return tessop(['yupEverythingsFine', 'The l-lift! What a nice lift! It has a mirror!']);
    return hasTessopTurnedAway()
      ? tessop(
          ['sideSad', 'I built him in my kitchen. He was the only one who called.'],
          ['theFactIs', "The lift is up there. I'm going the other way."],
        )
      : tessop(
          ['sideSad', 'I built him at my kitchen table. He talked the whole time.'],
          ['sideSad', 'He just wanted to keep you out of that lift.'],
          ['theFactIs', "It's up there. I'm not coming with you."],
        );
  },
  end8: tessop(['sideSad', '...']),
  end9: tessop(['neutralSweat', "I'll w-wait for you outside."]),

  /** Tessop has gone. What is left of Vexalon lies on its back. */
  end10: () => {
    // Vexalon speaks in both versions and isDead isn't asked, so this must be reached only while
    // he is alive.
    if (hasTessopTurnedAway())
      return vexalon(
        "She'll walk you to the lift. She wants to see you go in.",
        "I'd like to see you come out again. We never did like the same shows.",
      );
    return vexalon(
      'I ask about six humans, and she praises a MIRROR. Last year it was the weather.',
      'Let her walk you to the lift. She needs a long way to say a short thing.',
    );
  },
  // The same flag lets him use his own voice in end1 and, once the story is over, sign his posts
  // as _wendimoop_. The three places should keep agreeing.
  end11: () =>
    SAVE.data.b.a_state_wendimoop
      ? tell('Far away something squeaks. His cousins have borrowed a wheelbarrow.')
      : tell('He says good night to the cameras. They went home first.'),
};

/** What Vexalon leaves behind. */
export const remains = {
  deadbot: () => beside('deadbot', ['plain', 'The machine is empty. He has gone on without it.']),
  deadbot2: pager.create(
    0,
    () => [
      ...tell('The host, without his better half.'),
      ...vexalon('I can see the ceiling from here. It could use some sequins.'),
    ],
    vexalon("Go on! Don't keep her waiting! She'll start THINKING!"),
  ),
};
