/*
 * Supplies Osbrick's calls for Halcyra in three tables, for the walkways, the hotel and the core,
 * and joins them in one export for the call index. Answers that vary look at four kinds of state:
 * the plot, the saved flags and the course of the run, the objects present in the room, and the
 * ice cream cart. Conditions can be nested, and then the outermost one that holds decides. The
 * check for the show is shared by the first and the last table, and it must be defined before them
 * because their entries call it while the module loads.
 */
import { cart } from '#content/common/story/cart';
import { hasTessopTurnedAway, isCaptainMissed, isKilled, isVexalonOffAir } from '#content/common/story/run';
import { instance } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { byPlot, osbrick, until, untilHoliday, untilSheIsGone } from '../lines';

/** Osbrick waits for the next show. */
const untilShowIsOff = until(() => SAVE.data.b.killed_vexalon || isVexalonOffAir());

/**
 * Nesting sets the priority here. In a_start a missing captain outranks a show that is off the
 * air, and a_rg1 looks at the plot only while the guards have not been killed. At a_barricade1
 * either of two conditions is enough to leave the gates without a quiz. a_prepuzzle and
 * a_barricade2 test for an object that is absent: with no barricade4 in main, the negated lookup
 * is true, and Osbrick hears that the barricade flew away. Those lookups are wrapped in functions
 * because at load time they would say nothing about the room from which the player later calls.
 */
