// What Bimm says and does at the player's side.
import { choicer } from '#framework';
import { isBimmHushed } from '../story/run';
import { plain, portrayed } from './lines';

/** Bimm in a fight, where his words need all the room, and after it. */
const bimm = plain('bimming');
/**
 * Each row starts with the name of a face, such as 'huh' or 'cutscene1', and the words that go
 * with it follow. bimm above takes words only, so a line moved from one to the other has to gain
 * or lose its face.
 */
const after = portrayed('bimm');
/**
 * Each argument becomes one entry of the list, with the same tags and star put in front. A line
 * break and a second star inside a string stay in that entry, so Lavvik scrubbing more gently and
 * its lower AT are shown together. Without arguments the list is empty. ways below calls this once
 * for each line: three lines give three lists of one entry, where told alone would give one list
 * of three.
 */
const told = (...lines: string[]) => lines.map(line => `<32>{#p/story}* ${line}`);
/** What Bimm cries as he strikes, in the voice of the line before. */
const cry = (words: string) => [`<32>* ${words}`];
/** Three ways to do the same thing. */
const ways = (...lines: string[]) => lines.map(line => told(line));

/** Opponents who answer in their own way. Everybody else gets the last entry. */
const forEach =
  <Value>(own: Readonly<Record<string, Value>>, anybody: Value) =>
  (key: string): Value =>
    own[key] ?? anybody;

/**
 * Entries come in three kinds: lists that are fixed when the module loads, tables made by forEach,
 * which are functions and have to be called with an opponent's key, and functions that build their
 * lines at the call. A key without lines of its own gets the general ones:
 * mkTurnActRand1('bloxen') does, as that table has no bloxen, while mkTurnActRand2('bloxen') gets
 * the mirror. $(x) is returned as it stands, so it has to be filled in before a line is shown.
 */
