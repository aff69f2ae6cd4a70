// The last conversation of the game, between Tamsel, the double, Tavrin and Bimm.
import { SAVE } from '#game/save';
import { bimm, tavrin, tell, think } from './lines';

/** The voice that walked along, and now stands at the rail with the others. */
const double = tell;

/** Lines that nobody can stop, each on the heels of the one before. The last is still there when the picture has gone. */
const allAtOnce = (...lines: string[]): string[] =>
  lines.map((line, index) => line.replace('>', '>{*}') + (index < lines.length - 1 ? '{%}' : '{^999}'));

/** Whether the child went on board without going back for anybody. */
const bleak = () => SAVE.data.b.ufokinwotm8;

/** Two at the rail. Bimm has run out of pages, or Tamsel listens for a voice that stayed behind. */
const withBimm = {
  balcony0: bimm(
    ['aww', 'First balcony!\n* First moon!\n* First moon in a lake!'],
    ['cutscene1', 'Did you build this rail? Can I lean on it a lot?'],
  ),
  // A function, where `balcony0` is a plain list, because the mark behind `bleak` has to be read
  // when the line is due and not when the module loads. The lamp at the outpost opens both
  // versions; Bimm then adds two lines if the player went back for nobody, and four otherwise.
  // Only the second version brings up the last page of the notebook, which `balcony2` and
  // `balcony3` rely on in their own second versions.
  balcony1: () => [
    ...bimm(['aww', 'That speck up there is the outpost! Someone left a lamp on!']),
    ...(bleak()
      ? bimm(
          ['side', "Isn't that funny? Because everyone came along, and..."],
          ['huh', "And there's no one up there who would still be..."],
        )
      : bimm(
          ['side', 'I have to write that down, and the moon, and the... oh.'],
          ['shocked', "Tamsel, it's the last page! I didn't know it had one!"],
          ['cutscene1', 'What if that was all the firsts? What if I used them up?'],
          ['cutscene1', 'I did go through them pretty fast.'],
        )),
  ],
  // Asks `bleak` afresh instead of keeping the answer from `balcony1`, so the mark must not change
  // while the conversation runs. Otherwise Bimm would promise a new book without having run out of
  // pages, or ask about the gap without having missed anybody. The versions differ in length,
  // three lines against five, so nothing may count on a fixed number.
  balcony2: () =>
    bleak()
      ? bimm(
          ['huh', "Tamsel?\n* You're doing it again."],
          ['killer', 'You look at a thing, and then you wait.'],
          ['shocked', 'Did someone use to say something? Is that what the gap is for?'],
        )
      : bimm(
          ['cutscene1', "Tomorrow it's just breakfast. And I've had breakfast."],
          ['shocked', 'Wait. Can you do a thing again? And it still counts?'],
          ['determined', "Seconds! I'll get a new book, and it'll be all seconds!"],
          ['side', 'Only, for a second time, the other person has to still be there.'],
          ['cutscene1', "Will you be? Even when it's just a Tuesday?"],
        ),
  // Closes the thread that `balcony1` opened, by the same mark. In the bleak version Bimm tries to
  // say what things are, in place of the voice that is missing, and gives up after four lines. In
  // the other, two lines are enough: the screws in the posts answer whether Tamsel will stay, and
  // "the last page" is the one Bimm found in `balcony1`.
  balcony3: () =>
    bleak()
      ? bimm(
          ['huh', 'I could do it. I could tell you what things are.'],
          ['shocked', "That's a lake! That's a moon! That's a rail, and it's, it's..."],
          ['shocked', "It's made of wood!"],
          ['killer', "It's not the same.\n* I'll just stand here."],
        )
      : bimm(
          ['side', '...You put six screws in every post. Two would do for a visit.'],
          ['cutscene1', "That's going on the last page."],
        ),
};

