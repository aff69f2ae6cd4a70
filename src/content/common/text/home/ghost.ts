// Sullimoop lies in for the front door. He begins as an answering machine, runs out of messages, and in the end picks up.
import { SAVE } from '#game/save';
import { isRescue } from '../../story/run';
import { ask, plain, tell, think } from '../lines';

/**
 * Fixes the speaker, so that the talks below pass only their words. The result is a list that can
 * be returned as it is or spread among lines of other speakers. smallTalk, jokes, pickingUp and
 * parts of ghost call this while the module is still loading, so it has to be defined above them;
 * as a const it can't be used any earlier.
 */
const says = plain('sullimoop');
/**
 * Returns a piece of text, not a list, and is meant to stand inside a string given to says. The
 * second tag sets the colour back to white, so the full stop after "a medium" is no longer yellow.
 * The first page of jokes promises the player that the funny part will be yellow, so the colour
 * and that sentence have to change together.
 */
const punchline = (words: string) => `{@fill=#ff0}${words}{@fill=#fff}`;
/**
 * Keeps the question the same on both of the pages in asleep. It takes a list that is already
 * finished, which lets the first of them join Sullimoop's snoring and the double's remark before
 * the question is put.
 */
const offerFloor = (lines: string[]) => ask(lines, 'Lie down next to him?');

/**
 * Whether the player brings along what the archive knew about Sullimoop. In the bleak home they keep it to themselves.
 */
export function hasSecretToTell(): boolean {
  // Read from the save on every call, since the answer changes during a run. Nothing is set here:
  // marking the secret as used is left to others, and until that happens the answer stays true.
  const { c_state_secret4, c_state_secret4_used, ufokinwotm8 } = SAVE.data.b;
  // All three conditions have to hold. With the secret known, not yet used and no bleak home, the
  // result is true. Once c_state_secret4_used is set it is false for good, and the second message
  // then opens with having met in the player's chest.
  return c_state_secret4 && !c_state_secret4_used && !ufokinwotm8;
}

/**
 * Chooses among three openings: the bleak farewell, the plain welcome, and the welcome with the
 * secret added. It stands in messages as a function and is not called there, so the flags are read
 * when the talk begins and not when the module loads. Of the talks in lastmoop1, this is the only
 * one that asks hasSecretToTell, so a secret learned later doesn't come up in the others.
 */
function firstTalk(): string[] {
  // Still a bare string, because it goes through says together with the lines that follow it. The
  // bleak talk and the welcome both open with it, so nothing differs until the second sentence.
  const greeting = "Hello. This is Sullimoop. You've reached the front door.";
  // Tested before anything else, and it ends the function. This talk is a goodbye, so neither the
  // welcome nor the secret may follow it. hasSecretToTell would refuse in this state as well.
  if (SAVE.data.b.ufokinwotm8)
    return says(
      greeting,
      "The real one isn't finished, so I've been standing in for it. Lying down.",
      'Nobody asked me to. I can see that now.',
      "You have a quiet on you. I know most kinds. I haven't heard that one.",
      "It's like when a fridge stops, and you find out it was humming all along.",
      'You keep leaving a gap, as if somebody were about to say what I am.',
      "I'd say it myself. But it wouldn't be the voice you're waiting for.",
      "I'm sorry. You came all this way, and there's a ghost at the end of it.",
      "And I don't think I'm the one you were hoping for.",
      "I'll go now. You'll want to keep the line free.",
    );
  // Kept in a variable because it is used in two ways: as the whole talk, or as the beginning of
  // the longer one.
  const welcome = says(
    greeting,
    "The real one isn't finished, so I'm standing in for it. Lying down.",
    "I don't open. But I'm told I slow down the draft.",
  );
  if (!hasSecretToTell()) return welcome;
  // Three lists are joined in the order of the conversation: Sullimoop invites a message, the
  // player thinks it, and he answers. The last line doesn't go through says, so it has its width
  // and its star written out by hand. It asks the player to hold still, and the lines in lastmoop2
  // to lastmoop5 tell what comes of that, so it should stay at the end.
  return [
    ...welcome,
    ...says('You look like you have a message. You can leave it anywhere.'),
    ...think('You say his best song is somebody coming in.'),
    ...says(
      'Oh. I never played that to anybody. I only thought it, with the sound down.',
      "I could show you where it's from. I'd have to come in, though. Into you, a bit.",
    ),
    "<33>* If that's all right, hold still. You're holding still. Oh. I'll wipe my feet.",
  ];
}