const walkways = {
  a_start: untilSheIsGone(
    untilShowIsOff(
      osbrick(
        ['AYAYA', 'YOU ARE IN HALCYRA? WHERE THE SHOW IS?'],
        ['nervousSweat', 'AM I ON TV NOW? HOLD ON. MY CAPE!'],
      ),
      ['isThatSo', 'YOU ARE IN HALCYRA? IS THE SHOW ON THERE?'],
      ['nervousSweat', 'IT HAS NOT STARTED HERE. I HAVE MY CAPE ON.'],
    ),
    ['isThatSo', 'DID YOU SEE THE CAPTAIN ON YOUR WAY?'],
    ['nervousSweat', 'SHE IS HARD TO MISS.'],
  ),
  a_lab_entry: osbrick(
    ['isThatSo', 'SO MANY CABLES? I AM IN ONE OF THEM.'],
    ['nervousLaugh', 'DO NOT PULL ANY. ...I FELT THAT!'],
  ),
  a_lab_main: untilSheIsGone(
    byPlot(
      [at.tessop, ['nervousSweat', 'IS IT DARK? SAY HELLO TO THE DARK. IT IS SHY.']],
      [
        Infinity,
        ['isThatSo', 'DR. TESSOP CALLS ME EVERY NIGHT AT NINE.'],
        ['nervousLaugh', 'SHE ASKS ABOUT YOU. THEN I ASK ABOUT YOU.'],
      ],
    ),
    ['isThatSo', 'DR. TESSOP CALLED. SHE SAID: SIT DOWN.'],
    ['nervousSweat', 'THEN SHE SAID NOTHING. I AM STILL SITTING.'],
  ),
  a_lab_upstairs: osbrick(
    ['nervousSweat', 'MY BED FOLDED UP. I AM IN IT.'],
    ['isThatSo', 'DOES YOURS FOLD, TOO? HOW DO YOU GET OUT?'],
  ),
  a_lab_downstairs: osbrick(
    ['nyeh', 'A RACK FULL OF TOOLS? IS THERE A BROOM?'],
    ['whatchaGonnaDo', 'REGULATION 140: NO SCIENCE WITHOUT A BROOM.'],
  ),
  a_lab_virt: osbrick(
    ['ayoo', 'A ROOM THAT CAN BE ANY PLACE? MAKE IT MY ROAD!'],
    ['isThatSo', 'THEN I HAVE A VISITOR.'],
  ),
  a_path1: osbrick(['isThatSo', 'A WALKWAY IN THE SKY? WHO SWEEPS UNDER IT?']),
  a_path2: osbrick(
    ['nyeh', 'I AM MAKING MY BROOM LONGER.'],
    ['isThatSo', 'IT IS FOR THE PART OF THE ROAD THAT YOU FLY.'],
  ),
  a_path3: osbrick(
    ['isThatSo', 'ARE THERE REALLY STARS UNDER YOU, TOO?'],
    ['nervousSweat', 'STEP SOFTLY. THEY SLEEP DURING THE DAY.'],
  ),
  a_rg1: until(() => isKilled('halcyra_royalguards'))(
    byPlot(
      [
        at.firstGuards,
        ['nyeh', 'GUARDS WALK THERE. STAND UP STRAIGHT.'],
        ['isThatSo', 'STRAIGHTER. I CAN HEAR YOU SLOUCH.'],
      ],
      [
        Infinity,
        ['nervousLaugh', 'TWO GUARDS WORK THERE. THEY SAW ME ONCE.'],
        ['isThatSo', 'THEY SALUTED. IT WAS A COAT RACK, BUT I WAS NEAR IT.'],
      ],
    ),
    ['disbeef', 'NOBODY SAID HALT TO YOU THERE?'],
    ['nervousSweat', 'MY LIST SAYS TWO GUARDS. I SHALL COUNT AGAIN.'],
  ),
  a_path4: osbrick(
    ['nervousSweat', 'THERE IS A SCARF OUT THERE? PUT IT ON!'],
    ['isThatSo', 'I AM ALL NECK. I KNOW ABOUT SCARVES.'],
  ),
  /** A player who asks Osbrick before the quiz knows the first answer. Not everybody is asked. */
  a_barricade1: until(() => hasTessopTurnedAway() || isCaptainMissed())(
    byPlot(
      [
        at.firstBarricade,
        ['AYAYA', 'A QUIZ ABOUT VEXALON? I HAVE SEEN EVERY SHOW!'],
        ['isThatSo', 'I WRITE TO HIM EVERY WEEK. NOBODY IS MORE FAITHFUL.'],
      ],
      [
        Infinity,
        ['AYAYA', 'I WAS THE ANSWER? TO A QUESTION?'],
        ['isThatSo', 'I MUST SIT DOWN. I AM SITTING. I MUST SIT LOWER.'],
      ],
    ),
    ['disbeef', 'THE GATES OPEN BY THEMSELVES? NOBODY ASKS YOU ANYTHING?'],
    ['isThatSo', 'THEN I SHALL. HOW ARE YOU?'],
  ),
  a_puzzle1: byPlot(
    [
      at.firstCorridor,
      ['ayoo', 'A PUZZLE THAT GOES ON FOREVER?'],
      ['thisIsSoSad', 'NOBODY EVER TOLD ME ANYTHING SO BEAUTIFUL.'],
    ],
    [Infinity, ['disbeef', 'YOU ENDED THE ENDLESS ONE?'], ['nyeh', 'GOOD. SHE CAN MAKE A LONGER ONE.']],
  ),
  a_vexalon1: byPlot(
    [
      at.craftShowEnd,
      ['AYAYA', 'YOU ARE IN THE STUDIO! I SEE YOUR ELBOW!'],
      ['nervousSweat', 'IT IS A VERY GOOD ELBOW. WAVE IT!'],
    ],
    [Infinity, ['isThatSo', 'I TAPED YOUR SHOW.'], ['nervousLaugh', 'THEN I TAPED IT TO THE WALL.']],
  ),
  a_elevator1: osbrick(
    ['isThatSo', 'IS THAT MEETING UPSTAIRS STILL GOING?'],
    ['nyeh', 'I SENT THEM A PUZZLE IN MAY. NO ANSWER YET.'],
  ),
  a_lift: osbrick(
    ['AYAYA', 'I AM JUMPING. NOW WE BOTH GO UP!'],
    ['nervousSweat', '...I AM DOWN AGAIN. ARE YOU STILL UP?'],
  ),
  a_elevator2: untilHoliday(
    osbrick(['AYAYA', 'I AM BLINKING MY LAMP. LOOK DOWN!'], ['isThatSo', 'THAT WAS "HELLO." NOW IT IS YOUR TURN.']),
    ['AYAYA', 'I AM BLINKING MY HOTEL LAMP. LOOK UP!'],
    ['isThatSo', 'THAT WAS "HELLO." NOW IT IS YOUR TURN.'],
  ),
  a_gribb: osbrick(
    ['disbeef', 'GRIBB SELLS CORN DOGS UP THERE?'],
    ['whatchaGonnaDo', 'HE SAID HE WAS AT THE DENTIST. FOR SIX YEARS.'],
  ),
  a_pacing: osbrick(['isThatSo', 'A PHONE AS BIG AS A PAN?'], ['AYAYA', 'YOU CAN CALL ME WHILE THE SPAGHETTI BOILS!']),
  a_prepuzzle: until(() => !instance('main', 'a_dresslion'))(
    osbrick(['isThatSo', 'A LION IN A GOWN? WHAT COLOR?'], ['nyeh', 'PINK. CORRECT. CARRY ON.']),
    ['isThatSo', 'A CORNER WITH NOBODY IN IT?'],
    ['nervousLaugh', 'I HAVE SIX OF THOSE. WE COULD TRADE.'],
  ),
  a_puzzle2: byPlot(
    [
      at.secondCorridorEnd,
      ['isThatSo', 'DO NOT SOLVE IT RIGHT AWAY. SOMEBODY BUILT IT.'],
      ['nyeh', 'WALK UP AND DOWN. SAY "HM." LOUDLY.'],
    ],
    [Infinity, ['nyeh', 'THREE LOCKS IN ONE PUZZLE. SHE IS SHOWING OFF.'], ['nervousSweat', 'I NEED FOUR BY MONDAY.']],
  ),
  a_vexalon2: byPlot(
    [at.priceShowEnd, ['AYAYA', 'YOU ARE ON AGAIN! BRING ME SOMETHING!'], ['isThatSo', 'A PEN IS FINE. OR A BOAT.']],
    [Infinity, ['isThatSo', 'I VOTED FOR YOU.'], ['nervousLaugh', 'FOUR HUNDRED TIMES. MY FINGER IS IN A CAST.']],
  ),
  a_rg2: osbrick(
    ['isThatSo', 'YOUR PICTURE IS ON A POSTER?'],
    ['AYAYA', 'TAKE ONE FOR ME! TAKE TWO! ONE IS TO GIVE AWAY!'],
  ),
  a_barricade2: until(() => !instance('main', 'barricade4'))(
    osbrick(['isThatSo', 'HOW IS THE BARRICADE? NOBODY EVER ASKS.'], ['nyeh', 'MY GATE IS FINE. I ASKED.']),
    ['ayoo', 'THE BARRICADE FLEW AWAY? THEY CAN FLY?'],
    ['nervousSweat', 'QUICK, SOMEBODY TIE DOWN MY GATE!'],
  ),
  a_split: osbrick(
    ['AYAYA', 'THE GOLDEN FOUNTAIN! I GAVE A SPOON FOR IT!'],
    ['nervousSweat', 'LOOK FOR A PART THAT SAYS "SOUP."'],
  ),
  a_offshoot1: osbrick(['nyeh', 'NOBODY TAKES THE SIDE ROAD.'], ['isThatSo', 'TELL IT YOU LIKE IT.']),
  a_elevator3: byPlot(
    [
      at.operaEnd,
      ['ayoo', 'YOU ARE GOING TO THE OPERA? WEAR YOUR GOOD KNEES!'],
      ['isThatSo', 'I ONLY HAVE ONE PAIR. THEY ARE ALWAYS GOOD.'],
    ],
    [
      Infinity,
      ['isThatSo', 'I AM HUMMING THE OPERA. THE LIFT KNOWS IT, TOO?'],
      ['nyeh', 'THEN YOU HUM THE LOW PART. IT IS LONELY.'],
    ],
  ),
};

