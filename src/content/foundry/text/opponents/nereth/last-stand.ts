// On the killing route: what Bimm sees, what Nereth becomes, and what it was for.
import { bubbles, posed } from '#content/common/text/lines';
import { helping } from '#game/story';
import { growls } from './lines';

/** Bimm's pictures by their numbers, and Nereth's before she is on her feet again. */
const child = { crouched: 0, standing: 2, startled: 4, small: 5, helpless: 7, crying: 8 } as const;
/**
 * A separate set from heads.nereth in lines.ts, although names such as 'fading' and 'fond' occur
 * with both. gasps and rises look their faces up here, while the genoDeath lines go through growls
 * and heads.nereth, so a number changed here alters the cutscene and leaves the death lines as
 * they are.
 */
const fallen = {
  fading: 0,
  tired: 1,
  fond: 5,
  tense: 6,
  weary: 7,
  bitter: 8,
  stern: 10,
  fierce: 11,
  undying: 12,
  peaceful: 14,
} as const;

/**
 * The prefix ends inside the {#e/ tag and has to stay open, because the face is known only once a
 * line names it.
 */
const bimm = posed(child, '<11>{#p/bimming}{#e/bimm');
/**
 * Begins like says in lines.ts but takes its faces from fallen, and carries no {#v/ tag, which is
 * what sets these lines apart from rises.
 */
const gasps = posed(fallen, '<17>{#p/nereth}{#e/nereth');
/**
 * Takes the voice first and the lines after: rises(2)(['bitter', 'With a coat rack.']) works with
 * the prefix <17>{#p/nereth}{#v/2}{#e/nereth. The cutscene climbs from 1 to 4 in 12a to 12d, stays
 * at 4 up to 14x, and drops back to 1 for 15 and 15x.
 */
const rises = (voice: 1 | 2 | 3 | 4) => posed(fallen, `<17>{#p/nereth}{#v/${voice}}{#e/nereth`);

/**
 * Pairs a face name with each line, where remark takes bare text and writes the tavrin2 tag
 * itself. Another speaker would have to be changed in both places.
 */
const tavrin = bubbles('tavrin2', 17);
/** What Tavrin thinks of it, above the menu. */
const remark = (line: string): string[] => [`<32>{#p/tavrin2}* ${line}`];

/**
 * Nearly every entry is an array built once on import; tavrinExplain and trueGenoStatusX are
 * functions and have to be called. The keys with an x at the end, 3x, 14x and 15x, hold the
 * wording for a fight that has happened before, and stand beside the plain ones, so the choice is
 * the caller's. This object is spread last in index.ts, so a key repeated here would replace one
 * from the other four.
 */
export const lastStand = {
  // Nereth has stepped between the blow and Bimm. The second time, both know their lines.
  genoCutscene1: bimm(['crouched', "It didn't hurt."], ['crouched', "Why didn't it hurt?"]),
  genoCutscene2: bimm(['startled', 'Captain?'], ['small', 'That was my spot.']),
  genoCutscene3: gasps(['fading', 'Go home, Pemberkin.']),
  genoCutscene3x: gasps(['fading', 'From the top, Pemberkin. RUN.']),
  genoCutscene4: bimm(['helpless', 'You have cracks all over.']),
  genoCutscene5: gasps(['weary', "That's only a draft. I LIKE a draft."]),
  genoCutscene6: bimm(['small', 'I wrote you down.'], ['small', 'On page one.']),
  genoCutscene7: bimm(['crying', 'First hero.']),
  genoCutscene8: gasps(['fond', 'Then write what the hero said. She said: RUN.']),
  genoCutscene9: gasps(['tense', 'Knock on every door. No packing. Tessop knows a way.']),
  genoCutscene10: bimm(['standing', 'You go first,'], ['standing', 'and I go right after?']),
  genoCutscene11: gasps(['peaceful', 'Right after.']),

  // Nereth is alone with the killer, and gets up.
  genoCutscene12a: rises(1)(['tired', 'Twenty years I practiced for this.']),
  genoCutscene12b: rises(2)(['bitter', 'With a coat rack.']),
  genoCutscene12c: rises(3)(['tense', 'There are four hundred beds down there.']),
  genoCutscene12d: rises(4)(['bitter', "And they're still putting on their SHOES."]),
  genoCutscene13: rises(4)(['fierce', 'So, no.']),
  genoCutscene14: rises(4)(['fierce', 'No. I am not lying down in the middle of a verse.']),
  genoCutscene14x: rises(4)(['fierce', 'I know how to get up. I have done it BEFORE.']),
  genoCutscene15: rises(1)(
    ['undying', 'SHIELD up, killer.'],
    ['undying', 'No one gets hit without a shield. Not even you.'],
  ),
  genoCutscene15x: rises(1)(['undying', 'From the TOP, killer.']),

  // It was never about winning.
  genoDeath1: growls(1)(['fading', 'There it is.']),
  genoDeath2: growls(2)(['fond', 'Do you hear that? Listen.']),
  genoDeath3: growls(3)(['peaceful', 'Nothing. Not one of them. They ALL got away.']),
  genoDeath4: growls(4)(['peaceful', "Light's on, Pemberkin."]),

  // One call gives all four lines in order: who strikes, how, and what a wrong arrow costs. The
  // number seven is plain text here and again in trueGenoStatus1 and trueGenoStatus4, so the three
  // have to change together.
  tavrinExplain: () =>
    tavrin(
      ['plain', 'She ought to be dust by now.'],
      ['focus', 'We shall strike together. I conduct.'],
      ['plain', 'Seven arrows. Press each of them in its turn, and quickly.'],
      ['ohReally', 'Each one makes the blow heavier. A wrong one, and you strike alone.'],
    ),

  genoStatus1: remark('She stands. Turn that shield with the arrow keys, and do not listen to her.'),
  genoStatus2: remark('Strike. She cannot have much left.'),
  genoStatus3: remark('That ought to have ended it.'),
  genoStatus4: remark('Our blows hardly reach her. One moment.'),
  genoStatus5: remark('FIGHT. I have had a thought.'),
  /** By how often Tavrin has explained it: 1 just now, 2 in another life. */
  trueGenoStatusX: (assist: number) =>
    remark(
      assist === helping.given ? 'You remember the arrows. So do I. FIGHT.' : 'FIGHT, and then follow the arrows.',
    ),
  trueGenoStatus1: remark('Seven arrows. Do not look at her face.'),
  trueGenoStatus2: remark('She laughs. I have never been able to place that note.'),
  trueGenoStatus3: remark('They are running, down there. She is buying minutes.'),
  trueGenoStatus4: remark('The caretaker would have liked... Seven arrows.'),
  trueGenoStatus5: remark('Keep the tempo.'),
  trueGenoStatusLow1: remark('She is coming to her last page.'),
  trueGenoStatusLow2: remark('One more bar.'),
};
