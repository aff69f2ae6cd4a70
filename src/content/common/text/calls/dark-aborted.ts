// Vexalon is king, and plays on for a guest who went past his shows, or of whom everybody had been warned. Without him
// Sullimoop has to be king.
import { SAVE } from '#game/save';
import type { Facts } from './facts';
import { type Call, type Caller, click, plain, ring, vexalon } from './lines';

/**
 * Sullimoop's lines are bare strings, without the face names that Gribb or Tessop need. This has
 * to stand above vote and missedPart: those two are plain lists, filled as soon as the module
 * loads, and would fail if sullimoop weren't there yet. quiet is a function and uses it later.
 */
const sullimoop = plain('sullimoop');

/** Sullimoop sat down by accident. */
const quiet = ({ morvena, nereth }: Facts): Call => ({
  a: [
    ...ring,
    ...sullimoop(
      "Hello. It's Sullimoop. You needn't answer.",
      "I'm calling because it's my turn to be king.",
      "It isn't anybody else's turn. I did ask.",
      "I'm not saying that to upset you.",
    ),
  ],
  b: [
    ...sullimoop(
      'The king took his guests home. There was a chair. I wanted to see if it squeaks.',
      "It doesn't.",
      'Then somebody bowed to me. He had only dropped something.',
      'So I nodded. So he bowed properly.',
      "You can't get up after that. It would be rude.",
      'That was two weeks ago.',
      "I don't really sit, you know. I'm a ghost. I just stay very close to the chair.",
      'They gave me the crown. It fell through me. They gave it to me again.',
      'Now it hangs from the ceiling, and I have to stay under it.',
      "My cousin would have been good at this. He'd have had a staircase.",
      'He was on television. You turned him off.',
      "I still slip his mail under his door. It's mostly bills.",
      "I've made one law. I thought about it for a long time.",
      'It says: you may leave a party without saying goodbye.',
      'You did that. You came in the front and went out the back.',
      'There was a road, and a river, and a show. The road is still there.',
      "So now it's legal.",
      "I didn't want you to be in trouble for that as well.",
      'As well as for the other thing, I mean.',
    ),
    ...(nereth
      ? sullimoop(
          'The captain guards me. She stands very close.',
          'I asked her to guard me from farther away.',
          "She's in the next building now. I can still hear her guard.",
          "It's quite nice, really.",
          ...(morvena
            ? [
                'A lady from the Outlands brings me pie. She leaves it outside.',
                'She knocks very softly, and then she walks away.',
                "It's the kindest thing anybody has ever said to me.",
              ]
            : ['At night she guards an empty house in the Outlands. She says somebody should.']),
        )
      : sullimoop(
          "The captain isn't here anymore. Her helmet is on the table.",
          'The guard asked me for orders. I said: do what you feel like.',
          'They felt like crying.',
          'So we do that now, from two until four.',
          ...(morvena
            ? ['A lady from the Outlands brings us pie. She knocks very softly.', "It's the right kind of knock."]
            : [
                'A lady in the Outlands always waved to me. I never waved back.',
                'I thought she meant somebody behind me. There was nobody behind me.',
                'So from four until five I wave.',
              ]),
        )),
    ...sullimoop(
      "I don't think you're bad. I think you weren't looking.",
      "That's how most things get broken. I had a cup once.",
      "If you'd stayed, we could have lain down on my floor.",
      'Nobody has to talk, and after a while you see the stars.',
      "Nothing else happens. You'd be surprised how many people come back.",
      "You needn't come. I'm just saying the floor hasn't moved.",
      "I won't look at you. I'll lie there, and you'll lie there.",
      'And at some point you could tell me what happened.',
      "Or not. There's room on it for that, too.",
      "I have to go. There's a state visit. It's me. I'm visiting a corner.",
    ),
    ...click,
  ],
});

