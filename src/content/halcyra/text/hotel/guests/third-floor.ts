// Those who live in the halls towards the plaza, and those who have nothing to do there.
import { hasTooMuchGoneWrong } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { adultEvac } from '../../../story';
import { chat } from '../../chat';
import { resident } from '../../lines';

/**
 * Each resident hands chat a set of moods, and usual is the one they all have. In usual, after and
 * over the value is a list of speeches in order, while missing and silent take a single speech. A
 * speech is either the finished result of resident, built once when the module loads, or a
 * function that builds it when called. The dragon's first speech has to be a function, because
 * killed_zeffa can change during play. As a plain value it would keep whichever answer was true at
 * loading. The dragon has no over, and Yuldrek and the bear have no silent.
 */
export const thirdFloor = {
  /** A dragon made of paper. */
  a_dragon: chat({
    usual: [
      () =>
        SAVE.data.b.killed_zeffa
          ? resident(
              "Zeffa's list of complaints is still under my door. Point nine is me.",
              "I'd stopped snoring for her. She never got to hear it.",
            )
          : resident(
              "I breathe fire, and I'm made of paper. No one thought that through.",
              'I dream of sneezing and only having to say excuse me.',
            ),
      resident("Ah... ah... No. It's gone.", 'Was your sleeve always that short?'),
    ],
    missing: resident("I don't knock anymore. I stop outside and listen."),
    silent: resident("I used to light the candles for Vexalon's birthday show.", 'I put them in a drawer.'),
    after: [
      resident("I sneezed at eight o'clock. All the screens were off.", 'The whole floor said "bless you!"'),
      resident("I'm going to do it again tomorrow."),
    ],
  }),
  /** Yuldrek, a log, older than his stories. */
  a_yuldrek: chat({
    usual: [
      resident(
        "I'll tell you how this hotel was built. I was here first. They built it around me.",
        "I'd like one listener who doesn't know the end.",
      ),
      resident('Where was I? No, really. Where was I? There was a hill.'),
    ],
    missing: resident('I know how this story goes. Go and sit somewhere else.'),
    after: [
      resident(
        'I saw the first show, too. It was a ghost behind a bedsheet.',
        'We clapped until he came out. That took all night.',
      ),
      resident("He was very good in it. I don't think he knew it had started."),
    ],
    over: [
      resident("I'm being carried out on Thursday! I've been standing here since before the floor!"),
      resident('I know a story about a tree who went to sea.', "It doesn't end. I never had an end for it."),
    ],
  }),
  /** A bear with a parcel. */
  a_giftbear: chat({
    usual: [
      resident(
        "This is for you! It's the wrong thing. It's always the wrong thing.",
        'I want to be right once. Look at that bow, though!',
      ),
      resident("It's an umbrella for fish. You're not a fish, are you?", '...Not even a little?'),
    ],
    missing: resident("I've got presents for people who've moved out.", "I don't know where to put them down."),
    after: [
      resident(
        'I gave Vexalon a toaster once! He asked me which channel it was!',
        'Today he wrote: "How do you turn it on?" He wants it!',
      ),
      resident("I was right! It only took nine years! It's a very good toaster!"),
    ],
    over: [
      resident("I mixed up all the labels! Everyone got someone else's wrong present!", 'And they all fit!'),
      resident('Someone got the umbrella! He hugged it!'),
    ],
  }),
};

/**
 * All the speeches here are finished values, so nothing in this group reads the save directly, and
 * which mood applies is left to chat. None of the three has a silent or an after. The moods of one
 * resident continue each other: the moth stays with the lamp in missing and takes her along in
 * over, and the squirrel wishes in usual for the look back that she gets in over. Change one of
 * them, and the other needs a look, too.
 */
