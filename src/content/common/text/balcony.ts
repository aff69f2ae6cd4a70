// The last conversation of the game.
import { SAVE } from '#game/save';
import { portrayed, tavrin, tell, think } from './lines';

const bimm = portrayed('bimm');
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
    [3, 'First balcony!\n* First moon!\n* First moon in a lake!'],
    [1, 'Did you build this rail? Can I lean on it a lot?'],
  ),
  balcony1: () => [
    ...bimm([3, 'That speck up there is the outpost! Somebody left a lamp on!']),
    ...(bleak()
      ? bimm(
          [2, "Isn't that funny? Because everybody came along, and..."],
          [4, "And there's nobody up there who would still be..."],
        )
      : bimm(
          [2, 'I have to write that down, and the moon, and the... oh.'],
          [7, "Tamsel, it's the last page! I didn't know it had one!"],
          [1, 'What if that was all the firsts? What if I used them up?'],
          [1, 'I did go through them pretty fast.'],
        )),
  ],
  balcony2: () =>
    bleak()
      ? bimm(
          [4, "Tamsel?\n* You're doing it again."],
          [8, 'You look at a thing, and then you wait.'],
          [7, 'Did somebody use to say something? Is that what the gap is for?'],
        )
      : bimm(
          [1, "Tomorrow there's only breakfast. And I've had breakfast."],
          [7, 'Wait. Can you do a thing again? And it still counts?'],
          [13, "Seconds! I'll get a new book, and it'll be all seconds!"],
          [2, 'Only, for a second time, the other person has to still be there.'],
          [1, "Will you be? Even when it's just a Tuesday?"],
        ),
  balcony3: () =>
    bleak()
      ? bimm(
          [4, 'I could do it. I could tell you what things are.'],
          [7, "That's a lake! That's a moon! That's a rail, and it's, it's..."],
          [7, "It's made of wood!"],
          [8, "It isn't the same.\n* I'll just stand here."],
        )
      : bimm(
          [2, '...You put six screws in every post. Two would do for a visit.'],
          [1, "That's going on the last page."],
        ),
};

/** What Tavrin knows of letting go, by the secrets that have been passed on to Drogmel and to Tessop. */
function lettingGo(): string[] {
  const { c_state_secret2_used: handshake, c_state_secret3_used: report } = SAVE.data.b;
  const lesson = handshake ? bimm([13, 'Drogmel showed me how! You grip, and then you open your hand!']) : [];
  if (report)
    return [
      ...lesson,
      ...tavrin(
        [
          13,
          handshake
            ? 'Then he must have shown the pod. I have read the report.'
            : 'Even the pod managed it. The doctor has written a report.',
        ],
        [13, 'It never lost my heart. It let it out, for somebody to pick up.'],
        [17, 'So I was not mislaid.\n* I was forwarded.'],
      ),
    ];
  return [
    ...lesson,
    ...tavrin([17, "I wouldn't know. My gift is for clinging."]),
    ...(handshake
      ? tavrin([17, 'He tried it with me. I was superb at the grip.'], [13, 'We stood there until lunch.'])
      : []),
    ...tavrin([13, 'And nobody can tell me how my heart got out of that pod.']),
  ];
}

