// Osbrick is king, and reads the report out that nobody else would want to have.
import { SAVE } from '#game/save';
import { evening } from '#game/story';
import type { Facts } from './facts';
import { type Caller, click, gribb, osbrick, ring } from './lines';

/**
 * Picks the one sentence that closes Osbrick's invitation, right after he has promised to say HALT
 * anyway. The tests run from strongest to weakest and the first match wins, so their order is part
 * of the rule. The town's state comes from the facts passed in, while the other two answers are
 * read from SAVE at the moment of the call. That is why this is a function and not a constant
 * beside the report, which is put together once when the module loads and would miss later changes
 * to the save.
 */
function welcome({ isBrumewickEmpty }: Facts): string {
  // Comes first because it has to beat both lines about the human's earlier visit. With the town
  // empty and plot_date already past osbrickEnd, the caller hears about the free houses and
  // nothing about the chair.
  if (isBrumewickEmpty) return 'THERE ARE EMPTY HOUSES NOW. YOU MAY CHOOSE ONE.';
  // The end point itself counts as a finished evening: a plot_date equal to osbrickEnd gets the
  // chair, one just below it falls through. Turning this into a plain greater-than would tell a
  // player who stands exactly on that value that the evening is still owed.
  if (SAVE.data.n.plot_date >= evening.osbrickEnd) return 'YOU KNOW MY HOUSE. YOUR CHAIR IS STILL YOURS.';
  // Reached only while the evening is still unfinished, so the flirt flag has no effect once
  // plot_date has caught up with osbrickEnd. A falsy flag picks the reminder about the owed
  // evening, a set one the vase.
  return SAVE.data.b.flirt_osbrick
    ? 'YOU WERE VERY GALLANT ONCE. I HAVE A VASE NOW.'
    : 'YOU OWE MY HOUSE AN EVENING. IT HAS TWO FLOORS!';
}

/** Headings one to five, which Gribb reads out. */
const report: string[] = [
  ...gribb(['normal', 'heading one. weather.']),
  ...osbrick(['nervousLaugh', 'FOG! VERY GOOD FOG!']),
  ...gribb(['wink', 'yesterday it was just fog.']),
  ...osbrick(['cutscene1', 'I HAD A WORD WITH IT.']),
  ...gribb(['normal', 'heading two. travelers.']),
  ...osbrick(
    ['isThatSo', 'NONE.'],
    ['isThatSo', 'I STOOD ON THE ROAD FROM SIX TO SIX.'],
    ['cutscene1', 'A KING SHOULD BE WHERE PEOPLE ARRIVE.'],
  ),
  ...gribb(['blink', 'he moved the throne out there. under the lamp.'], ['normal', 'i had the heavy end.']),
  ...osbrick(
    ['isThatSo', 'EVERY NIGHT I ASK: HAS ANYBODY COME?'],
    ['cutscene1', 'THE CLERK SAYS: NOT YET. IT IS A CEREMONY.'],
  ),
  ...gribb(['wink', "i'm the clerk."], ['normal', 'heading three. laws.']),
  ...osbrick(
    ['AYAYA', 'FOUR HUNDRED! ALL OF THEM NEW!'],
    ['nervousLaugh', 'NOBODY HAS BROKEN ONE YET.'],
    ['nervousSweat', 'HARDLY ANYBODY GOES OUT ANYMORE.'],
    ['cutscene1', 'I LIKE THIS ONE: A KING TUCKS IN HIS CLERK.'],
  ),
  ...gribb(['blink', "then he reads me the other ones until i'm asleep."], ['normal', 'heading four. spaghetti.']),
  ...osbrick(['whatchaGonnaDo', 'PERFECT!']),
  ...gribb(['blink', "bro. it's a report."]),
  ...osbrick(
    ['nervousSweat', 'BLACK OUTSIDE. RAW INSIDE.'],
    ['isThatSo', 'I FORGOT THE POT. I WAS LOOKING DOWN THE ROAD.'],
  ),
  ...gribb(['normal', 'heading five.']),
  ...osbrick(['cutscene1', 'WE CAN SKIP HEADING FIVE.']),
  ...gribb(['blink', "it's your form. you put it there."]),
  ...osbrick(['nervousSweat', 'I NEVER THOUGHT I WOULD NEED IT.']),
  ...gribb(['normal', 'heading five. is anybody sad.']),
  ...osbrick(
    ['nervousSweat', 'YES.'],
    ['isThatSo', 'A SPIDER USED TO SEND ME BILLS FOR TEA.'],
    ['cutscene1', 'I NEVER HAD ANY TEA. BUT IT WAS MAIL!'],
    ['nervousSweat', 'THERE ARE NO MORE BILLS.'],
    ['isThatSo', "A LADY BEHIND A DOOR LAUGHED AT GRIBB'S JOKES."],
    ['nervousSweat', 'NOW HE TELLS THEM TO ME. I LAUGH TOO EARLY.'],
  ),
  ...gribb(['normal', "you're doing fine."]),
  ...osbrick(
    ['isThatSo', 'I ASKED HIM WHO DID ALL THIS.'],
    ['nervousSweat', 'HE TURNED UP THE RADIO. WE HAVE NO RADIO.'],
  ),
  ...gribb(['blink', '...']),
  ...osbrick(
    ['cutscene1', 'SO THE SCIENTIST SHOWED ME YOUR FILE.'],
    ['nervousSweat', 'IT HAS A PICTURE. YOU ARE VERY SMALL IN IT.'],
  ),
  ...gribb(['normal', 'he sat there all night. then he looked for a regulation.']),
  ...osbrick(
    ['isThatSo', 'THERE WAS NONE. SO I WROTE ONE.'],
    ['cutscene1', 'WHOEVER HURTS A FRIEND HAS TO TALK ABOUT IT.'],
  ),
  ...gribb(['blink', "that's all of it?"], ['wink', 'the other ones have forty pages.']),
  ...osbrick(['cutscene1', 'IT IS A SHORT REGULATION. IT IS A LONG TALK.']),
];

