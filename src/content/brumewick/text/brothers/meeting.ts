import { gribb, osbrick } from '../lines';

/** Osbrick has waited nine years for a human, and is busy writing down that none has come. */
export const meeting = {
  osbrick1: [
    ...osbrick(['cutscene1', 'DAY 3,287. NOBODY CAME DOWN THE ROAD.']),
    ...gribb(['normal', "somebody's coming down the road."]),
    ...osbrick(['whatchaGonnaDo', 'NOT NOW, GRIBB! I AM REPORTING THAT NOBODY CAME.']),
    ...gribb(['wink', 'look left, bro.']),
  ],
  // Osbrick and Gribb have looked left, and at each other, very often.
  osbrick2: [
    ...osbrick(['ayoo', 'GRIBB! I HAVE A CHECKLIST FOR THIS.'], ['isThatSo', 'TWO ARMS. TWO LEGS. ONE FACE.']),
    ...gribb(['blink', 'could still be me.']),
    ...osbrick(['whatchaGonnaDo', 'NO. THIS ONE STANDS UP STRAIGHT.']),
  ],
  osbrick3: osbrick(
    ['AYAYA', 'HALT, TRAVELER. I AM OSBRICK, AND I CATCH HUMANS!'],
    ['nervousLaugh', 'I COULD CATCH YOU NOW. YOU ARE STANDING STILL.'],
    ['nervousSweat', 'BUT THEN NOBODY WOULD SEE MY PUZZLES.'],
    ['nyeh', 'REGULATION ONE: FIRST THE PUZZLES, THEN THE ARREST!'],
    ['AYAYA', 'WAIT HERE. NO, FOLLOW ME. NO, GIVE ME A MINUTE!'],
  ),
  osbrick4: gribb(['normal', 'he wants to dust them first.']),
  osbrick5: gribb(
    ['normal', 'he has to catch you at the end of the road.'],
    ['wink', "until then, you're his favorite person."],
  ),
};