/** The things that Sullimoop has had ready, in case anybody ever called. */
const messages = [
  firstTalk,
  () =>
    says(
      SAVE.data.b.c_state_secret4_used
        ? "Hello. It's Sullimoop. We met in your chest."
        : "Hello. It's Sullimoop again. Nothing has happened since.",
      "I'm calling about the field. You opened it, and I never said anything.",
      'I did say something. But I said it under the engines.',
      'I had been using it, you see. It hummed. A very low E.',
      'I tuned everything to it. All my songs are in the key of staying in.',
      "Then it stopped, and for a week I couldn't find a single note.",
      "Now I tune to a bird. It's different every time. It isn't even sorry.",
      "That was the thank you. It's in there somewhere.",
    ),
  () =>
    SAVE.data.b.a_state_wendimoop
      ? says(
          "Hello. It's Sullimoop, with family news. You can skip this.",
          'Wendimoop comes to supper now. He leaves the robot in the yard.',
          "We don't eat. We sit near some plates.",
          "At first he kept pausing for applause. I didn't know, so I paused too.",
          'We once paused from six until half past nine.',
          "He said, this is the quiet I ran away from. I said, I've kept it for you.",
          "That came out wrong. But he laughed. His own laugh. It's very small.",
          'He has renewed me for another Thursday.',
        )
      : says(
          "Hello. It's Sullimoop, with no family news.",
          'I had a cousin next door. He went out to be looked at.',
          "I brought his door along on the ship. It's still locked. It was awkward to carry.",
          'I watch a lot of television now. Only the one program.',
          'The host has a way of breathing in before he says the word tonight.',
          "Robots don't need to do that.",
          "I'm not saying anything. He has gone to a lot of trouble.",
          'He counts his viewers at the start. He always knows exactly who they are.',
          'When he gets to me, he counts more quietly.',
        ),
  () =>
    says(
      ...(SAVE.data.b.a_state_wendimoop
        ? [
            'Wendimoop says I should get out more. He says it with a gesture.',
            "So I've opened the shop again. It's quite far out. It's behind a hill.",
          ]
        : ['The television says to follow your dream.', "Mine wasn't going anywhere, so I opened the shop there."]),
      "It's the same as in Brumewick, but without the fog. People can see it.",
      "I hadn't planned for that.",
      'On the first day somebody came in and said good morning. I went into the wall.',
      'They waited. They read all the labels. Then they sat down by the wall.',
      'It was one of the six. The one who lets you finish.',
      "I hadn't started, so it took until dark.",
      'Then I said good morning, and they said it had been.',
      "They didn't buy anything. It's my best day so far.",
    ),
  () =>
    says(
      'Hello. This is the door, with the night report.',
      "I don't sleep, so I listen to the house. It knows.",
      "At ten the king goes around trying not to creak. That's the loud part.",
      'At eleven the fridge clears its throat and thinks better of it.',
      'At midnight the roof cools down. It ticks.',
      'At one you get up and tighten something.',
      "It wasn't loose. I can hear when they're loose.",
      'At five past, the king happens to want a glass of water.',
      'You both say you were just going. That takes until half past.',
      atTwo(),
      "From then on it's just breathing. I stay for the whole thing.",
    ),
  () =>
    says(
      "Hello. It's Sullimoop, about the snails. They're fine. It isn't that call.",
      "I let them go when we landed. I said, run. Don't look back.",
      "That was a month ago. They've reached the end of the ramp.",
      'I go and see them off every morning.',
      "It's hard to keep thinking of things to say.",
      "I've done take care, and write soon. Yesterday I did watch out for that leaf.",
      'I used to think goodbyes hurt because they go by so fast.',
      "It isn't that.",
      'One of them has turned around. It may have forgotten something.',
      "Or it's coming to see me. I'll know in the fall. I've tidied up.",
    ),
  () =>
    says(
      "Hello. This is Sullimoop. I gave a concert. You needn't have been there.",
      "I usually play to the wall. We've worked together for years.",
      "But this was outdoors. They haven't put the walls in.",
      'So I had to face somebody. I picked the old tortoise. He looked closed.',
      'In the second song I got a note wrong. One eye opened.',
      'So I got it wrong again, on purpose. The other eye opened.',
      'After that I played whatever his eyebrows did.',
      "I didn't know it goes both ways. I thought you just left it for them.",
      'The wall never did anything like that.',
      "I haven't told the wall.",
    ),
];

/**
 * Fills one slot in the night report, between half past one and the breathing. It must return a
 * single string, not a list, as it is passed to says among the other strings. As a function
 * declaration it can stand below messages, and the report calls it only when it is told, so the
 * flags are those of that moment. Whichever line is chosen, the report has eleven strings.
 */
