/*
 * Gives the library's readers their talks and describes its empty table. Each reader is a function
 * made directly by moods, with no check in front of it, so the mood alone decides what is said and
 * a pager for that mood decides which talk comes next. None of them is wary: kills on the road or
 * a dead road dog change nothing here, a warned town still talks as usual, and few is heard only
 * when the count for area 's' falls below 6. Grief for Osbrick comes before everything else, even
 * the packing.
 */
import { isRescue } from '#content/common/story/run';
import { resident, tell, think } from '../lines';
import { moods } from './moods';

/** Those who sit in the library, by the tags that the room gives them. */
export const readers = {
  l_librarian: moods({
    usual: [
      resident('Shh!', 'Not you. The fog. It has been leaning on my window all afternoon, and BREATHING.'),
      resident("A moth among books. I know what you're thinking.", 'I only eat the bad ones.'),
      resident('Shh! It did it again.'),
    ],
    settled: [
      resident(
        'Would you like to borrow something? I need an address for that.',
        "Osbrick put you down under his. It's in capitals.",
      ),
      resident('He wrote it on all the cards. There are four thousand cards.'),
    ],
    famous: [
      resident(
        'The book on humans is out. Everyone wants to compare.',
        "It says you've got a beak. I'm going to write to them.",
      ),
      resident('May I see your teeth? Thank you. No beak.'),
    ],
    few: [
      resident("It's very quiet in here.", 'You can talk, if you like.'),
      resident("Anything at all. I don't mind."),
    ],
    mourning: [
      resident('Osbrick had a book out. HOW TO HAVE A GUEST. It was nine years late.', 'I stamped it as returned.'),
      resident('Shh.', '...No. That was no one.'),
    ],
    over: [
      resident("They said you can't take a library through space.", 'I said: SHH!', "So we're taking it."),
      resident('I asked for a house where the wind turns the pages.'),
    ],
  }),
  l_kakurolady: moods({
    usual: [
      resident('Done! I did this puzzle while you were opening the door.', "Isn't there ANYTHING hard in this town?"),
      resident("Osbrick's are the best. Sometimes there's no answer.", "Sometimes there's no question!"),
      resident('Done. Again.'),
    ],
    settled: [
      resident('You came by the road? With all his machines on it?', "Was it hard? Don't tell me. Was it VERY hard?"),
      resident("I asked him to catch me, too. He says there's a waiting list.", "It's you."),
    ],
    famous: [
      resident('That man on television counts his viewers. He gets it wrong!', 'I write to him. Twice a day.'),
      resident('He wrote back! He thanked me for being both of his fans.'),
    ],
    few: [
      resident(
        'Everyone who lived here, minus everyone who left.',
        "It's the easiest math I've had in years.",
        "I can't do it.",
      ),
      resident("I've put the pencil down."),
    ],
    mourning: [
      resident('He left a puzzle on my desk. It says: FOR A HARD DAY.', "I haven't started."),
      resident("Once I've solved it, there aren't any more."),
    ],
    over: [
      resident(
        "How does a whole town fit into one ship? It CAN'T!",
        "I've tried it thirty ways. I've never been so happy!",
      ),
      resident('Thirty-one! The bar goes in sideways!'),
    ],
  }),
  l_sweetie: moods({
    usual: [
      resident(
        'Do you need a pencil? I lend them out.',
        "I've got sharp, dull, and chewed.",
        "Mostly I've got chewed.",
      ),
      resident("They come back shorter. I don't say anything."),
      resident("I'm wrapped up like this so no one thinks of lunch."),
    ],
    settled: [
      resident(
        'You look like someone who brings things back. Here, a pencil!',
        "Oh, it's dull. I'll sharpen it for you first.",
      ),
      resident(
        "I've sharpened it for you. Then I sharpened it some more.",
        'Now there are only shavings. They smell nice!',
      ),
    ],
    famous: [
      resident('People ask for your autograph, and then they ask me for a pencil.', "I'm famous, too, a little!"),
      resident('I sign the pencils. Very small.'),
    ],
    few: [
      resident(
        'This morning all my pencils were on the doorstep.',
        'Everyone had brought theirs back. Then they left.',
      ),
      resident('Do you need a pencil? I have every one.'),
    ],
    mourning: [
      resident('Osbrick took the red one, the day you came.', 'For approving someone, he said.'),
      resident("I don't need it back."),
    ],
    over: [
      resident("I'm giving them all away! Take the box!", "...May I have one back? I'd like to write this down."),
      resident('Dear diary. Today I was generous.'),
    ],
  }),
  l_nibbelo: moods({
    usual: [
      resident("It isn't what it looks like.", "It's a snack."),
      resident('I never get to the end of a book. I get full.'),
      resident("Don't tell the candy about the pencil."),
    ],
    settled: [
      resident('I once read a book about humans. Page nine was delicious.'),
      resident("You're much bigger than page nine."),
    ],
    famous: [
      resident(
        "They say you're better on television than in the book.",
        "I can't say. I can't get my teeth into a television.",
      ),
      resident('I did try.'),
    ],
    few: [resident("I'm not hungry."), resident('You can have it.')],
    mourning: [
      resident('On Sundays he read to us. He did all the voices.', 'They were all his.'),
      resident("I've left that one whole."),
    ],
    over: [
      resident('There are TREES out there! Do you know what that is?', "It's books that no one has written yet!"),
      resident("I'm just going to look. And then I'm going to lick one."),
    ],
  }),
};

/**
 * Kept apart from readers because the two go different ways: index.ts joins readers with the bar's
 * guests into seated, and spreads this object into town next to the bar, the dock and the inn. In
 * such a spread a later key silently replaces an earlier one of the same name, so names have to be
 * unique across all of those places. That is why the table here is emptytable1 while the one in
 * the bar is emptytable2; with one shared name, the library's text would be shown for both.
 */
export const library = {
  // A function, because isRescue has to be asked when somebody looks at the table; asked at load,
  // the answer would be frozen for the whole game. In a rescue the player thinks about two chairs
  // and pushes them in, and at other times the narrating voice tells of the books and the dust. It
  // is the same choice that aside makes in bar.ts, written out here since that helper isn't
  // exported. Both branches give a list of lines, so the caller needn't know which one it got.
  emptytable1: (): string[] =>
    isRescue()
      ? think('Two chairs. You push them in.')
      : tell('Two books lie open. Whoever read them left an inch of dust.'),
};