/**
 * Part a is the same for everybody; part b bends to the facts. The guard count is tested twice
 * with the same limit, before and after the report, and both tests have to agree: with 1 guard
 * Osbrick inspects himself and later wears two hats, with 2 the guard salutes a door and later
 * wants to listen in. Heading six stands here and not in the report, because the line from welcome
 * must come before the signature. Whoever adds a heading has to renumber in both places. The
 * closing question to the clerk repeats the ceremony told under heading two.
 */
export const light_osbrick: Caller = facts => ({
  a: [
    ...ring,
    ...osbrick(
      ['isThatSo', 'HALT! THIS IS THE KING!'],
      ['nervousLaugh', 'IT IS JUST ME. I WANTED TO HEAR IT.'],
      ['cutscene1', 'THIS IS ROYAL REPORT NUMBER NINE.'],
      ['nervousSweat', 'YOU DID NOT ANSWER ONE THROUGH EIGHT.'],
    ),
  ],
  b: [
    ...osbrick(
      ['isThatSo', 'THE OLD KING LEFT WITH HIS SIX GUESTS.'],
      ['isThatSo', 'WE NEEDED A NEW ONE. I MADE A FORM.'],
      ['nervousSweat', 'I WAITED FOR SOMEBODY TO FILL IT OUT.'],
      ['nervousLaugh', 'AFTER A WEEK I FILLED IT OUT MYSELF.'],
      ['cutscene1', 'APPROVED! SO I AM THE KING.'],
      ['isThatSo', 'I USED TO SEND MY REPORTS TO THE CAPTAIN.'],
      ['isThatSo', 'SHE HUNG THEM ON HER WALL.'],
      ['nervousSweat', 'SHE CANNOT READ THEM NOW. MY HAND KEPT WRITING.'],
      ['nervousSweat', 'THEN I NEEDED A NEW ADDRESS. I TOOK YOURS.'],
      ['cutscene1', 'I HOPE YOU HAVE A WALL.'],
    ),
    ...(facts.guards < 2
      ? osbrick(
          ['isThatSo', 'I INSPECTED THE GUARD. IT IS MOSTLY ME.'],
          ['nervousLaugh', 'I GAVE MYSELF A MEDAL. IT PINCHES.'],
        )
      : osbrick(
          ['isThatSo', 'THE GUARD HAS NO CAPTAIN. IT SALUTES HER DOOR.'],
          ['nervousLaugh', 'I STAND BEHIND IT AND SALUTE BACK.'],
        )),
    ...report,
    ...(facts.guards < 2
      ? [
          ...gribb(
            ['normal', "it takes two to talk. there aren't a lot of us left."],
            ['blink', "there's me. i fall asleep at eight."],
          ),
          ...osbrick(
            ['cutscene1', 'I SHALL SIT ON BOTH SIDES OF THE TABLE.'],
            ['whatchaGonnaDo', 'I SHALL WEAR TWO HATS!'],
          ),
        ]
      : [
          ...gribb(['wink', 'the guard would like to listen in.']),
          ...osbrick(['cutscene1', 'THEY PROMISED NOT TO INTERRUPT.'], ['whatchaGonnaDo', 'NOT ALL AT ONCE, ANYWAY!']),
        ]),
    ...osbrick(
      ['cutscene1', 'SO COME. WALK DOWN THE ROAD LIKE LAST TIME.'],
      ['nervousLaugh', 'I SHALL SAY: HALT! YOU KNOW THAT PART.'],
      ['nervousSweat', 'I SHALL BE A LITTLE AFRAID.'],
      ['cutscene1', 'I SHALL SAY IT ANYWAY.'],
      ['nervousLaugh', welcome(facts)],
    ),
    ...gribb(['normal', 'heading six. signature.']),
    ...osbrick(['nyeh', 'OSBRICK THE FIRST!']),
    ...gribb(['wink', "it takes up the whole page. that's why it's the last one."]),
    ...osbrick(['cutscene1', 'REPORT NINE IS APPROVED!'], ['cutscene1', 'CLERK! HAS ANYBODY COME?']),
    ...gribb(['normal', 'not yet.']),
    ...osbrick(['cutscene1', 'THEN LEAVE THE LAMP ON.']),
    ...gribb(['blink', 'i always do.']),
    ...click,
  ],
});
