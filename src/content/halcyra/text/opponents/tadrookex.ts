// Tadrookex, a sage who speaks Old Croak, and Sebblore, a knight who has quoted it wrongly for eleven years. It says
// "sit down".
import { status } from '#content/common/text/opponents/company';
import { epiphany } from '#content/common/text/opponents/epiphany';
import { isBereft, isPair } from '../../story';

/**
 * Makes an entry with two versions, one for when isPair() holds and one for when it doesn't. It
 * returns a function instead of a finished page because the choice has to wait until the line is
 * spoken: asked while the module loads, isPair() would fix one answer for good. For example,
 * translateText1 gives "Sit down! Eleven years!" while the pair stands and "At last! Someone with
 * ears!" otherwise. Both versions have to be given even where they don't differ, as in
 * translateText2.
 */
const says = (beside: string, alone: string) => (): string[] => [`<11>{#p/basic}{~}${isPair() ? beside : alone}`];

/**
 * Entries come in two forms, and a reader has to tell them apart. Those that depend on who is
 * still there, such as act_translate, the five translateText entries and mercyStatus, are
 * functions and must be called to get their pages. The others hold their value from the moment the
 * module loads. Separate keys carry the remaining cases, for example act_lesson1, act_lessonAlone
 * and act_lessonGrief, and nothing in here checks that the right one is taken. The stats ATK 14
 * DEF 4 stand in four check texts, and a change to them has to reach each one. The tavrin version
 * of act_check shows no stats at all.
 */
