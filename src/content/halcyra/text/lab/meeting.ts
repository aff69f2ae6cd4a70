// Tessop meets the player in the dark, and has nearly said what she wanted to say when the show breaks in.
import { flirtCount, isFriendToTessop } from '#content/common/story/run';
import { choicer, iFancyYourVilliany } from '#framework';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { isCaptainMissed } from '../../story';
import { type Said, tessop } from '../lines';

/**
 * Only the line at index 0 gets the speaker tag, since 0 is falsy. host('A', 'B') gives
 * "<32>{#p/vexalon}* A" and "<32>* B". The star is added here, so the texts come without one.
 */
const host = (...lines: string[]): string[] =>
  lines.map((line, index) => `<32>${index ? '' : '{#p/vexalon}'}* ${line}`);

/**
 * One shape for everything Tessop says here, so that intros, favorites and the plan can be spread
 * into a single call of tessop.
 */
type Lines = Said<'tessop'>[];
/**
 * Gives back a function, so that isCaptainMissed() is asked when the line is spoken and not when
 * the module loads. The usual version comes first, the one for a missed captain second; both have
 * the same type, so a swap would go unnoticed.
 */
const unless = (usual: Lines, missed: Lines) => () => tessop(...(isCaptainMissed() ? missed : usual));

/** What Tessop has liked best on her screen. */
function favorite(): Lines {
  // The first flag that fits wins: a million at the arcade hides the snail's victory, and either
  // of them hides the maze. There is always at least one line, so calmIntro() never has a gap.
  const { b } = SAVE.data;
  if (b.s_state_million) return [['soAwesome', 'You got a MILLION at the arcade! I clapped! Alone, b-but still!']];
  if (b.f_state_thundersnail_win) return [['soAwesome', 'Your snail WON! I had a bet on it, with myself. I l-lost!']];
  // Mind the negation. The praise for walking through the fire is for a flag that is not set; once
  // osbrick_fire is set, the burned fingers below are what is left.
  if (!b.osbrick_fire) return [['soAwesome', 'You walked through a FIRE! I hid behind the desk for you!']];
  // The math tower adds a second line to the bandage and doesn't replace it, so this is the one
  // case with two lines.
  return b.s_state_mathpass
    ? [
        ['haveSomeCompassion', 'You burned your fingers in the maze. I put a bandage on my screen.'],
        ['soAwesome', "And then you solved the math tower! I'd gotten it WRONG!"],
      ]
    : [['haveSomeCompassion', 'You burned your fingers in the maze. I put a bandage on my screen.']];
}

/** Somebody who is missing there now. Whom Tessop knew best stands first. */
function missing(): string {
  // Exactly one sentence comes back, from the first check that fits. The order below is therefore
  // part of the meaning: moving a line changes who is mourned when several are gone.
  const { n } = SAVE.data;
  const { brumewick_dogs, brumewick_greatdog, brumewick_lesserdog, brumewick_osbrick, brumewick_vesto } = outcome;
  const { foundry_fexa, foundry_tibbra } = outcome;
  // Each state is compared with the table of its own character, never with another's. The five
  // answers are worked out first because the pairs are checked before the single names.
  const vesto = n.state_brumewick_vesto === brumewick_vesto.killed;
  const lesserdog = n.state_brumewick_lesserdog === brumewick_lesserdog.killed;
  const greatdog = n.state_brumewick_greatdog === brumewick_greatdog.killed;
  const tibbra = n.state_foundry_tibbra === foundry_tibbra.killed;
  const fexa = n.state_foundry_fexa === foundry_fexa.killed;
  if (n.state_brumewick_osbrick === brumewick_osbrick.killed)
    return "Osbrick called me every night at seven. It's past seven.";
  // This has to stand before the single checks. Otherwise the line about Tibbra alone would answer
  // first, and Fexa would go unmentioned.
  if (fexa && tibbra) return "Fexa isn't answering. Neither is Tibbra. I keep trying.";
  // Either the pair of dogs is gone, or at least two of these three. Vesto and the Greatdog make
  // 2, which is more than 1, so the quiet night is told; Vesto alone makes 1 and falls through to
  // his own line.
  if (n.state_brumewick_dogs === brumewick_dogs.killed || [vesto, lesserdog, greatdog].filter(Boolean).length > 1)
    return 'The Brumewick dogs bark good night to me. Tonight it was quiet.';
  // From here on one name is enough, and the others are passed over. With Vesto and Tibbra both
  // killed, the dogs count only 1 and Fexa is not among them, so Vesto's empty post is what she
  // speaks of.
  if (vesto) return "Vesto's post is empty. He never leaves it. He can't see where he'd go.";
  if (tibbra) return 'Tibbra promised me tea today. She never forgets. She forgot.';
  if (fexa) return 'Fexa sends me a report every hour. Today she stopped.';
  if (greatdog) return 'The Greatdog left a ball here. I look after it for him.';
  if (lesserdog) return 'I ordered a longer scarf for the Lesserdog. It came today.';
  // worriedIntro() needs a sentence for every player who is no friend, even if none of the checks
  // above fits. This one names nobody.
  return 'Some of the lights on my map have gone out. I checked the bulbs.';
}