export const bimmInBattle = {
  mkTurn1: bimm('First turn! Is it mine?\n* What does a hero do with it?'),
  mkTurn2: bimm("I get another one? And you'll watch?"),
  mkTurn3: bimm('I know this one! You say it, and I do it!'),
  /** The same to a player who has killed beside him. */
  mkTurnHushed: [
    bimm('Is it my turn? What do I have to do?'),
    bimm('My turn again? Okay.'),
    bimm("You say it, and I'll do it."),
  ],
  // A function, so that the choice is created anew at each call instead of once at load. The four
  // options go with the groups of lines around it: mkTurnMercy, mkTurnAct, mkMagic and
  // mkTurnFight. An option added here needs lines of its own there.
  mkTurnX: () => [choicer.create('* (What will Bimm do?)', 'Mercy', 'Act', 'Magic', 'Fight')],

  mkTurnMercy1: bimm('We can just let them go? And that counts?', "That's the best rule I ever heard!"),
  mkTurnAct1: bimm(
    'Act? Like on a stage?',
    'I was a tree once, and I fell, and everyone clapped!',
    "I'll do something with my face, and then something else!",
  ),
  mkTurnAct1Hushed: bimm('Act? You mean, pretend?', "I'll pretend we're all friends."),
  mkTurnActRand1: forEach(
    {
      tibbra: ways(
        'Bimm stands up to speak. He was already standing.',
        'Bimm swears to tell the truth. It takes a while.',
        'Bimm asks if the court has a smaller chair.',
      ),
      quavra: ways(
        'Bimm claps before there is anything to clap for.',
        'Bimm asks for the song with the la in it.',
        'Bimm says this is his first concert.',
      ),
      lavvik: ways(
        'Bimm shows Lavvik a spot. It is a freckle.',
        'Bimm walks over the clean part, and back, to say sorry.',
        'Bimm asks where the dirt goes afterward.',
      ),
    },
    ways(
      'Bimm asks $(x) nine questions at once.',
      'Bimm reads $(x) the page of his diary about lunch.',
      'Bimm shows $(x) how he falls off rafts.',
    ),
  ),
  mkTurnActRand2: forEach(
    {
      tibbra: ways(
        'Bimm pleads guilty, to be polite.',
        'Bimm puts four sugars in, and then remembers whose cup it is.',
        'Bimm compliments the judge on her many shoes.',
      ),
      quavra: ways(
        'Bimm sways along, right into a wall.',
        'Bimm promises not to look. He looks.',
        'Bimm hums the part that comes next.',
      ),
      lavvik: ways(
        'Bimm holds still to be washed. Then it tickles.',
        'Bimm tells the soap it smells nice.',
        'Bimm offers Lavvik his other knee.',
      ),
      bloxen: ways(
        'Bimm waves at the mirror. The mirror waves back.',
        'Bimm tries to find out which one of them is Bimm.',
        'Bimm tells the mirror it has a nice face.',
      ),
    },
    ways(
      'Bimm says hello to $(x), and then his whole name.',
      'Bimm trips and lands next to $(x). They look at each other.',
      'Bimm wants to know what $(x) is best at.',
    ),
  ),
  mkTurnActRand3: forEach(
    {
      tibbra: ways(
        'Bimm calls himself as a witness and forgets the question.',
        'Bimm asks for a recess. He means the one with the ball.',
        'Bimm drops his cup. It was the evidence.',
      ),
      quavra: ways(
        'Bimm asks what she is afraid of and tells her his.',
        'Bimm goes to find her more people and comes back with a rock.',
        'Bimm wants her name in his diary. He spells it with a heart.',
      ),
      lavvik: ways(
        'Bimm steps into the bucket. It fits.',
        'Bimm makes a beard of foam and asks how old he looks.',
        'Bimm blows a bubble. Everybody watches it.',
      ),
      bloxen: ways(
        'Bimm makes a face at the mirror. It takes him a while to win.',
        'Bimm asks the mirror to go first.',
        'Bimm hides from himself.',
      ),
    },
    ways(
      'Bimm asks $(x) to hold his diary for a moment.',
      'Bimm challenges $(x) to stand on one leg.',
      'Bimm points at something behind $(x). There is a nice cloud.',
    ),
  ),
  mkTurnActRand4: forEach(
    {
      tibbra: ways('Bimm sneezes. Forty cups rattle.'),
      quavra: ways('Bimm shouts for more. It echoes.'),
      bloxen: ways('Bimm shouts for more. It echoes.'),
      lavvik: ways('Bimm comes back from the mud. He brought some.'),
    },
    ways('Bimm gets a running start, trips, and keeps rolling. He is getting faster.'),
  ),

  /** What Bimm does once somebody has died beside him. */
  mkTurnActHushed: forEach(
    {
      tibbra: ways(
        'Bimm holds his cup with both hands and listens.',
        'Bimm tells the court what he saw. Then he sits down.',
        'Bimm asks the court who looks after the little ones.',
      ),
      quavra: ways(
        'Bimm sits down to listen. He keeps still.',
        'Bimm tells Quavra that nobody is angry with her.',
        'Bimm hums along, very quietly.',
      ),
      lavvik: ways(
        'Bimm holds out his hands to be washed.',
        'Bimm asks Lavvik to leave the dust on his sleeve.',
        'Bimm helps with the floor. He does one corner.',
      ),
      bloxen: ways(
        "Bimm looks into the mirror. He doesn't make a face.",
        'Bimm asks the mirror if he looks different now.',
        'Bimm wipes the mirror with his sleeve.',
      ),
    },
    ways(
      'Bimm shows $(x) his empty hands.',
      'Bimm tells $(x) his name, and nothing else.',
      'Bimm asks $(x) if anything hurts.',
      "Bimm thanks $(x). He doesn't say for what.",
      'Bimm stands between you and $(x).',
    ),
  ),
  /** The same, where the opponent leaves for it. */
  mkTurnActHushed4: forEach(
    {
      tibbra: ways('Bimm asks the court if everyone can just go home.'),
      lavvik: ways("Bimm shows Lavvik his hands. They won't come clean."),
    },
    ways('Bimm whispers to $(x): go home.'),
  ),

  mkTurnActResult0: told('The court heard him. It makes no difference.'),
  mkTurnActResult1: forEach(
    {
      lavvik: told('Lavvik puts the brush down to look.\n* DF is lower now.'),
      quavra: told('Quavra turns around a quarter of the way.\n* DF is lower now.'),
      bloxen: told('Bloxen comes out from behind itself.\n* DF is lower now.'),
    },
    told('$(x) forgets to be careful.\n* $(x) has less DF now.'),
  ),
  mkTurnActResult2: forEach(
    {
      lavvik: told('Lavvik scrubs more gently.\n* AT is lower now.'),
      quavra: told('Quavra takes the high notes out.\n* AT is lower now.'),
      bloxen: told('Bloxen softens its edges.\n* AT is lower now.'),
    },
    told('$(x) is almost smiling.\n* $(x) has less AT now.'),
  ),
  // Tells of an opponent that skips its attack. The line depends on company as well as on the key,
  // which a forEach table can't express, so the cases are tried in order and the first that fits
  // wins. In company, 'tibbra' and 'bloxen' get the same line; alone, 'tibbra' gets the general
  // one and 'bloxen' its own. The list has one entry either way.
  mkTurnActResult3(key: string, others: boolean): string[] {
    // Has to come before the general test for company, since Lavvik has its own line for both
    // cases.
    if (key === 'lavvik')
      return told(others ? 'Lavvik stops, and the others wait for it.' : 'Lavvik stops to think that over.');
    // Quavra's line is the same with or without others, so it has to be settled before others is
    // looked at. Further down, Quavra in company would get the line about asking the others.
    if (key === 'quavra') return told('Quavra missed her cue.');
    if (others) return told('$(x) asks the others what that was. They forget to attack.');
    // Here the opponent is alone. This is the one place where Bloxen's own line is used, because
    // in company it has already been given the general one.
    return told(key === 'bloxen' ? 'Bloxen needs a moment to reflect.' : '$(x) forgets to attack.');
  },
  // Tells of an opponent leaving and, if there are others, of those who stay. Quavra and Bloxen
  // return early and get one entry whatever others says. canFlee is looked at for Quavra alone;
  // for the other keys the text says that the opponent goes, so the caller has to know that it
  // does.
  mkTurnActResult4(key: string, others: boolean, canFlee: boolean): string[] {
    // With canFlee false, Quavra is still in the fight after this line, so it must not be worded
    // as a farewell.
    if (key === 'quavra') return told(canFlee ? 'Quavra has run off the stage.' : 'Quavra stays where she is. Barely.');
    // Returns before isBimmHushed is asked, so Bloxen leaves with the same words in both moods.
    if (key === 'bloxen') return told('Bloxen has slid out of the way and keeps sliding.');
    // Asked at the call, not at load, so the lines follow the run as it stands now. They are
    // picked as a pair, which keeps the one who leaves and those who stay in the same mood. Lavvik
    // uses only the second.
    const [gone, stay] = isBimmHushed()
      ? ['$(x) looks at you, and then leaves.', 'Nobody else dares to.']
      : ['$(x) makes room, and then leaves.', 'Everybody else pretends not to know Bimm.'];
    // The empty spread keeps the list at one entry when there are no others; passing undefined
    // instead would print that word as a line. Lavvik replaces the first line but keeps the
    // second: ('lavvik', true, true) beside a Bimm who isn't hushed gives the bigger brush, and
    // then everybody else pretending not to know him.
    return told(key === 'lavvik' ? 'Lavvik goes to get a bigger brush.' : gone, ...(others ? [stay] : []));
  },

  mkMagic1: bimm("Magic! I know one! It's only for knees!", 'Hold still and think of soup!'),
  mkMagic1Hushed: bimm("I know one. It's only for knees.", "It doesn't work on dust. I tried."),
  mkMagic2Hushed: [
    bimm('Knees again? Okay. Hold still.'),
    bimm('Does it still hurt? Hold still.'),
    bimm('I wish I knew magic for more than knees.'),
  ],
  mkMagic2a: bimm('Knees again? Ready? Are you ready?'),
  mkMagic2b: bimm('Soup, soup, soup... and did it work?'),
  mkMagic2c: bimm('I did it, and I stayed on my feet!'),

  // His lines are spread so that they and the choice lie side by side in one flat list, with the
  // choice last, once he has asked. Without the spread they would be a list inside the list.
  // mkTurnFight2a is worded for a yes, mkTurnFight2b for a no.
  mkTurnFight1: () => [
    ...bimm('You mean hit them? Me?\n* Is that how you do it?'),
    choicer.create('* (Is it?)', 'Yes', 'No'),
  ],
  mkTurnFight2a: bimm("All right. I'll do it like you."),
  mkTurnFight2b: bimm('I would have! I would have, though!', "Let's let them go, and we'll wave!"),
  mkTurnFight3a: cry('Eyes shut. Here I come.'),
  mkTurnFight3b: cry('One, two... now.'),
  mkTurnFight3c: cry('Yaaah! Tripping counts!'),

  mkWeaken1: bimm("It's very tired.\n* Do I still have to?", 'You look sure. Okay.'),
  mkWeaken2: bimm('It can barely stand.', "I'll be quick."),
  mkWeaken3a: bimm('I have my eyes shut.'),
  mkWeaken3b: bimm('Sorry.'),
  mkWeaken3c: bimm('You said so.'),

  mkDeath1: bimm('Where did it go?', 'It was here, and then it was dust.', 'It comes back, right? Does it come back?'),
  mkDeath2: bimm("That one isn't coming back, either.", 'I could ask the next one to leave. I could ask nicely.'),
  mkDeath3: bimm('I looked at my feet.'),
  mkDeath4: bimm('Is it over?'),
  mkDeath1OW: after(
    ['huh', "That one didn't get up."],
    ['huh', 'I fall down all day. I always get up.'],
    ['huh', 'Is there someone we have to tell?'],
    ['cutscene1', "Can I tell you about my boots? They're red!"],
  ),
  mkDeath2OW: after(['huh', 'I counted to ten. No one got up.'], ['cutscene1', "Let's talk about boats."]),
  mkDeath3OW: after(['huh', "I'm not writing that one down."]),
  mkDeath4OW: after(['huh', 'I left the diary at home.']),

  mkBully1: bimm(
    'It ran! Did you see it run?',
    'It looked back, though. It looked at me.',
    'Is that the same as letting it go?',
  ),
  mkBully2: bimm('That one ran, too.', 'I know that run. I did it once, at school.'),
  mkBully3: bimm("They don't even say hello now."),
  mkBully1OW: after(
    ['huh', 'It was crying, I think.'],
    ['huh', 'I waved. That made it faster.'],
    ['huh', 'Are we the scary ones?'],
  ),
  mkBully2OW: after(['shocked', 'I yelled sorry after it. Loud.'], ['huh', "I don't think it heard."]),
  mkBully3OW: after(['huh', 'No one wants to be in my diary.']),

  mkNope: bimm("I don't want a turn. Thank you."),
  mkQuavraDeath: after(
    ['huh', 'She was almost singing it out loud.'],
    ['cutscene1', "I don't know how the rest goes."],
  ),
  mkNobody: after(['huh', 'No one came. Are they all home?']),
};
