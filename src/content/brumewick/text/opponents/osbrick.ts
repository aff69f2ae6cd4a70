/*
 * Supplies the texts for a fight that runs along a numbered list of 25 points. Speech goes through
 * says, which takes pairs of a face and a line; narration goes through told, which makes a list of
 * one string. Most entries are built once at load and simply read, while those that depend on the
 * story or the battle are functions and ask at the moment they are called. The turnTalk numbers
 * run one behind the points they announce, so turnTalk1a is point two and turnTalk24 is point 25.
 * Several status lines also mention 25, and must follow if the list changes length.
 */
import { isKillingRoute } from '#content/common/story/run';
import { bubbles } from '#content/common/text/lines';
import { battler, choicer } from '#framework';
import { osbrreal } from '../../story';

/** What Osbrick says in his bubble, each line with his face for it. */
const says = bubbles('osbrick', 17);

/** What there is to see above the menu. */
const told = (line: string) => [`<32>{#p/story}* ${line}`];

/** Whether the next blow met Osbrick after he had stopped fighting. */
const hadStopped = (): boolean => battler.volatile.some(({ sparable }) => sparable);

/** Osbrick, the keeper of the road, who arrests people by a list and would like it to be longer. */
export const osbrick = {
  name: '* Osbrick',
  // osbrreal is asked at each call, so the second sentence follows the story as it stands at the
  // check and not as it stood when the module loaded. Both wordings carry the same ATK 8 DEF 2,
  // which act_check2 and act_check3 repeat by hand; a change to the figures therefore touches four
  // strings. told puts a "* " in front of the whole text only, so the second row has to bring its
  // own asterisk after the \n. The two later checks are fixed and read the same whatever osbrreal
  // says, so their wording has to suit both cases.
  act_check: () =>
    osbrreal()
      ? told('OSBRICK - ATK 8 DEF 2\n* Keeps a road. There was more on it yesterday.')
      : told('OSBRICK - ATK 8 DEF 2\n* Has never caught anybody. Has practiced on his brother.'),
  act_check2: told("OSBRICK - ATK 8 DEF 2\n* Can't take much more. Won't say so."),
  act_check3: told("OSBRICK - ATK 8 DEF 2\n* Says he has no pencil. It's behind his back."),
  act_flirt: ["<32>{#p/human}* (You say you'd walk any road he keeps.)"],
  // To Osbrick, who has lost nearly everybody on that road.
  act_flirtSad: ['<32>{#p/human}* (You tell him, quietly, that you liked his road.)'],
  act_insult: ['<32>{#p/human}* (You say nobody needs this road.)'],
  checkTalk: says(
    ['battleHapp', 'AN INSPECTION! AM I IN ORDER?'],
    ['battleConfident', 'I AM. I CHECKED AT BREAKFAST.'],
  ),
  checkTalk2: says(
    ['battleSus', 'ANOTHER ONE? WHAT DID YOU FIND?'],
    ['battleSweat', 'IT IS THE LEFT KNEE. IT IS ALWAYS THE LEFT KNEE.'],
  ),
  checkTalk3: says(['battleSide', 'NOW I INSPECT YOU.'], ['battleHappAgain', 'TWO EYES. ONE HEART. ALL IN ORDER!']),

  // Osbrick's answer to the first blow, or to the first MERCY.
  turnTalk0a: says(['battleShock', 'OW! I WAS STILL UNFOLDING MY LIST.']),
  turnTalk0b: says(['battleShock', 'MERCY? BUT YOU ARE NOT CAUGHT YET.']),
  turnTalk0c: says(
    ['battleDetermined', 'AN ARREST HAS 25 POINTS. I HAVE A LIST!'],
    ['battleConfident', 'POINT ONE: STAND STILL IN BLUE BONES.'],
    ['battleSly', 'THEN COMES A WHITE ONE. PRESS UP TO JUMP!'],
  ),
  turnTalk0x: says(
    ['battleAnime', 'IT WORKED! NOW YOU ARE BLUE.'],
    ['battleConfident', 'BLUE HEARTS ARE HEAVY. UP IS FOR JUMPING!'],
  ),
  // Before each of the others; b to a flatterer.
  turnTalk1a: says(['battleConfident', 'POINT TWO: JUMP OVER A BONE. I FOUND SMALL ONES.']),
  turnTalk1b: says(['battleBlushRefuse', 'POINT TWO: JUMP. I POLISHED THE BONES FOR THIS.']),
  turnTalk2a: says(['battleHapp', 'POINT THREE: A HILL. HOLD UP TO JUMP HIGHER.']),
  turnTalk2b: says(['battleTopBlush', 'POINT THREE: A HILL. HOLD UP. IT SUITS YOU.']),
  turnTalk3: says(['battleSly', 'POINT FOUR: LOW BRIDGE. STAY DOWN, THEN JUMP.']),
  turnTalk4: says(['battleConfident', 'POINT FIVE IS POINT FOUR, BUT LATE FOR LUNCH.']),
  turnTalk5: says(['battleDetermined', 'POINT SIX: A BLUE BONE. STAND STILL! THEN JUMP.']),
  turnTalk6: says(['battleHapp', 'POINT SEVEN: A GATE. I LEFT A GAP FOR YOU.']),
  turnTalk7: says(['battleSly', 'POINT EIGHT IS POINT SIX. THEN IT TURNS AROUND.']),
  turnTalk8: says(['battleConfident', 'POINT NINE: STAIRS. ONCE UP, ONCE DOWN.']),
  turnTalk9: says(
    ['battleDetermined', 'POINT TEN HAS AN ORANGE BONE.'],
    ['battleConfident', 'ORANGE IS SHY. WALK RIGHT INTO IT!'],
  ),
  turnTalk10: says(
    ['battleAnime', 'POINT ELEVEN! I NEVER HAD TO TURN THE PAGE BEFORE.'],
    ['battleSus', 'IT SAYS: A VERY LONG JUMP.'],
  ),
  turnTalk11a: says(['battleHapp', 'POINT TWELVE COMES FROM BOTH SIDES. LIKE A HUG.']),
  turnTalk11b: says(['battleBlush', 'POINT TWELVE IS A HUG. OF BONES. FOR THE ARREST!']),
  turnTalk12: says(['battleSly', 'POINT 13: NOW FROM THE LEFT. MY RIGHT ARM IS TIRED.']),
  turnTalk13a: says(['battleHapp', 'POINT 14: BLUE, ORANGE, HILL. SAY IT WITH ME!']),
  turnTalk13b: says(['battleTopBlush', 'POINT 14: BLUE, ORANGE, HILL. YOU SAY IT WELL.']),
  turnTalk14: says(['battleHappAgain', 'POINT 15 IS THE HUG, FIVE TIMES. I LIKED THE HUG.']),
  turnTalk15: says(['battleConfident', 'POINT 16 WAVES AT YOU. JUMP, AND GO TO MEET IT.']),
  turnTalk16: says(
    ['battleHapp', 'POINT 17: THE STAIRS AGAIN. I PAINTED THEM.'],
    ['battleConfident', 'JUMP INTO ORANGE. SIT STILL IN BLUE.'],
  ),
  turnTalk17: says(['battleWeary', 'POINT 18 IS SLOW. I AM OUT OF BREATH. I NEVER HAD ANY.']),
  turnTalk18: says(
    ['battleSly', 'POINT 19 IS ONE POLITE BONE. IT SAYS: AFTER YOU.'],
    ['battleConfident', 'JUMP TWICE. OR WALK AT IT, AND IT BACKS OUT.'],
  ),
  turnTalk19: says(
    ['battleAnime', 'POINT 20! MY SPECIAL ATTACK!'],
    ['battleSide', 'IT SAYS HERE: SPECIAL ATTACK.'],
    ['battleSweat', 'AND BELOW IT: THINK OF ONE.'],
    ['battleDetermined', 'I SHALL THROW A BONE AND SEE WHAT IT HITS.'],
  ),
  turnTalk19x: says(
    ['battleShock', 'IT HIT MY SPAGHETTI POT.'],
    ['battleSide', 'IT NEVER DID THAT AT HOME.'],
    ['battleAnime', 'I HAVE MORE POTS!'],
  ),
  turnTalk20: says(['battleHapp', 'POINT 21: STEAM! STAND WHERE NO POT IS LOOKING.']),
  turnTalk21: says(['battleConfident', 'POINT 22: BONES AND POTS. THAT IS HOW SOUP BEGINS.']),
  turnTalk22: says(['battleSly', 'POINT 23: A HOT FLOOR. JUMP. THEN LEAVE THE MIDDLE.']),
  turnTalk23: says(['battleSide', 'POINT 24. I COULD DO IT SLOWER, IF YOU LIKE.']),
  turnTalk24: says(
    ['battleSide', 'POINT 25. AFTER THAT THE PAPER IS BLANK.'],
    ['battleDetermined', 'I WROTE IT NINE YEARS AGO. IT HAS BLIMPS!'],
  ),
  turnTalk24x: says(
    ['battleWeary', 'THAT WAS ALL OF IT.'],
    ['battleHappAgain', 'NOBODY EVER STAYED FOR ALL OF IT.'],
    ['battleSide', 'NOW I JUST HAVE TO CHECK THE BOX: HUMAN CAUGHT.'],
    ['battleSweat', 'I CANNOT CHECK IT. I HAVE NO PENCIL.'],
  ),

  // Praise for the road, and what Osbrick makes of it.
  flirt0: told('Osbrick waits to hear who you mean.'),
  flirt1: says(
    ['battleShock', 'ME?'],
    ['battleBlush', 'REGULATION 41: PRAISE MUST BE CHECKED.'],
    ['battleSus', 'I HAVE A FORM FOR THAT. FILL IT OUT.'],
  ),
  // Comes between flirt1, where the form is announced, and the answers: flirt3a takes up "Fixing
  // things" and flirt3b takes up "Nothing". The order of the two options matters to any code that
  // goes by position, since swapping them would pair each choice with the wrong reply. As a
  // function it runs choicer.create each time the question is asked, instead of once at load. It
  // returns nothing but the text, first the introduction and then the choice, so what the player
  // picked has to be read elsewhere before one of the two replies is shown.
  flirt2: () => [
    '<32>{#p/story}* The form has one question.',
    choicer.create('* (WHAT ARE YOU GOOD AT?)', 'Fixing things', 'Nothing'),
  ],
  flirt3a: says(['battleAnime', 'FIXING THINGS! THE WHOLE ROAD SQUEAKS!']),
  flirt3b: says(['battleShock', 'I WROTE THAT, TOO!'], ['battleBlush', 'THEN I GOT A BROOM.']),
  flirt4: says(
    ['battleConfident', 'YOUR PRAISE IS APPROVED! IT COMES WITH SUPPER.'],
    ['battleDetermined', 'FIRST COMES THE ARREST. IT IS ALPHABETICAL.'],
  ),
  flirt5: says(
    ['battleBlushRefuse', 'TWICE IN ONE DAY? I ONLY BROUGHT ONE FORM.'],
    ['battleDetermined', 'ASK ME FOR MERCY, AND I CAN BEGIN!'],
  ),
  flirt6: told('Osbrick has put away the forms. Now he is just waiting for FIGHT or MERCY.'),
  // During the arrest he has his hands full, and listens all the same. The last one stays.
  flirt7: told('Osbrick thanks you on behalf of the road.'),
  flirt7b: told('Osbrick looks for compliments on his list. There are none. He keeps smiling.'),
  flirt7c: told('Osbrick will sweep the road again tonight. You like it!'),
  flirt7d: told('Osbrick thanks you in a whisper. An arrest has to be strict.'),

  insult1: says(['battleShock', 'NOBODY?'], ['battleSus', 'YOU ARE STANDING ON IT.']),
  insult2: says(
    ['battleSus', 'YOU ARE STILL STANDING ON IT.'],
    ['battleDetermined', 'ASK ME FOR MERCY, AND I CAN BEGIN!'],
  ),
  insult3: told("Osbrick doesn't hear you. He's humming the next point."),
  insult4: told('You say it to a bone that is coming your way.'),
  insult4b: told("Osbrick counts the people on the road. There's one. It's you."),
  insult4c: told("Osbrick is too busy to be sad. He'll get to it after point 25."),

  // When Osbrick has stopped fighting; x if he never began. The third is for both.
  sparableFlirt1: says(['battleBlush', 'THANK YOU. I AM OUT OF FORMS.']),
  sparableFlirt1x: says(['battleSide', 'YOU ARE KIND TO ME. WHY ONLY TO ME?']),
  sparableFlirt2: says(['battleTopBlush', 'STOP. I HAVE NO CHEEKS, AND THEY ARE WARM.']),
  sparableFlirt2x: says(['battleSide', 'THE OTHERS KEPT GOOD ROADS, TOO.']),
  sparableFlirt3: says(['battleClosed', 'I HEARD YOU.']),
  sparableInsult1: says(['battleHappAgain', 'YOU WALKED ALL OF IT.']),
  sparableInsult1x: says(['battleSide', 'TODAY YOU MAY BE RIGHT.']),
  sparableInsult2: says(['battleHapp', 'AND YOU ARE STILL HERE.']),
  sparableInsult2x: says(['battleSide', 'I SHALL SWEEP IT ANYWAY.']),
  sparableInsult3: says(['battleClosed', 'I HEARD YOU.']),

  // The player, who has stood by in silence all the way, speaks to Osbrick. Kindness first.
  secretFlirt1: says(['battleSide', 'SO YOU CAN TALK.']),
  secretFlirt2: says(['battleSus', 'THE ONE WITH THE HORNS TALKS. YOU STAND THERE.']),
  secretFlirt3: says(['battleSide', 'GRIBB LIKED THE ROAD, TOO. HE NEVER SAID SO.']),
  secretFlirt4: says(['battleSide', 'DID YOU PRAISE THE OTHERS, TOO? BEFORE?']),
  secretFlirt5: says(['battleClosed', 'I THINK NOBODY EVER TOLD YOU: YOU MAY STOP.']),
  secretFlirt6: says(['battleDeadpan', 'YOU MAY STOP.']),
  secretFlirt7: says(['battleDeadpan', 'I ASKED YOU WHY. YOU NEED NOT TELL ME.'], ['battleClosed', 'TELL SOMEBODY.']),
  // Kind words after hard ones.
  secretInsult2x: says(['battleSus', 'NOW YOU SAY THE OPPOSITE.']),
  secretInsult3x: says(['battleSus', 'WHICH OF THE TWO DO YOU MEAN?']),
  secretInsult4x: says(['battleSide', 'YOU ARE TRYING BOTH DOORS. I BUILD PUZZLES. I KNOW.']),
  secretInsult5x: says(['battleSide', 'THAT ONE TOOK YOU LONGER.']),
  secretInsult6x: says(['battleClosed', 'THAT ONE I BELIEVE.']),

  // Osbrick thinks over who needs a road.
  secretInsult1: says(['battleSide', 'NOT ANYMORE.']),
  secretInsult2: says(['battleSide', 'THE DOGS NEEDED IT. THEY WENT HOME ON IT.']),
  secretInsult3: says(['battleSide', 'THE ICE CREAM CART NEEDED IT. IT HAS WHEELS.']),
  secretInsult4: says(['battleClosed', 'GRIBB NEEDED IT. TO BE LATE ON.']),
  secretInsult5: says(['battleSus', 'YOU NEEDED IT. HOW ELSE DID YOU GET HERE?']),
  secretInsult6: says(['battleDeadpan', 'SO YOU ARE WRONG.']),
  secretInsult7: says(['battleDeadpan', 'SOMEBODY NEEDS THIS ROAD.'], ['battleClosed', 'I AM GOING TO WALK ON IT.']),
  // Hard words after kind ones.
  secretFlirt2x: says(['battleSide', 'YES. THAT SOUNDS MORE LIKE TODAY.']),
  secretFlirt3x: says(['battleSus', 'BEFORE, YOU SAID SOMETHING ELSE.']),
  secretFlirt4x: says(['battleSus', 'DID SOMEBODY TELL YOU TO SAY THAT?']),
  secretFlirt5x: says(['battleSide', 'IT WAS EASIER THAN BEING KIND. I SAW IT.']),
  secretFlirt6x: says(['battleDeadpan', 'NO.']),
  secretFlirt8: says(['battleDeadpan', 'FIVE KIND THINGS, AND THEN THAT.'], ['battleClosed', 'I AM KEEPING THE FIVE.']),

  spanner: ['<32>{#p/human}* (You hold out the spanner.)'],
  spannerTalk1: says(
    ['battleHapp', 'SIZE TEN! MY KNEES ARE SIZE TEN.'],
    ['battleConfident', 'THANK YOU. YOU CAN HAVE IT BACK.'],
  ),
  spannerTalk2: says(['battleSus', 'DOES SOMETHING RATTLE?'], ['battleSide', 'IT IS ME. I ALWAYS RATTLE.']),
  spannerTalk3: says(['battleSweat', 'NOW IT IS TOO TIGHT. I CANNOT BEND.']),
  spannerTalk4: says(['battleBlushRefuse', 'MY KNEES ARE FINE. LET US FIGHT.']),
  sparableSpannerTalk1: says(['battleSide', 'NO. NOTHING IS LOOSE.']),
  sparableSpannerTalk2: says(['battleClosed', 'KEEP IT. SOMETHING ALWAYS COMES LOOSE.']),

  // Makes the same split as act_check, again at the moment of the call. When osbrreal holds, there
  // is one pair, a quiet remark; otherwise there are two, delight and then a confession. Both
  // branches return what says builds, so a caller can handle them alike, but it should not count
  // on a fixed number of lines. The narration in spaghetti2 follows without any split of its own,
  // which is why it mentions only the waiting and the counting of bites: new wording there has to
  // fit the quiet Osbrick as well as the happy one.
  spaghetti1: () =>
    osbrreal()
      ? says(['battleSide', 'THAT WAS FOR A GUEST.'])
      : says(['battleAnime', 'MY SPAGHETTI! YOU KEPT IT!'], ['battleBlush', 'NOBODY EVER ATE IT WHERE I COULD SEE.']),
  spaghetti2: told('Osbrick waits until you have swallowed. He counts the bites.'),

  idleTalk: says(['battleSweat', 'SHOW ME MERCY, BEFORE I FIND MY PENCIL!']),
  // Osbrick, beaten until he can't go on.
  bullySpareTalk: says(['battleWeary', 'PLEASE STOP.'], ['battleSide', 'THIS WAS NOT ON THE LIST.']),
  idleTalkBullied: says(['battleWeary', 'YOU CAN GO BY. I WILL NOT LOOK.']),

  capture1: says(
    ['battleAnime', 'CAUGHT! I CAUGHT SOMEBODY!'],
    ['battleShock', 'ARE YOU ALL RIGHT?'],
    ['battleHapp', 'YOU GET A CHAIR. IN THE WAITING ROOM!'],
  ),
  capture2: says(['battleHapp', 'CAUGHT AGAIN! YOUR CHAIR IS STILL WARM.']),
  capture3: says(['battleConfident', 'THREE TIMES! THREE TIMES IS A TRADITION.']),
  capture4: says(['battleSus', 'ARE YOU DOING THIS FOR THE CHAIR?']),
  capture5: says(['battleHappAgain', 'YOU COULD SIMPLY VISIT. BUT THIS IS FINE.']),

  // What is left for Osbrick to say: to a killer, to a player who struck when it was over, and to any other.
  death1: () => {
    // The killing route is asked about first and returns at once, so it wins even if osbrreal or
    // hadStopped would also hold; moved further down, it could lose its line to one of theirs. "I
    // ASKED YOU WHY" picks up the question in sparableFlirt1x and the same words in secretFlirt7,
    // so the three should be reworded together. death2 makes this test again by itself. The two
    // halves of the farewell match as long as the route does not change between the two calls, so
    // whatever records the kill should not alter it in the middle.
    if (isKillingRoute()) return says(['battleOwwie', 'I ASKED YOU WHY.'], ['battleClosed', 'SO THAT IS THE ANSWER.']);
    // Reached only off the killing route. It returns before hadStopped is asked, so here it makes
    // no difference whether the blow fell in the middle of the fight or after he had given it up:
    // both get this one line. death2 knows nothing of this case and goes on with its general
    // ending. With isKillingRoute false and osbrreal true, the farewell therefore runs from "AND I
    // SWEPT FOR YOU TODAY." to "I COOKED FOR TWO." and the unfinished message to Gribb, and any
    // new wording has to lead into that.
    if (osbrreal()) return says(['battleOwwie', 'AND I SWEPT FOR YOU TODAY.']);
    // hadStopped looks through everybody in battler.volatile and is true as soon as one of them is
    // sparable; an empty list gives false. So death1 has to be called while his entry is still
    // there with the flag it had when the blow fell, or he would speak of points left in a fight
    // that was over. With sparable true he owns up to the pencil, which answers turnTalk24x, where
    // he says he has none, and act_check3, where it is behind his back. Otherwise he is cut short
    // in the middle of his list.
    return hadStopped()
      ? says(['battleOwwie', 'OH.'], ['battleClosed', 'I DID HAVE A PENCIL. I HID IT.'])
      : says(['battleOwwie', 'OH.'], ['battleSide', 'WAIT. THERE ARE STILL POINTS LEFT.']);
  },
  // Follows death1 but tells only two cases apart. The three openings off the killing route, for
  // osbrreal, for a blow after he had stopped and for one before, all run into the same ending, so
  // its wording must not hint at how the fight stood. The route is asked about afresh and not
  // handed over from death1. On the killing route he takes somebody for Gribb and says a single
  // line; otherwise there are two, and the dots at the end of the second are part of the text,
  // because he does not get to finish it.
  death2: () =>
    isKillingRoute()
      ? says(['battleHappAgain', 'GRIBB? IS IT FIVE ALREADY?'])
      : says(['battleSide', 'I COOKED FOR TWO.'], ['battleClosed', 'TELL GRIBB HE CAN HAVE...']),

  status1: told("Osbrick isn't going to fight you. You can show him MERCY."),
  // Where there is no MERCY to show.
  genoStatus: told('Osbrick has put on his strictest face. He would rather talk.'),
  genoStatus2: told('His list has 25 points. None of them is about today.'),
  genoStatus3: told('It is so quiet that you can hear the lamps. He waits for a word.'),
  genoStatus4: told('Now and then Osbrick listens for footsteps. Nobody else is coming.'),
  status2: told('Osbrick bars the road. He has dressed up for it.'),
  // Osbrick can't begin before the child does.
  waitStatus1: told("The list says: THE HUMAN BEGINS. Try FIGHT, or MERCY if you'd rather."),
  waitStatus2: told('Nothing will happen until you choose FIGHT or MERCY. Osbrick hums a little.'),
  waitStatus3: told("A bone is waiting behind Osbrick's back. It would like some MERCY, so it can start."),
  waitStatus4: told("Osbrick whispers, so it doesn't count: PSST. MERCY."),
  hurtStatus: told("Osbrick can hardly hold himself together. He can't take another hit."),
  randomStatus1: told('Osbrick quickly checks a box on his list. The pencil squeaks.'),
  randomStatus2: told("You don't have to hit him. Just last until point 25."),
  randomStatus3: told('A bone rolls back to Osbrick. He thanks it.'),
  randomStatus4: told('Osbrick clears his throat before the next point. He has no throat.'),
  randomStatus5: told("Osbrick wants to know if he's arresting you loudly enough."),
  randomStatus6: told('Something in Osbrick rattles. He says it is nothing.'),
  randomStatus7: told('The next bone is very clean. Osbrick dusted it for you.'),
  randomStatus8: told("There's a stool beside the road, in case you need a rest. It's reserved for you."),
  randomStatus9: told('Osbrick mouths the word CAUGHT. He is saving the sound.'),
  randomStatus10: told('Osbrick nearly waves at you. Then he remembers the arrest.'),
  // From the second page on, as far as the special attack.
  lateStatus1: told('Osbrick knows page one by heart. Page two surprises him, too.'),
  lateStatus2: told("That's page two. You don't have to hit him. Just last until point 25."),
  lateStatus3: told('One bone is missing. Osbrick asks if it went your way.'),
  lateStatus4: told("Osbrick asks if you'd like some water. He could run home for it."),
  lateStatus5: told('The bones you got past lie by the road, sorted by size.'),
  lateStatus6: told('Osbrick is proud, and a bit worried. Nobody ever got this far.'),
  lateStatus7: told('A bone comes back the long way around. Osbrick wishes it a good evening.'),
  lateStatus8: told('Osbrick adds up the points. He would need a third hand for that.'),
  lateStatus9: told('Osbrick has the word CAUGHT on the tip of his teeth.'),
  // From the special attack on.
  specialStatus0: told('Osbrick hopes there is more on the back of the page.'),
  specialStatus1: told('Somewhere in the fog a lid is still spinning.'),
  specialStatus2: told('The fog smells like spaghetti water.'),
  specialStatus3: told('One of the pots boils over. Osbrick says it can wait.'),
  specialStatus4: told("Osbrick counts the points that are left. It doesn't take long."),
  specialStatus5: told('One more point. Osbrick takes a long time to find it.'),
  // To a flatterer, attack by attack.
  flirtStatus1: told('Osbrick has filed your form under A, for AT LAST.'),
  flirtStatus2: told('Osbrick stands very straight. He has been doing that since the form.'),
  flirtStatus3: told('Osbrick repeats what you said about the road, to see if it holds.'),
  flirtStatus4: told("You don't have to hit him. Just last until point 25."),
  flirtStatus5: told('The road is clean again. Osbrick sweeps between two bones.'),
  flirtStatus6: told("There isn't a pebble left on the road. Osbrick was thinking of your feet."),
  flirtStatus7: told('Osbrick has drawn a check mark next to your name. There was no box.'),
  flirtStatus8: told("Osbrick asks if the bones are too hard. He can't do anything about it."),
  flirtStatus9: told('The fog smells like polish, and a little like supper.'),
  flirtStatus10: told('You hear the next page turn, very gently. Your form is glued in there.'),
  flirtStatus11: told("Osbrick has lost his place in the list. He doesn't seem to mind."),
};
