// Nereth in her own kitchen, with the roof coming down. Nobody is to be hurt.
import { SAVE } from '#game/save';
import { done, type Line, says, told } from './lines';

/** What Nereth says, and what she says to a rival. */
const either = (usual: Line[], rival: Line[]): Line[] => (SAVE.data.b.nereth_respecc ? rival : usual);

/** How the blow felt. */
function feel(isFelt: boolean): Line[] {
  // Without oops the player counts as having missed on purpose, and isFelt isn't looked at. Both
  // ways through this function give two lines, so the usual fightTalk has four in total, whichever
  // is taken.
  if (!SAVE.data.b.oops)
    return [
      ['weary', 'You MISSED. On purpose! With your eyes open!'],
      ['weary', '...'],
    ];
  // With oops set she first takes back the scorn that fightTalk has just put in her mouth, and
  // then isFelt decides whether she admits to anything. The first line is therefore the same for
  // both.
  return [
    ['pleased', 'No. Wait.'],
    isFelt
      ? ['averted', 'I felt that a little. Tell NO ONE.']
      : ['averted', 'A moth once hit me harder. It said sorry, too.'],
  ];
}

/**
 * The entries that depend on the save are functions. They have to be, because either reads SAVE as
 * soon as it is called: used directly in this object, it would settle on usual or rival while the
 * module loads, whatever is saved later. The flirts go by number, with text, talk and status for 0
 * to 2, and text and talk for 3.
 */