/** What the star is missing tonight. */
function news({ guards, kills, morvena, nereth }: Facts): string[] {
  // Twenty kills are the limit: 19 still counts as a full house, 20 as an empty one. This is not
  // the isEmpty in dark_aborted, which asks about Nereth and Morvena and never looks at the number
  // of kills.
  const isEmpty = kills > 19;
  // Read from the save at the moment of the call, as it isn't taken from the facts. This branch
  // returns at once, so neither ratings nor captain runs, and guards, kills and nereth make no
  // difference to it. Only Morvena's letter to the station comes or goes.
  if (SAVE.data.b.ubershortcut)
    return vexalon(
      'You took a boat past two studios and an opera! You missed EVERYTHING!',
      'There was a whole season! Twelve episodes! You were in all of them!',
      'You came on in the first one, crossed the stage, and left by the window!',
      'Tonight: what will the king wear? One crown, two crowns, or a HAT?',
      'But first, everything you missed! In ONE minute!',
      'Episode two: a corridor without an end! It is STILL on! I checked!',
      'Episode five: our hero bakes a cake! It explodes! I baked that explosion MYSELF!',
      'Episode nine: an opera! I had learned how to FAINT for it!',
      'I fainted anyway. In front of an empty seat. It was marvelous.',
      'Episode twelve: one stage. You and me. No cards.',
      'I was going to ask you something. I wanted to see your face first.',
      'And that was the season! No one has ever watched it FASTER!',
      ...(morvena
        ? [
            'A lady in the Outlands saw it in one night! She wrote to the station!',
            'She asks if the child in it gets enough sleep!',
          ]
        : []),
    );
  // Picks one of four reports from two questions: is the guard down to fewer than four, and is the
  // house empty? With 3 guards and 25 kills he knows which viewers he lost; with 3 and 5 the
  // guard's row is gone; with 6 and 20 he won't read out the number; with 6 and 19 he talks about
  // the zebra chair.
  const ratings = () => {
    // Closes the three reports that tell of losses. The zebra report does without it, because
    // there he has nothing to smile away.
    const smile = ['This card says: smile.', 'I am smiling. It is built in.'];
    // Both losses together have to be tested first. Further down, 3 guards and 25 kills would
    // already be caught by the test for the guard alone, and this report would never be heard.
    if (guards < 4 && isEmpty)
      return [
        'The ratings are in! I lost viewers this year!',
        'I always know how many. This year I know which.',
        ...smile,
      ];
    if (guards < 4)
      return ['The ratings are in! And row one is... gone!', 'That was the guard. They had season tickets.', ...smile];
    // Four or more guards are left by now, so the losses are elsewhere and he mustn't say that row
    // one is gone.
    if (isEmpty)
      return [
        'The ratings are in! We are down by...',
        'There is a number on this card. I always read out the number.',
        ...smile,
      ];
    return [
      'The old king went on tour with six guests! I had his chair reupholstered!',
      'In ZEBRA!',
      'No one here has ever seen a zebra! It is a very brave GUESS!',
    ];
  };
  // Nereth decides the tone, and Morvena adds to it. That makes four versions, but only three of
  // them mention the lady: if Nereth lives and Morvena doesn't, the spear is the last line and
  // nobody speaks of her.
  const captain = () => {
    if (nereth)
      return [
        'The captain of the guard has resigned four times this week!',
        'I had to hire her back LIVE! Four times!',
        'She says she will never guard a BOX!',
        'We will be right back after this spear!',
        ...(morvena
          ? [
              'A lady in the Outlands sent me a pie! I have no MOUTH!',
              'So we filmed it while it cooled! Our best hour YET!',
            ]
          : []),
      ];
    // Here Morvena is heard of either way. Alive, she writes about his pause; dead, she is the one
    // who used to complain about the volume, so that line has to stay in the past.
    return [
      'The captain of the guard could not be with us tonight.',
      'This card just says: say something.',
      '...',
      'Nineteen years on the air. That was my first pause without a card.',
      ...(morvena
        ? ['A lady in the Outlands wrote: that was the best part. Let him rest.']
        : ['A lady in the Outlands used to complain about the volume. Every week.', 'I have turned it down.']),
    ];
  };
  // The question about the hat has to come up in the news, because vote goes straight on to the
  // audience and has it answered. The shortcut branch above asks it in the same words for that
  // reason. Whoever rewrites one branch must keep the question in the other as well.
  return vexalon(...ratings(), 'Tonight: what will the king wear? One crown, two crowns, or a HAT?', ...captain());
}

