// What the player does in Vexalon's last show, and what the audience makes of it.
import { hasGoneOnKilling, isKillingRoute } from '#content/common/story/run';
import { byAudience, deed } from './lines';

/**
 * The entries differ in shape, and a caller has to know which it reads. A bare deed is a list of
 * one or two strings, fixed when the module loads. Whatever goes through byAudience is a function
 * that looks at the audience on each call. act_flirtMore is a list of such functions, and each
 * returns a list of deeds; for a villain the first three return an empty list, so check the length
 * before picking one. No entry here passes byAudience a third answer, so the audience that knows
 * who is at home in Vexalon gets the usual one.
 */
export const acts = {
  name: '* Vexalon',
  /** With the cables that still hold Vexalon. */
  act_check: (cables = 8) => {
    // Asked first, so this answer wins wherever the next condition holds as well. It is the only
    // check told by Tavrin, has its own numbers (ATK 90, DEF 9), and ignores the cables.
    if (isKillingRoute())
      return ['<32>{#p/tavrin2}* VEXALON - ATK 90 DEF 9\n* Bone, glass and fear. The shield comes first.'];
    // Only here does the cable count matter. Left out, it is 8, and the text says that the cables
    // repair him; act_check(0) says that nothing does. A single cable still counts as being held.
    if (hasGoneOnKilling())
      return [
        cables > 0
          ? '<32>{#p/story}* VEXALON - ATK 47 DEF 10\n* The more cables hold him, the better they repair him.'
          : '<32>{#p/story}* VEXALON - ATK 47 DEF 10\n* Nothing repairs him now. Nothing holds him, either.',
      ];
    // Reached when neither condition above holds. The cables are ignored here too, because the way
    // out that this text names is the graph.
    return ["<32>{#p/story}* VEXALON - ATK 47 DEF 10\n* Fill his graph, and he'll let you go."];
  },

  act_pose1: byAudience(
    deed('You raise both arms. You stand firm.', 'Polite applause. They clap more for people who can barely stand.'),
    deed('You fold your arms. You stand like a statue.', 'They boo as loudly as they can. They love you.'),
  ),
  act_pose2: byAudience(
    deed('You raise both arms. One of them hurts.', 'Everybody leans forward for a better look.'),
    deed('You fold your arms. It hurts.', 'They boo a little less. Villains should not limp.'),
  ),
  act_pose3: byAudience(
    deed('You can barely stand. You raise one arm.', 'The whole audience is standing up for you.'),
    deed('You can barely stand. You smile.', 'Row three says "poor thing." That spoils everything.'),
  ),
  act_pose4: byAudience(
    deed('You raise a finger.', 'Nobody dares to breathe.'),
    deed('You raise a finger.', 'So that is what a villain looks like from below.'),
  ),
  // A function although it chooses nothing: it must be called before a deed can be picked from it,
  // while act_flirt0 and act_scream0 are plain lists that can be indexed at once. Each call builds
  // both deeds anew.
  act_pose0: () => [
    deed('You strike the same pose.', 'Somebody looks at their watch.'),
    deed('You strike it again.', 'Somebody looks at somebody else.'),
  ],

  act_flirt1: byAudience(
    deed('You tell the audience they look good tonight.', "They are touched. They didn't have time to change."),
    deed('You promise to rob the audience last.', 'It has never felt so safe.'),
  ),
  act_flirt2: byAudience(
    deed('You ask row one for its autograph.', 'Row one has never been asked.'),
    deed('You promise to rob row two first.', 'Row two waves at row one.'),
  ),
  act_flirt3: byAudience(
    deed('You bow so low that your helmet touches the floor.', 'A lamp in row three bursts with joy.'),
    deed('You praise the locks on their doors.', 'Some of them go home to check.'),
  ),
  act_flirt4: byAudience(
    deed(
      "You say you couldn't have done it without them.",
      'You can hear them cry. Somebody passes a handkerchief around.',
    ),
    deed("You say you'll miss them.", 'They believe it. That is bad for a villain.'),
  ),
  /** What else the player says, by the same grades. Only the last one comes more than once to a villain. */
  act_flirtMore: [
    byAudience(
      [
        deed('You tell the audience they have a lovely laugh.', 'They laugh. They really do.'),
        deed('You say row three has the kindest eyes.', 'Row four would like you to look again.'),
      ],
      [],
    ),
    byAudience(
      [
        deed('You ask row two how its day was.', 'Row two begins with breakfast.'),
        deed('You thank the last row for climbing all those stairs.', 'The last row forgives you the stairs.'),
      ],
      [],
    ),
    byAudience(
      [
        deed('You bow to each row in turn.', 'The last row bows back, and bumps its head.'),
        deed('You bow, and stay down there.', 'Somebody calls: "Get up! We love you!"'),
      ],
      [],
    ),
    byAudience(
      [
        deed("You say you've never had a better audience.", 'They cry. Somebody asks for a second handkerchief.'),
        deed("You say you'll remember every face.", 'All the faces are crying into their handkerchiefs.'),
      ],
      [
        deed('You wish the audience a safe trip home.', 'They wait for the threat. There is none.'),
        deed("You say you'd never rob such nice people.", 'They are a little hurt.'),
      ],
    ),
  ],
  act_flirt0: [
    deed('You pay them the same compliment.', 'They liked it better the first time.'),
    deed('You pay it once more.', 'Somebody says: "Next!"'),
  ],

  act_scream: deed('You scream until your knees shake.', 'The audience screams, too. You will be slower for a moment.'),
  act_screamMore: [
    deed('You scream the highest note you have.', 'A glass bursts in row two. You will be slower for a moment.'),
    deed('You scream at the ceiling.', 'The echo gets applause, too. You will be slower for a moment.'),
  ],
  act_scream0: [
    deed('You scream again.', 'It is more of a cough.'),
    deed('You open your mouth.', 'The audience has put its fingers in its ears.'),
  ],

  act_boast: deed('You brag that nothing on this stage can hit you.', "They want to see that. Now don't get hit!"),
  act_boastMore: [
    deed('You brag that you could do this with your eyes shut.', "Everybody leans forward. Now don't get hit!"),
    deed('You bet your helmet that nothing will touch you.', "They bet against you. Now don't get hit!"),
  ],
  act_heel: deed('You tell the audience their shoes are ugly.', 'They boo. Now they want to see you get hit.'),

  act_cut: deed(
    'You look for something sharp.',
    'A pair of scissors floats in. Shoot it six times, and it cuts a cable.',
  ),

  act_cutAgain: [
    deed('You wave at the wings. The scissors know the way.'),
    deed('You hold up two fingers, and open and close them.', 'The scissors are there before you are done.'),
    deed('You call the scissors.', 'They are the only ones who still come when somebody calls.'),
    deed('You point at the next cable. The scissors have seen it.'),
  ],
  act_cutNone: deed('You look for another cable.', 'There are none left. Strike!'),

  /** A player who has thrown it before can't surprise anybody. */
  spannerReaction: (isAgain = false): string[] => {
    // On this route isAgain makes no difference: the first throw and the fifth read the same.
    // Without a second argument deed returns a single string, so there is no word from the
    // audience.
    if (isKillingRoute()) return deed('You throw the spanner. It melts on the way.');
    // Comes after the killing route, so it speaks only when that one does not hold. Again one
    // string and no audience, and again isAgain is not looked at.
    if (hasGoneOnKilling()) return deed('You throw the spanner. Vexalon throws it back, and better than you.');
    // Only here does an earlier throw count. Nothing in this function remembers it, so the caller
    // has to pass true from the second throw on; without an argument each throw reads like the
    // first. Both answers have two strings, the deed and what came of it.
    return isAgain
      ? deed('You throw the spanner.', 'Nothing is left back there that could fall over.')
      : deed(
          'You throw the spanner.',
          'Behind the stage something falls over. They love it. You go and get the spanner.',
        );
  },
};