export const tadrookex = {
  name: '* Tadrookex',
  act_check: status({
    tavrin: 'It has all the answers. We have no questions.',
    alone: 'TADROOKEX - ATK 14 DEF 4\n* Has all the answers. They are in Old Croak.',
  }),
  act_check2: ['<32>{#p/story}* TADROOKEX - ATK 14 DEF 4\n* Is down to the last answer.'],
  act_check3: ['<32>{#p/story}* TADROOKEX - ATK 14 DEF 4\n* Has been quoted correctly.'],
  act_check4: ['<32>{#p/story}* TADROOKEX - ATK 14 DEF 4\n* Looks for a second word for your poem.'],

  // Translates the same croak in three ways, depending on who is left. The tests run in order, and
  // the first that holds decides: the pair, then the bereaved sage, then a sage that is alone
  // without being bereft. Both questions are asked anew at each call, so the answer follows the
  // fight.
  act_translate: () => {
    // The first page is the same in all three cases, so it is written once and put at the front of
    // each list. Whatever the outcome, the caller gets exactly two pages.
    const listen = '<32>{#p/human}* (You listen closely and translate out loud.)';
    // Must come first: whenever isPair() is true, isBereft() isn't even asked. This is the only
    // one of the three translations that names the knight, so it needs the knight to be there to
    // hear it.
    if (isPair()) return [listen, '<32>{#p/story}* It isn\'t "attack" at all. It\'s "Sebblore, dear, do sit down."'];
    // Reached only when there is no pair. It splits the sage that has lost its knight from the one
    // that is merely alone. Without this line, a grieving sage would warn about a wet floor.
    if (isBereft()) return [listen, '<32>{#p/story}* "Get up, dear." It isn\'t talking to you.'];
    // What is left when neither test holds. It has no condition of its own, so a new situation
    // added to the story would also land here unless it gets a test further up.
    return [listen, '<32>{#p/story}* "Careful, wet floor." It has been saying that all along.'];
  },
  act_translate2: [
    '<32>{#p/human}* (You translate some more.)',
    '<32>{#p/story}* "And shut the door. There\'s a draft." It doesn\'t get any deeper.',
  ],
  translateText1: says('Sit down! Eleven years!', 'At last! Someone with ears!'),
  translateText2: says('Correct! Even the vowels!', 'Correct! Even the vowels!'),
  translateText3: says('Say it to the knight! Louder!', 'You! Where have you been?'),
  translateText4: says('Yes! Once more, for the knight!', 'I thought it was my accent.'),
  translateText5: says('ATTACK? Who said attack?', 'So that is what I sound like!'),
  translateGrief: ['<11>{#p/basic}{~}Now you listen.'],
  againTalk: ['<11>{#p/basic}{~}You may keep that one.'],

  act_lesson1: [
    '<32>{#p/human}* (You ask for a lesson in Old Croak.)',
    '<32>{#p/story}* The first word is "fly." The second one is "fake fly." The pale ones are fake!',
  ],
  /** Without its knight it has no flies, but frogs. */
  act_lessonAlone: [
    '<32>{#p/human}* (You ask for a lesson in Old Croak.)',
    '<32>{#p/story}* The first word is "frog." The next one is "slowly." The frogs ignore it.',
  ],
  act_lessonGrief: [
    '<32>{#p/human}* (You ask for a lesson in Old Croak.)',
    '<32>{#p/story}* It teaches you the word it keeps calling out. It\'s "Sebblore."',
  ],
  act_lesson2: ['<32>{#p/human}* (You ask for the third word.)', '<32>{#p/story}* It takes an hour. It\'s "and."'],
  lessonTalk: ['<11>{#p/basic}{~}Krrolp. KrrOLP. Good!'],
  act_flirt1: [
    '<32>{#p/human}* (You say its steam smells like old books.)',
    '<32>{#p/story}* Tadrookex begins a poem for you. It has one word so far.',
  ],
  act_flirtGrief: [
    '<32>{#p/human}* (You say its steam smells like old books.)',
    "<32>{#p/story}* Tadrookex doesn't answer. You can hear it simmer.",
  ],
  act_flirt2: ['<32>{#p/human}* (You ask how the poem goes.)', '<32>{#p/story}* "Krolp." It is still the first word.'],
  flirtTalk: ['<11>{#p/basic}{~}Krolp... no. KROLP.'],

  /** Its knight explains each of these, all wrong. */
  idleTalk1: ['<11>{#p/basic}{~}Krolp. KROLP.'],
  idleTalk2: ['<11>{#p/basic}{~}Krolp, krrolp. Krolp!'],
  idleTalk3: ['<11>{#p/basic}{~}Brrolk...'],
  idleTalk4: ['<11>{#p/basic}{~}KROLP! KROLP! KROLP!'],
  /** Once Tadrookex has been understood, it speaks like anybody. */
  plainTalk1: ['<11>{#p/basic}{~}SIT. Sit! Please sit.'],
  plainTalk2: ['<11>{#p/basic}{~}I like you best sitting.'],
  plainTalk3: ['<11>{#p/basic}{~}Your poor knees, dear.'],
  loneTalk1: ['<11>{#p/basic}{~}Is that ME whistling?'],
  loneTalk2: ['<11>{#p/basic}{~}Wise? I was thirsty.'],
  loneTalk3: ['<11>{#p/basic}{~}Careful. Wet floor.'],
  /** Its knight is dead: before it has been understood, and after. */
  callTalk: ['<11>{#p/basic}{~}Krolp? ...Krolp?'],
  griefTalk: ['<11>{#p/basic}{~}It could have sat down.'],

  randStatus1: status({ alone: 'The sage says the same thing again, slower. You could translate it.' }),
  randStatus2: status({ alone: "A tongue peeks in before it strikes. The pale flies can't hurt you." }),
  randStatus3: status({ alone: 'It smells like tea. The tea is the sage.' }),
  loneStatus1: status({ alone: 'The sage talks to the water now. It would love to be translated.' }),
  callStatus: status({ alone: 'The sage keeps calling out the same word. What does it mean? Translate it.' }),
  loneStatus2: status({ alone: 'The pond rises and falls. The lilies have sharp edges.' }),
  // Takes no choice, yet is a function like mercyStatus, so it has to be called. It writes its
  // speaker tag by hand, where the status texts above leave that to status().
  genoStatus1: () => ['<32>{#p/tavrin2}* It is saying something wise. Go on.'],
  // Like the one before it, this gives a fresh one-page list at each call and reads no state. That
  // the player really has asked for a translation is up to the caller.
  genoStatus2: () => ['<32>{#p/tavrin2}* You asked what it means, once. We lost an hour.'],
  // Asks only isBereft(), not isPair(). The second version therefore serves both the sage beside
  // its knight and the sage that is alone but not bereft, and its wording has to fit the two of
  // them. Since the question is asked at the call, a knight lost in the middle of the fight still
  // changes the text.
  mercyStatus: () =>
    isBereft()
      ? ['<32>{#p/story}* Tadrookex lets you pass. It keeps its eyes shut.']
      : ['<32>{#p/story}* Tadrookex has said its piece. It feels eleven years lighter.'],
  hurtStatus: status({ alone: 'The steam comes in short puffs.' }),
  epiphany: epiphany(
    'Krolp. Bye.',
    { bully: 'No more words.', flirt: 'The poem! It rhymes!', befriend: 'You speak it?', hug: 'Watch the steam.' },
    'The last word.',
    'Silence is golden.',
  ),
};
