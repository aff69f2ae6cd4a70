/*
 * Chooses what the people of the place say from how the run stands. An entry is either a finished
 * list of lines, a function that builds one when called, or a pager made from several talks.
 * Whatever depends on the save is read inside a function, because everything else is evaluated
 * once, when the module loads, and would keep that moment's answer. The frog's pagers stand apart
 * from its entry, which only picks among them. None of the flags tested here are set here, so they
 * have to be up to date before a talk is asked for.
 */
import { isOver, killCount } from '#content/common/story/run';
import { pager } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { ask, bagFull, isDead, resident, seatsKept, think } from './lines';

/**
 * A function and not a constant, so a concert given after the module has loaded still counts.
 * Plugbelly, Pellaya and the steak seller all ask it, and for the last two it changes the price
 * they name.
 */
const hasPlayed = () => SAVE.data.b.sulli_performance;

/** The frog's later talks. A player who asks again hears something else. */
const frog = {
  hosts: pager.create(
    0,
    [
      '<32>{#p/basic}{#n1}* They came back! All of them, all at once, all hungry!',
      '<32>* And every seat was warm.',
      "<32>* Only the caretaker is out. She's gone to look at something she's afraid of.",
      "<32>* So I'm in her seat. I put a cushion on it.",
    ],
    resident("Please say you'll be right back. I'd like to hear it once and not mind."),
  ),
  sawHerLeave: pager.create(
    0,
    [
      '<32>{#p/basic}{#n1}* The caretaker just came through here with her coat on.',
      "<33>* I asked if she'd be right back.",
      '<32>* She said,\n  not without the child.',
    ],
    resident("I haven't counted her. She took a spare scarf. It was a small one."),
  ),
  missesHer: pager.create(
    0,
    [
      '<32>{#p/basic}{#n1}* The caretaker took the taxi. She said we were out of flour.',
      '<32>* We have flour.',
      "<32>* She asked if you'd said when you'd be back. I told her you don't count.",
      '<32>* I meant it kindly.',
    ],
    () => resident(`I've put her down as number ${seatsKept() + 1}. In pencil.`),
  ),
  awaitsHer: pager.create(0, resident('The caretaker went to see you off.', "She said she'd be right back."), () =>
    resident(`I've put her down as number ${seatsKept() + 1}. In pencil.`),
  ),
  wentOut: pager.create(
    0,
    [
      "<32>{#p/basic}{#n1}* There's a taxi up there. It goes to the market.",
      "<32>* I tried it. I told myself I'd be right back.",
      '<32>* And I was!',
      '<32>* I count everyone who says that. This was my first minus. It tickles.',
    ],
    resident("You're back! I hadn't even warmed your seat."),
  ),
  leavesSeats: pager.create(
    0,
    [
      '<32>{#p/basic}{#n1}* So the field is open. They say that was you.',
      '<32>* Anyone could walk in now.',
      "<32>* I've left the seats out.",
      '<33>* You can have one. Not that one.',
    ],
    resident('Not that one, either.'),
  ),
  countsItself: pager.create(
    0,
    [
      "<33>{#p/basic}{#n1}* I've stopped counting who left.",
      "<32>* I count who's here.",
      '<32>* One.',
      "<32>* Two, with you.\n* I'd rather say one.",
    ],
    resident('One.'),
  ),
};

