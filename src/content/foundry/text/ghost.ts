// Sullimoop at home: an answering machine that has been found in.
import { isRescue, isSullimoopHurt, isVexalonOffAir } from '#content/common/story/run';
import { pager, world } from '#framework';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { ghostpartyCondition } from '../story';
import { hasInvited } from '../story/host';
import { ask, look, plain, sullimoop, tell, think, vexalon } from './lines';

/** Whether Sullimoop has reasons not to expect a friend: he has been struck, or nobody is left around him. */
const isWary = () => isSullimoopHurt() || world.population === 0;

/**
 * The stages of a visit, from the invitation through fridge, sandwich and floor to the goodbye.
 * Letters after a number mark different outcomes of the same stage. Some entries use helpers that
 * are declared further down, which works only because they do so inside functions that run after
 * the whole module has loaded.
 */
const visit = {
  /** Where Sullimoop lives, for a player who has met his cousin, and perhaps him, too, at the end of a fight. */
  moopdate0: (hasMet: boolean) => {
    // Comes before any look at hasMet: once he has been struck, it no longer matters whether they
    // have met, and he mentions neither the purple door nor a visit.
    if (isSullimoopHurt())
      return sullimoop("Oh. It's you. I was just leaving.", "I live quite near here. I'm sorry about that.");
    // hasMet changes only the first sentence. The way to his house follows in both cases, so no
    // player misses it.
    return sullimoop(
      hasMet
        ? "It's me again. I forgot to say goodbye, so I came back for it."
        : "Hello. It's Sullimoop. That was my cousin. He's only loud on the outside.",
      "I'm going home now. It's down the stairs, behind the purple door.",
      "You needn't visit. I'm just saying where I'd be.",
    );
  },
  // The warm greeting needs three things at once: he is unhurt, somebody is left around him, and
  // he has invited the player. If one fails, he is surprised by the visit. A player who walks in
  // uninvited while the population is 3 and Sullimoop is unhurt still gets the first version.
  moopdate1: () =>
    isWary() || !hasInvited()
      ? sullimoop(
          "Oh. There's somebody in the doorway. It's you.",
          "I hadn't planned for that. I've only got the one expression ready.",
          "There's a floor, and a fridge. They never mind visitors.",
        )
      : sullimoop(
          "Hello. You've reached Sullimoop. You've really reached him.",
          "I said you needn't visit. Most people stop listening there.",
          "Make yourself at home. I'm still working on that myself.",
        ),

  moopdate2x: pager.create(
    0,
    () => [...fridge(), ...(ghostpartyCondition() ? leftovers : [])],
    () => fridge(),
  ),
  // What he says when the player turns to the fridge. It only announces that he is coming over;
  // the sandwich is offered in moopdate3.
  moopdate2: () => {
    // Wariness is checked before the talk about sleep, so a player who has asked him for sleep
    // hears nothing of it here if he is hurt or the place is deserted.
    if (isWary())
      return sullimoop('You want something from the fridge. People do.', "I'll see what there is. It's hardly there.");
    // Picks up the thread from mooptouch2b1, where he explains that the evening starts at the
    // fridge. Without that talk he simply offers food.
    return SAVE.data.b.f_state_ghostsleep
      ? sullimoop("You were asking about sleep. It starts there. I'll come over and show you the handle.")
      : sullimoop("That's the fridge. We take turns humming.", "There's food in it, if you're hungry. I'll come over.");
  },
  // Nothing is eaten yet. The bite and its effect on both of them are told in moopdate4a, so that
  // text belongs only to the first answer.
  moopdate3: () =>
    ask(
      sullimoop("This is a ghost sandwich. You needn't like it.", "You needn't even notice it."),
      'Take a bite?',
      'Take a bite',
      'Never mind',
    ),
  moopdate4a: [
    ...think('You take a bite.', 'Your teeth meet. There was nothing in between.'),
    ...sullimoop(
      'It went right through you. I know how the sandwich feels.',
      'But you chewed. That was kind. It never gets chewed.',
    ),
  ],
  moopdate4b: sullimoop("Haaaaaaaaaaaaaah. That wasn't a sigh. I was airing out the room."),
  // The two answers part the visit: moopdate6a leads to the middle of the floor, while in
  // moopdate6b he goes out to the snails and the evening ends there.
  moopdate5: () =>
    ask(
      sullimoop(
        'In the evening I lie down on the floor, with the sound off.',
        "If you keep quite still, the room forgets that it's a room.",
        "It's a wide floor. I never use all of it.",
      ),
      'What do you say?',
      'Lie down',
      'Never mind',
    ),
  moopdate6a: sullimoop("It's this way. It's the part in the middle."),
  moopdate6b: sullimoop("That's all right. The floor has heard it before.", "I'll be outside, with the snails."),
  moopdate7: sullimoop(
    "Now we lie still. That's the whole thing.",
    "When you've had enough, just move. I won't take it as an answer.",
  ),
  moopdate8: sullimoop(
    'That was nice. I never know where it is. But it has two seas, and nobody is late.',
    "Thank you. It's wider when there's somebody on the other side.",
  ),
  moopdate8x: sullimoop("That was short. I hadn't finished lying down.", 'Thank you for trying the floor.'),
  moopdate8y: sullimoop('Well. That was the floor.', "There's more to it after a bite to eat. And after a while."),
  moopdate9: sullimoop(
    "I'm going out to the snails. There's a race today. There's usually one all week.",
    'You can come, too. Or you can stay. The door works from both sides.',
  ),
};