function atTwo(): string {
  // Tested first, so it also wins in a rescue run. The line leaves only a pause as long as the
  // fall and doesn't name Bimm. The last line of this function, where he falls and talks to the
  // floor, must not be reached with this flag set.
  if (SAVE.data.b.f_state_bimm_betray)
    return "At two there's a rest, about as long as somebody small falling out of bed.";
  if (isRescue()) return 'At two the prince calls out where he is. Everybody says good, without waking.';
  // What remains when neither test applies. There is no further condition, so the report can't end
  // up with a hole at two o'clock.
  return "At two Bimm falls out of bed and tells the floor it's his first time.";
}

/**
 * Nothing in here depends on the save, so the lists are built at once and ghost wraps them in
 * functions later. The first page says that seven things were prepared and that those were all of
 * them. messages has exactly seven entries, so adding or removing one there makes this sentence
 * wrong. The second page answers the first one's remark about the coat, so the two have to stay
 * next to each other.
 */
const smallTalk = [
  says(
    "You keep coming back. I've checked behind me, and there's only outside.",
    'Most people leave one message.',
    'I had seven things prepared, in case anybody ever called. That was them.',
    'From here on it would be just me, going on.',
    "I'm telling you so you can get your coat.",
  ),
  says(
    "You didn't get your coat.",
    "All right. I've heard other people do this. They start with the sky.",
    "It's up again today.",
    'Yesterday some of it came down, in drops.',
    'I thought it was me. I apologized to a whole meadow.',
    "This morning the meadow looked better for it. I've been thinking about that.",
  ),
  says(
    'This is where you would say something, and I would say, no, really.',
    '...',
    'No, really.',
    "You're very good at the gaps. I don't often meet a colleague.",
  ),
  says(
    "Please hold. I'm looking for a subject.",
    'Mm mm mmm. Mm mm mm mmm.',
    "That's the music for holding. I wrote it to help people with giving up.",
    'You are first in line.',
    "You'd be first if there were others, too.",
  ),
];

/** Three jokes, each with what Sullimoop has to say for himself afterward. */
const jokes = [
  says(
    'I have some jokes. I got them from the short skeleton. They were marked down.',
    "I've taken them in a bit, so they fit me.",
    "The funny part will be yellow. That way you needn't guess.",
    'I need a moment. You could arrive again, like an audience.',
  ),
  says(
    "Knock knock. I'll do both parts. I'm the door anyway.",
    "Who's there.",
    'Sullimoop.',
    'Sullimoop who.',
    '...',
    `That's all right.\n* ${punchline('I get that a lot')}.`,
  ),
  says('Some air came out of your nose.', "I'm counting it. Please don't tell me if it's a cold."),
  says(
    'A ghost goes into a shop, to buy a new sheet.',
    'The clerk brings a small. It says nothing to him.',
    'The clerk brings a large. That says nothing to him either.',
    'The clerk brings one more, and it talks to him all night.',
    `It was ${punchline('a medium')}.`,
  ),
  says(
    "It's because that's a size, and also somebody who talks to ghosts.",
    'I was told never to explain them. But it looked so alone out there.',
  ),
  says(
    'Last one. I turned myself in at the lost and found.',
    'They were very nice. I got a tag and a shelf.',
    'Thirty days went by, and nobody came. Well, you know the rule.',
    `${punchline("I'm allowed to keep me")}.`,
  ),
  says(
    "That one wasn't from the skeleton. It really happened, in April.",
    "I'm quite pleased with me. There's hardly any wear.",
  ),
];

/**
 * Three steps that only work in this order. First the tape is nearly full and the call about the
 * sink is erased, then there turns out to be no tape, and then he picks up. The second page refers
 * back to the sink, and the first page of afterward begins with what happens to people who pick
 * up. The lists are fixed, so they are wrapped together with smallTalk and jokes.
 */
const pickingUp = [
  says(
    'Hello. This is Sullimoop. The tape is nearly full.',
    "It has never been nearly full. I didn't know it had another end.",
    "I'll have to erase something, to make room for you.",
    "There's one from forty years ago. A wrong number. They wanted a plumber.",
    'They say, oh, sorry, dear. I used to play it on bad days, for the dear.',
    "There. It's gone. I hope they got their sink fixed.",
  ),
  says(
    'I have to tell you something about the tape.',
    "There isn't one. There's no machine. I do the beep with my mouth.",
    "I've been at home for every call I ever missed. Even the one about the sink.",
    "If you're a recording, nobody can be disappointed until later.",
    'You knew. You could see me. It was nice of you to wait for the beep.',
  ),
  says(
    "I'm going to try picking up. You may want to stand back.",
    'Click.',
    'Hello. Speaking.',
    "It's very roomy. Anything could be said next.",
    "I think I'll stay on for a bit. My edges are shaking, but they do that.",
  ),
];