/** Those who live here. Each wants one thing, in every state of the story. */
export const residents = {
  // The frog counts the people who said they'd be right back.
  afrog: {
    // The seats are counted again on each call: with 12 kept, the second box reads "12 so far."
    // Number four is spoken of as already gone, so the talk only makes sense while the count is at
    // least four.
    a: () => [
      "<32>{#p/basic}{#n1}* Please don't say you'll be right back. I count those.",
      `<32>* ${seatsKept()} so far. Number four only went for salt.`,
      '<32>* I keep all their seats warm.',
      '<32>* In shifts.',
    ],
    // The order decides, since several of these can hold at once. The end of the story outranks a
    // death, and a death outranks the plot. The plot must equal archiveEnd exactly; one step past
    // it, the w_state_lateleave flag chooses instead. At archiveEnd with that flag set, the frog
    // still tells how she left. The pagers are only called here, because creating one in this
    // method would make a new one for each talk.
    b() {
      if (isOver()) return frog.hosts();
      if (isDead()) return frog.awaitsHer();
      if (SAVE.data.n.plot === at.archiveEnd) return frog.sawHerLeave();
      return SAVE.data.b.w_state_lateleave ? frog.missesHer() : frog.wentOut();
    },
    // Neither talk asks seatsKept. The "One" and "Two" of countsItself are plain words, so a
    // change to how seats are counted leaves them as they are.
    c: () => (isOver() ? frog.leavesSeats() : frog.countsItself()),
    // The bare number is the whole second box. It is the count as it stands, without the + 1 that
    // the frog adds for the caretaker: with 12 seats kept it says 12 here, and 13 when it pencils
    // her in.
    d: () => ["<32>{#p/basic}{#n1}* He went to say hello to you. He said he'd be right back.", `<32>* ${seatsKept()}.`],
  },
  /** The frog has just seen somebody die, the first or the second time. */
  afrogX(kills: number, isPobbet = false): string[] {
    // This comes before the question about Pobbet, so with kills at 1 the frog says this whoever
    // has died. A first death gets its own lines only when kills is 0, which means the death being
    // spoken of must not be in the number yet.
    if (kills > 0) return resident("Please don't say hello to me.");
    // Nobody ever trembled before Pobbet, the gunner.
    return isPobbet
      ? resident('Pobbet always wanted someone to take him seriously.', 'You did.')
      : resident('He only wanted to say hello.', "I was going to ask him what you're like.");
  },

  // Plugbelly came to a surprise party years ago. Beside him (n2) stands the seller.
  patron: {
    a: pager.create(
      0,
      () =>
        isOver()
          ? ["<32>{#p/basic}{#n1}* Everyone's moving, and no one told me!", '<33>* I love it when no one tells me.']
          : hasPlayed()
            ? [
                '<32>{#p/basic}{#n1}* There was a concert here! For me! I had no idea!',
                '<32>{#n1!}{#n2}* It was for everyone.',
                '<32>{#n2!}{#n1}* Everyone came, too? I had no idea!',
              ]
            : [
                "<32>{#p/basic}{#n1}* There's a party here! For me! I had no idea!",
                '<32>{#n1!}{#n2}* That was six years ago.',
                '<32>{#n2!}{#n1}* Six years! I had no idea!',
              ],
      ['<32>{#p/basic}{#n1}* They put my name on the cake. They knew my name.'],
      ['<32>{#p/basic}{#n1}* My name!'],
    ),
  },

  // All eye. Sees every wink in the place, and misses the only one that counted.
  yorv: {
    a: resident(
      'I saw that! With my back turned, I saw that!',
      'You said something charming to someone.',
      'It was like a window opening. In someone else.',
    ),
    b: pager.create(
      0,
      resident(
        "You have two eyes, and you've never winked with either.",
        "It's easy. You see someone in a fight, and you tell them what's nice about them.",
        'They look at you differently. Then you give them what they came for, and let them go.',
        "I'd do it myself. But if I wink, I miss it.",
      ),
      resident("Something nice, then what they came for, then let go. I'm watching."),
    ),
    c: resident(
      'You DID it! Who was it? What did they do?',
      'I blinked.',
      'One blink in six years, and it had to be THEN.',
    ),
    d: resident(
      "I'm not looking.",
      'They all ran past here. I saw what they were running from.',
      "So I'm not looking.",
    ),
    e: pager.create(
      0,
      () =>
        SAVE.data.b.oops
          ? resident("They say there's weather out there. It looks at everyone.", "I'm going to look back.")
          : resident(
              "They say there's a sky out there. It goes all the way around!",
              "I've only got the one eye.",
              "I'll start on the left.",
            ),
      resident("Don't stand in front of the sky, please. I'm warming up."),
    ),
  },

  // Pellaya sells comics. Reads them first, and can't help telling how they end.
  pellaya: {
    a: pager.create(
      0,
      () =>
        hasPlayed()
          ? ask(
              resident(
                'Half price! Ever since the concert, I feel like everything ends well.',
                'This one, for example. Oh, shoot.',
              ),
              'Buy the comic for 5G?',
            )
          : ask(
              resident(
                'Comics! Nebbler and the Last Rocket!',
                'He misses it.',
                "I didn't say that. You read it on my face.",
              ),
              'Buy the comic for 10G?',
            ),
      () =>
        ask(
          resident("I've made myself forget how it ends. The rocket leaves without him. Oh!"),
          hasPlayed() ? 'Buy the comic for 5G?' : 'Buy the comic for 10G?',
        ),
    ),
    // No price is named, so the same lines serve at 5G and at 10G. Unlike c to h, which are
    // finished lists, this one has to be called.
    b: () => resident("That isn't enough. I could tell you the ending for free.", 'I usually do.'),
    c: resident('Very wise. You know too much about it already.'),
    d: resident("You'll love it! Especially when the boots...", '...are mentioned. In passing. Go away, quickly.'),
    e: resident('Have you made it to page three?', "He doesn't."),
    f: resident(
      "Your bag is full! Use something, or drop it. I'll keep the comic for you.",
      'I know how it ends. Oh, shoot.',
    ),
    g: resident(
      "There's a human around, they say. With a spanner. Everyone's talking about it.",
      "Don't tell me how it ends.",
      "I've never said that before. Is that how it feels?",
    ),
    h: resident(
      'The field! The sky! All of them coming back!',
      'No one told me a thing!',
      "So that's what it's like. You poor people. I'm so sorry.",
    ),
  },
  /** Pellaya has seen somebody die. */
  pellayaX: () => resident('I saw how that would end.', 'I always give it away.', "This time I didn't."),

  // Gives excellent advice, too softly.
  mutelo: {
    a: pager.create(
      0,
      [
        "<32>{#p/basic}{#n1}* The way home? It couldn't be easier. All you do is...",
        '<32>* ...and then let go.',
        '<32>* Sorry. Was that too loud?',
      ],
      ['<32>{#p/basic}{#n1}* Once more, then. You put both hands around the...', '<32>* ...and let go.'],
      ['<32>{#p/basic}{#n1}* ...let go.'],
    ),
  },

  // The steak seller: every steak is his last. Once it has heard a concert it is culture, and costs double.
  steaksale: {
    a: pager.create(
      0,
      () => {
        // A sold steak comes before the concert. In a run with both flags set, the seller mourns
        // the steak and the lines about the slow song are never reached.
        if (SAVE.data.b.w_state_steak)
          return resident('There goes my last steak.', "There'll be another. Give me a minute.");
        // Only reached while the steak is unsold, which is why both answers can still point at it.
        return hasPlayed()
          ? resident('Look at that steak! The slow song made it so tender.')
          : resident(
              'My last steak! On the left!',
              'I have only ever had the one.',
              "Then I sell it, and there's another last one. It keeps you young.",
            );
      },
      () => {
        // The flags are read afresh, not remembered from the first talk. If the steak is bought in
        // between, the player hears "On the left!" first and then this, which leans on it.
        if (SAVE.data.b.w_state_steak) return resident('I keep looking to the left.');
        // "Nothing has changed" holds because the line above has ruled out a sale and this test
        // rules out a concert. A concert between the two talks leads to the clapping line instead.
        return hasPlayed()
          ? resident("Please don't clap at the food. It gets ideas.")
          : resident('Still my last one. Nothing has changed since you asked.');
      },
    ),
    a1: resident(
      "Sold out. I have a sign for that. I never thought I'd live to turn it around.",
      'It says OPEN on both sides.',
    ),
    // The price is only words in the question: 20G, or 40G after a concert. Nothing works out the
    // doubling, so a new price has to be written into both branches, and has to agree with what is
    // charged.
    b: () =>
      hasPlayed()
        ? ask(resident('This steak was at the concert. It sat up front.'), 'Buy the steak for 40G?')
        : ask(
            resident("The last steak in the Outlands. I've been saying goodbye to it all morning."),
            'Buy the steak for 20G?',
          ),
    b1: resident('Be good to it. It takes its mustard on the side.'),
    b2: resident("Thank you. I wasn't ready, either."),
    // Doubles as the steak does, from 5G to 10G. Pellaya's comic goes the other way, from 10G to
    // 5G, so the same flag cannot be read as "dearer" everywhere.
    c: () =>
      hasPlayed()
        ? ask(resident('A soda. The bubbles came in on the second beat.'), 'Buy the soda for 10G?')
        : ask(resident("A soda. It's just there so the steak isn't alone."), 'Buy the soda for 5G?'),
    c1: resident("It'll tickle. That's how it says thank you."),
    c2: resident("You're right. It was flat with grief anyway."),
    // The refusal for the steak. After a concert it is word for word the one for the soda in d1,
    // so a change to that joke belongs in both places.
    d: () =>
      hasPlayed()
        ? resident('Culture is always broke. But so are you.')
        : resident("That's less than it costs. I could sell you the smell. No, I need the smell."),
    // The soda's own refusal differs from the steak's only before a concert, when a bubble is
    // offered in place of the smell.
    d1: () =>
      hasPlayed()
        ? resident('Culture is always broke. But so are you.')
        : resident("That's less than it costs. I could sell you a bubble, but they don't keep."),
    // The seller says this himself, while h is for the table with nobody behind it. It reads no
    // flag but is still a function, so it must be called, where f to i are used as they are.
    e: () => resident('Your bag is full! Use something, or drop it. This one travels alone.'),
    // Nobody stands behind the table anymore.
    f: think('Nobody is there to be paid.', 'You take the steak.'),
    g: think('It is warm by now.', 'You take the soda.'),
    h: bagFull('This stays here.'),
    i: resident("Both of them. Together. I'm glad they have each other."),
  },
  drop_soda: resident('On the floor! It had such high hopes. They were mostly bubbles.'),
  drop_steak: resident('That was the last one!', "...Give me a minute. There'll be another."),
  eat_soda: resident('Was that a hiccup? It liked you.'),
  eat_steak: resident('How is it?', "I've never tried one. I only ever had the one."),

  // The lone figure under the stars.
  goner: {
    // The words never change, but they sit behind a function so that a1 and a2 are asked for in
    // the same way.
    a1: () => ['<32>{#p/basic}* I was going to land here, too.'],
    // One death is enough: at 0 the chair is offered, while 1 and 16 give the same cold line. The
    // choice is made inside the list, so either way there is exactly one box.
    a2: () => [killCount() > 0 ? '<32>{#p/basic}* Good thing I was late.' : '<32>{#p/basic}* You can have my chair.'],
  },
  // A player who looks at the stars for long enough is spoken to.
  wonder1: [
    '<32>{#p/basic}* That was a long look.',
    '<32>* Some of them are looking back. It just takes them a while.',
  ],
};
