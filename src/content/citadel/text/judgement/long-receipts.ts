// What Gribb says to a player who has killed. He doesn't raise his voice, and he doesn't let them off.
import { isKilled } from '#content/common/story/run';
import { ask } from '#content/common/text/lines';
import { judge } from './lines';

/**
 * Two shapes stand side by side: `jspeech4` and `jspeech5a` are finished lines, while `jspeech5b1`
 * is a function that needs an argument. Whoever plays them has to tell the two apart. The words of
 * the first two fit any killing, and so nothing is looked up for them.
 */
const firstTime = {
  /** The player reads, and Gribb says nothing for a while. */
  jspeech4: judge('here. read yours first, before i say anything.', "take your time. i'll wait."),
  jspeech5a: judge('done? i read it twice.', "somebody on it isn't anywhere else anymore."),
  // Called when the speech is due, so that `isKilled` sees the run as it stands. With Osbrick
  // dead, Gribb has put the plate back himself; otherwise it is somebody else's table. Only that
  // one sentence changes, and its place among the eight stays the same. `byWindows` adds a ninth
  // at the end. If it is false, an empty list is spread, which adds nothing, and the result is
  // still one flat list.
  jspeech5b1: (byWindows: boolean) => [
    ...judge(
      'they hit you, too. i know. it hurt.',
      'where we come from, you show strangers what you can do.',
      "it's how we say hello. it's easy to get wrong.",
      "i'm not here to call you names. i just read what's on the paper.",
      isKilled('brumewick_osbrick')
        ? 'but i set the table tonight, and counted, and put a plate back.'
        : 'but somebody is setting a table tonight, and counting, and putting a plate back.',
      "you can't bring anybody back. you can stop here. that's still worth a lot.",
      "the king is behind the next doors. he'll ask you to stay.",
      'before you answer, think of everybody who would have liked to stay.',
    ),
    ...(byWindows ? judge('keep to the windows when you go. it gets dark back here.') : []),
  ],
};

/** The second time it's Gribb who asks. */
const question = {
  // Brings its own two answers, where the questions at home leave them to `ask`. 'Mine' belongs
  // with the texts whose names end in `a`, 'Not mine' with those ending in `b`: first
  // `jspeech5b3a` or `jspeech5b3b`, later one of the verdicts. Those refer back to the answer
  // ("you said it's your receipt"), so the letter has to be remembered from here until the verdict
  // is read. The choice itself is not stored here.
  jspeech5b2: () =>
    ask(
      judge("last time i did the talking. now i've got a question.", 'whose receipt is this?'),
      'Whose is it?',
      'Mine',
      'Not mine',
    ),
  jspeech5b3a: judge('ok.', 'most people leave that box blank.'),
  jspeech5b3b: judge("huh. it's got your name on it.", "i'll leave it here. in case you come back for it."),
  jspeech5b3c: judge("there's one more thing on it. i'd rather not have music for that."),
};

