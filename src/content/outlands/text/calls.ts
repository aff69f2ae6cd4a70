/*
 * Holds what is heard on the phone, from the calls on the way to Morvena to those made once they
 * have parted. The later calls are looked up by room: the regions are spread into one table, so a
 * room named in two of them takes the lines of the later one, and _taxi, added last, would win
 * over both. Only the Halcyra calls are wrapped, which pairs each room's lines with the shared
 * news in a pager. Those pagers are made once, as the module loads, not at each call.
 */
import { heardBefore } from '#content/common/text/heard';
import type { Provider } from '#engine/core';
import { pager } from '#framework';
import { isEstranged, isMorvenaGrave } from '../story/morvena';
import { brumewickCalls } from './calls/brumewick';
import { citadelCalls } from './calls/citadel';
import { foundryCalls } from './calls/foundry';
import { halcyraCalls } from './calls/halcyra';
import { halcyraNews } from './calls/news';
import { outlandsCalls } from './calls/outlands';
import { morvena } from './lines';

/** Who calls again from the same room hears what else Morvena has on her mind, and then of the room again. */
const withNews = (calls: Record<string, Provider<string[]>>): typeof calls =>
  Object.fromEntries(Object.entries(calls).map(([room, lines]) => [room, pager.create(1, lines, halcyraNews)]));

/** Morvena's answer, by the room in which she is called. A child who calls her has parted from her well. */
const c_call_morvena: Record<string, Provider<string[]>> = {
  ...outlandsCalls,
  ...brumewickCalls,
  ...foundryCalls,
  ...withNews(halcyraCalls),
  ...citadelCalls,
  _taxi: morvena(
    ['XD', "You're on the water! Put your hand in it for me."],
    ['dreamworks', 'Is it cold? Then take it out again.'],
  ),
};

/**
 * The first group names the choices, the second holds the answers, and the numbered answers are
 * not chosen here: whoever uses them has to count the calls and know the mood. The shapes differ,
 * too. "hello" is a list of four whole messages, from which one must be picked, while helloX and
 * helloSad are one message each, and the insults are functions. In the extra calls the choice is
 * made inside: their pages are functions, so the mood is not fixed at loading. The pages of the
 * late call alternate between two tests, grave and estranged, so a child who is only one of these
 * can hear both tones in turn.
 */
