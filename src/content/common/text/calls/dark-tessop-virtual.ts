// There is no guard anymore. Osbrick doesn't let that stop him.
import { closed, menu } from './closed';
import { type Caller, click, gribb, osbrick } from './lines';
import { greets } from './osbrick-greets';

/** Osbrick is captain and guard, with a helmet for each. */
const roll: string[] = [
  ...osbrick(
    ['cutscene1', 'I SHALL CALL THE ROLL!'],
    ['isThatSo', 'VESTO!'],
    ['cutscene1', 'NOTHING HAS MOVED, CAPTAIN!'],
    ['nyeh', 'WELL DONE, VESTO!'],
  ),
  ...gribb(['normal', 'that was him. that was also him.'], ['normal', 'he has a helmet for each of them.']),
  ...osbrick(['isThatSo', 'LESSERDOG!'], ['nervousSweat', '...']),
  ...gribb(['blink', "he's stretching his neck."]),
  ...osbrick(
    ['nervousLaugh', 'OW.'],
    ['isThatSo', 'TARRAK! TARRELINA!'],
    ['cutscene1', 'HERE, MY LOVE! HERE, MY LOVE!'],
  ),
  ...gribb(['wink', 'for that one he holds his own hand.']),
  ...osbrick(
    ['isThatSo', 'FEXA!'],
    ['whatchaGonnaDo', 'WOOF!'],
    ['isThatSo', 'THAT IS NOT IN THE REGULATIONS, FEXA.'],
    ['cutscene1', 'NOW IT IS, SAYS THE CAPTAIN.'],
  ),
  ...gribb(['normal', 'she always got away with it.']),
  ...osbrick(['nervousLaugh', 'NOW SHE IS BITING ME, GRIBB!']),
  ...gribb(['wink', "that's you, bro."]),
  ...osbrick(['isThatSo', 'GREATDOG!']),
  ...gribb(['normal', 'for that one he stands on a chair.']),
  ...osbrick(
    ['nyeh', 'I AM VERY LARGE!'],
    ['nervousLaugh', 'I HAVE FALLEN OFF THE CHAIR.'],
    ['isThatSo', 'ZERO ONE! ZERO TWO!'],
    ['cutscene1', 'SIR! SIR!'],
    ['isThatSo', 'SORVAK!'],
    ['cutscene1', 'I AM BEHIND YOU!'],
  ),
  ...gribb(['blink', 'he turned around. he always does.']),
  ...osbrick(
    ['isThatSo', 'SOMNARD!'],
    ['nervousSweat', '...'],
    ['cutscene1', 'WE LET HIM SLEEP.'],
    ['nyeh', 'EVERYBODY IS HERE! THANK YOU, EVERYBODY!'],
  ),
  ...gribb(['normal', 'now he dismisses them. nobody leaves.']),
];

/** All of them are tired at the same time. */
const roster: string[] = [
  ...osbrick(
    ['isThatSo', 'NOW THE ROSTER.'],
    ['nervousSweat', 'GRIBB. THERE IS A PROBLEM.'],
    ['isThatSo', 'ALL OF THEM WANT THE SAME EVENING OFF.'],
    ['nervousSweat', 'MINE.'],
  ),
  ...gribb(['blink', 'then take it.']),
  ...osbrick(
    ['isThatSo', 'A CAPTAIN MAY NOT LEAVE BEFORE HIS GUARD.'],
    ['isThatSo', 'THE GUARD MAY NOT LEAVE BEFORE ME.'],
    ['nervousSweat', 'SO NOBODY HAS SLEPT SINCE SUNDAY.'],
  ),
  ...gribb(['normal', "i'll watch the door tonight."]),
  ...osbrick(['nervousLaugh', 'YOU?']),
  ...gribb(['normal', 'i can lie down in front of it.']),
  ...osbrick(
    ['isThatSo', 'THAT IS HOW SOMNARD DID IT.'],
    ['cutscene1', 'THE GUARD WOULD LIKE TO VOTE.'],
    ['isThatSo', 'VESTO SAYS YES. FEXA SAYS WOOF.'],
    ['nervousLaugh', 'NOBODY IS AGAINST IT!'],
    ['nervousSweat', 'MAY I PUT THE HELMETS DOWN NOW?'],
  ),
  ...gribb(['normal', 'yeah. put them down, bro.']),
  ...osbrick(['cutscene1', 'THEY ARE HEAVY.']),
  ...gribb(['blink', "which one's the heaviest?"]),
  ...osbrick(['nervousSweat', "THE CAPTAIN'S."]),
];

/**
 * The roll call and the roster are built once, when the module loads, and copied into part b on
 * each call, so nothing in them can depend on facts. What varies comes from the menu, the
 * greetings and the kill count. The order matters: the roll brings in the helmets, the roster ends
 * with Osbrick being told to put them down, and only then can Gribb say he is asleep and lay a
 * blanket on them. Wording that should change with the state of the game has to go in this
 * function and not in the two constants. Both endings run into the same click.
 */
export const dark_tessop_virtual: Caller = facts => {
  // The comparison is strict: 19 kills give false and 20 give true. The result is kept in a
  // constant because two separate places need it, the line about the street and the five-line
  // ending, and they must agree. At 20 the street is empty and Gribb talks about somebody asleep
  // on the doorstep; at 19 the neighbors turn their music down and a small helmet is put out.
  // Mixing the two would have neighbors in a street where nobody lives. The dark_tessop call tests
  // the same limit with its own comparison, so a change here doesn't carry over to it.
  const areManyDead = facts.kills > 19;
  return {
    a: closed(),
    b: [
      ...menu(facts),
      ...greets(facts),
      ...roll,
      ...roster,
      ...gribb(
        ['normal', "he's asleep. that took four seconds."],
        ['normal', 'i put a blanket on him. then i put one on the helmets.'],
        [
          'blink',
          areManyDead
            ? "nobody else lives on this street now. so it's quiet."
            : 'the neighbors turned their music down. they know.',
        ],
      ),
      ...gribb(
        ['normal', 'so tonight the outpost has no guard at all.'],
        ['blink', 'it would be a good night to sneak in.'],
        ['normal', "i'm lying in front of the door. there's a draft."],
        ['normal', "i used to think he wouldn't believe they're dead."],
        ['normal', 'he believes it. he carried the helmets home himself.'],
        ['blink', 'he just wants somebody to answer when he calls a name.'],
      ),
      ...(areManyDead
        ? gribb(
            ['normal', "there's hardly anybody left to guard. but there's him."],
            ['normal', 'so if you ever come by, customer.'],
            ['normal', "and somebody's asleep on the doorstep."],
            ['normal', "don't step over him."],
            ['blink', "he's not asleep."],
          )
        : gribb(
            ['normal', 'yesterday he put out one more helmet. a small one.'],
            ['normal', "i said: who's that for? he said: we are short on people."],
            ['normal', "it's your size, customer."],
            ['normal', "i told him i'd think about it."],
            ['blink', "i'm still thinking."],
          )),
      ...click,
    ],
  };
};
