// One guard is left, and Osbrick sets up chairs for everybody who is sad.
import { closed, menu } from './closed';
import type { Guard } from './facts';
import { type Caller, gribb, osbrick } from './lines';
import { greets } from './osbrick-greets';

/** What the last of the guard did in the circle. */
const meetings: Readonly<Record<Guard, readonly string[]>> = {
  vesto: [
    ...osbrick(
      ['cutscene1', 'THEN VESTO CAME.'],
      ['isThatSo', 'HE SAT DOWN. AFTER THAT HE DID NOT MOVE.'],
      ['isThatSo', 'I WAITED. I AM VERY GOOD AT THAT.'],
      ['nervousSweat', 'AFTER TWO HOURS I THOUGHT: HE HAS DIED.'],
      ['nervousLaugh', 'I BROUGHT A MIRROR. IT FOGGED UP!'],
    ),
    ...gribb(['wink', 'i heard the cheering. i was three streets away.']),
    ...osbrick(
      ['cutscene1', 'THEN VESTO SPOKE.'],
      ['isThatSo', 'HE SAID: I CANNOT SEE WHAT STANDS STILL.'],
      ['isThatSo', 'HE SAID: AND NOTHING MOVES ANYMORE.'],
      ['sad', 'SO THEY ARE STILL HERE. ALL OF THEM.'],
      ['isThatSo', 'THEY ARE JUST VERY GOOD AT STANDING.'],
    ),
    ...gribb(['blink', '...'], ['normal', 'i had to go check on the kettle.']),
    ...osbrick(
      ['nervousSweat', 'WHAT DOES A CIRCLE SAY TO THAT?'],
      ['isThatSo', 'I DID NOT KNOW. SO I SAT STILL, TOO.'],
      ['cutscene1', 'WE LOOKED AT THE EIGHT CHAIRS.'],
      ['cutscene1', 'AND THEY WERE THERE! VESTO SHOWED ME!'],
      ['isThatSo', 'YOU MUST NOT BLINK.'],
      ['nervousSweat', 'I BLINKED.'],
      ['cutscene1', 'VESTO SAID: THAT IS ALL RIGHT. THEY WAIT.'],
      ['isThatSo', 'WE SAT THERE UNTIL IT WAS DARK.'],
      ['isThatSo', 'THEN WE COULD NOT SEE ANY CHAIRS.'],
      ['cutscene1', 'IT MADE NO DIFFERENCE.'],
    ),
    ...gribb(['normal', "now he doesn't blink at dinner. it's hard to eat with."]),
    ...osbrick(['isThatSo', 'UNTIL WEDNESDAY, VESTO!']),
  ],
  lesserdog: [
    ...osbrick(
      ['cutscene1', 'THEN THE LESSERDOG CAME.'],
      ['isThatSo', 'HE SAT ON HIS CHAIR. THEN HE SAT ON ME.'],
      ['isThatSo', 'I SAID: DO YOU WANT TO TALK ABOUT IT?'],
      ['nervousLaugh', 'HE SAID: WOOF. I WROTE IT DOWN.'],
      ['isThatSo', 'HIS NECK IS SHORT NOW. IT GROWS WHEN HE IS PETTED.'],
      ['sad', 'PEOPLE USED TO STAND IN LINE FOR THAT.'],
    ),
    ...gribb(['normal', 'i sold tickets.']),
    ...osbrick(
      ['cutscene1', 'SO I PETTED HIM. FOR AN HOUR.'],
      ['cutscene1', 'HE GREW AND GREW. HE REACHED THE WINDOW!'],
      ['isThatSo', 'HE LOOKED OUT.'],
      ['nervousSweat', 'HE WAS LOOKING FOR THE LINE.'],
      ['sad', 'I SAID: TODAY IT IS JUST ME.'],
    ),
    ...gribb(['blink', 'he came down again. all the way. very slowly.']),
    ...osbrick(
      ['isThatSo', 'HE PUT HIS HEAD IN MY LAP.'],
      ['cutscene1', 'I THINK THAT WAS THE MEETING.'],
      ['cutscene1', 'UNTIL WEDNESDAY, I SAID. WOOF, HE SAID.'],
    ),
  ],
  dogs: [
    ...osbrick(
      ['cutscene1', 'THEN TARRAK CAME, AND TARRELINA!'],
      ['isThatSo', 'THEY SHARE A CHAIR. THEY SHARE EVERYTHING.'],
    ),
    ...gribb(['wink', 'he offered them the other eight.']),
    ...osbrick(
      ['isThatSo', 'I SAID: WHO GOES FIRST?'],
      ['nervousLaugh', 'SHE SAID: HIM. HE SAID: HER.'],
      ['sad', 'THEN THEY CRIED. AT THE SAME TIME. IN STEP.'],
    ),
    ...gribb(['normal', 'you could have danced to it.']),
    ...osbrick(
      ['isThatSo', 'SHE SAID: WE STILL HAVE EACH OTHER.'],
      ['sad', 'HE SAID: YES. WE FEEL BAD ABOUT IT.'],
      ['nervousSweat', 'I DID NOT UNDERSTAND THAT.'],
    ),
    ...gribb(['blink', 'i did.']),
    ...osbrick(
      ['isThatSo', 'SHE LOOKED AT ME. SHE LOOKED AT GRIBB.'],
      ['cutscene1', 'SHE SAID: YOU TWO KNOW.'],
      ['isThatSo', 'I SAID: WE ARE JUST BROTHERS!'],
    ),
    ...gribb(['normal', 'he held my sleeve all the way home.']),
    ...osbrick(['isThatSo', 'I STACKED THE CHAIRS. IN PAIRS.'], ['cutscene1', 'ONE WAS LEFT OVER.']),
  ],
  greatdog: [
    ...osbrick(
      ['cutscene1', 'THEN THE GREATDOG CAME.'],
      ['isThatSo', 'HE DID NOT FIT THROUGH THE DOOR.'],
      ['nervousLaugh', 'SO THE CIRCLE MET OUTSIDE.'],
      ['isThatSo', 'HE HAD BROUGHT HELMETS. IN HIS MOUTH.'],
      ['cutscene1', 'HE PUT ONE ON EACH CHAIR.'],
      ['sad', 'THEN HE LAY DOWN IN THE MIDDLE.'],
      ['isThatSo', 'I SAID: WHAT DO THEY SAY?'],
      ['isThatSo', 'HE LISTENED TO THEM. ONE AFTER THE OTHER.'],
    ),
    ...gribb(['blink', 'it took all evening. nobody interrupted.']),
    ...osbrick(
      ['cutscene1', 'AT THE LAST ONE HE WAGGED HIS TAIL.'],
      ['nervousLaugh', 'WE LOST TWO CHAIRS.'],
      ['isThatSo', 'THERE WAS A COOKIE IN THAT HELMET.'],
      ['nervousSweat', 'HE DID NOT EAT IT. HE ALWAYS EATS IT!'],
      ['sad', 'HE IS KEEPING IT FOR HIS FRIEND.'],
    ),
    ...gribb(['normal', 'i put in another one. so it has company.']),
    ...osbrick(['isThatSo', 'NOW THERE ARE ELEVEN COOKIES IN IT.'], ['cutscene1', 'EVERYBODY SAYS IT WAS GRIBB.']),
  ],
  fexa: [
    ...osbrick(
      ['cutscene1', 'THEN FEXA CAME. SHE CHARGED.'],
      ['nervousSweat', 'SHE CHARGED AT THE FIRST CHAIR. IT IS GONE.'],
      ['isThatSo', 'I SAID: WELCOME, FEXA!'],
      ['nervousSweat', 'SHE CHARGED AT THE SECOND CHAIR.'],
      ['isThatSo', 'I SAID: YOU SEEM UPSET.'],
      ['disbeef', 'THE THIRD CHAIR BIT BACK. IT HAD A NAIL.'],
    ),
    ...gribb(['wink', 'i carried the good chairs into the hall.']),
    ...osbrick(
      ['isThatSo', 'THEN SHE STOOD THERE.'],
      ['sad', 'SHE SAID: IT IS NO FUN ALONE.'],
      ['isThatSo', 'THE OTHERS ALWAYS RAN BEHIND HER.'],
      ['isThatSo', 'SHE NEVER LOOKED BACK. SHE HEARD THEM.'],
      ['sad', 'SHE STILL HEARS THEM. UNTIL SHE STOPS.'],
      ['nervousSweat', 'SO SHE DOES NOT LIKE TO STOP.'],
      ['isThatSo', 'THERE IS NO REGULATION FOR THAT.'],
      ['cutscene1', 'I SAID: THEN WE SHALL RUN!'],
      ['cutscene1', 'SHE RAN AROUND THE HOUSE. I RAN BEHIND HER.'],
      ['nervousLaugh', 'I AM MADE OF BONES. I AM VERY LOUD!'],
    ),
    ...gribb(['blink', 'it sounded like the whole guard.']),
    ...osbrick(
      ['isThatSo', 'SHE DID NOT LOOK BACK.'],
      ['cutscene1', 'ON THE SIXTH LAP SHE LAUGHED.'],
      ['nervousSweat', 'ON THE SEVENTH I FELL INTO A BUSH.'],
      ['cutscene1', 'IT WAS A VERY GOOD MEETING.'],
    ),
  ],
  royalguards: [
    ...osbrick(
      ['cutscene1', 'THEN THE TWO FROM HALCYRA CAME.'],
      ['isThatSo', 'THEY SALUTED THE CHAIRS.'],
      ['isThatSo', 'I SAID: YOU MAY TAKE OFF YOUR HELMETS.'],
      ['nervousSweat', 'THEY SAID: IN FRONT OF EACH OTHER?'],
    ),
    ...gribb(['wink', 'i offered to hold up a towel.']),
    ...osbrick(
      ['isThatSo', 'THE TALL ONE SAID: IT IS ABOUT THE ROSTER.'],
      ['isThatSo', 'ONLY OUR TWO NAMES ARE ON IT.'],
      ['isThatSo', 'SO WE HAVE EVERY SHIFT TOGETHER.'],
      ['nervousSweat', 'I SAID: IS THAT THE SAD PART?'],
      ['sad', 'HE SAID: I ALWAYS WISHED FOR THAT.'],
      ['sad', 'EVERY NIGHT. THE SAME SHIFT AS HIM.'],
      ['nervousSweat', 'AND NOW I HAVE IT.'],
    ),
    ...gribb(['blink', '...'], ['normal', 'that was a long evening for a towel.']),
    ...osbrick(
      ['isThatSo', 'I LOOKED FOR A REGULATION.'],
      ['isThatSo', 'I SAID: YOU DID NOT DO THIS.'],
      ['cutscene1', 'YOU JUST WISHED. AND NOT FOR THIS.'],
      ['isThatSo', 'THE SHORT ONE TOOK OFF HIS GLOVE.'],
      ['cutscene1', 'THEN THE TALL ONE DID.'],
      ['nervousLaugh', 'I WENT TO MAKE TEA. FOR A WHOLE HOUR!'],
    ),
    ...gribb(['normal', "we don't own that much tea."]),
    ...osbrick(['cutscene1', 'THEY WERE ASLEEP WHEN I CAME BACK. IN STEP.']),
  ],
  sorvak: [
    ...osbrick(
      ['cutscene1', 'THEN SORVAK CAME.'],
      ['isThatSo', 'HE SAID: THERE IS NOTHING IN MY HAND!'],
      ['nervousSweat', 'I SAID: THAT IS WHY WE ARE HERE.'],
      ['isThatSo', 'HE SHUT IT. HE OPENED IT. THERE WAS A COIN!'],
      ['isThatSo', 'HE SAID: SEE? I AM FINE.'],
      ['nervousSweat', 'HE DID IT AGAIN. FOR AN HOUR.'],
    ),
    ...gribb(['wink', 'we made four gold.']),
    ...osbrick(
      ['isThatSo', 'THEN I ASKED HIM: WHERE DO THEY GO?'],
      ['isThatSo', 'HE SAID: WHO?'],
      ['isThatSo', 'I SAID: THE THINGS THAT VANISH.'],
      ['sad', 'HE STOPPED.'],
      ['isThatSo', 'HE SAID: INTO THE OTHER HAND. ALWAYS.'],
      ['sad', 'HE SAID: I HAVE LOOKED IN THE OTHER HAND.'],
      ['sad', 'I HAVE LOOKED THERE FOR ALL OF THEM.'],
      ['isThatSo', 'HE HELD IT OUT. IT WAS EMPTY.'],
      ['cutscene1', 'SO I PUT MINE IN IT.'],
      ['nervousLaugh', 'NOW THERE WAS SOMETHING IN IT!'],
      ['cutscene1', 'IT IS A TRICK. I INVENTED IT.'],
    ),
    ...gribb(['blink', "he hasn't given the hand back yet."]),
    ...osbrick(
      ['isThatSo', 'THAT IS ALL RIGHT. IT COMES OFF.'],
      ['cutscene1', 'HE CLAPPED. WITH THREE HANDS.'],
      ['cutscene1', 'UNTIL WEDNESDAY, I SAID. HE WAVED WITH MINE.'],
    ),
  ],
  somnard: [
    ...osbrick(
      ['cutscene1', 'THEN SOMNARD CAME. FOUR PEOPLE CARRIED HIM.'],
      ['isThatSo', 'HE SLEPT. SO I SPOKE VERY QUIETLY.'],
      ['isThatSo', 'I SAID: HERE YOU MAY SAY ANYTHING.'],
      ['nervousLaugh', 'HE SAID: PASS THE SALT, VESTO.'],
      ['isThatSo', 'I WROTE IT DOWN.'],
      ['isThatSo', 'HE SAID: NO. YOU TELL IT, FEXA.'],
      ['isThatSo', 'HE SAID: HA, HA, HA.'],
      ['sad', 'THEN I UNDERSTOOD.'],
      ['sad', 'HE WAS HAVING DINNER WITH THEM.'],
    ),
    ...gribb(['blink', 'i stopped sweeping.']),
    ...osbrick(
      ['isThatSo', 'I ASKED HIM, VERY QUIETLY: HOW ARE THEY?'],
      ['cutscene1', 'HE SAID: THEY SAY HELLO.'],
      ['isThatSo', 'I SAID: IS VESTO COLD?'],
      ['cutscene1', 'HE SAID: ONLY WHEN HE MOVES.'],
      ['nervousLaugh', 'I HAD SO MANY QUESTIONS!'],
      ['isThatSo', 'I SAID: DO THEY SING?'],
      ['cutscene1', 'HE SAID: ALL OF THEM.'],
      ['isThatSo', 'I SAID: IS IT GOOD?'],
      ['cutscene1', 'HE SAID: IT IS LOUD.'],
      ['isThatSo', 'THEN HE WOKE UP.'],
      ['sad', 'HE LOOKED AT THE CHAIRS. HE SAID: OH.'],
      ['sad', 'LIKE WHEN A LAMP GOES OUT.'],
      ['isThatSo', 'I SAID: GO BACK TO SLEEP, SOMNARD.'],
      ['cutscene1', 'SAY HELLO FROM US.'],
    ),
    ...gribb(['normal', 'we carried him home. he was smiling.']),
    ...osbrick(['isThatSo', 'I WENT TO BED EARLY THAT DAY, TOO.'], ['nervousSweat', 'I ONLY DREAMED OF CHAIRS.']),
  ],
};

