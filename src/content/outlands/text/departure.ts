import { choicer, outlandsKills, world } from '#framework';
import { SAVE } from '#game/save';
import { bare, morvena, type Said, tell, zimble } from './lines';

/** What she says in an alley: usually, when everybody has been chased away, and when nobody is left. */
const onTheWay = (usual: Said[], chased: Said[], killed: Said[]) => (): string[] => {
  if (world.killed0) return morvena(...killed);
  return morvena(...(world.population < 6 ? chased : usual));
};

/** The ways out, and the ways in which the journey ends in a bed. */
export const departure = {
  // She catches the child in the alleys, time after time.
  runaway1: [
    morvena(
      [16, 'Where are you off to? There is nothing out here but out.'],
      [10, 'And your tea is getting cold. Come.'],
    ),
    morvena([15, 'You are quick! I am quicker. I was in the middle of a sentence.']),
    morvena([17, 'Is it the soup? You can tell me if it is the soup.']),
    morvena([14, 'I know. Come along.']),
  ],
  // Before they have seen the bedroom.
  runaway2: morvena([16, "Not that way! You haven't even met your room."]),
  // While she was cooking.
  runaway3: morvena(
    [13, '{#v/1}I lifted the lid to show you, and I was showing it to a chair.'],
    [12, "{#v/1}It's on the table. It is looking at the door. Come."],
  ),

  // On the bridge, after three rude calls. She comes nearer, and gets slower.
  runaway4: morvena([13, '{#v/1}Wait.']),
  runaway5: morvena([13, '{#v/1}You called me three things. I looked them up.']),
  runaway6: morvena([18, '{#v/1}Two of them are true.']),
  runaway7: morvena([17, '{#v/2}There are two plates on the table. There were always two.']),
  // The child walks back to her, or on.
  runaway7a: morvena(
    [16, '{#v/1}You turned around.'],
    [14, "{#v/1}Then we needn't talk about it, my child. Not ever."],
  ),
  runaway7b: morvena([18, '{#v/2}...Turn your collar up.']),

  // She walks ahead and says less each time.
  exit1: onTheWay(
    [
      [17, 'Nobody sweeps out here. It only leads away.'],
      [13, 'Six guests have had breakfast with me. All six took this road.'],
    ],
    [
      [17, 'There were notes on all the doors this morning.'],
      [13, '"Back when it is safe." In very small letters.'],
    ],
    [
      [17, 'I knocked at the doors again as we passed. No answer.'],
      [2, 'They will be hiding. They do love a game.'],
    ],
  ),
  exit2: onTheWay(
    [[17, 'I packed them something to eat. I am still six dishes short.']],
    [[12, 'Safe from what? I have thought about it all the way here.']],
    [[2, 'I was good at it once. You listen for the giggling.']],
  ),
  exit3: onTheWay([[18, 'I waved to all of them.']], [[13, 'You might have asked them to let you by.']], [[17, '...']]),
  exit4: onTheWay(
    [[13, "{#v/2}I'm not going to wave."]],
    [[13, '{#v/2}So ask me.']],
    [[18, '{#v/2}There is no giggling.']],
  ),

  // She has come out of hiding, or has only grown tired. Then she holds the child for a while.
  goodbye1a: morvena(
    [20, 'A hundred years in hiding, and I come out with my apron crooked.'],
    [10, 'Where did you learn to call like that? No. I know the handwriting.'],
  ),
  goodbye1b: morvena(
    [22, 'There is nothing in my hands. I had forgotten how that feels.'],
    [14, "Come here. I won't keep you. I only want to see how tall you are."],
  ),
  // This time she is the one who leaves. She turns around once more.
  goodbye2: morvena([17, 'Now one of us has to go first.'], [15, 'Shall I? I have never tried it.']),
  goodbye3: morvena(
    [13, 'That is the road.\n* It is yours.'],
    [17, "Don't look back.\n* I am not ready to\n  be looked at."],
  ),
  goodbye4: morvena([6, 'You are supposed to wave.']),
  // The child has fled: from her fire, or when she had already put it out.
  goodbye5a: morvena(
    [19, 'I had put everything down. And you ran.'],
    [14, "{#v/1}It's all right. My child. We weren't made for this, you and I."],
    [10, '{#v/1}Home.'],
  ),
  goodbye5b: morvena(
    [10, "There. That's quite enough outside for one day."],
    [14, 'Give me your hand. The bed is still warm.'],
  ),

  // After the way out by the bridge there is no way back.
  securefield: tell('A field hums across the path. Its switch is on the other side.'),
  exit: () => [choicer.create('* (Leave the Outlands?)', 'Yes', 'No')],

  /** The child lies in a bed for good. The flower has an opinion; at x1 the music runs down, at x2 it is switched off. */
  exitfail1: (fromBridge: boolean, fromBed: boolean): string[] => {
    if (world.postnoot) {
      const times = SAVE.flag.n.postnoot_exitfail;
      if (times === 0)
        return bare(
          [8, 'I know this one. You sleep, and she reads, and nobody comes.'],
          [6, '{#x1}It is a good bed.\n* It was mine.'],
          [8, '{#x2}Get up. One of us has to.'],
        );
      return times === 1
        ? bare([8, '{#x1}Again.'], [6, '{#x2}Up.'])
        : bare([8, 'All right. Sleep.'], [6, 'I am at the window.']);
    }
    const smallPrint: Said = [6, 'Not what you ordered? Getting up is free of charge.'];
    if (outlandsKills() > 10)
      return zimble(
        [5, 'Congratulations! You have come home to stay. So quiet out there!'],
        [7, 'She lays sixteen plates every evening, and says that they are late.'],
        [8, '{#v/1}You could tell her.\n* You never do.'],
        smallPrint,
      );
    if (fromBridge)
      return zimble(
        [5, 'Congratulations! You turned around! There is no page for that.'],
        [7, 'The calls are never mentioned. Nor is anything else.'],
        [8, 'Two plates. One knife. You pass it back and forth.'],
        smallPrint,
      );
    if (fromBed)
      return zimble(
        [5, 'Congratulations! You only wanted to lie down for a moment!'],
        [7, 'She stood in that alley until the lamps went out. In her good coat.'],
        [8, 'Then she came in, and tucked you in.\n* It was a long moment.'],
        smallPrint,
      );
    return zimble(
      [5, 'Congratulations! You have reached a home. It comes with a pie.'],
      [7, 'She reads to you every night. There is a boat, and it is late.'],
      [8, '{#v/1}It stays late.\n* I listen, too.'],
      smallPrint,
    );
  },
};
