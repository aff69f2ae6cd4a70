// Fexa, the guard dog, reports on herself. She goes by a list, and nobody has ever turned up for the last line of it.
import { flirtCount, isTavrinAlong } from '#content/common/story/run';
import { status } from '#content/common/text/opponents/company';
import { battler } from '#framework';
import type { Notes } from '../../battles/opponents/fexa';
import { fexacon } from '../../story';

/** A line for each stage of Fexa's list. */
interface Progress {
  /** Once blows have cost her half of her HP. The pat makes up for them. */
  struck?: string;
  /** After the pat. */
  petted?: string;
  /** After the walk, which comes after the bath. */
  walked?: string;
  /**
   * Shown once the bath is done, as long as no later stage that is also reached has a line of its
   * own. In turnStatus3 even a finished walk ends up here, because that entry has no walked line.
   */
  washed?: string;
  /**
   * The one line that can't be left out. It serves a player who has done nothing, and also one
   * whose stage has no line in this entry, so progress has a string to return in either case.
   */
  missed: string;
}

/**
 * Reads the vars of the first entry in battler.volatile anew with each call, so the answer follows
 * the fight. Without an entry, or without vars, it gives an empty object instead of failing. The
 * cast checks nothing, and any field may be undefined, so callers have to treat a missing one as
 * not done yet.
 */
const notes = (): Partial<Notes> => (battler.volatile[0]?.vars ?? {}) as Partial<Notes>;

/**
 * Looks at all entries, not just at the first one as notes does, and is false when there are none.
 * Exactly half doesn't count: with 20 HP in opponent.hp, 9 left is struck and 10 is not.
 */
const isStruck = () => battler.volatile.some(({ hp, opponent }) => hp < opponent.hp / 2);

/**
 * Picks the line for the furthest stage that is both reached and written. The stages are tried
 * from the end of the list backwards, since bathe stays relevant after the walk and would hide the
 * later lines if it were asked first.
 */
function progress({ missed, petted, struck, walked, washed }: Progress): string {
  const { bathe, pet, walk } = notes();
  // Comes before the stages, so in turnTalk6 a Fexa who has had her walk but is badly hurt speaks
  // of the hurt. A pat switches this off. The entries made with see give no struck line, so her HP
  // doesn't change those through here.
  if (struck && !pet && isStruck()) return struck;
  // A reached stage without a line gives undefined, and ?? moves on to the one before. In
  // turnStatus9, after bath, walk and pat, there is no petted line, so walked is shown. In
  // turnStatus7, after the bath alone, neither walked nor washed can answer, and it is missed.
  return (pet ? petted : undefined) ?? (walk ? walked : undefined) ?? (bathe ? washed : undefined) ?? missed;
}

/** Whether Fexa smells Tavrin on the player, or friends whom they have killed. */
const isGrim = () => isTavrinAlong() || fexacon();

/** What Fexa says and does with a player whom she can't trust. */
const grimTalks = [
  'Guard Fexa smells friends on you.',
  'They used to bring treats.',
  "Guard Fexa isn't shaking.",
  'Nobody else comes by here.',
  'Guard Fexa barked. Nobody came.',
  "Guard Fexa won't count to ten today.",
];
/**
 * Shown when fexacon() holds, whereas grimTalks also serves when Tavrin is along. With Tavrin and
 * no fexacon(), she therefore speaks grimly while the status still follows her list.
 */
const grimSights = [
  "There's only one thing left on Fexa's list. She has underlined it.",
  'Fexa stays between you and the door. Her tail hardly moves.',
  'Fexa listens for the others. She gives them time.',
];

/** One after the other, from the first turn on, and then from the beginning. */
function inTurn(lines: readonly string[]): string {
  // With no count noted yet, this is turn 1 and gives the first line. The count has to start at 1:
  // ?? would keep a 0, and the index would become -1, where there is no line.
  const turn = notes().turns ?? 1;
  // Turns count from 1 and the array from 0, hence the subtraction. With the six grimTalks, turn 6
  // takes index 5 and turn 7 is back at 0; with the three grimSights, turn 4 is. Lines can be
  // added freely, but an empty list would have nothing to return.
  return lines[(turn - 1) % lines.length];
}

/**
 * Gives back a function, so that company, deeds and HP are looked at when she speaks and not when
 * the module loads. Grim lines win over every stage, even struck. Their place in the row comes
 * from notes().turns and not from the number in the key, so turnTalk3 has no grim line of its own.
 */
const report = (usual: Progress) => (): string[] => [
  `<14>{#p/basic}{~}${isGrim() ? inTurn(grimTalks) : progress(usual)}`,
];
/**
 * Works like report, with the story voice and a narrower test: fexacon() alone, without asking for
 * Tavrin.
 */
const see = (usual: Progress) => (): string[] => [
  `<32>{#p/story}* ${fexacon() ? inTurn(grimSights) : progress(usual)}`,
];

