import { osbrick } from '../lines';

const city = {
  c_start: osbrick(
    ['AYAYA', "THE KING'S OWN CITY? ARE YOUR BOOTS CLEAN?"],
    ['nervousSweat', 'MINE ARE. IN CASE SOMEBODY ASKS ME UP.'],
  ),
  c_road1: osbrick(['disbeef', 'A ROAD WITHOUT A GUARD? WHO SAYS HALT?'], ['nyeh', 'SAY IT YOURSELF. THEN GO ON.']),
  c_elevator1: osbrick(['ayoo', 'YOU CAN SEE THE WHOLE CITY? COUNT IT!'], ['isThatSo', 'MORE THAN NINE? I KNEW IT.']),
  c_pacing: osbrick(
    ['isThatSo', 'THE CURTAINS MOVE? THAT IS A GREETING.'],
    ['nervousLaugh', 'MOVE YOUR SLEEVE. THAT IS THE ANSWER.'],
  ),
  c_courtyard: osbrick(
    ['AYAYA', "YOU ARE AT THE KING'S DOOR?"],
    ['nervousSweat', 'KNOCK THREE TIMES. I TRIED IT OUT ON GRIBB.'],
  ),
  c_alley: osbrick(
    ['isThatSo', 'THE STALLS ARE SHUT? HOW LATE IS IT?'],
    ['AYAYA', 'EIGHT? THE SPAGHETTI! ONE MOMENT!'],
  ),
  c_story: osbrick(
    ['nyeh', 'A LONG, STRAIGHT CORRIDOR? I LIKE THOSE.'],
    ['isThatSo', 'YOU CAN SEE A VISITOR COMING FOR AN HOUR.'],
  ),
  c_elevator2: osbrick(['disbeef', 'ONE MORE LIFT?'], ['nyeh', 'REGULATION 171: WHOEVER IS HIGH UP SITS DOWN ONCE.']),
  c_courtroom: osbrick(['ayoo', 'PILLARS? HIDE! I SHALL COUNT!'], ['isThatSo', 'ONE. TWO. ...ARE YOU STILL THERE?']),
  c_road2: osbrick(
    ['nervousSweat', 'THE NEXT DOOR IS THE THRONE?'],
    ['isThatSo', 'STAND LIKE A SPOON. STRAIGHT, BUT FRIENDLY.'],
  ),
  c_throneroom: osbrick(['nervousSweat', 'NOBODY IS ON IT? DO NOT SIT DOWN!'], ['isThatSo', '...IS IT SOFT?']),
  c_bastion: osbrick(['isThatSo', 'PEOPLE WHO SLEEP STANDING UP?'], ['sad', 'THAT IS NOT WAITING. I KNOW WAITING.']),
  c_road3: osbrick(
    ['isThatSo', 'THE LAST ROAD? I STAND AT THE OTHER END OF IT.'],
    ['nyeh', 'IT IS ALL ONE ROAD. I CHECKED.'],
  ),
  c_exit: osbrick(
    ['sad', 'IF YOU GO HOME, CALL WHEN YOU GET THERE.'],
    ['isThatSo', 'LET IT RING TWICE. THEN I WILL KNOW.'],
  ),
};

const home = {
  c_orvald_front: osbrick(['isThatSo', 'DOES HE HAVE A CHAIR FOR YOU?'], ['AYAYA', 'A COUCH! THAT IS WHY HE IS KING!']),
  c_orvald_living: osbrick(['isThatSo', 'FOUR CHAIRS AND ONE KING?'], ['thisIsSoSad', 'I HAVE THAT WITH PLATES.']),
  c_orvald_kitchen: osbrick(['ayoo', 'COUNT HIS POTS! QUICK!'], ['disbeef', 'SIX? AND HE MAKES TEA IN THEM?']),
  c_orvald_hallway: osbrick(['nyeh', 'A MIRROR? TELL THEM THAT I SAY HELLO.']),
  c_orvald_tavrin: osbrick(
    ['isThatSo', 'TWO BEDS, BOTH MADE, AND NOBODY IN THEM?'],
    ['sad', 'HE IS BETTER AT IT THAN I AM.'],
  ),
  c_orvald_orvald: osbrick(
    ['nervousSweat', "THAT IS THE KING'S BEDROOM! GET OUT!"],
    ['isThatSo', '...WHAT COLOR ARE HIS SLIPPERS?'],
  ),
};

export const citadelCalls = { ...city, ...home };
