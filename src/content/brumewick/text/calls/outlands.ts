import { osbrick } from '../lines';

/** He has never been behind the gate at the end of his road. He would like to hear all about it. */
export const outlandsCalls = {
  w_start: osbrick(
    ['ayoo', 'YOU ARE WHERE YOU LANDED? DID IT HURT?'],
    ['isThatSo', 'I SHALL SEND A CUSHION. IT WILL BE LATE.'],
  ),
  w_zimble: osbrick(['isThatSo', 'DOES IT SMELL NICE WHERE YOU ARE?'], ['nervousLaugh', 'MY PHONE ONLY DOES SOUND.']),
  w_entrance: osbrick(
    ['disbeef', 'AN ENTRANCE, AND NOBODY SAYS HALT?'],
    ['AYAYA', 'I CAN DO IT FROM HERE. HALT! THANK YOU.'],
  ),
  w_lobby: osbrick(
    ['nervousLaugh', 'THAT FLOOR WANTS TO DANCE? I CAN DANCE!'],
    ['isThatSo', 'ONE, TWO, WALL. ONE, TWO, WALL.'],
  ),
  w_tutorial: osbrick(['AYAYA', 'THREE GATES, ONLY FOR YOU? SOMEBODY LIKES YOU!']),
  w_dummy: osbrick(
    ['ayoo', 'A PRACTICE DUMMY? ASK IF IT WANTS TO BE ARRESTED.'],
    ['nervousSweat', 'I STILL NEED THE PRACTICE.'],
  ),
  w_coffin: osbrick(['nervousSweat', 'YOU ARE WHISPERING? THEN SO SHALL I.'], ['isThatSo', 'THIS IS ME WHISPERING.']),
  w_danger: osbrick(['ayoo', 'A RIDDLE? DO NOT TELL ME THE ANSWER.'], ['nervousSweat', 'ALL RIGHT. TELL ME.']),
  w_zigzag: osbrick(
    ['isThatSo', 'THAT IS A VERY LONG ROOM. IS IT SWEPT?'],
    ['nervousLaugh', 'I ONLY ASK AS A COLLEAGUE.'],
  ),
  w_tadrook: osbrick(['isThatSo', 'SOMETHING IS CROAKING. IS IT THE LINE?'], ['AYAYA', 'HELLO, LINE!']),
  w_candy: osbrick(['ayoo', 'THE MACHINE GIVES THINGS AWAY? DOES IT HAVE A BROTHER?']),
  w_puzzle1: osbrick(
    ['ayoo', 'A PUZZLE? IS IT BETTER THAN MINE?'],
    ['nervousLaugh', 'YOU MAY SAY THAT BOTH ARE BETTER.'],
  ),
  w_puzzle2: osbrick(['AYAYA', 'PADS, IN THE RIGHT ORDER! WAIT. I AM DRAWING THEM.']),
  w_puzzle3: osbrick(
    ['disbeef', 'ANOTHER PUZZLE, SO SOON AFTER THE LAST?'],
    ['isThatSo', 'I WANT TO SHAKE HANDS WITH WHOEVER DOES THAT.'],
  ),
  w_puzzle4: osbrick(['isThatSo', 'THE FLOOR WINKS AT YOU? MINE JUST LIES THERE.']),
  w_mouse: osbrick(
    ['isThatSo', 'A MOUSE? ONE LIVES BESIDE MY WAITING ROOM.'],
    ['nervousLaugh', 'IT SNORES. I CALL IT THE ORCHESTRA.'],
  ),
  w_party: osbrick(
    ['ayoo', 'I HEAR A PARTY! HOLD THE PHONE UP HIGH.'],
    ['AYAYA', 'I AM DANCING NOW. YOU HAVE TO BELIEVE ME.'],
  ),
  w_moopy: osbrick(['disbeef', 'SOMEBODY BLOCKED THE WAY? WITHOUT A FORM?']),
  w_wonder: osbrick(['isThatSo', 'IS THAT WATER? I CANNOT SWIM.'], ['nyeh', 'I SINK, AND THEN I WALK.']),
  w_pacing: osbrick(['nyeh', 'THREE FROGS IN ONE HALL? THAT IS A MEETING.'], ['isThatSo', 'TAKE NOTES.']),
  w_junction: osbrick(
    ['nyeh', 'A CROSSROADS! TAKE THE WAY WITH THE MOST FOOTPRINTS.'],
    ['isThatSo', 'THEY ARE YOURS.'],
  ),
  w_annex: osbrick(
    ['isThatSo', 'SOMEBODY KEEPS SEATS WARM FOR THE LATE ONES?'],
    ['nervousSweat', 'GIVE THEM MY NUMBER.'],
  ),
  w_courtyard: osbrick(['AYAYA', 'IS THAT A HOUSE? RING THE BELL FOR ME!']),
  w_morvena_front: osbrick(
    ['isThatSo', 'A HOUSE! MY BOOK SAYS: WIPE YOUR BOOTS.'],
    ['nervousLaugh', 'IT SAYS THAT ON EVERY PAGE. I UNDERLINED IT.'],
  ),
  w_morvena_hallway: osbrick(['ayoo', 'SO MANY DOORS! WE HAVE ONE AND A HALF.']),
  w_morvena_kitchen: osbrick(
    ['AYAYA', 'A KITCHEN! WHAT IS IN THE POT?'],
    ['disbeef', 'NO POT? SIT DOWN. BREATHE. I SHALL BRING ONE.'],
  ),
  w_morvena_living: osbrick(
    ['isThatSo', 'A FIRE, INSIDE? MINE IS OUT ON THE ROAD.'],
    ['nyeh', 'IT IS FOR JUMPING OVER.'],
  ),
  w_morvena_morvena: osbrick(['nervousSweat', "IS THAT SOMEBODY'S BEDROOM? THEN I SHALL LOOK AWAY."]),
  w_morvena_tavrin: osbrick(
    ['isThatSo', 'ARE YOU IN BED? ASK FOR A STORY.'],
    ['nervousLaugh', 'GRIBB KNOWS ONE. IT IS ABOUT A RECEIPT.'],
  ),
  w_alley1: osbrick(['isThatSo', 'WHERE ARE YOU? IT SOUNDS LIKE THE BACK OF SOMETHING.']),
  w_alley2: osbrick(
    ['isThatSo', 'WHO KEEPS THAT ROAD? NOBODY?'],
    ['nervousSweat', 'I HAVE SUNDAYS OFF. I COULD COME.'],
  ),
  w_alley3: osbrick(['isThatSo', 'I CAN ONLY HEAR YOUR STEPS.'], ['nyeh', 'THEY ARE GOOD STEPS. GO ON. I HAVE TIME.']),
  w_alley4: osbrick(['ayoo', 'WHAT A BIG ROOM! SAY HELLO TO IT.'], ['isThatSo', 'IT HAS MY VOICE. HOW NICE.']),
  w_bridge: osbrick(
    ['nyeh', 'A LONG BRIDGE? I SAY IT HAS 300 PLANKS.'],
    ['isThatSo', 'PLEASE COUNT THEM. I CAN WAIT.'],
  ),
  w_exit: osbrick(
    ['AYAYA', 'MY ROAD BEGINS THERE! SHALL I STOP YOU AGAIN?'],
    ['nervousLaugh', 'I KNOW SOME NEW WORDS FOR HALT.'],
  ),
};