/**
 * Two entries nest their conditions in different orders. In a_lookout the captain's absence comes
 * before the holiday, so he asks about her hill even on vacation. In a_hub4 the holiday comes
 * first, since he can see the player from there, and the cart is not consulted. Otherwise a cart
 * that is gone or shut changes only his second line. The first line is written out twice because a
 * replacement stands for the whole call. a_auditorium switches at at.operaEnd, the same mark as
 * a_elevator3 among the walkways, so the two calls agree on whether the opera is over.
 */
const hotel = {
  a_elevator4: osbrick(
    ['nyeh', 'A CARPET? WIPE YOUR BOOTS FIRST.'],
    ['isThatSo', 'THEN WALK IN THE MIDDLE. LIKE A KING.'],
  ),
  a_auditorium: byPlot(
    [at.operaEnd, ['nervousSweat', 'SHH! THE OPERA! WE MUST WHISPER!'], ['AYAYA', 'I AM WHISPERING!']],
    [Infinity, ['thisIsSoSad', 'I CRIED AT THE SONG. THEN I CRIED AT THE ADS.']],
  ),
  a_aftershow: osbrick(
    ['isThatSo', 'EVERYBODY LEAVES AT ONCE AFTER A SHOW.'],
    ['nervousSweat', 'I ALWAYS HOLD THE DOOR. IT TAKES AN HOUR.'],
  ),
  a_hub1: untilHoliday(
    osbrick(['disbeef', 'A HOTEL? WITH ROOMS TO WAIT IN?'], ['nervousLaugh', 'DO THEY HAVE BARS? MINE HAS BARS.']),
    ['AYAYA', 'YOU ARE IN MY HOTEL! I AM ON VACATION IN IT.'],
    ['nyeh', 'COME BY! I SAVED YOU A MINT.'],
  ),
  a_dining: osbrick(
    ['whatchaGonnaDo', 'IS IT SPAGHETTI? ASK THEM HOW LONG IT BOILED.'],
    ['isThatSo', 'NINE MINUTES? AMATEURS. MINE IS STILL ON.'],
  ),
  a_hub2: osbrick(
    ['nyeh', 'A SAFE? I HAVE ONE, TOO. MY FORK IS IN IT.'],
    ['isThatSo', 'I LOST THE KEY. I EAT WITH MY HANDS.'],
  ),
  a_lookout: untilSheIsGone(
    untilHoliday(
      osbrick(['ayoo', 'I AM ON MY ROOF! LOOK LEFT! LEFTER!'], ['AYAYA', 'THAT FOG IS ME!']),
      ['isThatSo', 'CAN YOU SEE MY ROAD FROM THERE? IS IT CLEAN?'],
      ['nervousSweat', 'I LEFT IT ALONE FOR A WHOLE VACATION.'],
    ),
    ['isThatSo', "CAN YOU SEE THE CAPTAIN'S HILL FROM THERE?"],
    ['nervousSweat', 'IS ANYBODY ON IT?'],
  ),
  a_hub3: osbrick(
    ['isThatSo', 'I TILTED MY HEAD. NOW YOUR HALLS ARE STRAIGHT.'],
    ['nervousLaugh', 'MY OWN HALL IS NOT. OUCH.'],
  ),
  a_plaza: osbrick(['nervousSweat', 'SHOPS! DO YOU HAVE A LIST?'], ['isThatSo', 'BUY THE LIST FIRST.']),
  a_elevator5: osbrick(
    ['nyeh', 'REGULATION 152: A TRASH CAN IS FED ON TIME.'],
    ['isThatSo', 'WHAT? IT LOOKED HUNGRY ON TV.'],
  ),
  a_hub4: untilHoliday(
    until(() => cart.a_hub4.isGone() || cart.a_hub4.isShut())(
      osbrick(
        ['isThatSo', 'I AM WAVING AT AN EMPTY ICE CREAM CART.'],
        ['ayoo', 'HE IS THERE WITH YOU? HE TRAVELS MORE THAN I DO!'],
      ),
      ['isThatSo', 'I AM WAVING AT AN EMPTY ICE CREAM CART.'],
      ['sad', 'THE VENDOR ALWAYS WAVED BACK.'],
    ),
    ['ayoo', 'WHY ARE YOU CALLING? I CAN SEE YOU!'],
    ['nervousLaugh', 'NO, GO ON. NOBODY EVER CALLED ME ON VACATION.'],
  ),
  a_sleeping1: osbrick(
    ['isThatSo', 'ONE NIGHT COSTS 300 G? WITHOUT A STORY?'],
    ['nyeh', 'ONCE THERE WAS A ROAD. IT WAS CLEAN. GOOD NIGHT.'],
  ),
  a_hub5: osbrick(
    ['nervousSweat', 'IT IS GETTING WARMER? THAT IS THE CORE.'],
    ['isThatSo', 'OR SOMEBODY IS THINKING OF YOU. I AM.'],
  ),
  a_citadelevator: osbrick(
    ['isThatSo', 'THAT LIFT GOES TO THE KING.'],
    ['nervousSweat', 'IS YOUR COLLAR CLEAN? I CAN WAIT WHILE YOU LOOK.'],
  ),
};