/** What Tavrin knows of letting go, by the secrets that have been passed on to Drogmel and to Tessop. */
function lettingGo(): string[] {
  // The two marks are independent, so there are four cases, and a mark that isn't set counts as
  // false. With neither, this gives two lines; with the handshake alone, five; with the report
  // alone, three; with both, four. The report therefore shortens what the handshake has
  // lengthened, because it replaces Tavrin's whole answer and doesn't add to it.
  const { c_state_secret2_used: handshake, c_state_secret3_used: report } = SAVE.data.b;
  // Bimm's one line about Drogmel, or an empty list, which adds nothing when it is spread. Both
  // returns below put it first, and it has to stay there: Tavrin's "Then he must have shown the
  // pod" and "He tried it with me" name nobody, and only make sense right after Bimm has said who
  // "he" is.
  const lesson = handshake ? bimm(['determined', 'Drogmel showed me how! You grip, and then you open your hand!']) : [];
  // The report is asked about first and returns at once, since it explains how the heart came out
  // of the pod. Going on to the lines below would have Tavrin complain that nobody can tell him.
  // Within this branch the handshake changes only the wording of his first line, not the number:
  // he speaks three lines either way, after Bimm's one if there is a lesson.
  if (report)
    return [
      ...lesson,
      ...tavrin(
        [
          'ohReally',
          handshake
            ? 'Then he must have shown the pod. I have read the report.'
            : 'Even the pod managed it. Tessop wrote a report on it.',
        ],
        ['ohReally', 'It never lost my heart. It let it out, for somebody to pick up.'],
        ['smirkHappy', 'So I was not mislaid.\n* I was forwarded.'],
      ),
    ];
  // Reached only without the report, so the question of the pod stays open, and the last line says
  // so. `balcony16a` answers that very line, which is why it has to come last. The two lines in
  // the middle need the handshake, as Bimm's lesson does: with it the list is 1 + 1 + 2 + 1 = 5
  // lines long, without it 1 + 1 = 2.
  return [
    ...lesson,
    ...tavrin(['smirkHappy', "I wouldn't know. My gift is for clinging."]),
    ...(handshake
      ? tavrin(
          ['smirkHappy', 'He tried it with me. I was superb at the grip.'],
          ['ohReally', 'We stood there until lunch.'],
        )
      : []),
    ...tavrin(['ohReally', 'And nobody can tell me how my heart got out of that pod.']),
  ];
}

/**
 * Four at the rail. Tavrin daren't shut his eyes, Bimm has never had a turn at hiding, and Tamsel has never been looked
 * for.
 */
