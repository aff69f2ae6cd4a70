/** What is heard after a defeat: one sentence, then the name. */
const encourage = (line: string) => [line, '$(name)!\nStay determined...'];

export const battle = {
  death0: ['(You take a deep breath.)', "(You're filled with determination.)"],
  death1: encourage('You cannot give up just yet...'),
  death2: encourage('Our fate rests upon you...'),
  death3: encourage("You're going to be alright!"),
  death4: encourage("Don't lose hope!"),
  death5: encourage('It cannot end now!'),
  flee1: '    * Escaped...',
  flee2: "    * I'm outta here.",
  flee3: "    * I've got better to do.",
  flee4: "    * Don't slow me down.",
  flee5: '    * Ran away with $(x) EXP\n      and $(y)G.',
  mercy_assist: '* Assist',
  mercy_flee: '* Flee',
  mercy_spare: '* Spare',
  victory1: '<32>{#p/story}* YOU WON!\n* You earned $(x) EXP and $(y)G.',
  victory2: '<32>{#p/story}* YOU WON!\n* You earned $(x) EXP and $(y)G.\n* Your LOVE increased.',
};