/**
 * Three entries vary and the rest are fixed, whatever the player has solved or fought.
 * a_core_entry2 depends on the plot, with somebody in the dark up to at.darkFiguresEnd and nobody
 * after it. a_core_battle and a_core_exit1 use the same check as a_start, so the three calls
 * change together. If killed_vexalon is set, for example, the check is true without asking whether
 * he is off the air: the stage call says that the show just stopped, and the exit call speaks of
 * snow on the television. A new line that mentions a running show needs the same wrapper.
 */
const core = {
  a_core_entry1: osbrick(
    ['isThatSo', 'ALL THE LIGHT OF THE OUTPOST COMES FROM THERE.'],
    ['nyeh', 'TELL IT THANK YOU FROM THE LAMP IN MY HALL.'],
  ),
  a_core_entry2: byPlot(
    [
      at.darkFiguresEnd,
      ['nervousSweat', 'SOMEBODY IS STANDING IN THE DARK?'],
      ['AYAYA', 'INTRODUCE ME! HOLD UP THE PHONE!'],
    ],
    [
      Infinity,
      ['isThatSo', 'IT IS DARK, AND NOBODY IS STANDING IN IT?'],
      ['nyeh', 'SAY GOOD EVENING ANYWAY. YOU NEVER KNOW.'],
    ],
  ),
  a_core_main: osbrick(
    ['ayoo', 'LEFT IS PUZZLES AND RIGHT IS FIGHTS?'],
    ['disbeef', 'WHY WOULD ANYBODY EVER GO RIGHT?'],
  ),
  a_core_left1: osbrick(['AYAYA', 'A PUZZLE WITH LIGHTS! WHICH ONE IS NICEST?'], ['nyeh', 'DO THAT ONE LAST.']),
  a_core_left2: osbrick(
    ['isThatSo', 'I AM GUESSING YOUR PUZZLE. DO NOT HELP ME.'],
    ['nervousSweat', 'IS IT LIGHTS? HELP ME A LITTLE.'],
  ),
  a_core_left3: osbrick(
    ['isThatSo', 'A BIG SWITCH, AND NOBODY SAYS WHAT IT DOES?'],
    ['nyeh', 'PRESS IT! I AM UNDER THE TABLE.'],
  ),
  a_core_right1: osbrick(
    ['whatchaGonnaDo', 'I AM COOKING SOUP. REGULATION 163: NO FIGHT BEFORE SOUP.'],
    ['nervousSweat', 'IT TAKES AN HOUR. CAN THEY WAIT?'],
  ),
  a_core_right2: osbrick(
    ['nervousSweat', 'ARE YOU HURT? BLOW ON IT.'],
    ['isThatSo', 'I AM BLOWING, TOO. DOES IT TICKLE?'],
  ),
  a_core_right3: osbrick(
    ['isThatSo', 'YOU SOUND OUT OF BREATH.'],
    ['nyeh', 'I WILL BREATHE FOR BOTH OF US. I DO NOT NEED MINE.'],
  ),
  a_core_bridge: osbrick(
    ['nervousSweat', 'A LONG BRIDGE? I SHALL TALK YOU ACROSS.'],
    ['isThatSo', 'ONE PLANK. ANOTHER PLANK. I LIKE THIS ONE.'],
  ),
  a_core_checkpoint: osbrick(
    ['isThatSo', 'YOU STOPPED TO CALL ME? THERE?'],
    ['thisIsSoSad', 'I PUT YOU ON THE LIST OF MY CALLS. IT IS A LIST NOW.'],
  ),
  a_core_suspense: osbrick(
    ['nervousSweat', 'WHY ARE YOU WALKING SO SLOWLY? IS IT SUSPENSE?'],
    ['AYAYA', 'I CAN DO A DRUM ROLL! ON MY RIBS!'],
  ),
  a_core_battle: untilShowIsOff(
    osbrick(['ayoo', 'THAT IS THE BIG STAGE! I KNOW IT FROM TV!'], ['isThatSo', 'IT IS SMALLER WHEN YOU ARE IN IT.']),
    ['isThatSo', 'YOU ARE ON THE BIG STAGE? IS ANYBODY ELSE THERE?'],
    ['nervousSweat', 'ON MY TELEVISION, THE SHOW JUST STOPPED.'],
  ),
  a_core_exit1: untilShowIsOff(
    osbrick(['nervousSweat', 'I AM SINGING. IT IS SO QUIET AFTER A SHOW.'], ['isThatSo', 'IS IT BETTER NOW?']),
    ['isThatSo', 'MY TELEVISION ONLY SHOWS SNOW.'],
    ['nervousSweat', 'VEXALON HAS NOT SAID GOOD NIGHT YET.'],
  ),
  a_core_exit2: osbrick(['nyeh', 'YOU ARE VERY FAR UP NOW.'], ['isThatSo', 'THE WAY DOWN IS SWEPT. I AM JUST SAYING.']),
};

/** The city where the show comes from. Osbrick has never been there, and has never missed a show. */
export const halcyraCalls = { ...walkways, ...hotel, ...core };