/**
 * A function for two reasons. The rescue has to be checked each time the door is opened, and
 * visit, which stands above, can only refer to it from inside functions. moopdate2x uses it for
 * both its pages; the first may add leftovers after it, the second never does.
 */
const fridge = () =>
  isRescue()
    ? think('You look into the fridge, and shut it. What he left you is invisible.')
    : [
        ...think('You look into the fridge, and shut it.'),
        ...tell('It was hard to tell what was in there. You could see the back wall.'),
      ];

/**
 * Follows the first look into the fridge if the condition for the ghost party holds. It is one
 * fixed array, and moopdate2x spreads it into a new one instead of adding to it.
 */
const leftovers = vexalon(
  'Ghost food! No calories! No flavor! No refunds!',
  "...It would only fall through you, darling. Take the sofa. That's real.",
);

const touch = {
  // The two lists of answers differ in length and meaning: the first answer is Sorry if he has
  // been hurt, and A Hug if not. Whoever handles the choice has to check the same condition, or an
  // apology would be taken for a hug.
  mooptouch1: () =>
    isSullimoopHurt()
      ? ask(sullimoop("You want something. I'll hold still for it."), 'What do you say?', 'Sorry', 'Nothing')
      : ask(
          sullimoop("If you need something, say it to my back. It's the better listener."),
          'What do you ask for?',
          'A Hug',
          'Sleep',
          'Music',
          'Nothing',
        ),

  mooptouch2a1: [
    ...sullimoop(
      "A hug. I've seen one. You need two people, and some surface.",
      "We could try. I'll bring what I have.",
      'Hold still.',
    ),
    ...plain('basic}{#x1')('He comes nearer. It feels like a window opening in you.'),
    ...plain('basic}{#x2')('Then he is behind you.'),
    ...sullimoop('I went too far. I always do.', "I'm sorry. I can't do it. But I've never gotten this far."),
  ],
  mooptouch2a2: sullimoop("I'd like to.", 'I just keep arriving on the other side.'),
  mooptouch2b1: sullimoop(
    "You'd like to sleep. I don't have a bed. I sank into the last one.",
    "But there's an order to the evening here. I've never had to explain it.",
    'First comes the food.',
    "Then comes the floor. It's further down.",
    "After that it's not quite sleep. It's the room next door to sleep.",
    "So it starts at the fridge. Look into it, and I'll know what you mean.",
  ),
  mooptouch2b2: sullimoop('It starts at the fridge.'),
  mooptouch2c1: sullimoop(
    "There's some music on the stereo. It's old, and it's by me.",
    'You can turn it down and say you liked it.',
  ),
  // Introduces the new song at length and then asks through song, which adds the question and the
  // answers.
  mooptouch2c2: () =>
    song(
      "You're asking for music again. Nobody asks again.",
      "I've been writing a new song. It has an end, but it doesn't know why yet.",
      'I could play it. You could look at the wall.',
      "It's a good wall. It has never coughed.",
    ),
  // A shorter way to the same question, for a player who has heard about the song but not listened
  // yet. As both go through song, their answers can be handled alike.
  mooptouch2c2x: () => song('The new song is still here. It has been tuning itself since you asked.'),
  mooptouch2c3a: sullimoop("That's all right. You can ask later. The song is used to the drawer."),
  mooptouch2c3b: sullimoop("All right. I'll turn around for it. I lose the notes when somebody looks."),
  // The verdict is asked for after the song, not before. What comes of it can last: the list of
  // unfinished songs in sullcomputer4 looks at the saved outcome.
  mooptouch2c4: () =>
    ask(
      sullimoop("That was it. You can nod. I won't see, but I'll feel the draft."),
      'How was it?',
      'Good',
      'Not good',
    ),
  mooptouch2c5a: sullimoop(
    'Oh.',
    'I thought the good ones had to sound like somebody else.',
    "I'll let you know when it's finished. Stay near. I finish quite softly.",
  ),
  mooptouch2c5b: sullimoop("Thank you. I thought so, too. It's nice to agree."),
  mooptouch2d1: sullimoop("I'm still on the last note. I don't want to rush it."),
  mooptouch2d2: sullimoop("I've put it back in the drawer. It hums a bit. I let it."),
};