/** What weighs most on the paper; for a player who calls it theirs, and for one who doesn't. */
const verdicts = {
  jspeech5b4a: judge(
    'my brother is on here.',
    'he cooked for two that evening. the second plate was yours.',
    "you said it's your receipt. so i'll tell you one thing about him.",
    'he thought you would come back and apologize. he had a form ready.',
  ),
  jspeech5b4b: judge('my brother is on here.', "you can say it isn't yours. he'd have believed you.", "i'm not him."),
  jspeech5b5a: judge(
    'the caretaker from the outlands is on here. right at the top.',
    'she met you when you landed. she gave you a bed.',
    "you've said it's yours. then keep her bed made. somebody has to.",
  ),
  jspeech5b5b: judge(
    'the caretaker from the outlands is on here. right at the top.',
    'she gave you a bed. if this paper belongs to nobody, so does the bed.',
  ),
  jspeech5b6a: judge(
    'thirty names, at least. i read them out loud last night.',
    'it took a while. nobody knocked on the wall to complain.',
    "you said they're yours. learn them. that's all i'd ask.",
  ),
  jspeech5b6b: judge(
    'thirty names, at least. i read them out loud last night.',
    "you say they aren't yours. then nobody has them now but me.",
  ),
  jspeech5b7a: judge(
    'the captain is on here.',
    'she wrote a song about you. it was missing the last verse.',
    "you said it's yours. so it's you who knows how it ends.",
  ),
  jspeech5b7b: judge(
    'the captain is on here.',
    'she wrote a song about you for years. she got everything right but you.',
  ),
  jspeech5b8a: judge(
    'the scientist locked herself in when you came.',
    "that was a good place to stop. the list doesn't stop there.",
    "you've said it's yours. say it to her, if you can. she's not far.",
  ),
  jspeech5b8b: judge(
    'the scientist locked herself in when you came.',
    "the list doesn't stop there. it didn't write itself.",
  ),
  jspeech5b9a: judge(
    'more than one name. fewer than there could be.',
    "so sometimes you put the spanner down. i don't know what made you.",
    "find out. you'll need it again.",
  ),
  jspeech5b9b: judge(
    'more than one name. fewer than there could be.',
    "somebody put the spanner down, too. so that wasn't you, either.",
  ),
  jspeech5b10a: judge(
    'one name.',
    'everybody else who met you went home.',
    "it doesn't cancel out. i've tried, on paper. but it's on here, too.",
  ),
  jspeech5b10b: judge('one name.', "when it's just one, people say it was an accident. you could have said that."),
};

/** From the third time on there is no music, and a single remark on how far it has gone. */
const remarks = {
  jspeech6a: judge("we don't need the music.", "i'll just read you your lv."),
  jspeech6b1: judge("two. that's a small number. it was smaller before you came."),
  jspeech6b2: judge('three. i can still read your receipt in one breath.'),
  jspeech6b3: judge("four. you didn't jump when i stepped out. you're getting used to this."),
  jspeech6b4: judge('five. the bar moved a chair up to the attic.'),
  jspeech6b5: judge('six. that many guests stayed with the king. he still knows what they liked for breakfast.'),
  jspeech6b6: judge('seven. the king has been waiting for a seventh. he meant a guest.'),
  jspeech6b7: judge("eight. you're going through them all, aren't you? to hear what i say."),
  jspeech6b8: judge("nine. then i'll say less."),
  jspeech6b9: judge('ten.'),
  jspeech6b10: judge("eleven. i had something for eleven. it was funny. i'm keeping it."),
  jspeech6b11: judge('twelve. people wave at you from farther away now. have you noticed?'),
  jspeech6b12: judge("thirteen. if you're doing this for me, i'd have been happy with a postcard."),
  jspeech6b13: judge("fourteen. one more, and there's nothing to read out. you'd just walk past me."),
  jspeech6c: judge("you've heard this one. go on through."),
};

/** The player has walked past Gribb. */
const past = {
  jspeech10a: judge('stop there.'),
  jspeech10b: judge("i won't read it to you."),
  jspeech10c: judge('i used to think somebody would come and take it back.', 'there is no returns desk for people.'),
  jspeech10d: judge("the king is behind the last door. he's made tea."),
};

/**
 * One flat table, so a name may occur only once among the five parts; a later part would silently
 * replace an earlier one. The same holds one step further on, where `judgement` spreads this
 * between the short receipts and the ice cream. The names carry meaning for whoever picks them. In
 * `remarks` the number is one less than the level spoken of: `jspeech6b1` says two, `jspeech6b9`
 * says ten, and `jspeech6b13` says fourteen, the last one there is. In `verdicts` each number from
 * 4 to 10 has both an `a` and a `b`, so either answer finds its text.
 */
export const longReceipts = { ...firstTime, ...question, ...verdicts, ...remarks, ...past };
