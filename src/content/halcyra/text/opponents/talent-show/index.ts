// Vexalon's first form, and his talent show: eight rounds, two guests, one lizard, no insurance.
import { status } from '#content/common/text/opponents/company';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { box } from '../last-show/box';
import { entrance } from '../last-show/entrance';
import { demonstration } from './demonstration';
import { finale } from './finale';
import { firstHalf } from './first-half';
import { host } from './lines';
import { secondHalf } from './second-half';

/**
 * Joins the show's parts into one flat set of texts. The spreads copy entries without calling
 * them, so an entry that is a function in its part is still one here. If two parts use the same
 * key, the later spread wins, with box and entrance last of all; the turn numbers in the keys are
 * what keeps the rounds apart. Placeholders such as $(x) in missIndicator stay in the text as they
 * are, since this isn't the form that TypeScript fills in. ATK 30 DEF 255 appears in both check
 * texts.
 */
export const vexalon1 = {
  name: '* Vexalon',
  act_check: ['<32>{#p/story}* VEXALON - ATK 30 DEF 255\n* A radio with big dreams. Not insured.'],
  /** The rules went by fast, and the player's hands were full. */
  act_checkRules: [
    '<32>{#p/story}* VEXALON - ATK 30 DEF 255\n* Jump onto the yellow things. You can miss two a round.',
  ],
  act_flirt: ['<32>{#p/human}* (You wink at Vexalon.)', '<32>{#p/story}* He winks back. You can hear the motor.'],
  /** In the rounds after the demonstration. */
  act_flirtLate: [
    '<32>{#p/human}* (You wink at Vexalon again.)',
    '<32>{#p/story}* He goes "ding!" He is in love, or lunch is ready.',
  ],
  checkTalk: ["<18>{#p/vexalon}You're reading ME? I'm not even in print!"],
  // Compares how far the story has come with at.core at the moment of the blow. The comparison is
  // strict, so a plot value equal to at.core already gets the second line, and only smaller values
  // get the first.
  attackTalk: () =>
    SAVE.data.n.plot < at.core
      ? host("You HIT me! On my GOOD side! They're ALL good!")
      : host('You HIT the host! That was planned for LATER!'),
  flirtTalk: ["<18>{#p/vexalon}Save it for the finale! There's always a finale!"],
  epiphaNOPE: ["<18>{#p/vexalon}A deep thought? On TV? There's no form for that."],
  missIndicator: 'TOTAL MISSED $(x)',
  status1: status({ alone: "You're on air. Somebody combed your helmet. Whatever you pick, the show goes on." }),
  ...demonstration,
  ...firstHalf,
  ...secondHalf,
  ...finale,
  ...box,
  ...entrance,
};