export const plaza = {
  /** A moth in a bow tie, at the window of the burger shop. */
  a_bowtie: chat({
    usual: [
      resident(
        'Is the tie too much? I have a date. You can see her from here.',
        'The lamp. Over the burgers. The left one.',
      ),
      resident("She's still on. She's been on since I got here.", 'What does that mean?'),
    ],
    missing: resident('No one turns her down at night anymore. She looks tired. I stayed.'),
    over: [
      resident("Snelly gave me the lamp! For the trip! She's coming along!", "We're taking it slow."),
      resident("She's not plugged in. We don't need to talk."),
    ],
  }),
  /** A squirrel with a brush. */
  a_artgirl: chat({
    usual: [
      resident(
        "Don't look at me! Turn around and walk away! I only draw people as they leave.",
        "Just once, I'd like someone to look back.",
      ),
      resident('Lovely. You have a very honest back.'),
    ],
    missing: resident("I've drawn so many this week.", 'None of them came back to see it.'),
    over: [
      resident("Everyone's leaving! It's the best day of my life!", 'I ran out of paper an hour ago.'),
      resident('Someone looked back! He waved! ...I forgot to draw it.'),
    ],
  }),
  /** Round, black, with something on top. */
  a_thisisnotabomb: chat({
    usual: [
      resident("I'm not a bomb. You were thinking it.", "It's a ponytail. I just want to sit at a table with people."),
      resident('The ticking is my watch. It was a gift. From a bear.'),
    ],
    missing: resident("They're all gone. It wasn't me. I'd like that written down somewhere."),
    over: [
      resident('They asked me to travel in the hold! "Just in case!" In case of what?', 'I wrote a very calm letter.'),
      resident("I've got a window seat! And the seat next to it. And the row."),
    ],
  }),
};

/**
 * Two speeches here depend on more than the mood. The toad picks one of three answers inside his
 * first usual speech, and the gramophone picks the end of his over speech by
 * hasTooMuchGoneWrong(). Both are functions, so the question is asked when the speech is needed,
 * not at loading. The toad has neither missing nor silent nor after. An evacuation is therefore
 * dealt with inside his usual speech, which is why adultEvac() is asked there and not for the
 * gramophone, who has a missing of his own.
 */
export const fourthFloor = {
  /** The regular, a toad who is always where he always is. */
  a_reg: chat({
    usual: [
      () => {
        // The closed lift comes first and wins over the evacuation. With ubershortcut set and
        // adultEvac() true as well, he talks about the lift being closed and never gets to the
        // boat. Swap the two checks, and in that same case he would nod at a lift that he should
        // know is closed. Only this first speech varies: the '...' after it is the same in all
        // three cases.
        if (SAVE.data.b.ubershortcut)
          return resident(
            'I always stand by the lift. Today it said it was closed.',
            "So I'm a regular here now. It takes about nine years.",
          );
        // Reached only while ubershortcut is not set. The lift still runs here, but nobody gets
        // out of it. The same adultEvac() makes Shalloto at the lookout say that it has gotten
        // quiet, so the two places agree about the empty hotel.
        if (adultEvac())
          return resident(
            'No one gets out of the lift anymore. I still nod.',
            "They all took the boat. I'm a regular. I've never taken the boat.",
          );
        // What is left when the lift is open and the adults are still around. Being the last
        // return, it also guarantees that the function has words for any state of the save.
        return resident(
          "I'm a regular. I always stand here. The lift comes, and I nod.",
          'One day it will say: "The usual, Reg?" So far it has said: "Level Two."',
        );
      },
      resident('...', "That's what I always say at this point."),
    ],
    over: [
      resident("I asked for my usual seat! On a ship I've never been on!", 'They said: "Of course, Reg."'),
      resident('They knew my name.'),
    ],
  }),
  /** A gramophone with a good memory. */
  a_boomer: chat({
    usual: [
      resident(
        'That lift used to be STAIRS! And the stairs used to be a RAMP! And we ROLLED!',
        'Is there no one left who takes the STAIRS?',
      ),
      resident("There aren't any. That's what I'm SAYING!"),
    ],
    missing: resident('It used to be loud here.', "I'd turn myself up, but it wouldn't be the same."),
    silent: resident('Vexalon asked me for a tune before each show. For luck.', "I'd like to skip today's."),
    after: [
      resident("In MY day a show had ONE camera! You had to run PAST it! Now it's all SOFT!"),
      resident('I did like the last one. Play it again, someone. What, ME?'),
    ],
    over: [
      resident('The ship has STAIRS! Eleven of them! I ASKED!'),
      () =>
        hasTooMuchGoneWrong()
          ? resident("I'll take them slowly.")
          : resident("I'm going to go up, and then I'm going to go DOWN!"),
    ],
  }),
};
