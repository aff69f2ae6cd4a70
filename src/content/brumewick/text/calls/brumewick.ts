/*
 * Maps each room of Brumewick to what Osbrick says when he is called from there. Most entries are
 * plain arrays made by osbrick as the module loads. Where the answer depends on the run, until and
 * its relatives take a condition and then two versions: the usual one is already passed through
 * osbrick, while the one for afterwards follows as bare pairs. The exit goes by the plot instead,
 * with its limits listed from low to high and Infinity at the end, so that no stage of the story
 * is left without an answer. The keys are room names, so renaming a room means renaming its entry.
 */
import { isStreetEmpty } from '#content/common/story/population';
import { isKilled } from '#content/common/story/run';
import { instance } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { byPlot, osbrick, until, untilSheIsGone } from '../lines';

/**
 * Ties a changed answer to the death of one guard. The check is wrapped in a function so that it
 * runs when Osbrick is called; handing over the result of isKilled itself would settle the matter
 * while the module loads. For s_vesto this means the joke about not nodding while Vesto lives, and
 * the request to say "all in order" for him once he is dead. The parameter borrows its type from
 * isKilled, so the names accepted here stay the same as the names accepted there. What comes back
 * still has to be called with the two versions, hence the second pair of brackets at each use.
 */
const untilDead = (guard: Parameters<typeof isKilled>[0]) => until(() => isKilled(guard));