/** What the guard does when Osbrick has asked an empty chair. */
function answer(guard: Guard): string[] {
  // These two are picked out first because here the guard leaves its seat and sits down beside the
  // empty chair. The lines say "the guard" and "it", so one wording fits Fexa alone as well as the
  // two royal guards. With 'fexa' the function returns here and never reaches the choice below;
  // with 'vesto' both comparisons fail and it goes on. A new member of Guard would stop the
  // meetings table from compiling until it had an entry, but it would raise no error here: it
  // would quietly get the general reply at the end of this function.
  if (guard === 'fexa' || guard === 'royalguards')
    return osbrick(
      ['nervousSweat', 'THE GUARD GOT UP. I THOUGHT IT WAS LEAVING.'],
      ['cutscene1', 'IT SAT DOWN NEXT TO YOUR CHAIR.'],
    );
  // Six guards can still get this far. Sorvak has a reply of his own because his coin is
  // introduced in his meeting; for another guard the coin would come from nowhere. The other five,
  // vesto, lesserdog, dogs, greatdog and somnard, share the last reply. It says "the guard" both
  // times and uses no name or pronoun, so it holds for the married pair as well as for a single
  // dog, and it should stay that vague if reworded. Both replies are two lines long and end with
  // the guard making a gesture towards the chair, which Osbrick then gives as the reason for the
  // call.
  return guard === 'sorvak'
    ? osbrick(['nervousSweat', 'SORVAK PUT HIS COIN ON IT.'], ['cutscene1', 'HE DID NOT TAKE IT BACK.'])
    : osbrick(
        ['nervousSweat', 'THE GUARD LOOKED AT THE CHAIR.'],
        ['cutscene1', 'THEN THE GUARD SCOOTED OVER A LITTLE.'],
      );
}

