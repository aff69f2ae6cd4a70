/*
 * Gives the words for the telescope: an offer to look, what is seen, and a meeting with Bimm. The
 * offer leaves the save alone, but looking can mark the long description as seen, after which a
 * short one takes its place. The meeting is fixed text in five numbered parts, to be shown in that
 * order.
 */
import { isRescue } from '#content/common/story/run';
import { bimm, plain } from '#content/common/text/lines';
import { choicer } from '#framework';
import { SAVE } from '#game/save';
import { tavrin, tell, think } from '../lines';

/** At the telescope by the water. */
export const dock = {
  // In a rescue the empty list adds nothing, and only the question is left.
  telescope1: () => [
    ...(isRescue() ? [] : tell('A telescope points up, past the fog.')),
    choicer.create('* (Look through it?)', 'Yes', 'No'),
  ],
  // Has a side effect on the first full look, so it should be called only when the text is about
  // to be shown.
  telescope2(): string[] {
    const { b } = SAVE.data;
    // Comes first, so a look during a rescue doesn't use up the long text.
    if (isRescue()) return tavrin(['smirkHappy', 'It was never my turn. They counted to a hundred, slowly.']);
    // Either flag is enough. With oops set, the long text is skipped even if it was never seen.
    if (b.oops || b.s_state_chargazer) return tell('A blue planet, very far away.');
    // b is the save's own object, not a copy, so this write lasts beyond the call.
    b.s_state_chargazer = true;
    return [
      ...tell(
        '...',
        'A blue planet, very far away. Somebody scratched a mark on the glass, right beside it.',
        "The stand has two dents, low down, where a child's elbows go.",
        'There is a second pair next to them, hardly worn.',
        'One of them looked and told the other what there was. It took all evening.',
        'Whoever stood here knew where to look.',
        '...',
      ),
      ...think('You hear a sigh. Nobody else is here.'),
      ...tell('That was the fog. It does that.'),
    ];
  },

  // Bimm's face is all there is to see (1), and there he is (2). He has a present for the child (3), has to go (4), and falls (5).
  telescopeMeetup1: plain('bimm')("Hello! Can you see me? I'm right in FRONT of it!"),
  telescopeMeetup2: bimm(
    ['aww', "You're the human! And you saw me first, and I was HUGE!"],
    ['cutscene1', "It's Bimm! I ran all the way around to come from the front."],
  ),
  telescopeMeetup3: [
    ...bimm(
      ['cutscene1', "I've got something for you! I won it! I don't know what it does."],
      ['cutscene1', 'It says PREMIUM MEMBER. So whoever has it belongs to something!'],
      ['side', 'I belong here already, and I thought... do you belong to anything yet?'],
    ),
    ...think('You got the Premium Membership Voucher.{#s/equip}'),
    ...bimm(
      ['aww', "Now you're a member! You look like one! Do you feel like one?"],
      ['cutscene1', "It needs a stamp, and I don't know where! That's the good part!"],
    ),
  ],
  telescopeMeetup4: bimm(
    ['shocked', "Oh no, my laps! They don't go past here, so I'm late!"],
    ['cutscene1', "I'm going to write this down! First present I ever gave to a member!"],
  ),
  telescopeMeetup5: bimm(['cutscene1', "I'm fine! First time on THIS spot!"]),
};
