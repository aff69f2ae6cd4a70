/*
 * Supplies the words for the locked door, for the coffin behind it, and for the diary that lies on
 * the lid. The diary is an array of pages, and a page is a flat list of strings: first what the
 * child sees on the paper, then what Tavrin wrote. The pages stand in reading order, and their
 * voice number falls from 2 to 1 and, on the last one, to 0. The pages are fixed when the module
 * loads, whereas texts that depend on the save or the run, or that put a question, are functions
 * and are worked out when asked for.
 */
import { isRescue, isTavrinAlong } from '#content/common/story/run';
import { choicer } from '#framework';
import { SAVE } from '#game/save';
import { ask, dark, look, tell, think } from './lines';

/** What Tavrin, a prince, has written down. His voice is 2 at first, and gets older. */
const write = (voice: number, ...lines: string[]): string[] =>
  lines.map((line, index) => `<32>${index ? '' : `{#p/tavrin1}{#v/${voice}}`}* ${line}`);

/**
 * Puts the sight before the writing. For voice 2 and the lines A and B, write() gives
 * "<32>{#p/tavrin1}{#v/2}* A" and then "<32>* B": only index 0 gets the speaker and voice codes,
 * and later lines rely on them. So whatever changes the speaker in between has to set him again.
 * The rules page does it by hand after the line in the other color, and the last page does it by
 * calling write() a second time after a think().
 */
const page = (voice: number, sight: string, ...lines: string[]): string[] => [
  ...think(sight),
  ...write(voice, ...lines),
];

/** The one locked door, the quiet room behind it, and what a prince wrote down. */
export const diary = {
  // The first text is there in either case. With oops set, an empty list is spread in and adds
  // nothing; without it, the smell of wool and lavender follows. As a function it reads the flag
  // anew whenever the door is examined.
  secret1: () => [
    ...tell('A locked door.\n* It is the only one in the Outlands.'),
    ...(SAVE.data.b.oops ? [] : tell('The keyhole smells like wool and lavender.')),
  ],
  secret2: think('The key turns. Nobody has oiled this one.'),

  // The second text counts on the child having read to the end, since the call it speaks of stands
  // on the last page of tavrinDiary. If that page is moved or reworded, this line has to follow.
  w_coffin0: () =>
    isRescue()
      ? think('You straighten the diary.')
      : look('A coffin, with a diary on it.', 'You know the call on the last page.'),
  // Tavrin's company is tested first and replaces the plain description instead of adding to it.
  // The $(name) sits in an ordinary quoted string, so JavaScript does not fill it in here; it is a
  // mark for the text system, and turning the quotes into backticks would not make it work either.
  w_coffin1: () => {
    if (isTavrinAlong())
      return dark(['fear', 'That is not you, $(name).'], ['focusSide', 'You are standing here.\n* W-we can see you.']);
    return tell('A coffin.');
  },
  // Only the lead-in depends on isRescue(): one thought if it holds, three descriptive texts if
  // not. The question after it is the same in both cases, so the diary can be opened either way.
  w_coffin2: () =>
    ask(
      isRescue()
        ? think('The flowers are fresh. The diary is here.')
        : tell(
            'A coffin. You would fit, with room to spare.',
            'Small flowers glow on the lid. Somebody comes and waters them.',
            "There's a diary among them. It doesn't belong to whoever is in there.",
          ),
      'Read the diary?',
    ),
  // A bare question with no text before it, unlike w_coffin2. It is wrapped in a list so that it
  // has the same shape as the other entries, and in a function so that the choice is created when
  // it is put, not while the module loads.
  w_coffin3: () => [choicer.create('* (Read on?)', 'Yes', 'No')],
  w_coffin4: tell('There is no next page.', 'Rule four was kept.'),
  w_coffin5: think('You put the diary back.'),

  tavrinDiary: [
    page(
      2,
      'The letters are as tall as the lines allow.',
      'I am Tavrin Vandrell, and this is my diary. Do not read it. If you do, begin here.',
      'Today there were four chairs.',
      'There have always been three. Father carried up the fourth. He said it was for show.',
      'Then a human sat on it.',
      'They are called $(name). They ate the soup as if it might be taken away.',
      'I said I was a prince. They said: of what?',
      'I shall look it up.',
    ),
    page(
      2,
      'Somebody glued in a noodle.',
      '$(name) knows a game. You shut your eyes and count. Then the other one is gone.',
      'I counted. They were gone. It was terrible.',
      'I ordered them to come out.',
      'I cried a little, for tactical reasons.',
      'They were behind the curtain. I had walked past their feet three times.',
      'Again tomorrow.',
    ),
    page(
      2,
      'Two names, in two colors.',
      "Nobody knows when $(name) was born. $(name) doesn't know, either.",
      'My birthday is quite long. I have offered them half.',
      'They took the half with the evening in it.',
      "There was a box for each of us. We haven't opened them.",
      '$(name) says that way it stays our birthday.',
    ),
    page(
      2,
      'Notes. One corner is singed.',
      'I have composed a piece. It is called Nocturne. When I hum it, the lamps go down.',
      'Mother said: oh! Father said: the soup!',
      '$(name) clapped. In the dark. So I would know where they were.',
      'I am going to write four. One for each chair.',
    ),
    page(
      2,
      'A ship, drawn with a ruler, and then erased.',
      'Father speaks into the radio in the evening. I asked him who is there.',
      'He said: that is what I am asking them.',
      '$(name) says somebody always comes. They are only slow. You leave a light on.',
      'I left mine on all night.',
      'In the morning Mother was asleep on my floor. She had thought I was afraid.',
    ),
    page(
      1,
      'The letters are smaller from here on.',
      'The game has become too large for the house. So we have the street now, too.',
      'New rule. Nobody hides in the king.',
      'This is because of Tuesday.',
      'Father made a speech on Tuesday. In the middle of it, his cloak laughed.',
    ),
    page(
      1,
      'A table with two columns. One is much longer.',
      'Score. $(name): forty-one. Myself: six. In four of those they had a cold.',
      "I can't hide. I think of something, and I want to tell them, and then I am out.",
      '$(name) says I hide like somebody who wants to be seen.',
      'I said a prince is always seen. It is a burden.',
      'They said it is no burden. They said it is the whole point of the game.',
    ),
    page(
      1,
      'A brown ring, from a bowl.',
      'Today I was good! I was behind the bell in the tower, and I told nobody anything.',
      'It got dark. I thought, now they have gone in to supper. I would have.',
      'Then the door opened. They had brought my soup.',
      'It was cold. They had carried it to every place there is.',
      "I asked why they didn't just stop.",
      'They said: you were still hiding.',
    ),
    page(
      1,
      'A list. Every line is underlined.',
      'THE LONG GAME. RULES.',
      'One. Everything counts, upstairs and downstairs, to the end of the outpost.',
      'Two. You count to a hundred, aloud. $(name) leaves out the seventies.',
      // Another hand has written in between, in a color of its own.
      "{#p/basic}{@fill=#fa5}IT'S FASTER THAT WAY!{@fill=#fff}\n* {#p/tavrin1}{#v/1}Do not write in my diary!",
      "Three. Never hide in anything that won't open from the inside.",
      'Four. Nobody stops looking while the other one is hiding.',
      'Five. If it gets too long, or too dark, or there are pancakes, you may call.',
      'Then everybody comes out, and nobody has lost.',
    ),
    [
      ...page(
        1,
        'The pen has been pressed down hard.',
        'It is tomorrow. We are eleven. Both of us, since noon.',
        "I know the best place there is. I can't write it down. $(name) reads this.",
        'Hello, $(name).',
        "It isn't quite finished. The professor says it will open by itself when it is.",
        'They will need all day. They will bring me my soup. I have asked for the thick one.',
      ),
      ...tell('...'),
    ],
    [
      ...think('The last page. It is a list.'),
      ...write(
        0,
        'PLACES THAT ARE USED UP: The curtain. The king. The bell. Under the fourth chair.',
        'PLACES THAT ARE LEFT: The potato bin. The moon.',
      ),
      ...think('One more is crossed out so hard that the paper tore.'),
      ...write(
        0,
        'The call, in case I forget it when I am excited. You stand in the door and call:',
        "All home, light's on!",
        'As loud as you can. Otherwise it is only talking.',
      ),
    ],
  ],
};