export const calls = {
  c_name_outlands: {
    hello: 'Say Hello',
    about: 'About Yourself',
    mom: 'Call Her "Mom"',
    flirt: 'Flirt',
    insult: 'Insult',
    morvena: 'Morvena',
    puzzle: 'Puzzle Help',
  },

  // On the way to Morvena. She has something in the oven that nobody is to know of.
  c_call_outlands: {
    hello: [
      morvena(
        ['XD', 'You pressed the button! I was stirring something.'],
        ['XD', 'Never mind what.'],
        ['compassionSmile', 'Did you need anything? No. You just called to call. How sensible.'],
      ),
      morvena(['smallXD', 'Hello again. I have flour on my fingers.'], ['smallXD', "You're talking to my elbow."]),
      morvena(
        ['compassionSmile', 'I told the kettle about you. It whistled.'],
        ['dreamworks', "Now it's boiling over. It can't keep anything to itself."],
      ),
      morvena(['sincere', 'Hello, traveler.'], ['compassionSmile', "There. That's what it's for."]),
    ],
    helloX: morvena(
      ['straightUp', '{#v/1}Yes. I am here.'],
      ['straightUp', '{#v/1}I pick up when it rings. That is all it means.'],
    ),

    /** To a child whom Morvena has seen kill. */
    helloSad: morvena(
      ['lowConcern', '{#v/1}Yes. I am here.'],
      ['straightUp', '{#v/1}Is everybody well where you are? Say yes.'],
    ),

    about1: morvena(
      ['shock', 'About me? I look after the place. I read. I own one good apron.'],
      ['lowConcern', 'Before that I had more chairs to dust.'],
      ['dreamworks', 'So many questions! I must see to the oven.'],
    ),
    about2: morvena(
      ['compassionSmile', "There isn't any more. You've had all of it."],
      ['dreamworks', 'I shall have to go and do something, so you can ask again.'],
    ),
    about3: morvena(['straightUp', "{#v/1}You have made up your mind about me. I won't interrupt it."]),

    mom1: morvena(
      ['shock', '...'],
      ['sincere', "It's such a short word. I'd forgotten how far it carries."],
      ['cryLaugh', "Excuse me. Something is boiling over. It isn't the pot."],
    ),
    mom2: morvena(
      ['sincere', 'You said it again! The first one is still warm.'],
      ['compassionSmile', "Don't use it all up. I should like some for later."],
    ),
    // After a compliment.
    mom3: morvena(
      ['WTF2', 'A moment ago I had splendid horns. And now I am Mom?'],
      ['dreamworks', 'I think that will do. I must sit down with a cookie.'],
    ),
    mom4: morvena(['sad', "{#v/1}That isn't a word to put on afterward, like a bandage."]),

    flirt1: morvena(
      ['blush', "My horns? They're only horns. They do go with everything, it's true."],
      ['dreamworks', 'I must go and tell the mirror.'],
    ),
    flirt2: morvena(
      ['XD', "Twice in one day! I've changed my apron for you."],
      ['XD', "It's the same one, inside out."],
    ),
    // After that word.
    flirt3: morvena(
      ['WTF', 'First I am Mom, and then I have eyes like teaspoons.'],
      ['sus', 'I have to look something up.'],
    ),
    flirt4: morvena(['straightUp', '{#v/1}Most people start with the compliment.']),

    // The rude one has also hit a dummy and sighed at a riddle.
    insult1: (rude: boolean): string[] =>
      rude
        ? morvena(
            ['straightUp', '{#v/1}I see.'],
            ['straightUp', '{#v/1}The dummy got the same from you. He took it lying down.'],
          )
        : morvena(
            ['shock', 'Oh!'],
            ['compassionSmile', 'Did you stub your toe? People say such things.'],
            ['compassionSmile', 'Put it up on something soft.'],
          ),
    // The caller decides what counts as rude; nothing is read from the save here. The second
    // insult leans on the first, so the flag should not drop between them: insult1(true) followed
    // by insult2(false) would deny a toe that nobody has mentioned. The other way around still
    // reads well, since insult1(false) followed by insult2(true) only says that both were clear.
    // Unlike the first time, the milder answer carries the {#v/1} mark as well, so neither version
    // goes back to the usual manner.
    insult2: (rude: boolean): string[] =>
      rude
        ? morvena(
            ['sad', '{#v/1}That was quite clear. So was the first.'],
            ['straightUp', '{#v/1}I shall set one place tonight. Guess whose.'],
          )
        : morvena(
            ['lowConcern', '{#v/1}That was not a toe.'],
            ['straightUp', '{#v/1}I am going to knead something now. For a long time.'],
          ),

    puzzle1: morvena(
      ['straightUp', 'Does it have a switch?'],
      ['straightUp', 'It shows you a row of lights, and you walk the row.'],
      ['compassionSmile', 'If the floor shows a cross, wait. If it shows feet, walk.'],
      ['dreamworks', "I can hear it laughing. No, that's my timer."],
    ),
    puzzle2: morvena(
      ['straightUp', '{#v/1}There is a switch. It will show you as many times as you like.'],
      ['lowConcern', '{#v/1}It is more patient than I am today.'],
    ),
    puzzle3: morvena(
      ['dreamworks', "Have you tried hitting it? No? Then we're getting somewhere."],
      ['straightUp', 'Let it show you the lights, and walk where they were.'],
      ['straightUp', 'If the floor shows you feet, use yours.'],
    ),
  },

  c_call_morvena,

  c_call_morvena_extra: {
    // Tavrin has Morvena's heart, and her calls.
    c_call_tavrin: heardBefore(
      'ga_tavrinCall',
      [
        ['focusSide', 'The caretaker is out, $(name).'],
        ['furrow', 'Do not let it ring again. It... it goes right through us.'],
      ],
      [['focusSide', 'Still out.']],
      [['smirkHappy', '...']],
    ),
    // Morvena has come to fetch the child.
    c_call_morvena_early: () =>
      isEstranged()
        ? morvena(['straightUp', '{#v/1}I am on the doorstep. You can say it from there.'])
        : morvena(['dreamworks', 'I can see you from here, traveler. Legs are quicker.']),
    // Morvena sits in her chair.
    c_call_morvena_late: pager.create(
      0,
      () =>
        isMorvenaGrave()
          ? morvena(['straightUp', '{#v/1}I am in my chair. You know the way.'])
          : morvena(
              ['smallXD', 'How small you sound in there! I like you better life-size.'],
              ['compassionSmile', "I'm in my chair, by the fire. It's a short walk from anywhere."],
            ),
      () =>
        isEstranged()
          ? morvena(['straightUp', '{#v/1}Still in my chair. Still cross. Supper is at six.'])
          : morvena(['dreamworks', "I ran to the phone, and now I've lost my page again."]),
      () =>
        isMorvenaGrave()
          ? morvena(['straightUp', '{#v/1}Yes. I picked up. I always will.'])
          : morvena(['XD', 'Shall we both shout? I can hear you through the wall.']),
      () =>
        isEstranged()
          ? morvena(['straightUp', '{#v/1}Yes?'])
          : morvena(['sincere', "Come here and tell me. I've put the book down."]),
    ),
  },
};