/**
 * These pages are functions already and go into lastmoop1 without the wrapping that the fixed
 * lists get. Wrapped once more, a page would return a function where lines are expected. The first
 * two need to be functions because they look at the save. The third reads nothing and has the same
 * form only so that the whole list can be spread alike. It ends with Sullimoop saying good night,
 * so it has to come directly before the pretended sleep.
 */
const afterward = [
  () =>
    says(
      'People who pick up get invited to things. Nobody warned me.',
      "It's next door. I thought I'd bring a dish, to be behind.",
      "I only know the one pie. It's mostly the idea of a pie.",
      SAVE.data.b.item_mooppie
        ? 'My last one went home with you. I still dust the place where it was.'
        : 'My last one never left the shop. You may have looked through it.',
      "So I've baked another, with something from here in it. One real plum.",
      "It drops out through the bottom. But for a moment it's a plum pie.",
    ),
  () => {
    // Read once for the whole page, because two places depend on it. The opening and the middle
    // have to agree on whether Wendimoop is the one who asks.
    const { a_state_wendimoop } = SAVE.data.b;
    return says(
      a_state_wendimoop
        ? "Wendimoop asked what I'll do when the real door comes."
        : "I've been wondering what I'll do when the real door comes.",
      "It's going to be good at it. I've seen the hinges.",
      'I thought I might try being a curtain. Or a damp spot.',
      ...(a_state_wendimoop
        ? [
            "He says some people come to a house and aren't any part of it.",
            'They just appear, and everybody is glad. He has had them on the show.',
          ]
        : [
            'Then the king stepped over me with the wash and said to stay for supper.',
            'I said I was the door. He said, after that, then.',
          ]),
      'So I may come by one day with no job. From the outside.',
      "I'd knock. It wouldn't make a sound. You could just check, now and then.",
    );
  },
  () =>
    says(
      "I've said more today than in all of last century. I've gone a bit thin.",
      "I think this is tired. I've always wanted to try it.",
      "Ghosts don't sleep. But I've listened to a lot of it, and I know the words.",
      "First you lie down. I've had that part ready for some time.",
      'Then you say good night, and somebody says it back.',
      'That was a nod. I heard your collar.',
      'Then you stop keeping an ear on things and trust them to go on.',
      "That's the hard part. Somebody else would have to listen to the house.",
      "You're so still. Oh. You're doing it already.",
      "There's some floor next to me. I'm not asking. It's just a fact about the floor.",
      "Good night. This is Sullimoop. I'm in.",
    ),
];

/** Sullimoop's last two talks end with the question that lets the player lie down. */
const asleep = [
  () =>
    offerFloor([
      ...says('Zzz. Zzz.', 'Zzz. And so on.'),
      ...tell('A ghost, pretending to sleep. He left you the side with the rug.'),
    ]),
  () => offerFloor(tell('He is still pretending. He is getting good at it.')),
];

/**
 * Puts the talks in their order and gives them one form. lastmoop1 holds 26 functions: 7 messages,
 * then 4 of small talk, 7 of jokes and 3 of picking up, all 14 wrapped by the map, then 3 from
 * afterward and 2 from asleep. Counting from 0, the first joke page is number 11 and the sleep
 * begins at 24. An entry added in an earlier group moves all the later ones. The other keys hold
 * finished lists, not functions, so they can't react to the save.
 */
export const ghost = {
  /** One for each time that Sullimoop is spoken to. */
  lastmoop1: [
    ...messages,
    ...[...smallTalk, ...jokes, ...pickingUp].map(lines => () => lines),
    ...afterward,
    ...asleep,
  ],

  // Sullimoop has been told his secret, and listens with the player's ears.
  lastmoop2: says(
    "Hello. This is Sullimoop. I'm calling from inside.",
    "Please don't look for me. You'd hurt your eyes.",
  ),
  lastmoop3: [
    ...think('Your boots feel shared.', 'You hear the house. Every hinge.'),
    ...says(
      'This is how I was, before I had an outside. Just the listening.',
      "I did it in somebody's hall, on Corrow. I don't think they knew.",
      'Every evening there was a latch. Then one boot, and the other boot.',
      "Then the ferry came. I've been trying to get the boots right ever since.",
      "Wait. That's them. One, and the other. One, and the other. They don't stop.",
      "Oh. It's your heart.",
      'You have somebody coming in all the time.',
    ),
  ],
  lastmoop4: says(
    "I'd like to hear a few more, if they're going anyway.",
    "When you want yourself back, just move. Any direction. I'll fall out.",
  ),
  lastmoop5: says(
    "Hello. I'm out. I've left everything as it was.",
    'I had the second boot coming in too late. All those years. It comes right after.',
    "I didn't record it. I know where it lives.",
  ),
};
