import { areFew } from '#content/common/story/population';
import { haveAllDiedHere, isAfterRewind } from '#content/common/story/run';
import { choicer, outlandsKills } from '#framework';
import { SAVE } from '#game/save';
import { bare, morvena, type Said, tell, zimble } from './lines';

/** What Morvena says in an alley: usually, when everybody has been chased away, and when nobody is left. */
const onTheWay = (usual: Said<'morvena'>[], chased: Said<'morvena'>[], killed: Said<'morvena'>[]) => (): string[] => {
  if (haveAllDiedHere()) return morvena(...killed);
  return morvena(...(areFew() ? chased : usual));
};

/** The ways out, and the ways in which the journey ends in a bed. */
export const departure = {
  // Morvena catches the child in the alleys, time after time.
  runaway1: [
    morvena(
      ['shock', "Where are you off to? There's nothing out here but out."],
      ['compassionSmile', 'And your tea is getting cold. Come.'],
    ),
    morvena(['dreamworks', "You're quick! I'm quicker. I was in the middle of a sentence."]),
    morvena(['lowConcern', "Is it the soup? You can tell me if it's the soup."]),
    morvena(['sincere', 'I know. Come along.']),
  ],
  // Before they have seen the bedroom.
  runaway2: morvena(['shock', "Not that way! You haven't even met your room."]),
  // While Morvena was cooking.
  runaway3: morvena(
    ['straightUp', '{#v/1}I lifted the lid to show you, and I was showing it to a chair.'],
    ['compassionFrown', "{#v/1}It's on the table. It is looking at the door. Come."],
  ),

  // On the bridge, after two rude calls. Morvena comes nearer, and gets slower.
  runaway4: morvena(['straightUp', '{#v/1}Wait.']),
  runaway5: morvena(['straightUp', '{#v/1}You called me two things. I looked them up.']),
  runaway6: morvena(['sad', '{#v/1}One of them is true.']),
  runaway7: morvena(['lowConcern', '{#v/2}There are two plates on the table. There were always two.']),
  // The child walks back to Morvena, or on.
  runaway7a: morvena(
    ['shock', '{#v/1}You turned around.'],
    ['sincere', "{#v/1}Then we needn't talk about it, my child. Not ever."],
  ),
  runaway7b: morvena(['sad', '{#v/2}...I can still see you. Turn your collar up.']),

  // Morvena walks ahead and says less each time.
  exit1: onTheWay(
    [
      ['lowConcern', 'This road leads to the king. Nobody gets home without him.'],
      ['straightUp', 'Six guests had breakfast with me, and all six took this road.'],
    ],
    [
      ['lowConcern', 'This road leads to the king. Nobody gets home without him.'],
      ['straightUp', 'There were notes on all the doors today. "Back when it is safe."'],
    ],
    [
      ['lowConcern', 'This road leads to the king. Nobody gets home without him.'],
      ['everythingisfine', 'I knocked on all the doors again. They must be hiding.'],
    ],
  ),
  exit2: onTheWay(
    [['lowConcern', 'I packed lunch for all of them. I never got a dish back.']],
    [['compassionFrown', 'Safe from what? I have thought about it all the way here.']],
    [['everythingisfine', 'I was good at hide-and-seek. You wait for the giggling.']],
  ),
  exit3: onTheWay(
    [['sad', 'I waved to all six.']],
    [['straightUp', 'You could have asked them to let you by.']],
    [['lowConcern', '...']],
  ),
  exit4: onTheWay(
    [['straightUp', "{#v/2}I'm not going to wave."]],
    [['straightUp', '{#v/2}So ask me. I can hear you.']],
    [['sad', '{#v/2}There is no giggling.']],
  ),

  // Morvena has come out of hiding, or has only grown tired. Then she holds the child for a while.
  goodbye1a: morvena(
    ['cryLaugh', 'A hundred years in hiding, and I come out in my apron.'],
    ['compassionSmile', 'Who taught you that call? No. I know whose diary it was in.'],
  ),
  goodbye1b: morvena(
    ['tired', 'There is nothing in my hands. I had forgotten how that feels.'],
    ['sincere', "Come here. I won't keep you. I only want to see how tall you are."],
  ),
  // This time Morvena is the one who leaves. She turns around once more.
  goodbye2: morvena(
    ['straightUp', 'The king will ask you to stay. Say no, as kindly as he asks.'],
    ['lowConcern', 'Now one of us has to go first. I have never tried it.'],
  ),
  goodbye3: morvena(
    ['straightUp', 'That road leads to the king. The way home is past him.'],
    ['lowConcern', "Don't look back.\n* I am not ready to\n  be looked at."],
  ),
  goodbye4: morvena(['smallXD', "You're supposed to wave."]),
  // The child has fled: from Morvena's fire, or when she had already put it out.
  goodbye5a: morvena(
    ['cry', 'I had put everything down. And you ran.'],
    ['sincere', "{#v/1}It's all right. My child. We weren't made for this, you and I."],
    ['compassionSmile', '{#v/1}Home.'],
  ),
  goodbye5b: morvena(
    ['compassionSmile', "There. That's quite enough outside for one day."],
    ['sincere', 'Give me your hand. The bed is still warm.'],
  ),

  // After the way out by the bridge there is no way back.
  securefield: tell('A field hums across the path. Its switch is on the other side.'),
  exit: () => [choicer.create('* (Leave the Outlands?)', 'Yes', 'No')],

  /** The child lies in a bed for good. Zimble has an opinion; at x1 the music runs down, at x2 it is switched off. */
  exitfail1: (fromBridge: boolean, fromBed: boolean): string[] => {
    if (isAfterRewind()) {
      const times = SAVE.flag.n.postnoot_exitfail;
      if (times === 0)
        return bare(
          ['side', 'I know this one. You sleep, and she reads, and nobody comes.'],
          ['plain', '{#x1}It is a good bed.\n* It was mine.'],
          ['side', '{#x2}Get up. One of us has to.'],
        );
      return times === 1
        ? bare(['side', '{#x1}Again.'], ['plain', '{#x2}Up.'])
        : bare(['side', 'All right. Sleep.'], ['plain', 'I am at the window.']);
    }
    const smallPrint: Said<'zimble'> = ['plain', 'Not what you ordered? Getting up is free of charge.'];
    if (outlandsKills() > 10)
      return zimble(
        ['nice', 'Congratulations! You have come home to stay. So quiet out there!'],
        ['sassy', "She sets sixteen places every evening and says they're late."],
        ['side', '{#v/1}You could tell her.\n* You never do.'],
        smallPrint,
      );
    if (fromBridge)
      return zimble(
        ['nice', 'Congratulations! You turned around! There is no page for that.'],
        ['sassy', 'The calls are never mentioned. Neither is anything else.'],
        ['side', 'Two plates. One knife. You pass it back and forth.'],
        smallPrint,
      );
    if (fromBed)
      return zimble(
        ['nice', 'Congratulations! You only wanted to lie down for a moment!'],
        ['sassy', 'She stood in that alley until the lamps went out. In her good coat.'],
        ['side', 'Then she came in and tucked you in.\n* It was a long moment.'],
        smallPrint,
      );
    return zimble(
      ['nice', 'Congratulations! You have reached a home. It comes with a pie.'],
      ['sassy', "She reads to you every night. There's a boat, and it's late."],
      ['side', '{#v/1}It stays late.\n* I listen, too.'],
      smallPrint,
    );
  },
};