/** Osbrick's own road, and the town that it leads to. He knows every stone of it, and asks after most of them. */
export const brumewickCalls = {
  s_start: osbrick(['nyeh', 'MY BUS STOP! THE BUS COMES AT TEN.'], ['isThatSo', 'WHICH TEN? THAT IS THE PUZZLE.']),
  s_gribb: osbrick(
    ['whatchaGonnaDo', 'IS GRIBB AT HIS POST? IS HE ASLEEP?'],
    ['isThatSo', 'THEN GO BY QUIETLY. HE IS ON DUTY.'],
  ),
  s_crossroads: osbrick(
    ['ayoo', 'ARE YOU LOST? WAIT THERE! I COME BY AT SIX.'],
    ['nervousSweat', 'NOT LOST? MAY I COME BY ANYWAY?'],
  ),
  s_human: osbrick(['isThatSo', 'ARE MY CAPES DRY? KNOCK ON ONE.'], ['nervousLaugh', 'DID IT RING? THEN NO.']),
  s_osbrick: osbrick(
    ['AYAYA', 'YOU ARE AT MY POST! IF SOMEBODY COMES, SAY HALT.'],
    ['isThatSo', 'IF NOBODY COMES, SAY IT TO THE MAT. IT HELPS.'],
  ),
  s_vesto: untilDead('brumewick_vesto')(
    osbrick(['nyeh', 'VESTO IS OFF DUTY. STAND STILL ANYWAY.'], ['nervousSweat', 'DO NOT NOD.']),
    ['isThatSo', 'PLEASE SAY "ALL IN ORDER" FOR VESTO.'],
    ['sad', 'SOMEBODY HAS TO.'],
  ),
  s_robot: osbrick(
    ['isThatSo', 'I GAVE A ROBOT THERE ONE OF MY SCREWS.'],
    ['nervousLaugh', 'NOW MY ELBOW GOES BOTH WAYS.'],
  ),
  s_maze: osbrick(
    ['nyeh', 'I TURNED THE FIRE DOWN FOR YOU.'],
    ['nervousLaugh', 'ALL THE WAY DOWN. NOW MY SOUP IS COLD.'],
  ),
  s_dogs: untilDead('brumewick_dogs')(
    osbrick(['isThatSo', 'THE DOGS KNOW ME WELL. THEY KNOW MY LEFT SHIN BEST.']),
    ['isThatSo', 'THE DOGS DID NOT BITE MY SHIN TODAY.'],
    ['sad', 'I LEFT IT OUT FOR THEM.'],
  ),
  s_lesser: osbrick(['isThatSo', 'THAT GAME ASKED ME FOR MY NAME.'], ['AYAYA', 'NOTHING EVER ASKED ME FOR MY NAME!']),
  s_spaghetti: osbrick(
    ['AYAYA', 'THE TABLE! SIT DOWN. I SHALL BE THERE AT SIX.'],
    ['isThatSo', 'NOT SIX YET? THEN YOU ARE EARLY! NOBODY EVER IS.'],
  ),
  s_bros: osbrick(['isThatSo', 'SIX LETTERS: "SOMEBODY WHO CALLS YOU."'], ['AYAYA', 'I KNEW IT AT ONCE! I USED INK.']),
  s_puzzle1: osbrick(
    ['nervousLaugh', 'I AM RESETTING MY PUZZLES. YOU SOLVED THEM ALL.'],
    ['isThatSo', 'DO YOU MISS THE TOWERS? THEY MISS YOU.'],
  ),
  s_puzzle2: osbrick(
    ['isThatSo', 'THE WIRE THERE IS TOO LONG.'],
    ['nervousSweat', 'I DID NOT HAVE THE HEART TO CUT IT.'],
  ),
  s_jenga: osbrick(
    ['nyeh', 'ASK THE MACHINE HOW MANY FRIENDS I HAVE.'],
    ['isThatSo', 'IT TAKES TEN SECONDS.'],
    ['AYAYA', 'ONE? IT SAID ONE!'],
  ),
  s_pacing: until(() => !instance('main', 's_moonrocks1'))(
    osbrick(['isThatSo', 'TWO ROCKS ARE RACING THERE.'], ['nyeh', 'I MEASURE THEM EVERY SPRING.']),
    ['disbeef', 'THE TWO RACING ROCKS ARE GONE? WHO WON?'],
    ['nervousSweat', 'I NEVER SAW THEM HURRY.'],
  ),
  s_puzzle3: osbrick(['isThatSo', 'STEP ON A DARK TILE FOR ME.'], ['nyeh', 'EVERYBODY PICKS THE BRIGHT ONES.']),
  s_greater: untilDead('brumewick_greatdog')(
    osbrick(['nyeh', 'IS THERE A HILL? IF IT WAGS, PAT IT.']),
    ['isThatSo', 'I FILLED THE BIG BOWL.'],
    ['sad', 'IT IS STILL FULL.'],
  ),
  s_math: osbrick(
    ['isThatSo', 'NO COUNTING MACHINES THERE! ONLY FINGERS.'],
    ['AYAYA', 'I HAVE TEN. I COUNTED THEM ON MY FINGERS.'],
  ),
  s_secret: osbrick(
    ['disbeef', 'I KNOW EVERY STONE ON MY ROAD. YOU ARE NOT ON ONE!'],
    ['ayoo', 'IS THERE MORE ROAD? DO NOT SWEEP IT WITHOUT ME.'],
  ),
  s_bridge: osbrick(
    ['AYAYA', 'MY EXHIBITION! IT HAS A GUEST BOOK.'],
    ['nervousLaugh', 'YOU MAY SIGN IT TWICE. I SHALL NOT TELL THE BOOK.'],
  ),
  s_town1: until(isStreetEmpty)(
    osbrick(['nyeh', 'WAVE AT SOMEBODY, PLEASE. SAY IT IS FROM ME.']),
    ['isThatSo', 'EVERYBODY WENT ON VACATION AT ONCE.'],
    ['nervousLaugh', 'WAVE AT A LAMP, PLEASE. SAY IT IS FROM ME.'],
  ),
  s_town2: osbrick(['ayoo', 'I CAN ALMOST SEE YOU FROM HERE! I AM ON A CHAIR.'], ['nervousSweat', 'I WAS ON A CHAIR.']),
  s_bonehouse: untilSheIsGone(
    osbrick(['AYAYA', 'YOU ARE AT MY HOUSE? THEN I HAVE A GUEST!'], ['disbeef', 'AND I AM NOT THERE!']),
    ['isThatSo', 'I SET A PLATE FOR THE CAPTAIN. SHE IS LATE.'],
    ['nervousSweat', 'SHE IS NEVER LATE. SHE IS ALWAYS TOO EARLY.'],
  ),
  s_osbrickroom: osbrick(
    ['isThatSo', 'PLEASE PAT MY BED. IT SAW THE WHOLE DATE.'],
    ['nervousLaugh', 'IT WAS VERY BRAVE.'],
  ),
  s_gribbroom: osbrick(['disbeef', 'HOW DID YOU GET IN THERE? WHAT IS IN IT?'], ['nervousSweat', 'IS IT SOCKS?']),
  s_gribbcloset: osbrick(
    ['whatchaGonnaDo', 'I AM PAYING MY HALF OF THE RENT.'],
    ['disbeef', 'THERE IS A ROOM BEHIND HIS ROOM? HALF OF WHAT?'],
  ),
  s_capture: osbrick(['AYAYA', 'MY WAITING ROOM! IS IT FULL?'], ['nyeh', 'NO? THEN IT IS YOUR TURN. COME IN!']),
  // Looks at the flag on each call, since the way the fight ended isn't known when the module
  // loads. If it is set, Osbrick remembers saying please and being spared, and his sign reads "it
  // works". If it is false or was never set, he speaks of a fight that nobody won. Both versions
  // are complete calls to osbrick, unlike the entries made with until, where the second version is
  // given as bare pairs. Neither version considers that there was no fight at all, so the words
  // take for granted that it has taken place.
  s_battle: () =>
    SAVE.data.b.bullied_osbrick
      ? osbrick(
          ['isThatSo', 'THAT IS WHERE I SAID PLEASE, AND YOU STOPPED.'],
          ['nervousLaugh', 'I SHALL PUT UP A SIGN: "IT WORKS."'],
        )
      : osbrick(
          ['isThatSo', 'THAT IS WHERE WE FOUGHT. I SHALL PUT UP A SIGN.'],
          ['nervousLaugh', '"ON THIS SPOT NOBODY WON."'],
        ),
  s_exit: byPlot(
    [
      at.brumewickEnd,
      ['isThatSo', 'NEXT COMES THE FOUNDRY.'],
      ['isThatSo', 'IT IS DARK, THEN IT IS LOUD.'],
      ['nyeh', 'CALL ME WHEN IT IS BOTH.'],
    ],
    [
      Infinity,
      ['isThatSo', 'THAT IS THE END OF MY ROAD.'],
      ['AYAYA', 'OR THE BEGINNING, IF YOU ARE COMING BACK. WELCOME!'],
    ],
  ),
  s_taxi: osbrick(
    ['nyeh', 'IF THE BOAT IS LATE, TELL IT YOU KNOW ME.'],
    ['isThatSo', 'IT WILL STILL BE LATE. I JUST LIKE TO HEAR IT.'],
  ),
  s_innterior: osbrick(['disbeef', 'THE INN? WE HAVE A COUCH! IT IS A VERY GOOD COUCH.']),
  s_beddinng: osbrick(
    ['isThatSo', 'ARE YOU GOING TO SLEEP? DO NOT HANG UP.'],
    ['nervousSweat', 'I WANT TO KNOW IF YOU SNORE. IT IS FOR MY FILES.'],
  ),
  s_torvashs: osbrick(
    ['whatchaGonnaDo', 'IS GRIBB THERE? TELL HIM SUPPER IS READY.'],
    ['isThatSo', 'TELL HIM IT WAS READY ON TUESDAY.'],
  ),
  s_backrooms: osbrick(
    ['whatchaGonnaDo', 'REGULATION 110: NOBODY GOES BEHIND THE BAR.'],
    ['ayoo', 'WHAT DOES IT LOOK LIKE?'],
  ),
  s_tomery: osbrick(['AYAYA', 'I BROUGHT THE BOOK BACK ON TIME!'], ['isThatSo', 'GRIBB HAS IT NOW. HE SLEEPS ON IT.']),
};
