/*
 * Holds what Osbrick says when he is called from the rooms of the king's city and of the king's
 * house. Each entry is keyed by the room of the call and built from pairs of a mood and a line of
 * text. Most answers are fixed. Four in the city change with the story, once the captain is gone
 * or Osbrick is on holiday. Both tables are merged into one export, which the call index spreads
 * into its map of rooms.
 */
import { osbrick, untilHoliday, untilSheIsGone } from '../lines';

/**
 * The conditional entries take the normal call first, and the pairs after it replace that call as
 * a whole once the condition holds. A replacement must therefore make sense without the first
 * version. In c_exit the opening line is nearly the same in both versions for that reason, so a
 * change to one usually belongs in the other, too. While the captain is there he asks for two
 * rings, and once she is gone he says that he is waiting for another call.
 */
const city = {
  c_start: untilSheIsGone(
    osbrick(
      ['isThatSo', 'I AM CLEANING MY BOOTS. THE KING MIGHT LOOK DOWN.'],
      ['AYAYA', 'ARE YOURS CLEAN? YOU ARE IN HIS CITY!'],
    ),
    ['isThatSo', 'THE KING MUST KNOW WHERE THE CAPTAIN IS.'],
    ['sad', 'PLEASE ASK HIM FOR ME.'],
  ),
  c_road1: osbrick(
    ['disbeef', 'A ROAD WITHOUT A GUARD? WHO SAYS HALT?'],
    ['nyeh', 'SAY IT YOURSELF. THEN KEEP GOING.'],
  ),
  c_elevator1: osbrick(
    ['isThatSo', 'I BET GRIBB THAT THE CITY HAS MORE THAN NINE HOUSES.'],
    ['ayoo', 'CAN YOU SEE IT? DID I WIN?'],
  ),
  c_pacing: osbrick(
    ['isThatSo', 'THE CURTAINS MOVE? THAT IS A GREETING.'],
    ['nervousLaugh', 'MOVE YOUR SLEEVE. THAT IS THE ANSWER.'],
  ),
  c_courtyard: untilHoliday(
    osbrick(
      ['nervousSweat', 'I AM KNOCKING ON GRIBB. TO FIND THE RIGHT KNOCK.'],
      ['AYAYA', "THREE TIMES IS BEST. TRY IT ON THE KING'S DOOR."],
    ),
    ['nervousSweat', 'I TESTED MY KNOCK ON THE CAPTAIN. SHE KNOCKED BACK.'],
    ['AYAYA', "KNOCK ONLY ONCE ON THE KING'S DOOR."],
  ),
  c_alley: osbrick(
    ['isThatSo', 'I HAVE NO CLOCK. ARE THE STALLS THERE STILL OPEN?'],
    ['AYAYA', 'ALL SHUT? THEN IT IS EIGHT! THE SPAGHETTI!'],
  ),
  c_story: osbrick(
    ['nyeh', 'A LONG, STRAIGHT CORRIDOR? I LIKE THOSE.'],
    ['isThatSo', 'YOU CAN SEE A VISITOR COMING FOR AN HOUR.'],
  ),
  c_elevator2: osbrick(
    ['isThatSo', 'I AM SITTING DOWN FOR YOU.'],
    ['nyeh', 'REGULATION 171: IF YOU ARE HIGH UP, SIT DOWN FIRST.'],
  ),
  c_courtroom: osbrick(['ayoo', 'PILLARS? HIDE! I SHALL COUNT!'], ['isThatSo', 'ONE. TWO. ...ARE YOU STILL THERE?']),
  c_road2: osbrick(
    ['nervousSweat', 'THE NEXT DOOR IS THE THRONE?'],
    ['isThatSo', 'STAND LIKE A SPOON. STRAIGHT, BUT FRIENDLY.'],
  ),
  c_throneroom: osbrick(
    ['nervousSweat', 'I AM SITTING ON MY HANDS. SO MUST YOU.'],
    ['isThatSo', 'NOT ON THE THRONE! ...IS IT SOFT?'],
  ),
  c_bastion: osbrick(['isThatSo', 'PEOPLE WHO SLEEP STANDING UP?'], ['sad', 'THAT IS NOT WAITING. I KNOW WAITING.']),
  c_road3: untilHoliday(
    osbrick(
      ['isThatSo', 'I AM STANDING AT MY END OF THE ROAD.'],
      ['nyeh', 'YOU ARE AT THE OTHER END. IT IS ALL ONE ROAD.'],
    ),
    ['isThatSo', 'I AM ON VACATION. NOBODY IS AT MY END OF THE ROAD.'],
    ['nyeh', 'YOU ARE AT THE OTHER END. KEEP WATCH FOR US BOTH.'],
  ),
  c_exit: untilSheIsGone(
    osbrick(['sad', 'IF YOU GO HOME, CALL WHEN YOU GET THERE.'], ['isThatSo', 'LET IT RING TWICE. THEN I WILL KNOW.']),
    ['sad', 'IF YOU GO HOME, CALL ME WHEN YOU GET THERE.'],
    ['isThatSo', 'THERE IS ALREADY ONE CALL I AM WAITING FOR.'],
  ),
};

/**
 * None of these answers depends on the story, so each room of the house gives the same call at
 * every point of the game. The jokes name exact things, such as four chairs, two pots and two
 * beds. The numbers are plain text here, and nothing adjusts them if a room is furnished
 * differently.
 */
const home = {
  c_orvald_front: osbrick(['isThatSo', 'DOES HE HAVE A CHAIR FOR YOU?'], ['AYAYA', 'A COUCH! THAT IS WHY HE IS KING!']),
  c_orvald_living: osbrick(['isThatSo', 'FOUR CHAIRS AND ONE KING?'], ['thisIsSoSad', 'I DO THAT WITH PLATES.']),
  c_orvald_kitchen: osbrick(['ayoo', 'COUNT HIS POTS! QUICK!'], ['disbeef', 'TWO? AND BOTH ARE ONLY FOR TEA?']),
  c_orvald_hallway: osbrick(
    ['isThatSo', 'I AM WAVING AT MY MIRROR. SOMEBODY WAVES BACK!'],
    ['nyeh', 'TELL YOUR MIRROR I SAID HELLO.'],
  ),
  c_orvald_tavrin: osbrick(
    ['isThatSo', 'TWO BEDS, BOTH MADE, AND NOBODY IN THEM?'],
    ['sad', 'HE IS BETTER AT IT THAN I AM.'],
  ),
  c_orvald_orvald: osbrick(
    ['nervousSweat', "THAT IS THE KING'S BEDROOM! GET OUT!"],
    ['isThatSo', '...WHAT COLOR ARE HIS SLIPPERS?'],
  ),
};

/**
 * The two tables share no key. If they did, the entry from home would silently win, because it is
 * spread last. The index then spreads this table after those of the other regions, so a key used
 * twice would hide the earlier region's answer. Its map accepts any string as a key, which means
 * that the compiler does not catch a misspelled room.
 */
export const citadelCalls = { ...city, ...home };