/** Four at the rail. One daren't shut his eyes, one has never had a turn at hiding, and one has never been looked for. */
const withEverybody = {
  // Past nine.
  balcony0a: bimm([1, "So that's the moon. Does it do that every night?"]),
  balcony1a: tavrin(
    [10, "I don't know."],
    [20, "Did you hear that?\n* I don't know!\n* Ask me another!"],
    [17, 'For a hundred years I knew what everybody would say next.'],
    [17, 'Today a pea rolled off the table. I was on the edge of my seat.'],
  ),
  balcony2a: bimm(
    [2, "I never know what's next. Mostly it's the floor."],
    [1, 'So what will you do now? Now that it could be anything?'],
  ),
  balcony3a: tavrin([1, 'I shall stay up past nine, and none shall stop me.']),
  balcony4a: bimm([7, 'Past nine? Is there anything there?'], [13, "Then so will I! I'll stay up right behind you!"]),
  balcony5a: tavrin(
    [21, "Oh. You needn't. It goes on for rather a long time."],
    [20, 'But it is very fine! At three the stairs creak in B flat!'],
  ),
  balcony6a: bimm([6, "I know. That's when you come and count us."]),
  balcony7a: [
    ...tavrin([8, 'I do no such thing.\n* I inspect the blankets.']),
    ...bimm([8, 'You say the numbers out loud, Tavrin.']),
    ...tavrin([25, '...I say them pianissimo.']),
  ],
  balcony8a: bimm([4, 'But when do you do your sleeping?'], [4, 'Do you do it really fast, in between?']),
  balcony9a: tavrin([13, 'I lay down in the dark once. Just until somebody came.'], [22, 'I have rather gone off it.']),
  balcony10a: [
    ...tavrin(
      [21, "It is getting better! My door won't shut anymore."],
      [23, 'There is a wedge under it. Somebody has sanded it.'],
    ),
    ...bimm([1, 'Tamsel had sawdust in their hair all Tuesday.']),
  ],

  // The game.
  balcony11a: [
    ...bimm([4, 'What about a game, to make you sleepy? Do you know any?']),
    ...tavrin([13, 'One.'], [13, 'Somebody counts, and the others are gone. I have abolished it.']),
  ],
  balcony12a: bimm([7, 'You can abolish hide and seek?']),
  balcony13a: [
    ...tavrin([10, 'You have heard of it? I thought that it was ours.']),
    ...bimm([1, "I played it all the time. I didn't have anybody for the seek."]),
    ...tavrin(
      [15, 'You hid, and nobody was looking? For how long?'],
      [15, "No. Don't tell me.\n* It is an outrage."],
      [17, 'Behind a barrel, I suppose. With your hood sticking out.'],
      [20, 'I would have had you in ten seconds! In five!'],
    ),
    ...bimm([1, "That's the nicest thing anybody ever said about my hood."]),
  ],
  balcony14a: [
    ...bimm(
      [1, 'Who did your seek?\n* Were they good?'],
      [2, 'A snail told me they carried your heart around for a bit.'],
    ),
    ...tavrin([10, 'A bit? It was a hundred years. Which snail?']),
  ],
  balcony15a: () => [
    ...bimm([7, 'A hundred years? And they never dropped it?']),
    ...tavrin([27, 'Not once. And then they opened their hands.']),
    ...bimm([6, 'I bet that was the hard part.'], [1, 'It is with ladders.']),
    ...lettingGo(),
  ],
  balcony16a: () =>
    SAVE.data.b.c_state_secret3_used
      ? bimm([14, 'First prince I ever got in the mail!'])
      : bimm([3, 'Maybe it heard somebody looking.']),
  balcony17a: [
    ...tavrin([17, 'Write that down. And add that I am quite over it all.']),
    ...bimm([1, 'All right. But why do you always count one more than the beds?']),
  ],

  // The one more.
  balcony18a1: double('That one is me. He says it with a question mark.'),
  balcony18a2: tavrin(
    [25, 'Nothing holds you now. What if I sleep, and you go out?'],
    [25, "I can't even hear you breathe, $(name)."],
  ),
  balcony19a1: double("I might. I don't know, either."),
  balcony19a2: double(
    'I let go, and I waited to stop. Then it was breakfast.',
    'That was thirty breakfasts ago. You can shut your eyes.',
  ),
  balcony20a: bimm([6, 'Thirty-one.']),
  balcony21a: double('The kid, counting stars.\n* He has a way to go.'),
  balcony22a: bimm([1, 'No, breakfasts. You left out the one with the goose.']),
  balcony23a1: double('You can hear me.'),
  balcony23a2: double("Don't look, please. I usually do the noticing."),
  balcony24a: double('I thought that only two people knew. I have been standing in corners.'),
  balcony25a: tavrin([23, '$(name).\n* Whose did you think the extra spoon was?']),
  balcony26a1: double('Oh.', 'I described that spoon.', 'I said that there was one more than there are people.'),
  balcony26a2: double(
    'I was good at things that are left ready for somebody.',
    'Chairs, plates, lamps. I could spot one across a room.',
    'It never occurred to me to sit down.',
    "You stopped at so many of them, Tamsel. You didn't need to be told what a lamp is.",
    'I only wanted somebody to look at it with.',
  ),
  balcony27a: bimm([7, 'That was you? All those times Tamsel stared at a wall?']),
  balcony28a: double(
    'They were good walls.\n* Hold still.',
    'A boy in a hood. He gets up once more than he falls over.',
  ),
  balcony29a: bimm(
    [14, 'I got described! First time I ever got described!'],
    [4, 'But who does you? Did anybody ever do you?'],
  ),
  balcony30a: bimm([1, "I'll try. A kid at a rail, and you can see the lake through them."]),
  balcony31a: double('That is the first sentence.\n* The second one is the work.'),
  balcony32a: tavrin(
    [15, 'Stand up straight, $(name).\n* I shall do it.'],
    [17, 'A human. All knees. Weak on the seventies.'],
    [20, 'Carries soup! Up towers! In the dark!'],
    [13, 'Hid once, behind a curtain. I cried, so they came out.'],
    [15, "Has done the looking ever since, so that I wouldn't have to."],
    [17, 'And here is your second sentence.\n* It is your turn.'],
  ),
  balcony33a: double(
    'You would have to shut your eyes. All the way to a hundred.',
    'I would be gone, and you would have to believe that I was somewhere.',
    '...I do know a place. I have been saving it.',
  ),

  // The one who is still out.
  balcony34a1: bimm(
    [2, '$(name)?\n* Is it a place for three?'],
    [1, 'Because nobody from the harbor ever came looking for Tamsel.'],
    [6, "We'll make it easy. We'll leave our feet out."],
  ),
  balcony34a2: [
    ...tavrin([15, 'Nobody? They must at least have sent word.']),
    ...double('They did. They would like their drone back.'),
  ],
  balcony35a1: [
    ...tavrin([10, 'Then Tamsel is still out. Ever since the crash.']),
    ...bimm([4, 'Is that allowed? What do the rules say?']),
    ...double('Rule four. Nobody stops looking as long as the other one is out.'),
    ...bimm([1, "Try next to me. There's a cardigan, and it's warm."]),
  ],
  balcony35a2: tavrin([23, 'There you are, Tamsel.\n* You can come in now.']),
  balcony36a: bimm(
    [3, "Tamsel's got something in their eye. It's in both."],
    [1, 'Is it sawdust? Should I get somebody?'],
  ),
  balcony37a: [
    ...double("It's sawdust.\n* And it is ten past nine."),
    ...bimm([7, 'This is past nine?\n* It just keeps going?']),
  ],
  balcony38a: tavrin([17, 'It does. I may sleep through some of it.\n* Again tomorrow?']),
  balcony39a: allAtOnce(
    ...bimm([1, "Yes! And I'll bring the soup, and"], [1, 'Does the roof count? Does the lake?']),
    ...tavrin([20, 'Everything counts! Except Father!']),
    ...bimm([1, 'And the day after, and the day after that, and']),
  ),
};

export const balcony = {
  /** Bimm was left at the bridge. */
  balconyX: think(
    'Lamps, all around the lake. You try the rail. It would hold somebody.',
    'There is room on your right. You keep it free.',
  ),
  ...withBimm,
  ...withEverybody,
};
