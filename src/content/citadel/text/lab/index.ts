/*
 * Holds what is said in the lab before and after the king's question, and what Tessop says when
 * she is spoken to again. Two questions shape most of it: whether the sleepers are gone, and
 * whether Tessop is glad or has been left out of the flattery. Texts that depend on these are
 * functions and look at the run when called, while the others are built at load. One of them also
 * writes to the save, so asking for a text can change what comes next.
 */
import { flirtChances, flirtCount, isTessopGlad } from '#content/common/story/run';
import { pager } from '#framework';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { areSleepersGone } from '../../story';
import { tell, tessop, think } from '../lines';

/** What Tessop can't tell on the phone. */
const choice0 = () => {
  // This comes before Tessop's mood is looked at, so with the pods empty she says the same four
  // lines whether she is glad or not.
  if (areSleepersGone())
    return tessop(
      ['theFactIs', 'Before you talk to the king, look at the wall. The pods are empty.'],
      ['theFactIs', 'Six guests said yes to the king. They slept in there.'],
      ['garboCenter', 'This morning I carried them out. Because of you.'],
      ['theFactIs', 'The seventh pod is for you. Lie down in it, and the field opens.'],
    );
  // Both versions must tell the same facts: six asleep, one pod free, and a yes opens the field.
  // Only the glad Tessop stammers and admits to closing the last lid.
  return !isTessopGlad()
    ? tessop(
        ['theFactIs', 'Before you talk to the king, look at the wall.'],
        ['theFactIs', 'Six guests said yes to the king. This is what he meant.'],
        ['garboCenter', 'They sleep. They dream of home. They never wake up.'],
        ['theFactIs', 'The empty pod is for you. Lie down in it, and the field opens.'],
      )
    : tessop(
        ['neutralSweat', 'B-before you talk to the king, look at the wall. Please.'],
        ['worried', "The six guests. They've been asleep since they said yes."],
        ['thatSucks', "They're safe. They dream of home. They just never w-wake up."],
        ['neutralSweat', 'The empty pod is yours. If you say yes, the field opens.'],
        ['sideSad', 'I closed the last lid myself. I got an A for it.'],
      );
};

/** Whether Tessop is the last one who hasn't been told something nice. */
const isLeftOut = () => {
  const { bully, state_foundry_nereth } = SAVE.data.n;
  // A bully count of 14 still passes and 15 doesn't. Nereth must also be alive, however many
  // people were flattered.
  const isFriendly = bully < 15 && state_foundry_nereth === outcome.foundry_nereth.alive;
  // Every chance has to be used: three out of three passes, two out of three doesn't.
  return isFriendly && flirtCount() >= flirtChances();
};

/** Tessop keeps a list of whom the player has flattered on the way up. */
function flatter(): string[] {
  // Noted before the lines are returned, so the next look at the first page finds the jar instead
  // of a second compliment. Call this only when the lines are really going to be shown.
  SAVE.data.b.flirt_tessop = true;
  return [
    ...think('You tell her the lamp suits her.'),
    ...tessop(
      ['shocked', 'M-me?'],
      ['inquisitive', "You've said something nice to everyone on the way up. I kept a list."],
      ['smileSweat', 'There was one gap in it. I thought it was an error.'],
      ['sideSad', "I'm n-not good at keeping things that are just for me."],
      ['soAwesome', "I'll put it in a jar. With a label."],
    ),
  ];
}

/**
 * The fallback for all three pages below, worked out anew each time because the six may have been
 * carried out in between.
 */
const atWork = () =>
  areSleepersGone()
    ? tessop(['theFactIs', "There's nothing on this screen. I'm looking at it anyway."])
    : tessop(['neutralSweat', "I'm watching six hearts. They're very regular. I'm not."]);

export const lab = {
  story: {
    choice0,
    /** What a yes means, and what it means once the six have been carried away from the player. */
    choice0x: tessop(
      ['theFactIs', "I've changed something in your pod. In there, you'd stay awake."],
      ['worried', 'M-maybe someone awake could bring the others out. Forty percent.'],
      ['neutralSweat', 'So yes means you go in and try. No means not yet.'],
    ),
    choice0xb: tessop(
      ['theFactIs', "He'll ask you to stay. If you do, everyone else can leave."],
      ['garboCenter', "I don't know what I want you to say."],
    ),
    /** Orvald is still standing out there, with his question. */
    choice0y: tessop(
      ['shocked', 'You said n-no? To him? No one ever has.'],
      ['smileSweat', "If it's no, the six sleep on, and the field stays shut."],
      ['theFactIs', "If it's yes, you go in to them, awake. He'll ask again."],
    ),
    choice0yb: tessop(
      ['theFactIs', 'You said no. No one has ever said no to him.'],
      ['theFactIs', "If it's no, the field stays shut. If it's yes, it opens."],
      ['garboCenter', "He'll ask again. I still don't know what I want you to say."],
    ),
    /** Pimsey is mopping where six pods stood. */
    epilogue1: () =>
      tell(
        'The six who slept here got up this morning. One asked what year it is.',
        'The cleaner said it was Tuesday.',
      ),
  },
  trivia: {
    tessopEnding: pager.create(
      0,
      () => {
        // Each page asks this for itself, so Tessop goes back to her screen if the conditions stop
        // holding between two pages.
        if (!isLeftOut()) return atWork();
        return SAVE.data.b.flirt_tessop
          ? tessop(['soAwesome', "The jar is on my desk. I checked. It's still in there."])
          : flatter();
      },
      () => (isLeftOut() ? tessop(['smileSweat', "D-don't say another one. The jar is full."]) : atWork()),
      () => (isLeftOut() ? tessop(['haveSomeCompassion', 'I got out a s-second jar. Just in case.']) : atWork()),
    ),
  },
};