/** To a friend. If somebody has died all the same, Tessop wasn't looking. */
const calmIntro = (): Lines => [
  ['nervousLaugh', "Hi! I'm T-Tessop! I'm the royal scientist!"],
  ['smileSweat', "I've been watching you on my screen since Brumewick!"],
  ['nervousLaugh', 'For science! And I l-looked away twenty percent of the time!'],
  ...favorite(),
];

/**
 * A function, unlike the plan below, because missing() has to read the save when she speaks.
 */
const worriedIntro = (): Lines => [
  ['neutralSweat', "I'm Tessop. I'm the royal scientist."],
  ['side', "I've been watching you on my screen since Brumewick."],
  ['sideSad', missing()],
  ['theFactIs', 'I rounded you up to good. So p-please be good.'],
];

/**
 * The end of both intros. Its last line breaks off in the middle of a word with {%}, so nothing
 * may be added after it; in tessop4 she has already heard the noise.
 */
const plan: Lines = [
  ['uhButHeresTheDeal', 'The way to the king leads UP: through Halcyra, then the core.'],
  ['haveSomeCompassion', "I c-can open doors for you. I'd like to do that."],
  ['worried', "There's only one problem. I built a robot once, and he w...{%}"],
];

/**
 * The story is told in numbered steps, and each step asks the save for itself; nothing is handed
 * from one to the next. Steps that belong together must therefore ask the same questions, as
 * tessop11 and tessop11b do. The table is spread into labStory between machines and phoneCall,
 * where a name used twice would be overwritten by the later one.
 */