export const friendly = {
  name: '* Nereth',
  // One line for each kind of player, so the choice is made between two pairs right here. The
  // helper either works on whole lists and would need its result spread.
  snacker: () =>
    says(
      SAVE.data.b.nereth_respecc
        ? ['shut', 'Eating, in the middle of a DUEL. I love it.']
        : ['merry', 'You KEPT it! Is it good? It was cut in the air!'],
    ),
  // Eight lines as a rule and nine for a rival. The first two and the one about the roof are the
  // same in both lists but written out twice, so a change to one of them has to be made in both
  // places.
  intro: () =>
    says(
      ...either(
        [
          ['calm', 'No armor. No hill.'],
          ['calm', 'No king, and no one to sing it to.'],
          ['calm', 'I lost my footing up there, in front of everyone.'],
          ['merry', "It was only you. You're EVERYONE."],
          ['merry', 'I want one fight I end on my FEET.'],
          ['startled', 'Is that the roof?'],
          ['aside', "That CRACK was the roof. We've got a minute."],
          ['fierce', 'The guest hits first! Hit me with all you HAVE!'],
        ],
        [
          ['calm', 'No armor. No hill.'],
          ['calm', 'No king, and no one to sing it to.'],
          ['calm', "Last time we stopped before it was over. That's my fault."],
          ['merry', "I've thought about it every DAY since."],
          ['merry', 'You had one more hit in you. I saw it in your shoulder.'],
          ['merry', 'I want it.'],
          ['aside', "That CRACK was the roof. We've got a minute."],
          ['brave', 'With honor, and with all you have!'],
          ['aside', 'Or with all I have left. Watch the piano.'],
        ],
      ),
    ),
  status1: told('Nereth lets you hit first. It is getting warm.'),
  // To a player who lets time pass.
  status2: told("It's a fight among friends. One hit, and you can both get out."),
  status3: told("The piano plays a note by itself. It's the heat."),
  status4: told('A bit of roof comes down behind Nereth. She says the table is fine.'),
  act_check: told("NERETH - ATK 41 DEF 21\n* Those are the numbers on\n  her shirt. It's her size."),
  idleTalk1: says(['startled', 'Come ON! I can hear the piano melt!']),
  idleTalk2: says(['startled', "Don't be POLITE! The house isn't!"]),
  idleTalk3: says(['startled', 'Elbow in! What are you WAITING for? Dessert?']),
  idleTalk4: says(['startled', "I can stand here all DAY! The floor can't!"]),

  // Whether the blow was felt comes from the caller, and it matters in one case: no rival, and
  // oops set. A rival gets six fixed lines. feel is worked out even then, since arguments are
  // evaluated before either chooses, but it only reads the save, so nothing comes of it.
  fightTalk: (isFelt: boolean) =>
    says(
      ...either(
        [['straining', "That's IT?"], ['sweating', 'That was your whole arm? All of it?'], ...feel(isFelt)],
        [
          ['brave', '...'],
          ['brave', 'OW.'],
          ['doubtful', 'That was the one! That was the one in your SHOULDER!'],
          ['pleased', "It's even better than I thought."],
          ['cool', 'I have to sit down.'],
          ['stern', 'In a minute. Not while you are looking.'],
        ],
      ),
    ),

  flirtText0: done('You say her hair looks good in this light.'),
  flirtTalk0: says(
    ['merry', "That's not the light. That's the HAIR."],
    ['startled', "It's on fire! No. It isn't. Hit me!"],
  ),
  flirtStatus0: told('Nereth pats her hair, to be on the safe side.'),
  flirtText1: done('You bow and let her hit first.'),
  flirtTalk1: says(
    ['keen', 'A BOW? You want ME to...'],
    ['fierce', "No! It's your turn! I said so first!"],
    ['laughing', '...No one ever bowed to my shirt.'],
  ),
  flirtStatus1: told('Nereth has forgotten which foot goes in front.'),
  flirtText2: done("You say you'd lose to her any day and tell everybody about it."),
  flirtTalk2: says(
    ['thoughtful', "That isn't... You can't just LOSE, and be glad."],
    ['sweating', 'Can you?'],
    ['straining', 'What do I do with my HANDS?'],
  ),
  flirtStatus2: told('Nereth holds the spear like a bunch of flowers.'),
  flirtText3: done('You put everything down. You say her song is your favorite.'),
  flirtTalk3: says(
    ['sad', '...'],
    ['brave', "That's not FAIR."],
    ['thoughtful', "There's someone I want to say that to. Just like THAT."],
    ['fierce', 'I always talk about the WEATHER instead.'],
    ['aside', 'We live in a factory. There is no weather.'],
    ['aside', '...'],
  ),

  cutscene1: says(['doubtful', '...']),
  // The closing talk, one path for everybody with forks along the way. The caller says whether
  // blows fell, and the save supplies the rest. It runs to 18 lines, or 20 for a rival, because
  // the second use of either adds two about the king for a rival and an empty list, meaning
  // nothing, for the others.
  cutscene2: (hasFought: boolean) => {
    // Read at the time of the call, like everything else that depends on the save. The helper
    // either looks up nereth_respecc again for itself; both reads fall within the same call, so
    // the forks agree with each other.
    const { nereth_respecc, oops } = SAVE.data.b;
    // Her third line has five versions. It asks first whether there was a fight, then whether this
    // is a rival, and looks at oops last, for a player who fought and is no rival. Someone with
    // oops set who ended this without a blow hears that no one hit anyone. Lines that differ in
    // wording are chosen inside their pair; passages that differ in length go through either.
    return says(
      ['calm', "Do you know what I've noticed?"],
      ['calm', nereth_respecc ? "I don't want to win." : "I don't want to hit you."],
      [
        'pleased',
        hasFought
          ? nereth_respecc
            ? 'You hit like someone who sets the table afterward.'
            : oops
              ? 'And you pulled that punch. I SAW it.'
              : "And you've never hit anyone. Your arm told me."
          : nereth_respecc
            ? "Beaten by a compliment. I'll have it FRAMED."
            : 'And no one hit anyone. It was a good fight.',
      ],
      ['doubtful', 'So what do you call it, if no one wants to win?'],
      ...either(
        [
          ['calm', 'Osbrick would say: a visit.'],
          ['shut', 'I had one, and I thought it was a rehearsal.'],
          ['doubtful', 'Did I do it right?'],
        ],
        [
          ['calm', 'Osbrick would say: a visit.'],
          ['calm', 'We had a fight, and then a visit. In that order!'],
          ['stern', "That's how I want ALL of them."],
        ],
      ),
      ['pleased', '...'],
      ['pleased', "I'm your friend now. I'm very LOUD about it."],
      ['cool', 'The king is next. Six guests saw him. All six stayed.'],
      [
        'pleased',
        nereth_respecc
          ? 'You talk to him. Your fists can have the evening off.'
          : 'You talk to him the way you talked to me.',
      ],
      ['cool', 'I sang for him once. He fell asleep, woke up, and CLAPPED.'],
      ...either(
        [],
        [
          ['pleased', 'He puts the kettle on for people in a SONG.'],
          ['pleased', "So don't hit him. It'd be like hitting a kettle."],
        ],
      ),
      ['stern', "If he makes you stay, I'll come get you."],
      ['calm', '...What was that?'],
      ['fierce', 'The ROOF!'],
      [
        'shut',
        nereth_respecc ? 'All right. We have both been standing long enough.' : 'All right. The guest goes first.',
      ],
      ['shut', "I'll get the door."],
      ['shut', "That was the door. Now it's OPEN."],
    );
  },
};
