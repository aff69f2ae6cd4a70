/*
 * Gives Gribb his lines for the story scenes and for the rooms where he can be talked to. Fixed
 * scenes are arrays, and those that depend on how the player has behaved are functions that look
 * at the run when called. The same split holds inside the pagers of sandinter: each pager is
 * created once, as the module loads, so a page that must follow the run is handed over as a
 * function and asks again whenever it is read.
 */
import { haveManyDiedHere, haveMoreFledThanDied, isBrumewickWarned, isKilled } from '#content/common/story/run';
import { pager, world } from '#framework';
import { ask, gribb, think } from '../lines';

/**
 * Builds the finished string by hand, without a face, and returns it in an array of one, so that
 * it fits wherever a list of lines is expected. For gribb1 the word "next." ends up behind the
 * voice code and an asterisk. The helper below it leaves the asterisk out, so the two can't be
 * swapped.
 */
const unseen = (line: string) => [`<25>{#p/without}* ${line}`];
/** Gribb's brother Osbrick, who can be heard from far away. */
const shout = (line: string) => [`<18>{#p/osbricknt}${line}`];

/**
 * Either reason is enough, and this wider test is used by the bridge alone. The other rooms ask
 * for the warning or for one death by itself. If many have died but no warning has gone out, Gribb
 * is curt at the bridge while he still jokes about fog and his crossword elsewhere.
 */
const isFeared = () => isBrumewickWarned() || haveManyDiedHere();
/**
 * Both halves look at the same area and both must hold. The limit is strict: with six left the
 * answer is no, and with five left it is yes, provided that more fled than died. Without the
 * second half, a low count alone would bring on the joke about customers running past.
 */
const isChasedAway = () => world.population_area('w') < 6 && haveMoreFledThanDied('w');

/** Gribb, who gives out tickets for a line of one, and what he has to say wherever he stands. */
export const gribbTalk = {
  // Gribb comes up from behind, in the fog.
  gribb1: unseen('next.'),
  // Wrapped in a function so that the question is put together when the scene is read and not
  // while the module loads. The next two entries are the replies to it: gribb3a has the ticket in
  // hand, and gribb3b has Gribb keep it.
  gribb2: () =>
    ask(gribb(['normal', "number seven. that's you."], ['wink', "take a ticket. you're the line."]), 'Take a ticket?'),
  gribb3a: [...think('The ticket says 7.'), ...gribb(['blink', 'number six was nine years ago. slow day.'])],
  gribb3b: gribb(['normal', "no rush. i'll hold it for you."], ['blink', 'holding things is most of my job.']),
  // The remark about the outlands stands between two fixed parts, and an empty array takes its
  // place when it doesn't apply, so the rest joins up without a gap. It has to come after Gribb's
  // own running, because its "too" refers back to that.
  gribb4: () => [
    ...gribb(
      ['normal', "i'm gribb. you saw somebody run ahead of you."],
      ['wink', 'that was me. i was late for work.'],
    ),
    ...(isChasedAway() ? gribb(['blink', 'half the outlands ran past, too. bought nothing.']) : []),
    ...gribb(
      ['normal', "there's one road to town. my brother guards it."],
      ['normal', 'he catches humans. the last one came while he was at lunch.'],
      ['blink', "that was nine years ago. he hasn't had lunch since."],
      ['wink', 'so do me a favor. let him almost catch you.'],
    ),
  ],
  // To a player whom the people up there won't see again.
  gribb5: gribb(
    ['empty', "that's what you said to them up there, isn't it? next."],
    ['normal', 'they used to come down here on thursdays.'],
    ['blink', "it's thursday."],
    ['normal', 'my brother guards this road. he has never hurt anybody.'],
    ['empty', "don't teach him."],
  ),

  // A plate in the road is the alarm, and nobody has looked after it.
  alarm1: [
    ...shout('GRIBB! WAS THAT THE ALARM?'),
    ...gribb(['normal', 'yep.']),
    ...shout('IT USED TO BE A TRUMPET!'),
    ...gribb(['normal', "it's old stock. i'm selling it at deflated prices."]),
  ],
  alarm2: [
    ...shout('THAT IS NOT FUNNY! WHO IS ON MY ROAD?'),
    ...gribb(['blink', 'a customer.']),
    ...shout('YOU HAVE NEVER HAD A CUSTOMER!'),
    ...gribb(['wink', "that's why i'm taking my time."]),
  ],
  alarm3: [
    ...think('A floor plate sinks under your boot. It makes no sound.'),
    ...gribb(['normal', 'i turned off the alarm. he comes running when he hears it.']),
  ],

  // The child goes on.
  gribb10: gribb(
    ['normal', 'one more thing. when he shouts halt, halt a little.'],
    ['wink', "he's been saving that word for nine years."],
  ),

  /** What Gribb says wherever he stands, room by room. */
  sandinter: {
    s_gribb: pager.create(
      0,
      () =>
        isBrumewickWarned()
          ? gribb(['normal', "the road's that way."])
          : gribb(['normal', "need anything? i've got fog."], ['wink', "it's this season's."]),
      () =>
        isBrumewickWarned() ? gribb(['blink', '...']) : gribb(['normal', 'fog. two for one, today only. every day.']),
      () => (isBrumewickWarned() ? gribb(['blink', '...']) : gribb(['blink', 'still fog.'])),
    ),
    s_osbrick: pager.create(
      0,
      gribb(
        ['normal', "i'm looking after my brother's post. it hasn't run off."],
        ['normal', 'the guard up ahead only sees what moves. so go slow.'],
      ),
      gribb(['wink', "he hasn't seen me since spring. we share a bench."]),
      gribb(['blink', "shh. i'm not here."]),
    ),
    s_dogs: pager.create(
      0,
      () =>
        isKilled('brumewick_vesto')
          ? gribb(['normal', 'i rang the bell for vesto. he always rings back.'], ['empty', "he didn't."])
          : gribb(
              ['normal', "pet the next dog and its neck grows. it doesn't stop."],
              ['blink', "see the dome up there? it's got a dent."],
            ),
      () =>
        isKilled('brumewick_vesto')
          ? gribb(['empty', 'the next one is small. it just wants to be petted.'])
          : gribb(['normal', 'i sold it a scarf once. by the yard.']),
      () => (isKilled('brumewick_vesto') ? gribb(['empty', '...']) : gribb(['wink', 'best day of my career.'])),
    ),
    s_bros: pager.create(
      0,
      () =>
        isBrumewickWarned()
          ? gribb(['normal', "they're a couple, the two up there. just so you know."])
          : gribb(['normal', "nobody's solved my crossword yet."], ['wink', "that's how good it is."]),
      () => gribb(['blink', isBrumewickWarned() ? '...' : "i don't know the answers either."]),
    ),
    s_jenga: pager.create(
      0,
      gribb(['normal', "ten seconds of thinking. that's my whole week."]),
      gribb(['blink', 'i sat on it once. it said four.']),
      gribb(['wink', 'four what? it never says.']),
    ),
    s_bridge: pager.create(
      0,
      () =>
        isFeared()
          ? gribb(['normal', 'end of the bridge.'])
          : gribb(['normal', "end of the bridge. that's my side of it."], ['wink', 'he does danger. i do souvenirs.']),
      () => (isFeared() ? gribb(['blink', '...']) : gribb(['normal', "there's one left. it's a splinter."])),
      () => (isFeared() ? gribb(['blink', '...']) : gribb(['wink', 'careful. it used to be dangerous.'])),
    ),
  },
};