/** Sullimoop asks the audience, which is one ghost, whose cousin next door never opens. */
const vote: string[] = [
  ...vexalon('Let us ask the audience! Audience, what is your name?'),
  ...sullimoop("Hello. It's Sullimoop."),
  ...vexalon('He fills row one! He asked for row nine!'),
  ...sullimoop('I can still hear it in row nine.'),
  ...vexalon('One crown, two crowns, or the hat?'),
  ...sullimoop('I like the hat.'),
  ...vexalon('The HAT it is! The people have spoken! Very quietly!'),
  ...sullimoop("I like the crowns, too. I didn't want them to hear it like this."),
  ...vexalon('He votes for EVERYTHING! What a night for the crowns!'),
  ...sullimoop("My cousin would like this show. He lives next door. He's never home when it's on."),
  ...vexalon('What a... coincidence!'),
  ...sullimoop('I put soup down in front of his door.'),
  ...vexalon('What KIND of soup?'),
  ...sullimoop('The kind with letters in it.'),
  ...vexalon('That is the BEST kind! So I have READ!'),
  ...sullimoop("In the morning the bowl is empty. So I think he's well."),
  ...vexalon('Ladies and gentlemen, I think he is VERY well!'),
];

/** The part that the player never played. */
const missedPart: string[] = [
  ...vexalon(
    'And now to our missing guest! Is the line open? The line is open!',
    'We had a part for you. A big one. It had a COSTUME.',
    'You played a different one. No one had written it for you.',
    'There were fewer of us in every scene.',
  ),
  ...sullimoop('We still talk about it.', 'Well. He does. I sit there.'),
  ...vexalon('I have played your part myself since then! I am TERRIBLE at it!', 'I cannot be small!'),
  ...sullimoop('He gets down on his knees. He has wheels there.'),
  ...vexalon('And then I wait for my cue, and no one comes in from the left!'),
  ...sullimoop('I could come in from the left.'),
  ...vexalon('You would?'),
  ...sullimoop("If I don't have to say anything.", 'I could bring soup.'),
  ...vexalon(
    'THAT is the scene! Someone brings soup! Write that down!',
    'That is the whole season! How did I never SEE that?',
  ),
  ...sullimoop('You were very busy with the explosions.'),
  ...vexalon(
    'Dear missing guest! There is a road here! People like a road!',
    'Come in from the left! Take all the time you want!',
  ),
  ...sullimoop("I'll put out another bowl."),
  ...vexalon('And... cut. Was I all right?'),
  ...sullimoop('You were loud. It was nice.'),
  ...vexalon('...can I have the letters that are left?'),
];

/**
 * Builds the call from the facts and from two fixed scenes. After the news, vote brings Sullimoop
 * in by name and introduces his soup with letters in it. missedPart needs both: he offers to bring
 * soup, and Vexalon's last line asks for the letters that are left. Swapped around, that line
 * would mean nothing.
 */
export const dark_aborted: Caller = facts => {
  // quiet returns a whole call with its own ring and click, so nothing may be added to it. It
  // looks at Nereth first and then at Morvena, which gives four versions; guards and kills don't
  // change it.
  if (!facts.vexalon) return quiet(facts);
  // True only if Nereth and Morvena are both gone and the player didn't take the shortcut. With 25
  // kills and Nereth alive, news already speaks of lost viewers, yet this stays false and
  // Sullimoop claps for the empty seats. After the shortcut it is false even when both of them are
  // dead, which keeps the line clear of a loss the news hasn't mentioned.
  const isEmpty = !SAVE.data.b.ubershortcut && !facts.nereth && !facts.morvena;
  return {
    a: [
      ...ring,
      ...vexalon(
        'GOOD EVENING! This is King Vexalon! LIVE!',
        'Pause for applause.',
        'End of pause.',
        'That was one person. He has very soft hands.',
      ),
    ],
    b: [
      ...news(facts),
      ...vote,
      ...sullimoop(
        isEmpty
          ? "It's a small audience. I sat down in two seats."
          : 'The other seats are empty. I clap for them, too.',
      ),
      ...missedPart,
      ...click,
    ],
  };
};