export const meeting = {
  tessop1: unless(
    [
      ['WTF', "AH! You're on my SCREEN!"],
      ['WTF2', "And you're HERE, too!"],
      ['shocked', "Th-that's TWO of you!"],
    ],
    [['cutscene3', "...It's you."]],
  ),
  // There is no other version and no check: the line speaks of Nereth's fall as a fact, so it
  // suits only a run in which the captain was missed.
  tessop2: () => tessop(['sideSad', 'I saw it on that screen. Nereth fell. You walked on.']),
  tessop3: () => {
    // The captain is asked about first, so friendship doesn't count once she was missed. Otherwise
    // a friend hears four or five lines and anybody else four, each followed by the three lines of
    // the plan. The version below tells the same way to the king and breaks off in the same
    // manner.
    if (!isCaptainMissed()) return tessop(...(isFriendToTessop() ? calmIntro() : worriedIntro()), ...plan);
    return tessop(
      ['cutscene1', "I'm Tessop. I'm the royal scientist."],
      ['cutscene3', "I carried Nereth to her bed. She's heavy. I'm not."],
      ['sideSad', "She'll get up again. Ninety percent. The other ten is fever."],
      ['garboCenter', 'One cup of water would have helped. It was right NEXT to you.'],
      ['theFactIs', "...I'm not going to shout. I'm no good at it."],
      ['cutscene1', 'The way to the king leads up: through Halcyra, then the core.'],
      ['cutscene3', "I'll open the doors. The sooner you're through, the b...{%}"],
    );
  },
  tessop4: unless([['shocked', 'D-did you hear that?']], [['cutscene3', '...What was that?']]),
  tessop5: unless(
    [['neutralSweat', "It's in the wall. Or it IS the wall."]],
    [['garboCenter', 'No. Not him. Not today.']],
  ),
  tessop6: unless(
    [['WTF', "His show starts at eight! It's only ten to eight!"]],
    [['garbo', 'I told him: not today.']],
  ),
  tessop7: unless(
    [['whyOhWhy', "Not through the WALL again! There's a DOOR!"]],
    [['welp', "He'll want to do the voice."]],
  ),
  // Two speakers in one list. Only Tessop's part depends on the captain; host then puts its own
  // speaker tag on its first line, which hands the word to Vexalon.
  tessop8: () => [
    ...(isCaptainMissed()
      ? tessop(['welp', "There's the voice."])
      : tessop(['yupEverythingsFine', 'The wall is f-fine. That crash is a recording. He has two.'])),
    ...host('Ladies! Gentlemen! Whatever lives under the carpet!'),
  ],
  tessop9: host('Good evening to all NINE of you! Pause for applause. ...End of pause.'),
  // Only the villain's version looks at the captain. A player who is no villain gets the same two
  // lines either way.
  tessop10: () =>
    iFancyYourVilliany()
      ? host(
          'I am VEXALON! You know my towels, my cereal, and my smell!',
          'My guest tonight is a VILLAIN! Everyone runs when they come to town!',
          isCaptainMissed() ? 'Well, almost everyone. The lizard is staring at me.' : 'Even the captain has gone HOME!',
        )
      : host(
          'I am VEXALON! You know my towels, my cereal, and my smell!',
          'Tonight: one human, one lizard, no insurance!',
        ),
  // The dots are the first line and carry the speaker tag. The version for a missed captain says
  // "villain" without asking iFancyYourVilliany(), so this step goes with the villain's version of
  // tessop10.
  tessop10a: () =>
    host(
      '...',
      isCaptainMissed() ? 'Not even a BOW! What a villain!' : 'They stare back! What a stare! I want one, too!',
    ),
  tessop11: () => {
    if (!iFancyYourVilliany()) return host('What can our guest do? The jury has no idea! I am the jury!');
    // Ten flirts or more, and the name is announced; with nine or fewer the step ends in a
    // question, which the choice in tessop11a answers. tessop11b uses the same limit, and the two
    // must be changed together.
    return flirtCount() > 9
      ? host(
          'But every villain needs a name!',
          'The audience wrote in! Sacks of letters! They smell like roses!',
          'They call you: $(moniker1u)!',
        )
      : host('But every villain needs a name!', 'What does the crowd scream when you come in?');
  },
  // The choice itself checks nothing, so it should follow only the question in tessop11. The later
  // texts use $(moniker1u) and $(moniker2u), which need their values by then.
  tessop11a: () => [choicer.create('* (Your stage name?)', 'Yellow Kid', 'The Storm', 'Hyper Rage', 'Invader')],
  tessop11b: () => {
    // Takes up the jury's question from tessop11, so the check has to be the same as there.
    if (!iFancyYourVilliany())
      return host("Tonight we'll find out! And if the answer is NOTHING, we'll find out THAT!");
    // With ten flirts or more the name was already called out in tessop11, so it isn't greeted as
    // new again.
    return flirtCount() > 9
      ? host('Behave, $(moniker2u). Children are watching.')
      : host('$(moniker1u)! I got goose bumps! I had them put in!', "Tonight, $(moniker2u) shows us how it's done!");
  },
  // Put together by hand, because host sets its star right after the speaker tag and leaves no
  // room for {*} before it. The result is one line: "<32>{#p/vexalon}{*}* One human, live,
  // ...{^30}{%}".
  tessop12: () =>
    (iFancyYourVilliany()
      ? ['$(moniker1u), live, in: "YOU CAN DO SOMETHING"!']
      : ['One human, live, in: "YOU CAN DO SOMETHING"!']
    ).map(line => `<32>{#p/vexalon}{*}* ${line}{^30}{%}`),
  tessop13: () => {
    // Here Tessop says goodbye for good, without a word about a better phone, so tessop14 to
    // tessop16 don't fit after it. The last line is a raw string with its own size, face and
    // ending, and so it has to name its speaker itself.
    if (isCaptainMissed())
      return [
        ...tessop(
          ['sideSad', 'I have to go. Nereth needs a fresh cold cloth.'],
          ['cutscene3', 'The way out is on the right. I opened all the gates.'],
        ),
        '<25>{#p/tessop}{#f/23}{|}* Next time someone is thirsty, help them.{^40}{%}',
      ];
    // A friend hears two lines first, anybody else three; the last two are shared and lead to the
    // phone in tessop14. The cast gives both openings the type of Tessop's lines, so they can be
    // spread into the same call.
    return tessop(
      ...((isFriendToTessop()
        ? [
            ['smileSweat', "I'm so s-sorry! He always does that when it's quiet!"],
            ['nervousLaugh', 'It was quiet for a WEEK. I should have known!'],
          ]
        : [
            ['thatSucks', "I'm sorry about him."],
            ['side', 'You could have hurt him. You played along instead.'],
            ['haveSomeCompassion', 'I wrote that down.'],
          ]) as Lines),
      ['uhButHeresTheDeal', "He has three more stages up there. You'll need a b-better phone."],
      ['smileSweat', 'Stay there! Touch nothing that hums!'],
    );
  },
  tessop14: tessop(['inquisitive', 'Y-your phone, please. Just for a minute!']),
  // Both versions have to tell two things, that the phone now starts the jet pads and that it is
  // on Tindralo. Only the tone depends on friendship.
  tessop15: () =>
    isFriendToTessop()
      ? tessop(
          ['soAwesome', 'DONE! Now it starts the jet pads! You can FLY with it!'],
          ['nervousLaugh', "And it has Tindralo! It's a network for friends! I have one!"],
          ['smileSweat', "It's you. As of a m-minute ago."],
          ['haveSomeCompassion', "I'll call when a door is being difficult. Probably."],
        )
      : tessop(
          ['theFactIs', "It starts the jet pads now. It's on a network, too: Tindralo."],
          ['side', 'It shows me where you are.'],
          ['haveSomeCompassion', 'So, be somewhere nice. P-please.'],
        ),
  tessop16: tessop(
    ['yeahYouKnowWhatsUpCenter', 'Well! Goodbye!'],
    ['neutralSweat', '...'],
    ['nervousLaugh', 'I l-live here. YOU have to go. To the right!'],
  ),
};
