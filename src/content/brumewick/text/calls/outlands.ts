/*
 * Lists what Osbrick says on the phone while the player is in the Outlands, one entry for each
 * room. An entry has one or two pairs of a mood and a line of text, spoken in the order written,
 * so a question has to come before the line that reacts to it. All of them are fixed when the
 * module loads, except w_pacing, which looks at the room. Nothing here follows the plot or the
 * captain's fate, so a line that mentions either would stay the same after the story has moved on.
 * The index spreads this table first, and a later region with the same key would replace the
 * entry.
 */
import { instance } from '#framework';
import { osbrick } from '../lines';

/** Osbrick has never been behind the gate at the end of his road. He would like to hear all about it. */
export const outlandsCalls = {
  w_start: osbrick(
    ['isThatSo', 'I AM SEWING A CUSHION FOR WHERE YOU LANDED.'],
    ['nervousLaugh', 'IT WILL BE LATE. BUT IT WILL BE SOFT.'],
  ),
  w_zimble: osbrick(['isThatSo', 'DOES IT SMELL NICE WHERE YOU ARE?'], ['nervousLaugh', 'MY PHONE ONLY DOES SOUND.']),
  w_entrance: osbrick(
    ['isThatSo', 'I HAVE BEEN SAYING HALT ALL MORNING. WHO SAYS IT THERE?'],
    ['AYAYA', 'NOBODY? THEN I SHALL. HALT! THANK YOU.'],
  ),
  w_lobby: osbrick(
    ['nervousLaugh', 'I AM DANCING WITH MY BROOM. JOIN IN!'],
    ['isThatSo', 'ONE, TWO, WALL. ONE, TWO, WALL.'],
  ),
  w_tutorial: osbrick(['AYAYA', 'THREE GATES, ONLY FOR YOU? SOMEBODY LIKES YOU!']),
  w_dummy: osbrick(
    ['isThatSo', 'I AM ARRESTING A PILLOW. IT IS FIGHTING BACK.'],
    ['ayoo', 'DOES YOUR DUMMY HAVE AN HOUR FOR ME?'],
  ),
  w_coffin: osbrick(['nervousSweat', 'YOU ARE WHISPERING? THEN SO SHALL I.'], ['isThatSo', 'THIS IS ME WHISPERING.']),
  w_danger: osbrick(['ayoo', 'A RIDDLE? DO NOT TELL ME THE ANSWER.'], ['nervousSweat', 'ALL RIGHT. TELL ME.']),
  w_zigzag: osbrick(
    ['isThatSo', 'THAT IS A VERY LONG ROOM. IS IT SWEPT?'],
    ['nervousLaugh', 'I ONLY ASK AS A COLLEAGUE.'],
  ),
  w_tadrook: osbrick(['isThatSo', 'SOMETHING IS CROAKING. IS IT THE LINE?'], ['AYAYA', 'HELLO, LINE!']),
  w_candy: osbrick(
    ['nervousSweat', 'I AM OUT OF FORKS. ASK THE MACHINE FOR ONE.'],
    ['ayoo', 'AND IT IS ALL FREE? DOES IT HAVE A BROTHER?'],
  ),
  w_puzzle1: osbrick(
    ['ayoo', 'A PUZZLE? IS IT BETTER THAN MINE?'],
    ['nervousLaugh', 'YOU MAY SAY THAT BOTH ARE BETTER.'],
  ),
  w_puzzle2: osbrick(['AYAYA', 'PADS, IN THE RIGHT ORDER! WAIT. I AM DRAWING THEM.']),
  w_puzzle3: osbrick(
    ['AYAYA', 'I AM BUILDING A PUZZLE! THE BOX IS DONE.'],
    ['isThatSo', 'LOOK AT THAT ONE FOR ME. WHAT GOES INSIDE?'],
  ),
  w_puzzle4: osbrick(['isThatSo', 'THE FLOOR IS WINKING? MINE JUST LIES THERE.']),
  w_mouse: osbrick(
    ['isThatSo', 'HOLD ON. THE MOUSE NEXT TO MY WAITING ROOM IS SNORING.'],
    ['nervousLaugh', 'DOES YOURS SNORE? THEN WE HAVE AN ORCHESTRA.'],
  ),
  w_party: osbrick(
    ['ayoo', 'I HEAR A PARTY! HOLD THE PHONE UP HIGH.'],
    ['AYAYA', 'I AM DANCING NOW. YOU HAVE TO BELIEVE ME.'],
  ),
  w_moopy: osbrick(['disbeef', 'SOMEBODY BLOCKED THE WAY? WITHOUT A FORM?']),
  w_wonder: osbrick(['isThatSo', 'IS THAT WATER? I CANNOT SWIM.'], ['nyeh', 'I SINK, AND THEN I WALK.']),
  // The opening about the meeting stays the same, and only the reply depends on whether w_ifrog is
  // in main. If it is there, he sends greetings to the frogs. If the lookup finds nothing, he
  // takes it that nobody came and invites the player to his own meeting. The choice sits inside
  // the arguments, so the first line is written once, unlike in entries that swap the whole call.
  // Keep the arrow function around it: without it, the lookup would run a single time while the
  // module loads, and that result would be used for every later call.
  w_pacing: () =>
    osbrick(
      ['nyeh', 'I AM HOLDING A MEETING. GRIBB IS ASLEEP IN IT.'],
      instance('main', 'w_ifrog')
        ? ['isThatSo', 'HOW IS YOURS GOING? SAY HELLO TO THE FROGS.']
        : ['isThatSo', 'NOBODY CAME TO YOURS? THEN COME TO MINE.'],
    ),
  w_junction: osbrick(
    ['nyeh', 'A CROSSROADS! TAKE THE WAY WITH THE MOST FOOTPRINTS.'],
    ['isThatSo', 'THEY ARE YOURS.'],
  ),
  w_annex: osbrick(
    ['isThatSo', 'I AM SITTING ON MY SPARE CHAIR. TO KEEP IT WARM.'],
    ['nervousSweat', 'SO IS SOMEBODY THERE? GIVE THEM MY NUMBER.'],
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
    ['isThatSo', 'I AM JUMPING OVER MY FIRE. IT KEEPS ME FIT.'],
    ['nyeh', 'YOURS IS INSIDE? IS THE CEILING HIGH ENOUGH?'],
  ),
  w_morvena_morvena: osbrick(['nervousSweat', "IS THAT SOMEBODY'S BEDROOM? THEN I SHALL LOOK AWAY."]),
  w_morvena_tavrin: osbrick(
    ['isThatSo', 'ARE YOU IN BED? ASK FOR A STORY.'],
    ['nervousLaugh', 'GRIBB KNOWS ONE ABOUT A RECEIPT.'],
  ),
  w_alley1: osbrick(['isThatSo', 'WHERE ARE YOU? IT SOUNDS LIKE THE BACK OF SOMETHING.']),
  w_alley2: osbrick(
    ['nyeh', 'MY ROAD IS SWEPT, AND IT IS ONLY NOON.'],
    ['nervousSweat', 'WHO SWEEPS YOURS? NOBODY? I HAVE SUNDAYS OFF.'],
  ),
  w_alley3: osbrick(
    ['isThatSo', 'I CAN ONLY HEAR YOUR STEPS.'],
    ['nyeh', 'THEY ARE GOOD STEPS. KEEP GOING. I HAVE TIME.'],
  ),
  w_alley4: osbrick(['ayoo', 'WHAT A BIG ROOM! SAY HELLO TO IT.'], ['isThatSo', 'IT ANSWERS IN MY VOICE. HOW NICE.']),
  w_bridge: osbrick(
    ['nyeh', 'A LONG BRIDGE? I SAY IT HAS 300 PLANKS.'],
    ['isThatSo', 'PLEASE COUNT THEM. I CAN WAIT.'],
  ),
  w_exit: osbrick(
    ['AYAYA', 'MY ROAD BEGINS THERE! SHALL I STOP YOU AGAIN?'],
    ['nervousLaugh', 'I KNOW SOME NEW WORDS FOR HALT.'],
  ),
};