/** Sullimoop at his own party. */
const party = {
  moopparty: pager.create(
    0,
    sullimoop("There's a party in my house. I'm told I'm at it.", 'There are four of us. I know them all. One is me.'),
    sullimoop("Nobody has asked me to turn it down. It's quite loud. I'm part of it."),
  ),
};

/**
 * Keeps the question and its two answers in one place for mooptouch2c2 and mooptouch2c2x, so that
 * they can't drift apart. It may stand below touch, since those entries call it only when they are
 * run.
 */
const song = (...lines: string[]) => ask(sullimoop(...lines), 'Listen to it?', 'Listen', 'Never mind');

const apology = {
  moopsorry1: () =>
    ask(
      sullimoop(
        "You'd like to say sorry. People usually say that to somebody else.",
        "You needn't. I've gotten used to what you did. It has its own chair.",
        "But if you're sure, I'll stop the tape.",
      ),
      'What do you say?',
      'I was wrong',
      'Nothing',
    ),
  // Asks again with the very same answers, because he wants to be sure that he was meant. Only
  // moopsorry3 tells of the recording that is erased, so it has to come after both rounds.
  moopsorry2: () =>
    ask(
      sullimoop(
        'Oh. You kept going.',
        'I had an answer ready for when you gave up. It was very good.',
        "I don't have one for this. I'd have to mean it.",
        "So I'd like to hear it again. In case you meant the wall.",
      ),
      'What do you say?',
      'I was wrong',
      'Nothing',
    ),
  moopsorry3: sullimoop(
    'All right.',
    'I recorded what you did. I used to play it back at night.',
    "I've just recorded over it.",
    'Now it says: somebody came back and was sorry.',
    "It's shorter. I think I can sleep to that.",
  ),
  moopsorryX: ['<32>{#p/sullimoop}* ...\n* ...\n* ...'],
  moopsorryY: sullimoop('...'),
};

const computer = {
  // With Vexalon off air the computer is unplugged, and the early return leaves out the question,
  // so the lists can't be offered. Otherwise the rescue changes only the line before the question.
  sullcomputer1: () => {
    if (isVexalonOffAir()) return tell('The computer is off. Somebody unplugged it, very gently.');
    return ask(
      isRescue()
        ? think('The screen wakes up. He has left it on for you.')
        : tell('The computer shows a list of songs.'),
      'Read it?',
    );
  },
  sullcomputer2: think('You let it sleep again.'),
  /** Sullimoop's songs, and the ones that he hasn't finished. */
  sullcomputer3: {
    // The lists are split into halves a and b, six titles in each. They are bare titles without a
    // speaker or an asterisk, unlike the dialogue around them, so they need a layout of their own.
    a: () => ['On Tiptoe', 'Rain at Two', 'Waltz for One', 'Sorry (Slow)', 'Sorry (Slower)', 'Fridge in E'],
    b: () => ['Nobody Called', 'Nobody Called II', 'The Far Sofa', 'Snail Overture', 'Under the Rug', 'Oh. Hello.'],
  },
  sullcomputer4: {
    // Has the same shape as sullcomputer3, with two titles in each half, so that both can be shown
    // in the same way. This half never changes, but it is a function like the other one.
    a: () => ['Untitled', 'Untitled, Too'],
    // Read at each call, because the player may come back after hearing the song. Only the good
    // outcome gives it the title Somebody Came In; any other value, also before the song has been
    // played, shows New One (Sorry).
    b: () => [
      SAVE.data.n.state_foundry_swansong === outcome.foundry_swansong.good ? 'Somebody Came In' : 'New One (Sorry)',
      'For Humming',
    ],
  },
};

const neighbor = {
  wendidoor1: () => look('The pink door is locked.', 'The lock says: MADE IN HALCYRA.'),
  wendidoor2: think('The key turns. Somebody kept the lock oiled, from the outside.'),
};

/**
 * Each group has its own prefix, so the order of the spreads makes no difference. Entries can be
 * line arrays, functions or, with sullcomputer3 and sullcomputer4, objects with two functions, and
 * a caller has to know which kind it asks for.
 */
export const ghost = { ...visit, ...touch, ...apology, ...party, ...computer, ...neighbor };
