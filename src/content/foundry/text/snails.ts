// Sullimoop among his snails: what he has to say in the yard, and at the races.
import { haveAllDiedHere, isKilled, isThreatToTessop } from '#content/common/story/run';
import { pager } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { ask, sullimoop } from './lines';

/**
 * A function and not a list, so that it can stand directly as an entry in says.
 */
const silence = () => sullimoop('...');

/** What is on Sullimoop's mind, and what he says about it the first, the second and each further time. */
interface Topic {
  isOn: () => boolean;
  /**
   * The third entry may be missing. sayFor() then passes over the topic for that visit and takes
   * the next one in the list that is on and does have a third entry.
   */
  says: readonly [first: () => string[], second: () => string[], further?: () => string[]];
}

/**
 * Includes the point itself and stays true afterward. Several topics are therefore on at once late
 * in the story, and only their order decides between them.
 */
const since = (point: number) => SAVE.data.n.plot >= point;
const hasCousin = () => SAVE.data.b.a_state_wendimoop;
/** Whether the talent show has been on. Nobody plays with a player of whom Tessop is afraid. */
const wasOnStage = () => !isThreatToTessop() && !isKilled('foundry_nereth');
/**
 * Read anew at each call, so review() and the topic about the show judge by the count at the time
 * of speaking.
 */
const mistakes = () => SAVE.data.n.state_halcyra_talentfails;

/** The latest topic comes first. */
const topics: readonly Topic[] = [
  {
    // Depends on the bag and not on the plot, so it can come and go. Standing first, it outranks
    // all the plot topics for as long as the doll is carried.
    isOn: () => SAVE.storage.inventory.contents.includes('qox_purrla'),
    says: [
      () =>
        sullimoop("You've got the doll with you. I waved.", "Do keep it. It's better off with somebody who has arms."),
      silence,
      silence,
    ],
  },
  {
    isOn: () => since(at.lastShow) && hasCousin(),
    says: [
      () =>
        sullimoop(
          "Hello. It's Sullimoop. I'm happy. I checked, to be sure.",
          'My cousin comes home for supper now. He knocks on his own door.',
          'He bows when he leaves the table.',
          "I clap. It's quite a small noise. He hears it.",
        ),
      () => sullimoop("Please don't stand that close to a show again. I only have these few people."),
      () => sullimoop("I've run out of sad things to say. It's very quiet without them."),
    ],
  },
  {
    // This and the next topic start at the same plot point. The one that also asks for the cousin
    // has to stand first, because the looser test below would otherwise be found every time.
    isOn: () => since(at.operaEnd) && hasCousin(),
    says: [
      () =>
        sullimoop(
          "The evening didn't go the way he'd planned. I'm sorry.",
          'I was glad you were in it. I knew you by your steps.',
        ),
      () => sullimoop('I wonder what happened to him.'),
      () => sullimoop('I wonder.'),
    ],
  },
  {
    isOn: () => since(at.operaEnd),
    says: [
      () => sullimoop('I was happy once, for a moment. It gets farther away every day. I still wave.'),
      () => sullimoop('I wonder what happened to him. The one from the television.'),
      () => sullimoop('I wonder.'),
    ],
  },
  {
    // Has no third entry, so a third visit is answered by a topic further down.
    isOn: () => since(at.cousins) && hasCousin(),
    says: [
      () =>
        sullimoop(
          'I came back to look after the snails.',
          "They hadn't noticed I was gone. I've never felt so at home.",
        ),
      () => [
        "<33>{#p/sullimoop}* You needn't worry about them. They're fine.",
        "<32>* I think. I asked on Monday. They're about to answer.",
      ],
    ],
  },
  {
    isOn: () => since(at.priceShowEnd),
    says: [
      () =>
        sullimoop(
          'I was on television. That was my dream, and it came true.',
          'I can recommend the first half. The part with the dreaming.',
        ),
      () => sullimoop("I hope he's nicer to whoever comes next. They may have a body."),
      silence,
    ],
  },
  {
    // The second and third entries look at the save again when spoken. Without a show there is no
    // review and the third visit is silent, as it is after a show with any mistakes: with 0 he
    // congratulates, with 1 he says nothing.
    isOn: () => since(at.tessop),
    says: [
      () =>
        sullimoop(
          "You were in the city, and now you're here.",
          "So was I. I'm also in my shop. And I never left the yard.",
          'People ask how I get around so much.',
          "I don't. It's just that nobody notices when I'm gone.",
        ),
      () =>
        wasOnStage()
          ? [...sullimoop('I looked for you on the talent show.'), ...review()]
          : sullimoop(
              'I looked for you on the talent show.',
              'There was no show. I watched the place where it would have been.',
            ),
      () =>
        wasOnStage() && mistakes() === 0 ? sullimoop('Congratulations. I said that quite loudly. For me.') : silence(),
    ],
  },
  {
    // Stands below the plot topics, so it is heard only while none of them is on. It must stay
    // above the last topic, which would otherwise hide it.
    isOn: () => haveAllDiedHere(),
    says: [
      () =>
        sullimoop(
          "Hello. This is the snail farm. I'm the only one who works here.",
          "I'm not sure what I work at now.",
          "There were more snails yesterday. They've never been gone that fast.",
          'Maybe the old tortoise took them in.',
          'So it is quiet here, with nobody near.',
        ),
      () => sullimoop("That rhymed. I hadn't meant it to.", 'Maybe it was a song. I should write it down, for nobody.'),
      () => sullimoop('That was all of it.'),
    ],
  },
  {
    // Always on and complete with all three entries, so the search in sayFor() can't come back
    // empty. It has to stay last, since nothing placed after it would ever be found.
    isOn: () => true,
    says: [
      () =>
        sullimoop(
          "Hello. This is the snail farm. I'm the only one who works here.",
          'The snails are more on the artistic side.',
          'We used to have an audience. She brought a chair.',
          'She always read until the finish. She got through whole libraries.',
          "Then she moved away. We've been racing without her ever since.",
        ),
      () =>
        isKilled('wastelands_morvena')
          ? sullimoop(
              'They say she died there, in the Outlands.',
              'I told the snails. They stopped for a minute. It was hard to tell.',
            )
          : sullimoop('She lives in the Outlands now.', "She'll be wondering who won."),
      () => sullimoop("That's all I had. You can listen to the rest. It's silence."),
    ],
  },
];

