/** One of the sentences that somebody speaks into the long-range radio every evening, for whoever may be out there. */
const heard = (line: string) => [line, "$(name)!\nYou're expected."];

export const battle = {
  death0: ['(You count to ten.)', '(Then you open your eyes again.)'],
  death1: heard('The lamp at the door is lit, as ever.'),
  death2: heard('I have kept a chair free. It is still free.'),
  death3: heard('Sit down for a moment. Then try that door again.'),
  death4: heard('If you have fallen: nobody here is counting.'),
  death5: heard('It is late. It is not too late.'),
  flee1: '    * Gone.',
  flee2: '    * Another time, perhaps.',
  flee3: '    * You left the stove on.',
  flee4: '    * You wave. It seemed polite.',
  flee5: '    * Gone, with $(x) EXP\n      and $(y)G.',
  mercy_assist: '* Assist',
  mercy_flee: '* Flee',
  mercy_spare: '* Spare',
  victory1: '<32>{#p/story}* It is quiet again.\n* You earned $(x) EXP and $(y)G.',
  victory2: '<32>{#p/story}* It is quiet again.\n* You earned $(x) EXP and $(y)G.\n* Your LOVE has grown.',
};