/**
 * The guard in facts.firstLeft is used twice: it picks the meeting from the table, and later it
 * goes to answer, so the one who came to the circle is also the one who reacts to your chair. With
 * 'sorvak', his coin trick is told first and he lays the coin on the chair afterwards; swapping
 * the two would spoil that. The nine chairs set out before the meeting bind the table as well: one
 * is taken, which leaves the eight that Vesto's and the dogs' meetings mention. The meeting is
 * spread into a new array, so the shared table stays unchanged from call to call.
 */
export const dark_tessop_therapy: Caller = facts => ({
  a: closed(),
  b: [
    ...menu(facts),
    ...greets(facts),
    ...osbrick(
      ['cutscene1', 'I HAVE FOUNDED A CIRCLE!'],
      ['isThatSo', 'IT IS FOR GUARDS WHO ARE SAD. ON WEDNESDAYS.'],
      ['nyeh', 'I PUT OUT NINE CHAIRS!'],
      ['nervousSweat', 'I WAITED.'],
      ['isThatSo', 'ONE CHAIR WAS ENOUGH.'],
    ),
    ...gribb(['blink', 'i put the others away. he put them back.']),
    ...osbrick(['nervousLaugh', 'A CIRCLE OF ONE IS A DOT, GRIBB!']),
    ...meetings[facts.firstLeft],
    ...osbrick(
      ['cutscene1', 'A WEEK LATER IT WAS MY TURN.'],
      ['isThatSo', 'I SAID: MY NAME IS OSBRICK.'],
      ['isThatSo', 'I SAID: A CHILD CAME DOWN MY ROAD.'],
      ['nervousLaugh', 'NINE YEARS OF NOTHING. AND THEN A CHILD!'],
      ['cutscene1', 'IT WAS THE BEST DAY. I TOLD IT WITH GESTURES.'],
      ['sad', 'AND THEN I SAID THE OTHER THING.'],
    ),
    ...gribb(['normal', 'he said all their names. he knew them by heart.']),
    ...osbrick(
      ['isThatSo', 'I THOUGHT I WOULD BE ANGRY NOW.'],
      ['disbeef', 'I LOOKED FOR IT. UNDER EVERYTHING.'],
      ['isThatSo', 'I ONLY FOUND A QUESTION.'],
      ['cutscene1', 'THE QUESTION IS: ARE YOU ALL RIGHT?'],
      ['sad', 'NOBODY WHO IS ALL RIGHT DOES THAT.'],
      ['isThatSo', 'I COULD NOT ASK YOU. YOU WERE GONE.'],
      ['nervousSweat', 'SO I ASKED YOUR CHAIR.'],
      ['isThatSo', 'OH. YES. YOU HAVE A CHAIR.'],
      ['nervousLaugh', 'I WANTED TO SAY THAT LATER.'],
    ),
    ...answer(facts.firstLeft),
    ...osbrick(
      ['cutscene1', 'THAT IS WHY WE ARE CALLING.'],
      ['isThatSo', 'YOURS IS THE CHAIR BY THE DOOR.'],
      ['nervousLaugh', 'IN CASE YOU GET SCARED.'],
    ),
    ...gribb(['wink', 'it wobbles.']),
    ...osbrick(
      ['nyeh', 'THEY ALL WOBBLE! WE WOBBLE TOGETHER!'],
      ['cutscene1', 'THESE ARE THE RULES OF THE CIRCLE.'],
      ['isThatSo', 'ONE: YOU MAY CRY. YOU MAY ALSO NOT CRY.'],
      ['isThatSo', 'TWO: NOBODY HAS TO BE BRAVE.'],
      ['whatchaGonnaDo', 'THREE: THERE ARE COOKIES!'],
    ),
    ...gribb(['normal', 'rule three was me.']),
    ...osbrick(
      ['cutscene1', 'FOUR IS THE HARD ONE.'],
      ['nervousSweat', 'WHOEVER SITS DOWN SAYS WHAT HAPPENED.'],
      ['nervousSweat', 'ALL OF IT. WITH THE NAMES.'],
      ['isThatSo', 'I CAN HELP YOU WITH THE NAMES.'],
    ),
    ...gribb(['blink', 'he wrote them on cards for you. in big letters.']),
    ...osbrick(
      ['nervousLaugh', 'IN CASE YOU NEVER ASKED FOR THEM.'],
      ['isThatSo', 'EACH CARD SAYS WHAT THEY LIKED, TOO.'],
    ),
    // Nereth may only be ill. Vexalon is dead whenever this is heard.
    ...(facts.nerethLies
      ? osbrick(
          ['cutscene1', 'VEXALON LIKED TO HEAR PEOPLE CLAP.'],
          ['nervousSweat', 'I ONLY CLAPPED AT HOME. HE NEVER KNEW.'],
        )
      : osbrick(
          ['cutscene1', 'THE CAPTAIN LIKED TO BE ASKED TO SING.'],
          ['nervousSweat', 'I NEVER ASKED. I THOUGHT THERE WAS TIME.'],
        )),
    ...gribb(['normal', 'bro.']),
    ...osbrick(
      ['isThatSo', 'I AM ALL RIGHT, GRIBB. THIS IS RULE ONE.'],
      ['cutscene1', 'IT WILL TAKE A WHILE. I PACKED SANDWICHES.'],
      ['nervousLaugh', 'THE GUARD MAY BE AFRAID OF YOU.'],
      ['isThatSo', 'SO SIT DOWN SLOWLY.'],
      ['isThatSo', 'WHEN YOU ARE DONE, NOBODY CLAPS.'],
      ['cutscene1', 'WE SAY: UNTIL WEDNESDAY.'],
      ['nyeh', 'THAT IS THE BEST PART! UNTIL WEDNESDAY!'],
    ),
    ...gribb(['normal', "it works. i wouldn't have bet on it."]),
    ...osbrick(
      ['cutscene1', 'I PUT A NAME ON EACH CHAIR.'],
      ['nervousSweat', 'MOST OF THEM WILL STAY EMPTY.'],
      ['isThatSo', 'YOURS IS EMPTY, TOO. THAT IS DIFFERENT.'],
      ['cutscene1', 'YOU CAN STILL COME.'],
    ),
    ...gribb(['blink', "tell them what's on it."]),
    ...osbrick(
      ['nervousLaugh', 'I DID NOT KNOW YOUR NAME.'],
      ['nervousLaugh', 'I ASKED EVERYBODY. NOBODY KNEW IT.'],
      ['cutscene1', 'SO IT SAYS: FRIEND.'],
    ),
  ],
});
