// Nereth, the captain, has written a ballad about this fight. It lacks the last verse.
import { killCount } from '#content/common/story/run';
import { isGrieving } from '../../../story';
import { either, type Line, says } from './lines';

/** Whether Nereth has lost anybody to the player, so that she has no praise for them. */
const hasKilled = () => isGrieving() || killCount() > 0;

/** What Nereth says to a player who doesn't strike, and what to one who has killed before. */
const parting =
  (usual: Line, killer = usual) =>
  (): string[] =>
    says(killCount() > 0 ? killer : usual);

/**
 * Most entries are functions from either, which checks the story when called: grief first, then
 * other kills, then the usual text. With two lists, other kills change nothing: at killCount() 3
 * without grief, intro3 still gives the usual lines, while intro2 switches to its third list. The
 * shapes differ elsewhere. tutorial2 to tutorial5 are finished arrays, again is an array of four
 * functions, and turnTalkD returns a list of separate speeches, nine in grief and twelve
 * otherwise, so a position remembered from one list may not fit the other.
 */
export const talk = {
  // By how often Nereth has been left standing.
  intro1: either(
    [
      ['cool', "That's a cage. Green hearts can't run, so don't try!"],
      ['pleased', 'And this is a SHIELD. I only throw at people who have one.'],
    ],
    [
      ['grieving', 'He filed a report on you. One word. It said: polite.'],
      ['stern', "Take the shield. He'd want you to have one."],
    ],
    [
      ['cool', "That's a cage. Green hearts can't run, so don't try!"],
      ['stern', 'And this is a SHIELD. You get one, whatever you did.'],
    ],
  ),
  intro2: either(
    [
      ['stern', 'You left in the middle of a VERSE!'],
      ['pleased', 'From the top!'],
    ],
    [['stern', 'You ran. He never did. Take the shield.']],
    [['stern', "You left. I'm not FINISHED with you! Take the shield."]],
  ),
  intro3: either(
    [
      ['weary', 'The verse about running is... getting LONG.'],
      ['keen', 'From the top!'],
    ],
    [['tired', 'Again, then. I have nowhere to be on Thursdays now.']],
  ),
  intro4: either(
    [
      ['keen', "No cage this time, and no shield. Show me you'll STAY!"],
      ['sweating', 'From the top. Once I have my breath.'],
    ],
    [['sad', 'No cage this time. I want to see you stay with someone.']],
  ),
  intro5: either(
    [['rival', 'You, me, and no rehearsals left. From the TOP!']],
    [['tired', "You know where I'm going to stand. Come on."]],
  ),
  // A player who still runs hears these in turn.
  again: [
    either(
      [
        ['sweating', 'You run WELL. I had to take a shortcut through a kitchen.'],
        ['keen', 'From the top!'],
      ],
      [['sad', 'You run like someone with a place to go.']],
    ),
    either(
      [['pleased', 'Found a rhyme for "door" while I ran. It was "door." FIGHT!']],
      [['tired', 'I could do this in my sleep. I would like to sleep.']],
      [['stern', 'I read my list again while I ran. FIGHT!']],
    ),
    either(
      [
        ['flustered', 'Is this a fight or a WALK? We could have talked on the way.'],
        ['fierce', 'I take that back! SHIELD!'],
      ],
      [['stern', 'He was a bad runner. He waved at people.']],
    ),
    either(
      [['straining', "One of us has to sit down soon. It WON'T be... It won't be you?"]],
      [['weary', 'Stand still. Please.']],
    ),
  ],

  // The lesson. Few need more than its first page.
  tutorial1: either(
    [
      ['cool', 'ARROW keys turn the shield. Three spears, all from above.'],
      ['pleased', "It's up already. Don't let it DOWN!"],
    ],
    [['stern', 'The arrow keys turn it. Three from above.']],
  ),
  tutorial2: says(['cool', 'Again! Three from above. The shield is ALREADY there!']),
  tutorial3: says(
    ['doubtful', "You turned the shield AWAY. It's shy enough as it is."],
    ['cool', 'One spear. From above. Touch nothing!'],
  ),
  tutorial4: says(['sweating', "You touched something. It's FINE. One more, from above."]),
  tutorial5: says(
    ['thoughtful', 'No one is this bad at it. You WANT me to lose my temper.'],
    ['fierce', 'Found it! ALL sides!'],
  ),

  // First verse: turning. The spear that lands next shines.
  turnTalkA1: either(
    [['pleased', 'Now you turn! The BRIGHT one always lands first.']],
    [['stern', 'The bright one lands first. Look at it, not at me.']],
  ),
  turnTalkA2: either(
    [['cool', 'Six guests came before you. I rhymed ALL of them.']],
    [['grieving', 'He knew my song by heart. He was always the spears.']],
    [['thoughtful', 'Six guests came before you. None of them hurt ANYONE.']],
  ),
  turnTalkA3: either(
    [['keen', 'Round and ROUND! The verse says you get dizzy here.']],
    [['stern', 'In a circle now. He would have clapped along.']],
    [['stern', 'Round and ROUND! There was a joke here. I took it out.']],
  ),
  turnTalkA4: either(
    [['pleased', "Two at once! The SLOW one waits until you're ready."]],
    [['sad', 'Two at once. One is slower. I never could work alone.']],
  ),
  turnTalkA5: either(
    [['thoughtful', 'A purple spear stops for a breath. Then it COMES.']],
    [['stern', 'The purple one stops on its way. Then it comes.']],
  ),
  turnTalkA6a: either(
    [['fierce', 'Red! No cage and no shield. Now DODGE!']],
    [['stern', 'Red. You have legs again. You know what they are for.']],
  ),
  turnTalkA6b: either(
    [['startled', "Mercy? In the first VERSE? You'll dodge for that!"]],
    [['doubtful', "Mercy. That's new, from you. Dodge."]],
    [['doubtful', 'Mercy? So you DO know how! Now dodge!']],
  ),
  turnTalkA7a: either(
    [
      ['keen', 'A red heart could flee, of course. No one in my song ever DID.'],
      ['cool', "I'd come after you. That's the chorus."],
    ],
    [['tired', 'A red heart could flee. I would come after you.']],
    [['stern', "A red heart could flee. I'd come AFTER you."]],
  ),
  turnTalkA7b: either(
    [
      ['flustered', "You don't strike back. I wrote eleven pages of you STRIKING."],
      ['cool', 'A red heart can FLEE, under MERCY. It would be a short song.'],
    ],
    [['sad', "You don't strike. Was there no mercy left for him?"]],
    [
      ['doubtful', "You don't strike back. I have a PAGE that says you do."],
      ['stern', "A red heart can flee, under MERCY. I'd come AFTER you."],
    ],
  ),

  // Second verse: purple ones, which come late.
  turnTalkB1: either(
    [['stern', 'You ran, so now there is a verse about your SHOES.']],
    [['stern', 'You came back. He would have held the door for you.']],
    [['stern', 'You ran. Not everyone you met COULD.']],
  ),
  turnTalkB2: either(
    [['cool', 'Purple comes LATE. Block what is there, then look back.']],
    [['stern', 'The purple one comes late. So did I, that evening.']],
  ),
  turnTalkB3: either(
    [['thoughtful', "I've trained for this for twenty years. With a COAT RACK."]],
    [['grieving', 'He held the coat rack for me.']],
    [['thoughtful', "I've trained for this for twenty years. I wanted it to be a SONG."]],
  ),
  // Needs only two outcomes, so it asks hasKilled instead of going through either: grief and other
  // kills lead to the same line. Leaving out the third list of either wouldn't do the same,
  // because a player with killCount() 2 and no grief would then get the praise. The result also
  // differs in length: the praise is two strings, the laugh and the correction after it, and the
  // other answer is one, so whoever shows it can't count on a fixed number of bubbles.
  turnTalkB4: () =>
    hasKilled()
      ? says(['tired', "You're good at this. I wish I hadn't seen it."])
      : says(['laughing', 'Yes! That was GOOD! Did you feel that?'], ['flustered', 'I mean. Hm. Elbow in.']),
  turnTalkB5: either(
    [['keen', 'Down, up, down! Like a ladder in a HURRY!']],
    [['stern', 'Down and up. Keep pace.']],
    [['stern', 'Down, up, down! Look at the SPEARS, not at me!']],
  ),
  turnTalkB6: either(
    [['thoughtful', 'GREEN spears fade and still COME! They only hurt if you BLOCK them!']],
    [['stern', 'Green spears fade and still come. They only hurt if you block them.']],
  ),
  turnTalkB7a: either(
    [['sweating', 'Out of the cage! Is it WARM up here? Not to me!']],
    [['sweating', 'Red. It was cooler when there were two of us.']],
  ),
  turnTalkB7b: either(
    [['doubtful', "A fight takes TWO. It's just me and my spears up here."]],
    [['doubtful', 'You let me stand here. I would almost thank you.']],
  ),
  turnTalkB8a: either(
    [['sweating', "That isn't sweat. The armor is... it's EXCITED."]],
    [['sweating', "It's hot in here. He carried my water."]],
    [['sweating', "That isn't sweat. It's... keep DODGING!"]],
  ),
  // Like turnTalkB4, this treats grief and other kills alike, whereas turnTalkB8a beside it has a
  // text for each of the three cases. The endings a and b are separate keys, and nothing here
  // chooses between them: the b texts speak to a player who holds back, as in "Stop being kind!",
  // so they make sense only on a turn where no blow has come. Both answers here are a single
  // string.
  turnTalkB8b: () =>
    hasKilled()
      ? says(['sad', 'Stop that. I know what you can do.'])
      : says(['flustered', 'Stop being kind! It ruins the METER!']),

  // Third verse: the shield that has to open.
  turnTalkC1: either(
    [['cool', 'Third verse: one green one in between. Let it THROUGH!']],
    [['stern', 'One green one in between. Let it through.']],
  ),
  turnTalkC2: either(
    [['keen', 'Blue is for blocking. Green is for TRUST. Which is which?']],
    [['sad', 'Block the blue ones. Trust the green ones. He trusted you.']],
  ),
  turnTalkC3: either(
    [['fierce', 'Both together! Face the blue and leave your back OPEN!']],
    [['stern', 'Both together. Face the blue one.']],
  ),
  turnTalkC4: either(
    [['pleased', "You let them fly right THROUGH you. That's the verse!"]],
    [['tired', 'You let them go right through you. So do I.']],
    [['thoughtful', 'You let them fly right through. So you CAN let someone pass.']],
  ),
  turnTalkC5: either(
    [['thoughtful', 'Three green ones. One side is FREE. Put the shield there.']],
    [['stern', 'Three green ones. Put the shield where there is none.']],
  ),
  turnTalkC6: either(
    [['sweating', "I just need a moment. No, I don't! KEEP GOING!"]],
    [['sweating', 'He would have told me to sit down. Keep going.']],
  ),
  turnTalkC7: either(
    [['keen', "A slow one, and nine quick ones. DON'T forget the slow one!"]],
    [['stern', 'A slow one first. Everyone forgets it.']],
  ),
  turnTalkC8: either(
    [
      ['straining', "This is the last verse I've got. It's LONG."],
      ['rival', 'Breathe when I do!'],
    ],
    [['straining', 'This is the last one I know. It was his favorite.']],
  ),
  turnTalkC9a: either(
    [['sweating', 'And red! And... what comes after red? RED!']],
    [['sweating', 'Red again. I have no verse for this.']],
  ),
  // "You could have done that before" is true only of somebody who has killed, which is why the
  // test has to cover both grief and other kills. With killCount() 1 and no grief, hasKilled is
  // true and this line comes; with no kills and no grief, she asks what to sing about. The
  // turnTalkE entries further down are stricter in what they look at: parting checks killCount()
  // alone and never isGrieving(), and where it gets one line, as in turnTalkE1, that line serves
  // both kinds of player.
  turnTalkC9b: () =>
    hasKilled()
      ? says(['weary', 'Now you hold back. You could have done that before.'])
      : says(['weary', 'No blow again. What do I SING about? That we met?']),
  turnTalkC10a: either(
    [['straining', 'No cage from here on. You stay because you WANT to.']],
    [['tired', 'No cage from here on. Stay or go.']],
  ),
  turnTalkC10b: either(
    [['fond', 'No cage from here on. You could go, and you STAY.']],
    [['sad', 'No cage from here on. Go home, if you know the way.']],
    [['tired', "No cage from here on. You could go. I'd have to follow."]],
  ),

  // To a player who stands there and doesn't strike, though no verse is left: one after the other.
  turnTalkE1: parting(['weary', "No BLOW? I've run out of words for that."]),
  turnTalkE2: parting(['keen', 'Under MERCY it says FLEE. I can read it from HERE!']),
  turnTalkE3: parting(['thoughtful', "There's a road behind you. I'm just SAYING."]),
  turnTalkE4: parting(
    ['keen', "If you ran, I'd have a chorus. I'd run right AFTER you!"],
    ['stern', "If you ran, I'd run AFTER you. Someone has to."],
  ),
  turnTalkE5: parting(
    ['fond', "Run, human. Go on. I'll give you a head start."],
    ['tired', 'Run, human. Go on. Before one of us hits harder.'],
  ),
  turnTalkE6: parting(['doubtful', "I can't stop first. It's my SONG. You could, though."]),
  // From here on these two take turns.
  turnTalkE7: parting(['weary', "You're STILL here. I could use some water. And a chair."]),
  turnTalkE8: parting(
    ['fond', 'Flee! I promise to chase you. I PROMISE!'],
    ['weary', "Flee. I'd chase you. I'd have to."],
  ),

  // No verse is left, and the song falls apart. None of this comes again before all of it has come.
  turnTalkD: () =>
    isGrieving()
      ? [
          says(['tired', 'Again.']),
          says(['sad', 'Still here.']),
          says(['weary', 'And...']),
          says(['sad', 'He would know the next line.']),
          says(['tired', 'One, two...']),
          says(['weary', 'The words are gone.']),
          says(['stern', "I'm not done."]),
          says(['sad', 'This was his part.']),
          says(['tired', 'How did it go?']),
        ]
      : [
          says(['sweating', 'Again!']),
          says(['straining', 'Still HERE!']),
          says(['weary', 'And...']),
          says(['keen', 'Then came the SEVENTH! And then...']),
          says(['straining', 'And the captain STOOD! And she...']),
          says(['thoughtful', 'What RHYMES with guest?']),
          says(['sweating', 'Something, something, SPEARS!']),
          says(['weary', "La, la... I've lost the WORDS."]),
          says(['sweating', 'One, two, THREE! One, two...']),
          says(['straining', 'Hold that NOTE! Hold...']),
          says(['flustered', 'From the TOP! No. From the middle.']),
          says(['fierce', "That was the whole song. I'm NOT done!"]),
        ],
};