/**
 * Shared by the pats that come too early, too late, out of order or from the wrong hand. The
 * attempt looks the same each time, and her answer tells the player which it was.
 */
const reach = '(You reach out.)';
/**
 * Makes one entry for the deed and one for each answer, in that order, so petText has two. The
 * deed brings its own brackets. The array is built at once: a text that depends on the run must
 * call this inside a function, as act_flirt and fetchText do.
 */
const tells = (deed: string, ...answers: string[]) => [
  `<32>{#p/human}* ${deed}`,
  ...answers.map(answer => `<32>{#p/story}* ${answer}`),
];

/**
 * Plain arrays stand here next to functions that are to be called when the text is due. The number
 * in a turnStatus or turnTalk key stands for a turn, and progress then chooses within that entry.
 * The order of the list is written out in act_check and repeated in other texts: seven lines in
 * status1, the bath as the third in batheTextEarly, the walk after it, the pat last. Whoever
 * changes the list has to change those too.
 */
export const fexa = {
  name: '* Fexa',
  act_check: [
    '<32>{#p/story}* FEXA - ATK 12 DEF 0\n* A guard dog who goes by a list.',
    '<32>{#p/story}* It says: guard, guard, bath, walk, guard, guard, pat.',
  ],

  status1: status({
    tavrin: 'A dog with a list. We are not on it. Yet.',
    alone: 'Guard Fexa sits at attention. The list behind her sash has seven lines.',
  }),
  turnStatus1: ['<32>{#p/story}* Fexa has checked off the first line of her list. It said: guard.'],
  turnStatus2: see({ missed: "Next on Fexa's list: a bath. She looks at the steam, and then at you." }),
  turnStatus3: see({
    washed: "Next on Fexa's list: a walk. She smells like soap and can hardly sit still.",
    missed: 'Fexa has crossed out the bath. Nobody walks a dog who smells like that.',
  }),
  turnStatus4: see({
    washed: "There's still time for that walk. Fexa's tail has already left.",
    missed: 'Fexa has an itch. She sits still, and saves it for her report.',
  }),
  turnStatus5: see({
    walked: 'Fexa is on guard again. She does it more gently now.',
    washed: 'Fexa went for the walk alone. It was a short one.',
    missed: 'Half of the list is crossed out. Fexa is getting tired of it.',
  }),
  turnStatus6: see({
    walked: 'One more line that says: guard. Fexa likes the one below it better.',
    missed: "Fexa ran much farther than she had to. She can't keep that up.",
  }),
  turnStatus7: see({
    walked: "Last on Fexa's list: a pat. The ink is very old.",
    missed: "Fexa is out of breath. She guards what's left of it.",
  }),
  turnStatus8: see({
    walked: 'The pat is due. Fexa holds her head very still.',
    missed: 'Fexa is so tired that she has asked the wall to keep a lookout.',
  }),
  turnStatus9: see({
    walked: "There's still time for that pat. Fexa's head is right here, as if by accident.",
    missed: 'Fexa has to sit down. She is sitting already.',
  }),
  turnStatus10: see({
    petted: "Fexa's list is done. She has never seen the end of it before.",
    missed: "Fexa's tail is still. There's nothing left on the list that she can do alone.",
  }),
  hurtStatus: status({
    tavrin: 'She is hurt, and sits up straight. Such discipline.',
    alone: 'Guard Fexa reports a wound. She reports it very quietly.',
  }),

  turnTalk1: report({ missed: 'Guard Fexa saw a child. Halt, child!' }),
  turnTalk2: report({ missed: "Guard Fexa found a smell. It's hers now." }),
  turnTalk3: report({
    washed: 'Guard Fexa is clean. Who did this?',
    missed: 'Guard Fexa has an itch. It will talk.',
  }),
  turnTalk4: report({
    struck: "Guard Fexa was hit. It isn't on her list.",
    washed: 'Guard Fexa thinks of the door. A hint.',
    missed: 'The itch denies everything.',
  }),
  turnTalk5: report({
    walked: 'Guard Fexa has friends. One. You.',
    washed: 'Guard Fexa walked alone. As usual.',
    missed: 'Guard Fexa saw a shadow. Hers.',
  }),
  turnTalk6: report({
    struck: 'Guard Fexa hurts. She stays.',
    walked: 'Guard Fexa has backup. It is short.',
    missed: 'The shadow ran. So did Guard Fexa.',
  }),
  turnTalk7: report({
    walked: 'One line left. Guard Fexa is calm. CALM!',
    missed: "Guard Fexa isn't tired. Her legs are.",
  }),
  turnTalk8: report({
    struck: 'You hit Guard Fexa. She asks why.',
    walked: 'Guard Fexa has a head. Here it is.',
    missed: 'Guard Fexa is awake. Mostly.',
  }),
  turnTalk9: report({
    walked: 'The head is still here.',
    missed: 'What was Guard Fexa guarding?',
  }),
  turnTalk10: report({
    petted: 'Guard Fexa reports: a warm hand.',
    missed: 'Guard Fexa gives up. She will say so.',
  }),
  turnTalk11: report({
    petted: 'What do dogs do when the list is done?',
    missed: 'You can go. Nobody saw. She saw.',
  }),

  batheText: tells('(You catch some steam on your sleeve and wash her.)', 'She reports on her ears. Both are present.'),
  batheTextEarly: tells('(You offer her a bath.)', 'Not yet, says her list. The bath comes third.'),
  batheTextGeno: tells('(You hold out a sleeve.)', "She smells who's on it and growls."),
  batheTextLate: tells('(You offer her a bath.)', "That line is crossed out. She can't read backwards."),
  batheTextPost: tells('(You offer her a bath.)', "She's had one. She lets you smell."),

  walkText: tells(
    '(You walk with her, to the end of the corridor and back.)',
    'She introduces you to three pipes. Nobody has ever come with her before.',
  ),
  walkTextEarly: tells(
    '(You ask her for a walk.)',
    'She asks if you have read the list. The walk comes after the bath.',
  ),
  walkTextGeno: tells('(You ask her for a walk.)', 'She stays between you and the door.'),
  walkTextLate1: tells('(You ask her for a walk.)', 'She just went. She went alone, and guarded herself.'),
  walkTextLate2: tells('(You ask her for a walk.)', 'The walk comes after the bath, and there was no bath.'),
  walkTextPost: tells('(You ask her for a walk.)', "Once a day, says the list. Her tail says it's wrong."),
  walkTextSus: tells('(You ask her for a walk.)', 'By now the list smells, too. The bath should have come first.'),

  petText: tells('(You pet her.)', "Nobody's ever come this far down the list. Fexa has forgotten where her pen is."),
  petTextEarly: tells(reach, 'She has waited for that the longest. The pat comes last.'),
  petTextGeno: tells(reach, 'She looks at the hand. She has heard about it.'),
  petTextLate: tells(reach, "She lets you. It isn't on the list anymore, but she lets you."),
  petTextSus: tells(reach, 'She would love to. But that line comes after the walk.'),
  petTextPost1: tells('(You pet her.)', 'The list needs one more line, she says. It should say: pat.'),
  petTextPost2: tells('(You pet her.)', 'Make that two lines, she says, to be safe.'),
  petTextPost3: tells('(You pet her.)', "The list is full. She says she'll remember the rest."),
  petTextPost4: tells('(You pet her.)', 'Her tail has left its post.'),
  petTextPost5: tells('(You pet her.)', 'Somewhere a door is open, and nobody guards it.'),
  petTextPost6: tells('(You pet her.)', "She counts the pats. She's at five again."),
  petTextPost7: tells('(You pet her.)', 'She counts to five.'),
  petTalkPost: ['<14>{#p/basic}{~}Guard Fexa has nothing to report!'],

  // A function, because the company and the number of flirts can change between two calls. The two
  // flirts after it are fixed and ask for neither.
  act_flirt: () => {
    // Said in all three outcomes, so the player learns from the answer alone what made the
    // difference.
    const deed = '(You say the sash suits her.)';
    // Asked before the count, so no amount of practice helps with a Fexa who is on her guard.
    if (isGrim()) return tells(deed, "She doesn't hear it. Her ears are on the door.");
    // At a count of 9 she still sends the player off to practice; from 10 on she takes the
    // compliment.
    return flirtCount() < 10
      ? tells(deed, 'Guard Fexa has heard worse. She has heard better, too. Go practice.')
      : tells(deed, 'She reports a compliment. She asks you to spell it.');
  },
  act_flirt2: tells(
    '(You say this corridor was dark before she came.)',
    "She guards you from the front now. That's where the sash is.",
  ),
  act_flirt3: tells(
    "(You ask if there's room for you on the list.)",
    "It's full, she says. She would start a new one, just for you.",
  ),
  flirtStatus: ['<32>{#p/story}* Fexa knows her own report by heart. She likes the part with the sash.'],
  flirtStatusAccept: ['<32>{#p/story}* Fexa would like to hear that again. She has two ears.'],
  flirtStatusReject: ['<32>{#p/story}* Fexa would have liked that better an hour ago.'],

  // Asks for Tavrin alone and not for isGrim, so fexacon() changes nothing here. In both versions
  // she ends up on the player's foot, and fetchStatus counts on that.
  fetchText: () =>
    isTavrinAlong()
      ? tells('(You throw the spanner.)', 'She brings it back and sits down on your foot. She was told to hold you.')
      : tells(
          '(You throw the spanner.)',
          "It isn't on her list! She has it, she's back, and she's sitting on your foot.",
        ),
  fetchStatus: ['<32>{#p/story}* Fexa guards the spanner. It was on your foot, so she guards that, too.'],
  fetchTextEpic: tells('(You throw the spanner.)', 'It was never on the list. She fetches it anyway.'),
  fetchTextGarb: tells('(You throw the spanner.)', 'She watches it land. She reports a landing.'),
};
