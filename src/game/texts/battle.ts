/** One of the sentences that somebody speaks into the long-range radio every evening, for whoever may be out there. */
const heard = (line: string) => [line, "$(name)!\nI'm waiting up."];

/**
 * The death entries are two pages each. All but `death0` go through `heard`, which adds a second
 * page calling the player by `$(name)`, while `death0` stays narration. The overflow fixture
 * measures the five flee lines with `$(x)` and `$(y)` still unfilled, so long numbers in `flee5`
 * need room to spare below its 275 pixels.
 */
export const battle = {
  death0: ['(You count to ten.)', '(Then you open your eyes again.)'],
  death1: heard('The lamp is lit. You will find it.'),
  death2: heard('I kept you a chair. It is still yours.'),
  death3: heard('Sit down for a moment. Then you can go on.'),
  death4: heard('Your soup went cold. I can warm it as often as you like.'),
  death5: heard('It is late. It is not too late.'),
  flee1: '    * You got away.',
  flee2: '    * You had somewhere to be.',
  flee3: '    * Your boots decided.',
  flee4: '    * You waved. You ran on.',
  flee5: '    * You got away with $(x) EXP\n      and $(y)G.',
  mercy_assist: '* Assist',
  mercy_flee: '* Flee',
  mercy_spare: '* Spare',
  victory1: '<32>{#p/story}* You made it through.\n* You earned $(x) EXP and $(y)G.',
  victory2: '<32>{#p/story}* You made it through.\n* You earned $(x) EXP and $(y)G.\n* Your LOVE has grown.',
};