const withEverybody = {
  // Past nine.
  balcony0a: bimm(['cutscene1', "So that's the moon. Does it do that every night?"]),
  balcony1a: tavrin(
    ['huh', "I don't know."],
    ['kawaii', "Did you hear that?\n* I don't know!\n* Ask me another!"],
    ['smirkHappy', 'For a hundred years I knew what everybody would say next.'],
    ['smirkHappy', 'Today a pea rolled off the table. I was on the edge of my seat.'],
  ),
  balcony2a: bimm(
    ['side', "I never know what's next. Mostly it's the floor."],
    ['cutscene1', 'So what will you do now? Now that it could be anything?'],
  ),
  balcony3a: tavrin(['evil', 'I shall stay up past nine, and none shall stop me.']),
  balcony4a: bimm(
    ['shocked', 'Past nine? Is there anything there?'],
    ['determined', "Then so will I! I'll stay up right behind you!"],
  ),
  balcony5a: tavrin(
    ['nervous', "Oh. You don't have to. It goes on for rather a long time."],
    ['kawaii', 'But it is very fine! At three the stairs creak in B flat!'],
  ),
  balcony6a: bimm(['serene', "I know. That's when you come and count us."]),
  balcony7a: [
    ...tavrin(['focusSide', 'I do no such thing.\n* I inspect the blankets.']),
    ...bimm(['killer', 'You say the numbers out loud, Tavrin.']),
    ...tavrin(['sade1', '...I say them pianissimo.']),
  ],
  balcony8a: bimm(['huh', 'But when do you do your sleeping?'], ['huh', 'Do you do it really fast, in between?']),
  balcony9a: tavrin(
    ['ohReally', 'I lay down in the dark once. Just until somebody came.'],
    ['exhaust', 'I have rather lost my taste for it.'],
  ),
  balcony10a: [
    ...tavrin(
      ['nervous', "It is getting better! My door won't shut anymore."],
      ['grateful', 'There is a wedge under it. Somebody has sanded it.'],
    ),
    ...bimm(['cutscene1', 'Tamsel had sawdust in their hair all Tuesday.']),
  ],

  // The game.
  balcony11a: [
    ...bimm(['huh', 'What about a game, to make you sleepy? Do you know any?']),
    ...tavrin(['ohReally', 'One.'], ['ohReally', 'Somebody counts, and the others are gone. I have abolished it.']),
  ],
  balcony12a: bimm(['shocked', 'You can abolish hide and seek?']),
  balcony13a: [
    ...tavrin(['huh', 'You have heard of it? I thought it was ours.']),
    ...bimm(['cutscene1', "I played it all the time. I didn't have anyone for the seek."]),
    ...tavrin(
      ['furrow', 'You hid, and nobody was looking? For how long?'],
      ['furrow', "No. Don't tell me.\n* It is an outrage."],
      ['smirkHappy', 'Behind a barrel, I suppose. With your hood sticking out.'],
      ['kawaii', 'I would have had you in ten seconds! In five!'],
    ),
    ...bimm(['cutscene1', "That's the nicest thing anyone ever said about my hood."]),
  ],
  balcony14a: [
    ...bimm(
      ['cutscene1', 'Who was your seeker?\n* Were they good?'],
      ['side', 'A snail told me they carried your heart around for a bit.'],
    ),
    ...tavrin(['huh', 'A bit? It was a hundred years. Which snail?']),
  ],
  // Four lines that are always the same, then those from `lettingGo`, which depend on the save;
  // hence a function. The totals are 4 + 2 = 6 with no mark, 9 with the handshake, 7 with the
  // report and 8 with both. The test beside this file expects exactly these, so a line added or
  // dropped here or in `lettingGo` has to be counted there too. Bimm's words about the hard part
  // lead into letting go, so that part stays at the end.
  balcony15a: () => [
    ...bimm(['shocked', 'A hundred years? And they never dropped it?']),
    ...tavrin(['ondiri', 'Not once. And then they opened their hands.']),
    ...bimm(['serene', 'I bet that was the hard part.'], ['cutscene1', "It's the hard part of ladders, too."]),
    ...lettingGo(),
  ],
  balcony16a: () =>
    SAVE.data.b.c_state_secret3_used
      ? bimm(['starstruck', 'First prince I ever got in the mail!'])
      : bimm(['aww', 'Maybe it heard someone looking.']),
  balcony17a: [
    ...tavrin(['smirkHappy', 'Write that down. And add that I am entirely over it.']),
    ...bimm(['cutscene1', 'All right. But why do you always count one more than the beds?']),
  ],

  // Tavrin always counts one more than the beds: the double.
  balcony18a1: double('That one is me. He says it with a question mark.'),
  balcony18a2: tavrin(
    ['sade1', 'Nothing holds you now. What if I sleep, and you go out?'],
    ['sade1', "I can't even hear you breathe, $(name)."],
  ),
  balcony19a1: double("I might. I don't know, either."),
  balcony19a2: double(
    'I let go, and I waited to stop. Then it was breakfast.',
    'That was thirty breakfasts ago. You can shut your eyes.',
  ),
  balcony20a: bimm(['serene', 'Thirty-one.']),
  balcony21a: double('The kid, counting stars.\n* He has a long way to go.'),
  balcony22a: bimm(['cutscene1', 'No, breakfasts. You left out the one with the goose.']),
  balcony23a1: double('You can hear me.'),
  balcony23a2: double("Don't look, please. I usually do the noticing."),
  balcony24a: double('I thought only two people knew. I have been standing in corners.'),
  balcony25a: tavrin(['grateful', '$(name).\n* Whose did you think the extra spoon was?']),
  balcony26a1: double('Oh.', 'I described that spoon.', 'I said there was one more than there are people.'),
  balcony26a2: double(
    'I always noticed when a place was kept for somebody.',
    'Chairs, plates, lamps. I could spot one across a room.',
    'It never occurred to me to sit down.',
    "You stopped at so many of them, Tamsel. You didn't need to be told what a lamp is.",
    'I just wanted somebody to look at it with.',
  ),
  balcony27a: bimm(['shocked', 'That was you? All those times Tamsel stared at a wall?']),
  balcony28a: double(
    'They were good walls.\n* Hold still.',
    'A boy in a hood. He gets up once more than he falls over.',
  ),
  balcony29a: bimm(
    ['starstruck', 'I got described! First time I ever got described!'],
    ['huh', 'But who does you? Did anyone ever do you?'],
  ),
  balcony30a: bimm(['cutscene1', "I'll try. A kid at a rail, and you can see the lake through them."]),
  balcony31a: double('That is the first sentence.\n* The second one is the work.'),
  balcony32a: tavrin(
    ['furrow', 'Stand up straight, $(name).\n* I shall describe you.'],
    ['smirkHappy', 'A human. All knees. Weak on the seventies.'],
    ['kawaii', 'Carries soup! Up towers! In the dark!'],
    ['ohReally', 'Hid once, behind a curtain. I cried, so they came out.'],
    ['furrow', "Has done the looking ever since, so that I wouldn't have to."],
    ['smirkHappy', 'And here is your second sentence.\n* It is your turn.'],
  ),
  balcony33a: double(
    'You would have to shut your eyes. All the way to a hundred.',
    'I would be gone, and you would have to believe I was somewhere.',
    '...I do know a place. I have been saving it.',
  ),

  // Tamsel is still hiding, in a manner of speaking: nobody ever came looking for them.
  balcony34a1: bimm(
    ['side', '$(name)?\n* Is it a place for three?'],
    ['cutscene1', 'Because no one from the harbor ever came looking for Tamsel.'],
    ['serene', "We'll make it easy. We'll leave our feet out."],
  ),
  balcony34a2: [
    ...tavrin(['furrow', 'Nobody? They must at least have sent word.']),
    ...double('They did. They would like their drone back.'),
  ],
  balcony35a1: [
    ...tavrin(['huh', 'Then Tamsel is still out. Ever since the crash.']),
    ...bimm(['huh', 'Is that allowed? What do the rules say?']),
    ...double('Rule four. Nobody stops looking while the other one is hiding.'),
    ...bimm(['cutscene1', "Try next to me. There's a cardigan, and it's warm."]),
  ],
  balcony35a2: tavrin(['grateful', 'There you are, Tamsel.\n* You can come in now.']),
  balcony36a: bimm(
    ['aww', "Tamsel's got something in their eye. It's in both."],
    ['cutscene1', 'Is it sawdust? Should I get someone?'],
  ),
  balcony37a: [
    ...double("It's sawdust.\n* And it is ten past nine."),
    ...bimm(['shocked', 'This is past nine?\n* It just keeps going?']),
  ],
  balcony38a: tavrin(['smirkHappy', 'It does. I may sleep through some of it.\n* Again tomorrow?']),
  balcony39a: allAtOnce(
    ...bimm(['cutscene1', "Yes! And I'll bring the soup, and"], ['cutscene1', 'Does the roof count? Does the lake?']),
    ...tavrin(['kawaii', 'Everything counts! Except Father!']),
    ...bimm(['cutscene1', 'And the day after, and the day after that, and']),
  ),
};

/**
 * Holds the conversation for each company at the rail side by side: `balconyX` for Tamsel without
 * Bimm, the keys with a bare number for two, and those with an "a" after the number for four. The
 * letter keeps the sets apart, for in a spread a repeated key would silently replace the earlier
 * text. Some values are lists and others functions that read the save, so whoever takes a text
 * from here must be ready for both, as the test is with `KintarUtils.provide`.
 */
export const balcony = {
  /** Bimm was left at the bridge. */
  balconyX: think(
    'Lamps, all around the lake. You try the rail. It would hold somebody.',
    'There is room on your right. You keep it free.',
  ),
  ...withBimm,
  ...withEverybody,
};