/**
 * Called only behind wasOnStage(), because a count of 0 would otherwise be praised as a flawless
 * show even if there had been none.
 */
function review(): string[] {
  if (mistakes() === 0)
    return sullimoop('You did nothing wrong. I watched it again, to find something.', 'I think you may be the first.');
  // Zero has already returned, so this covers 1 to 14 mistakes. The fifteenth brings the last
  // answer.
  if (mistakes() < 15)
    return sullimoop(
      'You got most of it right.',
      'And when you got something wrong, you did it in time with the music.',
      "I'd have lain down at the first light.",
    );
  return sullimoop(
    "It didn't go very well.",
    'But you were still there at the end.',
    'I wrote that down. It may be a chorus.',
  );
}

/**
 * Returns a function that searches topics anew at each call, so it follows the plot as it stands.
 * It remembers nothing between calls: sayFor(1) may answer from a topic whose first lines were
 * never heard, if the plot has moved on in between. The says[time] test skips topics without that
 * entry, and the last topic makes both "!" marks hold.
 */
const sayFor = (time: 0 | 1 | 2) => () => topics.find(({ isOn, says }) => says[time] && isOn())!.says[time]!();

/**
 * Every invitation ends in the same question with the same two choices in the same order, so code
 * that reads the choice can treat all of them alike.
 */
const offer = (...lines: string[]) => ask(sullimoop(...lines), 'Race?', 'Race', 'Never mind');

/**
 * Holds only words. The lines that announce 20G or 40G don't change the player's gold, so a new
 * amount has to be changed both here and wherever the race pays it out. Entries that depend on the
 * save or ask a question are functions or pagers, and the rest are fixed lists built at load.
 */
export const snails = {
  moopyard1: pager.create(0, sayFor(0), sayFor(1), sayFor(2)),

  moopsnail1: pager.create(
    0,
    () =>
      offer(
        "There's a race about to start. I only have to find the plug.",
        "The yellow one would be yours. She isn't the fastest. She's the one who listens.",
        "It's 10G. That's for the electricity. They're quite electric.",
      ),
    () => offer("You've thought about it again. So has she."),
  ),
  // Doesn't go through a pager, so it makes the same offer every time instead of having a first
  // and a later version.
  moopsnail1i: () => offer("They've rested. They could go again, if you could."),
  moopsnail2a: sullimoop("That isn't 10G. I can tell by the sound.", 'Race anyway. She has already warmed up.'),
  moopsnail2b: sullimoop("Haaaaaaaah. That was me, telling her. She's taking it well."),
  moopsnail2b0: sullimoop("All right. I'll say it was a tie."),
  moopsnail3: sullimoop(
    'Press [Z] to cheer for her. She stops to listen, and then she goes a bit faster.',
    "One cheer at a time. She can't run while she listens.",
  ),
  moopsnail3i: sullimoop(
    'You can cheer for her at any time. Just let her run in between.',
    "I'm plugging them in now. One of them just noticed.",
  ),

  moopsnail4a: [
    ...sullimoop(
      "She won. She doesn't know where to look. I told her: the wall.",
      "Here's 20G. She wanted you to have it. She has no pockets.",
    ),
    '<32>{#p/human}{#s/equip}* (You got 20G.)',
  ],
  moopsnail4b: [
    ...sullimoop(
      'Oh. That was so close that I looked.',
      'She thinks she won.',
      "I can't tell her. It would take her all week to be sad.",
      'So here is what the winner gets, and the same again for looking pleased.',
    ),
    '<32>{#p/human}{#s/equip}* (You got 40G.)',
  ],
  moopsnail4c: sullimoop(
    "She didn't quite get there.",
    "But it's the farthest she has ever been from home.",
    'You both did what you could.',
    "Next time, tell her early on. And one thing at a time. She can't run while she listens.",
  ),
  moopsnail4d: sullimoop(
    'You cheered so much that she fell over.',
    'I know the feeling. Somebody clapped for me once.',
    'Next time, let one cheer reach her before you start another.',
  ),
  moopsnail4e: sullimoop(
    "She won't look at you. She has gone in and turned around.",
    'It was too many cheers at once. From inside a shell that sounds like weather.',
    "She'll come out. It's usually a Thursday.",
  ),
  moopsnail4f: sullimoop(
    "She's gone.",
    "I don't mean that she ran. She isn't anywhere.",
    "I do that, too, when people shout. She'll be back when it's been quiet for a while.",
  ),
  /** The board over the track. */
  moopsnailX: { a: '3...', b: '2...', c: '1...', d: 'GO, IF YOU LIKE', e: 'FINISH' },
};
